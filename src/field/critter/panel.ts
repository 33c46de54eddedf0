import type { Critter } from "../critter";
import type { EnemyCritter } from "../enemy-critter";
import type { PlayerCritter } from "../player-critter";

/** What a creature asks of the info panel beside it. The panels themselves are still to come. */
export interface BattleInfo extends Phaser.GameObjects.Container {
  updateInfo(critter: Critter, instant?: boolean): Promise<void>;
  updateBossSegments(critter: EnemyCritter): void;
  updateEffectiveness(text?: string): void;
  toggleStats(visible: boolean): void;
  toggleFlyout(visible: boolean): void;
}

export function initPlayerBattleInfo(_critter: PlayerCritter): void {}
export function initEnemyBattleInfo(_critter: EnemyCritter): void {}
export function showInfo(_critter: Critter): void {}
export function hideInfo(_critter: Critter): Promise<void> {
  return Promise.resolve();
}
export function getBattleInfoSlideOffsetX(critter: Critter): number {
  return critter.isPlayer() ? 150 : -150;
}
export function updateInfo(_critter: Critter, _instant: boolean): Promise<void> {
  return Promise.resolve();
}
export function setBattleInfoVisible(_critter: Critter, _visible: boolean): void {}
export function destroyBattleUI(_critter: Critter): void {}
