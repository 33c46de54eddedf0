import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";

// Compares a language's texts with the English ones, file by file. Both folders have the same files.

/** What a language's own page and its list of accepted texts are called, beside its texts. */
const ACCEPTED = "accepted.json";

/** By file and key, as in "menu.json cancel". */
export type Texts = Map<string, string>;

/**
 * What somebody has read and found right. For each file, a short sign of every English text that the language's own was
 * written from: a text that has changed since has another one. And the texts that rightly do without a placeholder.
 */
interface Accepted {
  english: Record<string, string>;
  shorter: string[];
}

/** Every program here is started at the project's root. */
const folderOf = (language: string): string => join("locales", language);

/** Each language is compared with English and Chinese: reading and sorting these is half of the work. */
const known = new Map<string, Texts>();
const knownGroups = new WeakMap<Texts, Groups>();

export function readTexts(language: string): Texts {
  const texts = known.get(language) ?? readFiles(language);
  known.set(language, texts);
  return texts;
}

function readFiles(language: string): Texts {
  const folder = folderOf(language);
  const files = readdirSync(folder, { recursive: true, encoding: "utf8" }).filter(
    (file) => file.endsWith(".json") && file !== ACCEPTED,
  );
  const flatten = (node: object, path: string): [string, string][] =>
    Object.entries(node).flatMap(([key, value]): [string, string][] =>
      typeof value === "string" ? [[path + key, value]] : flatten(value as object, `${path}${key}.`),
    );
  return new Map(
    files
      .toSorted()
      .flatMap((file) =>
        flatten(JSON.parse(readFileSync(join(folder, file), "utf8")) as object, `${file.replaceAll("\\", "/")} `),
      ),
  );
}

const FORM = /(_ordinal)?_(zero|one|two|few|many|other)$/;
const SEX = /_(male|female)$/;

/** Languages count differently, and not all of them tell men from women. */
export const stemOf = (key: string): string => key.replace(FORM, "").replace(SEX, "");

type Groups = Map<string, [key: string, text: string][]>;

function group(texts: Texts): Groups {
  const groups: Groups = knownGroups.get(texts) ?? new Map();
  if (groups.size > 0) {
    return groups;
  }
  knownGroups.set(texts, groups);
  for (const entry of texts) {
    const stem = stemOf(entry[0]);
    groups.set(stem, [...(groups.get(stem) ?? []), entry]);
  }
  return groups;
}

const pluralForms = (language: string, type: "cardinal" | "ordinal"): string[] =>
  new Intl.PluralRules(language, { type }).resolvedOptions().pluralCategories;

/** The forms that a counted text lacks in a language. */
function findLackingForms(language: string, keys: string[]): string[] {
  const counted = keys.filter((key) => FORM.test(key));
  return [...new Set(counted.map((key) => key.replace(/_[a-z]+$/, "")))].flatMap((stem) =>
    pluralForms(language, stem.endsWith("_ordinal") ? "ordinal" : "cardinal")
      .map((form) => `${stem}_${form}`)
      // A text without a form stands in for all that are not there.
      .filter((key) => !keys.includes(key) && !keys.includes(stem)),
  );
}

/** What the game fills in. */
const FILLED = /\{\{\s*([^,}\s]+)/g;
/** Colours, faces, pauses and sounds; "$" turns the page. */
const CODES = /@\[\w+\]\{|@[a-z]\{[^}]*\}|\$(?!t\()/g;

const find = (pattern: RegExp, entries: [string, string][]): Set<string> =>
  new Set(entries.flatMap(([, text]) => Array.from(text.matchAll(pattern), ([code, name]) => name ?? code)));

const without = (all: Set<string>, others: Set<string>): string[] => [...all].filter((one) => !others.has(one));

const signOf = (key: string, text: string): string =>
  createHash("sha256").update(`${key}\n${text}`).digest("base64url").slice(0, 4);

function readAccepted(language: string): Accepted {
  const file = join(folderOf(language), ACCEPTED);
  return existsSync(file) ? (JSON.parse(readFileSync(file, "utf8")) as Accepted) : { english: {}, shorter: [] };
}

const fileOf = (key: string): string => key.slice(0, key.indexOf(" "));

/**
 * One line for each text that needs somebody's eye: it is missing, left over, or says less or other than English. English
 * and Chinese are both originals, so a text may use what the game tells either of them.
 */
export function findFaults(
  language: string,
  texts = readTexts(language),
  english = readTexts("en"),
  accepted = readAccepted(language),
): string[] {
  const [own, originals, chinese] = [texts, english, readTexts("zh-CN")].map(group) as [Groups, Groups, Groups];
  const shorter = new Set(accepted.shorter);
  const signs = new Map(Object.entries(accepted.english).map(([file, list]) => [file, new Set(list.split(" "))]));
  const faults = without(new Set(own.keys()), new Set(originals.keys())).map((stem) => `left over: ${stem}`);
  for (const [stem, original] of originals) {
    const entries = own.get(stem);
    if (!entries) {
      faults.push(`missing: ${stem}`);
      continue;
    }
    const keys = entries.map(([key]) => key);
    faults.push(...findLackingForms(language, keys).map((key) => `missing: ${key}`));
    const told = find(FILLED, [...original, ...(chinese.get(stem) ?? [])]);
    const [ownFilled, ownCodes] = [find(FILLED, entries), find(CODES, entries)];
    faults.push(
      ...without(ownFilled, told).map((one) => `is not told ${one}: ${stem}`),
      ...[...without(find(FILLED, original), ownFilled), ...without(find(CODES, original), ownCodes)]
        .map((one) => `${stem}: ${one}`)
        .filter((line) => !shorter.has(line))
        .map((line) => `leaves out: ${line}`),
    );
    if (!original.every(([key, text]) => signs.get(fileOf(key))?.has(signOf(key, text)))) {
      faults.push(`changed in English: ${stem}`);
    }
  }
  return faults;
}

/** Notes that the language's texts say what English says now. */
export function accept(language: string): void {
  const english: Record<string, string> = {};
  for (const [key, text] of readTexts("en")) {
    const file = fileOf(key);
    english[file] = `${english[file] ?? ""} ${signOf(key, text)}`.trimStart();
  }
  const shorter = findFaults(language, readTexts(language), readTexts("en"), { english: {}, shorter: [] }).flatMap(
    (fault) => /^leaves out: (.*)/.exec(fault)?.[1] ?? [],
  );
  const content = JSON.stringify({ english, shorter } satisfies Accepted, undefined, 2);
  writeFileSync(join(folderOf(language), ACCEPTED), `${content}\n`);
}
