/*
 * Plays the phone's side of the bridge with one map for files, one for preferences, a list of call
 * names and a list of listeners, made anew by each installation. Files are kept as binary strings,
 * and the text and Base64 methods convert to and from them, so that what one writes the other can
 * read. The phone is returned and also put on globalThis, so a test can replace methods on the
 * very object that is found there.
 */
import type { PhoneBridge } from "../../src/shell/bridge";

export interface MemoryPhone extends PhoneBridge {
  /** By "place:path", one character for each byte. */
  stored: Map<string, string>;
  /** What the app's own part was asked to do. */
  calls: string[];
  raise(event: string, ...args: unknown[]): void;
}

/** Puts an app around the page, all in memory. It uses nothing from outside itself, so that a browser can run it too. */
export function installPhone(packageKey?: string): MemoryPhone {
  const stored = new Map<string, string>();
  const preferences = new Map<string, string>();
  const calls: string[] = [];
  let listeners: [string, (...args: never[]) => void][] = [];
  // The added slashes keep names whole: "data:hotfix" finds "data:hotfix/a" and a file finds
  // itself, but "data:hot" finds neither.
  const below = (path: string): string[] => [...stored.keys()].filter((key) => `${key}/`.startsWith(`${path}/`));
  const read = (path: string): string => {
    if (!stored.has(path)) {
      throw new Error(`No file ${path}`);
    }
    return stored.get(path)!;
  };
  const noted = (name: string) => async (): Promise<void> => void calls.push(name);
  const phone: MemoryPhone = {
    stored,
    calls,
    raise: (event, ...args) =>
      listeners.forEach(([name, listener]) => name === event && listener(...(args as never[]))),
    platform: "memory",
    packageKey,
    app: {
      describe: async () => ({ name: "Vantrel", id: "example.vantrel", version: "1.0", build: "1" }),
      launchAddress: async () => undefined,
      listen: async (event, listener) => void listeners.push([event, listener as (...args: never[]) => void]),
      // Drops the listeners of all events, not of one.
      stopListening: async () => void (listeners = []),
      openInSystemBrowser: noted("openInSystemBrowser"),
    },
    files: {
      // Turns each stored byte into a percent code and reads these as UTF-8. Bytes that aren't
      // valid UTF-8 throw here, though readBytes returns them.
      readText: async (place, path) => decodeURIComponent(escape(read(`${place}:${path}`))),
      readBytes: async (place, path) => btoa(read(`${place}:${path}`)),
      writeText: async (place, path, text) => void stored.set(`${place}:${path}`, unescape(encodeURIComponent(text))),
      writeBytes: async (place, path, bytes) => void stored.set(`${place}:${path}`, atob(bytes)),
      makeDirectory: async () => {},
      removeDirectory: async (place, path) => below(`${place}:${path}`).forEach((key) => stored.delete(key)),
      remove: async (place, path) => void stored.delete(`${place}:${path}`),
      // A directory exists only as the beginning of some file's path, so one that was just made,
      // or emptied, doesn't exist.
      exists: async (place, path) => below(`${place}:${path}`).length > 0,
      requestAccess: noted("requestAccess"),
      pickBytes: async () => undefined,
    },
    preferences: {
      read: async (key) => preferences.get(key) ?? null,
      write: async (key, value) => void preferences.set(key, value),
      remove: async (key) => void preferences.delete(key),
      clear: async () => preferences.clear(),
      keys: async () => [...preferences.keys()],
    },
    OutlawFilePicker: {
      hasFileManager: async () => ({ available: true }),
      pickFile: () => Promise.reject(new Error("用户取消")),
      exportFile: async () => ({ saved: false }),
      switchBaseToHotfix: noted("switchBaseToHotfix"),
      switchBaseToApk: noted("switchBaseToApk"),
      restartApp: noted("restartApp"),
    },
  };
  Object.assign(globalThis, { vantrelShell: phone });
  return phone;
}
