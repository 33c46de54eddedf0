import { mkdirSync, writeFileSync } from "node:fs";
import type { Pixels } from "../pixels";
import { Canvas } from "./canvas";

/** The figures 0 to 9, three pixels wide and five high, row by row. */
const FIGURES = [0o75557, 0o26227, 0o71747, 0o71717, 0o55711, 0o74717, 0o74757, 0o71111, 0o75757, 0o75717];
/** About as light as the grounds that creatures stand on. */
const GROUND = 0xb8c8b0;

/** Writes numbered pictures of one height in rows, as `scratch/<name>.png`. */
export function writeSheet(name: string, cells: readonly (readonly [number, Pixels])[], scale: number, across: number) {
  const [w, h] = [Math.max(...cells.map(([, picture]) => picture.w)) * scale, cells[0][1].h * scale];
  const canvas = new Canvas(across * w, Math.ceil(cells.length / across) * h, GROUND);
  cells.forEach(([number, picture], i) => {
    const [x, y] = [(i % across) * w, Math.floor(i / across) * h];
    canvas.draw(picture, x, y, scale);
    Array.from(String(number), Number).forEach((figure, place) => {
      for (let dot = 0; dot < 15; dot++) {
        if ((FIGURES[figure] >> (14 - dot)) & 1) {
          canvas.rect(x + 2 + (place * 4 + (dot % 3)) * 3, y + 2 + Math.floor(dot / 3) * 3, 3, 3, 0x405040);
        }
      }
    });
  });
  keepPicture(name, canvas.png());
}

/** Whatever the tools draw to be looked at lies in scratch/. */
export function keepPicture(name: string, png: Uint8Array): void {
  mkdirSync("scratch", { recursive: true });
  writeFileSync(`scratch/${name}.png`, png);
}
