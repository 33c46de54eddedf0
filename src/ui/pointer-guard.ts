import { globalScene } from "../core/global-scene";

const QUIET_MS = 300;

/** Keeps the taps that were meant for the screen before from the one that has just opened. */
export class PointerGuard {
  #until = 0;

  arm(ms = 450): void {
    this.#until = globalScene.time.now + ms;
  }

  /** A burst of taps keeps it closed until there is a pause. */
  pass(): boolean {
    const { now } = globalScene.time;
    if (now >= this.#until) {
      return true;
    }
    this.#until = Math.max(this.#until, now + QUIET_MS);
    return false;
  }
}
