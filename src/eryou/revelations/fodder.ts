import { RevelationRarity } from "../../core/enums/eryou";
import { wholeWithin } from "../../core/records/stored-values";
import { HIGHEST_CARD_LEVEL, type RevelationCard, rulesOfRarity } from "./card";

/** Every so many levels, a level needs one point more. */
const LEVELS_PER_POINT = 5;

export interface RevelationFodderPlan {
  /** In the order in which they were taken. */
  cards: RevelationCard[];
  value: number;
  needed: number;
  enough: boolean;
  overflow: number;
}

/** Whether upgrades and synthesis may consume it. */
export const isRevelationFodder = (card: RevelationCard, worn: ReadonlySet<number>): boolean =>
  !card.locked && !worn.has(card.uid);

export const revelationFodderValue = (card: RevelationCard): number => rulesOfRarity(card.rarity).fodderValue;

/** The points that it takes to leave the level. */
export function revelationFodderCostPerLevel(level: number): number {
  return Math.ceil(wholeWithin(level, 1, HIGHEST_CARD_LEVEL) / LEVELS_PER_POINT);
}

export function defaultRevelationFodderAllowed(): Set<RevelationRarity> {
  return new Set([RevelationRarity.WHITE, RevelationRarity.BLUE]);
}

/** The cheapest cards go first. Without `allowed`, any rarity may. */
export function planRevelationFodder(
  cards: readonly RevelationCard[],
  worn: ReadonlySet<number>,
  targetUid: number,
  points: number,
  allowed?: ReadonlySet<RevelationRarity>,
): RevelationFodderPlan {
  const needed = Math.max(points, 0);
  const candidates = fodderFor(cards, worn, targetUid, allowed).sort(
    (a, b) => revelationFodderValue(a) - revelationFodderValue(b) || byLevelAndAge(a, b),
  );
  const taken: RevelationCard[] = [];
  let value = 0;
  for (const card of candidates) {
    if (value < needed) {
      taken.push(card);
      value += revelationFodderValue(card);
    }
  }
  return { cards: taken, value, needed, enough: value >= needed, overflow: Math.max(value - needed, 0) };
}

export function availableFodderValue(
  cards: readonly RevelationCard[],
  worn: ReadonlySet<number>,
  targetUid: number,
  allowed?: ReadonlySet<RevelationRarity>,
): number {
  return fodderFor(cards, worn, targetUid, allowed).reduce((sum, card) => sum + revelationFodderValue(card), 0);
}

export const byLevelAndAge = (a: RevelationCard, b: RevelationCard): number => a.level - b.level || a.uid - b.uid;

function fodderFor(
  cards: readonly RevelationCard[],
  worn: ReadonlySet<number>,
  targetUid: number,
  allowed: ReadonlySet<RevelationRarity> | undefined,
): RevelationCard[] {
  return cards.filter(
    (card) => card.uid !== targetUid && isRevelationFodder(card, worn) && (allowed?.has(card.rarity) ?? true),
  );
}
