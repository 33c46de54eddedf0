import type { EffectiveStat } from "../../../core/rules/stats";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { getStatName, say } from "../../effects";
import { CheckedEffectAttr, type Effect, moveAttrs } from "../../move-attr";

// These exchange what a stat is worth for the rest of the stay on the field, not its stages.

/** Exchanges two of the user's stats. */
export class ShiftStatAttr extends CheckedEffectAttr {
  readonly #statToSwitch: EffectiveStat;
  readonly #statToSwitchWith: EffectiveStat;

  constructor(statToSwitch: EffectiveStat, statToSwitchWith: EffectiveStat) {
    super(true);
    this.#statToSwitch = statToSwitch;
    this.#statToSwitchWith = statToSwitchWith;
  }

  override apply({ user }: Effect): void {
    const value = user.getStat(this.#statToSwitch, false);
    user.setStat(this.#statToSwitch, user.getStat(this.#statToSwitchWith, false), false);
    user.setStat(this.#statToSwitchWith, value, false);
    say("moveTriggers:shiftedStats", {
      critterName: getCritterNameWithAffix(user),
      statToSwitch: getStatName(this.#statToSwitch),
      statToSwitchWith: getStatName(this.#statToSwitchWith),
    });
  }

  override getUserBenefitScore(user: Critter): number {
    return user.getStat(this.#statToSwitchWith, false) > user.getStat(this.#statToSwitch, false) ? 10 : 0;
  }
}

/** Exchanges one stat with the target. */
export class SwapStatAttr extends CheckedEffectAttr {
  readonly #stat: EffectiveStat;

  constructor(stat: EffectiveStat) {
    super();
    this.#stat = stat;
  }

  override apply({ user, target }: Effect): void {
    const value = user.getStat(this.#stat, false);
    user.setStat(this.#stat, target.getStat(this.#stat, false), false);
    target.setStat(this.#stat, value, false);
    say("moveTriggers:switchedStat", {
      critterName: getCritterNameWithAffix(user),
      stat: getStatName(this.#stat),
    });
  }
}

/** Shares some stats evenly with the target. */
export class AverageStatsAttr extends CheckedEffectAttr {
  readonly #stats: readonly EffectiveStat[];
  readonly #msgKey: string;

  constructor(stats: readonly EffectiveStat[], msgKey: string) {
    super();
    this.#stats = stats;
    this.#msgKey = msgKey;
  }

  override apply({ user, target }: Effect): void {
    for (const stat of this.#stats) {
      const average = Math.floor((user.getStat(stat, false) + target.getStat(stat, false)) / 2);
      user.setStat(stat, average, false);
      target.setStat(stat, average, false);
    }
    say(this.#msgKey, { critterName: getCritterNameWithAffix(user) });
  }
}

moveAttrs.register("ShiftStatAttr", ShiftStatAttr);
moveAttrs.register("SwapStatAttr", SwapStatAttr);
moveAttrs.register("AverageStatsAttr", AverageStatsAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    ShiftStatAttr: typeof ShiftStatAttr;
    SwapStatAttr: typeof SwapStatAttr;
    AverageStatsAttr: typeof AverageStatsAttr;
  }
}
