/*
 * Checks an arena's answers on time of day, wild species, weather, terrain and tags. Tests that
 * need only the arena get a fresh one from enter, pin the random draws where chance plays a part,
 * and compare the result with a fixed value. The test of type multipliers runs a whole fight
 * instead, because abilities of creatures on the field matter there.
 */
import { afterEach, expect, test, vi } from "vitest";
import { getRandomWeatherType } from "../../src/field/arena/random-weather";
import { AbilityId } from "../../src/core/enums/ability-id";
import { ArenaTagSide, ArenaTagType } from "../../src/core/enums/arena-tag-type";
import { CritterType } from "../../src/core/enums/creature";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { BiomeId, BiomePoolTier as Tier, TerrainType, TimeOfDay, WeatherType } from "../../src/core/enums/world";
import { allSpecies } from "../../src/data/species/all-species";
import { Arena } from "../../src/field/arena";
import { fight, foe } from "../headless/fight";
import { fixDraws, setUpBattle } from "./stage";

const { DAWN, DAY, DUSK, NIGHT } = TimeOfDay;
const { HAIL, HARSH_SUN, HEAVY_RAIN, NONE, RAIN, SNOW, SUNNY } = WeatherType;

afterEach(() => vi.restoreAllMocks());

async function enter(biome: BiomeId, wave: number, mode = GameModes.CLASSIC): Promise<Arena> {
  const scene = await setUpBattle(wave, mode);
  // The expected times and weathers are tied to exact wave numbers, so the cycle must start
  // unshifted.
  scene.waveCycleOffset = 0;
  return (scene.arena = new Arena(biome, ""));
}

test("forty waves make a day, but not in the abyss", async () => {
  const times: TimeOfDay[] = [];
  // The waves stand in pairs around each change: dusk starts at 15, night at 20, dawn at 35, and
  // day returns at 40.
  for (const wave of [14, 15, 19, 20, 34, 35, 39, 40]) {
    times.push((await enter(BiomeId.PLAINS, wave)).getTimeOfDay());
  }
  expect(times).toEqual([DAY, DUSK, DUSK, NIGHT, NIGHT, DAWN, DAWN, DAY]);
  expect((await enter(BiomeId.ABYSS, 1)).getTimeOfDay()).toBe(NIGHT);
});

// oxfmt-ignore
test.each([
  [11, 0,  512, 156, Tier.COMMON],
  [11, 0,  512, 155, Tier.UNCOMMON],
  [11, 0,  512, 6,   Tier.RARE],
  [11, 0,  512, 5,   Tier.SUPER_RARE],
  [11, 14, 484, 0,   Tier.ULTRA_RARE],
  [20, 0,  64,  20,  Tier.BOSS],
  [20, 14, 57,  19,  Tier.BOSS_RARE],
  // The tier above is empty.
  [20, 0,  64,  0,   Tier.BOSS_SUPER_RARE],
])("on wave %i with luck %i, of %i draws number %i gives tier %i", async (wave, luck, range, drawn, tier) => {
  // Luck narrows the range drawn from: 14 luck turns 512 into 484 and 64 into 57. Low draws give
  // the rarer tiers, so 156 is still common while 155 is uncommon.
  const arena = await enter(BiomeId.PLAINS, wave);
  // One species per tier, keyed 0 to 7, so the species returned reveals the tier chosen.
  const kinds = allSpecies.filter((species) => species.getRootSpeciesId() === species.speciesId).slice(0, 8);
  arena.critterPool = Object.fromEntries(kinds.map(({ speciesId }, i) => [i, [speciesId]]));
  fixDraws({ [range]: [drawn] });
  expect(arena.randomSpecies(wave, 1, { attempt: 0, luck })).toBe(kinds[tier]);
});

test.each([
  [69, false],
  [70, true],
])("at level %i a great legend can be met: %s", async (level, isMet) => {
  const arena = await enter(BiomeId.PLAINS, 11);
  const legend = allSpecies.find(({ legendary, baseTotal }) => legendary && baseTotal >= 670 && baseTotal < 720)!;
  arena.critterPool = { [Tier.COMMON]: [SpeciesId.HEDLIN], [Tier.ULTRA_RARE]: [legend.speciesId] };
  // The first draw, 0, picks the legend's tier. At level 69 the legend is turned down and the
  // second draw, 500, lands in the common tier; at level 70 the first pick stands.
  fixDraws({ 512: [0, 500] });
  expect(arena.randomSpecies(11, level) === legend).toBe(isMet);
});

// oxfmt-ignore
test.each([
  [BiomeId.ICE_CAVE, 1,  { 8: [2] }, NONE],
  [BiomeId.ICE_CAVE, 1,  { 8: [3] }, SNOW],
  [BiomeId.ICE_CAVE, 1,  { 8: [7] }, HAIL],
  [BiomeId.MEADOW,   1,  { 4: [2] }, SUNNY],
  [BiomeId.MEADOW,   21, { 4: [2] }, NONE],
  [BiomeId.VOLCANO,  1,  {},         SUNNY],
  [BiomeId.SEABED,   21, {},         RAIN],
  [BiomeId.TOWN,     1,  {},         NONE],
])("biome %i on wave %i with the draws %j has weather %i", async (biome, wave, drawn, weather) => {
  const arena = await enter(biome, wave);
  // Wave 21 falls at night, so the draw that brings sun to the meadow on wave 1 brings nothing
  // there, while the seabed keeps its rain. Rows with no draws have an outcome that chance doesn't
  // alter.
  fixDraws(drawn);
  expect(getRandomWeatherType(arena)).toBe(weather);
});

test("a strong weather gives way only to its like, and what lasts outlives a trainer's coming", async () => {
  const arena = await enter(BiomeId.PLAINS, 1);
  const afterReset = (weather: WeatherType, fromCreature: boolean): WeatherType => {
    arena.trySetWeather(weather, fromCreature);
    arena.resetArenaEffects();
    return arena.getWeatherType();
  };
  // The calls share one arena and run in order. Ordinary rain from a creature is cleared by the
  // reset, but heavy rain stays, and the next check needs it still in place.
  expect([afterReset(RAIN, true), afterReset(RAIN, false), afterReset(HEAVY_RAIN, true)]).toEqual([
    NONE,
    RAIN,
    HEAVY_RAIN,
  ]);
  expect([arena.trySetWeather(SUNNY, true), arena.trySetWeather(HARSH_SUN, true)]).toEqual([false, true]);
});

test("terrain helps only who stands on it, and weather nobody while an ability calms it", async () => {
  for (const [ability, triplePassives, factor] of [
    ["NONE", undefined, 0.5],
    ["CLOUD_NINE", undefined, 1],
    ["NONE", [AbilityId.STURDY, AbilityId.CLOUD_NINE], 1],
  ] as const) {
    const battle = await fight({ mine: [["SHELLIP", 20]], foes: [["SHELLIP", 20, { ability }]] });
    // The passive list must be set before the multipliers are read; slice turns the readonly tuple
    // into a fresh, mutable array.
    battle.critter(foe(0)).customCritterData.triplePassives = triplePassives?.slice();
    const { arena } = battle.scene;
    arena.trySetWeather(SUNNY, true);
    arena.trySetTerrain(TerrainType.ELECTRIC, true);
    expect(arena.getAttackTypeMultiplier(CritterType.WATER, true)).toBe(factor);
    // The electric boost holds in all three cases, so calming the weather leaves terrain alone.
    expect([true, false].map((stands) => arena.getAttackTypeMultiplier(CritterType.ELECTRIC, stands))).toEqual([
      1.3, 1,
    ]);
  }
});

test("a tag on both sides is found on either, and is not laid there again", async () => {
  const arena = await enter(BiomeId.PLAINS, 1);
  const lay = (side: ArenaTagSide): boolean => arena.addTag(ArenaTagType.GRAVITY, 2, { sourceId: 0, side });
  expect([lay(ArenaTagSide.BOTH), lay(ArenaTagSide.PLAYER)]).toEqual([true, false]);
  // Laid for 2 turns, the tag survives the first lapse and is gone after the second.
  const stays = [1, 2].map(() => (arena.lapseTags(), arena.hasTag(ArenaTagType.GRAVITY)));
  expect(stays).toEqual([true, false]);
});
