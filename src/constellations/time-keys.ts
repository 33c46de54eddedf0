import { globalScene } from "../core/global-scene";

// What may happen once a wave, round or action stores one of these, and waits until it differs. All are -1 without a battle.

const PER_WAVE = 10_000;

export function currentWave(): number {
  return globalScene.currentBattle?.waveIndex ?? -1;
}

/** Counted from 1 in every wave. */
export function currentTurn(): number {
  return globalScene.currentBattle?.turn ?? -1;
}

export function currentRoundKey(): number {
  const battle = globalScene.currentBattle;
  return battle ? battle.waveIndex * PER_WAVE + battle.turn : -1;
}

/** Outside squad battles a whole turn counts as one action. */
export function currentActionKey(): number {
  const battle = globalScene.currentBattle;
  return battle && globalScene.gameMode.isQorva
    ? battle.waveIndex * PER_WAVE + battle.qorvaActionCounter
    : currentRoundKey();
}
