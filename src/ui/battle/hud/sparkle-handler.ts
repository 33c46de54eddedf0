import type Phaser from "phaser";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";
import { randInt } from "../../../core/random";
import { critterFx, fieldFx } from "../../../core/rendering/sprite-fx";

type Sprite = Phaser.GameObjects.Sprite;

const PERIOD_MS = 400;
const SPARKLE_MS = 1083;

/** Lets lucaralized creatures on the field sparkle, each at a random spot. */
export class CritterSpriteSparkleHandler {
  readonly sprites = new Set<Sprite>();

  setup(): void {
    this.sprites.clear();
    if (globalScene.sys.renderer) {
      globalScene.time.addEvent({ delay: fixedInt(PERIOD_MS), loop: true, callback: () => this.#sparkle() });
    }
  }

  add(sprites: Sprite | Sprite[]): void {
    for (const sprite of [sprites].flat()) {
      this.sprites.add(sprite);
    }
  }

  remove(sprites: Sprite | Sprite[]): void {
    for (const sprite of [sprites].flat()) {
      this.sprites.delete(sprite);
    }
  }

  removeAll(): void {
    this.sprites.clear();
  }

  #sparkle(): void {
    for (const sprite of this.sprites) {
      const { lucaraColor } = critterFx(sprite);
      // A picture of the creature on another screen has no creature around it.
      const isLucaralized = (sprite.parentContainer as { isLucaralized?: boolean } | null)?.isLucaralized;
      if (!sprite.scene) {
        this.sprites.delete(sprite);
      } else if (sprite.visible && isLucaralized && lucaraColor?.some((channel) => channel > 0)) {
        sparkleOn(sprite);
      }
    }
  }
}

function sparkleOn(sprite: Sprite): void {
  const critter = sprite.parentContainer;
  const field = critter?.parentContainer;
  // One that is inside a ball is still on the field.
  if (!field || !critter.visible) {
    return;
  }
  const { frame, originX, originY } = sprite;
  const x = randInt(frame.realWidth);
  const y = randInt(frame.realHeight);
  if (!globalScene.textures.getPixelAlpha(x, y, frame.texture.key, frame.name)) {
    return;
  }
  const sparkle = globalScene.addFieldSprite(
    critter.x + (sprite.x + x - originX * frame.realWidth) * critter.scale,
    critter.y + (sprite.y + y - originY * frame.realHeight) * critter.scale,
    "lucara_sparkle",
  );
  fieldFx(sparkle).ignoreTimeTint = fieldFx(sprite).ignoreTimeTint;
  sparkle.setName("sprite-lucara-sparkle").play("lucara_sparkle");
  field.add(sparkle);
  globalScene.time.delayedCall(fixedInt(SPARKLE_MS), () => sparkle.destroy());
}
