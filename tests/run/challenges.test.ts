import { expect, test } from "vitest";
import { ChallengeId, ChallengeType, GameModes } from "../../src/core/enums/run";
import { globalScene } from "../../src/core/global-scene";
import { BooleanHolder, NumberHolder } from "../../src/core/holders";
import { applyChallenges } from "../../src/run/challenges/apply";
import { copyChallenge } from "../../src/run/challenges/copy-challenge";
import type { GameMode } from "../../src/run/game-mode";
import { SpeciesId } from "../../src/core/enums/species-id";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { PlayerCritter } from "../../src/field/player-critter";
import { setUpBattle } from "../field/stage";
import { meet } from "../headless/meet";

const modeWith = (id: ChallengeId, value: number) =>
  ({ challenges: [copyChallenge({ id, value, severity: 0 })] }) as GameMode;

test.each([
  [0, 2],
  [0.5, 2],
  [1, 1],
  [2, 0.5],
])("an inverse battle turns %d into %d", (before, after) => {
  const multiplier = new NumberHolder(before);
  applyChallenges(modeWith(ChallengeId.INVERSE_BATTLE, 1), ChallengeType.TYPE_EFFECTIVENESS, multiplier);
  expect(multiplier.value).toBe(after);
});

test.each([
  [0, true, true],
  [1, false, true],
  [2, true, false],
  [3, false, false],
])("limited support at %d heals: %s, sells: %s", (value, heals, sells) => {
  const mode = modeWith(ChallengeId.LIMITED_SUPPORT, value);
  const [isHealed, isOpen] = [new BooleanHolder(true), new BooleanHolder(true)];
  applyChallenges(mode, ChallengeType.PARTY_HEAL, isHealed);
  applyChallenges(mode, ChallengeType.SHOP, isOpen);
  expect([isHealed.value, isOpen.value]).toEqual([heals, sells]);
});

test("a saved challenge works though no screen offers it, and an unknown one is refused", () => {
  const points = new NumberHolder(10);
  applyChallenges(modeWith(ChallengeId.LOWER_STARTER_POINTS, 3), ChallengeType.STARTER_POINTS, points);
  expect(points.value).toBe(7);
  expect(() => modeWith(99 as ChallengeId, 1)).toThrow("Unknown challenge copied");
});

test("a fresh start takes away what came with a form: its name, machine moves and stats", async () => {
  await setUpBattle();
  const species = getCritterSpecies(SpeciesId.FLICKETT)!;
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
  const traits = ({ name, compatibleTms, stats, hp }: PlayerCritter) => ({ name, compatibleTms, stats, hp });
  expect(traits(starter!)).not.toEqual(traits(plain!));
  applyChallenges(modeWith(ChallengeId.FRESH_START, 1), ChallengeType.STARTER_MODIFY, starter!);
  expect(traits(starter!)).toEqual(traits(plain!));
});

test("an encounter's creature with traits of its own has its three passives too", async () => {
  const cave = await meet("THE_STRONG_STUFF", {
    mode: GameModes.CHALLENGE,
    before: ({ gameMode }) => gameMode.challenges.find(({ id }) => id === ChallengeId.TRIPLE_PASSIVE)!.increaseValue(),
  });
  await cave.choose(2);
  const [boss] = globalScene.getEnemyParty();
  expect(boss!.customCritterData.spriteScale).toBeGreaterThan(1);
  expect(boss!.getAllPassiveAbilities()).toHaveLength(3);
});
