import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import type { OptionSelectConfig, OptionSelectItem } from "../../options/option-select-item";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";

/** At the lower edge of the screen. */
export const WHOLE_HEIGHT = { yOffset: 47, maxOptions: 10 };
export const ABOVE_MESSAGE = { yOffset: 19, maxOptions: 8 };

/** A row that returns to the screen before it acts. */
export function row(screen: Screen, label: string, act: () => unknown): OptionSelectItem {
  return {
    label,
    handler: () => {
      screen.comeBack();
      act();
      return true;
    },
  };
}

/** A list over the screen, with a last row that leads back. */
export function openList(
  screen: Screen,
  rows: OptionSelectItem[],
  layout: Omit<OptionSelectConfig, "options"> = WHOLE_HEIGHT,
  cancel = row(screen, t("menu:cancel"), () => {}),
): void {
  void globalScene.ui.setModeWithoutClear(UiMode.OPTION_SELECT, { ...layout, options: [...rows, cancel] });
}
