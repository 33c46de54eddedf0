/*
 * Plays encounters that offer work, a new creature, a trade or a changed party. The tests choose
 * an option by number, then pick a member and answer a list where the encounter asks for it; a
 * refused pick rejects with the text shown to the player. Offers prepared in advance are read from
 * the encounter's `misc` before the choice and compared with the party afterwards. What a new
 * creature inherits, such as items, IVs and passives, is set on the old one before the exchange.
 */
import { expect, test, vi } from "vitest";
import type { BattleScene } from "../../../src/battle/battle-scene";
import type { SelectModifierPhase } from "../../../src/rewards/select-modifier-phase";
import { Button } from "../../../src/core/enums/button";
import { AbilityId } from "../../../src/core/enums/ability-id";
import { CritterType, Stat } from "../../../src/core/enums/creature";
import { BerryType, ModifierTier } from "../../../src/core/enums/item";
import { MoveId } from "../../../src/core/enums/move-id";
import { ChallengeId, GameModes } from "../../../src/core/enums/run";
import { BiomeId } from "../../../src/core/enums/world";
import { allSpecies } from "../../../src/data/species/all-species";
import { getTeamTransformations, type Transformation } from "../../../src/encounters/tools/dream-team";
import { generateTradeOption } from "../../../src/encounters/tools/trade-offers";
import type { Critter } from "../../../src/field/critter";
import { addHeldItem } from "../../../src/items/give";
import { CritterData } from "../../../src/save/critter-data";
import { OptionSelectUiHandler } from "../../../src/ui/options/option-select-ui-handler";
import type { Fighter } from "../../headless/fight";
import { meet } from "../../headless/meet";

const movesOf = (critter: Critter): MoveId[] => critter.moveset.map((slot) => slot!.moveId);
const itemsOf = (critter: Critter): [string, number][] =>
  critter.getHeldItems().map(({ type, stackCount }) => [type.id, stackCount]);

// The job starts with an empty purse, so the money at the end is the pay itself.
test.each([
  [60, 1030, "certainly attended"],
  [103, 1770, "certainly attended"],
  [170, 2840, "worker of the month"],
])("a courier of speed %i earns %i and comes back with 2 PP", async (speed, pay, verdict) => {
  const job = await meet("PART_TIMER", { wave: 45, money: 0, party: [["SHELLIP", 50]] });
  const [courier] = job.party;
  // Written over after the meeting and before the choice, so the pay follows from this speed and
  // not from the species.
  courier!.stats[Stat.SPD] = speed;
  await job.choose(1);
  await job.pick(0);
  expect([job.mode, job.scene.money]).toEqual(["MODIFIER_SELECT", pay]);
  expect(job.texts.join()).toContain(verdict);
  // The set merges equal numbers, so a single 2 means that every move has exactly 2 PP left.
  expect(new Set(courier!.moveset.map((move) => move!.getMovePp() - move!.ppUsed))).toEqual(new Set([2]));
});

test("a Selvane that is won over has the form of its home, its passive and both dances", async () => {
  const ball = await meet("DANCING_LESSONS", {
    biome: BiomeId.SWAMP,
    party: [
      ["SHELLIP", 30],
      ["SOOTKIN", 30, { moves: ["PROTECT", "SWORDS_DANCE"] }],
      ["WIMBLE", 30, { moves: ["SWORDS_DANCE"], hp: 0 }],
    ],
  });
  await ball.choose(3);
  // Two refusals are told apart: the first member knows no dance, and the third knows one but has
  // fainted. Neither ends the choice.
  await expect(ball.pick(0)).rejects.toThrow("no dance");
  await expect(ball.pick(2)).rejects.toThrow("no energy");
  await ball.pick(1);
  // The first row leads to SWORDS_DANCE although PROTECT comes first in the moveset, so only
  // dances are listed.
  await ball.answer(0);
  expect(ball.party[3]).toMatchObject({ formIndex: 3, passive: true });
  expect(movesOf(ball.party[3]!)).toEqual(expect.arrayContaining([MoveId.REVELATION_DANCE, MoveId.SWORDS_DANCE]));
  await ball.finish();
});

test("lunch costs four berries and wins a creature with two egg moves, two levels behind", async () => {
  const lunch = await meet("UNCOMMON_BREED", {
    before: ({ party }) => {
      for (const berry of [BerryType.STARF, BerryType.STARF, BerryType.STARF, BerryType.LUM, BerryType.LUM]) {
        addHeldItem(party[0]!, "BERRY", [berry]);
      }
    },
  });
  expect(lunch.openOptions).toEqual([1, 2]);
  await lunch.choose(2);
  const guest = lunch.party[2]!;
  // Five berries of two kinds were given and four are taken, whatever their kind, which leaves a
  // single stack of one.
  expect(itemsOf(lunch.party[0]!)).toEqual([["BERRY", 1]]);
  expect(guest.level).toBe(28);
  expect(movesOf(guest).filter((move) => guest.getEggMoves().includes(move)).length).toBeGreaterThanOrEqual(2);
});

/**
 * Set on a member as its own passives, to see that they pass to whoever takes its place.
 */
const AWAKENED = [AbilityId.STURDY, AbilityId.CLOUD_NINE, AbilityId.WIND_RIDER];

test("a traded creature leaves its items and its passives to the offer that was picked", async () => {
  const machine = await meet("GLOBAL_TRADE_SYSTEM", {
    party: [
      ["SHELLIP", 30],
      ["CAELAVOR", 70],
    ],
    before: ({ party }) => {
      party[0]!.customCritterData.triplePassives = AWAKENED;
      // `Object.assign` returns the member itself, so it is marked as passive and given its item
      // in one step.
      addHeldItem(Object.assign(party[0]!, { passive: true }), "LEFTOVERS");
    },
  });
  // A map yields its values in the order they were put in, so the first list belongs to the first
  // member and the second to the legend.
  const [ordinary, legendary] = (
    machine.encounter.misc as { tradeOptionsMap: Map<number, Critter[]> }
  ).tradeOptionsMap.values();
  expect(legendary!.map(({ level, species }) => [level, species.generation])).toEqual([
    [5, 4],
    [5, 4],
    [5, 4],
  ]);
  // Even when every species has been offered, the search ends.
  expect(generateTradeOption([...allSpecies], 300)).toBeDefined();
  await machine.choose(1);
  await machine.pick(0);
  // Answers count from 0, so this takes the second offer, which is why `ordinary![1]` is compared
  // below.
  await machine.answer(1);
  const { species, ivs, moveset } = new CritterData(ordinary![1]!);
  // The newcomer stands last, after the legend. Species, IVs and moves are those of the offer,
  // while level 30 and the passive come from the member that was given away.
  expect(new CritterData(machine.party[1]!)).toMatchObject({ species, ivs, moveset, level: 30, passive: true });
  expect(machine.party[1]!.customCritterData.triplePassives).toEqual(AWAKENED);
  expect([machine.party.length, itemsOf(machine.party[1]!)]).toEqual([2, [["LEFTOVERS", 1]]]);
  expect(machine.scene.fieldUI.getByName("Trade Background")).toBeNull();
});

test("who would trade a legend is told that the others are at level 5", async () => {
  const machine = await meet("GLOBAL_TRADE_SYSTEM", {
    party: [
      ["SHELLIP", 30],
      ["CAELAVOR", 70],
    ],
  });
  await machine.choose(1);
  await machine.pick(1);
  const rows = machine.scene.ui.getHandler<OptionSelectUiHandler>().getOptionsWithScroll();
  // The last row is no offer, so it carries no level.
  expect(rows.map(({ label }) => label.endsWith("Lv.5"))).toEqual([true, true, true, false]);
});

test("a press too many on the text before the trading machine's offers takes none, and they soon can be taken", async () => {
  const machine = await meet("GLOBAL_TRADE_SYSTEM");
  const before = machine.party.map(({ id }) => id);
  await machine.choose(1);
  const { show } = OptionSelectUiHandler.prototype;
  const { time } = machine.scene;
  let shownAt = 0;
  const hurry = vi.spyOn(OptionSelectUiHandler.prototype, "show").mockImplementation(function (
    this: OptionSelectUiHandler,
    list,
  ) {
    const isShown = show.call(this, list);
    shownAt = time.now;
    // Presses ACTION in the very moment the list appears, as a player would who is still hurrying
    // through the text.
    machine.scene.ui.processInput(Button.ACTION);
    return isShown;
  });
  await machine.pick(0);
  hurry.mockRestore();
  expect([machine.mode, machine.party.map(({ id }) => id)]).toEqual(["OPTION_SELECT", before]);
  // The press must be ignored only briefly: on the scene's clock, less than 500 ms may pass
  // between the showing of the list and the end of `pick`.
  expect(time.now - shownAt).toBeLessThan(500);
});

/**
 * Builds a `before` hook that sets one challenge of the run to a value. The challenge must be
 * among those of the game mode, or there is nothing to set.
 */
const withChallenge =
  (challenge: ChallengeId, value: number) =>
  ({ gameMode }: BattleScene): void => {
    gameMode.challenges.find(({ id }) => id === challenge)!.value = value;
  };

test("the trading machine offers only what the run's challenges let fight", async () => {
  // The value for a single type is the type's enum number plus one. Two members with three offers
  // apiece make the six that are checked below.
  const machine = await meet("GLOBAL_TRADE_SYSTEM", {
    mode: GameModes.KEWA,
    before: withChallenge(ChallengeId.SINGLE_TYPE, CritterType.WATER + 1),
  });
  const offers = [...(machine.encounter.misc as { tradeOptionsMap: Map<number, Critter[]> }).tradeOptionsMap.values()];
  expect(offers.flat().map((offer) => offer.isOfType(CritterType.WATER))).toEqual(Array(6).fill(true));
});

test("the trading machine refuses the last that may fight when it has no other of the kind", async () => {
  const machine = await meet("GLOBAL_TRADE_SYSTEM", {
    mode: GameModes.KEWA,
    party: [
      ["KERNELLE", 30],
      ["SHELLIP", 30],
    ],
    before: withChallenge(ChallengeId.SAME_CRITTER, 1),
  });
  await machine.choose(1);
  // Only KERNELLE may fight under this challenge, so giving it away would leave SHELLIP, who may
  // not.
  await expect(machine.pick(0)).rejects.toThrow("nobody in your party could fight");
});

test("a Lucky Egg is traded for an outlaw item", async () => {
  const machine = await meet("GLOBAL_TRADE_SYSTEM", { before: ({ party }) => addHeldItem(party[0]!, "LUCKY_EGG") });
  await machine.choose(3);
  await machine.pick(0);
  await machine.answer(0);
  // The offers seen elsewhere are ids only, so the tier is read from the phase that shows them.
  const { typeOptions } = machine.scene.currentPhase as SelectModifierPhase;
  expect(typeOptions.map((option) => option!.type.tier)).toEqual([ModifierTier.OUTLAW]);
  expect(itemsOf(machine.party[0]!)).toEqual([]);
});

const SIX = (["SHELLIP", "SOOTKIN", "ZARRIK", "FRONTERFLY", "GRANDHOTAIL", "FENNOCK"] as const).map(
  (species): Fighter => [species, 50],
);

test("a dream deals six new species, at most one strong and one mighty; accepted, they inherit items and IVs", async () => {
  const night = await meet("WEIRD_DREAM", { party: SIX, before: ({ party }) => addHeldItem(party[2]!, "LEFTOVERS") });
  const old = night.party.map(({ species }) => species);
  // The deal is random, so it is drawn 25 times to give a broken limit a chance to show.
  for (let i = 0; i < 25; i++) {
    const dealt = getTeamTransformations().map(({ newCritter }) => newCritter.species);
    // Six old and six new species make 12 only if no new one repeats another or one of the old.
    expect(new Set([...old, ...dealt]).size).toBe(12);
    // At most one may lie above 600, and at most one between 570 and 600, with both ends included.
    expect(dealt.filter(({ baseTotal }) => baseTotal > 600).length).toBeLessThan(2);
    expect(dealt.filter(({ baseTotal }) => baseTotal >= 570 && baseTotal <= 600).length).toBeLessThan(2);
  }
  night.party[0]!.ivs.fill(31);
  night.party[0]!.customCritterData.triplePassives = AWAKENED;
  await night.choose(1);
  expect(night.offers).toEqual(["MEMORY_MUSHROOM", "OUTLAW_BALL", "MINT", "MINT", "MINT"]);
  expect(night.party.map(({ species }) => old.includes(species))).toEqual(Array(6).fill(false));
  expect(night.party[0]!.ivs).toEqual(Array(6).fill(31));
  expect(night.party[0]!.customCritterData.triplePassives).toEqual(AWAKENED);
  // The item passes to the new creature in the same place, third in the party, and a gateau is
  // added to it.
  expect(itemsOf(night.party[2]!)).toEqual([
    ["LEFTOVERS", 1],
    ["MYSTERY_ENCOUNTER_OLD_GATEAU", 1],
  ]);
  expect(night.party.filter(({ passive }) => passive)).toHaveLength(1);
});

test("the future self fields the dreamed party, and the player's stays as it is", async () => {
  const night = await meet("WEIRD_DREAM", { before: ({ party }) => addHeldItem(party[1]!, "LEFTOVERS") });
  // A copy of the list, so that the order and the members can be compared after the battle.
  const party = [...night.party];
  const { teamTransformations } = night.encounter.misc as { teamTransformations: Transformation[] };
  await night.choose(2);
  const enemies = night.scene.getEnemyParty();
  expect(enemies.map(({ species }) => species)).toEqual(
    teamTransformations.map(({ newCritter }) => newCritter.species),
  );
  // Each dreamed creature holds one item more than the member it came from: 0 and 1 become 1 and
  // 2.
  expect(enemies.map((enemy) => itemsOf(enemy).length)).toEqual([1, 2]);
  await night.win();
  // The player's own member still has exactly its LEFTOVERS, so the dreamed copy's extra item
  // hasn't reached it.
  expect([night.party, itemsOf(party[1]!), night.offers.length]).toEqual([party, [["LEFTOVERS", 1]], 6]);
  expect(night.texts.filter((text) => text.includes("for winning"))).toEqual([]);
});

test("the future self's passive goes to a member that has none, however the others came by theirs", async () => {
  const night = await meet("WEIRD_DREAM", {
    seed: "awakened",
    before: ({ party }) => (party[0]!.customCritterData.triplePassives = [AbilityId.STURDY]),
  });
  await night.choose(2);
  await night.win();
  // The first member isn't marked as passive but has a passive of its own kind from the hook, so
  // it is passed over and the second gets the reward.
  expect(night.party.map(({ passive }) => passive)).toEqual([false, true]);
});

test("leaving the dream costs a tenth of the levels, rounded down", async () => {
  const night = await meet("WEIRD_DREAM", {
    party: [
      ["SHELLIP", 100],
      ["SOOTKIN", 9],
    ],
  });
  await night.choose(3);
  // A tenth of 100 is 10, which leaves 90. A tenth of 9 is 0.9, rounded down to 0, so that member
  // keeps its level. Progress towards the next level is 0 for both.
  expect(night.party.map(({ level, levelExp }) => [level, levelExp])).toEqual([
    [90, 0],
    [9, 0],
  ]);
});
