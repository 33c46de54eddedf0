import { ChallengeId } from "../../core/enums/run";
import type { NumberHolder } from "../../core/holders";
import type { Critter } from "../../field/critter";
import { Challenge } from "./challenge";

/** Weaknesses become resistances; resistances and immunities become weaknesses. */
export class InverseBattleChallenge extends Challenge {
  readonly id = ChallengeId.INVERSE_BATTLE;
  override readonly maxValue = 1;

  override applyTypeEffectiveness(multiplier: NumberHolder): boolean {
    if (multiplier.value === 1) {
      return false;
    }
    multiplier.value = multiplier.value < 1 ? 2 : 0.5;
    return true;
  }
}

/** Everybody's base stats are read backwards. */
export class FlipStatChallenge extends Challenge {
  readonly id = ChallengeId.FLIP_STAT;
  override readonly maxValue = 1;

  override applyFlipStat(_critter: Critter, baseStats: number[]): boolean {
    baseStats.reverse();
    return true;
  }
}

/** No rule at all: it lets a run start that would otherwise need one. */
export class WuChallenge extends Challenge {
  readonly id = ChallengeId.WU;
  override readonly maxValue = 1;
}
