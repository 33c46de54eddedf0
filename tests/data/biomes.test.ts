/*
 * Checks the biome data from two sides: the species table as it is written, one row to a species,
 * and the pools and depths that initBiomes derives from it and from the links. The pools are read
 * by biome, tier and time of day, while speciesBiomes gives the same places by species. The hook
 * must run first, because the derived tables are read in the test bodies. Some tests are strict
 * rules with an empty list of offenders, others bound a share and leave room for exceptions.
 */
import { beforeAll, describe, expect, test } from "vitest";
import { getEnumValues } from "../../src/core/enumerations";
import { SpeciesId } from "../../src/core/enums/species-id";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { BiomeId, BiomePoolTier, TimeOfDay } from "../../src/core/enums/world";
import { biomeDepths } from "../../src/data/biomes/biome-links";
import { initBiomes } from "../../src/data/biomes/init-biomes";
import { biomeCritterPools, biomeTrainerPools, speciesBiomes } from "../../src/data/biomes/pools";
import type { SpeciesBiomeRow } from "../../src/data/biomes/row";
import { speciesBiomeTable } from "../../src/data/biomes/table/species";
import { uncatchableSpecies } from "../../src/data/biomes/uncatchable-species";
import { critterEvolutions } from "../../src/data/evolutions/critter-evolutions";
import { countBy } from "./world";

beforeAll(initBiomes);

/**
 * ALL is left out, since it is a pool that applies at every time and not a time itself.
 */
const TIMES = [TimeOfDay.DAWN, TimeOfDay.DAY, TimeOfDay.DUSK, TimeOfDay.NIGHT];

test("a rare way makes a biome no nearer than an open one", () => {
  // Biomes not listed here go unchecked, but each pair must match in full. The first number is the
  // depth that decides how early a biome can be reached.
  expect(biomeDepths).toMatchObject({
    [BiomeId.VOLCANO]: [7, 1],
    [BiomeId.RUINS]: [7, 1],
    [BiomeId.TEMPLE]: [6, 1],
    [BiomeId.SPACE]: [6, 2],
    [BiomeId.DOJO]: [4, 2],
    [BiomeId.END]: [8, 1],
  });
});

describe("wild creatures", () => {
  test("are common in every biome at every time of day, and somebody leads them", () => {
    const offers = (biome: BiomeId, tier: BiomePoolTier, time: TimeOfDay): boolean => {
      const pools = biomeCritterPools[biome][tier];
      // Either pool is enough: a biome whose creatures all stand under ALL offers something at
      // each time.
      return pools[TimeOfDay.ALL].length + pools[time].length > 0;
    };
    const { COMMON, BOSS, BOSS_RARE } = BiomePoolTier;
    const times = getEnumValues(BiomeId).flatMap((biome) => TIMES.map((time) => [biome, time] as const));
    const nameOf = ([biome, time]: readonly [BiomeId, TimeOfDay]): string => `${BiomeId[biome]} ${TimeOfDay[time]}`;
    expect(times.filter(([biome, time]) => !offers(biome, COMMON, time)).map(nameOf)).toEqual([]);
    // A time lacks a boss only if both tiers are empty, so a rare boss alone will do.
    const withoutBoss = times.filter(([biome, time]) => !offers(biome, BOSS, time) && !offers(biome, BOSS_RARE, time));
    expect(withoutBoss.map(nameOf)).toEqual(["TOWN DAWN", "TOWN DAY", "TOWN DUSK", "TOWN NIGHT"]);
  });

  test("the rarer the tier, the fewer places", () => {
    const placements = Object.values(speciesBiomes).flat();
    const counts = countBy(placements, ({ tier }) => tier);
    const { BOSS } = BiomePoolTier;
    const rarer = getEnumValues(BiomePoolTier).filter((tier) => tier > 0 && tier !== BOSS);
    // Each tier is compared with the one just before it, which needs the enum to run without gaps,
    // and equal counts fail. BOSS is skipped because it opens a new run of tiers and need not be
    // scarcer than the last ordinary one.
    expect(rarer.filter((tier) => counts[tier]! >= counts[tier - 1]!)).toEqual([]);
    // A list of times must not be empty or repeat itself, and ALL must stand alone: DAY with NIGHT
    // passes, DAY with ALL does not.
    const isWhole = (times: TimeOfDay[]): boolean =>
      times.length > 0 &&
      new Set(times).size === times.length &&
      (times.length === 1 || !times.includes(TimeOfDay.ALL));
    expect(placements.filter(({ tod }) => !isWhole(tod))).toEqual([]);
  });

  test("stages that share a place share an entry, with one species to a level", () => {
    const lists = Object.values(biomeCritterPools).flatMap((tiers) =>
      Object.values(tiers).flatMap((pools) => Object.values(pools)),
    );
    // A bare number in a pool is a single species; an object maps levels to species for stages
    // that share the place.
    const lines = lists.flat().filter((entry) => typeof entry !== "number");
    // Without this the loop could pass by having nothing to look at.
    expect(lines.length).toBeGreaterThan(0);
    for (const line of lines) {
      expect(Object.keys(line).length).toBeGreaterThan(1);
      // Integer keys are listed in ascending order, so the first is the lowest level. It has to be
      // 1, or low levels would find no species in the entry.
      expect(Object.keys(line)[0]).toBe("1");
      expect(Object.values(line).every((species) => species.length === 1)).toBe(true);
    }
  });

  test("as a rule the last stages are met as bosses, and those that still evolve are not", () => {
    // A row of length 1 holds only the species and no places, and would distort the shares below.
    const placed = speciesBiomeTable.filter((row) => row.length > 1);
    const isBoss = ([, ...places]: SpeciesBiomeRow): boolean => places.some(([, tier]) => tier >= BiomePoolTier.BOSS);
    // The first list holds those that still evolve, the second those that do not.
    const [young, grown] = [true, false].map((evolves) => placed.filter(([id]) => id in critterEvolutions === evolves));
    expect(young!.filter(isBoss).length / young!.length).toBeLessThan(0.05);
    expect(grown!.filter(isBoss).length / grown!.length).toBeGreaterThan(0.85);
  });

  test("every species has one row, and nobody stands twice in one tier of a biome", () => {
    const ids = speciesBiomeTable.map(([species]) => species);
    // Comparing the sorted list with the whole enum catches a missing row and a doubled one alike.
    expect(ids.toSorted((a, b) => a - b)).toEqual(getEnumValues(SpeciesId));
    // The time is not part of the key, so two places in one tier that differ only in their times
    // count as a repetition.
    const slots = speciesBiomeTable.flatMap(([id, ...places]) =>
      places.map(([biome, tier]) => [id, biome, tier].join()),
    );
    expect(slots.filter((slot, i) => slots.indexOf(slot) !== i)).toEqual([]);
  });

  test("nobody waits for the day in the abyss, where it never comes", () => {
    const waiting = Object.entries(speciesBiomes).filter(([, places]) =>
      places.some(
        ({ biome, tod }) => biome === BiomeId.ABYSS && !tod.includes(TimeOfDay.ALL) && !tod.includes(TimeOfDay.NIGHT),
      ),
    );
    expect(waiting.map(([id]) => SpeciesId[Number(id)])).toEqual([]);
  });

  test("some species live only at the end or nowhere", () => {
    // A row without places passes too, because every() is true for an empty list; that covers the
    // "nowhere" of the title.
    const homeless = speciesBiomeTable.filter(([, ...places]) => places.every(([biome]) => biome === BiomeId.END));
    // The check goes one way: whoever is listed as uncatchable must be homeless, but a homeless
    // species need not be listed.
    expect(homeless.map(([species]) => species)).toEqual(expect.arrayContaining(uncatchableSpecies));
    expect(uncatchableSpecies).toEqual(
      expect.arrayContaining([SpeciesId.YUANGUI, SpeciesId.LIEGUI, SpeciesId.GULONG, SpeciesId.VORLAXIS]),
    );
    expect(uncatchableSpecies).not.toContain(SpeciesId.WIMBLES);
  });
});

test("a leader waits in every biome but the first and the last, and each leader in one", () => {
  const leaders = (biome: BiomeId): TrainerType[] => biomeTrainerPools[biome][BiomePoolTier.BOSS];
  const biomes = getEnumValues(BiomeId);
  expect(biomes.filter((biome) => leaders(biome).length === 0)).toEqual([BiomeId.TOWN, BiomeId.END]);
  const all = biomes.flatMap(leaders);
  // This keeps the second and later occurrences, so a leader shared by two biomes shows up here.
  expect(all.filter((leader, i) => all.indexOf(leader) !== i)).toEqual([]);
  expect(Object.values(biomeTrainerPools[BiomeId.END]).flat()).toEqual([]);
  expect(biomeTrainerPools[BiomeId.SEA][BiomePoolTier.COMMON]).toEqual([TrainerType.SWIMMER, TrainerType.SAILOR]);
});
