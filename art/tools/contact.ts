import { copyFileSync, mkdirSync, writeFileSync } from "node:fs";
import { execFileSync } from "node:child_process";
import { drawCreature } from "../creature/draw";
import { roster } from "../creature/roster";
import type { Species } from "../creature/species";
import { Canvas } from "./canvas";

// Every sheet worth looking at, in one folder.
mkdirSync("sheets", { recursive: true });
mkdirSync("out", { recursive: true });
const cast = roster(1087);

/** Whole lines, a line to a row part, so that relatives stand side by side. */
function families(file: string, from: number, columns: number, rows: number, scale: number): void {
  const cell = 96 * scale;
  const canvas = new Canvas(columns * 3 * cell, rows * cell);
  const lines = new Map<string, Species[]>();
  cast.slice(from).forEach((sp) => lines.set(sp.line, [...(lines.get(sp.line) ?? []), sp]));
  [...lines.values()]
    .filter((l) => l.length === 3)
    .slice(0, columns * rows)
    .forEach((l, i) =>
      l.forEach((sp, k) =>
        canvas.draw(
          drawCreature(sp, "front")[0],
          ((i % columns) * 3 + k) * cell,
          Math.floor(i / columns) * cell,
          scale,
        ),
      ),
    );
  writeFileSync(`sheets/${file}.png`, canvas.png());
}

const icons = new Canvas(20 * 80, 6 * 60);
cast
  .slice(0, 120)
  .forEach((sp, i) => icons.draw(drawCreature(sp, "icon")[0], (i % 20) * 80, Math.floor(i / 20) * 60, 2));
writeFileSync("sheets/icons.png", icons.png());

families("families", 0, 3, 6, 3);
families("families-2", 500, 3, 6, 3);
for (const [tool, args, out] of [
  ["arenas", [], "arenas"],
  ["views", ["78", "9"], "views"],
  ["people", [], "people"],
  ["kit", [], "kit"],
  ["cast", ["300", "14", "9", "2"], "cast"],
] as const) {
  execFileSync(process.execPath, ["--import", "tsx", `tools/${tool}.ts`, ...args]);
  copyFileSync(`out/${out}.png`, `sheets/${out}.png`);
}
