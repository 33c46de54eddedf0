import Phaser from "phaser";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import type { CritterSpecies } from "../../data/species/critter-species";

const APPEAR_MS = 150;

/** A species as it stands in a battle, with its feet at this place. It appears once its picture has come. */
export class SpeciesFigure extends Phaser.GameObjects.Container {
  #wanted = "";

  constructor(x: number, y: number) {
    super(globalScene, x, y);
  }

  async show(species: CritterSpecies, formIndex = 0, facesRight = false): Promise<void> {
    const key = species.getSpriteKey({ formIndex });
    if (key === this.#wanted) {
      return;
    }
    this.hide();
    this.#wanted = key;
    await species.loadAssets({ formIndex, variant: 0, startLoad: true });
    if (this.#wanted !== key || !this.active || this.length > 0 || !globalScene.textures.exists(key)) {
      return;
    }
    const sprite = globalScene.add.sprite(0, 0, key).setOrigin(0.5, 1).setFlipX(facesRight).play(key);
    const shadow = globalScene.add.ellipse(0, -2, sprite.width * 0.8, sprite.width * 0.18, 0, 0.25);
    this.add([shadow, sprite]).setAlpha(0);
    globalScene.tweens.add({ targets: this, alpha: 1, duration: fixedInt(APPEAR_MS) });
  }

  /** Lets go of the picture, which a run may throw out. */
  hide(): void {
    this.#wanted = "";
    this.removeAll(true);
  }
}
