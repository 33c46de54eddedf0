import type { CritterSpecies } from "../data/species/critter-species";
import type { EnemyCritter } from "../field/enemy-critter";

// The enemies of Eryou runs, which nobody can start yet.

export function getEryouEnemyLevels(_waveIndex: number): number[] | null {
  return null;
}

export function getEryouEnemySpecies(_waveIndex: number, _enemySlot?: number): CritterSpecies | null {
  return null;
}

export function applyEryouAbyssBuffs(_enemy: EnemyCritter, _slot: number): void {}

export function applyEryouDungeonPanelBuffs(_enemy: EnemyCritter): void {}

export function restoreEryouAbyssSummonBuffs(_enemy: EnemyCritter): void {}
