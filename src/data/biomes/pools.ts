import type { SpeciesId } from "../../core/enums/species-id";
import type { TrainerType } from "../../core/enums/trainer-type";
import type { BiomeId, BiomePoolTier, TimeOfDay } from "../../core/enums/world";

/** A species, or a line: the species of each stage under the level from which it is met. */
export type CritterPoolEntry = SpeciesId | Record<number, SpeciesId[]>;
export type CritterPools = Partial<Record<BiomePoolTier, CritterPoolEntry[]>>;
export type TrainerPools = Record<BiomePoolTier, TrainerType[]>;

export interface SpeciesBiome {
  biome: BiomeId;
  tier: BiomePoolTier;
  /** ALL alone where the time makes no difference. */
  tod: TimeOfDay[];
}

// Filled at loading and only read afterwards.

export const biomeCritterPools = {} as Record<BiomeId, Record<BiomePoolTier, Record<TimeOfDay, CritterPoolEntry[]>>>;
export const biomeTrainerPools = {} as Record<BiomeId, TrainerPools>;
/** Where each species lives. */
export const speciesBiomes = {} as Record<SpeciesId, SpeciesBiome[]>;
