import type { CritterType } from "../../core/enums/creature";
import type { RevelationSpecialSet } from "../../core/enums/eryou";
import { getTypeName } from "../../core/rules/type-chart";
import { t } from "../../core/text/i18n";
import { writePercent } from "../../core/text/numbers";
import { revelationSetKeyName, revelationSpaceCardName } from "./names";
import { type RevelationSetBonus, SPECIAL_SET_RULES } from "./set-bonuses";

export const revelationSetBonusName = ({ special, attr }: RevelationSetBonus): string =>
  revelationSetKeyName(special ?? attr);

export function revelationAttrTypeName(type: CritterType | undefined): string {
  return type === undefined ? t("eryou/revelations:bonus.anyType") : getTypeName(type);
}

export function revelationSetBonusSummary(entry: RevelationSetBonus): string {
  const { kind, special, attr, pieces, value } = entry;
  const name = revelationSetBonusName(entry);
  if (special) {
    const describe = pieces === 4 ? revelationSpecialSetTeamBonusShort : revelationSpecialSetSelfBonusShort;
    return t("eryou/revelations:bonus.specialSummary", { name, pieces, effect: describe(special) });
  }
  const words = { type: revelationAttrTypeName(attr), value: writePercent(value) };
  const effect = t(`eryou/revelations:bonus.wearerShort.${kind}`, words);
  return t("eryou/revelations:bonus.typeSummary", { name, pieces, effect });
}

/** The space card that the set needs. */
export function revelationSpecialSetKindName(set: RevelationSpecialSet): string {
  return revelationSpaceCardName(SPECIAL_SET_RULES[set].needs);
}

export function revelationSpecialSetSelfBonusShort(set: RevelationSpecialSet): string {
  return effectText(set, "wearer", "Short");
}

export function revelationSpecialSetTeamBonusShort(set: RevelationSpecialSet): string {
  return effectText(set, "team", "Short");
}

export function revelationSpecialSetShortHint(set: RevelationSpecialSet): string {
  return t("eryou/revelations:bonus.shortHint", { ...namesOf(set), effect: effectText(set, "team", "Name") });
}

export function revelationSpecialSetHint(set: RevelationSpecialSet): string {
  const effects = { wearer: effectText(set, "wearer"), team: effectText(set, "team") };
  return t("eryou/revelations:bonus.hint", { ...namesOf(set), ...effects });
}

function effectText(set: RevelationSpecialSet, whom: "wearer" | "team", wording: "" | "Short" | "Name" = ""): string {
  const [effect, value] = SPECIAL_SET_RULES[set][whom];
  return t(`eryou/revelations:bonus.${whom}${wording}.${effect}`, { value: writePercent(value) });
}

function namesOf(set: RevelationSpecialSet): { kind: string; name: string } {
  return { kind: revelationSpecialSetKindName(set), name: revelationSetKeyName(set) };
}
