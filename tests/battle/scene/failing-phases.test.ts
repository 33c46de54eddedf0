import { afterAll, afterEach, beforeAll, expect, test, vi } from "vitest";
import { BattleScene } from "../../../src/battle/battle-scene";
import { emptyAllQueues } from "../../../src/battle/scene/phase-queue";
import { UiMode } from "../../../src/core/enums/ui-mode";
import { type Phase, phases } from "../../../src/core/phase";
import { HeadlessGame } from "../../headless/game";

let game: HeadlessGame;
const page = new EventTarget();
const failure = new Error("a fault");

/** As a page does with what nobody has caught. */
function report(event: string, error: unknown): void {
  console.error(error);
  page.dispatchEvent(new Event(event));
}

beforeAll(async () => {
  vi.stubGlobal("addEventListener", page.addEventListener.bind(page));
  vi.stubGlobal("reportError", (error: unknown) => report("error", error));
  game = await HeadlessGame.start();
  game.scene.shiftPhase = BattleScene.prototype.shiftPhase;
});
afterEach(() => vi.restoreAllMocks());
afterAll(async () => {
  await game.stop();
  vi.unstubAllGlobals();
});

function fail(): never {
  throw failure;
}

/** Starts a phase with two waiting behind it, lets time pass, and answers the place of the one that runs then. */
async function play(start: (scene: BattleScene, phase: Phase) => unknown, ms = 10_000): Promise<number> {
  const { scene, clock } = game;
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  const queue = [1, 2, 3].map(() => phases.create("Phase"));
  queue[0]!.start = () => void start(scene, queue[0]!);
  emptyAllQueues(scene);
  await scene.ui.setMode(UiMode.MESSAGE);
  scene.phaseQueue = [...queue];
  scene.shiftPhase();
  const end = clock.now + ms;
  await game.until(() => clock.now > end);
  expect(logged.mock.calls.flat()).toContain(failure);
  return queue.indexOf(scene.currentPhase!);
}

test.each<[string, (scene: BattleScene, phase: Phase) => unknown]>([
  ["at its start", fail],
  ["in a timer", ({ time }) => time.delayedCall(500, fail)],
  ["in a tween", ({ tweens }) => tweens.add({ targets: { x: 0 }, x: 1, onComplete: fail })],
  ["in a chain", ({ tweens }) => tweens.chain({ targets: { x: 0 }, tweens: [{ x: 1 }], onComplete: fail })],
  ["when its text has been shown", ({ ui }) => ui.showText("Hello", { callback: fail })],
  ["in a promise", () => Promise.reject(failure).catch((error: unknown) => report("unhandledrejection", error))],
  [
    "at its start, and ends later all the same",
    ({ time }, phase) => [time.delayedCall(500, () => phase.end()), fail()],
  ],
  [
    "in a timer, and ends much later",
    ({ time }, phase) => [time.delayedCall(1, fail), time.delayedCall(8000, () => phase.end())],
  ],
])("a phase that fails %s is logged, and the next one starts", async (_when, start) => {
  expect(await play(start)).toBe(1);
});

test.each<[string, (scene: BattleScene) => unknown]>([
  ["for the player to read on", ({ ui }) => ui.showText("Hello", { callback: () => {}, prompt: true })],
  ["for an answer", ({ ui }) => ui.setMode(UiMode.CONFIRM, { yes: fail, no: fail })],
  ["for its pictures", ({ tweens }) => tweens.add({ targets: { x: 0 }, x: 1, duration: 1_000_000 })],
])("a failure elsewhere ends no phase that waits %s", async (_what, wait) => {
  expect(await play((scene) => [wait(scene), scene.time.delayedCall(1, fail)])).toBe(0);
});
