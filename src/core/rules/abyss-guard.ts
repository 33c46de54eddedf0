import type { Critter } from "../../field/critter";

/** The most that an enemy with the guard loses to damage that goes by its maximum HP. */
const ERYOU_ABYSS_PERCENT_GUARD_RATIO = 0.02;

export function hasEryouAbyssPercentGuard(critter: Critter): boolean {
  const buffs: { kind: string }[] | undefined = critter.customCritterData?.eryouAbyssBuffs;
  return Array.isArray(buffs) && buffs.some((buff) => buff?.kind === "percentGuard");
}

/** Whatever takes a share of the maximum HP (status, traps, weather) passes its damage through here. */
export function capEryouAbyssPercentDamage(critter: Critter, damage: number): number {
  if (damage <= 0 || !hasEryouAbyssPercentGuard(critter)) {
    return damage;
  }
  return Math.min(damage, Math.max(1, Math.floor(critter.getMaxHp() * ERYOU_ABYSS_PERCENT_GUARD_RATIO)));
}
