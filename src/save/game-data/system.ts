import { GameDataType } from "../../core/enums/save";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { bypassLogin } from "../../core/platform/standalone";
import { beforeTimeout } from "../../core/platform/timeout";
import { t } from "../../core/text/i18n";
import { clientSessionId } from "../account";
import { isUnanswered } from "../api/savedata-api";
import { toSaveJson } from "../encoding";
import type { GameData } from "../game-data";
import {
  beginReading,
  followSignIns,
  isOpenInAnotherTab,
  isUpToDate,
  mayWrite,
  noteRefusal,
  reloadSaves,
  stampSaves,
} from "../out-of-date";
import type { Player } from "../player";
import type { SystemSaveData } from "../records/system-save-data";
import { countBattles, isFromElsewhere, noteHeld, noteOn, noteSetBack } from "../server-copies";
import {
  keepDamagedCopy,
  keepReplacedCopy,
  readStored,
  retireStored,
  StorageFullError,
  systemKey,
  tryToStore,
  userKey,
  watchStored,
  writeStored,
} from "../storage";
import { chooseProgress, type ProgressCopy } from "../which-copy";
import { fetchRivalRuns, finishClearing, sendProgress, settleRun } from "./server-runs";
import { applySystemData } from "./system-record";

export const hasStoredSystem = (player: Player): boolean => localStorage.getItem(systemKey(player)) !== null;

/** Stored on the device first; the account's copy follows within a time limit. */
export async function saveSystem(gameData: GameData): Promise<boolean> {
  if (!mayWrite(gameData)) {
    return false;
  }
  const { player } = gameData;
  const isUntouched = watchStored(systemKey(player));
  const icon = globalScene.ui?.savingIcon;
  icon?.show();
  try {
    const save = gameData.getSystemSaveData();
    const text = toSaveJson(save);
    const isStored = storeLocally(player, text);
    if (bypassLogin) {
      return isStored;
    }
    const answer = await beforeTimeout(sendProgress(gameData, { text, timestamp: save.timestamp }));
    if (isUnanswered(answer)) {
      console.warn("System savedata sync timed out (server not reachable?)");
      return isStored;
    }
    if (answer) {
      noteRefusal(gameData, answer);
    } else if (!isStored && isUntouched()) {
      // The older copy would pass for a later state of the one that only the server has.
      clearLocalData(gameData);
    }
    return !answer;
  } finally {
    icon?.hide();
    followSignIns(gameData);
  }
}

function storeLocally(player: Player, text: string): boolean {
  try {
    writeStored(systemKey(player), text);
    return true;
  } catch (error) {
    console.error("[存档] Could not write system savedata to localStorage!", error);
    return false;
  }
}

export async function loadSystem(gameData: GameData): Promise<boolean> {
  console.log("Client session:", clientSessionId);
  beginReading(gameData);
  try {
    if (!bypassLogin) {
      return await loadFromAccount(gameData);
    }
    const text = readStored(systemKey(gameData.player));
    return text !== null && (await gameData.initSystem(text));
  } catch (error) {
    console.error("[存档] The system save can't be read:", error);
    if (error instanceof StorageFullError) {
      gameData.notices.add(error.message);
    }
    return false;
  }
}

async function loadFromAccount(gameData: GameData): Promise<boolean> {
  const answer = await gameData.player.api.savedata.system.get({ clientSessionId });
  if (answer?.startsWith("{")) {
    return takeUp(gameData, answer);
  }
  if (answer?.startsWith("sql: no rows in result set")) {
    // The account is a new one, or none of its saves has reached the server yet.
    noteSetBack(gameData.player);
    const cached = readCached(gameData);
    if (cached && !(await gameData.initSystem(cached.text))) {
      setDamagedSystemAside(gameData);
      // The attempt may have filled half of the progress.
      return false;
    }
    return true;
  }
  if (answer?.includes("Too many connections")) {
    gameData.notices.add(t("menu:serverOverloaded"));
  } else {
    console.error("Could not load system savedata:", answer);
  }
  return false;
}

function parseCopy(gameData: GameData, text: string): ProgressCopy {
  const save = gameData.parseSystemData(text);
  return { text, save, timestamp: save.timestamp };
}

/** Goes on with the account's save or the device's. Nothing is replaced before the other has proved to be usable. */
async function takeUp(gameData: GameData, serverText: string): Promise<boolean> {
  const { player } = gameData;
  const key = systemKey(player);
  const server = parseCopy(gameData, serverText);
  const rivalRuns = isFromElsewhere(player, key, server) ? await fetchRivalRuns(player) : [];
  if (isOpenInAnotherTab(player)) {
    return apply(gameData, server.save);
  }
  const { held = 0, battles } = noteOn(player, key);
  if (server.timestamp < held) {
    noteSetBack(player);
  }
  const device = readCached(gameData, server);
  player.setClock(server.timestamp, device?.timestamp ?? 0);
  const { winner, hasLoss } = device
    ? chooseProgress(player, device, server, battles)
    : { winner: "server", hasLoss: false };
  if (hasLoss) {
    keepReplacedCopy(key, (winner === "device" ? server : device!).text);
  }
  const keepsOwn = winner === "device" && apply(gameData, device!.save);
  if (keepsOwn) {
    console.log("Use cached system");
  } else {
    if (winner === "device") {
      setDamagedSystemAside(gameData);
    }
    if (!apply(gameData, server.save)) {
      return false;
    }
  }
  if (hasLoss) {
    gameData.notices.add(t(keepsOwn ? "menu:otherSaveReplaced" : "menu:ownSaveReplaced"));
  }
  const counting = hasLoss ? (keepsOwn ? "device" : "server") : undefined;
  // While there is no room for a run's copy, the progress stays as well, or nobody would know next time whose counts.
  rivalRuns.forEach(([slot, run]) => settleRun(gameData, slot, run, counting));
  if (!keepsOwn && device !== server) {
    // Should the next write fail, the old copy must not be left to pass for a later state of this one.
    gameData.clearLocalData();
    storeLocally(player, serverText);
    stampSaves(player);
  }
  noteHeld(player, key, server.timestamp, countBattles(server));
  if (!keepsOwn) {
    // Otherwise the next save sees to it, which first brings the server what those runs' ends have brought.
    finishClearing(gameData);
  }
  return true;
}

/** `likely`: a copy that need not be parsed again, should the device have the same. */
function readCached(gameData: GameData, likely?: ProgressCopy): ProgressCopy | undefined {
  try {
    const text = readStored(systemKey(gameData.player));
    return text === likely?.text ? likely : text ? parseCopy(gameData, text) : undefined;
  } catch (error) {
    console.error("[存档] The system save on this device can't be read:", error);
    setDamagedSystemAside(gameData);
    return undefined;
  }
}

/** Clears the way for the next save. Throws when no copy can be kept: then nothing may be written. */
export function setDamagedSystemAside(gameData: GameData): void {
  const key = systemKey(gameData.player);
  keepDamagedCopy(key);
  localStorage.removeItem(key);
  gameData.notices.add(t("menu:saveKeptAside"));
}

/** Gives up what the wave has brought that is about to be played again, but not the time that it took. */
export function returnToSaved(gameData: GameData): void {
  const text = readStored(systemKey(gameData.player));
  if (text) {
    const { playTime } = gameData.gameStats;
    applySystemData(gameData, gameData.parseSystemData(text));
    gameData.gameStats.playTime = playTime;
  }
}

/** Takes up a save that only the device has. */
export async function initSystem(gameData: GameData, systemText: string): Promise<boolean> {
  const save = guarded("[存档] The system save can't be read:", () => gameData.parseSystemData(systemText), null);
  return !!save && apply(gameData, save);
}

function apply(gameData: GameData, save: SystemSaveData): boolean {
  try {
    applySystemData(gameData, save);
  } catch (error) {
    console.error("[存档] The system save can't be applied:", error);
    return false;
  }
  const historyKey = userKey(gameData.player, GameDataType.RUN_HISTORY);
  if (localStorage.getItem(historyKey) === null) {
    tryToStore(historyKey, "");
  }
  return true;
}

/** Whether this page may go on; while it `plays` it is then the one that does. Otherwise the reload is queued. */
export async function verify(gameData: GameData, { plays = true } = {}): Promise<boolean> {
  if (!(plays ? mayWrite(gameData) : isUpToDate(gameData))) {
    return false;
  }
  const { system } = gameData.player.api.savedata;
  const isOvertaken = !bypassLogin && !!(await system.verify({ clientSessionId, plays }));
  if (isOvertaken) {
    reloadSaves(gameData);
  }
  return !isOvertaken;
}

/** Gives up the device's copy of the progress. Each run is compared with the server's on its own. */
export function clearLocalData({ player }: GameData): void {
  if (!bypassLogin && !isOpenInAnotherTab(player)) {
    retireStored(systemKey(player));
  }
}
