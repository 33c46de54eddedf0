import type { Arena } from "../../field/arena";
import type { AnyPositionalTag } from "../../field/arena/positional-tags";
import { Terrain } from "../../field/terrain";
import { Weather } from "../../field/weather";
import type { ArenaTag } from "../../moves/tags/arena-tag";
import type { BiomeId, TerrainType, WeatherType } from "../../core/enums/world";
import { loadArenaTag } from "../../moves/tags/arena-tag-factory";

interface StoredArena {
  biome: BiomeId;
  weather: { weatherType: WeatherType; turnsLeft: number } | null;
  terrain: { terrainType: TerrainType; turnsLeft: number } | null;
  playerLucarasUsed?: number;
  tags?: ArenaTag[];
  positionalTags?: AnyPositionalTag[];
}

/** The field as a save holds it. Its tags are its own, never those of a live arena. */
export class ArenaData {
  biome: BiomeId;
  weather: Weather | null;
  terrain: Terrain | null;
  playerLucarasUsed: number;
  tags: ArenaTag[];
  /** What still waits for its turn. */
  positionalTags: AnyPositionalTag[];

  constructor(source: Arena | StoredArena) {
    const isLive = "biomeType" in source;
    this.biome = isLive ? source.biomeType : source.biome;
    this.weather = source.weather ? new Weather(source.weather.weatherType, source.weather.turnsLeft) : null;
    this.terrain = source.terrain ? new Terrain(source.terrain.terrainType, source.terrain.turnsLeft) : null;
    this.playerLucarasUsed = source.playerLucarasUsed ?? 0;
    this.tags = (source.tags ?? []).map((tag) => loadArenaTag(tag));
    const waiting = isLive ? source.positionalTagManager.tags.map(({ record }) => record) : source.positionalTags;
    this.positionalTags = (waiting ?? []).map((record) => ({ ...record }));
  }
}
