import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { isBattleInView, usesSquadHud } from "../battle/squad/squad-view";
import { colorAs } from "../text/text";
import type { BattleMessageUiHandler } from "./battle-message-ui-handler";

/** Japanese lines stand apart by what suits letters three times as large. */
const MOST_LINE_SPACING = 15;

/** In squad battles the message stands free in the middle and its letters shrink until it fits. */
export class SquadMessageLayout {
  readonly #handler: BattleMessageUiHandler;
  #active = false;
  /** The mode and text that were last laid out: fitting them is too slow for every frame. */
  #lastKey = "";
  #shadow: [x: number, y: number] = [0, 0];
  #lineSpacing = 0;

  constructor(handler: BattleMessageUiHandler) {
    this.#handler = handler;
  }

  apply(): void {
    const ui = this.#handler.getUi();
    const applies = usesSquadHud(globalScene.gameMode) && isBattleInView();
    if (applies) {
      this.#enter(ui.mode);
    } else if (this.#active) {
      this.#leave(ui.mode);
    }
    this.#active = applies;
  }

  #enter(mode: UiMode): void {
    const { messageContainer, text, bg, commandWindow, movesWindowContainer } = this.#handler;
    messageContainer.setPosition(87, -61.5);
    text.setPosition(0, 0);
    // The screens set the font for their own layouts.
    const keyOf = (): string => `${mode} ${text.style.fontSize} ${text.style.wordWrapWidth} ${text.text}`;
    if (!this.#active) {
      this.#shadow = [text.style.shadowOffsetX, text.style.shadowOffsetY];
      this.#lineSpacing = text.lineSpacing;
      // Its window is an ordinary one, which is white in the legacy theme.
      colorAs(text, TextStyle.WINDOW)
        .setShadowOffset(2, 2)
        .setLineSpacing(Math.min(this.#lineSpacing, MOST_LINE_SPACING));
    }
    if (keyOf() !== this.#lastKey) {
      const describes = mode === UiMode.JIEMING || mode === UiMode.FIGHT;
      // Behind a message an arrow may wait.
      text.setWordWrapWidth(describes ? 810 : 780, true);
      const sizes = describes ? [34, 28, 24] : [34];
      const fits = (size: number): boolean => text.setFontSize(size).getWrappedText(text.text).length <= 2;
      text.setFontSize(sizes.find(fits) ?? sizes.at(-1)!).setMaxLines(describes ? 3 : 2);
      this.#lastKey = keyOf();
    }
    for (const frame of [bg, commandWindow, movesWindowContainer]) {
      frame.setVisible(false);
    }
  }

  #leave(mode: UiMode): void {
    const { messageContainer, text, bg, commandWindow, movesWindowContainer, originalMessageFontSize } = this.#handler;
    this.#lastKey = "";
    messageContainer.setPosition(12, -39);
    colorAs(text, TextStyle.MESSAGE)
      .setFontSize(originalMessageFontSize)
      .setMaxLines(2)
      .setShadowOffset(...this.#shadow)
      .setLineSpacing(this.#lineSpacing);
    text.setWordWrapWidth(this.#handler.wordWrapWidth);
    // A text that stays in view under the menu or a question needs its box too.
    bg.setVisible(mode === UiMode.MESSAGE || mode === UiMode.COMMAND || !!text.text);
    commandWindow.setVisible(mode === UiMode.COMMAND);
    movesWindowContainer.setVisible(mode === UiMode.FIGHT);
  }
}
