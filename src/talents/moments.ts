import { addHooks } from "../battle/moments";
import { Stat } from "../core/enums/creature";
import { TalentId } from "../core/enums/talent";
import { globalScene } from "../core/global-scene";
import { guarded } from "../core/guarded";
import { scaleDamage } from "../core/numbers";
import type { Critter } from "../field/critter";
import { getCategory } from "../field/critter/damage";
import { getSuperBackpackManager } from "./backpack";
import { hasBoneMastery } from "./effects/clubs";
import * as combat from "./effects/combat";
import * as eras from "./effects/eras";
import * as kazbo from "./effects/kazbo";
import * as love from "./effects/love";
import * as money from "./effects/money";
import { describeHiddenTalent, hasActiveTalentForCritter } from "./effects/release";
import {
  getTalentReleaseDisplayStackCount,
  refreshTalentRuntimeHud,
  refreshTalentRuntimeHudAfterLoad,
} from "./effects/runtime-lines";
import * as signs from "./effects/star-signs";
import { getTalentStatMultipliers } from "./effects/stat-factors";
import {
  applyBadDreamsTalentDamage,
  applySleepTurnEndRecovery,
  canSleepActFreely,
  forgetTongxingSyncedStatus,
  getSleepDamageReductionMultiplier,
  isTongxingSyncedStatus,
  syncPlayerStatusToEnemies,
} from "./effects/status";
import { loadTalentBattleTexts } from "./effects/texts";
import { tryBugYanProtection } from "./effects/tirrel";
import { loadTalents } from "./initialize";
import { getTalentSystemData, restoreSuperBackpack, restoreTalents } from "./save-data";

// When talents act in a battle. At the same moment they do so in this order.

/** Of all enemies, only guardians have talents. */
const mayHaveTalents = (critter: Critter): boolean => critter.isPlayer() || !!globalScene.currentBattle?.guardianBoss;

addHooks("talents", {
  waveLoading: loadTalentBattleTexts,
  commandAwaited: ({ critter }) => refreshTalentRuntimeHud(critter),
  permanentStatFactors: ({ critter }, factors) => {
    const own = getTalentStatMultipliers(critter);
    return factors.map((factor, stat) => factor * own[stat]!);
  },
  startsQuickly: ({ critter }) => critter.isPlayer() && hasActiveTalentForCritter(critter, TalentId.FOUJI_TAILAI),
  mastersBones: ({ critter }) => hasBoneMastery(critter),
  hiddenTalent: ({ critter }) => describeHiddenTalent(critter),
  talentCount: ({ critter }) => getTalentReleaseDisplayStackCount(critter) ?? undefined,
});

// Saved runs
addHooks(
  "talents",
  {
    runStored: ({ save }) => {
      if (globalScene.gameMode.isPtSoudache) {
        save.talentSystemData = getTalentSystemData();
      }
    },
    runRestored: ({ save }) => save.talentSystemData && restoreTalents(save.talentSystemData),
    runRebuilt: async ({ save: { talentSystemData } }) => {
      const restore = (): void => restoreSuperBackpack(talentSystemData?.superBackpack);
      guarded("❌ 恢复超级背包数据失败:", restore, undefined);
      await (talentSystemData ? loadTalents() : loadTalentBattleTexts());
      refreshTalentRuntimeHudAfterLoad();
    },
  },
  { runStored: "❌ 保存天赋系统数据失败:", runRestored: "恢复天赋系统数据失败:" },
);

// Money
addHooks("talents", {
  moneyChanged: ({ before }) => money.followMoney(before),
  waveWon: ({ wave }) => money.applyMoneyTalentsAfterWave(wave),
  paidFactor: money.payForStrike,
  hitDealt: ({ user, damage }) => {
    if (user.isPlayer()) {
      money.applyTamblinPayDayGain(user, damage);
    }
  },
});

// Kazbo, which pays with HP before thorns count what is lost
addHooks("talents", {
  turnBeginning: ({ turn }) => {
    if (turn === 1) {
      globalScene.getField(true).forEach(kazbo.applyDengjijiaohuanWaveStart);
    }
  },
  moveOpened: ({ user }) => kazbo.applyMenghuoMenghuoPostMoveCost(user),
  hitDamage: ({ user, moveType }, damage) =>
    scaleDamage(damage, kazbo.getMenghuoMenghuoDamageMultiplier(user, moveType)),
  healing: ({ critter }, hp) => kazbo.getDengjijiaohuanHealLimit(critter, hp),
});

// HP, lost and won
addHooks("talents", {
  turnBeginning: combat.applyThornFieldDamage,
  enemyFelled: ({ attacker }) => combat.applyBloodlustHeal(attacker),
  statFactor: ({ critter, stat }) =>
    critter.isPlayer() && (stat === Stat.ATK || stat === Stat.SPATK)
      ? combat.getLastStandBonus(critter, stat === Stat.ATK ? "atk" : "spatk")
      : 1,
  alwaysCrits: ({ user }) => user.isPlayer() && combat.shouldDeathDoorCrit(user),
  hitDealt: ({ user, damage }) => {
    if (mayHaveTalents(user)) {
      combat.applyLifeDrain(user, damage);
    }
  },
  allyStruck: ({ critter, attacker, damage }) => combat.applyThornArmorCounter(critter, attacker, damage),
  allyFelled: ({ critter, attacker }) => combat.applyMutualDestruction(critter, attacker),
  lethalHit: ({ critter }) => mayHaveTalents(critter) && combat.tryUndyingBodyProtection(critter),
});

// Sleep and other conditions
addHooks("talents", {
  bearsStatus: ({ critter }) => isTongxingSyncedStatus(critter),
  actsAsleep: ({ critter }) => canSleepActFreely(critter),
  statusCleared: ({ critter }) => forgetTongxingSyncedStatus(critter),
  statusObtained: ({ critter, effect, sleepTurns }) => syncPlayerStatusToEnemies(critter, effect, sleepTurns),
  turnOver: ({ critter }) => {
    applySleepTurnEndRecovery(critter);
    applyBadDreamsTalentDamage(critter);
  },
  finalHitDamage: ({ target }, damage) => scaleDamage(damage, getSleepDamageReductionMultiplier(target)),
});

// Lunelle and Amorel
addHooks("talents", {
  isLoveBlind: love.isLoveBlind,
  heldByLove: ({ critter }) => love.onInfatuatedImmobilize(critter),
  hitDamage: ({ user, target }, damage) => scaleDamage(damage, love.getYijianQingyuanDamageMultiplier(user, target)),
  hitDealt: ({ user, target }) => {
    if (mayHaveTalents(user)) {
      love.applyYijianQingyuanFirstAttackInfatuation(user, target);
    }
  },
});

// The super backpack. An encounter may have no turns.
addHooks("talents", {
  turnClosed: ({ wave }) => getSuperBackpackManager().onTurnEnd(wave),
  waveWon: ({ wave }) => getSuperBackpackManager().onTurnEnd(wave),
});

// Eras
for (const act of eras.STRIKE_EFFECTS) {
  addHooks("talents", { strikeEnded: ({ use }) => act(use.user, use.move) });
}
addHooks("talents", { turnClosed: eras.resetEraTurnData, waveBegun: eras.resetEraWaveData });

// Celwyn
addHooks("talents", {
  waveBegun: ({ wave }) => signs.advanceXingxiangOnWaveChange(wave),
  strikeEnded: ({ use }) => signs.handleXingxiangTalentEffect(use.user, use.move, use),
  powerFactor: ({ user, move }) => signs.getXingxiangFirePowerMultiplier(user, move.category),
  hpLoss: ({ critter }, damage) => signs.applyXingxiangEarthDamageFix(critter, damage),
  finalHitDamage: ({ target }, damage) => scaleDamage(damage, signs.getXingxiangWaterDamageMultiplier(target)),
  hitDealt: ({ user, target, move }) => {
    if (user.isOpponent(target)) {
      signs.applyXingxiangWaterTrigger(target, user, getCategory(target, user, move));
    }
  },
});

// Tirrel
addHooks("talents", {
  lastBreath: ({ critter }) => mayHaveTalents(critter) && tryBugYanProtection(critter),
});
