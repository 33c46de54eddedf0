import { systems } from "../../battle/moments";
import type { Critter } from "../critter";

const MAX_SHIELD = 9_000_000;

export function setJiemingShield(critter: Critter, value: number): void {
  if (!Number.isFinite(value)) {
    return;
  }
  const before = critter.jiemingShield;
  critter.jiemingShield = Math.min(Math.max(Math.floor(value), 0), MAX_SHIELD);
  if (critter.jiemingShield > before) {
    systems.tell("shieldGained", { critter });
  }
}

export function getJiemingShieldRatio(critter: Critter): number {
  const maxHp = critter.getMaxHp();
  return maxHp <= 0 ? 0 : Math.min(critter.jiemingShield / maxHp, 1);
}
