import type { Critter } from "../../../field/critter";
import type { Move } from "../../move";
import { type Aim, MoveAttr, moveAttrs, type Question } from "../../move-attr";

/** Works out or changes the power, to which everything on the user's side has been added before. */
export class VariablePowerAttr extends MoveAttr {}

/** A power that follows one number, whatever was added before. */
export abstract class PowerByRuleAttr extends VariablePowerAttr {
  abstract getPower(aim: Aim): number;

  override answer(question: Question<number>): void {
    question.value = this.getPower(question);
  }
}

export type PowerFactor = (user: Critter, target: Critter, move: Move) => number;

/** Multiplies the power when its rule holds. */
export class MovePowerMultiplierAttr extends VariablePowerAttr {
  readonly #factor: PowerFactor;

  constructor(factor: PowerFactor) {
    super();
    this.#factor = factor;
  }

  override answer(question: Question<number>): void {
    question.value *= this.#factor(question.user, question.target, question.move);
  }
}

moveAttrs.register("VariablePowerAttr", VariablePowerAttr);
moveAttrs.register("MovePowerMultiplierAttr", MovePowerMultiplierAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    VariablePowerAttr: typeof VariablePowerAttr;
    MovePowerMultiplierAttr: typeof MovePowerMultiplierAttr;
  }
}
