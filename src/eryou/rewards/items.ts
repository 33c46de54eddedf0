import { CritterType } from "../../core/enums/creature";
import type { EryouMaterialRarity } from "../../core/enums/eryou";
import { globalScene } from "../../core/global-scene";
import { getTypeName } from "../../core/rules/type-chart";
import { t } from "../../core/text/i18n";
import { modifierTypes } from "../../items/modifier-types";
import type { RevelationCard } from "../revelations/card";
import { revelationDisplayName } from "../revelations/names";
import { REVELATION_WAREHOUSE_SIZE, revelationWarehouseFull, storeRevelationCard } from "../revelations/warehouse";
import { addGenes } from "../roster/evolutions";
import { addMaterial, materialRarityName } from "../roster/materials";
import { addToStock } from "../save/eryou-data";
import type { EryouHeldPoolEntry } from "./held-pools";

/** One line of a run's rewards, or of a purchase. */
export type EryouRewardItem = { name: string; count: number; iconAtlas?: "items" | "types"; iconFrame?: string } & (
  | { kind: "candy" | "goldCandy" | "pt" | "stone" }
  | { kind: "material"; typeId: CritterType; rarity: EryouMaterialRarity }
  | { kind: "gene"; typeId: CritterType }
  | { kind: "heldItem"; itemId: string }
  | { kind: "revelation"; card: RevelationCard }
);

const nameOf = (kind: string, values?: Record<string, string>): string => t(`eryou/runs:rewards.${kind}`, values);

export const stoneLine = (count: number): EryouRewardItem => ({ kind: "stone", name: nameOf("stone"), count });

export const ptLine = (count: number): EryouRewardItem => ({ kind: "pt", name: "PT", count });

export function candyLine(count: number): EryouRewardItem {
  const iconFrame = modifierTypes.RARE_CANDY().iconImage;
  return { kind: "candy", name: nameOf("candy"), count, iconAtlas: "items", iconFrame };
}

export function goldCandyLine(count: number): EryouRewardItem {
  return { kind: "goldCandy", name: nameOf("goldCandy"), count, iconAtlas: "items", iconFrame: "rarer_candy" };
}

export function materialLine(typeId: CritterType, rarity: EryouMaterialRarity, count: number): EryouRewardItem {
  const name = nameOf("material", { type: getTypeName(typeId), rarity: materialRarityName(rarity) });
  const iconFrame = CritterType[typeId]?.toLowerCase();
  return { kind: "material", name, count, typeId, rarity, iconAtlas: "types", iconFrame };
}

export function geneLine(typeId: CritterType, count: number): EryouRewardItem {
  const name = nameOf("gene", { type: getTypeName(typeId) });
  return { kind: "gene", name, count, typeId, iconAtlas: "types", iconFrame: "stellar" };
}

export function heldItemLine({ id, name, iconFrame }: EryouHeldPoolEntry, count = 1): EryouRewardItem {
  return { kind: "heldItem", name, count, itemId: id, iconAtlas: "items", iconFrame };
}

export function revelationLine(card: RevelationCard): EryouRewardItem {
  return { kind: "revelation", name: revelationDisplayName(card), count: 1, card };
}

const eryouRewardWarnings: string[] = [];

/** What could not be booked since it was last asked. */
export const takeEryouRewardWarnings = (): string[] => eryouRewardWarnings.splice(0);

/** Books them; saving is the caller's. */
export function applyEryouRewardItems(items: readonly EryouRewardItem[], warnings = eryouRewardWarnings): void {
  items.forEach((item) => book(item, warnings));
}

function book(item: EryouRewardItem, warnings: string[]): void {
  const { gameData } = globalScene;
  const data = gameData.getEryouData();
  switch (item.kind) {
    case "candy":
    case "goldCandy":
      data[item.kind] += item.count;
      break;
    case "material":
      addMaterial(data, item.typeId, item.rarity, item.count);
      break;
    case "gene":
      addGenes(data, item.typeId, item.count);
      break;
    case "heldItem":
      addToStock(data.heldItems, item.itemId, item.count);
      break;
    case "pt":
      gameData.addPt(item.count);
      break;
    case "stone": {
      const block = gameData.initPtSoudacheData();
      block.juexingStoneCount = (block.juexingStoneCount ?? 0) + item.count;
      break;
    }
    case "revelation":
      if (revelationWarehouseFull(data)) {
        warnings.push(t("eryou/runs:rewards.warehouseFull", { size: REVELATION_WAREHOUSE_SIZE, name: item.name }));
        console.warn(`[ERYOU] 启示卡仓库已满（上限 ${REVELATION_WAREHOUSE_SIZE}），本次掉落被丢弃：${item.name}`);
      } else {
        storeRevelationCard(data, item.card);
      }
  }
}
