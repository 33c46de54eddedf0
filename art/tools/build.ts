import { statSync } from "node:fs";
import { extname } from "node:path";
import { AssetMaker } from "../build";

// Makes every file that is missing and tells how long it took and how much there is of each kind.
const maker = new AssetMaker(process.cwd());
const from = performance.now();
const files = await maker.makeAll();
const seconds = (performance.now() - from) / 1000;
await maker.close();

const kinds = new Map<string, { count: number; bytes: number }>();
for (const [path, file] of files) {
  const kind = `${path.split("/").slice(0, -1).join("/")}/*${extname(path)}`;
  const sum = kinds.get(kind) ?? { count: 0, bytes: 0 };
  kinds.set(kind, { count: sum.count + 1, bytes: sum.bytes + statSync(file).size });
}
for (const [kind, { count, bytes }] of [...kinds].sort(([a], [b]) => a.localeCompare(b))) {
  console.log(`${kind.padEnd(44)} ${String(count).padStart(6)} files ${(bytes / 2 ** 20).toFixed(2).padStart(8)} MB`);
}
const total = [...kinds.values()].reduce((sum, { bytes }) => sum + bytes, 0);
console.log(`${files.size} files, ${(total / 2 ** 20).toFixed(1)} MB, ready after ${seconds.toFixed(1)} s`);
