import type Phaser from "phaser";

/** What src/config.ts has the engine ask for. */
const ATTRIBUTES: WebGLContextAttributes = {
  alpha: false,
  antialias: false,
  stencil: false,
  powerPreference: "high-performance",
};

/**
 * The canvas that the engine will draw on, still hidden. Its drawing context takes the browser a while: asked for first, it
 * gets ready while the program is on its way. Without one the engine looks for itself, and says what is missing.
 */
export function openCanvas(): Pick<Phaser.Types.Core.GameConfig, "canvas" | "context"> {
  const canvas = document.createElement("canvas");
  canvas.style.visibility = "hidden";
  const context = canvas.getContext("webgl", ATTRIBUTES);
  return context ? { canvas, context: context as unknown as CanvasRenderingContext2D } : {};
}
