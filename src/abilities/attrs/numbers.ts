import type { StatusEffect } from "../../core/enums/creature";
import { MoveId } from "../../core/enums/move-id";
import { toDamageValue } from "../../core/numbers";
import type { Critter } from "../../field/critter";
import type { Move } from "../../moves/move";
import { AbAttr, abAttrs, type Question } from "../ab-attr";
import type { MoveQuestion, StatusQuestion } from "../hooks";

/** Multiplies the number it is asked for. */
class MultiplyingAbAttr extends AbAttr {
  readonly #multiplier: number;

  constructor(multiplier: number) {
    super(false);
    this.#multiplier = multiplier;
  }

  override answer(use: Question<number>): void {
    use.value *= this.#multiplier;
  }
}

/** Critical hits of the owner hurt more. */
export class MultCritAbAttr extends MultiplyingAbAttr {
  override canApply({ value }: Question<number>): boolean {
    return value > 1;
  }
}
abAttrs.register("MultCritAbAttr", MultCritAbAttr);

export class WeightMultiplierAbAttr extends MultiplyingAbAttr {}
abAttrs.register("WeightMultiplierAbAttr", WeightMultiplierAbAttr);

/** The extra effects of the owner's moves happen more or less often. */
export class MoveEffectChanceMultiplierAbAttr extends AbAttr {
  readonly #chanceMultiplier: number;

  constructor(chanceMultiplier: number) {
    super(false);
    this.#chanceMultiplier = chanceMultiplier;
  }

  override canApply({ value, move }: MoveQuestion<number>): boolean {
    return value > 0 && move.id !== MoveId.ORDER_UP && move.id !== MoveId.ELECTRO_SHOT;
  }

  override answer(use: Question<number>): void {
    use.value = Math.min(use.value * this.#chanceMultiplier, 100);
  }
}
abAttrs.register("MoveEffectChanceMultiplierAbAttr", MoveEffectChanceMultiplierAbAttr);

/** Moves of the owner's own types gain more from it. */
export class StabBoostAbAttr extends AbAttr {
  constructor() {
    super(false);
  }

  override canApply({ value }: Question<number>): boolean {
    return value > 1;
  }

  override answer(use: Question<number>): void {
    use.value += 0.5;
  }
}
abAttrs.register("StabBoostAbAttr", StabBoostAbAttr);

/** Some of the owner's moves come earlier or later in the turn. */
export class ChangeMovePriorityAbAttr extends AbAttr {
  readonly #moveFunc: (critter: Critter, move: Move) => boolean;
  readonly #changeAmount: number;

  constructor(moveFunc: (critter: Critter, move: Move) => boolean, changeAmount: number) {
    super(false);
    this.#moveFunc = moveFunc;
    this.#changeAmount = changeAmount;
  }

  override canApply({ critter, move }: MoveQuestion<number>): boolean {
    return this.#moveFunc(critter, move);
  }

  override answer(use: Question<number>): void {
    use.value += this.#changeAmount;
  }
}
abAttrs.register("ChangeMovePriorityAbAttr", ChangeMovePriorityAbAttr);

/** A burn hurts the owner less. */
export class ReduceBurnDamageAbAttr extends AbAttr {
  readonly #multiplier: number;

  constructor(multiplier: number) {
    super(false);
    this.#multiplier = multiplier;
  }

  override answer(use: Question<number>): void {
    use.value = toDamageValue(use.value * this.#multiplier);
  }
}
abAttrs.register("ReduceBurnDamageAbAttr", ReduceBurnDamageAbAttr);

/** The owner gets over a status condition sooner. */
export class ReduceStatusEffectDurationAbAttr extends AbAttr {
  readonly #effect: StatusEffect;

  constructor(effect: StatusEffect) {
    super(false);
    this.#effect = effect;
  }

  override canApply({ effect }: StatusQuestion<number>): boolean {
    return effect === this.#effect;
  }

  override answer(use: Question<number>): void {
    use.value--;
  }
}
abAttrs.register("ReduceStatusEffectDurationAbAttr", ReduceStatusEffectDurationAbAttr);

/** Moves that hit two to five times hit five times: the draw that decides comes out 0. */
export class MaxMultiHitAbAttr extends AbAttr {
  constructor() {
    super(false);
  }

  override answer(use: Question<number>): void {
    use.value = 0;
  }
}
abAttrs.register("MaxMultiHitAbAttr", MaxMultiHitAbAttr);

/** Two wild creatures at once are four times as likely. The number is the N of one in N. */
export class DoubleBattleChanceAbAttr extends AbAttr {
  constructor() {
    super(false);
  }

  override answer(use: Question<number>): void {
    use.value /= 4;
  }
}
abAttrs.register("DoubleBattleChanceAbAttr", DoubleBattleChanceAbAttr);

/** Running away always succeeds. */
export class RunSuccessAbAttr extends AbAttr {
  override answer(use: Question<number>): void {
    use.value = 256;
  }
}
abAttrs.register("RunSuccessAbAttr", RunSuccessAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    MultCritAbAttr: typeof MultCritAbAttr;
    WeightMultiplierAbAttr: typeof WeightMultiplierAbAttr;
    MoveEffectChanceMultiplierAbAttr: typeof MoveEffectChanceMultiplierAbAttr;
    StabBoostAbAttr: typeof StabBoostAbAttr;
    ChangeMovePriorityAbAttr: typeof ChangeMovePriorityAbAttr;
    ReduceBurnDamageAbAttr: typeof ReduceBurnDamageAbAttr;
    ReduceStatusEffectDurationAbAttr: typeof ReduceStatusEffectDurationAbAttr;
    MaxMultiHitAbAttr: typeof MaxMultiHitAbAttr;
    DoubleBattleChanceAbAttr: typeof DoubleBattleChanceAbAttr;
    RunSuccessAbAttr: typeof RunSuccessAbAttr;
  }
}
