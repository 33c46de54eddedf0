/*
 * Turns the current weather and terrain into points for a move. Two tables hold the bonuses by
 * move type and by single move, and one lookup reads both of them. Attacks can also lose points to
 * weather that weakens them, and moves that bring weather or terrain gain some when there is none
 * to replace. The parts are simply added, so one condition can count twice.
 */
import { debugLog } from "../../../core/debug-log";
import { CritterType } from "../../../core/enums/creature";
import { MoveId } from "../../../core/enums/move-id";
import { TerrainType, WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { getTypeDamageMultiplier } from "../../../core/rules/type-chart";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../../moves/move";
import { isStatusMove } from "../reckoning";

/** Points by a move's type, and for single moves on top. */
interface Synergy {
  /**
   * Counts whether or not the user stands on the ground.
   */
  types?: Partial<Record<CritterType, number>>;
  /** Only for a user that stands on the ground. */
  groundedTypes?: Partial<Record<CritterType, number>>;
  /**
   * Added to the type points rather than replacing them: in snow, Blizzard gets 50 as an Ice move
   * and 120 by name, 170 together.
   */
  moves?: Partial<Record<MoveId, number>>;
}

const { DRAGON, ELECTRIC, FIRE, FLYING, GRASS, GROUND, ICE, PSYCHIC, ROCK, STEEL, WATER } = CritterType;

const SUN: Synergy = {
  types: { [FIRE]: 100, [WATER]: -100 },
  moves: { [MoveId.SOLAR_BEAM]: 150, [MoveId.SOLAR_BLADE]: 150 },
};
const RAIN: Synergy = {
  types: { [WATER]: 100, [FIRE]: -100 },
  moves: { [MoveId.THUNDER]: 120, [MoveId.HURRICANE]: 120 },
};
const COLD: Synergy = { types: { [ICE]: 50 }, moves: { [MoveId.BLIZZARD]: 120 } };

/**
 * Weather without an entry gives no points either way.
 */
const WEATHERS: Partial<Record<WeatherType, Synergy>> = {
  [WeatherType.SUNNY]: SUN,
  [WeatherType.HARSH_SUN]: SUN,
  [WeatherType.RIJING]: SUN,
  [WeatherType.YUEHUA]: SUN,
  [WeatherType.RAIN]: RAIN,
  [WeatherType.HEAVY_RAIN]: RAIN,
  [WeatherType.SANDSTORM]: { types: { [ROCK]: 50, [GROUND]: 50, [STEEL]: 50 } },
  [WeatherType.HAIL]: COLD,
  [WeatherType.SNOW]: COLD,
};

/**
 * Misty terrain uses `types`, so its Dragon malus also reaches a user in the air, and the three
 * malus entries under Grassy apply regardless of footing too.
 */
const TERRAINS: Partial<Record<TerrainType, Synergy>> = {
  [TerrainType.ELECTRIC]: { groundedTypes: { [ELECTRIC]: 80 } },
  [TerrainType.GRASSY]: {
    groundedTypes: { [GRASS]: 80 },
    moves: { [MoveId.EARTHQUAKE]: -50, [MoveId.MAGNITUDE]: -50, [MoveId.BULLDOZE]: -50 },
  },
  [TerrainType.PSYCHIC]: { groundedTypes: { [PSYCHIC]: 80 } },
  [TerrainType.MISTY]: { types: { [DRAGON]: -50 } },
};

/** What weather and terrain add to a move's score. */
export function evaluateField(user: Critter, target: Critter, move: Move): number {
  // Absent weather or terrain becomes NONE, which has no entry in the tables, so the lookups fall
  // back to 0.
  const weather = globalScene.arena.weather?.weatherType ?? WeatherType.NONE;
  const terrain = globalScene.arena.terrain?.terrainType ?? TerrainType.NONE;
  return (
    (isStatusMove(move) ? 0 : weatherPenalty(move, target, weather)) +
    evaluateWeatherSynergy(move, user, weather) +
    evaluateTerrainSynergy(move, user, terrain)
  );
}

function weatherPenalty({ name, type }: Move, target: Critter, weather: WeatherType): number {
  // Logs the reason and hands the points back unchanged, so each case can return in one step.
  const penalty = (points: number, reason: string): number => {
    debugLog("ai", `[PT高级AI] ${reason}`);
    return points;
  };
  // Comes on top of the table: a Water attack in sun gets -300 here and -100 from SUN, -400 in
  // all, while a Water status move loses just the 100.
  if (weather === WeatherType.SUNNY && type === WATER) {
    return penalty(-300, `晴天下水系招式威力减半: ${name}`);
  }
  if (weather === WeatherType.RAIN && type === FIRE) {
    return penalty(-300, `雨天下火系招式威力减半: ${name}`);
  }
  // Looks at the matchup against Flying alone, so the target's other type plays no part in whether
  // the penalty applies.
  if (
    weather === WeatherType.STRONG_WINDS &&
    target.getTypes().includes(FLYING) &&
    getTypeDamageMultiplier(type, FLYING) > 1
  ) {
    return penalty(-250, `德尔塔气流下${name}对飞行系克制效果减弱`);
  }
  return 0;
}

function evaluateWeatherSynergy(move: Move, user: Critter, weatherType: WeatherType): number {
  const { weather } = globalScene.arena;
  // Suppressed weather counts as none here, so replacing it still earns the bonus.
  const bringsWeather = move.hasAttr("WeatherChangeAttr") && (!weather || weather.isEffectSuppressed());
  return pointsOf(WEATHERS[weatherType], move, user) + (bringsWeather ? 150 : 0);
}

function evaluateTerrainSynergy(move: Move, user: Critter, terrainType: TerrainType): number {
  // Any standing terrain, even a different one, withholds the bonus.
  const bringsTerrain = move.hasAttr("TerrainChangeAttr") && !globalScene.arena.terrain;
  return pointsOf(TERRAINS[terrainType], move, user) + (bringsTerrain ? 120 : 0);
}

function pointsOf({ types, groundedTypes, moves }: Synergy = {}, { id, type }: Move, user: Critter): number {
  // The default empty synergy covers conditions without an entry. `||` turns both a user off the
  // ground and a missing type into 0, which keeps the sum a number.
  return (types?.[type] ?? 0) + (moves?.[id] ?? 0) + ((user.isGrounded() && groundedTypes?.[type]) || 0);
}
