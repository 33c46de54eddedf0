import { WeatherType } from "../../core/enums/world";
import { RAIN, SNOW, SUN } from "../../core/rules/weather-families";
import { getWeatherCondition } from "../conditions";

export const inSun = getWeatherCondition(...SUN);
export const inRain = getWeatherCondition(...RAIN);
export const inSnow = getWeatherCondition(...SNOW);
export const inSnowNotHail = getWeatherCondition(WeatherType.SNOW);
export const inSandstorm = getWeatherCondition(WeatherType.SANDSTORM);
