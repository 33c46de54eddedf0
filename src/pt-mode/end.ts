import { raiseGain } from "../constellations/party-gains";
import { globalScene } from "../core/global-scene";
import { countItems, settlePtSoudacheInventory } from "../pt/settlement";
import { keepInHistory } from "../run/history-entry";
import { keepSavedUses } from "./usage-save";

const BONUS_PER_COIN = 0.2;
const NO_RETREAT_BONUS = 0.5;

/**
 * Settles the run and clears its slot in one step: whenever the page is closed, the player has the run or what it has
 * brought, never both. `total` is the pay before the constellations add to it. The saved uses stay from here on.
 */
export async function endPtRun(outcome: "won" | "retreated" | "lost", total: number): Promise<void> {
  const { gameData, sessionSlotId } = globalScene;
  const isSuccess = outcome !== "lost";
  await keepInHistory(isSuccess, {
    ptSoudacheEarned: total,
    ...(outcome === "retreated" && { ptSoudacheRetreated: true }),
  });
  keepSavedUses();
  if (total > 0) {
    gameData.addPt(raiseGain("ptSettle", total));
  }
  // It saves the progress, and so comes last.
  settlePtSoudacheInventory(gameData, globalScene.getPlayerParty(), isSuccess);
  await gameData
    .tryClearSession(sessionSlotId)
    .catch((error: unknown) => console.error("The run's slot can't be cleared:", error));
}

export const withCoinBonus = (earned: number): number =>
  earned + Math.floor(earned * BONUS_PER_COIN * countItems("AMULET_COIN"));

/** What the run's earnings come to, before the constellations add to them. */
export function getPayout(earned: number): number {
  const total = withCoinBonus(earned);
  return total + (globalScene.ptSoudacheNoRetreatMode ? Math.floor(total * NO_RETREAT_BONUS) : 0);
}
