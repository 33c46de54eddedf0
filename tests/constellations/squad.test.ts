/*
 * Plays rounds of headless battles and compares what they leave behind: turn order, HP, stacks,
 * texts and phases. A typical test builds a battle with squad or fight, overwrites records, HP or
 * abilities, and hands turn its orders, those for the player's places first and the foes' after
 * them. The overwriting has to come before the round it is meant for, since bursts, berries and
 * seeds take effect within it. The tests of line-up and fusion play no round and question the
 * party directly.
 */
import { expect, test } from "vitest";
import { lineUp } from "../../src/battle/line-up";
import { AbilityId } from "../../src/core/enums/ability-id";
import { BattleType } from "../../src/core/enums/battle";
import { BerryType, SnareballType } from "../../src/core/enums/item";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { applyQorvaEffect, getIncomingDamageMultiplier } from "../../src/constellations/qorva-effects";
import { clearBorrowedState } from "../../src/field/critter/leaving";
import { refuseFusion } from "../../src/field/critter/life/fusion";
import {
  changeMind,
  command,
  fight,
  type Fighter,
  foe,
  mine,
  type Order,
  recordOf,
  run,
  skill,
  squad,
  switchTo,
  throwBall,
  type Traits,
  use,
  wait,
} from "../headless/fight";
import { nextTurn } from "../../src/battle/round/speed";
import { qorvaEffectsOn } from "../../src/constellations/qorva-effects";

/**
 * All get level 50 and 400 HP, so speed is the one thing in which these fighters differ.
 */
const paced = (...speeds: number[]): Fighter[] => speeds.map((SPD) => ["WIMBLE", 50, { stats: { SPD, HP: 400 } }]);
const everybody = (count: number) => Array.from({ length: count }, () => use("SPLASH"));

test("ten act by speed, allies first among equals, and whoever was delayed comes last in the next round", async () => {
  // Places 0 to 3 are the player's and 4 to 9 the foes', so index 4 has speed 100 and index 0
  // speed 10. The tie at 50 is between 2 and 5, and the ally 2 goes first.
  const battle = await squad({ mine: paced(10, 90, 50, 70), foes: paced(100, 50, 20, 80, 30, 60) });
  const order = (): number[] =>
    battle.scene
      .getField(true)
      .toSorted((a, b) => a.turnData.order! - b.turnData.order!)
      .map((critter) => critter.getBattlerIndex());
  // The delay is requested before the first round but shows in the second: index 4 still opens the
  // first, then falls behind even index 0 with its speed of 10.
  battle.battle.delayQorvaTargetToLast(4);
  await battle.turn(...everybody(10));
  expect(order()).toEqual([4, 1, 7, 3, 9, 2, 5, 8, 6, 0]);
  await battle.turn(...everybody(10));
  expect(order()).toEqual([1, 7, 3, 9, 2, 5, 8, 6, 0, 4]);
});

test("priority makes its user faster in the next round, and the round ends with the last enemy", async () => {
  const battle = await squad({ mine: paced(90, 80, 10), foes: [["WIMBLE", 50, { stats: { SPD: 5, HP: 400 } }]] });
  await battle.turn(use("QUICK_ATTACK", foe(0)));
  expect(nextTurn(battle.critter(mine(0))).speedMultiplier).toBeCloseTo(1.1);
  // At speed 5 and with 1 HP the foe falls before it can act, so the round has to stop there,
  // without its usual end phase.
  battle.critter(foe(0)).hp = 1;
  await battle.turn(use("TACKLE", foe(0)));
  expect(battle.battle.outcome).toBe("won");
  expect(battle.phases).not.toContain("TurnEndPhase");
});

test("an effect lasts until both of its counts have run out, and scales damage meanwhile", async () => {
  const battle = await squad({ mine: paced(90), foes: paced(10) });
  const critter = battle.critter(mine(0));
  let expired = 0;
  // After the first turn the one round is over but one of two turns is left, so both effects
  // count: 1.12 × 0.85 = 0.952. After the second, onExpire has run once and 0.85 remains from the
  // effect that was given no counts.
  applyQorvaEffect(critter, "vuln:0.12", { rounds: 1, turns: 2, onExpire: () => expired++ });
  applyQorvaEffect(critter, "resist:0.15");
  await battle.turn(use("SPLASH"));
  expect(getIncomingDamageMultiplier(critter)).toBeCloseTo(0.952);
  await battle.turn(use("SPLASH"));
  expect([expired, getIncomingDamageMultiplier(critter)]).toEqual([1, 0.85]);
});

test.each<[what: string, order: Order, mode: GameModes]>([
  ["seeds fell the last enemy", use("LEECH_SEED", foe(0)), GameModes.QORVA],
  ["a strike fells it", use("TACKLE", foe(0)), GameModes.QORVA],
  ["everybody flees", run(), GameModes.QORVA],
  ["seeds fell the last enemy", use("LEECH_SEED", foe(0)), GameModes.CLASSIC],
  ["the last enemy is caught", throwBall("MASTER_BALL"), GameModes.CLASSIC],
])("a round in which %s counts once for what lasts", async (_what, order, mode) => {
  // A single hit point lets the drain of the seeds end the wave as surely as a strike does.
  const battle = await fight({ mine: paced(90), foes: [["WIMBLE", 50, { hp: 1 }]], mode });
  const critter = battle.critter(mine(0));
  // This ability makes the escape certain. It serves the row that flees, as the ball below serves
  // the row that catches; the other rows merely carry both along.
  critter.customCritterData.ability = AbilityId.RUN_AWAY;
  battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
  // Five rounds must become four in each row. An early end that skipped the count would leave 5,
  // and one that counted at the knock-out and again at the close would leave 3.
  applyQorvaEffect(critter, "resist:0.15", { rounds: 5 });
  await battle.turn(order);
  expect([battle.left, qorvaEffectsOn(critter)["resist:0.15"]]).toEqual([["NewBattlePhase"], { rounds: 4 }]);
});

test("a supporter lends its stats, and its skill costs no turn and cools down as allies act", async () => {
  const battle = await squad({
    mine: [...paced(90, 80, 70, 60), ["TIDRIN", 50, { stats: { HP: 400, DEF: 100 } }]],
    foes: paced(10),
    lit: { TIDRIN: 1 },
  });
  const ally = battle.critter(mine(1));
  // The loan lifts the maximum from 400 to 460 and the HP keep their share of it: 200 × 460 / 400
  // = 230. Clearing the loan at the end turns them back into 200.
  ally.hp = 200;
  // The skill wraps the order that follows it, so damage on the foe proves that the same fighter
  // still had its action.
  await battle.turn(skill("intersecting-dance", 1, use("TACKLE", foe(0))), use("SPLASH"));
  expect([ally.hp, ally.getMaxHp(), ally.getJiemingShield()]).toEqual([230, 460, 100]);
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  expect(recordOf(battle.critter(mine(4))).jiemingCooldowns).toEqual({ "intersecting-dance": 6 });
  await battle.turn();
  await battle.turn();
  expect(ally.getJiemingShield()).toBe(0);
  clearBorrowedState(ally);
  expect(ally.hp).toBe(200);
});

test("calling cards buy one action, however often its target is taken back", async () => {
  const battle = await squad({ mine: [["LEAFKIT", 50]], foes: paced(10, 20), lit: { LEAFKIT: 1 } });
  const data = recordOf(battle.critter(mine(0)));
  // Two more than there is room for since its last star was reset.
  data.callingCards = 6;
  // The first choice of a target is taken back after the card has been played. Paying or granting
  // at each choice would show as more than two MovePhases; instead the surplus of six cards ends
  // at exactly 0 and the flag for the extra turn is off again.
  await battle.turn(command("CALLING_CARD", changeMind(use("TACKLE"), use("TACKLE", foe(1)))));
  expect(battle.phases.filter((name) => name === "MovePhase")).toHaveLength(2);
  expect([data.callingCards, battle.scene.callingCardExtraTurn]).toEqual([0, false]);
});

// In the first row the 2 stacks are used up before 1 is gained, which leaves 1. In the last the
// holder waits while its ally strikes: it starts from 0, ends with 2, and the second
// MoveEffectPhase belongs to the burst.
test.each([
  { level: 1, stacks: 2, user: 0, left: 1, strikes: 1, echo: undefined },
  { level: 6, stacks: 3, user: 0, left: 2, strikes: 1, echo: "nian-li:echo:0.9" },
  { level: 6, stacks: 0, user: 1, left: 2, strikes: 2, echo: "nian-li:echo:0.9" },
])(
  "Nian Li is spent before it is gained, and bursts when it fills: %o",
  async ({ level, stacks, user, left, strikes, echo }) => {
    const battle = await fight({ mine: [["NIVVO", 50], ...paced(50)], foes: paced(10), lit: { NIVVO: level } });
    const holder = battle.critter(mine(0));
    recordOf(holder).nianLiStacks = stacks;
    // The position in this array is the place in the field: the chosen user attacks and the other
    // one waits.
    await battle.turn(...[0, 1].map((slot) => (slot === user ? use("PSYCHIC", foe(0)) : wait())));
    expect(recordOf(holder).nianLiStacks).toBe(left);
    expect(battle.phases.filter((name) => name === "MoveEffectPhase")).toHaveLength(strikes);
    expect(Object.keys(qorvaEffectsOn(holder)).find((key) => key.includes("echo"))).toBe(echo);
  },
);

test("a burst finds nobody behind another that has won, and leaves its holder all stacks", async () => {
  // This local name hides the helper mine inside the test, so the records below are taken from the
  // party instead of by place.
  const mine: Fighter[] = [
    ["NIVVO", 50],
    ["GRINNET", 50],
  ];
  const battle = await fight({ mine, foes: [["WIMBLE", 50, { hp: 1 }]], lit: { NIVVO: 6, GRINNET: 6 } });
  const records = battle.scene.party.map(recordOf);
  // Two stacks are one short of full. The first burst fells the foe with 1 HP and leaves its
  // holder 2; the second holder fills up too, finds no target and keeps 3, without a text of
  // failure.
  records.forEach((record) => (record.nianLiStacks = 2));
  await battle.turn();
  expect(records.map((record) => record.nianLiStacks)).toEqual([2, 3]);
  expect(battle.texts).not.toContain("But it failed!");
});

test("nobody runs from a field that a burst has won", async () => {
  const battle = await fight({ mine: [["NIVVO", 50]], foes: [["WIMBLE", 50, { hp: 1 }]], lit: { NIVVO: 6 } });
  recordOf(battle.critter(mine(0))).nianLiStacks = 2;
  // With this ability the escape would succeed, so the lack of an "away" text shows that the burst
  // had ended the wave before anybody could run.
  battle.critter(mine(0)).customCritterData.ability = AbilityId.RUN_AWAY;
  await battle.turn(run());
  // The pattern yields the first match of a text, and texts without one drop out, so the list
  // holds the chosen events in the order they were told.
  expect(battle.texts.flatMap((text) => /Prism Fountain|fainted|away/.exec(text)?.[0] ?? [])).toEqual([
    "Prism Fountain",
    "fainted",
  ]);
});

test("a trainer calls nobody back who has fallen to a burst", async () => {
  const foes: Fighter[] = [["WIMBLE", 50, { hp: 1 }], ...paced(10, 10)];
  const battle = await fight({ mine: [["NIVVO", 50]], foes, double: false, lit: { NIVVO: 6 } });
  battle.battle.battleType = BattleType.TRAINER;
  recordOf(battle.critter(mine(0))).nianLiStacks = 2;
  // The second order belongs to the foe in the field, who falls to the burst before it is carried
  // out. A successor is sent out, but no text may say that the fallen one was withdrawn.
  await battle.turn(wait(), switchTo(foe(1)));
  expect(battle.texts.flatMap((text) => /fainted|withdrew|sent out/.exec(text)?.[0] ?? [])).toEqual([
    "fainted",
    "sent out",
  ]);
});

test("a trainer from whom the player has got away sends nobody after", async () => {
  const foes: Fighter[] = [["WIMBLE", 50, { hp: 1 }], ...paced(10, 10)];
  // Two foes stand in the field, so the battle goes on after the burst has felled one, and the
  // player can still run. The third foe must not fill the empty place after that.
  const battle = await fight({ mine: [["NIVVO", 50]], foes, double: true, mode: GameModes.KEWA, lit: { NIVVO: 6 } });
  battle.battle.battleType = BattleType.TRAINER;
  recordOf(battle.critter(mine(0))).nianLiStacks = 2;
  battle.critter(mine(0)).customCritterData.ability = AbilityId.RUN_AWAY;
  await battle.turn(run());
  expect(battle.texts.flatMap((text) => /fainted|away|sent out/.exec(text)?.[0] ?? [])).toEqual(["fainted", "away"]);
});

test("a berry is snatched once a wave", async () => {
  // The berry restores a quarter of the eater's 400 HP, so the first bite leads from 100 to 200. A
  // second berry in the same wave would show as 300.
  const holder: Fighter = ["WIMBLE", 50, { items: [["BERRY", BerryType.SITRUS]], stats: { HP: 400 } }];
  const battle = await squad({ mine: [["WIMBLE", 50, { stats: { HP: 400 }, hp: 100 }]], foes: [holder] });
  await battle.turn(use("BUG_BITE", foe(0)));
  await battle.turn(use("BUG_BITE", foe(0)));
  expect(battle.hp(mine(0))).toBe(200);
});

test.each(["STUFF_CHEEKS", "PICNIC_CALL"] as const)("%s fails when the berry was eaten in this wave", async (move) => {
  const battle = await squad({ mine: [["WIMBLE", 50, { items: [["BERRY", BerryType.SITRUS]] }]], foes: paced(10) });
  await battle.turn(use(move));
  expect(battle.texts).not.toContain("But it failed!");
  // The texts are read between the two uses, which ties the failure to the second one, when the
  // berry is already gone.
  await battle.turn(use(move));
  expect(battle.texts).toContain("But it failed!");
});

test("a berry that has grown back is eaten in the same wave", async () => {
  const holder: Traits = { ability: "BERRY_PATCH", items: [["BERRY", BerryType.SITRUS]], stats: { HP: 400 }, hp: 100 };
  const battle = await squad({ mine: [["WIMBLE", 50, holder]], foes: paced(10) });
  await battle.turn(use("SUNNY_DAY"));
  // The first round has eaten the berry and, in the sun, grown it back. Putting the HP back to 100
  // makes the next round eat it again: 100 + 100 = 200, and the count of 1 shows that it has
  // returned once more.
  battle.critter(mine(0)).hp = 100;
  await battle.turn();
  expect([battle.hp(mine(0)), battle.critter(mine(0)).getHeldItems()[0]!.stackCount]).toEqual([200, 1]);
});

test("the round ends when the last enemy flees", async () => {
  const battle = await squad({ mine: paced(50, 40), foes: paced(100) });
  // At speed 100 the foe is gone before either ally acts. Their orders are left without a target
  // and must not lead to another choice of commands.
  await battle.turn(use("TACKLE", foe(0)), use("TACKLE", foe(0)), use("TELEPORT"));
  expect(battle.phases).not.toContain("CommandPhase");
  expect(battle.left).toContain("NewBattlePhase");
});

test.each(["PROTECT", "FOLLOW_ME"] as const)("%s ends with the wave, which may cut the round short", async (move) => {
  const battle = await squad({ mine: paced(50, 40), foes: [["WIMBLE", 50, { hp: 1 }]] });
  // The second fighter's hit ends the wave before the round has run its full course, so the tag of
  // the first one's move has to go with the wave and not just with the turn.
  await battle.turn(use(move), use("TACKLE", foe(0)));
  expect([battle.left, battle.critter(mine(0)).summonData!.tags]).toEqual([["NewBattlePhase"], []]);
});

test("a squad's places are counted without a member who may not enter", async () => {
  const battle = await squad({ mine: paced(10, 20, 30, 40), foes: paced(10) });
  const party = battle.scene.getPlayerParty();
  party[0]!.species = getCritterSpecies(SpeciesId.SORENNE)!;
  party[2]!.hp = 0;
  // The barred first member takes no place, so the other three count as 0, 1 and 2. The fainted
  // one keeps place 1 but is not named, which leaves 0 and 2.
  expect(lineUp()).toEqual([0, 2]);
});

test("a legend takes in no fighter of a squad, which it would keep off the field; a supporter may", async () => {
  const battle = await squad({
    mine: [...paced(10, 20), ["SORENNE", 50], ["TIDRIN", 50]],
    foes: paced(10),
    lit: { TIDRIN: 1 },
  });
  const party = battle.scene.getPlayerParty();
  const [fighter, legend, supporter] = ["WIMBLE", "SORENNE", "TIDRIN"].map((name) =>
    party.find(({ species }) => SpeciesId[species.speciesId] === name)!,
  );
  // The first argument is the one who takes in and the second lists who is taken in, so the same
  // pair is refused one way and accepted, with null, the other way.
  expect(refuseFusion(legend!, [fighter!])).toContain("can't fight in a squad");
  expect([refuseFusion(fighter!, [legend!]), refuseFusion(supporter!, [fighter!])]).toEqual([null, null]);
});

test("who has been hit before its turn does not tighten its focus only to lose it", async () => {
  const battle = await squad({ mine: paced(50), foes: paced(90) });
  // The foe at speed 90 strikes first. A text about tightening the focus would be a second match,
  // and the list allows just the one about losing it.
  await battle.turn(use("FOCUS_PUNCH", foe(0)), use("TACKLE", mine(0)));
  expect(battle.texts.filter((text) => text.includes("focus"))).toEqual([expect.stringContaining("lost its focus")]);
});
