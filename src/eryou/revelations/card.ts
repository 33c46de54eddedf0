import type { CritterType } from "../../core/enums/creature";
import { RevelationRarity, RevelationSlot, type RevelationSpecialSet } from "../../core/enums/eryou";
import { wholeWithin } from "../../core/records/stored-values";
import type { RevelationSetKey, RevelationSpaceKind } from "./sets";
import { revelationMainBase, type RevelationStatKey, roundSubValue } from "./stats";

/** A piece of a line's equipment. It has exactly one of `attr`, `set` and `kind`. */
export interface RevelationCard {
  uid: number;
  slot: RevelationSlot;
  rarity: RevelationRarity;
  level: number;
  /** Its value follows from the level. */
  main: RevelationStatKey;
  /** No key twice, nor the main one. A space card has none. */
  subs: RevelationSubStat[];
  attr?: CritterType;
  set?: RevelationSpecialSet;
  /** Of a space card, which belongs to no set. */
  kind?: RevelationSpaceKind;
  locked?: boolean;
}

export interface RevelationSubStat {
  k: RevelationStatKey;
  v: number;
  /** The value it appeared with, to which a reset goes back. */
  v0: number;
}

const { WHITE, BLUE, PURPLE, GOLD } = RevelationRarity;

export const REVELATION_SLOTS: readonly RevelationSlot[] = Object.values(RevelationSlot);
export const REVELATION_SET_SLOTS = REVELATION_SLOTS.filter((slot) => slot !== RevelationSlot.SPACE);
export const REVELATION_RARITIES: readonly RevelationRarity[] = [WHITE, BLUE, PURPLE, GOLD];

interface RarityRules {
  maxLevel: number;
  maxSubs: number;
  /** The points it is worth to another card's upgrade. */
  fodderValue: number;
  firstSubs: [count: number, weight: number][];
}

// oxfmt-ignore
const RARITY_RULES: Record<RevelationRarity, RarityRules> = {
  [WHITE]:  { maxLevel: 10, maxSubs: 2, fodderValue: 1, firstSubs: [[2, 100]] },
  [BLUE]:   { maxLevel: 15, maxSubs: 3, fodderValue: 2, firstSubs: [[3, 100]] },
  [PURPLE]: { maxLevel: 20, maxSubs: 4, fodderValue: 4, firstSubs: [[3, 80], [4, 20]] },
  [GOLD]:   { maxLevel: 25, maxSubs: 4, fodderValue: 8, firstSubs: [[3, 60], [4, 40]] },
};

export const HIGHEST_CARD_LEVEL = RARITY_RULES[GOLD].maxLevel;

export const rulesOfRarity = (rarity: RevelationRarity): RarityRules => RARITY_RULES[rarity] ?? RARITY_RULES[WHITE];

export function revelationMaxLevelOf(of: RevelationCard | RevelationRarity): number {
  return rulesOfRarity(typeof of === "number" ? of : of.rarity).maxLevel;
}

export const isRevelationSlot = (value: unknown): value is RevelationSlot =>
  REVELATION_SLOTS.includes(value as RevelationSlot);

export const isSpaceRevelationCard = (card?: RevelationCard | null): boolean => card?.slot === RevelationSlot.SPACE;

export function revelationCardSetKey(card: RevelationCard): RevelationSetKey | undefined {
  return isSpaceRevelationCard(card) ? undefined : (card.set ?? card.attr);
}

/** One scale for all rarities, so that only gold reaches 1. Dividing first would round some values differently. */
export function revelationLevelRatio(level: number): number {
  return 0.15 + (0.85 * (wholeWithin(level, 1, HIGHEST_CARD_LEVEL) - 1)) / (HIGHEST_CARD_LEVEL - 1);
}

export function revelationMainStatValue({ main, level }: RevelationCard): number {
  return roundSubValue(main, revelationMainBase(main) * revelationLevelRatio(level));
}

export function revelationMainStatMax(card: RevelationCard): number {
  return revelationMainStatValue({ ...card, level: revelationMaxLevelOf(card) });
}
