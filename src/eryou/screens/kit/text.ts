import type Phaser from "phaser";
import { RevelationRarity } from "../../../core/enums/eryou";
import { TextStyle } from "../../../core/enums/text-style";
import { addTextObject, colorInWindow } from "../../../ui/text/text";

type Text = Phaser.GameObjects.Text;
type TextOptions = Phaser.Types.GameObjects.Text.TextStyle;

/** In pixels of the canvas: `body` is 9 units of the layout high. */
export const EryouTextSize = { title: 66, row: 60, body: 54, small: 48, tiny: 42 } as const;

export const PIXELS_PER_UNIT = 6;

/** Between the parts of a line. */
export const WIDE_GAP = "\u3000";

const BASE_SCALE = "eryouBaseScale";

export function eryouText(
  x: number,
  y: number,
  text = "",
  {
    style = TextStyle.WINDOW,
    size = EryouTextSize.body,
    ...options
  }: TextOptions & { style?: TextStyle; size?: number } = {},
): Text {
  return colorInWindow(addTextObject(x, y, text, style, { fontSize: `${size}px`, ...options }).setOrigin(0));
}

/** The options of a text that breaks into lines of that many units. */
export const wrappedAt = (width: number, maxLines = 0): TextOptions => ({
  wordWrap: { width: width * PIXELS_PER_UNIT, useAdvancedWrap: true },
  maxLines,
});

/** Writes the text. One that is too wide shrinks, and if that is not enough, loses its end. A width of 0 is no limit. */
export function fitText<T extends Text>(object: T, text: string, maxWidth: number, smallest = 0.78): T {
  const base: number = object.getData(BASE_SCALE) ?? object.scaleX;
  object.setData(BASE_SCALE, base).setScale(base).setText(text);
  if (maxWidth <= 0 || object.displayWidth <= maxWidth) {
    return object;
  }
  const needed = maxWidth / object.displayWidth;
  object.setScale(base * Math.max(smallest, needed));
  object.style.syncFont(object.canvas, object.context);
  const letters = [...text];
  const cut = (): string => `${letters.join("")}…`;
  while (needed < smallest && letters.length > 1 && object.displayWidth > maxWidth) {
    // Measuring costs a fraction of writing.
    do {
      letters.pop();
    } while (letters.length > 1 && object.context.measureText(cut()).width * object.scaleX > maxWidth);
    object.setText(cut());
  }
  return object;
}

const { SUMMARY_GOLD, SUMMARY_GRAY, SUMMARY_BLUE, SUMMARY_PURPLE } = TextStyle;

/** For what the player can do now, or has in use. */
export const goldIf = (condition: boolean, otherwise = TextStyle.WINDOW): TextStyle =>
  condition ? SUMMARY_GOLD : otherwise;

const RARITY_STYLES: Partial<Record<RevelationRarity, TextStyle>> = {
  [RevelationRarity.BLUE]: SUMMARY_BLUE,
  [RevelationRarity.PURPLE]: SUMMARY_PURPLE,
  [RevelationRarity.GOLD]: SUMMARY_GOLD,
};

export const revelationRarityStyle = (rarity: RevelationRarity): TextStyle => RARITY_STYLES[rarity] ?? SUMMARY_GRAY;
