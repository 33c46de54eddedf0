import { BiomeId, TimeOfDay, WeatherType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { randSeedInt } from "../../core/random";
import type { Arena } from "../arena";

type Chances = Partial<Record<keyof typeof WeatherType, number>>;

/** Weights by biome, in the order of the draw, and what the daylight adds. */
const CHANCES: Partial<Record<BiomeId, [always: Chances, atDaytime?: Chances]>> = {
  [BiomeId.GRASS]: [{ NONE: 7 }, { SUNNY: 3 }],
  [BiomeId.TALL_GRASS]: [{ NONE: 8, RAIN: 5 }, { SUNNY: 8 }],
  [BiomeId.FOREST]: [{ NONE: 8, RAIN: 5 }],
  [BiomeId.SEA]: [{ NONE: 3, RAIN: 12 }],
  [BiomeId.SWAMP]: [{ NONE: 3, RAIN: 4, FOG: 1 }],
  [BiomeId.BEACH]: [{ NONE: 8, RAIN: 3 }, { SUNNY: 5 }],
  [BiomeId.LAKE]: [{ NONE: 10, RAIN: 5, FOG: 1 }],
  [BiomeId.SEABED]: [{ RAIN: 1 }],
  [BiomeId.BADLANDS]: [{ NONE: 8, SANDSTORM: 2 }, { SUNNY: 5 }],
  [BiomeId.DESERT]: [{ SANDSTORM: 2 }, { SUNNY: 2 }],
  [BiomeId.ICE_CAVE]: [{ NONE: 3, SNOW: 4, HAIL: 1 }],
  [BiomeId.MEADOW]: [{ NONE: 2 }, { SUNNY: 2 }],
  [BiomeId.GRAVEYARD]: [{ NONE: 3, FOG: 1 }],
  [BiomeId.JUNGLE]: [{ NONE: 8, RAIN: 2 }],
  [BiomeId.SNOWY_FOREST]: [{ SNOW: 7, HAIL: 1 }],
  [BiomeId.ISLAND]: [{ NONE: 5, RAIN: 1 }, { SUNNY: 2 }],
};

/** The weather a new biome is found in. */
export function getRandomWeatherType(arena: Arena): WeatherType {
  const isDaytime = [TimeOfDay.DAWN, TimeOfDay.DAY].includes(arena.getTimeOfDay());
  if (arena.biomeType === BiomeId.VOLCANO) {
    return isDaytime ? WeatherType.SUNNY : WeatherType.NONE;
  }
  const [always, atDaytime] = CHANCES[arena.biomeType] ?? [{}];
  const entries = [always, isDaytime && atDaytime ? atDaytime : {}].flatMap((chances) =>
    Object.entries(chances).map(([name, weight]) => ({ weatherType: WeatherType[name as keyof Chances], weight })),
  );
  if (arena.biomeType === BiomeId.TOWN && globalScene.eventManager.isEventActive()) {
    entries.push(...globalScene.eventManager.getWeather());
  }
  if (entries.length <= 1) {
    return entries[0]?.weatherType ?? WeatherType.NONE;
  }
  let left = randSeedInt(entries.reduce((sum, { weight }) => sum + weight, 0));
  return entries.find(({ weight }) => (left -= weight) < 0)!.weatherType;
}
