import { Rng } from "../../random";
import { describe, PLAIN } from "../design";
import type { Species, TypeName } from "../species";
import { type TemperName, TEMPERS } from "../tempers";
import { GENERATION_1 } from "./generation-1";
import { GENERATION_2 } from "./generation-2";
import { GENERATION_3 } from "./generation-3";
import { GENERATION_4 } from "./generation-4";
import { GENERATION_5 } from "./generation-5";
import { GENERATION_6 } from "./generation-6";
import { GENERATION_7 } from "./generation-7";
import { GENERATION_8 } from "./generation-8";
import { GENERATION_9 } from "./generation-9";
import { REGIONS } from "./regions";

/** Types as the tables write them. */
const TYPES: Readonly<Record<string, TypeName>> = {
  no: "normal",
  fi: "fighting",
  fl: "flying",
  po: "poison",
  gd: "ground",
  ro: "rock",
  bu: "bug",
  gh: "ghost",
  st: "steel",
  fr: "fire",
  wa: "water",
  gr: "grass",
  el: "electric",
  ps: "psychic",
  ic: "ice",
  dr: "dragon",
  da: "dark",
  fa: "fairy",
};

/** The tempers that go with a first type, for lines that name none. */
const NATURES: Partial<Record<TypeName, readonly TemperName[]>> = {
  fighting: ["bold", "grim"],
  fire: ["bold", "jolly", "sly"],
  dragon: ["bold", "plain"],
  dark: ["sly", "grim"],
  poison: ["sly", "jolly"],
  ghost: ["sly", "curious"],
  rock: ["grim", "plain", "curious"],
  steel: ["bold", "grim", "plain"],
  fairy: ["jolly", "gentle", "curious"],
  psychic: ["gentle", "curious", "sly"],
};
const ANY_NATURE: readonly TemperName[] = ["plain", "bold", "curious", "jolly", "gentle"];

/** The ids that `1-3+7` stands for. */
export function* numbers(range: string): Generator<number> {
  for (const part of range.split("+")) {
    const [from, to = from] = part.split("-").map(Number);
    for (let id = from; id <= to; id++) {
      yield id;
    }
  }
}

/** Reads a table of the cast: `ids/size  types  line  four or five colours | shared words | first stage | second stage …`. */
function read(table: string): Species[] {
  return table
    .split("\n")
    .filter((row) => row.trim())
    .flatMap((row) => {
      const [head, ...cells] = row.split("|").map((cell) => cell.trim());
      const [range, kinds, line, ...hues] = head.split(/\s+/);
      const types = kinds
        .split(">")
        .map((pair) => pair.split("/").map((code) => TYPES[code])) as unknown as Species["types"][];
      const [ids, size] = range.split("/");
      const all = [...numbers(ids)];
      // A lone species has no cell of its own.
      const shared = all.length > 1 || cells.length > 1 ? cells.shift()! : "";
      if (cells.length !== all.length) {
        throw new Error(`Line ${line} has ${all.length} members and ${cells.length} descriptions`);
      }
      const natural = new Rng(line).pick(NATURES[types[0][0]] ?? ANY_NATURE);
      return all.map((id, i): Species => {
        const n = all.length;
        const youth = n === 1 ? 0.2 : n === 2 ? [0.9, 0.05][i] : [1, 0.5, 0][Math.min(i, 2)];
        const words = `${shared} ${cells[i]}`;
        const { temper } = describe(words, { ...PLAIN, temper: natural });
        const age = n === 1 ? 1 : n === 2 ? i * 2 : Math.min(i, 2);
        const base = { ...PLAIN, hues, temper, eyes: TEMPERS[temper].eyes[age], mouth: TEMPERS[temper].mouths[age] };
        return {
          id,
          types: types[i] ?? types[0],
          line,
          stage: i + 1,
          size: Number(size),
          youth,
          design: describe(words, base),
        };
      });
    });
}

/** The last species of each generation. */
const GENERATIONS = [114, 225, 339, 456, 570, 684, 798, 912, 1025];

/** Regional forms and their like were found where their region is. */
export function generationOf(id: number): number {
  return id < 2000
    ? GENERATIONS.findIndex((last) => id <= last) + 1
    : id === 2670
      ? 6
      : id < 4000
        ? 7
        : id < 8000
          ? 8
          : 9;
}

const TABLES = [
  GENERATION_1,
  GENERATION_2,
  GENERATION_3,
  GENERATION_4,
  GENERATION_5,
  GENERATION_6,
  GENERATION_7,
  GENERATION_8,
  GENERATION_9,
  REGIONS,
];

export const CAST: ReadonlyMap<number, Species> = new Map(TABLES.flatMap(read).map((sp) => [sp.id, sp]));
