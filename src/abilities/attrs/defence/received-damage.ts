/*
 * Adjusts the damage or effectiveness of a move before it reaches the owner. canApply decides
 * whether the ability counts, answer replaces the number in use.value, and apply leaves lasting
 * marks such as adding or removing a tag. Value is a damage amount for some classes and a type
 * multiplier for FullHpResistTypeAbAttr, so each class suits only the question it was written for.
 */
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import type { CritterType } from "../../../core/enums/creature";
import { HitResult } from "../../../core/enums/move";
import { scaleDamage } from "../../../core/numbers";
import type { Critter } from "../../../field/critter";
import { abAttrs, type AbilityUse } from "../../ab-attr";
import { type Defence, type DefenceCondition, PreDefendAbAttr } from "../../hooks";
import { getUse } from "../../../moves/move-use";

/** Survives with 1 HP a hit that would knock it out from full HP. */
export class PreDefendFullHpEndureAbAttr extends PreDefendAbAttr {
  /**
   * With 100 of 100 HP, 100 damage qualifies and 99 does not. An owner with a maximum of 1 HP is
   * left out, since it would otherwise be at full HP after every hit and survive each one.
   */
  override canApply({ critter, value }: Defence<number>): boolean {
    return critter.isFullHp() && critter.getMaxHp() > 1 && value >= critter.hp;
  }

  override apply({ critter }: Defence): void {
    // The damage figure is not changed here; the ability only adds this tag, for a single turn.
    critter.addTag(BattlerTagType.STURDY, 1);
  }
}
abAttrs.register("PreDefendFullHpEndureAbAttr", PreDefendFullHpEndureAbAttr);

/** Takes more or less damage from some moves. */
export class ReceivedMoveDamageMultiplierAbAttr extends PreDefendAbAttr {
  protected readonly condition: DefenceCondition;
  protected readonly damageMultiplier: number;

  /**
   * A multiplier below 1 weakens the hit and one above 1 strengthens it. The ability is not shown
   * unless the caller asks for it.
   */
  constructor(condition: DefenceCondition, damageMultiplier: number, showAbility = false) {
    super(showAbility);
    this.condition = condition;
    this.damageMultiplier = damageMultiplier;
  }

  override canApply({ critter, user, move }: Defence): boolean {
    return this.condition(critter, user, move);
  }

  override answer(use: Defence<number>): void {
    // Scales the current value, so several such abilities build on each other: 100 at 0.5 and then
    // 0.5 again comes to about 25.
    use.value = scaleDamage(use.value, this.damageMultiplier);
  }
}
abAttrs.register("ReceivedMoveDamageMultiplierAbAttr", ReceivedMoveDamageMultiplierAbAttr);

export class ReceivedTypeDamageMultiplierAbAttr extends ReceivedMoveDamageMultiplierAbAttr {
  constructor(moveType: CritterType, damageMultiplier: number) {
    // The type is looked up when the hit is judged, not when the ability is built, so a changed
    // move type is respected.
    super((_critter, user, move) => user.getMoveType(move) === moveType, damageMultiplier);
  }
}
abAttrs.register("ReceivedTypeDamageMultiplierAbAttr", ReceivedTypeDamageMultiplierAbAttr);

/** Allies take less damage. */
export class AlliedFieldDamageReductionAbAttr extends PreDefendAbAttr {
  readonly #damageMultiplier: number;

  constructor(damageMultiplier: number) {
    super();
    this.#damageMultiplier = damageMultiplier;
  }

  /**
   * No canApply is defined here, so this class adds no test of its own to the one it inherits.
   */
  override answer(use: Defence<number>): void {
    use.value = scaleDamage(use.value, this.#damageMultiplier);
  }
}
abAttrs.register("AlliedFieldDamageReductionAbAttr", AlliedFieldDamageReductionAbAttr);

/** At full HP every move is not very effective, and stays so to the end of the use. */
export class FullHpResistTypeAbAttr extends PreDefendAbAttr {
  /**
   * Only multipliers above 0.5 are lowered: 2 and 1 become 0.5, while 0.25 and an immunity's 0
   * stay as they are. Moves with fixed damage are left out.
   */
  override canApply({ critter, move, value }: Defence<number>): boolean {
    return value > 0.5 && critter.isFullHp() && !move.hasAttr("FixedDamageAttr");
  }

  override answer(use: Defence<number>): void {
    use.value = 0.5;
  }

  override apply({ critter, user }: Defence): void {
    // Stored per target in the attacker's current use, so later strikes can find 0.5 even though
    // the first one has ended the owner's full HP. Without a current use nothing is stored.
    getUse(user)?.effectiveness.set(critter, 0.5);
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("fullHpResistType", critter);
  }
}
abAttrs.register("FullHpResistTypeAbAttr", FullHpResistTypeAbAttr);

/** A part of the owner's body takes one hit in its place, and with it the form that has the part. */
export class FormBlockDamageAbAttr extends PreDefendAbAttr {
  readonly #condition: DefenceCondition;
  readonly #damage: number;
  readonly #tagType: BattlerTagType;
  readonly #messageKey: string;
  readonly #getRecoilDamage?: (critter: Critter) => number;

  /** `damage` replaces the damage of the hit. */
  constructor(
    condition: DefenceCondition,
    damage: number,
    tagType: BattlerTagType,
    messageKey: string,
    getRecoilDamage?: (critter: Critter) => number,
  ) {
    super(false);
    this.#condition = condition;
    this.#damage = damage;
    this.#tagType = tagType;
    this.#messageKey = messageKey;
    this.#getRecoilDamage = getRecoilDamage;
  }

  /**
   * A hit on a substitute does not use up the protecting part.
   */
  override canApply({ critter, user, move }: Defence): boolean {
    return this.#condition(critter, user, move) && !move.hitsSubstitute(user, critter);
  }

  override answer(use: Defence<number>): void {
    use.value = this.#damage;
  }

  /**
   * The tag goes first, so the protection is already spent when the recoil function, if there is
   * one, is called. That damage is separate from the figure answer put in place of the hit's.
   */
  override apply({ critter }: Defence): void {
    critter.removeTag(this.#tagType);
    if (this.#getRecoilDamage) {
      critter.damageAndUpdate(this.#getRecoilDamage(critter), {
        result: HitResult.OTHER,
        isCertain: true,
        isFaintQueued: true,
      });
    }
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text(this.#messageKey, critter);
  }
}
abAttrs.register("FormBlockDamageAbAttr", FormBlockDamageAbAttr);

/**
 * These entries exist for the type checker only; the names match those given to abAttrs.register.
 */
declare module "../../ab-attr" {
  interface AbAttrClasses {
    PreDefendFullHpEndureAbAttr: typeof PreDefendFullHpEndureAbAttr;
    ReceivedMoveDamageMultiplierAbAttr: typeof ReceivedMoveDamageMultiplierAbAttr;
    ReceivedTypeDamageMultiplierAbAttr: typeof ReceivedTypeDamageMultiplierAbAttr;
    AlliedFieldDamageReductionAbAttr: typeof AlliedFieldDamageReductionAbAttr;
    FullHpResistTypeAbAttr: typeof FullHpResistTypeAbAttr;
    FormBlockDamageAbAttr: typeof FormBlockDamageAbAttr;
  }
}
