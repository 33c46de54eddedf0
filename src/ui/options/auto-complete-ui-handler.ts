import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { UiMode } from "../../core/enums/ui-mode";
import { registerScreen } from "../screens";
import { AbstractOptionSelectUiHandler } from "./abstract-option-select-ui-handler";
import type { OptionSelectConfig } from "./option-select-item";

/** From the top of the form to below its field. */
const BELOW_FIELD = 50;

interface AutoCompleteRequest extends OptionSelectConfig {
  form: Phaser.GameObjects.Container;
}

/** Hangs below the field of a form, in which the player goes on typing. */
export class AutoCompleteUiHandler extends AbstractOptionSelectUiHandler<AutoCompleteRequest> {
  #form!: Phaser.GameObjects.Container;

  override getWindowWidth(): number {
    return 64;
  }

  override show(request: AutoCompleteRequest): boolean {
    this.#form = request.form;
    return this.showList(request);
  }

  protected override setupOptions(): void {
    super.setupOptions();
    const { width, height } = this.optionSelectBg;
    this.optionSelectContainer.setPosition(this.#form.x + width, this.#form.y + BELOW_FIELD + height);
  }

  override processInput(button: Button): boolean {
    // These are letters of what is being typed.
    return button !== Button.ACTION && button !== Button.CANCEL && super.processInput(button);
  }
}
registerScreen(UiMode.AUTO_COMPLETE, () => new AutoCompleteUiHandler(UiMode.AUTO_COMPLETE));

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.AUTO_COMPLETE]: AutoCompleteRequest;
  }
}
