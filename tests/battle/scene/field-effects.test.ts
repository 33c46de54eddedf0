import { expect, test } from "vitest";
import { WeatherType } from "../../../src/core/enums/world";
import { CritterMove } from "../../../src/field/critter-move";
import { MoveId } from "../../../src/core/enums/move-id";
import { fight, foe, mine, use, wait } from "../../headless/fight";

test("an item lengthens a called weather, and gives no end to one that has none", async () => {
  const { scene } = await fight({ mine: [["SHELLIP", 20, { items: ["MYSTICAL_ROCK"] }]], foes: [["SHELLIP", 20]] });
  const { arena } = scene;
  arena.trySetWeather(WeatherType.RAIN, true);
  expect(arena.weather!.turnsLeft).toBe(7);
  arena.trySetWeather(WeatherType.HEAVY_RAIN, true);
  expect(arena.weather!.turnsLeft).toBe(0);
});

test("a delayed attack strikes although its user no longer knows it", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["SHELLIP", 50]] });
  await battle.turn(use("FUTURE_SIGHT"));
  battle.critter(mine(0)).moveset = [new CritterMove(MoveId.TACKLE)];
  await battle.turn(wait());
  expect(battle.damageTaken(foe(0))).toBe(0);
  await battle.turn(wait());
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
});
