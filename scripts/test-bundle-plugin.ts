import { mkdir, readdir, rename, writeFile } from "node:fs/promises";
import { dirname, join } from "node:path";
import { rolldown } from "rolldown";
import { importGlobPlugin } from "rolldown/experimental";
import { normalizePath, type Plugin } from "vite";

const ROOT = join(import.meta.dirname, "..");
const SOURCE = normalizePath(join(ROOT, "src/"));
const BUNDLE = join(ROOT, "node_modules/.cache/tests/game.cjs");
const ENTRY = "\0modules";
/** Runs anew whenever the tests' modules are reset, and makes a game of which nothing has run yet. */
const GAME = "virtual:game";

/**
 * Gives the tests the game's modules out of one bundle. Handing them to each worker one by one takes as long as the tests
 * do. A module still runs only when it is first imported, but the others don't see a spy that is set on its exports.
 */
export function bundledSource(): Plugin {
  return {
    name: "bundled-source",
    enforce: "pre",
    // A bundle would not follow the changes that a watching run waits for.
    apply: () => process.argv.includes("run"),
    // While it is made, the workers read the engine.
    configureServer: () => void (bundled ??= bundle()),
    resolveId(id, importer) {
      if (id === GAME) {
        return `\0${GAME}`;
      }
      // Under an id of its own: as a file, each would be read, hashed and translated first.
      const file = normalizePath(join(dirname(importer ?? ""), id)).replace(/(\.ts)?$/, ".ts");
      return id.startsWith(".") && file.startsWith(SOURCE) ? `\0${file}` : undefined;
    },
    async load(id) {
      if (id === `\0${GAME}`) {
        await bundled;
        return `export default require(${JSON.stringify(BUNDLE)})();`;
      }
      if (id.startsWith(`\0${SOURCE}`)) {
        return `import game from "${GAME}"; module.exports = game[${JSON.stringify(id.slice(1))}]();`;
      }
    },
  };
}

let bundled: Promise<void> | undefined;

async function bundle(): Promise<void> {
  const names = await readdir(SOURCE, { recursive: true });
  const files = names.filter((name) => /(?<!\.d|^main)\.ts$/.test(name)).map((name) => SOURCE + normalizePath(name));
  const rows = files.map((file) => JSON.stringify(file)).map((file) => `${file}: () => require(${file})`);
  const build = await rolldown({
    cwd: ROOT,
    input: ENTRY,
    platform: "node",
    external: "phaser",
    treeshake: false,
    transform: { define: { "import.meta.env": "{}" } },
    plugins: [
      {
        name: "modules",
        resolveId: { filter: { id: /^\0modules$/ }, handler: () => ENTRY },
        load: { filter: { id: /^\0modules$/ }, handler: () => `export const modules = {${rows.join()}};` },
      },
      {
        name: "no-styles",
        resolveId: { filter: { id: /\.css\?inline$/ }, handler: () => "\0styles" },
        load: { filter: { id: /^\0styles$/ }, handler: () => 'export default "";' },
      },
      importGlobPlugin({ root: ROOT }),
    ],
  });
  const { output } = await build.generate({
    file: BUNDLE,
    format: "cjs",
    strict: false,
    // The brackets around the function tell the engine not to read all of it once more when it is called.
    banner: '"use strict"; module.exports = (function (exports = {}) {',
    footer: "return exports.modules; });",
    codeSplitting: false,
    keepNames: true,
    sourcemap: true,
    sourcemapExcludeSources: true,
  });
  await build.close();
  await mkdir(dirname(BUNDLE), { recursive: true });
  await replace(BUNDLE, output[0].code);
  await replace(`${BUNDLE}.map`, String(output[0].map));
}

/** Another run may be reading the file. */
async function replace(file: string, text: string): Promise<void> {
  await writeFile(`${file}.${process.pid}`, text);
  await rename(`${file}.${process.pid}`, file);
}
