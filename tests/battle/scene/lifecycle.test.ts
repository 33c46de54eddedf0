import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { phases } from "../../../src/battle/phase";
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

  scene.reset(true);
  scene.reset(true);
  await game.until(() => scene.ui !== old.ui);
  const end = clock.now + 10_000;
  await game.until(() => clock.now > end);

  expect(launch).toHaveBeenCalledOnce();
  expect(late).not.toHaveBeenCalled();
  expect([old.ui.scene, old.text.scene]).toEqual([undefined, undefined]);
  expect(scene.children).toHaveLength(old.objects);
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
