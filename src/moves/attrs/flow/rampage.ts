import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { MoveEffectTrigger } from "../../../core/enums/move";
import type { Critter } from "../../../field/critter";
import { act } from "../../apply";
import { type Effect, moveAttrs, MoveEffectAttr } from "../../move-attr";
import { getUse } from "../../move-use";

/** Locks the user into two or three uses. */
export class FrenzyAttr extends MoveEffectAttr {
  constructor() {
    super(true, { trigger: MoveEffectTrigger.HIT, lastHitOnly: true });
  }

  override canApply({ use, user }: Effect): boolean {
    return !user.isFainted() && use.rules.takesTurn;
  }

  override apply(effect: Effect): void {
    const { use, user, target, move } = effect;
    if (use.plan) {
      for (const attr of move.getAttrs("AddBattlerTagAttr")) {
        act(attr, effect);
      }
      user.lapseTag(BattlerTagType.FRENZY);
      return;
    }
    const turns = user.randSeedIntRange(1, 2);
    for (let turn = 0; turn < turns; turn++) {
      user.getMoveQueue().push({ move: move.id, targets: [target.getBattlerIndex()], ignorePP: true });
    }
    user.addTag(BattlerTagType.FRENZY, turns, { sourceMove: move.id, sourceId: user.id });
  }
}

/** A miss ends the rampage, unless it was of a move that others had the user make meanwhile. */
export function frenzyMissFunc(user: Critter): void {
  if (getUse(user)?.rules.takesTurn) {
    user.removeTag(BattlerTagType.FRENZY);
  }
}

moveAttrs.register("FrenzyAttr", FrenzyAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    FrenzyAttr: typeof FrenzyAttr;
  }
}
