import { GameDataType } from "../../core/enums/save";
import { globalScene } from "../../core/global-scene";
import { loggedInUser } from "../../save/account";
import { getDataTypeKey, SESSION_SLOTS } from "../../save/storage-keys";
import type { MenuUiHandler } from "./menu-ui-handler";

/** Everything that is stored under the player's name. */
const PREFIXES = [
  getDataTypeKey(GameDataType.SYSTEM),
  ...SESSION_SLOTS.map((slot) => getDataTypeKey(GameDataType.SESSION, slot)),
  getDataTypeKey(GameDataType.RUN_HISTORY),
  "starterPrefs",
];

export async function renameTrainer(menu: MenuUiHandler): Promise<void> {
  const name = window.prompt("请输入新的训练师名称：")?.trim();
  if (!name) {
    menu.showText("名称无效，未做更改。");
    return;
  }
  if (!loggedInUser) {
    menu.showText("请先登录或进入游戏。");
    return;
  }
  if (name !== loggedInUser.username && !moveSaves(loggedInUser.username, name)) {
    menu.showText("名称无效，未做更改。");
    return;
  }
  loggedInUser.username = name;
  localStorage.setItem("customTrainerName", name);
  await globalScene.gameData.saveSystem();
  menu.showText(`训练师名称已设置为：${name}，即将刷新页面生效。`, null, () => window.location.reload());
}

/**
 * Puts a player's saves under another name: all of them, or none where something stands in the way. One after the
 * other, so that the storage never has to hold two copies of all.
 */
export function moveSaves(from: string, to: string): boolean {
  if (PREFIXES.some((prefix) => localStorage.getItem(`${prefix}_${to}`) !== null)) {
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
