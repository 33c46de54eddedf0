/*
 * Lays out a row of titles and steers the drop-down that belongs to each. lastCursor picks the
 * current column, and opening, stepping and toggling go to its drop-down, so at least one filter
 * must be there before those calls. Whether a list is open is read from the visibility of that
 * drop-down, not from a separate flag. Columns are added first; hybrid lists are offset and
 * pointer input is enabled afterwards, because both depend on the final layout.
 */
import Phaser from "phaser";
import { type DropDownColumn, DropDownType } from "../../core/enums/filter";
import { TextStyle } from "../../core/enums/text-style";
import { WindowVariant } from "../../core/enums/ui";
import { globalScene } from "../../core/global-scene";
import { addTapZone } from "../tap-zone";
import { addTextObject, colorAs } from "../text/text";
import { addWindow } from "../window";
import type { DropDown, DropDownValues } from "./drop-down";
import { FILTER_FONT } from "./drop-down-option";

interface Filter {
  column: DropDownColumn;
  title: Phaser.GameObjects.Text;
  dropDown: DropDown;
}

/** The titles above a grid of species, each of which opens a drop-down. */
export class FilterBar extends Phaser.GameObjects.Container {
  /** The column under the cursor, counted from the left. */
  lastCursor = 0;
  readonly cursorObj = globalScene.add.image(0, 6, "cursor").setScale(0.5).setOrigin(0).setVisible(false);
  readonly #filters: Filter[] = [];
  readonly #leftPadding: number;
  readonly #rightPadding: number;
  readonly #cursorOffset: number;

  constructor(
    x: number,
    y: number,
    width: number,
    height: number,
    { leftPadding = 6, rightPadding = 6, cursorOffset = 8 } = {},
  ) {
    super(globalScene, x, y);
    this.setSize(width, height);
    this.#leftPadding = leftPadding;
    this.#rightPadding = rightPadding;
    this.#cursorOffset = cursorOffset;
    this.add([addWindow(0, 0, width, height, { variant: WindowVariant.THIN }), this.cursorObj]);
  }

  get numFilters(): number {
    return this.#filters.length;
  }

  get openDropDown(): boolean {
    return this.#current.visible;
  }

  get #current(): DropDown {
    return this.#filters[this.lastCursor]!.dropDown;
  }

  /** False for a column that is there already. */
  addFilter(column: DropDownColumn, name: string, dropDown: DropDown): boolean {
    if (this.getFilter(column)) {
      return false;
    }
    const title = addTextObject(0, 3, name, TextStyle.WINDOW, FILTER_FONT);
    this.#filters.push({ column, title, dropDown });
    this.add([title, dropDown]);
    // A new title changes the gaps, so the earlier columns are placed again too, hybrid lists
    // included.
    this.#spreadColumns();
    return true;
  }

  #spreadColumns(): void {
    const offset = this.#cursorOffset;
    // Counts an offset before each title and one more after the last. For a width of 200, paddings
    // of 6, an offset of 8 and three titles of 20, this is 8 + 3 * 28 = 92 and the gap is (200 -
    // 12 - 92) / 2 = 48. The titles then stand at 14, 90 and 166. With one title the divisor stays
    // 1 instead of 0.
    const taken = this.#filters.reduce((sum, { title }) => sum + title.displayWidth + offset, offset);
    const gap = (this.width - this.#leftPadding - this.#rightPadding - taken) / Math.max(this.numFilters - 1, 1);
    let x = this.#leftPadding + offset;
    for (const { title, dropDown } of this.#filters) {
      title.x = x;
      // Puts the first list at x = 0 and the others as far left of their titles, just below the
      // bar.
      dropDown.setPosition(x - offset - this.#leftPadding, this.height);
      x += title.displayWidth + gap + offset;
    }
  }

  /** Hybrid lists open left of the bar, so that the grid stays in sight while it follows their cursor. */
  offsetHybridFilters(): void {
    // Must follow the last addFilter, which would put the lists back below their titles. The width
    // may still change on opening, but the negative x and the y of 0 tell autoSize to align the
    // list again.
    for (const { dropDown } of this.#filters) {
      if (dropDown.dropDownType === DropDownType.HYBRID) {
        dropDown.setPosition(-dropDown.getWidth(), 0);
      }
    }
  }

  enablePointerInput(onTitlePressed: (index: number) => void, isAllowed = (): boolean => true): void {
    this.#filters.forEach(({ title, dropDown }, i) => {
      // A zone reaches to where the next one begins. For the last title the offset is added and
      // taken off again, which leaves the right edge of the bar. The zones keep these places, so
      // the columns must be final.
      const right = (this.#filters[i + 1]?.title.x ?? this.width + this.#cursorOffset) - this.#cursorOffset;
      this.add(addTapZone(title.x - this.#cursorOffset, right, this.height, () => isAllowed() && onTitlePressed(i)));
      dropDown.enableOptionPointer(isAllowed);
    });
  }

  getFilter(column: DropDownColumn): DropDown | undefined {
    return this.#filters.find((filter) => filter.column === column)?.dropDown;
  }

  getColumn(index: number): DropDownColumn {
    return this.#filters[index]!.column;
  }

  /** `T` is the kind of that column's drop-down. */
  getVals<T extends DropDownType>(column: DropDownColumn): DropDownValues[T][] {
    return (this.getFilter(column) as DropDown<T>).getVals();
  }

  /** The titles of changed columns stand out. */
  updateFilterLabels(): void {
    for (const { title, dropDown } of this.#filters) {
      colorAs(title, dropDown.hasDefaultValues() ? TextStyle.TOOLTIP_CONTENT : TextStyle.STATS_LABEL);
    }
  }

  /** An open drop-down goes along. */
  setCursor(index: number): void {
    // Read before lastCursor changes, because openDropDown looks at the current column. Hiding
    // comes before the change for the same reason; otherwise the old list would stay open.
    const wasOpen = this.openDropDown;
    this.hideDropDowns();
    this.lastCursor = index;
    this.cursorObj.x = this.#filters[index]!.title.x - this.#cursorOffset + 2;
    if (wasOpen) {
      this.toggleDropDown();
    }
  }

  toggleDropDown(): void {
    // The cursor is reset on closing as well as on opening. For a hybrid list that also calls
    // onChange.
    this.#current.setVisible(!this.openDropDown).resetCursor();
  }

  hideDropDowns(): void {
    this.#current.setVisible(false);
  }

  incDropDownCursor(): boolean {
    return this.#stepCursor(1);
  }

  decDropDownCursor(): boolean {
    return this.#stepCursor(-1);
  }

  #stepCursor(step: number): boolean {
    const { cursor, options } = this.#current;
    // Adding the length keeps the sum from going negative: from 0 in a list of 10, a step of -1
    // gives (0 - 1 + 10) % 10 = 9.
    return this.#current.setCursor((cursor + step + options.length) % options.length);
  }

  toggleOptionState(): void {
    this.#current.toggleOptionState();
  }

  resetSelection(column: DropDownColumn): void {
    // A column that is not there is skipped.
    this.getFilter(column)?.resetToDefault();
    this.updateFilterLabels();
  }

  setValsToDefault(): void {
    // Each drop-down calls its own onChange, so a shared callback runs once per column. The title
    // colours are not updated here.
    this.#filters.forEach(({ dropDown }) => dropDown.resetToDefault());
  }

  /** The column above a place in the grid. */
  getNearestFilter(x: number): number {
    // Measures to a point a third of the way into each title. With titles 21 wide at 14 and 90,
    // the points are 21 and 97, so x = 50 gives column 0. A tie goes to the left one, and an empty
    // bar gives -1.
    const distances = this.#filters.map(({ title }) => Math.abs(title.x + title.displayWidth / 3 - x));
    return distances.indexOf(Math.min(...distances));
  }
}
