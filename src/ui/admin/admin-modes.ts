import { AdminMode } from "../../core/enums/menus";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import type { ModalConfig } from "../forms/modal-ui-handler";
import type { OptionSelectItem } from "../options/option-select-item";

const names = { [AdminMode.LINK]: "Link", [AdminMode.SEARCH]: "Search" };

/** Lets an administrator choose what to do with accounts. */
export function openAdminModes(): void {
  const { ui } = globalScene;
  const row = (label: string, act: () => unknown): OptionSelectItem => ({
    label,
    keepOpen: true,
    handler: () => {
      act();
      return true;
    },
  });
  const options = [AdminMode.LINK, AdminMode.SEARCH].map((mode) =>
    row(names[mode as keyof typeof names], () => ui.setOverlayMode(UiMode.ADMIN, leadingBack(), mode)),
  );
  void ui.setOverlayMode(UiMode.OPTION_SELECT, { options: [...options, row("Cancel", () => ui.revertMode())] });
}

/** Both buttons of the panel lead back past this list. */
export function leadingBack(): ModalConfig {
  const { ui } = globalScene;
  const back = (): void => void ui.revertMode().then(() => ui.revertMode());
  return { buttonActions: [back, back] };
}
