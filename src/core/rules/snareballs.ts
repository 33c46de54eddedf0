import type Phaser from "phaser";
import { SnareballType } from "../enums/item";
import { globalScene } from "../global-scene";
import { t } from "../text/i18n";

/** How many balls of one kind the player can hold. */
export const MAX_SNAREBALLS_PER_KIND = 99;

interface Snareball {
  name: string;
  /** Where its pictures in the atlas begin. */
  frame: string;
  /** -1 never fails. */
  catchMultiplier: number;
  tint: number;
}

const snareballs: Record<SnareballType, Snareball> = {
  [SnareballType.SNAREBALL]: { name: "snareBall", frame: "snb", catchMultiplier: 1, tint: 0xd52929 },
  [SnareballType.GREAT_BALL]: { name: "greatBall", frame: "gb", catchMultiplier: 1.5, tint: 0x94b4de },
  [SnareballType.ULTRA_BALL]: { name: "ultraBall", frame: "ub", catchMultiplier: 2, tint: 0xe6cd31 },
  [SnareballType.OUTLAW_BALL]: { name: "outlawBall", frame: "ozb", catchMultiplier: 3, tint: 0xd52929 },
  [SnareballType.MASTER_BALL]: { name: "masterBall", frame: "mb", catchMultiplier: -1, tint: 0xa441bd },
  [SnareballType.LUXURY_BALL]: { name: "luxuryBall", frame: "lb", catchMultiplier: 1, tint: 0xffde6a },
};

export function getSnareballName(type: SnareballType): string {
  return snareballs[type] && t(`snareball:${snareballs[type].name}`);
}

export function getSnareballAtlasKey(type: SnareballType): string {
  return snareballs[type]?.frame;
}

export function getSnareballCatchMultiplier(type: SnareballType): number {
  return snareballs[type]?.catchMultiplier;
}

export function getSnareballTintColor(type: SnareballType): number {
  return snareballs[type]?.tint;
}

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
