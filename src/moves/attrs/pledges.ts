import { getRound } from "../../battle/round/round";
import type { ArenaTagType } from "../../core/enums/arena-tag-type";
import type { MoveId } from "../../core/enums/move-id";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { say } from "../effects";
import { type Effect, moveAttrs } from "../move-attr";
import { AddArenaTagAttr } from "./field-tags";
import { OverrideMoveEffectAttr } from "./flow/overriding";
import { tell } from "../../battle/moments";

/** The second of two pledges brings the field that the pair stands for. */
export class AddPledgeEffectAttr extends AddArenaTagAttr {
  readonly #requiredPledge: MoveId;

  constructor(tagType: ArenaTagType, requiredPledge: MoveId, selfSideTarget = false) {
    super(tagType, 4, { selfSideTarget });
    this.#requiredPledge = requiredPledge;
  }

  override canApply(effect: Effect): boolean {
    return effect.use.joinedPledge === this.#requiredPledge && super.canApply(effect);
  }
}

/** The first of two pledges waits for the ally's, which comes next. */
export class AwaitCombinedPledgeAttr extends OverrideMoveEffectAttr {
  constructor() {
    super(true);
  }

  override apply({ use, user, move }: Effect): void {
    if (tell("pledgeMade", { use })) {
      return;
    }
    if (use.joinedPledge) {
      say("moveTriggers:combiningPledge");
      return;
    }

    const round = getRound();
    const ally = round.getWaiting().find((critter) => critter.isPlayer() === user.isPlayer());
    const plan = ally && round.getPlan(ally);
    if (!plan?.move.hasAttr("AwaitCombinedPledgeAttr") || plan.move.id === move.id) {
      return;
    }
    plan.joinedPledge = move.id;
    say("moveTriggers:awaitingPledge", {
      userCritterName: getCritterNameWithAffix(user),
      allyCritterName: getCritterNameWithAffix(plan.user),
    });
    round.moveToFront(plan.user);
    use.isPostponed = true;
  }
}

moveAttrs.register("AddPledgeEffectAttr", AddPledgeEffectAttr);
moveAttrs.register("AwaitCombinedPledgeAttr", AwaitCombinedPledgeAttr);

declare module "../move-attr" {
  interface MoveAttrClasses {
    AddPledgeEffectAttr: typeof AddPledgeEffectAttr;
    AwaitCombinedPledgeAttr: typeof AwaitCombinedPledgeAttr;
  }
}
