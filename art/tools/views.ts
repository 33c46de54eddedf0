import { writeFileSync } from "node:fs";
import { drawCreature } from "../creature/draw";
import { roster } from "../creature/roster";
import { Canvas } from "./canvas";

// views.ts [first] [count]: everything drawn of a species in one row: four idle frames, back, icon, three rare colours.
const [first, count] = [0, 8].map((d, i) => Number(process.argv[i + 2] ?? d));
const scale = 2;
const canvas = new Canvas(9 * 96 * scale, count * 96 * scale);
roster(first + count)
  .slice(first)
  .forEach((sp, r) => {
    const y = r * 96 * scale;
    const cells = [
      ...drawCreature(sp, "front", 4),
      ...drawCreature(sp, "back"),
      ...drawCreature(sp, "icon"),
      ...[1, 2, 3].map((v) => drawCreature(sp, "front", 1, v)[0]),
    ];
    cells.forEach((img, c) =>
      canvas.draw(img, c * 96 * scale + (img.w < 96 ? 56 : 0), y + (img.w < 96 ? 100 : 0), scale),
    );
  });
writeFileSync("out/views.png", canvas.png());
