import { ask } from "../battle/moments";
import { ModifierTier } from "../core/enums/item";
import { globalScene } from "../core/global-scene";
import { Overrides } from "../core/overrides";
import type { ModifierTypeOption } from "../items/rolls/pools";
import { getPlayerShopModifierTypeOptionsForWave, type RewardOptions } from "../items/rolls/rewards";

/** A help for developers. What earns PT is always paid for. */
const isFeeWaived = (): boolean => Overrides.WAIVE_ROLL_FEE_OVERRIDE && !globalScene.gameMode.earnsPt;

export const canAfford = (cost: number): boolean => isFeeWaived() || cost <= globalScene.money;

export function pay(cost: number): void {
  if (!isFeeWaived()) {
    globalScene.money -= cost;
    globalScene.updateMoneyText();
    globalScene.animateMoneyChanged(false);
  }
  globalScene.playSound("se/buy");
}

const SHELF_SIZE = 7;

/** The wares of the wave at the prices that the player pays, on one shelf or two; none when the shop is closed. */
export function getShelves(): ModifierTypeOption[][] {
  if (!globalScene.gameMode.getShopStatus()) {
    return [];
  }
  const { waveIndex } = globalScene.currentBattle!;
  const wares = getPlayerShopModifierTypeOptionsForWave(waveIndex, globalScene.getWaveMoneyAmount(1));
  for (const ware of wares) {
    ware.cost = ask("price", {}, ware.cost);
  }
  return [wares.slice(0, SHELF_SIZE), wares.slice(SHELF_SIZE)].filter((shelf) => shelf.length > 0);
}

const ROLL_PRICE = 250;
/** What it costs to keep a reward's tier, from COMMON to MASTER. */
const TIER_PRICES = [50, 125, 300, 750, 2000];

/** Doubles with each reroll. Below 0 there is none: the offer can only be taken or left. */
export function getRerollPrice(offer: RewardOptions, rerollCount: number, keepsTiers: boolean, multiplier = 1): number {
  if (isFeeWaived()) {
    return 0;
  }
  if (multiplier < 0) {
    return -1;
  }
  const base = keepsTiers
    ? offer.reduce((sum, option) => sum + TIER_PRICES[option?.type.tier ?? ModifierTier.COMMON]!, 0)
    : ROLL_PRICE;
  const decade = Math.ceil(globalScene.currentBattle!.waveIndex / 10);
  const price = Math.min(decade * base * 2 ** rerollCount * multiplier, Number.MAX_SAFE_INTEGER);
  return ask("price", {}, price);
}
