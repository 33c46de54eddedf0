import { expect, test } from "vitest";
import { ChallengeId, ChallengeType } from "../../src/core/enums/run";
import { BooleanHolder, NumberHolder } from "../../src/core/holders";
import { applyChallenges } from "../../src/run/challenges/apply";
import { copyChallenge } from "../../src/run/challenges/copy-challenge";
import type { GameMode } from "../../src/run/game-mode";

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
