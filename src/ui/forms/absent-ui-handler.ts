import { Button } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import { t } from "../../core/text/i18n";
import { addTextObject } from "../text/text";
import { ModalUiHandler } from "./modal-ui-handler";

const WIDTH = 200;

/** Stands in for a screen that the game does not have: says so, and leads back. */
export class AbsentUiHandler extends ModalUiHandler {
  getModalTitle(): string {
    return "";
  }

  getWidth(): number {
    return WIDTH;
  }

  getHeight(): number {
    return 66;
  }

  getButtonLabels(): string[] {
    return [t("settings:back")];
  }

  protected override build(): void {
    super.build();
    const text = addTextObject(WIDTH / 2, 23, t("menu:absentScreen"), TextStyle.WINDOW, { align: "center" });
    this.modalContainer.add(text.setOrigin(0.5));
  }

  override show(args: unknown[]): boolean {
    const callback = args.find((arg) => typeof arg === "function") as (() => void) | undefined;
    return super.show([{ buttonActions: [() => void this.#leadBack(callback)] }]);
  }

  override processInput(button: Button): boolean {
    const isAnswer = button === Button.ACTION || button === Button.CANCEL;
    if (isAnswer) {
      this.getUi().playSelect();
    }
    return isAnswer && this.pressButton(0);
  }

  /** Whoever waits for the screen's answer gets an empty one, as from a player who has chosen nothing. */
  async #leadBack(callback?: () => void): Promise<void> {
    const ui = this.getUi();
    await ui.revertMode();
    const covered = ui.getHandler();
    if (callback) {
      callback();
    } else if (!covered.active) {
      // A list closes when one of its rows is chosen.
      covered.show(covered.shownWith);
    }
  }
}
