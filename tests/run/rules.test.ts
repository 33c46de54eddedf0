import { expect, test } from "vitest";
import { rewardsOfTenthWave } from "../../src/rewards/tenth-wave-rewards";
import { SnareballType } from "../../src/core/enums/item";
import { GameModes } from "../../src/core/enums/run";
import { getGameMode } from "../../src/run/game-mode/modes";
import { getPayout } from "../../src/pt-mode/end";
import { commitPendingPtSoudacheStartState, getStartRefusal } from "../../src/pt-mode/start";
import { givePtStartingItems, PT_WARES } from "../../src/pt-mode/starting-items";
import { isRetreatPoint } from "../../src/pt-mode/retreat";
import { Page } from "../save/page";

const page = new Page();

const CLASSIC_REWARDS = { SUPER_EXP_CHARM: 6, EXP_CHARM: 13, GOLDEN_SNAREBALL: 3 };

test.each([
  [GameModes.CLASSIC, 190, false, CLASSIC_REWARDS],
  [GameModes.CLASSIC, 190, true, CLASSIC_REWARDS],
  [
    GameModes.ENDLESS,
    1000,
    false,
    { EXP_SHARE: 1, SUPER_EXP_CHARM: 9, EXP_CHARM: 49, GOLDEN_SNAREBALL: 3, VOUCHER_PLUS: 16, VOUCHER_PREMIUM: 4 },
  ],
])("the tenth waves of mode %i up to %i bring what they should", (mode, last, offsetGym, expected) => {
  const counts: Record<string, number> = {};
  for (let wave = 10; wave <= last; wave += 10) {
    rewardsOfTenthWave(getGameMode(mode), wave, offsetGym).forEach((id) => (counts[id] = (counts[id] ?? 0) + 1));
  }
  expect(counts).toEqual(expected);
});

async function inPtRun(): Promise<void> {
  await page.begin(1);
  page.scene.gameMode = getGameMode(GameModes.PT_SOUDACHE);
}

test("a PT run that costs 6900 is refused one short of it, and else paid for at once", async () => {
  await inPtRun();
  const { scene } = page;
  const inventory = Object.assign(scene.gameData.initPtSoudacheData().critterInventory, { 1: 2, 4: -1 });
  Object.assign(scene.run.ptStart, {
    ptSoudachePendingSpent: 6600,
    ptSoudachePendingUsageCritter: [1, 4],
    ptSoudachePendingTalentMode: true,
  });
  scene.gameData.pt = 6899;
  expect(getStartRefusal()).toBeDefined();
  scene.gameData.pt = 6900;
  expect(getStartRefusal()).toBeUndefined();
  commitPendingPtSoudacheStartState();
  expect([inventory[1], inventory[4], scene.gameData.pt]).toEqual([1, -1, 0]);
  expect([scene.gameMode.isPtTalentMode, scene.run.ptStart.ptSoudachePendingSpent]).toEqual([true, 0]);
});

test("closing the page before a PT run's first wave is saved costs nothing", async () => {
  await inPtRun();
  const { gameData } = page.scene;
  gameData.pt = 1000;
  await gameData.saveSystem();
  commitPendingPtSoudacheStartState();
  expect(gameData.pt).toBe(700);
  await page.open();
  expect(page.scene.gameData.pt).toBe(1000);
});

test("everything bought for a PT run arrives, and is still there after a reload", async () => {
  await inPtRun();
  const { scene } = page;
  scene.ptSoudacheStartingItems = Object.fromEntries(PT_WARES.map(([key]) => [key, 1]));
  givePtStartingItems(scene.getPlayerParty());
  const lasting = PT_WARES.filter(([, id]) => !id.endsWith("BALL")).length;
  expect([scene.modifiers.length, scene.snareballCounts[SnareballType.SNAREBALL]]).toEqual([lasting, 15]);
  const names = (): string[] => page.scene.modifiers.map(({ type }) => type.name).toSorted();
  const before = names();
  await scene.gameData.saveAll({ skipAccountCheck: true });
  await page.open();
  await page.continue();
  expect(names()).toEqual(before);
});

test("who has sworn off retreating is offered none, and wins half as much again on top of the coins' share", async () => {
  await inPtRun();
  const { scene } = page;
  Object.assign(scene, {
    ptSoudacheRetreatFloors: [30],
    ptSoudacheEarned: 1000,
    ptSoudacheStartingItems: { AMULET_COIN: 2 },
  });
  expect([isRetreatPoint(30), isRetreatPoint(31)]).toEqual([true, false]);
  scene.ptSoudacheNoRetreatMode = true;
  expect(isRetreatPoint(30)).toBe(false);
  givePtStartingItems(scene.getPlayerParty());
  expect(getPayout(scene.ptSoudacheEarned)).toBe(2100);
});
