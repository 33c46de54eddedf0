import { updatesChannel } from "../core/build-options";
import { bareShell, type Shell } from "../core/startup/shell";
import { isNativePlatform } from "./bridge";
import { screenOrientationHandler } from "./orientation";
import type { PhoneApp } from "./phone/app";
import { initSoftKeyboardAdapt } from "./soft-keyboard";
import { splashPopup } from "./splash-popup";

/** What the game has in the phone's app only. Nothing else leads into phone/, so a browser fetches none of it. */
export let phoneApp: PhoneApp | undefined;

/** All of the app's code comes now: once a package has been removed, its files can't be fetched any more. */
export async function loadShell(): Promise<Shell> {
  if (isNativePlatform()) {
    phoneApp = await (await import("./phone/app")).openPhoneApp();
  }
  const invitation = updatesChannel.page ? { splashPopup } : {};
  return { ...bareShell, screenOrientationHandler, initSoftKeyboardAdapt, ...invitation, ...phoneApp?.shell };
}
