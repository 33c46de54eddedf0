import Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import type { PlainMode } from "../screens";
import { addTapZone } from "../tap-zone";
import { addTextObject } from "../text/text";
import { addWindow } from "../window";
import { KeyIcon } from "./key-icon";
import { recolor } from "./setting-row";

/** Knows which page of the settings is open, and leads from one to the next. */
export class NavigationManager {
  static #instance?: NavigationManager;

  readonly modes: PlainMode[] = [
    UiMode.SETTINGS,
    UiMode.SETTINGS_DISPLAY,
    UiMode.SETTINGS_AUDIO,
    UiMode.SETTINGS_GAMEPAD,
    UiMode.SETTINGS_KEYBOARD,
  ];
  readonly labels = ["general", "display", "audio", "gamepad", "keyboard"].map((key) => t(`settings:${key}`));
  selectedMode = UiMode.SETTINGS;
  /** One for each page. */
  navigationMenus: NavigationMenu[] = [];

  static getInstance(): NavigationManager {
    this.#instance ??= new NavigationManager();
    return this.#instance;
  }

  navigate(direction: "LEFT" | "RIGHT"): void {
    const step = direction === "LEFT" ? -1 : 1;
    const { length } = this.modes;
    void globalScene.ui.setMode(
      this.modes[(this.modes.findIndex((mode) => mode === this.selectedMode) + step + length) % length]!,
    );
  }

  /** Each page says so when it is shown. */
  select(mode: UiMode): void {
    this.selectedMode = mode;
    this.updateNavigationMenus();
  }

  reset(): void {
    this.select(UiMode.SETTINGS);
  }

  updateNavigationMenus(): void {
    this.navigationMenus.forEach((menu) => menu.update());
  }

  updateIcons(): void {
    this.navigationMenus.forEach((menu) => menu.updateIcons());
  }

  clearNavigationMenus(): void {
    this.navigationMenus = [];
  }
}

export const clearTabBars = (): void => NavigationManager.getInstance().clearNavigationMenus();

const WIDTH = 318;
const HEIGHT = 24;
const GAP = 6;

/** The names of all pages, at the top of each. */
export class NavigationMenu extends Phaser.GameObjects.Container {
  readonly headerTitles: Phaser.GameObjects.Text[];
  readonly #icons: KeyIcon[];

  /** A question or a list may lie over the page: then it takes no taps. */
  constructor(takesTaps: () => boolean) {
    super(globalScene, 0, 0);
    const manager = NavigationManager.getInstance();
    const left = new KeyIcon(GAP, HEIGHT / 2, "BUTTON_CYCLE_FORM");
    const right = new KeyIcon(WIDTH - 20, HEIGHT / 2, "BUTTON_CYCLE_SHINY");
    this.#icons = [left, right];
    this.add([addWindow(0, 0, WIDTH, HEIGHT), left, right]);
    const takeTaps = (from: number, to: number, act: () => unknown): void => {
      this.add(
        addTapZone(from, to, HEIGHT, () => {
          if (takesTaps()) {
            act();
            globalScene.ui.playSelect();
          }
        }),
      );
    };
    let x = left.x + left.width + GAP;
    takeTaps(0, x, () => manager.navigate("LEFT"));
    takeTaps(right.x - GAP, WIDTH, () => manager.navigate("RIGHT"));
    this.headerTitles = manager.labels.map((label, i) => {
      const title = addTextObject(x, HEIGHT / 2, label, TextStyle.SETTINGS_LABEL).setOrigin(0, 0.5);
      x += Math.ceil(title.displayWidth) + GAP;
      takeTaps(title.x - GAP / 2, x - GAP / 2, () => globalScene.ui.setMode(manager.modes[i]!));
      return title;
    });
    this.add(this.headerTitles);
    manager.navigationMenus.push(this);
    this.once("destroy", () => (manager.navigationMenus = manager.navigationMenus.filter((menu) => menu !== this)));
    this.update();
  }

  override update(): void {
    const { modes, selectedMode } = NavigationManager.getInstance();
    this.headerTitles.forEach((title, i) => {
      const style = modes[i] === selectedMode ? TextStyle.SETTINGS_SELECTED : TextStyle.SETTINGS_LABEL;
      recolor(title, style);
    });
  }

  updateIcons(): void {
    this.#icons.forEach((icon) => icon.refresh());
  }

  navigate(button: Button): boolean {
    if (button !== Button.CYCLE_FORM && button !== Button.CYCLE_SHINY) {
      return false;
    }
    NavigationManager.getInstance().navigate(button === Button.CYCLE_FORM ? "LEFT" : "RIGHT");
    return true;
  }
}
