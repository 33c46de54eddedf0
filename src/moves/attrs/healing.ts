import { HitResult, MoveEffectTrigger } from "../../core/enums/move";
import { WeatherType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
import type { EffectiveStat } from "../../core/rules/stats";
import { BAD_WEATHER, SUN } from "../../core/rules/weather-families";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { MovePredicate } from "../conditions";
import { queueHeal } from "../effects";
import type { Move } from "../move";
import { CheckedEffectAttr, type Effect, moveAttrs, MoveEffectAttr } from "../move-attr";
import { getCritterMoveWeatherType } from "../weathers";

interface HealOptions {
  showAnim?: boolean;
  /** True unless given. */
  selfTarget?: boolean;
}

/** Heals the user or the target by a share of its HP. */
export class HealAttr extends MoveEffectAttr {
  readonly #healRatio: number;
  readonly #showAnim: boolean;

  constructor(healRatio = 1, { showAnim = false, selfTarget = true }: HealOptions = {}) {
    super(selfTarget);
    this.#healRatio = healRatio || 1;
    this.#showAnim = showAnim;
  }

  override apply({ user, target }: Effect): void {
    this.addHealPhase(this.selfTarget ? user : target, this.#healRatio);
  }

  addHealPhase(critter: Critter, healRatio: number): void {
    const message = t("moveTriggers:healHp", { critterName: getCritterNameWithAffix(critter) });
    queueHeal(critter, toDamageValue(critter.getMaxHp() * healRatio), message, { skipAnimation: !this.#showAnim });
  }

  override getTargetBenefitScore(user: Critter, target: Critter, move: Move): number {
    const missing = 1 - (this.selfTarget ? user : target).getHpRatio();
    const score = Math.round((missing * 20 - this.#healRatio * 10) / (1 - this.#healRatio / 2));
    // Whoever is picked out for it may have no need of it, but is never harmed.
    return this.selfTarget || move.isMultiTarget() ? score : Math.max(score, 1);
  }
}

/** Heals by as much as the weather allows. */
abstract class WeatherHealAttr extends HealAttr {
  constructor() {
    super(0.5);
  }

  abstract getWeatherHealRatio(weather: WeatherType): number;

  override apply({ user }: Effect): void {
    this.addHealPhase(user, this.getWeatherHealRatio(getCritterMoveWeatherType(user)));
  }
}

/** Heals two thirds in the sun and little in bad weather. */
export class PlantHealAttr extends WeatherHealAttr {
  override getWeatherHealRatio(weather: WeatherType): number {
    return SUN.includes(weather) ? 2 / 3 : BAD_WEATHER.includes(weather) ? 0.25 : 0.5;
  }
}

/** Heals two thirds in a sandstorm. */
export class SandHealAttr extends WeatherHealAttr {
  override getWeatherHealRatio(weather: WeatherType): number {
    return weather === WeatherType.SANDSTORM ? 2 / 3 : 0.5;
  }
}

/** Heals the target, better while a condition holds. */
export class BoostHealAttr extends HealAttr {
  readonly #normalHealRatio: number;
  readonly #boostedHealRatio: number;
  readonly #condition: MovePredicate;

  constructor(normalHealRatio: number, boostedHealRatio: number, condition: MovePredicate, options?: HealOptions) {
    super(normalHealRatio, options);
    this.#normalHealRatio = normalHealRatio;
    this.#boostedHealRatio = boostedHealRatio;
    this.#condition = condition;
  }

  override apply({ user, target, move }: Effect): void {
    const isBoosted = this.#condition(user, target, move);
    this.addHealPhase(target, isBoosted ? this.#boostedHealRatio : this.#normalHealRatio);
  }
}

/** Heals a target that stands on the user's side. */
export class HealOnAllyAttr extends HealAttr {
  override canApply({ user, target }: Effect): boolean {
    return user.getAllies().includes(target);
  }

  override getTargetBenefitScore(user: Critter, target: Critter, move: Move): number {
    return target.isOpponent(user) ? 0 : super.getTargetBenefitScore(user, target, move);
  }
}

/** Heals by what the user has stockpiled. */
export class SwallowHealAttr extends HealAttr {
  override apply({ user }: Effect): void {
    const stockpiled = user.getTag("StockpilingTag")?.stockpiledCount ?? 0;
    if (stockpiled > 0) {
      this.addHealPhase(user, [0.25, 0.5, 1][Math.min(stockpiled, 3) - 1]);
    }
  }
}

/** Heals the user and everybody beside it. */
export class HealAlliesAttr extends CheckedEffectAttr {
  readonly #healRatio: number;
  readonly #showAnim: boolean;

  constructor(healRatio: number, showAnim = true) {
    super(true, { trigger: MoveEffectTrigger.HIT });
    this.#healRatio = healRatio;
    this.#showAnim = showAnim;
  }

  override apply({ user }: Effect): void {
    for (const critter of [user, ...user.getAllies()]) {
      const message = t("moveTriggers:healHp", { critterName: getCritterNameWithAffix(critter) });
      queueHeal(critter, toDamageValue(critter.getMaxHp() * this.#healRatio), message, {
        skipAnimation: !this.#showAnim,
      });
    }
  }
}

/** Drains the target: the user regains a share of the damage, or as much as one of the target's stats. */
export class HitHealAttr extends MoveEffectAttr {
  readonly #healRatio: number;
  readonly #healStat?: EffectiveStat;

  constructor(healRatio = 0.5, healStat?: EffectiveStat) {
    super(true, { trigger: MoveEffectTrigger.HIT });
    this.#healRatio = healRatio;
    this.#healStat = healStat;
  }

  override apply({ use, user, target }: Effect): void {
    const [key, critter] = this.#healStat ? ["battle:drainMessage", target] : ["battle:regainHealth", user];
    let message: string | null = t(key, { critterName: getCritterNameWithAffix(critter) });
    let amount = this.#healStat
      ? target.getEffectiveStat(this.#healStat)
      : toDamageValue(use.lastDamage * this.#healRatio);
    if (target.hasAbilityWithAttr("ReverseDrainAbAttr", false)) {
      message = null;
      if (user.hasAbilityWithAttr("BlockNonDirectDamageAbAttr")) {
        amount = 0;
      } else {
        user.turnData.damageTaken += amount;
        amount = -amount;
      }
    }
    queueHeal(user, amount, message, { showFullHpMessage: false, skipAnimation: true });
  }

  override getUserBenefitScore(user: Critter, target: Critter, move: Move): number {
    if (this.#healStat) {
      const healed = (target.getEffectiveStat(this.#healStat) + user.hp) / user.getMaxHp();
      return Math.floor(Math.min(Math.max(healed - 0.33, 0), 1) / user.getHpRatio());
    }
    return Math.floor(Math.max(1 - user.getHpRatio() - 0.33, 0) * (move.power / 4));
  }
}

/** Levels the HP of the user and the target. */
export class HpSplitAttr extends CheckedEffectAttr {
  override apply({ user, target }: Effect): void {
    const average = Math.floor((target.hp + user.hp) / 2);
    for (const critter of [user, target]) {
      if (critter.hp < average) {
        globalScene.damageNumberHandler.add(critter, critter.heal(average - critter.hp), HitResult.HEAL);
      } else if (critter.hp > average) {
        globalScene.damageNumberHandler.add(
          critter,
          critter.damage(critter.hp - average, { ignoresSegments: true }),
          HitResult.OTHER,
        );
      }
      void critter.updateInfo();
    }
  }
}

moveAttrs.register("HealAttr", HealAttr);
moveAttrs.register("PlantHealAttr", PlantHealAttr);
moveAttrs.register("SandHealAttr", SandHealAttr);
moveAttrs.register("BoostHealAttr", BoostHealAttr);
moveAttrs.register("HealOnAllyAttr", HealOnAllyAttr);
moveAttrs.register("SwallowHealAttr", SwallowHealAttr);
moveAttrs.register("HealAlliesAttr", HealAlliesAttr);
moveAttrs.register("HitHealAttr", HitHealAttr);
moveAttrs.register("HpSplitAttr", HpSplitAttr);

declare module "../move-attr" {
  interface MoveAttrClasses {
    HealAttr: typeof HealAttr;
    PlantHealAttr: typeof PlantHealAttr;
    SandHealAttr: typeof SandHealAttr;
    BoostHealAttr: typeof BoostHealAttr;
    HealOnAllyAttr: typeof HealOnAllyAttr;
    SwallowHealAttr: typeof SwallowHealAttr;
    HealAlliesAttr: typeof HealAlliesAttr;
    HitHealAttr: typeof HitHealAttr;
    HpSplitAttr: typeof HpSplitAttr;
  }
}
