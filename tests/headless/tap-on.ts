import type Phaser from "phaser";
import { globalScene } from "../../src/core/global-scene";

/** A tap or click as the engine gives it: what lies over all screens may take it. */
export function tapOn(target: Phaser.GameObjects.GameObject, ...details: unknown[]): void {
  const { input, uiContainer } = globalScene;
  const shield = uiContainer.getByName<Phaser.GameObjects.Zone>("pointer-shield");
  const { isDown } = input.activePointer;
  input.activePointer.isDown = true;
  const isCovered = shield.input!.hitAreaCallback({}, 0, 0, shield);
  input.activePointer.isDown = isDown;
  (isCovered ? shield : target).emit("pointerdown", ...details);
}
