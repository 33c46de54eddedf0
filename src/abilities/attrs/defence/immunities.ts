/*
 * Keeps moves, or their extra effects, from working on the owner of an ability. canApply tests the
 * incoming move, answer writes the outcome into the question object it is given, and apply carries
 * out a side effect such as healing or a stat change. Type immunities set value.factor to 0, move
 * immunities set value to true, and the last two classes lower a number. Each subclass of
 * TypeImmunityAbAttr that overrides answer calls super.answer first, because that call is what
 * zeroes the factor.
 */
import type { BattlerTagType } from "../../../core/enums/battler-tag-type";
import type { CritterType } from "../../../core/enums/creature";
import { MoveCategory, MoveTarget } from "../../../core/enums/move";
import { toDamageValue } from "../../../core/numbers";
import type { BattleStat } from "../../../core/rules/stats";
import { queueHeal } from "../../../moves/effects";
import { abAttrs, type AbilityUse, type CritterCondition, type Question } from "../../ab-attr";
import { queueStatChange } from "../../effects";
import { type Defence, type DefenceCondition, type Effectiveness, PreDefendAbAttr } from "../../hooks";

/**
 * Moves aimed at a whole side are not aimed at the owner itself, so type immunity leaves them
 * alone.
 */
const SIDE_TARGETS = new Set([MoveTarget.BOTH_SIDES, MoveTarget.ENEMY_SIDE, MoveTarget.USER_SIDE]);

/** Moves of one type have no effect on the owner. */
export class TypeImmunityAbAttr extends PreDefendAbAttr {
  readonly #immuneType: CritterType | null;
  /**
   * Null means that the immunity has no extra condition.
   */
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

  /**
   * The type comes from user.getMoveType, so the comparison uses the type the move has for this
   * user. The owner's own moves are let through, which keeps an immunity from blocking a move it
   * uses on itself.
   */
  override canApply({ critter, user, move }: Defence): boolean {
    return !SIDE_TARGETS.has(move.moveTarget) && user !== critter && user.getMoveType(move) === this.#immuneType;
  }

  /**
   * Changes the object inside value in place, so whoever asked the question sees the factor of 0
   * without a new object being assigned.
   */
  override answer({ value }: Defence<Effectiveness>): void {
    value.factor = 0;
  }
}
abAttrs.register("TypeImmunityAbAttr", TypeImmunityAbAttr);

/** Immune to a type's attacks, not to its status moves. */
export class AttackTypeImmunityAbAttr extends TypeImmunityAbAttr {
  /**
   * Both extra tests only narrow the parent's: a status move of the immune type still works, and
   * so does a move that carries the named attribute.
   */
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

  override answer(use: Defence<Effectiveness>): void {
    super.answer(use);
    // At full HP there is nothing to heal, so the flag keeps whatever an earlier answer left in
    // it; the factor is 0 either way. The ||= never turns a true back into false.
    use.value.isAnswered ||= !use.critter.isFullHp();
  }

  override apply({ critter }: AbilityUse): void {
    // HP is checked again here because answer zeroes the factor at full HP too. With 200 max HP
    // the amount passed to toDamageValue is 50.
    if (!critter.isFullHp()) {
      queueHeal(critter, toDamageValue(critter.getMaxHp() / 4), this.text("typeImmunityHeal", critter));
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

  override answer(use: Defence<Effectiveness>): void {
    super.answer(use);
    // Unlike the healing variant, this marks the question as answered whatever the owner's HP.
    use.value.isAnswered = true;
  }

  override apply({ critter }: AbilityUse): void {
    queueStatChange(critter, [this.#stat], this.#stages);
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

  override answer(use: Defence<Effectiveness>): void {
    super.answer(use);
    use.value.isAnswered = true;
  }

  override apply({ critter }: AbilityUse): void {
    // The owner is recorded as the source of its own tag, not the user of the move.
    critter.addTag(this.#tagType, this.#turnCount, { sourceId: critter.id });
  }
}
abAttrs.register("TypeImmunityAddBattlerTagAbAttr", TypeImmunityAddBattlerTagAbAttr);

/** Only super effective attacks harm the owner. */
export class NonSuperEffectiveImmunityAbAttr extends TypeImmunityAbAttr {
  /**
   * There is no single immune type, so null goes to the parent and getImmuneType returns null.
   * That is harmless to the test, as canApply below replaces the parent's comparison of types.
   */
  constructor(condition: CritterCondition | null = null) {
    super(null, condition);
  }

  /**
   * Reads the factor worked out so far, so it has to be asked after type effectiveness is in it. A
   * factor of 1 or 0.5 is turned into 0 by answer, while 2 or 4 gets through.
   */
  override canApply({ move, value }: Defence<Effectiveness>): boolean {
    return move.category !== MoveCategory.STATUS && value.factor < 2;
  }

  override answer(use: Defence<Effectiveness>): void {
    super.answer(use);
    use.value.isAnswered = true;
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("nonSuperEffectiveImmunity", critter);
  }
}
abAttrs.register("NonSuperEffectiveImmunityAbAttr", NonSuperEffectiveImmunityAbAttr);

/** Moves that jump the queue fail against the owner's side. */
export class FieldPriorityMoveImmunityAbAttr extends PreDefendAbAttr {
  /**
   * Priority is asked for this user, so whatever getPriority adds for the user counts. A
   * single-target move at priority 1 is stopped; the same move at 0 or below is not, nor is one
   * aimed at the user, at a near ally or at several targets.
   */
  override canApply({ user, move }: Defence): boolean {
    return (
      move.moveTarget !== MoveTarget.USER &&
      move.moveTarget !== MoveTarget.NEAR_ALLY &&
      move.getPriority(user) > 0 &&
      !move.isMultiTarget()
    );
  }

  /**
   * Here the value is a plain boolean, not an object with a factor, so it is replaced on the
   * question itself.
   */
  override answer(use: Defence): void {
    use.value = true;
  }
}
abAttrs.register("FieldPriorityMoveImmunityAbAttr", FieldPriorityMoveImmunityAbAttr);

/** Moves of one kind fail against the owner. */
export class MoveImmunityAbAttr extends PreDefendAbAttr {
  /**
   * Receives the owner, the user and the move in that order, and alone decides which moves are
   * blocked.
   */
  readonly #immuneCondition: DefenceCondition;

  constructor(immuneCondition: DefenceCondition) {
    super();
    this.#immuneCondition = immuneCondition;
  }

  override canApply({ critter, user, move }: Defence): boolean {
    return this.#immuneCondition(critter, user, move);
  }

  override answer(use: Defence): void {
    use.value = true;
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

  /**
   * Only the side effect is added: the test and the blocking answer come from the parent, so the
   * stat changes for the same moves that are blocked.
   */
  override apply({ critter }: AbilityUse): void {
    queueStatChange(critter, [this.#stat], this.#stages);
  }
}
abAttrs.register("MoveImmunityStatStageChangeAbAttr", MoveImmunityStatStageChangeAbAttr);

/** Status moves hit the owner every other time at best. */
export class WonderSkinAbAttr extends PreDefendAbAttr {
  constructor() {
    // The argument is the base class's showAbility setting, turned off here.
    super(false);
  }

  /**
   * The value is an accuracy figure. Answering turns 100 into 50, while 30 stays 30, so the
   * ability cannot make a move more accurate; negative values are left alone as well.
   */
  override canApply({ move, value }: Defence<number>): boolean {
    return move.category === MoveCategory.STATUS && value >= 50;
  }

  override answer(use: Defence<number>): void {
    use.value = 50;
  }
}
abAttrs.register("WonderSkinAbAttr", WonderSkinAbAttr);

/** The extra effects of attacks do not reach the owner. */
export class IgnoreMoveEffectsAbAttr extends PreDefendAbAttr {
  /**
   * A chance of 30 becomes 0. A value of 0 or below is not touched, so a negative one keeps its
   * meaning.
   */
  override canApply({ value }: Question<number>): boolean {
    return value > 0;
  }

  override answer(use: Question<number>): void {
    use.value = 0;
  }
}
abAttrs.register("IgnoreMoveEffectsAbAttr", IgnoreMoveEffectsAbAttr);

/**
 * Declaration merging adds these classes to the type map and has no effect at run time; the
 * register calls above do that part. A new class needs an entry here under the name it is
 * registered with.
 */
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
