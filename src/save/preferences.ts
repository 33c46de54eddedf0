import { setSettingGamepad } from "../ui/settings/gamepad-settings";
import { GameDataType } from "../core/enums/save";
import { InputDevice } from "../core/enums/button";
import type { SettingGamepad, SettingKeyboard } from "../core/enums/setting-keys";
import { Tutorial } from "../core/enums/ui";
import { appVersion } from "../core/version";
import { applySettingsVersionMigration, type StoredSettings } from "./migration/settings";
import { tryToStore } from "./storage";
import { getDataTypeKey } from "./storage-keys";
import { getEnumValues } from "../core/enumerations";
import { globalScene } from "../core/global-scene";
import { resetSettings, setSetting } from "../core/settings/apply";
import { setSettingKeyboard } from "../core/settings/keyboard";
import { settingGamepadDefaults } from "../ui/settings/gamepad-settings";

// These belong to the device, not to the account: plain JSON under fixed keys, never sent anywhere.

/** Nothing where there is no record, and where it is damaged: the game must start all the same. */
function read<T extends object>(key: string): T | undefined {
  const text = localStorage.getItem(key);
  if (text === null) {
    return undefined;
  }
  try {
    const record: unknown = JSON.parse(text);
    if (!record || typeof record !== "object" || Array.isArray(record)) {
      throw new TypeError("Not a record");
    }
    return record as T;
  } catch (error) {
    console.warn(`The stored "${key}" can't be read; the defaults hold.`, error);
    return undefined;
  }
}

/** Never throws: texts and tutorials are noted on the way to whatever follows them. */
const write = (key: string, record: object): boolean => tryToStore(key, JSON.stringify(record));

/** When the page starts. */
export function loadPreferences(): void {
  loadSettings();
  loadGamepadSettings();
  loadMappingConfigs();
}

export function loadSettings(): boolean {
  resetSettings();
  const settings = read<StoredSettings>("settings");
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
  setSetting(key, valueIndex);
  return write("settings", { ...read("settings"), [key]: valueIndex, gameVersion: appVersion });
}

export function loadGamepadSettings(): boolean {
  const apply = (settings: object): void =>
    Object.entries(settings).forEach(([key, index]) => setSettingGamepad(key as SettingGamepad, index as number));
  apply(settingGamepadDefaults);
  const stored = read("settingsGamepad");
  apply(stored ?? {});
  return !!stored;
}

export function saveControlSetting(
  device: InputDevice,
  storageKey: string,
  key: string,
  defaults: Record<string, number>,
  valueIndex: number,
): boolean {
  const settings = read<Record<string, number>>(storageKey) ?? {};
  if (device === InputDevice.GAMEPAD) {
    setSettingGamepad(key as SettingGamepad, valueIndex);
  } else {
    setSettingKeyboard(key as SettingKeyboard, valueIndex);
  }
  if (key in defaults) {
    settings[key] = valueIndex;
  }
  return write(storageKey, settings);
}

type StoredMappings = Record<string, { custom?: Record<string, unknown> }>;

export function saveMappingConfigs(deviceName: string, config: { custom?: Record<string, unknown> }): boolean {
  const mappings = read<StoredMappings>("mappingConfigs");
  return write("mappingConfigs", { ...mappings, [deviceName.toLowerCase()]: { custom: config.custom } });
}

export function loadMappingConfigs(): boolean {
  const mappings = read<StoredMappings>("mappingConfigs");
  for (const [deviceName, config] of Object.entries(mappings ?? {})) {
    globalScene.inputController.injectConfig(deviceName, config);
  }
  return !!mappings;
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
  return write(getDataTypeKey(GameDataType.TUTORIALS), { ...getTutorialFlags(), [tutorial]: seen });
}

export function getSeenDialogues(): Record<string, boolean> {
  return read(getDataTypeKey(GameDataType.SEEN_DIALOGUES)) ?? {};
}

export function saveSeenDialogue(dialogue: string): boolean {
  console.log("Dialogue seen:", dialogue);
  return write(getDataTypeKey(GameDataType.SEEN_DIALOGUES), { ...getSeenDialogues(), [dialogue]: true });
}
