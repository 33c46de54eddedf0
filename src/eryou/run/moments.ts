import { addHooks } from "../../battle/moments";
import { BattleType } from "../../core/enums/battle";
import { GameModes } from "../../core/enums/run";
import { globalScene } from "../../core/global-scene";
import { refineEryouEnemyMove } from "../ai/refine";
import { applyEryouAbyssBuffs, restoreEryouAbyssSummonBuffs } from "../battle/abyss-effects";
import { applyEryouDungeonPanelBuffs } from "../battle/enemy-stats";
import { loadEryou } from "../load";
import { isRunRewarded } from "../save/session";
import { prepareEryouSkins } from "../skins/textures";
import { getEryouEnemyLevels, getEryouEnemySpecies } from "./enemies";

// How an Eryou run begins and ends, and whom its waves bring.

addHooks("eryou", {
  modeEntered: async ({ mode }) => {
    if (mode === GameModes.ERYOU) {
      await loadEryou();
      prepareEryouSkins();
    }
  },
  isOverAlready: isSettled,
  enemyLevels: ({ wave }) => getEryouEnemyLevels(wave),
  enemySpecies: ({ wave, slot }) => getEryouEnemySpecies(wave, slot),
  enemyPlaced: ({ enemy, slot, isLoaded }) => {
    if (isLoaded) {
      restoreEryouAbyssSummonBuffs(enemy);
    } else {
      applyEryouAbyssBuffs(enemy, slot);
      applyEryouDungeonPanelBuffs(enemy);
    }
  },
  enemyChoice: ({ enemy }, choice) => (globalScene.gameMode.isEryou && refineEryouEnemyMove(enemy, choice)) || choice,
});

/** The page was closed over its rewards. */
function isSettled(): boolean {
  const { gameMode, currentBattle, gameData, eryouSession } = globalScene;
  return (
    !!gameMode.isEryou &&
    (currentBattle!.battleType === BattleType.CLEAR || isRunRewarded(gameData.getEryouData(), eryouSession))
  );
}
