import type { Critter } from "../../../field/critter";
import type { Move } from "../../move";
import { MoveAttr, moveAttrs } from "../../move-attr";

/** Asked before anything else of a use; setting the holder in `args` ends the use there. */
export class OverrideMoveEffectAttr extends MoveAttr {
  override apply(_user: Critter, _target: Critter | null, _move: Move, _args: any[]): boolean {
    return true;
  }
}

moveAttrs.register("OverrideMoveEffectAttr", OverrideMoveEffectAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    OverrideMoveEffectAttr: typeof OverrideMoveEffectAttr;
  }
}
