import { expect, test } from "vitest";
import { type RowPosition, ScrolledRows } from "../../src/ui/options/scrolled-rows";

const top: RowPosition = { selected: 0, row: 0, start: 0 };

/** The place of the chosen option, as the rows that are shown tell it. */
function optionAt(rows: ScrolledRows, { row, start }: RowPosition): number {
  const { from, up } = rows.window(start);
  return from + row - (up ? 1 : 0);
}

test("a long list scrolls when the highlight reaches its edge", () => {
  const rows = new ScrolledRows(12, [...Array(12).keys()], 7);
  let position = top;
  for (let i = 1; i <= 6; i++) {
    position = rows.move(position, i);
  }
  expect(position).toEqual({ selected: 6, row: 5, start: 2 });
  expect(rows.window(position.start)).toEqual({ from: 2, to: 7, up: true, down: true });
  expect(rows.window(rows.move(top, 11).start)).toEqual({ from: 6, to: 12, up: true, down: false });
});

test("the highlighted row always shows the chosen option, whatever headings stand between", () => {
  const headings = [[], [4], [0, 3, 4], [1, 5, 9]];
  for (const skipped of headings) {
    const selectable = [...Array(11).keys()].filter((i) => !skipped.includes(i));
    for (const max of [5, 6, 8]) {
      const rows = new ScrolledRows(11, selectable, max);
      let position = rows.move(top, 0);
      position = { ...position, row: selectable[0]! };
      const last = selectable.length - 1;
      const path = [...selectable.keys(), 0, last, ...[...selectable.keys()].toReversed(), 3, 2, 3, 4, 3];
      for (const next of path) {
        if (Math.abs(next - position.selected) > 1 && next !== 0 && next !== last) {
          continue;
        }
        position = rows.move(position, next);
        expect(optionAt(rows, position)).toBe(selectable[next]);
      }
    }
  }
});

test("a page is turned without leaving a row out, and a long list's end is soon reached", () => {
  const rows = new ScrolledRows(70, [...Array(70).keys()], 8);
  const seen = new Set<number>();
  let position = top;
  for (let taps = 0; taps < 12; taps++) {
    const { from, to } = rows.window(position.start);
    Array.from({ length: to - from }, (_, i) => seen.add(from + i));
    position = rows.turnPage(position, 1);
  }
  expect([seen.size, position.selected, rows.turnPage(position, -1).start]).toEqual([70, 69, 57]);
});
