import { clearRunHistoryStorage, userKey } from "../storage";
import { GameDataType } from "../../core/enums/save";
import type { SessionSaveData } from "../records/session-save-data";

/** Finished runs by the time of their end. */
export type RunHistoryData = Record<number, { entry: SessionSaveData; isVictory: boolean }>;

/** No history is kept yet. */
export async function saveRunHistory(_data: SessionSaveData, _isVictory: boolean): Promise<boolean> {
  return true;
}

export async function getRunHistoryData(): Promise<RunHistoryData> {
  return {};
}

/** Answers how many characters were freed. */
export function clearLocalRunHistory(): number {
  return clearRunHistoryStorage(userKey(GameDataType.RUN_HISTORY));
}
