import { CritterType } from "../../core/enums/creature";
import { RevelationRarity, type RevelationSlot } from "../../core/enums/eryou";
import { t } from "../../core/text/i18n";
import { writePercent } from "../../core/text/numbers";
import {
  isSpaceRevelationCard,
  type RevelationCard,
  revelationMainStatValue,
  revelationMaxLevelOf,
  type RevelationSubStat,
} from "./card";
import { REVELATION_ATTR_GROUPS, type RevelationSetKey, type RevelationSpaceKind } from "./sets";
import { isRevelationPctStat, type RevelationStatKey } from "./stats";

export const revelationSlotName = (slot: RevelationSlot): string => t(`eryou/revelations:slot.${slot}`);

export const revelationStatLabel = (key: RevelationStatKey): string => t(`eryou/revelations:stat.${key}`);

export const revelationSpaceKindName = (kind: RevelationSpaceKind): string => t(`eryou/revelations:kind.${kind}`);

export function revelationRarityName(rarity: RevelationRarity): string {
  return t(`eryou/revelations:rarity.${RevelationRarity[rarity]}`);
}

export function revelationSetKeyName(key: RevelationSetKey | undefined): string {
  const name = typeof key === "number" ? CritterType[key] : key;
  return t([`eryou/revelations:set.${name}`, "eryou/revelations:set.UNKNOWN"]);
}

export const revelationSetName = (type: CritterType | undefined): string => revelationSetKeyName(type);

/** The name of the set it belongs to. */
export const revelationOwnerName = (card: RevelationCard): string => revelationSetKeyName(card.set ?? card.attr);

export function revelationSpaceCardName(kind: RevelationSpaceKind): string {
  return t("eryou/revelations:card.space", { kind: revelationSpaceKindName(kind) });
}

export function revelationCardName(card: RevelationCard): string {
  return isSpaceRevelationCard(card) ? revelationSpaceCardName(card.kind ?? "hp") : revelationOwnerName(card);
}

/** With its slot, where the name doesn't tell it. */
export function revelationDisplayName(card: RevelationCard): string {
  const name = revelationCardName(card);
  return isSpaceRevelationCard(card)
    ? name
    : t("eryou/revelations:card.inSlot", { name, slot: revelationSlotName(card.slot) });
}

export function revelationSubLabel({ k, v }: Pick<RevelationSubStat, "k" | "v">): string {
  return `${revelationStatLabel(k)} +${revelationStatFigure(k, v)}`;
}

export const revelationStatFigure = (key: RevelationStatKey, value: number): string =>
  isRevelationPctStat(key) ? writePercent(value / 100, 1) : `${Math.round(value)}`;

/** One line with its name, its level and its main stat. */
export function revelationCardLabel(card: RevelationCard): string {
  return t("eryou/revelations:card.label", {
    name: revelationDisplayName(card),
    level: card.level,
    cap: revelationMaxLevelOf(card),
    main: revelationSubLabel({ k: card.main, v: revelationMainStatValue(card) }),
  });
}

export function revelationAttrGroupName(index: number): string {
  return t([`eryou/revelations:group.${index}`, "eryou/revelations:group.none"]);
}

export function revelationGroupSetNames(index: number): string {
  return REVELATION_ATTR_GROUPS[index]?.map(revelationSetName).join("/") ?? t("eryou/revelations:group.anySet");
}
