import { expect, test } from "vitest";
import { madeRows, makeTablePart, placeWhenRead } from "../../src/core/tables";

test("a table is made in parts ahead, and the rest of it when somebody reads a row", () => {
  const made: string[] = [];
  const part =
    (name: string, ...ids: number[]) =>
    (): { id: number }[] => {
      made.push(name);
      return ids.map((id) => ({ id }));
    };
  const table: { id: number }[] = [];
  placeWhenRead(table, 3, [part("first", 0, 3), part("second", 1), part("third", 2)]);
  makeTablePart();
  expect([made, madeRows(table), table.length]).toEqual([["first"], [], 4]);
  expect(table[3]).toEqual({ id: 3 });
  expect(made).toEqual(["first", "second", "third"]);
  expect(madeRows(table).map(({ id }) => id)).toEqual([0, 1, 2, 3]);
  expect(makeTablePart()).toBe(false);
});
