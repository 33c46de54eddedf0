import { readFileSync, writeFileSync } from "node:fs";
import { describe, PLAIN } from "../creature/design";
import { drawCreature, type View } from "../creature/draw";
import type { Species } from "../creature/species";
import { Canvas } from "./canvas";

// look.ts <file of descriptions> [scale] [columns] [view]: one creature a line, "youth size | words".
const [file, scale = "2", columns = "6", view = "front"] = process.argv.slice(2);
const rows = readFileSync(file, "utf8")
  .split("\n")
  .filter((l) => l.trim() && !l.startsWith("#"));
const k = Number(scale);
const across = Number(columns);
const cell = 96 * k;
const canvas = new Canvas(across * cell, Math.ceil(rows.length / across) * cell);
const t0 = performance.now();
rows.forEach((row, i) => {
  const [head, words] = row.split("|");
  const [youth, size, type = "normal"] = head.trim().split(" ");
  const design = describe(words, PLAIN);
  if (!words.includes("eyes:")) design.eyes = Number(youth) > 0.6 ? "round" : "fierce";
  const sp: Species = {
    id: i,
    types: [type as "normal"],
    line: `look${i}`,
    stage: 1,
    size: Number(size),
    youth: Number(youth),
    design,
  };
  canvas.draw(drawCreature(sp, view as View)[0], (i % across) * cell, Math.floor(i / across) * cell, k);
});
console.log(((performance.now() - t0) / rows.length).toFixed(1), "ms a drawing");
writeFileSync("out/look.png", canvas.png());
