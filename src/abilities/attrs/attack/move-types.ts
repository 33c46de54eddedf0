import { CritterType } from "../../../core/enums/creature";
import { MoveId } from "../../../core/enums/move-id";
import { getTypeName } from "../../../core/rules/type-chart";
import { setTypes } from "../../../field/critter/types";
import { AbAttr, abAttrs, type AbilityUse } from "../../ab-attr";
import { type Attack, type AttackCondition, type MoveBegins, type TypeChange, PreAttackAbAttr } from "../../hooks";

/** Some of the owner's moves take on another type, and may gain strength with it. */
export class MoveTypeChangeAbAttr extends PreAttackAbAttr {
  readonly #newType: CritterType;
  readonly #powerMultiplier: number;
  readonly #condition?: AttackCondition;

  constructor(newType: CritterType, powerMultiplier: number, condition?: AttackCondition) {
    super(false);
    this.#newType = newType;
    this.#powerMultiplier = powerMultiplier;
    this.#condition = condition;
  }

  override canApply({ critter, target, move }: Attack): boolean {
    return this.#condition?.(critter, target, move) ?? false;
  }

  override answer(use: Attack<TypeChange>): void {
    use.value = { type: this.#newType, powerFactor: use.value.powerFactor * this.#powerMultiplier };
  }
}
abAttrs.register("MoveTypeChangeAbAttr", MoveTypeChangeAbAttr);

const CALLING_ATTRS = ["RandomMoveAttr", "RandomMovesetMoveAttr", "NaturePowerAttr", "CopyMoveAttr"] as const;

/** The owner takes on the type of each move it uses. */
export class CritterTypeChangeAbAttr extends AbAttr {
  #moveType = CritterType.UNKNOWN;

  override canApply({ critter, move }: MoveBegins): boolean {
    if (critter.isLucaralized || move.id === MoveId.STRUGGLE || CALLING_ATTRS.some((attr) => move.hasAttr(attr))) {
      return false;
    }
    this.#moveType = critter.getMoveType(move);
    return critter.getTypes().some((type) => type !== this.#moveType);
  }

  override apply({ critter, move }: MoveBegins): void {
    setTypes(critter, [critter.getMoveType(move)]);
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("critterTypeChange", critter, { moveType: getTypeName(this.#moveType) });
  }
}
abAttrs.register("CritterTypeChangeAbAttr", CritterTypeChangeAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    MoveTypeChangeAbAttr: typeof MoveTypeChangeAbAttr;
    CritterTypeChangeAbAttr: typeof CritterTypeChangeAbAttr;
  }
}
