import { SpeciesId } from "../../core/enums/species-id";
import type { Critter } from "../../field/critter";

const UNCHANGING_SPECIES = [SpeciesId.DOMESHELL, SpeciesId.MASKELLE, SpeciesId.NIMBREL];

/** A few species can't take another Lucara type. */
export function canChangeLucaraType(critter: Critter): boolean {
  return !UNCHANGING_SPECIES.some((species) => critter.hasSpecies(species));
}
