import Phaser from "phaser";
import { globalScene } from "../core/global-scene";
import { getLastTap, HASTE_MS, isNear, isNearThumb, SEEN_MS } from "./haste";
import { HeldKeyGuard } from "./held-key-guard";

const OPENING_MS = 450;
const QUIET_MS = 300;

/** Keeps the taps that were meant for the screen before from the one that has just opened. */
export class PointerGuard {
  #until = 0;
  readonly #pause?: number;

  /** `pause`: what ends a burst that is slower than a double tap, in milliseconds. */
  constructor(pause?: number) {
    this.#pause = pause;
  }

  arm(): void {
    this.#until = globalScene.time.now + (this.#pause ?? OPENING_MS);
  }

  /** For whoever has looked about in the meantime. */
  open(): void {
    this.#until = 0;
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
    this.#until = Math.max(this.#until, globalScene.time.now + (this.#pause ?? QUIET_MS));
    return false;
  }
}

/**
 * Keeps from a screen that has just opened what opened it: a key that is still held, and the second half of a double tap.
 * A tap in another place is meant.
 */
export class OpeningGuard extends PointerGuard {
  readonly keys = new HeldKeyGuard();
  protected opener = { x: 0, y: 0 };

  override arm(): void {
    super.arm();
    this.keys.arm();
    this.opener = getLastTap();
  }

  override get isOver(): boolean {
    return !isNear(this.opener) || super.isOver;
  }
}

/**
 * For a screen that opens behind texts: whoever hurries through them at an even pace presses or taps on until the screen has been
 * seen. Only what loses something has to wait for that.
 */
export class HasteGuard extends OpeningGuard {
  #openedAt = 0;
  #isBehindPresses = false;
  #isBehindTaps = false;

  /** `isBehindAnswer`: there may be no text before it. Whoever presses on from the last answer has expected one. */
  override arm(isBehindAnswer = false): void {
    super.arm();
    const { time, input, ui, currentBattle } = globalScene;
    this.#openedAt = time.now;
    this.#isBehindPresses = isBehindAnswer || ui.haste.lasts(SEEN_MS);
    // Outside of runs a finger comes from another list, not from texts.
    this.#isBehindTaps = !!currentBattle && time.now - input.activePointer.downTime < SEEN_MS;
  }

  override open(): void {
    super.open();
    this.#isBehindPresses = false;
    this.#isBehindTaps = false;
  }

  override pass(): boolean {
    const { haste } = globalScene.ui;
    this.#isBehindTaps &&= this.#isTooSoon(haste.tapsOn, haste.isInPlace);
    haste.noteTap();
    return !this.#isBehindTaps;
  }

  /** The same for keys, and for a tap or click that comes as one. */
  passKey(): boolean {
    const { haste } = globalScene.ui;
    this.#isBehindPresses &&= this.#isTooSoon(haste.lasts(HASTE_MS));
    if (this.#isBehindPresses) {
      haste.goOn();
    }
    return !this.#isBehindPresses;
  }

  /** Where the second half of a double press must not answer either. */
  passAnswer(): boolean {
    return this.passKey() && this.isOver;
  }

  /** Whoever has paused or points elsewhere means it, and whoever still goes on after a while. */
  #isTooSoon(goesOn: boolean, isInPlace = false): boolean {
    const openFor = globalScene.time.now - this.#openedAt;
    return (isInPlace || isNearThumb(this.opener)) && openFor < (goesOn ? SEEN_MS : HASTE_MS);
  }
}

/**
 * Where a wrong choice is dear, a finger's first tap only marks, also what the cursor stands on already: the next choice lies
 * closer than a finger is wide. Keys and a mouse take it at once.
 */
export class FirstTap {
  #isDue = false;

  arm(isDear = true): void {
    this.#isDue = isDear;
  }

  /** Whether a tap only marks what it has, or has not, moved the cursor to. */
  marks(hasMoved: boolean): boolean {
    const isDue = this.#isDue && globalScene.inputMethod === "touch";
    this.#isDue = false;
    return hasMoved || isDue;
  }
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
