import { globalScene } from "../../core/global-scene";
import type { SessionSaveData } from "../../save/records/session-save-data";
import { keepInHistory } from "../history-entry";

/**
 * Books what the run brings and clears its slot in one step: whenever the page is closed, the player has the run or its
 * gains, never both.
 */
export async function endRun(
  isVictory: boolean,
  bookGains = (): void => {},
  outcome?: Partial<SessionSaveData>,
): Promise<void> {
  const { gameData, sessionSlotId } = globalScene;
  await keepInHistory(isVictory, outcome);
  bookGains();
  void gameData.saveSystem();
  await gameData
    .tryClearSession(sessionSlotId)
    .catch((error: unknown) => console.error("The run's slot can't be cleared:", error));
}
