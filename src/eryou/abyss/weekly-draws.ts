import { randIntRange } from "../random";
import { getEryouWeekKey } from "../save/week";
import { isWeeklyFixedAbyss } from "./floors";

// Every choice of a weekly floor has a key of its own and a generator of its own, so none depends on the draws before it.

type KeyParts = readonly (string | number)[];

/** One choice of a wave's line-up, with both ends included: the week's on the deep floors, else anybody's guess. */
export function abyssRoll(
  choice: readonly [floor: number, wave: number, purpose: string, index: number],
  min: number,
  max: number,
): number {
  return isWeeklyFixedAbyss(choice[0])
    ? weeklyRandomInt(abyssWeeklyParts(...choice), min, max)
    : randIntRange(min, max);
}

export function abyssWeeklyParts(floor: number, wave: number, purpose: string, index: number): KeyParts {
  return [getEryouWeekKey(), Math.trunc(floor), Math.trunc(wave), purpose, index];
}

export function weeklyRandomInt(parts: KeyParts, min: number, max: number): number {
  return max > min ? min + Math.floor(weeklyRandomFloat(parts) * (max - min + 1)) : min;
}

export const weeklyRandomFloat = (parts: KeyParts): number => mulberry32(hashString(weeklyKey(parts)))();

export const weeklyKey = (parts: KeyParts): string => parts.join("|");

/** FNV-1a over the text's code units. */
export function hashString(text: string): number {
  let hash = 2_166_136_261;
  for (let i = 0; i < text.length; i++) {
    hash = Math.imul(hash ^ text.charCodeAt(i), 16_777_619);
  }
  return hash >>> 0;
}

export function mulberry32(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}
