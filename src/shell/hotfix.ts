export interface HotfixManifest {
  baseVersion: string;
  hotfixVersion: string;
  files: string[];
}

// Newer program files within the phone's app. There is no app yet, so every answer is that of a browser.

export const isNativePlatform = (): boolean => false;

/** What is installed, if anything. */
export async function getHotfixStatus(): Promise<HotfixManifest | null> {
  return null;
}

/** Answers whether there was something to remove. */
export async function clearHotfixPackage(): Promise<boolean> {
  return false;
}
