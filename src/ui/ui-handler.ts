import type { Button } from "../core/enums/button";
import type { TextStyle } from "../core/enums/text-style";
import type { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { getTextColor } from "./text/styles";
import type { UI } from "./ui";

/** A screen: one handler a mode, made when it is first needed and then shown and cleared again and again. */
export abstract class UiHandler<Request = void> {
  protected readonly mode: UiMode | null;
  protected cursor = 0;
  /** From `show` to `clear`. */
  active = false;
  /** What the root has last opened it with. */
  shownWith?: Request;

  constructor(mode: UiMode | null = null) {
    this.mode = mode;
  }

  /** Builds the screen's objects, once. */
  abstract setup(): void;

  show(_request: Request): boolean {
    this.active = true;
    return true;
  }

  /** Answers whether the button was used. */
  abstract processInput(button: Button): boolean;

  /**
   * Whether that button would now take, give up or pay something for good. No hurried press does so, no held key, and no
   * finger's first tap on a narrow row. Where a screen itself turns to another page, it says so by `gate.turnPage`.
   */
  isFinal(_button: Button): boolean {
    return false;
  }

  /** Whether that button goes on while it is held. Where it uses up something, however cheap, it shouldn't. */
  repeats(button: Button): boolean {
    return !this.isFinal(button);
  }

  /** It has finished coming in. Before, the menu must not cover it: its texts would be written into the menu's box. */
  get isReady(): boolean {
    return this.active;
  }

  getUi(): UI {
    return globalScene.ui;
  }

  getTextColor(style: TextStyle, shadow = false): string {
    return getTextColor(style, shadow, globalScene.uiTheme);
  }

  getCursor(): number {
    return this.cursor;
  }

  /** Answers whether it moved. */
  setCursor(cursor: number): boolean {
    const moved = this.cursor !== cursor;
    this.cursor = cursor;
    return moved;
  }

  /** What the pointer looks like over the canvas, in the words of CSS. */
  protected setMouseCursorStyle(style: string): void {
    globalScene.input.manager.canvas.style.cursor = style;
  }

  /** A screen that lay over it has gone, and may have changed what this one shows. */
  onUncovered(): void {}

  clear(): void {
    this.active = false;
  }

  /** Frees what would outlive the screen's objects: timers, listeners. */
  destroy(): void {}
}
