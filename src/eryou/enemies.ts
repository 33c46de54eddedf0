import type { EnemyCritter } from "../field/enemy-critter";

export function applyEryouAbyssBuffs(_enemy: EnemyCritter, _slot: number): void {}

export function applyEryouDungeonPanelBuffs(_enemy: EnemyCritter): void {}

export function restoreEryouAbyssSummonBuffs(_enemy: EnemyCritter): void {}
