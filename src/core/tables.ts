/** Fills a table in which every row stands at the place of its id, wherever it is written. */
export function placeById<T extends { id: number }>(table: T[], rows: T[]): void {
  table.length = 0;
  // In order, so that the engine keeps the table as a plain list.
  for (const row of rows.toSorted((a, b) => a.id - b.id)) {
    if (table[row.id]) {
      throw new Error(`Two rows have the id ${row.id}`);
    }
    table[row.id] = row;
  }
}
