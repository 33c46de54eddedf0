import { GameDataType } from "../../core/enums/save";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { beginChange } from "../../save/save-change";
import { getDataTypeKey, looksLikeKeptCopy, SESSION_SLOTS } from "../../save/storage-keys";
import type { MenuUiHandler } from "./menu-ui-handler";

/** Everything that is stored under the player's name. */
const PREFIXES = [
  getDataTypeKey(GameDataType.SYSTEM),
  ...SESSION_SLOTS.map((slot) => getDataTypeKey(GameDataType.SESSION, slot)),
  getDataTypeKey(GameDataType.RUN_HISTORY),
  "starterPrefs",
];

export async function renameTrainer(menu: MenuUiHandler): Promise<void> {
  const name = window.prompt(t("menuUiHandler:askTrainerName"))?.trim();
  if (!name) {
    menu.showText(t("menuUiHandler:invalidTrainerName"));
    return;
  }
  const { user } = globalScene.player;
  if (!user) {
    menu.showText(t("menuUiHandler:logInFirst"));
    return;
  }
  if (name !== user.username && !moveSaves(user.username, name)) {
    menu.showText(t("menuUiHandler:invalidTrainerName"));
    return;
  }
  const save = beginChange();
  user.username = name;
  localStorage.setItem("customTrainerName", name);
  await save();
  menu.showText(t("menuUiHandler:trainerRenamed", { name }), { callback: () => window.location.reload() });
}

/**
 * Puts a player's saves under another name: all of them, or none where something stands in the way. One after the
 * other, so that the storage never has to hold two copies of all.
 */
export function moveSaves(from: string, to: string): boolean {
  if (looksLikeKeptCopy(to) || PREFIXES.some((prefix) => localStorage.getItem(`${prefix}_${to}`) !== null)) {
    return false;
  }
  const moved: [prefix: string, value: string][] = [];
  try {
    for (const prefix of PREFIXES) {
      const value = localStorage.getItem(`${prefix}_${from}`);
      if (value !== null) {
        moved.push([prefix, value]);
        localStorage.removeItem(`${prefix}_${from}`);
        localStorage.setItem(`${prefix}_${to}`, value);
      }
    }
    return true;
  } catch (error) {
    console.error("The saves can't be moved:", error);
    moved.forEach(([prefix]) => localStorage.removeItem(`${prefix}_${to}`));
    moved.forEach(([prefix, value]) => localStorage.setItem(`${prefix}_${from}`, value));
    return false;
  }
}
