import { addHooks } from "../../battle/moments";
import { BattleType } from "../../core/enums/battle";
import { GameModes } from "../../core/enums/run";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { refineEryouEnemyMove } from "../ai/refine";
import { applyEryouAbyssBuffs, restoreEryouAbyssSummonBuffs } from "../battle/abyss-effects";
import { applyEryouDungeonPanelBuffs } from "../battle/enemy-stats";
import { eryouFormItemModifierType } from "../items/form-items";
import { formChangeItemFromEryouId } from "../items/ids";
import { loadEryou } from "../load";
import { isRunRewarded, normalizeEryouSession } from "../save/session";
import { prepareEryouSkins } from "../skins/textures";
import { getEryouEnemyLevels, getEryouEnemySpecies } from "./enemies";

// How an Eryou run begins and ends, and whom its waves bring.

addHooks(
  "eryou",
  {
    modeEntered: async ({ mode }) => {
      if (mode === GameModes.ERYOU) {
        await loadEryou();
        prepareEryouSkins();
      }
    },
    runLoading: async ({ mode }) => mode.isEryou && loadEryou(),
    runRestored: ({ save }) => {
      if (globalScene.gameMode.isEryou) {
        globalScene.eryouSession = normalizeEryouSession(save.eryouSession);
      }
    },
    itemKind: ({ id }) => {
      const item = formChangeItemFromEryouId(id);
      return item === null ? undefined : eryouFormItemModifierType(item);
    },
    isOverAlready: isSettled,
    lastWaveWon: () => {
      if (globalScene.gameMode.isEryou) {
        globalScene.pushPhase(phases.create("EryouRewardPhase"));
      }
    },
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
  },
  { enemyChoice: "[二游战术AI] 决策失败，回退到默认选招" },
);

/** The page was closed over its rewards. */
function isSettled(): boolean {
  const { gameMode, currentBattle, gameData, eryouSession } = globalScene;
  const isOver =
    !!gameMode.isEryou &&
    (currentBattle!.battleType === BattleType.CLEAR || isRunRewarded(gameData.getEryouData(), eryouSession));
  if (isOver) {
    console.log("[ERYOU] 读档时这一波已经结算过（CLEAR），直接收尾回标题，不再进战斗");
  }
  return isOver;
}
