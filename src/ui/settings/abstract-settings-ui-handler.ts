import { SettingKeys } from "../../core/enums/setting-keys";
import type { SettingType } from "../../core/enums/settings";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { type Setting, settingsList } from "../../core/settings/table";
import { t } from "../../core/text/i18n";
import { addTextObject } from "../text/text";
import { recolor, SettingRow } from "./setting-row";
import { SettingsPageUiHandler } from "./settings-page-ui-handler";

const NARROWEST_LABEL = 78;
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

  override setup(): void {
    super.setup();
    this.rows = this.settings.map((setting, i) => this.#createRow(setting, i));
    this.takeTaps(this.rows);
    this.list.add(this.rows.flatMap(({ objects }) => objects));
    this.scrollBar.setTotalRows(this.rows.length);
    this.showRows();
  }

  #createRow(setting: Setting, place: number): SettingRow {
    const note = setting.requireReload ? ` (${t("settings:requireReload")})` : "";
    const label = addTextObject(0, 0, setting.label + note, TextStyle.SETTINGS_LABEL);
    const options = setting.options.map((option) => addTextObject(0, 0, option.label, TextStyle.SETTINGS_VALUE));
    const row = new SettingRow(place, setting.key, label, options, NARROWEST_LABEL);
    this.#choose(row, setting.default);
    return row;
  }

  #choose(row: SettingRow, option: number): void {
    recolor(row.options[row.chosen] as Phaser.GameObjects.Text, TextStyle.SETTINGS_VALUE);
    recolor(row.options[option] as Phaser.GameObjects.Text, TextStyle.SETTINGS_SELECTED);
    row.chosen = option;
  }

  override show(args: any[]): boolean {
    const stored = JSON.parse(localStorage.getItem("settings") ?? "{}") as Record<string, number>;
    this.rows.forEach((row, i) => {
      const option = stored[row.key] ?? -1;
      this.setOptionCursor(i, row.options[option] ? option : this.settings[i]!.default);
    });
    this.#isAsking = false;
    super.show(args);
    this.setScrollCursor(0);
    this.setCursor(0);
    return true;
  }

  override processInput(button: Parameters<SettingsPageUiHandler["processInput"]>[0]): boolean {
    return !this.#isAsking && super.processInput(button);
  }

  setOptionCursor(place: number, option: number, save = false): boolean {
    const at = place === -1 ? this.row : place;
    const row = this.rows[at]!;
    const former = row.chosen;
    this.#choose(row, option);
    if (!save) {
      return true;
    }
    const setting = this.settings[at]!;
    const { needConfirmation, confirmationMessage } = setting.options[option]!;
    const store = (): void => {
      globalScene.gameData.saveSetting(setting.key, option);
      this.reloadRequired ||= !!setting.requireReload;
    };
    if (needConfirmation) {
      this.#ask(confirmationMessage ?? t("settings:defaultConfirmMessage"), store, () => this.#choose(row, former));
    } else {
      store();
    }
    return true;
  }

  #ask(question: string, yes: () => void, no: () => void): void {
    const ui = this.getUi();
    const answer = (act: () => void) => () => {
      void ui.revertMode();
      this.#isAsking = false;
      this.showText("", 0);
      act();
    };
    this.#isAsking = true;
    this.showText(question, null, () => {
      void ui.setOverlayMode(UiMode.CONFIRM, answer(yes), answer(no), false, 0, 1, ASK_DELAY_MS, false, true);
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
      globalScene.reset(true, false, true);
    }
  }
}
