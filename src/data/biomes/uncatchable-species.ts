import type { SpeciesId } from "../../core/enums/species-id";

/** The species that no biome offers, filled when the biomes are set up. */
export const uncatchableSpecies: SpeciesId[] = [];
