import type { PlayerCritter } from "../../field/player-critter";
import type { GameData } from "../game-data";

// The shops, quests and points of the PT economy, which are not open yet: nothing is offered, earned or spent.

export function getBeijingBusinessDayString(now = Date.now()): string {
  // The day turns at 4 in the morning of UTC+8.
  return new Date(now + 4 * 60 * 60 * 1000).toISOString().slice(0, 10);
}

export function ensurePtShopUpToDate(_gameData: GameData, _skipSave?: boolean): void {}

export function ensureDailyQuestsUpToDate(_gameData: GameData): void {}

export function awardPtForMilestone(_gameData: GameData, _waveIndex: number): number {
  return 0;
}

export function onBattleWonUpdateDaily(_gameData: GameData, _waveIndex: number): number {
  return 0;
}

export function addPtRewardsForRun(_gameData: GameData, _isVictory: boolean): number {
  return 0;
}

export function settlePtSoudacheInventory(_gameData: GameData, _party: PlayerCritter[], _isSuccess: boolean): void {}

export function carryOutAwakeningStones(_gameData: GameData, _isSuccess: boolean): void {}
