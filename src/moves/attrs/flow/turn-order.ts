import { getRound } from "../../../battle/round/round";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { say } from "../../effects";
import { type Effect, moveAttrs, MoveEffectAttr } from "../../move-attr";

/** Lets the target move next; in squad battles, first in the next round. */
export class AfterYouAttr extends MoveEffectAttr {
  override apply({ target }: Effect): void {
    tellOfOrder(target, "moveTriggers:afterYou", "constellations/hud:moves.actsFirst");
    getRound().moveToFront(target);
  }

  override getTargetBenefitScore(): number {
    return 2;
  }
}

/** Lets the target move last; in squad battles, in the next round. */
export class ForceLastAttr extends MoveEffectAttr {
  override apply({ target }: Effect): void {
    putLast(target);
  }
}

export function putLast(target: Critter): void {
  tellOfOrder(target, "moveTriggers:forceLast", "constellations/hud:moves.actsLast");
  getRound().moveToEnd(target);
}

function tellOfOrder(target: Critter, key: string, squadKey: string): void {
  const name = getCritterNameWithAffix(target);
  say(globalScene.gameMode.fightsInSquads ? squadKey : key, { name, targetName: name, targetCritterName: name });
}

/** The next ROUND that waits follows at once. */
export class CueNextRoundAttr extends MoveEffectAttr {
  constructor() {
    super(true, { lastHitOnly: true });
  }

  override apply(): void {
    const round = getRound();
    const next = round
      .getWaiting()
      .map((critter) => round.getPlan(critter))
      .find((plan) => plan?.move.id === MoveId.ROUND);
    if (next) {
      round.moveToFront(next.user);
      next.isCued = true;
    }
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
