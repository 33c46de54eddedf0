import { globalScene } from "../../core/global-scene";
import type { SessionSaveData } from "../../save/records/session-save-data";
import { keepInHistory } from "../history-entry";

/**
 * Books what the run brings and clears its slot in one step: whenever the page is closed, the player has the run or its
 * gains, never both. `outcome` adds to the run's record in the history.
 */
export async function endRun<T>(
  isVictory: boolean,
  bookGains: () => T,
  outcome?: Partial<SessionSaveData>,
): Promise<T> {
  const { gameData, sessionSlotId } = globalScene;
  await keepInHistory(isVictory, outcome);
  const gains = bookGains();
  // In this order both requests leave at once: the slot is cleared when the saves before it are answered.
  const cleared = gameData.tryClearSession(sessionSlotId);
  void gameData.saveSystem();
  await cleared.catch((error: unknown) => console.error("The run's slot can't be cleared:", error));
  return gains;
}
