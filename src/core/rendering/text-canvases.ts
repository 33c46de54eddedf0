import Phaser from "phaser";

// All texts are drawn on one canvas, one after the other: the graphics card keeps their pictures. With a canvas of its own
// for each, a browser would look up its font anew every time, and keep for as long as the canvas lives what it has found.
const { CanvasPool } = Phaser.Display.Canvas;
const { create } = CanvasPool;
const shared = document.createElement("canvas");

Object.assign(CanvasPool, {
  create: (...wanted: Parameters<typeof create>) =>
    wanted[0] instanceof Phaser.GameObjects.Text ? Object.assign(shared, { width: 1, height: 1 }) : create(...wanted),
});
