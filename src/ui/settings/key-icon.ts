import Phaser from "phaser";
import { globalScene } from "../../core/global-scene";

/** These work whatever the bindings. */
const FIXED: Record<string, string> = { BUTTON_HOME: "HOME.png", BUTTON_DELETE: "DEL.png" };

/** The picture of the key that a button is bound to, on the device that was used last. */
export class KeyIcon extends Phaser.GameObjects.Sprite {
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
    const { inputController } = globalScene;
    const icon = inputController.getIconForLatestInputRecorded(this.#binding);
    this.setAlpha(icon ? 1 : 0);
    if (icon) {
      this.setTexture(inputController.getLastSourceType()!, icon);
    }
  }
}
