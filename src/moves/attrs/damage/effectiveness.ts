import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { CritterType } from "../../../core/enums/creature";
import type { NumberHolder } from "../../../core/holders";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../move";
import { MoveAttr, moveAttrs } from "../../move-attr";

/** Changes how effective the move is against the whole target, after the type chart. */
export class VariableMoveTypeMultiplierAttr extends MoveAttr {
  override apply(_user: Critter, _target: Critter, _move: Move, _args: any[]): boolean {
    return false;
  }
}

/** Strikes flying targets as any other, until they are brought down. */
export class NeutralDamageAgainstFlyingTypeMultiplierAttr extends VariableMoveTypeMultiplierAttr {
  override apply(_user: Critter, target: Critter, _move: Move, [multiplier]: [NumberHolder]): boolean {
    if (target.getTag(BattlerTagType.IGNORE_FLYING)) {
      return false;
    }
    if (target.isOfType(CritterType.FLYING)) {
      multiplier.value = 1;
    }
    return true;
  }
}

/** Has no effect on icy targets. */
export class IceNoEffectTypeAttr extends VariableMoveTypeMultiplierAttr {
  override apply(_user: Critter, target: Critter, _move: Move, [multiplier]: [NumberHolder]): boolean {
    if (!target.isOfType(CritterType.ICE)) {
      return false;
    }
    multiplier.value = 0;
    return true;
  }
}

/** Counts as a flying move as well. */
export class FlyingTypeMultiplierAttr extends VariableMoveTypeMultiplierAttr {
  override apply(user: Critter, target: Critter, _move: Move, [multiplier]: [NumberHolder]): boolean {
    multiplier.value *= target.getAttackTypeEffectiveness(CritterType.FLYING, user);
    return true;
  }
}

/** Moves only those who share a type with the user. */
export class hitsSameTypeAttr extends VariableMoveTypeMultiplierAttr {
  override apply(user: Critter, target: Critter, _move: Move, [multiplier]: [NumberHolder]): boolean {
    if (user.getTypes().some((type) => target.getTypes().includes(type))) {
      return false;
    }
    multiplier.value = 0;
    return true;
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

  override apply(_user: Critter, target: Critter, _move: Move, [multiplier]: [NumberHolder]): boolean {
    if (!this.#types.some((type) => target.isOfType(type))) {
      return false;
    }
    multiplier.value = this.#multiplier;
    return true;
  }
}

/** Changes the type chart for one of the target's types. There is no user to ask. */
export class VariableMoveTypeChartAttr extends MoveAttr {
  override apply(_user: Critter, _target: Critter, _move: Move, _args: any[]): boolean {
    return false;
  }
}

/** Freezes water, too. */
export class FreezeDryAttr extends VariableMoveTypeChartAttr {
  override apply(
    _user: Critter,
    _target: Critter,
    _move: Move,
    [multiplier, defendingType]: [NumberHolder, CritterType],
  ): boolean {
    if (defendingType !== CritterType.WATER) {
      return false;
    }
    multiplier.value = 2;
    return true;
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
