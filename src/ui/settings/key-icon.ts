import Phaser from "phaser";
import { globalScene } from "../../core/global-scene";

/** These work whatever the bindings. */
const FIXED: Record<string, string> = { BUTTON_HOME: "HOME.png", BUTTON_DELETE: "DEL.png" };

/** The letters on the buttons of a touch screen. */
const TOUCH_KEYS: Record<string, string> = {
  BUTTON_ACTION: "A",
  BUTTON_CANCEL: "B",
  BUTTON_STATS: "C",
  BUTTON_CYCLE_SHINY: "R",
  BUTTON_CYCLE_FORM: "F",
  BUTTON_CYCLE_GENDER: "G",
  BUTTON_CYCLE_ABILITY: "E",
  BUTTON_CYCLE_NATURE: "N",
  BUTTON_CYCLE_LUCARA: "V",
};

/** The picture of the key that a button is bound to, on the device that was used last. */
export class KeyIcon extends Phaser.GameObjects.Image {
  readonly #binding: string;

  constructor(x: number, y: number, binding: string) {
    super(globalScene, x, y, "keyboard", FIXED[binding]);
    this.#binding = binding;
    this.setOrigin(0, 0.5);
  }

  refresh(): void {
    if (this.#binding in FIXED) {
      return;
    }
    const { inputController, inputMethod } = globalScene;
    if (inputMethod === "touch" && this.#binding in TOUCH_KEYS) {
      this.setTexture("keyboard", `${TOUCH_KEYS[this.#binding]}.png`).setAlpha(1);
      return;
    }
    const icon = inputController.getIconForLatestInputRecorded(this.#binding);
    this.setAlpha(icon ? 1 : 0);
    if (icon) {
      this.setTexture(inputController.getLastSourceType()!, icon);
    }
  }
}
