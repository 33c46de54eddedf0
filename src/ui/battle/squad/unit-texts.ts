import { getBattleInfoResourceIndicators } from "../../../constellations/resources";
import { seaGuard } from "../../../constellations/series/sea-guard/layers";
import { StatusEffect } from "../../../core/enums/creature";
import { BATTLE_STATS, getStatKey } from "../../../core/rules/stats";
import { t } from "../../../core/text/i18n";
import { levelText } from "../../../core/text/labelled";
import { writeDecimals, writePercent } from "../../../core/text/numbers";
import { getEryouRevelationBonus } from "../../../eryou/battle/card-effects";
import { getEryouTeamSetEffect } from "../../../eryou/battle/team-effects";
import type { RevelationSetBonus } from "../../../eryou/revelations/set-bonuses";
import {
  revelationAttrTypeName,
  revelationSetBonusName,
  revelationSetBonusSummary,
  revelationSpecialSetSelfBonusShort,
} from "../../../eryou/revelations/set-texts";
import { WIDE_GAP } from "../../../eryou/screens/kit/text";
import type { Critter } from "../../../field/critter";
import { controlBlocks } from "../../../field/critter/control-blocks";
import { getEffectEntries, type StatusEntry } from "../info/marks/badges";

// What a squad's display has to say about one creature.

const TITLES_PER_LINE = 4;

export const hudText = (key: string, values?: Record<string, unknown>): string =>
  t(`constellations/hud:${key}`, values);

export function statuses(critter: Critter): StatusEntry[] {
  const counted = (key: string, count: number, texture?: string): StatusEntry[] =>
    count > 0
      ? [{ key, texture, title: hudText(`${key}.title`), describe: () => hudText(`${key}.count`, { count }) }]
      : [];
  return [
    ...conditionOf(critter),
    ...counted("seaGuard", seaGuard(critter).layers, "seaguard_orb"),
    ...counted("controlBlock", controlBlocks(critter).charges),
    ...getEffectEntries(critter),
  ];
}

function conditionOf({ status }: Critter): StatusEntry[] {
  if (!status?.effect) {
    return [];
  }
  const frame = StatusEffect[status.effect].toLowerCase();
  const title = hudText(`conditions.${frame}`);
  const description = status.effect === StatusEffect.BURN ? `${title} ×${status.burnStacks ?? 1}` : title;
  return [{ key: "status", title, frame, describe: () => description }];
}

/** For its tooltip. */
export function describe(critter: Critter): string {
  const shield = critter.getJiemingShield();
  const lines = [
    `${levelText(critter.level)}   ${t("critterInfo:Stat.HPshortened")} ${critter.hp}/${critter.getMaxHp()}`,
    ...(shield > 0 ? [hudText("shield", { shield })] : []),
    ...(critter.isPlayer() ? getBattleInfoResourceIndicators(critter) : []),
  ];
  const titles = statuses(critter).map(({ title }) => title);
  while (titles.length > 0) {
    lines.push(titles.splice(0, TITLES_PER_LINE).join(" · "));
  }
  return lines.join("\n");
}

/** For the status panel. */
export function reportOn(critter: Critter): string[] {
  const effects = statuses(critter).map((entry) =>
    hudText("panel.effect", { title: entry.title, description: entry.describe().replaceAll("\n", " ") }),
  );
  const lines = [
    hudText("panel.stages", { stages: stagesOf(critter) }),
    ...(critter.isPlayer() ? revelationLines(critter) : []),
    ...(effects.length > 0 ? effects : [hudText("panel.noEffects")]),
  ];
  // Wrapping would drop plain spaces.
  return [`◆ ${critter.getNameToRender()}`, ...lines.map((line) => `\u00a0\u00a0${line}`)];
}

function stagesOf(critter: Critter): string {
  const changed = BATTLE_STATS.flatMap((stat) => {
    const stage = critter.getStatStage(stat);
    const words = { stat: t(getStatKey(stat)), stage: stage > 0 ? `+${stage} ▲` : `${stage} ▼` };
    return stage ? hudText("panel.stage", words) : [];
  });
  return changed.join("  ") || hudText("panel.noStages");
}

const percent = (fraction: number, decimals = 1): string => writeDecimals(fraction * 100, decimals);

function revelationLines(critter: Critter): string[] {
  const bonus = getEryouRevelationBonus(critter);
  if (!bonus) {
    return [];
  }
  const rates = (["critRate", "critDmg", "penetration", "dmgBonus"] as const).map((key) =>
    hudText(`panel.${key}`, { value: percent(bonus[key]) }),
  );
  const team = Object.entries(getEryouTeamSetEffect())
    .filter(([, value]) => value > 0)
    .map(([key, value]) => hudText(`panel.${key}`, { value: percent(value, key === "shieldRatio" ? 0 : 1) }));
  const sets = [...bonus.setList.flatMap((set) => describeSet(set, bonus.setList)), ...team];
  return [
    hudText("panel.cards", { list: rates.join(WIDE_GAP) }),
    ...(sets.length > 0 ? [hudText("panel.sets", { list: sets.join(WIDE_GAP) })] : []),
  ];
}

/** A special set is named once, with what it does for its wearer. */
function describeSet(set: RevelationSetBonus, all: RevelationSetBonus[]): string[] {
  const { special, kind, attr, pieces, value } = set;
  const name = revelationSetBonusName(set);
  if (special && pieces === 4) {
    return [hudText("panel.specialSet", { name, effect: revelationSpecialSetSelfBonusShort(special) })];
  }
  if (!special && kind === "atk") {
    return [hudText("panel.typeSet", { name, pieces, type: revelationAttrTypeName(attr), value: writePercent(value) })];
  }
  return special && all.some((other) => other.special === special && other.pieces === 4)
    ? []
    : [revelationSetBonusSummary(set)];
}
