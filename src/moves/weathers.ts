import { WeatherType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";

/** The weather on the field, unless something takes away its effect. */
export function getActiveWeather(): WeatherType {
  const { weather } = globalScene.arena;
  return weather && !weather.isEffectSuppressed() ? weather.weatherType : WeatherType.NONE;
}
