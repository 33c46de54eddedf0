import type { CritterType } from "../../core/enums/creature";
import type { EryouMaterialRarity } from "../../core/enums/eryou";
import type { RevelationSpaceKind } from "../revelations/sets";

export const SHOP_SLOTS = 9;
export const PRICE_STEP = 100;

export type EryouShopPayload =
  | { kind: "heldItem"; itemId: string; count: number }
  | { kind: "stone" | "candy" | "goldCandy"; count: number }
  | { kind: "material"; typeId: CritterType; rarity: EryouMaterialRarity; count: number }
  | { kind: "gene"; typeId: CritterType; count: number }
  | { kind: "spaceCard"; cardKind: RevelationSpaceKind };

/** A plain record, which the save holds. */
export interface EryouShopOffer {
  slot: number;
  tier: "gold" | "purple" | "random";
  /** In PT. */
  price: number;
  payload: EryouShopPayload;
  name: string;
  detail: string;
  icon: { type: "item"; frame: string } | { type: "type"; critterType: CritterType } | { type: "card" };
}
