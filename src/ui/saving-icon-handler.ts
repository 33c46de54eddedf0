import { fixedInt } from "../core/holders";
import { globalScene } from "../core/global-scene";
import Phaser from "phaser";

/** Turns in the corner while something is being saved. */
export class SavingIconHandler extends Phaser.GameObjects.Container {
  #icon!: Phaser.GameObjects.Sprite;
  #tween: Phaser.Tweens.Tween | null = null;

  constructor() {
    super(globalScene, 320, 180);
  }

  setup(): void {
    this.#icon = globalScene.add.sprite(0, 0, "saving_icon").setOrigin(1);
    this.add(this.#icon);
    this.setAlpha(0).setVisible(false);
  }

  show(): void {
    this.#fadeTo(1, 250);
  }

  hide(): void {
    this.#fadeTo(0, 500);
  }

  #fadeTo(alpha: number, duration: number): void {
    this.#tween?.stop();
    this.setVisible(true);
    this.#tween = globalScene.tweens.add({
      targets: this,
      alpha,
      duration: fixedInt(duration),
      ease: "Sine.easeInOut",
      onComplete: () => {
        this.#tween = null;
        this.setVisible(alpha > 0);
      },
    });
  }
}
