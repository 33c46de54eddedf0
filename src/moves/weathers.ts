import { ask } from "../battle/moments";
import { WeatherType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";

/** The weather on the field, unless something takes away its effect. */
export function getActiveWeather(): WeatherType {
  const { weather } = globalScene.arena;
  return weather && !weather.isEffectSuppressed() ? weather.weatherType : WeatherType.NONE;
}

/** The weather as a creature's moves see it; some abilities make their own. */
export function getCritterMoveWeatherType(user: Critter): WeatherType {
  return ask("seenWeather", { critter: user }, getActiveWeather());
}

export function isWeatherTypeActiveForCritterMove(user: Critter, ...weatherTypes: WeatherType[]): boolean {
  return weatherTypes.includes(getCritterMoveWeatherType(user));
}
