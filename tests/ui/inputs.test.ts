import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Button } from "../../src/core/enums/button";
import { SpeciesId } from "../../src/core/enums/species-id";
import { UiMode } from "../../src/core/enums/ui-mode";
import { loadEryou } from "../../src/eryou/load";
import type { InputEvent, InputsController } from "../../src/ui/input/inputs-controller";
import { useStandingUi } from "./standing-ui";

const listen = vi.spyOn(window, "addEventListener");
const screen = useStandingUi();
const controller = (): InputsController => screen.game.scene.inputController;

const KEY = { C: 67, ESC: 27, Q: 81, Z: 90, PAGE_UP: 33 };
const SELECT = { index: 8 };
type Pad = InputsController["gamepads"][number];
const [first, second] = ["Xbox 360 pad", "Wireless 054c"].map((id) => ({ id }) as Pad) as [Pad, Pad];

let heard: string[] = [];
const down = ({ button }: InputEvent): number => heard.push(`+${Button[button]}`);
const up = ({ button }: InputEvent): number => heard.push(`-${Button[button]}`);

beforeEach(async () => {
  await screen.open(UiMode.MESSAGE);
  heard = [];
  controller().gamepads = [first, second];
  [first, second].forEach((pad) => controller().onReconnect(pad));
  controller().setupGamepad();
  controller().events.on("input_down", down).on("input_up", up);
});

afterEach(() => {
  controller().events.off("input_down", down).off("input_up", up);
  controller().deactivatePressedKey();
  localStorage.clear();
});

function strike(keyCode: number): void {
  controller().keyboardKeyDown({ keyCode });
  controller().keyboardKeyUp({ keyCode });
}

test("a held key repeats four times a second, whatever the system repeats, until it is released", async () => {
  controller().keyboardKeyDown({ keyCode: KEY.C });
  controller().keyboardKeyDown({ keyCode: KEY.C, repeat: true });
  strike(KEY.Q);
  await screen.wait(600);
  controller().keyboardKeyUp({ keyCode: KEY.C });
  await screen.wait(600);
  expect(heard).toEqual(["+STATS", "+STATS", "+STATS", "-STATS"]);
});

test.each<[string, () => void]>([
  ["the window loses the focus", () => controller().loseFocus()],
  ["the pad drops out", () => controller().onDisconnect(first)],
  ["pads are switched off", () => (controller().setGamepadSupport(false), controller().setGamepadSupport(true))],
  ["another pad is taken up", () => controller().gamepadButtonDown(second, { index: 16 })],
])("a held pad button is released when %s", async (_, happen) => {
  controller().gamepadButtonDown(first, SELECT);
  happen();
  await screen.wait(600);
  expect(heard).toEqual(["+STATS", "-STATS"]);
});

test("the menu opens over a message only once that waits, and never during a fade", async () => {
  const { ui, game } = screen;
  game.scene.enableTutorials = false;
  const modeAfterEscape = (): UiMode => (strike(KEY.ESC), ui.getMode());
  ui.showText("Hello", { callback: () => {}, prompt: true });
  expect(modeAfterEscape()).toBe(UiMode.MESSAGE);
  await screen.wait(500);
  void ui.fadeOut(100);
  expect(modeAfterEscape()).toBe(UiMode.MESSAGE);
  void ui.fadeIn(100);
  expect(modeAfterEscape()).toBe(UiMode.MENU);
  strike(KEY.ESC);
  await screen.wait(1);
  void ui.fadeOut(100);
  controller().keyboardKeyDown({ keyCode: KEY.ESC });
  void ui.fadeIn(100);
  expect(ui.getMode(), "too early").toBe(UiMode.MESSAGE);
  await screen.wait(600);
  controller().keyboardKeyUp({ keyCode: KEY.ESC });
  expect(ui.getMode(), "held too long").toBe(UiMode.MENU);
  strike(KEY.ESC);
  await screen.wait(1);
  expect([ui.getMode(), screen.press(Button.ACTION)]).toEqual([UiMode.MESSAGE, true]);
});

test("escape leads back where it says so", async () => {
  await loadEryou();
  for (const open of [
    () => screen.open(UiMode.SUPER_BACKPACK),
    () => screen.open(UiMode.TALENT_CODEX),
    () => screen.open(UiMode.ERYOU_SKIN, { rootId: SpeciesId.AMOREL }),
  ]) {
    const leave = vi.spyOn(await open(), "processInput").mockReturnValue(true);
    await screen.wait(500);
    strike(KEY.ESC);
    expect(leave).toHaveBeenCalledExactlyOnceWith(Button.CANCEL);
    leave.mockRestore();
  }
});

test("a tap on the field leaves a screen without a way out of its own, but none on something else or right behind another", async () => {
  const { scene } = screen.game;
  const backpack = await screen.open(UiMode.SUPER_BACKPACK);
  const leave = vi.spyOn(backpack, "processInput").mockReturnValue(true);
  for (const [y, under, pause] of [
    [500, [scene.ui], 500],
    [500, [], 0],
    // Where the last one was for something, a tap too many.
    [510, [], 500],
    [900, [], 500],
    [500, [], 500],
  ] as const) {
    expect(leave).not.toHaveBeenCalled();
    await screen.wait(pause);
    scene.input.emit("pointerdown", { x: 0, y }, under);
  }
  expect(leave).toHaveBeenCalledExactlyOnceWith(Button.CANCEL);
});

test("a double tap stays one while another finger rests on the picture, and trembles", () => {
  const { input, time } = screen.game.scene;
  const [resting, tapping] = [input.pointer1, input.addPointer()[0]!];
  Object.assign(resting, { downX: 0, downTime: time.now - 5000, wasTouch: true });
  Object.assign(tapping, { downX: 900, downTime: time.now, wasTouch: true });
  const happen = (event: string, pointer: Phaser.Input.Pointer): void => {
    input.manager.activePointer = pointer;
    input.emit(event, pointer, []);
  };
  happen("pointerdown", tapping);
  happen("pointermove", resting);
  const { gate } = screen.ui;
  gate.turnPage();
  happen("pointerdown", tapping);
  expect(gate.isEcho).toBe(true);
});

const happenAt = (timeStamp: number, event = "keydown"): void =>
  listen.mock.calls.forEach(([type, hear]) => type === event && (hear as (event: object) => void)({ timeStamp }));

test.each(["keydown", "touchstart", "mousedown"])(
  "a %s that a slow frame has kept waiting counts from when it was made",
  async (event) => {
    const yes = vi.fn<() => void>();
    await screen.open(UiMode.CONFIRM, { yes, no: () => {}, isYesFinal: true });
    const { time } = screen.game.scene;
    const shownAt = time.now;
    for (const [clock, madeAt] of [
      // What came with a frame that still stands has never been seen.
      [0, 650],
      [1200, 1140],
      [1600, 1510],
    ] as const) {
      expect(yes).not.toHaveBeenCalled();
      time.now = shownAt + clock;
      happenAt(shownAt + madeAt, event);
      screen.press(Button.ACTION);
    }
    expect(yes).toHaveBeenCalledOnce();
  },
);

test.each([
  [4, 5],
  [5, 8],
  [50, 50],
  [7, 1],
])("faster than %i is %i", (from, to) => {
  screen.game.scene.gameSpeed = from;
  strike(KEY.PAGE_UP);
  expect(screen.game.scene.gameSpeed).toBe(to);
});
