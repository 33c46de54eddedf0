import { Button } from "../core/enums/button";
import { globalScene } from "../core/global-scene";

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
