import { updatesChannel } from "../core/build-options";
import { guarded } from "../core/guarded";
import { t } from "../core/text/i18n";
import { closeDialog, element, openDialog } from "./elements";

const OPT_OUT_KEY = "splash_popup_dont_show_again";
const SHOWN_KEY = "splash_popup_shown";
const WALKING_KEYS = ["Tab", "Shift"];
const PRESSING_KEYS = [" ", "Enter"];

const store = (key: string, value: string): void =>
  guarded("[SplashPopup] Could not store:", () => localStorage.setItem(key, value), undefined);

/**
 * After every start, invites the player to the channel where updates are announced. The game runs on below it, but hears
 * of no press until the card has gone.
 */
export class SplashPopup {
  readonly BILIBILI_UP = updatesChannel.owner;
  /** Until it has faded out. */
  popup: HTMLElement | null = null;

  show(): void {
    if (this.popup) {
      return;
    }
    if (localStorage.getItem(OPT_OUT_KEY) === "true") {
      console.log("[SplashPopup] User chose not to show again, skipping");
      return;
    }
    this.createPopup();
    store(SHOWN_KEY, `${Date.now()}`);
  }

  createPopup(): void {
    this.popup = openDialog(
      "splash-popup",
      element("button", { id: "splash-close-btn", ariaLabel: t("splashPopup:close") }, "×"),
      element("div", { className: "dialog-icon" }, "🎮"),
      element("h2", {}, t("splashPopup:heading")),
      element("p", {}, t("splashPopup:invitation")),
      element("strong", {}, `👑 ${this.BILIBILI_UP} 👑`),
      element("small", {}, t("splashPopup:more")),
      element(
        "div",
        { className: "dialog-buttons" },
        element("button", { id: "splash-follow-btn", className: "highlighted" }, t("splashPopup:follow")),
        element("button", { id: "splash-later-btn" }, t("splashPopup:later")),
      ),
      element(
        "label",
        {},
        element("input", { id: "splash-dont-show-again", type: "checkbox" }),
        t("splashPopup:dontShowAgain"),
      ),
    );
    this.bindEvents();
  }

  bindEvents(): void {
    this.popup?.addEventListener("click", ({ target }) => {
      const { id } = target as HTMLElement;
      if (id === "splash-follow-btn") {
        void this.openBilibiliPage();
      } else if (["splash-later-btn", "splash-close-btn", "splash-popup-overlay"].includes(id)) {
        this.handleClose();
      }
    });
    window.addEventListener("keydown", this.#takeKey, { capture: true });
  }

  /** Whatever has no use in the card closes it. In a form beneath it, the letter is written all the same. */
  readonly #takeKey = (event: KeyboardEvent): void => {
    event.stopPropagation();
    const hasFocus = this.popup?.contains(document.activeElement);
    if (!WALKING_KEYS.includes(event.key) && !(hasFocus && PRESSING_KEYS.includes(event.key))) {
      this.handleClose();
    }
  };

  /** To follow is no wish to be left alone, whatever the box says. */
  async openBilibiliPage(address = updatesChannel.page): Promise<void> {
    console.log("[SplashPopup] Opening page:", address);
    this.close();
    if (!tryTo("link", () => openThroughLink(address)) && !tryTo("window", () => openWindow(address))) {
      this.copyToClipboard(address);
      alert(t("splashPopup:linkCopied", { address }));
    }
  }

  copyToClipboard(text: string): void {
    const failed = (error: unknown): void => console.error("Failed to copy to clipboard:", error);
    try {
      if (navigator.clipboard) {
        navigator.clipboard.writeText(text).catch(failed);
        return;
      }
      const area = element("textarea", { value: text });
      area.style.cssText = "position: fixed; opacity: 0";
      document.body.append(area);
      area.select();
      document.execCommand("copy");
      area.remove();
    } catch (error) {
      failed(error);
    }
  }

  /** Answers whether there was something to close: then the press that did it has done its work. */
  handleClose(): boolean {
    if (!this.popup || this.popup.inert) {
      return false;
    }
    if (this.popup.querySelector("input")?.checked) {
      store(OPT_OUT_KEY, "true");
      console.log("[SplashPopup] User chose not to show again");
    }
    this.close();
    return true;
  }

  close(): void {
    window.removeEventListener("keydown", this.#takeKey, { capture: true });
    if (this.popup && !this.popup.inert) {
      closeDialog(this.popup, () => (this.popup = null));
    }
  }

  reset(): void {
    localStorage.removeItem(OPT_OUT_KEY);
    localStorage.removeItem(SHOWN_KEY);
    this.close();
  }
}

export const splashPopup = new SplashPopup();

function tryTo(way: string, open: () => void): boolean {
  try {
    open();
    console.log(`[SplashPopup] Opened through a ${way}`);
    return true;
  } catch (error) {
    console.warn(`[SplashPopup] Could not open through a ${way}:`, error);
    return false;
  }
}

function openThroughLink(href: string): void {
  const link = element("a", { href, target: "_blank", rel: "noopener noreferrer", hidden: true });
  document.body.append(link);
  setTimeout(() => link.remove(), 100);
  link.click();
}

function openWindow(address: string): void {
  if (!window.open(address, "_blank", "noopener,noreferrer")) {
    throw new Error("The page has given no window");
  }
}
