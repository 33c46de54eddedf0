// Bundles a TypeScript program and runs it under Node: node scripts/run.mjs tools/some.ts [arguments]
import { mkdirSync } from "node:fs";
import { isBuiltin } from "node:module";
import { basename, resolve } from "node:path";
import { fileURLToPath, pathToFileURL } from "node:url";
import { build } from "rolldown";

const root = fileURLToPath(new URL("../", import.meta.url));
const [entry, ...rest] = process.argv.slice(2);
const out = resolve(root, "node_modules/.cache/run", `${basename(entry, ".ts")}.mjs`);
mkdirSync(resolve(out, ".."), { recursive: true });
await build({
  input: resolve(entry),
  platform: "node",
  // Packages are loaded by Node itself; what has a path belongs to the program.
  external: (id) => isBuiltin(id) || /^(?!\.{0,2}\/)[@\w]/.test(id),
  output: { file: out, format: "esm", codeSplitting: false },
});
process.argv = [process.argv[0], out, ...rest];
await import(`${pathToFileURL(out)}?${Date.now()}`);
