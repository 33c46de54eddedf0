import { Button } from "../core/enums/button";
import { globalScene } from "../core/global-scene";

/** Between two presses or taps of whoever hurries through texts, at most. */
export const HASTE_MS = 600;
/** After that, whoever still goes on has seen that the texts are over. Without one for so long, nobody was hurrying. */
export const SEEN_MS = 1500;

/** Whether keys are pressed on without a pause since they got on with a text: whoever does that has read nothing after it. */
export class Haste {
  #isOn = false;
  #pressedAt = 0;

  note(button: Button, isReading: boolean): void {
    // Most screens know no submit button: it comes again as the action button.
    if (button !== Button.SUBMIT) {
      const isAnswer = button === Button.ACTION || button === Button.CANCEL;
      this.#isOn = isAnswer && (isReading || this.lasts(HASTE_MS));
      this.#pressedAt = globalScene.time.now;
    }
  }

  /** After a press that came too early. */
  goOn(): void {
    this.#isOn = true;
  }

  /** With a pause shorter than this until now. */
  lasts(pause: number): boolean {
    return this.#isOn && globalScene.time.now - this.#pressedAt < pause;
  }
}
