import { TrainerType } from "../../core/enums/trainer-type";
import { globalScene } from "../../core/global-scene";
import type { CritterMove } from "../../field/critter-move";
import type { EnemyCritter } from "../../field/enemy-critter";
import { isStatusMove, usableSlotsOf } from "./reckoning";

// They follow a plan, which must not keep them from fighting.

const NAMED_BOSSES = [TrainerType.HARROW, TrainerType.TAVI, TrainerType.DORRIN, TrainerType.CORVELL];
const MOST_TURNS_OF_PEACE = 2;

export function isNamedBoss(): boolean {
  const { trainer } = globalScene.currentBattle!;
  return !!trainer && NAMED_BOSSES.includes(trainer.config.trainerType);
}

/** What is left to a creature whose owner has let so many turns pass without an attack that it has to strike now. */
export function getAttacksDue(enemy: EnemyCritter): CritterMove[] {
  const { turn, lastEnemyAttack } = globalScene.currentBattle!;
  return isNamedBoss() && turn - lastEnemyAttack > MOST_TURNS_OF_PEACE && !enemy.getTag("EncoreTag")
    ? usableSlotsOf(enemy).filter((slot) => !isStatusMove(slot.getMove()))
    : [];
}
