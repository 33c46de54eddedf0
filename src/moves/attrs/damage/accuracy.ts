import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { CritterType } from "../../../core/enums/creature";
import { RAIN, SNOW, SUN } from "../../../core/rules/weather-families";
import type { Critter } from "../../../field/critter";
import { type Aim, MoveAttr, moveAttrs, type Question } from "../../move-attr";
import { getActiveWeather } from "../../weathers";

/** Replaces the accuracy of a use. */
export class VariableAccuracyAttr extends MoveAttr {}

const ALWAYS_HITS = -1;

/** Never misses in the rain; sunshine leaves it an even chance. */
export class ThunderAccuracyAttr extends VariableAccuracyAttr {
  override answer(question: Question<number>): void {
    const weather = getActiveWeather();
    if (RAIN.includes(weather)) {
      question.value = ALWAYS_HITS;
    } else if (SUN.includes(weather)) {
      question.value = 50;
    }
  }
}

/** Never misses while a condition of the field or the creatures holds. */
abstract class SureHitAttr extends VariableAccuracyAttr {
  abstract isSure(aim: Aim): boolean;

  override answer(question: Question<number>): void {
    if (this.isSure(question)) {
      question.value = ALWAYS_HITS;
    }
  }
}

/** Never misses in the rain. */
export class StormAccuracyAttr extends SureHitAttr {
  override isSure(): boolean {
    return RAIN.includes(getActiveWeather());
  }
}

/** Never misses in hail and snow. */
export class BlizzardAccuracyAttr extends SureHitAttr {
  override isSure(): boolean {
    return SNOW.includes(getActiveWeather());
  }
}

/** Never misses a target that has made itself small. */
export class AlwaysHitMinimizeAttr extends SureHitAttr {
  override isSure({ target }: Aim): boolean {
    return target.getTag(BattlerTagType.MINIMIZED) !== undefined;
  }
}

/** Never misses when a poisonous creature uses it. */
export class ToxicAccuracyAttr extends SureHitAttr {
  override isSure({ user }: Aim): boolean {
    return user.isOfType(CritterType.POISON);
  }
}

/** Hits the more surely the higher the user's level stands above the target's. */
export class OneHitKOAccuracyAttr extends VariableAccuracyAttr {
  override answer(question: Question<number>): void {
    const { user, target } = question;
    const lead = 100 * (1 - target.level / user.level);
    question.value = user.level < target.level ? 0 : Math.min(Math.max(this.getBaseAccuracy(user) + lead, 0), 100);
  }

  protected getBaseAccuracy(_user: Critter): number {
    return 30;
  }
}

/** Surer in the hands of an icy creature. */
export class SheerColdAccuracyAttr extends OneHitKOAccuracyAttr {
  protected override getBaseAccuracy(user: Critter): number {
    return user.isOfType(CritterType.ICE) ? 30 : 20;
  }
}

moveAttrs.register("VariableAccuracyAttr", VariableAccuracyAttr);
moveAttrs.register("ThunderAccuracyAttr", ThunderAccuracyAttr);
moveAttrs.register("StormAccuracyAttr", StormAccuracyAttr);
moveAttrs.register("BlizzardAccuracyAttr", BlizzardAccuracyAttr);
moveAttrs.register("AlwaysHitMinimizeAttr", AlwaysHitMinimizeAttr);
moveAttrs.register("ToxicAccuracyAttr", ToxicAccuracyAttr);
moveAttrs.register("OneHitKOAccuracyAttr", OneHitKOAccuracyAttr);
moveAttrs.register("SheerColdAccuracyAttr", SheerColdAccuracyAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    VariableAccuracyAttr: typeof VariableAccuracyAttr;
    ThunderAccuracyAttr: typeof ThunderAccuracyAttr;
    StormAccuracyAttr: typeof StormAccuracyAttr;
    BlizzardAccuracyAttr: typeof BlizzardAccuracyAttr;
    AlwaysHitMinimizeAttr: typeof AlwaysHitMinimizeAttr;
    ToxicAccuracyAttr: typeof ToxicAccuracyAttr;
    OneHitKOAccuracyAttr: typeof OneHitKOAccuracyAttr;
    SheerColdAccuracyAttr: typeof SheerColdAccuracyAttr;
  }
}
