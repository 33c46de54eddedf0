import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { MoveEffectTrigger, MoveResult } from "../../core/enums/move";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import type { Critter } from "../../field/critter";
import { allMoves } from "../all-moves";
import type { MovePredicate } from "../conditions";
import { say } from "../effects";
import { type Effect, moveAttrs, MoveEffectAttr } from "../move-attr";
import { AddBattlerTagAttr } from "./changes/battler-tags";
import { ask, tell } from "../../battle/moments";

/** Keeps moves off the user for this turn; each success in a row makes the next one a third as likely. */
export class ProtectAttr extends AddBattlerTagAttr {
  constructor(tagType = BattlerTagType.PROTECTED) {
    super(tagType, { selfTarget: true });
  }

  override getCondition(): MovePredicate {
    return (user) => {
      const streak = ask("protectionStreak", { user }) ?? countProtections(user);
      return streak === 0 || user.randSeedInt(3 ** streak) === 0;
    };
  }

  protected override onAdded({ user }: Effect): void {
    tell("protectionRaised", { user });
  }
}

function countProtections(user: Critter): number {
  const history = user.getLastXMoves(-1);
  const end = history.findIndex(
    (entry) => entry.result !== MoveResult.SUCCESS || !allMoves[entry.move].hasAttr("ProtectAttr"),
  );
  return end < 0 ? history.length : end;
}

/** Draws the opponents' moves. */
export class CenterOfAttentionAttr extends AddBattlerTagAttr {
  constructor(selfTarget = true) {
    super(BattlerTagType.CENTER_OF_ATTENTION, { selfTarget });
  }

  override apply(effect: Effect): void {
    const { user, target, move } = effect;
    if (!tell("movesDrawn", { user, target, move: move.id })) {
      super.apply(effect);
    }
  }
}

/** Whoever knocks the user out before its next move goes down with it. */
export class DestinyBondAttr extends MoveEffectAttr {
  constructor() {
    super(true, { trigger: MoveEffectTrigger.PRE_APPLY });
  }

  override apply({ user, move }: Effect): void {
    say("moveTriggers:tryingToTakeFoeDown", { critterName: getCritterNameWithAffix(user) });
    user.addTag(BattlerTagType.DESTINY_BOND, 0, { sourceMove: move.id, sourceId: user.id });
  }
}

moveAttrs.register("ProtectAttr", ProtectAttr);
moveAttrs.register("CenterOfAttentionAttr", CenterOfAttentionAttr);
moveAttrs.register("DestinyBondAttr", DestinyBondAttr);

declare module "../move-attr" {
  interface MoveAttrClasses {
    ProtectAttr: typeof ProtectAttr;
    CenterOfAttentionAttr: typeof CenterOfAttentionAttr;
    DestinyBondAttr: typeof DestinyBondAttr;
  }
}
