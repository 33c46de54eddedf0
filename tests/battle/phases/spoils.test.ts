import { expect, test } from "vitest";
import type { AbilityId } from "../../../src/core/enums/ability-id";
import { phases } from "../../../src/core/phase";
import { type Fight, fight, foe, mine, use } from "../../headless/fight";

/** A fight against somebody who holds an item, up to what follows its end. */
async function beat(ability: keyof typeof AbilityId, isVictory = true): Promise<Fight> {
  const battle = await fight({
    wave: 3,
    mine: [["SHELLIP", 50, { ability }]],
    foes: [["SHELLIP", 5, { hp: 1, items: ["LEFTOVERS"] }]],
  });
  await battle.turn(use("TACKLE"));
  expect(battle.hp(foe(0))).toBe(0);
  const end = phases.create("BattleEndPhase", isVictory);
  end.end = (): void => {};
  end.start();
  return battle;
}

test("after a won battle an item of the beaten is picked up", async () => {
  const heldItems = (battle: Fight): string[] =>
    battle
      .critter(mine(0))
      .getHeldItems()
      .map(({ type }) => type.id);
  expect(heldItems(await beat("PICKUP"))).toEqual(["LEFTOVERS"]);
  expect(heldItems(await beat("PICKUP", false))).toEqual([]);
});

test("after a won battle a coin nose finds money", async () => {
  const battle = await beat("NONE");
  const { money } = battle.scene;
  expect((await beat("COIN_NOSE")).scene.money).toBeGreaterThan(money);
});
