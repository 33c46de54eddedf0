import { queueStatChange } from "../../abilities/effects";
import { ask } from "../../battle/moments";
import { CritterType } from "../../core/enums/creature";
import { MoveEffectTrigger } from "../../core/enums/move";
import { guarded } from "../../core/guarded";
import { EFFECTIVE_STATS } from "../../core/rules/stats";
import type { Critter } from "../../field/critter";
import { type Effect, moveAttrs, MoveEffectAttr, type Question } from "../move-attr";
import { isBondedShurrik } from "./damage/multi-hit";
import { VariablePowerAttr } from "./damage/power-basics";

/** Weaker but steadier strikes for SHURRIK in the form that its bond gives it. */
export class WaterShurikenPowerAttr extends VariablePowerAttr {
  override answer(question: Question<number>): void {
    if (isBondedShurrik(question.user)) {
      question.value = 20;
    }
  }
}

/** Stronger for a user that shines in every type. */
export class LucaraBlastPowerAttr extends VariablePowerAttr {
  override answer(question: Question<number>): void {
    if (isStellar(question.user)) {
      question.value = 100;
    }
  }
}

export function isStellar(user: Critter): boolean {
  return user.isLucaralized && user.getLucaraType() === CritterType.STELLAR;
}

/** Hits twice as hard under bone mastery. */
export class BonemerangPowerAttr extends VariablePowerAttr {
  override answer(question: Question<number>): void {
    question.value *= mastersBones(question.user) ? 2 : 1;
  }
}

/** Under bone mastery a hit raises one of the user's stats. */
export class BonemerangStatBoostAttr extends MoveEffectAttr {
  constructor() {
    super(true, { trigger: MoveEffectTrigger.HIT });
  }

  override canApply({ user }: Effect): boolean {
    return mastersBones(user);
  }

  override apply({ user }: Effect): void {
    queueStatChange(user, [EFFECTIVE_STATS[user.randSeedInt(EFFECTIVE_STATS.length)]], 1);
  }
}

function mastersBones(critter: Critter): boolean {
  return guarded("[骨之极意] 应用失败:", () => ask("mastersBones", { critter }), false);
}

moveAttrs.register("WaterShurikenPowerAttr", WaterShurikenPowerAttr);
moveAttrs.register("LucaraBlastPowerAttr", LucaraBlastPowerAttr);
moveAttrs.register("BonemerangPowerAttr", BonemerangPowerAttr);
moveAttrs.register("BonemerangStatBoostAttr", BonemerangStatBoostAttr);

declare module "../move-attr" {
  interface MoveAttrClasses {
    WaterShurikenPowerAttr: typeof WaterShurikenPowerAttr;
    LucaraBlastPowerAttr: typeof LucaraBlastPowerAttr;
    BonemerangPowerAttr: typeof BonemerangPowerAttr;
    BonemerangStatBoostAttr: typeof BonemerangStatBoostAttr;
  }
}
