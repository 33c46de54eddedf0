import type Phaser from "phaser";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { addTextObject } from "../text/text";
import type { UI } from "../ui";
import { addWindow } from "../window";

const MARGIN = 2;

export function createTooltip(ui: UI): void {
  ui.tooltipContainer = globalScene.add.container(0, 0).setName("tooltip").setVisible(false);
  ui.tooltipBg = addWindow(0, 0, 128, 31).setName("window-tooltip-bg");
  ui.tooltipTitle = addTextObject(64, 4, "", TextStyle.TOOLTIP_TITLE).setName("text-tooltip-title").setOrigin(0.5, 0);
  ui.tooltipContent = addTextObject(6, 16, "", TextStyle.TOOLTIP_CONTENT, { wordWrap: { width: 850 } }).setName(
    "text-tooltip-content",
  );
  ui.tooltipContainer.add([ui.tooltipBg, ui.tooltipTitle, ui.tooltipContent]);
  globalScene.uiContainer.add(ui.tooltipContainer);
}

/** Under the pointer. */
let explained: Phaser.GameObjects.GameObject | undefined;

export function showTooltip(
  ui: UI,
  title: string,
  content: string,
  overlap: boolean,
  subject?: typeof explained,
): void {
  explained = subject;
  ui.tooltipContainer.setVisible(true);
  ui.editTooltip(title, content);
  const { uiContainer } = globalScene;
  if (overlap) {
    uiContainer.moveAbove(ui.tooltipContainer, ui);
  } else {
    uiContainer.moveBelow(ui.tooltipContainer, ui);
  }
}

export function editTooltip(ui: UI, title: string, content: string): void {
  const { tooltipBg, tooltipTitle, tooltipContent } = ui;
  tooltipTitle.setText(title || "");
  const lines = tooltipContent.getWrappedText(content);
  tooltipContent.setText(lines.join("\n"));
  tooltipContent.y = title ? 16 : 4;
  tooltipBg.width = Math.min(Math.max(tooltipTitle.displayWidth, tooltipContent.displayWidth) + 12, 838);
  tooltipBg.height = (title ? 31 : 19) + 10.5 * (lines.length - 1);
  tooltipTitle.x = tooltipBg.width / 2;
}

export function hideTooltip(ui: UI): void {
  explained = undefined;
  ui.tooltipContainer.setVisible(false);
  ui.tooltipTitle.clearTint();
}

/** Follows the pointer and keeps inside the screen; with touch it stays in the corner the finger leaves free. */
export function placeTooltip(ui: UI): void {
  if (explained && !explained.scene) {
    // Destroyed under the pointer, it was never told that this has left.
    ui.hideTooltip();
  }
  if (!ui.tooltipContainer.visible) {
    return;
  }
  const { x: pointerX, y: pointerY } = globalScene.input.activePointer;
  const { width, height } = ui.tooltipBg;
  if (globalScene.inputMethod === "touch") {
    const inTopLeft = pointerX <= globalScene.scale.width / 2 && pointerY <= globalScene.scale.height / 2;
    ui.tooltipContainer.setPosition(inTopLeft ? 320 - width - MARGIN : MARGIN, MARGIN);
    return;
  }
  const place = (pointer: number, size: number, limit: number): number =>
    pointer + MARGIN + size + MARGIN > limit ? Math.max(pointer - size - MARGIN, MARGIN) : pointer + MARGIN;
  ui.tooltipContainer.setPosition(place(pointerX / 6, width, 320), place(pointerY / 6, height, 180));
}
