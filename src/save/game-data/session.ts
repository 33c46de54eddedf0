import { GameModes } from "../../core/enums/run";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { bypassLogin } from "../../core/platform/standalone";
import { beforeTimeout, BRIEF_WAIT_MS } from "../../core/platform/timeout";
import { isPlayProgramHere, playProgram } from "../../core/play-program";
import { t } from "../../core/text/i18n";
import { clientSessionId, updateUserInfo } from "../account";
import { isUnanswered } from "../api/savedata-api";
import { decrypt, encrypt, toSaveJson } from "../encoding";
import type { GameData } from "../game-data";
import { followSignIns, isUpToDate, mayWrite, noteRefusal } from "../out-of-date";
import type { Player } from "../player";
import type { SessionSaveData } from "../records/session-save-data";
import type { SystemSaveData } from "../records/system-save-data";
import { type Copy, hasArrived, isKnownEmpty, noteEnded, noteHeld, savesAnswered } from "../server-copies";
import {
  keepDamagedCopy,
  readStored,
  slotKey,
  StorageFullError,
  systemKey,
  tryToStore,
  watchStored,
  writeStored,
  writeStoredPair,
} from "../storage";
import { SESSION_SLOTS } from "../storage-keys";
import { askForSession, clearOnServer, isEnded, sendProgress, sendRun, SlotUnreachableError } from "./server-runs";
import { parseRun } from "./session-record";

/** The title opens without the last run rather than not at all. */
const LAST_RUN_WAIT_MS = 3000;
const EMPTY_SLOT_WAIT_MS = 3000;

/** Rejects when there is something that can't be read. */
export async function getSession(gameData: GameData, slotId: number): Promise<SessionSaveData | null> {
  if (slotId < 0) {
    return null;
  }
  const { player } = gameData;
  const key = slotKey(player, slotId);
  if (!localStorage.getItem(key)) {
    if (bypassLogin || isEnded(player, slotId)) {
      return null;
    }
    if (player.hadNoRuns) {
      noteHeld(player, key, undefined);
      return null;
    }
    return fetchSession(gameData, slotId);
  }
  try {
    return await readRun(gameData, readStored(key)!);
  } catch (error) {
    if (error instanceof SlotUnreachableError) {
      throw error;
    }
    if (keepDamagedCopy(key)) {
      gameData.notices.add(t("menu:sessionKeptAside", { slot: slotId + 1 }));
    }
    // The account has the run as it was a few waves ago.
    const earlier = !bypassLogin && (await fetchSession(gameData, slotId));
    if (!earlier) {
      throw error;
    }
    return earlier;
  }
}

/** A run passes for damaged only when all of the program is there to read it. */
async function readRun(gameData: GameData, text: string): Promise<SessionSaveData> {
  try {
    return parseRun(gameData, text);
  } catch (error) {
    if (isPlayProgramHere()) {
      throw error;
    }
    await playProgram().catch((cause: unknown) => {
      throw new SlotUnreachableError("The program that reads the run has not come", { cause });
    });
    return parseRun(gameData, text);
  }
}

async function fetchSession(gameData: GameData, slotId: number): Promise<SessionSaveData | null> {
  const { player } = gameData;
  const key = slotKey(player, slotId);
  const isUntouched = watchStored(key);
  const asked = askForSession(player, slotId);
  // A slot that was empty may be used while the server is away. Should another device have done so, both runs are kept.
  const text = isKnownEmpty(player, key)
    ? await beforeTimeout(asked, EMPTY_SLOT_WAIT_MS).catch(() => null)
    : await asked;
  if (!text) {
    noteHeld(player, key, undefined);
    return null;
  }
  const session = await readRun(gameData, text);
  const keep = (): void => {
    writeStored(key, text);
    noteHeld(player, key, session.timestamp);
  };
  if (isUntouched()) {
    guarded("The session can't be kept on the device:", keep, undefined);
  }
  return session;
}

/** The server hears of a run only every few waves: the device may know of one that was played later than its last. */
export async function getLastSession(gameData: GameData): Promise<SessionSaveData | null> {
  const { player, failedRuns } = gameData;
  const { user } = player;
  if (!user) {
    return null;
  }
  const slots = SESSION_SLOTS.filter(
    (slot) => slot === user.lastSessionSlot || (!bypassLogin && localStorage.getItem(slotKey(player, slot))),
  );
  let last: SessionSaveData | null = null;
  for (const slot of slots) {
    const hasFailed = failedRuns.get(slot) === localStorage.getItem(slotKey(player, slot));
    const reading = hasFailed ? Promise.resolve(null) : gameData.getSession(slot);
    const session = await beforeTimeout(reading, LAST_RUN_WAIT_MS).catch((error: unknown) => {
      console.error(`[存档] The session in slot ${slot} can't be read:`, error);
      return error instanceof SlotUnreachableError ? undefined : null;
    });
    if (session === null && user.lastSessionSlot === slot) {
      user.lastSessionSlot = -1;
    }
    if (session && (!last || session.timestamp > last.timestamp)) {
      last = session;
      user.lastSessionSlot = slot;
    }
  }
  return last;
}

/** The run stays in its slot, but until it changes there it is not what the player goes on with. */
export function passOverRun({ player, failedRuns }: GameData, slotId: number): void {
  const run = localStorage.getItem(slotKey(player, slotId));
  // What the server has not handed out may be sound.
  if (run) {
    failedRuns.set(slotId, run);
  }
}

export async function renameSession(gameData: GameData, slotId: number, name: string): Promise<[success: boolean]> {
  if (slotId < 0) {
    return [false];
  }
  if (!name) {
    return [true];
  }
  const { player } = gameData;
  const key = slotKey(player, slotId);
  try {
    const session = await gameData.getSession(slotId);
    if (!session || !isUpToDate(gameData)) {
      return [false];
    }
    const timestamp = session.timestamp + 1;
    const text = toSaveJson({ ...session, name, timestamp });
    const isUntouched = watchStored(key);
    // A run that has gone on unheard waits for the progress: alone, its last waves would have brought nothing elsewhere.
    const isKnown = !localStorage.getItem(key) || hasArrived(player, key, session.timestamp);
    const refusal = !bypassLogin && isKnown && (await sendRun(gameData, slotId, { text, timestamp }));
    if (refusal) {
      noteRefusal(gameData, refusal);
      return [false];
    }
    if (isUntouched()) {
      writeStored(key, text);
    }
  } catch (error) {
    console.error("The session can't be renamed:", error);
    return [false];
  }
  await updateUserInfo(player);
  return [true];
}

export async function deleteSession(gameData: GameData, slotId: number): Promise<boolean> {
  if (!mayWrite(gameData)) {
    return false;
  }
  if (bypassLogin) {
    return removeOffline(gameData.player, slotId);
  }
  const { player } = gameData;
  // A save that is still on its way may hold the run, and would bring it back.
  await Promise.all([updateUserInfo(player), beforeTimeout(savesAnswered(player))]);
  const refusal = await player.api.savedata.session.delete({ slot: slotId, clientSessionId });
  if (refusal) {
    noteRefusal(gameData, refusal);
    return false;
  }
  endOnDevice(player, slotKey(player, slotId));
  return true;
}

/** The run is over on the device at once. A server that is slow hears of it later, at the latest with the next progress. */
export async function tryClearSession(
  gameData: GameData,
  slotId: number,
): Promise<[success: boolean, newClear: boolean]> {
  if (!mayWrite(gameData)) {
    return [false, false];
  }
  if (bypassLogin) {
    return [await removeOffline(gameData.player, slotId), true];
  }
  const { player } = gameData;
  const key = slotKey(player, slotId);
  endOnDevice(player, key);
  const session = toSaveJson(gameData.getSessionSaveData());
  // By then a new run may have taken the slot.
  const isStillDue = (): boolean => !localStorage.getItem(key);
  const cleared = beforeTimeout(savesAnswered(player)).then(() =>
    isStillDue() ? clearOnServer(gameData, slotId, session) : undefined,
  );
  const answer = await beforeTimeout(cleared, BRIEF_WAIT_MS);
  if (!answer) {
    return [true, false];
  }
  await beforeTimeout(updateUserInfo(player), BRIEF_WAIT_MS);
  return answer.error ? [false, false] : [true, !!answer.success];
}

async function removeOffline(player: Player, slotId: number): Promise<true> {
  localStorage.removeItem(slotKey(player, slotId));
  await updateUserInfo(player);
  return true;
}

/** A save that is still on its way, or that a closed page has sent, may yet bring the run back to the server. */
function endOnDevice(player: Player, key: string): void {
  if (player.user) {
    player.user.lastSessionSlot = -1;
  }
  localStorage.removeItem(key);
  noteEnded(player, key);
}

/** A daily run counts once for each seed. */
export async function offlineNewClear(): Promise<boolean> {
  const { gameMode, seed } = globalScene;
  if (gameMode.modeId !== GameModes.DAILY) {
    return true;
  }
  const stored = localStorage.getItem("daily");
  const read = (): string[] => (stored ? (JSON.parse(decrypt(stored, true)) as string[]) : []);
  const seeds = guarded("The list of daily runs can't be read:", read, []);
  if (seeds.includes(seed)) {
    return false;
  }
  tryToStore("daily", encrypt(JSON.stringify([...seeds, seed]), true));
  return true;
}

export interface SaveOptions {
  skipAccountCheck?: boolean;
  sync?: boolean;
  storedSession?: boolean;
  /** It may be changed on the way. */
  storedSystem?: boolean | ((saved: SystemSaveData) => SystemSaveData);
}

/**
 * Saves run and progress together on the device; with `sync` also on the server. With `storedSession` and `storedSystem`
 * what is stored already takes the place of the live state.
 */
export async function saveAll(
  gameData: GameData,
  { skipAccountCheck, sync, storedSession, storedSystem }: SaveOptions = {},
): Promise<boolean> {
  const { player } = gameData;
  if (!skipAccountCheck) {
    await updateUserInfo(player);
  }
  if (!mayWrite(gameData)) {
    return false;
  }
  const icon = sync ? globalScene.ui.savingIcon : undefined;
  icon?.show();
  try {
    const progressKey = systemKey(player);
    const sessionKey = slotKey(player, globalScene.sessionSlotId);
    const parseSystem = (text: string): SystemSaveData => gameData.parseSystemData(text);
    const system =
      typeof storedSystem === "function"
        ? written(storedSystem(parseSystem(readStored(progressKey)!)))
        : storedSystem
          ? readChecked(progressKey, parseSystem)
          : written(gameData.getSystemSaveData());
    const session = storedSession
      ? readChecked(sessionKey, (text) => gameData.parseSessionData(text))
      : written(gameData.getSessionSaveData());
    writeStoredPair([progressKey, system.text], [sessionKey, session.text]);
    return await (!bypassLogin && sync ? synchronise(gameData, system, session) : verifyInTime(gameData));
  } catch (error) {
    console.error("[存档] Could not write savedata to localStorage!", error);
    gameData.notices.add(error instanceof StorageFullError ? error.message : t("menu:saveFailed"));
    return false;
  } finally {
    icon?.hide();
    followSignIns(gameData);
  }
}

const written = (save: { timestamp: number }): Copy => ({ text: toSaveJson(save), timestamp: save.timestamp });

/** What is damaged must not take the place of the server's sound copy. */
function readChecked(key: string, parse: (text: string) => { timestamp: number }): Copy {
  const text = readStored(key);
  if (!text) {
    throw new Error(`${key} is missing`);
  }
  return { text, timestamp: parse(text).timestamp };
}

async function verifyInTime(gameData: GameData): Promise<boolean> {
  const isValid = await beforeTimeout(gameData.verify());
  if (isValid === undefined) {
    console.warn("saveAll verify timed out (server not reachable?)");
  }
  return isValid ?? true;
}

async function synchronise(gameData: GameData, system: Copy, session: Copy): Promise<boolean> {
  const answer = await beforeTimeout(sendProgress(gameData, system, [globalScene.sessionSlotId, session]));
  globalScene.run.lastSavePlayTime = 0;
  if (isUnanswered(answer)) {
    console.warn("saveAll sync timed out (server not reachable?)");
    return true;
  }
  if (answer) {
    noteRefusal(gameData, answer);
    if (!gameData.isOutOfDate) {
      gameData.notices.add(t("menu:saveRefused"));
    }
  }
  return !answer;
}
