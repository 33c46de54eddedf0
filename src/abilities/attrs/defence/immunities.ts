import type { BattlerTagType } from "../../../core/enums/battler-tag-type";
import type { CritterType } from "../../../core/enums/creature";
import { MoveCategory, MoveTarget } from "../../../core/enums/move";
import type { NumberHolder } from "../../../core/holders";
import { toDamageValue } from "../../../core/numbers";
import type { BattleStat } from "../../../core/rules/stats";
import { abAttrs, type AbilityUse, type CritterCondition } from "../../ab-attr";
import { queueHeal, queueStatChange } from "../../effects";
import { type Defence, type DefenceCondition, PreDefendAbAttr } from "../../hooks";

const SIDE_TARGETS = new Set([MoveTarget.BOTH_SIDES, MoveTarget.ENEMY_SIDE, MoveTarget.USER_SIDE]);

/** Moves of one type have no effect on the owner. */
export class TypeImmunityAbAttr extends PreDefendAbAttr {
  readonly #immuneType: CritterType | null;
  readonly #condition: CritterCondition | null;

  constructor(immuneType: CritterType | null, condition: CritterCondition | null = null) {
    super();
    this.#immuneType = immuneType;
    this.#condition = condition;
  }

  getImmuneType(): CritterType | null {
    return this.#immuneType;
  }

  override getCondition(): CritterCondition | null {
    return this.#condition;
  }

  override canApply({ critter, attacker, move }: Defence): boolean {
    return (
      !SIDE_TARGETS.has(move.moveTarget) && attacker !== critter && attacker.getMoveType(move) === this.#immuneType
    );
  }

  override apply({ args: [effectiveness] }: Defence<[NumberHolder]>): void {
    effectiveness.value = 0;
  }
}
abAttrs.register("TypeImmunityAbAttr", TypeImmunityAbAttr);

/** Immune to a type's attacks, not to its status moves. */
export class AttackTypeImmunityAbAttr extends TypeImmunityAbAttr {
  override canApply(use: Defence): boolean {
    return (
      use.move.category !== MoveCategory.STATUS &&
      !use.move.hasAttr("NeutralDamageAgainstFlyingTypeMultiplierAttr") &&
      super.canApply(use)
    );
  }
}
abAttrs.register("AttackTypeImmunityAbAttr", AttackTypeImmunityAbAttr);

/** Immune to a type, which heals a quarter of the owner's HP instead. */
export class TypeImmunityHealAbAttr extends TypeImmunityAbAttr {
  constructor(immuneType: CritterType) {
    super(immuneType);
  }

  override apply(use: Defence<[NumberHolder]>): void {
    super.apply(use);
    const { critter, simulated, cancelled } = use;
    if (!critter.isFullHp() && !simulated) {
      queueHeal(critter, toDamageValue(critter.getMaxHp() / 4), this.text("typeImmunityHeal", critter));
      cancelled.value = true;
    }
  }
}
abAttrs.register("TypeImmunityHealAbAttr", TypeImmunityHealAbAttr);

/** Immune to a type, which changes one of the owner's stats instead. */
export class TypeImmunityStatStageChangeAbAttr extends TypeImmunityAbAttr {
  readonly #stat: BattleStat;
  readonly #stages: number;

  constructor(immuneType: CritterType, stat: BattleStat, stages: number, condition: CritterCondition | null = null) {
    super(immuneType, condition);
    this.#stat = stat;
    this.#stages = stages;
  }

  override apply(use: Defence<[NumberHolder]>): void {
    super.apply(use);
    use.cancelled.value = true;
    if (!use.simulated) {
      queueStatChange(use.critter, [this.#stat], this.#stages);
    }
  }
}
abAttrs.register("TypeImmunityStatStageChangeAbAttr", TypeImmunityStatStageChangeAbAttr);

/** Immune to a type, which gives the owner a tag instead. */
export class TypeImmunityAddBattlerTagAbAttr extends TypeImmunityAbAttr {
  readonly #tagType: BattlerTagType;
  readonly #turnCount: number;

  constructor(
    immuneType: CritterType,
    tagType: BattlerTagType,
    turnCount: number,
    condition: CritterCondition | null = null,
  ) {
    super(immuneType, condition);
    this.#tagType = tagType;
    this.#turnCount = turnCount;
  }

  override apply(use: Defence<[NumberHolder]>): void {
    super.apply(use);
    use.cancelled.value = true;
    if (!use.simulated) {
      use.critter.addTag(this.#tagType, this.#turnCount, undefined, use.critter.id);
    }
  }
}
abAttrs.register("TypeImmunityAddBattlerTagAbAttr", TypeImmunityAddBattlerTagAbAttr);

/** Only super effective attacks harm the owner. */
export class NonSuperEffectiveImmunityAbAttr extends TypeImmunityAbAttr {
  constructor(condition: CritterCondition | null = null) {
    super(null, condition);
  }

  override canApply({ critter, attacker, move, args: [known] }: Defence<[NumberHolder?]>): boolean {
    const effectiveness = known?.value ?? critter.getAttackTypeEffectiveness(attacker.getMoveType(move), attacker);
    return move.category !== MoveCategory.STATUS && effectiveness < 2;
  }

  override apply(use: Defence<[NumberHolder]>): void {
    super.apply(use);
    use.cancelled.value = true;
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("nonSuperEffectiveImmunity", critter);
  }
}
abAttrs.register("NonSuperEffectiveImmunityAbAttr", NonSuperEffectiveImmunityAbAttr);

/** Moves that jump the queue fail against the owner's side. */
export class FieldPriorityMoveImmunityAbAttr extends PreDefendAbAttr {
  override canApply({ attacker, move }: Defence): boolean {
    return (
      move.moveTarget !== MoveTarget.USER &&
      move.moveTarget !== MoveTarget.NEAR_ALLY &&
      move.getPriority(attacker) > 0 &&
      !move.isMultiTarget()
    );
  }

  override apply({ cancelled }: Defence): void {
    cancelled.value = true;
  }
}
abAttrs.register("FieldPriorityMoveImmunityAbAttr", FieldPriorityMoveImmunityAbAttr);

/** Moves of one kind fail against the owner. */
export class MoveImmunityAbAttr extends PreDefendAbAttr {
  readonly #immuneCondition: DefenceCondition;

  constructor(immuneCondition: DefenceCondition) {
    super();
    this.#immuneCondition = immuneCondition;
  }

  override canApply({ critter, attacker, move }: Defence): boolean {
    return this.#immuneCondition(critter, attacker, move);
  }

  override apply({ cancelled }: Defence): void {
    cancelled.value = true;
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("moveImmunity", critter);
  }
}
abAttrs.register("MoveImmunityAbAttr", MoveImmunityAbAttr);

/** Moves of one kind fail against the owner and change one of its stats instead. */
export class MoveImmunityStatStageChangeAbAttr extends MoveImmunityAbAttr {
  readonly #stat: BattleStat;
  readonly #stages: number;

  constructor(immuneCondition: DefenceCondition, stat: BattleStat, stages: number) {
    super(immuneCondition);
    this.#stat = stat;
    this.#stages = stages;
  }

  override canApply(use: Defence): boolean {
    return !use.simulated && super.canApply(use);
  }

  override apply(use: Defence): void {
    super.apply(use);
    queueStatChange(use.critter, [this.#stat], this.#stages);
  }
}
abAttrs.register("MoveImmunityStatStageChangeAbAttr", MoveImmunityStatStageChangeAbAttr);

/** Status moves hit the owner every other time at best. */
export class WonderSkinAbAttr extends PreDefendAbAttr {
  constructor() {
    super(false);
  }

  override canApply({ move, args: [accuracy] }: Defence<[NumberHolder]>): boolean {
    return move.category === MoveCategory.STATUS && accuracy.value >= 50;
  }

  override apply({ args: [accuracy] }: Defence<[NumberHolder]>): void {
    accuracy.value = 50;
  }
}
abAttrs.register("WonderSkinAbAttr", WonderSkinAbAttr);

/** The extra effects of attacks do not reach the owner. */
export class IgnoreMoveEffectsAbAttr extends PreDefendAbAttr {
  override canApply({ args: [chance] }: Defence<[NumberHolder]>): boolean {
    return chance.value > 0;
  }

  override apply({ args: [chance] }: Defence<[NumberHolder]>): void {
    chance.value = 0;
  }
}
abAttrs.register("IgnoreMoveEffectsAbAttr", IgnoreMoveEffectsAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    TypeImmunityAbAttr: typeof TypeImmunityAbAttr;
    AttackTypeImmunityAbAttr: typeof AttackTypeImmunityAbAttr;
    TypeImmunityHealAbAttr: typeof TypeImmunityHealAbAttr;
    TypeImmunityStatStageChangeAbAttr: typeof TypeImmunityStatStageChangeAbAttr;
    TypeImmunityAddBattlerTagAbAttr: typeof TypeImmunityAddBattlerTagAbAttr;
    NonSuperEffectiveImmunityAbAttr: typeof NonSuperEffectiveImmunityAbAttr;
    FieldPriorityMoveImmunityAbAttr: typeof FieldPriorityMoveImmunityAbAttr;
    MoveImmunityAbAttr: typeof MoveImmunityAbAttr;
    MoveImmunityStatStageChangeAbAttr: typeof MoveImmunityStatStageChangeAbAttr;
    WonderSkinAbAttr: typeof WonderSkinAbAttr;
    IgnoreMoveEffectsAbAttr: typeof IgnoreMoveEffectsAbAttr;
  }
}
