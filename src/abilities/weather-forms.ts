import { AbilityId } from "../core/enums/ability-id";
import { SpeciesId } from "../core/enums/species-id";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";

/** Whose form follows the weather, and by which ability. */
const WEATHER_FORMS = [
  [SpeciesId.WESSEN, AbilityId.FORECAST],
  [SpeciesId.CESSALY, AbilityId.FLOWER_GIFT],
] as const;

export function hasWeatherBasedForm(critter: Critter, abilityId: AbilityId): boolean {
  return WEATHER_FORMS.some(([species, ability]) => ability === abilityId && critter.hasSpecies(species));
}

/** The creatures on the field whose form follows the weather. */
export function getCritterWithWeatherBasedForms(): Critter[] {
  return globalScene
    .getField(true)
    .filter((critter) =>
      WEATHER_FORMS.some(([species, ability]) => critter.hasAbility(ability) && critter.hasSpecies(species)),
    );
}
