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

export const COLUMNS = 9;
export const ROWS = 9;
export const CELL_WIDTH = 18;
export const CELL_HEIGHT = 17;
/** Of the first row, inside the grid. */
export const GRID_TOP = 13;

export const SLOT_HEIGHT = 107 / 7;

export function calcStarterPosition(index: number, scroll = 0): { x: number; y: number } {
  return { x: (index % COLUMNS) * CELL_WIDTH, y: GRID_TOP + (Math.floor(index / COLUMNS) - scroll) * CELL_HEIGHT };
}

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
