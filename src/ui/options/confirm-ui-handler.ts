import { Button } from "../../core/enums/button";
import { UiMode } from "../../core/enums/ui-mode";
import { t } from "../../core/text/i18n";
import { registerScreen } from "../screens";
import { AbstractOptionSelectUiHandler } from "./abstract-option-select-ui-handler";
import type { OptionSelectItem } from "./option-select-item";

type Answer = () => void;

/** What may follow the two answers when the screen is opened. */
interface ConfirmLook {
  remembersCursor?: boolean;
  /** For a yes that deletes something: whoever only presses on loses nothing. */
  startsOnNo?: boolean;
  /** A positive one leads to the right. */
  xOffset?: number;
  yOffset?: number;
  delay?: number;
  noCancel?: boolean;
  touchRows?: boolean;
}

/** Asks for yes or no. */
export class ConfirmUiHandler extends AbstractOptionSelectUiHandler {
  static readonly windowWidth = 48;

  #remembersCursor = false;
  #rememberedRow = 0;

  override getWindowWidth(): number {
    return ConfirmUiHandler.windowWidth;
  }

  override show(args: unknown[]): boolean {
    const row = (key: string, answer: unknown): OptionSelectItem => ({
      label: t(key),
      handler: () => {
        (answer as Answer)();
        return true;
      },
    });
    if (args.length === 4 && args[3] === "fullParty") {
      const [summary, yes, no] = args;
      this.#remembersCursor = false;
      return super.show([
        { options: [row("partyUiHandler:SUMMARY", summary), row("menu:yes", yes), row("menu:no", no)] },
      ]);
    }
    const [yes, no, look = {}] = args as [unknown, unknown, ConfirmLook?];
    if (typeof yes !== "function" || typeof no !== "function") {
      return false;
    }
    const { startsOnNo = false, xOffset = 0, yOffset = 0, delay = 0, noCancel = false, touchRows = true } = look;
    this.#remembersCursor = !!look.remembersCursor;
    return super.show([
      {
        options: [row("menu:yes", yes), row("menu:no", no)],
        xOffset: -xOffset,
        yOffset,
        delay,
        noCancel,
        touchRows,
        startCursor: this.#remembersCursor ? this.#rememberedRow : Number(startsOnNo),
      },
    ]);
  }

  override processInput(button: Button): boolean {
    if (button === Button.CANCEL && this.blockInput && !this.config?.noCancel) {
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
registerScreen(UiMode.CONFIRM, () => new ConfirmUiHandler(UiMode.CONFIRM));
