import { AbilityId } from "../../core/enums/ability-id";
import { SpeciesId } from "../../core/enums/species-id";
import { starterRows } from "./table";

/** By species and form. Whoever is not in it, and every form without an entry, asks the stage before. */
export const starterPassiveAbilities: Partial<Record<SpeciesId, Record<number, AbilityId>>> = {
  ...Object.fromEntries(starterRows.map(([species, , passive]) => [species, { 0: passive }])),
  [SpeciesId.TOVEL]: { 0: AbilityId.PROTEAN, 2: AbilityId.SHENWEI },
  [SpeciesId.TAMBLIN]: { 0: AbilityId.TOUGH_CLAWS, 1: AbilityId.NO_GUARD },
  [SpeciesId.GRANDFROST]: { 0: AbilityId.REFRIGERATE, 1: AbilityId.REFRIGERATE },
  [SpeciesId.HOARDOYEN]: { 0: AbilityId.HEATPROOF },
};
