import type { SpeciesId } from "../../core/enums/species-id";
import type { TrainerType } from "../../core/enums/trainer-type";
import { type BiomeId, type BiomePoolTier, TimeOfDay } from "../../core/enums/world";

export type Placement = [biome: BiomeId, tier: BiomePoolTier, times?: TimeOfDay | readonly TimeOfDay[]];

/** Each species at most once in one tier of a biome. */
export type SpeciesBiomeRow = [species: SpeciesId, ...placements: Placement[]];

export type TrainerBiomeRow = [trainer: TrainerType, ...placements: [biome: BiomeId, tier: BiomePoolTier][]];

// Short words for the tables.

export const LIGHT = [TimeOfDay.DAWN, TimeOfDay.DAY] as const;
export const GLOOM = [TimeOfDay.DUSK, TimeOfDay.NIGHT] as const;
export const NOT_AT_NIGHT = [TimeOfDay.DAWN, TimeOfDay.DAY, TimeOfDay.DUSK] as const;
