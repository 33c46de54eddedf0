import { bridge, isNativePlatform, type Preferences } from "../bridge";

const TAG = "StorageAdapter:";

const localKeys = (): string[] => Array.from({ length: localStorage.length }, (_, i) => localStorage.key(i)!);

const localStore: Preferences = {
  read: async (key) => localStorage.getItem(key),
  write: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
  clear: async () => localStorage.clear(),
  keys: async () => localKeys(),
};

const store = (): Preferences => (isNativePlatform() ? bridge().preferences : localStore);

/** Texts by key: the phone's preferences in the app, local storage elsewhere. Saves and settings don't go through it. */
export class StorageAdapter {
  setItem(key: string, value: string): Promise<void> {
    return store().write(key, value);
  }

  getItem(key: string): Promise<string | null> {
    return store().read(key);
  }

  removeItem(key: string): Promise<void> {
    return store().remove(key);
  }

  /** In a browser the saves go too. */
  clear(): Promise<void> {
    return store().clear();
  }

  keys(): Promise<string[]> {
    return store().keys();
  }

  async hasItem(key: string): Promise<boolean> {
    return (await this.getItem(key)) !== null;
  }

  async setMultiple(items: Record<string, string>): Promise<void> {
    await Promise.all(Object.entries(items).map(([key, value]) => this.setItem(key, value)));
  }

  async getMultiple(keys: string[]): Promise<Record<string, string | null>> {
    return Object.fromEntries(await Promise.all(keys.map(async (key) => [key, await this.getItem(key)] as const)));
  }

  /** The phone can't answer at once: there it is always null. */
  getItemSync(key: string): string | null {
    if (isNativePlatform()) {
      console.warn(`${TAG} getItemSync on native platform may return cached data for key: ${key}`);
      return null;
    }
    return localStorage.getItem(key);
  }

  setItemSync(key: string, value: string): void {
    if (isNativePlatform()) {
      this.setItem(key, value).catch((error) => console.error(`${TAG} setItemSync failed on native platform`, error));
    } else {
      localStorage.setItem(key, value);
    }
  }

  async getStorageInfo(): Promise<{ platform: string; storageType: string; totalKeys: number }> {
    const totalKeys = (await this.keys()).length;
    return isNativePlatform()
      ? { platform: "native", storageType: "Preferences", totalKeys }
      : { platform: "web", storageType: "localStorage", totalKeys };
  }

  /** Copies; local storage stays as it is. */
  async migrateFromLocalStorage(): Promise<void> {
    if (!isNativePlatform()) {
      console.log(`${TAG} Migration not needed on web platform`);
      return;
    }
    console.log(`${TAG} Starting migration from localStorage to Preferences...`);
    let count = 0;
    for (const key of localKeys()) {
      const value = localStorage.getItem(key);
      if (value !== null) {
        await this.setItem(key, value);
        count++;
      }
    }
    console.log(`${TAG} Migration completed. Migrated ${count} items.`);
  }
}

export const storageAdapter = new StorageAdapter();
