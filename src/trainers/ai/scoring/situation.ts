import { TrainerType } from "../../../core/enums/trainer-type";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../../moves/move";
import { calculateAccurateDamage } from "../estimates";
import { isStatusMove } from "../reckoning";

/** What is the same for all moves that an enemy weighs in one turn. */
export interface Situation {
  user: Critter;
  target: Critter;
  /** One of the three who have preferences of their own. */
  boss?: TrainerType;
  /** The target has a move that fells the user even at its lowest roll. */
  canBeKilled: boolean;
  canBeKilledFirst: boolean;
  isInDanger: boolean;
}

/** What one move would do to the target. */
export interface Outlook {
  isSureKill: boolean;
  isPossibleKill: boolean;
  isTwoHitKill: boolean;
}

const BOSSES = [TrainerType.HARROW, TrainerType.TAVI, TrainerType.DORRIN];

const dealsDamage = (move: Move): boolean => !isStatusMove(move) && move.power > 0;

export function assessSituation(user: Critter, target: Critter): Situation {
  const threats = target
    .getMoveset()
    .flatMap((slot) => (slot && slot.getPpRatio() > 0 ? slot.getMove() : []))
    .filter(dealsDamage)
    .map((move) => ({ move, least: calculateAccurateDamage(target, user, move).min }));
  const deadly = threats.filter(({ least }) => least >= user.hp);
  const isPressed = user.getHpRatio() < 0.6 && threats.some(({ least }) => least >= 0.75 * user.hp);
  return {
    user,
    target,
    boss: BOSSES.find((type) => type === globalScene.currentBattle?.trainer?.config.trainerType),
    canBeKilled: deadly.length > 0,
    canBeKilledFirst: deadly.some(({ move }) => move.priority > 0),
    isInDanger: deadly.length > 0 || isPressed,
  };
}

export function getOutlook({ user, target }: Situation, move: Move): Outlook {
  if (!dealsDamage(move)) {
    return { isSureKill: false, isPossibleKill: false, isTwoHitKill: false };
  }
  const { min, max } = calculateAccurateDamage(user, target, move);
  return { isSureKill: min >= target.hp, isPossibleKill: max >= target.hp, isTwoHitKill: 2 * min >= target.hp };
}

/** The points of the first step that the value lies below. */
export function pointsBelow(value: number, steps: [limit: number, points: number][], otherwise: number): number {
  return steps.find(([limit]) => value < limit)?.[1] ?? otherwise;
}
