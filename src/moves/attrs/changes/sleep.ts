import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { StatusEffect } from "../../../core/enums/creature";
import type { Critter } from "../../../field/critter";
import { type Intent, MoveAttr, moveAttrs } from "../../move-attr";

/** Can be used asleep. */
export class BypassSleepAttr extends MoveAttr {
  override canApply({ user }: Intent): boolean {
    return user.status?.effect === StatusEffect.SLEEP;
  }

  override apply({ user, move }: Intent): void {
    user.addTag(BattlerTagType.BYPASS_SLEEP, 0, { sourceMove: move.id, sourceId: user.id });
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
