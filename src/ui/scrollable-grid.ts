import { Button } from "../core/enums/button";
import type { ScrollBar } from "./scroll-bar";

interface GridOwner {
  /** Moves the highlight to a cell in sight, and answers whether it moved. */
  setCursor(cell: number): boolean;
}

/** Leads a screen's cursor through a grid that wraps around at its edges and scrolls by rows. */
export class ScrollableGridUiHandler {
  readonly #owner: GridOwner;
  readonly #rows: number;
  readonly #columns: number;
  #total: number;
  /** The first row in sight, and the cell among those in sight. */
  #scroll = 0;
  #cursor = 0;
  #scrollBar?: ScrollBar;
  #updateGrid?: () => void;
  #updateDetails?: (index: number) => void;

  constructor(owner: GridOwner, rows: number, columns: number) {
    this.#owner = owner;
    this.#rows = rows;
    this.#columns = columns;
    this.#total = rows * columns;
  }

  withScrollBar(scrollBar: ScrollBar): this {
    this.#scrollBar = scrollBar.setDraggable((row) =>
      this.setScrollCursor(Math.max(0, Math.min(row, this.#lastScroll))),
    );
    scrollBar.setTotalRows(this.#totalRows);
    return this;
  }

  /** To draw the cells anew after scrolling. */
  withUpdateGridCallBack(callback: () => void): this {
    this.#updateGrid = callback;
    return this;
  }

  /** For when scrolling has brought another element under the cursor. */
  withUpdateSingleElementCallback(callback: (index: number) => void): this {
    this.#updateDetails = callback;
    return this;
  }

  get #totalRows(): number {
    return Math.ceil(this.#total / this.#columns);
  }

  get #lastScroll(): number {
    return Math.max(0, this.#totalRows - this.#rows);
  }

  setTotalElements(count: number): void {
    this.#total = count;
    this.#scroll = 0;
    this.#scrollBar?.setTotalRows(this.#totalRows);
    this.#scrollBar?.setScrollCursor(0);
  }

  /** The index of the element in the first cell. */
  getItemOffset(): number {
    return this.#scroll * this.#columns;
  }

  processInput(button: Button): boolean {
    const [columns, cursor, scroll, lastScroll] = [this.#columns, this.#cursor, this.#scroll, this.#lastScroll];
    const [row, column] = [Math.floor(cursor / columns), cursor % columns];
    const bottomRow = Math.min(this.#rows, this.#totalRows) - 1;
    const lastCell = this.#total - this.getItemOffset() - 1;
    switch (button) {
      case Button.UP: {
        if (row > 0) {
          return this.setCursor(cursor - columns);
        }
        if (scroll > 0) {
          return this.setScrollCursor(scroll - 1);
        }
        const below = cursor + bottomRow * columns;
        return this.setScrollCursor(lastScroll, below + lastScroll * columns < this.#total ? below : below - columns);
      }
      case Button.DOWN:
        if (row < bottomRow) {
          return this.setCursor(Math.min(cursor + columns, lastCell));
        }
        return scroll < lastScroll ? this.setScrollCursor(scroll + 1) : this.setScrollCursor(0, column);
      case Button.LEFT:
        return this.setCursor(column > 0 ? cursor - 1 : Math.min(cursor + columns - 1, lastCell));
      case Button.RIGHT:
        return this.setCursor(column < columns - 1 && cursor < lastCell ? cursor + 1 : cursor - column);
      default:
        return false;
    }
  }

  reset(): void {
    this.setScrollCursor(0, 0);
  }

  setCursor(cell: number): boolean {
    this.#cursor = cell;
    return this.#owner.setCursor(cell);
  }

  setScrollCursor(row: number, cell?: number): boolean {
    const hasScrolled = row !== this.#scroll;
    if (hasScrolled) {
      this.#scroll = row;
      this.#scrollBar?.setScrollCursor(row);
      this.#updateGrid?.();
    }
    const hasMoved = this.setCursor(cell ?? Math.min(this.#cursor, this.#total - this.getItemOffset() - 1));
    if (hasScrolled && !hasMoved) {
      this.#updateDetails?.(this.#cursor + this.getItemOffset());
    }
    return hasScrolled || hasMoved;
  }
}
