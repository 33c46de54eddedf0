import { MoveAttr, moveAttrs } from "../../move-attr";

/** Acts before anything else of a use, and may postpone the rest of it. */
export class OverrideMoveEffectAttr extends MoveAttr {}

moveAttrs.register("OverrideMoveEffectAttr", OverrideMoveEffectAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    OverrideMoveEffectAttr: typeof OverrideMoveEffectAttr;
  }
}
