import type { Stat } from "../core/enums/creature";
import type { Critter } from "../field/critter";
import { getMoneyStatMultiplier } from "../run/money-talents";

// What talents and the PT mode make of a creature's stats. None can be taken yet.

/** All factors of one stat together. */
export function getTalentStatMultiplier(critter: Critter, _stat: Stat): number {
  return getMoneyStatMultiplier(critter);
}

/** Late trainers of the PT mode bring stronger creatures. */
export function getEnemyStatMultiplier(_critter: Critter): number {
  return 1;
}

/** For both attacks of a creature that is low on HP. */
export function getLastStandBonus(_critter: Critter): number {
  return 1;
}
