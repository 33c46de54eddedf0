import { type Button, InputDevice } from "../../core/enums/button";

/** A key's binding; -1 for none. */
export type Binding = string | -1;

/** What a keyboard or pad has, and what each key of it stands for. */
export interface DeviceConfig {
  readonly padID: string;
  /** The atlas with the pictures of its keys. */
  readonly padType: "xbox" | "dualshock" | "keyboard";
  /** Key names to the codes that the device reports. */
  readonly deviceMapping: Readonly<Record<string, number>>;
  /** Frames of the atlas. */
  readonly icons: Readonly<Record<string, string>>;
  readonly settings: Readonly<Record<string, Button>>;
  readonly default: Readonly<Record<string, Binding>>;
  /** The player's own bindings; the configurations that ship have none. */
  custom?: Record<string, Binding>;
  /** Keys that always keep their binding. */
  readonly blacklist?: readonly string[];
}

/** A live configuration. Until its device is there, only the stored bindings may be known. */
export type LiveConfig = Partial<DeviceConfig> & { custom: Record<string, Binding> };

export const getKeyWithKeycode = (config: DeviceConfig, code: number): string | undefined =>
  Object.keys(config.deviceMapping).find((key) => config.deviceMapping[key] === code);

export const getSettingNameWithKey = (config: DeviceConfig, key: string): Binding | undefined => config.custom?.[key];

export function getSettingNameWithKeycode(config: DeviceConfig, code: number): Binding | undefined {
  const key = getKeyWithKeycode(config, code);
  return key === undefined ? undefined : getSettingNameWithKey(config, key);
}

export function getButtonWithKeycode(config: DeviceConfig, code: number): Button | undefined {
  const binding = getSettingNameWithKeycode(config, code);
  return binding === undefined ? undefined : config.settings[binding];
}

export const getKeyWithSettingName = (config: DeviceConfig, binding: string): string | undefined =>
  Object.keys(config.custom ?? {}).find((key) => config.custom![key] === binding);

export const getIconWithKey = (config: DeviceConfig, key: string): string | undefined => config.icons[key];

export function getIconWithSettingName(config: DeviceConfig, binding: string): string | undefined {
  const key = getKeyWithSettingName(config, binding);
  return key === undefined ? undefined : getIconWithKey(config, key);
}

/** On the device that was used last: the key's own picture, else that of the second key for the same button. */
export function getIconForLatestInput(
  configs: Record<string, LiveConfig>,
  source: "keyboard" | "gamepad",
  selectedDevice: Record<InputDevice, string | null>,
  binding: string,
): string | undefined {
  const live = configs[selectedDevice[source === "gamepad" ? InputDevice.GAMEPAD : InputDevice.KEYBOARD] ?? ""];
  if (!live?.padID) {
    return undefined;
  }
  const config = live as DeviceConfig;
  const twin = binding.startsWith("ALT_") ? binding.slice("ALT_".length) : `ALT_${binding}`;
  return getIconWithSettingName(config, binding) ?? getIconWithSettingName(config, twin);
}

export const canIAssignThisKey = (config: DeviceConfig, key: string | undefined): boolean =>
  key === undefined || !config.blacklist?.includes(key);

export const canIOverrideThisSetting = (config: DeviceConfig, binding: string): boolean =>
  canIAssignThisKey(config, getKeyWithSettingName(config, binding));

/** On a keyboard nothing is exchanged: the pressed key takes the binding, and whatever it and its old key had is free. */
export function assign(config: DeviceConfig, binding: string, code: number): boolean {
  const key = getKeyWithKeycode(config, code);
  if (key === undefined || !canIAssignThisKey(config, key) || !canIOverrideThisSetting(config, binding)) {
    return false;
  }
  const custom = config.custom!;
  const former = getKeyWithSettingName(config, binding);
  if (former !== undefined) {
    custom[former] = -1;
  }
  custom[key] = binding;
  return true;
}

const NEEDED = new Set<Binding | undefined>(["BUTTON_ACTION", "BUTTON_CANCEL"]);

/** On a pad, which has few buttons, two of them exchange their bindings. */
export function swap(config: DeviceConfig, binding: string, code: number): boolean {
  if (config.padType === "keyboard") {
    return false;
  }
  const custom = config.custom!;
  const former = getKeyWithSettingName(config, binding);
  const key = getKeyWithKeycode(config, code);
  const replaced = key === undefined ? undefined : custom[key];
  if (former === undefined && NEEDED.has(replaced)) {
    // Nobody could confirm or go back with this pad any more.
    return false;
  }
  if (former !== undefined) {
    custom[former] = replaced ?? -1;
  }
  if (key !== undefined) {
    custom[key] = binding;
  }
  return true;
}

export function deleteBind(config: DeviceConfig, binding: string): boolean {
  const key = getKeyWithSettingName(config, binding);
  if (!canIAssignThisKey(config, key)) {
    return false;
  }
  if (key !== undefined) {
    config.custom![key] = -1;
  }
  return true;
}
