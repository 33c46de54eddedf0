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
  const clip: Step = (renderer, _object, context, parentMatrix, step = 0, list, index) => {
    const clipped = context.getClone();
    clipped.setScissorBox(x, y, width, height);
    clipped.use();
    object.renderWebGLStep(renderer, object, clipped, parentMatrix, step + 1, list, index);
    clipped.release();
  };
  object.addRenderStep(clip, 0);
}
