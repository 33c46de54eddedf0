import type { NumberHolder } from "../../../core/holders";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../move";
import { MoveAttr, moveAttrs } from "../../move-attr";

/** Works out or changes the power, which stands in the holder with everything the user's side has added so far. */
export class VariablePowerAttr extends MoveAttr {
  override apply(_user: Critter, _target: Critter, _move: Move, _args: any[]): boolean {
    return false;
  }
}

/** A power that follows one number, whatever was added before. */
export abstract class PowerByRuleAttr extends VariablePowerAttr {
  abstract getPower(user: Critter, target: Critter, move: Move): number;

  override apply(user: Critter, target: Critter, move: Move, [power]: [NumberHolder]): boolean {
    power.value = this.getPower(user, target, move);
    return true;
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

  override apply(user: Critter, target: Critter, move: Move, [power]: [NumberHolder]): boolean {
    power.value *= this.#factor(user, target, move);
    return true;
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
