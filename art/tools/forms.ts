import { writeFileSync } from "node:fs";
import { formsOf, withForm } from "../creature/cast/forms";
import { CAST } from "../creature/cast/index";
import { drawCreature } from "../creature/draw";
import { Canvas } from "./canvas";

// forms.ts <from> <to> [scale] [across]: each creature that has forms, then its forms.
const [from = 1, to = 9999, scale = 2, across = 6] = process.argv.slice(2).map(Number);
const all = [...CAST.values()]
  .filter((sp) => sp.id >= from && sp.id <= to && formsOf(sp.id).length > 0)
  .flatMap((sp) => ["", ...formsOf(sp.id)].map((form) => withForm(sp, form)));
const cell = 96 * scale;
const canvas = new Canvas(across * cell, Math.ceil(all.length / across) * cell);
all.forEach((sp, i) => {
  const [x, y] = [(i % across) * cell, Math.floor(i / across) * cell];
  if (!sp.form) canvas.rect(x, y, cell, cell, 0xd8dcd0);
  canvas.draw(drawCreature(sp, "front")[0]!, x, y, scale);
});
console.log(all.length);
writeFileSync("out/forms.png", canvas.png());
