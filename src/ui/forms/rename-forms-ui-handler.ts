import { UiMode } from "../../core/enums/ui-mode";
import { t } from "../../core/text/i18n";
import { registerScreen } from "../screens";
import { type TextFormRequest, TextFormUiHandler } from "./text-form-ui-handler";

/** Gives a creature a nickname. */
export class RenameFormUiHandler extends TextFormUiHandler {
  getModalTitle(): string {
    return t("menu:renameCritter");
  }

  getFieldLabel(): string {
    return t("menu:nickname");
  }

  getButtonLabels(): string[] {
    return [t("menu:rename"), t("menu:cancel")];
  }
}

/** Names a saved run. It starts empty, whatever the run is called. */
export class RenameRunUiHandler extends TextFormUiHandler {
  getModalTitle(): string {
    return t("menu:renameRun");
  }

  getFieldLabel(): string {
    return t("menu:runName");
  }

  getButtonLabels(): string[] {
    return [t("menu:rename"), t("menu:cancel")];
  }
}

registerScreen(UiMode.RENAME_CRITTER, () => new RenameFormUiHandler(UiMode.RENAME_CRITTER));
registerScreen(UiMode.RENAME_RUN, () => new RenameRunUiHandler(UiMode.RENAME_RUN), { fade: "shared" });

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.RENAME_CRITTER]: TextFormRequest;
    [UiMode.RENAME_RUN]: TextFormRequest;
  }
}
