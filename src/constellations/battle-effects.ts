import type { CritterType, Stat } from "../core/enums/creature";
import type { SpeciesId } from "../core/enums/species-id";
import type { Critter } from "../field/critter";
import type { CritterMove } from "../field/critter-move";
import type { Move } from "../moves/move";

// What constellations and the series of the squad battles do in a fight. Nobody can light or gather any yet, so every
// answer is the neutral one.

// Constellations
export function applyConstellationBaseStats(_baseStats: number[], _root: SpeciesId, _data: unknown): void {}
export function constellationTypeMultiplier(_moveType: CritterType, _root: SpeciesId, _data: unknown): number {
  return 1;
}

// Stats
export function dianXinSpatkMultiplier(_critter: Critter): number {
  return 1;
}
export function nianLiStatMultiplier(_critter: Critter, _stat: Stat): number {
  return 1;
}
export function nianLiEchoStatMultiplier(_critter: Critter, _stat: Stat): number {
  return 1;
}
export function lingAtkMultiplier(_critter: Critter, _stat: Stat): number {
  return 1;
}
export function sweetShieldAtkMultiplier(_critter: Critter, _stat: Stat): number {
  return 1;
}
/** Points, not a factor. */
export function sweetShieldDefBonus(_critter: Critter): number {
  return 0;
}
export function sorenneSongStatMultiplier(_critter: Critter, _stat: Stat): number {
  return 1;
}
export function sorenneDanceStatMultiplier(_critter: Critter, _stat: Stat): number {
  return 1;
}
export function sorenneMelodyDefMultiplier(_critter: Critter): number {
  return 1;
}
export function olkaDefenseMultiplier(_critter: Critter, _stat: Stat): number {
  return 1;
}

// Power and damage
export function callingCardSpreadPowerMultiplier(_attacker: Critter, _move: Move): number {
  return 1;
}
export function recordChiXinMoveContext(_attacker: Critter, _move: Move): void {}
export function recordDianXinMoveContext(_attacker: Critter, _move: Move): void {}
export function chiXinFirePowerMultiplier(_attacker: Critter): number {
  return 1;
}
export function chiXinTargetedMoveMultiplier(
  _attacker: Critter,
  _target: Critter,
  _move: Move,
  _isWeak: boolean,
): number {
  return 1;
}
export function seaGuardFinaleDamageMultiplier(_attacker: Critter): number {
  return 1;
}
export function dianXinIncomingMultiplier(_attacker: Critter, _target: Critter, _moveType: CritterType): number {
  return 1;
}
export function nianLiDamageMultiplier(_attacker: Critter, _move: Move): number {
  return 1;
}
export function lingNextStrikeMultiplier(_attacker: Critter, _move: Move): number {
  return 1;
}
export function olkaImplantedEffectiveness(_defender: Critter, _attackType: CritterType, multiplier: number): number {
  return multiplier;
}
/** Added to an effectiveness above 1. */
export function olkaWeaknessDamageBonus(_target: Critter): number {
  return 0;
}
export function onOlkaSuperEffectiveHit(_attacker: Critter): void {}

// Critical hits
export function callingCardAlwaysCrit(_attacker: Critter): boolean {
  return false;
}
export function chiXinAlwaysCrit(_attacker: Critter, _move: Move): boolean {
  return false;
}
export function olkaCritChanceBonus(_attacker: Critter): number {
  return 0;
}
export function olkaCritDamageBonus(_attacker: Critter, _target: Critter): number {
  return 0;
}
export function dianXinCritBonus(_attacker: Critter, _target: Critter, _moveType: CritterType): number {
  return 0;
}

// After a hit
export function applyCallingCardOnHit(_attacker: Critter, _target: Critter): { heal: number; changed: boolean } {
  return { heal: 0, changed: false };
}
export function applyChiXinOnHit(_attacker: Critter, _target: Critter): boolean {
  return false;
}
export function applyDianXinOnHit(_attacker: Critter, _target: Critter, _isLastHit: boolean): boolean {
  return false;
}
export function trySeaGuardLighting(_critter: Critter): void {}

// Taking damage and being healed
/** Vulnerabilities and resistances together. */
export function getIncomingDamageMultiplier(_critter: Critter): number {
  return 1;
}
export function isCallingCardGuarded(_critter: Critter): boolean {
  return false;
}
export function isChiXinGuarded(_critter: Critter): boolean {
  return false;
}
export function tryCallingCardEndure(_critter: Critter): boolean {
  return false;
}
export function tryNianLiEndure(_critter: Critter): boolean {
  return false;
}
export function tryChiXinEndure(_critter: Critter): boolean {
  return false;
}
export function applyHealerOverflowShield(_critter: Critter, _overflow: number): number {
  return 0;
}
export function syncHealerChantFromStacks(_critter: Critter): void {}

// The course of a turn
export function applySeaGuardOpening(): void {}
export function onNianLiTurnStart(): void {}
export function onSorenneWaveStart(): void {}
export function onLingTurnStart(): void {}
export function onSweetShieldTurnStart(): void {}
export function refreshJiemingShare(): void {}
export function tickQorvaEffectsByTurn(_critter: Critter): void {}
export function settleQorvaRoundEffects(): void {}
export function trySeaGuardChase(_user: Critter, _movePower: number): void {}
export function tickJiemingCooldownsByAllyAction(): void {}

// Using a move
export function isDianXinNetRunning(): boolean {
  return false;
}
export function tryDianXinNetRelease(_user: Critter, _slot: CritterMove, _target: Critter | undefined): boolean {
  return false;
}
/** An echo waits until the use that set it off is over: the two would share their count of strikes. */
export function startPendingDianXinEcho(_user: Critter): void {}
export function isDianXinEchoRunning(): boolean {
  return false;
}
/** Hurts an electrified enemy that acts. */
export function tryDianXinPunish(_user: Critter): boolean {
  return false;
}
/** A healer's attack heals instead. */
export function shouldHealerBlockDamage(_user: Critter, _move: Move): boolean {
  return false;
}
export function applyHealerDamageMoveInterception(_user: Critter, _move: Move, _targets: Critter[]): void {}
export function applyNianLiOnMoveUse(_user: Critter, _move: Move, _targets: Critter[], _isVirtual: boolean): void {}
export function applyHealerOnMoveUse(_user: Critter, _move: Move, _targets: Critter[]): void {}
export function applyLingOnMoveUse(_user: Critter, _move: Move, _targets: Critter[]): void {}
export function applySweetShieldOnMoveUse(_user: Critter, _move: Move, _targets: Critter[]): void {}
/** 2 during an extra turn bought with calling cards. */
export function callingCardStatStageMultiplier(): number {
  return 1;
}
