/*
 * Plays runs under challenge rules and checks what these allow: who may fight, be caught, fused,
 * evolved or released, and what starters and random species are given. A test copies challenges
 * into the scene's gameMode, then asks a question, tells of an event, or plays a turn in a staged
 * fight. The challenges have to be in place before partyFormed or starterMade is told, since that
 * is when they act on the party. Many tests rest on canFight, which judges a member as things
 * stand, and refuseLoss, which gives the reason why members can't be spared, or null.
 */
import { describe, expect, test } from "vitest";
import { getBuiltAbilities } from "../../src/abilities/ability";
import type { BattleScene } from "../../src/battle/battle-scene";
import { ask, tell } from "../../src/battle/moments";
import { canFight, refuseLoss } from "../../src/battle/line-up";
import { AbilityId } from "../../src/core/enums/ability-id";
import { CritterType, Gender } from "../../src/core/enums/creature";
import { EvolutionItem } from "../../src/core/enums/evolution-item";
import { FormChangeItem } from "../../src/core/enums/form-change-item";
import { SnareballType } from "../../src/core/enums/item";
import { ChallengeId, GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { globalScene } from "../../src/core/global-scene";
import { phases } from "../../src/core/phase";
import { getLevelTotalExp } from "../../src/core/rules/growth";
import { t } from "../../src/core/text/i18n";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { refuseFusion } from "../../src/field/critter/life/fusion";
import { PlayerCritter } from "../../src/field/player-critter";
import {
  EvolutionItemModifierType,
  FormChangeItemModifierType,
  SmartFormChangeItemModifierType,
} from "../../src/items/kinds/forms";
import { copyChallenge } from "../../src/run/challenges/copy-challenge";
import { getGameMode } from "../../src/run/game-mode/modes";
import type { BestiaryAttrProps } from "../../src/save/collection/bestiary";
import type { SessionSaveData } from "../../src/save/records/session-save-data";
import { CritterData } from "../../src/save/critter-data";
import { getFormChangeItemsModifiers, toggleFormChangeItem } from "../../src/ui/battle/party/form-change-items";
import { setUpBattle } from "../field/stage";
import { type Fight, type Fighter, fight, throwBall, use } from "../headless/fight";
import { meet } from "../headless/meet";

/**
 * Replaces the whole list of challenges, so that nothing but the given one answers what the test
 * asks. A test that needs a second challenge pushes it onto the list afterwards.
 */
async function beginWith(id: ChallengeId, value: number): Promise<BattleScene> {
  const scene = await setUpBattle();
  scene.gameMode.challenges = [copyChallenge({ id, value, severity: 0 })];
  return scene;
}

// Strong and weak hits swap places, 2 becoming 0.5 and the reverse. No effect at all has no
// reciprocal, so 0 is treated like 0.5 and also gives 2.
test.each([
  [0, 2],
  [0.5, 2],
  [1, 1],
  [2, 0.5],
])("an inverse battle turns %d into %d", async (before, after) => {
  await beginWith(ChallengeId.INVERSE_BATTLE, 1);
  expect(ask("chartFactor", {}, before)).toBe(after);
});

test.each([
  [0, true, true],
  [1, false, true],
  [2, true, false],
  [3, false, false],
])("limited support at %d heals: %s, sells: %s", async (value, heals, sells) => {
  const { gameMode } = await beginWith(ChallengeId.LIMITED_SUPPORT, value);
  // barsRest is negated because the table says whether healing is allowed. Value 1 takes away
  // healing, 2 takes away the shop, and 3 takes away both.
  expect([!ask("barsRest", {}), gameMode.getShopStatus()]).toEqual([heals, sells]);
});

test("a saved challenge works though no screen offers it, and an unknown one is refused", async () => {
  await beginWith(ChallengeId.LOWER_STARTER_POINTS, 3);
  // The challenge's value is taken off the points: 10 - 3 = 7.
  expect(ask("starterPoints", {}, 10)).toBe(7);
  expect(() => copyChallenge({ id: 99 as ChallengeId, value: 1, severity: 0 })).toThrow("Unknown challenge copied");
});

test("a fresh start takes away a bought passive, and what came with a form: its name, machine moves and stats", async () => {
  await beginWith(ChallengeId.FRESH_START, 1);
  const species = getCritterSpecies(SpeciesId.FLICKETT)!;
  // Two creatures alike in all but the form, the starter in form 1 and the other in form 0. Fixed
  // ivs and nature matter here: if they were rolled, the stats could differ for reasons other than
  // the form, and the final comparison would fail.
  const [starter, plain] = [1, 0].map(
    (form) =>
      new PlayerCritter(species, 5, {
        abilityIndex: 0,
        formIndex: form,
        gender: 0,
        shiny: false,
        variant: 0,
        ivs: Array(6).fill(15),
        nature: 0,
      }),
  );
  starter!.customCritterData.passive = AbilityId.STURDY;
  const traits = (critter: PlayerCritter) => {
    const { name, compatibleTms, stats, hp } = critter;
    return { name, compatibleTms, stats, hp, passive: critter.getPassiveAbility().id };
  };
  // Without this check the last one would prove nothing, as the two might have been equal before
  // starterMade was told.
  expect(traits(starter!)).not.toEqual(traits(plain!));
  tell("starterMade", { critter: starter! });
  expect(traits(starter!)).toEqual(traits(plain!));
});

describe("in the challenge of one line", () => {
  // The challenge comes in only after the fight has been set up, and firstLine is emptied, so the
  // line is settled by the event that each test tells afterwards, partyFormed or runRebuilt. Until
  // then no line is named.
  async function begin(...mine: Fighter[]): Promise<Fight> {
    const battle = await fight({ mine, foes: [["WIMBLE", 50]], mode: GameModes.CHALLENGE, double: false });
    battle.scene.run.firstLine = [];
    battle.scene.gameMode.challenges = [copyChallenge({ id: ChallengeId.SAME_CRITTER, value: 1, severity: 0 })];
    return battle;
  }

  /** Six of a line, of whom so many stand, and the first is released for one that has been caught. */
  async function swapFirst(standing: number): Promise<boolean[]> {
    // An undefined hp leaves the member as it was made, while 0 makes it faint. With standing at
    // 1, only the first one can fight.
    const party = Array.from({ length: 6 }, (_, i): Fighter => ["SHELLIP", 50, { hp: i < standing ? undefined : 0 }]);
    const battle = await begin(...party);
    // This has to come before the throw, because it settles the line while the original first
    // member is still there.
    tell("partyFormed", battle.scene);
    battle.chosenMember = 0;
    battle.scene.snareballCounts[SnareballType.MASTER_BALL] = 1;
    await battle.turn(throwBall("MASTER_BALL"));
    return battle.scene.party.map(canFight);
  }

  test("it is that of the first from the start, whoever was caught and stands before it", async () => {
    // The caught WIMBLE now stands first and may not fight, while the five remaining SHELLIP may.
    // Had the line been read from whoever stands first now, the result would be the other way
    // round.
    expect(await swapFirst(6)).toEqual([false, true, true, true, true, true]);
  });

  test("a save that doesn't name it has it from those who were there from the start", async () => {
    const { scene } = await begin(["WIMBLE", 50], ["SHELLIP", 50]);
    // A metBiome of -1 marks a member that was there from the start. Only the second one gets it,
    // so the line must come from SHELLIP although WIMBLE stands before it.
    scene.party[1]!.metBiome = -1;
    await tell("runRebuilt", { save: {} as SessionSaveData });
    expect(scene.party.map(canFight)).toEqual([false, true]);
  });

  test("the last who may fight is not released for somebody else", async () => {
    // The refusal reaches the test as a rejected turn, which swapFirst passes on because it awaits
    // it.
    await expect(swapFirst(1)).rejects.toThrow("nobody in your party could fight");
  });

  test("nor for a guest, who goes by itself", async () => {
    const { scene } = await begin(["SHELLIP", 50], ["SHELLIP", 50]);
    tell("partyFormed", scene);
    const [last, guest] = scene.party;
    expect(refuseLoss([last!])).toBeNull();
    // Nothing but this flag changes between the two questions. The guest can still fight, but it
    // doesn't count as somebody who would remain, so the last member can't be spared any more.
    guest!.customCritterData.jiehuReleaseOnExit = true;
    expect(refuseLoss([last!])).toContain("nobody in your party could fight");
  });

  test("nor is the one whose partner lets others fight", async () => {
    const { scene } = await begin(["SHELLIP", 50], ["WIMBLE", 50]);
    tell("partyFormed", scene);
    const [first, other] = scene.party;
    // The fusion comes after partyFormed, so the line is still that of SHELLIP. WIMBLE may fight
    // only because it shares EBBIN with the first member. Once that one is gone the link is gone
    // too, so refuseLoss has to judge the party as it would be after the loss, not as it is now.
    first!.fusionSpecies = other!.fusionSpecies = getCritterSpecies(SpeciesId.EBBIN)!;
    expect(scene.party.map(canFight)).toEqual([true, true]);
    expect(refuseLoss([first!])).toContain("nobody in your party could fight");
  });
});

// Both rows throw the same ball at the same foe, so the wave alone decides. On 21 the catch joins
// the party, making two. On 22 the party stays at one and the refusal is shown.
test.each([
  [21, 2, false],
  [22, 1, true],
])(
  "limited catch: who is caught on wave %i makes a party of %i, and the player is told why not: %s",
  async (wave, size, isTold) => {
    const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 5]], mode: GameModes.CHALLENGE, wave });
    const { gameMode, party, snareballCounts } = battle.scene;
    gameMode.challenges = [copyChallenge({ id: ChallengeId.LIMITED_CATCH, value: 1, severity: 0 })];
    snareballCounts[SnareballType.MASTER_BALL] = 1;
    await battle.turn(throwBall("MASTER_BALL"));
    expect(party).toHaveLength(size);
    expect(battle.texts.includes(t("challenges:limitedCatch.refusal"))).toBe(isTold);
  },
);

/** Every member gains a level in a run with these challenges. */
async function grow(
  species: Fighter[0],
  size: number,
  level: number,
  rules: [ChallengeId, number][],
  traits: Partial<PlayerCritter> = {},
): Promise<Fight> {
  const mine = Array.from({ length: size }, (): Fighter => [species, level]);
  const battle = await fight({ mine, foes: [["WIMBLE", 5]], mode: GameModes.CHALLENGE, double: false, wave: 41 });
  const { party, gameMode } = battle.scene;
  gameMode.challenges = rules.map(([id, value]) => copyChallenge({ id, value, severity: 0 }));
  // Told once the challenges are set and before the traits are put on, so a rule that depends on
  // the first line sees the plain species.
  tell("partyFormed", battle.scene);
  const levelUps = party.map((member, i) => {
    Object.assign(member, traits);
    // The distance between two totals is what one level costs at this species' growth rate. Each
    // member gets just that much, and so rises from level to level + 1 and no further.
    const exp =
      getLevelTotalExp(level + 1, member.species.growthRate) - getLevelTotalExp(level, member.species.growthRate);
    return phases.create("ShowPartyExpBarPhase", i, exp);
  });
  // Put at the front of the queue, so that the turn played next runs the level gains first.
  battle.scene.unshiftPhase(...levelUps);
  await battle.turn();
  return battle;
}

// Challenges for one type take the type's number plus one, here and in the tests below, whereas a
// generation is given as its own number.
test.each([
  [ChallengeId.SINGLE_TYPE, CritterType.WATER + 1],
  [ChallengeId.SINGLE_GENERATION, 1],
])("random species are such as another challenge lets fight", async (id, value) => {
  const { scene } = await grow("SHELLIP", 6, 9, [
    [ChallengeId.SUIJI, 1],
    [id, value],
  ]);
  expect(scene.party.map(({ species }) => species.speciesId)).not.toContain(SpeciesId.SHELLIP);
  expect(scene.party.every(canFight)).toBe(true);
});

// What counts is whether level ten is reached on the way. Going from 9 to 11 passes it without
// stopping there and still counts, but from 10 to 11 it is already behind. For this reason the
// tests of random species let their party grow from level 9.
test.each([
  [9, 10, true],
  [9, 11, true],
  [10, 11, false],
])("from level %i to %i a member turns into a random species: %s", async (lastLevel, level, isDue) => {
  await beginWith(ChallengeId.SUIJI, 1);
  const critter = new PlayerCritter(getCritterSpecies(SpeciesId.SHELLIP)!, level);
  expect(!!tell("levelsGained", { critter, level, lastLevel })).toBe(isDue);
});

test("a random species comes in its first form, and with another ability for a fusion too", async () => {
  // The form starts at 1, so finding 0 afterwards shows that it was reset and not merely left
  // alone.
  const partner = { fusionSpecies: getCritterSpecies(SpeciesId.WIMBLE)!, formIndex: 1 };
  const { scene } = await grow("EBBIN", 6, 9, [[ChallengeId.SUIJI, 2]], partner);
  // A female may be of one of the few species that have a form for her.
  const others = scene.party.filter((member) => member.getFormKey() !== "female");
  expect(others.filter(({ formIndex }) => formIndex !== 0)).toEqual([]);
  // All six began with the same species and the same partner, so a single shared ability would
  // mean that none had been dealt anew. Asking for more than one lets a few of them coincide by
  // chance.
  expect(new Set(scene.party.map((member) => member.getAbility().id)).size).toBeGreaterThan(1);
});

test.each([
  ["in the form of its sex", "JELLIN", [Gender.FEMALE, "female"]],
  ["without a sex that it can't have", "SISYROLL", [Gender.GENDERLESS, ""]],
] as const)("or %s", async (_, species, expected) => {
  // SAME_CRITTER narrows the random draw to the member's own line, which makes the outcome
  // predictable enough to name its sex and form.
  const rules: [ChallengeId, number][] = [
    [ChallengeId.SUIJI, 1],
    [ChallengeId.SAME_CRITTER, 1],
  ];
  // FEMALE is forced on the member whatever its species, so SISYROLL begins with a sex it can't
  // have and must lose it in the change.
  const { scene } = await grow(species, 1, 9, rules, { gender: Gender.FEMALE });
  expect(scene.party.map((member) => [member.gender, member.getFormKey()])).toEqual([expected]);
});

test.each([
  [1, ["STRAWK"]],
  [2, ["EFFIGAW", "STRAWK"]],
])("of %i members the last that a challenge lets fight does not evolve out of it", async (size, species) => {
  const { scene, texts } = await grow("STRAWK", size, 22, [[ChallengeId.SINGLE_TYPE, CritterType.NORMAL + 1]]);
  // Gaining level 23 would let each STRAWK evolve into EFFIGAW, which may not fight here. Of two,
  // one evolves and the other is held back. Sorting makes it irrelevant which one that is, and the
  // message must appear just once.
  expect(scene.party.map((member) => SpeciesId[member.species.speciesId]).toSorted()).toEqual(species);
  expect(texts.filter((text) => text === t("partyUiHandler:lastFighter"))).toHaveLength(1);
});

test.each([
  ["STRAWK", "SHELLIP", "As a fusion, Strawk\ncouldn't fight in this challenge!"],
  ["SHELLIP", "STRAWK", null],
  ["SHELLIP", "EBBIN", null],
] as const)(
  "where only flying ones may fight, what keeps %s from taking in %s is: %s",
  async (species, partner, why) => {
    // The third member, a STRAWK, takes no part in the fusion and may still fight. A refusal is
    // therefore about the fused creature itself and not about a party with nobody left.
    const mine: Fighter[] = [species, partner, "STRAWK" as const].map((name) => [name, 20]);
    const { scene } = await fight({ mine, foes: [["WIMBLE", 5]], mode: GameModes.CHALLENGE });
    scene.gameMode.challenges = [
      copyChallenge({ id: ChallengeId.SINGLE_TYPE, value: CritterType.FLYING + 1, severity: 0 }),
    ];
    const [first, second] = scene.party;
    expect(refuseFusion(first!, [second!])).toBe(why);
  },
);

describe("the last who may fight", () => {
  /** In a run for one type, beside somebody of the same species who has fainted. */
  async function stand(species: Fighter[0], type: CritterType): Promise<PlayerCritter[]> {
    // The fainted twin is what makes the first member the last who may fight. A test lifts the
    // restriction by setting the twin's hp to 1, with nothing else about the party changed.
    const mine: Fighter[] = [
      [species, 20],
      [species, 20, { hp: 0 }],
    ];
    const { scene } = await fight({ mine, foes: [["WIMBLE", 5]], mode: GameModes.CHALLENGE });
    scene.gameMode.challenges = [copyChallenge({ id: ChallengeId.SINGLE_TYPE, value: type + 1, severity: 0 })];
    return scene.party;
  }

  test.each([
    ["a stone", "EBBIN" as const, new EvolutionItemModifierType(EvolutionItem.EMBER_SHARD)],
    ["a plate", "OSTRUGAN" as const, new FormChangeItemModifierType(FormChangeItem.FIST_PLATE)],
    ["a key to any form", "OSTRUGAN" as const, new SmartFormChangeItemModifierType()],
  ])("is not led out of one type by %s", async (_, species, { selectFilter }) => {
    const [member, other] = await stand(species, CritterType.NORMAL);
    // The filter gives the reason for a refusal, or null if the item may be used. It was taken off
    // its item type by destructuring, so it is called without a this and must manage with the
    // member alone.
    expect(selectFilter!(member!)).toContain("nobody in your party could fight");
    other!.hp = 1;
    expect(selectFilter!(member!)).toBeNull();
  });

  test("keeps the form that lets it fight, whether the player or the battle would take that away", async () => {
    const [plated, other] = await stand("OSTRUGAN", CritterType.FIGHTING);
    // Both need the fighting form: the first to be allowed to fight at all, the twin so that it
    // can stand in as soon as it has hp.
    for (const member of [plated!, other!]) {
      member.setForm(member.species.forms.findIndex(({ formKey }) => formKey === "fighting"));
    }
    globalScene.addModifier(new FormChangeItemModifierType(FormChangeItem.FIST_PLATE).newModifier(plated!));
    expect(toggleFormChangeItem(plated!, 0)).toContain("nobody in your party could fight");
    // A refused toggle must leave the item switched on, so the check has to come before any change
    // is made.
    expect(getFormChangeItemsModifiers(plated!)[0]!.active).toBe(true);
    other!.hp = 1;
    expect(toggleFormChangeItem(plated!, 0)).toBeNull();

    const [shoal] = await stand("SENDRAC", CritterType.DRAGON);
    shoal!.setForm(shoal!.species.forms.findIndex(({ formKey }) => formKey === "school"));
    expect(globalScene.triggerCritterFormChange(shoal!, "SpeciesFormChangeAbilityTrigger")).toBe(false);
    // With a type of its own the creature stays a dragon in whatever form, so the same trigger now
    // goes through. The twin is still down, which leaves the custom type as the only reason.
    shoal!.customCritterData.types = [CritterType.DRAGON];
    expect(globalScene.triggerCritterFormChange(shoal!, "SpeciesFormChangeAbilityTrigger")).toBe(true);
  });

  test("is not borrowed for a training", async () => {
    const gym = await meet("TRAINING_SESSION", {
      mode: GameModes.CHALLENGE,
      before: ({ gameMode }) => {
        gameMode.challenges = [
          copyChallenge({ id: ChallengeId.SINGLE_TYPE, value: CritterType.WATER + 1, severity: 0 }),
        ];
      },
    });
    await gym.choose(1);
    // Lending the member would leave nobody to fight, so picking it is refused, and the refusal
    // arrives as a rejection.
    await expect(gym.pick(0)).rejects.toThrow("nobody in your party could fight");
  });
});

test.each([
  ["one type, beside somebody who may fight", ChallengeId.SINGLE_TYPE, CritterType.NORMAL + 1, [true, true]],
  ["one line, in vain", ChallengeId.SAME_CRITTER, 1, [true]],
])("in a run for %s, a legend is called", async (_, id, value, standing) => {
  const battle = await fight({ mine: [["STRAWK", 50]], foes: [["WIMBLE", 50]], mode: GameModes.CHALLENGE });
  battle.scene.gameMode.challenges = [copyChallenge({ id, value, severity: 0 })];
  tell("partyFormed", battle.scene);
  await battle.turn(use("JIEHU"));
  // The length of the list tells as much as its values. Under one type the called creature has
  // joined and may fight, while under one line the party still has a single member.
  expect(battle.scene.party.map(canFight)).toEqual(standing);
});

test.each([
  [2, true],
  [0, false],
])("with a fresh start at %i a form that is lost is barred from one type: %s", async (value, isBarred) => {
  // At 0 the fresh start is in the list but has no effect, so the form counts and fits the fire
  // type. At 2 the form would be lost at the start, and the species is judged without it. Setting
  // mayEvolve to false keeps a later evolution from deciding the answer.
  const scene = await beginWith(ChallengeId.FRESH_START, value);
  scene.gameMode.challenges.push(
    copyChallenge({ id: ChallengeId.SINGLE_TYPE, value: CritterType.FIRE + 1, severity: 0 }),
  );
  const species = getCritterSpecies(SpeciesId.FLICKETT)!;
  const formIndex = species.forms.findIndex(({ formKey }) => formKey === "heat");
  const look = { formIndex } as BestiaryAttrProps;
  expect(ask("isBarredFromStart", { species, look, mayEvolve: false })).toBe(isBarred);
});

test("a starter's random ability is none of its passives", async () => {
  await beginWith(ChallengeId.SUIJI, 2);
  const critter = new PlayerCritter(getCritterSpecies(SpeciesId.SHELLIP)!, 5);
  // Every built ability except STURDY is taken as a passive. That leaves the random draw a single
  // possible result, so the test doesn't depend on luck.
  critter.customCritterData.triplePassives = getBuiltAbilities().filter((id) => id !== AbilityId.STURDY);
  tell("starterMade", { critter });
  expect(critter.customCritterData.ability).toBe(AbilityId.STURDY);
});

test("whoever comes out of a save with fewer than three passives is dealt new ones", async () => {
  const { gameMode } = await beginWith(ChallengeId.TRIPLE_PASSIVE, 1);
  gameMode.challenges.push(copyChallenge({ id: ChallengeId.SUIJI, value: 3, severity: 0 }));
  const saved = new CritterData(new PlayerCritter(getCritterSpecies(SpeciesId.SHELLIP)!, 5));
  // One passive is too few for the challenge, so the saved list can't simply be taken over when
  // the creature is rebuilt.
  saved.customCritterData.triplePassives = [AbilityId.STURDY];
  expect(saved.toCritter().getAllPassiveAbilities()).toHaveLength(3);
});

test("an encounter's creature with traits of its own has its three passives too", async () => {
  const cave = await meet("THE_STRONG_STUFF", {
    mode: GameModes.CHALLENGE,
    // The mode already lists this challenge, so its value is raised in place, and before the
    // encounter, since it has to be in force when the boss is made.
    before: ({ gameMode }) => gameMode.challenges.find(({ id }) => id === ChallengeId.TRIPLE_PASSIVE)!.increaseValue(),
  });
  await cave.choose(2);
  const [boss] = globalScene.getEnemyParty();
  // Makes sure that the boss really carries custom data from the encounter. Otherwise the count of
  // passives would say nothing about such data and the passives existing side by side.
  expect(boss!.customCritterData.spriteScale).toBeGreaterThan(1);
  expect(boss!.getAllPassiveAbilities()).toHaveLength(3);
});

test("three passives name the other challenges with which the starters have none", async () => {
  const scene = await setUpBattle();
  const all = getGameMode(GameModes.CHALLENGE).challenges;
  const three = all.find(({ id }) => id === ChallengeId.TRIPLE_PASSIVE)!;
  three.value = 1;
  const spoilers = all.filter((challenge) => {
    // Two is the setting wanted, but a challenge that goes no higher than 1 gets 1. Each is then
    // tried alone beside the three passives, on a newly made starter.
    challenge.value = Math.min(challenge.maxValue, 2);
    scene.gameMode.challenges = [challenge, three];
    const starter = scene.addPlayerCritter(getCritterSpecies(SpeciesId.SHELLIP)!, 5);
    tell("starterMade", { critter: starter });
    return !starter.customCritterData.triplePassives;
  });
  // Fixes the number first, because the next check would also pass with an empty list. It fails as
  // well when another challenge begins to take the passives away.
  expect(spoilers).toHaveLength(2);
  // Leaves only those the description doesn't name, so a failure shows which ones are absent.
  expect(spoilers.filter((challenge) => !three.getDescription().includes(challenge.getName()))).toEqual([]);
});
