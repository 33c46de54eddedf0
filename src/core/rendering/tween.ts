import { globalScene } from "../global-scene";

/** Runs a tween, and resolves when it is over. */
export function tween(config: Phaser.Types.Tweens.TweenBuilderConfig): Promise<void> {
  return new Promise((resolve) => {
    globalScene.tweens.add({ ...config, onComplete: () => resolve() });
  });
}

/** Resolves after so many milliseconds of game time. */
export function wait(milliseconds: number): Promise<void> {
  return new Promise((resolve) => {
    globalScene.time.delayedCall(milliseconds, () => resolve());
  });
}
