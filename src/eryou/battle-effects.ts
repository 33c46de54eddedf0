import type { CritterType } from "../core/enums/creature";
import type { Critter } from "../field/critter";
import type { Move } from "../moves/move";

// What cards, dungeons and the abyss of Eryou runs do in a fight. Nobody can start such a run yet, so every answer is
// the neutral one.

/** The last two steps of the stat calculation; they leave the HP alone. */
export function reapplyEryouEnemyPanelBuffs(_critter: Critter, _hpRatio?: number): void {}
export function applyEryouRevelationPanelBuffs(_critter: Critter, _hpRatio?: number): void {}

export function getEryouCritRate(_attacker: Critter): number {
  return 0;
}
export function getEryouCritDamage(_attacker: Critter): number {
  return 1.5;
}
export function getEryouDamageBonus(_attacker: Critter): number {
  return 0;
}
export function getEryouSetMoveDmg(_attacker: Critter, _moveType: CritterType): number {
  return 0;
}
export function getEryouTeamSetEffect(): { dmgTakenCut: number; dmgDealt: number; shieldRatio: number } {
  return { dmgTakenCut: 0, dmgDealt: 0, shieldRatio: 0 };
}
/** After the attacker's penetration. */
export function effectiveDefense(defense: number, _attacker: Critter): number {
  return defense;
}

export function getEryouAbyssCritStageBonus(_critter: Critter): number {
  return 0;
}
export function getEryouAbyssEnemyDamageMultiplier(_attacker: Critter): number {
  return 1;
}
export function getEryouAbyssMechanismMultiplier(_attacker: Critter, _move: Move): number {
  return 1;
}
export function isEryouAbyssShortControlTarget(_critter: Critter): boolean {
  return false;
}
export function clampEryouAbyssSleepTurns(_critter: Critter): void {}

// Entering
export function grantEryouAegisShield(): void {}
