/*
 * Plays encounters in which something is given up for something else: a member, money, HP, berries
 * or other items. The tests set the party up through `before`, which runs ahead of the first
 * choice, then choose an option, pick a member where one is asked for, and compare holdings with
 * what was there earlier. Stats, ids and experience are copied before the deal, as it changes
 * them. The last test makes no choice by number and checks that repeated presses alone cost
 * nobody.
 */
import { Stat } from "../../../src/core/enums/creature";
import { MysteryEncounterType } from "../../../src/core/enums/encounter";
import { BerryType, SnareballType } from "../../../src/core/enums/item";
import { GameModes } from "../../../src/core/enums/run";
import { SpeciesId } from "../../../src/core/enums/species-id";
import { speciesStarterCosts } from "../../../src/data/starters/starter-costs";
import { mysteryEncounterRegistry } from "../../../src/encounters/registry";
import { countStacks } from "../../../src/encounters/tools/items";
import { DARK_DEAL_EXCLUDED_SPECIES } from "../../../src/encounters/tools/rare-species";
import type { Critter } from "../../../src/field/critter";
import type { PlayerCritter } from "../../../src/field/player-critter";
import { addHeldItem } from "../../../src/items/give";
import { meet, type Meeting } from "../../headless/meet";
import { expect, test } from "vitest";

/**
 * Writes each stack as its count and type id, such as "2 LEFTOVERS". The kind of a berry is not
 * part of the id, so different berries look alike here.
 */
const itemsOf = (critter: Critter) => critter.getHeldItems().map(({ type, stackCount }) => `${stackCount} ${type.id}`);
/**
 * Looks through the scene's modifiers instead of one member's held items.
 */
const owns = ({ scene }: Meeting, id: string) => scene.modifiers.some(({ type }) => type.id === id);

test("the dark deal turns a member into a rare boss of its type, which holds its items", async () => {
  // A set drops repeats, so equal sizes mean that no species is listed twice.
  expect(new Set(DARK_DEAL_EXCLUDED_SPECIES).size).toBe(DARK_DEAL_EXCLUDED_SPECIES.length);
  const deal = await meet("DARK_DEAL", {
    party: [
      ["SHELLIP", 90],
      ["SHELLIP", 90],
    ],
    // Going through the party twice gives both members a stack of two, so the boss must hold "2
    // LEFTOVERS" whichever of them was taken.
    before: ({ party }) => [...party, ...party].forEach((member) => addHeldItem(member, "LEFTOVERS")),
  });
  await deal.choose(1);
  const boss = deal.scene.getEnemyCritter()!;
  expect(deal.party).toHaveLength(1);
  expect(itemsOf(boss)).toEqual(["2 LEFTOVERS"]);
  // Both members are the same species, so the one that remains can stand in for the types of the
  // one that was given away.
  expect(boss.isBoss() && deal.party[0]!.getTypes().some((type) => boss.species.isOfType(type))).toBe(true);
  expect(speciesStarterCosts[boss.species.speciesId]).toBeGreaterThanOrEqual(6);
  expect(deal.scene.snareballCounts[SnareballType.OUTLAW_BALL]).toBeGreaterThan(0);
});

test("cheap vitamins are refused to the weak, and cost money, half the HP and the nature", async () => {
  const dealer = await meet("SHADY_VITAMIN_DEALER", {
    party: [
      ["SHELLIP", 20],
      ["SOOTKIN", 20, { hp: 5 }],
    ],
  });
  const [patient] = dealer.party as [PlayerCritter];
  // Nature, experience and price are read before the deal, which changes the first two.
  const [nature, exp, price] = [patient.getNature(), patient.exp, dealer.scene.getWaveMoneyAmount(1.5)];
  await dealer.choose(1);
  // The second member has only 5 HP. The refusal leaves the choice open, so the next pick can
  // still name the first.
  await expect(dealer.pick(1)).rejects.toThrow("well enough");
  await dealer.pick(0);
  expect(dealer.scene.money).toBe(10_000 - price);
  expect(countStacks(patient.getHeldItems())).toBe(2);
  await dealer.press("CANCEL");
  await dealer.answer(0);
  expect(patient.getNature()).not.toBe(nature);
  // The bound is 0.6 and not an exact half, which leaves room for rounding and for a maximum HP
  // that shifts meanwhile.
  expect(patient.getHpRatio()).toBeLessThan(0.6);
  expect(patient.exp).toBeGreaterThan(exp);
});

test("the salesman's creature joins with its hidden ability, and the last offer's texts are not kept", async () => {
  // Spoils the text of the shared registry entry, as an earlier offer could have done. The
  // encounter that is met next must not carry the suffix, or its tooltip would no longer end in
  // "tooltip".
  mysteryEncounterRegistry.get(MysteryEncounterType.THE_CRITTER_SALESMAN)!.options[0]!.dialogue!.buttonTooltip +=
    "_shiny";
  const sale = await meet("THE_CRITTER_SALESMAN");
  expect(sale.encounter.options[0]!.dialogue!.buttonTooltip).toMatch(/tooltip$/);
  await sale.choose(1);
  // The default party has two members, so the newcomer stands at index 2.
  const bought = sale.party[2]!;
  expect([bought.level, bought.getAbility().id]).toEqual([5, bought.species.abilityHidden]);
  expect(sale.scene.money).toBe(10_000 - Number(sale.encounter.dialogueTokens.price));
});

test("where all are born fused, the salesman's creature has the hidden ability of its second half", async () => {
  const sale = await meet("THE_CRITTER_SALESMAN", { mode: GameModes.SPLICED_ENDLESS });
  await sale.choose(1);
  const bought = sale.party[2]!;
  // A fused creature has two species, and it is the fusion species whose hidden ability counts.
  expect(bought.getAbility().id).toBe(bought.fusionSpecies!.abilityHidden);
});

test("the rich boy buys the strongest member for money and a charm", async () => {
  const offer = await meet("AN_OFFER_YOU_CANT_REFUSE", {
    party: [
      ["SHELLIP", 10],
      ["SOOTKIN", 40],
    ],
  });
  await offer.choose(1);
  expect(offer.party.map(({ level }) => level)).toEqual([10]);
  // The multiplier is three times the starter cost, but at least 10: a cost of 3 would give 9 and
  // be lifted to 10, while a cost of 4 would give 12.
  expect(offer.scene.money).toBe(
    10_000 + offer.scene.getWaveMoneyAmount(Math.max(10, 3 * speciesStarterCosts[SpeciesId.SOOTKIN]!)),
  );
  expect(owns(offer, "SHINY_CHARM")).toBe(true);
});

test("the Ravello take one berry for a candy jar, and nothing from who has no food", async () => {
  const swap = await meet("RAVELLOY", {
    // The numbers only repeat the call: two LUM berries make one stack of two, of which one is
    // left after the swap.
    before: ({ party }) => [1, 2].forEach(() => addHeldItem(party[1]!, "BERRY", [BerryType.LUM])),
  });
  expect(swap.openOptions).toEqual([1, 2]);
  await swap.choose(2);
  await expect(swap.pick(0)).rejects.toThrow("nothing of that kind");
  await swap.pick(1);
  await swap.answer(0);
  expect(itemsOf(swap.party[1]!)).toEqual(["1 BERRY"]);
  expect(owns(swap, "CANDY_JAR")).toBe(true);
});

test("the juice takes from the two with the highest base stats and gives to the rest", async () => {
  const cave = await meet("THE_STRONG_STUFF", {
    party: [
      ["SHELLIP", 30],
      ["BARDUME", 30],
      ["GNASHOR", 30],
    ],
  });
  // The numbers are copied out, so the later change of the stats can't reach them.
  const before = cave.party.map(({ stats }) => stats[Stat.ATK]!);
  await cave.choose(1);
  // `Math.sign` keeps only the direction of the change, so the test doesn't depend on how much is
  // given or taken.
  expect(cave.party.map(({ stats }, i) => Math.sign(stats[Stat.ATK]! - before[i]!))).toEqual([1, -1, -1]);
});

test("digging fills the first members that have room, and makes the shop dearer", async () => {
  const heap = await meet("TRASH_TO_TREASURE", {
    before: ({ party }) => [1, 2, 3].forEach(() => addHeldItem(party[0]!, "LEFTOVERS")),
  });
  await heap.choose(1);
  // The find is two LEFTOVERS and two SHELL_BELL. The first member has 3 LEFTOVERS and takes one
  // to reach 4, so the other goes to the second member; both bells still fit on the first.
  expect(heap.party.map(itemsOf)).toEqual([["4 LEFTOVERS", "2 SHELL_BELL"], ["1 LEFTOVERS"]]);
  expect(owns(heap, "MYSTERY_ENCOUNTER_BLACK_SLUDGE")).toBe(true);
});

test("Pabsy takes every berry, and haggling brings back two of five", async () => {
  const berries = [BerryType.APICOT, BerryType.APICOT, BerryType.STARF, BerryType.STARF, BerryType.LUM];
  const heist = await meet("ABSOLUTE_AVARICE", {
    // The slice starts at 0 for the first member and at 3 for the second, who thus gets the last
    // two berries only, STARF and LUM.
    before: ({ party }) =>
      party.forEach((member, i) => berries.slice(i * 3).forEach((berry) => addHeldItem(member, "BERRY", [berry]))),
  });
  // The berries are gone as soon as the encounter is met, before any option is chosen.
  expect(heist.party.flatMap(itemsOf)).toEqual([]);
  await heist.choose(2);
  // Two of five are returned for each member's own berries, rounded down: 5 give back 2, while 2
  // would give 0.8 and so nothing.
  expect(heist.party.map((member) => countStacks(member.getHeldItems()))).toEqual([2, 0]);
});

test("where all are born fused, the clown's Quindle too has the ability that he gives away", async () => {
  const show = await meet("CLOWNING_AROUND", { mode: GameModes.SPLICED_ENDLESS });
  await show.choose(1);
  // The dialogue token holds the ability's name, so names are compared and not ids.
  expect(show.scene.getEnemyParty()[1]!.getAbility().name).toBe(show.encounter.dialogueTokens.ability);
});

test("the clown swaps berries and rare items for as many others, and leaves plain ones", async () => {
  const show = await meet("CLOWNING_AROUND", {
    before: ({ party }) => {
      (["GOLDEN_EGG", "LUCKY_EGG"] as const).forEach((id) => addHeldItem(party[1]!, id));
      addHeldItem(party[1]!, "BASE_STAT_BOOSTER", [Stat.HP]);
      addHeldItem(party[1]!, "BERRY", [BerryType.LUM]);
    },
  });
  await show.choose(2);
  const items = itemsOf(show.party[1]!);
  expect(items).toHaveLength(4);
  // The count stays at four. The booster is untouched, the berry has become some berry again, and
  // both eggs have been replaced by items without EGG in their id.
  expect(items.filter((item) => /EGG|BERRY|BASE_STAT/.test(item))).toEqual(["1 BASE_STAT_BOOSTER", "1 BERRY"]);
});

test.each(["WEIRD_DREAM", "DARK_DEAL", "GLOBAL_TRADE_SYSTEM", "AN_OFFER_YOU_CANT_REFUSE"] as const)(
  "%s takes nobody from a player who only presses on",
  async (type) => {
    const deal = await meet(type);
    const before = deal.party.map(({ id }) => id);
    // ACTION is pressed ten times without choosing an option by number. The encounter must still
    // be open at the end, with the same members in the same order.
    for (let presses = 0; presses < 10; presses++) {
      await deal.press("ACTION");
    }
    expect([deal.isOver, deal.party.map(({ id }) => id)]).toEqual([false, before]);
  },
);
