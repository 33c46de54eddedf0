import { parseArgs } from "node:util";
import { CAST } from "../creature/cast/index";
import { drawCreature } from "../creature/draw";
import { apart, outlineOf, silhouette } from "./outline";
import { writeSheet } from "./sheet";

// alike.ts [pairs] [--silhouettes]
// Compares the outline of every stage with that of every stage of every other line, colours left aside. Prints how many
// pairs are close, and shows the closest side by side in scratch/. Round things are near each other whatever is
// drawn on them, so the sheet has the last word.
const { values, positionals } = parseArgs({ allowPositionals: true, options: { silhouettes: { type: "boolean" } } });

const all = [...CAST.values()].map((sp) => {
  const [picture] = drawCreature(sp, "front");
  return { sp, picture, outline: outlineOf(picture) };
});
const pairs = all
  .flatMap((a, i) => all.slice(i + 1).map((b) => [a, b] as const))
  .filter(([a, b]) => a.sp.line !== b.sp.line)
  .map((both) => ({ both, gap: apart(both[0].outline, both[1].outline) }))
  .sort((a, b) => a.gap - b.gap);

for (const limit of [3, 4, 5]) {
  const close = pairs.filter(({ gap }) => gap < limit);
  const creatures = new Set(close.flatMap(({ both }) => both)).size;
  console.log(`under ${limit}: ${close.length} pairs, ${creatures} of ${all.length} creatures`);
}
const closest = pairs.slice(0, Number(positionals[0] ?? 60));
console.log(closest.map(({ both: [a, b], gap }) => `${a.sp.id}/${b.sp.id} ${gap.toFixed(1)}`).join(", "));
const cells = closest.flatMap(({ both }) =>
  both.map(({ sp, picture }) => [sp.id, values.silhouettes ? silhouette(picture) : picture] as const),
);
writeSheet("alike", cells, 2, 12);
