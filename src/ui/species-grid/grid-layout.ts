/**
 * Turns a list index into a pixel position: index 20 at scroll 1 gives x 36 and y 30.
 */
export const COLUMNS = 9;
export const ROWS = 9;
export const CELL_WIDTH = 18;
export const CELL_HEIGHT = 17;
/** Of the first row, inside the grid. */
export const GRID_TOP = 13;

/**
 * The scroll counts rows, so cells of rows scrolled past get a y above GRID_TOP.
 */
export function calcStarterPosition(index: number, scroll = 0): { x: number; y: number } {
  return { x: (index % COLUMNS) * CELL_WIDTH, y: GRID_TOP + (Math.floor(index / COLUMNS) - scroll) * CELL_HEIGHT };
}
