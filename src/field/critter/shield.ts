import { guarded } from "../../core/guarded";
import type { Critter } from "../critter";

/** Tells the series of the squad battles about every point gained. */
export type ShieldGainHook = (critter: Critter, amount: number) => void;
/** Whether a shield outlasts its turns. */
export type ShieldPermanentProvider = (critter: Critter) => boolean;

const MAX_SHIELD = 9_000_000;

let gainHook: ShieldGainHook | undefined;
let permanentProvider: ShieldPermanentProvider | undefined;

export function setJiemingShield(critter: Critter, value: number): void {
  if (!Number.isFinite(value)) {
    return;
  }
  const before = critter.jiemingShield;
  critter.jiemingShield = Math.min(Math.max(Math.floor(value), 0), MAX_SHIELD);
  notifyShieldGained(critter, critter.jiemingShield - before);
}

export function getJiemingShieldRatio(critter: Critter): number {
  const maxHp = critter.getMaxHp();
  return maxHp <= 0 ? 0 : Math.min(critter.jiemingShield / maxHp, 1);
}

export function setShieldGainHook(hook: ShieldGainHook): void {
  gainHook = hook;
}

export function notifyShieldGained(critter: Critter, amount: number): void {
  if (critter && amount > 0) {
    guarded("[shield] 护盾获得钩子抛错（已忽略）:", () => gainHook?.(critter, amount), undefined);
  }
}

export function setShieldPermanentProvider(provider: ShieldPermanentProvider): void {
  permanentProvider = provider;
}

export function isShieldPermanentFor(critter: Critter | null | undefined): boolean {
  const isPermanent = (): boolean => !!critter && !!permanentProvider?.(critter);
  return guarded("[shield] 护盾永久化判定抛错（按「不永久」处理）:", isPermanent, false);
}
