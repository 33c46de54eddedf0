import type { RevelationRarity } from "../../../core/enums/eryou";
import { TextStyle } from "../../../core/enums/text-style";
import {
  isSpaceRevelationCard,
  REVELATION_RARITIES,
  REVELATION_SLOTS,
  type RevelationCard,
} from "../../revelations/card";
import { equippedRevelationUids } from "../../revelations/equip";
import { availableFodderValue } from "../../revelations/fodder";
import { revelationCardLabel, revelationRarityName, revelationSlotName } from "../../revelations/names";
import { revelationNextNodePreview } from "../../revelations/upgrade";
import { REVELATION_WAREHOUSE_SIZE, revelationWarehouseFull } from "../../revelations/warehouse";
import type { EryouData } from "../../save/eryou-data";
import type { EryouPanel } from "../kit/panel";
import { EryouTextSize } from "../kit/text";
import { drawCardFace, drawSubStats, say, wordsOf } from "./card-view";

const { WINDOW, SUMMARY_GOLD, SUMMARY_GRAY, SUMMARY_RED } = TextStyle;
const { small, tiny } = EryouTextSize;

/** The level of the card's next node, and which of a text's wordings tells what it brings. */
export function nextNodeOf(card: RevelationCard): { node?: number; kind: "space" | "open" | "upgrade" | "none" } {
  const next = revelationNextNodePreview(card);
  return next ? { node: next.level, kind: isSpaceRevelationCard(card) ? "space" : next.kind } : { kind: "none" };
}

/** How many cards there are of each slot and rarity. */
export function drawWarehousePanel(panel: EryouPanel, data: EryouData): void {
  const cards = data.revelationCards;
  const columnOf = (rarity: RevelationRarity): number => 32 + 30 * rarity;
  panel.text(2, 1, say("upgrade.warehouse", { n: cards.length, size: REVELATION_WAREHOUSE_SIZE }), {
    style: SUMMARY_GOLD,
  });
  if (revelationWarehouseFull(data)) {
    panel.text(2, 12, say("upgrade.full"), { style: SUMMARY_RED, size: tiny });
  }
  panel.text(2, 22, say("upgrade.slotColumn"), { style: SUMMARY_GRAY, size: tiny, width: 28 });
  for (const rarity of REVELATION_RARITIES) {
    panel.text(columnOf(rarity), 22, revelationRarityName(rarity), { style: SUMMARY_GRAY, size: tiny, width: 28 });
  }
  REVELATION_SLOTS.forEach((slot, i) => {
    const y = 32 + 9.5 * i;
    panel.text(2, y, revelationSlotName(slot), { size: tiny, width: 28 });
    for (const rarity of REVELATION_RARITIES) {
      const { length } = cards.filter((card) => card.slot === slot && card.rarity === rarity);
      panel.text(columnOf(rarity), y, `${length}`, {
        style: length > 0 ? WINDOW : SUMMARY_GRAY,
        size: tiny,
        width: 28,
      });
    }
  });
  panel.text(2, 84, say("upgrade.note"), { style: SUMMARY_GRAY, size: tiny });
}

export function drawCardPanel(
  panel: EryouPanel,
  data: EryouData,
  card: RevelationCard,
  allowed: ReadonlySet<RevelationRarity>,
): void {
  const { node, kind } = nextNodeOf(card);
  const worn = equippedRevelationUids(data);
  const words = { ...wordsOf(card), node, points: availableFodderValue(data.revelationCards, worn, card.uid, allowed) };
  panel.text(2, 1, revelationCardLabel(card), { style: SUMMARY_GOLD, size: small });
  panel.text(2, 13, say(`upgrade.outlook.${isSpaceRevelationCard(card) ? "space" : kind}`, words), {
    style: WINDOW,
    size: tiny,
    width: 126,
  });
  drawCardFace(panel, card);
  panel.text(2, 24, say("upgrade.mainStat", words), { style: TextStyle.MONEY, size: tiny, width: 126 });
  drawSubStats(panel, 36, card, say("upgrade.noSubsYet"));
  panel.text(2, 93, say(worn.has(card.uid) ? "upgrade.isWorn" : "upgrade.isFodder", words), {
    style: SUMMARY_GRAY,
    size: tiny,
  });
}
