import { wholeWithin } from "../../core/records/stored-values";
import { t } from "../../core/text/i18n";
import { savedState } from "../../field/system-state";
import { abyssConfigAt, abyssWavePlanAt } from "./floors";
import { abyssRoll } from "./weekly-draws";

/** The week's draws count in this order. */
export const ABYSS_BUFF_KINDS = ["attack", "defense", "evasion", "crit", "percentGuard"] as const;
export type AbyssBuffKind = (typeof ABYSS_BUFF_KINDS)[number];

/** What an enemy of the deep floors brings along. */
export interface AbyssBuff {
  kind: AbyssBuffKind;
  /** From 0 to 3. */
  tier: number;
}

/** Of an enemy. */
export const abyss = savedState("eryouAbyss", { buffs: [] as readonly AbyssBuff[] });

const byTier =
  (...factors: number[]) =>
  (tier: number): number =>
    factors[wholeWithin(tier, 0, factors.length - 1)]!;

export const abyssAttackBuffMultiplier = byTier(1.2, 1.3, 1.4, 1.7);
/** The last tier trades some of the defences for HP. */
export const abyssDefenseBuffDefMultiplier = byTier(2, 3, 4, 3);
export const abyssDefenseBuffHpMultiplier = byTier(2, 3, 4, 5.3);

export const abyssBuffLabel = (kind: AbyssBuffKind): string => t(`eryou/runs:buffs.${kind}`);

/** How far apart the keys of two slots' draws lie. */
const DRAWS_PER_SLOT = 8;

/** In a planned wave no kind comes twice. In any other they may, and stack, but the guard is not among them. */
export function rollAbyssBuffs(floor: number, wave: number, slot: number): AbyssBuff[] {
  const config = abyssConfigAt(floor);
  if (!config) {
    return [];
  }
  const plan = abyssWavePlanAt(config, wave);
  const kinds: AbyssBuffKind[] = [];
  if (plan?.requirePercentGuard) {
    kinds.push("percentGuard");
  }
  if (plan?.requireOneDefense && slot === 0) {
    kinds.push("defense");
  }
  while (kinds.length < (plan?.buffCounts[slot] ?? config.buffCount)) {
    const open = ABYSS_BUFF_KINDS.filter((kind) => (plan ? !kinds.includes(kind) : kind !== "percentGuard"));
    kinds.push(open[abyssRoll([floor, wave, "buff", slot * DRAWS_PER_SLOT + kinds.length], 0, open.length - 1)]!);
  }
  return kinds.map((kind) => ({ kind, tier: config.buffTier }));
}
