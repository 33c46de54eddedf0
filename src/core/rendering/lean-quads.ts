import type Phaser from "phaser";

type QuadBatch = Phaser.Renderer.WebGL.RenderNodes.BatchHandlerQuad;

/**
 * Without a graphics card every pixel pays for every branch of its shader, taken or not. This leaves two of the engine's
 * nine tint modes, MULTIPLY and FILL, and one texture for each draw call in place of a choice among sixteen.
 */
export function drawLeanQuads(game: Phaser.Game): void {
  const nodes = (game.renderer as Phaser.Renderer.WebGL.WebGLRenderer | null)?.renderNodes;
  if (!nodes) {
    return;
  }
  nodes.setMaxParallelTextureUnits(1);
  useLeanTint(nodes.getNode("BatchHandlerQuad") as QuadBatch);
}

export function useLeanTint({ programManager }: QuadBatch): void {
  programManager.replaceAddition("Tint", { name: "LeanTint", tags: ["TINT"], additions: LEAN_TINT });
}

const LEAN_TINT = {
  outVariables: "varying vec4 outShade;\nvarying float outFill;",
  vertexProcess: "outShade = vec4(inTint.bgr * inTint.a, inTint.a);\noutFill = min(outTintEffect.a, 1.0);",
  fragmentProcess: "fragColor = max(fragColor, fragColor.a * outFill) * outShade;",
};
