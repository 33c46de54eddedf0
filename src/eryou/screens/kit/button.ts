/*
 * Makes a labelled window that can be pressed and can show a focus frame. The constructor stacks
 * window, label, focus frame and tap zone, and the setters change only how it looks. Focus and
 * enabling are independent, and neither is checked when a press calls onPress.
 */
import Phaser from "phaser";
import { WindowVariant } from "../../../core/enums/ui";
import { globalScene } from "../../../core/global-scene";
import type { Area } from "../../../ui/window";
import { eryouSelectFrame, eryouTapZone, eryouWindow } from "./frames";
import { eryouText, EryouTextSize, fitText } from "./text";

export class EryouButton extends Phaser.GameObjects.Container {
  readonly label: Phaser.GameObjects.Text;
  readonly #focusFrame: Phaser.GameObjects.NineSlice;

  constructor([x, y, width, height]: Area, label: string, onPress: () => unknown, size: number = EryouTextSize.small) {
    super(globalScene, x, y);
    this.label = eryouText(width / 2, height / 2, label, { size }).setOrigin(0.5);
    this.#focusFrame = eryouSelectFrame(1, 1, width - 2, height - 2, true).setVisible(false);
    // The order is the drawing order: the window has to come first or it would cover the label,
    // and the tap zone lies on top.
    this.add([
      eryouWindow(0, 0, width, height, WindowVariant.XTHIN),
      fitText(this.label, label, width - 6),
      this.#focusFrame,
      eryouTapZone(0, 0, width, height, onPress),
    ]);
  }

  setFocus(on: boolean): this {
    this.#focusFrame.setVisible(on);
    return this;
  }

  /** Only the look: a press still reaches the owner, who refuses it. */
  setEnabled(on: boolean): this {
    this.label.setAlpha(on ? 1 : 0.45);
    return this;
  }
}
