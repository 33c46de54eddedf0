import type { EryouMaterialRarity } from "../../core/enums/eryou";
import { hasFormItemPrefix } from "../items/ids";
import { randIntRange } from "../random";
import { pickOne, pickTier, rollRevelationSpaceKind } from "../revelations/rolls";
import { eryouHeldItemPoolForTierLevel, type EryouHeldPoolEntry } from "../rewards/held-pools";
import { allMaterialTypes } from "../roster/materials";
import { type EryouShopOffer, PRICE_STEP } from "./offer";
import { describeWare, type Ware } from "./wares";

type PriceRange = [least: number, most: number];

const SHELF: (() => Ware)[] = [
  rollGoldStoneSlot,
  rollGoldPremiumSlot,
  rollGoldPremiumSlot,
  rollPurpleSlot,
  rollPurpleSlot,
  rollCandySlot,
  rollGoldCandySlot,
  rollMaterialSlot,
  rollGeneSlot,
];

// oxfmt-ignore
const PRICES = {
  spaceCard:  [120_000, 200_000],
  masterForm: [ 90_000, 180_000],
  master:     [ 80_000, 160_000],
  ultraForm:  [ 60_000, 100_000],
  ultra:      [ 20_000,  55_000],
} satisfies Record<string, PriceRange>;

/** By rarity, from white to gold. */
const MATERIAL_WEIGHTS = [35, 30, 22, 13];
const MATERIAL_PRICES = [300, 600, 1200, 2500];

export function rollEryouShopOffers(): EryouShopOffer[] {
  return SHELF.map((roll, slot) => {
    const ware = roll();
    return { slot, ...ware, price: roundPrice(ware.price), ...describeWare(ware) };
  });
}

export const roundPrice = (value: number): number => Math.max(Math.round(value / PRICE_STEP), 1) * PRICE_STEP;

export const rollMaterialRarity = (): EryouMaterialRarity => pickTier(MATERIAL_WEIGHTS);

const isFormItem = ({ id }: EryouHeldPoolEntry): boolean => hasFormItemPrefix(id);

function rollGoldStoneSlot(): Ware {
  const count = randIntRange(1, 10);
  return { tier: "gold", price: 50_000 + ((count - 1) * 150_000) / 9, payload: { kind: "stone", count } };
}

/** 25% a space card, 30% a form item, 45% another held item. */
function rollGoldPremiumSlot(): Ware {
  const draw = Math.random();
  if (draw < 0.25) {
    const cardKind = rollRevelationSpaceKind();
    return { tier: "gold", price: randIntRange(...PRICES.spaceCard), payload: { kind: "spaceCard", cardKind } };
  }
  const pool = eryouHeldItemPoolForTierLevel("master");
  const wantsForm = draw < 0.55 && pool.some(isFormItem);
  const entry = pickOne(pool.filter((other) => isFormItem(other) === wantsForm)) ?? pickOne(pool);
  return entry ? heldWare("gold", entry, wantsForm ? PRICES.masterForm : PRICES.master) : rollGoldStoneSlot();
}

function rollPurpleSlot(): Ware {
  const entry = pickOne(eryouHeldItemPoolForTierLevel("ultra"));
  return entry ? heldWare("purple", entry, isFormItem(entry) ? PRICES.ultraForm : PRICES.ultra) : rollGoldStoneSlot();
}

function heldWare(tier: Ware["tier"], { id }: EryouHeldPoolEntry, range: PriceRange): Ware {
  return { tier, price: randIntRange(...range), payload: { kind: "heldItem", itemId: id, count: 1 } };
}

function rollCandySlot(): Ware {
  const count = randIntRange(5, 20);
  return { tier: "random", price: 120 * count, payload: { kind: "candy", count } };
}

function rollGoldCandySlot(): Ware {
  const count = randIntRange(1, 4);
  return { tier: "random", price: 1200 * count, payload: { kind: "goldCandy", count } };
}

function rollMaterialSlot(): Ware {
  const typeId = pickOne(allMaterialTypes())!;
  const rarity = rollMaterialRarity();
  const count = randIntRange(1, 3);
  const price = MATERIAL_PRICES[rarity]! * count;
  return { tier: "random", price, payload: { kind: "material", typeId, rarity, count } };
}

function rollGeneSlot(): Ware {
  const typeId = pickOne(allMaterialTypes())!;
  const count = randIntRange(1, 3);
  return { tier: "random", price: 800 * count, payload: { kind: "gene", typeId, count } };
}
