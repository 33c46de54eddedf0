import type { Hooks } from "../../battle/moments";
import { ChallengeId } from "../../core/enums/run";
import { t } from "../../core/text/i18n";
import { Challenge } from "./challenge";

/** So described, one that makes other challenges another feat, for which they bring nothing. */
const withWarning = (description: string): string => `${description}\n${t("challenges:barsAchievements")}`;

/** Weaknesses become resistances; resistances and immunities become weaknesses. */
export class InverseBattleChallenge extends Challenge {
  readonly id = ChallengeId.INVERSE_BATTLE;
  override readonly maxValue = 1;
  override readonly hooks: Hooks = {
    chartFactor: (_, factor) => (factor === 1 ? 1 : factor < 1 ? 2 : 0.5),
  };

  override getShortName(): string {
    return t("challenges:inverseBattle.shortName");
  }

  override getDescription(): string {
    return withWarning(super.getDescription());
  }
}

/** Everybody's base stats are read backwards. */
export class FlipStatChallenge extends Challenge {
  readonly id = ChallengeId.FLIP_STAT;
  override readonly maxValue = 1;
  override readonly hooks: Hooks = {
    speciesBaseStats: (_, baseStats) => baseStats.toReversed(),
  };

  override getDescription(): string {
    return withWarning(super.getDescription());
  }
}

/** No rule at all: it lets a run start that would otherwise need one. */
export class WuChallenge extends Challenge {
  readonly id = ChallengeId.WU;
  override readonly maxValue = 1;
}
