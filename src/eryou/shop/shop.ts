import { globalScene } from "../../core/global-scene";
import { asList, countOf, wholeWithin } from "../../core/records/stored-values";
import { t } from "../../core/text/i18n";
import { groupDigits } from "../../core/text/numbers";
import { done, type EryouActionResult, refused } from "../result";
import { REVELATION_WAREHOUSE_SIZE, revelationWarehouseFull } from "../revelations/warehouse";
import { applyEryouRewardItems } from "../rewards/items";
import { ownPt } from "../roster/costs";
import type { EryouData } from "../save/eryou-data";
import { getEryouShopAnchor, getEryouShopDayAnchor } from "./clock";
import { rollEryouShopOffers } from "./rolls";
import { describeWare, isSoundShelf, shopOfferRewardItems } from "./wares";

// Nine offers for PT, each to be had once. The shelf is new twice a day, or sooner for awakening stones.

export const DAILY_REROLLS = 20;
const HIGHEST_REROLL_COST = 10;

export const spendablePt = (): number => wholeWithin(ownPt(), 0, Infinity);

/** Answers whether it has rolled a new shelf. Setting the clock back brings none. */
export function ensureEryouShop(data: EryouData, now = Date.now()): boolean {
  data.shopPurchased = eryouShopPurchasedSlots(data);
  const anchor = getEryouShopAnchor(now);
  if (isSoundShelf(data.shopOffers) && anchor <= countOf(data.shopAnchor)) {
    // It may have been rolled in another language.
    data.shopOffers.forEach((offer) => Object.assign(offer, describeWare(offer)));
    return false;
  }
  restock(data);
  data.shopAnchor = anchor;
  data.shopRerollCount = 0;
  return true;
}

function restock(data: EryouData): void {
  data.shopOffers = rollEryouShopOffers();
  data.shopPurchased = [];
}

export const eryouShopPurchasedSlots = (data: EryouData): number[] => asList(data.shopPurchased);

export function eryouShopRerollUsedToday(data: EryouData, now = Date.now()): number {
  const isToday = countOf(data.shopRerollDay) === getEryouShopDayAnchor(now);
  return isToday ? wholeWithin(data.shopRerollDayCount, 0, Infinity) : 0;
}

/** In awakening stones. */
export const eryouShopRerollCost = (data: EryouData): number =>
  wholeWithin(data.shopRerollCount, 0, HIGHEST_REROLL_COST - 1) + 1;

export function rerollEryouShop(data: EryouData, now = Date.now()): EryouActionResult {
  ensureEryouShop(data, now);
  const used = eryouShopRerollUsedToday(data, now);
  if (used >= DAILY_REROLLS) {
    return refused(t("eryou/shop:reroll.capped", { cap: DAILY_REROLLS }));
  }
  const cost = eryouShopRerollCost(data);
  const purse = globalScene.gameData.ptSoudacheData;
  const stones = wholeWithin(purse?.juexingStoneCount, 0, Infinity);
  if (!purse || stones < cost) {
    return refused(t("eryou/shop:reroll.short", { cost, stones }));
  }
  purse.juexingStoneCount = stones - cost;
  restock(data);
  data.shopRerollCount = countOf(data.shopRerollCount) + 1;
  data.shopRerollDay = getEryouShopDayAnchor(now);
  data.shopRerollDayCount = used + 1;
  return done(t("eryou/shop:reroll.done", { cost, next: eryouShopRerollCost(data) }));
}

export function buyEryouShopOffer(data: EryouData, slot: number): EryouActionResult {
  ensureEryouShop(data);
  const offer = data.shopOffers![slot];
  if (!offer) {
    return refused(t("eryou/shop:buy.gone"));
  }
  if (eryouShopPurchasedSlots(data).includes(slot)) {
    return refused(t("eryou/shop:buy.boughtAlready"));
  }
  const price = groupDigits(offer.price);
  if (spendablePt() < offer.price) {
    return refused(t("eryou/shop:buy.short", { price, pt: groupDigits(spendablePt()) }));
  }
  if (offer.payload.kind === "spaceCard" && revelationWarehouseFull(data)) {
    return refused(t("eryou/shop:buy.warehouseFull", { size: REVELATION_WAREHOUSE_SIZE }));
  }
  const { gameData } = globalScene;
  gameData.addPt(-offer.price);
  try {
    applyEryouRewardItems(shopOfferRewardItems(data, offer));
  } catch (error) {
    gameData.addPt(offer.price);
    console.error("[ERYOU] 商店发货失败，已退回 PT", error);
    return refused(t("eryou/shop:buy.failed"));
  }
  data.shopPurchased = [...eryouShopPurchasedSlots(data), slot];
  return done(t("eryou/shop:buy.done", { name: offer.name, price }));
}
