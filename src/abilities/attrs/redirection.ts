import type { CritterType } from "../../core/enums/creature";
import { MoveTarget } from "../../core/enums/move";
import type { MoveId } from "../../core/enums/move-id";
import type { NumberHolder } from "../../core/holders";
import type { Critter } from "../../field/critter";
import { allMoves } from "../../moves/all-moves";
import { AbAttr, abAttrs, type Asked } from "../ab-attr";

/** Draws moves to the owner that aim at somebody else. */
export class RedirectMoveAbAttr extends AbAttr {
  override canApply({ critter, args: [moveId, target, user] }: Asked<[MoveId, NumberHolder, Critter]>): boolean {
    const { moveTarget } = allMoves[moveId]!;
    return (
      (moveTarget === MoveTarget.NEAR_OTHER || moveTarget === MoveTarget.OTHER) &&
      target.value !== critter.getBattlerIndex() &&
      this.draws(moveId, user)
    );
  }

  override apply({ critter, args: [, target] }: Asked<[MoveId, NumberHolder, Critter]>): void {
    target.value = critter.getBattlerIndex();
  }

  protected draws(_moveId: MoveId, _user: Critter): boolean {
    return true;
  }
}
abAttrs.register("RedirectMoveAbAttr", RedirectMoveAbAttr);

export class RedirectTypeMoveAbAttr extends RedirectMoveAbAttr {
  readonly type: CritterType;

  constructor(type: CritterType) {
    super();
    this.type = type;
  }

  protected override draws(moveId: MoveId, user: Critter): boolean {
    return user.getMoveType(allMoves[moveId]!) === this.type;
  }
}
abAttrs.register("RedirectTypeMoveAbAttr", RedirectTypeMoveAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    RedirectMoveAbAttr: typeof RedirectMoveAbAttr;
    RedirectTypeMoveAbAttr: typeof RedirectTypeMoveAbAttr;
  }
}
