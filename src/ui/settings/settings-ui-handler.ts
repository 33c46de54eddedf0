import { SettingKeys } from "../../core/enums/setting-keys";
import { SettingType } from "../../core/enums/settings";
import { UiMode } from "../../core/enums/ui-mode";
import { literal } from "../../core/settings/options";
import { i18n } from "../../core/text/i18n";
import { isLanguage, languages } from "../../core/text/languages";
import { registerScreen } from "../screens";
import { AbstractSettingsUiHandler } from "./abstract-settings-ui-handler";

export class SettingsUiHandler extends AbstractSettingsUiHandler {
  constructor(mode: UiMode) {
    super(mode, SettingType.GENERAL);
  }
}

export class SettingsDisplayUiHandler extends AbstractSettingsUiHandler {
  constructor(mode: UiMode) {
    super(mode, SettingType.DISPLAY);
    const language = i18n.resolvedLanguage;
    const name = languages[isLanguage(language) ? language : "en"];
    this.settings.find(({ key }) => key === SettingKeys.Language)!.options[0] = literal(name);
  }
}

export class SettingsAudioUiHandler extends AbstractSettingsUiHandler {
  protected override readonly rowsToDisplay = 6;

  constructor(mode: UiMode) {
    super(mode, SettingType.AUDIO);
  }
}

registerScreen(UiMode.SETTINGS, () => new SettingsUiHandler(UiMode.SETTINGS), { uses: ["cycle"] });
registerScreen(UiMode.SETTINGS_DISPLAY, () => new SettingsDisplayUiHandler(UiMode.SETTINGS_DISPLAY), {
  uses: ["cycle"],
});
registerScreen(UiMode.SETTINGS_AUDIO, () => new SettingsAudioUiHandler(UiMode.SETTINGS_AUDIO), { uses: ["cycle"] });
