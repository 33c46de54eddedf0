import type { TextStyle } from "../core/enums/text-style";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { i18n, t } from "../core/text/i18n";
import { escapeRichText, getTextWithColors, withoutColors } from "../ui/text/markup";
import type { OptionDialogueSet } from "./option";

/** Both are keys. Without a speaker it is a plain message. */
export interface DialogueLine {
  text: string;
  speaker?: string;
}

export interface OptionScreenTexts {
  title?: string;
  description?: string;
  query?: string;
}

export interface EncounterDialogueSet {
  intro?: DialogueLine[];
  encounterOptionsDialogue?: OptionScreenTexts;
  outro?: DialogueLine[];
}

/** Spells out the keys of one encounter. */
export class EncounterTexts {
  readonly namespace: string;

  constructor(name: string) {
    this.namespace = `mysteryEncounters/${name}`;
  }

  key(suffix: string): string {
    return `${this.namespace}:${suffix}`;
  }

  told(suffix: string): DialogueLine {
    return { text: this.key(suffix) };
  }

  said(suffix: string, speaker = "speaker"): DialogueLine {
    return { text: this.key(suffix), speaker: this.key(speaker) };
  }

  /** Label and tooltip of an option, counted from 1, and what follows its choice. */
  option(number: number, ...selected: DialogueLine[]): OptionDialogueSet {
    return {
      buttonLabel: this.key(`option.${number}.label`),
      buttonTooltip: this.key(`option.${number}.tooltip`),
      selected,
    };
  }
}

/** With the live encounter's tokens filled in. What is no key comes back as it is. */
export function getTextWithDialogueTokens(
  keyOrText: string,
  tokens = globalScene.currentBattle?.mysteryEncounter?.dialogueTokens,
): string {
  // As `replace`, so that a token may be called "count" or "context".
  return i18n.exists(keyOrText) ? t(keyOrText, { replace: tokens }) : keyOrText;
}

/** With a style it is for a rich text object, without one for the message box. No key gives no text. */
export function getEncounterText(keyOrText: string | undefined, style?: TextStyle): string {
  if (!keyOrText) {
    return "";
  }
  if (style === undefined) {
    return withoutColors(getTextWithDialogueTokens(keyOrText));
  }
  const tokens = Object.entries(globalScene.currentBattle?.mysteryEncounter?.dialogueTokens ?? {});
  const escaped = Object.fromEntries(tokens.map(([name, text]) => [name, escapeRichText(text)]));
  return getTextWithColors(getTextWithDialogueTokens(keyOrText, escaped), style, globalScene.uiTheme);
}

/** It is shown when the current phase has ended. */
export function queueEncounterMessage(key: string): void {
  globalScene.queueMessage(getEncounterText(key), { prompt: true });
}

interface TextTiming {
  delay?: number | null;
  callbackDelay?: number;
  prompt?: boolean;
  promptDelay?: number | null;
}

export function showEncounterText(
  key: string,
  { delay = null, callbackDelay = 0, prompt = true, promptDelay = null }: TextTiming = {},
): Promise<void> {
  return new Promise((resolve) => {
    globalScene.ui.showText(getEncounterText(key), { delay, callback: resolve, callbackDelay, prompt, promptDelay });
  });
}

export function showEncounterDialogue(
  textKey: string,
  speakerKey: string,
  delay: number | null = null,
  callbackDelay = 0,
  promptDelay = 0,
): Promise<void> {
  const [text, speaker] = [getEncounterText(textKey), getEncounterText(speakerKey)];
  return new Promise((resolve) =>
    globalScene.ui.showDialogue(text, speaker, { delay, callback: resolve, callbackDelay, promptDelay }),
  );
}

/** The first line is held for a moment, so that the press before it does not dismiss it unread. */
export async function showEncounterLines(lines: DialogueLine[] = [], firstDelay = 0): Promise<void> {
  for (const [i, { text, speaker }] of lines.entries()) {
    const delay = i === 0 ? firstDelay : 0;
    await globalScene.ui.setMode(UiMode.MESSAGE);
    await (speaker
      ? showEncounterDialogue(text, speaker, null, 0, delay)
      : showEncounterText(text, { callbackDelay: delay }));
  }
}
