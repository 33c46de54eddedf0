import type Phaser from "phaser";
import type { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { getTextColor } from "../text/styles";

export const ROW_HEIGHT = 16;

const LABEL_X = 8;
const FIRST_Y = 28;
/** Where the last option ends, from the label's left edge. */
const ROOM = 297;

export function recolor(text: Phaser.GameObjects.Text, style: TextStyle): void {
  text.setColor(getTextColor(style, false, globalScene.uiTheme));
  text.setShadowColor(getTextColor(style, true, globalScene.uiTheme));
}

type Option = Phaser.GameObjects.Text | Phaser.GameObjects.Sprite;

/** A line of the settings: its name, and the options spread over the rest of the width. */
export class SettingRow {
  readonly key: string;
  readonly label: Phaser.GameObjects.Text;
  readonly options: Option[];
  /** The option in force. */
  chosen = 0;

  constructor(place: number, key: string, label: Phaser.GameObjects.Text, options: Option[], narrowestLabel: number) {
    this.key = key;
    this.label = label;
    this.options = options;
    const y = FIRST_Y + ROW_HEIGHT * place;
    label.setPosition(LABEL_X, y);
    const column = Math.max(narrowestLabel, label.displayWidth + 8);
    const widths = options.map(({ displayWidth }) => displayWidth);
    const free = ROOM - column - widths.reduce((sum, width) => sum + width, 0);
    const gap = Math.floor(free / Math.max(options.length - 1, 1));
    let x = LABEL_X + column;
    options.forEach((option, i) => {
      option.setPosition(x, y);
      x += widths[i]! + gap;
    });
  }

  get objects(): Option[] {
    return [this.label, ...this.options];
  }

  setVisible(isVisible: boolean): void {
    this.objects.forEach((object) => object.setVisible(isVisible));
  }
}
