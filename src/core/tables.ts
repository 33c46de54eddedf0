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

interface LateTable {
  /** Makes the next part, and says whether that was the last. */
  makePart(): boolean;
}

const lateTables = new Map<unknown[], LateTable>();

/**
 * As `placeById`, for a table that takes longer than the title may wait for it: it is made when one of its rows is first read,
 * or part by part in advance.
 */
export function placeWhenRead<T extends { id: number }>(table: T[], lastId: number, parts: (() => T[])[]): void {
  const rows: T[] = [];
  const left = [...parts];
  const late: LateTable = {
    makePart() {
      rows.push(...left.shift()!());
      if (left.length === 0) {
        lateTables.delete(table);
        placeById(table, rows);
      }
      return left.length === 0;
    },
  };
  lateTables.set(table, late);
  table.length = 0;
  for (let id = 0; id <= lastId; id++) {
    const get = (): T | undefined => {
      while (!late.makePart());
      return table[id];
    };
    Object.defineProperty(table, id, { get, enumerable: true, configurable: true });
  }
}

/** False when every table is complete. */
export function makeTablePart(): boolean {
  const [late] = lateTables.values();
  late?.makePart();
  return !!late;
}

/** None for as long as nobody has needed them. */
export const madeRows = <T>(table: T[]): T[] => (lateTables.has(table) ? [] : table);
