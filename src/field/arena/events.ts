import type { ArenaTagSide, ArenaTagType } from "../../core/enums/arena-tag-type";
import type { TerrainType, WeatherType } from "../../core/enums/world";

export enum ArenaEventType {
  WEATHER_CHANGED = "onWeatherChanged",
  TERRAIN_CHANGED = "onTerrainChanged",
  TAG_ADDED = "onTagAdded",
  TAG_REMOVED = "onTagRemoved",
}

/** Tells the field's display what has changed; `duration` counts turns. */
export class ArenaEvent extends Event {
  constructor(
    type: ArenaEventType,
    readonly duration: number | undefined,
  ) {
    super(type);
  }
}

export class WeatherChangedEvent extends ArenaEvent {
  constructor(
    readonly oldWeatherType: WeatherType,
    readonly newWeatherType?: WeatherType,
    duration?: number,
  ) {
    super(ArenaEventType.WEATHER_CHANGED, duration);
  }
}

export class TerrainChangedEvent extends ArenaEvent {
  constructor(
    readonly oldTerrainType: TerrainType,
    readonly newTerrainType?: TerrainType,
    duration?: number,
  ) {
    super(ArenaEventType.TERRAIN_CHANGED, duration);
  }
}

export class TagAddedEvent extends ArenaEvent {
  constructor(
    readonly arenaTagType: ArenaTagType,
    readonly arenaTagSide: ArenaTagSide,
    duration: number,
    readonly arenaTagLayers = 0,
    readonly arenaTagMaxLayers = 0,
  ) {
    super(ArenaEventType.TAG_ADDED, duration);
  }
}

export class TagRemovedEvent extends ArenaEvent {
  constructor(
    readonly arenaTagType: ArenaTagType,
    readonly arenaTagSide: ArenaTagSide,
    duration: number,
  ) {
    super(ArenaEventType.TAG_REMOVED, duration);
  }
}
