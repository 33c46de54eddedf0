import {
  applyEmergencyFunds,
  applyMoneyTalentsAfterWave,
  applyTamblinPayDayGain,
  getMoneyStatMultiplier,
  getScatterCoinsBonus,
} from "../../src/talents/effects/money";
import { afterEach, beforeAll, expect, test, vi } from "vitest";
import { ArenaTagSide, ArenaTagType } from "../../src/core/enums/arena-tag-type";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { TrainerVariant } from "../../src/core/enums/trainer";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { phases } from "../../src/core/phase";
import { makeModifierType } from "../../src/items/give";
import { getTalentManager } from "../../src/talents/manager";
import { achvs, initAchievements } from "../../src/save/achvs";
import { initVouchers } from "../../src/save/vouchers";
import { trainerConfigs } from "../../src/trainers/trainer-configs";
import { Trainer } from "../../src/trainers/trainer";
import { type Fight, fight } from "../headless/fight";
import { openRoad, type TypeName } from "./stage";

beforeAll(async () => {
  await openRoad();
  initAchievements();
  initVouchers(achvs.CLASSIC_VICTORY, Object.values(trainerConfigs));
});

afterEach(() => vi.restoreAllMocks());

async function beat(type: TypeName, wave: number, prepare?: (game: Fight) => unknown): Promise<Fight> {
  const game = await fight({ mine: [["SHELLIP", 50]], foes: [["SHELLIP", 50]], wave });
  const { scene, battle } = game;
  scene.money = 0;
  vi.spyOn(scene, "animateMoneyChanged").mockReturnValue();
  battle.trainer = new Trainer(TrainerType[type], TrainerVariant.DEFAULT);
  prepare?.(game);
  scene.unshiftPhase(phases.create("TrainerVictoryPhase"));
  await game.turn();
  return game;
}

test("a beaten trainer says so and pays", async () => {
  const { texts, scene } = await beat("ROSTAN", 30);
  expect(texts).toEqual([
    "You defeated\nGym Leader Rostan!",
    expect.stringMatching(/^dialogue:rostan\.victory\.\d$/),
    "You got 1,260 G\nfor winning!",
  ]);
  expect(scene.money).toBe(1260);
});

test("what a constellation adds to the prize is told with it, and counts in what a nugget promises", async () => {
  const { texts, scene } = await beat("ROSTAN", 30, ({ scene: { gameData } }) => {
    const data = gameData.initPtSoudacheData();
    data.constellations[SpeciesId.SHELLIP] = 4;
    data.constellationChoices[SpeciesId.SHELLIP] = { 4: "money" };
  });
  expect([texts.at(-1), scene.money]).toEqual(["You got 1,449 G\nfor winning!", 1449]);
  expect(makeModifierType("NUGGET", [])!.getDescription()).toContain("575 G");
});

test("happy hour pays twice", async () => {
  const { scene } = await beat("ROSTAN", 30, ({ scene: { arena } }) =>
    arena.addTag(ArenaTagType.HAPPY_HOUR, 5, { sourceId: 0, side: ArenaTagSide.PLAYER }),
  );
  expect(scene.money).toBe(2520);
});

test.each([
  ["the first time", true, 0],
  ["again", false, 1],
])("who is beaten %s gives a lesser voucher than the one it opens", async (_when, isFirst, given) => {
  const { scene } = await beat("AURELIO", 190, ({ scene }) => {
    scene.gameData.voucherUnlocks = isFirst ? {} : { AURELIO: 1 };
  });
  expect(scene.gameData.voucherCounts).toEqual({ 0: 0, 1: given, 2: 1 - given, 3: 0 });
});

function own(...names: string[]): void {
  const manager = getTalentManager();
  vi.spyOn(manager, "hasTalent").mockImplementation((name) => names.includes(name));
  vi.spyOn(manager, "getTalentStacks").mockImplementation((name) => names.filter((other) => other === name).length);
}

test("talents that turn money into strength, and strength into money", async () => {
  const { scene } = await fight({ mine: [["TAMBLIN", 50]], foes: [["SHELLIP", 50]] });
  const [tamblin] = scene.party;
  scene.money = 100_000;
  own("tanbulin_cunqianguan", "tanbulin_cunqianguan", "qian_yue_duo_qian_yue_shao");
  applyMoneyTalentsAfterWave(11);
  expect(scene.money).toBe(102_000);
  applyMoneyTalentsAfterWave(20);
  expect(scene.money).toBe(52_020);
  expect(getMoneyStatMultiplier(tamblin!)).toBeCloseTo(1.03);

  scene.run.moreMoneyLessMoneyBonus = 0;
  own("tanbulin_jubaogong", "jinqian_gongshi", "sanbaogong");
  applyTamblinPayDayGain(tamblin!, 101);
  expect(scene.money).toBe(52_071);
  expect(getMoneyStatMultiplier(tamblin!)).toBeCloseTo(1.02);
  applyEmergencyFunds();
  expect(scene.money).toBe(59_882);
  expect(getScatterCoinsBonus(tamblin!, MoveId.TACKLE)).toBe(1);
  expect(getScatterCoinsBonus(tamblin!, MoveId.PAY_DAY)).toBeCloseTo(1.02);
  expect(scene.money).toBe(53_894);
});
