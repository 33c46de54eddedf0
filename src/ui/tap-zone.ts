import type Phaser from "phaser";
import { globalScene } from "../core/global-scene";

/** A part of a bar that takes taps over the bar's whole height: letters alone are too small for a finger. */
export function addTapZone(left: number, right: number, height: number, act: () => unknown): Phaser.GameObjects.Zone {
  return globalScene.add
    .zone(left, 0, right - left, height)
    .setOrigin(0)
    .setInteractive({ useHandCursor: true })
    .on("pointerdown", act);
}
