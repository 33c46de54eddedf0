import type { CritterType } from "../../core/enums/creature";
import { TerrainType, WeatherType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import type { Arena } from "../arena";

/** Between biomes, and before trainers, encounters and the final boss: only what lasts by itself stays. */
export function resetArenaEffects(arena: Arena): void {
  if (!arena.weather || arena.weather.turnsLeft !== 0) {
    arena.trySetWeather(WeatherType.NONE, false);
  }
  arena.trySetTerrain(TerrainType.NONE, false, { skipAnimation: true });
  arena.resetPlayerFaintCount();
  arena.removeAllTags();
}

export function resetUltraRareTrainerStatus(): void {
  (globalScene.gameData.gameStats.customStats ??= {}).metUltraRareTrainer = false;
}

export function getAttackTypeMultiplier(arena: Arena, attackType: CritterType, userGrounded: boolean): number {
  const { weather, terrain } = arena;
  const ofWeather = weather && !weather.isEffectSuppressed() ? weather.getAttackTypeMultiplier(attackType) : 1;
  return ofWeather * (terrain && userGrounded ? terrain.getAttackTypeMultiplier(attackType) : 1);
}
