/*
 * Plays encounters that lead to a battle, a lesson or a contest in the headless game, and checks
 * what the player ends up with. Apart from the table of egg rewards, each test calls `meet`,
 * chooses an option by its number, drives the play on with presses, picks or `win`, and then reads
 * offers, money, party and the phases that were run. Several tests write HP or stats directly so
 * that a fight ends as planned. Those writes must follow the choice that brings the enemies in,
 * and anything the encounter reorders or removes has to be kept in a variable beforehand.
 */
import { Button } from "../../../src/core/enums/button";
import { CritterType, Stat } from "../../../src/core/enums/creature";
import { EggTier } from "../../../src/core/enums/egg";
import { VoucherType } from "../../../src/core/enums/item";
import { TrainerType } from "../../../src/core/enums/trainer-type";
import { BiomeId } from "../../../src/core/enums/world";
import { phases } from "../../../src/core/phase";
import { calculateEggRewards } from "../../../src/encounters/definitions/ultra/the-expert-critter-breeder";
import { getSuperfanConfig } from "../../../src/encounters/parties/superfan";
import { addHeldItem } from "../../../src/items/give";
import type { PartyUiHandler } from "../../../src/ui/battle/party/party-ui-handler";
import type { Fighter } from "../../headless/fight";
import { meet } from "../../headless/meet";
import { expect, test } from "vitest";

/**
 * `as const` keeps the names as literals instead of widening them to string. The order matters
 * below: the breeder's tests name the members by position, and the superfan's test lets the last
 * one faint.
 */
const FOUR = (["SHELLIP", "SOOTKIN", "ZARRIK", "FENNOCK"] as const).map((species): Fighter => [species, 60]);

test("five Dunmores are five battles with one closing, a voucher and the brace", async () => {
  const family = await meet("THE_DUNMORE_CHALLENGE", {
    wave: 111,
    party: [["SHELLIP", 200, { moves: ["SURF", "ICE_BEAM"] }]],
  });
  await family.choose(1);
  expect(family.scene.currentBattle!.trainer!.config.trainerType).toBe(TrainerType.BERTRAM);
  await family.win();
  expect(family.offers).toEqual(["MYSTERY_ENCOUNTER_MACHO_BRACE"]);
  expect(family.scene.gameData.voucherCounts[VoucherType.PREMIUM]).toBe(1);
  await family.finish();
  // The expected numbers stand in the order of these names: five battles end and five trainers are
  // beaten, but eggs lapse once and one new battle begins, so the whole family counts as a single
  // wave.
  const counted = [
    "BattleEndPhase",
    "TrainerVictoryPhase",
    "MysteryEncounterRewardsPhase",
    "EggLapsePhase",
    "NewBattlePhase",
  ];
  expect(counted.map((name) => family.phases.filter((phase) => phase === name).length)).toEqual([5, 5, 6, 1, 1]);
});

// Only the first five stat stages are compared: at wave 43 three of them are raised by one, at
// wave 51 all five.
test.each([
  [43, [0, 1, 0, 1, 1]],
  [51, [1, 1, 1, 1, 1]],
])("a teleport at wave %i leads to another biome and an enraged boss", async (wave, stages) => {
  const trip = await meet("TELEPORTING_HIJINKS", { wave, biome: BiomeId.DOJO });
  await trip.choose(1);
  expect(trip.scene.arena.biomeType).not.toBe(BiomeId.DOJO);
  // No `money` is passed to `meet`, so the purse is taken to start at 10,000. The fee is worked
  // out from the scene after the teleport.
  expect(trip.scene.money).toBe(10_000 - trip.scene.getWaveMoneyAmount(1.75));
  expect(trip.scene.getEnemyCritter()!.getStatStages().slice(0, 5)).toEqual(stages);
});

test("late in a run the superfan leads with two bosses, and teaches a move when she is beaten", async () => {
  const fan = await meet("BUG_TYPE_SUPERFAN", { wave: 161, party: [["ZARRIK", 200, { moves: ["SURF"] }]] });
  // The waves are picked around the steps in party size: 29 still gives two bugs and 30 already
  // three.
  expect([29, 30, 50, 70].map((wave) => getSuperfanConfig(wave).partyTemplates[0]!.size)).toEqual([2, 3, 4, 5]);
  await fan.choose(1);
  const bugs = fan.scene.getEnemyParty();
  expect(bugs.map(({ bossSegments }) => bossSegments)).toEqual([2, 2, 0, 0, 0]);
  expect(bugs.every((bug) => bug.species.isOfType(CritterType.BUG))).toBe(true);
  // Low HP alone would leave the two leading bosses on a higher segment, so the segment index is
  // put to 0 as well.
  bugs.forEach((bug) => Object.assign(bug, { hp: 1, bossSegmentIndex: 0 }));
  // `fill` changes the stats in place and returns the same array, so every stat becomes 5000 and
  // the HP is set to 5000 with them.
  fan.party[0]!.hp = fan.party[0]!.stats.fill(5000)[0]!;
  // Her lesson is not given up by pressing on through what she says.
  const { scene } = fan;
  // The timer presses CANCEL beside the awaited play, but only while the rewards phase is current.
  // It has to start before `playUntil` and is cleared once the question has been reached, so that
  // it can't disturb the answers that follow.
  const hurry = setInterval(() => {
    if (phases.is(scene.currentPhase, "MysteryEncounterRewardsPhase")) {
      scene.ui.processInput(Button.CANCEL);
    }
  }, 250);
  await fan.playUntil("OPTION_SELECT");
  await fan.press();
  clearInterval(hurry);
  await fan.answer(1);
  await fan.pick(0);
  // The fighter came with SURF alone, so the taught move lands in slot 1.
  expect(fan.party[0]!.moveset[1]!.getMove().type).toBe(CritterType.BUG);
  expect(fan.mode).toBe("MODIFIER_SELECT");
});

// Two is a small party and six a large one; with the called legend the latter grows to seven,
// which is the case where positions are easiest to get wrong.
test.each([2, 6])("of %i members the superfan teaches any, but not the legend that was called in", async (size) => {
  const party = Array<Fighter>(size).fill(["ZARRIK", 100, { moves: ["JIEHU"] }]);
  const fan = await meet("BUG_TYPE_SUPERFAN", { party });
  // Kept before the fight, because after the call index 0 holds the legend.
  const caller = fan.party[0]!;
  await fan.choose(1);
  await fan.press("ACTION", "ACTION");
  const legend = fan.party[0]!;
  fan.scene.getEnemyParty().forEach((bug) => (bug.hp = 1));
  legend.hp = legend.stats.fill(5000)[0]!;
  await fan.playUntil("OPTION_SELECT");
  await fan.answer(1);
  expect(fan.scene.ui.getHandler<PartyUiHandler>().selectFilter(legend)).toMatch(/won't stay/);
  // The caller's place is looked up only now, since the call has moved it. It ends at index
  // `size`, one past the original members: index 6 when six came along.
  await fan.pick(fan.party.indexOf(caller));
  expect([caller.moveset.length, fan.party.indexOf(caller)]).toEqual([2, size]);
});

// The last column says who is refused, in party order. The superfan refuses the member with the
// four listed moves, the dancer the one who already has REVELATION_DANCE.
test.each([
  ["BUG_TYPE_SUPERFAN", 1, [true, false]],
  ["DANCING_LESSONS", 2, [false, true]],
] as const)("a lesson of %s is refused to whoever knows the move", async (type, option, refused) => {
  const moves = ["SILVER_WIND", "BUG_BUZZ", "SIGNAL_BEAM", "POLLEN_PUFF"] as const;
  const party: Fighter[] = [
    ["ZARRIK", 100, { moves: [...moves] }],
    ["SOOTKIN", 100, { moves: ["REVELATION_DANCE"] }],
  ];
  const school = await meet(type, { party });
  await school.choose(option);
  if (type === "BUG_TYPE_SUPERFAN") {
    school.scene.getEnemyParty().forEach((bug) => (bug.hp = 1));
    await school.playUntil("OPTION_SELECT");
    await school.answer(1);
  }
  // The filter gives a text for a refusal and something falsy for consent, hence the `!!`. It is
  // called here without its handler, so it can't rely on `this`.
  const { selectFilter } = school.scene.ui.getHandler<PartyUiHandler>();
  expect(school.party.map((member) => !!selectFilter(member))).toEqual(refused);
});

test("the superfan pays for the bugs that she is shown, the fainted too", async () => {
  // `void` drops the value of the assignment, so the hook returns nothing.
  const fan = await meet("BUG_TYPE_SUPERFAN", { party: FOUR, before: ({ party }) => void (party[3]!.hp = 0) });
  expect(fan.openOptions).toEqual([1, 2]);
  await fan.choose(2);
  expect(fan.offers).toEqual(["QUICK_CLAW", "MAX_LURE", "ULTRA_BALL"]);
});

// Of 1000 HP, 26 is 2.6 percent and 30 is 3 percent, so the two prizes meet somewhere above 26 and
// no higher than 30. At 33 percent nothing is won.
test.each([
  [26, ["MULTI_LENS"]],
  [30, ["SCOPE_LENS"]],
  [330, []],
])("a Drunvel left with %i of 1000 HP after three turns wins %j", async (hp, prizes) => {
  const stall = await meet("FUN_AND_GAMES", {
    party: [
      ["SHELLIP", 30],
      ["SOOTKIN", 30, { moves: ["SWORDS_DANCE"] }],
    ],
  });
  await stall.choose(1);
  await stall.pick(1);
  const target = stall.scene.getEnemyCritter()!;
  for (let turn = 0; turn < 3; turn++) {
    expect(stall.mode).toBe("FIGHT");
    // `Object.assign` returns the target, so one statement sets both its HP and its maximum. This
    // is repeated before each press, which undoes whatever the previous turn did to the HP.
    Object.assign(target, { hp }).stats[Stat.HP] = 1000;
    await stall.press("ACTION");
  }
  expect(stall.offers).toEqual(prizes);
  expect(stall.party[0]!.isFullHp()).toBe(true);
  await stall.finish();
});

test("knocking the Drunvel out costs the fee again", async () => {
  const stall = await meet("FUN_AND_GAMES", { party: [["SHELLIP", 30, { moves: ["SURF"] }]] });
  await stall.choose(1);
  await stall.pick(0);
  stall.scene.getEnemyCritter()!.hp = 1;
  await stall.press("ACTION");
  // The fee is paid once to play and once more for the knockout: 10,000 less two fees, and no
  // prize.
  expect([stall.offers, stall.scene.money]).toEqual([[], 10_000 - 2 * stall.scene.getWaveMoneyAmount(1.5)]);
  await stall.finish();
});

// Taken together, the two numbers fall as the creature gets stronger: 12 eggs at a total of 300,
// 10 at 480, 8 at 600 and 1 at 700, where the cost is undefined and must still be accepted.
test.each([
  [480, 4, [8, 2]],
  [600, 5, [8, 0]],
  [300, 1, [6, 6]],
  [700, undefined, [1, 0]],
])("a base total of %i and a cost of %s are worth %j eggs", (total, cost, eggs) => {
  expect(calculateEggRewards(total, cost)).toEqual(eggs);
});

// The outcome is also the name of the method called on the meeting, so it must stay a literal
// type.
test.each([
  ["win", true],
  ["lose", false],
] as const)("the party is whole again when the breeder's pupil has had to %s alone", async (outcome, isWon) => {
  const lesson = await meet("THE_EXPERT_CRITTER_BREEDER", {
    party: FOUR,
    before: ({ party }) => {
      party[2]!.friendship = 5;
      addHeldItem(party[0]!, "LEFTOVERS");
    },
  });
  // Taken apart before the choice, because afterwards the party holds the pupil alone until the
  // battle is over.
  const [first, second, pupil, fourth] = lesson.party;
  await lesson.choose(1);
  expect(lesson.party).toEqual([pupil]);
  await lesson[outcome]();
  // The others return, but the pupil keeps the lead and has changed places with the first member.
  // The item given to that first member must come back with it.
  expect(lesson.party).toEqual([pupil, second, first, fourth]);
  expect(first!.getHeldItems()).toHaveLength(1);
  // Friendship started at 5, so reaching 25 takes a gain of at least 20, which only the win
  // brings.
  expect([
    pupil!.friendship >= 25,
    lesson.scene.gameData.eggs.length > 0,
    lesson.offers.includes("SOOTHE_BELL"),
  ]).toEqual([isWon, isWon, isWon]);
  await lesson.finish();
  expect(lesson.scene.currentBattle!.waveIndex).toBe(34);
  // None hatches before it was handed over.
  expect(lesson.scene.gameData.eggs.some(({ tier }) => tier === EggTier.COMMON)).toBe(isWon);
});

test("in space the breeder brings three of her favourite, two of them shiny, and the first lucaralizes", async () => {
  const lesson = await meet("THE_EXPERT_CRITTER_BREEDER", { party: FOUR, wave: 45, biome: BiomeId.SPACE });
  await lesson.choose(2);
  const pets = lesson.scene.getEnemyParty();
  // `shiny && variant` yields false for a plain creature and the variant's number for a shiny one,
  // so one value checks both.
  expect(pets.map((pet) => [pet.getNameToRender(), pet.shiny && pet.variant])).toEqual([
    ["Big Tippin", false],
    ["Dear Tippin", 1],
    ["Wee Tippin", 2],
  ]);
  await lesson.win();
  expect(lesson.phases.filter((phase) => phase === "LucaraPhase")).toHaveLength(1);
  expect(lesson.offers).toContain("SOOTHE_BELL");
});
