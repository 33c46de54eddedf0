/*
 * Shows rows of text in a fixed height, with a cursor, a scroll bar, dragging and the wheel. The
 * rows, the cursor and scrollTop are the shared state, and each change of them ends in a redraw
 * that wipes and rebuilds the rows in sight. Changes through setRows, setCursor and move also
 * scroll until the cursor is visible, whereas the wheel, a drag or the bar moves only the view.
 * The cursor may therefore be out of sight until it is next moved. Owners hear of a new cursor
 * through onSelect from move and from taps, but not from setRows or setCursor.
 */
import Phaser from "phaser";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { ScrollBar } from "../../../ui/scroll-bar";
import { eryouCursor, eryouTapZone } from "./frames";
import { EryouPanel } from "./panel";
import { followPointer, localPoint, RowDrag } from "./pointer";
import { EryouTextSize } from "./text";

export interface EryouListRow {
  /** Only a "row", which is the default, takes the cursor. */
  kind?: "row" | "header" | "gap";
  label: string;
  /** At the right edge. */
  state?: string;
  /** A disabled row is grey and still takes the cursor: its owner refuses it. */
  enabled?: boolean;
  labelStyle?: TextStyle;
  /** Where labels are long: else each would shrink on its own. */
  labelSize?: number;
  stateStyle?: TextStyle;
  icon?: { key: string; frame?: string | number; scale?: number };
}

const DEFAULTS = {
  rowHeight: 12.5,
  headerHeight: 9,
  fontSize: EryouTextSize.row as number,
  headerFontSize: EryouTextSize.tiny as number,
  stateFontSize: EryouTextSize.small as number,
  /** The player has moved the cursor. */
  onSelect: (_index: number): void => {},
};

export type EryouListOptions = Partial<typeof DEFAULTS>;

const LABEL_X = 9;
const ICON_WIDTH = 14;
/** Of a row's width, at most. */
const STATE_SHARE = 0.55;
/** A press there is the scroll bar's. */
const BAR_STRIP = 9;

/**
 * Also false for an index outside the rows, which lets callers pass one unchecked.
 */
const isSelectable = (row: EryouListRow | undefined): boolean => !!row && (row.kind ?? "row") === "row";

/** A list with a cursor. Only the rows in sight are drawn; a first tap selects one, a second confirms it as a key does. */
export class EryouList extends Phaser.GameObjects.Container {
  readonly listWidth: number;
  readonly listHeight: number;
  /** The first row in sight. */
  scrollTop = 0;
  #rows: readonly EryouListRow[] = [];
  #cursor = 0;
  #dragEnabled = true;
  readonly #options: typeof DEFAULTS;
  readonly #drag: RowDrag;
  readonly #drawn = new EryouPanel(0, 0, 0);
  readonly #arrow = eryouCursor().setVisible(false);
  readonly #bar: ScrollBar;

  constructor(x: number, y: number, width: number, height: number, options: EryouListOptions = {}) {
    super(globalScene, x, y);
    this.listWidth = width;
    this.listHeight = height;
    this.#options = { ...DEFAULTS, ...options };
    this.#drag = new RowDrag(this.#options.rowHeight);
    this.#bar = new ScrollBar(width - 4, 0, 4, height, 1).setDraggable((row) => this.#scrollTo(row));
    // Lies below the rows, so the wheel also works over headers, gaps and empty space.
    const ground = globalScene.add.zone(0, 0, width, height).setOrigin(0).setInteractive();
    this.add([this.#withWheel(ground), this.#drawn, this.#arrow, this.#bar]);
    followPointer(this, {
      down: (pointer) => this.#startDrag(pointer),
      move: (pointer) => this.scrollBy(-this.#drag.pull(pointer, localPoint(this, pointer).y)),
      up: (pointer) => this.#drag.end(pointer),
    });
  }

  /** The cursor goes to the first row from there on that can take it. */
  setRows(rows: readonly EryouListRow[], cursor = this.#cursor): this {
    this.#rows = rows;
    // An empty list gives -1 from the inner minimum, which the outer maximum turns into cursor 0.
    this.#cursor = this.#nearestSelectable(Math.max(0, Math.min(cursor, rows.length - 1)), 1);
    this.#followCursor();
    return this;
  }

  getCursor(): number {
    return this.#cursor;
  }

  /** Answers whether it moved; `onSelect` is not told. */
  setCursor(index: number): boolean {
    // Headers, gaps and indices out of range are refused here, so move can pass on whatever the
    // search returns.
    if (index === this.#cursor || !isSelectable(this.#rows[index])) {
      return false;
    }
    this.#cursor = index;
    this.#followCursor();
    return true;
  }

  /** Wraps around, and answers whether it moved. */
  move(step: number): boolean {
    const moved = this.setCursor(this.#nearestSelectable(this.#cursor + step, step));
    if (moved) {
      this.#options.onSelect(this.#cursor);
    }
    return moved;
  }

  setDragEnabled(on: boolean): void {
    this.#dragEnabled = on;
    // Ends a drag that is under way, which would otherwise go on scrolling.
    if (!on) {
      this.#drag.end();
    }
  }

  scrollBy(rows: number): void {
    if (rows !== 0) {
      this.#scrollTo(this.scrollTop + rows);
    }
  }

  /** The first top from which all the rest is in sight. */
  maxScrollTop(): number {
    // Counts from the end how many rows fit: with 10 rows of 12.5 in a height of 50, the last 4
    // fit and the top may go to 6.
    return this.#rows.length - this.#countFitting(this.#rows.toReversed());
  }

  visibleCountFrom(start: number): number {
    // At least 1, even for a row taller than the list. The search in followCursor relies on this
    // to stop when the top reaches the cursor.
    return Math.max(1, this.#countFitting(this.#rows.slice(start)));
  }

  canScroll(): boolean {
    // Compares with the total and not with the rows left below, so it stays true at the bottom,
    // from where one can still scroll up.
    return this.#isShown && this.#rows.length > this.visibleCountFrom(this.scrollTop);
  }

  get #isShown(): boolean {
    // Looks at the list and its direct parent; a list without a parent counts as shown.
    return this.visible && this.parentContainer?.visible !== false;
  }

  #heightOf({ kind = "row" }: EryouListRow): number {
    const { rowHeight, headerHeight } = this.#options;
    return { row: rowHeight, header: headerHeight, gap: rowHeight / 2 }[kind];
  }

  #countFitting(rows: EryouListRow[]): number {
    let height = 0;
    // The sum grows inside the test, so the index found is that of the first row that no longer
    // fits. A row that fills the height exactly still fits.
    const tooMany = rows.findIndex((row) => (height += this.#heightOf(row)) > this.listHeight);
    return tooMany < 0 ? rows.length : tooMany;
  }

  #nearestSelectable(start: number, step: number): number {
    const count = this.#rows.length;
    for (let steps = 0; steps < count; steps++) {
      // Wrapping takes a start beyond either end: in a list of 5, moving on from row 4 starts at 5
      // and becomes 0, and moving back from 0 becomes 4.
      const index = Phaser.Math.Wrap(start + steps * step, 0, count);
      if (isSelectable(this.#rows[index])) {
        return index;
      }
    }
    // Reached when no row can take the cursor; setCursor then refuses the result.
    return count > 0 ? start : 0;
  }

  #scrollTo(row: number): void {
    const top = Phaser.Math.Clamp(row, 0, this.maxScrollTop());
    if (top !== this.scrollTop) {
      this.scrollTop = top;
      this.#redraw();
    }
  }

  #followCursor(): void {
    const showsCursor = (top: number): boolean => this.#cursor < top + this.visibleCountFrom(top);
    // Moves the view as little as possible. With 4 rows in sight from top 0, cursor 6 raises the
    // top to 3, while a cursor above the view becomes the top itself.
    let top = Math.min(this.scrollTop, this.#cursor);
    while (!showsCursor(top)) {
      top++;
    }
    // Brings the headers directly above into sight as well, as long as the cursor's row stays
    // visible. The cursor cannot stand on a header, so going up would otherwise leave the first
    // one hidden.
    while (this.#rows[top - 1]?.kind === "header" && showsCursor(top - 1)) {
      top--;
    }
    // The rows before may have been more.
    this.scrollTop = Math.min(top, this.maxScrollTop());
    this.#redraw();
  }

  #redraw(): void {
    // A destroyed object has no scene, and a late call must not draw into it.
    if (!this.scene) {
      return;
    }
    this.#drawn.wipe();
    // Hidden first because only the cursor's row shows it again, and that row may be out of sight.
    this.#arrow.setVisible(false);
    const inSight = this.visibleCountFrom(this.scrollTop);
    const scrolls = this.#rows.length > inSight;
    // Leaves more room at the right when the bar is needed, so right-aligned states do not run
    // under it.
    const right = this.listWidth - (scrolls ? 7 : 3);
    this.#bar.setTotalRows(this.#rows.length, inSight);
    this.#bar.setScrollCursor(this.scrollTop);
    let y = 0;
    this.#rows.slice(this.scrollTop, this.scrollTop + inSight).forEach((row, i) => {
      if (row.kind === "header") {
        this.#drawn.text(2, y + 1, row.label, {
          style: TextStyle.SUMMARY_GOLD,
          size: this.#options.headerFontSize,
          width: right - 2,
        });
      } else if (isSelectable(row)) {
        this.#drawRow(this.scrollTop + i, y, right);
      }
      y += this.#heightOf(row);
    });
  }

  #drawRow(index: number, top: number, right: number): void {
    const { label, state, enabled = true, labelStyle, labelSize, stateStyle, icon } = this.#rows[index];
    const { rowHeight, fontSize, stateFontSize } = this.#options;
    const middle = top + rowHeight / 2;
    const isCurrent = index === this.#cursor;
    // Grey wins over any other style, so a disabled row under the cursor is marked by the arrow
    // alone.
    const write = (x: number, text: string, style: TextStyle | undefined, size: number, width: number) =>
      this.#drawn.text(x, middle, text, { style: enabled ? style : TextStyle.SUMMARY_GRAY, size, width });

    let [labelLeft, labelRight] = [LABEL_X, right];
    if (state) {
      // The state is written first because its real width decides what is left for the label. In a
      // list 116 wide without scrolling, right is 113 and the state gets at most 57.2; if it takes
      // 30, the label ends at 81.
      const text = write(right, state, stateStyle, stateFontSize, (right - LABEL_X) * STATE_SHARE).setOrigin(1, 0.5);
      labelRight -= text.displayWidth + 2;
    }
    if (icon && globalScene.textures.exists(icon.key)) {
      const sprite = globalScene.add.image(LABEL_X + 6, middle, icon.key, icon.frame);
      this.#drawn.add(sprite.setScale(icon.scale ?? 0.4).setAlpha(enabled ? 1 : 0.5));
      labelLeft += ICON_WIDTH;
    }
    const style = isCurrent ? TextStyle.SUMMARY_GOLD : labelStyle;
    write(labelLeft, label, style, labelSize ?? fontSize, labelRight - labelLeft).setOrigin(0, 0.5);
    // The next redraw destroys this zone, and a tap that began on it then does nothing. A press
    // that turns into a scroll therefore selects no row.
    this.#drawn.add(this.#withWheel(eryouTapZone(0, top, right, rowHeight, () => this.#press(index))));
    if (isCurrent) {
      this.#arrow.setPosition(1.5, middle).setVisible(true);
    }
  }

  #press(index: number): void {
    if (!this.#isShown) {
      return;
    }
    const { gate } = globalScene.ui;
    if (index === this.#cursor) {
      gate.tap(false);
      return;
    }
    // Redraws without following the cursor: the tapped row is already in sight, so the list stays
    // still under the finger. The cursor is set before onSelect, so an owner that asks for it
    // there gets the new one.
    this.#cursor = index;
    this.#redraw();
    this.#options.onSelect(index);
    gate.marks(true);
  }

  #withWheel(zone: Phaser.GameObjects.Zone): Phaser.GameObjects.Zone {
    return zone.on("wheel", (_pointer: unknown, _dx: number, dy: number) => this.scrollBy(dy > 0 ? 1 : -1));
  }

  #startDrag(pointer: Phaser.Input.Pointer): void {
    const { x, y } = localPoint(this, pointer);
    // Leaves the right strip to the scroll bar: in a list 116 wide, a drag has to start left of
    // 107.
    const isInside = x >= 0 && x < this.listWidth - BAR_STRIP && y >= 0 && y <= this.listHeight;
    if (this.#dragEnabled && isInside && this.canScroll()) {
      this.#drag.start(pointer, y);
    }
  }
}
