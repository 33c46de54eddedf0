import Phaser from "phaser";
import { Button } from "../core/enums/button";
import { globalScene } from "../core/global-scene";
import { showTap } from "./tap-zone";
import type { UiHandler } from "./ui-handler";

/** So long it takes to see that something new has come, and to hold a press back. */
const GLANCE_MS = 350;
/** Whoever was quicker is still busy with what came before, until a pause of this length … */
const PAUSE_MS = 500;
/** … or until the page has been there for so long. */
const SEEN_MS = 1500;

/** In pixels of the canvas, and of the page: an upright phone's picture is small. */
export const FINGER_WIDTH = 100;
const THUMB_WIDTH = 44;

interface Place {
  x: number;
  y: number;
}

/** The last tap or click. A mouse that is only moved says nothing about the keys that are pressed meanwhile. */
export function getLastTap(): Place {
  const { downX: x, downY: y } = globalScene.input.activePointer;
  return { x, y };
}

/** Whether the last tap was there. */
export function isNear(place: Place): boolean {
  const reach = Math.max(FINGER_WIDTH, THUMB_WIDTH * globalScene.scale.displayScale.x);
  return Phaser.Math.Distance.BetweenPoints(getLastTap(), place) <= reach;
}

/**
 * All presses, taps and clicks pass here on their way to a screen, so that none that was meant for the text or page before
 * answers the next. A screen only says what can't be taken back (`UiHandler.isFinal`), and when it turns to another page.
 */
export class Gate {
  #shownAt = 0;
  /** From then on a final choice is meant. */
  #opensAt = 0;
  /** The last tap that did something, or its latest echo; `since`: when it did that. */
  #lastDeed = { x: 0, y: 0, at: -GLANCE_MS, since: 0 };
  /** Presses that have been heard, or were made before this page came. Their keys may still be held. */
  readonly #heard = new WeakSet<object>();
  /** By the last tap: the next one takes it. */
  #isMarked = false;
  /** The last event, and the frame after which it came. */
  #lastEvent = { at: 0, frame: 0 };

  constructor() {
    const keepTime = ({ timeStamp: at }: Event): void => void (this.#lastEvent = { at, frame: globalScene.time.now });
    ["keydown", "touchstart", "mousedown"].forEach((type) => window.addEventListener(type, keepTime, true));
  }

  /** Whatever puts something else under the cursor and the finger calls this. For a screen that comes the root does. */
  turnPage(): void {
    const { time, uiInputs } = globalScene;
    this.endTap();
    this.#shownAt = time.now;
    this.#opensAt = time.now + GLANCE_MS;
    this.#isMarked = false;
    uiInputs.held.forEach((press) => this.#heard.add(press));
  }

  /** The other half of a double tap does nothing: neither the same once more, nor what lies there since. */
  endTap(since = globalScene.time.now): void {
    this.#lastDeed = { ...getLastTap(), at: globalScene.time.now, since };
  }

  /** An echo has echoes too, but only until whoever taps on without a pause has seen what lies there. */
  dropTap(): void {
    this.endTap(this.isEcho ? this.#lastDeed.since : undefined);
  }

  /** Whoever moves about has seen the page. */
  look(): void {
    this.#opensAt = 0;
    this.#isMarked = false;
  }

  /** Whether a press is taken. No screen is given while there is nothing to answer, such as a text that is read. */
  lets(pressed: Button, screen?: UiHandler<unknown>): boolean {
    const press = globalScene.uiInputs.held.get(pressed);
    const isHeld = !!press && this.#heard.has(press);
    if (press) {
      this.#heard.add(press);
    }
    if (!screen) {
      return true;
    }
    const button = pressed === Button.SUBMIT ? Button.ACTION : pressed;
    if (isHeld && !screen.repeats(button)) {
      return false;
    }
    const isHasty = screen.isFinal(button) && this.#isTooSoon();
    if (isHasty) {
      globalScene.ui.playError();
    }
    return !isHasty;
  }

  /** A press has its own time, as a slow frame keeps it waiting. What came with a frame that still stands was never seen. */
  #isTooSoon(): boolean {
    const { now } = globalScene.time;
    const pressedAt = this.#lastEvent.frame === now ? this.#lastEvent.at : now;
    const isTooSoon = this.#opensAt > 0 && (pressedAt < this.#opensAt || now === this.#shownAt);
    if (isTooSoon) {
      this.#opensAt = Math.min(pressedAt + PAUSE_MS, this.#shownAt + SEEN_MS);
    }
    return isTooSoon;
  }

  /** For a tap on a choice, to which the cursor has come. It is taken, or only marked for the next tap. */
  tap(hasMoved: boolean, isSure = false): void {
    const { ui } = globalScene;
    if (this.marks(hasMoved, isSure) || hasMoved) {
      ui.playSelect();
    } else {
      ui.processInput(Button.ACTION);
    }
  }

  /** A finger marks a final choice first where the next one lies three millimetres away. Keys and a mouse take it at once. */
  marks(hasMoved: boolean, isSure = false): boolean {
    const { inputMethod, ui } = globalScene;
    const isFinger = inputMethod === "touch";
    const takes = !hasMoved && (!isFinger || isSure || this.#isMarked);
    if (takes || !ui.getHandler().isFinal(Button.ACTION)) {
      return false;
    }
    if (!hasMoved) {
      // It was highlighted already: nothing else would show that it has been tapped.
      showTap(getLastTap());
    }
    const isMeant = !this.#isTooSoon();
    if (isMeant && isFinger) {
      // The other half of a double tap doesn't take it yet.
      this.turnPage();
    }
    this.#isMarked = isMeant;
    return true;
  }

  /** Whether the tap that is just coming is the other half of a double one. In another place it is meant. */
  get isEcho(): boolean {
    const { at, since } = this.#lastDeed;
    return globalScene.time.now < Math.min(at + GLANCE_MS, since + SEEN_MS) && isNear(this.#lastDeed);
  }
}
