import Phaser from "phaser";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { addTextInputObject } from "../../../ui/text/text";
import { eryouWindow } from "../kit/frames";
import { PIXELS_PER_UNIT } from "../kit/text";

/** Any sooner, and the browser would type the key that opened the field into it. */
const FOCUS_DELAY = 60;
const LONGEST = 40;

interface Listeners {
  /** Not while an input method is still putting a word together. */
  onText(text: string): void;
  onEnd(): void;
}

/** A text field across a screen's bottom band, there only while the player types. */
export class FilterField extends Phaser.GameObjects.Container {
  readonly #input = addTextInputObject([6, 2, 300 * PIXELS_PER_UNIT, 14 * PIXELS_PER_UNIT], TextStyle.TOOLTIP_CONTENT);
  readonly #listeners: Listeners;
  #focusTimer?: ReturnType<typeof setTimeout>;

  constructor(placeholder: string, listeners: Listeners) {
    super(globalScene, 4, 141);
    this.#listeners = listeners;
    this.add([eryouWindow(0, 0, 312, 18), this.#input]).setVisible(false);
    this.#input.placeholder = placeholder;
    this.#input.maxLength = LONGEST;
    ["textchange", "composed"].forEach((event) => this.#input.on(event, () => this.#takeText()));
    ["enter", "escape", "blur"].forEach((event) => this.#input.on(event, () => this.end()));
    this.once("destroy", () => clearTimeout(this.#focusTimer));
  }

  get isTyping(): boolean {
    return this.visible;
  }

  begin(text: string): void {
    this.#input.setText(text);
    this.setVisible(true);
    clearTimeout(this.#focusTimer);
    this.#focusTimer = setTimeout(() => this.#input.focus(), FOCUS_DELAY);
  }

  end(): void {
    if (this.isTyping) {
      clearTimeout(this.#focusTimer);
      this.setVisible(false);
      this.#input.blur();
      this.#listeners.onEnd();
    }
  }

  #takeText(): void {
    const { text, isComposing } = this.#input;
    if (!isComposing) {
      this.#listeners.onText(text);
    }
  }
}
