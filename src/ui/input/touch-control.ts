import { Button } from "../../core/enums/button";
import { globalScene } from "../../core/global-scene";
import { HeldButtons } from "./held-buttons";

type ButtonName = keyof typeof Button;

const DOUBLE_TAP_MS = 500;
const HELD_CLASS = "active";

/** The buttons beside the picture. They press like keys, and say that they were touched. */
export class TouchControl {
  readonly events = globalScene.game.events;
  readonly #held = new HeldButtons<ButtonName>();
  #isDisabled = false;

  constructor() {
    for (const element of document.querySelectorAll<HTMLElement>("#dpad, .apad-button")) {
      preventZoom(element);
    }
    for (const element of document.querySelectorAll<HTMLElement>("[data-key]")) {
      this.#bind(element, element.dataset.key as ButtonName);
    }
    const release = (): void => this.deactivatePressedKey();
    window.addEventListener("blur", release);
    window.addEventListener("focus", release);
    window.addEventListener("pagehide", release);
    document.addEventListener("visibilitychange", () => document.hidden && release());
  }

  /** Presses nothing from now on; for the time in which the buttons are moved about. */
  disable(): void {
    this.deactivatePressedKey();
    this.#isDisabled = true;
  }

  enable(): void {
    this.#isDisabled = false;
  }

  deactivatePressedKey(): void {
    this.#held.list.forEach((key) => this.#release(key));
    document.querySelectorAll(`[data-key].${HELD_CLASS}`).forEach((element) => element.classList.remove(HELD_CLASS));
  }

  #bind(element: HTMLElement, key: ButtonName): void {
    const on = (types: string[], act: () => void): void =>
      types.forEach((type) =>
        element.addEventListener(type, (event) => {
          // No scrolling, and no click after the touch.
          event.preventDefault();
          act();
        }),
      );
    on(["touchstart", "mousedown"], () => {
      if (!this.#isDisabled && key in Button && !this.#held.has(key)) {
        element.classList.add(HELD_CLASS);
        this.#held.hold(key, () => this.#emit("input_down", key));
      }
    });
    on(["touchend", "touchcancel", "mouseup", "mouseleave"], () => {
      element.classList.remove(HELD_CLASS);
      this.#release(key);
    });
  }

  #release(key: ButtonName): void {
    if (this.#held.has(key)) {
      this.#held.release(key);
      this.#emit("input_up", key);
    }
  }

  #emit(event: "input_down" | "input_up", key: ButtonName): void {
    this.events.emit(event, { controller_type: "keyboard", button: Button[key], isTouch: true });
  }
}

/** Two quick taps would enlarge the page. */
function preventZoom(element: HTMLElement): void {
  let lastTap = -Infinity;
  element.addEventListener("touchstart", (event) => {
    if (event.timeStamp - lastTap < DOUBLE_TAP_MS && event.touches.length === 1) {
      event.preventDefault();
      // With the zoom the browser has dropped the click.
      if (event.target instanceof HTMLElement) {
        event.target.click();
      }
    }
    lastTap = event.timeStamp;
  });
}
