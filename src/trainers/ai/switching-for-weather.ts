/*
 * Judges whether a reserve would cope better with the current weather and terrain, and answers
 * with a party index or -1. There are two separate questions. shouldSwitchToClearWeatherTerrain
 * first asks whether the field harms the present creature and then looks for abilities that would
 * replace it. shouldSwitchForWeatherTerrain ignores abilities and compares how much the types on
 * both sides profit. Both rank the free reserves with pickBest and then test the winner again
 * against a limit of their own. Apart from log lines they change nothing.
 */
import { debugLog } from "../../core/debug-log";
import { AbilityId } from "../../core/enums/ability-id";
import { CritterType } from "../../core/enums/creature";
import { TerrainType, WeatherType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { RAIN, SNOW, SUN } from "../../core/rules/weather-families";
import type { Critter } from "../../field/critter";
import type { EnemyCritter } from "../../field/enemy-critter";
import { getFreeReserves, pickBest } from "./reserves";

// Whether somebody else would get on better with the weather and the terrain.

const isOfAny = (critter: Critter, ...types: CritterType[]): boolean => types.some((type) => critter.isOfType(type));

/**
 * Sun and rain are bad for one type each, whereas sandstorm and snow are bad for everyone but the
 * types named. A creature with two types is spared by either of them.
 */
function isWeatherBad(weather: WeatherType, critter: Critter): boolean {
  if (SUN.includes(weather)) {
    return critter.isOfType(CritterType.WATER);
  }
  if (RAIN.includes(weather)) {
    return critter.isOfType(CritterType.FIRE);
  }
  if (weather === WeatherType.SANDSTORM) {
    return !isOfAny(critter, CritterType.ROCK, CritterType.GROUND, CritterType.STEEL);
  }
  return SNOW.includes(weather) && !critter.isOfType(CritterType.ICE);
}

function isTerrainBad(terrain: TerrainType, critter: Critter): boolean {
  switch (terrain) {
    case TerrainType.ELECTRIC:
    case TerrainType.PSYCHIC:
      // Just these two terrains ask whether the creature is grounded; for the others the type is
      // enough.
      return critter.isGrounded() && critter.isOfType(CritterType.GROUND);
    case TerrainType.MISTY:
      return critter.isOfType(CritterType.DRAGON);
    case TerrainType.GRASSY:
      return critter.isOfType(CritterType.GROUND);
    default:
      return false;
  }
}

/**
 * Each entry is a value followed by the abilities that earn it. Having several abilities of one
 * entry still earns its value once.
 */
type Points = [points: number, ...anyOf: AbilityId[]][];

/**
 * The lowest value in these tables, and exactly the minimum that shouldSwitchToClearWeatherTerrain
 * accepts.
 */
const CALM: Points[number] = [250, AbilityId.AIR_LOCK, AbilityId.CLOUD_NINE];
/**
 * Shared by three weathers. CALM is left out, so those two abilities earn nothing against them.
 */
const AGAINST_STRONG_SUN: Points = [
  [500, AbilityId.PRIMORDIAL_SEA],
  [500, AbilityId.DELTA_STREAM],
];
const AGAINST_SNOW: Points = [[400, AbilityId.DRIZZLE], [400, AbilityId.DROUGHT], [300, AbilityId.SAND_STREAM], CALM];
/** What abilities are worth against each weather. */
const CLEARING: Partial<Record<WeatherType, Points>> = {
  [WeatherType.HARSH_SUN]: AGAINST_STRONG_SUN,
  [WeatherType.RIJING]: AGAINST_STRONG_SUN,
  [WeatherType.YUEHUA]: AGAINST_STRONG_SUN,
  [WeatherType.SUNNY]: [[400, AbilityId.DRIZZLE], [300, AbilityId.SNOW_WARNING], [300, AbilityId.SAND_STREAM], CALM],
  [WeatherType.HEAVY_RAIN]: [
    [500, AbilityId.DESOLATE_LAND],
    [500, AbilityId.DELTA_STREAM],
  ],
  [WeatherType.RAIN]: [[400, AbilityId.DROUGHT], [300, AbilityId.SNOW_WARNING], [300, AbilityId.SAND_STREAM], CALM],
  [WeatherType.SANDSTORM]: [[400, AbilityId.DRIZZLE], [400, AbilityId.DROUGHT], [300, AbilityId.SNOW_WARNING], CALM],
  [WeatherType.HAIL]: AGAINST_SNOW,
  [WeatherType.SNOW]: AGAINST_SNOW,
};
const TERRAIN_CLEARING: Points = [
  [350, AbilityId.ELECTRIC_SURGE],
  [350, AbilityId.GRASSY_SURGE],
  [350, AbilityId.PSYCHIC_SURGE],
  [350, AbilityId.MISTY_SURGE],
];

/** Somebody who would put an end to what harms the creature, as a party index, or -1. */
export function shouldSwitchToClearWeatherTerrain(current: EnemyCritter): number {
  const weather = globalScene.arena.getWeatherType();
  const terrain = globalScene.arena.getTerrainType();
  const badWeather = isWeatherBad(weather, current);
  const badTerrain = isTerrainBad(terrain, current);
  // Just the harmful part contributes entries. If the weather is harmless or has no entry in
  // CLEARING, the fallback is an empty list, and with harmless terrain too there is nothing to
  // look for.
  const points = [...((badWeather && CLEARING[weather]) || []), ...(badTerrain ? TERRAIN_CLEARING : [])];
  if (points.length === 0) {
    return -1;
  }
  // Values of different entries add up: against sandstorm a member with both Drizzle and Cloud
  // Nine would get 400 + 250 = 650.
  const score = (member: EnemyCritter): number =>
    points
      .filter(([, ...abilities]) => abilities.some((ability) => member.hasAbility(ability)))
      .reduce((sum, [value]) => sum + value, 0);
  const index = pickBest(getFreeReserves(current), score, 0);
  // An index of -1 finds no member, which the next check turns into -1 again.
  const best = globalScene.getEnemyParty()[index];
  if (!best || score(best) < 250) {
    return -1;
  }
  debugLog("ai", `[PT高级AI] 推荐换灵兽清除不利天气/场地: ${best.name} (清除分: ${score(best)})`);
  if (badWeather) {
    debugLog("ai", `  - 当前天气不利: ${WeatherType[weather]}`);
  }
  if (badTerrain) {
    debugLog("ai", `  - 当前场地不利: ${TerrainType[terrain]}`);
  }
  return index;
}

/**
 * Terrains without an entry give undefined, for which the score below adds nothing.
 */
const TERRAIN_TYPES: Partial<Record<TerrainType, CritterType>> = {
  [TerrainType.ELECTRIC]: CritterType.ELECTRIC,
  [TerrainType.GRASSY]: CritterType.GRASS,
  [TerrainType.PSYCHIC]: CritterType.PSYCHIC,
  [TerrainType.MISTY]: CritterType.FAIRY,
};

/** How much a creature's types gain from the weather and the terrain. */
function getFieldScore(critter: Critter): number {
  const weather = globalScene.arena.getWeatherType();
  const has = (type: CritterType | undefined, points: number): number =>
    type !== undefined && critter.isOfType(type) ? points : 0;
  // Both types count, and so does the terrain. A Fire and Grass creature in sun on grassy terrain
  // gets 150 + 200 + 150 = 500, a Water and Grass one 150 + 150 - 100 = 200.
  let score = has(TERRAIN_TYPES[globalScene.arena.getTerrainType()], 150);
  if (SUN.includes(weather)) {
    score += has(CritterType.FIRE, 200) + has(CritterType.GRASS, 150) + has(CritterType.WATER, -100);
  } else if (RAIN.includes(weather)) {
    score += has(CritterType.WATER, 200) + has(CritterType.ELECTRIC, 150) + has(CritterType.FIRE, -100);
  } else if (weather === WeatherType.SANDSTORM) {
    score += isOfAny(critter, CritterType.ROCK, CritterType.GROUND, CritterType.STEEL) ? 150 : 0;
  } else if (SNOW.includes(weather)) {
    score += has(CritterType.ICE, 150);
  }
  return score;
}

/** Somebody who would gain clearly more from the weather and the terrain, as a party index, or -1. */
export function shouldSwitchForWeatherTerrain(current: EnemyCritter): number {
  const { arena } = globalScene;
  if (arena.getWeatherType() === WeatherType.NONE && arena.getTerrainType() === TerrainType.NONE) {
    return -1;
  }
  const index = pickBest(getFreeReserves(current), getFieldScore, 149);
  const best = globalScene.getEnemyParty()[index];
  const currentScore = getFieldScore(current);
  // The lead must be more than 100 points. Against a current score of 150, a reserve with 200
  // stays out and one with 350 comes in.
  if (!best || getFieldScore(best) <= currentScore + 100) {
    return -1;
  }
  debugLog("ai", `[PT高级AI] 推荐换灵兽: ${best.name} (优势分: ${getFieldScore(best)} vs ${currentScore})`);
  return index;
}
