import { TalentEffectType, TalentId, TalentTag } from "../../core/enums/talent";
import type { TalentDefinition, TalentStatKey } from "../definition";

export type TalentResourceKind = "exp" | "gold" | "pt";

export interface TalentBoostEntry<Key = TalentStatKey | TalentResourceKind> {
  type: Key;
  multiplier: number;
}

/** All that a side has taken, as one factor for each stat and resource. */
export interface TalentBoostSummary {
  statBoosts: Map<TalentStatKey, number>;
  resourceBoosts: Map<TalentResourceKind, number>;
  specialMechanics: string[];
}

/** In the order of `Stat`. */
export const STAT_KEYS: TalentStatKey[] = ["hp", "atk", "def", "spatk", "spdef", "spd"];
const RESOURCE_KINDS: TalentResourceKind[] = ["exp", "gold", "pt"];

export function calculateStatBoosts(talent: TalentDefinition, stacks: number): TalentBoostEntry<TalentStatKey>[] {
  return talent.effectType === TalentEffectType.STAT_BOOST ? readBoosts(talent, stacks, STAT_KEYS) : [];
}

export function calculateResourceBoosts(
  talent: TalentDefinition,
  stacks: number,
): TalentBoostEntry<TalentResourceKind>[] {
  return talent.effectType === TalentEffectType.RESOURCE_BOOST ? readBoosts(talent, stacks, RESOURCE_KINDS) : [];
}

function readBoosts<Key>({ effectValue }: TalentDefinition, stacks: number, keys: Key[]): TalentBoostEntry<Key>[] {
  return Object.entries(effectValue)
    .map(([key, percent]) => ({ type: key as Key, multiplier: 1 + (Number(percent) * stacks) / 100 }))
    .filter(({ type }) => keys.includes(type));
}

/** Stacks of one talent add up; different talents multiply. */
export function summarizeBoosts(
  acquired: ReadonlyMap<string, { stacks: number }>,
  lookup: (id: string) => TalentDefinition | undefined,
): TalentBoostSummary {
  const statBoosts = new Map(STAT_KEYS.map((key) => [key, 1]));
  const resourceBoosts = new Map(RESOURCE_KINDS.map((kind) => [kind, 1]));
  const specialMechanics: string[] = [];
  for (const [id, { stacks }] of acquired) {
    const talent = lookup(id);
    if (!talent) {
      console.warn(`[TalentEffects] Talent definition not found: ${id}`);
      continue;
    }
    const isTurned = acquired.has(TalentId.FOUJI_TAILAI) && talent.tags.includes(TalentTag.DEBUFF);
    for (const { type, multiplier } of calculateStatBoosts(talent, stacks)) {
      statBoosts.set(type, statBoosts.get(type)! * (isTurned ? turnToGood(multiplier) : multiplier));
    }
    for (const { type, multiplier } of calculateResourceBoosts(talent, stacks)) {
      resourceBoosts.set(type, resourceBoosts.get(type)! * multiplier);
    }
    if (talent.effectType === TalentEffectType.SPECIAL_MECHANIC) {
      specialMechanics.push(id);
    }
  }
  return { statBoosts, resourceBoosts, specialMechanics };
}

/** A gain counts twice, a loss as a gain. */
function turnToGood(multiplier: number): number {
  const change = multiplier - 1;
  return 1 + (change > 0 ? 2 * change : -change);
}

export function getStatBoostMultiplier({ statBoosts }: TalentBoostSummary, key: TalentStatKey): number {
  return statBoosts.get(key) ?? 1;
}
