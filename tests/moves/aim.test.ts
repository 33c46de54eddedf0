import { expect, test } from "vitest";
import { Stat } from "../../src/core/enums/creature";
import { type Fight, fight, foe, mine, use, wait } from "../headless/fight";

const meet = (): Promise<Fight> =>
  fight({
    mine: [
      ["SHELLIP", 50],
      ["SHELLIP", 50, { hp: 30 }],
    ],
    foes: [["WIMBLE", 50]],
  });

test("the move that a place lends strikes the opponent", async () => {
  const battle = await meet();
  await battle.turn(use("NATURE_POWER", foe(0)));
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  expect(battle.damageTaken(mine(0))).toBe(0);
});

test("pollen hurts an opponent and heals an ally by half its HP", async () => {
  const battle = await meet();
  await battle.turn(use("POLLEN_PUFF", foe(0)));
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  await battle.turn(use("POLLEN_PUFF", mine(1)));
  expect(battle.damageTaken(mine(1))).toBe(-Math.floor(battle.critter(mine(1)).getMaxHp() / 2));
});

test.each([
  [0, "keeps", 2, 0],
  [1, "loses", 0, 2],
] as const)("opponent %i %s what it has raised", async (index, _does, left, stolen) => {
  const battle = await fight({
    mine: [["SHELLIP", 50]],
    foes: [
      ["WIMBLE", 50, { types: ["NORMAL"] }],
      ["WIMBLE", 50, { types: ["GRASS"] }],
    ],
  });
  await battle.turn(wait(), use("SWORDS_DANCE"), use("SWORDS_DANCE"));
  await battle.turn(use("SPECTRAL_THIEF", foe(index)));
  const stages = [foe(index), mine(0)].map((place) => battle.critter(place).getStatStage(Stat.ATK));
  expect(stages).toEqual([left, stolen]);
});
