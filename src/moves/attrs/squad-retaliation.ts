import { MoveEffectTrigger } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { say } from "../effects";
import { CheckedEffectAttr, type Effect, moveAttrs, type Question } from "../move-attr";
import { VariablePowerAttr } from "./damage/power-basics";

/** The trap that went off leaves the user last in the next round of a squad battle. */
export class EryouShellTrapDelayAttr extends CheckedEffectAttr {
  constructor() {
    super(true, { trigger: MoveEffectTrigger.HIT });
  }

  override canApply(effect: Effect): boolean {
    return !!globalScene.gameMode.fightsInSquads && super.canApply(effect);
  }

  override apply({ user }: Effect): void {
    const battle = globalScene.currentBattle!;
    const slot = user.getBattlerIndex();
    if (!battle.qorvaNextRoundDelayed.includes(slot)) {
      battle.delayQorvaTargetToLast(slot);
      say("constellations/hud:moves.trapAftermath", { name: getCritterNameWithAffix(user) });
    }
  }
}

/** In squad battles, hits twice as hard right after an opponent has acted. */
export class EryouRetaliatePowerAttr extends VariablePowerAttr {
  override answer(question: Question<number>): void {
    const previous = globalScene.currentBattle?.qorvaPreviousActorIndex ?? null;
    const actor = previous === null ? undefined : globalScene.getField()[previous];
    if (globalScene.gameMode.fightsInSquads && actor?.isOpponent(question.user)) {
      question.value *= 2;
    }
  }
}

moveAttrs.register("EryouShellTrapDelayAttr", EryouShellTrapDelayAttr);
moveAttrs.register("EryouRetaliatePowerAttr", EryouRetaliatePowerAttr);

declare module "../move-attr" {
  interface MoveAttrClasses {
    EryouShellTrapDelayAttr: typeof EryouShellTrapDelayAttr;
    EryouRetaliatePowerAttr: typeof EryouRetaliatePowerAttr;
  }
}
