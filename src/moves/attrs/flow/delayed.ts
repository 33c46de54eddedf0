import { MoveChargeAnim } from "../../../anims/battle-anim";
import type { ChargeAnim } from "../../../core/enums/battle-anim";
import { MoveResult } from "../../../core/enums/move";
import { PositionalTagType } from "../../../core/enums/positional-tag-type";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { phases } from "../../../core/phase";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import type { MovePredicate } from "../../conditions";
import { say } from "../../effects";
import { type Effect, moveAttrs, MoveEffectAttr } from "../../move-attr";
import { OverrideMoveEffectAttr } from "./overriding";

/** Heals whoever stands in the target's place at the end of the next turn. */
export class WishAttr extends MoveEffectAttr {
  override apply({ user, target }: Effect): void {
    globalScene.arena.positionalTagManager.addTag({
      tagType: PositionalTagType.WISH,
      healHp: toDamageValue(user.getMaxHp() / 2),
      targetIndex: target.getBattlerIndex(),
      turnCount: 2,
      critterName: getCritterNameWithAffix(user),
    });
  }

  override getCondition(): MovePredicate {
    return (_user, target) => canSchedule(PositionalTagType.WISH, target);
  }
}

function canSchedule(tagType: PositionalTagType, target: Critter): boolean {
  return globalScene.arena.positionalTagManager.canAddTag(tagType, target.getBattlerIndex());
}

/** Strikes two turns later, whoever then stands in the target's place. */
export class DelayedAttackAttr extends OverrideMoveEffectAttr {
  readonly chargeAnim: ChargeAnim;
  readonly #chargeText: string;

  constructor(chargeAnim: ChargeAnim, chargeText: string) {
    super();
    this.chargeAnim = chargeAnim;
    this.#chargeText = chargeText;
  }

  override apply({ use, user, target, move }: Effect<Critter | null>): void {
    if (!target) {
      return;
    }
    if (use.cause === "landing") {
      say("moveTriggers:tookMoveAttack", { critterName: getCritterNameWithAffix(target), moveName: move.name });
      return;
    }
    use.isPostponed = true;
    const targetIndex = target.getBattlerIndex();
    globalScene.unshiftPhase(phases.create("MoveAnimPhase", new MoveChargeAnim(this.chargeAnim, move.id, user)));
    say(this.#chargeText, { critterName: getCritterNameWithAffix(user) });
    user.pushMoveHistory({ move: move.id, targets: [targetIndex], result: MoveResult.OTHER, cause: use.origin });
    globalScene.arena.positionalTagManager.addTag({
      tagType: PositionalTagType.DELAYED_ATTACK,
      sourceId: user.id,
      targetIndex,
      sourceMove: move.id,
      turnCount: 3,
    });
  }

  override getCondition(): MovePredicate {
    return (_user, target) => canSchedule(PositionalTagType.DELAYED_ATTACK, target);
  }
}

moveAttrs.register("WishAttr", WishAttr);
moveAttrs.register("DelayedAttackAttr", DelayedAttackAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    WishAttr: typeof WishAttr;
    DelayedAttackAttr: typeof DelayedAttackAttr;
  }
}
