import { Button } from "../../core/enums/button";
import { SettingKeys } from "../../core/enums/setting-keys";
import type { SettingType } from "../../core/enums/settings";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { type Setting, settingsList } from "../../core/settings/table";
import { readStored } from "../../core/platform/stored";
import { t } from "../../core/text/i18n";
import { beginChange } from "../../save/save-change";
import { addTextObject } from "../text/text";
import { losesWave } from "../menu/leaving";
import { SettingRow } from "./setting-row";
import { SettingsPageUiHandler } from "./settings-page-ui-handler";

const ASK_DELAY_MS = 750;

/** Shows the settings of one kind. What is chosen takes effect and is stored at once. */
export abstract class AbstractSettingsUiHandler extends SettingsPageUiHandler {
  readonly settings: Setting[];
  protected reloadRequired = false;
  /** An option waits for the player's word. */
  #isAsking = false;

  constructor(mode: UiMode, type: SettingType) {
    super(mode);
    this.settings = settingsList.filter((setting) => setting.type === type && !setting.isHidden?.());
  }

  protected override build(): Phaser.GameObjects.Container {
    const page = super.build();
    this.rows = this.settings.map((setting, i) => this.#createRow(setting, i));
    this.scrollBar.setTotalRows(this.rows.length);
    this.showRows();
    return page;
  }

  #createRow(setting: Setting, place: number): SettingRow {
    const plan = {
      key: setting.key,
      length: setting.options.length,
      chosen: setting.default,
      idleStyle: TextStyle.SETTINGS_VALUE,
      create: () => {
        const note = setting.requireReload ? ` (${t("settings:requireReload")})` : "";
        return [
          addTextObject(0, 0, setting.label + note, TextStyle.SETTINGS_LABEL),
          ...setting.options.map(({ label }) => addTextObject(0, 0, label, TextStyle.SETTINGS_VALUE)),
        ];
      },
    };
    return new SettingRow(this.list, place, plan);
  }

  override show(): boolean {
    super.show();
    this.#isAsking = false;
    const stored = readStored<Record<string, number>>("settings", {});
    this.rows.forEach((row, i) => {
      const { options, default: usual } = this.settings[i]!;
      // The page may have been closed over the list of languages, which opens only by a change to its option.
      const option = row.key === SettingKeys.Language ? usual : (stored[row.key] ?? usual);
      this.setOptionCursor(i, options[option] ? option : usual);
    });
    this.setScrollCursor(0);
    this.setCursor(0);
    return true;
  }

  protected override get isOnTop(): boolean {
    return super.isOnTop && !this.#isAsking;
  }

  override processInput(button: Button): boolean {
    const editor = globalScene.inputController.moveTouchControlsHandler;
    if (editor.inConfigurationMode) {
      if (button === Button.CANCEL) {
        editor.cancel();
      }
      return button === Button.CANCEL;
    }
    return !this.#isAsking && super.processInput(button);
  }

  setOptionCursor(place: number, option: number, save = false): boolean {
    const at = place === -1 ? this.row : place;
    const row = this.rows[at]!;
    const former = row.chosen;
    row.choose(option);
    if (!save) {
      return true;
    }
    const setting = this.settings[at]!;
    const { needConfirmation, confirmationMessage } = setting.options[option]!;
    // A new language reloads the whole page, and a look at their list must not cost the battle.
    const reloads = !!setting.requireReload && setting.key !== SettingKeys.Language;
    const store = (): void => {
      const save = setting.isProgress ? beginChange() : undefined;
      globalScene.gameData.saveSetting(setting.key, option);
      void save?.();
      this.reloadRequired ||= reloads;
    };
    const refuse = (): void => row.choose(former);
    if (needConfirmation) {
      this.#ask(confirmationMessage ?? t("settings:defaultConfirmMessage"), store, refuse);
    } else if (reloads) {
      this.askBeforeReload(store, refuse);
    } else {
      store();
    }
    return true;
  }

  /** It costs the battle: whoever would lose something by that is asked. */
  askBeforeReload(reload: () => void, refuse = (): void => {}): void {
    if (!this.reloadRequired && losesWave()) {
      this.#ask(t("menuUiHandler:losingProgressionWarning"), reload, refuse, true);
    } else {
      reload();
    }
  }

  #ask(question: string, yes: () => void, no: () => void, startsOnNo = false): void {
    const ui = this.getUi();
    const answer = (act: () => void) => () => {
      void ui.revertMode();
      this.#isAsking = false;
      this.showText("", { delay: 0 });
      act();
    };
    this.#isAsking = true;
    this.showText(question, {
      callback: () => {
        const answers = { yes: answer(yes), no: answer(no), startsOnNo };
        void ui.setOverlayMode(UiMode.CONFIRM, { ...answers, yOffset: 1, delay: ASK_DELAY_MS });
      },
    });
  }

  protected activate({ key }: SettingRow): boolean {
    const setting = this.settings.find((other) => other.key === key)!;
    return !!setting.activatable && this.activateSetting(setting);
  }

  /** Answers whether the row does something. */
  activateSetting(setting: Setting): boolean {
    if (setting.key !== SettingKeys.Move_Touch_Controls) {
      return false;
    }
    globalScene.inputController.moveTouchControlsHandler.enableConfigurationMode(this.getUi());
    return true;
  }

  override clear(): void {
    super.clear();
    this.getUi().bgmBar?.toggleBgmBar(globalScene.showBgmBar);
    if (this.reloadRequired) {
      this.reloadRequired = false;
      globalScene.reset({ rebuildDisplay: true, relocalize: true });
    }
  }
}
