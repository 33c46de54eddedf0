import Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { TextStyle } from "../../core/enums/text-style";
import type { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { MessageUiHandler } from "../message/message-ui-handler";
import { ScrollBar } from "../scroll-bar";
import { addTapZone } from "../tap-zone";
import { addTextObject } from "../text/text";
import { addWindow } from "../window";
import { KeyIcon } from "./key-icon";
import { FIRST_ROW_Y, ROW_HEIGHT, type SettingRow } from "./setting-row";
import { NavigationManager, NavigationMenu } from "./tab-bars";

const WIDTH = 318;
const TABS_HEIGHT = 24;
const ACTIONS_HEIGHT = 22;
const MESSAGE_HEIGHT = 48;

/** The widest picture of a key, and the gap before the next action. */
const KEY_WIDTH = 23;
const ACTION_GAP = 8;

/** What a key does on the page, told in the bar at its foot, from the right. */
export type PageAction = [binding: string, labelKey: string, act: () => unknown];

/** A page of the settings: tabs, rows of options of which some are in sight, and the keys that count here. */
export abstract class SettingsPageUiHandler extends MessageUiHandler {
  protected readonly rowsToDisplay: number = 8;
  /** The first row in sight; `cursor` is a line of the screen. */
  protected scrollCursor = 0;
  protected rows: SettingRow[] = [];
  protected settingsContainer!: Phaser.GameObjects.Container;
  /** Holds the rows, and moves as they scroll. */
  protected list!: Phaser.GameObjects.Container;
  protected navigationContainer!: NavigationMenu;
  protected navigationIcons: KeyIcon[] = [];
  protected scrollBar!: ScrollBar;
  #messageBox!: Phaser.GameObjects.Container;
  #rowCursor: Phaser.GameObjects.NineSlice | null = null;

  constructor(mode: UiMode) {
    super(mode);
  }

  protected getActions(): PageAction[] {
    return [
      ["BUTTON_ACTION", "action", () => this.processInput(Button.ACTION)],
      ["BUTTON_CANCEL", "back", () => this.processInput(Button.CANCEL)],
    ];
  }

  /** Takes over an option of a row. -1 is the row under the cursor. */
  abstract setOptionCursor(row: number, option: number, save?: boolean): boolean;
  protected abstract activate(row: SettingRow): boolean;

  protected canChange(_row: SettingRow): boolean {
    return true;
  }

  override setup(): void {
    this.settingsContainer = this.build();
  }

  protected build(): Phaser.GameObjects.Container {
    const { width, height } = globalScene.scaledCanvas;
    this.navigationContainer = new NavigationMenu(() => this.isOnTop);
    const options = addWindow(0, TABS_HEIGHT, WIDTH, 138);
    this.list = globalScene.add.container(0, 0);
    const actions = globalScene.add.container(0, height - 1 - ACTIONS_HEIGHT, [addWindow(0, 0, WIDTH, ACTIONS_HEIGHT)]);
    this.getActions().reduce((right, action) => this.#addAction(actions, action, right), WIDTH);
    this.scrollBar = new ScrollBar(WIDTH - 9, TABS_HEIGHT + 5, 4, 127, this.rowsToDisplay);
    this.scrollBar.setDraggable((row) => this.#scrollTo(row));
    this.message = addTextObject(8, 8, "", TextStyle.WINDOW, { maxLines: 2, wordWrap: { width: 1780 } });
    this.#messageBox = globalScene.add
      .container(-1, height - 1 - MESSAGE_HEIGHT, [addWindow(0, 0, width, MESSAGE_HEIGHT), this.message])
      .setVisible(false);
    const page = globalScene.add
      .container(1, 1 - height, [
        // What lies beneath would glint through the windows' corners.
        globalScene.add.rectangle(-1, -1, width, height, 0x16121c).setOrigin(0),
        this.navigationContainer,
        options,
        this.list,
        this.#createRowZone(),
        this.scrollBar,
        actions,
        this.#messageBox,
      ])
      .setInteractive(new Phaser.Geom.Rectangle(0, 0, width, height), Phaser.Geom.Rectangle.Contains)
      .setVisible(false);
    this.getUi().add(page);
    return page;
  }

  /** Answers where it begins. */
  #addAction(bar: Phaser.GameObjects.Container, [binding, labelKey, act]: PageAction, right: number): number {
    const icon = new KeyIcon(right - ACTION_GAP - KEY_WIDTH, ACTIONS_HEIGHT / 2, binding);
    this.navigationIcons.push(icon);
    const label = addTextObject(
      icon.x - 4,
      ACTIONS_HEIGHT / 2 - 1,
      t(`settings:${labelKey}`),
      TextStyle.SETTINGS_LABEL,
    );
    label.setOrigin(1, 0.5);
    const left = label.x - label.displayWidth;
    bar.add([icon, label, addTapZone(left, icon.x + icon.width, ACTIONS_HEIGHT, () => this.isOnTop && act())]);
    return left;
  }

  /** A finger that moves scrolls the rows; one that lifts where it came down has tapped. */
  #createRowZone(): Phaser.GameObjects.Zone {
    const zone = globalScene.add
      .zone(0, FIRST_ROW_Y, WIDTH - 14, ROW_HEIGHT * this.rowsToDisplay)
      .setOrigin(0)
      .setInteractive();
    let touch: { id: number; y: number; scrollCursor: number; isDrag: boolean } | undefined;
    zone.on("pointerdown", ({ id }: Phaser.Input.Pointer, _x: number, y: number) => {
      touch = { id, y, scrollCursor: this.scrollCursor, isDrag: false };
    });
    zone.on("pointermove", ({ id, isDown }: Phaser.Input.Pointer, _x: number, y: number) => {
      if (touch?.id === id && isDown) {
        const rows = Math.round((touch.y - y) / ROW_HEIGHT);
        touch.isDrag ||= rows !== 0;
        this.#scrollTo(touch.scrollCursor + rows);
      }
    });
    zone.on("pointerup", ({ id }: Phaser.Input.Pointer, x: number, y: number) => {
      if (touch?.id === id) {
        if (!touch.isDrag) {
          this.tap(Math.min(Math.floor(y / ROW_HEIGHT), this.rowsToDisplay - 1), x);
        }
        touch = undefined;
      }
    });
    return zone.on("pointerout", ({ id }: Phaser.Input.Pointer) => touch?.id === id && (touch = undefined));
  }

  /** On a row's name it only moves the cursor there; further right it takes the nearest option. */
  tap(line: number, x: number): void {
    const row = this.rows[this.scrollCursor + line];
    if (!this.isOnTop || !row) {
      return;
    }
    const moved = this.setCursor(line);
    const option = row.getOptionAt(x);
    const handled =
      option !== undefined &&
      (option === row.chosen || !this.canChange(row)
        ? this.activate(row)
        : this.setOptionCursor(this.row, option, true));
    if (moved || handled) {
      this.getUi().playSelect();
    }
  }

  /** Nothing covers the page. */
  protected get isOnTop(): boolean {
    return this.active && this.getUi().getMode() === this.mode;
  }

  override show(): boolean {
    super.show();
    NavigationManager.getInstance().select(this.mode!);
    this.refreshIcons();
    this.settingsContainer.setVisible(true);
    this.getUi().bringToTop(this.settingsContainer);
    this.getUi().hideTooltip();
    return true;
  }

  /** Shows the keys of the device that was used last. */
  protected refreshIcons(): void {
    this.navigationIcons.forEach((icon) => icon.refresh());
    NavigationManager.getInstance().updateIcons();
  }

  protected get row(): number {
    return this.scrollCursor + this.cursor;
  }

  override processInput(button: Button): boolean {
    // The player may have changed to another device.
    this.refreshIcons();
    const handled = this.#handle(button);
    if (handled) {
      this.getUi().playSelect();
    }
    return handled;
  }

  #handle(button: Button): boolean {
    const row = this.rows[this.row];
    switch (button) {
      case Button.CANCEL:
        NavigationManager.getInstance().reset();
        void this.getUi().revertMode();
        return true;
      case Button.UP:
        return this.#move(-1);
      case Button.DOWN:
        return this.#move(1);
      case Button.LEFT:
      case Button.RIGHT: {
        const option = row ? row.chosen + (button === Button.LEFT ? -1 : 1) : -1;
        return (
          !!row &&
          option >= 0 &&
          option < row.length &&
          this.canChange(row) &&
          this.setOptionCursor(this.row, option, true)
        );
      }
      case Button.ACTION:
        return !!row && this.activate(row);
      default:
        return this.navigationContainer.navigate(button);
    }
  }

  #move(step: 1 | -1): boolean {
    const row = this.row + step;
    if (!this.rows.length) {
      return false;
    }
    if (row >= 0 && row < this.rows.length) {
      const line = this.cursor + step;
      return line >= 0 && line < this.rowsToDisplay
        ? this.setCursor(line)
        : this.setScrollCursor(this.scrollCursor + step);
    }
    // Round the end it makes a sound only where the list scrolls too.
    const moved = this.setCursor(row < 0 ? this.rowsToDisplay - 1 : 0);
    return this.setScrollCursor(row < 0 ? this.rows.length - this.rowsToDisplay : 0) && moved;
  }

  #scrollTo(row: number): void {
    if (this.isOnTop) {
      this.setScrollCursor(Math.max(0, Math.min(row, this.rows.length - this.rowsToDisplay)));
    }
  }

  setScrollCursor(row: number): boolean {
    if (row === this.scrollCursor) {
      return false;
    }
    this.scrollCursor = row;
    this.showRows();
    this.setCursor(this.cursor);
    return true;
  }

  protected showRows(): void {
    const { scrollCursor, rowsToDisplay } = this;
    this.scrollBar.setScrollCursor(scrollCursor);
    this.list.setY(-ROW_HEIGHT * scrollCursor);
    this.rows.forEach((row, i) => row.setVisible(i >= scrollCursor && i < scrollCursor + rowsToDisplay));
  }

  override setCursor(line: number): boolean {
    const moved = super.setCursor(line);
    if (!this.#rowCursor) {
      const width = globalScene.scaledCanvas.width - (this.scrollBar.visible ? 16 : 10);
      this.#rowCursor = globalScene.add
        .nineslice(0, 0, "summary_moves_cursor", "highlight", width, ROW_HEIGHT, 1, 1, 1, 1)
        .setOrigin(0);
      this.list.add(this.#rowCursor);
    }
    this.#rowCursor.setPosition(4, FIRST_ROW_Y + ROW_HEIGHT * this.row);
    return moved;
  }

  protected removeRowCursor(): void {
    this.#rowCursor?.destroy();
    this.#rowCursor = null;
  }

  override showText(...args: Parameters<MessageUiHandler["showText"]>): void {
    this.#messageBox.setVisible(!!args[0]);
    super.showText(...args);
  }

  override clear(): void {
    super.clear();
    this.showText("", { delay: 0 });
    this.settingsContainer.setVisible(false);
    this.setScrollCursor(0);
    this.removeRowCursor();
  }
}
