import { CAST } from "../creature/cast/index";
import { drawCreature } from "../creature/draw";

// alike.ts [share]: creatures of different lines whose icons cover nearly the same pixels.
const limit = Number(process.argv[2] ?? 0.93);
const shapes = [...CAST.values()].map((sp) => {
  const [icon] = drawCreature(sp, "icon");
  return { sp, dots: icon!.data.map((c) => (c > 0 ? 1 : 0)) };
});
const alike: string[] = [];
shapes.forEach((a, i) => {
  for (const b of shapes.slice(i + 1)) {
    if (a.sp.line !== b.sp.line) {
      let both = 0;
      let any = 0;
      for (let k = 0; k < a.dots.length; k++) {
        both += a.dots[k]! & b.dots[k]!;
        any += a.dots[k]! | b.dots[k]!;
      }
      if (both / any > limit)
        alike.push(`${a.sp.id} ${a.sp.line} = ${b.sp.id} ${b.sp.line} ${(both / any).toFixed(2)}`);
    }
  }
});
console.log(`${alike.length} pairs\n${alike.join("\n")}`);
