import { WeatherType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";

/** Weathers that count as sunshine. */
export const SUNSHINE = [WeatherType.SUNNY, WeatherType.HARSH_SUN, WeatherType.RIJING, WeatherType.YUEHUA];
export const RAINFALL = [WeatherType.RAIN, WeatherType.HEAVY_RAIN];

/** The weather on the field, unless something takes away its effect. */
export function getActiveWeather(): WeatherType {
  const { weather } = globalScene.arena;
  return weather && !weather.isEffectSuppressed() ? weather.weatherType : WeatherType.NONE;
}

/** Weathers that keep the sun away. */
export const BAD_WEATHER = [
  WeatherType.RAIN,
  WeatherType.SANDSTORM,
  WeatherType.HAIL,
  WeatherType.SNOW,
  WeatherType.HEAVY_RAIN,
];
