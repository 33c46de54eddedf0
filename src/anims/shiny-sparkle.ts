import type Phaser from "phaser";
import { globalScene } from "../core/global-scene";
import type { Variant } from "../core/rules/variants";

/** Stars around a shiny creature; each variant has its own. */
export function doShinySparkleAnim(sprite: Phaser.GameObjects.Sprite, variant: Variant): void {
  const suffix = variant ? `_${variant + 1}` : "";
  const key = `sparkle${suffix}`;
  const { anims } = globalScene;
  if (!anims.exists(key)) {
    const frames = anims.generateFrameNames(`shiny${suffix}`, { suffix: ".png", end: 34 });
    anims.create({ key, frames, frameRate: 32, showOnStart: true, hideOnComplete: true });
  }
  sprite.play(key);
  globalScene.playSound("se/sparkle");
}
