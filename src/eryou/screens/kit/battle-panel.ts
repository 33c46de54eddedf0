/*
 * Builds a resizable panel from two nine-slices cut out of one texture, set side by side so that
 * each stretches on its own. The constructor cuts them and calls resize, which stores the sizes in
 * texture pixels. The area and size methods work from those stored sizes and answer in scaled
 * pixels, so their answers are out of date after another resize.
 */
import Phaser from "phaser";
import { globalScene } from "../../../core/global-scene";
import { ensureFrame } from "./frames";

/** The columns of each texture that hold the panel and its trough. */
const KINDS = {
  player: { texture: "eryou_panel_player", left: 10, right: 129, troughLeft: 67, troughRight: 118 },
  enemy: { texture: "eryou_panel_enemy", left: 0, right: 119, troughLeft: 57, troughRight: 108 },
  boss: { texture: "eryou_panel_boss", left: 0, right: 167, troughLeft: 67, troughRight: 156 },
};

export type EryouBattlePanelKind = keyof typeof KINDS;

// In pixels of the texture.
const FIRST_ROW = 2;
const ROWS = 23;
const LEFT_BORDER = 6;
const TROUGH_BORDER = 2;
const BAND = 9;
const NARROWEST_TROUGH = 4;

export interface PanelArea {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A creature's panel in any size: the part with the trough and the part before it stretch apart. */
export class EryouBattlePanel extends Phaser.GameObjects.Container {
  readonly pixelScale: number;
  texWidth = 0;
  texHeight = 0;
  texLeft = 0;
  readonly #cap: number;
  readonly #left: Phaser.GameObjects.NineSlice;
  readonly #right: Phaser.GameObjects.NineSlice;

  constructor(kind: EryouBattlePanelKind, width: number, height: number, pixelScale = 1, split = 0.6) {
    super(globalScene, 0, 0);
    const { texture, left, right, troughLeft, troughRight } = KINDS[kind];
    this.pixelScale = pixelScale;
    // The right border that must not stretch, starting one column before troughRight. For the
    // player that is 129 - 118 + 2 = 13 columns.
    this.#cap = right - troughRight + 2;
    const cut = (name: string, from: number, to: number, leftBorder: number, rightBorder: number) => {
      const frame = ensureFrame(texture, name, [from, FIRST_ROW, to - from, ROWS]);
      return globalScene.add
        .nineslice(0, 0, texture, frame, to - from, ROWS, leftBorder, rightBorder, BAND, BAND)
        .setOrigin(0)
        .setScale(pixelScale);
    };
    this.#left = cut("eryou-left", left, troughLeft, LEFT_BORDER, 1);
    // The columns count right itself, hence the + 1 for an end that is left out.
    this.#right = cut("eryou-right", troughLeft, right + 1, TROUGH_BORDER, this.#cap);
    this.add([this.#left, this.#right]);
    this.resize(width, height, split);
  }

  /** `split` is the share of the width that the part with the trough takes. */
  resize(width: number, height: number, split = 0.6): this {
    const narrowestLeft = LEFT_BORDER + 1;
    const narrowestRight = TROUGH_BORDER + this.#cap + NARROWEST_TROUGH;
    // Both parts must hold their borders, so with a cap of 13 the width never falls below 7 + 19 =
    // 26. This also keeps the clamp below from having a minimum above its maximum.
    this.texWidth = Math.max(narrowestLeft + narrowestRight, Math.round(width / this.pixelScale));
    this.texHeight = Math.max(2 * BAND, Math.round(height / this.pixelScale));
    // At 100 texture pixels and a split of 0.6, the right part gets 60 and the left 40.
    const right = Phaser.Math.Clamp(Math.round(this.texWidth * split), narrowestRight, this.texWidth - narrowestLeft);
    this.texLeft = this.texWidth - right;
    this.#left.setSize(this.texLeft, this.texHeight);
    // The slices are scaled themselves, so their sizes stay in texture pixels, but a position has
    // to be multiplied.
    this.#right.setSize(right, this.texHeight).setX(this.texLeft * this.pixelScale);
    return this;
  }

  /**
   * With a left part of 40 in a width of 100 and a cap of 13, the trough starts at 42 and is 45
   * wide, before scaling.
   */
  trough(thick = false): PanelArea {
    const x = this.texLeft + TROUGH_BORDER;
    return this.#inBottomBand(x, thick ? 3 : 4, this.texWidth - x - this.#cap, thick ? 4 : 2);
  }

  /** Room for a short label, left of the trough. */
  stripLabelArea(): PanelArea {
    return this.#inBottomBand(LEFT_BORDER + 1, 3, Math.max(0, this.texLeft - LEFT_BORDER - 2), 4);
  }

  panelWidth(): number {
    return this.texWidth * this.pixelScale;
  }

  panelHeight(): number {
    return this.texHeight * this.pixelScale;
  }

  /**
   * Measures y from the top of the bottom border, which keeps its height, so the areas stay on the
   * artwork however tall the panel is.
   */
  #inBottomBand(x: number, y: number, width: number, height: number): PanelArea {
    const scale = this.pixelScale;
    return { x: x * scale, y: (this.texHeight - BAND + y) * scale, width: width * scale, height: height * scale };
  }
}
