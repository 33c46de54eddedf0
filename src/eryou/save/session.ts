import type { CritterType } from "../../core/enums/creature";
import type { EryouDungeonKind } from "../../core/enums/eryou";
import type { AbyssMechanism } from "../abyss/mechanisms";
import type { EryouData } from "./eryou-data";
import { asList, isFiniteNumber, isRecord, wholeWithin } from "./stored-values";

export const dungeonDifficultyCount = 7;
export const abyssFloorCount = 11;

/** The dungeon or abyss that is being played, as a part of the session save. The run's start adds the last three. */
export interface EryouSession {
  kind: "dungeon" | "abyss";
  /** The difficulty or the floor. */
  level: number;
  dungeonType?: EryouDungeonKind;
  /** The type of a material dungeon, or the one that names the group of a card dungeon. */
  attribute?: CritterType;
  mechanisms?: AbyssMechanism[];
  /** What happens once in a run, and has. */
  onceFlags?: Record<string, true>;
  /** Its rewards are booked under this, once. */
  rewardId?: string;
}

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
