// Bundles a TypeScript program and runs it under Node: node scripts/run.mjs scripts/texts.ts [arguments]
import { readFileSync, rmSync } from "node:fs";
import { isAbsolute, resolve } from "node:path";
import { fileURLToPath, pathToFileURL } from "node:url";
import { build } from "rolldown";
import { importGlobPlugin } from "rolldown/experimental";

const root = fileURLToPath(new URL("../", import.meta.url));
const [entry, ...rest] = process.argv.slice(2);
if (rest.includes("--help")) {
  // What a program can do stands above it.
  console.log(
    readFileSync(entry, "utf8")
      .match(/(?<=^\/\/ ).*/gm)
      ?.join("\n"),
  );
  process.exit();
}
const dir = resolve(root, "node_modules/.cache/run", String(process.pid));
process.on("exit", () => rmSync(dir, { recursive: true, force: true }));

await build({
  cwd: root,
  input: { program: resolve(entry) },
  platform: "node",
  // Packages are loaded by Node itself; what has a path belongs to the program. Only a page ever asks for styles.
  external: (id) => (/^[@\w]/.test(id) && !isAbsolute(id)) || id.endsWith(".css?inline"),
  plugins: [importGlobPlugin({ root })],
  output: { dir, format: "esm", entryFileNames: "[name].mjs", chunkFileNames: "[name]-[hash].mjs", sourcemap: true },
});
// Errors then name the lines of the source.
process.setSourceMapsEnabled(true);
process.argv = [process.argv[0], resolve(dir, "program.mjs"), ...rest];
await import(pathToFileURL(resolve(dir, "program.mjs")));
