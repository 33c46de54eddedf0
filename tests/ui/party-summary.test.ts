import { afterEach, beforeEach, expect, test } from "vitest";
import { Button } from "../../src/core/enums/button";
import { SummaryUiPage } from "../../src/core/enums/menus";
import { MoveId } from "../../src/core/enums/move-id";
import { UiMode } from "../../src/core/enums/ui-mode";
import type { PlayerCritter } from "../../src/field/player-critter";
import { allMoves } from "../../src/moves/all-moves";
import "../../src/ui/battle/party/party-ui-handler";
import { createOwnerLine } from "../../src/ui/battle/summary/profile-page";
import "../../src/ui/battle/summary/summary-ui-handler";
import { getBattlefield } from "../headless/battlefield";
import { fight } from "../headless/fight";
import { Screens } from "./screens";

const { UP, DOWN, LEFT, RIGHT, ACTION, CANCEL, SUBMIT } = Button;

let screens: Screens;
let critter: PlayerCritter;

beforeEach(async () => {
  const { scene } = await fight({
    mine: [
      ["SHELLIP", 5, { moves: ["TACKLE", "SURF", "PROTECT"] }],
      ["EBBIN", 5],
    ],
    foes: [["WIMBLE", 5]],
    double: false,
  });
  critter = scene.getPlayerParty()[0]!;
  screens = await Screens.open(UiMode.PARTY, UiMode.SUMMARY);
});
afterEach(() => screens.close());

const findZones = ({ list }: Phaser.GameObjects.Container): Phaser.GameObjects.Zone[] =>
  (list as Phaser.GameObjects.Container[]).flatMap((object) =>
    object.type === "Zone" ? [object as unknown as Phaser.GameObjects.Zone] : object.list ? findZones(object) : [],
  );

test.each([
  ["the first move after a look at the other pages", [LEFT, RIGHT, ACTION, ACTION], 0],
  ["the last but one", [DOWN, DOWN, ACTION], 2],
  ["an empty place is no answer, the new move itself is", [UP, UP, ACTION, DOWN, ACTION], 4],
  ["none, from the profile page", [LEFT, LEFT, ACTION, CANCEL, CANCEL], 4],
])("the move to forget is named once: %s", async (_, buttons, answer) => {
  const answers: number[] = [];
  const lesson = { move: allMoves[MoveId.THUNDERBOLT]!, choose: (row: number) => void answers.push(row) };
  await screens.show(UiMode.SUMMARY, { critter, lesson });
  await screens.press(...buttons);
  expect(answers).toEqual([answer]);
});

test("whoever hurries through the texts before forgets no move, by taps or with a held key", async () => {
  const { clock, uiInputs } = await getBattlefield();
  const answers: number[] = [];
  const lesson = { move: allMoves[MoveId.THUNDERBOLT]!, choose: (row: number) => void answers.push(row) };
  uiInputs.held.set(ACTION, { button: ACTION, controller_type: "keyboard" });
  await screens.show(UiMode.SUMMARY, { critter, lesson });
  await screens.press(ACTION);
  uiInputs.held.clear();
  const secondMove = findZones(screens.ui).find(({ width, y }) => width === 204 && y === 16)!;
  for (let taps = 0; taps < 4; taps++) {
    secondMove.emit("pointerdown");
    clock.step(300);
  }
  expect(answers).toEqual([]);
  clock.step(200);
  secondMove.emit("pointerdown");
  expect(answers).toEqual([1]);
});

test("but whoever clicks on a text and then on a move means it", async () => {
  const { clock, input } = await getBattlefield();
  const answers: number[] = [];
  const lesson = { move: allMoves[MoveId.THUNDERBOLT]!, choose: (row: number) => void answers.push(row) };
  await screens.press(ACTION);
  await screens.show(UiMode.SUMMARY, { critter, lesson });
  clock.step(300);
  input.activePointer.downX += 500;
  const secondMove = findZones(screens.ui).find(({ width, y }) => width === 204 && y === 16)!;
  secondMove.emit("pointermove", {});
  secondMove.emit("pointerdown");
  input.activePointer.downX -= 500;
  expect(answers).toEqual([1]);
});

test("a finger marks each move before it takes it, the first too", async () => {
  const scene = await getBattlefield();
  const answers: number[] = [];
  const lesson = { move: allMoves[MoveId.THUNDERBOLT]!, choose: (row: number) => void answers.push(row) };
  scene.inputMethod = "touch";
  await screens.show(UiMode.SUMMARY, { critter, lesson });
  scene.clock.step(600);
  const firstMove = findZones(screens.ui).find(({ width, y }) => width === 204 && y === 0)!;
  firstMove.emit("pointerdown");
  expect(answers).toEqual([]);
  scene.clock.step(400);
  firstMove.emit("pointerdown");
  expect(answers).toEqual([0]);
  scene.inputMethod = "";
});

test("nor by quick presses, but whoever goes on with them gets through", async () => {
  const { clock } = await getBattlefield();
  const answers: number[] = [];
  const lesson = { move: allMoves[MoveId.THUNDERBOLT]!, choose: (row: number) => void answers.push(row) };
  await screens.show(UiMode.SUMMARY, { critter, lesson });
  for (let presses = 0; presses < 10; presses++) {
    await screens.press(SUBMIT, ACTION);
    clock.step(150);
  }
  expect(answers).toEqual([]);
  await screens.press(ACTION);
  expect(answers).toEqual([0]);
});

test("whoever only confirms sees what a profile has to show, and leaves it", async () => {
  await screens.show(UiMode.SUMMARY, { critter });
  await screens.press(ACTION);
  expect(screens.ui.getMode()).toBe(UiMode.MESSAGE);
});

test("two moves change places for good", async () => {
  await screens.show(UiMode.SUMMARY, { critter, page: SummaryUiPage.MOVES });
  await screens.press(ACTION, ACTION, DOWN, DOWN, ACTION);
  expect(critter.moveset.map((slot) => slot?.moveId)).toEqual([MoveId.PROTECT, MoveId.SURF, MoveId.TACKLE]);
  await screens.press(CANCEL, CANCEL);
  expect(screens.ui.getMode()).toBe(UiMode.MESSAGE);
});

test("an owner's name that looks like a tag is written out", () => {
  const line = createOwnerLine("[color=#000000]Al");
  expect(line.text).toMatch(/color=#000000.Al$/);
  line.destroy();
});
