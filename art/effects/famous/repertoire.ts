import { Score } from "../score";
import { type Element, ELEMENT_NAMES } from "../sheet";
import type { Figure } from "../strokes";
import { BUG } from "./bug";
import { DARK } from "./dark";
import { DRAGON } from "./dragon";
import { ELECTRIC } from "./electric";
import { FAIRY } from "./fairy";
import { FIGHTING } from "./fighting";
import { FIRE } from "./fire";
import { FLYING } from "./flying";
import { GHOST } from "./ghost";
import { GRASS } from "./grass";
import { EARTH } from "./ground";
import { ICE } from "./ice";
import { NORMAL } from "./normal";
import { EXERCISES, PLOYS } from "./ploys";
import { POISON } from "./poison";
import { PSYCHIC } from "./psychic";
import { ROCK } from "./rock";
import type { Play, Repertoire } from "./staging";
import { STEEL } from "./steel";
import { WATER } from "./water";

// prettier-ignore
const ATTACKS: Repertoire = {
  bug: BUG, dark: DARK, dragon: DRAGON, electric: ELECTRIC, fairy: FAIRY, fighting: FIGHTING,
  fire: FIRE, flying: FLYING, ghost: GHOST, grass: GRASS, ground: EARTH, ice: ICE,
  normal: NORMAL, poison: POISON, psychic: PSYCHIC, rock: ROCK, steel: STEEL, water: WATER,
};

/**
 * The moves that have a play of their own. A move is famous when it is
 * - one of the three attacks of its type that are used most in simulated runs,
 * - one of the two strongest attacks of its type that eight species or more learn by level,
 * - known from the start by three or more of the first starters,
 * - an attack that only legends learn by level, a true legendary one among them,
 * - learnt by level by seventy species or more, or
 * - one of thirteen classics that every player looks forward to, from Flamethrower to Protect.
 */
export const FAMOUS: ReadonlyMap<string, Famous> = new Map([
  ...staged(ATTACKS, "other"),
  ...staged(PLOYS, "other"),
  ...staged(EXERCISES, "self"),
]);

type Famous = readonly [Element, Figure];

function staged(plays: Repertoire, aim: "other" | "self"): [string, Famous][] {
  const toFigure =
    (play: Play): Figure =>
    (cast) => {
      const s = new Score(aim);
      s.sided = aim === "other";
      play(s, { ...cast, isFamous: true });
      return s;
    };
  return ELEMENT_NAMES.flatMap((element) =>
    Object.entries(plays[element] ?? {}).map(([move, play]): [string, Famous] => [move, [element, toFigure(play)]]),
  );
}
