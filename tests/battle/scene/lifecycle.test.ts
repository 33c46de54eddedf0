import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { fixedInt } from "../../../src/core/fixed-int";
import { phases } from "../../../src/core/phase";
import { variantColorCache, variantData } from "../../../src/core/rules/variants";
import type { Modifier } from "../../../src/items/modifier";
import { getModifierType, modifierTypes } from "../../../src/items/modifier-types";
import { HeadlessGame } from "../../headless/game";

let game: HeadlessGame;
beforeAll(async () => {
  game = await HeadlessGame.start();
});
afterAll(() => game.stop());

test("a new display leaves nothing of the old one, however often it is asked for", async () => {
  const { scene, clock } = game;
  const old = { ui: scene.ui, text: scene.moneyText, objects: scene.children.length };
  const launch = vi.spyOn(scene, "launchBattle");
  const late = vi.fn<() => void>();
  scene.time.delayedCall(5000, late);
  scene.tweens.add({ targets: old.text, alpha: 0, duration: 5000, onComplete: late });
  scene.unshiftPhase(phases.create("TurnInitPhase"));
  void scene.showShopOverlay(0);

  scene.reset({ rebuildDisplay: true });
  scene.reset({ rebuildDisplay: true });
  await game.until(() => scene.ui !== old.ui);
  const end = clock.now + 10_000;
  await game.until(() => clock.now > end);

  expect(launch).toHaveBeenCalledOnce();
  expect(late).not.toHaveBeenCalled();
  expect([old.ui.scene, old.text.scene]).toEqual([undefined, undefined]);
  expect(scene.children).toHaveLength(old.objects);
  // Or the next choice of its opacity would darken a battle.
  expect(scene.shopOverlayShown).toBe(false);
  expect(scene.phaseQueue.map((phase) => phase.phaseName)).toEqual(["LoginPhase", "TitlePhase"]);
});

test("a short zoom that comes during a long one has the last word", async () => {
  const { scene, clock } = game;
  const ended = vi.fn<() => void>();
  void scene.setFieldScale(0.5).then(ended);
  [1, 500].forEach((delta) => clock.step(delta));
  void scene.setFieldScale(0.6).then(ended);
  const end = clock.now + 1000;
  await game.until(() => clock.now > end);
  expect(ended).toHaveBeenCalledTimes(2);
  expect(scene.field.scale).toBeCloseTo(3.6);
});

test("nothing piles up from wave to wave", () => {
  const { scene, clock } = game;
  const { time, input } = scene as unknown as Record<"time" | "input", { _active: unknown[]; _list: unknown[] }>;
  const count = (): number[] => [time._active.length, input._list.length, scene.children.length];
  scene.addModifier(getModifierType(modifierTypes.EXP_SHARE).newModifier() as Modifier);
  const counts = [1, 2, 3].map(() => {
    scene.newBattle();
    scene.initSession();
    scene.updateModifiers();
    scene.updateModifiers();
    [1, 1].forEach((delta) => clock.step(delta));
    return count();
  });
  expect(counts[2]).toEqual(counts[1]);
});

test("a phase of the old display, parked or waiting for an answer, ends none of the new one", async () => {
  const { scene } = game;
  const { ui } = scene;
  const [parked, waiting] = [phases.create("Phase"), phases.create("Phase")];
  scene.currentPhase = parked;
  scene.overridePhase(waiting);
  scene.reset({ rebuildDisplay: true });
  await game.until(() => scene.ui !== ui);
  const shift = vi.spyOn(scene, "shiftPhase");
  [waiting, parked].forEach((phase) => phase.end());
  expect(shift).not.toHaveBeenCalled();
  expect([scene.currentPhase, scene.standbyPhase]).toEqual([null, null]);
});

test("a run that is given up leaves the next one neither phases nor its trainer", () => {
  const { scene } = game;
  const { trainer } = scene.newBattle(5);
  scene.pushConditionalPhase(phases.create("Phase"), () => true);
  scene.pushPhase(phases.create("Phase"), true);
  Object.assign(scene, { money: 500, snareballCounts: {} });
  scene.reset();
  expect(scene).toMatchObject({ conditionalQueue: [], nextCommandPhaseQueue: [], currentBattle: null, money: 0 });
  expect(scene.snareballCounts).toEqual({ 0: 5, 1: 0, 2: 0, 3: 0, 4: 0 });
  expect(scene.field.exists(trainer!)).toBe(false);
});

test("an empty field keeps its zoom", async () => {
  const { scene } = game;
  scene.field.setScale(4.5);
  await scene.updateFieldScale();
  expect([scene.field.scale, scene.tweens.getTweensOf(scene.field)]).toEqual([4.5, []]);
});

test.each([
  [1, 0.5, 0.5],
  [3, 1000, 334],
  [4, 750, 188],
  [5, 1, 1],
  [4, fixedInt(1000), 1000],
])("at speed %i, %j ms of a timer or a tween last %d", (speed, time, expected) => {
  const { scene } = game;
  const before = scene.gameSpeed;
  scene.gameSpeed = speed;
  const [tween, link] = [1, 2].map(() => ({ targets: { x: 0 }, x: 1, duration: time as number, hold: time as number }));
  const timer = scene.time.delayedCall(time as number, () => {});
  scene.tweens.add(tween!);
  scene.tweens.chain({ tweens: [link!] });
  scene.gameSpeed = before;
  expect([timer.delay, tween!.duration, tween!.hold, link!.duration]).toEqual([expected, expected, expected, expected]);
});

test.each([
  ["is missing", () => Promise.resolve(new Response("", { status: 404 }))],
  ["is no table", () => Promise.resolve(new Response("<html>"))],
  ["never comes", () => Promise.reject(new Error("offline"))],
])("a list of variants or a colour map that %s holds nothing up", async (_, answer) => {
  const { scene } = game;
  const spies = [
    vi.spyOn(scene, "cachedFetch").mockImplementation(answer),
    vi.spyOn(console, "warn").mockReturnValue(),
  ];
  Object.assign(variantData, { 1: [1, 1, 1] });
  await scene.loadCritterVariantAssets("unmapped", "1", 2);
  await scene.initVariantData();
  spies.forEach((spy) => spy.mockRestore());
  expect([variantColorCache.unmapped, variantData]).toEqual([{}, {}]);
  delete variantColorCache.unmapped;
});
