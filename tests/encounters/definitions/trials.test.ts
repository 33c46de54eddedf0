import { AbilityId } from "../../../src/core/enums/ability-id";
import { Button } from "../../../src/core/enums/button";
import { Nature, StatusEffect } from "../../../src/core/enums/creature";
import { EggTier } from "../../../src/core/enums/egg";
import { GameModes } from "../../../src/core/enums/run";
import { UiMode } from "../../../src/core/enums/ui-mode";
import { t } from "../../../src/core/text/i18n";
import { countBerriesWon } from "../../../src/encounters/definitions/common/berries-abound";
import { getTrainedIv } from "../../../src/encounters/definitions/ultra/training-session";
import { applyAbilityOverrideToCritter } from "../../../src/field/critter/abilities";
import { addHeldItem } from "../../../src/items/give";
import type { Fighter } from "../../headless/fight";
import { meet } from "../../headless/meet";
import { expect, test } from "vitest";

test("the second challenger brings the party that was made for him, whatever his class", async () => {
  const road = await meet("MYSTERIOUS_CHALLENGERS", { wave: 101 });
  expect(road.encounter.enemyPartyConfigs[1]!.trainerConfig!.partyTemplateFunc).toBeUndefined();
  await road.choose(2);
  expect(road.scene.getEnemyParty()).toHaveLength(6);
});

test.each([
  [35, "MODIFIER_SELECT", false],
  [34, "COMMAND", true],
])("a chest roll of %i leads to %s", async (roll, mode, isTrap) => {
  const chest = await meet("MYSTERIOUS_CHEST", {
    party: [
      ["SHELLIP", 40],
      ["SOOTKIN", 30],
    ],
  });
  const best = chest.party[0]!;
  Object.defineProperty(chest.encounter, "misc", { get: () => ({ roll }), set: () => {} });
  await chest.choose(1);
  expect([chest.mode, best.isFainted()]).toEqual([mode, isTrap]);
});

test("training raises low IVs the most", () => {
  expect([0, 1, 5, 10, 11, 16, 20, 21, 28, 29].map(getTrainedIv)).toEqual([10, 12, 15, 20, 17, 22, 25, 25, 31, 31]);
});

test("a trainee fights its friends and comes back last, with its items and the chosen nature", async () => {
  const gym = await meet("TRAINING_SESSION", { wave: 81, before: ({ party }) => addHeldItem(party[0]!, "SOUL_DEW") });
  const trainee = gym.party[0]!;
  await gym.choose(2);
  await gym.pick(0);
  await gym.answer(Nature.ADAMANT);
  expect(gym.party).not.toContain(trainee);
  expect(gym.scene.getEnemyCritter()).toMatchObject({ bossSegments: 4, ivs: trainee.ivs });
  await gym.win();
  expect(gym.party[1]).toBe(trainee);
  expect(trainee.getNature()).toBe(Nature.ADAMANT);
  expect(trainee.getHeldItems()).toMatchObject([{ stackCount: 1, isTransferable: true }]);
});

test("nobody fights its friends for the ability that it has already", async () => {
  const gym = await meet("TRAINING_SESSION", { before: ({ party }) => void (party[0]!.abilityIndex = 0) });
  const ability = gym.party[0]!.getAbility().name;
  await gym.choose(3);
  await gym.pick(0);
  await gym.answer(0);
  expect(gym.encounter.dialogueTokens.ability).not.toBe(ability);
});

test("a run that is lost to the trainee is noted with the whole party", async () => {
  const gym = await meet("TRAINING_SESSION");
  await gym.choose(1);
  await gym.pick(0);
  await gym.lose();
  await gym.playUntil("TITLE");
  const [run] = Object.values(await gym.scene.gameData.getRunHistoryData());
  expect(run!.entry.party).toHaveLength(2);
});

test("what a trainee has snatched from its friends comes home with it, whoever picks things up", async () => {
  const gym = await meet("TRAINING_SESSION", {
    party: [
      ["SHELLIP", 30, { items: ["MINI_BLACK_HOLE"] }],
      ["SOOTKIN", 30, { ability: "PICKUP", moves: ["SPLASH", "TACKLE"], items: ["QUICK_CLAW"] }],
    ],
  });
  const [trainee, friend] = gym.party;
  friend!.getHeldItems()[0]!.stackCount = 2;
  await gym.choose(1);
  await gym.pick(0);
  for (let turn = 0; turn < 2; turn++) {
    await gym.press("ACTION");
    await gym.press("ACTION");
  }
  expect(friend!.getHeldItems()).toEqual([]);
  await gym.win();
  expect(trainee!.getHeldItems().map(({ type, stackCount }) => [type.id, stackCount])).toEqual([
    ["MINI_BLACK_HOLE", 1],
    ["QUICK_CLAW", 2],
  ]);
});

test("a safari shows three creatures, takes no balls and ends in the shop", async () => {
  const safari = await meet("SAFARI_ZONE");
  const balls = { ...safari.scene.snareballCounts };
  const met = new Set<number>();
  await safari.choose(1);
  for (let turn = 0; safari.mode === "MYSTERY_ENCOUNTER"; turn++) {
    met.add(safari.scene.getEnemyCritter()!.id);
    await safari.choose([3, 2, 1, 1, 4][turn % 5]!);
  }
  expect(met.size).toBe(3);
  expect(safari.offers).toEqual([]);
  expect(safari.scene.snareballCounts).toEqual(balls);
});

test("sitting out the fire spares Fire types, and the one who is burned becomes heatproof", async () => {
  const fire = await meet("FIERY_FALLOUT", {
    party: [
      ["FENNIMOR", 30],
      ["BARDUME", 30],
    ],
  });
  await fire.choose(2);
  expect(fire.party.map((member) => member.getHpRatio())).toEqual([1, expect.closeTo(0.8, 1)]);
  expect([fire.party[1]!.status?.effect, fire.party[1]!.getAbility().id]).toEqual([
    StatusEffect.BURN,
    AbilityId.HEATPROOF,
  ]);
});

test.each([
  [109, 100, 7, 0],
  [110, 100, 7, 2],
  [143, 100, 7, 4],
  [143, 100, 2, 2],
])("speed %i against %i wins, of %i berries, %i", (speed, guardSpeed, atStake, won) => {
  expect(countBerriesWon(speed, guardSpeed, atStake)).toBe(won);
});

test("who declines the exam is healed and gets a rare egg", async () => {
  const exam = await meet("A_TRAINERS_TEST", { party: [["SHELLIP", 30, { hp: 1 }]] });
  await exam.choose(2);
  expect(exam.offers).toEqual([]);
  expect(exam.party[0]!.isFullHp()).toBe(true);
  expect(exam.scene.gameData.eggs.map(({ tier }) => tier)).toEqual([EggTier.RARE]);
});

test("nobody of a squad is asked what to do once the examiner is beaten", async () => {
  const party = Array.from({ length: 4 }, (): Fighter => ["BARDUME", 99]);
  const exam = await meet("A_TRAINERS_TEST", { mode: GameModes.QORVA, party });
  await exam.choose(1);
  await exam.win();
  const { phases } = exam;
  expect(phases.slice(phases.lastIndexOf("VictoryPhase"))).not.toContain("CommandPhase");
});

test("the beaten clown asks again when the party is left, and a no ends the show once", async () => {
  const show = await meet("CLOWNING_AROUND", {
    party: [
      ["BARDUME", 99, { moves: ["SURF"] }],
      ["BARDUME", 99, { moves: ["SURF"] }],
    ],
  });
  await show.choose(1);
  await show.win();
  await show.press("CANCEL");
  await show.answer(0);
  await show.answer(0);
  const [pupil] = show.party;
  applyAbilityOverrideToCritter(pupil!, (show.encounter.misc as { ability: AbilityId }).ability);
  await expect(show.pick(0)).rejects.toThrow(t("partyUiHandler:anyEffect"));
  applyAbilityOverrideToCritter(pupil!, -1);
  await show.press("CANCEL");
  await show.answer(1);
  expect(show.phases.filter((phase) => phase === "NewBattlePhase")).toHaveLength(1);
  expect(show.party.map((member) => member.getAbility().name)).not.toContain(show.encounter.dialogueTokens.ability);
});

test("whoever presses on through the beaten clown's words gives nobody his ability", async () => {
  const show = await meet("CLOWNING_AROUND", { party: [["BARDUME", 99, { moves: ["SURF"] }]] });
  const { ui } = show.scene;
  await show.choose(1);
  await show.win();
  const abilities = show.party.map((member) => member.getAbility().name);
  let presses = 0;
  const hurry = setInterval(() => {
    presses += ui.getMode() === UiMode.PARTY ? 1 : 0;
    ui.processInput(Button.ACTION);
  }, 250);
  await show.press("CANCEL");
  while (presses < 4) {
    await show.press();
  }
  clearInterval(hurry);
  expect([show.mode, ...show.party.map((member) => member.getAbility().name)]).toEqual(["PARTY", ...abilities]);
});

test("a lost race for the berries leaves the guard with three stats raised", async () => {
  const bush = await meet("BERRIES_ABOUND", { party: [["BARDUME", 20]] });
  await bush.choose(2);
  expect(bush.scene.getEnemyCritter()!.getStatStages().slice(0, 5)).toEqual([0, 1, 0, 1, 1]);
});
