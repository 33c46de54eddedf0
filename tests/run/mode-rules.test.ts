import { expect, test } from "vitest";
import { BerryType } from "../../src/core/enums/item";
import { type Fighter, fight, foe, mine, use } from "../headless/fight";

// What holds in one mode can hold in any other: these fights are all on the classic road.

const WIMBLE: Fighter = ["WIMBLE", 50, { moves: ["SPLASH"] }];

test("squads meet, and the fifth of them can be reached", async () => {
  const battle = await fight({
    mine: [WIMBLE, WIMBLE, WIMBLE, ["SHELLIP", 50, { moves: ["TACKLE"] }]],
    foes: [WIMBLE, WIMBLE, WIMBLE, WIMBLE, WIMBLE],
    rules: { fightsInSquads: true },
  });
  await battle.turn(use("SPLASH"), use("SPLASH"), use("SPLASH"), use("TACKLE", foe(4)));
  expect(battle.damageTaken(foe(4))).toBeGreaterThan(0);
});

test.each([true, false])("a berry that has worked is kept: %s", async (sparesHeldItems) => {
  const battle = await fight({
    mine: [["SHELLIP", 50, { hp: 1, items: [["BERRY", BerryType.SITRUS]], moves: ["SPLASH"] }]],
    foes: [WIMBLE],
    rules: { sparesHeldItems },
  });
  await battle.turn(use("SPLASH"), use("SPLASH"));
  expect(battle.hp(mine(0))).toBeGreaterThan(1);
  expect(battle.critter(mine(0)).getHeldItems()).toHaveLength(sparesHeldItems ? 1 : 0);
});

test.each([
  [true, 0.5],
  [false, 0.75],
])("a sweep that is focused (%s) does %d to each", async (focusesSweeps, share) => {
  const hitOf = async (...foes: Fighter[]): Promise<number> => {
    const battle = await fight({ mine: [["SHELLIP", 50]], foes, rules: { focusesSweeps } });
    return battle.estimate(mine(0), "SURF", [foe(0)]);
  };
  expect((await hitOf(WIMBLE, WIMBLE)) / (await hitOf(WIMBLE))).toBeCloseTo(share, 1);
});
