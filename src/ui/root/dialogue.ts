import { PlayerGender } from "../../core/enums/settings";
import { globalScene } from "../../core/global-scene";
import { i18n, t } from "../../core/text/i18n";
import { getPlayerNamePlaceholders, maskPlayerNames, unmaskPlayerNames } from "../../core/text/name-masks";
import { MessageUiHandler, type TextFlow } from "../message/message-ui-handler";
import type { UI } from "../ui";

const writer = (ui: UI): MessageUiHandler => {
  const handler = ui.getHandler();
  return handler instanceof MessageUiHandler ? handler : ui.getMessageHandler();
};

/** Pages are separated by "$", which in a creature's name separates nothing. */
function splitPages(text: string): string[] {
  const names = getPlayerNamePlaceholders(globalScene.getPlayerParty());
  return maskPlayerNames(text, names)
    .split("$")
    .map((page) => unmaskPlayerNames(page.trim(), names));
}

export function showText(ui: UI, text: string, flow: TextFlow): void {
  const pages = flow.prompt ? splitPages(text) : [text];
  if (pages.length === 1) {
    writer(ui).showText(text, flow);
    return;
  }
  const showPage = (page: number): void => {
    const callback = page === pages.length - 1 ? flow.callback : () => showPage(page + 1);
    ui.showText(pages[page]!, { callback, prompt: true });
  };
  showPage(0);
}

/** Whoever speaks waits for an answer: the prompt is always there. */
export type DialogueFlow = Omit<TextFlow, "prompt"> & { callback: () => void };

export function showDialogue(ui: UI, keyOrText: string, name: string | undefined, flow: DialogueFlow): void {
  const { callback } = flow;
  const isKey = i18n.exists(keyOrText);
  if (isKey && ui.shouldSkipDialogue(keyOrText)) {
    console.log(`Dialogue ${keyOrText} skipped`);
    callback();
    return;
  }
  const context = PlayerGender[globalScene.gameData.gender ?? PlayerGender.UNSET].toLowerCase();
  const text = isKey ? t(keyOrText, { context }) : keyOrText;
  const finish = (): void => {
    if (isKey) {
      globalScene.gameData.saveSeenDialogue(keyOrText);
    }
    callback();
  };
  const pages = splitPages(text);
  if (pages.length === 1) {
    writer(ui).showDialogue(text, name, { ...flow, callback: finish, prompt: true });
    return;
  }
  const showPage = (page: number): void => {
    const next = page === pages.length - 1 ? finish : () => showPage(page + 1);
    writer(ui).showDialogue(pages[page]!, name, { callback: next, prompt: true });
  };
  showPage(0);
}

export function shouldSkipDialogue(key: string): boolean {
  return globalScene.skipSeenDialogues && i18n.exists(key) && !!globalScene.gameData.getSeenDialogues()[key];
}

export function clearText(ui: UI): void {
  writer(ui).clearText();
}
