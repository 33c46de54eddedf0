import type { CritterType } from "../../core/enums/creature";
import { EryouDungeonKind } from "../../core/enums/eryou";
import { countOf, wholeWithin } from "../../core/records/stored-values";
import { dungeonUnlockKey, type EryouData } from "../save/eryou-data";
import { dungeonDifficultyCount } from "../save/session";
import { hasAttribute } from "./kinds";

export type DungeonDifficultyState = "cleared" | "open" | "locked";

/** The highest difficulty that may be entered. */
export function dungeonUnlockedDifficulty(data: EryouData, kind: EryouDungeonKind, attribute?: number | null): number {
  return wholeWithin(countOf(data.dungeonUnlocks[keyOf(kind, attribute)]), 1, dungeonDifficultyCount);
}

export function dungeonDifficultyState(unlocked: number, difficulty: number): DungeonDifficultyState {
  return difficulty < unlocked ? "cleared" : difficulty === unlocked ? "open" : "locked";
}

/** The first of the types that has come furthest; none while all stand at the beginning. */
export function materialBestDifficulty(
  data: EryouData,
  types: readonly CritterType[],
): { type: CritterType | null; difficulty: number } {
  const reached = types.map((type) => dungeonUnlockedDifficulty(data, EryouDungeonKind.MATERIAL, type));
  const difficulty = Math.max(1, ...reached);
  return { type: difficulty > 1 ? types[reached.indexOf(difficulty)]! : null, difficulty };
}

export function markDungeonCleared(data: EryouData, kind: EryouDungeonKind, level: number, attribute?: number): void {
  const next = Math.min(level + 1, dungeonDifficultyCount);
  data.dungeonUnlocks[keyOf(kind, attribute)] = Math.max(dungeonUnlockedDifficulty(data, kind, attribute), next);
}

const keyOf = (kind: EryouDungeonKind, attribute?: number | null): string =>
  dungeonUnlockKey(kind, hasAttribute(kind) ? attribute : null);
