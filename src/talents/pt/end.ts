import {
  applyGainMultiplier,
  partyConstellationGainMultiplier,
  playerPartyRootSpecies,
} from "../../constellations/party-gains";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { countItems, settlePtSoudacheInventory } from "../../save/pt/settlement";
import { askSaveUsage } from "./usage-save";

const BONUS_PER_COIN = 0.2;
const NO_RETREAT_BONUS = 0.5;
const PENALTY_MS = 2000;

/** A won PT run pays out what it has earned; a lost one forfeits it. */
export async function settlePtRun(isVictory: boolean): Promise<void> {
  const { gameData, ui, ptSoudacheEarned: earned } = globalScene;
  // Whoever left through the menu now could settle the same run again.
  globalScene.disableMenu = true;
  settlePtSoudacheInventory(gameData, globalScene.getPlayerParty(), isVictory);
  if (isVictory) {
    await askSaveUsage("victory");
    globalScene.ptSoudacheEarned = getPayout(earned);
    payOut(globalScene.ptSoudacheEarned);
    globalScene.ptSoudachePassiveEnabled = false;
  } else if (earned > 0) {
    const forfeit = (): void => void (globalScene.ptSoudacheEarned = 0);
    ui.showText(t("partyUiHandler:ptSoudacheDeathPenalty"), null, forfeit, PENALTY_MS);
  }
}

export const withCoinBonus = (earned: number): number =>
  earned + Math.floor(earned * BONUS_PER_COIN * countItems("AMULET_COIN"));

/** What the run's earnings come to, before the constellations add to them. */
export function getPayout(earned: number): number {
  const total = withCoinBonus(earned);
  return total + (globalScene.ptSoudacheNoRetreatMode ? Math.floor(total * NO_RETREAT_BONUS) : 0);
}

/** From here on the saved uses stay. */
export function payOut(total: number): void {
  const { gameData } = globalScene;
  globalScene.ptSoudachePendingSave = null;
  if (total > 0) {
    const bonus = partyConstellationGainMultiplier("ptSettle", playerPartyRootSpecies(), gameData.ptSoudacheData);
    gameData.addPt(applyGainMultiplier(total, bonus));
    void gameData.saveSystem();
  }
}
