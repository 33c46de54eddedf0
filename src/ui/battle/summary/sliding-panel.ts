import Phaser from "phaser";
import { globalScene } from "../../../core/global-scene";

/** Rests out of sight until it is wanted, and then slides in from the side. */
export class SlidingPanel extends Phaser.GameObjects.Container {
  readonly #hiddenX: number;
  readonly #shownX: number;
  #isShown = false;

  constructor(hiddenX: number, shownX: number, y: number) {
    super(globalScene, hiddenX, y);
    this.#hiddenX = hiddenX;
    this.#shownX = shownX;
    this.setVisible(false);
  }

  slide(isShown: boolean, { instant }: { instant?: boolean } = {}): void {
    if (isShown === this.#isShown) {
      return;
    }
    this.#isShown = isShown;
    this.setVisible(true);
    globalScene.tweens.killTweensOf(this);
    globalScene.tweens.add({
      targets: this,
      x: isShown ? this.#shownX : this.#hiddenX,
      duration: instant ? 0 : 250,
      ease: isShown ? "Sine.easeOut" : "Sine.easeIn",
      onComplete: () => this.setVisible(isShown),
    });
  }
}
