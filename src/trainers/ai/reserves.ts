import { canFight, hasPlace, isPromised } from "../../battle/line-up";
import { globalScene } from "../../core/global-scene";
import type { EnemyCritter } from "../../field/enemy-critter";
import { highest, OFFENSIVE_STATS, sumOfStages } from "./reckoning";

/** Whom the creature's owner may send in for it by choice. */
export function getFreeReserves({ trainerSlot }: EnemyCritter): EnemyCritter[] {
  return globalScene
    .getEnemyParty()
    .filter(
      (member) => member.trainerSlot === trainerSlot && canFight(member) && !hasPlace(member) && !isPromised(member),
    );
}

/** The party index of whoever has the highest score, or -1. The first of equals wins. */
export function pickBest(members: EnemyCritter[], score: (member: EnemyCritter) => number, least = -Infinity): number {
  const best = highest(members, score, least);
  return best ? globalScene.getEnemyParty().indexOf(best) : -1;
}

export function findBestSwitchCritter(current: EnemyCritter): number {
  return pickBest(getFreeReserves(current), (member) => {
    const mean = sumOfStages(member, OFFENSIVE_STATS) / OFFENSIVE_STATS.length;
    return member.level + member.getHpRatio() * 50 + Math.max(mean, 0) * 20;
  });
}
