import { expect, test } from "vitest";
import { AbilityId } from "../../../src/core/enums/ability-id";
import { CritterType } from "../../../src/core/enums/creature";
import { MoveId } from "../../../src/core/enums/move-id";
import { ChallengeId, GameModes } from "../../../src/core/enums/run";
import { UiMode } from "../../../src/core/enums/ui-mode";
import { SpeciesId } from "../../../src/core/enums/species-id";
import { phases } from "../../../src/core/phase";
import { getCritterSpecies } from "../../../src/data/species/all-species";
import { scrambleSecondType } from "../../../src/encounters/tools/scrambling";
import type { Critter } from "../../../src/field/critter";
import { applyAbilityOverrideToCritter } from "../../../src/field/critter/abilities";
import { mayFight } from "../../../src/field/critter/life/shapes";
import { addHeldItem, makeModifierType } from "../../../src/items/give";
import type { Fighter } from "../../headless/fight";
import { meet } from "../../headless/meet";

function fuse(critter: Critter): void {
  critter.generateFusionSpecies();
  Object.assign(critter, { fusionSpecies: getCritterSpecies(SpeciesId.GNASHOR), fusionFormIndex: 0 });
  critter.fusionAbilityIndex = 0;
}

test("who has fainted leaves it to a healthy member to find the way, and to learn from it", async () => {
  const sea = await meet("LOST_AT_SEA", {
    party: [
      ["EBBIN", 30],
      ["SOOTKIN", 30],
      ["SOOTKIN", 30],
    ],
    before: ({ party }) => {
      party.slice(1).forEach(({ compatibleTms }) => compatibleTms.push(MoveId.SURF));
      party[1]!.hp = 0;
    },
  });
  const guide = sea.party[2]!;
  const { exp } = guide;
  await sea.choose(1);
  await sea.finish();
  expect(guide.exp).toBeGreaterThan(exp);
});

test("a patient who is released in the shop suffers no side effects", async () => {
  const dealer = await meet("SHADY_VITAMIN_DEALER");
  await dealer.choose(1);
  await dealer.pick(1);
  dealer.scene.removeCritterFromPlayerParty(dealer.party[1]!);
  await dealer.press("CANCEL");
  await dealer.answer(0);
  expect(dealer.isOver).toBe(true);
  expect(dealer.phases).not.toContain("PartyExpPhase");
});

test("a full party makes room for the salesman's creature, after a look at it", async () => {
  const sale = await meet("THE_CRITTER_SALESMAN", { party: Array<Fighter>(6).fill(["SHELLIP", 30]) });
  await sale.choose(1);
  await sale.answer(0);
  await sale.press("CANCEL");
  await sale.answer(1);
  await sale.pick(3);
  await sale.finish();
  expect(sale.party.map(({ level }) => level < 30)).toEqual([false, false, false, true, false, false]);
});

test("whoever only confirms keeps the full party as it is, after a look at who would have joined", async () => {
  const sale = await meet("THE_CRITTER_SALESMAN", { party: Array<Fighter>(6).fill(["SHELLIP", 30]) });
  await sale.choose(1);
  for (const shown of [UiMode.SUMMARY, UiMode.CONFIRM]) {
    await sale.press("ACTION");
    expect(sale.scene.ui.getMode()).toBe(shown);
  }
  await sale.press("ACTION");
  await sale.finish();
  expect(sale.party.map(({ level }) => level)).toEqual(Array(6).fill(30));
});

test("under a single-type challenge the dark deal brings that type", async () => {
  const trait = { types: ["WATER" as const] };
  const deal = await meet("DARK_DEAL", {
    mode: GameModes.KEWA,
    party: [
      ["SHELLIP", 90, trait],
      ["SHELLIP", 90, trait],
    ],
    before: ({ gameMode }) => {
      const challenge = gameMode.challenges.find(({ id }) => id === ChallengeId.SINGLE_TYPE)!;
      Object.assign(challenge, { value: CritterType.GHOST + 1, hooks: {} });
    },
  });
  await deal.choose(1);
  expect(deal.scene.getEnemyCritter()!.species.isOfType(CritterType.GHOST)).toBe(true);
});

test("under a single-generation challenge the dark deal brings one that may fight for the player", async () => {
  const deal = await meet("DARK_DEAL", {
    mode: GameModes.CHALLENGE,
    before: ({ gameMode, party }) => {
      const challenge = gameMode.challenges.find(({ id }) => id === ChallengeId.SINGLE_GENERATION)!;
      challenge.value = party[0]!.species.generation;
    },
  });
  await deal.choose(1);
  expect(mayFight(deal.scene.getEnemyCritter()!.species)).toBe(true);
});

test.each([
  ["the first", 1, [2, 0]],
  ["the next with room", 4, [4, 1]],
])("with every Amulet Coin, %s gets a Shell Bell from the Ravello, and an event gives more", async (_, held, bells) => {
  const swap = await meet("RAVELLOY", {
    party: [
      ["SHELLIP", 30, { items: ["SHELL_BELL"] }],
      ["SOOTKIN", 30],
    ],
    before: (scene) => {
      scene.party[0]!.getHeldItems()[0]!.stackCount = held;
      const coins = makeModifierType("AMULET_COIN", scene.party)!.newModifier()!;
      scene.addModifier(Object.assign(coins, { stackCount: 5 }));
      scene.eventManager.getRavelloyBuff = () => ["AMULET_COIN", "CANDY_JAR"];
    },
  });
  await swap.choose(1);
  Reflect.deleteProperty(swap.scene.eventManager, "getRavelloyBuff");
  expect(swap.party.map((member) => member.getHeldItems()[0]?.stackCount ?? 0)).toEqual(bells);
  expect(swap.scene.modifiers.map(({ type }) => type.id)).toContain("CANDY_JAR");
});

test.each([
  ["abilityIndex", () => {}],
  ["fusionAbilityIndex", fuse],
] as const)(
  "a trainee learns an ability by its %s, also in place of one from a fire or a clown",
  async (key, shape) => {
    const gym = await meet("TRAINING_SESSION", { before: ({ party }) => shape(party[0]!) });
    const trainee = gym.party[0]!;
    applyAbilityOverrideToCritter(trainee, AbilityId.HEATPROOF);
    await gym.choose(3);
    await gym.pick(0);
    await gym.answer(1);
    await gym.win();
    expect(trainee[key]).toBeGreaterThan(0);
    expect(trainee.getAbility().name).toBe(gym.encounter.dialogueTokens.ability);
  },
);

test("a fused member is made heatproof, and given a second type, like any other", async () => {
  const party: Fighter[] = [["SHELLIP", 30]];
  const fire = await meet("FIERY_FALLOUT", { party, before: (scene) => fuse(scene.party[0]!) });
  const member = fire.party[0]!;
  member.customCritterData.ability = -1;
  await fire.choose(2);
  expect(member.getAbility().id).toBe(AbilityId.HEATPROOF);
  const types = member.getTypes();
  scrambleSecondType(member);
  expect(member.getTypes()[0]).toBe(types[0]);
  expect(types).not.toContain(member.getTypes()[1]);
});

test("a fused member that has transformed keeps its icon, and learns a move beside its own", async () => {
  const road = await meet("SLUMBERING_BARDUME", {
    party: [["SHELLIP", 90, { moves: ["TRANSFORM"] }]],
    before: ({ party }) => (fuse(party[0]!), addHeldItem(party[0]!, "LEFTOVERS")),
  });
  const mimic = road.party[0]!;
  await road.choose(1);
  await road.press("ACTION", "ACTION");
  expect(mimic.getMoveset()).toHaveLength(4);
  road.scene.updateModifiers(true, { instant: true });
  road.scene.unshiftPhase(phases.create("LearnMovePhase", road.party[0]!, MoveId.CRUNCH));
  await road.win();
  expect(mimic.moveset.slice(0, 2).map((slot) => slot!.moveId)).toEqual([MoveId.TRANSFORM, MoveId.CRUNCH]);
});
