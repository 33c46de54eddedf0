import type Phaser from "phaser";

type Step = Phaser.Types.GameObjects.RenderWebGLStep;

/** Shows only what lies in a rectangle of the canvas. */
export function clipTo(
  object: Phaser.GameObjects.GameObject,
  x: number,
  y: number,
  width: number,
  height: number,
): void {
  clipBy(object, () => [x, y, width, height]);
}

/** The same for a rectangle that may change from frame to frame. */
export function clipBy(
  object: Phaser.GameObjects.GameObject,
  getBox: () => readonly [x: number, y: number, width: number, height: number],
): void {
  // oxlint-disable-next-line max-params -- the engine's own order
  const clip: Step = (renderer, _object, context, parentMatrix, step = 0, list, index) => {
    const clipped = context.getClone();
    clipped.setScissorBox(...getBox());
    clipped.use();
    object.renderWebGLStep(renderer, object, clipped, parentMatrix, step + 1, list, index);
    clipped.release();
  };
  object.addRenderStep(clip, 0);
}
