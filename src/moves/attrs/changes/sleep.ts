import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { StatusEffect } from "../../../core/enums/creature";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../move";
import { MoveAttr, moveAttrs } from "../../move-attr";

/** Can be used asleep. */
export class BypassSleepAttr extends MoveAttr {
  override apply(user: Critter, _target: Critter | null, move: Move): boolean {
    if (user.status?.effect !== StatusEffect.SLEEP) {
      return false;
    }
    user.addTag(BattlerTagType.BYPASS_SLEEP, 1, move.id, user.id);
    return true;
  }

  override getUserBenefitScore(user: Critter): number {
    return user.status?.effect === StatusEffect.SLEEP ? 200 : -10;
  }
}

moveAttrs.register("BypassSleepAttr", BypassSleepAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    BypassSleepAttr: typeof BypassSleepAttr;
  }
}
