import { doSnareballBounceAnim } from "../../../anims/ball-bounce";
import { addSnareballOpenParticles } from "../../../anims/ball-particles";
import type { SnareballType } from "../../../core/enums/item";
import { globalScene } from "../../../core/global-scene";
import { randGauss } from "../../../core/random";
import { tween, wait } from "../../../core/rendering/tween";
import { getSnareballAtlasKey, getSnareballTintColor } from "../../../core/rules/snareballs";
import type { Critter } from "../../../field/critter";

type Sprite = Phaser.GameObjects.Sprite;

/** The ball in the air, on the ground and gone again, with what it does to a creature. */
export class ThrownBall {
  readonly #target: Critter;
  readonly #type: SnareballType;
  readonly #frame: string;
  readonly #sprite: Sprite;
  readonly #targetY: number;
  /** Who was underground goes back there. */
  readonly #isSeen: boolean;

  constructor(target: Critter, type: SnareballType, [x, y]: readonly [number, number] = [16, 80]) {
    this.#target = target;
    this.#type = type;
    this.#frame = getSnareballAtlasKey(type);
    this.#targetY = target.y;
    this.#isSeen = target.visible;
    this.#sprite = globalScene.addFieldSprite(x, y, "snb", { frame: this.#frame }).setOrigin(0.5, 0.625);
    globalScene.field.add(this.#sprite);
  }

  /** Flies to the creature, swallows it and falls to the ground. */
  async catch(isCritical: boolean): Promise<void> {
    const target = this.#target;
    const ball = this.#sprite;
    globalScene.playSound(isCritical ? "se/crit_throw" : "se/snb_throw");
    globalScene.time.delayedCall(300, () => globalScene.field.moveBelow(ball as Phaser.GameObjects.GameObject, target));
    const [offsetX, offsetY] = target.getFieldPositionOffset();
    void tween({ targets: ball, duration: 500, x: 236 + offsetX });
    await tween({ targets: ball, duration: 500, y: 16 + offsetY, ease: "Cubic.easeOut" });

    void this.#open();
    globalScene.playSound("se/snb_rel");
    target.tint(getSnareballTintColor(this.#type));
    addSnareballOpenParticles(ball.x, ball.y, this.#type);
    await tween({ targets: target, duration: 500, ease: "Sine.easeIn", scale: 0.25, y: 20 });

    ball.setFrame(`${this.#frame}_opening`);
    target.setVisible(false);
    globalScene.playSound("se/snb_catch");
    await wait(17);
    ball.setFrame(this.#frame);
    await wait(250);
    await new Promise<void>((resolve) => doSnareballBounceAnim(ball, 16, 72, 350, { callback: resolve, isCritical }));
  }

  async #open(): Promise<void> {
    this.#sprite.setFrame(`${this.#frame}_opening`);
    await wait(17);
    this.#sprite.setFrame(`${this.#frame}_open`);
  }

  /** Rolls a little to one side and back. */
  async shake(side: 1 | -1): Promise<void> {
    globalScene.playSound("se/snb_move");
    const ball = this.#sprite;
    const x = ball.x + 4 * side;
    await tween({ targets: ball, duration: 250, yoyo: true, x, angle: 27.5 * side, ease: "Cubic.easeOut" });
  }

  async lock(): Promise<void> {
    globalScene.playSound("se/snb_lock");
    addSnareballCaptureStars(this.#sprite);
    const { x, y } = this.#sprite;
    const shadow = globalScene
      .addFieldSprite(x, y, "snb", { frame: "snb" })
      .setOrigin(0.5, 0.625)
      .setTint(0)
      .setAlpha(0);
    globalScene.field.add(shadow);
    await tween({ targets: shadow, duration: 200, alpha: 0.375, ease: "Sine.easeOut" });
    await tween({ targets: shadow, duration: 200, alpha: 0, ease: "Sine.easeIn" });
    shadow.destroy();
  }

  /** The creature bursts out. */
  async release(): Promise<void> {
    const target = this.#target;
    globalScene.playSound("se/snb_rel");
    target.y = this.#targetY;
    target.tint(getSnareballTintColor(this.#type));
    target.setVisible(this.#isSeen);
    target.untint(250, "Sine.easeOut");
    void this.#open();
    await tween({ targets: target, duration: 250, scale: target.getSpriteScale(), ease: "Sine.easeOut" });
  }

  async remove(): Promise<void> {
    await tween({ targets: this.#sprite, delay: 250, duration: 250, alpha: 0, ease: "Sine.easeIn" });
    this.#sprite.destroy();
  }
}

const STARS = 3;

/** Stars that jump out of a ball that has locked. */
export function addSnareballCaptureStars(ball: Sprite): void {
  if (!globalScene.sys.renderer) {
    return;
  }
  for (let i = 0; i < STARS; i++) {
    const star = globalScene.add.sprite(ball.x, ball.y, "snb_particles", "4.png");
    star.setOrigin(ball.originX, ball.originY).setAlpha(0.5);
    globalScene.field.add(star);
    void tween({ targets: star, duration: 250, y: ball.y - 10, ease: "Sine.easeOut" }).then(() =>
      tween({ targets: star, duration: 250, y: ball.y, alpha: 0, ease: "Sine.easeIn" }),
    );
    void tween({ targets: star, duration: 500, x: ball.x + randGauss(25) });
    void tween({ targets: star, delay: 425, duration: 75, alpha: 0 }).then(() => star.destroy());
  }
}
