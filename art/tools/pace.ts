import { CAST } from "../creature/cast/index";
import { drawCreature } from "../creature/draw";

// pace.ts: processor time a drawing, and the slowest.
const all = [...CAST.values()].slice(0, 114);
drawCreature(all[0], "front");
const times: [string, number][] = [];
const start = process.cpuUsage();
for (const sp of all) {
  const t = process.cpuUsage();
  drawCreature(sp, "front");
  times.push([sp.line, process.cpuUsage(t).user / 1000]);
}
console.log((process.cpuUsage(start).user / 1000 / all.length).toFixed(1), "ms a drawing");
console.log(
  times
    .sort((a, b) => b[1] - a[1])
    .slice(0, 10)
    .map(([n, t]) => `${n} ${t.toFixed(0)}`)
    .join(", "),
);
