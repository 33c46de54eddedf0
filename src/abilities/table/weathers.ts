import { WeatherType } from "../../core/enums/world";
import { getWeatherCondition } from "../conditions";

export const SUN = [WeatherType.SUNNY, WeatherType.HARSH_SUN, WeatherType.RIJING, WeatherType.YUEHUA];
export const RAIN = [WeatherType.RAIN, WeatherType.HEAVY_RAIN];
export const SNOW = [WeatherType.HAIL, WeatherType.SNOW];

export const inSun = getWeatherCondition(...SUN);
export const inRain = getWeatherCondition(...RAIN);
export const inSnow = getWeatherCondition(...SNOW);
export const inSnowNotHail = getWeatherCondition(WeatherType.SNOW);
export const inSandstorm = getWeatherCondition(WeatherType.SANDSTORM);
