import type Phaser from "phaser";

/** Shows only what lies in a rectangle of the canvas. Without a screen there is nothing to clip. */
export function clipTo(
  object: Phaser.GameObjects.Components.Filters & Phaser.GameObjects.GameObject,
  x: number,
  y: number,
  width: number,
  height: number,
): void {
  if (!object.scene.sys.game.renderer) {
    return;
  }
  const shape = object.scene.make.graphics({}, false).fillStyle(0xffffff).fillRect(x, y, width, height);
  object.enableFilters();
  object.filters?.external.addMask(shape, false, object.scene.cameras.main, "world");
  object.once("destroy", () => shape.destroy());
}
