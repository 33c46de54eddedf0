import type { CritterType } from "../../../core/enums/creature";
import type { MoveCategory } from "../../../core/enums/move";
import { toDamageValue } from "../../../core/numbers";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../../moves/move";
import { AbAttr, abAttrs, type CritterCondition } from "../../ab-attr";
import { type Attack, type AttackCondition, PreAttackAbAttr, type Strikes } from "../../hooks";
import { getUse } from "../../../moves/move-use";

/** Base of what changes the power of the owner's moves. */
export class VariableMovePowerAbAttr extends PreAttackAbAttr {}
abAttrs.register("VariableMovePowerAbAttr", VariableMovePowerAbAttr);

/** Some of the owner's moves are stronger. */
export class MovePowerBoostAbAttr extends VariableMovePowerAbAttr {
  readonly #condition: AttackCondition;
  readonly #powerMultiplier: number;

  constructor(condition: AttackCondition, powerMultiplier: number, showAbility = false) {
    super(showAbility);
    this.#condition = condition;
    this.#powerMultiplier = powerMultiplier;
  }

  override canApply({ critter, target, move }: Attack): boolean {
    return this.#condition(critter, target, move);
  }

  override answer(use: Attack<number>): void {
    use.value *= this.#powerMultiplier;
  }
}
abAttrs.register("MovePowerBoostAbAttr", MovePowerBoostAbAttr);

/** The owner's moves of one type are stronger. */
export class MoveTypePowerBoostAbAttr extends MovePowerBoostAbAttr {
  constructor(boostedType: CritterType, powerMultiplier = 1.5) {
    super((user, _defender, move) => user.getMoveType(move) === boostedType, powerMultiplier || 1.5);
  }
}
abAttrs.register("MoveTypePowerBoostAbAttr", MoveTypePowerBoostAbAttr);

/** The owner's moves of one type are stronger while a third of its HP or less is left. */
export class LowHpMoveTypePowerBoostAbAttr extends MoveTypePowerBoostAbAttr {
  constructor(boostedType: CritterType) {
    super(boostedType);
  }

  override getCondition(): CritterCondition {
    return (critter) => critter.getHpRatio() <= 0.33;
  }
}
abAttrs.register("LowHpMoveTypePowerBoostAbAttr", LowHpMoveTypePowerBoostAbAttr);

/** The strength of the owner's moves depends on the situation. */
export class VariableMovePowerBoostAbAttr extends VariableMovePowerAbAttr {
  readonly #getMultiplier: (user: Critter, target: Critter | null, move: Move) => number;

  constructor(getMultiplier: (user: Critter, target: Critter | null, move: Move) => number, showAbility = true) {
    super(showAbility);
    this.#getMultiplier = getMultiplier;
  }

  override canApply({ critter, target, move }: Attack): boolean {
    return this.#getMultiplier(critter, target, move) !== 1;
  }

  override answer(use: Attack<number>): void {
    use.value *= this.#getMultiplier(use.critter, use.target, use.move);
  }
}
abAttrs.register("VariableMovePowerBoostAbAttr", VariableMovePowerBoostAbAttr);

/** Moves of other creatures are stronger too. Who they are is up to the caller: `critter` is the one asked about. */
export class FieldMovePowerBoostAbAttr extends AbAttr {
  readonly #condition: AttackCondition;
  readonly #powerMultiplier: number;

  constructor(condition: AttackCondition, powerMultiplier: number) {
    super(false);
    this.#condition = condition;
    this.#powerMultiplier = powerMultiplier;
  }

  override canApply({ critter, target, move }: Attack): boolean {
    return this.#condition(critter, target, move);
  }

  override answer(use: Attack<number>): void {
    use.value *= this.#powerMultiplier;
  }
}
abAttrs.register("FieldMovePowerBoostAbAttr", FieldMovePowerBoostAbAttr);

export class PreAttackFieldMoveTypePowerBoostAbAttr extends FieldMovePowerBoostAbAttr {
  constructor(boostedType: CritterType, powerMultiplier = 1.5) {
    super((user, _defender, move) => user.getMoveType(move) === boostedType, powerMultiplier);
  }
}
abAttrs.register("PreAttackFieldMoveTypePowerBoostAbAttr", PreAttackFieldMoveTypePowerBoostAbAttr);

/** Everybody's moves of one type are stronger while the owner is on the field. */
export class FieldMoveTypePowerBoostAbAttr extends PreAttackFieldMoveTypePowerBoostAbAttr {}
abAttrs.register("FieldMoveTypePowerBoostAbAttr", FieldMoveTypePowerBoostAbAttr);

/** The moves of one type of the owner's side are stronger. */
export class UserFieldMoveTypePowerBoostAbAttr extends PreAttackFieldMoveTypePowerBoostAbAttr {}
abAttrs.register("UserFieldMoveTypePowerBoostAbAttr", UserFieldMoveTypePowerBoostAbAttr);

/** Allies' moves of some categories are stronger. */
export class AllyMoveCategoryPowerBoostAbAttr extends FieldMovePowerBoostAbAttr {
  constructor(boostedCategories: MoveCategory[], powerMultiplier: number) {
    super((_user, _defender, move) => boostedCategories.includes(move.category), powerMultiplier);
  }
}
abAttrs.register("AllyMoveCategoryPowerBoostAbAttr", AllyMoveCategoryPowerBoostAbAttr);

/** Some of the owner's moves deal more damage in the end. */
export class DamageBoostAbAttr extends PreAttackAbAttr {
  readonly #damageMultiplier: number;
  readonly #condition: AttackCondition;

  constructor(damageMultiplier: number, condition: AttackCondition) {
    super(false);
    this.#damageMultiplier = damageMultiplier;
    this.#condition = condition;
  }

  override canApply({ critter, target, move }: Attack): boolean {
    return this.#condition(critter, target, move);
  }

  override answer(use: Attack<number>): void {
    use.value = toDamageValue(use.value * this.#damageMultiplier);
  }
}
abAttrs.register("DamageBoostAbAttr", DamageBoostAbAttr);

/** Moves that hit once strike a second time, more weakly. */
export class AddSecondStrikeAbAttr extends PreAttackAbAttr {
  readonly #damageMultiplier: number;

  constructor(damageMultiplier: number) {
    super(false);
    this.#damageMultiplier = damageMultiplier;
  }

  override canApply({ critter, move }: Attack): boolean {
    return move.canBeMultiStrikeEnhanced(critter, true);
  }

  override answer(use: Attack<Strikes>): void {
    const { count, factor } = use.value;
    use.value = {
      count: count + 1,
      factor: getUse(use.critter)?.isLastStrike ? this.#damageMultiplier : factor,
    };
  }
}
abAttrs.register("AddSecondStrikeAbAttr", AddSecondStrikeAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    VariableMovePowerAbAttr: typeof VariableMovePowerAbAttr;
    MovePowerBoostAbAttr: typeof MovePowerBoostAbAttr;
    MoveTypePowerBoostAbAttr: typeof MoveTypePowerBoostAbAttr;
    LowHpMoveTypePowerBoostAbAttr: typeof LowHpMoveTypePowerBoostAbAttr;
    VariableMovePowerBoostAbAttr: typeof VariableMovePowerBoostAbAttr;
    FieldMovePowerBoostAbAttr: typeof FieldMovePowerBoostAbAttr;
    PreAttackFieldMoveTypePowerBoostAbAttr: typeof PreAttackFieldMoveTypePowerBoostAbAttr;
    FieldMoveTypePowerBoostAbAttr: typeof FieldMoveTypePowerBoostAbAttr;
    UserFieldMoveTypePowerBoostAbAttr: typeof UserFieldMoveTypePowerBoostAbAttr;
    AllyMoveCategoryPowerBoostAbAttr: typeof AllyMoveCategoryPowerBoostAbAttr;
    DamageBoostAbAttr: typeof DamageBoostAbAttr;
    AddSecondStrikeAbAttr: typeof AddSecondStrikeAbAttr;
  }
}
