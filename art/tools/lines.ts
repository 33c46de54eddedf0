import { mkdirSync, writeFileSync } from "node:fs";
import { drawCreature, type View } from "../creature/draw";
import type { PlanName, Species, TypeName } from "../creature/species";
import { Canvas } from "./canvas";

/** Sheets to look at: one row per line (front of each stage, then their backs). */
const TYPES: readonly (readonly [TypeName, TypeName?])[] = [
  ["fire"],
  ["water"],
  ["grass"],
  ["electric"],
  ["ice"],
  ["normal"],
  ["rock", "ground"],
  ["dark"],
  ["fairy", "psychic"],
  ["dragon", "flying"],
  ["poison", "bug"],
  ["ghost", "fire"],
  ["steel"],
  ["fighting"],
  ["water", "poison"],
  ["psychic"],
];

export function line(plan: PlanName, n: number, seed = ""): Species[] {
  const types = TYPES[n % TYPES.length];
  return [1, 2, 3].map((stage) => ({
    id: n * 3 + stage,
    types,
    plan,
    size: stage - 1 + (n % 5 === 4 ? 1 : 0),
    stage,
    stages: 3,
    line: `${plan}-${n}${seed}`,
  }));
}

export function sheet(
  file: string,
  rows: readonly (readonly Species[])[],
  views: readonly View[],
  scale = 3,
  columns = 2,
): void {
  const cell = 96 * scale;
  const across = rows[0].length * views.length;
  const canvas = new Canvas(cell * across * columns, cell * Math.ceil(rows.length / columns));
  rows.forEach((row, r) => {
    row.forEach((sp, c) => {
      views.forEach((view, v) => {
        const [img] = drawCreature(sp, view);
        canvas.draw(img, ((r % columns) * across + c * views.length + v) * cell, Math.floor(r / columns) * cell, scale);
      });
    });
  });
  mkdirSync("out", { recursive: true });
  writeFileSync(`out/${file}.png`, canvas.png());
}
