import { RevelationRarity, RevelationSlot } from "../../core/enums/eryou";
import { t } from "../../core/text/i18n";
import { done, type EryouActionResult, refused } from "../result";
import type { EryouData } from "../save/eryou-data";
import { isSpaceRevelationCard, REVELATION_SET_SLOTS, type RevelationCard } from "./card";
import { equippedRevelationUids } from "./equip";
import { byLevelAndAge, isRevelationFodder } from "./fodder";
import { revelationSetKeyName, revelationSlotName } from "./names";
import { createSpecialRevelationCard, type Random, rollRevelationCard } from "./rolls";
import type { RevelationSetKey } from "./sets";
import { consumeRevelationCards, nextRevelationUid, storeRevelationCard } from "./warehouse";

const { GOLD } = RevelationRarity;

/** So many gold cards make one of a chosen slot and set. */
export const REVELATION_SYNTHESIS_COST = 5;

export interface RevelationSynthesisOption {
  slot: RevelationSlot;
  rarity: RevelationRarity;
  available: number;
  cost: number;
  ready: boolean;
}

export interface RevelationSynthesisPlan {
  /** Their uids. */
  consumed: number[];
  created: RevelationCard;
}

export function synthesizeRevelation(
  data: EryouData,
  slot: RevelationSlot,
  setKey: RevelationSetKey,
): EryouActionResult {
  if (slot === RevelationSlot.SPACE) {
    return refused(t("eryou/revelations:synthesis.space"));
  }
  const cost = REVELATION_SYNTHESIS_COST;
  const worn = equippedRevelationUids(data);
  const plan = planRevelationSynthesis([slot, setKey], data.revelationCards, worn, nextRevelationUid(data));
  if (!plan) {
    return refused(t("eryou/revelations:synthesis.short", { cost }));
  }
  consumeRevelationCards(data, plan.consumed);
  storeRevelationCard(data, plan.created);
  const words = { cost, slot: revelationSlotName(slot), set: revelationSetKeyName(setKey) };
  return done(t("eryou/revelations:synthesis.done", words));
}

export function revelationSynthesisPool(cards: readonly RevelationCard[], worn: ReadonlySet<number>): RevelationCard[] {
  return cards.filter((card) => !isSpaceRevelationCard(card) && card.rarity === GOLD && isRevelationFodder(card, worn));
}

export function revelationSynthesisOptions(
  cards: readonly RevelationCard[],
  worn: ReadonlySet<number>,
): RevelationSynthesisOption[] {
  const available = revelationSynthesisPool(cards, worn).length;
  const cost = REVELATION_SYNTHESIS_COST;
  return REVELATION_SET_SLOTS.map((slot) => ({ slot, rarity: GOLD, available, cost, ready: available >= cost }));
}

export function planRevelationSynthesis(
  [slot, setKey]: readonly [RevelationSlot, RevelationSetKey],
  cards: readonly RevelationCard[],
  worn: ReadonlySet<number>,
  uid: number,
  random: Random = Math.random,
): RevelationSynthesisPlan | null {
  const pool = revelationSynthesisPool(cards, worn).sort(byLevelAndAge);
  if (slot === RevelationSlot.SPACE || pool.length < REVELATION_SYNTHESIS_COST) {
    return null;
  }
  const created =
    typeof setKey === "string"
      ? createSpecialRevelationCard(setKey, slot, GOLD, uid, random)
      : rollRevelationCard(slot, GOLD, uid, setKey, random);
  return { consumed: pool.slice(0, REVELATION_SYNTHESIS_COST).map((card) => card.uid), created };
}
