/*
 * Holds a scrolling list of options, moves a cursor over it and turns the states into the values a
 * filter reads. The type decides how a toggle spreads: MULTI and HYBRID lists get an extra ALL row
 * at index 0, SINGLE keeps one option on and gives it a direction, and RADIAL steps each option by
 * itself. Cursor and toggle changes end in a redraw, which does nothing while the list is hidden.
 * A toggle or a reset then calls onChange, as does a cursor move in a hybrid list, where the
 * cursor itself can be the value.
 */
import Phaser from "phaser";
import { DropDownState, DropDownType } from "../../core/enums/filter";
import { WindowVariant } from "../../core/enums/ui";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { ScrollBar } from "../scroll-bar";
import { addWindow } from "../window";
import { ASCENDING, DropDownOption, type DropDownValue, LABEL_X, type SortDirection } from "./drop-down-option";

export interface DropDownSetting {
  val: DropDownValue;
  state: DropDownState;
  cursor: boolean;
  dir: SortDirection;
}

/** What `getVals` lists for each kind. */
export interface DropDownValues {
  [DropDownType.SINGLE]: Pick<DropDownSetting, "val" | "dir">;
  [DropDownType.MULTI]: DropDownValue;
  [DropDownType.HYBRID]: DropDownValue;
  [DropDownType.RADIAL]: Pick<DropDownSetting, "val" | "state">;
}

const { ON, OFF } = DropDownState;
const { SINGLE, MULTI, HYBRID, RADIAL } = DropDownType;
const MOST_SHOWN = 19;
const OPTION_HEIGHT = 7;
const PADDING_Y = 6;

const isOn = ({ state }: DropDownOption): boolean => state === ON;

/** A list of options below a title of the filter bar. It keeps their states; the screen knows what they mean. */
export class DropDown<T extends DropDownType = DropDownType> extends Phaser.GameObjects.Container {
  readonly options: DropDownOption[];
  readonly dropDownType: T;
  cursor = 0;
  firstShown = 0;
  readonly #onChange: () => void;
  readonly #pitch: number;
  readonly #shown: number;
  /**
   * A snapshot from the constructor, in the order of the options; hasDefaultValues and
   * resetToDefault match it by index.
   */
  readonly #defaults: DropDownSetting[];
  /** Where the cursor of a hybrid list last stood. */
  #lastCursor = -1;
  /** A newly chosen order goes the way the last one went. */
  #lastDir: SortDirection = ASCENDING;
  readonly #window: Phaser.GameObjects.NineSlice;
  readonly #arrow = globalScene.add.image(7, 0, "cursor").setScale(0.5).setOrigin(0, 0.5);
  readonly #scrollBar?: ScrollBar;

  constructor(options: DropDownOption[], onChange: () => void, type: T, optionSpacing = 2) {
    super(globalScene);
    this.dropDownType = type;
    this.#onChange = onChange;
    const all = { text: t("filterBar:all"), state: options.every(isOn) ? ON : OFF };
    // The ALL row moves the given options up by one, so code that wants the real ones starts at
    // index 1. #hasAll reads dropDownType, which therefore has to be set before this line.
    this.options = this.#hasAll ? [new DropDownOption("ALL", all), ...options] : options;
    this.#pitch = OPTION_HEIGHT + optionSpacing;
    this.#shown = Math.min(this.options.length, MOST_SHOWN);
    this.#defaults = this.getSettings();

    // The last row adds its height without a gap. With 19 rows and a spacing of 2 this is 18 * 9 +
    // 7 + 12 = 181.
    const height = (this.#shown - 1) * this.#pitch + OPTION_HEIGHT + 2 * PADDING_Y;
    this.#window = addWindow(0, 0, 100, height, { variant: WindowVariant.XTHIN });
    this.add([this.#window, ...this.options, this.#arrow]);
    if (this.options.length > MOST_SHOWN) {
      this.#scrollBar = new ScrollBar(0, 5, 5, height - 10, 1);
      this.#scrollBar.setTotalRows(this.options.length);
      this.#scrollBar.setDraggable((row) => this.setCursor(Phaser.Math.Clamp(row, 0, this.options.length - 1)));
      this.add(this.#scrollBar);
    }
    this.visible = false;
  }

  get #hasAll(): boolean {
    return this.dropDownType === MULTI || this.dropDownType === HYBRID;
  }

  /** The whole window takes presses, so that none falls through to what it covers. */
  enableOptionPointer(isAllowed = (): boolean => true): void {
    // The window width is read at the time of a press, because autoSize changes it after the hit
    // area is set up.
    const contains = (_area: unknown, x: number, y: number): boolean =>
      x >= 0 && x < this.#window.width && y >= 0 && y < this.#window.height;
    this.#window
      .setInteractive({ hitArea: {}, hitAreaCallback: contains, useHandCursor: true })
      .on("pointerdown", (_pointer: unknown, _x: number, y: number) => {
        // Half of the gap between two rows counts for the row above and half for the one below.
        // With a pitch of 9, y = 13.9 gives row 0 and y = 14 gives (14 - 6 + 1) / 9 = row 1.
        const row = Math.floor((y - PADDING_Y + (this.#pitch - OPTION_HEIGHT) / 2) / this.#pitch);
        if (this.visible && row >= 0 && row < this.#shown && isAllowed()) {
          // The cursor moves first, since toggleOptionState acts on the option under it. In a
          // hybrid list onChange runs for both steps.
          this.setCursor(this.firstShown + row);
          this.toggleOptionState();
          globalScene.ui.playSelect();
        }
      });
  }

  getWidth(): number {
    return this.#window.width;
  }

  override setVisible(visible: boolean): this {
    super.setVisible(visible);
    if (visible) {
      this.autoSize();
      this.#draw();
    }
    return this;
  }

  /** As wide as its widest label, and inside the bar. One that opens beside the bar ends where the bar begins. */
  autoSize(): void {
    const widest = Math.max(...this.options.map((option) => option.getWidth()));
    // LABEL_X makes room for the toggle on the left, and the last term for the margin on the
    // right, which is wider with a scroll bar. A widest label of 60.4 without one gives 61 + 22 +
    // 9 = 92.
    const width = Math.ceil(widest) + LABEL_X + (this.#scrollBar ? 15 : 9);
    this.#window.width = width;
    this.#scrollBar?.setX(width - 9);
    // A negative x with y at 0 marks a list that opens beside the bar. Another list moves left
    // until it fits: in a bar 300 wide, a list 92 wide at x = 250 goes to 208.
    this.x = this.x < 0 && this.y === 0 ? -width : Math.min(this.x, (this.parentContainer?.width ?? Infinity) - width);
  }

  /** A hybrid list with nothing on keeps its place, which is its value. */
  resetCursor(): boolean {
    // #lastCursor starts at -1, so a list whose cursor was never set goes to the first row.
    const staysPut = this.dropDownType === HYBRID && this.checkForAllOff() && this.#lastCursor >= 0;
    return this.setCursor(staysPut ? this.#lastCursor : 0);
  }

  /** Answers whether there is such an option. */
  setCursor(index: number): boolean {
    if (!this.options[index]) {
      return false;
    }
    this.cursor = index;
    // Scrolls just far enough to keep the cursor in view. With 19 rows shown from 0, index 20
    // clamps firstShown to 2; going back to index 1 then brings it to 1.
    this.firstShown = Phaser.Math.Clamp(this.firstShown, index - this.#shown + 1, index);
    this.#draw();
    if (this.dropDownType === HYBRID) {
      this.#lastCursor = index;
      this.#onChange();
    }
    return true;
  }

  toggleOptionState(index = this.cursor): void {
    const option = this.options[index]!;
    if (this.dropDownType === SINGLE) {
      this.#sortBy(option);
    } else {
      const state = option.toggleOptionState();
      // The ALL row hands its new state to the others. A toggle elsewhere works the other way
      // round, and ALL is ON only while the rest are.
      if (this.#hasAll && index === 0) {
        this.setAllOptions(state);
      } else if (this.#hasAll) {
        this.options[0]!.setOptionState(this.checkForAllOn() ? ON : OFF);
      }
    }
    this.#draw();
    this.#onChange();
  }

  #sortBy(chosen: DropDownOption): void {
    // Choosing the order that is already on reverses it. Number at -1 pressed again becomes 1, and
    // cost chosen next starts at 1 as well.
    if (isOn(chosen)) {
      this.#lastDir = -chosen.dir as SortDirection;
    }
    for (const option of this.options) {
      option.setOptionState(option === chosen ? ON : OFF);
      option.dir = option === chosen ? this.#lastDir : ASCENDING;
    }
  }

  setAllOptions(state: DropDownState): void {
    // A SINGLE list is left alone, because its options must not all be on together.
    if (this.dropDownType !== SINGLE) {
      this.options.forEach((option) => option.setOptionState(state));
      this.#draw();
    }
  }

  /**
   * Skips index 0, so it is meant for lists with an ALL row. With no options after that row the
   * answer is true.
   */
  checkForAllOn(): boolean {
    return this.options.slice(1).every(isOn);
  }

  checkForAllOff(): boolean {
    return this.options.slice(1).every(({ state }) => state === OFF);
  }

  getVals(): DropDownValues[T][] {
    return this.#getVals() as DropDownValues[T][];
  }

  #getVals(): DropDownValues[DropDownType][] {
    if (this.dropDownType === RADIAL) {
      return this.options.map(({ val, state }) => ({ val, state }));
    }
    if (this.dropDownType === SINGLE) {
      return this.options.filter(isOn).map(({ val, dir }) => ({ val, dir }));
    }
    // Nothing on means an empty result for MULTI. A HYBRID list then answers with the option under
    // its cursor, or with the full list while the cursor is on ALL, so browsing filters without a
    // toggle.
    const listed = this.options.slice(1);
    const pointedAt = this.cursor === 0 ? listed : [this.options[this.cursor]!];
    return (this.dropDownType === HYBRID && !listed.some(isOn) ? pointedAt : listed.filter(isOn)).map(({ val }) => val);
  }

  getSettings(): DropDownSetting[] {
    return this.options.map(({ val, state, dir }, i) => ({ val, state, cursor: i === this.cursor, dir }));
  }

  hasDefaultValues(): boolean {
    return this.getSettings().every(({ state, cursor, dir }, i) => {
      const first = this.#defaults[i]!;
      // The cursor counts for HYBRID alone, since there it can change what getVals returns.
      return state === first.state && dir === first.dir && (this.dropDownType !== HYBRID || cursor === first.cursor);
    });
  }

  resetToDefault(): void {
    // These fields are set directly rather than through setCursor, so that onChange runs once,
    // after the states are back.
    this.cursor = this.firstShown = this.#lastCursor = 0;
    this.#lastDir = ASCENDING;
    this.options.forEach((option, i) => {
      option.setOptionState(this.#defaults[i]!.state);
      option.dir = ASCENDING;
    });
    this.#draw();
    this.#onChange();
  }

  #draw(): void {
    // Opening the list draws it anyway, so changes made while it is hidden need no drawing.
    if (!this.visible) {
      return;
    }
    this.options.forEach((option, i) => {
      const row = i - this.firstShown;
      option.setY(row * this.#pitch + PADDING_Y).setVisible(row >= 0 && row < this.#shown);
      option.draw(this.dropDownType);
    });
    // The arrow copies the y that the loop above has just set, so it has to come after it.
    this.#arrow.y = this.options[this.cursor]!.y + OPTION_HEIGHT / 2;
    this.#scrollBar?.setScrollCursor(this.cursor);
  }
}
