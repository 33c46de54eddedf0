/*
 * Supplies weights for item pools, and the questions about a party that such weights can ask. What
 * returns a Weight hands back a closure, so mode, wave and lures are read from globalScene at each
 * weighing and not when the pool is set up. A result of 0 keeps the entry out of the draw. The
 * party checks want a single critter that both passes takesField and has a fitting ability or
 * move.
 */
import { ask } from "../../battle/moments";
import type { AbilityId } from "../../core/enums/ability-id";
import { MoveCategory, MoveFlags } from "../../core/enums/move";
import type { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import { allMoves } from "../../moves/all-moves";
import type { Weight } from "../rolls/pool-registry";

/**
 * Needs a battle under way: without one, reading waveIndex throws.
 */
export const getWave = (): number => globalScene.currentBattle!.waveIndex;

const isLateInClassic = (wave: number): boolean => {
  const { gameMode } = globalScene;
  // The wave itself counts as late. A mode with scarce money is never late, so nothing is dropped
  // from its offers here.
  return !!gameMode.daoguan && !gameMode.hasScarceMoney && getWave() >= wave;
};

/** What would no longer be of use before the end is not offered. */
export function skipInClassicAfterWave(wave: number, weight: number): Weight {
  return () => (isLateInClassic(wave) ? 0 : weight);
}

export function skipInLastClassicWaveOrDefault(weight: number): Weight {
  // Wave 198 still gives the full weight, wave 199 gives 0.
  return skipInClassicAfterWave(199, weight);
}

/** Of what brings money, which some modes seldom offer. */
export function reducedWeightInPtSoudache(weight: number, ptWeight = Math.max(Math.floor(weight * 0.1), 1)): Weight {
  // The default ptWeight is a tenth rounded down, but at least 1: a weight of 25 becomes 2, and 5
  // becomes 1 instead of vanishing from the pool.
  return () => {
    try {
      // Must come before isLateInClassic, whose getWave would throw without a battle.
      if (!globalScene.gameMode || !globalScene.currentBattle) {
        console.warn("[reducedWeightInPtSoudache] gameMode或currentWave未定义，返回默认权重");
        return weight;
      }
      if (globalScene.gameMode.hasScarceMoney) {
        console.log("[reducedWeightInPtSoudache] PT搜打撤模式，权重:", weight, "->", ptWeight);
        return ptWeight;
      }
      return isLateInClassic(250) ? 0 : weight;
    } catch (error) {
      console.error("[reducedWeightInPtSoudache] 权重计算失败:", error);
      return weight;
    }
  };
}

/** Not while one of the same length is nearly new, nor where all battles are double ones anyway. */
export function lureWeightFunc(maxBattles: number, weight: number): Weight {
  return () => {
    const { gameMode } = globalScene;
    // For a lure of 10 battles the limit is 6: one with a count of 6 blocks the offer, one with 5
    // does not.
    const isFresh = globalScene
      .getModifiers("DoubleBattleChanceBoosterModifier")
      .some((lure) => lure.getMaxBattles() === maxBattles && lure.getBattleCount() >= maxBattles * 0.6);
    const isUseless = gameMode.isShuangda || gameMode.fightsInSquads || (gameMode.daoguan && getWave() === 199);
    return isUseless || isFresh ? 0 : weight;
  };
}

/** An ability counts whether or not it could act now. */
export function hasAnyAbility(critter: Critter, abilities: AbilityId[]): boolean {
  return abilities.some((ability) => critter.hasAbility(ability, { canApply: false, ignoreOverride: true }));
}

export function knowsAnyMove(critter: Critter, isMeant: (move: MoveId) => boolean): boolean {
  // Empty slots are passed over, so isMeant gets only real move ids.
  return critter.getMoveset(true).some((slot) => slot && isMeant(slot.moveId));
}

/** A squad's supporter never does. */
export const takesField = (critter: Critter): boolean => !critter.isPlayer() || !ask("isBarredFromField", { critter });

export function partyHasAbility(party: Critter[], abilities: AbilityId[]): boolean {
  return party.some((critter) => takesField(critter) && hasAnyAbility(critter, abilities));
}

function partyHasMoveSatisfying(party: Critter[], isMeant: (move: MoveId) => boolean): boolean {
  return party.some((critter) => takesField(critter) && knowsAnyMove(critter, isMeant));
}

export function partyHasSoundBasedMove(party: Critter[]): boolean {
  return partyHasMoveSatisfying(party, (move) => allMoves[move]!.hasFlag(MoveFlags.SOUND_BASED));
}

export function partyHasChargingMove(party: Critter[]): boolean {
  return partyHasMoveSatisfying(party, (move) => allMoves[move]!.isChargingMove());
}

export function partyHasStatusMove(party: Critter[]): boolean {
  return partyHasMoveSatisfying(party, (move) => allMoves[move]!.category === MoveCategory.STATUS);
}

export function partyHasAttack(party: Critter[]): boolean {
  // Not the opposite of partyHasStatusMove: a party with both kinds of move passes both, an empty
  // party neither.
  return partyHasMoveSatisfying(party, (move) => allMoves[move]!.category !== MoveCategory.STATUS);
}
