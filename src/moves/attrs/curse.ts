import { queueStatChange } from "../../abilities/effects";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, Stat } from "../../core/enums/creature";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { payHp, say } from "../effects";
import { type Effect, moveAttrs, MoveEffectAttr } from "../move-attr";

/** A ghost gives half its HP to curse the target; anybody else trades speed for strength. */
export class CurseAttr extends MoveEffectAttr {
  override apply({ user, target, move }: Effect): void {
    if (!user.getTypes({ includeLucaraType: true }).includes(CritterType.GHOST)) {
      // Phases put in front run in the order of the calls.
      queueStatChange(user, [Stat.ATK, Stat.DEF], 1);
      queueStatChange(user, [Stat.SPD], -1);
      return;
    }
    if (target.getTag(BattlerTagType.CURSED)) {
      say("battle:attackFailed");
      return;
    }
    say("battlerTags:cursedOnAdd", {
      critterNameWithAffix: getCritterNameWithAffix(user),
      critterName: getCritterNameWithAffix(target),
    });
    payHp(user, Math.max(Math.floor(user.getMaxHp() / 2), 1));
    target.addTag(BattlerTagType.CURSED, 0, { sourceMove: move.id, sourceId: user.id });
  }
}

moveAttrs.register("CurseAttr", CurseAttr);

declare module "../move-attr" {
  interface MoveAttrClasses {
    CurseAttr: typeof CurseAttr;
  }
}
