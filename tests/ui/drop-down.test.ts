import type Phaser from "phaser";
import { expect, test } from "vitest";
import { DropDownColumn, DropDownState, DropDownType } from "../../src/core/enums/filter";
import { UiTheme } from "../../src/core/enums/ui";
import { ScrollBar } from "../../src/ui/scroll-bar";
import { DropDown } from "../../src/ui/species-grid/drop-down";
import { DropDownOption } from "../../src/ui/species-grid/drop-down-option";
import { FilterBar } from "../../src/ui/species-grid/filter-bar";
import { StatsContainer } from "../../src/ui/species-grid/stats-container";
import { useStandingUi } from "./standing-ui";

const screen = useStandingUi();
const { ON, OFF, EXCLUDE, UNLOCKABLE } = DropDownState;

/** Its values count from 1. */
function listOf<T extends DropDownType>(type: T, count: number): DropDown<T> {
  const isOn = (i: number): boolean => type === DropDownType.SINGLE && i === 0;
  const options = Array.from({ length: count }, (_, i) => new DropDownOption(i + 1, { state: isOn(i) ? ON : OFF }));
  return new DropDown(options, () => {}, type);
}

test('"all" follows the options, and they follow it', () => {
  const list = listOf(DropDownType.MULTI, 2);
  const after = [1, 2, 1, 0, 0].map((index) => {
    list.toggleOptionState(index);
    return [list.options[0]!.state === ON, ...list.getVals()];
  });
  expect(after).toEqual([[false, 1], [true, 1, 2], [false, 2], [true, 1, 2], [false]]);
});

test("a hybrid list with nothing on has the value under its cursor, also after it was closed", () => {
  const bar = new FilterBar(0, 0, 200, 17);
  const list = listOf(DropDownType.HYBRID, 3);
  expect([1, 2].map(() => bar.addFilter(DropDownColumn.GEN, "", list))).toEqual([true, false]);
  bar.toggleDropDown();
  expect(list.getVals()).toEqual([1, 2, 3]);
  bar.decDropDownCursor();
  bar.toggleDropDown();
  bar.toggleDropDown();
  expect([list.getVals(), list.hasDefaultValues()]).toEqual([[3], false]);
});

test("a new order goes the way the last one went, until a reset", () => {
  const list = listOf(DropDownType.SINGLE, 3);
  list.toggleOptionState(0);
  list.toggleOptionState(2);
  expect(list.getVals()).toEqual([{ val: 3, dir: 1 }]);
  list.resetToDefault();
  list.toggleOptionState(1);
  expect(list.getVals()).toEqual([{ val: 2, dir: -1 }]);
});

test("a long list scrolls as little as it takes", () => {
  const list = listOf(DropDownType.MULTI, 36);
  const tops = [18, 19, 36, 29, 0].map((index) => list.setCursor(index) && list.firstShown);
  expect(tops).toEqual([0, 1, 18, 18, 0]);
});

test("a finger drags a long list to its end by the bar beside it", () => {
  const list = listOf(DropDownType.MULTI, 36).setVisible(true);
  const bar = list.list.find((part) => part instanceof ScrollBar)!;
  const finger = (worldY: number) => ({ id: 1, worldX: 0, worldY });
  bar.list.at(-1)!.emit("pointerdown", finger(10));
  screen.game.scene.input.emit("pointermove", finger(1000));
  screen.game.scene.input.emit("pointerup", finger(1000));
  expect(list.firstShown).toBe(18);
});

test("an option steps through its labels' states in their order", () => {
  const states = [OFF, ON, UNLOCKABLE, EXCLUDE];
  const option = new DropDownOption(
    1,
    states.map((state) => ({ state })),
  );
  expect(states.map(() => option.toggleOptionState())).toEqual([ON, UNLOCKABLE, EXCLUDE, OFF]);
});

test("the chart writes gains, and grows to its values", async () => {
  const chart = new StatsContainer(0, 0, { showDiff: true });
  chart.updateIvs([20, 15, 3, 31, 0, 0], [15, 15, 9, 0, 0, 0]);
  expect(chart.ivStatValueTexts.slice(0, 4).map(({ text }) => text)).toEqual([
    "20 (+5)",
    "15 (-)",
    "3 (-)",
    "31 (+31)",
  ]);
  await screen.wait(1200);
  expect(chart.drawn.ivs).toEqual([20, 15, 3, 31, 0, 0]);
});

test("a chart outside windows is written light in both themes, since its ground is dark there", () => {
  const { scene } = screen.game;
  const colorsOf = (uiTheme: UiTheme): unknown[] => {
    scene.uiTheme = uiTheme;
    const [, ...titles] = new StatsContainer(0, 0).list as Phaser.GameObjects.Text[];
    return titles.slice(0, 6).map(({ style }) => style.color);
  };
  const legacy = colorsOf(UiTheme.LEGACY);
  expect(colorsOf(UiTheme.DEFAULT)).toEqual(legacy);
});
