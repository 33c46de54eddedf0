import { tell } from "../../battle/moments";
import { whole } from "../../core/records/value-kinds";
import type { Critter } from "../critter";
import { stayState } from "../system-state";

const MAX_SHIELD = 9_000_000;

/** Points that stand in front of the HP, whoever gave them. */
const jieming = stayState("jieming", { shield: 0 }, { shield: whole(0, MAX_SHIELD) });

export const getJiemingShield = (critter: Critter): number => jieming(critter).shield;

export function setJiemingShield(critter: Critter, value: number): void {
  if (!Number.isFinite(value)) {
    return;
  }
  const before = critter.getJiemingShield();
  const after = Math.min(Math.max(Math.floor(value), 0), MAX_SHIELD);
  if (after !== before) {
    jieming(critter).shield = after;
  }
  if (after > before) {
    tell("shieldGained", { critter });
  }
}

export function getJiemingShieldRatio(critter: Critter): number {
  const maxHp = critter.getMaxHp();
  return maxHp <= 0 ? 0 : Math.min(critter.getJiemingShield() / maxHp, 1);
}
