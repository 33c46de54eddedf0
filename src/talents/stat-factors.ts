import type { Stat } from "../core/enums/creature";
import type { Critter } from "../field/critter";
import { getMoneyStatMultiplier } from "../run/money-talents";
import { getTrainerScaling } from "./pt/balance";

// What talents and the PT mode make of a creature's stats. Only the money talents act yet.

/** All factors of one stat together. */
export function getTalentStatMultiplier(critter: Critter, _stat: Stat): number {
  return getMoneyStatMultiplier(critter);
}

/** Late trainers of the PT mode bring stronger creatures. */
export function getEnemyStatMultiplier(critter: Critter): number {
  const scaling = getTrainerScaling();
  return scaling && critter.hasTrainer() && !critter.isPlayer() ? Math.max(scaling.statsMultiplier, 1) : 1;
}

/** For both attacks of a creature that is low on HP. */
export function getLastStandBonus(_critter: Critter): number {
  return 1;
}
