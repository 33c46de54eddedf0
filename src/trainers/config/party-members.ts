/*
 * Makes the functions that fill one place in a trainer's party. Each of them draws a species when
 * it is called, from a fixed pool or through a filter, brings it to the stage for its level and
 * strength, and has the scene create the enemy. Filtered draws and growth read the wave from the
 * current battle, so one must exist by then.
 */
import type { SpeciesId } from "../../core/enums/species-id";
import type { PartyMemberStrength } from "../../core/enums/trainer";
import { TrainerSlot } from "../../core/enums/trainer";
import { globalScene } from "../../core/global-scene";
import { randSeedItem } from "../../core/random";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { PartyMemberFunc, SpeciesFilter } from "../trainer-config";

/** Changes a new creature before it takes its place. */
export type PostProcess = (critter: EnemyCritter) => void;

/** One of these species, as far evolved as suits its level unless it is to stay as it is. */
export function getRandomPartyMemberFunc(
  speciesPool: readonly SpeciesId[],
  trainerSlot = TrainerSlot.TRAINER,
  keepSpecies = false,
  postProcess?: PostProcess,
): PartyMemberFunc {
  return (level, strength) => {
    // Drawn on every call, not when the function is made, so one function can give different
    // species.
    const species = getCritterSpecies(randSeedItem(speciesPool))!;
    return create(keepSpecies ? species : grow(species, level, strength), level, trainerSlot, postProcess);
  };
}

/** Any ordinary species that passes. */
export function getSpeciesFilterRandomPartyMemberFunc(
  filter: SpeciesFilter,
  trainerSlot = TrainerSlot.TRAINER,
  postProcess?: PostProcess,
): PartyMemberFunc {
  return (level, strength) => {
    // The caller's filter comes last and judges the species as drawn, before it grows.
    const isWanted: SpeciesFilter = (species) =>
      !(species.isLegend() || species.isTrainerForbidden()) && filter(species);
    const species = drawSpecies(level, isWanted);
    return create(grow(species, level, strength), level, trainerSlot, postProcess);
  };
}

/** Where nobody passes the filter, anybody may come. */
export function drawSpecies(level: number, filter?: SpeciesFilter): CritterSpecies {
  const { waveIndex } = globalScene.currentBattle!;
  // The cast admits an undefined result, which the declared type leaves out and the fallback below
  // depends on.
  const species = globalScene.randomSpecies(waveIndex, level, { speciesFilter: filter }) as CritterSpecies | undefined;
  return species ?? globalScene.randomSpecies(waveIndex, level);
}

export function grow(species: CritterSpecies, level: number, strength: PartyMemberStrength): CritterSpecies {
  const { waveIndex } = globalScene.currentBattle!;
  // Growth answers with a species id, hence the second lookup.
  return getCritterSpecies(species.getTrainerSpeciesForLevel(level, true, strength, waveIndex))!;
}

const create = (
  species: CritterSpecies,
  level: number,
  trainerSlot: TrainerSlot,
  postProcess: PostProcess | undefined,
): EnemyCritter => globalScene.addEnemyCritter(species, level, trainerSlot, { postProcess });
