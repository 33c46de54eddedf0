import type { Critter } from "../field/critter";
import type { Move } from "../moves/move";

// What dungeons and the abyss of Eryou runs do in a fight. Nobody can start such a run yet, so every answer is
// the neutral one.

/** The last step but one of the stat calculation. */
export function reapplyEryouEnemyPanelBuffs(_critter: Critter, _hpRatio?: number): void {}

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
