import { WeatherType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import { NumberHolder } from "../core/holders";
import type { Critter } from "../field/critter";
import { applyAbAttrs } from "./apply";

/** The weather as a creature's moves see it; some abilities make their own. */
export function getCritterMoveWeatherType(user: Critter): WeatherType {
  const { weather } = globalScene.arena;
  const seen = new NumberHolder(weather && !weather.isEffectSuppressed() ? weather.weatherType : WeatherType.NONE);
  if (user.hasAbilityWithAttr("MoveWeatherOverrideAbAttr")) {
    applyAbAttrs("MoveWeatherOverrideAbAttr", user, null, false, seen);
  }
  return seen.value;
}

export function isWeatherTypeActiveForCritterMove(user: Critter, ...weatherTypes: WeatherType[]): boolean {
  return weatherTypes.includes(getCritterMoveWeatherType(user));
}
