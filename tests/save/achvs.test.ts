import { beforeEach, expect, test } from "vitest";
import { itemIcons } from "../../art/ui/item-icons";
import { ChallengeId } from "../../src/core/enums/run";
import { achvs } from "../../src/save/achvs";
import { copyChallenge } from "../../src/run/challenges/copy-challenge";
import { useStandingUi } from "../ui/standing-ui";

const screen = useStandingUi();
const unlocked = (): string[] => Object.keys(screen.game.scene.gameData.achvUnlocks);

beforeEach(() => {
  screen.game.scene.gameData.achvUnlocks = {};
});

test("each has an icon, a name and a description with nothing left to fill in", () => {
  const icons = Object.keys(itemIcons());
  for (const achv of Object.values(achvs)) {
    expect(icons).toContain(achv.iconImage);
    expect(achv.getName()).not.toContain(".name");
    expect(achv.getDescription()).toMatch(/^[^{_]+\.$/);
  }
  expect(achvs._1M_MONEY.getDescription()).toContain("1,000,000");
  expect(achvs.MONO_FIRE.getDescription()).toContain("Fire");
});

test("one great hit unlocks every step below it, and nothing of another family", () => {
  screen.game.scene.validateAchvs("DamageAchv", 2600);
  expect(unlocked()).toEqual(["_250_DMG", "_1000_DMG", "_2500_DMG"]);
});

test("a secret chain shows one step at a time", () => {
  const { _100K_MONEY, _1M_MONEY, LV_100 } = achvs;
  expect([_100K_MONEY, _1M_MONEY, LV_100].map((achv) => achv.isHidden({ _10K_MONEY: 1 }))).toEqual([false, true, true]);
  expect(LV_100.isHidden({ LV_100: 1 })).toBe(false);
});

const { SINGLE_TYPE, SINGLE_GENERATION, INVERSE_BATTLE, FLIP_STAT } = ChallengeId;

test.each([
  [{ [SINGLE_TYPE]: 10, [SINGLE_GENERATION]: 3 }, ["MONO_GEN_THREE_VICTORY", "MONO_FIRE"]],
  [{ [SINGLE_TYPE]: 10, [INVERSE_BATTLE]: 1 }, ["INVERSE_BATTLE"]],
  [{ [FLIP_STAT]: 1, [INVERSE_BATTLE]: 1 }, ["INVERSE_BATTLE", "FLIP_STATS", "FLIP_INVERSE"]],
])("a victory with the challenges %o unlocks %o", (values, expected) => {
  const { scene } = screen.game;
  const challenges = Object.entries(values).map(([id, value]) => copyChallenge({ id: Number(id), value, severity: 0 }));
  scene.gameMode = { challenges } as never;
  challenges.forEach((challenge) => scene.validateAchvs("ChallengeAchv", challenge));
  expect(unlocked()).toEqual(expected);
});
