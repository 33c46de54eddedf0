import { AdminMode } from "../../core/enums/menus";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import type { ModalConfig } from "../forms/modal-ui-handler";
import { actionRow } from "../options/option-select-item";

export const getAdminModeName = (mode: AdminMode): string =>
  ({ [AdminMode.LINK]: "Link", [AdminMode.SEARCH]: "Search", [AdminMode.ADMIN]: "" })[mode];

/** Lets an administrator choose what to do with accounts. */
export function openAdminModes(): void {
  const { ui } = globalScene;
  const options = [AdminMode.LINK, AdminMode.SEARCH].map((mode) =>
    actionRow(getAdminModeName(mode), () => ui.setOverlayMode(UiMode.ADMIN, { ...leadingBack(), adminMode: mode })),
  );
  void ui.setOverlayMode(UiMode.OPTION_SELECT, { options: [...options, actionRow("Cancel", () => ui.revertMode())] });
}

/** Both buttons of the panel lead back past this list. */
export function leadingBack(): ModalConfig {
  const { ui } = globalScene;
  const back = (): void => void ui.revertMode().then(() => ui.revertMode());
  return { buttonActions: [back, back] };
}
