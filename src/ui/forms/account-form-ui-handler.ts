import { UiMode } from "../../core/enums/ui-mode";
import { t } from "../../core/text/i18n";
import { isUnanswered } from "../../save/api/savedata-api";
import { FormModalUiHandler } from "./form-modal-ui-handler";
import type { ModalConfig } from "./modal-ui-handler";

/** A form that the account server answers. */
export abstract class AccountFormUiHandler extends FormModalUiHandler {
  declare protected readonly mode: UiMode.LOGIN_FORM | UiMode.REGISTRATION_FORM;
  /** What the server says, and the text for it. */
  protected abstract readonly errors: Record<string, string>;

  /** Nothing on success, else what went wrong. */
  protected abstract send(username: string, ...passwords: string[]): Promise<string | null>;

  getWidth(): number {
    return 160;
  }

  /** The server may add details behind a colon. */
  override getReadableErrorMessage(error: string): string {
    if (isUnanswered(error)) {
      return t("menu:noConnection");
    }
    const colon = error.indexOf(":");
    const bare = colon > 0 ? error.slice(0, colon) : error;
    const text = this.errors[bare];
    return text === undefined ? super.getReadableErrorMessage(bare) : text;
  }

  override show(config: ModalConfig): boolean {
    super.show(config);
    this.submitAction = () => void this.#submit(config);
    return true;
  }

  async #submit(config: ModalConfig): Promise<void> {
    this.sanitizeInputs();
    const [username = "", ...passwords] = this.inputs.map(({ text }) => text);
    await this.getUi().setMode(UiMode.LOADING, {});
    const error = username ? await this.send(username, ...passwords) : t("menu:emptyUsername");
    if (error === null) {
      config.buttonActions[0]?.();
    } else {
      await this.reopen(config, error);
    }
  }

  protected async reopen(config: ModalConfig, error: string): Promise<void> {
    const ui = this.getUi();
    await ui.setMode(this.mode, { ...config, errorMessage: error.trim() });
    ui.playError();
  }
}
