import { bypassLogin } from "../core/platform/standalone";
import { GameDataType } from "../core/enums/save";
import { t } from "../core/text/i18n";
import { decrypt, encrypt } from "./encoding";
import type { Player } from "./player";
import { getDataTypeKey, ownerOf } from "./storage-keys";

/** Keys of one kind that were given up to make room. */
export interface StorageCleanupReport {
  label: string;
  keys: string[];
}

const RUN_HISTORY = "runHistoryData_";

/** What may go when the storage is full: everybody's, except the key being written. */
const DISPENSABLE: { label: string; matches: (key: string) => boolean }[] = [
  { label: "存档备份", matches: (key) => key.endsWith("_bak") },
  { label: "历史战绩", matches: (key) => key.startsWith(RUN_HISTORY) },
];

/** Where the player's own data of this kind lies. */
export const userKey = ({ name }: Player, type: GameDataType, slot = 0): string =>
  `${getDataTypeKey(type, slot)}_${name}`;

export const systemKey = (player: Player): string => userKey(player, GameDataType.SYSTEM);

export const slotKey = (player: Player, slot: number): string => userKey(player, GameDataType.SESSION, slot);

/** The decoded text, or nothing when the key is not there. Throws when it can't be read. */
export function readStored(key: string): string | null {
  const stored = localStorage.getItem(key);
  return stored ? decrypt(stored, bypassLogin) : null;
}

/** Encodes and writes a save. Throws when it can't be stored. */
export function writeStored(key: string, text: string): void {
  safeWriteLocalStorage(key, encrypt(text, bypassLogin));
}

/** For whoever writes late, and gives way to what has been written meanwhile: the answer tells whether nothing has. */
export function watchStored(key: string): () => boolean {
  const before = localStorage.getItem(key);
  return () => localStorage.getItem(key) === before;
}

/** Writes two saves that belong together: both, or neither. Throws when they can't be stored. */
export function writeStoredPair(first: [key: string, text: string], second: [key: string, text: string]): void {
  const [key] = first;
  const before = localStorage.getItem(key);
  writeStored(...first);
  try {
    writeStored(...second);
  } catch (error) {
    if (before === null) {
      localStorage.removeItem(key);
    } else {
      localStorage.setItem(key, before);
    }
    throw error;
  }
}

/**
 * Copies what can't be read to a key that no clean-up touches, never over an earlier copy. Answers whether the copy is
 * a new one, and throws when there is no room for it.
 */
export function keepDamagedCopy(key: string): boolean {
  const damaged = localStorage.getItem(key)!;
  for (let count = 1; ; count++) {
    const copyKey = `${key}_damaged${count > 1 ? count : ""}`;
    const earlier = localStorage.getItem(copyKey);
    if (earlier === null) {
      localStorage.setItem(copyKey, damaged);
      return true;
    }
    if (earlier === damaged) {
      return false;
    }
  }
}

/**
 * Keeps the losing one of two saves that have grown apart under a key that no clean-up touches. The one before it
 * becomes a backup, or a player of two devices would fill the storage. Throws when there is no room.
 */
export function keepReplacedCopy(key: string, text: string): void {
  retireStored(`${key}_replaced`);
  writeStored(`${key}_replaced`, text);
}

/** Removes a save that has been overtaken. It stays as a backup for as long as there is room. */
export function retireStored(key: string): void {
  const stored = localStorage.getItem(key);
  if (stored !== null) {
    localStorage.removeItem(key);
    tryToStore(`${key}_bak`, stored);
  }
}

/** For what the game can do without: a full storage is only logged. Answers whether it is written. */
export function tryToStore(key: string, value: string): boolean {
  try {
    localStorage.setItem(key, value);
    return true;
  } catch (error) {
    console.warn(`[存档] Writing ${key} failed:`, error);
    return false;
  }
}

/** Writes a key, and makes room for it where the storage is full. Throws, ready to be shown, when even that fails. */
export function safeWriteLocalStorage(
  key: string,
  value: string,
  log: Pick<Console, "warn" | "error"> = console,
): void {
  try {
    return localStorage.setItem(key, value);
  } catch (error) {
    log.warn(`[存档] Writing ${key} failed, freeing space:`, error);
  }
  const freed = freeStorageSpace(key);
  if (freed.length) {
    try {
      localStorage.setItem(key, value);
      return log.warn(`[存档] Cleared ${freed.map(({ label }) => label).join("、")}; ${key} is written.`);
    } catch (error) {
      log.error(`[存档] Writing ${key} failed again:`, error);
    }
  }
  throw new StorageFullError(key);
}

export class StorageFullError extends Error {
  constructor(key: string) {
    super(t("menu:storageFull", { key }));
  }
}

export function freeStorageSpace(keptKey: string): StorageCleanupReport[] {
  const reports: StorageCleanupReport[] = [];
  for (const { label, matches } of DISPENSABLE) {
    const keys = storageKeys().filter((key) => key !== keptKey && matches(key));
    keys.forEach((key) => localStorage.removeItem(key));
    if (keys.length) {
      reports.push({ label, keys });
    }
  }
  return reports;
}

/** In characters. */
export function estimateLocalStorageUsage(): { total: number; runHistory: number } {
  const usage = { total: 0, runHistory: 0 };
  for (const key of storageKeys()) {
    const size = sizeOf(key);
    usage.total += size;
    usage.runHistory += key.startsWith(RUN_HISTORY) ? size : 0;
  }
  return usage;
}

/** Answers how many characters were freed. */
export function clearRunHistoryStorage(key: string): number {
  if (localStorage.getItem(key) === null) {
    return 0;
  }
  const size = sizeOf(key);
  localStorage.removeItem(key);
  return size;
}

/** Erases all but what others who play here have stored: of their runs, the server may not have the newest. */
export function clearStorage({ name }: Player): void {
  storageKeys()
    .filter((key) => [undefined, name].includes(ownerOf(key)))
    .forEach((key) => localStorage.removeItem(key));
}

const sizeOf = (key: string): number => key.length + (localStorage.getItem(key)?.length ?? 0);

const storageKeys = (): string[] =>
  Array.from({ length: localStorage.length }, (_, i) => localStorage.key(i)!).toReversed();
