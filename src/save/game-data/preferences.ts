import { setSettingGamepad } from "../../ui/settings/gamepad-settings";
import { GameDataType } from "../../core/enums/save";
import { InputDevice } from "../../core/enums/button";
import type { SettingGamepad, SettingKeyboard } from "../../core/enums/setting-keys";
import { Tutorial } from "../../core/enums/ui";
import { appVersion } from "../../core/version";
import { applySettingsVersionMigration, type StoredSettings } from "../migration/settings";
import { getDataTypeKey } from "../storage-keys";
import { getEnumValues } from "../../core/enumerations";
import { globalScene } from "../../core/global-scene";
import { resetSettings, setSetting } from "../../core/settings/apply";
import { setSettingKeyboard } from "../../core/settings/keyboard";
import { settingGamepadDefaults } from "../../ui/settings/gamepad-settings";

// These belong to the device, not to the account: plain JSON under fixed keys, never sent anywhere.

const read = <T extends object>(key: string): T => (JSON.parse(localStorage.getItem(key) ?? "null") ?? {}) as T;

const write = (key: string, record: object): void => localStorage.setItem(key, JSON.stringify(record));

/** The stored settings; none where the text is damaged, since the game must start all the same. */
function readSettings(): StoredSettings | null {
  try {
    const stored: unknown = JSON.parse(localStorage.getItem("settings") ?? "null");
    return stored && typeof stored === "object" && !Array.isArray(stored) ? (stored as StoredSettings) : null;
  } catch {
    return null;
  }
}

export function loadSettings(): boolean {
  resetSettings();
  const settings = readSettings();
  if (!settings) {
    return false;
  }
  applySettingsVersionMigration(settings);
  for (const [key, index] of Object.entries(settings)) {
    setSetting(key, index as number);
  }
  return true;
}

export function saveSetting(key: string, valueIndex: number): boolean {
  const settings = readSettings() ?? {};
  setSetting(key, valueIndex);
  write("settings", { ...settings, [key]: valueIndex, gameVersion: appVersion });
  return true;
}

export function loadGamepadSettings(): boolean {
  const apply = (settings: object): void =>
    Object.entries(settings).forEach(([key, index]) => setSettingGamepad(key as SettingGamepad, index as number));
  apply(settingGamepadDefaults);
  if (localStorage.getItem("settingsGamepad") === null) {
    return false;
  }
  apply(read("settingsGamepad"));
  return true;
}

export function saveControlSetting(
  device: InputDevice,
  storageKey: string,
  key: string,
  defaults: Record<string, number>,
  valueIndex: number,
): boolean {
  const settings = read<Record<string, number>>(storageKey);
  if (device === InputDevice.GAMEPAD) {
    setSettingGamepad(key as SettingGamepad, valueIndex);
  } else {
    setSettingKeyboard(key as SettingKeyboard, valueIndex);
  }
  if (key in defaults) {
    settings[key] = valueIndex;
  }
  write(storageKey, settings);
  return true;
}

type StoredMappings = Record<string, { custom?: Record<string, unknown> }>;

export function saveMappingConfigs(deviceName: string, config: { custom?: Record<string, unknown> }): boolean {
  const mappings = read<StoredMappings>("mappingConfigs");
  write("mappingConfigs", { ...mappings, [deviceName.toLowerCase()]: { custom: config.custom } });
  return true;
}

export function loadMappingConfigs(): boolean {
  if (localStorage.getItem("mappingConfigs") === null) {
    return false;
  }
  for (const [deviceName, config] of Object.entries(read<StoredMappings>("mappingConfigs"))) {
    globalScene.inputController.injectConfig(deviceName, config);
  }
  return true;
}

export function resetMappingToFactory(): boolean {
  if (localStorage.getItem("mappingConfigs") === null) {
    return false;
  }
  localStorage.removeItem("mappingConfigs");
  globalScene.inputController.resetConfigs();
  return true;
}

export function getTutorialFlags(): Record<Tutorial, boolean> {
  const none = Object.fromEntries(getEnumValues(Tutorial).map((tutorial) => [tutorial, false]));
  return { ...none, ...read(getDataTypeKey(GameDataType.TUTORIALS)) } as Record<Tutorial, boolean>;
}

export function saveTutorialFlag(tutorial: Tutorial, seen: boolean): boolean {
  write(getDataTypeKey(GameDataType.TUTORIALS), { ...getTutorialFlags(), [tutorial]: seen });
  return true;
}

export function getSeenDialogues(): Record<string, boolean> {
  return read(getDataTypeKey(GameDataType.SEEN_DIALOGUES));
}

export function saveSeenDialogue(dialogue: string): boolean {
  write(getDataTypeKey(GameDataType.SEEN_DIALOGUES), { ...getSeenDialogues(), [dialogue]: true });
  console.log("Dialogue seen:", dialogue);
  return true;
}
