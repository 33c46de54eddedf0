import type { Critter } from "../../field/critter";
import { BattleSpec } from "../enums/battle";
import { globalScene } from "../global-scene";
import { t } from "./i18n";

/** A creature's name as messages have it: whoever is not the player's is called wild or a foe's. */
export function getCritterNameWithAffix(critter?: Critter | null): string {
  if (!critter) {
    return "Nullwisp";
  }
  const critterName = critter.getNameToRender();
  const spec = globalScene.currentBattle?.battleSpec ?? BattleSpec.DEFAULT;
  if (critter.isPlayer() || (spec !== BattleSpec.DEFAULT && spec !== BattleSpec.FINAL_BOSS)) {
    return critterName;
  }
  const isFoe = spec === BattleSpec.FINAL_BOSS || critter.hasTrainer();
  return t(isFoe ? "battle:foeCritterWithAffix" : "battle:wildCritterWithAffix", { critterName });
}
