import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { allAbilities } from "../../src/abilities/ability";
import { AbilityId } from "../../src/core/enums/ability-id";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { globalScene } from "../../src/core/global-scene";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { allMoves } from "../../src/moves/all-moves";
import { GameData } from "../../src/save/game-data";
import { isOfUseTo, ptShopExcludedAbilities, ptShopLegendaryAbilities } from "../../src/pt/ability-tiers";
import { getBeijingBusinessDayString } from "../../src/pt/business-day";
import { applyEggMoveSlotOverride, getEggMoveShopRefreshCost } from "../../src/pt/egg-move-shop";
import { awardPtForMilestone, onBattleWonUpdateDaily } from "../../src/pt/quests";
import { ensurePtShopUpToDate, shopRandom, tryRefreshPtShop } from "../../src/pt/shop";
import { useStandingUi } from "../ui/standing-ui";

const DAY = 24 * 60 * 60 * 1000;

useStandingUi();
let now: number;
let data: GameData;

const account = (): GameData =>
  Object.assign(new GameData(globalScene.player), { trainerId: 7, saveSystem: async () => true });
const offered = ({ ptShop }: GameData): number[] => ptShop.offers.map(({ abilityId }) => abilityId);

beforeEach(() => {
  now = Date.UTC(2026, 0, 1);
  vi.spyOn(Date, "now").mockImplementation(() => now++);
  data = account();
});
afterEach(() => vi.restoreAllMocks());

test("the business day turns at 20:00 UTC", () => {
  const days = [Date.UTC(2026, 0, 1, 19, 59), Date.UTC(2026, 0, 1, 20)].map((time) =>
    getBeijingBusinessDayString(time),
  );
  expect(days).toEqual(["2026-01-01", "2026-01-02"]);
});

test("the shop's generator stays unsigned", () => {
  const draw = shopRandom("abc");
  expect([draw(), draw()]).toEqual([3467170660 / 4294967295, 1279465926 / 4294967295]);
});

test("an account has the same five offers on every device, until it pays for others or the day turns", () => {
  const elsewhere = account();
  [data, elsewhere].forEach((device) => ensurePtShopUpToDate(device));
  expect([offered(data), new Set(offered(data)).size]).toEqual([offered(elsewhere), 5]);

  data.pt = 2499;
  const balances = Array.from({ length: 7 }, () => (tryRefreshPtShop(data), data.pt));
  expect(balances).toEqual([2399, 2199, 1899, 1499, 999, 499, 499]);
  expect(offered(data)).not.toEqual(offered(elsewhere));
  now += DAY;
  ensurePtShopUpToDate(data);
  expect(data.ptShop).toMatchObject({ date: "2026-01-02", refreshCount: 0, pityCounter: 6 });
});

test("no day features an ability that is never sold", () => {
  const features = Array.from({ length: 400 }, () => {
    now += DAY;
    ensurePtShopUpToDate(data);
    return data.ptShop.weeklyUpPassive;
  });
  expect(features).toContain(AbilityId.CSSL2);
  expect(features).not.toContain(AbilityId.CSSL1);
});

test("the fortieth refresh without a legendary ability brings one", () => {
  data.pt = 20_000;
  const rounds = Array.from({ length: 40 }, () => (tryRefreshPtShop(data), offered(data)));
  expect(rounds.findIndex((round) => round.some((id) => ptShopLegendaryAbilities.includes(id)))).toBe(39);
  expect([data.ptShop.offers[0]!.price, data.ptShop.pityCounter]).toEqual([1300, 0]);
  const isUnsold = (id: number): boolean =>
    ptShopExcludedAbilities.includes(id) || allAbilities[id]!.name.startsWith("Blank");
  expect(rounds.flat().filter(isUnsold)).toEqual([]);
});

test("neither another species' change of form, nor the only ability it has, nor one that does nothing is a passive", () => {
  const { BUBBRIN, SHELLIP, QUINDLE, MASKELLE } = SpeciesId;
  const { BATTLE_BOND, EMBER_MASK, STURDY, BEAST_BOOST, CSSL1, FW1 } = AbilityId;
  const isOfUse = [BATTLE_BOND, EMBER_MASK, STURDY, BEAST_BOOST, CSSL1, FW1].map((ability) =>
    [BUBBRIN, SHELLIP, QUINDLE, MASKELLE].map((root) => isOfUseTo(root, ability)),
  );
  expect(isOfUse).toEqual([
    [true, false, false, false],
    [false, false, false, true],
    [true, true, true, true],
    [true, true, false, true],
    [false, false, false, false],
    [false, false, false, false],
  ]);
});

test("milestones pay every time, quests once a day", () => {
  expect([10, 15, 7].map((wave) => awardPtForMilestone(data, wave))).toEqual([30, 10, 0]);
  expect([30, 30, 1, 2, 3].map((wave) => onBattleWonUpdateDaily(data, wave))).toEqual([600, 0, 0, 0, 50]);
  now += DAY;
  expect([onBattleWonUpdateDaily(data, 5), data.pt]).toEqual([100, 790]);
});

test("egg moves get dearer with every roll, and only ordinary moves go into the four slots", () => {
  expect([0, 3, 7].map(getEggMoveShopRefreshCost)).toEqual([5000, 8000, 10_000]);
  const write = (slot: number, move: MoveId): boolean => applyEggMoveSlotOverride(data, SpeciesId.SHELLIP, slot, move);
  const unsold = [MoveId.NONE, MoveId.KB1, MoveId.BREAKNECK_BLITZ__PHYSICAL];
  expect([write(4, MoveId.REST), ...unsold.map((move) => write(0, move))]).not.toContain(true);
  const own = data.getEffectiveEggMoves(SpeciesId.SHELLIP);
  write(2, MoveId.REST);
  expect(data.getEffectiveEggMoves(SpeciesId.SHELLIP)).toEqual(own.with(2, MoveId.REST));
});

test("an egg unlocks the move that was bought for its slot, and names that one", async () => {
  applyEggMoveSlotOverride(data, SpeciesId.SHELLIP, 2, MoveId.REST);
  const told = vi.spyOn(globalScene.ui, "showText").mockImplementation((_text, options) => options?.callback?.());
  await data.setEggMoveUnlocked(getCritterSpecies(SpeciesId.SHELLIP)!, 2);
  expect(told.mock.calls.map(([text]) => text)).toEqual([expect.stringContaining(allMoves[MoveId.REST]!.name)]);
});
