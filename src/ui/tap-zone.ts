import Phaser from "phaser";
import { fixedInt } from "../core/fixed-int";
import { globalScene } from "../core/global-scene";
import { tween } from "../core/rendering/tween";

/** A part of a bar that takes taps over the bar's whole height: letters alone are too small for a finger. */
export function addTapZone(left: number, right: number, height: number, act: () => unknown): Phaser.GameObjects.Zone {
  return globalScene.add
    .zone(left, 0, right - left, height)
    .setOrigin(0)
    .setInteractive({ useHandCursor: true })
    .on("pointerdown", act);
}

/**
 * Acts when this finger lifts, unless it has moved further than a tap does, or the system has taken it for a gesture of its own,
 * like the one back from the screen's edge. It never lifts quite where it came down, and may cross into the next row.
 * `farthest`: in pixels of the canvas.
 */
export function onTapEnd({ id, x, y, downTime }: Phaser.Input.Pointer, farthest: number, act: () => unknown): void {
  const { input } = globalScene;
  const lift = (pointer: Phaser.Input.Pointer): void => {
    if (pointer.id !== id) {
      return;
    }
    input.off("pointerup", lift);
    // It may have lifted outside the picture, and come down again elsewhere.
    const isSame = pointer.downTime === downTime && !pointer.wasCanceled;
    if (isSame && Phaser.Math.Distance.BetweenPoints({ x, y }, pointer) < farthest) {
      act();
    }
  };
  input.on("pointerup", lift);
}

/** A ring spreads from under the finger, above all screens. */
export function showTap({ x, y }: { x: number; y: number }): void {
  const ring = globalScene.add.circle(x, y, 60).setStrokeStyle(10, 0xf89030).setDepth(3).setName("tap-ring");
  void tween({ targets: ring, scale: 2.5, alpha: 0, duration: fixedInt(450) }).then(() => ring.destroy());
}
