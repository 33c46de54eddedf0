/** Where the cursor can be. */
export enum Area {
  GRID,
  FILTERS,
  SEARCH,
  /** Among the forms of the species under the grid's cursor. */
  TRAY,
}
