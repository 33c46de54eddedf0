import { globalScene } from "../../core/global-scene";
import type { LastingGain } from "../../save/records/system-save-data";

// A run is saved when a wave begins, the player's progress at any time. So a wave can be loaded and won again whose gains
// the progress has already. It notes them, and both are saved in one piece.

/** Answers whether the gain is due: a wave brings it no more often than it does when played once. */
export function claimGain(gain: LastingGain): boolean {
  const { gameData, gameMode, sessionSlotId } = globalScene;
  // That of a daily run is a new one whenever it is loaded.
  const seed = gameMode.isDaily ? "" : globalScene.seed;
  const { waveIndex, lastingGains } = globalScene.currentBattle!;
  let paid = gameData.paidWaves[sessionSlotId];
  if (paid?.seed !== seed || paid.waveIndex !== waveIndex) {
    paid = gameData.paidWaves[sessionSlotId] = { seed, waveIndex, gains: {} };
  }
  const count = (lastingGains[gain] = (lastingGains[gain] ?? 0) + 1);
  const isDue = count > (paid.gains[gain] ?? 0);
  if (isDue) {
    paid.gains[gain] = count;
  }
  return isDue;
}

/** A new wave takes the slot. It may be of the same seed and number, as the daily run can be begun again. */
export function forgetPaidWave(): void {
  delete globalScene.gameData.paidWaves[globalScene.sessionSlotId];
}
