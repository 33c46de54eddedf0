import { expect, test, vi } from "vitest";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { SnareballType } from "../../src/core/enums/item";
import { GameModes } from "../../src/core/enums/run";
import { WeatherType } from "../../src/core/enums/world";
import { phases } from "../../src/core/phase";
import { getCritterNameWithAffix } from "../../src/core/text/critter-names";
import { t } from "../../src/core/text/i18n";
import { type Fight, fight, type Fighter, foe, mine, run, throwBall, type Traits, use } from "../headless/fight";

const STURDY: Fighter = ["SHELLIP", 50, { stats: { HP: 9999 }, hp: 9999 }];

/** Two of mine against two wild ones, the first of which has fled. */
async function afterFlight(seed: string, fugitive: Traits = {}, mode?: GameModes): Promise<Fight> {
  const battle = await fight({ mine: [STURDY, STURDY], foes: [["SHELLIP", 50, fugitive], STURDY], seed, mode });
  await battle.turn(use("ROAR", foe(0)));
  expect(battle.critter(foe(0)).isOnField()).toBe(false);
  return battle;
}

test.each(["OUTRAGE", "STRUGGLE"] as const)("%s finds whoever has not fled", async (move) => {
  for (const seed of ["a", "b", "c", "d", "e", "f"]) {
    const battle = await afterFlight(seed);
    await battle.turn(use(move));
    expect(battle.damageTaken(foe(1))).toBeGreaterThan(0);
  }
});

test.each([
  ["draws no", "ANTENNA", "THUNDERBOLT"],
  ["forbids no", "SOGGY_FUSE", "EXPLOSION"],
] as const)("a wild creature that has fled %s move by its %s", async (_effect, ability, move) => {
  const battle = await afterFlight("a", { ability });
  await battle.turn(use(move, foe(1)));
  expect(battle.damageTaken(foe(1))).toBeGreaterThan(0);
});

test("the second half of a move goes at whoever has not fled since the first", async () => {
  const battle = await fight({ mine: [STURDY, STURDY], foes: [STURDY, STURDY] });
  await battle.turn(use("DIG", foe(0)), use("ROAR", foe(0)));
  await battle.turn();
  expect(battle.damageTaken(foe(1))).toBeGreaterThan(0);
});

test("where the next comes in for one that was caught, nobody comes who has fled", async () => {
  const battle = await afterFlight("a", {}, GameModes.DAILY);
  battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  await battle.turn(throwBall("MASTER_BALL"));
  expect(battle.scene.getEnemyParty().filter((enemy) => enemy.isOnField())).toEqual([]);
});

test("nobody takes the place of one released when the other wild creature has fled", async () => {
  const battle = await fight({ mine: Array.from({ length: 6 }, () => STURDY), foes: [STURDY, STURDY] });
  await battle.turn(use("ROAR", foe(0)));
  battle.chosenMember = 0;
  battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  await battle.turn(throwBall("MASTER_BALL"));
  expect(battle.phases).toContain("AttemptCapturePhase");
  expect(battle.phases).not.toContain("SwitchSummonPhase");
});

test("a wave that ends with a flight is not won as well by whoever fell to the same strike", async () => {
  const fugitive: Fighter = ["SHELLIP", 50, { ability: "QUICK_EXIT", stats: { HP: 9999 }, hp: 5000 }];
  const battle = await fight({ mine: [STURDY], foes: [["SHELLIP", 50, { hp: 1 }], fugitive], wave: 12 });
  await battle.turn(use("SURF"));
  expect(battle.phases.filter((name) => name === "BattleEndPhase")).toHaveLength(1);
  const fled = t("moveTriggers:fled", { critterName: getCritterNameWithAffix(battle.critter(foe(1))) });
  expect(battle.texts.at(-1)).toBe(fled);
  expect(battle.battle.outcome).toBe("fled");
});

test.each([
  ["its own flight", run(), GameModes.CLASSIC],
  ["its own flight in a squad", run(), GameModes.QORVA],
  ["the last enemy's", use("ROAR"), GameModes.CLASSIC],
])("after %s nothing wears a creature down any more", async (_way, order, mode) => {
  const worn: Fighter = ["SHELLIP", 50, { hp: 1, status: "POISON", ability: "RUN_AWAY" }];
  const battle = await fight({ mine: [worn], foes: [["SHELLIP", 50, { stats: { SPD: 1 } }]], mode });
  battle.scene.arena.trySetWeather(WeatherType.SANDSTORM, false);
  battle.critter(mine(0)).addTag(BattlerTagType.CURSED);
  await battle.turn(order);
  expect([battle.left, battle.hp(mine(0))]).toEqual([["NewBattlePhase"], 1]);
});

test("the turn of a catch comes to its end, as that of a last fall does", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50, { hp: 50, items: ["LEFTOVERS"] }]], foes: [["SHELLIP", 50]] });
  battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  await battle.turn(throwBall("MASTER_BALL"));
  expect(battle.hp(mine(0))).toBeGreaterThan(50);
});

test("nobody runs from the last wave of a run: there is none to go on to", async () => {
  const battle = await fight({ mine: [STURDY], foes: [STURDY], mode: GameModes.ERYOU, wave: 3 });
  await expect(battle.turn(run())).rejects.toThrow(t("battle:noEscapeForce"));
});

test("nobody asks one who has fled what it would do", async () => {
  const battle = await afterFlight("a");
  const create = vi.spyOn(phases, "create");
  await battle.turn();
  expect(create).toHaveBeenCalledWith("EnemyCommandPhase", 1);
  expect(create).not.toHaveBeenCalledWith("EnemyCommandPhase", 0);
});
