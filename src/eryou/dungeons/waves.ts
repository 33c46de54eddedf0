import { wholeWithin } from "../../core/records/stored-values";
import { dungeonDifficultyCount } from "../save/session";

export const dungeonWaveCount = 3;

/** Which species a wave is drawn from. */
export interface DungeonPoolRule {
  /** The base-stat totals, with both ends. */
  bst: [min: number, max: number];
  /** As `evolutionStageOf` counts. */
  stages: number[];
  allowRestricted?: boolean;
}

export interface DungeonWaveConfig extends DungeonPoolRule {
  /** By enemy slot. */
  levels: number[];
}

export interface DungeonDifficultyConfig {
  waves: DungeonWaveConfig[];
  hpMult?: number;
}

export const NO_BST_LIMIT = 9999;

const six = (level: number): number[] => Array.from({ length: 6 }, () => level);
const wavesOf = (levels: number[][], pool: DungeonPoolRule): DungeonWaveConfig[] =>
  levels.map((wave) => ({ levels: wave, ...pool }));

const STRONGEST: DungeonPoolRule = { bst: [500, NO_BST_LIMIT], stages: [2], allowRestricted: true };

// oxfmt-ignore
export const dungeonWaveTable: readonly DungeonDifficultyConfig[] = [
  { waves: wavesOf([six(2),   six(5),   [10,  5,  5,  2,  2,  2]], { bst: [0, 299],   stages: [0] }) },
  { waves: wavesOf([six(12),  six(15),  [20, 15, 15, 12, 12, 12]], { bst: [300, 400], stages: [0] }) },
  { waves: wavesOf([six(32),  six(35),  [40, 35, 35, 32, 32, 32]], { bst: [350, 450], stages: [0, 1] }) },
  { waves: wavesOf([six(52),  six(55),  [60, 55, 55, 52, 52, 52]], { bst: [400, 500], stages: [1] }) },
  { waves: wavesOf([six(72),  six(75),  [80, 75, 75, 72, 72, 72]], { bst: [450, 550], stages: [1, 2] }) },
  { waves: wavesOf([six(100), six(100), six(100)],                 STRONGEST) },
  { waves: wavesOf([six(120), six(120), six(120)],                 STRONGEST), hpMult: 2 },
];

/** The row of any table that has one for each difficulty; a difficulty out of range takes the nearest. */
export function atDifficulty<Row>(table: readonly Row[], difficulty: number): Row {
  return table[wholeWithin(difficulty, 1, dungeonDifficultyCount) - 1]!;
}

export function dungeonWaveConfigAt(difficulty: number, wave: number): DungeonWaveConfig {
  return atDifficulty(dungeonWaveTable, difficulty).waves[wholeWithin(wave, 1, dungeonWaveCount) - 1]!;
}

export const getDungeonEnemyHpMult = (difficulty: number): number =>
  atDifficulty(dungeonWaveTable, difficulty).hpMult ?? 1;
