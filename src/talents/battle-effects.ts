import type { CritterType, StatusEffect } from "../core/enums/creature";
import type { MoveCategory } from "../core/enums/move";
import type { Critter } from "../field/critter";
import type { Move } from "../moves/move";

// What talents do in a fight. None acts yet, so every answer is the neutral one.

/** Whether the creature has a talent of its species at work. */
export function hasActiveTalentForCritter(_critter: Critter, _talent: string): boolean {
  return false;
}

/** Whether what the creature holds gives it a talent of its kind. */
export function hasTalentReleaseTalent(_critter: Critter, _talent: string): boolean {
  return false;
}

/** Whether the creature's species has a talent that an item can awaken. */
export function canCritterActivateTalentRelease(_critter: Critter): boolean {
  return false;
}

/** How far an awakened talent has come, for those that grow. */
export function getTalentReleaseDisplayStackCount(_critter: Critter): number | null {
  return null;
}

export function isTongxingSyncedStatus(_critter: Critter): boolean {
  return false;
}

/** What the creature's talents are doing at the moment, for the display. */
export function getBattleTalentRuntimeLines(_critter: Critter): string[] {
  return [];
}

export function startWaveOfTalents(_waveIndex: number): void {}

// Attacking
export const getXingxiangIndex = (critter: Critter): number => critter.customCritterData.xingxiangIndex;
export const getXingxiangName = (_index: number): string => "";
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

// In love
/** Whoever is infatuated never gets to move. */
export function hasZicanTalent(): boolean {
  return false;
}
export function onInfatuatedImmobilize(_critter: Critter): void {}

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

// The course of a turn
export function applyDengjijiaohuanWaveStart(_critter: Critter): void {}
export function applyThornFieldDamage(): void {}
export function applySleepTurnEndRecovery(_critter: Critter): void {}
export function applyBadDreamsTalentDamage(_critter: Critter): void {}
/** Asleep, and acting all the same. */
export function canSleepActFreely(_critter: Critter): boolean {
  return false;
}
export function syncPlayerStatusToEnemies(_critter: Critter, _effect: StatusEffect, _turnsRemaining?: number): void {}
export function applyMenghuoMenghuoPostMoveCost(_user: Critter): void {}
export function applyBloodlustHeal(_critter: Critter): void {}

// Eras: each notes what was done in a turn
export function handleIceAgeTalentEffect(_user: Critter, _move: Move): void {}
export function handleStoneAgeTalentEffect(_user: Critter, _move: Move): void {}
export function handleIndustrialAgeTalentEffect(_user: Critter, _move: Move): void {}
export function handleInfoAgeTalentEffect(_user: Critter, _move: Move): void {}
export function handleTotemAgeTalentEffect(_user: Critter, _move: Move): void {}
export function handleXingxiangTalentEffect(_user: Critter, _move: Move): void {}
export function resetIceAgeTurnData(): void {}
export function resetStoneAgeTurnData(): void {}
export function resetIndustrialAgeTurnData(): void {}
export function resetInfoAgeTurnData(): void {}
export function resetTotemAgeTurnData(): void {}

export function resetUndyingBodyFlags(_party: Critter[]): void {}
