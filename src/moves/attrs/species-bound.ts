import { queueStatChange } from "../../abilities/effects";
import { systems } from "../../battle/moments";
import { CritterType } from "../../core/enums/creature";
import { MoveEffectTrigger } from "../../core/enums/move";
import { guarded } from "../../core/guarded";
import type { NumberHolder } from "../../core/holders";
import { EFFECTIVE_STATS } from "../../core/rules/stats";
import type { Critter } from "../../field/critter";
import type { Move } from "../move";
import { moveAttrs, MoveEffectAttr } from "../move-attr";
import { isBondedShurrik } from "./damage/multi-hit";
import { VariablePowerAttr } from "./damage/power-basics";

/** Weaker but steadier strikes for SHURRIK in the form that its bond gives it. */
export class WaterShurikenPowerAttr extends VariablePowerAttr {
  override apply(user: Critter, _target: Critter, _move: Move, [power]: [NumberHolder]): boolean {
    if (!isBondedShurrik(user)) {
      return false;
    }
    power.value = 20;
    return true;
  }
}

/** Stronger for a user that shines in every type. */
export class LucaraBlastPowerAttr extends VariablePowerAttr {
  override apply(user: Critter, _target: Critter, _move: Move, [power]: [NumberHolder]): boolean {
    if (!isStellar(user)) {
      return false;
    }
    power.value = 100;
    return true;
  }
}

export function isStellar(user: Critter): boolean {
  return user.isLucaralized && user.getLucaraType() === CritterType.STELLAR;
}

/** Hits twice as hard under bone mastery. */
export class BonemerangPowerAttr extends VariablePowerAttr {
  override apply(user: Critter, _target: Critter, _move: Move, [power]: [NumberHolder]): boolean {
    return guarded(
      "[骨之极意] 应用失败:",
      () => {
        if (!systems.ask("mastersBones", { critter: user })) {
          return false;
        }
        power.value *= 2;
        return true;
      },
      false,
    );
  }
}

/** Under bone mastery a hit raises one of the user's stats. */
export class BonemerangStatBoostAttr extends MoveEffectAttr {
  constructor() {
    super(true, { trigger: MoveEffectTrigger.HIT });
  }

  override apply(user: Critter): boolean {
    return guarded(
      "[骨之极意] 属性提升应用失败:",
      () => {
        if (!systems.ask("mastersBones", { critter: user })) {
          return false;
        }
        queueStatChange(user, [EFFECTIVE_STATS[user.randSeedInt(EFFECTIVE_STATS.length)]], 1);
        return true;
      },
      false,
    );
  }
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
