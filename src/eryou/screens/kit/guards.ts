import { Button } from "../../../core/enums/button";
import { globalScene } from "../../../core/global-scene";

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

/** What reaches a screen as the first may have been pressed as the second. */
const ALSO_PRESSED_AS: Partial<Record<Button, Button>> = {
  [Button.ACTION]: Button.SUBMIT,
  [Button.CANCEL]: Button.MENU,
};

/** A held key repeats. This refuses those that are down when it is armed, until they are let go. */
export class HeldKeyGuard {
  #blocked = new Map<Button, unknown>();

  arm(): void {
    this.#blocked = new Map(globalScene.uiInputs.held);
  }

  isBlocked(button: Button): boolean {
    return this.#isStillHeld(button) || this.#isStillHeld(ALSO_PRESSED_AS[button] ?? button);
  }

  #isStillHeld(button: Button): boolean {
    return this.#blocked.has(button) && this.#blocked.get(button) === globalScene.uiInputs.held.get(button);
  }
}
