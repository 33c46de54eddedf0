import { isFiniteNumber, wholeWithin } from "../../core/records/stored-values";
import { abyssFloorCount } from "../save/session";

export const abyssWaveCount = 3;
/** From here on, everybody meets the same line-up for a week. */
export const abyssWeeklyFixedFromFloor = 6;

export interface AbyssFloorConfig {
  levelRange: readonly [min: number, max: number];
  /** The least base-stat total of its enemies. */
  minBst: number;
  /** For each enemy. */
  buffCount: number;
  buffTier: number;
  mechanismCount: number;
  firstClearStones: number;
  /** They hold over `levelRange` and `buffCount`. */
  waves?: readonly AbyssWavePlan[];
}

export interface AbyssWavePlan {
  /** One for each enemy, like the counts. */
  levels: readonly number[];
  buffCounts: readonly number[];
  /** On every enemy. */
  requirePercentGuard?: boolean;
  /** On the first enemy. */
  requireOneDefense?: boolean;
}

const LAST_FLOOR_WAVES: AbyssWavePlan[] = [
  { levels: [100, 120, 100], buffCounts: [2, 2, 2] },
  { levels: [120, 150, 120], buffCounts: [2, 3, 2] },
  { levels: [150, 150, 150], buffCounts: [3, 3, 3], requirePercentGuard: true, requireOneDefense: true },
];

// oxfmt-ignore
export const abyssFloorTable: readonly AbyssFloorConfig[] = [
  { levelRange: [30, 50],   minBst: 0,   buffCount: 0, buffTier: 0, mechanismCount: 0, firstClearStones: 1 },
  { levelRange: [40, 60],   minBst: 0,   buffCount: 0, buffTier: 0, mechanismCount: 0, firstClearStones: 1 },
  { levelRange: [50, 80],   minBst: 0,   buffCount: 0, buffTier: 0, mechanismCount: 0, firstClearStones: 2 },
  { levelRange: [60, 100],  minBst: 0,   buffCount: 0, buffTier: 0, mechanismCount: 0, firstClearStones: 2 },
  { levelRange: [80, 100],  minBst: 0,   buffCount: 0, buffTier: 0, mechanismCount: 0, firstClearStones: 3 },
  { levelRange: [100, 100], minBst: 0,   buffCount: 1, buffTier: 0, mechanismCount: 0, firstClearStones: 3 },
  { levelRange: [100, 100], minBst: 500, buffCount: 2, buffTier: 0, mechanismCount: 0, firstClearStones: 4 },
  { levelRange: [100, 100], minBst: 500, buffCount: 2, buffTier: 1, mechanismCount: 0, firstClearStones: 4 },
  { levelRange: [100, 100], minBst: 500, buffCount: 2, buffTier: 1, mechanismCount: 1, firstClearStones: 5 },
  { levelRange: [100, 100], minBst: 550, buffCount: 2, buffTier: 2, mechanismCount: 2, firstClearStones: 6 },
  { levelRange: [100, 150], minBst: 550, buffCount: 2, buffTier: 3, mechanismCount: 3, firstClearStones: 7, waves: LAST_FLOOR_WAVES },
];

/** What the deep floors add to their enemies without telling: to damage, to both defences and to HP. */
export interface AbyssHiddenBalance {
  dmgMult: number;
  bulkMult: number;
  hpMult: number;
}

// oxfmt-ignore
const abyssHiddenBalanceTable: Partial<Record<number, AbyssHiddenBalance>> = {
  7:  { dmgMult: 1,   bulkMult: 1.3, hpMult: 1.3 },
  8:  { dmgMult: 1.1, bulkMult: 1.5, hpMult: 1.5 },
  9:  { dmgMult: 1.2, bulkMult: 1.7, hpMult: 1.7 },
  10: { dmgMult: 1.3, bulkMult: 1.7, hpMult: 1.7 },
  11: { dmgMult: 1.7, bulkMult: 1.7, hpMult: 2.4 },
};

/** The stones for a floor that was cleared before in this week, on average: the fraction is the chance of one more. */
export const abyssRepeatStoneTable: readonly number[] = [0.01, 0.07, 0.08, 0.09, 0.12, 0.34, 1.39, 1.47, 1.75, 1.82, 2];

/** A floor out of range takes the nearest. */
export function abyssConfigAt(floor: number): AbyssFloorConfig | null {
  return isFiniteNumber(floor) ? abyssFloorTable[wholeWithin(floor, 1, abyssFloorCount) - 1]! : null;
}

export const isWeeklyFixedAbyss = (floor: number): boolean => floor >= abyssWeeklyFixedFromFloor;

export function abyssWavePlanAt(config: AbyssFloorConfig | null, wave: number): AbyssWavePlan | undefined {
  return config?.waves?.[wholeWithin(wave, 1, config.waves.length) - 1];
}

export function getAbyssHiddenBalance(floor: number): AbyssHiddenBalance {
  return abyssHiddenBalanceTable[floor] ?? { dmgMult: 1, bulkMult: 1, hpMult: 1 };
}

export function rollAbyssRepeatStones(floor: number): number {
  const average = abyssRepeatStoneTable[wholeWithin(floor, 1, abyssFloorCount) - 1]!;
  return Math.floor(average) + (Math.random() < average % 1 ? 1 : 0);
}
