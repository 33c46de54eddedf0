import type { CritterType } from "../core/enums/creature";
import type { MoveCategory } from "../core/enums/move";
import type { Critter } from "../field/critter";

// What talents do in a fight. None can be taken yet, so every answer is the neutral one.

export function getTalentManager(): { hasTalent(id: string): boolean } {
  return { hasTalent: () => false };
}

/** Whether what the creature holds gives it a talent of its kind. */
export function hasTalentReleaseTalent(_critter: Critter, _talent: string): boolean {
  return false;
}

export function getExpMultiplier(): number {
  return 1;
}

// Attacking
export function getXingxiangFirePowerMultiplier(_attacker: Critter, _category: MoveCategory): number {
  return 1;
}
export function getMenghuoMenghuoDamageMultiplier(_attacker: Critter, _moveType: CritterType): number {
  return 1;
}
export function getYijianQingyuanDamageMultiplier(_attacker: Critter, _target: Critter): number {
  return 1;
}
export function shouldDeathDoorCrit(_attacker: Critter): boolean {
  return false;
}
export function applyLifeDrain(_attacker: Critter, _damage: number): void {}
export function applyYijianQingyuanFirstAttackInfatuation(_attacker: Critter, _target: Critter): void {}

// Being hit
export function getSleepDamageReductionMultiplier(_target: Critter): number {
  return 1;
}
export function getXingxiangWaterDamageMultiplier(_target: Critter): number {
  return 1;
}
export function applyXingxiangEarthDamageFix(_critter: Critter, damage: number): number {
  return damage;
}
export function applyXingxiangWaterTrigger(_target: Critter, _attacker: Critter, _category: MoveCategory): void {}
export function applyThornArmorCounter(_target: Critter, _attacker: Critter, _damage: number): void {}

// At the end of one's strength
export function tryUndyingBodyProtection(_critter: Critter): boolean {
  return false;
}
export function tryBugYanProtection(_critter: Critter): boolean {
  return false;
}
export function applyMutualDestruction(_fainted: Critter, _lastAttacker: Critter): void {}
export function getDengjijiaohuanHealLimit(_critter: Critter, amount: number): number {
  return amount;
}
