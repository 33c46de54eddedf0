import Phaser from "phaser";
import { globalScene } from "../../../core/global-scene";
import { tween } from "../../../core/rendering/tween";

type Sprite = Phaser.GameObjects.Sprite;

/** How far the portrait stands out from behind the right edge. */
const SHOWN = -102;
const HIDDEN = 32;

/** The portrait of whoever speaks. */
export class CharSprite extends Phaser.GameObjects.Container {
  sprite!: Sprite;
  /** The next expression, while it fades in. */
  transitionSprite!: Sprite;
  key = "";
  /** The expression: a frame of the character's sheet. */
  variant = "";
  shown = false;

  constructor() {
    super(globalScene, globalScene.scaledCanvas.width + HIDDEN, -42);
  }

  setup(): void {
    [this.sprite, this.transitionSprite] = [0, 1].map(() =>
      globalScene.add.sprite(0, 0, "__DEFAULT").setOrigin(0.5, 1),
    ) as [Sprite, Sprite];
    this.add([this.sprite, this.transitionSprite.setVisible(false)]).setVisible(false);
  }

  async showCharacter(name: string, variant: string): Promise<void> {
    const key = name.startsWith("c_") ? name : `c_${name}`;
    if (this.shown && key === this.key) {
      return variant === this.variant ? undefined : this.setVariant(variant);
    }
    if (this.shown) {
      await this.hide();
    }
    this.key = key;
    this.variant = variant;
    this.shown = true;
    // Whoever has no portrait speaks all the same.
    const hasPortrait = globalScene.textures.exists(key);
    if (hasPortrait) {
      this.sprite.setTexture(key, variant);
    }
    this.setVisible(hasPortrait);
    this.#bringToTop();
    await this.#slide(SHOWN, "Cubic.easeOut");
  }

  setVariant(variant: string): Promise<void> {
    this.variant = variant;
    this.#bringToTop();
    if (!globalScene.textures.exists(this.key)) {
      return Promise.resolve();
    }
    this.transitionSprite.setTexture(this.key, variant).setAlpha(0).setVisible(true);
    return new Promise((resolve) => {
      globalScene.tweens.add({
        targets: this.transitionSprite,
        alpha: 1,
        duration: 250,
        ease: "Sine.easeIn",
        onComplete: () => {
          this.sprite.setTexture(this.key, variant);
          this.transitionSprite.setVisible(false);
          resolve();
        },
      });
    });
  }

  async hide(): Promise<void> {
    if (!this.shown) {
      return;
    }
    this.shown = false;
    await this.#slide(HIDDEN, "Cubic.easeIn");
    // Somebody else may have begun to speak.
    if (!this.shown) {
      this.setVisible(false);
    }
  }

  #bringToTop(): void {
    globalScene.fieldUI.bringToTop(this as Phaser.GameObjects.GameObject);
  }

  #slide(offset: number, ease: string): Promise<void> {
    return tween({ targets: this, x: globalScene.scaledCanvas.width + offset, duration: 750, ease });
  }
}
