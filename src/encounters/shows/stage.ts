import Phaser from "phaser";
import { playShape } from "../../anims/creature-colors";
import { globalScene } from "../../core/global-scene";
import { tween } from "../../core/rendering/tween";
import type { Critter } from "../../field/critter";

type Sprite = Phaser.GameObjects.Sprite;

/** Covers the field for a cut-scene. The message box stays in front of it. */
export class Stage extends Phaser.GameObjects.Container {
  readonly room = globalScene.add.image(0, 0, "default_bg").setOrigin(0);
  readonly centerX = this.room.displayWidth / 2;
  readonly centerY = this.room.displayHeight / 2;

  /** It can't be seen until it has faded in. */
  constructor(name: string) {
    const { width, height } = globalScene.game.canvas;
    super(globalScene, 0, -height / 6);
    this.add([globalScene.add.rectangle(0, 0, width / 6, height / 6, 0).setOrigin(0), this.room]);
    globalScene.fieldUI.add(this.setName(name).setAlpha(0));
  }

  fadeIn(duration: number, delay = 0): Promise<void> {
    return tween({ targets: this, alpha: 1, duration, delay, ease: "Sine.easeInOut" });
  }

  /** And it is gone, with all that stands on it. */
  async fadeOut(duration: number): Promise<void> {
    await tween({ targets: this, alpha: 0, duration, ease: "Sine.easeInOut" });
    this.destroy();
  }

  /** The creature and over it its silhouette, both hidden. */
  addFigure(critter: Critter, color: number, dx = 0, dy = 0): [sprite: Sprite, silhouette: Sprite] {
    const addShape = (): Sprite => {
      const shape = globalScene.addCritterSprite(critter, this.centerX + dx, this.centerY + dy, "critter__sub");
      this.add(shape.setVisible(false));
      playShape(shape, critter);
      return shape;
    };
    return [addShape(), addShape().setTint(color).setTintMode(Phaser.TintModes.FILL)];
  }
}
