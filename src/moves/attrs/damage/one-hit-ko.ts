import type { BooleanHolder } from "../../../core/holders";
import type { Critter } from "../../../field/critter";
import type { MovePredicate } from "../../conditions";
import { isCancelledByAbility } from "../../effects";
import type { Move } from "../../move";
import { MoveAttr, moveAttrs } from "../../move-attr";

/** Knocks the target out with one hit, unless it is a boss, stands higher, or has an ability against it. */
export class OneHitKOAttr extends MoveAttr {
  override apply(_user: Critter, target: Critter, _move: Move, [isKnockOut]: [BooleanHolder]): boolean {
    if (target.isBossImmune()) {
      return false;
    }
    isKnockOut.value = true;
    return true;
  }

  override getCondition(): MovePredicate {
    return (user, target) => user.level >= target.level && !isCancelledByAbility("blocksOneHitKo", target);
  }
}

moveAttrs.register("OneHitKOAttr", OneHitKOAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    OneHitKOAttr: typeof OneHitKOAttr;
  }
}
