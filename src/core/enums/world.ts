/**
 * Numeric ids for places, their encounter tiers, times of day, weather and terrain; each number is
 * written out, so reordering members changes no value.
 */
export enum BiomeId {
  TOWN = 0,
  PLAINS = 1,
  GRASS = 2,
  TALL_GRASS = 3,
  METROPOLIS = 4,
  FOREST = 5,
  SEA = 6,
  SWAMP = 7,
  BEACH = 8,
  LAKE = 9,
  SEABED = 10,
  MOUNTAIN = 11,
  BADLANDS = 12,
  CAVE = 13,
  DESERT = 14,
  ICE_CAVE = 15,
  MEADOW = 16,
  POWER_PLANT = 17,
  VOLCANO = 18,
  GRAVEYARD = 19,
  DOJO = 20,
  FACTORY = 21,
  RUINS = 22,
  WASTELAND = 23,
  ABYSS = 24,
  SPACE = 25,
  CONSTRUCTION_SITE = 26,
  JUNGLE = 27,
  FAIRY_CAVE = 28,
  TEMPLE = 29,
  SLUM = 30,
  SNOWY_FOREST = 31,
  /**
   * Numbers jump from 31 to 40, then from 41 to 50: BiomeId[35] is undefined, so don't count
   * through them.
   */
  ISLAND = 40,
  LABORATORY = 41,
  END = 50,
}

export enum BiomePoolTier {
  COMMON = 0,
  UNCOMMON = 1,
  RARE = 2,
  SUPER_RARE = 3,
  ULTRA_RARE = 4,
  BOSS = 5,
  BOSS_RARE = 6,
  BOSS_SUPER_RARE = 7,
  BOSS_ULTRA_RARE = 8,
}

export enum TimeOfDay {
  ALL = -1,
  /**
   * 0 is falsy but ALL, at -1, is truthy: compare an optional time with null.
   */
  DAWN = 0,
  DAY = 1,
  DUSK = 2,
  NIGHT = 3,
}

export enum WeatherType {
  NONE = 0,
  SUNNY = 1,
  RAIN = 2,
  SANDSTORM = 3,
  HAIL = 4,
  SNOW = 5,
  FOG = 6,
  HEAVY_RAIN = 7,
  HARSH_SUN = 8,
  STRONG_WINDS = 9,
  /** The sun's very essence. */
  RIJING = 10,
  /** Moonlight. */
  YUEHUA = 11,
}

export enum TerrainType {
  NONE = 0,
  MISTY = 1,
  ELECTRIC = 2,
  GRASSY = 3,
  PSYCHIC = 4,
}
