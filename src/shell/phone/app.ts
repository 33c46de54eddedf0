/*
 * Gathers what the game gets only within the phone's app, and opens it. `openPhoneApp` first deals
 * with an unfit package, then loads the texts, and only then hands out the app object, whose
 * `shell` part fills in the game's shell.
 */
import type { Shell } from "../../core/startup/shell";
import { initI18n, loadLateTexts } from "../../core/text/i18n";
import { bridge, isNativePlatform } from "../bridge";
import { MobileFileHelper } from "./file-helper";
import { clearHotfixPackage, dropUnfitPackage, getHotfixStatus } from "./hotfix";
import { patchMobileSaveIo } from "./import-patch";
import { handleIncomingPkgFile, handleIncomingSaveFile } from "./incoming";
import { mobileInitializer } from "./initializer";
import { PermissionDialog } from "./permission-dialog";
import { getAppTitleEntries } from "./title-entries";

const shell: Partial<Shell> = {
  isNativePlatform,
  PermissionDialog,
  mobileInitializer,
  patchMobileSaveIo,
  handleIncomingPkgFile,
  handleIncomingSaveFile,
  // The bridge is looked up at each call, not when this module loads.
  fileExists: (path) => bridge().files.exists("data", path),
  writeFile: (path, text) => bridge().files.writeText("data", path, text),
  restartApp: () => bridge().OutlawFilePicker.restartApp(),
  onBackButton: (pressed) => bridge().app.listen("back", () => pressed()),
  onAppStateChange: (changed) => bridge().app.listen("state", changed),
};

const app = {
  shell,
  MobileFileHelper,
  getAppTitleEntries,
  getHotfixStatus,
  clearHotfixPackage,
  handleIncomingSaveFile,
};

/**
 * Derived from the object, so a new entry there shows up in the type by itself.
 */
export type PhoneApp = typeof app;

export async function openPhoneApp(): Promise<PhoneApp> {
  if (await dropUnfitPackage()) {
    // This very page may have come out of it, and starts nothing more.
    window.location.reload();
    // Never settles, so whoever awaits the app goes no further while the page reloads.
    return new Promise(() => {});
  }
  // The app speaks to the player before the game is built.
  await initI18n();
  await loadLateTexts("shell");
  return app;
}
