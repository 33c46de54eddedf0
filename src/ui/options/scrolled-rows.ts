/** Where the highlight of a list stands: among the rows that can be chosen, on the screen, and the window's start. */
export interface RowPosition {
  /** Index among the selectable rows. */
  selected: number;
  /** Row on the screen, arrow rows included. */
  row: number;
  /** The first option shown. */
  start: number;
}

/** A list that may be longer than its window; "↑" and "↓" then stand in for what is cut off. */
export class ScrolledRows {
  readonly #count: number;
  readonly #maxRows?: number;
  /** The places of the rows that can be chosen; headings can't. */
  readonly #selectable: number[];

  constructor(count: number, selectable: number[], maxRows?: number) {
    this.#count = count;
    this.#selectable = selectable;
    this.#maxRows = maxRows;
  }

  get scrolls(): boolean {
    return this.#maxRows !== undefined && this.#count > this.#maxRows;
  }

  /** The options shown from `start` on, as the first and the one behind the last. */
  window(start: number): { from: number; to: number; up: boolean; down: boolean } {
    if (!this.scrolls) {
      return { from: 0, to: this.#count, up: false, down: false };
    }
    const max = this.#maxRows!;
    const atEdge = start === 0 || start + max - 1 >= this.#count;
    const to = Math.min(this.#count, start + max - (atEdge ? 1 : 2));
    return { from: start, to, up: start > 0, down: to < this.#count };
  }

  move({ selected: from, row, start }: RowPosition, target: number): RowPosition {
    const places = this.#selectable;
    const place = places[target]!;
    const max = this.#maxRows!;
    const inWindow = { selected: target, row: place - start + (start > 0 ? 1 : 0), start };
    if (!this.scrolls || target === from) {
      return { selected: target, row: this.scrolls ? row : place, start };
    }
    if (target === places.length - 1) {
      return { selected: target, row: max - (this.#count - place), start: this.#count - max + 1 };
    }
    if (target === 0) {
      return { selected: 0, row: place, start: 0 };
    }
    const gap = Math.abs(place - places[from]!);
    if (target > from) {
      // Headings right below stay in sight.
      const after = places[target + 1]! - place - 1;
      if (row + gap + after >= max - 1) {
        const newRow = max - 2 - after;
        return { selected: target, row: newRow, start: place - newRow + 1 };
      }
    } else if (row - gap < 1) {
      return { selected: target, row: 1, start: place };
    }
    return inWindow;
  }
}
