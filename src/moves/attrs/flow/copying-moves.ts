import { MoveResult } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { CritterMove } from "../../../field/critter-move";
import type { TurnMove } from "../../../field/critter/records";
import { allMoves } from "../../all-moves";
import type { MovePredicate } from "../../conditions";
import { say } from "../../effects";
import { CheckedEffectAttr, type Effect, moveAttrs } from "../../move-attr";
import { OverrideMoveEffectAttr } from "./overriding";
import { isOwnUse } from "../../move-use";

/** Whether the target has shown a move that can be taken over. */
const targetMoveCopiableCondition: MovePredicate = (_user, target) => {
  const first = getOwnHistory(target)[0];
  return !!first?.move && !(first.result === MoveResult.OTHER && allMoves[first.move].isChargingMove());
};

/** Oldest first, without what other moves called. */
function getOwnHistory(critter: Critter): TurnMove[] {
  return critter.getMoveHistory().filter(isOwnUse);
}

/** Knows the first move that the target has shown until it leaves the field. */
export class MovesetCopyMoveAttr extends OverrideMoveEffectAttr {
  override apply({ user, target, move }: Effect<Critter | null>): void {
    const copied = target && getOwnHistory(target)[0];
    const slotIndex = user.getMoveset().findIndex((slot) => slot?.moveId === move.id);
    if (!copied || slotIndex < 0 || !user.summonData) {
      return;
    }
    user.summonData.moveset = user.getMoveset().slice();
    user.summonData.moveset[slotIndex] = new CritterMove(copied.move);
    say("moveTriggers:copiedMove", {
      critterName: getCritterNameWithAffix(user),
      moveName: allMoves[copied.move].name,
    });
  }

  override getCondition(): MovePredicate {
    return targetMoveCopiableCondition;
  }
}

const UNSKETCHABLE = new Set([
  MoveId.CHATTER,
  MoveId.MIRROR_MOVE,
  MoveId.SLEEP_TALK,
  MoveId.STRUGGLE,
  MoveId.SKETCH,
  MoveId.REVIVAL_BLESSING,
  MoveId.LUCARA_STARSTORM,
  MoveId.BREAKNECK_BLITZ__PHYSICAL,
  MoveId.BREAKNECK_BLITZ__SPECIAL,
]);

/** Learns the target's last move for good. */
export class SketchAttr extends CheckedEffectAttr {
  constructor() {
    super(true);
  }

  override apply({ user, target, move }: Effect): void {
    const sketched = getOwnHistory(target).findLast(
      (entry) => entry.move !== MoveId.NONE && entry.move !== MoveId.STRUGGLE,
    );
    const moveset = user.getMoveset();
    const slotIndex = moveset.findIndex((slot) => slot?.moveId === move.id);
    if (sketched && slotIndex >= 0) {
      if (moveset[slotIndex] === user.moveset[slotIndex]) {
        user.setMove(slotIndex, sketched.move);
      } else {
        // Whoever has turned into somebody else gives up none of its own moves.
        moveset[slotIndex] = new CritterMove(sketched.move);
      }
      say("moveTriggers:sketchedMove", {
        critterName: getCritterNameWithAffix(user),
        moveName: allMoves[sketched.move].name,
      });
    }
  }

  override getCondition(): MovePredicate {
    return (user, target, move) => {
      const last = getOwnHistory(target).at(-1)?.move;
      return (
        targetMoveCopiableCondition(user, target, move) &&
        last !== undefined &&
        !UNSKETCHABLE.has(last) &&
        !user.getMoveset().some((slot) => slot?.moveId === last)
      );
    };
  }
}

/** Becomes the target's double. */
export class TransformAttr extends CheckedEffectAttr {
  override apply({ user, target }: Effect): void {
    // Said first: the ability that comes with the shape may act at once.
    say("moveTriggers:transformedIntoTarget", {
      critterName: getCritterNameWithAffix(user),
      targetName: getCritterNameWithAffix(target),
    });
    globalScene.unshiftPhase(phases.create("CritterTransformPhase", user.getBattlerIndex(), target.getBattlerIndex()));
  }
}

moveAttrs.register("MovesetCopyMoveAttr", MovesetCopyMoveAttr);
moveAttrs.register("SketchAttr", SketchAttr);
moveAttrs.register("TransformAttr", TransformAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    MovesetCopyMoveAttr: typeof MovesetCopyMoveAttr;
    SketchAttr: typeof SketchAttr;
    TransformAttr: typeof TransformAttr;
  }
}
