import type { SettingsUiHandler } from "../../ui/settings/settings-ui-handler";
import { UiMode } from "../enums/ui-mode";
import { globalScene } from "../global-scene";
import { i18n, LANGUAGE_KEY, t } from "../text/i18n";
import { languages } from "../text/languages";

/** Opens the list of languages. A choice reloads the page, as every text and font changes. */
export function openLanguageList(): void {
  const choices = Object.entries(languages).map(([code, label]) => ({
    label,
    isFinal: true,
    handler: () => {
      void choose(code);
      return true;
    },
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

async function choose(code: string): Promise<void> {
  const page = await close();
  if (code === i18n.resolvedLanguage) {
    store(code);
  } else {
    page.askBeforeReload(() => store(code) && window.location.reload());
  }
}

function store(code: string): boolean {
  try {
    localStorage.setItem(LANGUAGE_KEY, code);
    return true;
  } catch (error) {
    console.error("Error changing locale:", error);
    return false;
  }
}

/** Leaves the row of the settings page as it was: its option "Change" is an action, not a state. */
async function close(): Promise<SettingsUiHandler> {
  await globalScene.ui.revertMode();
  const page = globalScene.ui.getHandler<SettingsUiHandler>();
  page.setOptionCursor(-1, 0, true);
  return page;
}
