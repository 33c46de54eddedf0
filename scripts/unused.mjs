// Names what the game's code offers and only tests use, or nobody: exports, files, public methods and the figures of the
// talents. Those in unused.txt stay, for the reason above them; whoever takes one up or removes it strikes its line.
import { readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path/posix";

const read = (folder) =>
  readdirSync(folder, { recursive: true, encoding: "utf8" })
    .filter((file) => /\.(ts|mjs)$/.test(file))
    .map((file) => join(folder, file.replaceAll("\\", "/")))
    .map((path) => [path, readFileSync(path, "utf8").replace(/\/\*[^]*?\*\/|^\s*\/\/.*$/gm, "")]);

const game = read("src");
const everything = [...game, ...["art", "scripts", "server"].flatMap(read)];

const mentions = new Map();
const imported = new Set(["src/main.ts"]);
for (const [path, code] of everything) {
  for (const [word] of code.matchAll(/[\w$]+/g)) {
    mentions.set(word, (mentions.get(word) ?? 0) + 1);
  }
  for (const [, target] of code.matchAll(/(?:from |import |import\()"(\.[^"]+)"/g)) {
    imported.add(join(dirname(path), target).replace(/(\.ts)?$/, ".ts"));
  }
}
// An all.ts loads whole folders. Their modules do something by themselves: they register what they define.
const registers = (code) => /^[\w.]+\(/m.test(code);

const EXPORT = /^export (?:abstract |async |const )*(?:const|function|class|enum)\*? (\w+)/gm;
const METHOD = /^ {2}(?!constructor|override|private)(?:static |async |get |set )*(\w+)(?:<.*?>)?\(.*\{/gm;

const FIGURE = /\b(\w+): -?[\d.]+\b/g;
const patternsFor = (path) => [EXPORT, METHOD, ...(path.startsWith("src/talents/catalogue/") ? [FIGURE] : [])];

const unused = game.flatMap(([path, code]) => [
  ...(imported.has(path) || path.endsWith(".d.ts") || registers(code) ? [] : [path]),
  ...patternsFor(path).flatMap((pattern) =>
    [...code.matchAll(pattern)].filter(([, name]) => mentions.get(name) === 1).map(([, name]) => `${path}: ${name}`),
  ),
]);
const kept = readFileSync("scripts/unused.txt", "utf8")
  .split(/\r?\n/)
  .filter((line) => line && !line.startsWith("#"));
const faults = [
  ...unused.filter((line) => !kept.includes(line)).map((line) => `Nobody uses ${line}`),
  ...kept.filter((line) => !unused.includes(line)).map((line) => `In use or gone, but in scripts/unused.txt: ${line}`),
];
faults.forEach((line) => console.log(line));
process.exitCode = faults.length > 0 ? 1 : 0;
