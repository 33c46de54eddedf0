import { MoveCategory } from "../../core/enums/move";
import { TerrainType, WeatherType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import type { MovePredicate } from "../conditions";
import { moveAttrs, MoveEffectAttr } from "../move-attr";

/** Brings a weather. */
export class WeatherChangeAttr extends MoveEffectAttr {
  readonly #weatherType: WeatherType;

  constructor(weatherType: WeatherType) {
    super();
    this.#weatherType = weatherType;
  }

  override apply(): void {
    globalScene.arena.trySetWeather(this.#weatherType, true);
  }

  override getCondition(): MovePredicate {
    return () => {
      const { weather } = globalScene.arena;
      return !weather || (weather.weatherType !== this.#weatherType && !weather.isImmutable());
    };
  }
}

/** Drives one weather away. */
export class ClearWeatherAttr extends MoveEffectAttr {
  readonly #weatherType: WeatherType;

  constructor(weatherType: WeatherType) {
    super();
    this.#weatherType = weatherType;
  }

  override apply(): void {
    const { arena } = globalScene;
    if (arena.getWeatherType() === this.#weatherType) {
      arena.trySetWeather(WeatherType.NONE, true);
    }
  }
}

/** Spreads a terrain. */
export class TerrainChangeAttr extends MoveEffectAttr {
  readonly #terrainType: TerrainType;

  constructor(terrainType: TerrainType) {
    super();
    this.#terrainType = terrainType;
  }

  override apply(): void {
    globalScene.arena.trySetTerrain(this.#terrainType, true, { skipAnimation: true });
  }

  /** An attack strikes also where its terrain lies already. */
  override getCondition(): MovePredicate {
    return (_user, _target, { category }) =>
      category !== MoveCategory.STATUS || globalScene.arena.getTerrainType() !== this.#terrainType;
  }

  override getUserBenefitScore(): number {
    return globalScene.arena.terrain ? 0 : 6;
  }
}

/** Clears the ground. */
export class ClearTerrainAttr extends MoveEffectAttr {
  override apply(): void {
    globalScene.arena.trySetTerrain(TerrainType.NONE, true, { skipAnimation: true });
  }
}

moveAttrs.register("WeatherChangeAttr", WeatherChangeAttr);
moveAttrs.register("ClearWeatherAttr", ClearWeatherAttr);
moveAttrs.register("TerrainChangeAttr", TerrainChangeAttr);
moveAttrs.register("ClearTerrainAttr", ClearTerrainAttr);

declare module "../move-attr" {
  interface MoveAttrClasses {
    WeatherChangeAttr: typeof WeatherChangeAttr;
    ClearWeatherAttr: typeof ClearWeatherAttr;
    TerrainChangeAttr: typeof TerrainChangeAttr;
    ClearTerrainAttr: typeof ClearTerrainAttr;
  }
}
