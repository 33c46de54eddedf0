import type { TextStyle } from "../../core/enums/text-style";

/** One row of a list. */
export interface OptionSelectItem {
  label: string;
  /** True takes the choice, false refuses it. */
  handler: () => boolean;
  onHover?: () => void;
  style?: TextStyle;
  /** Nothing leads back from it. A finger's first tap only marks it, as the next row lies three millimetres away. */
  isFinal?: boolean;
  /** The list stays open after the choice. */
  keepOpen?: boolean;
  /** The handler plays its own sound. */
  overrideSound?: boolean;
  /** A heading: shown, but never chosen. */
  skip?: boolean;
  /** A frame of the atlas "items", drawn before the label. */
  item?: string;
  /** Tints of a candy and of its wrapper, as six hexadecimal digits. */
  itemArgs?: [candy: string, overlay: string];
}

export interface OptionSelectConfig {
  options: OptionSelectItem[];
  /** Rows of the window; a longer list scrolls. */
  maxOptions?: number;
  /** Presses are refused for so long, in milliseconds. */
  delay?: number;
  /** Only for lists that don't scroll. */
  noCancel?: boolean;
  /** Rows can be tapped and clicked, unless this is false. */
  touchRows?: boolean;
  /** To the left. */
  xOffset?: number;
  yOffset?: number;
  startCursor?: number;
  supportHover?: boolean;
}

/** A row that takes every choice and leaves it to `act` whether the list closes. */
export function actionRow(label: string, act: () => unknown): OptionSelectItem {
  return {
    label,
    keepOpen: true,
    handler: () => {
      act();
      return true;
    },
  };
}
