import { GameDataType } from "../../core/enums/save";
import { toSaveJson } from "../encoding";
import type { Player } from "../player";
import type { SessionSaveData } from "../records/session-save-data";
import { clearRunHistoryStorage, readStored, tryToStore, userKey, writeStored } from "../storage";

export interface RunHistoryEntry {
  /** As it is stored: whoever shows it parses it first. */
  entry: SessionSaveData;
  isVictory: boolean;
  isFavorite: boolean;
}

/** Finished runs by the time of their end. They stay on the device. */
export type RunHistoryData = Record<number, RunHistoryEntry>;

const MOST_RUNS = 25;
/** In characters of its JSON: the history must not crowd out the saves. */
const RUN_HISTORY_MAX_BYTES = 320 * 1024;

const historyKey = (player: Player): string => userKey(player, GameDataType.RUN_HISTORY);

/** Rejects when it can't be stored. */
export async function saveRunHistory(player: Player, entry: SessionSaveData, isVictory: boolean): Promise<boolean> {
  const history = await getRunHistoryData(player).catch((error: unknown): RunHistoryData => {
    console.error("The run history can't be read and begins anew:", error);
    return {};
  });
  delete history[entry.timestamp];
  const earlier = newestFirst(history);
  earlier.splice(MOST_RUNS - 1).forEach((time) => delete history[time]);
  history[entry.timestamp] = { entry, isVictory, isFavorite: false };
  let text = toSaveJson(history);
  while (earlier.length > 0 && text.length > RUN_HISTORY_MAX_BYTES) {
    const oldest = earlier.pop()!;
    console.log(`The run history exceeds its 320 KB; dropping ${oldest}.`);
    delete history[oldest];
    text = toSaveJson(history);
  }
  writeStored(historyKey(player), text);
  return true;
}

/** Rejects when it can't be read. */
export async function getRunHistoryData(player: Player): Promise<RunHistoryData> {
  const text = readStored(historyKey(player));
  if (!text) {
    tryToStore(historyKey(player), "");
    return {};
  }
  const history: unknown = JSON.parse(text);
  if (typeof history !== "object" || history === null || Array.isArray(history)) {
    throw new Error("Not a run history");
  }
  return history as RunHistoryData;
}

export function newestFirst(history: RunHistoryData): number[] {
  return Object.keys(history)
    .map(Number)
    .toSorted((a, b) => b - a);
}

/** Answers how many characters were freed. The history that an import has replaced goes too. */
export function clearLocalRunHistory(player: Player): number {
  const key = historyKey(player);
  return clearRunHistoryStorage(key) + clearRunHistoryStorage(`${key}_bak`);
}
