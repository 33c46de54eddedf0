import type Phaser from "phaser";

/** Makes lucaralized creatures sparkle. Still to come. */
export class CritterSpriteSparkleHandler {
  setup(): void {}
  add(_sprites: Phaser.GameObjects.Sprite | Phaser.GameObjects.Sprite[]): void {}
  remove(_sprites: Phaser.GameObjects.Sprite | Phaser.GameObjects.Sprite[]): void {}
  removeAll(): void {}
}
