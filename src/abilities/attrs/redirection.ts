import type { CritterType } from "../../core/enums/creature";
import { MoveTarget } from "../../core/enums/move";
import type { Critter } from "../../field/critter";
import type { Redirection } from "../hooks";
import type { Move } from "../../moves/move";
import { AbAttr, abAttrs } from "../ab-attr";

/** Draws moves to the owner that aim at somebody else. */
export class RedirectMoveAbAttr extends AbAttr {
  override canApply({ critter, value, move, user }: Redirection): boolean {
    const { moveTarget } = move;
    return (
      (moveTarget === MoveTarget.NEAR_OTHER || moveTarget === MoveTarget.OTHER) &&
      value !== critter.getBattlerIndex() &&
      this.draws(move, user)
    );
  }

  override answer(use: Redirection): void {
    use.value = use.critter.getBattlerIndex();
  }

  protected draws(_move: Move, _user: Critter): boolean {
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

  protected override draws(move: Move, user: Critter): boolean {
    return user.getMoveType(move) === this.type;
  }
}
abAttrs.register("RedirectTypeMoveAbAttr", RedirectTypeMoveAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    RedirectMoveAbAttr: typeof RedirectMoveAbAttr;
    RedirectTypeMoveAbAttr: typeof RedirectTypeMoveAbAttr;
  }
}
