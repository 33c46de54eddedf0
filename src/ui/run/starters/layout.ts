import { calcStarterPosition, COLUMNS, GRID_TOP } from "../../species-grid/grid-layout";

/** Where the cursor can be. */
export enum Area {
  GRID,
  FILTERS,
  /** The search, in a preset team. */
  RANDOM,
  PARTY,
  START,
  /** Only in a preset team. */
  EXIT,
}

export const SLOT_HEIGHT = 107 / 7;

export const calcStarterIconY = (slot: number): number => Math.round(38 + SLOT_HEIGHT / 2 + SLOT_HEIGHT * slot);

/** How far a row in sight and a place of the party are from being level. */
const distance = (row: number, slot: number): number =>
  Math.abs(calcStarterPosition(row * COLUMNS).y - (calcStarterIconY(slot) - GRID_TOP));

const indexOfLeast = (values: number[]): number => values.indexOf(Math.min(...values));

/** Which of the members in these places stands beside a row. */
export const findClosestStarterIndex = (row: number, slots: number[]): number =>
  indexOfLeast(slots.map((slot) => distance(row, slot)));

export const findClosestStarterRow = (slot: number, rows: number): number =>
  indexOfLeast(Array.from({ length: rows }, (_, row) => distance(row, slot)));
