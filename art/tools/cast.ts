import { writeFileSync } from "node:fs";
import { CAST } from "../creature/cast/index";
import { drawCreature, type View } from "../creature/draw";
import type { Species } from "../creature/species";
import { Canvas } from "./canvas";

// cast.ts <from> <to> [scale] [lines across] [view]: the cast by lines, relatives side by side.
const [from, to, scale = 2, across = 2] = process.argv.slice(2).map(Number);
const view = (process.argv[6] ?? "front") as View;
const lines = new Map<string, Species[]>();
for (const sp of CAST.values()) {
  if (sp.id >= from && sp.id <= to) {
    lines.set(sp.line, [...(lines.get(sp.line) ?? []), sp]);
  }
}
const cell = 96 * scale;
const width = across * 3;
// Lines of up to three stand in a row, as many as fit.
let x = 0;
let y = 0;
const places: [Species, number, number][] = [];
for (const line of lines.values()) {
  if (x + Math.min(line.length, width) > width) {
    x = 0;
    y++;
  }
  for (const sp of line) {
    places.push([sp, x, y]);
    if (++x >= width) {
      x = 0;
      y++;
    }
  }
}
const canvas = new Canvas(width * cell, (y + (x > 0 ? 1 : 0)) * cell);
const t0 = performance.now();
for (const [sp, i, j] of places) {
  const [img] = drawCreature(sp, view);
  canvas.draw(img, i * cell, j * cell, scale);
}
console.log(places.length, ((performance.now() - t0) / places.length).toFixed(1), "ms a drawing");
writeFileSync("out/cast.png", canvas.png());
