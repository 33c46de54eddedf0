import { removeCookie, sessionIdKey } from "../../core/platform/cookies";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { findPlayer } from "../../save/player";
import { registerScreen } from "../screens";
import { addTextObject } from "../text/text";
import { ModalUiHandler } from "./modal-ui-handler";

/** Only says something: no title, no buttons. */
abstract class NoticeUiHandler<Request = void> extends ModalUiHandler<Request> {
  abstract getText(): string;

  getModalTitle(): string {
    return "";
  }

  getWidth(): number {
    return 160;
  }

  getButtonLabels(): string[] {
    return [];
  }

  protected getFontSize(): string | undefined {
    return "48px";
  }

  protected override build(): void {
    super.build();
    const fontSize = this.getFontSize();
    const text = addTextObject(this.getWidth() / 2, this.getHeight() / 2, this.getText(), TextStyle.WINDOW, {
      align: "center",
      ...(fontSize && { fontSize }),
    });
    this.modalContainer.add(text.setOrigin(0.5));
  }
}

interface LoadingRequest {
  /** Runs once the screen behind the notice is black. */
  fadeOut?: () => void;
}

export class LoadingModalUiHandler extends NoticeUiHandler<LoadingRequest> {
  override getWidth(): number {
    return 80;
  }

  getHeight(): number {
    return 32;
  }

  getText(): string {
    return t("menu:loading");
  }

  protected override getFontSize(): undefined {}

  override show({ fadeOut }: LoadingRequest): boolean {
    return this.showModal({ buttonActions: [], fadeOut });
  }
}

export class SessionReloadModalUiHandler extends NoticeUiHandler {
  getHeight(): number {
    return 32;
  }

  getText(): string {
    return t("menu:sessionOutOfDate");
  }

  override show(): boolean {
    return this.showModal({ buttonActions: [] });
  }
}

const FIRST_DELAY_MS = 5000;
const LONGEST_DELAY_MS = 300_000;
/** Not all players should come back in the same moment. */
const SPREAD_MS = 10_000;

interface UnavailableRequest {
  reconnected: () => void;
}

/** Asks again and again for the server, ever less often, until it answers. */
export class UnavailableModalUiHandler extends NoticeUiHandler<UnavailableRequest> {
  #delay = FIRST_DELAY_MS;
  #timer?: ReturnType<typeof setTimeout>;

  getHeight(): number {
    return 64;
  }

  getText(): string {
    return t("menu:errorServerDown");
  }

  override show({ reconnected }: UnavailableRequest): boolean {
    this.#delay = FIRST_DELAY_MS;
    this.#wait(FIRST_DELAY_MS, reconnected);
    return this.showModal({ buttonActions: [] });
  }

  #wait(delay: number, reconnected: () => void): void {
    clearTimeout(this.#timer);
    this.#timer = setTimeout(() => void this.#tryToReconnect(reconnected), delay);
  }

  async #tryToReconnect(reconnected: () => void): Promise<void> {
    const [player, status] = await findPlayer();
    if (!this.active) {
      return;
    }
    if (player || status === 400) {
      globalScene.playSound("se/snb_bounce_1");
      reconnected();
    } else if (status === 401) {
      removeCookie(sessionIdKey);
      globalScene.reset({ rebuildDisplay: true, newGameData: true });
    } else {
      this.#delay = Math.min(this.#delay * 2, LONGEST_DELAY_MS);
      this.#wait(this.#delay + Math.random() * SPREAD_MS, reconnected);
    }
  }

  override clear(): void {
    super.clear();
    clearTimeout(this.#timer);
  }

  override destroy(): void {
    clearTimeout(this.#timer);
  }
}

registerScreen(UiMode.LOADING, () => new LoadingModalUiHandler(UiMode.LOADING));
registerScreen(UiMode.SESSION_RELOAD, () => new SessionReloadModalUiHandler(UiMode.SESSION_RELOAD));
registerScreen(UiMode.UNAVAILABLE, () => new UnavailableModalUiHandler(UiMode.UNAVAILABLE));

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.LOADING]: LoadingRequest;
    [UiMode.UNAVAILABLE]: UnavailableRequest;
  }
}
