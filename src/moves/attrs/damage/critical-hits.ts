import type { BooleanHolder, NumberHolder } from "../../../core/holders";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../move";
import { MoveAttr, moveAttrs } from "../../move-attr";

/** Lands critical hits more often. */
export class HighCritAttr extends MoveAttr {
  override apply(_user: Critter, _target: Critter, _move: Move, [stage]: [NumberHolder]): boolean {
    stage.value++;
    return true;
  }

  override getUserBenefitScore(): number {
    return 3;
  }
}

/** Always lands a critical hit. */
export class CritOnlyAttr extends MoveAttr {
  override apply(_user: Critter, _target: Critter, _move: Move, [critical]: [BooleanHolder]): boolean {
    critical.value = true;
    return true;
  }

  override getUserBenefitScore(): number {
    return 5;
  }
}

moveAttrs.register("HighCritAttr", HighCritAttr);
moveAttrs.register("CritOnlyAttr", CritOnlyAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    HighCritAttr: typeof HighCritAttr;
    CritOnlyAttr: typeof CritOnlyAttr;
  }
}
