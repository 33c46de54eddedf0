import Phaser from "phaser";
import { globalScene } from "../../../core/global-scene";
import type { CritterSpecies } from "../../../data/species/critter-species";
import type { BestiaryAttrProps } from "../../../save/game-data/bestiary";
import { critterFx } from "../../battle/pipelines/sprite-fx";

const MOST_HEIGHT = 76;

/** The selected species, alive. It appears when its picture has come, unless the cursor has moved on by then. */
export class Portrait extends Phaser.GameObjects.Container {
  readonly sprite = globalScene.initCritterSprite(globalScene.add.sprite(0, 0, "critter__sub"), null, false, true);
  #wanted = "";

  constructor(x: number, y: number) {
    super(globalScene, x, y);
    this.add(this.sprite.setOrigin(0.5, 1).setVisible(false));
  }

  async show(species: CritterSpecies, { female, formIndex, shiny, variant }: BestiaryAttrProps): Promise<void> {
    const spriteKey = species.getSpriteKey(female, formIndex, shiny, variant);
    // Rare coats may be one picture in different palettes.
    const wanted = `${spriteKey} ${shiny} ${variant}`;
    if (wanted === this.#wanted) {
      return;
    }
    this.hide();
    this.#wanted = wanted;
    await species.loadAssets(female, formIndex, shiny, variant, true);
    if (this.#wanted === wanted && this.active && globalScene.textures.exists(spriteKey)) {
      Object.assign(critterFx(this.sprite), { ignoreTimeTint: true, spriteKey, shiny, variant });
      this.sprite.play(spriteKey).setVisible(true);
      this.sprite.setScale(Math.min(1, MOST_HEIGHT / this.sprite.height));
    }
  }

  /** Lets go of the picture, which a run may throw out. */
  hide(): void {
    this.#wanted = "";
    this.sprite.stop().setTexture("critter__sub").setVisible(false);
  }
}
