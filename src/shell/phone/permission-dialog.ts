/*
 * Shows a welcome dialog and, if the player agrees, asks the phone for access to its files. A flag
 * in localStorage ties the methods together: show sets it after either answer, shouldShow reads
 * it, and reset removes it so that the dialog can come again.
 */
import { guarded } from "../../core/guarded";
import { t } from "../../core/text/i18n";
import { bridge, isNativePlatform } from "../bridge";
import { closeDialog, element, openDialog } from "../elements";

/** Only the storage is really asked for; the others need no leave. */
const PERMISSIONS = { network: "🌐", storage: "💾", screen: "🔋", vibration: "📳" };

/** Welcomes the player to the app, once, and says what it uses. The game starts whatever the answer. */
export class PermissionDialog {
  static readonly PERMISSION_ASKED_KEY = "permission_asked";

  static shouldShow(): boolean {
    return isNativePlatform() && !wasAsked();
  }

  /** Answers whether the player allows it, while the dialog still fades. */
  static async show(): Promise<boolean> {
    // The flag tells that the question was put, not how it was answered: after a refusal, too, a
    // later call gives true.
    if (wasAsked()) {
      return true;
    }
    const deny = element("button", { id: "permission-deny" }, t("shell/permissions:deny"));
    const allow = element("button", { id: "permission-allow", className: "highlighted" }, t("shell/permissions:allow"));
    // The name is part of the text's key, so a new entry needs a text of its own.
    const rows = Object.entries(PERMISSIONS).map(([name, icon]) =>
      element("li", {}, element("span", {}, icon), t(`shell/permissions:${name}`)),
    );
    const overlay = openDialog(
      "permission-dialog",
      element("div", { className: "dialog-icon" }, "🎮"),
      element("h2", {}, t("shell/permissions:title")),
      element("p", {}, t("shell/permissions:message")),
      element("ul", {}, ...rows),
      element("div", { className: "dialog-buttons" }, deny, allow),
    );
    const isAllowed = await new Promise<boolean>((resolve) => {
      deny.addEventListener("click", () => resolve(false));
      allow.addEventListener("click", () => resolve(true));
    });
    const remember = (): void => localStorage.setItem(PermissionDialog.PERMISSION_ASKED_KEY, "true");
    // Stored before the phone's own question, so an app closed during that one doesn't show this
    // dialog again.
    guarded("The answer can't be stored:", remember, undefined);
    if (isAllowed && isNativePlatform()) {
      await requestAccess();
    }
    closeDialog(overlay);
    return isAllowed;
  }

  static reset(): void {
    localStorage.removeItem(PermissionDialog.PERMISSION_ASKED_KEY);
  }
}

const wasAsked = (): boolean => localStorage.getItem(PermissionDialog.PERMISSION_ASKED_KEY) === "true";

/**
 * A failure is only logged, so the dialog still closes and show still answers true.
 */
async function requestAccess(): Promise<void> {
  try {
    await bridge().files.requestAccess();
  } catch (error) {
    console.error("Permission request failed:", error);
  }
}
