import {
  applyGainMultiplier,
  partyConstellationGainMultiplier,
  playerPartyRootSpecies,
} from "../constellations/party-gains";
import { globalScene } from "../core/global-scene";
import { t } from "../core/text/i18n";
import { modifierClasses } from "../items/modifier";
import { settlePtSoudacheInventory } from "../save/pt/shop";
import { askSaveCritterUsage } from "./retreat";

const BONUS_PER_COIN = 0.2;
const NO_RETREAT_BONUS = 0.5;
const PENALTY_MS = 2000;

/** A won PT run pays out what it has earned; a lost one forfeits it. */
export async function settlePtRun(isVictory: boolean): Promise<void> {
  const { gameData, ui, ptSoudacheEarned: earned } = globalScene;
  settlePtSoudacheInventory(gameData, globalScene.getPlayerParty(), isVictory);
  if (isVictory) {
    proceedWithVictory(earned, await askSaveCritterUsage(earned));
  } else if (earned > 0) {
    const forfeit = (): void => void (globalScene.ptSoudacheEarned = 0);
    ui.showText(t("partyUiHandler:ptSoudacheDeathPenalty"), null, forfeit, PENALTY_MS);
  }
}

function proceedWithVictory(earned: number, areUsesSaved: boolean): void {
  const { gameData } = globalScene;
  if (areUsesSaved) {
    globalScene.ptSoudachePendingSave = null;
  }
  if (earned > 0) {
    const coins = globalScene.findModifier((item) => modifierClasses.is(item, "MoneyMultiplierModifier"));
    let total = earned + Math.floor(earned * BONUS_PER_COIN * (coins?.getStackCount() ?? 0));
    total += globalScene.ptSoudacheNoRetreatMode ? Math.floor(total * NO_RETREAT_BONUS) : 0;
    globalScene.ptSoudacheEarned = total;
    const bonus = partyConstellationGainMultiplier("ptSettle", playerPartyRootSpecies(), gameData.ptSoudacheData);
    gameData.addPt(applyGainMultiplier(total, bonus));
    void gameData.saveSystem();
  }
  globalScene.ptSoudachePassiveEnabled = false;
}
