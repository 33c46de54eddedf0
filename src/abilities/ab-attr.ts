import { ClassRegistry, type Member } from "../core/registry";
import { getCritterNameWithAffix } from "../core/text/critter-names";
import { t } from "../core/text/i18n";
import type { Critter } from "../field/critter";
import type { Ability } from "./ability";

/** Each module of attributes adds its classes here: `interface AbAttrClasses { BlockCritAbAttr: typeof BlockCritAbAttr }`. */
export interface AbAttrClasses {
  AbAttr: typeof AbAttr;
}
export type AbAttrName = keyof AbAttrClasses;
export type AbAttrOf<K extends AbAttrName> = Member<AbAttrClasses, K>;
export type AbAttrArgs<K extends AbAttrName> = AbAttrClasses[K] extends new (...args: infer A) => object ? A : never;

export const abAttrs = new ClassRegistry<AbAttrClasses>();

/** What every check and effect is told. The moments add to it. */
export interface AbilityUse {
  /** The owner of the ability. */
  critter: Critter;
  /** Whether the ability is a passive one. */
  passive: boolean;
}

/** A question. Whoever has a say in it changes the value, and nothing else. */
export interface Question<Value = unknown> extends AbilityUse {
  value: Value;
}

export type CritterCondition = (critter: Critter) => boolean;

/**
 * One effect of an ability: a check whether it may happen now, and what then happens. All creatures with the ability
 * share the object, so what a check notes in a field holds only until its effect has run.
 */
export class AbAttr {
  ability!: Ability;
  /** Whether the ability bar is shown around the effect. What the effect queues comes in another order without it. */
  readonly showAbility: boolean;
  #extraCondition?: CritterCondition;

  constructor(showAbility = true) {
    this.showAbility = showAbility;
  }

  canApply(_use: AbilityUse): boolean {
    return true;
  }

  /** Has a say in a question: changes its value, and nothing in the game. */
  answer(_use: Question): void {}

  /**
   * Acts when its moment comes, or when the answer it had a say in takes effect. The phases and messages that it queues
   * run in that order. Without the ability bar the last runs first, and the trigger message after them all.
   */
  apply(_use: AbilityUse): void {}

  /** What is said when the attribute acts; asked after the check and before the effect. */
  getTriggerMessage(_use: AbilityUse): string | null {
    return null;
  }

  getCondition(): CritterCondition | null {
    return this.#extraCondition ?? null;
  }

  addCondition(condition: CritterCondition): this {
    this.#extraCondition = condition;
    return this;
  }

  /** A text that names the owner and the ability. */
  protected text(key: string, critter: Critter, more: Record<string, unknown> = {}): string {
    return t(`abilityTriggers:${key}`, {
      critterNameWithAffix: getCritterNameWithAffix(critter),
      abilityName: this.ability.name,
      ...more,
    });
  }
}
abAttrs.register("AbAttr", AbAttr);
