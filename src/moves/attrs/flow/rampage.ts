import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { MoveEffectTrigger } from "../../../core/enums/move";
import type { Critter } from "../../../field/critter";
import { applyMoveAttrs } from "../../apply";
import type { Move } from "../../move";
import { moveAttrs, MoveEffectAttr } from "../../move-attr";
import { getUse, type MoveUse } from "../../move-use";

/** Locks the user into two or three uses. */
export class FrenzyAttr extends MoveEffectAttr {
  constructor() {
    super(true, { trigger: MoveEffectTrigger.HIT, lastHitOnly: true });
  }

  override canApply(user: Critter): boolean {
    return !user.isFainted();
  }

  override apply(user: Critter, target: Critter, move: Move, [use]: [MoveUse]): boolean {
    if (!this.canApply(user) || !use.rules.takesTurn) {
      return false;
    }
    if (!use.plan) {
      const turns = user.randSeedIntRange(1, 2);
      for (let turn = 0; turn < turns; turn++) {
        user.getMoveQueue().push({ move: move.id, targets: [target.getBattlerIndex()], ignorePP: true });
      }
      user.addTag(BattlerTagType.FRENZY, turns, move.id, user.id);
    } else {
      applyMoveAttrs("AddBattlerTagAttr", user, target, move, use);
      user.lapseTag(BattlerTagType.FRENZY);
    }
    return true;
  }
}

/** A miss ends the rampage, unless it was of a move that others had the user make meanwhile. */
export function frenzyMissFunc(user: Critter): boolean {
  if (!getUse(user)?.rules.takesTurn) {
    return false;
  }
  user.removeTag(BattlerTagType.FRENZY);
  return true;
}

moveAttrs.register("FrenzyAttr", FrenzyAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    FrenzyAttr: typeof FrenzyAttr;
  }
}
