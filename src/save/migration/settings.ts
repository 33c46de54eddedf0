import { SettingKeys } from "../../core/enums/setting-keys";
import { tryToStore } from "../storage";
import { VersionConverter } from "./version-converter";

export type StoredSettings = Record<string, number | string> & { gameVersion?: string };

class SettingsVersionConverter extends VersionConverter<StoredSettings> {
  protected override readonly steps = [
    { applies: (minor: number, patch: number) => minor === 0 && patch <= 4, migrators: [fixRerollTarget] },
  ];
}

/** The setting has got another name since. */
function fixRerollTarget(settings: StoredSettings): void {
  if ("REROLL_TARGET" in settings && !(SettingKeys.Shop_Cursor_Target in settings)) {
    settings[SettingKeys.Shop_Cursor_Target] = settings.REROLL_TARGET!;
    delete settings.REROLL_TARGET;
    tryToStore("settings", JSON.stringify(settings));
  }
}

export function applySettingsVersionMigration(settings: StoredSettings): void {
  new SettingsVersionConverter().convert(settings, settings.gameVersion ?? "1.0.0");
}
