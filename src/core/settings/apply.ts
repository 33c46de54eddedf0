import { globalScene } from "../global-scene";
import { settingIndex, settingsList } from "./table";

/** Lets an option of a setting take effect. Answers whether it may stand. */
export function setSetting(key: string, index: number): boolean {
  const setting = settingsList[settingIndex(key)];
  if (!setting) {
    return false;
  }
  // A stored index may come from another version or a damaged record.
  const chosen = Number.isInteger(index) && setting.options[index] ? index : setting.default;
  if (chosen !== index) {
    warnOnce(`The setting ${key} has no option ${JSON.stringify(index)}; its default holds.`);
  }
  return setting.effect(globalScene, chosen, setting.options[chosen]!.value) ?? true;
}

const told = new Set<string>();

/** The settings are read anew for each player. */
function warnOnce(text: string): void {
  if (!told.has(text)) {
    told.add(text);
    console.warn(text);
  }
}

/** Puts every setting back to its default. */
export function resetSettings(): void {
  for (const setting of settingsList) {
    setSetting(setting.key, setting.default);
  }
}
