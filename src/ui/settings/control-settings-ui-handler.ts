import Phaser from "phaser";
import type { InputDevice } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import type { UiMode } from "../../core/enums/ui-mode";
import { toCamelCaseString } from "../../core/format";
import { globalScene } from "../../core/global-scene";
import type { SettingOption } from "../../core/settings/options";
import { readStored } from "../../core/platform/stored";
import { t } from "../../core/text/i18n";
import { type DeviceConfig, getIconWithSettingName } from "../input/device-config";
import { addTextObject } from "../text/text";
import { SettingRow } from "./setting-row";
import { type PageAction, SettingsPageUiHandler } from "./settings-page-ui-handler";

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
    return [...super.getActions(), ["BUTTON_HOME", "reset", () => this.#resetBindings()]];
  }

  protected override build(): Phaser.GameObjects.Container {
    const page = super.build();
    for (const config of this.page.configs) {
      this.layouts.set(config.padType, this.#createRows(config));
    }
    this.#placeholder = addTextObject(8, 28, t(`settings:${this.page.placeholder}`), TextStyle.SETTINGS_LABEL);
    this.list.add(this.#placeholder);
    return page;
  }

  #createRows(config: DeviceConfig): SettingRow[] {
    const { setting, common, options, defaults } = this.page;
    return Object.entries(setting)
      .filter(([, key]) => common.includes(key) || key in config.settings)
      .map(([name, key], place) => {
        const plan = {
          key,
          length: options[key]!.length,
          chosen: defaults[key]!,
          idleStyle: isBinding(key) ? undefined : TextStyle.WINDOW,
          create: () => this.#draw(name, key, config.padType),
        };
        return new SettingRow(this.list, place, plan);
      });
  }

  #draw(name: string, key: string, padType: string): (Phaser.GameObjects.Text | Phaser.GameObjects.Image)[] {
    const isLocked = this.page.locked.includes(key);
    const words = t(`settings:${toCamelCaseString(name.replace("Alt_", ""))}`);
    const alt = name.startsWith("Alt_") ? t("settings:alt") : "";
    const style = isLocked ? TextStyle.SETTINGS_LOCKED : TextStyle.SETTINGS_LABEL;
    const label = addTextObject(0, 0, words + alt, style);
    const labels = this.page.options[key]!.map((option) => option.label);
    if (!isBinding(key)) {
      return [label, ...labels.map((text) => addTextObject(0, 0, text, TextStyle.WINDOW))];
    }
    const icon = globalScene.add.image(0, 0, padType).setOrigin(0);
    return [label, icon, addTextObject(0, 0, isLocked ? "" : labels[1]!, TextStyle.WINDOW)];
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
    this.refreshIcons();
    const config = this.getActiveConfig();
    this.#showLayout(config && this.layouts.get(config.padType));
    if (!config) {
      this.removeRowCursor();
      return;
    }
    const stored = readStored<Record<string, number>>(this.page.storageKey, {});
    for (const row of this.rows.filter(({ key }) => !isBinding(key))) {
      const option = stored[row.key] ?? row.chosen;
      row.choose(option < row.length ? option : row.chosen);
    }
    this.setCursor(this.cursor);
  }

  protected override showRows(): void {
    super.showRows();
    const config = this.getActiveConfig();
    for (const row of this.rows) {
      const picture = row.getOption(0);
      if (config && picture instanceof Phaser.GameObjects.Image) {
        const icon = getIconWithSettingName(config, row.key);
        picture.setAlpha(icon ? 1 : 0);
        if (icon) {
          picture.setFrame(icon);
        }
      }
    }
  }

  protected resetScroll(): void {
    this.removeRowCursor();
    this.setScrollCursor(0);
    if (this.rows.length) {
      this.setCursor(0);
    }
  }

  override show(): boolean {
    super.show();
    this.updateBindings();
    this.resetScroll();
    this.listen("on");
    return true;
  }

  /** For keys that work whatever the bindings, while the page is shown. */
  protected listen(how: "on" | "off"): void {
    globalScene.input.keyboard?.[how]("keyup-HOME", this.#resetBindings, this);
  }

  /** All devices go back to how the game came. */
  #resetBindings(): void {
    if (this.isOnTop) {
      // A key that is held now would never be released under another binding.
      globalScene.inputController.deactivatePressedKey();
      globalScene.gameData.resetMappingToFactory();
      this.refreshIcons();
    }
  }

  protected override canChange({ key }: SettingRow): boolean {
    return !isBinding(key);
  }

  protected activate({ key }: SettingRow): boolean {
    return isBinding(key) && !this.page.locked.includes(key) && this.page.setSetting(key, 1);
  }

  setOptionCursor(place: number, option: number, save = false): boolean {
    const row = this.rows[place === -1 ? this.row : place]!;
    if (isBinding(row.key)) {
      return true;
    }
    row.choose(option);
    if (save) {
      const { device, storageKey, defaults } = this.page;
      globalScene.gameData.saveControlSetting(device, storageKey, row.key, defaults, option);
    }
    return true;
  }

  override clear(): void {
    super.clear();
    this.listen("off");
  }

  override destroy(): void {
    super.destroy();
    this.listen("off");
  }
}
