import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";

/** The later stage that a line has chosen to take the field, if any. Asking begins no record. */
export function eryouFormOf(rootId: SpeciesId): CritterSpecies | null {
  const chosen = globalScene.gameData.getEryouData().critter[rootId]?.selectedForm;
  const species = chosen && chosen !== rootId ? getCritterSpecies(chosen) : undefined;
  return species?.getRootSpeciesId() === rootId ? species : null;
}

export const eryouChainFormOf = (species: CritterSpecies): CritterSpecies | null =>
  eryouFormOf(species.getRootSpeciesId());
