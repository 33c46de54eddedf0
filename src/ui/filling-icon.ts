import Phaser from "phaser";
import { globalScene } from "../core/global-scene";

const ICON_SIZE = 16;

/** Lights up from the bottom. */
export class FillingIcon extends Phaser.GameObjects.Container {
  readonly #layers: Phaser.GameObjects.Image[];
  readonly #shade: Phaser.GameObjects.Image;

  constructor(x: number, y: number, texture: string) {
    super(globalScene, x, y);
    this.#layers = [texture, `${texture}_overlay`].map((key) => globalScene.add.image(0, 0, key).setOrigin(0));
    this.#shade = globalScene.add.image(0, 0, texture).setOrigin(0).setTint(0).setAlpha(0.5);
    this.add([...this.#layers, this.#shade]);
    this.setInteractive(new Phaser.Geom.Rectangle(0, 0, ICON_SIZE, ICON_SIZE), Phaser.Geom.Rectangle.Contains);
  }

  fill(share: number, colors?: readonly string[]): void {
    this.#shade.setCrop(0, 0, ICON_SIZE, ICON_SIZE - ICON_SIZE * Math.min(share, 1));
    colors?.forEach((color, i) => this.#layers[i]?.setTint(Number.parseInt(color, 16)));
  }
}
