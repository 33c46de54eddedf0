import { PartyOption } from "../../../core/enums/menus";
import { ScrolledRows } from "../../options/scrolled-rows";

/** Rows that can be shown above the last one. */
const MAX_ROWS = 9;

/** The choices for a member, with a way back as the last row. What doesn't fit is reached over arrows. */
export class OptionRows {
  readonly #items: number[];
  readonly #window: ScrolledRows;
  /** The first item shown. */
  #start = 0;
  /** The row under the cursor; never an arrow. */
  cursor = 0;

  constructor(items: number[]) {
    this.#items = items;
    this.#window = new ScrolledRows(items.length, [], MAX_ROWS);
  }

  /** What stands in the rows now, from top to bottom. */
  get rows(): number[] {
    const { from, to, up, down } = this.#window.window(this.#start);
    return [
      ...(up ? [PartyOption.SCROLL_UP] : []),
      ...this.#items.slice(from, to),
      ...(down ? [PartyOption.SCROLL_DOWN] : []),
      PartyOption.CANCEL,
    ];
  }

  get selected(): number {
    return this.rows[this.cursor]!;
  }

  /** The place among all items, also those out of sight. */
  get index(): number {
    return this.cursor + this.#start - (this.#start > 0 ? 1 : 0);
  }

  move(step: 1 | -1): void {
    const { rows } = this;
    const target = this.cursor + step;
    if (target < 0 || target === rows.length) {
      this.#start = target < 0 && this.#window.scrolls ? this.#lastStart : 0;
      this.cursor = target < 0 ? this.rows.length - 1 : 0;
    } else if (!isArrow(rows[target]!)) {
      this.cursor = target;
    } else if (this.selected === PartyOption.CANCEL) {
      this.cursor = target - 1;
    } else {
      this.scroll(step);
    }
  }

  /** The first step takes two items along: the arrow that comes up takes the place of one. */
  scroll(step: 1 | -1): void {
    const start = this.#start + step;
    this.#start = start === 1 ? (step > 0 ? 2 : 0) : Math.min(Math.max(start, 0), this.#lastStart);
    if (this.selected === PartyOption.SCROLL_UP) {
      this.cursor++;
    } else if (this.selected === PartyOption.SCROLL_DOWN) {
      this.cursor--;
    }
  }

  get #lastStart(): number {
    return this.#items.length - MAX_ROWS + 1;
  }
}

export const isArrow = (option: number): boolean =>
  option === PartyOption.SCROLL_UP || option === PartyOption.SCROLL_DOWN;
