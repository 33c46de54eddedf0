import type { SettingsUiHandler } from "../../ui/settings/settings-ui-handler";
import { UiMode } from "../enums/ui-mode";
import { globalScene } from "../global-scene";
import { i18n, LANGUAGE_KEY, t } from "../text/i18n";
import { languages } from "../text/languages";

/** Opens the list of languages. A choice reloads the page, as every text and font changes, and costs a battle. */
export function openLanguageList(): void {
  const choices = Object.entries(languages).map(([code, label]) => ({
    label,
    isFinal: true,
    handler: () => choose(code),
  }));
  const back = {
    label: t("settings:back"),
    handler: () => {
      void close();
      return true;
    },
  };
  void globalScene.ui.setOverlayMode(UiMode.OPTION_SELECT, { options: [...choices, back], maxOptions: 7 });
}

function choose(code: string): boolean {
  try {
    localStorage.setItem(LANGUAGE_KEY, code);
  } catch (error) {
    console.error("Error changing locale:", error);
    return false;
  }
  const closed = close();
  if (code !== i18n.resolvedLanguage) {
    void closed.finally(() => window.location.reload());
  }
  return true;
}

/** Leaves the row of the settings page as it was: its option "Change" is an action, not a state. */
async function close(): Promise<void> {
  await globalScene.ui.revertMode();
  globalScene.ui.getHandler<SettingsUiHandler>().setOptionCursor(-1, 0, true);
}
