import type { CritterType } from "../../core/enums/creature";
import { type RevelationRarity, RevelationSlot, type RevelationSpecialSet } from "../../core/enums/eryou";
import { wholeWithin } from "../../core/records/stored-values";
import { REVELATION_SET_SLOTS, type RevelationCard, type RevelationSubStat, rulesOfRarity } from "./card";
import { REVELATION_SPACE_KINDS, type RevelationSpaceKind } from "./sets";
import { REVELATION_STAT_KEYS, type RevelationStatKey, revelationStatValue, TIER_COUNT } from "./stats";

/** Uniform in [0, 1). Cards never follow a run's seed. */
export type Random = () => number;

// oxfmt-ignore
export const REVELATION_MAIN_POOLS: Record<RevelationSlot, readonly RevelationStatKey[]> = {
  sun:   ["hpFlat"],
  moon:  ["atkPct", "spatkPct", "defPct", "spdefPct", "dmgBonus"],
  star:  ["critRate", "critDmg", "defFlat", "spdefFlat", "hpPct"],
  sky:   ["spdFlat", "atkFlat", "spatkFlat", "hpFlat", "hpPct", "penetration"],
  space: ["atkPct", "spatkPct", "defPct", "spdefPct", "hpPct", "dmgBonus", "critRate", "critDmg",
          "atkFlat", "spatkFlat", "defFlat", "spdefFlat", "hpFlat", "spdFlat"],
};

/** On a new card the best tier is the rarest. */
const FIRST_TIER_WEIGHTS = [12, 22, 22, 22, 22];

export function rollRevelationCard(
  slot: RevelationSlot,
  rarity: RevelationRarity,
  uid: number,
  attr: CritterType,
  random: Random = Math.random,
): RevelationCard {
  return { ...rollRevelationBody(slot, rarity, uid, random), level: 1, attr };
}

export function createSpecialRevelationCard(
  set: RevelationSpecialSet,
  slot: RevelationSlot,
  rarity: RevelationRarity,
  uid: number,
  random: Random = Math.random,
): RevelationCard {
  const isSpace = slot === RevelationSlot.SPACE;
  if (isSpace) {
    console.error("[ERYOU] createSpecialRevelationCard 收到 SPACE 部位，已回落到日位（特殊套系卡不能是宙卡）");
  }
  return { ...rollRevelationBody(isSpace ? RevelationSlot.SUN : slot, rarity, uid, random), level: 1, set };
}

/** For any slot that a set has. */
export function rollSpecialRevelationCard(
  set: RevelationSpecialSet,
  rarity: RevelationRarity,
  uid: number,
  random: Random = Math.random,
): RevelationCard {
  return createSpecialRevelationCard(set, pickOne(REVELATION_SET_SLOTS, random)!, rarity, uid, random);
}

export function rollSpaceRevelationCard(
  kind: RevelationSpaceKind,
  rarity: RevelationRarity,
  uid: number,
  random: Random = Math.random,
): RevelationCard {
  const main = pickOne(REVELATION_MAIN_POOLS.space, random)!;
  return { uid, slot: RevelationSlot.SPACE, rarity, level: 1, main, subs: [], kind };
}

export function rollRevelationSpaceKind(random: Random = Math.random): RevelationSpaceKind {
  return pickOne(REVELATION_SPACE_KINDS, random)!;
}

export function rollRevelationBody(
  slot: RevelationSlot,
  rarity: RevelationRarity,
  uid: number,
  random: Random = Math.random,
): Omit<RevelationCard, "level"> {
  const main = pickOne(REVELATION_MAIN_POOLS[slot] ?? REVELATION_MAIN_POOLS.sun, random)!;
  return { uid, slot, rarity, main, subs: rollInitialSubs(rarity, main, random) };
}

export function rollInitialSubs(
  rarity: RevelationRarity,
  main: RevelationStatKey,
  random: Random = Math.random,
): RevelationSubStat[] {
  const count = rollRevelationBaseSubCount(rarity, random);
  const subs: RevelationSubStat[] = [];
  while (subs.length < count) {
    const k = pickFreeKey(main, subs, random);
    const v = rollRevelationSubInitial(k, random);
    subs.push({ k, v, v0: v });
  }
  return subs;
}

export function rollRevelationBaseSubCount(rarity: RevelationRarity, random: Random = Math.random): number {
  const { firstSubs } = rulesOfRarity(rarity);
  const weights = firstSubs.map(([, weight]) => weight);
  return firstSubs[pickTier(weights, random)]![0];
}

export function rollRevelationSubInitial(key: RevelationStatKey, random: Random = Math.random): number {
  return revelationStatValue(key, pickTier(FIRST_TIER_WEIGHTS, random));
}

/** What an upgrade opens or adds: here all tiers are equally likely. */
export function rollRevelationSubValue(key: RevelationStatKey, random: Random = Math.random): number {
  return revelationStatValue(key, pickIndex(TIER_COUNT, random));
}

/** One that the card doesn't have yet. */
export function pickFreeKey(main: RevelationStatKey, subs: RevelationSubStat[], random: Random): RevelationStatKey {
  const free = REVELATION_STAT_KEYS.filter((key) => key !== main && !subs.some(({ k }) => k === key));
  return pickOne(free, random)!;
}

export function pickIndex(count: number, random: Random = Math.random): number {
  return wholeWithin(random() * count, 0, count - 1);
}

export function pickOne<T>(list: readonly T[], random: Random = Math.random): T | undefined {
  return list[pickIndex(list.length, random)];
}

/** An index by weight; any when nothing has a weight. */
export function pickTier(weights: readonly number[], random: Random = Math.random): number {
  const shares = weights.map((weight) => Math.max(weight, 0));
  const total = shares.reduce((sum, share) => sum + share, 0);
  if (total <= 0) {
    return pickIndex(weights.length, random);
  }
  let rest = random() * total;
  const index = shares.findIndex((share) => (rest -= share) < 0);
  return index === -1 ? shares.length - 1 : index;
}
