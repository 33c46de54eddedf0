import type { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { StatusEffect } from "../../../core/enums/creature";
import { getStatusEffectDescriptor } from "../../../core/rules/status";
import type { Critter } from "../../../field/critter";
import type { BattlerTag } from "../../../moves/tags/battler-tag";
import { abAttrs, type AbilityUse, type CritterCondition } from "../../ab-attr";
import { PreApplyBattlerTagAbAttr, PreSetStatusAbAttr, type StatusThreat, type TagThreat } from "../../hooks";

/** Keeps status conditions off: the given ones, or all. */
export class PreSetStatusEffectImmunityAbAttr extends PreSetStatusAbAttr {
  protected readonly immuneEffects: StatusEffect[];
  #lastEffect = StatusEffect.NONE;

  constructor(...immuneEffects: StatusEffect[]) {
    super();
    this.immuneEffects = immuneEffects;
  }

  override canApply({ effect }: StatusThreat): boolean {
    this.#lastEffect = effect;
    return this.immuneEffects.length === 0 ? effect !== StatusEffect.FAINT : this.immuneEffects.includes(effect);
  }

  override answer(use: StatusThreat): void {
    use.value = true;
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.immuneEffects.length === 0
      ? this.text("statusEffectImmunity", critter)
      : this.text("statusEffectImmunityWithName", critter, {
          statusEffectName: getStatusEffectDescriptor(this.#lastEffect),
        });
  }
}
abAttrs.register("PreSetStatusEffectImmunityAbAttr", PreSetStatusEffectImmunityAbAttr);

export class StatusEffectImmunityAbAttr extends PreSetStatusEffectImmunityAbAttr {}
abAttrs.register("StatusEffectImmunityAbAttr", StatusEffectImmunityAbAttr);

/** Protects the owner's whole side. */
export class UserFieldStatusEffectImmunityAbAttr extends PreSetStatusEffectImmunityAbAttr {}
abAttrs.register("UserFieldStatusEffectImmunityAbAttr", UserFieldStatusEffectImmunityAbAttr);

/** Protects some creatures of the owner's side. */
export class ConditionalUserFieldStatusEffectImmunityAbAttr extends UserFieldStatusEffectImmunityAbAttr {
  readonly #condition: (target: Critter, source: Critter | null) => boolean;

  constructor(condition: (target: Critter, source: Critter | null) => boolean, ...immuneEffects: StatusEffect[]) {
    super(...immuneEffects);
    this.#condition = condition;
  }

  override canApply(use: StatusThreat): boolean {
    return !use.value && super.canApply(use) && this.#condition(use.target, use.source);
  }
}
abAttrs.register("ConditionalUserFieldStatusEffectImmunityAbAttr", ConditionalUserFieldStatusEffectImmunityAbAttr);

/** Keeps tags of some kinds off. */
export class PreApplyBattlerTagImmunityAbAttr extends PreApplyBattlerTagAbAttr {
  readonly #immuneTagTypes: BattlerTagType[];
  #lastTag?: BattlerTag;

  constructor(immuneTagTypes: BattlerTagType | BattlerTagType[]) {
    super();
    this.#immuneTagTypes = [immuneTagTypes].flat();
  }

  override canApply({ tag, value }: TagThreat): boolean {
    this.#lastTag = tag;
    return !value && this.#immuneTagTypes.includes(tag.tagType);
  }

  override answer(use: TagThreat): void {
    use.value = true;
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    const tag = this.#lastTag!;
    return this.text("battlerTagImmunity", critter, { battlerTagName: tag.getDescriptor() || tag.getMoveName() });
  }
}
abAttrs.register("PreApplyBattlerTagImmunityAbAttr", PreApplyBattlerTagImmunityAbAttr);

export class BattlerTagImmunityAbAttr extends PreApplyBattlerTagImmunityAbAttr {}
abAttrs.register("BattlerTagImmunityAbAttr", BattlerTagImmunityAbAttr);

/** Protects the owner's whole side. */
export class UserFieldBattlerTagImmunityAbAttr extends PreApplyBattlerTagImmunityAbAttr {}
abAttrs.register("UserFieldBattlerTagImmunityAbAttr", UserFieldBattlerTagImmunityAbAttr);

/** Protects some creatures of the owner's side. */
export class ConditionalUserFieldBattlerTagImmunityAbAttr extends UserFieldBattlerTagImmunityAbAttr {
  readonly #condition: CritterCondition;

  constructor(condition: CritterCondition, immuneTagTypes: BattlerTagType | BattlerTagType[]) {
    super(immuneTagTypes);
    this.#condition = condition;
  }

  override canApply(use: TagThreat): boolean {
    return super.canApply(use) && this.#condition(use.target);
  }
}
abAttrs.register("ConditionalUserFieldBattlerTagImmunityAbAttr", ConditionalUserFieldBattlerTagImmunityAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    PreSetStatusEffectImmunityAbAttr: typeof PreSetStatusEffectImmunityAbAttr;
    StatusEffectImmunityAbAttr: typeof StatusEffectImmunityAbAttr;
    UserFieldStatusEffectImmunityAbAttr: typeof UserFieldStatusEffectImmunityAbAttr;
    ConditionalUserFieldStatusEffectImmunityAbAttr: typeof ConditionalUserFieldStatusEffectImmunityAbAttr;
    PreApplyBattlerTagImmunityAbAttr: typeof PreApplyBattlerTagImmunityAbAttr;
    BattlerTagImmunityAbAttr: typeof BattlerTagImmunityAbAttr;
    UserFieldBattlerTagImmunityAbAttr: typeof UserFieldBattlerTagImmunityAbAttr;
    ConditionalUserFieldBattlerTagImmunityAbAttr: typeof ConditionalUserFieldBattlerTagImmunityAbAttr;
  }
}
