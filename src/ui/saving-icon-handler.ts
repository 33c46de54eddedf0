import Phaser from "phaser";
import { globalScene } from "../core/global-scene";
import { fixedInt } from "../core/fixed-int";

const FADE_MS = 250;
/** A short save would only flicker. */
const HOLD_MS = 500;

/** Turns up in the corner while something is being saved. */
export class SavingIconHandler extends Phaser.GameObjects.Container {
  #isWanted = false;
  /** It fades, or is held in sight. What is wanted then waits. */
  #isBusy = false;

  constructor() {
    super(globalScene, 316, 176);
  }

  setup(): void {
    this.add(globalScene.add.image(0, 0, "saving_icon").setOrigin(1));
    this.setAlpha(0).setVisible(false);
  }

  show(): void {
    this.#isWanted = true;
    if (this.#isBusy) {
      return;
    }
    this.setVisible(true);
    this.#fadeTo(1, () => {
      globalScene.time.delayedCall(fixedInt(HOLD_MS), () => {
        this.#isBusy = false;
        if (!this.#isWanted) {
          this.hide();
        }
      });
    });
  }

  hide(): void {
    this.#isWanted = false;
    if (this.#isBusy) {
      return;
    }
    this.#fadeTo(0, () => {
      this.#isBusy = false;
      this.setVisible(false);
      if (this.#isWanted) {
        this.show();
      }
    });
  }

  #fadeTo(alpha: number, onComplete: () => void): void {
    this.#isBusy = true;
    globalScene.tweens.add({ targets: this, alpha, duration: fixedInt(FADE_MS), ease: "Sine.easeInOut", onComplete });
  }
}
