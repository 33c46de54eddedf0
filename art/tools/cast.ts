import { writeFileSync } from "node:fs";
import { drawCreature } from "../creature/draw";
import { roster } from "../creature/roster";
import { Canvas } from "./canvas";

// cast.ts [first] [columns] [rows] [scale] [view]: a page of the cast in order.
const [first, columns, rows, scale] = [0, 12, 8, 2].map((d, i) => Number(process.argv[i + 2] ?? d));
const view = (process.argv[6] ?? "front") as "front" | "back";
const cast = roster(first + columns * rows).slice(first);
const canvas = new Canvas(columns * 96 * scale, rows * 96 * scale);
cast.forEach((sp, i) =>
  canvas.draw(drawCreature(sp, view)[0], (i % columns) * 96 * scale, Math.floor(i / columns) * 96 * scale, scale),
);
writeFileSync("out/cast.png", canvas.png());
