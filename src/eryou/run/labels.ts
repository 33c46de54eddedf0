import { EryouDungeonKind } from "../../core/enums/eryou";
import { wholeWithin } from "../../core/records/stored-values";
import { getTypeName } from "../../core/rules/type-chart";
import { t } from "../../core/text/i18n";
import type { EryouSession } from "../../run/eryou-run";
import { dungeonName } from "../dungeons/kinds";

/** What the dungeon or floor is called; null when the session doesn't say which it is. */
export function eryouSessionLabel(session: EryouSession | null | undefined): string | null {
  const level = wholeWithin(session?.level, 1, Infinity);
  if (session?.kind === "abyss") {
    return t("gameMode:eryouRun.abyss", { level });
  }
  if (session?.kind !== "dungeon") {
    return null;
  }
  const { dungeonType, attribute } = session;
  const name = dungeonName(dungeonType) || t("gameMode:eryouRun.anyDungeon");
  return dungeonType === EryouDungeonKind.MATERIAL && typeof attribute === "number"
    ? t("gameMode:eryouRun.typedDungeon", { type: getTypeName(attribute), name, level })
    : t("gameMode:eryouRun.dungeon", { name, level });
}

export function eryouWaveLabel(wave: number): string {
  return t("gameMode:eryouRun.wave", { wave: wholeWithin(wave, 1, Infinity) });
}
