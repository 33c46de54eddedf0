import type Phaser from "phaser";
import { getSubstituteScale } from "../battle/phases/animations/substitute";
import { globalScene } from "../core/global-scene";
import { critterFx } from "../core/rendering/sprite-fx";
import type { Critter } from "../field/critter";
import type { AnimFrame } from "./anim-config";
import { dress, type Placement, type Point, type Stand } from "./placement";
import { SpritePool } from "./sprite-pool";

type Sprite = Phaser.GameObjects.Sprite;

/** A creature in an animation, or its doll: copies of its sprite act in its stead. */
export class Actor implements Stand {
  readonly #critter: Critter;
  readonly #doll: Sprite | null;
  readonly #copies = new SpritePool();

  constructor(critter: Critter, isBehindDoll: boolean) {
    this.#critter = critter;
    this.#doll = (isBehindDoll && critter.getTag("SubstituteTag")?.sprite) || null;
  }

  get feet(): Point {
    const { x, y } = this.#doll ?? this.#critter;
    return { x, y };
  }

  get height(): number {
    return this.#sprite.displayHeight;
  }

  get #sprite(): Sprite {
    return this.#doll ?? this.#critter.getSprite();
  }

  get #size(): number {
    return this.#doll ? getSubstituteScale(this.#critter) : this.#critter.scale;
  }

  makeRoom(): void {
    this.#sprite.setVisible(false);
  }

  draw(cell: AnimFrame, { x, y }: Placement): void {
    const source = this.#sprite;
    const size = this.#size;
    const copy = this.#copies.take(() => this.#createCopy());
    // It keeps moving as the creature does.
    copy.setTexture(source.texture.key, source.frame.name);
    // A creature's size is its container's, which its sprite's height leaves out; a doll's is its own.
    dress(copy, cell, { x, y: this.#doll ? y : y - (source.height / 2) * (size - 1) }, size);
    copy.setVisible(cell.visible && this.#critter.visible).setData("locked", cell.locked);
    // Who stands behind a doll is only half to be seen.
    copy.alpha *= this.#doll ? 1 : this.#critter.alpha;
    critterFx(copy).tone = cell.tone;
  }

  #createCopy(): Sprite {
    const source = this.#sprite;
    const copy = this.#doll
      ? globalScene.addFieldSprite(0, 0, source.texture.key)
      : globalScene.addCritterSprite(this.#critter, 0, 0, source.texture.key, { hasShadow: true });
    if (!this.#doll) {
      const { shiny, variant } = this.#critter;
      Object.assign(critterFx(copy), critterFx(source), { spriteKey: source.texture.key, shiny, variant });
    }
    globalScene.field.add(copy);
    return copy;
  }

  endFrame(): void {
    this.#copies.endFrame();
  }

  /** The creature takes its own place again. */
  comeBack(): void {
    const sprite = this.#sprite;
    if (this.#doll) {
      const [x, y] = this.#critter.getSubstituteOffset();
      sprite.setPosition(this.#critter.x - x, this.#critter.y - y).setScale(this.#size);
    } else {
      sprite?.setPosition(0, 0).setScale(1);
    }
    if (sprite) {
      sprite.setAlpha(1).setAngle(0).setVisible(true);
      critterFx(sprite).tone = [0, 0, 0, 0];
    }
    this.#copies.clear();
  }
}
