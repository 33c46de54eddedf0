/**
 * Files share a worker's engine, but each gets the game's modules anew: what one leaves in a registry, a table or a
 * screen's memory, the next does not find.
 */
import Phaser from "phaser";
import { afterAll, vi } from "vitest";

const PATCHED = [
  Phaser.GameObjects.Text,
  Phaser.GameObjects.Sprite,
  Phaser.Loader.LoaderPlugin,
  Phaser.Renderer.WebGL.WebGLRenderer,
  Phaser.Textures.Texture,
  Phaser.Textures.TextureManager,
].map(({ prototype }) => [prototype, Object.getOwnPropertyDescriptors(prototype)] as const);

vi.resetModules();

// Through a patch, a text's canvas or a spy's calls the worker would hold on to every game that it has ever run.
afterAll(() => {
  vi.resetAllMocks();
  for (const [prototype, members] of PATCHED) {
    Object.defineProperties(prototype, members);
  }
  Reflect.get(Phaser.Display.Canvas.CanvasPool, "pool").length = 0;
});
