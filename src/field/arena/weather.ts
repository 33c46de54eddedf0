import { ask, tell } from "../../battle/moments";
import { CommonAnim } from "../../core/enums/battle-anim";
import { WeatherType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { Overrides } from "../../core/overrides";
import { phases } from "../../core/phase";
import type { Move } from "../../moves/move";
import type { Arena } from "../arena";
import type { Critter } from "../critter";
import { Weather } from "../weather";
import { WeatherChangedEvent } from "./events";
import { getLegendaryWeatherContinuesMessage, getWeatherClearMessage, getWeatherStartMessage } from "./weather-texts";

/** Turns of what a creature calls up; biomes bring what lasts. */
export const CALLED_TURNS = 5;

export function trySetWeather(arena: Arena, weather: WeatherType, fromCreature: boolean): boolean {
  if (Overrides.WEATHER_OVERRIDE) {
    return arena.trySetWeatherOverride(Overrides.WEATHER_OVERRIDE);
  }
  if (!arena.canSetWeather(weather)) {
    return false;
  }
  const oldWeather = arena.getWeatherType();
  if (arena.weather?.isImmutable() && weather !== WeatherType.NONE && !new Weather(weather).isImmutable()) {
    showWeather(oldWeather, getLegendaryWeatherContinuesMessage(oldWeather));
    return false;
  }
  arena.weather = weather === WeatherType.NONE ? null : new Weather(weather, fromCreature ? CALLED_TURNS : 0);
  if (arena.weather?.turnsLeft) {
    arena.weather.turnsLeft = extendByItems(arena.weather.turnsLeft, weather);
  }
  arena.eventTarget.dispatchEvent(
    new WeatherChangedEvent(oldWeather, arena.weather?.weatherType, arena.weather?.turnsLeft),
  );
  if (arena.weather) {
    showWeather(weather, getWeatherStartMessage(weather));
  } else {
    globalScene.queueMessage(getWeatherClearMessage(oldWeather)!);
  }
  for (const critter of globalScene.getField(true).filter((battler) => battler.isOnField())) {
    critter.findAndRemoveTags((tag) => "weatherTypes" in tag && !(tag.weatherTypes as WeatherType[]).includes(weather));
    tell("weatherChanged", { critter, weatherType: weather });
  }
  return true;
}

export function trySetWeatherOverride(arena: Arena, weather: WeatherType): boolean {
  arena.weather = new Weather(weather);
  showWeather(weather, getWeatherStartMessage(weather));
  return true;
}

/** The added weathers have no pictures of their own. */
function showWeather(weather: WeatherType, message: string | null): void {
  if (weather <= WeatherType.STRONG_WINDS) {
    globalScene.unshiftPhase(
      phases.create("CommonAnimPhase", { anim: CommonAnim.SUNNY + (weather - WeatherType.SUNNY) }),
    );
  }
  if (message) {
    globalScene.queueMessage(message);
  }
}

/** Whoever holds the item on the field, it lengthens the weather or terrain that any creature calls up. */
export function extendByItems(turns: number, weather?: WeatherType): number {
  let extended = turns;
  for (const critter of globalScene.getField(true)) {
    extended =
      weather === undefined
        ? ask("terrainTurns", { critter }, extended)
        : ask("weatherTurns", { critter, weather }, extended);
  }
  return extended;
}

export function isMoveWeatherCancelled({ weather }: Arena, user: Critter, move: Move): boolean {
  return !!weather && !weather.isEffectSuppressed() && weather.isMoveWeatherCancelled(user, move);
}

/** Only creatures whose form follows the weather answer this. */
export function triggerWeatherBasedFormChanges(): void {
  for (const critter of globalScene.getField(true)) {
    globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeWeatherTrigger");
  }
}

export function triggerWeatherBasedFormChangesToNormal(): void {
  for (const critter of globalScene.getField(true)) {
    globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeRevertWeatherFormTrigger");
  }
}
