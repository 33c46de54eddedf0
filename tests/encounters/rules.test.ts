/*
 * Checks the rules that decide whether an encounter or an option may be offered, and the helpers
 * that act on the party or draw species. Most tests begin with the same three-member party from
 * stand(), so expected results are slots of that party: 0 is fiery and hurt, 1 is watery and
 * burned, 2 is fiery and fainted. Requirements are asked in two ways, meetsRequirement for a yes
 * or no and queryParty for the members who qualify, and the two treat fainted members differently.
 * The last tests cover the golden net's pool and the option cursor, which needs no scene.
 */
import { expect, test } from "vitest";
import { AbilityId } from "../../src/core/enums/ability-id";
import { Button } from "../../src/core/enums/button";
import { CritterType, StatusEffect } from "../../src/core/enums/creature";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { speciesStarterCosts } from "../../src/data/starters/starter-costs";
import { MysteryEncounter } from "../../src/encounters/mystery-encounter";
import {
  AbilityRequirement,
  CanLearnMoveRequirement,
  CombinationCritterRequirement,
  HealthRatioRequirement,
  MoveRequirement,
  StatusEffectRequirement,
  TypeRequirement,
} from "../../src/encounters/requirements/critter";
import { HeldItemRequirement } from "../../src/encounters/requirements/held-items";
import {
  MoneyRequirement,
  PartySizeRequirement,
  PersistentModifierRequirement,
  WaveModulusRequirement,
  WaveRangeRequirement,
} from "../../src/encounters/requirements/scene";
import { GOLDEN_BUG_NET_SPECIES_POOL } from "../../src/encounters/tools/golden-bug-net";
import {
  applyDamageToCritter,
  applyHpChangeToCritter,
  getHighestLevelPlayerCritter,
  getRandomPlayerCritter,
} from "../../src/encounters/tools/party";
import { getRandomSpeciesByStarterCost } from "../../src/encounters/tools/species";
import { getNeighbour } from "../../src/ui/encounters/option-grid";
import { fight } from "../headless/fight";
import { option } from "./made-up";

const { FIRE, WATER } = CritterType;
const { Some, Every } = CombinationCritterRequirement;

/**
 * The numbers are chosen to sit on the edges of the rules below: 57 and 50 of 100 HP on either
 * side of 0.51, wave 33 as the third of its ten, exactly 500 money, and a highest level that
 * belongs to the fainted member. Changing one of them shifts results in several tests.
 */
async function stand() {
  const { scene } = await fight({
    mine: [
      ["SOOTKIN", 50, { types: ["FIRE"], stats: { HP: 100 }, hp: 57, items: ["LEFTOVERS"] }],
      [
        "SHELLIP",
        50,
        {
          types: ["WATER"],
          stats: { HP: 100 },
          hp: 50,
          ability: "INTIMIDATE",
          status: "BURN",
          items: ["LEFTOVERS", "SHELL_BELL"],
        },
      ],
      ["SOOTKIN", 60, { types: ["FIRE"], hp: 0, moves: ["THIEF"] }],
    ],
    foes: [["WIMBLE", 5]],
    wave: 33,
  });
  scene.money = 500;
  return scene;
}

/**
 * Slot 1 alone answers to this, which lets the combinations below show which of their parts was
 * used.
 */
const intimidating = new AbilityRequirement(AbilityId.INTIMIDATE, true);

// oxfmt-ignore
test.each([
  ["waves up to this one",        new WaveRangeRequirement([-1, 33]),                          true],
  ["later waves",                 new WaveRangeRequirement([34, 180]),                         false],
  ["a range upside down",         new WaveRangeRequirement([50, 40]),                          true],
  ["the third of ten waves",      new WaveModulusRequirement([1, 2, 3], 10),                   true],
  ["three members",               new PartySizeRequirement([3, 6], false),                     true],
  ["three who can fight",         new PartySizeRequirement([3, 6], true),                      false],
  ["all the money",               new MoneyRequirement(500),                                   true],
  ["the wave's price",            new MoneyRequirement(0, 1),                                  false],
  ["two of an item",              new PersistentModifierRequirement("TurnHealModifier", 2),    true],
  ["two fiery ones who stand",    new TypeRequirement(FIRE, { minNumberOfCritter: 2 }),                          false],
  ["two fiery ones",              new TypeRequirement(FIRE, { excludeFainted: false, minNumberOfCritter: 2 }),                         true],
])("a requirement for %s", async (_name, requirement, holds) => {
  await stand();
  // Slot 2 has fainted, so three members are in the party but not three who can fight. Likewise
  // one fiery member stands, short of the two asked for, until excludeFainted is false and slot 2
  // counts as well. An upside-down range such as 50 to 40 holds at wave 33 instead of ruling it
  // out.
  expect(requirement.meetsRequirement()).toBe(holds);
});

// oxfmt-ignore
test.each([
  ["no fire",                   new TypeRequirement(FIRE, { invertQuery: true }),                 [1]],
  ["a thief who can fight",     new MoveRequirement(MoveId.THIEF, true),                  []],
  ["no status",                 new StatusEffectRequirement(StatusEffect.NONE),           [0, 2]],
  ["more than half its HP",     new HealthRatioRequirement([0.51, 1]),                    [0]],
  ["an item besides this one",  new HeldItemRequirement("TurnHealModifier", 1, true),     [1]],
  ["a move it can't learn",     new CanLearnMoveRequirement(MoveId.STRUGGLE),             []],
  ["one or else the other",     Some(intimidating, new TypeRequirement(FIRE)),            [1]],
  ["fire, or else the other",   Some(new TypeRequirement(FIRE, { minNumberOfCritter: 2 }), intimidating), [1]],
  ["both",                      Every(intimidating, new TypeRequirement([FIRE, WATER])),  [1]],
])("who qualifies for %s", async (_name, requirement, slots) => {
  const { party } = await stand();
  // Some is no union: it yields the members of the first part that is met. Intimidation or fire
  // gives slot 1 and not slots 0 and 1, and two fiery members who stand cannot be found, so that
  // part gives way to slot 1. Every keeps those whom all parts share. A fainted member can still
  // qualify, as slot 2 does for having no status.
  expect(requirement.queryParty(party).map((member) => party.indexOf(member))).toEqual(slots);
});

test("the only secondary creature is never made the primary one", async () => {
  const { party } = await stand();
  const needing = (helpers: CritterType[]) =>
    new MysteryEncounter({
      primaryCritterRequirements: [intimidating],
      secondaryCritterRequirements: [new TypeRequirement(helpers)],
    });
  // Slot 1 is the one intimidating member and also the one of type WATER. Taken as primary it
  // leaves nobody to be secondary, so the encounter must not be offered.
  expect(needing([WATER]).meetsRequirements()).toBe(false);
  const encounter = needing([WATER, FIRE]);
  expect(encounter.meetsRequirements()).toBe(true);
  // With FIRE allowed as well, slot 1 is struck from the helpers and slots 0 and 2 remain, the
  // fainted one included.
  expect([encounter.primaryCritter, ...encounter.secondaryCritter].map((member) => party.indexOf(member!))).toEqual([
    1, 0, 2,
  ]);
});

test("requirements tell the texts what they found, except inverted ones", async () => {
  await stand();
  const encounter = new MysteryEncounter({
    options: [
      option({ requirements: [new MoneyRequirement(700)] }),
      option({
        primaryCritterRequirements: [
          new HealthRatioRequirement([0.5, 1]),
          new TypeRequirement(WATER, { invertQuery: true }),
        ],
      }),
    ],
  });
  // The price of 700 becomes a token although the party has 500, since an option that cannot be
  // chosen still has to name its price. For the second option slot 0 alone passes both
  // requirements, hence 57%. The inverted type requirement adds no token.
  encounter.populateDialogueTokensFromRequirements();
  expect(encounter.dialogueTokens).toEqual({
    primaryName: "Sootkin",
    option1Money: "700",
    option2PrimaryName: "Sootkin",
    option2PrimaryHealthRatio: "57%",
  });
});

test("damage spares the last HP, and the last one standing is never taken", async () => {
  const { party } = await stand();
  // Slot 2 has the higher level, 60, but has fainted, so the choice falls on slot 0.
  expect(getHighestLevelPlayerCritter()).toBe(party[0]);
  // Damage stops at 1 HP, whereas a plain HP change may go down to 0. After both lines slot 0 is
  // the last one standing, which the draws below depend on.
  applyDamageToCritter(party[0]!, 1000);
  applyHpChangeToCritter(party[1]!, -1000);
  expect(party.map(({ hp }) => hp)).toEqual([1, 0, 0]);
  // One draw could miss slot 0 by luck, so twenty are made.
  const leavers = Array.from({ length: 20 }, () => getRandomPlayerCritter({ isAllowed: true, mayLeave: true }));
  expect(leavers).not.toContain(party[0]);
});

test("the search for a starter goes down in cost before it goes up", async () => {
  await stand();
  // Lists the species at the given costs, to be handed over as the ones that may not be drawn.
  // Object keys are strings and have to become numbers again before they can serve as ids.
  const costing = (...costs: number[]) =>
    Object.keys(speciesStarterCosts)
      .map(Number)
      .filter((id: SpeciesId) => costs.includes(speciesStarterCosts[id]!));
  // With cost 3 used up the search steps down to 2. With 1 to 3 used up nothing is left below, and
  // it turns up to 4.
  expect(speciesStarterCosts[getRandomSpeciesByStarterCost(3, costing(3))]).toBe(2);
  expect(speciesStarterCosts[getRandomSpeciesByStarterCost(3, costing(1, 2, 3))]).toBe(4);
  expect(getRandomSpeciesByStarterCost(3, [], { types: [CritterType.STELLAR] })).toBe(SpeciesId.GRENNICK);
});

test("the golden net draws bugs only", async () => {
  await stand();
  // A bug in the pool that is swapped for a species of another type takes its weight out of the
  // sum, which then misses 1002.
  const bugs = GOLDEN_BUG_NET_SPECIES_POOL.filter(([id]) => getCritterSpecies(id)!.isOfType(CritterType.BUG));
  expect(bugs.reduce((sum, [, weight]) => sum + weight, 0)).toBe(1002);
});

test.each([2, 3, 4])("among %i options the cursor gets from anywhere to everywhere", (count) => {
  // Place 0 to place count are count + 1 places, so there is one more than there are options: with
  // two options, places 0, 1 and 2.
  for (let start = 0; start <= count; start++) {
    const reached = new Set([start]);
    // Iterating a Set also visits what is added on the way, so this one loop follows the cursor
    // until no new place turns up. A place outside the grid would show too, by making the set too
    // large.
    for (const place of reached) {
      [Button.UP, Button.DOWN, Button.LEFT, Button.RIGHT].forEach((way) =>
        reached.add(getNeighbour(count, place, way)),
      );
    }
    expect(reached.size).toBe(count + 1);
  }
});
