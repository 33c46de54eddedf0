import { WeatherType } from "../enums/world";

// Weathers that rules treat alike.

export const SUN = [WeatherType.SUNNY, WeatherType.HARSH_SUN, WeatherType.RIJING, WeatherType.YUEHUA];
export const RAIN = [WeatherType.RAIN, WeatherType.HEAVY_RAIN];
export const SNOW = [WeatherType.HAIL, WeatherType.SNOW];
/** They keep the sun away. */
export const BAD_WEATHER = [...RAIN, ...SNOW, WeatherType.SANDSTORM];
