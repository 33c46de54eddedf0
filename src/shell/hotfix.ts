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

/** The file that the player picks, with its bytes in Base64. */
export async function pickPackageFile(): Promise<{ name?: string; data?: string } | undefined> {
  return undefined;
}

export async function applyHotfixPackage(_data: string): Promise<{ hotfixVersion: string; fileCount: number }> {
  throw new Error("Only the app takes packages");
}

/** Answers whether the system's browser has opened it. */
export async function openInSystemBrowser(_address: string): Promise<boolean> {
  return false;
}

/** Imports a save that was sent to the app. */
export function handleIncomingSaveFile(): void {}
