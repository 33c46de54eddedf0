import { ask } from "../battle/moments";
import { WeatherType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";

/** The weather as a creature's moves see it; some abilities make their own. */
export function getCritterMoveWeatherType(user: Critter): WeatherType {
  const { weather } = globalScene.arena;
  const real = weather && !weather.isEffectSuppressed() ? weather.weatherType : WeatherType.NONE;
  return ask("seenWeather", { critter: user }, real);
}

export function isWeatherTypeActiveForCritterMove(user: Critter, ...weatherTypes: WeatherType[]): boolean {
  return weatherTypes.includes(getCritterMoveWeatherType(user));
}
