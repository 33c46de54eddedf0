import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { bridge, isNativePlatform } from "../bridge";
import { element } from "../elements";
import { ignore, reasonOf } from "./errors";
import { applyHotfixPackage } from "./hotfix";

// What the player opens with the app waits under these names in its data directory.
const PACKAGE_FILE = "incoming-pkg.pkg";
const SAVE_FILE = "incoming-save.vnsv";
const SAVE_NAME_FILE = "incoming-save.name";

const DEFAULT_SAVE_NAME = "data_存档.vnsv";
const RESTART_MS = 900;

const OVERLAY_ID = "incoming-pkg-overlay";
const OVERLAY_LOOK = `position: fixed; inset: 0; z-index: 99999; display: grid; place-items: center; padding: 24px;
  background: #181220; color: #f8f8f8; font: 16px / 1.5 sans-serif, quolith; text-align: center`;

let packageRun: Promise<boolean> | undefined;
let isTakingSave = false;

/** Answers whether a package was installed; then the page is about to reload. Callers at the same time share one run. */
export function handleIncomingPkgFile(): Promise<boolean> {
  return (packageRun ??= doHandleIncomingPkgFile().finally(() => (packageRun = undefined)));
}

async function doHandleIncomingPkgFile(): Promise<boolean> {
  const packageText = isNativePlatform() && (await bridge().files.readBytes("data", PACKAGE_FILE).catch(ignore));
  if (typeof packageText !== "string") {
    return false;
  }
  showOverlay(t("shell/packages:applying"));
  try {
    await applyHotfixPackage(packageText);
    await deleteIncoming();
    showOverlay(t("shell/packages:restarting"));
    setTimeout(() => window.location.reload(), RESTART_MS);
    return true;
  } catch (error) {
    await deleteIncoming().catch(ignore);
    hideOverlay();
    alert(t("shell/packages:notOpened", { reason: reasonOf(error) }));
    return false;
  }
}

/** Offers a waiting save for import. If this is no time for it, it stays; the title asks again. */
export async function handleIncomingSaveFile(): Promise<void> {
  const isBusy = (): boolean => isTakingSave || !!packageRun;
  if (isBusy() || !isNativePlatform()) {
    return;
  }
  const save = await readWaitingSave().catch(ignore);
  if (!save?.text || isBusy() || !mayAsk()) {
    return;
  }
  isTakingSave = true;
  // Not waited for: meanwhile the player might leave the screen on which it is safe to ask.
  const deleted = deleteFile(SAVE_FILE)
    .catch(ignore)
    .then(() => deleteFile(SAVE_NAME_FILE).catch(ignore));
  try {
    await globalScene.gameData.importDataFromIncoming(save.text, save.name);
  } catch (error) {
    alert(t("shell/files:notOpened", { reason: reasonOf(error) }));
  }
  await deleted;
  isTakingSave = false;
}

async function readWaitingSave(): Promise<{ text: string; name: string }> {
  const text = await bridge().files.readText("data", SAVE_FILE);
  const name = await bridge().files.readText("data", SAVE_NAME_FILE);
  return { text, name: name.trim() || DEFAULT_SAVE_NAME };
}

/** Anywhere else the question would take the place of a message that the battle waits for. */
function mayAsk(): boolean {
  const ui = globalScene?.gameData && globalScene.ui;
  if (!ui || ui.overlayActive || globalScene.disableMenu) {
    return false;
  }
  return [UiMode.TITLE, UiMode.COMMAND].includes(ui.getMode()) && ui.getHandler().isReady;
}

const deleteFile = (path: string): Promise<void> => bridge().files.remove("data", path);
const deleteIncoming = (): Promise<void> => deleteFile(PACKAGE_FILE);

function showOverlay(text: string): void {
  hideOverlay();
  const overlay = element("div", { id: OVERLAY_ID, role: "status" }, text);
  overlay.style.cssText = OVERLAY_LOOK;
  document.body.append(overlay);
}

function hideOverlay(): void {
  document.getElementById(OVERLAY_ID)?.remove();
}
