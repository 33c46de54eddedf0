import { queueStatChange } from "../../../abilities/effects";
import { ask } from "../../../battle/moments";
import { Stat } from "../../../core/enums/creature";
import { MoveCategory, MoveEffectTrigger } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { phases } from "../../../core/phase";
import { BATTLE_STATS, type BattleStat } from "../../../core/rules/stats";
import { SUN } from "../../../core/rules/weather-families";
import type { Critter } from "../../../field/critter";
import { act } from "../../apply";
import type { MovePredicate } from "../../conditions";
import { payHp } from "../../effects";
import {
  type Aim,
  CheckedEffectAttr,
  type Effect,
  type Intent,
  MoveAttr,
  moveAttrs,
  MoveEffectAttr,
  type MoveEffectOptions,
} from "../../move-attr";
import { isWeatherTypeActiveForCritterMove } from "../../weathers";
import { isForAlly } from "./battler-tags";

export interface StatStageChangeOptions extends MoveEffectOptions {
  condition?: MovePredicate;
  showMessage?: boolean;
}

/** Raises or lowers stats of the user or the target. */
export class StatStageChangeAttr extends CheckedEffectAttr {
  readonly stats: readonly BattleStat[];
  readonly stages: number;
  declare readonly options: StatStageChangeOptions;

  constructor(
    stats: readonly BattleStat[],
    stages: number,
    selfTarget?: boolean,
    options: StatStageChangeOptions = {},
  ) {
    super(selfTarget, { trigger: MoveEffectTrigger.HIT, ...options });
    this.stats = stats;
    this.stages = stages;
  }

  override canApply(aim: Aim<Critter | null>): boolean {
    const { user, target, move } = aim;
    return (
      super.canApply(aim) &&
      (this.options.condition?.(user, target!, move) ?? true) &&
      (this.selfTarget || !move.hitsSubstitute(user, target))
    );
  }

  override apply(aim: Aim): void {
    if (!this.isLucky(aim)) {
      return;
    }
    const { user, target, move } = aim;
    const isAllys = isForAlly(aim, this.selfTarget);
    const affected = this.selfTarget && !isAllys ? user : target;
    const stages = ask("stagesGiven", { user, target: affected, move }, this.getLevels(user));
    const { showMessage = true } = this.options;
    globalScene.unshiftPhase(
      phases.create("StatStageChangePhase", affected.getBattlerIndex(), this.selfTarget, [...this.stats], stages, {
        showMessage,
      }),
    );
  }

  getLevels(_user: Critter): number {
    return this.stages;
  }

  override getTargetBenefitScore(user: Critter, target: Critter): number {
    const levels = this.getLevels(user);
    return this.stats.reduce((score, stat) => {
      if (!this.#matters(user, stat)) {
        return score;
      }
      const stage = target.getStatStage(stat);
      const change = levels > 0 ? Math.min(stage + levels, 6) - stage : Math.max(stage + levels, -6) - stage;
      return score + change * 4 + (change > 0 ? -2 : 2);
    }, 0);
  }

  /** Raising an attack, or lowering a defence, is worth something only to a user that attacks on that side. */
  #matters(user: Critter, stat: BattleStat): boolean {
    const category =
      stat === (this.selfTarget ? Stat.ATK : Stat.DEF)
        ? MoveCategory.PHYSICAL
        : stat === (this.selfTarget ? Stat.SPATK : Stat.SPDEF)
          ? MoveCategory.SPECIAL
          : undefined;
    return category === undefined || user.getMoveset().some((slot) => slot?.getMove().category === category);
  }
}

/** Pays HP to raise stats. */
export class CutHpStatStageBoostAttr extends StatStageChangeAttr {
  readonly #cutRatio: number;
  readonly #messageCallback?: (user: Critter) => void;

  constructor(
    stats: readonly BattleStat[],
    stages: number,
    cutRatio: number,
    messageCallback?: (user: Critter) => void,
  ) {
    super(stats, stages, true);
    this.#cutRatio = cutRatio;
    this.#messageCallback = messageCallback;
  }

  override getCondition(): MovePredicate {
    return (user) => user.getHpRatio() > 1 / this.#cutRatio && this.stats.some((stat) => user.getStatStage(stat) < 6);
  }

  override apply(aim: Aim): void {
    const { user } = aim;
    payHp(user, toDamageValue(user.getMaxHp() / this.#cutRatio));
    void user.updateInfo();
    super.apply(aim);
    this.#messageCallback?.(user);
  }
}

/** Raises both attacks, twice as much in the sun. */
export class GrowthStatStageChangeAttr extends StatStageChangeAttr {
  constructor() {
    super([Stat.ATK, Stat.SPATK], 1, true);
  }

  override getLevels(user: Critter): number {
    return this.stages + (isWeatherTypeActiveForCritterMove(user, ...SUN) ? 1 : 0);
  }
}

/** Sharply raises any stat that can still rise. */
export class AcupressureStatStageChangeAttr extends MoveEffectAttr {
  override apply({ user, target }: Effect): void {
    const candidates = BATTLE_STATS.filter((stat) => target.getStatStage(stat) < 6);
    if (candidates.length > 0) {
      queueStatChange(target, [candidates[user.randSeedInt(candidates.length)]], 2);
    }
  }
}

/** Raises what the shape of the OMBRIN in the user's mouth is good for. */
export class OrderUpStatBoostAttr extends MoveEffectAttr {
  constructor() {
    super(true, { trigger: MoveEffectTrigger.HIT });
  }

  override apply({ user }: Effect): void {
    const tag = user.getTag("CommandedTag");
    if (tag) {
      const stat = tag.ombrinFormKey === "droopy" ? Stat.DEF : tag.ombrinFormKey === "stretchy" ? Stat.SPD : Stat.ATK;
      queueStatChange(user, [stat], 1);
    }
  }
}

/** Changes the user's stats when the move has knocked somebody out. */
export class PostVictoryStatStageChangeAttr extends MoveAttr {
  readonly #change: StatStageChangeAttr;

  constructor(stats: readonly BattleStat[], stages: number) {
    super();
    this.#change = new StatStageChangeAttr(stats, stages, true);
  }

  override apply({ user, move }: Intent): void {
    act(this.#change, { user, target: user, move });
  }
}

moveAttrs.register("StatStageChangeAttr", StatStageChangeAttr);
moveAttrs.register("CutHpStatStageBoostAttr", CutHpStatStageBoostAttr);
moveAttrs.register("GrowthStatStageChangeAttr", GrowthStatStageChangeAttr);
moveAttrs.register("AcupressureStatStageChangeAttr", AcupressureStatStageChangeAttr);
moveAttrs.register("OrderUpStatBoostAttr", OrderUpStatBoostAttr);
moveAttrs.register("PostVictoryStatStageChangeAttr", PostVictoryStatStageChangeAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    StatStageChangeAttr: typeof StatStageChangeAttr;
    CutHpStatStageBoostAttr: typeof CutHpStatStageBoostAttr;
    GrowthStatStageChangeAttr: typeof GrowthStatStageChangeAttr;
    AcupressureStatStageChangeAttr: typeof AcupressureStatStageChangeAttr;
    OrderUpStatBoostAttr: typeof OrderUpStatBoostAttr;
    PostVictoryStatStageChangeAttr: typeof PostVictoryStatStageChangeAttr;
  }
}
