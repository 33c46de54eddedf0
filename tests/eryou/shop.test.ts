/*
 * Checks the shop and the fusing of held items by calling their functions directly, with no
 * screen. The shelf changes with the half-day, so the tests of refreshing and rerolling pass fixed
 * moments, and those whose result hangs on a draw pin Math.random. newAccount hands over data and
 * gameData, which purchases and rerolls both read and change; a test therefore sets its stock or
 * balance first, acts, and compares what is left.
 */
import { afterEach, describe, expect, test, vi } from "vitest";
import { CritterType } from "../../src/core/enums/creature";
import { RevelationRarity } from "../../src/core/enums/eryou";
import { SpeciesId } from "../../src/core/enums/species-id";
import {
  chancePercent,
  heldItemLevelOf,
  planSynthesis,
  synthesisEntries,
  synthesizeHeldItems,
} from "../../src/eryou/items/synthesis";
import { eryouHeldItemPoolForTierLevel, eryouHeldTierKeys } from "../../src/eryou/rewards/held-pools";
import { addToStock, type EryouData } from "../../src/eryou/save/eryou-data";
import { getEryouShopAnchor, msUntilEryouShopRefresh } from "../../src/eryou/shop/clock";
import type { EryouShopOffer, EryouShopPayload } from "../../src/eryou/shop/offer";
import { rollEryouShopOffers } from "../../src/eryou/shop/rolls";
import { buyEryouShopOffer, ensureEryouShop, rerollEryouShop } from "../../src/eryou/shop/shop";
import { isSoundShelf } from "../../src/eryou/shop/wares";
import type { GameData } from "../../src/save/game-data";
import { addCard, newAccount } from "./fixtures";

/**
 * Noon in UTC+8, which is 04:00 UTC, so a shelf begins at exactly this millisecond.
 */
const NOON = 1_767_240_000_000;
const HALF_DAY = 43_200_000;

let data: EryouData;
let gameData: GameData;

newAccount((...account) => ([data, gameData] = account));
afterEach(() => vi.restoreAllMocks());

/** A new shelf with this in its first slot. */
function offer(payload: EryouShopPayload, price = 1000): void {
  ensureEryouShop(data);
  Object.assign(data.shopOffers![0]!, { payload, price });
}

describe("the shelf", () => {
  test("is new at noon and at midnight of UTC+8, and not when the clock is set back", () => {
    expect([getEryouShopAnchor(NOON), getEryouShopAnchor(NOON - 1)]).toEqual([NOON, NOON - HALF_DAY]);
    expect(msUntilEryouShopRefresh(NOON - 1)).toBe(1);
    const moments = [NOON - 2, NOON - 1, NOON, NOON - 1, NOON + HALF_DAY - 1, NOON + HALF_DAY];
    // One shelf is carried through all six moments. The first call makes it, NOON replaces it, and
    // going back to NOON - 1 keeps the newer one; the last millisecond before midnight still
    // belongs to noon's shelf.
    expect(moments.map((now) => ensureEryouShop(data, now))).toEqual([true, false, true, false, false, true]);
  });

  test("always holds its three tiers, at round prices and under real names", () => {
    for (let i = 0; i < 8; i++) {
      // The trip through JSON drops what a save would lose, such as undefined fields, so the shelf
      // is judged as it would be after loading.
      const offers = JSON.parse(JSON.stringify(rollEryouShopOffers())) as EryouShopOffer[];
      expect(isSoundShelf(offers)).toBe(true);
      expect(offers.map(({ tier }) => tier[0]).join("")).toBe("gggpprrrr");
      // A price that isn't a multiple of 100 leaves a nonzero, truthy rest; the pattern catches
      // unfilled placeholders and bare text keys.
      expect(offers.filter(({ price, name, detail }) => price % 100 || /[{_]|wares/.test(name + detail))).toEqual([]);
    }
  });

  test.each([
    [0, "觉醒石 50000", "宙·攻 120000", "×5 颗 600"],
    [0.5, "觉醒石 133300", "变身道具 · 大师球级 135000", "×13 颗 1600"],
    [0.999999, "觉醒石 200000", "大师球级持有物 160000", "×20 颗 2400"],
  ])("prices follow the draw %d", (draw, ...expected) => {
    vi.spyOn(Math, "random").mockReturnValue(draw);
    // Slots 0, 1 and 5. Five candies for 600 and twenty for 2400 make 120 apiece; thirteen would
    // come to 1560, which is rounded to 1600.
    const [stones, premium, , , , candy] = rollEryouShopOffers();
    const premiumText = premium!.payload.kind === "spaceCard" ? premium!.name : premium!.detail;
    const texts = [`${stones!.name} ${stones!.price}`, `${premiumText} ${premium!.price}`];
    expect([...texts, `${candy!.detail} ${candy!.price}`]).toEqual(expected);
  });

  test.each([
    { price: undefined },
    { price: -100 },
    { slot: 3 },
    { payload: { kind: "pt", count: 1 } },
    { payload: null },
  ])("from a save is replaced when an offer has %j", (damage) => {
    ensureEryouShop(data);
    Object.assign(data.shopOffers![0]!, damage);
    // A second call in the same half-day returns false for an intact shelf, so true shows that the
    // damage was noticed.
    expect(ensureEryouShop(data)).toBe(true);
  });
});

test.each([
  [20, 155],
  [10, 110],
])("twenty rerolls, %d of them before noon, cost %d stones and are the day's last", (early, cost) => {
  // Object.assign returns its target, so purse is the account's live object and later shows what
  // was spent. The totals fit prices of 1, 2 and so on up to 10, then 10 each, starting over at
  // noon: 55 + 100 = 155 for twenty in one half-day, 55 + 55 = 110 for ten and ten.
  const purse = Object.assign(gameData.initPtSoudacheData(), { juexingStoneCount: cost });
  const results = Array.from({ length: 21 }, (_, i) => rerollEryouShop(data, i < early ? NOON - 1 : NOON));
  expect(results.filter(({ ok }) => ok)).toHaveLength(20);
  expect(results[20]!.message).toBe("今天已经刷新 20 次了（每天上限），等 00:00 重置。");
  expect(purse.juexingStoneCount).toBe(0);
  // Midnight lifts the daily limit and sets the price back to 1, so now only the empty purse
  // stands in the way.
  expect(rerollEryouShop(data, NOON + HALF_DAY).message).toBe("觉醒石不足：这次刷新要 1 颗，当前只有 0 颗。");
});

describe("a purchase", () => {
  test("may take the last PT, once, and brings stones also to a new account", () => {
    offer({ kind: "stone", count: 3 }, 83_300);
    gameData.pt = 83_299;
    expect(buyEryouShopOffer(data, 0).message).toBe("PT 不足：需要 83,300，当前 83,299。");
    gameData.pt++;
    expect(buyEryouShopOffer(data, 0).message).toBe("已购买 觉醒石（花费 83,300 PT）");
    expect([gameData.pt, gameData.ptSoudacheData?.juexingStoneCount]).toEqual([0, 3]);
    gameData.pt = 100_000;
    expect(buyEryouShopOffer(data, 0).ok).toBe(false);
  });

  test("of a card needs room for it", () => {
    offer({ kind: "spaceCard", cardKind: "spd" });
    Array.from({ length: 500 }, () => addCard(data));
    expect([buyEryouShopOffer(data, 0).ok, gameData.pt]).toEqual([false, 1_000_000]);
    data.revelationCards.pop();
    expect(buyEryouShopOffer(data, 0).ok).toBe(true);
    // Removing the last card doesn't free its uid: after 500 cards the next one is 501.
    expect(data.revelationCards.at(-1)).toMatchObject({ uid: 501, kind: "spd", rarity: RevelationRarity.GOLD });
  });

  test("that can't be delivered costs nothing", () => {
    vi.spyOn(console, "error").mockImplementation(() => {});
    offer({ kind: "gene", typeId: CritterType.FIRE, count: 1 });
    // Module code is strict, so writing to the frozen genes throws in the middle of the purchase;
    // PT and the sold slots must then be as before.
    Object.freeze(data.evolutionGenes);
    expect([buyEryouShopOffer(data, 0).ok, gameData.pt, data.shopPurchased]).toEqual([false, 1_000_000, []]);
  });
});

test("what does nothing in the mode is neither sold nor won, and whoever has it can fuse it", () => {
  const pools = eryouHeldTierKeys.flatMap((key) => eryouHeldItemPoolForTierLevel(key).map(({ id }) => id));
  // The last two change only legends, which may not fight.
  const [dusk, iron] = ["eryou_form_dusk_prism", "eryou_form_iron_heart"];
  const useless = ["BATON", "GOLDEN_PUNCH", "BAOXIAN", "SOOTHE_BELL", dusk, iron];
  expect(pools).toEqual(expect.arrayContaining(["LEFTOVERS", "eryou_form_stone_plate", "eryou_form_ruby_heart"]));
  expect(useless.map((id) => [pools.includes(id), heldItemLevelOf(id)])).toEqual([
    [false, "master"],
    [false, "ultra"],
    [false, "master"],
    [false, "super"],
    [false, "ultra"],
    [false, "master"],
  ]);
});

describe("fusing held items", () => {
  /** A letter for each item's tier. */
  const boxOf = (tiers: string): string[] =>
    tiers
      .split("")
      .map((letter) => eryouHeldItemPoolForTierLevel(eryouHeldTierKeys.find((key) => key[0] === letter)!))
      .map((pool, i) => pool.find(({ id }) => !id.includes(":") && heldItemLevelOf(id)![0] === tiers[i]) ?? pool[0]!)
      .map(({ id }) => id);

  // Four supers already show their chances of 35 and 65 but aren't ready, while two ultras with
  // three commons are five items and yet have no chance at all.
  test.each([
    ["ccccc", 50, 50, true],
    ["mmmmm", 0, 100, true],
    ["ssscc", 5, 35, true],
    ["ussss", 0, 25, true],
    ["muuuu", 0, 40, true],
    ["mmsss", 0, 10, true],
    ["uuccc", 0, 0, false],
    ["ssss", 35, 65, false],
  ])("%s: %d% up, %d% the same", (tiers, ...expected) => {
    const { upgradeChance, sameLevelChance, ready } = planSynthesis(boxOf(tiers));
    expect([chancePercent(upgradeChance), chancePercent(sameLevelChance), ready]).toEqual(expected);
  });

  test.each([
    [0.04, "ultra", "升档成功"],
    [0.39, "super", "合成成功"],
    [0.41, "common", "合成完成"],
  ])("a draw of %d makes one %s item of the five", (draw, level, start) => {
    const box = boxOf("ssscc");
    box.forEach((id) => addToStock(data.heldItems, id, 1));
    // Three supers and two commons give 5% up and 35% the same, so a draw below 0.05 goes up, one
    // below 0.40 keeps super, and 0.41 falls to common.
    vi.spyOn(Math, "random").mockReturnValue(draw);
    const { produced, message } = synthesizeHeldItems(data, box);
    expect([produced?.level, message.slice(0, 4)]).toEqual([level, start]);
    expect(data.heldItems).toEqual({ [produced!.id]: 1 });
  });

  test("takes neither what is carried nor what has no tier", () => {
    data.heldItems = { MEGA_BRACELET: 5, LEFTOVERS: 5 };
    data.heldItemAssignments[SpeciesId.SHELLIP] = "LEFTOVERS";
    // One of the five is carried, which leaves four, one short of a fusion.
    expect(synthesisEntries(data)).toMatchObject([{ id: "LEFTOVERS", available: 4 }, { level: null }]);
    const results = Object.keys(data.heldItems).map((id) => synthesizeHeldItems(data, Array(5).fill(id)));
    expect(results.map(({ message }) => message)).toEqual([
      expect.stringContaining("判不出球级"),
      expect.stringContaining("可投入 4 件"),
    ]);
    expect(data.heldItems).toEqual({ MEGA_BRACELET: 5, LEFTOVERS: 5 });
  });
});
