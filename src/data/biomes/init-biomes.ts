/*
 * Sorts species and trainers into pools by biome and tier, and species by time of day as well.
 * Species rows first become a list of homes for each species; the critter pools are then worked
 * out from those homes, with related stages joined into one entry. The evolutions decide which
 * stages join, from which level a later one is met and which species count as uncatchable. Results
 * land in shared records, so `initBiomes` has to run before they are read.
 */
import { getEnumValues } from "../../core/enumerations";
import type { SpeciesId } from "../../core/enums/species-id";
import { BiomeId, BiomePoolTier, TimeOfDay } from "../../core/enums/world";
import { critterEvolutions } from "../evolutions/critter-evolutions";
import type { SpeciesFormEvolution } from "../evolutions/evolution";
import { defineWhenRead } from "../when-read";
import { measureBiomeDepths } from "./biome-links";
import { biomeCritterPools, biomeTrainerPools, type CritterPoolEntry, speciesBiomes, type TrainerPools } from "./pools";
import type { SpeciesBiomeRow } from "./row";
import { speciesBiomeTable } from "./table/species";
import { trainerBiomeTable } from "./table/trainers";
import { uncatchableSpecies } from "./uncatchable-species";

type Line = SpeciesId[];

const biomes = getEnumValues(BiomeId);
const tiers = getEnumValues(BiomePoolTier);
const times = getEnumValues(TimeOfDay);

/** Builds the pools of all biomes from the two tables. The evolutions must be there. */
export function initBiomes(): void {
  measureBiomeDepths();
  // Emptied in place, since importers hold this very array.
  uncatchableSpecies.length = 0;
  const rows = new Map(speciesBiomeTable.map((row) => [row[0], row]));
  for (const row of speciesBiomeTable) {
    const [species, ...placements] = row;
    // Looks one evolution ahead: a species with no home is still obtainable if a direct evolution
    // has one. Evolutions need rows of their own, as a missing one would break the destructuring
    // in `livesSomewhere`.
    if (![row, ...getEvolutions(species).map(({ speciesId }) => rows.get(speciesId)!)].some(livesSomewhere)) {
      uncatchableSpecies.push(species);
    }
    speciesBiomes[species] = placements.map(([biome, tier, tod = TimeOfDay.ALL]) => ({
      biome,
      tier,
      tod: [tod].flat() as TimeOfDay[],
    }));
  }
  for (const biome of biomes) {
    // The callback reads `speciesBiomes`, so the loop above has to come first.
    defineWhenRead(biomeCritterPools, biome, () => findCritterPools(biome));
  }
  fillTrainerPools();
}

/**
 * `make` runs once for each key, so no two keys share an array.
 */
function byKey<K extends number, V>(keys: readonly K[], make: (key: K) => V): Record<K, V> {
  return Object.fromEntries(keys.map((key) => [key, make(key)])) as Record<K, V>;
}

const getEvolutions = (species: SpeciesId): SpeciesFormEvolution[] => critterEvolutions[species] ?? [];

const evolvesInto = (species: SpeciesId, target: SpeciesId): boolean =>
  getEvolutions(species).some(({ speciesId }) => speciesId === target);

/** The last biome keeps what it has. */
const livesSomewhere = ([, ...placements]: SpeciesBiomeRow): boolean =>
  placements.some(([biome]) => biome !== BiomeId.END);

/** Stages of one line that share a place stand together, in their order. */
function addToLine(lines: Line[], species: SpeciesId): void {
  // The first relative found decides. With A evolving into B or C and rows in the order A, B, C,
  // the line grows from [A] to [A, B] to [A, C, B]. Only direct evolutions count, so without the
  // middle stage the first and third open separate lines.
  for (const line of lines) {
    for (const [index, member] of line.entries()) {
      if (evolvesInto(member, species)) {
        line.splice(index + 1, 0, species);
        return;
      }
      if (evolvesInto(species, member)) {
        line.splice(index, 0, species);
        return;
      }
    }
  }
  lines.push([species]);
}

function findCritterPools(biome: BiomeId): (typeof biomeCritterPools)[BiomeId] {
  const slots = byKey(tiers, () => byKey(times, (): Line[] => []));
  for (const [species] of speciesBiomeTable) {
    // ALL is a slot of its own and isn't spread over the other times.
    for (const { tier, tod } of speciesBiomes[species].filter((home) => home.biome === biome)) {
      tod.forEach((time) => addToLine(slots[tier][time], species));
    }
  }
  return byKey(tiers, (tier) => byKey(times, (time) => slots[tier][time].map((line) => toEntry(line, tier))));
}

function toEntry(line: Line, tier: BiomePoolTier): CritterPoolEntry {
  const [first, ...later] = line as [SpeciesId, ...SpeciesId[]];
  if (later.length === 0) {
    return first;
  }
  const entry: Record<number, SpeciesId[]> = { 1: [first] };
  for (const species of later) {
    // Stages with the same level share a list.
    (entry[getFirstLevel(line, species, tier)] ??= []).push(species);
  }
  return entry;
}

/** The level from which a later stage is met in the wild; bosses are further on. */
function getFirstLevel(line: Line, species: SpeciesId, tier: BiomePoolTier): number {
  // Level 16 with a delay of 1 gives 26, or 16 for bosses. Level 1 counts as 0, so a delay of 3
  // gives 30.
  const evolution = line.flatMap(getEvolutions).find(({ speciesId }) => speciesId === species)!;
  return (
    evolution.level - (evolution.level === 1 ? 1 : 0) + 10 * evolution.wildDelay - (tier >= BiomePoolTier.BOSS ? 10 : 0)
  );
}

function fillTrainerPools(): void {
  for (const biome of biomes) {
    // Fresh arrays keep a second run from doubling the trainers.
    biomeTrainerPools[biome] = byKey(tiers, (): TrainerPools[BiomePoolTier] => []);
  }
  for (const [trainer, ...placements] of trainerBiomeTable) {
    for (const [biome, tier] of placements) {
      biomeTrainerPools[biome][tier].push(trainer);
    }
  }
}
