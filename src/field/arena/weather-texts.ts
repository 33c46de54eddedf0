import { WeatherType } from "../../core/enums/world";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../critter";
import { Weather } from "../weather";

const KEYS: Partial<Record<WeatherType, string>> = {
  [WeatherType.SUNNY]: "sunny",
  [WeatherType.RAIN]: "rain",
  [WeatherType.SANDSTORM]: "sandstorm",
  [WeatherType.HAIL]: "hail",
  [WeatherType.SNOW]: "snow",
  [WeatherType.FOG]: "fog",
  [WeatherType.HEAVY_RAIN]: "heavyRain",
  [WeatherType.HARSH_SUN]: "harshSun",
  [WeatherType.STRONG_WINDS]: "strongWinds",
  [WeatherType.RIJING]: "rijing",
  [WeatherType.YUEHUA]: "yuehua",
};

const textOf =
  (moment: string) =>
  (weather: WeatherType): string | null =>
    KEYS[weather] ? t(`weather:${KEYS[weather]}${moment}Message`) : null;

export const getWeatherStartMessage = textOf("Start");
export const getWeatherLapseMessage = textOf("Lapse");
export const getWeatherClearMessage = textOf("Clear");

export function getLegendaryWeatherContinuesMessage(weather: WeatherType): string | null {
  return new Weather(weather).isImmutable() ? textOf("Continue")(weather) : null;
}

export function getWeatherDamageMessage(weather: WeatherType, critter: Critter): string | null {
  return new Weather(weather).isDamaging()
    ? t(`weather:${KEYS[weather]}DamageMessage`, { critterNameWithAffix: getCritterNameWithAffix(critter) })
    : null;
}

export function getWeatherBlockMessage(weather: WeatherType): string {
  const isKnown = weather === WeatherType.HARSH_SUN || weather === WeatherType.HEAVY_RAIN;
  return t(`weather:${isKnown ? KEYS[weather] : "default"}EffectMessage`);
}
