/*
 * Decides whether an enemy trainer changes creatures instead of attacking. chooseSwitch first
 * rules out cases in which the creature must stay, then lets an advanced trainer's advisers speak
 * one after another, and finally falls back on a comparison of matchup scores. Throughout, -1
 * means that this step has no switch to offer, so the next one is asked. An adviser that prefers a
 * retreating move also answers -1, which means a later step can still order a switch.
 */
import { isPromised } from "../../battle/line-up";
import { debugLog } from "../../core/debug-log";
import { ArenaTagSide, ArenaTagType } from "../../core/enums/arena-tag-type";
import { Stat } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { Trainer } from "../trainer";
import { estimateAttacks } from "./estimates";
import { isPivotMove } from "./move-lists";
import { getAttacksDue, isNamedBoss } from "./named-bosses";
import { isAdvancedTrainer } from "./reckoning";
import { findBestSwitchCritter, getFreeReserves, pickBest } from "./reserves";
import { applySpecialTrainerAI } from "./special-trainers";
import { shouldSwitchForWeatherTerrain, shouldSwitchToClearWeatherTerrain } from "./switching-for-weather";

/**
 * Compared with the battle's enemySwitchCounter; on reaching it a named boss stops switching.
 */
const MOST_IN_A_ROW = 2;

/** Whom a trainer sends in instead of letting the creature fight, as a party index, or -1. */
export function chooseSwitch(enemy: EnemyCritter, trainer: Trainer): number {
  const opponents = enemy.getOpponents();
  const isRestless = isNamedBoss() && globalScene.currentBattle!.enemySwitchCounter >= MOST_IN_A_ROW;
  if (isRestless || getAttacksDue(enemy).length > 0) {
    return -1;
  }
  if (isAdvancedTrainer()) {
    for (const advise of ADVISERS) {
      const index = advise(enemy, trainer, opponents);
      if (index !== -1) {
        return index;
      }
    }
  }
  return switchByMatchup(enemy, trainer, opponents);
}

type Adviser = (enemy: EnemyCritter, trainer: Trainer, opponents: Critter[]) => number;

/** Asked in this order; the first that knows somebody decides. */
const ADVISERS: Adviser[] = [
  fleeThreat,
  (enemy, trainer) => traced(applySpecialTrainerAI(enemy, trainer), "[特殊训练家AI] 执行特殊AI换人逻辑"),
  (enemy, _trainer, opponents) => (isPt250Boss() ? escapeStatDrops(enemy, opponents) : -1),
  (enemy) => traced(shouldSwitchToClearWeatherTerrain(enemy), "[PT高级AI] 为清除不利天气/场地换灵兽"),
  (enemy) => traced(shouldSwitchForWeatherTerrain(enemy), "[PT高级AI] 为获取天气/场地优势换灵兽"),
];

/**
 * Hands the index through unchanged and logs the reason if there is a switch.
 */
function traced(index: number, text: string): number {
  if (index !== -1) {
    debugLog("ai", text);
  }
  return index;
}

export function isPt250Boss(): boolean {
  return !!globalScene.gameMode.hasKeenEnemies && globalScene.currentBattle?.waveIndex === 250;
}

/** The named bosses don't leave a creature to be knocked out. */
function fleeThreat(enemy: EnemyCritter, _trainer: Trainer, [threat]: Critter[]): number {
  // Applies to single battles alone, since just the first opponent is weighed.
  if (globalScene.currentBattle!.double || !threat || !isNamedBoss()) {
    return -1;
  }
  // The leading 0 keeps the result at 0 when no attacks are estimated; Math.max of nothing would
  // be -Infinity.
  const minDamage = Math.max(0, ...estimateAttacks(threat, enemy));
  const minKO = minDamage >= enemy.hp;
  // With 100 HP left at a ratio of 0.5, 80 damage counts as a threat and 60 does not. At a ratio
  // of 0.75 or more, just a knockout does.
  if (!minKO && (minDamage < enemy.hp * 0.7 || enemy.getHpRatio() >= 0.75)) {
    return -1;
  }
  const summary = `（minDamage=${minDamage}，minKO=${minKO}）`;
  const canPivot = enemy.getMoveset().some((slot) => slot && slot.getPpRatio() > 0 && isPivotMove(slot.moveId));
  // A pivot move is relied on only if the creature is expected to survive the hit.
  if (canPivot && !minKO) {
    debugLog("ai", `[历战王AI] 高威胁但可pivot${summary}，避免硬换，交由选招用强换招式撤退`);
    return -1;
  }
  // Surviving the strongest estimated hit outweighs most else. A full-health member with 300 HP
  // that takes 120 and deals 200 scores 500 + 200 - 120 + 80 = 660.
  const score = (member: EnemyCritter): number => {
    const incoming = Math.max(0, ...estimateAttacks(threat, member));
    const outgoing = Math.max(0, ...estimateAttacks(member, threat));
    return (member.hp > incoming ? 500 : 0) + outgoing - incoming + member.getHpRatio() * 80;
  };
  return traced(pickBest(getFreeReserves(enemy), score), `[历战王AI] 检测到高威胁${summary}，执行联防换人`);
}

/** Leaving the field undoes what was lowered. */
function escapeStatDrops(enemy: EnemyCritter, [opponent]: Critter[]): number {
  const attack = enemy.getStatStage(Stat.ATK);
  const lowest = Math.min(attack, enemy.getStatStage(Stat.SPATK));
  if (lowest <= -3) {
    const which = attack <= -3 ? "ATK" : "SPATK";
    const index = findBestSwitchCritter(enemy);
    // If nobody suitable is found, the check goes on to the lowered speed.
    if (index !== -1) {
      return traced(index, `[PT250智能AI] 攻击能力被大幅削弱(${which}:${lowest})，换人刷新状态`);
    }
  }
  if (enemy.getStatStage(Stat.SPD) > -3 || enemy.getHpRatio() >= 0.5) {
    return -1;
  }
  if (enemy.getMoveset().some((slot) => (slot?.getMove().priority ?? 0) > 0)) {
    debugLog("ai", "[PT250智能AI] 速度被削弱但有先制招式，不换人");
    return -1;
  }
  // In Trick Room the slower creature moves first, so low speed is no reason to leave.
  if (globalScene.arena.getTagOnSide(ArenaTagType.TRICK_ROOM, ArenaTagSide.BOTH)) {
    debugLog("ai", "[PT250智能AI] 戏法空间中，速度低有利，不换人");
    return -1;
  }
  const mine = enemy.getStat(Stat.SPD, false);
  // Without an opponent the 999 makes practically any creature count as slower.
  const theirs = opponent?.getStat(Stat.SPD, false) ?? 999;
  if (mine >= theirs) {
    debugLog("ai", `[PT250智能AI] 速度被削弱但仍比对手快(${mine} >= ${theirs})，不换人`);
    return -1;
  }
  debugLog("ai", `[PT250智能AI] 速度被削弱且比对手慢(${mine} < ${theirs})，换人`);
  return findBestSwitchCritter(enemy);
}

/** Every trainer changes to somebody far better suited. The more they have changed, the less they like to. */
function switchByMatchup(enemy: EnemyCritter, trainer: Trainer, opponents: Critter[]): number {
  const party = globalScene.getEnemyParty();
  const scores = trainer
    .getPartyMemberMatchupScores(enemy.trainerSlot, true)
    .filter(([index]) => party[index]!.trainerSlot === enemy.trainerSlot && !isPromised(party[index]!));
  // Guards both the division by the number of opponents and the access to the first sorted score
  // below.
  if (scores.length === 0 || opponents.length === 0) {
    return -1;
  }
  const total = opponents.reduce((sum, opponent) => sum + enemy.getMatchupScore(opponent), 0);
  const current = total / opponents.length;
  const best = trainer.getSortedPartyMemberMatchupScores(scores)[0]![1];
  const { enemySwitchCounter } = globalScene.currentBattle!;
  // The factor is 1 before any switch, 0.9 after one, about 0.68 after two and 0.54 after three.
  const penalty = enemySwitchCounter === 0 ? 1 : 1 - 0.1 ** (1 / enemySwitchCounter);
  // After one switch and with a current score of 1.5, a boss needs a reserve of at least 3 / 0.9 =
  // 3.33, another trainer 4.5 / 0.9 = 5.
  return best * penalty >= current * (trainer.config.isBoss ? 2 : 3)
    ? trainer.getNextSummonIndex(enemy.trainerSlot, scores)
    : -1;
}
