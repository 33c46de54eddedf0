import type { RevelationRarity } from "../../core/enums/eryou";
import { globalScene } from "../../core/global-scene";
import { numberOr, wholeWithin } from "../../core/records/stored-values";
import { t } from "../../core/text/i18n";
import { done, type EryouActionResult, refused } from "../result";
import { ownPt } from "../roster/costs";
import type { EryouData } from "../save/eryou-data";
import { levelText } from "../../core/text/labelled";
import {
  isSpaceRevelationCard,
  type RevelationCard,
  revelationMaxLevelOf,
  type RevelationSubStat,
  rulesOfRarity,
} from "./card";
import { equippedRevelationUids } from "./equip";
import { planRevelationFodder, revelationFodderCostPerLevel, type RevelationFodderPlan } from "./fodder";
import { revelationDisplayName, revelationRarityName, revelationSubLabel } from "./names";
import { pickFreeKey, pickOne, type Random, rollRevelationSubValue } from "./rolls";
import { roundSubValue } from "./stats";
import { consumeRevelationCards, findRevelationCard, replaceRevelationCard } from "./warehouse";

/** At these a card opens a sub-stat, or raises one when it has all it can hold. */
export const REVELATION_NODE_LEVELS = [5, 10, 15, 20, 25];

const ptToLeave = (level: number): number => Math.round(200 * (1 + 0.15 * level));

export interface RevelationUpgradeResult {
  card: RevelationCard;
  /** The last of each that happened. */
  outcome: { opened?: RevelationSubStat; upgraded?: RevelationSubStat };
}

/** Pays with PT and with cards of the allowed rarities. */
export function upgradeRevelationCardBy(
  data: EryouData,
  uid: number,
  levels: number,
  allowed?: ReadonlySet<RevelationRarity>,
): EryouActionResult {
  const card = findRevelationCard(data, uid);
  if (!card) {
    return refused(t("eryou/revelations:card.gone"));
  }
  const cap = revelationMaxLevelOf(card);
  if (card.level >= cap) {
    return refused(t("eryou/revelations:upgrade.atCap", { rarity: revelationRarityName(card.rarity), cap }));
  }
  const { pt, fodderValue } = revelationUpgradeCost(card, levels);
  if (pt <= 0) {
    return refused(t("eryou/revelations:upgrade.noLevels"));
  }
  const plan = planRevelationFodder(data.revelationCards, equippedRevelationUids(data), uid, fodderValue, allowed);
  if (ownPt() >= pt && !plan.enough) {
    return refused(t("eryou/revelations:upgrade.fodderShort", { need: fodderValue, have: plan.value }));
  }
  if (!globalScene.gameData.trySpendPt(pt)) {
    return refused(t("eryou/revelations:upgrade.ptShort", { pt, have: ownPt() }));
  }
  const result = upgradeRevelationCard(card, card.level + levels);
  const eaten = plan.cards.map((fodder) => fodder.uid);
  consumeRevelationCards(data, eaten);
  replaceRevelationCard(data, result.card);
  return done(describeUpgrade(card.level, result, plan, pt));
}

/** Of as many of the levels as fit under the cap. */
export function revelationUpgradeCost(card: RevelationCard, levels = 1): { pt: number; fodderValue: number } {
  const [from, to] = levelSpan(card, card.level + levels);
  const cost = { pt: 0, fodderValue: 0 };
  for (let level = from; level < to; level++) {
    cost.pt += ptToLeave(level);
    cost.fodderValue += revelationFodderCostPerLevel(level);
  }
  return cost;
}

/** Answers a new record; the given one stays as it is. */
export function upgradeRevelationCard(
  before: RevelationCard,
  targetLevel: number,
  random: Random = Math.random,
): RevelationUpgradeResult {
  const [from, to] = levelSpan(before, targetLevel);
  const card = { ...before, level: to, subs: before.subs.map((sub) => ({ ...sub })) };
  const outcome: RevelationUpgradeResult["outcome"] = {};
  const nodes = isSpaceRevelationCard(card) ? [] : REVELATION_NODE_LEVELS.filter((node) => node > from && node <= to);
  for (const _ of nodes) {
    if (hasRoomForSub(card)) {
      outcome.opened = openSub(card, random);
    } else {
      outcome.upgraded = raiseSub(card, random);
    }
  }
  return { card, outcome };
}

/** Takes no notice of space cards, whose nodes bring nothing. */
export function revelationNextNodePreview(card: RevelationCard): { level: number; kind: "open" | "upgrade" } | null {
  const level = REVELATION_NODE_LEVELS.find((node) => node > card.level && node <= revelationMaxLevelOf(card));
  return level === undefined ? null : { level, kind: hasRoomForSub(card) ? "open" : "upgrade" };
}

/** Another try at the nodes: free, but nothing that was spent comes back. */
export function resetRevelation(data: EryouData, uid: number): EryouActionResult {
  const card = findRevelationCard(data, uid);
  if (!card) {
    return refused(t("eryou/revelations:reset.gone"));
  }
  if (isSpaceRevelationCard(card)) {
    return refused(t("eryou/revelations:reset.space"));
  }
  const fresh = resetRevelationCard(card);
  replaceRevelationCard(data, fresh);
  const subs = fresh.subs.map(revelationSubLabel).join(t("eryou/revelations:reset.between"));
  return done(t("eryou/revelations:reset.done", { name: revelationDisplayName(fresh), n: fresh.subs.length, subs }));
}

/** Sub-stats that were opened on the way stay, at their first values. */
export function resetRevelationCard(card: RevelationCard): RevelationCard {
  const subs = card.subs.map(({ k, v, v0 }) => {
    const first = roundSubValue(k, numberOr(v0, v));
    return { k, v: first, v0: first };
  });
  return { ...card, level: 1, subs };
}

function levelSpan(card: RevelationCard, targetLevel: number): [from: number, to: number] {
  const cap = revelationMaxLevelOf(card);
  const from = wholeWithin(card.level, 1, cap);
  return [from, wholeWithin(Math.min(targetLevel, cap), from, cap)];
}

const hasRoomForSub = (card: RevelationCard): boolean => card.subs.length < rulesOfRarity(card.rarity).maxSubs;

function openSub({ main, subs }: RevelationCard, random: Random): RevelationSubStat {
  const k = pickFreeKey(main, subs, random);
  const v = rollRevelationSubValue(k, random);
  const sub = { k, v, v0: v };
  subs.push(sub);
  return sub;
}

function raiseSub({ subs }: RevelationCard, random: Random): RevelationSubStat {
  const sub = pickOne(subs, random)!;
  sub.v0 = numberOr(sub.v0, sub.v);
  sub.v = roundSubValue(sub.k, sub.v + rollRevelationSubValue(sub.k, random));
  return sub;
}

function describeUpgrade(
  oldLevel: number,
  { card, outcome: { opened, upgraded } }: RevelationUpgradeResult,
  { cards, value, overflow }: RevelationFodderPlan,
  pt: number,
): string {
  const sub = opened ?? upgraded;
  const parts = [
    `${levelText(oldLevel)} → ${levelText(card.level)}`,
    t("eryou/revelations:upgrade.fodder", { count: cards.length, value }),
    overflow > 0 && t("eryou/revelations:upgrade.overflow", { overflow }),
    `PT ${pt}`,
    sub && t(`eryou/revelations:upgrade.${opened ? "opened" : "raised"}`, { label: revelationSubLabel(sub) }),
  ];
  return t("eryou/revelations:upgrade.done", { parts: parts.filter(Boolean).join(" · ") });
}
