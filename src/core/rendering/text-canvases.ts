import Phaser from "phaser";

// With each canvas a browser keeps what it has measured there, in every font, for as long as the canvas lives. The engine
// hands a text's canvas on to the next text: so the fonts of an evening would add up, until a phone ends the page.
const { CanvasPool } = Phaser.Display.Canvas;
const { remove } = CanvasPool;
const pool = Reflect.get(CanvasPool, "pool") as { parent: unknown }[];

Object.assign(CanvasPool, {
  remove(parent: unknown): void {
    remove(parent);
    pool.splice(0, pool.length, ...pool.filter((canvas) => canvas.parent));
  },
});
