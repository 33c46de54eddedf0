import { EryouDungeonKind } from "../../core/enums/eryou";

// What a clear pays. Every table has one row for each difficulty: read them with `atDifficulty`.

/** With both ends. */
export type CountRange = readonly [min: number, max: number];

/** Without a chance it always drops. */
export interface MaterialDrop {
  range: CountRange;
  chance?: number;
}

export interface MaterialRewards {
  /** By `EryouMaterialRarity`; null is no drop. */
  materials: readonly (MaterialDrop | null)[];
  genes: CountRange;
}

const drop = (min: number, max: number, chance?: number): MaterialDrop => ({ range: [min, max], chance });

// oxfmt-ignore
export const materialDungeonRewards: readonly MaterialRewards[] = [
  //            white         blue             purple            gold
  { materials: [drop(3, 5),   null,            null,             null],             genes: [1, 2] },
  { materials: [drop(5, 8),   drop(1, 1, 0.3), null,             null],             genes: [2, 3] },
  { materials: [drop(6, 10),  drop(1, 2),      null,             null],             genes: [3, 4] },
  { materials: [drop(8, 12),  drop(3, 5),      drop(1, 1, 0.25), null],             genes: [4, 6] },
  { materials: [drop(10, 10), drop(5, 8),      drop(1, 2),       drop(1, 1, 0.05)], genes: [6, 8] },
  { materials: [null,         drop(6, 10),     drop(3, 5),       drop(1, 1, 0.2)],  genes: [8, 12] },
  { materials: [null,         drop(9, 15),     drop(4, 8),       drop(1, 1, 0.3)],  genes: [12, 18] },
];

// oxfmt-ignore
export const expDungeonRewards: readonly { candy: number; goldCandy: number }[] = [
  { candy: 8,  goldCandy: 0 },
  { candy: 12, goldCandy: 0 },
  { candy: 16, goldCandy: 1 },
  { candy: 20, goldCandy: 2 },
  { candy: 24, goldCandy: 3 },
  { candy: 30, goldCandy: 4 },
  { candy: 45, goldCandy: 6 },
];

export const ptDungeonRewards: readonly number[] = [3000, 5000, 8000, 12_000, 18_000, 25_000, 37_500];
/** The share by which the sum strays, either way. */
export const ptDungeonRewardSpread = 0.1;

/** By `EryouHeldTierKey`: so many draws, each of which yields an item at this chance. */
export type HeldItemRewards = Record<"common" | "super" | "ultra" | "master", readonly [draws: number, chance: number]>;

// oxfmt-ignore
export const heldItemDungeonRewards: readonly HeldItemRewards[] = [
  { common: [1, 1], super: [0, 0],   ultra: [0, 0],   master: [0, 0] },
  { common: [2, 1], super: [1, 0.5], ultra: [0, 0],   master: [0, 0] },
  { common: [0, 0], super: [1, 1],   ultra: [0, 0],   master: [0, 0] },
  { common: [0, 0], super: [1, 1],   ultra: [1, 0.5], master: [0, 0] },
  { common: [1, 1], super: [1, 1],   ultra: [1, 0.4], master: [1, 0.05] },
  { common: [2, 1], super: [2, 1],   ultra: [1, 0.6], master: [1, 0.1] },
  { common: [3, 1], super: [3, 1],   ultra: [1, 0.9], master: [1, 0.15] },
];

export interface RevelationRewards {
  count: CountRange;
  /** By `RevelationRarity`. */
  weights: readonly number[];
}

// oxfmt-ignore
export const revelationDungeonRewards: readonly RevelationRewards[] = [
  { count: [1, 2], weights: [80, 20,  0,  0] },
  { count: [1, 2], weights: [60, 40,  0,  0] },
  { count: [2, 3], weights: [30, 70,  0,  0] },
  { count: [2, 3], weights: [10, 60, 30,  0] },
  { count: [2, 3], weights: [ 0, 40, 60,  0] },
  { count: [3, 4], weights: [ 0,  0, 70, 30] },
  { count: [4, 4], weights: [ 0,  0, 40, 60] },
];

// oxfmt-ignore
export const revelationSpaceDungeonRewards: readonly RevelationRewards[] = [
  { count: [1, 1], weights: [80, 20,  0,  0] },
  { count: [1, 1], weights: [70, 30,  0,  0] },
  { count: [1, 1], weights: [20, 80,  0,  0] },
  { count: [1, 1], weights: [ 0, 60, 40,  0] },
  { count: [1, 1], weights: [ 0, 40, 60,  0] },
  { count: [1, 1], weights: [ 0,  0, 70, 30] },
  { count: [2, 2], weights: [ 0,  0, 40, 60] },
];

// oxfmt-ignore
export const revelationSpecialDungeonRewards: readonly RevelationRewards[] = [
  { count: [1, 1], weights: [80, 20,  0,  0] },
  { count: [1, 2], weights: [70, 30,  0,  0] },
  { count: [1, 2], weights: [40, 60,  0,  0] },
  { count: [2, 2], weights: [ 0, 70, 30,  0] },
  { count: [2, 3], weights: [ 0, 50, 50,  0] },
  { count: [2, 3], weights: [ 0,  0, 70, 30] },
  { count: [3, 4], weights: [ 0,  0, 40, 60] },
];

export const revelationRewardTables = {
  [EryouDungeonKind.REVELATION]: revelationDungeonRewards,
  [EryouDungeonKind.REVELATION_SPACE]: revelationSpaceDungeonRewards,
  [EryouDungeonKind.REVELATION_SPECIAL]: revelationSpecialDungeonRewards,
};
