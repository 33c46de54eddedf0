/*
 * Draws a gauge as a stretched trough with a fill on top. The constructor fixes width and kind,
 * then setRatio sizes and shows the fill, so an owner calls it at the start and again at each
 * change.
 */
import Phaser from "phaser";
import { globalScene } from "../../../core/global-scene";
import { ensureFrame } from "./frames";

/** "need" shows how much of a price the player has. */
export type EryouBarKind = "hp" | "exp" | "need";

const FILL_FRAMES = {
  // Exactly 0.5 is "medium" here, while 0.6 is already "high"; for a need only a full 1 is "high".
  hp: (ratio: number) => (ratio > 0.5 ? "high" : ratio > 0.25 ? "medium" : "low"),
  need: (ratio: number) => (ratio >= 1 ? "high" : ratio >= 0.5 ? "medium" : "low"),
};

export class EryouBar extends Phaser.GameObjects.Container {
  readonly kind: EryouBarKind;
  readonly barWidth: number;
  readonly #fill: Phaser.GameObjects.Image;

  constructor(x: number, y: number, width: number, kind: EryouBarKind = "hp") {
    super(globalScene, x, y);
    this.kind = kind;
    this.barWidth = Math.max(8, width);
    const { add } = globalScene;
    const frame = ensureFrame("party_slot_hp_bar", "eryou-trough", [14, 1, 84, 6]);
    const trough = add.nineslice(0, 0, "party_slot_hp_bar", frame, this.barWidth, 6, 2, 2, 2, 2);
    this.#fill = kind === "exp" ? add.image(2, 2, "overlay_exp") : add.image(2, 2, "party_slot_hp_overlay", "high");
    this.add([trough.setOrigin(0), this.#fill.setOrigin(0)]);
  }

  setRatio(wanted: number): this {
    // Infinity and NaN, as from 0 / 0, count as empty.
    const ratio = Number.isFinite(wanted) ? Phaser.Math.Clamp(wanted, 0, 1) : 0;
    if (this.kind !== "exp") {
      this.#fill.setFrame(FILL_FRAMES[this.kind](ratio));
    }
    // The trough's borders take 4 of the width: a bar 54 wide at half gets a fill of 25.
    this.#fill
      .setVisible(ratio > 0)
      .setDisplaySize(Math.max(0.5, (this.barWidth - 4) * ratio), this.kind === "exp" ? 2 : 3);
    return this;
  }
}
