import Phaser from "phaser";
import { EggTier } from "../../core/enums/egg";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { tween } from "../../core/rendering/tween";
import { getEggTierTextTint } from "../../core/rules/tiers";
import type { Egg } from "../../eggs/egg";
import { addTextObject } from "../text/text";
import type { Pace } from "./gacha-machine";

const PER_ROW = 5;
/** So many are shown at half size. */
const CROWD = 20;
/** Above the message box. */
const HEIGHT = 148;

/** The eggs of a pull, laid out before the darkened machine. */
export class PullSummary extends Phaser.GameObjects.Container {
  readonly #shade = globalScene.add.rectangle(0, 0, 320, 180, 0).setOrigin(0).setAlpha(0);
  readonly #eggs = globalScene.add.container(0, 0);

  constructor() {
    super(globalScene, 0, 0);
    this.add([this.#shade, this.#eggs]).setVisible(false);
  }

  darken(duration: number): Promise<void> {
    this.setVisible(true);
    return tween({ targets: this.#shade, alpha: 0.8, duration, ease: "Sine.easeOut" });
  }

  /** One after the other, or all at once. */
  async layOut(eggs: Egg[], pace: Pace, atOnce: boolean): Promise<void> {
    const rows = Math.ceil(eggs.length / PER_ROW);
    const columnWidth = 320 / (Math.min(eggs.length, PER_ROW) + 2);
    const rowHeight = HEIGHT / (rows + 2);
    const scale = eggs.length < CROWD ? 1 : 0.5;
    await Promise.all(
      eggs.map((egg, i) => {
        const row = Math.floor(i / PER_ROW);
        const x = columnWidth * ((i % PER_ROW) + 1.5);
        const y = rowHeight * (row + 1.25 + row / Math.max(rows - 1, 1) / 2);
        const figure = addFigure(x, y, egg).setScale(0.0001);
        this.#eggs.addAt(figure, 0);
        const delay = atOnce ? 0 : pace(i * 100);
        return tween({ targets: figure, scale, delay, duration: pace(350), ease: "Sine.easeOut" });
      }),
    );
  }

  async fadeAway(duration: number): Promise<void> {
    await tween({ targets: [this.#shade, this.#eggs], alpha: 0, duration, ease: "Cubic.easeIn" });
    this.#eggs.setAlpha(1).removeAll(true);
    this.setVisible(false);
  }
}

function addFigure(x: number, y: number, egg: Egg): Phaser.GameObjects.Container {
  const picture = globalScene.add.image(0, -2, "egg", `egg_${egg.getKey()}`).setScale(2 / 3);
  const name = addTextObject(0, 14, egg.getEggDescriptor(), TextStyle.PARTY).setOrigin(0.5, 0);
  name.setTint(getEggTierTextTint(egg.isTullowEgg() ? EggTier.EPIC : egg.tier));
  return globalScene.add.container(x, y, [picture, name]);
}
