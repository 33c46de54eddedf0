import { UiMode } from "../../core/enums/ui-mode";
import { registerScreen } from "../screens";
import { AbstractOptionSelectUiHandler } from "./abstract-option-select-ui-handler";

export class OptionSelectUiHandler extends AbstractOptionSelectUiHandler {
  override getWindowWidth(): number {
    return 64;
  }
}
registerScreen(UiMode.OPTION_SELECT, () => new OptionSelectUiHandler(UiMode.OPTION_SELECT));
registerScreen(UiMode.MENU_OPTION_SELECT, () => new OptionSelectUiHandler(UiMode.MENU_OPTION_SELECT));
