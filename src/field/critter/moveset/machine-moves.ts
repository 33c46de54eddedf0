import type { MoveId } from "../../../core/enums/move-id";
import type { SpeciesId } from "../../../core/enums/species-id";
import { speciesTmMoves } from "../../../data/learnsets/machine-moves";
import type { Critter } from "../../critter";

/** What either half of the creature learns from machines in its present form, in the order of the machines. */
export function getMachineMoves(critter: Critter): MoveId[] {
  const own = getMovesOf(critter.species.speciesId, critter.getFormKey());
  if (!critter.fusionSpecies) {
    return own;
  }
  const partners = getMovesOf(critter.fusionSpecies.speciesId, critter.getFusionFormKey());
  return [...new Set([...own, ...partners])].toSorted((a, b) => a - b);
}

function getMovesOf(species: SpeciesId, formKey: string | null): MoveId[] {
  return (speciesTmMoves[species] ?? []).flatMap((entry) => {
    const [neededForm, move] = Array.isArray(entry) ? entry : [formKey, entry];
    return neededForm === formKey ? move : [];
  });
}
