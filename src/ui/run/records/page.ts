import Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { TextStyle } from "../../../core/enums/text-style";
import type { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { addZone, onTap } from "../../battle/pointing";
import { KeyIcon } from "../../settings/key-icon";
import { addTextObject } from "../../text/text";
import { addWindow } from "../../window";

export const PAGE_WIDTH = 318;
export const HEADER_HEIGHT = 24;

const GROUND = 0x006860;

/** A hidden screen that covers the others, for the pointer too. */
export function addPage(): Phaser.GameObjects.Container {
  const { add, ui, scaledCanvas } = globalScene;
  const { width, height } = scaledCanvas;
  const ground = add.rectangle(-1, -1, width, height, GROUND).setOrigin(0).setInteractive();
  const page = add.container(1, 1 - height, [ground]).setVisible(false);
  ui.add(page);
  return page;
}

/** Over the page's upper edge, for what scrolls away below it. */
export function addHeader(title: string): Phaser.GameObjects.Container {
  return globalScene.add.container(0, 0, [
    globalScene.add.rectangle(-1, -1, PAGE_WIDTH + 2, HEADER_HEIGHT, GROUND).setOrigin(0),
    addWindow(0, 0, PAGE_WIDTH, HEADER_HEIGHT),
    addTextObject(8, 4, title, TextStyle.SETTINGS_LABEL),
  ]);
}

export function showPage(page: Phaser.GameObjects.Container): void {
  globalScene.ui.bringToTop(page.setVisible(true));
  globalScene.ui.hideTooltip();
}

/** A key and what it does. A tap on it is as good as the key. */
export class KeyHint extends Phaser.GameObjects.Container {
  /** `y` is its middle; a finger may miss that by half of `reach`. */
  constructor(mode: UiMode, button: Button, label: string, { x = 0, y = 0, reach = HEADER_HEIGHT } = {}) {
    super(globalScene, x, y);
    const icon = new KeyIcon(0, 0, `BUTTON_${Button[button]}`);
    icon.refresh();
    const text = addTextObject(icon.width + 3, 0, label, TextStyle.WINDOW, { fontSize: "60px" }).setOrigin(0, 0.5);
    this.width = text.x + text.displayWidth;
    const zone = addZone(-2, -reach / 2, this.width + 4, reach);
    onTap(zone, mode, () => globalScene.ui.processInput(button));
    this.add([icon, text, zone]);
  }
}

/** The keys of a screen at the right end of its header, after the one that leads back. */
export function createHeaderHints(mode: UiMode, ...hints: [Button, string][]): Phaser.GameObjects.Container {
  let right = PAGE_WIDTH;
  const all: typeof hints = [[Button.CANCEL, t("settings:back")], ...hints];
  const row = all.toReversed().map(([button, label]) => {
    const hint = new KeyHint(mode, button, label, { y: HEADER_HEIGHT / 2 });
    right -= hint.width + 8;
    return hint.setX(right);
  });
  return globalScene.add.container(0, 0, row);
}
