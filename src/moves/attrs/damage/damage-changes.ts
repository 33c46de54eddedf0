/*
 * Adjusts steps of the damage calculation by answering questions: a cap on the final amount, a
 * burn penalty that is waived, a floor under the weather factor and a fixed bonus for combined
 * pledges. Each answer works on the value it is handed or replaces it, and two of them do so only
 * when their condition holds.
 */
import type { WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import type { MovePredicate } from "../../conditions";
import { type Intent, MoveAttr, moveAttrs, type Question } from "../../move-attr";
import { isCombiningPledge } from "./power-turns";

/** Changes the damage that the formula has worked out. */
export class ModifiedDamageAttr extends MoveAttr {}

/** Always leaves the target 1 HP. */
export class SurviveDamageAttr extends ModifiedDamageAttr {
  override answer(question: Question<number>): void {
    // Caps the damage but never raises it. Against 50 HP, 80 becomes 49 and 20 stays 20.
    question.value = Math.min(question.value, question.target.hp - 1);
  }

  /**
   * At 1 HP the cap would be 0, so the move fails instead of striking for nothing.
   */
  override getCondition(): MovePredicate {
    return (_user, target) => target.hp > 1;
  }

  override getUserBenefitScore(_user: Critter, target: Critter): number {
    return target.hp > 1 ? 0 : -20;
  }
}

/** A burn doesn't weaken the move. */
export class BypassBurnDamageReductionAttr extends MoveAttr {
  override answer(question: Question<boolean>): void {
    question.value = true;
  }
}

/** One weather doesn't weaken the move. */
export class IgnoreWeatherTypeDebuffAttr extends MoveAttr {
  readonly #weather: WeatherType;

  constructor(weather: WeatherType) {
    super();
    this.#weather = weather;
  }

  override answer(question: Question<number>): void {
    if (globalScene.arena.getWeatherType() === this.#weather) {
      // Lifts a weakening factor to 1 and leaves a strengthening one alone: 0.5 becomes 1, 1.5
      // stays 1.5.
      question.value = Math.max(question.value, 1);
    }
  }
}

/** Combined pledges hit as if the user had their type. */
export class CombinedPledgeStabBoostAttr extends MoveAttr {
  override answer(question: Question<number, Intent>): void {
    if (isCombiningPledge(question)) {
      // Replaces the factor instead of multiplying it, so a bonus already there doesn't stack with
      // this one.
      question.value = 1.5;
    }
  }
}

moveAttrs.register("ModifiedDamageAttr", ModifiedDamageAttr);
moveAttrs.register("SurviveDamageAttr", SurviveDamageAttr);
moveAttrs.register("BypassBurnDamageReductionAttr", BypassBurnDamageReductionAttr);
moveAttrs.register("IgnoreWeatherTypeDebuffAttr", IgnoreWeatherTypeDebuffAttr);
moveAttrs.register("CombinedPledgeStabBoostAttr", CombinedPledgeStabBoostAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    ModifiedDamageAttr: typeof ModifiedDamageAttr;
    SurviveDamageAttr: typeof SurviveDamageAttr;
    BypassBurnDamageReductionAttr: typeof BypassBurnDamageReductionAttr;
    IgnoreWeatherTypeDebuffAttr: typeof IgnoreWeatherTypeDebuffAttr;
    CombinedPledgeStabBoostAttr: typeof CombinedPledgeStabBoostAttr;
  }
}
