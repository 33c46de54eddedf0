import { SettingKeys } from "../../core/enums/setting-keys";
import { SettingType } from "../../core/enums/settings";
import { UiMode } from "../../core/enums/ui-mode";
import { languageNames } from "../../core/settings/language";
import { literal } from "../../core/settings/options";
import { LANGUAGE_KEY } from "../../core/text/i18n";
import { registerScreen } from "../screens";
import { AbstractSettingsUiHandler } from "./abstract-settings-ui-handler";

export class SettingsUiHandler extends AbstractSettingsUiHandler {
  constructor(mode: UiMode) {
    super(mode, SettingType.GENERAL);
  }
}

/** Languages that can't be chosen, but may have been found in the browser. */
const furtherNames: Record<string, string> = { "ko-KR": "한국어", "ca-ES": "Català" };

export class SettingsDisplayUiHandler extends AbstractSettingsUiHandler {
  constructor(mode: UiMode) {
    super(mode, SettingType.DISPLAY);
    const language = localStorage.getItem(LANGUAGE_KEY) ?? "";
    const name = languageNames[language] ?? furtherNames[language] ?? "English";
    this.settings.find(({ key }) => key === SettingKeys.Language)!.options[0] = literal(name);
  }
}

export class SettingsAudioUiHandler extends AbstractSettingsUiHandler {
  protected override readonly rowsToDisplay = 6;

  constructor(mode: UiMode) {
    super(mode, SettingType.AUDIO);
  }
}

registerScreen(UiMode.SETTINGS, () => new SettingsUiHandler(UiMode.SETTINGS));
registerScreen(UiMode.SETTINGS_DISPLAY, () => new SettingsDisplayUiHandler(UiMode.SETTINGS_DISPLAY));
registerScreen(UiMode.SETTINGS_AUDIO, () => new SettingsAudioUiHandler(UiMode.SETTINGS_AUDIO));
