import { expect, test, vi } from "vitest";
import { ArenaTagType } from "../../../src/core/enums/arena-tag-type";
import { BattlerTagType } from "../../../src/core/enums/battler-tag-type";
import { Stat, StatusEffect } from "../../../src/core/enums/creature";
import { MoveResult } from "../../../src/core/enums/move";
import { MoveId } from "../../../src/core/enums/move-id";
import { arenaTags } from "../../../src/moves/tags/arena-tag";
import { type Fight, fight, type Fighter, foe, mine, type Traits, use, wait } from "../../headless/fight";

const duel = (traits: Traits = {}, foeTraits: Traits = {}): Promise<Fight> =>
  fight({ mine: [["SHELLIP", 50, traits]], foes: [["SHELLIP", 50, foeTraits]] });

/** What a use cost, and how it stands in the user's history. */
function account(battle: Fight): { pp: number; history: [move: MoveId, result: MoveResult | undefined][] } {
  const critter = battle.critter(mine(0));
  const pp = critter.getMoveset().reduce((sum, slot) => sum + slot!.ppUsed, 0);
  return { pp, history: critter.getMoveHistory().map(({ move, result }) => [move, result]) };
}

test("a move costs PP and is remembered, whatever becomes of it, unless its user never got to it", async () => {
  const paralysed = await duel({ status: "PARALYSIS" });
  vi.spyOn(paralysed.critter(mine(0)), "randSeedInt").mockReturnValue(0);
  await paralysed.turn(use("TACKLE"));
  expect(account(paralysed)).toEqual({ pp: 0, history: [[MoveId.NONE, MoveResult.FAIL]] });
  expect(paralysed.phases).toContain("MoveEndPhase");

  const pointless = await duel({ hp: 10 });
  await pointless.turn(use("DREAM_EATER"));
  expect(account(pointless)).toEqual({ pp: 1, history: [[MoveId.DREAM_EATER, MoveResult.FAIL]] });

  const late = await duel();
  late.scene.arena.addTag(ArenaTagType.FUTURE_SIGHT, 3, { sourceMove: MoveId.FUTURE_SIGHT, sourceId: 1 });
  const aimed = late.scene.arena.getTag(ArenaTagType.FUTURE_SIGHT);
  if (arenaTags.is(aimed, "DelayedAttackTag")) {
    aimed.targetIndex = 4;
  }
  await late.turn(use("FUTURE_SIGHT"));
  expect(account(late)).toEqual({ pp: 0, history: [] });

  const heavy: Fighter = ["SHELLIP", 50, { ability: "HEAVY_GAZE" }];
  const watched = await fight({
    mine: [
      ["SHELLIP", 50],
      ["SHELLIP", 50],
    ],
    foes: [heavy, heavy],
  });
  await watched.turn(use("ICY_WIND"));
  expect(account(watched).pp).toBe(3);
});

test.each<[string, Traits["status"], turnsAsleep: number, roll: number, acts: boolean, keeps: boolean]>([
  ["paralysis holds one time in four", "PARALYSIS", 0, 0, false, true],
  ["paralysis lets go otherwise", "PARALYSIS", 0, 1, true, true],
  ["a sleeper sleeps on", "SLEEP", 2, 0, false, true],
  ["a sleeper whose time has come wakes and acts", "SLEEP", 1, 0, true, false],
  ["ice melts one time in five", "FREEZE", 0, 0, true, false],
  ["ice holds otherwise", "FREEZE", 0, 1, false, true],
  ["poison doesn't hold anybody", "POISON", 0, 0, true, true],
])("%s", async (_rule, status, sleepTurns, roll, acts, keeps) => {
  const battle = await duel({ status });
  const critter = battle.critter(mine(0));
  critter.status!.sleepTurnsRemaining = sleepTurns;
  vi.spyOn(critter, "randSeedInt").mockReturnValue(roll);
  await battle.turn(use("TACKLE"));
  expect([battle.damageTaken(foe(0)) > 0, critter.status?.effect === StatusEffect[status!]]).toEqual([acts, keeps]);
});

test("a called move asks for no condition of its user and doesn't close its turn", async () => {
  const battle = await duel({ status: "SLEEP" });
  await battle.turn(use("SLEEP_TALK"));
  const inner = battle.phases.filter((name) => ["MovePhase", "MoveEndPhase"].includes(name));
  expect(inner).toEqual(["MovePhase", "MovePhase", "MoveEndPhase"]);
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
});

const pair = (first: Traits = {}, second: Traits = {}): Fighter[] => [
  ["SHELLIP", 50, first],
  ["SHELLIP", 50, second],
];

test.each<[string, mineFirst: Traits, foes: Fighter[], helpers: string[], hit: number]>([
  ["goes where it is aimed", {}, pair(), [], 0],
  ["is drawn by an ability", {}, pair({}, { ability: "ANTENNA", types: ["NORMAL"] }), [], 1],
  ["is drawn more by whoever stands in the middle", {}, pair({ ability: "ANTENNA" }), ["", "FOLLOW_ME"], 1],
  ["keeps a straight line", { ability: "STRAIGHT_LINE" }, pair(), ["", "FOLLOW_ME"], 0],
])("a move %s", async (_rule, traits, foes, helpers, drawn) => {
  const battle = await fight({ mine: pair(traits), foes });
  const [, helper] = helpers;
  await battle.turn(use("THUNDERBOLT", foe(0)), wait(), wait(), helper ? use("FOLLOW_ME") : wait());
  const [entry] = battle.critter(mine(0)).getLastXMoves();
  expect(entry?.targets).toEqual([4 + drawn]);
});

test("help for a partner is not drawn to the other side", async () => {
  const battle = await fight({ mine: pair(), foes: pair() });
  await battle.turn(use("AROMATIC_MIST"), wait(), use("FOLLOW_ME"));
  expect([mine(1), foe(0)].map((place) => battle.critter(place).getStatStage(Stat.SPDEF))).toEqual([1, 0]);
});

test("a counter strikes its attacker, or the next one when that has fallen", async () => {
  const battle = await fight({ mine: pair({}, { stats: { SPD: 50 } }), foes: pair({ hp: 1, stats: { SPD: 99 } }) });
  await battle.turn(use("COUNTER"), use("TACKLE", foe(0)), use("TACKLE", mine(0)));
  expect([battle.hp(foe(0)), battle.damageTaken(foe(1))]).toEqual([0, 2 * battle.damageTaken(mine(0))]);

  const alone = await duel({ stats: { SPD: 1 } });
  await alone.turn(use("COUNTER"));
  expect(account(alone).history).toEqual([[MoveId.NONE, MoveResult.FAIL]]);
});

test("a move of two turns keeps all its targets, and asks nobody in between", async () => {
  const battle = await fight({ mine: pair(), foes: pair() });
  await battle.turn(use("RAZOR_WIND"));
  expect([battle.damageTaken(foe(0)), battle.damageTaken(foe(1))]).toEqual([0, 0]);
  await battle.turn();
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  expect(battle.damageTaken(foe(1))).toBeGreaterThan(0);
  expect(account(battle).pp).toBe(1);
});

test("a charge that was broken is lost", async () => {
  const battle = await duel({ moves: ["SOLAR_BEAM", "FLY"] });
  const critter = battle.critter(mine(0));
  await battle.turn(use("SOLAR_BEAM"));
  critter.addTag(BattlerTagType.FLINCHED);
  await battle.turn();
  expect(critter.getTag(BattlerTagType.CHARGING)).toBeUndefined();
  await battle.turn(use("SOLAR_BEAM"));
  expect(battle.damageTaken(foe(0))).toBe(0);
});

test("the last PP closes the turn like any other", async () => {
  const battle = await duel({ moves: ["TACKLE"] });
  const slot = battle.critter(mine(0)).moveset[0]!;
  slot.ppUsed = slot.getMovePp() - 1;
  await battle.turn(use("TACKLE"));
  expect(battle.phases).toContain("MoveEndPhase");
  await battle.turn(use("TACKLE"));
  expect(account(battle).history.at(-1)![0]).toBe(MoveId.STRUGGLE);
});

test.each<[string, Traits, (keyof typeof BattlerTagType)[], told: RegExp]>([
  ["sleep before a flinch", { status: "SLEEP" }, ["FLINCHED"], /asleep/],
  ["a flinch before confusion, whichever came first", {}, ["CONFUSED", "FLINCHED"], /flinch/],
  ["of two tags of one moment the older", {}, ["FLINCHED", "RECHARGING"], /flinch/],
])("what keeps a creature from its move has its order: %s", async (_order, traits, tags, told) => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50, traits]] });
  tags.forEach((tag) => battle.critter(foe(0)).addTag(BattlerTagType[tag], 5));
  battle.scene.phaseQueuePrepend = [];
  await battle.turn(wait(), use("TACKLE"));
  expect(battle.texts[0]).toMatch(told);
  expect(battle.damageTaken(mine(0))).toBe(0);
});

test.each([
  ["GROWL", undefined],
  ["MIMIC", "SLEEP"],
] as const)("Mimic becomes %s after the target's Growl, with the status %s", async (known, status) => {
  const battle = await fight({
    mine: [["SHELLIP", 50, { moves: ["MIMIC"] }]],
    foes: [["WIMBLE", 50, { status }]],
  });
  await battle.turn(wait(), use("GROWL"));
  await battle.turn(use("MIMIC"));
  expect(battle.critter(mine(0)).getMoveset()).toMatchObject([{ moveId: MoveId[known] }]);
});

test.each([
  ["attacks in vain", "TACKLE", 1],
  ["strikes its partner", "SURF", 1],
  ["is kept from healing", "RECOVER", 2],
] as const)("once the last enemy has fallen, nobody %s", async (_what, move, uses) => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50, { stats: { SPD: 100 } }],
      ["EBBIN", 50, { hp: 10 }],
    ],
    foes: [["WIMBLE", 50, { hp: 1, types: ["NORMAL"] }]],
  });
  await battle.turn(use("TACKLE", foe(0)), use(move));
  expect(battle.texts.filter((text) => text.includes("used"))).toHaveLength(uses);
  expect(battle.texts.join()).not.toContain("failed");
  expect(battle.damageTaken(mine(0))).toBe(0);
});
