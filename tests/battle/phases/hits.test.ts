import { expect, test, vi } from "vitest";
import { BattleType } from "../../../src/core/enums/battle";
import { Stat } from "../../../src/core/enums/creature";
import { MoveResult } from "../../../src/core/enums/move";
import { MoveId } from "../../../src/core/enums/move-id";
import { t } from "../../../src/core/text/i18n";
import { type Fight, fight, type Fighter, foe, mine, switchTo, type Traits, use, wait } from "../../headless/fight";

const duel = (traits: Traits = {}, foeTraits: Traits = {}): Promise<Fight> =>
  fight({ mine: [["SHELLIP", 50, traits]], foes: [["SHELLIP", 50, foeTraits]] });
const pair = (first: Traits = {}, second: Traits = {}): Fighter[] => [
  ["SHELLIP", 50, first],
  ["SHELLIP", 50, second],
];
const results = (battle: Fight): (MoveResult | undefined)[] =>
  battle
    .critter(mine(0))
    .getMoveHistory()
    .map(({ result }) => result);

test("strikes follow each other until the target falls, and only those that hit are counted", async () => {
  const battle = await duel({ ability: "FIVE_FOLD" });
  await battle.turn(use("SEED_VOLLEY"));
  expect(battle.phases.filter((name) => name === "MoveEffectPhase")).toHaveLength(5);
  expect(battle.texts).toContain(t("battle:attackHitsCount", { count: 5 }));
  expect(results(battle)).toEqual([MoveResult.SUCCESS]);

  const weak = await duel({ ability: "FIVE_FOLD" });
  const strike = weak.estimate(mine(0), "SEED_VOLLEY", [foe(0)]);
  weak.critter(foe(0)).hp = Math.ceil(strike * 1.1);
  await weak.turn(use("SEED_VOLLEY"));
  const fall = weak.texts.findIndex((text) => text.includes("fainted"));
  expect(weak.texts.indexOf(t("battle:attackHitsCount", { count: 2 }))).toBe(fall - 1);
});

test("a use that sweeps several is still one", async () => {
  const battle = await fight({ mine: pair(), foes: pair() });
  await battle.turn(use("ICY_WIND"));
  expect(results(battle)).toEqual([MoveResult.SUCCESS]);
});

test("a second use in the same turn counts its own strikes", async () => {
  const battle = await fight({ mine: pair({ stats: { SPD: 99 } }), foes: [["SHELLIP", 50, { stats: { HP: 9999 } }]] });
  await battle.turn(use("SEED_VOLLEY"), use("INSTRUCT", mine(0)));
  expect(results(battle)).toEqual([MoveResult.SUCCESS, MoveResult.SUCCESS]);
  const counts = battle.texts.filter((text) => /^Hit \d times/.test(text));
  expect(counts).toHaveLength(2);
});

test("a move that meets protection fails, and may hurt its user", async () => {
  const battle = await duel();
  await battle.turn(use("HIGH_JUMP_KICK"), use("PROTECT"));
  expect([battle.damageTaken(foe(0)), results(battle)]).toEqual([0, [MoveResult.FAIL]]);
  expect(battle.damageTaken(mine(0))).toBe(Math.floor(battle.critter(mine(0)).getMaxHp() / 2));
});

test("a guard of the whole side stops what sweeps it, and nothing else", async () => {
  const battle = await fight({ mine: pair(), foes: pair() });
  await battle.turn(use("ICY_WIND"), use("TACKLE", foe(0)), use("WIDE_GUARD"));
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  expect(battle.damageTaken(foe(1))).toBe(0);
});

test.each([
  ["an ability, which shows itself", "BOUNCE_BACK", false, ["MoveEndPhase", "ShowAbilityPhase", "MovePhase"]],
  ["a coat", "NONE", true, ["MoveEndPhase", "MovePhase"]],
] as const)("a status move comes back from %s, when its user is done", async (_from, ability, hasCoat, order) => {
  const battle = await duel({}, { ability });
  await battle.turn(use("TAIL_WHIP"), hasCoat ? use("MAGIC_COAT") : wait());
  const after = battle.phases.slice(battle.phases.lastIndexOf("MovePhase") - order.length + 1);
  expect(after.slice(0, order.length)).toEqual(order);
  expect([mine(0), foe(0)].map((place) => battle.critter(place).getStatStage(Stat.DEF))).toEqual([-1, 0]);
});

test("what is up in the air is missed, but not by everything", async () => {
  const battle = await duel({ stats: { SPD: 1 } }, { stats: { HP: 999 } });
  await battle.turn(use("TACKLE"), use("FLY"));
  expect([battle.damageTaken(foe(0)), results(battle)]).toEqual([0, [MoveResult.MISS]]);
  await battle.turn(use("TACKLE"));
  await battle.turn(use("SKY_PEBBLE"), use("FLY"));
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
});

test.each([
  ["whoever is up in the air", "FLY", "RAIN_DANCE"],
  ["a shield", "PROTECT", "REFLECT"],
] as const)("%s is in the way of no change to the field", async (_what, partnerMove, move) => {
  const battle = await fight({ mine: pair({ stats: { SPD: 1 } }), foes: [["SHELLIP", 50]] });
  await battle.turn(use(move), use(partnerMove));
  expect(battle.texts.filter((text) => /avoided|unharmed/.test(text))).toEqual([]);
  expect(results(battle).at(-1)).toBe(MoveResult.SUCCESS);
});

test("an attack foreseen strikes also when its user has left", async () => {
  const battle = await fight({ mine: pair(), foes: [["SHELLIP", 50]], double: false });
  await battle.turn(use("FUTURE_SIGHT"));
  await battle.turn(switchTo(mine(1)));
  expect(battle.damageTaken(foe(0))).toBe(0);
  await battle.turn();
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
});

test.each<[string, Traits, Traits, MoveId, stat: Stat, place: "mine" | "foe", stages: number]>([
  ["a miss", { items: ["BLUNDER_POLICY"] }, {}, MoveId.TACKLE, Stat.SPD, "mine", 2],
  ["a sound", { items: ["THROAT_SPRAY"] }, {}, MoveId.GROWL, Stat.SPATK, "mine", 1],
  ["a weakness", {}, { items: ["WEAKNESS_POLICY"], types: ["WATER"] }, MoveId.THUNDERBOLT, Stat.ATK, "foe", 2],
])("an item answers %s once a wave, and stays", async (answered, traits, foeTraits, move, stat, side, stages) => {
  const battle = await duel(traits, { ...foeTraits, stats: { HP: 9999 } });
  const holder = battle.critter(side === "mine" ? mine(0) : foe(0));
  vi.spyOn(battle.critter(mine(0)), "randSeedInt").mockReturnValue(answered === "a miss" ? 100 : 50);
  for (let i = 0; i < 2; i++) {
    await battle.turn(use(MoveId[move] as keyof typeof MoveId));
    expect(holder.getStatStage(stat)).toBe(stages);
  }
  expect(holder.getHeldItems()).toHaveLength(1);
});

test("a life orb costs HP, unless the attack failed or its side effect was given up", async () => {
  const holder = { items: ["LIFE_ORB"], stats: { HP: 100 } } satisfies Traits;
  const lossAfter = async (traits: Traits, move: "TACKLE" | "FLAMETHROWER", foeMove: "PROTECT" | "GROWL") => {
    const battle = await duel({ ...holder, ...traits }, { stats: { HP: 9999 } });
    await battle.turn(use(move), use(foeMove));
    return battle.damageTaken(mine(0));
  };
  expect(await lossAfter({}, "TACKLE", "GROWL")).toBe(10);
  expect(await lossAfter({}, "TACKLE", "PROTECT")).toBe(0);
  expect(await lossAfter({ ability: "SHEER_FORCE" }, "FLAMETHROWER", "GROWL")).toBe(0);
  expect(await lossAfter({ ability: "SHEER_FORCE" }, "TACKLE", "GROWL")).toBe(10);
});

test.each<[string, Traits, Traits, MoveId, number]>([
  ["whoever touches it", {}, {}, MoveId.TACKLE, 20],
  ["also whoever knocks it off", {}, {}, MoveId.KNOCK_OFF, 20],
  ["nobody from afar", {}, {}, MoveId.THUNDERBOLT, 0],
  ["nobody for a clumsy one", {}, { ability: "KLUTZ" }, MoveId.TACKLE, 0],
])("a rocky helmet hurts %s", async (_who, traits, foeTraits, move, loss) => {
  const battle = await duel({ ...traits, stats: { HP: 120 } }, { ...foeTraits, items: ["ROCKY_HELMET"] });
  await battle.turn(use(MoveId[move] as keyof typeof MoveId));
  expect(battle.damageTaken(mine(0))).toBe(loss);
});

test("a power herb spares one charge a wave", async () => {
  const battle = await duel({ items: ["POWER_HERB"], types: ["NORMAL"] }, { stats: { HP: 9999 } });
  await battle.turn(use("FLY"));
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  await battle.turn(use("FLY"));
  expect(battle.damageTaken(foe(0))).toBe(0);
});

test.each([
  ["a trainer's creature", BattleType.TRAINER, "NONE", true, 0],
  ["nobody who clings", BattleType.TRAINER, "SUCTION_CUPS", false, 0],
  ["nobody wild", BattleType.WILD, "NONE", false, 1],
] as const)("a red card sends off %s", async (_who, battleType, ability, isSentOff, cards) => {
  const battle = await fight({
    mine: [["SHELLIP", 50, { items: ["RED_CARD"] }]],
    foes: [
      ["SHELLIP", 50, { ability }],
      ["SHELLIP", 50],
    ],
    double: false,
  });
  battle.battle.battleType = battleType;
  const attacker = battle.critter(foe(0));
  await battle.turn(wait(), use("TACKLE"));
  expect(attacker.isOnField()).toBe(!isSentOff);
  expect(battle.critter(mine(0)).getHeldItems()).toHaveLength(cards);
});

test.each([
  ["a use that is over", 9999],
  ["strikes that were left over", 1],
])("an attack foreseen strikes once, and inherits nothing from %s", async (_before, hp) => {
  const battle = await fight({
    mine: pair({ ability: "FIVE_FOLD" }),
    foes: pair({ stats: { HP: 9999 } }, { stats: { HP: 9999 }, hp }),
  });
  await battle.turn(use("FUTURE_SIGHT", foe(0)));
  await battle.turn();
  await battle.turn(use("SEED_VOLLEY", foe(1)));
  const atTheEnd = battle.phases.slice(battle.phases.indexOf("TurnEndPhase"));
  expect(atTheEnd.filter((name) => name === "DamageAnimPhase")).toHaveLength(1);
  expect(battle.texts.filter((text) => /^Hit \d time/.test(text))).toHaveLength(1);
});

test("an attack on both sides spares its own", async () => {
  const battle = await fight({ mine: pair(), foes: pair() });
  await battle.turn(use("COLOSS_GRAVITAS"));
  const hurt = [mine(0), mine(1), foe(0), foe(1)].map((place) => battle.damageTaken(place) > 0);
  expect(hurt).toEqual([false, false, true, true]);
});

test("whoever throws a move back overrides abilities for no longer than that", async () => {
  const guarded: Traits = { ability: "UNSHAKEN", stats: { SPD: 99 } };
  const battle = await fight({ mine: pair(guarded), foes: pair({ ability: "BOUNCE_BACK", passive: "RULE_BREAKER" }) });
  await battle.turn(use("TAIL_WHIP"), wait(), wait(), use("TAIL_WHIP"));
  expect(battle.critter(mine(0)).getStatStage(Stat.DEF)).toBe(-1);
});

test.each<[string, Traits, Traits, "TACKLE" | "BODY_SLAM" | "STRUGGLE", RegExp[]]>([
  ["the damage, then the move's own effect", {}, {}, "BODY_SLAM", [/used/, /paraly/]],
  ["the recoil, then the target's ability", {}, { ability: "THORNY_HIDE" }, "STRUGGLE", [/recoil/, /Thorny/]],
  [
    "the target's ability, its item, the user's ability, its item",
    { ability: "TOXIC_PAWS", items: ["LIFE_ORB"] },
    { ability: "THORNY_HIDE", items: ["ROCKY_HELMET"] },
    "TACKLE",
    [/Thorny/, /Helmet/, /poisoned/, /Orb/],
  ],
])("what follows a hit has its order: %s", async (_order, traits, foeTraits, move, told) => {
  const battle = await duel(traits, { ...foeTraits, stats: { HP: 999 } });
  vi.spyOn(battle.critter(mine(0)), "randSeedInt").mockReturnValue(0);
  await battle.turn(use(move));
  expect(battle.texts.flatMap((text) => told.filter((pattern) => pattern.test(text)))).toEqual(told);
});

test("a move begun against somebody who has fallen since strikes the other one", async () => {
  const quick: Fighter = ["SHELLIP", 70];
  const battle = await fight({ mine: [quick, ["SHELLIP", 50]], foes: pair(), double: true });
  battle.critter(foe(0)).hp = 1;
  await battle.turn(use("FLY", foe(0)), use("SURF"));
  await battle.turn(wait(), wait());
  expect(battle.damageTaken(foe(1))).toBeGreaterThan(0);
});
