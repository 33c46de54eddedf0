import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { CritterType } from "../../../core/enums/creature";
import type { Critter } from "../../../field/critter";
import { MoveAttr, moveAttrs, type Question } from "../../move-attr";

/** One of the target's types against the move's own. Nobody may be using it. */
interface Match {
  target: Critter;
  defendingType: CritterType;
}

/** Changes how effective the move is against the whole target, after the type chart. */
export class VariableMoveTypeMultiplierAttr extends MoveAttr {}

/** Strikes flying targets as any other, until they are brought down. */
export class NeutralDamageAgainstFlyingTypeMultiplierAttr extends VariableMoveTypeMultiplierAttr {
  override answer(question: Question<number>): void {
    const { target } = question;
    if (!target.getTag(BattlerTagType.IGNORE_FLYING) && target.isOfType(CritterType.FLYING)) {
      question.value = 1;
    }
  }
}

/** Has no effect on icy targets. */
export class IceNoEffectTypeAttr extends VariableMoveTypeMultiplierAttr {
  override answer(question: Question<number>): void {
    if (question.target.isOfType(CritterType.ICE)) {
      question.value = 0;
    }
  }
}

/** Counts as a flying move as well. */
export class FlyingTypeMultiplierAttr extends VariableMoveTypeMultiplierAttr {
  override answer(question: Question<number>): void {
    question.value *= question.target.getAttackTypeEffectiveness(CritterType.FLYING, question.user);
  }
}

/** Moves only those who share a type with the user. */
export class hitsSameTypeAttr extends VariableMoveTypeMultiplierAttr {
  override answer(question: Question<number>): void {
    const { user, target } = question;
    if (!user.getTypes().some((type) => target.getTypes().includes(type))) {
      question.value = 0;
    }
  }
}

/** Has one fixed effectiveness against targets of some types. */
export class FixedTypeMultiplierAttr extends VariableMoveTypeMultiplierAttr {
  readonly #types: readonly CritterType[];
  readonly #multiplier: number;

  constructor(types: readonly CritterType[], multiplier: number) {
    super();
    this.#types = types;
    this.#multiplier = multiplier;
  }

  override answer(question: Question<number>): void {
    if (this.#types.some((type) => question.target.isOfType(type))) {
      question.value = this.#multiplier;
    }
  }
}

/** Changes the type chart for one of the target's types. There is no user to ask. */
export class VariableMoveTypeChartAttr extends MoveAttr {}

/** Freezes water, too. */
export class FreezeDryAttr extends VariableMoveTypeChartAttr {
  override answer(question: Question<number, Match>): void {
    if (question.defendingType === CritterType.WATER) {
      question.value = 2;
    }
  }
}

/** A status move that a type can be immune to. */
export class RespectAttackTypeImmunityAttr extends MoveAttr {}

moveAttrs.register("VariableMoveTypeMultiplierAttr", VariableMoveTypeMultiplierAttr);
moveAttrs.register("NeutralDamageAgainstFlyingTypeMultiplierAttr", NeutralDamageAgainstFlyingTypeMultiplierAttr);
moveAttrs.register("IceNoEffectTypeAttr", IceNoEffectTypeAttr);
moveAttrs.register("FlyingTypeMultiplierAttr", FlyingTypeMultiplierAttr);
moveAttrs.register("hitsSameTypeAttr", hitsSameTypeAttr);
moveAttrs.register("FixedTypeMultiplierAttr", FixedTypeMultiplierAttr);
moveAttrs.register("VariableMoveTypeChartAttr", VariableMoveTypeChartAttr);
moveAttrs.register("FreezeDryAttr", FreezeDryAttr);
moveAttrs.register("RespectAttackTypeImmunityAttr", RespectAttackTypeImmunityAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    VariableMoveTypeMultiplierAttr: typeof VariableMoveTypeMultiplierAttr;
    NeutralDamageAgainstFlyingTypeMultiplierAttr: typeof NeutralDamageAgainstFlyingTypeMultiplierAttr;
    IceNoEffectTypeAttr: typeof IceNoEffectTypeAttr;
    FlyingTypeMultiplierAttr: typeof FlyingTypeMultiplierAttr;
    hitsSameTypeAttr: typeof hitsSameTypeAttr;
    FixedTypeMultiplierAttr: typeof FixedTypeMultiplierAttr;
    VariableMoveTypeChartAttr: typeof VariableMoveTypeChartAttr;
    FreezeDryAttr: typeof FreezeDryAttr;
    RespectAttackTypeImmunityAttr: typeof RespectAttackTypeImmunityAttr;
  }
}
