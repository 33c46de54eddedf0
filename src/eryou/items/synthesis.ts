import type { ModifierTier } from "../../core/enums/item";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { countOf } from "../../core/records/stored-values";
import { t } from "../../core/text/i18n";
import { done, type EryouActionResult, refused } from "../result";
import { pickOne } from "../revelations/rolls";
import {
  eryouHeldItemPoolForTierLevel,
  type EryouHeldTierKey,
  eryouHeldTierKeyOf,
  eryouHeldTierKeys,
  eryouHeldTierLabel,
  isEryouHeldItemExcluded,
} from "../rewards/held-pools";
import type { EryouData } from "../save/eryou-data";
import { tierOfFormChangeItem } from "./form-items";
import { byItemLabel, heldItemAvailable, heldItemLabel, iconFrameOf, resolveEryouHeldItem } from "./held-items";
import { eryouHeldItemBaseIdOf, formChangeItemFromEryouId } from "./ids";

// Five held items that nobody carries make a random one, of about the tier of the best among them.

export const HELD_SYNTHESIS_SIZE = 5;

/** What each step that a material lies below the best takes off both the upgrade's and the same tier's chance. */
export const MIXING_PENALTY = 0.15;

export const UPGRADE_CHANCES: Record<EryouHeldTierKey, number> = { common: 0.5, super: 0.35, ultra: 0.15, master: 0 };

/** Held-item ids, and empty places. */
export type SynthesisBox = readonly (string | null)[];

export interface SynthesisEntry {
  id: string;
  label: string;
  iconFrame?: string;
  level: EryouHeldTierKey | null;
  /** Those of the stock that nobody carries. */
  available: number;
  stock: number;
}

export interface SynthesisPlan {
  materials: string[];
  missing: number;
  /** The highest tier among the materials. */
  targetLevel: EryouHeldTierKey | null;
  upgradeLevel: EryouHeldTierKey | null;
  /** It has whatever chance the other two leave. */
  fallbackLevel: EryouHeldTierKey | null;
  upgradeChance: number;
  sameLevelChance: number;
  ready: boolean;
  /** Why it is not ready. */
  reason: string;
}

export interface SynthesisResult extends EryouActionResult {
  produced?: { id: string; label: string; level: EryouHeldTierKey };
}

const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/heldSynthesis:${key}`, values);

const rankOf = (level: EryouHeldTierKey | null): number => (level ? eryouHeldTierKeys.indexOf(level) : -1);

export function synthesizeHeldItems(data: EryouData, box: SynthesisBox): SynthesisResult {
  const plan = planSynthesis(box);
  const { materials } = plan;
  const refusal = plan.reason || shortageOf(data, materials);
  if (refusal) {
    return refused(refusal);
  }
  const [outcome, level] = drawOutcome(plan);
  const tier = eryouHeldTierLabel(level);
  const product = pickOne(eryouHeldItemPoolForTierLevel(level));
  if (!product) {
    return refused(say("emptyPool", { tier }));
  }
  for (const id of materials) {
    data.heldItems[id] = stockOf(data, id) - 1;
    if (data.heldItems[id] === 0) {
      delete data.heldItems[id];
    }
  }
  data.heldItems[product.id] = stockOf(data, product.id) + 1;
  const message = say(`done.${outcome}`, { n: materials.length, item: product.name, tier });
  return { ...done(message), produced: { id: product.id, label: product.name, level } };
}

function shortageOf(data: EryouData, materials: string[]): string {
  const needOf = (id: string): number => materials.filter((other) => other === id).length;
  const id = materials.find((material) => heldItemAvailable(data, material) < needOf(material));
  return id ? say("short", { label: heldItemLabel(id), have: heldItemAvailable(data, id), need: needOf(id) }) : "";
}

function drawOutcome(plan: SynthesisPlan): [outcome: "up" | "same" | "down", level: EryouHeldTierKey] {
  const draw = Math.random();
  if (plan.upgradeLevel && draw < plan.upgradeChance) {
    return ["up", plan.upgradeLevel];
  }
  const isSame = draw < plan.upgradeChance + plan.sameLevelChance;
  return isSame || !plan.fallbackLevel ? ["same", plan.targetLevel!] : ["down", plan.fallbackLevel];
}

export function planSynthesis(box: SynthesisBox): SynthesisPlan {
  const materials = filledMaterials(box);
  const missing = Math.max(HELD_SYNTHESIS_SIZE - materials.length, 0);
  const ranks = materials.map((id) => rankOf(heldItemLevelOf(id)));
  if (ranks.length === 0 || ranks.includes(-1)) {
    const reason = say(ranks.length === 0 ? "reason.empty" : "reason.unknownTier", { size: HELD_SYNTHESIS_SIZE });
    const levels = { targetLevel: null, upgradeLevel: null, fallbackLevel: null };
    return { materials, missing, ...levels, upgradeChance: 0, sameLevelChance: 0, ready: false, reason };
  }
  const top = Math.max(...ranks);
  const targetLevel = eryouHeldTierKeys[top]!;
  const fallbackLevel = eryouHeldTierKeys[top - 1] ?? null;
  const penalty = MIXING_PENALTY * ranks.reduce((steps, rank) => steps + top - rank, 0);
  const upgradeChance = Math.max(UPGRADE_CHANCES[targetLevel] - penalty, 0);
  const sameLevelChance = Math.max(1 - UPGRADE_CHANCES[targetLevel] - penalty, 0);
  let reason = "";
  if (missing > 0) {
    reason = say("reason.missing", { missing });
  } else if (upgradeChance + sameLevelChance <= 0) {
    reason = say("reason.tooMixed", { tier: eryouHeldTierLabel(fallbackLevel ?? targetLevel) });
  }
  const levels = { targetLevel, upgradeLevel: eryouHeldTierKeys[top + 1] ?? null, fallbackLevel };
  return { materials, missing, ...levels, upgradeChance, sameLevelChance, ready: !reason, reason };
}

export const filledMaterials = (box: SynthesisBox): string[] => box.filter((id) => id !== null);

export const chancePercent = (chance: number): number => Math.round(Math.min(Math.max(chance, 0), 1) * 100);

export const stockOf = (data: EryouData, id: string): number => countOf(data.heldItems[id]);

/** All that is in stock, the highest tier first. */
export function synthesisEntries(data: EryouData): SynthesisEntry[] {
  return Object.keys(data.heldItems)
    .filter((id) => stockOf(data, id) > 0)
    .map((id) => ({
      id,
      label: heldItemLabel(id),
      iconFrame: iconFrameOf(id),
      level: heldItemLevelOf(id),
      available: Math.max(heldItemAvailable(data, id), 0),
      stock: stockOf(data, id),
    }))
    .sort((a, b) => rankOf(b.level) - rankOf(a.level) || byItemLabel(a, b));
}

/** By base id. */
let knownLevels: Map<string, EryouHeldTierKey> | undefined;

export function heldItemLevelOf(id: string): EryouHeldTierKey | null {
  knownLevels ??= indexPools();
  const baseId = eryouHeldItemBaseIdOf(id);
  const level = knownLevels.get(baseId) ?? (isEryouHeldItemExcluded(baseId) ? null : inferLevel(id));
  if (level) {
    knownLevels.set(baseId, level);
  }
  return level;
}

/** An item of several pools counts in the lowest. */
function indexPools(): Map<string, EryouHeldTierKey> {
  const levels = new Map<string, EryouHeldTierKey>();
  for (const key of eryouHeldTierKeys.toReversed()) {
    const pool = guarded("[ERYOU] 持有物池读取失败:", () => eryouHeldItemPoolForTierLevel(key), []);
    pool.forEach(({ id }) => levels.set(eryouHeldItemBaseIdOf(id), key));
  }
  return levels;
}

/** Some items stand in no pool: those that do nothing here, and a family while the party suits none of its members. */
function inferLevel(id: string): EryouHeldTierKey | null {
  const formItem = formChangeItemFromEryouId(id);
  const findTier = (): ModifierTier | undefined =>
    formItem === null
      ? resolveEryouHeldItem(id, globalScene.getPlayerParty())?.getOrInferTier()
      : tierOfFormChangeItem(formItem);
  const tier = guarded("[ERYOU] 持有物球级读取失败:", findTier, undefined);
  return tier === undefined ? null : eryouHeldTierKeyOf(tier);
}
