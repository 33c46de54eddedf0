/** A cursor in a list of which only some rows are seen at a time. */
export class PagedList<T> {
  readonly #rows: number;
  items: T[] = [];
  cursor = 0;
  /** The first item that is seen. */
  start = 0;

  constructor(rows: number) {
    this.#rows = rows;
  }

  get selected(): T | undefined {
    return this.items[this.cursor];
  }

  get page(): T[] {
    return this.items.slice(this.start, this.start + this.#rows);
  }

  /** Counted from 1; nothing where all items fit. */
  get range(): { first: number; last: number; total: number } | undefined {
    const total = this.items.length;
    return total > this.#rows ? { first: this.start + 1, last: this.start + this.page.length, total } : undefined;
  }

  reset(items: T[]): void {
    this.items = items;
    this.cursor = this.start = 0;
  }

  /** The cursor keeps its place as far as it can, and the page stays full. */
  replace(items: T[]): void {
    this.items = items;
    this.cursor = Math.max(Math.min(this.cursor, items.length - 1), 0);
    this.start = Math.max(Math.min(this.start, items.length - this.#rows), 0);
  }

  /** Answers whether it moved: the list doesn't wrap. */
  moveTo(cursor: number): boolean {
    if (cursor === this.cursor || cursor < 0 || cursor >= this.items.length) {
      return false;
    }
    this.cursor = cursor;
    this.start = Math.min(Math.max(this.start, cursor - this.#rows + 1), cursor);
    return true;
  }
}
