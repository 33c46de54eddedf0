import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { i18n, t } from "../../core/text/i18n";
import type { MenuUiHandler } from "./menu-ui-handler";

/** Shows any of the game's texts as a dialogue: its key, and after it the words that its placeholders stand for. */
export function testDialogue(menu: MenuUiHandler): void {
  const { ui } = globalScene;
  const check = async (answer: string): Promise<void> => {
    await ui.revertMode();
    ui.playSelect();
    const [key = "", ...words] = decodeURIComponent(atob(answer)).split(" ");
    // Only answers the prompt.
    menu.tutorialActive = true;
    menu.setDialogTestMode(true);
    ui.showText(fillPlaceholders(key, words), {
      callback: () => {
        menu.showText("", { delay: 0 });
        menu.tutorialActive = false;
        menu.setDialogTestMode(false);
      },
      prompt: true,
    });
  };
  void ui.setMode(UiMode.TEST_DIALOGUE, { buttonActions: [check, () => void ui.revertMode()] });
}

/** A word may be a key itself; any other stands for itself. */
function fillPlaceholders(key: string, words: string[]): string {
  if (!i18n.exists(key)) {
    return key;
  }
  const translate = (word: string): string => (i18n.exists(word) ? t(word) : word);
  const names = [...t(key, { skipInterpolation: true }).matchAll(/\{\{(\w+)\}\}/g)].map(([, name]) => name!);
  return t(key, Object.fromEntries(words.slice(0, names.length).map((word, i) => [names[i], translate(word)])));
}
