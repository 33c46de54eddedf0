import { numberOr, wholeWithin } from "../../core/records/stored-values";

type StatRow = readonly [unit: "flat" | "percent", fullMainValue: number, subValuesByTier: readonly number[]];

/** Rolls pick by the place in this table. A percent value of 3.5 means 3.5%. */
// oxfmt-ignore
const STATS = {
  atkFlat:     ["flat",     88, [10,  9,   8,   7,   6  ]],
  spatkFlat:   ["flat",     88, [9,   8,   7,   6,   5  ]],
  defFlat:     ["flat",     88, [5,   4,   4,   3,   3  ]],
  spdefFlat:   ["flat",     88, [5,   4,   4,   3,   3  ]],
  hpFlat:      ["flat",    120, [11,  10,  9,   8,   7  ]],
  spdFlat:     ["flat",     88, [10,  9,   8,   7,   6  ]],
  atkPct:      ["percent",  31, [3.5, 3.2, 2.8, 2.5, 2  ]],
  spatkPct:    ["percent",  31, [3.5, 3.2, 2.8, 2.5, 2  ]],
  defPct:      ["percent",  31, [5.2, 4.6, 4.1, 3.5, 3  ]],
  spdefPct:    ["percent",  31, [5.2, 4.6, 4.1, 3.5, 3  ]],
  hpPct:       ["percent",  21, [3.6, 3.3, 2.9, 2.6, 2.1]],
  critRate:    ["percent",  26, [2,   1.8, 1.7, 1.4, 1.3]],
  critDmg:     ["percent",  52, [6,   5.4, 5,   4.1, 3.7]],
  dmgBonus:    ["percent",  31, [2.8, 2.5, 2.1, 1.9, 1.7]],
  penetration: ["percent",  28, [2.1, 1.9, 1.7, 1.4, 1.3]],
} as const satisfies Record<string, StatRow>;

export type RevelationStatKey = keyof typeof STATS;

export const REVELATION_STAT_KEYS = Object.keys(STATS) as readonly RevelationStatKey[];

export const TIER_COUNT = 5;

export const isRevelationStatKey = (value: unknown): value is RevelationStatKey =>
  typeof value === "string" && Object.hasOwn(STATS, value);

export const isRevelationPctStat = (key: RevelationStatKey): boolean => STATS[key][0] === "percent";

/** What a main stat reaches at the highest level of a gold card, in any slot. */
export const revelationMainBase = (key: RevelationStatKey): number => STATS[key][1];

/** Of a sub-stat; tier 0 is the best. */
export function revelationStatValue(key: RevelationStatKey, tier: number): number {
  const worst = TIER_COUNT - 1;
  return STATS[key][2][wholeWithin(numberOr(tier, worst), 0, worst)]!;
}

/** Percentages keep one decimal, points none. */
export function roundSubValue(key: RevelationStatKey, value: number): number {
  return isRevelationPctStat(key) ? Math.round(value * 10) / 10 : Math.round(value);
}
