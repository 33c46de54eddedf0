import type { Rgb } from "../colors";
import { CritterType } from "../enums/creature";
import { t } from "../text/i18n";

/**
 * A row for each defending type, a column for each attacking type, both from NORMAL to FAIRY in the order of their
 * numbers: 2 is double damage, h half, 0 none.
 */
const chart = [
  ".2.....0..........", // NORMAL
  "..2..hh......2..h2", // FIGHTING
  ".h..02h....h2.2...", // FLYING
  ".h.h2.h....h.2...h", // POISON
  "...h.h....220.2...", // GROUND
  "h2hh2...2h22......", // ROCK
  ".h2.h2...2.h......", // BUG
  "00.h..h2........2.", // GHOST
  "h2h02hh.h2.h.hhh.h", // STEEL
  "....22h.hh2h..h..h", // FIRE
  "........hhh22.h...", // WATER
  "..22h.2..2hhh.2...", // GRASS
  "..h.2...h...h.....", // ELECTRIC
  ".h....22.....h..2.", // PSYCHIC
  ".2...2..22....h...", // ICE
  ".........hhhh.22.2", // DRAGON
  ".2....2h.....0..h2", // DARK
  ".h.2..h.2......0h.", // FAIRY
];

const factors: Record<string, number> = { "0": 0, h: 0.5, ".": 1, "2": 2 };

/** How much of a move's damage one type of the defender lets through: 0, 0.5, 1 or 2. */
export function getTypeDamageMultiplier(attackType: CritterType, defendType: CritterType): number {
  if (attackType === CritterType.UNKNOWN || defendType === CritterType.UNKNOWN || defendType === CritterType.STELLAR) {
    return 1;
  }
  if (attackType === CritterType.CS) {
    return 2;
  }
  if (defendType === CritterType.CS) {
    return 0.5;
  }
  return attackType === CritterType.STELLAR ? 1 : factors[chart[defendType]![attackType]!]!;
}

/** The colour of a move's effectiveness on all types of its target; ordinary damage has none. */
export function getTypeDamageMultiplierColor(multiplier: number): string | undefined {
  const colors: Record<number, string> = {
    0: "#929292",
    0.125: "#FF5500",
    0.25: "#FF7400",
    0.5: "#FE8E00",
    2: "#4AA500",
    4: "#4BB400",
    8: "#52C200",
  };
  return colors[multiplier];
}

const typeColors: Partial<Record<CritterType, Rgb>> = {
  [CritterType.NORMAL]: [168, 168, 120],
  [CritterType.FIGHTING]: [192, 48, 40],
  [CritterType.FLYING]: [168, 144, 240],
  [CritterType.POISON]: [160, 64, 160],
  [CritterType.GROUND]: [224, 192, 104],
  [CritterType.ROCK]: [184, 160, 56],
  [CritterType.BUG]: [168, 184, 32],
  [CritterType.GHOST]: [112, 88, 152],
  [CritterType.STEEL]: [184, 184, 208],
  [CritterType.FIRE]: [240, 128, 48],
  [CritterType.WATER]: [104, 144, 240],
  [CritterType.GRASS]: [120, 200, 80],
  [CritterType.ELECTRIC]: [248, 208, 48],
  [CritterType.PSYCHIC]: [248, 88, 136],
  [CritterType.ICE]: [152, 216, 216],
  [CritterType.DRAGON]: [112, 56, 248],
  [CritterType.DARK]: [112, 88, 72],
  [CritterType.FAIRY]: [232, 136, 200],
  [CritterType.STELLAR]: [255, 255, 255],
  [CritterType.CS]: [168, 168, 120],
};

export const getTypeName = (type: CritterType): string => t(`critterInfo:Type.${CritterType[type]}`);

export function getTypeRgb(type: CritterType): Rgb {
  return typeColors[type] ?? [0, 0, 0];
}
