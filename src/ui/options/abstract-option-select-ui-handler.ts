import Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { onTapEnd } from "../tap-zone";
import { getBBCodeFrag, markupInWindow } from "../text/markup";
import { getTextStyleOptions } from "../text/styles";
import { addBBCodeTextObject } from "../text/text";
import { UiHandler } from "../ui-handler";
import { addWindow } from "../window";
import type { RichText } from "../rich-text";
import type { OptionSelectConfig, OptionSelectItem } from "./option-select-item";
import { type RowPosition, ScrolledRows } from "./scrolled-rows";

/** The list's bottom right corner, at the right edge of the screen and above the message box. */
export const OPTION_SELECT_BASE_X = 319;
const BASE_Y = -48;

/** A finger that has been on an arrow for the first scrolls on by a row after each of the second. */
const HOLD_MS = 300;
const SCROLL_MS = 40;

/** An icon stands where these are. */
const INDENT = "    ";

/** A finger that moves further, by about a row, wants to scroll. In pixels of the canvas. */
const SWIPE = 96;

const toRow = (rows: OptionSelectItem[], fraction: number): number =>
  Math.min(Math.max(Math.floor(fraction * rows.length), 0), rows.length - 1);

/** A framed list of rows of which one is chosen. */
export abstract class AbstractOptionSelectUiHandler<Request> extends UiHandler<Request> {
  protected config: OptionSelectConfig | null = null;
  protected unskippedIndices: number[] = [];
  protected fullCursor = 0;
  protected scrollCursor = 0;
  protected blockInput = false;
  /** Of the texts; everything in the list is measured by it. */
  protected scale = 1 / 6;

  protected optionSelectContainer!: Phaser.GameObjects.Container;
  protected optionSelectTextContainer!: Phaser.GameObjects.Container;
  optionSelectBg!: Phaser.GameObjects.NineSlice;
  protected optionSelectText?: RichText;
  #icons: Phaser.GameObjects.Image[] = [];
  #cursorObject: Phaser.GameObjects.Image | null = null;
  #delay?: Phaser.Time.TimerEvent;
  #hold?: Phaser.Time.TimerEvent;
  #rows = new ScrolledRows(0, []);
  #measured = { lines: "", width: 0 };

  /** The narrowest the window gets. */
  abstract getWindowWidth(): number;

  getWindowHeight(): number {
    const rows = Math.min(this.config?.options.length ?? 0, this.config?.maxOptions ?? 99);
    return (rows + 1) * 96 * this.scale;
  }

  override setup(): void {
    this.scale = getTextStyleOptions(TextStyle.WINDOW, globalScene.uiTheme).scale;
    this.optionSelectBg = addWindow(0, 0, this.getWindowWidth(), this.getWindowHeight()).setOrigin(1, 1);
    this.optionSelectTextContainer = globalScene.add.container(0, 0);
    this.optionSelectContainer = globalScene.add
      .container(OPTION_SELECT_BASE_X, BASE_Y, [this.optionSelectBg, this.optionSelectTextContainer])
      .setName(`option-select-${this.mode === null ? "label" : UiMode[this.mode]}`)
      .setVisible(false);
    this.getUi().add(this.optionSelectContainer);
  }

  /** False for an empty list. */
  protected showList(config: OptionSelectConfig): boolean {
    if (!config.options.length) {
      return false;
    }
    this.active = true;
    this.unblockInput();
    this.config = config;
    this.unskippedIndices = config.options.flatMap(({ skip }, i) => (skip ? [] : [i]));
    this.#rows = new ScrolledRows(config.options.length, this.unskippedIndices, config.maxOptions);
    this.getUi().bringToTop(this.optionSelectContainer);
    this.optionSelectContainer.setVisible(true);
    this.#place({ selected: 0, row: this.unskippedIndices[0]!, start: 0 });
    this.setCursor(config.startCursor ?? 0);
    if (config.delay) {
      this.blockInput = true;
      this.optionSelectTextContainer.setAlpha(0.5);
      this.#cursorObject?.setAlpha(0.8);
      this.#delay = globalScene.time.delayedCall(fixedInt(config.delay), () => this.unblockInput());
    }
    this.#hover();
    return true;
  }

  unblockInput(): void {
    this.#delay?.remove();
    this.blockInput = false;
    this.optionSelectTextContainer.setAlpha(1);
    this.#cursorObject?.setAlpha(1);
  }

  override isFinal(button: Button): boolean {
    const row = button === Button.ACTION ? this.#selected : button === Button.CANCEL ? this.#last : undefined;
    return !!row?.isFinal;
  }

  override processInput(button: Button): boolean {
    if (!this.config) {
      return false;
    }
    if (button === Button.ACTION || button === Button.CANCEL) {
      return this.#choose(button === Button.CANCEL);
    }
    if (button === Button.SUBMIT && this.getUi().getMode() === UiMode.AUTO_COMPLETE) {
      return this.#choose(false);
    }
    const last = this.unskippedIndices.length - 1;
    let moved = false;
    if (button === Button.UP) {
      moved = this.setCursor(this.fullCursor === 0 ? last : this.fullCursor - 1);
    } else if (button === Button.DOWN) {
      moved = this.setCursor(this.fullCursor === last ? 0 : this.fullCursor + 1);
    }
    if (moved) {
      this.getUi().playSelect();
      this.#hover();
    }
    return moved;
  }

  #choose(isCancel: boolean): boolean {
    const ui = this.getUi();
    if (this.blockInput) {
      ui.playError();
      return false;
    }
    if (isCancel) {
      if (!this.#rows.scrolls && this.config!.noCancel) {
        return false;
      }
      // By custom the last row leads back.
      this.setCursor(this.unskippedIndices.length - 1);
    }
    const { config } = this;
    const option = this.#selected!;
    if (!option.handler()) {
      ui.playError();
      return true;
    }
    // The choice may have opened this same list anew.
    if (!option.keepOpen && this.config === config) {
      this.clear();
    }
    if (!option.overrideSound) {
      ui.playSelect();
    }
    return true;
  }

  get #selected(): OptionSelectItem | undefined {
    return this.config?.options[this.unskippedIndices[this.fullCursor]!];
  }

  get #last(): OptionSelectItem | undefined {
    return this.config?.options[this.unskippedIndices.at(-1)!];
  }

  #hover(): void {
    if (this.config?.supportHover) {
      this.#selected?.onHover?.();
    }
  }

  override setCursor(cursor: number): boolean {
    if (!this.config) {
      return false;
    }
    const moved = cursor !== this.fullCursor;
    this.#place(this.#rows.move({ selected: this.fullCursor, row: this.cursor, start: this.scrollCursor }, cursor));
    this.setupOptions();
    this.#cursorObject ??= this.#addCursor();
    this.#cursorObject
      .setScale(6 * this.scale)
      .setPosition(
        this.optionSelectBg.x - this.optionSelectBg.width + 12,
        this.optionSelectBg.y - this.optionSelectBg.height + 102 * this.scale + this.cursor * (114 * this.scale - 3),
      );
    return moved;
  }

  #addCursor(): Phaser.GameObjects.Image {
    const cursor = globalScene.add.image(0, 0, "cursor");
    this.optionSelectContainer.add(cursor);
    return cursor;
  }

  #place({ selected, row, start }: RowPosition): void {
    this.fullCursor = selected;
    this.cursor = row;
    this.scrollCursor = start;
  }

  getOptionsWithScroll(): OptionSelectItem[] {
    const { from, to, up, down } = this.#rows.window(this.scrollCursor);
    const arrow = (label: string): OptionSelectItem => ({ label, handler: () => true });
    return [...(up ? [arrow("↑")] : []), ...this.config!.options.slice(from, to), ...(down ? [arrow("↓")] : [])];
  }

  protected setupOptions(): void {
    const { scale, config } = this;
    const rows = this.getOptionsWithScroll();
    this.optionSelectText?.destroy();
    this.#icons.forEach((icon) => icon.destroy());
    this.#icons = [];

    const text = addBBCodeTextObject(0, 0, rows.map((row) => this.#line(row)).join("\n"), TextStyle.WINDOW, {
      maxLines: rows.length,
      lineSpacing: 12,
    });
    this.optionSelectText = text;
    this.optionSelectTextContainer.add(text);

    const width = Math.max(Math.ceil(this.#measure(text)) + 24, this.getWindowWidth());
    const height = this.getWindowHeight();
    this.optionSelectBg.setSize(width, height);
    this.optionSelectContainer.setPosition(
      OPTION_SELECT_BASE_X - (config!.xOffset ?? 0),
      BASE_Y + (config!.yOffset ?? 0),
    );
    text.setPosition(12 + 24 * scale - width, 2 + 42 * scale - height);
    rows.forEach((row, i) => this.#addIcon(row, text.x + 36 * scale, text.y + 7 + i * (114 * scale - 3)));
    if (config!.touchRows !== false) {
      this.#takeTouches(text, width, rows);
    }
  }

  #line({ label, style = TextStyle.WINDOW, item }: OptionSelectItem): string {
    const line = getBBCodeFrag(`${item ? INDENT : ""}${label}`, style, globalScene.uiTheme);
    return markupInWindow(`${line}[/color][/shadow]`);
  }

  /** The widest of all rows, so that the window keeps its width while it scrolls. Suggestions are too many for that. */
  #measure(text: RichText): number {
    if (!this.#rows.scrolls || this.getUi().getMode() === UiMode.AUTO_COMPLETE) {
      return text.displayWidth;
    }
    const lines = this.config!.options.map((row) => this.#line(row)).join("\n");
    if (lines !== this.#measured.lines) {
      const ruler = addBBCodeTextObject(0, 0, lines, TextStyle.WINDOW);
      this.#measured = { lines, width: ruler.displayWidth };
      ruler.destroy();
    }
    return this.#measured.width;
  }

  #addIcon({ item, itemArgs }: OptionSelectItem, x: number, y: number): void {
    if (!item) {
      return;
    }
    const frames = item === "candy" ? ["candy", "candy_overlay"] : [item];
    frames.forEach((frame, i) => {
      const icon = globalScene.add.image(x, y, "items", frame).setScale(3 * this.scale);
      if (itemArgs) {
        icon.setTint(Number.parseInt(itemArgs[i]!, 16));
      }
      this.optionSelectTextContainer.add(icon);
      this.#icons.push(icon);
    });
  }

  #takeTouches(text: RichText, windowWidth: number, rows: OptionSelectItem[]): void {
    const left = 12 + 24 * this.scale;
    const width = Math.max(windowWidth - left + 2, text.displayWidth + 4);
    const hitArea = new Phaser.Geom.Rectangle(-left / text.scaleX, 0, (left + width) / text.scaleX, text.height);
    text
      .setInteractive({ hitArea, hitAreaCallback: Phaser.Geom.Rectangle.Contains, useHandCursor: true })
      .on("pointerdown", (pointer: Phaser.Input.Pointer, _x: number, y: number) => {
        const touch = (): void => this.#touch(rows, y / text.height);
        const isArrow = !this.config?.options.includes(rows[toRow(rows, y / text.height)]!);
        if (pointer.wasTouch && this.#rows.scrolls && !isArrow) {
          onTapEnd(pointer, SWIPE, () => text.active && touch());
        } else {
          touch();
        }
      })
      .on("pointermove", ({ wasTouch }: Phaser.Input.Pointer, _x: number, y: number) => {
        if (!wasTouch) {
          this.#point(rows, y / text.height);
        }
      });
  }

  /** A mouse shows what a row explains before it clicks. */
  #point(rows: OptionSelectItem[], fraction: number): void {
    const index = this.config?.supportHover ? this.config.options.indexOf(rows[toRow(rows, fraction)]!) : -1;
    const cursor = this.unskippedIndices.indexOf(index);
    if (cursor !== -1 && cursor !== this.fullCursor && this.getUi().getMode() === this.mode) {
      this.setCursor(cursor);
      this.#hover();
      this.getUi().gate.look();
      this.getUi().playSelect();
    }
  }

  #touch(rows: OptionSelectItem[], fraction: number): void {
    // Another screen may lie over the list.
    if (!this.active || !this.config || this.getUi().getMode() !== this.mode) {
      return;
    }
    const ui = this.getUi();
    const row = toRow(rows, fraction);
    const index = this.config.options.indexOf(rows[row]!);
    if (index === -1) {
      ui.playSelect();
      this.#scroll(row === 0 ? -1 : 1);
    } else if (!rows[row]!.skip) {
      const hasMoved = this.setCursor(this.unskippedIndices.indexOf(index));
      const isWayBack = index === this.config.options.length - 1;
      const isExplained = hasMoved && this.config.supportHover && !!rows[row]!.onHover && !isWayBack;
      const isMarked = ui.gate.marks(hasMoved && globalScene.inputMethod === "touch");
      if (isMarked || isExplained) {
        if (!isMarked) {
          // It can be read before the next tap takes it.
          ui.gate.turnPage();
        }
        this.#hover();
        ui.playSelect();
      } else {
        // Below a field in which somebody writes, the other confirming keys are letters.
        ui.processInput(Button.SUBMIT);
      }
    }
  }

  /** A tapped arrow shows more at once, wherever the cursor stands. A finger that stays on it goes on. */
  #scroll(step: 1 | -1, pause = HOLD_MS): void {
    const { config, scrollCursor: start } = this;
    while (this.scrollCursor === start && this.unskippedIndices[this.fullCursor + step] !== undefined) {
      this.setCursor(this.fullCursor + step);
    }
    this.#hover();
    this.getUi().gate.look();
    this.#hold?.remove();
    const { up, down } = this.#rows.window(this.scrollCursor);
    if (step === 1 ? !down : !up) {
      // A row has taken the arrow's place.
      this.getUi().gate.turnPage();
      return;
    }
    this.#hold = globalScene.time.delayedCall(fixedInt(pause), () => {
      if (globalScene.input.activePointer.isDown && this.config === config) {
        this.#scroll(step, SCROLL_MS);
      }
    });
  }

  override clear(): void {
    super.clear();
    this.unblockInput();
    this.config = null;
    this.optionSelectContainer.setVisible(false);
    this.fullCursor = 0;
    this.scrollCursor = 0;
    this.#cursorObject?.destroy();
    this.#cursorObject = null;
  }
}
