import { globalScene } from "../../core/global-scene";
import type { BattlerIndex } from "../../core/enums/battle";
import type { Critter } from "../../field/critter";
import type { TurnMove } from "../../field/critter/records";
import type { EnemyCritter } from "../../field/enemy-critter";

// Cleverer choices than an enemy makes by itself. Nobody gives any yet: no answer leaves the choice to the enemy.

/** Replaces the moves of a trainer's creature or a boss, or leaves them empty. */
export function generateSmartMoveset(_critter: Critter): void {}

export function getGuardianSpecialMove(_enemy: EnemyCritter): TurnMove | null {
  return null;
}

/** Bosses, late trainers and everybody in the PT mode think harder. */
export function isAdvancedTrainer(): boolean {
  const battle = globalScene.currentBattle;
  return (
    !!globalScene.gameMode.isPtSoudache ||
    (!!battle?.trainer && (battle.trainer.config.isBoss === true || battle.waveIndex >= 198))
  );
}

/** Place in the move set, or -1. */
export function selectBestMoveForTrainer(_enemy: EnemyCritter, _opponent: Critter): number {
  return -1;
}

/** Place in the move set, or -1. */
export function selectMoveWithDecisionTree(_enemy: EnemyCritter, _opponent: Critter): number {
  return -1;
}

export function refineEryouEnemyMove(_enemy: EnemyCritter, _choice: TurnMove): TurnMove | null {
  return null;
}

export interface TargetCandidate {
  battlerIndex: BattlerIndex;
  isAlly: boolean;
  score: number;
}

/** Nobody hurts an ally while there is an opponent; a status move may still help one. */
export function dropHarmfulAllyCandidates(
  candidates: TargetCandidate[],
  keepPositiveAllies: boolean,
): TargetCandidate[] {
  if (candidates.every(({ isAlly }) => isAlly)) {
    return candidates;
  }
  const isHelped = ({ score }: TargetCandidate): boolean => Number.isFinite(score) && score > 0;
  return candidates.filter((candidate) => !candidate.isAlly || (keepPositiveAllies && isHelped(candidate)));
}
