import { tween } from "../../core/rendering/tween";

/** Up and down again; `duration` is for each way. */
export function hop(targets: Phaser.GameObjects.GameObject, height: number, duration: number): Promise<void> {
  return tween({ targets, y: `-=${height}`, duration, yoyo: true, ease: "Cubic.easeOut" });
}
