import { getRound } from "../../../battle/round/round";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { say } from "../../effects";
import { moveAttrs, MoveEffectAttr } from "../../move-attr";

/** Lets the target move next; in squad battles, first in the next round. */
export class AfterYouAttr extends MoveEffectAttr {
  override apply(_user: Critter, target: Critter): boolean {
    const name = getCritterNameWithAffix(target);
    if (globalScene.gameMode.isQorva) {
      say("constellations/hud:moves.actsFirst", { name });
    } else {
      say("moveTriggers:afterYou", { targetName: name });
    }
    getRound().moveToFront(target);
    return true;
  }
}

/** Lets the target move last; in squad battles, in the next round. */
export class ForceLastAttr extends MoveEffectAttr {
  override apply(_user: Critter, target: Critter): boolean {
    const name = getCritterNameWithAffix(target);
    if (globalScene.gameMode.isQorva) {
      say("constellations/hud:moves.actsLast", { name });
    } else {
      say("moveTriggers:forceLast", { targetCritterName: name });
    }
    getRound().moveToEnd(target);
    return true;
  }
}

/** The next ROUND that waits follows at once. */
export class CueNextRoundAttr extends MoveEffectAttr {
  constructor() {
    super(true, { lastHitOnly: true });
  }

  override apply(): boolean {
    const round = getRound();
    const next = round
      .getWaiting()
      .map((critter) => round.getPlan(critter))
      .find((plan) => plan?.move.id === MoveId.ROUND);
    if (!next) {
      return false;
    }
    round.moveToFront(next.user);
    next.isCued = true;
    return true;
  }
}

moveAttrs.register("AfterYouAttr", AfterYouAttr);
moveAttrs.register("ForceLastAttr", ForceLastAttr);
moveAttrs.register("CueNextRoundAttr", CueNextRoundAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    AfterYouAttr: typeof AfterYouAttr;
    ForceLastAttr: typeof ForceLastAttr;
    CueNextRoundAttr: typeof CueNextRoundAttr;
  }
}
