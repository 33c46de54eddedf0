import { GameDataType } from "../../core/enums/save";
import { globalScene } from "../../core/global-scene";
import { bypassLogin } from "../../core/standalone";
import { t } from "../../core/text/i18n";
import { clientSessionId } from "../account";
import { isUnanswered } from "../api/savedata-api";
import { vantrelApi } from "../api/vantrel-api";
import { toSaveJson } from "../encoding";
import type { GameData } from "../game-data";
import { isOpenInAnotherTab, mayWrite, noteRefusal, reloadSaves, takeSavesOver } from "../out-of-date";
import { keepDamagedCopy, readStored, retireStored, tryToStore, userKey, writeStored } from "../storage";
import { SESSION_SLOTS } from "../storage-keys";
import { beforeTimeout } from "../sync";
import { applySystemData } from "./system-record";

const systemKey = (): string => userKey(GameDataType.SYSTEM);

export const hasStoredSystem = (): boolean => localStorage.getItem(systemKey()) !== null;

/** Stored on the device first; the account's copy follows within a time limit. */
export async function saveSystem(gameData: GameData): Promise<boolean> {
  if (!mayWrite(gameData)) {
    return false;
  }
  const icon = globalScene.ui?.savingIcon;
  icon?.show();
  try {
    const text = toSaveJson(gameData.getSystemSaveData());
    const isStored = storeLocally(text);
    if (bypassLogin) {
      return isStored;
    }
    const answer = await beforeTimeout(vantrelApi.savedata.system.update({ clientSessionId }, text));
    if (isUnanswered(answer)) {
      console.warn("System savedata sync timed out (server not reachable?)");
      return isStored;
    }
    if (answer) {
      noteRefusal(gameData, answer);
    }
    return !answer;
  } finally {
    icon?.hide();
  }
}

function storeLocally(text: string): boolean {
  try {
    writeStored(systemKey(), text);
    return true;
  } catch (error) {
    console.error("Could not write system savedata to localStorage!", error);
    return false;
  }
}

export async function loadSystem(gameData: GameData): Promise<boolean> {
  console.log("Client session:", clientSessionId);
  takeSavesOver(gameData);
  try {
    if (!bypassLogin) {
      return await loadFromAccount(gameData);
    }
    const text = readStored(systemKey());
    return text !== null && (await gameData.initSystem(text));
  } catch (error) {
    console.error("The system save can't be read:", error);
    return false;
  }
}

async function loadFromAccount(gameData: GameData): Promise<boolean> {
  const answer = await vantrelApi.savedata.system.get({ clientSessionId });
  if (answer?.startsWith("{")) {
    return gameData.initSystem(answer, readCached(gameData));
  }
  if (answer?.startsWith("sql: no rows in result set")) {
    // The account is a new one, or none of its saves has reached the server yet.
    const cached = readCached(gameData);
    if (cached && !(await gameData.initSystem(cached))) {
      setDamagedSystemAside(gameData);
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

function readCached(gameData: GameData): string | undefined {
  try {
    return readStored(systemKey()) ?? undefined;
  } catch (error) {
    console.error("The system save on this device can't be read:", error);
    setDamagedSystemAside(gameData);
    return undefined;
  }
}

/** Clears the way for the next save. Throws when no copy can be kept: then nothing may be written. */
export function setDamagedSystemAside(gameData: GameData): void {
  keepDamagedCopy(systemKey());
  localStorage.removeItem(systemKey());
  gameData.notices.add(t("menu:saveKeptAside"));
}

/** What is on the device is replaced only after the other save has proved to be usable. */
export async function initSystem(gameData: GameData, systemText: string, cachedText?: string): Promise<boolean> {
  try {
    const save = gameData.parseSystemData(systemText);
    const cachedAt = cachedText ? applyCachedIfNewer(gameData, cachedText, save.timestamp) : undefined;
    if (cachedAt === undefined || cachedAt <= save.timestamp) {
      applySystemData(gameData, save);
      if (cachedAt !== undefined && cachedAt < save.timestamp) {
        gameData.clearLocalData();
      }
      if (cachedText !== systemText && !isOpenInAnotherTab()) {
        storeLocally(systemText);
      }
    }
    const historyKey = userKey(GameDataType.RUN_HISTORY);
    if (localStorage.getItem(historyKey) === null) {
      tryToStore(historyKey, "");
    }
    return true;
  } catch (error) {
    console.error("The system save can't be applied:", error);
    return false;
  }
}

/** Answers when the device's copy was written; nothing when it is damaged. */
function applyCachedIfNewer(gameData: GameData, cachedText: string, than: number): number | undefined {
  try {
    const cached = gameData.parseSystemData(cachedText);
    if (cached.timestamp > than) {
      console.log("Use cached system");
      applySystemData(gameData, cached);
    }
    return cached.timestamp;
  } catch (error) {
    console.error("The system save on this device can't be used:", error);
    setDamagedSystemAside(gameData);
    return undefined;
  }
}

export async function verify(gameData: GameData): Promise<boolean> {
  const serverCopy = !bypassLogin && (await vantrelApi.savedata.system.verify({ clientSessionId }));
  if (serverCopy) {
    reloadSaves(gameData, JSON.stringify(serverCopy));
  }
  return !serverCopy;
}

export function clearLocalData(): void {
  if (bypassLogin || isOpenInAnotherTab()) {
    return;
  }
  retireStored(systemKey());
  SESSION_SLOTS.forEach((slot) => retireStored(userKey(GameDataType.SESSION, slot)));
}
