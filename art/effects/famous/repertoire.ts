import { Score } from "../score";
import { type Element, ELEMENT_NAMES } from "../sheet";
import type { Figure } from "../strokes";
import { EARTH } from "./earth";
import { FLAMES } from "./flames";
import { MINDS } from "./minds";
import { PLAIN } from "./plain";
import { EXERCISES, PLOYS } from "./ploys";
import type { Play, Plays } from "./staging";
import { WATERS } from "./waters";
import { WILDS } from "./wilds";

/**
 * The moves that have a play of their own. A move is famous when it is
 * - one of the three attacks of its type that are used most in simulated runs,
 * - one of the two strongest attacks of its type that eight species or more learn by level,
 * - known from the start by three or more of the first starters,
 * - an attack that only legends learn by level, a true legendary one among them, or
 * - a status move that seventy species or more learn by level.
 */
export const FAMOUS: ReadonlyMap<string, Famous> = new Map([
  ...[PLAIN, FLAMES, WATERS, WILDS, EARTH, MINDS, PLOYS].flatMap((plays) => staged(plays, "other")),
  ...staged(EXERCISES, "self"),
]);

type Famous = readonly [Element, Figure];

function staged(plays: Plays, aim: "other" | "self"): [string, Famous][] {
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
