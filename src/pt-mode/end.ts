import { raiseGain } from "../constellations/party-gains";
import { globalScene } from "../core/global-scene";
import { countItems, settlePtSoudacheInventory } from "../pt/settlement";
import { endRun } from "../run/settlement/run-end";
import { keepSavedUses } from "./usage-save";

const BONUS_PER_COIN = 0.2;
const NO_RETREAT_BONUS = 0.5;

/** `total` is the run's result, before the constellations add to the pay. The saved uses stay from here on. */
export async function endPtRun(outcome: "won" | "retreated" | "lost", total: number): Promise<void> {
  const { gameData } = globalScene;
  const isSuccess = outcome !== "lost";
  const bookGains = (): void => {
    keepSavedUses();
    gameData.addPt(getPay(total));
    settlePtSoudacheInventory(gameData, globalScene.getPlayerParty(), isSuccess);
  };
  await endRun(isSuccess, bookGains, {
    ptSoudacheEarned: total,
    ...(outcome === "retreated" && { ptSoudacheRetreated: true }),
  });
}

/** What the run's earnings come to, before the constellations add to them. */
export function getPayout(earned: number): number {
  const total = earned + Math.floor(earned * BONUS_PER_COIN * countItems("AMULET_COIN"));
  return total + (globalScene.ptSoudacheNoRetreatMode ? Math.floor(total * NO_RETREAT_BONUS) : 0);
}

/** What the player has of such a result. */
export const getPay = (total: number): number => raiseGain("ptSettle", total);
