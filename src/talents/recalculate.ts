import type { Critter } from "../field/critter";

/** Keeps the share of HP, rounded down; nobody faints of it, and nobody gets up. */
export function recalcStatsPreservingHp(critter: Critter): void {
  const { hp } = critter;
  const oldMaxHp = critter.getMaxHp();
  critter.calculateStats();
  const maxHp = critter.getMaxHp();
  // Multiplied first: 1 / 49 * 49 is less than 1.
  const share = oldMaxHp > 0 ? Math.floor((maxHp * hp) / oldMaxHp) : maxHp;
  critter.hp = hp > 0 ? Math.max(Math.min(share, maxHp), 1) : 0;
  void critter.updateInfo();
}
