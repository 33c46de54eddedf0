import { globalScene } from "../core/global-scene";
import { getDynamicBalanceManager } from "./pt/balance";

const LAST_LISTED_FLOOR = 200;

/** Whether the player of a PT run may leave after this wave with what has been earned. */
export function isRetreatPoint(waveIndex: number): boolean {
  const { gameMode, ptSoudacheNoRetreatMode, ptSoudacheRetreatFloors } = globalScene;
  if (!gameMode.isPtSoudache || ptSoudacheNoRetreatMode) {
    return false;
  }
  return (
    (waveIndex <= LAST_LISTED_FLOOR && ptSoudacheRetreatFloors.includes(waveIndex)) ||
    (gameMode.isPtTalentMode && getDynamicBalanceManager().isRetreatPoint(waveIndex))
  );
}

/** Offers to pay for the uses that a won run has taken from its party; answers whether it was paid. Not on sale yet. */
export async function askSaveCritterUsage(_earned: number): Promise<boolean> {
  return false;
}
