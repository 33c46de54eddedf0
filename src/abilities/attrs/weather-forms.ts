/*
 * Keeps creatures whose form depends on the weather in step with it. One attribute handles the
 * owner's own form on entry by firing form change triggers on it. The others act through the
 * arena, which switches forms to match the weather or back to normal, on a weather change, on the
 * entry of an owner that suppresses weather and on its fainting. Their checks only make sure that
 * a creature with such forms is concerned.
 */
import { findFormChange } from "../../battle/scene/creatures";
import type { AbilityId } from "../../core/enums/ability-id";
import type { WeatherType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { abAttrs, type AbilityUse } from "../ab-attr";
import { PostFaintAbAttr, PostSummonAbAttr, PostWeatherChangeAbAttr, type WeatherChanged } from "../hooks";
import { getCritterWithWeatherBasedForms, hasWeatherBasedForm } from "../weather-forms";

/**
 * Used both to look for a possible change and to fire it, so the two can't drift apart. The const
 * assertion keeps the names as literal types instead of plain strings.
 */
const TRIGGERS = ["SpeciesFormChangeWeatherTrigger", "SpeciesFormChangeRevertWeatherFormTrigger"] as const;

export class PostSummonFormChangeByWeatherAbAttr extends PostSummonAbAttr {
  readonly #abilityId: AbilityId;

  constructor(abilityId: AbilityId) {
    super();
    this.#abilityId = abilityId;
  }

  override canApply({ critter }: AbilityUse): boolean {
    // One matching trigger is enough. Without this search the ability would announce itself on
    // entry even when the owner already has the right form.
    return (
      hasWeatherBasedForm(critter, this.#abilityId) &&
      TRIGGERS.some((trigger) => findFormChange(globalScene, critter, trigger))
    );
  }

  override apply({ critter }: AbilityUse): void {
    // Both triggers are fired in turn, although the check may have found a change for just one of
    // them.
    TRIGGERS.forEach((trigger) => globalScene.triggerCritterFormChange(critter, trigger));
  }
}
abAttrs.register("PostSummonFormChangeByWeatherAbAttr", PostSummonFormChangeByWeatherAbAttr);

export class PostWeatherChangeFormChangeAbAttr extends PostWeatherChangeAbAttr {
  readonly #abilityId: AbilityId;
  readonly #formRevertingWeathers: WeatherType[];

  constructor(abilityId: AbilityId, formRevertingWeathers: WeatherType[]) {
    super(false);
    this.#abilityId = abilityId;
    this.#formRevertingWeathers = formRevertingWeathers;
  }

  override canApply({ critter }: WeatherChanged): boolean {
    // Only the owner is tested, while apply works on the whole arena.
    return hasWeatherBasedForm(critter, this.#abilityId);
  }

  override apply(): void {
    const { arena } = globalScene;
    // No weather at all takes the other branch, since there is no type to look up. With a list of
    // [NONE, SUNNY], for example, sun resets the forms, while rain, or a missing weather object,
    // goes through the regular change.
    if (arena.weather && this.#formRevertingWeathers.includes(arena.weather.weatherType)) {
      arena.triggerWeatherBasedFormChangesToNormal();
    } else {
      arena.triggerWeatherBasedFormChanges();
    }
  }
}
abAttrs.register("PostWeatherChangeFormChangeAbAttr", PostWeatherChangeFormChangeAbAttr);

/** The owner suppresses the weather: forms that follow it go back to normal. */
export class PostSummonWeatherSuppressedFormChangeAbAttr extends PostSummonAbAttr {
  override canApply(): boolean {
    // The owner itself needs no such form: one creature anywhere in the list is enough to make the
    // reset worthwhile.
    return getCritterWithWeatherBasedForms().length > 0;
  }

  override apply(): void {
    globalScene.arena.triggerWeatherBasedFormChangesToNormal();
  }
}
abAttrs.register("PostSummonWeatherSuppressedFormChangeAbAttr", PostSummonWeatherSuppressedFormChangeAbAttr);

/** The owner suppressed the weather: forms follow it again once it has fainted. */
export class PostFaintUnsuppressedWeatherFormChangeAbAttr extends PostFaintAbAttr {
  override canApply(): boolean {
    return getCritterWithWeatherBasedForms().length > 0;
  }

  override apply(): void {
    // This is the counterpart of the reset on entry: it asks for forms that match the weather
    // instead of normal ones.
    globalScene.arena.triggerWeatherBasedFormChanges();
  }
}
abAttrs.register("PostFaintUnsuppressedWeatherFormChangeAbAttr", PostFaintUnsuppressedWeatherFormChangeAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    PostSummonFormChangeByWeatherAbAttr: typeof PostSummonFormChangeByWeatherAbAttr;
    PostWeatherChangeFormChangeAbAttr: typeof PostWeatherChangeFormChangeAbAttr;
    PostSummonWeatherSuppressedFormChangeAbAttr: typeof PostSummonWeatherSuppressedFormChangeAbAttr;
    PostFaintUnsuppressedWeatherFormChangeAbAttr: typeof PostFaintUnsuppressedWeatherFormChangeAbAttr;
  }
}
