import { UiMode } from "../../core/enums/ui-mode";
import { registerScreen } from "../screens";
import { AbstractOptionSelectUiHandler } from "./abstract-option-select-ui-handler";
import type { OptionSelectConfig } from "./option-select-item";

export class OptionSelectUiHandler<
  Request extends OptionSelectConfig = OptionSelectConfig,
> extends AbstractOptionSelectUiHandler<Request> {
  override getWindowWidth(): number {
    return 64;
  }

  override show(request: Request): boolean {
    return this.showList(request);
  }
}
registerScreen(UiMode.OPTION_SELECT, () => new OptionSelectUiHandler(UiMode.OPTION_SELECT));
registerScreen(UiMode.MENU_OPTION_SELECT, () => new OptionSelectUiHandler(UiMode.MENU_OPTION_SELECT));

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.OPTION_SELECT]: OptionSelectConfig;
    [UiMode.MENU_OPTION_SELECT]: OptionSelectConfig;
  }
}
