import { SpeciesId } from "../../core/enums/species-id";
import { critterEvolutions, critterPrevolutions } from "../evolutions/critter-evolutions";
import { speciesStarterCosts } from "../starters/starter-costs";
import type { CritterSpecies } from "./critter-species";

export function hasPrevolution(species: SpeciesId): boolean {
  return species in critterPrevolutions;
}

/** The first stage of the line, or the first starter met on the way down to it. */
export function getRootSpeciesId(species: SpeciesId, forStarter: boolean): SpeciesId {
  let root = species;
  while (root in critterPrevolutions && !(forStarter && root in speciesStarterCosts)) {
    root = critterPrevolutions[root]!;
  }
  return root;
}

/** Legendary creatures fuse with any stage of their own class, all others with those at the same place in their line. */
export function getCompatibleFusionSpeciesFilter(species: CritterSpecies): (other: CritterSpecies) => boolean {
  const isGreat = species.isLegend();
  const evolves = species.speciesId in critterEvolutions;
  const isEvolved = hasPrevolution(species.speciesId);
  return (other) =>
    (isGreat || (other.speciesId in critterEvolutions === evolves && hasPrevolution(other.speciesId) === isEvolved)) &&
    other.subLegendary === species.subLegendary &&
    other.legendary === species.legendary &&
    other.mythical === species.mythical &&
    (!other.isTrainerForbidden() || species.isTrainerForbidden()) &&
    other.speciesId !== SpeciesId.PLIMM;
}
