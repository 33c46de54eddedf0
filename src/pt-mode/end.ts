import { raiseGain } from "../constellations/party-gains";
import { globalScene } from "../core/global-scene";
import { countItems, settlePtSoudacheInventory } from "../pt/settlement";
import { endRun } from "../run/settlement/run-end";
import { keepSavedUses } from "./usage-save";

const BONUS_PER_COIN = 0.2;
const NO_RETREAT_BONUS = 0.5;

/** `pay` is what the player has of it. The saved uses stay from here on. */
export async function endPtRun(outcome: "won" | "retreated" | "lost", pay: number): Promise<void> {
  const { gameData } = globalScene;
  const isSuccess = outcome !== "lost";
  const bookGains = (): void => {
    keepSavedUses();
    gameData.addPt(pay);
    settlePtSoudacheInventory(gameData, globalScene.getPlayerParty(), isSuccess);
  };
  await endRun(isSuccess, bookGains, {
    ptSoudacheEarned: pay,
    ...(outcome === "retreated" && { ptSoudacheRetreated: true }),
  });
}

/** What the run's earnings come to, with all that adds to them. */
export function getPayout(earned: number): number {
  const total = earned + Math.floor(earned * BONUS_PER_COIN * countItems("AMULET_COIN"));
  const oath = globalScene.ptSoudacheNoRetreatMode ? Math.floor(total * NO_RETREAT_BONUS) : 0;
  return raiseGain("ptSettle", total + oath);
}
