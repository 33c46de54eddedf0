import Phaser from "phaser";
import { globalScene } from "../../core/global-scene";
import { lacksPicture } from "../../core/rendering/failed-files";
import { critterFx } from "../../core/rendering/sprite-fx";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { BestiaryAttrProps } from "../../save/collection/bestiary";

const MOST_HEIGHT = 76;
const MOST_WIDTH = 90;

/** The selected species, alive. It appears when its picture has come, unless the cursor has moved on by then. */
export class Portrait extends Phaser.GameObjects.Container {
  readonly sprite = globalScene.initCritterSprite(globalScene.add.sprite(0, 0, "critter__sub"), {
    ignoreOverride: true,
  });
  #wanted = "";
  readonly #mostHeight: number;
  readonly #mostWidth: number;

  constructor(x: number, y: number, mostHeight = MOST_HEIGHT, mostWidth = MOST_WIDTH) {
    super(globalScene, x, y);
    this.#mostHeight = mostHeight;
    this.#mostWidth = mostWidth;
    this.add(this.sprite.setOrigin(0.5, 1).setVisible(false));
  }

  /** Answers whether a new picture has appeared. */
  async show(species: CritterSpecies, look: BestiaryAttrProps, back = false): Promise<boolean> {
    const { shiny, variant } = look;
    const spriteKey = species.getSpriteKey({ ...look, back });
    // Rare coats may be one picture in different palettes.
    const wanted = `${spriteKey} ${shiny} ${variant}`;
    if (wanted === this.#wanted) {
      return false;
    }
    this.hide();
    this.#wanted = wanted;
    // The loader answers only once all that it has been asked for is there. A rare coat may still need its palette.
    if (shiny || lacksPicture(globalScene, spriteKey) || !globalScene.anims.exists(spriteKey)) {
      await species.loadAssets({ ...look, back, startLoad: true });
    }
    if (this.#wanted !== wanted || !this.active || !globalScene.textures.exists(spriteKey)) {
      return false;
    }
    this.#play(spriteKey, { shiny, variant }, 1);
    this.sprite.setScale(Math.min(this.sprite.scale, this.#mostWidth / this.sprite.width));
    return true;
  }

  /** A picture that is there already, and has no rare coats. */
  showSkin(spriteKey: string, scale: number): void {
    if (spriteKey !== this.#wanted) {
      this.#wanted = spriteKey;
      this.#play(spriteKey, { shiny: false, variant: 0 }, scale);
    }
  }

  #play(spriteKey: string, coat: Pick<BestiaryAttrProps, "shiny" | "variant">, scale: number): void {
    Object.assign(critterFx(this.sprite), { ignoreTimeTint: true, spriteKey, ...coat });
    this.sprite.play(spriteKey).setVisible(true);
    this.sprite.setScale(Math.min(scale, this.#mostHeight / this.sprite.height));
  }

  /** Lets go of the picture, which a run may throw out. */
  hide(): void {
    this.#wanted = "";
    this.sprite.stop().setTexture("critter__sub").setVisible(false);
  }
}
