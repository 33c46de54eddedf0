import { expect, test, vi } from "vitest";
import type { Battle } from "../../src/battle/battle";
import { Button } from "../../src/core/enums/button";
import { UiMode } from "../../src/core/enums/ui-mode";
import type { ConfirmUiHandler } from "../../src/ui/options/confirm-ui-handler";
import { useStandingUi } from "./standing-ui";

const screen = useStandingUi();

test("screens are built when they are needed, and lie in the order of their modes all the same", () => {
  const { ui } = screen;
  expect([...ui.builtHandlers.keys()]).toEqual([UiMode.MESSAGE]);
  const [party, command] = [UiMode.PARTY, UiMode.COMMAND].map((mode) => {
    const before = [...ui.list];
    expect(ui.handlers[mode]).toBe(ui.handlers[mode]);
    return ui.list.find((object) => !before.includes(object))!;
  });
  const places = [ui.getMessageHandler().bg, command!, party!].map((object) => ui.getIndex(object));
  expect(places).toEqual(places.toSorted((a, b) => a - b));
});

test("a key that is held from before a question has not answered it, where a no loses something", async () => {
  const no = vi.fn<() => void>();
  const { held } = screen.game.scene.uiInputs;
  held.set(Button.CANCEL, { button: Button.CANCEL, controller_type: "keyboard" });
  await screen.open(UiMode.CONFIRM, { yes: () => {}, no, isNoFinal: true });
  await screen.wait(400);
  screen.press(Button.CANCEL);
  expect(no).not.toHaveBeenCalled();
  held.delete(Button.CANCEL);
  screen.press(Button.CANCEL);
  expect(no).toHaveBeenCalledOnce();
});

test.each([
  [Button.CANCEL, false],
  [Button.ACTION, true],
])("nor have quick presses of %i through the texts before, where a no loses something", async (button, startsOnNo) => {
  const no = vi.fn<() => void>();
  await screen.open(UiMode.CONFIRM, { yes: () => {}, no, isNoFinal: true, startsOnNo });
  expect([screen.press(button), screen.press(button)]).toEqual([false, false]);
  await screen.wait(500);
  screen.press(button);
  expect(no).toHaveBeenCalledOnce();
});

test.each([
  ["yes", 0.25, { startsOnNo: true }, []],
  ["no", 0.75, { isNoFinal: true }, []],
  ["yes", 0.25, { isYesFinal: true }, []],
  ["yes", 0.25, { startsOnNo: true, isYesFinal: false, isNoFinal: true }, ["yes"]],
])("a finger marks a %s that loses something before it gives that answer", async (wanted, place, look, atOnce) => {
  const answers: string[] = [];
  const answer = (given: string) => (): void => void answers.push(given);
  screen.game.scene.inputMethod = "touch";
  const list = await screen.open<UiMode.CONFIRM, ConfirmUiHandler>(UiMode.CONFIRM, {
    yes: answer("yes"),
    no: answer("no"),
    ...look,
  });
  const tap = async (): Promise<void> => {
    await screen.wait(500);
    const text = list["optionSelectText"]!;
    text.emit("pointerdown", {}, 0, text.height * place);
  };
  await tap();
  expect(answers).toEqual(atOnce);
  await tap();
  screen.game.scene.inputMethod = "";
  expect(answers).toEqual([wanted]);
});

test.each([
  ["yes", 0.25, { startsOnNo: true }],
  ["no", 0.75, { isNoFinal: true }],
])("a finger that hurries through a run's texts gives nothing up by a %s", async (wanted, place, look) => {
  const answers: string[] = [];
  const answer = (given: string) => (): void => void answers.push(given);
  const { scene } = screen.game;
  scene.inputMethod = "touch";
  scene.currentBattle = {} as Battle;
  const request = { yes: answer("yes"), no: answer("no"), ...look };
  const { activePointer } = scene.input;
  activePointer.downTime = scene.time.now;
  // On an upright phone, where three millimetres are a row.
  const { displayScale } = scene.scale;
  displayScale.x = 5;
  const list = await screen.open<UiMode.CONFIRM, ConfirmUiHandler>(UiMode.CONFIRM, request);
  const tapAfter = async (pause: number): Promise<void> => {
    await screen.wait(pause);
    activePointer.downX = 150 - activePointer.downX;
    const text = list["optionSelectText"]!;
    text.emit("pointerdown", {}, 0, text.height * place);
  };
  for (const pause of [250, 300, 200, 300]) {
    await tapAfter(pause);
  }
  expect(answers).toEqual([]);
  await tapAfter(550);
  await tapAfter(450);
  scene.inputMethod = "";
  displayScale.x = 1;
  activePointer.downX = 0;
  scene.currentBattle = null;
  expect(answers).toEqual([wanted]);
});

test.each([Button.CANCEL, Button.ACTION])(
  "whoever presses %i on through the texts of a catch, and through a look at it, lets nobody go",
  async (button) => {
    const [no, summary] = [vi.fn<() => void>(), vi.fn<() => void>()];
    const { scene } = screen.game;
    scene.currentBattle = {} as Battle;
    const pressAfter = async (...pauses: number[]): Promise<void> => {
      for (const pause of pauses) {
        await screen.wait(pause);
        screen.press(button);
      }
    };
    await screen.ui.setMode(UiMode.MESSAGE);
    screen.press(button);
    const request = { yes: () => {}, no, summary, isNoFinal: true };
    await screen.open(UiMode.CONFIRM, request);
    await pressAfter(150, 250, 250, 300);
    await screen.wait(500);
    await screen.open(UiMode.CONFIRM, { ...request, startsOnNo: true });
    await pressAfter(150, 250, 250, 300);
    expect(no).not.toHaveBeenCalled();
    await pressAfter(550);
    expect(no).toHaveBeenCalledOnce();
    // After a pause nobody is held up by the next question.
    await screen.open(UiMode.CONFIRM, { ...request, startsOnNo: true });
    await pressAfter(350);
    scene.currentBattle = null;
    expect(no).toHaveBeenCalledTimes(2);
  },
);

test("a finger that opened a run's question by a button waits no longer than elsewhere", async () => {
  const yes = vi.fn<() => void>();
  const { scene } = screen.game;
  scene.inputMethod = "touch";
  scene.currentBattle = {} as Battle;
  scene.input.activePointer.downTime = scene.time.now - 2000;
  const request = { yes, no: () => {}, startsOnNo: true };
  const list = await screen.open<UiMode.CONFIRM, ConfirmUiHandler>(UiMode.CONFIRM, request);
  for (const pause of [500, 500]) {
    await screen.wait(pause);
    const text = list["optionSelectText"]!;
    text.emit("pointerdown", {}, 0, text.height * 0.25);
  }
  scene.inputMethod = "";
  scene.currentBattle = null;
  expect(yes).toHaveBeenCalledOnce();
});

test("nor has one that is held until it takes answers", async () => {
  const yes = vi.fn<() => void>();
  const { held } = screen.game.scene.uiInputs;
  await screen.open(UiMode.CONFIRM, { yes, no: () => {}, delay: 750, isYesFinal: true });
  held.set(Button.ACTION, { button: Button.ACTION, controller_type: "keyboard" });
  screen.press(Button.ACTION);
  await screen.wait(1000);
  screen.press(Button.ACTION);
  expect(yes).not.toHaveBeenCalled();
  held.delete(Button.ACTION);
  screen.press(Button.ACTION);
  expect(yes).toHaveBeenCalledOnce();
});

test("presses that go on from the answer before don't take a run's dear choice", async () => {
  const yes = vi.fn<() => void>();
  const { scene } = screen.game;
  scene.currentBattle = {} as Battle;
  await screen.open(UiMode.CONFIRM, { yes, no: () => {}, isYesFinal: true });
  for (const pause of [300, 300, 300, 300]) {
    await screen.wait(pause);
    screen.press(Button.ACTION);
  }
  expect(yes).not.toHaveBeenCalled();
  await screen.wait(500);
  screen.press(Button.ACTION);
  scene.currentBattle = null;
  expect(yes).toHaveBeenCalledOnce();
});
