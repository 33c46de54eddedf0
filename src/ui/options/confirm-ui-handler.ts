import { Button } from "../../core/enums/button";
import { UiMode } from "../../core/enums/ui-mode";
import { t } from "../../core/text/i18n";
import { registerScreen } from "../screens";
import { AbstractOptionSelectUiHandler } from "./abstract-option-select-ui-handler";
import type { OptionSelectItem } from "./option-select-item";

interface ConfirmRequest {
  yes: () => void;
  no: () => void;
  /** A third answer, above the two: the summary of whom the question is about. */
  summary?: () => void;
  remembersCursor?: boolean;
  /** For a yes that deletes something: whoever only presses on loses nothing. */
  startsOnNo?: boolean;
  /** Whether nothing leads back from a yes, or it pays. When not given, that is so where the cursor starts on no. */
  isYesFinal?: boolean;
  /** For a no that loses something. */
  isNoFinal?: boolean;
  /** A positive one leads to the right. */
  xOffset?: number;
  yOffset?: number;
  delay?: number;
  noCancel?: boolean;
  touchRows?: boolean;
}

/** Asks for yes or no. */
export class ConfirmUiHandler extends AbstractOptionSelectUiHandler<ConfirmRequest> {
  static readonly windowWidth = 48;

  #remembersCursor = false;
  #rememberedRow = 0;
  #isNoFinal = false;

  override getWindowWidth(): number {
    return ConfirmUiHandler.windowWidth;
  }

  override show({
    yes,
    no,
    summary,
    remembersCursor,
    startsOnNo,
    isYesFinal = startsOnNo,
    isNoFinal,
    xOffset = 0,
    ...look
  }: ConfirmRequest): boolean {
    const row = (key: string, answer: () => void, isFinal = false): OptionSelectItem => ({
      label: t(key),
      isFinal,
      handler: () => {
        answer();
        return true;
      },
    });
    const answers = [row("menu:yes", yes, isYesFinal), row("menu:no", no, isNoFinal)];
    const options = summary ? [row("partyUiHandler:SUMMARY", summary), ...answers] : answers;
    this.#remembersCursor = !!remembersCursor;
    this.#isNoFinal = !!isNoFinal;
    return this.showList({
      ...look,
      options,
      xOffset: -xOffset,
      startCursor: this.#remembersCursor ? this.#rememberedRow : startsOnNo ? options.length - 1 : 0,
    });
  }

  override processInput(button: Button): boolean {
    // A no that gives something up takes its time, as a yes does.
    if (button === Button.CANCEL && this.blockInput && !this.#isNoFinal && !this.config?.noCancel) {
      this.unblockInput();
    }
    return super.processInput(button);
  }

  override setCursor(cursor: number): boolean {
    const moved = super.setCursor(cursor);
    if (this.#remembersCursor) {
      this.#rememberedRow = this.cursor;
    }
    return moved;
  }
}
registerScreen(UiMode.CONFIRM, () => new ConfirmUiHandler(UiMode.CONFIRM), { showsArenaFlyout: true });

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.CONFIRM]: ConfirmRequest;
  }
}
