import type { SpeciesId } from "../../core/enums/species-id";

/** What a leader or one of the elite always brings, by the name of the type: the first comes out last. */
export const signatureSpecies: Partial<Record<string, readonly (SpeciesId | readonly SpeciesId[])[]>> = {};
