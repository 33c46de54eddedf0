import { formsOf, withForm } from "../creature/cast/forms";
import { CAST } from "../creature/cast/index";
import { creatureAtlas } from "../creature/export";
import type { Species } from "../creature/species";

function timed(sp: Species, view: "front" | "back"): number {
  const from = process.cpuUsage();
  creatureAtlas(sp, view);
  return Math.round(process.cpuUsage(from).user / 1000);
}

// pace.ts [every nth]: processor time for a whole sprite with its idle frames, once the code is warm.
const some = [...CAST.values()]
  .flatMap((sp) => ["", ...formsOf(sp.id)].map((form) => withForm(sp, form)))
  .filter((_, i) => i % Number(process.argv[2] ?? 8) === 0);
some.slice(0, 10).forEach((sp) => creatureAtlas(sp, "front"));
const times = some
  .flatMap((sp) =>
    (["front", "back"] as const).map((view) => {
      // A slow one is timed again, in case it paid for collecting the garbage of others.
      const first = timed(sp, view);
      const ms = first > 60 ? Math.min(first, timed(sp, view)) : first;
      return {
        name: `${sp.id}${sp.form ? `-${sp.form}` : ""} ${view}`,
        ms,
      };
    }),
  )
  .sort((a, b) => b.ms - a.ms);
const mean = times.reduce((sum, { ms }) => sum + ms, 0) / times.length;
const slowest = times.slice(0, 8).map(({ name, ms }) => `${name} ${ms}`);
console.log(`mean ${mean.toFixed(0)} ms, nine in ten under ${times[Math.floor(times.length / 10)].ms} ms`);
console.log(`slowest: ${slowest.join(", ")}`);
