import Phaser from "phaser";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { getTextColor } from "../text/styles";

export const ROW_HEIGHT = 16;
export const FIRST_ROW_Y = 28;

const LABEL_X = 8;
/** Where the last option ends, from the label's left edge. */
const ROOM = 297;
const SHARED_COLUMN = 140;
const NARROWEST_GAP = 5;

export function recolor(text: Phaser.GameObjects.Text, style: TextStyle): void {
  text.setColor(getTextColor(style, false, globalScene.uiTheme));
  text.setShadowColor(getTextColor(style, true, globalScene.uiTheme));
}

type Part = Phaser.GameObjects.Text | Phaser.GameObjects.Image;

interface RowPlan {
  key: string;
  /** The number of options. */
  length: number;
  chosen: number;
  /** Of the options that are not in force; none where the options are no choice. */
  idleStyle?: TextStyle;
  /** The label, and after it the options. */
  create: () => Part[];
}

/** A line of the settings: its name, and the options spread over the rest of the width. Drawn when it first shows. */
export class SettingRow {
  readonly key: string;
  readonly length: number;
  /** The option in force. */
  chosen: number;
  readonly #plan: RowPlan;
  readonly #place: number;
  readonly #list: Phaser.GameObjects.Container;
  #parts: Part[] = [];

  constructor(list: Phaser.GameObjects.Container, place: number, plan: RowPlan) {
    this.#list = list;
    this.#place = place;
    this.#plan = plan;
    this.key = plan.key;
    this.length = plan.length;
    this.chosen = plan.chosen;
  }

  /** What stands for the option, once the row has been shown. */
  getOption(option: number): Part | undefined {
    return this.#parts[option + 1];
  }

  /** The option nearest to a place of the row; none over its name. */
  getOptionAt(x: number): number | undefined {
    const [, ...options] = this.#parts;
    const distances = options.map((part) => Math.max(part.x - x, x - part.x - part.displayWidth));
    return x < options[0]!.x - 6 ? undefined : distances.indexOf(Math.min(...distances));
  }

  choose(option: number): void {
    this.#color(this.chosen, this.#plan.idleStyle);
    this.chosen = option;
    this.#color(option, TextStyle.SETTINGS_SELECTED);
  }

  #color(option: number, style: TextStyle | undefined): void {
    const text = this.getOption(option);
    if (this.#plan.idleStyle !== undefined && text instanceof Phaser.GameObjects.Text) {
      recolor(text, style!);
    }
  }

  setVisible(isVisible: boolean): void {
    if (isVisible && !this.#parts.length) {
      this.#draw();
    }
    this.#parts.forEach((part) => part.setVisible(isVisible));
  }

  #draw(): void {
    const parts = this.#plan.create();
    const [label, ...options] = parts;
    const y = FIRST_ROW_Y + ROW_HEIGHT * this.#place;
    const gaps = Math.max(options.length - 1, 1);
    const room = ROOM - gaps * NARROWEST_GAP;
    const nameEnd = Math.ceil(label!.displayWidth) + 8;
    const wanted = options.reduce((sum, { displayWidth }) => sum + displayWidth, 0);
    const total = Math.min(wanted, room - nameEnd);
    options.forEach((option) => (option.scaleX *= total / wanted));
    // Rows begin their options below each other, unless a long name or many options forbid it.
    const column = Math.max(Math.min(SHARED_COLUMN, room - total), nameEnd);
    const gap = (ROOM - column - total) / gaps;
    label!.setPosition(LABEL_X, y);
    let x = LABEL_X + column;
    for (const option of options) {
      option.setPosition(Math.round(x), y);
      x += option.displayWidth + gap;
    }
    this.#parts = parts;
    this.#list.add(parts);
    this.choose(this.chosen);
  }
}
