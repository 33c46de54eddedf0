import { expect, test } from "vitest";
import { ask } from "../../src/battle/moments";
import { getBattleInfoResourceIndicators } from "../../src/constellations/resources";
import { BattleType } from "../../src/core/enums/battle";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { Stat } from "../../src/core/enums/creature";
import { MoveId } from "../../src/core/enums/move-id";
import { GameModes } from "../../src/core/enums/run";
import { allMoves } from "../../src/moves/all-moves";
import {
  command,
  type Fight,
  fight,
  type Fighter,
  foe,
  lucaralizeAndUse,
  mine,
  recordOf,
  squad,
  switchTo,
  type Traits,
  use,
  wait,
} from "../headless/fight";

const THIEF: Fighter = ["LEAFKIT", 50, { stats: { HP: 200, SPD: 200 } }];
const target = (hp = 1000): Fighter => ["WIMBLE", 50, { stats: { HP: 1000, SPD: 10 }, hp }];
const dataOf = (battle: Fight) => recordOf(battle.critter(mine(0)));

test.each([
  { level: 0, hp: 400, before: 0, after: 0 },
  { level: 1, hp: 1000, before: 0, after: 0 },
  { level: 1, hp: 400, before: 0, after: 1 },
  { level: 1, hp: 1, before: 0, after: 2 },
  // The first strike is worth one card, and the second only what is left of two.
  { level: 1, hp: 400, falls: true, before: 0, after: 2 },
  { level: 5, hp: 1, before: 3, after: 4 },
  { level: 6, hp: 1000, before: 4, after: 5 },
  { level: 6, hp: 1, before: 5, after: 6 },
])("two strikes on one enemy gather cards: %o", async ({ level, hp, falls, before, after }) => {
  const battle = await squad({ mine: [THIEF], foes: [target(hp), target()], lit: { LEAFKIT: level } });
  if (falls) {
    battle.critter(foe(0)).hp = Math.ceil(1.6 * battle.estimate(mine(0), "DOUBLE_BOOT", [foe(0)]));
  }
  dataOf(battle).callingCards = before;
  await battle.turn(use("DOUBLE_BOOT", foe(0)));
  expect([dataOf(battle).callingCards, battle.hp(foe(0)) === 0]).toEqual([after, hp === 1 || !!falls]);
  expect(getBattleInfoResourceIndicators(battle.critter(mine(0)))).toEqual(
    level ? [`Cards ${after}/${level === 6 ? 6 : 4}`] : [],
  );
});

test("an enemy pays anew in every round, and three cards buy nothing", async () => {
  const battle = await fight({ mine: [THIEF], foes: [target(400)], lit: { LEAFKIT: 1 } });
  for (let round = 0; round < 3; round++) {
    await battle.turn(use("TACKLE"));
  }
  expect(dataOf(battle).callingCards).toBe(3);
  await expect(battle.turn(command("CALLING_CARD"))).rejects.toThrow(/./);
});

test.each([
  { level: 1, move: "DAZZLING_GLEAM", factor: 3.2, healed: 0 },
  { level: 2, move: "TACKLE", factor: 1, healed: 100 },
  { level: 5, move: "TACKLE", factor: 1.5, healed: 100 },
] as const)("the extra action: %o", async ({ level, move, factor, healed }) => {
  const battle = await fight({ mine: [THIEF], foes: [target()], lit: { LEAFKIT: level } });
  const usual = battle.estimate(mine(0), move, [foe(0)]);
  dataOf(battle).callingCards = 4;
  battle.critter(mine(0)).hp = 20;
  // The thief is asked twice, and gives the same order for its own turn.
  await battle.turn(command("CALLING_CARD", use(move)));
  const share = battle.damageTaken(foe(0)) / (usual * (factor + 1));
  expect(share).toBeGreaterThan(0.8);
  expect(share).toBeLessThan(1.03);
  expect([battle.hp(mine(0)), dataOf(battle).callingCards]).toEqual([20 + healed, 0]);
  expect(battle.texts.filter((text) => text.includes("critical"))).toHaveLength(level === 5 ? 1 : 0);
});

test("with PT talents a sweep in the extra action has thirteen times its power", async () => {
  const battle = await fight({ mine: [THIEF], foes: [target()], lit: { LEAFKIT: 1 }, mode: GameModes.PT_SOUDACHE });
  Object.assign(battle.scene, { callingCardExtraTurn: true }).gameMode.hasDynamicBalance = true;
  expect(
    ask("powerFactor", {
      user: battle.critter(mine(0)),
      target: battle.critter(foe(0)),
      move: allMoves[MoveId.DAZZLING_GLEAM]!,
    }),
  ).toBe(13);
});

test("stages rise twice as far in the extra action, and only there", async () => {
  const battle = await fight({ mine: [THIEF], foes: [target()], lit: { LEAFKIT: 1 } });
  dataOf(battle).callingCards = 4;
  await battle.turn(command("CALLING_CARD", use("HARDEN")));
  expect(battle.critter(mine(0)).getStatStage(Stat.DEF)).toBe(3);
});

test.each([fight, squad])("a shield from the extra action stands for the rest of the turn", async (format) => {
  const battle = await format({ mine: [THIEF], foes: [target()], lit: { LEAFKIT: 1 } });
  dataOf(battle).callingCards = 4;
  const orders = [command("CALLING_CARD", null), use("PROTECT"), use("TACKLE")];
  await battle.play((critter) => (critter.isPlayer() ? orders.shift()! : use("TACKLE")));
  expect([battle.damageTaken(mine(0)), battle.damageTaken(foe(0)) > 0]).toEqual([0, true]);
});

test("after the extra action its own turn is still to come, and may be forestalled", async () => {
  const battle = await fight({ mine: [THIEF], foes: [target()], lit: { LEAFKIT: 1 } });
  dataOf(battle).callingCards = 4;
  await battle.turn(command("CALLING_CARD", use("TACKLE")), use("SUCKER_PUNCH"));
  expect(battle.damageTaken(mine(0))).toBeGreaterThan(0);
});

test("who has only had its extra action is paid back for no turn", async () => {
  const battle = await fight({
    mine: [THIEF],
    foes: [["WIMBLE", 50, { stats: { HP: 1000, SPD: 300 } }]],
    lit: { LEAFKIT: 1 },
  });
  dataOf(battle).callingCards = 4;
  const usual = battle.estimate(foe(0), "PAYBACK", [mine(0)]);
  await battle.turn(command("CALLING_CARD", use("TACKLE")), use("PAYBACK"));
  expect(battle.damageTaken(mine(0))).toBeLessThanOrEqual(usual);
});

test("an extra action comes first, and is no last word", async () => {
  const strike = async (ability: Traits["ability"]): Promise<number> => {
    const battle = await fight({ mine: [["LEAFKIT", 50, { ability }]], foes: [target()], lit: { LEAFKIT: 1 } });
    dataOf(battle).callingCards = 4;
    const orders = [command("CALLING_CARD", null), use("TACKLE")];
    await battle.play((critter) => (critter.isPlayer() && orders.shift()) || wait());
    return battle.damageTaken(foe(0));
  };
  expect(await strike("LAST_WORD")).toBe(await strike("NONE"));
});

test("there is no order yet that an extra action could change", async () => {
  const battle = await fight({ mine: [THIEF, target()], foes: [target(), target()], lit: { LEAFKIT: 1 } });
  dataOf(battle).callingCards = 4;
  const orders = [command("CALLING_CARD", null), use("QUASH")];
  await battle.play((critter) => (critter.isPlayer() && orders.shift()) || wait());
  expect(battle.texts.at(-1)).toBe("But it failed!");
});

test("whoever is told to take on its Lucara type does so before the extra action", async () => {
  const battle = await fight({ mine: [THIEF], foes: [target()], lit: { LEAFKIT: 1 } });
  dataOf(battle).callingCards = 4;
  const orders = [command("CALLING_CARD", null), lucaralizeAndUse("TACKLE"), use("TACKLE")];
  await battle.play((critter) => (critter.isPlayer() && orders.shift()) || wait());
  expect(battle.phases.filter((name) => /Lucara|MovePhase/.test(name))).toEqual([
    "LucaraPhase",
    "MovePhase",
    "MovePhase",
  ]);
});

test.each([
  { format: fight, left: 1 },
  { format: squad, left: 0 },
])(
  "it survives once a wave, and is safe for the rest of that action: $left HP after a second enemy and a curse",
  async ({ format, left }) => {
    const battle = await format({ mine: [THIEF], foes: [target(), target()], lit: { LEAFKIT: 3 } });
    battle.critter(mine(0)).hp = 2;
    battle.critter(mine(0)).addTag(BattlerTagType.CURSED);
    await battle.turn(wait(), use("DOUBLE_BOOT", mine(0)), use("TACKLE", mine(0)));
    expect([battle.hp(mine(0)), dataOf(battle).callingCards]).toEqual([left, 4]);
    if (left) {
      await battle.turn(wait(), use("TACKLE", mine(0)));
    }
    expect(battle.hp(mine(0))).toBe(0);
  },
);

test.each(["LEAFKIT", "NIVVO"] as const)("%s tells that it survives", async (species) => {
  const battle = await fight({ mine: [[species, 50, { hp: 1 }]], foes: [target()], lit: { [species]: 3 } });
  await battle.turn(wait(), use("TACKLE"));
  expect([battle.hp(mine(0)), battle.texts.at(-1)]).toEqual([1, expect.stringContaining("held on")]);
});

test.each([1, 2])("an extra action that wins the wave leaves no turn behind it: %i on each side", async (count) => {
  const battle = await fight({
    mine: Array(count).fill(THIEF),
    foes: Array(count).fill(target(1)),
    lit: { LEAFKIT: 1 },
  });
  dataOf(battle).callingCards = 4;
  await battle.turn(command("CALLING_CARD", use("DAZZLING_GLEAM")));
  const rest = battle.phases.slice(battle.phases.indexOf("CallingCardEndPhase"));
  expect(rest.filter((name) => /Command|Turn/.test(name))).toEqual([]);
});

test("a trainer's next creatures come before anybody else is asked, and the thief strikes them in its own turn", async () => {
  const foes = [target(1), target(1), target(), target()];
  const battle = await fight({ mine: [THIEF, THIEF], foes, double: true, lit: { LEAFKIT: 1 } });
  battle.battle.battleType = BattleType.TRAINER;
  dataOf(battle).callingCards = 4;
  await battle.turn(command("CALLING_CARD", use("DAZZLING_GLEAM")));
  expect([foe(0), foe(1)].map((place) => battle.hp(place) > 0 && battle.hp(place) < 1000)).toEqual([true, true]);
});

test("when the extra action fells an enemy, whoever was told to strike it strikes the other", async () => {
  const foes = [target(1), target()];
  const battle = await fight({ mine: [["WIMBLE", 50], THIEF], foes, lit: { LEAFKIT: 1 } });
  recordOf(battle.critter(mine(1))).callingCards = 4;
  await battle.turn(use("TACKLE", foe(0)), command("CALLING_CARD", use("TACKLE", foe(0))));
  expect(battle.damageTaken(foe(1))).toBeGreaterThan(0);
});

test("whoever fells its partner by the extra action is asked only once for its own turn", async () => {
  const battle = await fight({
    mine: [THIEF, ["WIMBLE", 50, { hp: 1 }]],
    foes: [target(), target()],
    lit: { LEAFKIT: 1 },
  });
  dataOf(battle).callingCards = 4;
  const orders = [command("CALLING_CARD", null), use("EARTHQUAKE"), use("SPLASH"), use("TACKLE")];
  await battle.play((critter) => (critter.isPlayer() && orders.shift()) || wait());
  expect(orders).toHaveLength(1);
});

test("who comes in for a partner felled by the extra action does not carry out its order", async () => {
  const battle = await fight({
    mine: [["WIMBLE", 50, { hp: 1 }], THIEF, ["SHELLIP", 50]],
    foes: [target(), target()],
    lit: { LEAFKIT: 1 },
  });
  const newcomer = battle.critter(mine(2));
  recordOf(battle.critter(mine(1))).callingCards = 4;
  await battle.turn(use("SWORDS_DANCE"), command("CALLING_CARD", use("EARTHQUAKE")), use("SPLASH"), use("SPLASH"));
  expect([newcomer.getFieldIndex(), newcomer.getStatStage(Stat.ATK)]).toEqual([0, 0]);
});

test("whoever was to make way for a member that the extra action has brought in is asked again", async () => {
  const battle = await fight({
    mine: [["WIMBLE", 50], THIEF, ["SHELLIP", 50]],
    foes: [target(), target()],
    lit: { LEAFKIT: 1 },
  });
  const [partner, thief] = [battle.critter(mine(0)), battle.critter(mine(1))];
  recordOf(thief).callingCards = 4;
  const orders = [
    switchTo(mine(2)),
    command("CALLING_CARD", null),
    use("U_TURN", foe(0)),
    use("SPLASH"),
    use("SPLASH"),
  ];
  await battle.play((critter) => (critter.isPlayer() && orders.shift()) || wait());
  expect([orders, partner.isOnField(), thief.isOnField()]).toEqual([[], true, false]);
});

test("a legend that the extra action calls into a single battle is asked for its turn, too", async () => {
  const battle = await fight({ mine: [THIEF], foes: [target()], lit: { LEAFKIT: 1 } });
  dataOf(battle).callingCards = 4;
  const orders = [command("CALLING_CARD", null), use("JIEHU"), use("SPLASH")];
  const asked: number[] = [];
  await battle.play(
    (critter) => (critter.isPlayer() && asked.push(critter.getFieldIndex()) && orders.shift()) || wait(),
  );
  expect(asked).toEqual([0, 0, 0, 1]);
});
