import { globalScene } from "../../core/global-scene";
import { beforeTimeout } from "../../core/platform/timeout";
import { asList } from "../../core/records/stored-values";
import { t } from "../../core/text/i18n";
import type { EryouSession } from "../../run/eryou-run";
import { markAbyssFloorCleared, refreshAbyssWeeklyFirstClear } from "../abyss/progress";
import { markDungeonCleared } from "../dungeons/unlocks";
import { cloneEryouData, clonePlain, type EryouData } from "../save/eryou-data";
import { isRunRewarded } from "../save/session";
import { applyEryouRewardItems, type EryouRewardItem, takeEryouRewardWarnings } from "./items";

const ERYOU_REWARD_SAVE_TIMEOUT_MS = 25_000;
const REMEMBERED_RUNS = 128;

const inFlightEryouGrants = new Map<string, Promise<boolean>>();

/**
 * Books a run's rewards once, opens what comes next and saves; when that fails, nothing of it stays.
 * Answers whether it was a floor's first clear of the week.
 */
export function grantEryouRewards(session: EryouSession, items: readonly EryouRewardItem[]): Promise<boolean> {
  const { gameData, sessionSlotId, waveSeed } = globalScene;
  const id = (session.rewardId ||= `legacy-${sessionSlotId}-${waveSeed}-${session.kind}-${session.level}`);
  // Asked first: while its save is under way, a run already stands among the rewarded ones, and may yet be taken back.
  let grant = inFlightEryouGrants.get(id);
  if (!grant && !isRunRewarded(gameData.getEryouData(), session)) {
    takeEryouRewardWarnings();
    grant = bookAndSave(session, items, id).finally(() => inFlightEryouGrants.delete(id));
    inFlightEryouGrants.set(id, grant);
  }
  return grant ?? Promise.resolve(false);
}

async function bookAndSave(session: EryouSession, items: readonly EryouRewardItem[], id: string): Promise<boolean> {
  const data = globalScene.gameData.getEryouData();
  const rollBack = takeSnapshot(data);
  try {
    refreshAbyssWeeklyFirstClear(data);
    applyEryouRewardItems(items);
    const isFirstClear = markCleared(data, session);
    data.rewardedRuns = [...asList(data.rewardedRuns), id].slice(-REMEMBERED_RUNS);
    const isSaved = await save();
    if (isSaved === false) {
      throw new Error(t("eryou/runs:rewards.notSaved"));
    }
    if (isSaved === null) {
      console.warn("[ERYOU] 奖励存档同步超时，按「本地已保存」继续结算（云端会在下次存档时对齐）");
    }
    return isFirstClear;
  } catch (error) {
    rollBack();
    void save();
    throw error;
  }
}

function markCleared(data: EryouData, { kind, level, dungeonType, attribute }: EryouSession): boolean {
  if (kind === "abyss") {
    return markAbyssFloorCleared(data, level);
  }
  if (dungeonType) {
    markDungeonCleared(data, dungeonType, level, attribute);
  }
  return false;
}

/** Null when the server keeps silent; the device has the save by then. One that throws has stored nothing. */
function save(): Promise<boolean | null> {
  const saved = globalScene.gameData.saveSystem().catch(() => false);
  return withTimeout(saved, ERYOU_REWARD_SAVE_TIMEOUT_MS);
}

/** Answers what puts all of it back. The record stays the same object, as screens may be holding it. */
function takeSnapshot(data: EryouData): () => void {
  const { gameData } = globalScene;
  const { pt } = gameData;
  const stones = gameData.ptSoudacheData?.juexingStoneCount ?? 0;
  const record = cloneEryouData(data);
  const stats = clonePlain(gameData.gameStats);
  return () => {
    Object.keys(data).forEach((key) => Reflect.deleteProperty(data, key));
    Object.assign(data, record);
    Object.assign(gameData.gameStats, stats);
    gameData.pt = pt;
    if (gameData.ptSoudacheData) {
      gameData.ptSoudacheData.juexingStoneCount = stones;
    }
  };
}

/** Null for a promise that fails or is late. */
export async function withTimeout<T>(promise: Promise<T>, ms: number): Promise<T | null> {
  return (await beforeTimeout(promise, ms).catch(() => null)) ?? null;
}
