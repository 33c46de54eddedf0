import type Phaser from "phaser";

type Sprite = Phaser.GameObjects.Sprite;

/** The sprites of one kind that an animation shows. Each frame takes as many as it needs, first come first served. */
export class SpritePool {
  readonly #sprites: Sprite[] = [];
  #used = 0;

  take(create: () => Sprite): Sprite {
    const sprite = (this.#sprites[this.#used] ??= create());
    this.#used++;
    return sprite;
  }

  /** Whatever the frame did not take goes, unless it is locked: that stays as it is until a frame takes it again. */
  endFrame(): void {
    for (const sprite of this.#sprites.splice(this.#used)) {
      if (sprite.getData("locked")) {
        this.#sprites.push(sprite);
      } else {
        sprite.destroy();
      }
    }
    this.#used = 0;
  }

  clear(): void {
    for (const sprite of this.#sprites.splice(0)) {
      sprite.destroy();
    }
    this.#used = 0;
  }
}
