/**
 * What an app around the page has to offer. It puts this on the window as `vantrelShell` before any script runs; a
 * browser has none. Whatever fails rejects with an error.
 *
 * When the app is given a package or a save, it stores the files that phone/incoming.ts names, and then raises
 * "incoming-pkg" or "incoming-save" on the window.
 */
export interface PhoneBridge {
  /** The name of the phone's system. */
  platform: string;
  /** Who may sign update packages: an ECDSA P-256 public key, as Base64 of its SPKI form. Without it none is taken. */
  packageKey?: string;
  app: AppFacility;
  files: FileFacility;
  preferences: Preferences;
  OutlawFilePicker: OutlawFilePicker;
}

export interface AppEvents {
  /** The phone has opened this address with the app. */
  link: [address: string];
  state: [isActive: boolean];
  resume: [];
  pause: [];
  back: [canGoBack: boolean];
}

export interface AppFacility {
  describe(): Promise<{ name: string; id: string; version: string; build: string }>;
  launchAddress(): Promise<string | undefined>;
  listen<E extends keyof AppEvents>(event: E, listener: (...args: AppEvents[E]) => void): Promise<void>;
  stopListening(): Promise<void>;
  openInSystemBrowser(address: string): Promise<void>;
}

/** The root of the phone's shared storage, its Documents directory, or the directory that only the app sees. */
export type Place = "shared" | "documents" | "data";

/** Texts are UTF-8; bytes travel as Base64. */
export interface FileFacility {
  readText(place: Place, path: string): Promise<string>;
  readBytes(place: Place, path: string): Promise<string>;
  /** Answers the file's URI, where the phone tells it. */
  writeText(place: Place, path: string, text: string): Promise<string | undefined>;
  /** Makes the directories that are missing. */
  writeBytes(place: Place, path: string, bytes: string): Promise<void>;
  /** With its missing parents. */
  makeDirectory(place: Place, path: string): Promise<void>;
  /** With all that is in it. */
  removeDirectory(place: Place, path: string): Promise<void>;
  remove(place: Place, path: string): Promise<void>;
  exists(place: Place, path: string): Promise<boolean>;
  /** Asks the player for access to the shared storage. */
  requestAccess(): Promise<void>;
  /** Lets the player pick any file. */
  pickBytes(): Promise<{ name?: string; data?: string } | undefined>;
}

export interface Preferences {
  read(key: string): Promise<string | null>;
  write(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  clear(): Promise<void>;
  keys(): Promise<string[]>;
}

/** The app's own part. A dialog that the player leaves rejects with a message that contains "用户取消". */
export interface OutlawFilePicker {
  hasFileManager(): Promise<{ available: boolean }>;
  pickFile(): Promise<{ content?: string } | undefined>;
  exportFile(file: { filename: string; content: string }): Promise<{ saved: boolean; path?: string }>;
  /**
   * Serves the page from "hotfix" in the data directory, and what is missing there from the installed files. The origin
   * stays the same, or every save would seem gone. A later start of the process may serve that directory only if its
   * "manifest.json" can be read and names the app's version: the app may have been ended in the middle of an install.
   */
  switchBaseToHotfix(): Promise<void>;
  /** Serves the installed files again. */
  switchBaseToApk(): Promise<void>;
  restartApp(): Promise<void>;
}

/** Only within the app. */
export const bridge = (): PhoneBridge => (window as unknown as { vantrelShell: PhoneBridge }).vantrelShell;

export const isNativePlatform = (): boolean => !!bridge()?.platform;
