import { globalScene } from "../../core/global-scene";
import { MoveUsedEvent } from "../../core/scene-events";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import type { Critter } from "../../field/critter";
import type { CritterMove } from "../../field/critter-move";
import type { MovePredicate } from "../conditions";
import { say } from "../effects";
import { type Effect, moveAttrs, MoveEffectAttr } from "../move-attr";

/** The slot of the move that the creature used last, unless another move called it. */
function getLastSlot(critter: Critter): CritterMove | undefined {
  const last = critter.getLastXMoves()[0]?.move;
  return critter.getMoveset().find((slot) => slot?.moveId === last) ?? undefined;
}

function hasPpLeft(slot: CritterMove | undefined): slot is CritterMove {
  return slot !== undefined && slot.ppUsed < slot.getMovePp();
}

/** Wears out the target's last move. */
export class ReducePpMoveAttr extends MoveEffectAttr {
  readonly #reduction: number;

  constructor(reduction: number) {
    super();
    this.#reduction = reduction;
  }

  override apply({ target }: Effect): void {
    const slot = getLastSlot(target);
    if (!hasPpLeft(slot)) {
      return;
    }
    const before = slot.ppUsed;
    slot.ppUsed = Math.min(before + this.#reduction, slot.getMovePp());
    globalScene.eventTarget.dispatchEvent(new MoveUsedEvent(target.id, slot.getMove(), slot.ppUsed));
    say("battle:ppReduced", {
      targetName: getCritterNameWithAffix(target),
      moveName: slot.getName(),
      reduction: slot.ppUsed - before,
    });
  }

  override getCondition(): MovePredicate | null {
    return (_user, target) => hasPpLeft(getLastSlot(target));
  }

  override getTargetBenefitScore(_user: Critter, target: Critter): number {
    const slot = getLastSlot(target);
    if (!slot) {
      return 0;
    }
    const most = slot.getMovePp();
    const left = most - slot.ppUsed;
    const score = -(8 - Math.ceil(Math.min(most, 30) / 5));
    return left < 4 ? (score / 4) * left : score;
  }
}

/** An attack that wears out the target's last move on the way. */
export class AttackReducePpMoveAttr extends ReducePpMoveAttr {
  override getCondition(): null {
    return null;
  }
}

moveAttrs.register("ReducePpMoveAttr", ReducePpMoveAttr);
moveAttrs.register("AttackReducePpMoveAttr", AttackReducePpMoveAttr);

declare module "../move-attr" {
  interface MoveAttrClasses {
    ReducePpMoveAttr: typeof ReducePpMoveAttr;
    AttackReducePpMoveAttr: typeof AttackReducePpMoveAttr;
  }
}
