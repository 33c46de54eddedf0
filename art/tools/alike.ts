import { CAST } from "../creature/cast/index";
import { drawCreature } from "../creature/draw";
import { writeSheet } from "./sheet";

// alike.ts [pairs]: the creatures of different lines that are most alike in shape and colour, side by side in screenshots/.
const all = [...CAST.values()].map((sp) => {
  const [icon] = drawCreature(sp, "icon");
  return { sp, dots: Array.from(icon.data, (c) => (c > 0 ? icon.colors[c] : -1)) };
});

/** 0 for the same picture, 1 for two that share no pixel. */
function difference(a: readonly number[], b: readonly number[]): number {
  let sum = 0;
  let drawn = 0;
  a.forEach((x, i) => {
    const y = b[i];
    if (x >= 0 || y >= 0) {
      const apart = (shift: number): number => Math.abs(((x >> shift) & 255) - ((y >> shift) & 255));
      sum += x < 0 || y < 0 ? 1 : Math.min(1, (apart(16) + apart(8) + apart(0)) / 400);
      drawn++;
    }
  });
  return sum / drawn;
}

const pairs = all
  .flatMap((a, i) => all.slice(i + 1).map((b) => [a, b] as const))
  .filter(([a, b]) => a.sp.line !== b.sp.line)
  .map(([a, b]) => ({ both: [a.sp, b.sp], apart: difference(a.dots, b.dots) }))
  .sort((a, b) => a.apart - b.apart)
  .slice(0, Number(process.argv[2] ?? 42));
const cells = pairs.flatMap(({ both }) => both.map((sp) => [sp.id, drawCreature(sp, "front")[0]] as const));
writeSheet("alike", cells, 1, 14);
