import type Phaser from "phaser";

export const PICTURE_SIZE = { width: 1920, height: 1080 };

/** Whatever the engine should ask of its drawing context belongs here: it is given one that is open already. */
export const CONTEXT_SETTINGS = {
  antialias: false,
  stencil: false,
  powerPreference: "high-performance",
  preserveDrawingBuffer: true,
} satisfies WebGLContextAttributes;

/**
 * The canvas that the engine will draw on, still hidden. Its drawing context takes the browser a while: asked for first, it
 * gets ready while the program is on its way. Nothing where the browser has none.
 */
export function openCanvas(): Pick<Phaser.Types.Core.GameConfig, "canvas" | "context"> | undefined {
  const canvas = Object.assign(document.createElement("canvas"), PICTURE_SIZE);
  canvas.style.visibility = "hidden";
  const context = canvas.getContext("webgl", { alpha: false, ...CONTEXT_SETTINGS });
  return context ? { canvas, context: context as unknown as CanvasRenderingContext2D } : undefined;
}
