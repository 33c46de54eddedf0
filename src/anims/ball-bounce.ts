import type Phaser from "phaser";
import { globalScene } from "../core/global-scene";

/** Drops a closed ball to `y2`, where it bounces ever lower. A critical one trembles in the air first. */
export function doSnareballBounceAnim(
  ball: Phaser.GameObjects.Sprite,
  y1: number,
  y2: number,
  baseBounceDuration: number,
  { callback, isCritical }: { callback?: () => void; isCritical?: boolean } = {},
): void {
  const height = y2 - y1;
  const startX = ball.x;
  const { tweens, time } = globalScene;
  let power = 1;

  const bounce = (): void => {
    tweens.add({
      targets: ball,
      y: y2,
      duration: power * baseBounceDuration,
      ease: "Cubic.easeIn",
      onComplete: () => {
        globalScene.playSound("se/snb_bounce_1", { volume: power });
        power = power > 0.01 ? power * 0.5 : 0;
        if (power === 0) {
          callback?.();
          return;
        }
        tweens.add({
          targets: ball,
          y: y2 - height * power,
          duration: power * baseBounceDuration,
          ease: "Cubic.easeOut",
          onComplete: bounce,
        });
      },
    });
  };

  const shake = (remaining: number): void => {
    const side = (x: number, duration: number, onComplete: () => void): void =>
      void tweens.add({ targets: ball, x, duration, ease: "Linear", onComplete });
    side(startX - 3, 125, () =>
      side(startX + 3, 125, () => {
        if (remaining > 1) {
          shake(remaining - 1);
        } else {
          side(startX, 60, () => time.delayedCall(500, bounce));
        }
      }),
    );
  };

  if (isCritical) {
    time.delayedCall(500, () => shake(4));
  } else {
    bounce();
  }
}
