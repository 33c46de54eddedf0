/*
 * Lists, for each item made for certain species, which stats it concerns and by what factor; it
 * only holds the data and applies nothing.
 */
import { Stat } from "../../core/enums/creature";
import { SpeciesId } from "../../core/enums/species-id";

export interface SpeciesBooster {
  stats: Stat[];
  multiplier: number;
  species: SpeciesId[];
}

/** Items made for a species or two. */
export const speciesBoosters = {
  LIGHT_BALL: { stats: [Stat.ATK, Stat.SPATK], multiplier: 2, species: [SpeciesId.TOVEL] },
  THICK_CLUB: {
    stats: [Stat.ATK],
    multiplier: 2,
    species: [SpeciesId.PELLIT, SpeciesId.ORVESK, SpeciesId.PALUMI_ORVESK],
  },
  METAL_POWDER: { stats: [Stat.DEF], multiplier: 2, species: [SpeciesId.PLIMM] },
  QUICK_POWDER: { stats: [Stat.SPD], multiplier: 2, species: [SpeciesId.PLIMM] },
  SOUL_DEW1: { stats: [Stat.SPATK, Stat.SPDEF], multiplier: 2, species: [SpeciesId.AERISSE, SpeciesId.AERION] },
} satisfies Record<string, SpeciesBooster>;

/**
 * Because `satisfies` checks the table without widening its keys to string, this stays a union of
 * the exact names, and a new entry joins it by itself.
 */
export type SpeciesBoosterKey = keyof typeof speciesBoosters;
