/*
 * Checks how a list that is longer than its window scrolls, first as bare arithmetic on
 * ScrolledRows and then with taps on the real option list. The arithmetic tests carry a position
 * from move to move and compare the highlighted row with the chosen option. The tap tests turn a
 * share of the list's height into a pointer event and note which handlers ran. They wait between
 * taps on purpose, as the time between two of them decides whether the second one counts.
 */
import { expect, test } from "vitest";
import { UiMode } from "../../src/core/enums/ui-mode";
import type { OptionSelectUiHandler } from "../../src/ui/options/option-select-ui-handler";
import { type RowPosition, ScrolledRows } from "../../src/ui/options/scrolled-rows";
import { tapOn } from "../headless/tap-on";
import { useStandingUi } from "./standing-ui";

const screen = useStandingUi();

const top: RowPosition = { selected: 0, row: 0, start: 0 };

/** The place of the chosen option, as the rows that are shown tell it. */
function optionAt(rows: ScrolledRows, { row, start }: RowPosition): number {
  const { from, up } = rows.window(start);
  // An arrow at the top takes up the first row and pushes the options down by one. With start 2
  // and row 5 the window begins at option 2, so the highlight is on 2 + 5 - 1 = 6.
  return from + row - (up ? 1 : 0);
}

test("a long list scrolls when the highlight reaches its edge", () => {
  const rows = new ScrolledRows(12, [...Array(12).keys()], 7);
  let position = top;
  for (let i = 1; i <= 6; i++) {
    position = rows.move(position, i);
  }
  expect(position).toEqual({ selected: 6, row: 5, start: 2 });
  // Arrows count towards the seven rows: options 2 to 6 and two arrows here, options 6 to 11 and
  // one arrow at the end. The bound `to` is exclusive.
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
      // The highlight starts below any heading at the top: with headings at 0, 3 and 4 the first
      // choice is option 1, which lies on row 1.
      position = { ...position, row: selectable[0]! };
      const last = selectable.length - 1;
      const path = [...selectable.keys(), 0, last, ...[...selectable.keys()].toReversed(), 3, 2, 3, 4, 3];
      for (const next of path) {
        // The cursor moves by single steps or jumps to either end, so other leaps on the path are
        // passed over.
        if (Math.abs(next - position.selected) > 1 && next !== 0 && next !== last) {
          continue;
        }
        position = rows.move(position, next);
        expect(optionAt(rows, position)).toBe(selectable[next]);
      }
    }
  }
});

/** `y` as a share of the list's height. */
function pointAt(y: number, event: "pointerdown" | "pointermove", pointer: Partial<Phaser.Input.Pointer> = {}): void {
  const lists = screen.ui.getByName<Phaser.GameObjects.Container>("option-select-OPTION_SELECT");
  // One text holds all rows of the list, so a row is hit by its height within that text: in a list
  // of four, 0.6 gives 2.4 and thus the third row.
  const [text] = (lists.list[1] as Phaser.GameObjects.Container).list as Phaser.GameObjects.Text[];
  const details = [pointer, 0, text!.height * y];
  if (event === "pointerdown") {
    tapOn(text!, ...details);
  } else {
    text!.emit(event, ...details);
  }
}
const tapRow = (y: number): void => pointAt(y, "pointerdown");

test("a tapped arrow scrolls by a row, and a finger that stays on it soon shows a long list's end", async () => {
  const options = Array.from({ length: 70 }, (_, i) => ({ label: `${i}`, handler: () => true }));
  const list: OptionSelectUiHandler = await screen.open(UiMode.OPTION_SELECT, { options, maxOptions: 8 });
  const shown = (): string[] => list.getOptionsWithScroll().map(({ label }) => label);
  const tapArrow = (): void => tapRow(0.99);
  await screen.wait(500);
  tapArrow();
  await screen.wait(500);
  // The last row is the down arrow, so the lowest option is the one before it.
  expect(shown().at(-2)).toBe("7");
  const { activePointer } = screen.game.scene.input;
  // The pointer stays down while time goes on, which is what keeps the arrow scrolling after the
  // tap.
  activePointer.isDown = true;
  tapArrow();
  await screen.wait(4000);
  activePointer.isDown = false;
  expect(shown().at(-1)).toBe("69");
});

test("quick taps on an arrow don't take the row that comes to lie in its place", async () => {
  const taken: string[] = [];
  // Pushing returns the new length, so the handler notes its label and reports success in one
  // expression.
  const options = [..."abcdef", "back"].map((label) => ({ label, handler: () => taken.push(label) > 0 }));
  await screen.open(UiMode.OPTION_SELECT, { options, maxOptions: 4 });
  await screen.wait(500);
  for (let i = 0; i < 8; i++) {
    // At the end of the list the arrow is gone and "back" lies in its place. A tap that follows
    // another after 200 ms must not take it; after the longer pause below it does.
    tapRow(0.99);
    await screen.wait(200);
  }
  expect(taken).toEqual([]);
  await screen.wait(500);
  tapRow(0.99);
  expect(taken).toEqual(["back"]);
});

test("a finger marks a dear row also where an arrow has brought the cursor to it", async () => {
  const taken: string[] = [];
  const options = [..."abcdefgh"].map((label) => ({ label, isFinal: true, handler: () => taken.push(label) > 0 }));
  const list: OptionSelectUiHandler = await screen.open(UiMode.OPTION_SELECT, { options, maxOptions: 4 });
  screen.game.scene.inputMethod = "touch";
  const tap = async (y: number): Promise<void> => {
    await screen.wait(500);
    tapRow(y);
  };
  await tap(0.1);
  await tap(0.99);
  expect(list.getOptionsWithScroll().map(({ label }) => label)).toEqual(["↑", "c", "d", "↓"]);
  // The arrow has already put the cursor on "d". The first tap there must still only mark it, and
  // the second takes it.
  await tap(0.6);
  expect(taken).toEqual([]);
  await tap(0.6);
  screen.game.scene.inputMethod = "";
  expect(taken).toEqual(["d"]);
});

test("a long list takes the row that a finger has tapped, if it lifts a little beside it, and none for a swipe", async () => {
  const taken: string[] = [];
  const options = [..."abcdefgh"].map((label) => ({ label, handler: () => taken.push(label) > 0 }));
  await screen.open(UiMode.OPTION_SELECT, { options, maxOptions: 4 });
  await screen.wait(500);
  // A lift belongs to the touch with the same downTime, and its distance is measured from x 0,
  // where each touch comes down. 300 is a swipe, while 30 still counts as a tap.
  const lift = (downTime: number, distance: number, wasCanceled = false): unknown =>
    screen.game.scene.input.emit("pointerup", { x: distance, y: 0, downTime, wasCanceled });
  const touch = (downTime: number): void => pointAt(0.6, "pointerdown", { x: 0, y: 0, wasTouch: true, downTime });
  touch(1);
  lift(1, 300);
  // It has lifted outside the picture, and the next one came down elsewhere.
  touch(2);
  lift(3, 0);
  // The system takes it for a gesture of its own.
  touch(4);
  lift(4, 30, true);
  expect(taken).toEqual([]);
  touch(5);
  lift(5, 30);
  expect(taken).toEqual(["c"]);
});

test("a first tap explains a row, and a second one that comes after it takes the row; a mouse needs one click", async () => {
  const told: string[] = [];
  const explained = ["a", "b", "back"].map((label) => ({
    label,
    onHover: () => told.push(`${label}?`),
    handler: () => !!told.push(label),
  }));
  const open = async (): Promise<void> => {
    await screen.open(UiMode.OPTION_SELECT, { options: explained, supportHover: true });
    await screen.wait(500);
    // Emptied in place because the handlers hold this very array; what was told while the list
    // opened is thereby dropped.
    told.length = 0;
  };
  await open();
  tapRow(0.5);
  // It follows at once and is ignored: it neither explains the row again nor takes it.
  tapRow(0.5);
  expect(told).toEqual(["b?"]);
  await screen.wait(500);
  tapRow(0.5);
  expect(told).toEqual(["b?", "b"]);
  await open();
  pointAt(0.5, "pointermove");
  expect(told).toEqual(["b?"]);
  tapRow(0.5);
  expect(told).toEqual(["b?", "b"]);
  await open();
  tapRow(0.9);
  // The last row is taken by the first tap, without being explained before.
  expect(told).toEqual(["back"]);
  await open();
  screen.game.scene.inputMethod = "touch";
  tapRow(0.1);
  screen.game.scene.inputMethod = "";
  // It has been explained since the list came.
  expect(told).toEqual(["a"]);
});
