import type Phaser from "phaser";
import { getTypeName } from "../../../core/rules/type-chart";
import { getLocalizedAtlasKey } from "../../../core/text/localized-sprites";
import { t } from "../../../core/text/i18n";
import {
  isSpaceRevelationCard,
  type RevelationCard,
  revelationMainStatMax,
  revelationMainStatValue,
  revelationMaxLevelOf,
} from "../../revelations/card";
import {
  revelationDisplayName,
  revelationRarityName,
  revelationSlotName,
  revelationStatFigure,
  revelationStatLabel,
  revelationSubLabel,
} from "../../revelations/names";
import { revelationSpecialSetHint } from "../../revelations/set-texts";
import type { EryouRewardItem } from "../../rewards/items";
import { materialRarityName } from "../../roster/materials";
import { addAtlasIcon, addRevelationCardIcon } from "../kit/icons";
import { WIDE_GAP } from "../kit/text";

export const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/rewardScreen:${key}`, values);

/** Materials and genes go by the names under which the lobby has promised them. */
export function displayName(line: EryouRewardItem): string {
  if (line.kind === "material") {
    return t("eryou/previews:material", { type: getTypeName(line.typeId), rarity: materialRarityName(line.rarity) });
  }
  return line.kind === "gene" ? t("eryou/previews:gene", { type: getTypeName(line.typeId) }) : line.name;
}

export function addLineIcon(x: number, y: number, line: EryouRewardItem): Phaser.GameObjects.Image | null | undefined {
  if (line.kind === "revelation") {
    return addRevelationCardIcon(x, y, isSpaceRevelationCard(line.card), 0.35);
  }
  const ownFrame = { gene: "dna_splicers", stone: "juexing", pt: "coin_case" }[line.kind as string];
  if (ownFrame) {
    return addAtlasIcon(x, y, "items", ownFrame)?.setScale(0.4);
  }
  return line.iconAtlas === "types"
    ? addAtlasIcon(x, y, getLocalizedAtlasKey("types"), line.iconFrame)?.setScale(0.5)
    : addAtlasIcon(x, y, "items", line.iconFrame)?.setScale(0.4);
}

export function cardDetailText(card: RevelationCard): string {
  const heading = say("card.heading", {
    name: revelationDisplayName(card),
    rarity: revelationRarityName(card.rarity),
    level: card.level,
    cap: revelationMaxLevelOf(card),
    slot: revelationSlotName(card.slot),
  });
  const main = say("card.main", {
    stat: revelationStatLabel(card.main),
    value: revelationStatFigure(card.main, revelationMainStatValue(card)),
    top: revelationStatFigure(card.main, revelationMainStatMax(card)),
  });
  if (isSpaceRevelationCard(card)) {
    return [heading, main, say("card.spaceSubs"), say("card.spaceUse")].join("\n");
  }
  const subs = say(card.subs.length > 0 ? "card.subs" : "card.noSubs", {
    subs: card.subs.map(revelationSubLabel).join(WIDE_GAP),
  });
  const set = card.set ? say("card.specialSet", { hint: revelationSpecialSetHint(card.set) }) : say("card.typeSet");
  return [heading, main, subs, set].join("\n");
}
