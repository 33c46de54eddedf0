import Phaser from "phaser";
import { globalScene } from "../core/global-scene";

const QUIET_MS = 300;
/** In pixels of the canvas. */
const FINGER_WIDTH = 100;

/** Keeps the taps that were meant for the screen before from the one that has just opened. */
export class PointerGuard {
  #until = 0;

  arm(ms = 450): void {
    this.#until = globalScene.time.now + ms;
  }

  /** For keys: whoever goes on pressing one gets through in time. */
  get isOver(): boolean {
    return globalScene.time.now >= this.#until;
  }

  /** A burst of taps keeps it closed until there is a pause. */
  pass(): boolean {
    if (this.isOver) {
      return true;
    }
    this.#until = Math.max(this.#until, globalScene.time.now + QUIET_MS);
    return false;
  }
}

/** Keeps the second half of a double tap from what its first half has opened. A tap in another place is meant. */
export class DoubleTapGuard extends PointerGuard {
  #opener = { x: 0, y: 0 };

  override arm(ms?: number): void {
    super.arm(ms);
    const { x, y } = globalScene.input.activePointer;
    this.#opener = { x, y };
  }

  override get isOver(): boolean {
    const { activePointer } = globalScene.input;
    return Phaser.Math.Distance.BetweenPoints(activePointer, this.#opener) > FINGER_WIDTH || super.isOver;
  }
}
