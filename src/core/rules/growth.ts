import { GrowthRate } from "../enums/creature";

/** Every rate mixes its own curve with the cubic one. */
const OWN_CURVE = 0.325;
const CUBIC_CURVE = 0.675;

/** The total experience of each rate's pure curve, from level 1 on. */
const levelExpTables: Record<GrowthRate, number[]> = {
  [GrowthRate.ERRATIC]: table((n) => {
    if (n < 50) {
      return (n ** 3 * (100 - n)) / 50;
    }
    if (n < 68) {
      return (n ** 3 * (150 - n)) / 100;
    }
    return n < 98 ? (n ** 3 * Math.floor((1911 - 10 * n) / 3)) / 500 : (n ** 3 * (160 - n)) / 100;
  }),
  [GrowthRate.FAST]: table(fast),
  [GrowthRate.MEDIUM_FAST]: table(cubic),
  [GrowthRate.MEDIUM_SLOW]: table(mediumSlow),
  [GrowthRate.SLOW]: table(slow),
  [GrowthRate.FLUCTUATING]: table((n) => {
    if (n < 15) {
      return (n ** 3 * (Math.floor((n + 1) / 3) + 24)) / 50;
    }
    return n < 36 ? (n ** 3 * (n + 14)) / 50 : (n ** 3 * (Math.floor(n / 2) + 32)) / 50;
  }),
};

/** The same curves from level 100 on. The fluctuating one starts again lower than it was at level 99. */
const highLevelExp: Record<GrowthRate, (n: number) => number> = {
  [GrowthRate.ERRATIC]: (n) => (n ** 4 + 2000 * n ** 3) / 3500,
  [GrowthRate.FAST]: fast,
  [GrowthRate.MEDIUM_FAST]: cubic,
  [GrowthRate.MEDIUM_SLOW]: mediumSlow,
  [GrowthRate.SLOW]: slow,
  [GrowthRate.FLUCTUATING]: (n) => (n ** 3 * (n / 2 + 8) * 4) / (100 + n),
};

/** The experience that a creature has in all when it reaches a level. */
export function getLevelTotalExp(level: number, growthRate: GrowthRate): number {
  const own = level < 100 ? levelExpTables[growthRate][level - 1]! : highLevelExp[growthRate](level);
  if (growthRate === GrowthRate.MEDIUM_FAST) {
    return Math.floor(own);
  }
  return Math.floor(own * OWN_CURVE + getLevelTotalExp(level, GrowthRate.MEDIUM_FAST) * CUBIC_CURVE);
}

/** The experience from the level before to this one. */
export function getLevelRelExp(level: number, growthRate: GrowthRate): number {
  return getLevelTotalExp(level, growthRate) - getLevelTotalExp(level - 1, growthRate);
}

const growthRateColors: Record<GrowthRate, [color: string, shadow: string]> = {
  [GrowthRate.ERRATIC]: ["#ffb0c8", "#906060"],
  [GrowthRate.FAST]: ["#f8d030", "#b8a038"],
  [GrowthRate.MEDIUM_FAST]: ["#90dc68", "#588040"],
  [GrowthRate.MEDIUM_SLOW]: ["#b0c8ff", "#807870"],
  [GrowthRate.SLOW]: ["#ffb888", "#c03028"],
  [GrowthRate.FLUCTUATING]: ["#f0b0f0", "#483850"],
};

export function getGrowthRateColor(growthRate: GrowthRate, shadow = false): string {
  return growthRateColors[growthRate][shadow ? 1 : 0];
}

/** Levels 1 to 99; every creature starts without experience. */
function table(curve: (level: number) => number): number[] {
  return Array.from({ length: 99 }, (_, i) => (i === 0 ? 0 : Math.floor(curve(i + 1))));
}

function fast(n: number): number {
  return (4 * n ** 3) / 5;
}

function cubic(n: number): number {
  return n ** 3;
}

function mediumSlow(n: number): number {
  return (6 * n ** 3) / 5 - 15 * n ** 2 + 100 * n - 140;
}

function slow(n: number): number {
  return (5 * n ** 3) / 4;
}
