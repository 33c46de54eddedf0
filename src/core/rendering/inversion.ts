import type Phaser from "phaser";

const NAME = "InvertPostFX";

const blendModes = new WeakMap<object, number>();

/**
 * Shows the whole picture in its opposite colours, or as it is again. A white sheet from which the picture is taken away
 * does in one pass what a filter would do in two. Without a screen there is nothing to invert.
 */
export function setInverted(scene: Phaser.Scene, isInverted: boolean): void {
  scene.children.getByName(NAME)?.destroy();
  const renderer = scene.sys.renderer as Phaser.Renderer.WebGL.WebGLRenderer | null;
  if (!isInverted || !renderer) {
    return;
  }
  const { gl } = renderer;
  if (!blendModes.has(renderer)) {
    const mode = renderer.addBlendMode([gl.ONE, gl.ZERO], gl.FUNC_ADD);
    // The picture stays opaque.
    renderer.blendModes[mode].func = [gl.ONE_MINUS_DST_COLOR, gl.ZERO, gl.ZERO, gl.ONE];
    blendModes.set(renderer, mode);
  }
  scene.add
    .rectangle(0, 0, scene.scale.width, scene.scale.height, 0xffffff)
    .setName(NAME)
    .setOrigin(0)
    .setDepth(Number.MAX_SAFE_INTEGER)
    .setBlendMode(blendModes.get(renderer)!);
}
