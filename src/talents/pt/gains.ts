import {
  applyGainMultiplier,
  partyConstellationGainMultiplier,
  playerPartyRootSpecies,
} from "../../constellations/party-gains";
import { globalScene } from "../../core/global-scene";

/** Every gain of a PT run passes through here: the party's constellations may add to it. */
export function applyPtMultiplier(amount: number): number {
  const { gameMode, gameData } = globalScene;
  if (!gameMode.isPtSoudache) {
    return amount;
  }
  const bonus = partyConstellationGainMultiplier("pt", playerPartyRootSpecies(), gameData.ptSoudacheData);
  return applyGainMultiplier(amount, bonus);
}
