import { GameModes } from "../../core/enums/run";
import { GameDataType } from "../../core/enums/save";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { bypassLogin } from "../../core/standalone";
import { t } from "../../core/text/i18n";
import { clientSessionId, loggedInUser, updateUserInfo } from "../account";
import { isUnanswered } from "../api/savedata-api";
import { vantrelApi } from "../api/vantrel-api";
import { decrypt, encrypt, toSaveJson } from "../encoding";
import type { GameData } from "../game-data";
import { mayWrite, noteRefusal } from "../out-of-date";
import type { SessionSaveData } from "../records/session-save-data";
import {
  keepDamagedCopy,
  readStored,
  StorageFullError,
  tryToStore,
  userKey,
  writeStored,
  writeStoredPair,
} from "../storage";
import { SESSION_SLOTS } from "../storage-keys";
import { beforeTimeout } from "../sync";

const slotKey = (slot: number): string => userKey(GameDataType.SESSION, slot);

/** Nobody knows what is in the slot, so it must not pass for an empty one. */
export class SlotUnreachableError extends Error {}

/** Rejects when there is something that can't be read. */
export async function getSession(gameData: GameData, slotId: number): Promise<SessionSaveData | null> {
  if (slotId < 0) {
    return null;
  }
  if (!localStorage.getItem(slotKey(slotId))) {
    return bypassLogin ? null : fetchSession(gameData, slotId);
  }
  try {
    return gameData.parseSessionData(readStored(slotKey(slotId))!);
  } catch (error) {
    if (keepDamagedCopy(slotKey(slotId))) {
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

async function fetchSession(gameData: GameData, slotId: number): Promise<SessionSaveData | null> {
  const keep = prepareLateWrite(slotId);
  const answer = await vantrelApi.savedata.session.get({ slot: slotId, clientSessionId });
  if (answer === null) {
    throw new SlotUnreachableError(`The server does not say what is in slot ${slotId}`);
  }
  if (!answer.startsWith("{")) {
    console.log(`Slot ${slotId} holds no session:`, answer);
    return null;
  }
  const session = gameData.parseSessionData(answer);
  guarded("The session can't be kept on the device:", () => keep(answer), undefined);
  return session;
}

/** For what is written once the server has answered: it gives way to whatever has happened to the slot meanwhile. */
function prepareLateWrite(slotId: number): (text: string) => void {
  const key = slotKey(slotId);
  const before = localStorage.getItem(key);
  return (text) => {
    if (localStorage.getItem(key) === before) {
      writeStored(key, text);
    }
  };
}

/** The server hears of a run only every few waves: the device may know of one that was played later than its last. */
export async function getLastSession(gameData: GameData): Promise<SessionSaveData | null> {
  if (!loggedInUser) {
    return null;
  }
  const user = loggedInUser;
  const slots = SESSION_SLOTS.filter(
    (slot) => slot === user.lastSessionSlot || (!bypassLogin && localStorage.getItem(slotKey(slot))),
  );
  let last: SessionSaveData | null = null;
  for (const slot of slots) {
    const session = await gameData.getSession(slot).catch((error: unknown) => {
      console.error(`The session in slot ${slot} can't be read:`, error);
    });
    if (session && (!last || session.timestamp > last.timestamp)) {
      last = session;
      user.lastSessionSlot = slot;
    }
  }
  return last;
}

export async function renameSession(gameData: GameData, slotId: number, name: string): Promise<[success: boolean]> {
  if (slotId < 0) {
    return [false];
  }
  if (!name) {
    return [true];
  }
  try {
    const session = await gameData.getSession(slotId);
    if (!session || !mayWrite(gameData)) {
      return [false];
    }
    const text = toSaveJson({ ...session, name, timestamp: session.timestamp + 1 });
    const keep = prepareLateWrite(slotId);
    const query = { slot: slotId, trainerId: gameData.trainerId, secretId: gameData.secretId, clientSessionId };
    const refusal = !bypassLogin && (await vantrelApi.savedata.session.update(query, text));
    if (refusal) {
      noteRefusal(gameData, refusal);
      return [false];
    }
    keep(text);
  } catch (error) {
    console.error("The session can't be renamed:", error);
    return [false];
  }
  await updateUserInfo();
  return [true];
}

export async function deleteSession(gameData: GameData, slotId: number): Promise<boolean> {
  if (!mayWrite(gameData)) {
    return false;
  }
  if (bypassLogin) {
    return removeOffline(slotId);
  }
  await updateUserInfo();
  const refusal = await vantrelApi.savedata.session.delete({ slot: slotId, clientSessionId });
  if (refusal) {
    noteRefusal(gameData, refusal);
    return false;
  }
  forget(slotId);
  return true;
}

export async function tryClearSession(
  gameData: GameData,
  slotId: number,
): Promise<[success: boolean, newClear: boolean]> {
  if (!mayWrite(gameData)) {
    return [false, false];
  }
  if (bypassLogin) {
    return [await removeOffline(slotId), true];
  }
  const query = { slot: slotId, trainerId: gameData.trainerId, clientSessionId };
  const { error, success } = await vantrelApi.savedata.session.clear(query, toSaveJson(gameData.getSessionSaveData()));
  if (error) {
    noteRefusal(gameData, error);
  } else {
    forget(slotId);
  }
  await updateUserInfo();
  return error ? [false, false] : [true, !!success];
}

async function removeOffline(slotId: number): Promise<true> {
  localStorage.removeItem(slotKey(slotId));
  await updateUserInfo();
  return true;
}

/** The account's last run is no longer in its slot. */
function forget(slotId: number): void {
  if (loggedInUser) {
    loggedInUser.lastSessionSlot = -1;
  }
  localStorage.removeItem(slotKey(slotId));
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

/**
 * Saves run and progress together on the device; with `sync` also on the server. The last two arguments take what is
 * stored in place of the live state.
 */
export async function saveAll(
  gameData: GameData,
  skipAccountCheck: boolean,
  sync: boolean,
  storedSession: boolean,
  storedSystem: boolean,
): Promise<boolean> {
  if (!skipAccountCheck) {
    await updateUserInfo();
  }
  if (!mayWrite(gameData)) {
    return false;
  }
  const icon = sync ? globalScene.ui.savingIcon : undefined;
  icon?.show();
  try {
    const systemKey = userKey(GameDataType.SYSTEM);
    const sessionKey = slotKey(globalScene.sessionSlotId);
    const system = storedSystem
      ? readChecked(systemKey, (text) => gameData.parseSystemData(text))
      : toSaveJson(gameData.getSystemSaveData());
    const session = storedSession
      ? readChecked(sessionKey, (text) => gameData.parseSessionData(text))
      : toSaveJson(gameData.getSessionSaveData());
    writeStoredPair([systemKey, system], [sessionKey, session]);
    return await (!bypassLogin && sync ? synchronise(gameData, system, session) : verifyInTime(gameData));
  } catch (error) {
    console.error("Could not write savedata to localStorage!", error);
    gameData.notices.add(error instanceof StorageFullError ? error.message : t("menu:saveFailed"));
    return false;
  } finally {
    icon?.hide();
  }
}

/** What is damaged must not take the place of the server's sound copy. */
function readChecked(key: string, parse: (text: string) => object): string {
  const text = readStored(key);
  if (!text) {
    throw new Error(`${key} is missing`);
  }
  parse(text);
  return text;
}

async function verifyInTime(gameData: GameData): Promise<boolean> {
  const isValid = await beforeTimeout(gameData.verify());
  if (isValid === undefined) {
    console.warn("saveAll verify timed out (server not reachable?)");
  }
  return isValid ?? true;
}

async function synchronise(gameData: GameData, system: string, session: string): Promise<boolean> {
  const others = JSON.stringify({ sessionSlotId: globalScene.sessionSlotId, clientSessionId });
  // Both are JSON already.
  const answer = await beforeTimeout(
    vantrelApi.savedata.updateAll(`{"system":${system},"session":${session},${others.slice(1)}`),
  );
  globalScene.lastSavePlayTime = 0;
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
