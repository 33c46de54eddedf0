import type { SpeciesId } from "../../core/enums/species-id";
import type { Critter } from "../../field/critter";

/** What a creature really is, whatever it looks like in battle, and its other half if it is fused. */
export function getSpeciesIds(critter: Critter): SpeciesId[] {
  const forms = [critter.getSpeciesForm(true), critter.getFusionSpeciesForm(true)];
  return forms.flatMap((form) => form?.speciesId ?? []);
}

export function isOfSpecies(critter: Critter, species: readonly SpeciesId[]): boolean {
  return getSpeciesIds(critter).some((id) => species.includes(id));
}
