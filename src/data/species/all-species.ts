import type { SpeciesId } from "../../core/enums/species-id";
import { randItem } from "../../core/random";
import type { CritterForm, CritterSpecies } from "./critter-species";

/** Every species: first the national ones in the order of their numbers, then the others. Filled at loading. */
export const allSpecies: CritterSpecies[] = [];
let speciesById: ReadonlyMap<SpeciesId, CritterSpecies> = new Map();

/** One of a list is picked without the run's seed. */
export function getCritterSpecies(species: SpeciesId | SpeciesId[]): CritterSpecies | undefined {
  const id = Array.isArray(species) ? randItem(species) : species;
  return speciesById.get(id);
}

/** Takes the place of whatever species there were. */
export function setSpecies(records: CritterSpecies[]): void {
  allSpecies.splice(0, allSpecies.length, ...records.toSorted((a, b) => a.speciesId - b.speciesId));
  speciesById = new Map(records.map((species) => [species.speciesId, species]));
}

/** The form's record, or that of the species where there is no such form. */
export function getCritterSpeciesForm(speciesId: SpeciesId, formIndex?: number): CritterForm | CritterSpecies {
  const species = getCritterSpecies(speciesId)!;
  return (formIndex === undefined ? undefined : species.forms[formIndex]) ?? species;
}
