/*
 * Ties file paths to what makes their content. On loading, the tables of moves are turned into a
 * map from file name to a function, and `routes` calls that function only when a path is asked
 * for. Records and sheets both take their props from `propsOf`, because a record names a prop by
 * its place in that list. What is worked out for an element is kept for later calls.
 */
import { melody } from "../../src/anims/cut-ins/sorenne-records";
import type { Route } from "../assets";
import { CHARGING, COMMON, ENCOUNTERS } from "./common";
import { CUT_IN_SHEETS } from "./cut-ins";
import { FAMOUS } from "./famous/repertoire";
import { type FigureName, FIGURES } from "./figures";
import { FILMS } from "./films";
import { type Rim, rimOf } from "./headroom";
import { MOVES } from "./moves";
import type { Prop } from "./props";
import type { Rims, Score } from "./score";
import { type Element, ELEMENT_NAMES, elementFrames, elementSheet } from "./sheet";
import { SKILL_SHEETS } from "./skill-sheets";

/** By the mark after a move's name. */
const MIGHTS: Readonly<Record<string, number>> = { "-": 0.82, "!": 1.3 };

const fileName = (move: string): string => move.toLowerCase().replaceAll("_", "-");
/**
 * Serves both as the graphic named in a record and as the key in `SHEETS`, so the two always
 * agree.
 */
const title = (element: Element): string => `VNAS- ${element[0]!.toUpperCase()}${element.slice(1)}`;
const play = (element: Element, score: Score): string =>
  JSON.stringify(score.write(title(element), propsOf(element), rimsOf(element)));

const rims = new Map<Element, Rims>();

/** Only the drawings that have to be measured are drawn. */
function rimsOf(element: Element): Rims {
  if (!rims.has(element)) {
    // Fills with gaps: a frame is drawn and measured when a score first asks for it, then
    // remembered.
    const known: Rim[] = [];
    const frames = elementFrames(element, propsOf(element));
    rims.set(element, (frame) => (known[frame] ??= rimOf(frames[frame]!())));
  }
  return rims.get(element)!;
}

const props = new Map<Element, Prop[]>();

/** What the famous moves of an element need on its sheet. */
export function propsOf(element: Element): Prop[] {
  if (!props.has(element)) {
    const used = [...FAMOUS.values()].flatMap(([its, figure]) =>
      its === element ? figure({ element, might: 1 }).props : [],
    );
    // The set drops repeats but keeps the order of first use, which settles each prop's frame
    // number.
    props.set(element, [...new Set(used)]);
  }
  return props.get(element)!;
}

/** What plays under each file name. */
const scores = new Map<string, () => string>();
for (const [element, ways] of Object.entries(MOVES) as [Element, Record<string, string>][]) {
  for (const [way, moves] of Object.entries(ways)) {
    for (const move of moves.trim().split(/\s+/)) {
      // The last character decides: a move ending in "!" gets 1.3, one ending in "-" gets 0.82,
      // and a plain letter finds nothing and gets 1. The mark is then cut from the file name.
      const might = MIGHTS[move.at(-1)!] ?? 1;
      scores.set(fileName(move.replace(/\W/, "")), () => play(element, FIGURES[way as FigureName]({ element, might })));
    }
  }
}
for (const [table, before, after] of [
  [COMMON, "common-", ""],
  [CHARGING, "", "-charging"],
  [ENCOUNTERS, "encounter-", ""],
] as const) {
  for (const [name, [element, score]] of Object.entries(table)) {
    scores.set(`${before}${name}${after}`, () => play(element, score({ element, might: 1 })));
  }
}
// Comes after the tables above, so a famous move replaces an entry of the same name.
for (const [move, [element, figure]] of FAMOUS) {
  scores.set(fileName(move), () => play(element, figure({ element, might: 1 })));
}
scores.set("sing", () => JSON.stringify(melody()));

const SHEETS = {
  ...Object.fromEntries(
    ELEMENT_NAMES.map((element) => [title(element), () => elementSheet(element, propsOf(element))]),
  ),
  ...CUT_IN_SHEETS,
  ...SKILL_SHEETS,
};

/**
 * An unknown name gives undefined instead of throwing.
 */
export const routes: readonly Route[] = [
  [/^images\/([\w/]+)\.mp4$/, (name) => FILMS[name]?.()],
  [/^battle-anims\/([\w-]+)\.json$/, (name) => scores.get(name)?.()],
  [/^images\/battle_anims\/(.+)\.png$/, (name) => SHEETS[name]?.().png()],
];

export function paths(): string[] {
  return [
    ...[...scores.keys()].map((name) => `battle-anims/${name}.json`),
    ...Object.keys(FILMS).map((name) => `images/${name}.mp4`),
    ...Object.keys(SHEETS).map((name) => `images/battle_anims/${name}.png`),
  ];
}
