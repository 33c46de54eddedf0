import { expect, test } from "vitest";
import { WeatherType } from "../../../src/core/enums/world";
import { CritterMove } from "../../../src/field/critter-move";
import { MoveId } from "../../../src/core/enums/move-id";
import { fight, type Fighter, foe, mine, type Order, switchTo, use, wait } from "../../headless/fight";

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

test.each([
  ["the player's", 0],
  ["an enemy's", 1],
])("%s delayed attack strikes from the bench, and nobody else pays for it", async (_, side) => {
  const pair: Fighter[] = [
    ["SHELLIP", 50, { items: ["LIFE_ORB"] }],
    ["HEDLIN", 50],
  ];
  const battle = await fight({ mine: pair, foes: pair, double: false });
  const [own, other] = side === 0 ? [mine, foe] : [foe, mine];
  const play = (order: Order): Promise<void> => battle.turn(...(side === 0 ? [order] : [wait(), order]));
  await play(use("FUTURE_SIGHT"));
  await play(switchTo(own(1)));
  await play(wait());
  expect(battle.damageTaken(other(0))).toBeGreaterThan(0);
  expect([battle.damageTaken(own(0)), battle.critter(own(1)).getBattlerIndex()]).toEqual([0, -1]);
});

test("a wish heals whoever stands in its place a turn later", async () => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50],
      ["HEDLIN", 90, { hp: 1 }],
    ],
    foes: [["SHELLIP", 50]],
    double: false,
  });
  const half = Math.floor(battle.critter(mine(0)).getMaxHp() / 2);
  await battle.turn(use("WISH"));
  await battle.turn(switchTo(mine(1)));
  expect(battle.hp(mine(0))).toBe(1 + half);
});

test("and it heals nobody who has fled, nor does a foreseen attack fail against them", async () => {
  const battle = await fight({
    mine: [["SHELLIP", 50]],
    foes: [
      ["HEDLIN", 50, { hp: 1 }],
      ["SHELLIP", 50],
    ],
  });
  const seer = battle.critter(foe(0));
  await battle.turn(use("FUTURE_SIGHT", foe(0)), use("WISH"));
  await battle.turn(wait(), use("TELEPORT"));
  expect([seer.hp, battle.texts.at(-1)]).toEqual([1, "Wild Hedlin fled!"]);
  await battle.turn();
  expect(battle.texts).toEqual([]);
});
