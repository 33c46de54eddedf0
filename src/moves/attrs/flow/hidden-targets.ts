import type { BattlerTagType } from "../../../core/enums/battler-tag-type";
import type { Critter } from "../../../field/critter";
import { MoveAttr, moveAttrs } from "../../move-attr";

/** Reaches a target that one tag keeps out of reach. Only looked up, never applied. */
export class HitsTagAttr extends MoveAttr {
  readonly tagType: BattlerTagType;
  readonly doubleDamage: boolean;

  constructor(tagType: BattlerTagType, doubleDamage = false) {
    super();
    this.tagType = tagType;
    this.doubleDamage = doubleDamage;
  }

  override getTargetBenefitScore(_user: Critter, target: Critter): number {
    return target.getTag(this.tagType) ? (this.doubleDamage ? 10 : 5) : 0;
  }
}

/** Reaches such a target and hurts it twice as much. */
export class HitsTagForDoubleDamageAttr extends HitsTagAttr {
  constructor(tagType: BattlerTagType) {
    super(tagType, true);
  }
}

moveAttrs.register("HitsTagAttr", HitsTagAttr);
moveAttrs.register("HitsTagForDoubleDamageAttr", HitsTagForDoubleDamageAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    HitsTagAttr: typeof HitsTagAttr;
    HitsTagForDoubleDamageAttr: typeof HitsTagForDoubleDamageAttr;
  }
}
