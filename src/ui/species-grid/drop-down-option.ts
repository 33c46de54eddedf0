/*
 * Keeps one row's value, state, current label and sort direction, and draws them as text, sprite
 * and toggle image. The state methods change fields alone; draw carries those fields to the
 * screen, so a change shows after the next draw by the owning list. Text is created by whichever
 * comes first, getWidth or draw, and the toggle image by draw.
 */
import Phaser from "phaser";
import { DropDownState, DropDownType } from "../../core/enums/filter";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { addTextObject } from "../text/text";

/** What an option reads in one of its states. */
export interface DropDownLabel {
  text?: string;
  /** Stands before the text. */
  sprite?: Phaser.GameObjects.Image;
  /** Off, unless given. */
  state?: DropDownState;
}

export type DropDownValue = number | string;
export type SortDirection = typeof ASCENDING | typeof DESCENDING;
/**
 * The species sort multiplies its comparison by the negated direction, so -1 puts small values
 * first and 1 puts large ones first.
 */
export const ASCENDING = -1;
export const DESCENDING = 1;

/** The same for every font size of the settings: the rows have no room to grow. */
export const FILTER_FONT = { fontSize: "64px" };
export const LABEL_X = 22;
const MIDDLE = 3.5;

const COLORS: Record<DropDownState, number> = {
  [DropDownState.ON]: 0x33bbff,
  [DropDownState.OFF]: 0x272727,
  [DropDownState.EXCLUDE]: 0xff5555,
  [DropDownState.UNLOCKABLE]: 0xffff00,
  [DropDownState.ONE]: 0x33bbff,
  [DropDownState.TWO]: 0x33bbff,
};

const stateOf = (label: DropDownLabel): DropDownState => label.state ?? DropDownState.OFF;
const indentOf = ({ sprite }: DropDownLabel): number => (sprite ? sprite.displayWidth + 2 : 0);

/** One row of a drop-down. It has nothing to show until it is first drawn: most lists are never opened. */
export class DropDownOption extends Phaser.GameObjects.Container {
  readonly val: DropDownValue;
  readonly labels: DropDownLabel[];
  currentLabelIndex = 0;
  override state: DropDownState;
  dir: SortDirection = ASCENDING;
  #text?: Phaser.GameObjects.Text;
  #toggle?: Phaser.GameObjects.Image;

  constructor(val: DropDownValue, labels: DropDownLabel | DropDownLabel[] = {}) {
    super(globalScene);
    this.val = val;
    this.labels = [labels].flat();
    // The first label gives the opening state, so the array must hold at least one label.
    this.state = stateOf(this.labels[0]!);
    this.add(this.labels.flatMap(({ sprite }) => sprite?.setOrigin(0, 0.5).setPosition(LABEL_X, MIDDLE) ?? []));
  }

  /** On to the next label; with only one, on and off. */
  toggleOptionState(): DropDownState {
    // The remainder wraps the index: with three labels, index 2 goes to (2 + 1) % 3 = 0.
    if (this.labels.length > 1) {
      return this.setCurrentLabel((this.currentLabelIndex + 1) % this.labels.length);
    }
    return this.setOptionState(this.state === DropDownState.ON ? DropDownState.OFF : DropDownState.ON);
  }

  setOptionState(state: DropDownState): DropDownState {
    // A state that no label has gives index -1, which setCurrentLabel ignores. The next line sets
    // the state even so, which lets an option with a single OFF label be ON and keep its text.
    this.setCurrentLabel(this.labels.findIndex((label) => stateOf(label) === state));
    return (this.state = state);
  }

  setCurrentLabel(index: number): DropDownState {
    const label = this.labels[index];
    if (label) {
      this.currentLabelIndex = index;
      this.state = stateOf(label);
    }
    return this.state;
  }

  /** Of its widest label. */
  getWidth(): number {
    const text = this.#getText();
    // measureText uses the font its context holds at that moment, so the font of the style goes
    // there first. Labels are measured without setText, which leaves the shown text as it is.
    text.style.syncFont(text.canvas, text.context);
    const widthOf = (label: DropDownLabel): number =>
      indentOf(label) + text.context.measureText(label.text ?? "").width * text.scaleX;
    return Math.max(...this.labels.map(widthOf));
  }

  draw(type: DropDownType): void {
    const label = this.labels[this.currentLabelIndex]!;
    this.labels.forEach((other) => other.sprite?.setVisible(other === label));
    this.#getText()
      .setText(label.text ?? "")
      .setX(LABEL_X + indentOf(label));
    const isArrow = type === DropDownType.SINGLE;
    // The first draw settles which image is used; later calls only tint, flip and hide it.
    if (!this.#toggle) {
      this.#toggle = isArrow
        ? globalScene.add.image(17, MIDDLE, "cursor").setScale(0.5).setAngle(-90)
        : globalScene.add.image(14, MIDDLE, "candy").setScale(0.3).setOrigin(0, 0.5);
      this.add(this.#toggle);
    }
    // The flip applies before the rotation of -90 degrees, so a horizontal flip turns the arrow
    // upside down. An arrow is visible just on the chosen order, while a candy stays and shows its
    // state by colour.
    this.#toggle
      .setTint(COLORS[this.state])
      .setFlipX(this.dir === DESCENDING)
      .setVisible(!isArrow || this.state === DropDownState.ON);
  }

  #getText(): Phaser.GameObjects.Text {
    if (!this.#text) {
      this.#text = addTextObject(LABEL_X, MIDDLE, "", TextStyle.WINDOW, FILTER_FONT).setOrigin(0, 0.5);
      this.add(this.#text);
    }
    return this.#text;
  }
}
