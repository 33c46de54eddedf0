import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { HitResult } from "../../../src/core/enums/move";
import { SpeciesId } from "../../../src/core/enums/species-id";
import type { AnySound } from "../../../src/battle/scene/sounds";
import { CandyBar } from "../../../src/ui/battle/hud/candy-bar";
import { DamageNumberHandler } from "../../../src/ui/battle/hud/damage-number-handler";
import { type Fight, fight, mine } from "../../headless/fight";

let battle: Fight;

beforeEach(async () => {
  battle = await fight({ mine: [["SHELLIP", 5]], foes: [["WIMBLE", 5]] });
  battle.scene.fieldUI.removeAll(true);
});
afterEach(() => {
  Object.assign(battle.scene.sys, { renderer: null });
  battle.scene.damageNumbersMode = 0;
  vi.restoreAllMocks();
});

test("candies gained together are told one after the other, each with its own total", async () => {
  const { scene } = battle;
  const starter = { candyCount: 9 };
  scene.gameData.starterData[SpeciesId.SHELLIP] = starter as (typeof scene.gameData.starterData)[number];
  vi.spyOn(scene, "playSound").mockReturnValue({} as AnySound as never);
  const bar = new CandyBar();
  bar.setup();
  const told = vi.spyOn(bar.countText, "setText");

  let isOver = false;
  void bar.showStarterSpeciesCandy(SpeciesId.SHELLIP, 3);
  starter.candyCount += 3;
  void bar.showStarterSpeciesCandy(SpeciesId.SHELLIP, 2).then(() => (isOver = true));
  starter.candyCount += 2;
  await scene.clock.until(() => isOver);
  expect(told.mock.calls.flat()).toEqual(["12 (+3)", "14 (+2)"]);

  await scene.clock.until(() => !bar.visible);
  bar.destroy();
});

test("numbers of one creature stand above each other until they fade", async () => {
  const { scene } = battle;
  const critter = battle.critter(mine(0));
  const numbers = new DamageNumberHandler();
  scene.damageNumbersMode = 1;
  Object.assign(scene.sys, { renderer: {} });
  numbers.add(critter, 12);
  numbers.add(critter, 7, HitResult.HEAL);
  const [first, second] = numbers.damageNumbers.get(critter.getBattlerIndex())!;
  expect([first!.text, second!.text, first!.y - second!.y]).toEqual(["12", "7", 10]);
  await scene.clock.until(() => numbers.damageNumbers.get(critter.getBattlerIndex())!.length === 0);
  expect(scene.fieldUI.length).toBe(0);
});
