import { RevelationDimension, type RevelationRarity, type RevelationSlot } from "../../core/enums/eryou";
import { REVELATION_RARITIES, REVELATION_SLOTS, type RevelationCard, revelationCardSetKey } from "./card";
import { REVELATION_MAIN_POOLS } from "./rolls";
import { REVELATION_SET_KEYS, type RevelationSetKey } from "./sets";
import type { RevelationStatKey } from "./stats";

/** A card must have one of the values of each dimension. An empty dimension accepts every card. */
export interface RevelationFilter {
  slots: Set<RevelationSlot>;
  rarities: Set<RevelationRarity>;
  sets: Set<RevelationSetKey>;
  mains: Set<RevelationStatKey>;
}

/** What the player can tick. Penetration is not among the main stats. */
export const REVELATION_FILTER_OPTIONS = {
  [RevelationDimension.SLOT]: REVELATION_SLOTS,
  [RevelationDimension.RARITY]: REVELATION_RARITIES,
  [RevelationDimension.SET]: REVELATION_SET_KEYS,
  [RevelationDimension.MAIN]: REVELATION_MAIN_POOLS.space,
};

const sharedFilter = emptyRevelationFilter();

/** What is chosen in one screen holds in the others, until the page is closed. */
export const getSharedRevelationFilter = (): RevelationFilter => sharedFilter;

export function emptyRevelationFilter(): RevelationFilter {
  return { slots: new Set(), rarities: new Set(), sets: new Set(), mains: new Set() };
}

export function revelationFilterCount({ slots, rarities, sets, mains }: RevelationFilter): number {
  return slots.size + rarities.size + sets.size + mains.size;
}

export function applyRevelationFilter(cards: readonly RevelationCard[], filter: RevelationFilter): RevelationCard[] {
  return cards.filter(
    (card) =>
      accepts(filter.slots, card.slot) &&
      accepts(filter.rarities, card.rarity) &&
      accepts(filter.mains, card.main) &&
      revelationCardMatchesSets(card, filter.sets),
  );
}

export function revelationCardMatchesSets(card: RevelationCard, sets: ReadonlySet<RevelationSetKey>): boolean {
  return accepts(sets, revelationCardSetKey(card));
}

const accepts = (chosen: ReadonlySet<unknown>, value: unknown): boolean => chosen.size === 0 || chosen.has(value);
