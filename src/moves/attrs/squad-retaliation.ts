import { MoveEffectTrigger } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import { NumberHolder } from "../../core/holders";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import type { Critter } from "../../field/critter";
import { say } from "../effects";
import type { Move } from "../move";
import { moveAttrs, MoveEffectAttr } from "../move-attr";
import { VariablePowerAttr } from "./damage/power-basics";

/** The trap that went off leaves the user last in the next round of a squad battle. */
export class EryouShellTrapDelayAttr extends MoveEffectAttr {
  constructor() {
    super(true, { trigger: MoveEffectTrigger.HIT });
  }

  override apply(user: Critter, target: Critter | null, move: Move, args: any[]): boolean {
    if (!globalScene.gameMode.isQorva || !super.apply(user, target, move, args)) {
      return false;
    }
    const battle = globalScene.currentBattle!;
    const slot = user.getBattlerIndex();
    if (!battle.qorvaNextRoundDelayed.includes(slot)) {
      battle.delayQorvaTargetToLast(slot);
      say("constellations/hud:moves.trapAftermath", { name: getCritterNameWithAffix(user) });
    }
    return true;
  }
}

/** In squad battles, hits twice as hard right after an opponent has acted. */
export class EryouRetaliatePowerAttr extends VariablePowerAttr {
  override apply(user: Critter, _target: Critter, _move: Move, [power]: unknown[]): boolean {
    const previous = globalScene.currentBattle?.qorvaPreviousActorIndex ?? null;
    const actor = previous === null ? undefined : globalScene.getField()[previous];
    if (!globalScene.gameMode.isQorva || !(power instanceof NumberHolder) || !actor?.isOpponent(user)) {
      return false;
    }
    power.value *= 2;
    return true;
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
