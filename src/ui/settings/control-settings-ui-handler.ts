import Phaser from "phaser";
import type { Button, InputDevice } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import type { UiMode } from "../../core/enums/ui-mode";
import { toCamelCaseString } from "../../core/format";
import { globalScene } from "../../core/global-scene";
import type { SettingOption } from "../../core/settings/options";
import { t } from "../../core/text/i18n";
import { type DeviceConfig, getIconWithSettingName } from "../input/device-config";
import { addTextObject } from "../text/text";
import { recolor, SettingRow } from "./setting-row";
import { type PageAction, SettingsPageUiHandler } from "./settings-page-ui-handler";

const NARROWEST_LABEL = 130;

/** What a page of bindings is about. */
export interface ControlPage {
  device: InputDevice;
  /** Names of the rows to their keys, in order. */
  setting: Record<string, string>;
  options: Record<string, SettingOption[]>;
  defaults: Record<string, number>;
  /** The devices whose keys the page can show. Those of one kind share their rows. */
  configs: DeviceConfig[];
  /** Rows that every device has. */
  common: string[];
  /** Rows that can't be bound anew. */
  locked: string[];
  storageKey: string;
  /** Shown while there is no device. */
  placeholder: string;
  setSetting: (key: string, index: number) => boolean;
}

const isBinding = (key: string): boolean => key.includes("BUTTON_");

/** Shows which key or button does what on a device, and lets the player change it. */
export abstract class AbstractControlSettingsUiHandler extends SettingsPageUiHandler {
  protected readonly page: ControlPage;
  /** The rows for each kind of device. */
  protected readonly layouts = new Map<string, SettingRow[]>();
  #placeholder!: Phaser.GameObjects.Text;

  constructor(mode: UiMode, page: ControlPage) {
    super(mode);
    this.page = page;
  }

  protected override getActions(): PageAction[] {
    return [...super.getActions(), ["BUTTON_HOME", "reset", 180]];
  }

  override setup(): void {
    super.setup();
    for (const config of this.page.configs) {
      this.layouts.get(config.padType)?.forEach((row) => row.objects.forEach((object) => object.destroy()));
      this.layouts.set(config.padType, this.#createRows(config));
    }
    for (const rows of this.layouts.values()) {
      this.takeTaps(rows);
      this.list.add(rows.flatMap(({ objects }) => objects));
    }
    this.#placeholder = addTextObject(8, 28, t(`settings:${this.page.placeholder}`), TextStyle.SETTINGS_LABEL);
    this.list.add(this.#placeholder);
    this.#showLayout(undefined);
  }

  #createRows(config: DeviceConfig): SettingRow[] {
    const { setting, common, locked, options } = this.page;
    return Object.entries(setting)
      .filter(([, key]) => common.includes(key) || key in config.settings)
      .map(([name, key], place) => {
        const isLocked = locked.includes(key);
        const words = t(`settings:${toCamelCaseString(name.replace("Alt_", ""))}`);
        const alt = name.startsWith("Alt_") ? t("settings:alt") : "";
        const style = isLocked ? TextStyle.SETTINGS_LOCKED : TextStyle.SETTINGS_LABEL;
        const label = addTextObject(0, 0, words + alt, style);
        const texts = options[key]!.map((option) => addTextObject(0, 0, option.label, TextStyle.WINDOW));
        if (!isBinding(key)) {
          const row = new SettingRow(place, key, label, texts, NARROWEST_LABEL);
          this.#choose(row, this.page.defaults[key]!);
          return row;
        }
        texts[0]!.destroy();
        texts[1]!.setText(isLocked ? "" : texts[1]!.text);
        const icon = globalScene.add.sprite(0, 0, config.padType).setOrigin(0);
        icon.setInteractive(new Phaser.Geom.Rectangle(0, 0, 16, 16), Phaser.Geom.Rectangle.Contains);
        return new SettingRow(place, key, label, [icon, texts[1]!], NARROWEST_LABEL);
      });
  }

  getActiveConfig(): DeviceConfig | undefined {
    return globalScene.inputController.getActiveConfig(this.page.device);
  }

  #showLayout(rows: SettingRow[] | undefined): void {
    for (const others of this.layouts.values()) {
      others.forEach((row) => row.setVisible(false));
    }
    this.rows = rows ?? [];
    this.#placeholder.setVisible(!rows);
    this.scrollBar.setTotalRows(Math.max(this.rows.length, 1));
    this.showRows();
  }

  /** Shows what the device's keys are bound to now. */
  updateBindings(): void {
    const config = this.getActiveConfig();
    this.#showLayout(config && this.layouts.get(config.padType));
    if (!config) {
      this.removeRowCursor();
      return;
    }
    const stored = JSON.parse(localStorage.getItem(this.page.storageKey) ?? "{}") as Record<string, number>;
    for (const row of this.rows) {
      if (isBinding(row.key)) {
        const icon = getIconWithSettingName(config, row.key);
        (row.options[0] as Phaser.GameObjects.Sprite).setAlpha(icon ? 1 : 0);
        if (icon) {
          (row.options[0] as Phaser.GameObjects.Sprite).setFrame(icon);
        }
      } else if (row.options[stored[row.key] ?? -1]) {
        this.#choose(row, stored[row.key]!);
      }
    }
    this.setCursor(this.cursor);
  }

  protected resetScroll(): void {
    this.removeRowCursor();
    this.setScrollCursor(0);
    if (this.rows.length) {
      this.setCursor(0);
    }
  }

  override show(args: any[]): boolean {
    super.show(args);
    this.updateBindings();
    this.resetScroll();
    return true;
  }

  override processInput(button: Button): boolean {
    // The player may have changed to another device.
    this.refreshIcons();
    return super.processInput(button);
  }

  protected override canChange({ key }: SettingRow): boolean {
    return !isBinding(key);
  }

  protected activate({ key }: SettingRow): boolean {
    return isBinding(key) && !this.page.locked.includes(key) && this.page.setSetting(key, 1);
  }

  #choose(row: SettingRow, option: number): void {
    recolor(row.options[row.chosen] as Phaser.GameObjects.Text, TextStyle.WINDOW);
    recolor(row.options[option] as Phaser.GameObjects.Text, TextStyle.SETTINGS_SELECTED);
    row.chosen = option;
  }

  setOptionCursor(place: number, option: number, save = false): boolean {
    const row = this.rows[place === -1 ? this.row : place]!;
    if (isBinding(row.key)) {
      return true;
    }
    this.#choose(row, option);
    if (save) {
      const { device, storageKey, defaults } = this.page;
      globalScene.gameData.saveControlSetting(device, storageKey, row.key, defaults, option);
    }
    return true;
  }
}
