import { expect, test } from "vitest";
import type { AbilityId } from "../../../src/core/enums/ability-id";
import { type Fight, fight, mine, run, use } from "../../headless/fight";

/** A battle with somebody who holds an item, up to the next one. */
async function leave(ability: keyof typeof AbilityId, order = use("TACKLE")): Promise<Fight> {
  const battle = await fight({
    wave: 3,
    mine: [["SHELLIP", 50, { ability, passive: "RUN_AWAY" }]],
    foes: [["SHELLIP", 5, { hp: 1, items: ["LEFTOVERS"] }]],
  });
  await battle.turn(order);
  expect(battle.left).toEqual(["NewBattlePhase"]);
  return battle;
}

test("after a won battle an item of the beaten is picked up", async () => {
  const heldItems = (battle: Fight): string[] =>
    battle
      .critter(mine(0))
      .getHeldItems()
      .map(({ type }) => type.id);
  expect(heldItems(await leave("PICKUP"))).toEqual(["LEFTOVERS"]);
  expect(heldItems(await leave("PICKUP", run()))).toEqual([]);
});

test("after a won battle a coin nose finds money", async () => {
  const battle = await leave("NONE");
  const { money } = battle.scene;
  expect((await leave("COIN_NOSE")).scene.money).toBeGreaterThan(money);
});
