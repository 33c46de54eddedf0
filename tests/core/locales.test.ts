import { readdirSync, readFileSync } from "node:fs";
import { describe, expect, test } from "vitest";
import { getEnumKeys } from "../../src/core/enumerations";
import { AbilityId } from "../../src/core/enums/ability-id";
import { CritterType } from "../../src/core/enums/creature";
import { EvolutionItem } from "../../src/core/enums/evolution-item";
import { FormChangeItem } from "../../src/core/enums/form-change-item";
import { MoveId } from "../../src/core/enums/move-id";
import { ChallengeId } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { BiomeId, BiomePoolTier, TimeOfDay } from "../../src/core/enums/world";
import { toCamelCaseString } from "../../src/core/format";
import { type Language, languageCodes } from "../../src/core/text/languages";
import { fileOf, namespaces } from "../../src/core/text/namespaces";
import { findFaults, readTexts, stemOf, type Texts } from "../../scripts/texts-check";

// The files themselves: in the game, English would stand in for whatever Chinese lacks.

const root = new URL("../../", import.meta.url);
const read = (path: string): string => readFileSync(new URL(path, root), "utf8");
const filesIn = (folder: string): string[] => readdirSync(new URL(folder, root), { recursive: true, encoding: "utf8" });

/** By namespace and key, as in "menu:cancel". */
function readNamespaces(language: string): Texts {
  const files = new Map(namespaces.map((namespace) => [`${fileOf(namespace)}.json`, namespace]));
  return new Map(
    [...readTexts(language)].flatMap(([name, text]) => {
      const [file, key] = name.split(" ") as [string, string];
      return files.has(file) ? [[`${files.get(file)}:${key}`, text]] : [];
    }),
  );
}

const english = readNamespaces("en");

/** Those that somebody has begun, and that may lack texts until they are whole. */
const GROWING: readonly Language[] = [];
const wholeLanguages = languageCodes.filter((language) => !GROWING.includes(language));

const KEY = new RegExp(`["\`]((?:${namespaces.join("|")}):(?:[\\w.-]|\\$\\{[^}]*\\})+)["\`]`, "g");

const findKeys = (code: string): string[] => [
  ...new Set([...code.matchAll(KEY)].map(([, key]) => key!.replace(/\.$/, ""))),
];

/** The keys that have no text. Whatever is filled in while the game runs may be anything. */
function findMissing(keys: string[], texts: Texts): string[] {
  const stems = [...texts.keys()].flatMap((key) => [key, stemOf(key)]);
  const known = new Set(stems);
  return keys.filter((key) => {
    const pattern = new RegExp(
      `^${key
        .replace(/\$\{[^}]*\}/g, "*")
        .replaceAll(".", "\\.")
        .replaceAll("*", ".*")}($|\\.)`,
    );
    return !known.has(key) && !stems.some((stem) => pattern.test(stem));
  });
}

/** A file's shorthand for the keys that begin alike. */
const SAY = /const say = \((\w+): string[^;]*?=>\s*t\(`([^`$]+)\$\{\1\}`/;
/** The first argument of a call, up to two brackets deep. */
const SAID = /\bsay\(((?:[^(),]|\((?:[^()]|\([^()]*\))*\))+)/g;
/** What it is compared with is no key. */
const LITERAL = /([!=]== )?(["`])(.*?)\2/g;

/** The whole keys of what a file passes to `say`, be that its own or a neighbour's. */
function spellOutSaid(code: string, readImport: (path: string) => string): string {
  const from = /import \{[^}]*\bsay\b[^}]*\} from "([^"]+)"/.exec(code)?.[1];
  const prefix = SAY.exec(from ? readImport(from) : code)?.[2];
  const literals = [...code.matchAll(SAID)].flatMap(([, argument]) => [...argument!.matchAll(LITERAL)]);
  return literals.flatMap(([, isCompared, , key]) => (prefix && !isCompared ? `\`${prefix}${key}\`` : [])).join("\n");
}

/** What abilities and items say when they act: they give the end of its key. */
const EFFECTS: [folder: string, said: RegExp, start: string][] = [
  ["abilities/", /\b(?:this\.text|announces)\(\s*"(\w+)"/g, "abilityTriggers"],
  ["", /\b(?:text|say)OfItem\(\s*"(\w+)"/g, "modifier"],
];
const spellOutEffects = (file: string, code: string): string =>
  EFFECTS.flatMap(([folder, said, start]) =>
    file.startsWith(folder) ? Array.from(code.matchAll(said), ([, end]) => `"${start}:${end}"`) : [],
  ).join("\n");

const allKeys = findKeys(
  filesIn("src")
    .filter((file) => file.endsWith(".ts"))
    .map((file) => {
      const code = read(`src/${file}`);
      return code + spellOutSaid(code, (path) => read(`src/${file}/../${path}.ts`)) + spellOutEffects(file, code);
    })
    .join("\n"),
);

const named = (enumeration: object, ...keys: ((name: string) => string)[]): string[] =>
  getEnumKeys(enumeration as never)
    .filter((name) => name !== "NONE")
    .flatMap((name) => keys.map((key) => key(name)));

const TABLE_KEYS = [
  ...named(SpeciesId, (name) => `critter:${name.toLowerCase()}`),
  ...named(
    MoveId,
    (name) => `move:${toCamelCaseString(name)}.name`,
    (name) => `move:${toCamelCaseString(name)}.effect`,
  ),
  ...named(
    AbilityId,
    (name) => `ability:${toCamelCaseString(name)}.name`,
    (name) => `ability:${toCamelCaseString(name)}.description`,
  ),
  ...named(
    ChallengeId,
    (name) => `challenges:${toCamelCaseString(name)}.name`,
    (name) => `challenges:${toCamelCaseString(name)}.desc`,
  ),
  ...named(CritterType, (name) => `critterInfo:Type.${name}`),
  ...named(EvolutionItem, (name) => `modifierType:EvolutionItem.${name}`),
  ...named(FormChangeItem, (name) => `modifierType:FormChangeItem.${name}`),
  ...[BiomeId, BiomePoolTier, TimeOfDay].flatMap((enumeration) => named(enumeration, (name) => `biome:${name}`)),
];

test("a key without a text is found, also where a part of it is filled in later", () => {
  const code = 't("menu:cancel"); t("menu:nowhere"); t(`move:${name}.name`); t(`move:${name}.weight`); "ratio:none"';
  expect(findMissing(findKeys(code), english)).toEqual(["menu:nowhere", "move:${name}.weight"]);
});

test("a key is also found behind a shorthand", () => {
  const shorthand = "export const say = (key: string): string => t(`menu:${key}`);";
  const code = 'import { say } from "./view"; say(kindOf(a, b) === "odd" ? "cancel" : "nowhere", { n: "one" });';
  expect(findMissing(findKeys(spellOutSaid(code, () => shorthand)), english)).toEqual(["menu:nowhere"]);
});

describe.each(wholeLanguages)("%s", (language) => {
  const texts = readNamespaces(language);

  test("has a text for every key in the code", () => {
    expect(findMissing(allKeys, texts)).toEqual([]);
  });

  test("has a text for every member of the tables, and every text that one of its own quotes", () => {
    expect(TABLE_KEYS.filter((key) => !texts.get(key))).toEqual([]);
    const quoted = [...texts.values()].flatMap((text) => [...text.matchAll(/\$t\((\w+:[\w.]+)\)/g)]);
    expect(quoted.map(([, key]) => key!).filter((key) => !texts.has(key))).toEqual([]);
  });

  test.each([
    ["species", /^critter:[a-z]+$/],
    ["moves", /^move:\w+(?<!Special)\.name$/],
    ["abilities", /^ability:\w+\.name$/],
  ])("gives no two %s the same name", (_family, isName) => {
    const names = [...texts].flatMap(([key, text]) => (isName.test(key) ? text : []));
    expect(names.length).toBeGreaterThan(300);
    expect(names.filter((name, i) => names.indexOf(name) !== i)).toEqual([]);
  });
});

// Once a text that is named here has been read and set right: npm run texts -- --accept and the language.
test.each(wholeLanguages.filter((language) => language !== "en"))("%s says all that English says now", (language) => {
  expect(findFaults(language)).toEqual([]);
});

test("a text that is missing, left over, of an older English or without a placeholder is named", () => {
  const english = new Map([
    ["a.json egg_one", "{{count}} egg"],
    ["a.json egg_other", "{{count}} eggs"],
    ["a.json hello", "Hello, @c{smile}{{name}}!"],
    ["a.json bye", "Bye"],
  ]);
  const french = new Map([
    ["a.json egg_one", "{{count}} œuf"],
    ["a.json egg_other", "{{count}} œufs"],
    ["a.json hello", "Salut, {{nom}} !"],
    ["a.json adieu", "Adieu"],
  ]);
  expect(findFaults("fr", french, english, { english: {}, shorter: ["a.json hello: @c{smile}"] })).toEqual([
    "left over: a.json adieu",
    "missing: a.json egg_many",
    "changed in English: a.json egg",
    "is not told nom: a.json hello",
    "leaves out: a.json hello: name",
    "changed in English: a.json hello",
    "missing: a.json bye",
  ]);
});

test("no English text is Chinese", () => {
  expect([...english].filter(([, text]) => /\p{Script=Han}/u.test(text))).toEqual([]);
});
