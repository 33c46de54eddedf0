import { mkdirSync, rmSync, writeFileSync } from "node:fs";
import { cpus } from "node:os";
import { dirname } from "node:path";
import { fileURLToPath } from "node:url";
import { isMainThread, parentPort, Worker, workerData } from "node:worker_threads";
import { makeAsset } from "../assets";
import { drawCreature } from "../creature/draw";
import { roster } from "../creature/roster";

// Draws the whole cast on all cores and tells how long it took and how much it weighs.
const ROOT = "out/assets";
const COUNT = 1087;
const FILES: Record<string, (id: number) => string> = {
  front: (id) => `images/critter/${id}.png`,
  "front frames": (id) => `images/critter/${id}.json`,
  back: (id) => `images/critter/back/${id}.png`,
  "back frames": (id) => `images/critter/back/${id}.json`,
  "rare colours": (id) => `images/critter/variant/${id}.json`,
  "rare, back": (id) => `images/critter/variant/back/${id}.json`,
  cry: (id) => `audio/cry/${id}.m4a`,
};

type Tally = Record<string, { bytes: number; ms: number }>;

async function work(part: number, parts: number): Promise<Tally> {
  const tally: Tally = {};
  const cast = new Map(roster(COUNT).map((sp) => [sp.id, sp]));
  for (let id = part + 1; id <= COUNT; id += parts) {
    for (const [kind, path] of Object.entries(FILES)) {
      const t = performance.now();
      const file = (await makeAsset(path(id), cast))!;
      const sum = (tally[kind] ??= { bytes: 0, ms: 0 });
      sum.ms += performance.now() - t;
      sum.bytes += file.length;
      writeFileSync(`${ROOT}/${path(id)}`, file);
    }
    const t = performance.now();
    [0, 1, 2, 3].forEach((v) => drawCreature(cast.get(id)!, "icon", 1, v));
    (tally["four icons"] ??= { bytes: 0, ms: 0 }).ms += performance.now() - t;
  }
  return tally;
}

if (isMainThread) {
  rmSync(ROOT, { recursive: true, force: true });
  Object.values(FILES).forEach((path) => mkdirSync(dirname(`${ROOT}/${path(1)}`), { recursive: true }));
  const parts = Number(process.argv[2] ?? cpus().length);
  const start = performance.now();
  const tallies = await Promise.all(
    Array.from(
      { length: parts },
      (_, part) =>
        new Promise<Tally>((done, fail) =>
          new Worker(fileURLToPath(import.meta.url), { workerData: { part, parts } })
            .on("message", done)
            .on("error", fail),
        ),
    ),
  );
  const seconds = (performance.now() - start) / 1000;
  let bytes = 0;
  for (const kind of Object.keys(tallies[0])) {
    const b = tallies.reduce((s, t) => s + t[kind].bytes, 0);
    const ms = tallies.reduce((s, t) => s + t[kind].ms, 0);
    bytes += b;
    console.log(
      `${kind.padEnd(14)} ${(ms / COUNT).toFixed(1).padStart(6)} ms each ${(b / 2 ** 20).toFixed(2).padStart(7)} MB`,
    );
  }
  console.log(`${COUNT} species on ${parts} threads: ${seconds.toFixed(1)} s, ${(bytes / 2 ** 20).toFixed(1)} MB`);
} else {
  const { part, parts } = workerData as { part: number; parts: number };
  parentPort!.postMessage(await work(part, parts));
}
