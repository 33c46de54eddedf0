import { RevelationRarity } from "../../core/enums/eryou";
import { isRecord, isText, numberOr } from "../../core/records/stored-values";
import { t } from "../../core/text/i18n";
import { heldItemLabel, iconFrameOf } from "../items/held-items";
import { hasFormItemPrefix } from "../items/ids";
import { revelationSpaceCardName } from "../revelations/names";
import { rollSpaceRevelationCard } from "../revelations/rolls";
import { REVELATION_SPACE_KINDS, type RevelationSpaceKind } from "../revelations/sets";
import { nextRevelationUid } from "../revelations/warehouse";
import { eryouHeldTierLabel } from "../rewards/held-pools";
import {
  candyLine,
  type EryouRewardItem,
  geneLine,
  goldCandyLine,
  heldItemLine,
  materialLine,
  revelationLine,
  stoneLine,
} from "../rewards/items";
import type { EryouData } from "../save/eryou-data";
import { type EryouShopOffer, type EryouShopPayload, PRICE_STEP, SHOP_SLOTS } from "./offer";

export type Ware = Pick<EryouShopOffer, "tier" | "price" | "payload">;

const GENE_ICON = "dna_splicers";

/** How it is shown, in the player's present language. */
export function describeWare({ tier, payload }: Ware): Pick<EryouShopOffer, "name" | "detail" | "icon"> {
  if (payload.kind === "spaceCard") {
    const name = revelationSpaceCardName(payload.cardKind);
    return { name, detail: t("eryou/shop:wares.spaceCard"), icon: { type: "card" } };
  }
  const { name, iconFrame } = lineOf(payload);
  const kind = payload.kind === "heldItem" && hasFormItemPrefix(payload.itemId) ? "formItem" : payload.kind;
  const words = { n: payload.count, tier: eryouHeldTierLabel(tier === "gold" ? "master" : "ultra") };
  const detail = t(`eryou/shop:wares.${kind}`, words);
  if (payload.kind === "material") {
    return { name, detail, icon: { type: "type", critterType: payload.typeId } };
  }
  const frame = payload.kind === "stone" ? "juexing" : iconFrame;
  return { name, detail, icon: frame ? { type: "item", frame } : { type: "card" } };
}

/** A card is made only now, when it is bought. */
export function shopOfferRewardItems(data: EryouData, { payload }: EryouShopOffer): EryouRewardItem[] {
  return payload.kind === "spaceCard"
    ? [revelationLine(rollSpaceRevelationCard(payload.cardKind, RevelationRarity.GOLD, nextRevelationUid(data)))]
    : [lineOf(payload)];
}

function lineOf(payload: Exclude<EryouShopPayload, { kind: "spaceCard" }>): EryouRewardItem {
  const { count } = payload;
  switch (payload.kind) {
    case "heldItem": {
      const id = payload.itemId;
      return heldItemLine({ id, name: heldItemLabel(id), iconFrame: iconFrameOf(id) ?? "" }, count);
    }
    case "stone":
      return stoneLine(count);
    case "candy":
      return candyLine(count);
    case "goldCandy":
      return goldCandyLine(count);
    case "material":
      return materialLine(payload.typeId, payload.rarity, count);
    case "gene":
      return { ...geneLine(payload.typeId, count), iconAtlas: "items", iconFrame: GENE_ICON };
  }
}

/** A shelf may come from an imported save, and an offer without a price would cost the whole balance. */
export function isSoundShelf(offers: unknown): offers is EryouShopOffer[] {
  const isSound = (offer: unknown, slot: number): boolean =>
    isRecord(offer) && offer.slot === slot && numberOr(offer.price, 0) >= PRICE_STEP && isSoundPayload(offer.payload);
  return Array.isArray(offers) && offers.length === SHOP_SLOTS && offers.every(isSound);
}

function isSoundPayload(payload: unknown): boolean {
  if (!isRecord(payload)) {
    return false;
  }
  const isCounted = numberOr(payload.count, 0) > 0;
  switch (payload.kind) {
    case "spaceCard":
      return REVELATION_SPACE_KINDS.includes(payload.cardKind as RevelationSpaceKind);
    case "heldItem":
      return isCounted && isText(payload.itemId);
    default:
      return isCounted && ["stone", "candy", "goldCandy", "material", "gene"].includes(payload.kind as string);
  }
}
