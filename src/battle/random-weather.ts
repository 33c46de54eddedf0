import { BiomeId, TimeOfDay, WeatherType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import { randSeedInt } from "../core/random";
import type { Arena } from "../field/arena";

type Chances = Partial<Record<WeatherType, number>>;

/** Weights by biome, and what the daylight adds. */
const CHANCES: Partial<Record<BiomeId, [always: Chances, atDaytime?: Chances]>> = {
  [BiomeId.GRASS]: [{ [WeatherType.NONE]: 7 }, { [WeatherType.SUNNY]: 3 }],
  [BiomeId.TALL_GRASS]: [{ [WeatherType.NONE]: 8, [WeatherType.RAIN]: 5 }, { [WeatherType.SUNNY]: 8 }],
  [BiomeId.FOREST]: [{ [WeatherType.NONE]: 8, [WeatherType.RAIN]: 5 }],
  [BiomeId.SEA]: [{ [WeatherType.NONE]: 3, [WeatherType.RAIN]: 12 }],
  [BiomeId.SWAMP]: [{ [WeatherType.NONE]: 3, [WeatherType.RAIN]: 4, [WeatherType.FOG]: 1 }],
  [BiomeId.BEACH]: [{ [WeatherType.NONE]: 8, [WeatherType.RAIN]: 3 }, { [WeatherType.SUNNY]: 5 }],
  [BiomeId.LAKE]: [{ [WeatherType.NONE]: 10, [WeatherType.RAIN]: 5, [WeatherType.FOG]: 1 }],
  [BiomeId.SEABED]: [{ [WeatherType.RAIN]: 1 }],
  [BiomeId.BADLANDS]: [{ [WeatherType.NONE]: 8, [WeatherType.SANDSTORM]: 2 }, { [WeatherType.SUNNY]: 5 }],
  [BiomeId.DESERT]: [{ [WeatherType.SANDSTORM]: 2 }, { [WeatherType.SUNNY]: 2 }],
  [BiomeId.ICE_CAVE]: [{ [WeatherType.NONE]: 3, [WeatherType.SNOW]: 4, [WeatherType.HAIL]: 1 }],
  [BiomeId.MEADOW]: [{ [WeatherType.NONE]: 2 }, { [WeatherType.SUNNY]: 2 }],
  [BiomeId.GRAVEYARD]: [{ [WeatherType.NONE]: 3, [WeatherType.FOG]: 1 }],
  [BiomeId.JUNGLE]: [{ [WeatherType.NONE]: 8, [WeatherType.RAIN]: 2 }],
  [BiomeId.SNOWY_FOREST]: [{ [WeatherType.SNOW]: 7, [WeatherType.HAIL]: 1 }],
  [BiomeId.ISLAND]: [{ [WeatherType.NONE]: 5, [WeatherType.RAIN]: 1 }, { [WeatherType.SUNNY]: 2 }],
};

/** The weather a new biome is found in. */
export function getRandomWeatherType(arena: Arena): WeatherType {
  const isDaytime = [TimeOfDay.DAWN, TimeOfDay.DAY].includes(arena.getTimeOfDay());
  if (arena.biomeType === BiomeId.VOLCANO) {
    return isDaytime ? WeatherType.SUNNY : WeatherType.NONE;
  }
  const [always, atDaytime] = CHANCES[arena.biomeType] ?? [{}];
  const entries = [always, isDaytime && atDaytime ? atDaytime : {}].flatMap((chances) =>
    Object.entries(chances).map(([weather, weight]) => ({ weatherType: Number(weather) as WeatherType, weight })),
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
