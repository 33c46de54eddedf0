import { asList, isFiniteNumber, isRecord, wholeWithin } from "../../core/records/stored-values";
import type { EryouSession } from "../../run/eryou-run";
import type { EryouData } from "./eryou-data";

export const dungeonDifficultyCount = 7;
export const abyssFloorCount = 11;

/** Repairs it in place; null when it doesn't say what is played. */
export function normalizeEryouSession(session: EryouSession | null | undefined): EryouSession | null {
  if (!session || (session.kind !== "abyss" && session.kind !== "dungeon") || !isFiniteNumber(session.level)) {
    return null;
  }
  session.level = wholeWithin(session.level, 1, session.kind === "abyss" ? abyssFloorCount : dungeonDifficultyCount);
  session.mechanisms = asList(session.mechanisms, (entry) => isRecord(entry) && typeof entry.id === "string");
  session.onceFlags = isRecord(session.onceFlags) ? session.onceFlags : {};
  return session;
}

/** Whether the rewards of this run are booked already. */
export function isRunRewarded(data: EryouData, session: EryouSession | null): boolean {
  return !!session?.rewardId && asList(data.rewardedRuns).includes(session.rewardId);
}
