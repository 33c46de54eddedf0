import { EryouDungeonKind } from "../../core/enums/eryou";
import { randomString } from "../../core/random";
import type { EryouRun } from "../../run/eryou-run";
import { isWeeklyFixedAbyss } from "../abyss/floors";
import { abyssEntryUnlocked, abyssUnlockedLevel } from "../abyss/progress";
import { isDungeonKind } from "../dungeons/kinds";
import { dungeonUnlockedDifficulty } from "../dungeons/unlocks";
import { allMaterialTypes } from "../roster/materials";
import type { EryouData } from "../save/eryou-data";
import { getEryouWeekKey } from "../save/week";

/** On the weekly floors everybody's battles begin alike. */
export function getEryouRunSeed({ kind, level }: EryouRun): string {
  return kind === "abyss" && isWeeklyFixedAbyss(level)
    ? `eryou-abyss-weekly-${getEryouWeekKey()}-L${Math.trunc(level)}`
    : `${Date.now()}${randomString(12)}`;
}

/** The highest difficulty or floor that is open where this run is played; 0 when that is nowhere. */
export function unlockedLevelOf(data: EryouData, { kind, dungeonType, attribute }: EryouRun): number {
  if (kind === "abyss") {
    return abyssUnlockedLevel(data);
  }
  return isDungeonKind(dungeonType) ? dungeonUnlockedDifficulty(data, dungeonType, attribute) : 0;
}

/** The same run once more, or the one above it; null when that may not be entered. */
export function eryouRepeatRun(data: EryouData, run: EryouRun, next = false): EryouRun | null {
  const { kind, dungeonType, attribute } = run;
  const level = run.level + (next ? 1 : 0);
  if (!Number.isInteger(level) || level < 1 || level > unlockedLevelOf(data, run)) {
    return null;
  }
  if (kind === "abyss") {
    return abyssEntryUnlocked(data) ? { kind, level } : null;
  }
  const lacksType = dungeonType === EryouDungeonKind.MATERIAL && !allMaterialTypes().includes(attribute!);
  return lacksType ? null : { kind, level, dungeonType, attribute };
}
