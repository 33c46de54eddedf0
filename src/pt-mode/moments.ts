import { addHooks } from "../battle/moments";
import { handOutItems } from "../battle/phases/wave/wave-enemies";
import { globalScene } from "../core/global-scene";
import { phases } from "../core/phase";
import { getLevelTotalExp } from "../core/rules/growth";
import { t } from "../core/text/i18n";
import type { EnemyCritter } from "../field/enemy-critter";
import { getEnemyTalentManager } from "../talents/sides";
import { closePtRun } from "./phases/closing";
import { isTalentShopWave, showTalentShop } from "./phases/talent-shop";
import { getDynamicBalanceManager, getTrainerScaling, setDynamicBalance } from "./balance";
import { applyPtMultiplier, rewardWithPt } from "./gains";
import { getGuardianSpecialMove } from "./guardian-moves";
import * as guardians from "./guardian-wave";
import { getGuardianBossConfig } from "./guardians";
import { isRetreatPoint } from "./retreat";
import { commitPendingPtSoudacheStartState, getStartRefusal } from "./start";
import { givePtStartingItems } from "./starting-items";

// What the PT mode changes about a run and its waves.

addHooks("pt", {
  startRefusal: getStartRefusal,
  runBegins: commitPendingPtSoudacheStartState,
  partyFormed: ({ party }) => {
    givePtStartingItems(party);
    followMode();
  },
  runRestored: followMode,
  offerInstead: () => (isTalentShopWave() ? showTalentShop : undefined),
  rewardTaken: ({ type }) => rewardWithPt(type.tier),
  ptGain: (_, amount) => applyPtMultiplier(amount),
  rewardsQueued: ({ wave }) => {
    if (isRetreatPoint(wave)) {
      globalScene.pushPhase(phases.create("PtSoudacheRetreatPhase"));
    }
  },
  runClosing: ({ isVictory, isNewClear }) =>
    globalScene.gameMode.isPtSoudache ? closePtRun(isVictory, isNewClear) : undefined,
});

// Guardians
addHooks("pt", {
  guardian: ({ wave }) => (globalScene.gameMode.isPtTalentMode ? getGuardianBossConfig(wave) : undefined),
  waveBegun: () => getEnemyTalentManager().reset(),
  enemyInstead: ({ level }) => guardians.makeGuardian(level),
  enemyPlaced: ({ enemy, isLoaded }) => {
    if (isLoaded) {
      guardians.restoreGuardian(enemy);
    }
  },
  enemiesEquipped: guardians.equipGuardian,
  refusesCapture: () => (globalScene.currentBattle!.guardianBoss ? t("battle:noSnareballStrong") : undefined),
  enemyHabit: ({ enemy }) => getGuardianSpecialMove(enemy) ?? undefined,
  rewardsQueued: guardians.payForGuardian,
  wipedOut: guardians.surviveGuardian,
});

// The trainers after the last wave of other modes
addHooks("pt", {
  isTrainerWave: ({ wave }) => getDynamicBalanceManager().isTrainerWave(wave),
  trainedEnemyMade: ({ enemy }) => raiseLevel(enemy, getTrainerScaling()?.levelBonus ?? 0),
  enemiesEquipped: () => {
    const count = getTrainerScaling()?.itemCount ?? 0;
    if (count > 0) {
      handOutItems(count);
    }
  },
});

function followMode(): void {
  setDynamicBalance(!!globalScene.gameMode.hasDynamicBalance);
}

function raiseLevel(enemy: EnemyCritter, levels: number): void {
  if (levels > 0) {
    enemy.level += levels;
    enemy.exp = getLevelTotalExp(enemy.level, enemy.species.growthRate);
    enemy.levelExp = 0;
    enemy.calculateStats();
    enemy.hp = enemy.getMaxHp();
  }
}
