import type { SpeciesId } from "../../core/enums/species-id";
import { randItem } from "../../core/random";
import type { CritterForm, CritterSpecies } from "./critter-species";
import { IDS_PER_REGION } from "./regions";

/** Every species: first the national ones in the order of their numbers, then the others. Filled at loading. */
export const allSpecies: CritterSpecies[] = [];

/** One of a list is picked without the run's seed. */
export function getCritterSpecies(species: SpeciesId | SpeciesId[]): CritterSpecies | undefined {
  const id = Array.isArray(species) ? randItem(species) : species;
  if (id >= IDS_PER_REGION) {
    return allSpecies.find(({ speciesId }) => speciesId === id);
  }
  // Some numbers between the national and the regional species are nobody's.
  const entry = allSpecies[id - 1];
  return entry?.speciesId === id ? entry : undefined;
}

/** The form's record, or that of the species where there is no such form. */
export function getCritterSpeciesForm(speciesId: SpeciesId, formIndex?: number): CritterForm | CritterSpecies {
  const species = getCritterSpecies(speciesId)!;
  return (formIndex === undefined ? undefined : species.forms[formIndex]) ?? species;
}
