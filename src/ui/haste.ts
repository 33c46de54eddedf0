import Phaser from "phaser";
import { Button } from "../core/enums/button";
import { globalScene } from "../core/global-scene";

/** Between two presses or taps of whoever hurries through texts, at most. */
export const HASTE_MS = 500;
/** After that, whoever still goes on has seen that the texts are over. Without one for so long, nobody was hurrying. */
export const SEEN_MS = 1500;

/** In pixels of the canvas. */
const FINGER_WIDTH = 100;
/** In pixels of the page. So far apart lie the taps of a thumb that hurries; an upright phone's picture is small. */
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
export function isNear(place: Place, reach = FINGER_WIDTH): boolean {
  return Phaser.Math.Distance.BetweenPoints(getLastTap(), place) <= reach;
}

export function isNearThumb(place: Place): boolean {
  return isNear(place, Math.max(FINGER_WIDTH, THUMB_WIDTH * globalScene.scale.displayScale.x));
}

/**
 * Knows who goes on without a pause: by keys since they got on with a text, or by taps in one place, or with both thumbs in turn.
 * Whoever does that has read nothing that has come meanwhile.
 */
export class Haste {
  #isOn = false;
  #pressedAt = 0;
  /** That got on with texts since the last pause. */
  readonly #keys = new Set<Button>();
  /** The last, and the one just before it: the other thumb's. */
  #taps: (Place & { at: number })[] = [];
  /** The last event, and the frame after which it came. */
  #heard = { at: 0, frame: 0 };

  constructor() {
    const keepTime = ({ timeStamp: at }: Event): void => void (this.#heard = { at, frame: globalScene.time.now });
    ["keydown", "touchstart", "mousedown"].forEach((type) => window.addEventListener(type, keepTime, true));
  }

  /**
   * For a press or tap its own time. Between two frames the game's clock stands still, and where they are slow, it may have gone on
   * before the event comes: quick presses would look like pauses, and early ones late.
   */
  get #now(): number {
    const { now } = globalScene.time;
    return this.#heard.frame === now ? this.#heard.at : now;
  }

  note(button: Button, isReading: boolean): void {
    // Most screens know no submit button: it comes again as the action button.
    if (button !== Button.SUBMIT) {
      const isAnswer = button === Button.ACTION || button === Button.CANCEL;
      if (!this.lasts(HASTE_MS)) {
        this.#keys.clear();
      }
      if (isAnswer && isReading) {
        this.#keys.add(button);
      }
      this.#isOn = isAnswer && (isReading || this.lasts(HASTE_MS));
      this.#pressedAt = this.#now;
    }
  }

  /** After a press that came too early, also of the submit button where a screen knows it. */
  goOn(): void {
    this.#isOn = true;
    this.#pressedAt = this.#now;
  }

  /** With a pause between the presses shorter than this until now. */
  lasts(pause: number): boolean {
    return this.#isOn && this.#now - this.#pressedAt < pause;
  }

  /** Whether confirm and cancel get on with texts in turn: a "no" among such presses is not meant, nor the "yes" that follows. */
  get mixesKeys(): boolean {
    return this.lasts(HASTE_MS) && this.#keys.size > 1;
  }

  /** Also one that misses all that can be tapped. */
  noteTap(): void {
    const now = this.#now;
    // A screen may have noted this one already.
    const before = this.#taps.filter(({ at }) => at < now && now - at < HASTE_MS);
    this.#taps = [{ ...getLastTap(), at: now }, ...before.slice(0, 1)];
  }

  /** Whether the tap that is just coming is where one of the last two was. */
  get isInPlace(): boolean {
    return this.#taps.some((tap) => isNearThumb(tap));
  }

  /** Whether it is one more of the same. */
  get tapsOn(): boolean {
    return this.isInPlace && this.#now - this.#taps[0]!.at < HASTE_MS;
  }
}
