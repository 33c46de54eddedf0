import { beforeAll, describe, expect, test } from "vitest";
import { getEnumValues } from "../../src/core/enumerations";
import { SpeciesId } from "../../src/core/enums/species-id";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { BiomeId, BiomePoolTier, TimeOfDay } from "../../src/core/enums/world";
import { biomeDepths } from "../../src/data/biomes/biome-links";
import { initBiomes } from "../../src/data/biomes/init-biomes";
import { biomeCritterPools, biomeTrainerPools, speciesBiomes } from "../../src/data/biomes/pools";
import { speciesBiomeTable } from "../../src/data/biomes/table/species";
import { trainerBiomeTable } from "../../src/data/biomes/table/trainers";
import { uncatchableSpecies } from "../../src/data/biomes/uncatchable-species";
import { critterEvolutions } from "../../src/data/evolutions/critter-evolutions";
import { countBy } from "./world";

beforeAll(initBiomes);

const TIMES = [TimeOfDay.DAWN, TimeOfDay.DAY, TimeOfDay.DUSK, TimeOfDay.NIGHT];

/** The least and the greatest number of entries over the day, tier by tier. */
const SIZES: [BiomeId, string][] = [
  [BiomeId.TOWN, "16-22 11-14 3-4 2 1 0 0 0 0"],
  [BiomeId.PLAINS, "5-6 5-10 4 6 3 6-8 4-7 2 0"],
  [BiomeId.GRASS, "2-4 1-2 3 1 1 0-3 3 1 0"],
  [BiomeId.TALL_GRASS, "4-6 1-4 6 3 0 6-8 3-4 1 0"],
  [BiomeId.METROPOLIS, "4-5 6-7 2 3 1 4 2-3 0 0"],
  [BiomeId.FOREST, "8-11 6-7 10-11 1-2 2 10-14 8-10 2 1"],
  [BiomeId.SEA, "4-7 7-10 3 3 0 6-7 3 1 1"],
  [BiomeId.SWAMP, "6 6 2 2-4 2 9 4-7 2 0"],
  [BiomeId.BEACH, "7 3 2 1 3 9 2 3 0"],
  [BiomeId.LAKE, "5-6 5-6 4 2 2 8-9 6 2 0"],
  [BiomeId.SEABED, "7 8 7 7 2 14 10 2 1"],
  [BiomeId.MOUNTAIN, "6-8 6-12 5-6 7 3 7-14 4-5 4 1"],
  [BiomeId.BADLANDS, "5-6 4-6 3 0 2 7-10 2 2 1"],
  [BiomeId.CAVE, "8 5-6 4 1 1 12 3-4 1 1"],
  [BiomeId.DESERT, "5-6 3-5 1-2 2 3 8-9 2 3 0"],
  [BiomeId.ICE_CAVE, "8 5 4 3 2 12 4 3 1"],
  [BiomeId.MEADOW, "5-9 5-10 6-8 2 1 8-15 6-7 1 1"],
  [BiomeId.POWER_PLANT, "9 6 1 2 5 10 3 6 1"],
  [BiomeId.VOLCANO, "7 5 8 4 4 12 11 6 1"],
  [BiomeId.GRAVEYARD, "8 3 4 1 2 11-12 3 2 1"],
  [BiomeId.DOJO, "5 3 6 3 3 13 5 2 2"],
  [BiomeId.FACTORY, "5 2 1 1 2 2 0 2 0"],
  [BiomeId.RUINS, "6 3 4 1-2 2 9 3-4 2 1"],
  [BiomeId.WASTELAND, "4-6 3-4 2-3 5 1 8-9 5 1 1"],
  [BiomeId.ABYSS, "8 0 4 1 2 12 2 1 3"],
  [BiomeId.SPACE, "4-5 2 3 1 2 5-6 2 1 2-3"],
  [BiomeId.CONSTRUCTION_SITE, "4 4 4-5 2 2 2 1-2 2 0"],
  [BiomeId.JUNGLE, "6-7 9-11 8-10 3 4 13-14 6-8 4 1"],
  [BiomeId.FAIRY_CAVE, "8 6 2 0 2 12 1 2 1"],
  [BiomeId.TEMPLE, "6 5 1 0 2 4 1 2 1"],
  [BiomeId.SLUM, "4-5 1-2 1-4 0 1 4-6 2-4 1 0"],
  [BiomeId.SNOWY_FOREST, "3-6 0-3 3-4 4-6 3 3 6-7 2 2"],
  [BiomeId.ISLAND, "6-8 2-3 0 0 1 9-10 0 1 0"],
  [BiomeId.LABORATORY, "5 1 2 1 1 7 0 3 2"],
  [BiomeId.END, "12 2 6 0 0 1 0 0 0"],
];

test("a rare way makes a biome no nearer than an open one", () => {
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
  test.each(SIZES)("biome %i offers enough at every time of day", (biome, sizes) => {
    const offered = Object.values(biomeCritterPools[biome]).map((pools) => {
      const counts = TIMES.map((time) => pools[TimeOfDay.ALL].length + pools[time].length);
      const [least, most] = [Math.min(...counts), Math.max(...counts)];
      return least === most ? `${least}` : `${least}-${most}`;
    });
    expect(offered.join(" ")).toBe(sizes);
  });

  test("the rarer the tier, the fewer places", () => {
    const placements = Object.values(speciesBiomes).flat();
    expect(countBy(placements, ({ tier }) => BiomePoolTier[tier])).toEqual({
      COMMON: 536,
      UNCOMMON: 359,
      RARE: 251,
      SUPER_RARE: 109,
      ULTRA_RARE: 69,
      BOSS: 333,
      BOSS_RARE: 141,
      BOSS_SUPER_RARE: 70,
      BOSS_ULTRA_RARE: 29,
    });
    expect(countBy(placements, ({ tod }) => tod.map((time) => TimeOfDay[time]).join())).toEqual({
      ALL: 1393,
      "DAWN,DAY": 259,
      "DUSK,NIGHT": 161,
      NIGHT: 46,
      DAY: 19,
      DUSK: 11,
      DAWN: 7,
      "DAWN,DAY,DUSK": 1,
    });
  });

  test("stages that share a place share an entry, with one species to a level", () => {
    const lists = Object.values(biomeCritterPools).flatMap((tiers) =>
      Object.values(tiers).flatMap((pools) => Object.values(pools)),
    );
    const lines = lists.flat().filter((entry) => typeof entry !== "number");
    expect([lists.filter((list) => list.length > 0).length, lists.flat().length, lines.length]).toEqual([
      541, 1663, 543,
    ]);
    for (const line of lines) {
      expect(Object.keys(line).length).toBeGreaterThan(1);
      expect(Object.keys(line)[0]).toBe("1");
      expect(Object.values(line).every((species) => species.length === 1)).toBe(true);
    }
  });

  test("as a rule the last stages are met as bosses, and those that still evolve are not", () => {
    const placed = speciesBiomeTable.filter((row) => row.length > 1);
    const kinds = countBy(placed, ([species, ...places]) => {
      const isBoss = places.some(([, tier]) => tier >= BiomePoolTier.BOSS);
      return `${species in critterEvolutions ? "young" : "grown"}${isBoss ? " boss" : ""}`;
    });
    expect(kinds).toEqual({ "grown boss": 540, grown: 55, "young boss": 5, young: 456 });
  });

  test("every species has one row, and nobody stands twice in one tier of a biome", () => {
    const ids = speciesBiomeTable.map(([species]) => species);
    expect(ids.slice(-6)).toEqual([8901, 8803, 8802, 8804, 8805, 8806]);
    expect(ids.slice(0, -6)).toEqual(getEnumValues(SpeciesId).slice(0, -6));
    const slots = speciesBiomeTable.flatMap(([id, ...places]) =>
      places.map(([biome, tier]) => [id, biome, tier].join()),
    );
    expect(new Set(slots).size).toBe(1897);
  });

  test("some species live only at the end or nowhere", () => {
    const only = (biomes: BiomeId[]) =>
      speciesBiomeTable.filter(([, ...places]) => places.every(([biome]) => biomes.includes(biome)));
    expect([only([]).length, only([BiomeId.END]).length - only([]).length, uncatchableSpecies.length]).toEqual([
      31, 21, 36,
    ]);
    expect(uncatchableSpecies).toEqual(
      expect.arrayContaining([SpeciesId.YUANGUI, SpeciesId.LIEGUI, SpeciesId.GULONG, SpeciesId.VORLAXIS]),
    );
    expect(uncatchableSpecies).not.toContain(SpeciesId.WIMBLES);
  });
});

test("31 classes walk the roads, and each biome has its number of leaders", () => {
  const classes = trainerBiomeTable.filter(([type]) => type <= TrainerType.YOUNGSTER);
  expect([trainerBiomeTable.length, classes.length, classes.filter((row) => row.length > 1).length]).toEqual([
    186, 50, 31,
  ]);
  const leaders = SIZES.map(([biome]) => biomeTrainerPools[biome][BiomePoolTier.BOSS].length);
  expect(leaders.join("")).toBe("04134312211323142333424311313112110");
});

test("every gym leader has one gym, and nobody waits at the end", () => {
  const gyms = Object.entries(biomeTrainerPools).map(([biome, pools]) => [biome, pools[BiomePoolTier.BOSS]] as const);
  expect(new Set(gyms.flatMap(([, leaders]) => leaders)).size).toBe(74);
  expect(Object.values(biomeTrainerPools[BiomeId.END]).flat()).toEqual([]);
  expect(biomeTrainerPools[BiomeId.SEA][BiomePoolTier.COMMON]).toEqual([TrainerType.SWIMMER, TrainerType.SAILOR]);
});
