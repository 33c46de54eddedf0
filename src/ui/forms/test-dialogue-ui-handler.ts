import { UiMode } from "../../core/enums/ui-mode";
import { i18n, t } from "../../core/text/i18n";
import { registerScreen } from "../screens";
import { SuggestingFormUiHandler } from "./suggesting-form-ui-handler";
import type { TextFormRequest } from "./text-form-ui-handler";

/** Asks for the key of a text, which the menu then shows. */
export class TestDialogueUiHandler extends SuggestingFormUiHandler {
  /** Of all texts of the language. */
  #keys?: string[];

  getModalTitle(): string {
    return t("menuUiHandler:testDialogue");
  }

  getFieldLabel(): string {
    return t("menuUiHandler:dialogue");
  }

  getButtonLabels(): string[] {
    return [t("menuUiHandler:checkDialogue"), t("menu:cancel")];
  }

  getSuggestions(typed: string): string[] {
    this.#keys ??= Object.entries(i18n.getDataByLanguage(i18n.resolvedLanguage!) ?? {}).flatMap(([namespace, texts]) =>
      keysOf(texts).map((key) => `${namespace}:${key}`),
    );
    const word = typed.slice(typed.lastIndexOf(" ") + 1).toLowerCase();
    return this.#keys.filter((key) => key.toLowerCase().includes(word));
  }

  protected complete(typed: string, key: string): string {
    return typed.slice(0, typed.lastIndexOf(" ") + 1) + key;
  }
}

type Texts = string | null | { [name: string]: Texts };

const keysOf = (texts: Texts): string[] =>
  Object.entries(texts ?? {}).flatMap(([name, text]) =>
    text && typeof text === "object" ? keysOf(text).map((key) => `${name}.${key}`) : [name],
  );

registerScreen(UiMode.TEST_DIALOGUE, () => new TestDialogueUiHandler(UiMode.TEST_DIALOGUE));

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.TEST_DIALOGUE]: TextFormRequest;
  }
}
