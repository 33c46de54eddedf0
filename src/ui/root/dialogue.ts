import { PlayerGender } from "../../core/enums/settings";
import { globalScene } from "../../core/global-scene";
import { i18n, t } from "../../core/text/i18n";
import { getPlayerNamePlaceholders, maskPlayerNames, unmaskPlayerNames } from "../../core/text/name-masks";
import { MessageUiHandler } from "../message/message-ui-handler";
import type { UI } from "../ui";

type Callback = (() => void) | null;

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

export function showText(
  ui: UI,
  text: string,
  delay?: number | null,
  callback?: Callback,
  callbackDelay?: number | null,
  prompt?: boolean | null,
  promptDelay?: number | null,
): void {
  const pages = prompt ? splitPages(text) : [text];
  if (pages.length === 1) {
    writer(ui).showText(text, delay, callback, callbackDelay, prompt, promptDelay);
    return;
  }
  const showPage = (page: number): void => {
    const next = page === pages.length - 1 ? callback : () => showPage(page + 1);
    ui.showText(pages[page]!, null, next, null, true);
  };
  showPage(0);
}

export function showDialogue(
  ui: UI,
  keyOrText: string,
  name: string | undefined,
  delay: number | null,
  callback: () => void,
  callbackDelay?: number,
  promptDelay?: number,
): void {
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
    writer(ui).showDialogue(text, name, delay, finish, callbackDelay, true, promptDelay);
    return;
  }
  const showPage = (page: number): void => {
    const next = page === pages.length - 1 ? finish : () => showPage(page + 1);
    writer(ui).showDialogue(pages[page]!, name, null, next, undefined, true);
  };
  showPage(0);
}

export function shouldSkipDialogue(key: string): boolean {
  return globalScene.skipSeenDialogues && i18n.exists(key) && !!globalScene.gameData.getSeenDialogues()[key];
}

export function clearText(ui: UI): void {
  writer(ui).clearText();
}
