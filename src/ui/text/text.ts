import type Phaser from "phaser";
import type { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { i18n } from "../../core/text/i18n";
import { RichText } from "../rich-text";
import { TextInput } from "../text-input";
import type { Area } from "../window";
import { getTextColor, getTextStyleOptions, inWindow, type TextStyleOptions } from "./styles";

type TextOptions = Phaser.Types.GameObjects.Text.TextStyle;

/** Rich texts space their lines further. */
const LINE_SPACING = { plain: 30, rich: 60 };

function dress(text: Phaser.GameObjects.Text, options: TextStyleOptions, lineSpacing: number): void {
  text.setScale(options.scale);
  text.setShadow(options.shadowXpos, options.shadowYpos, options.shadowColor);
  text.setLineSpacing(spacingOf(text, options, lineSpacing));
}

/** Japanese lines stand further apart, by a good third of the letters' size. No window is higher for larger letters. */
function spacingOf(text: Phaser.GameObjects.Text, options: TextStyleOptions, wanted: number): number {
  const { enlargement, styleOptions } = options;
  const isClose = i18n.resolvedLanguage === "ja" && wanted < 12;
  const spacing = isClose ? wanted + 0.365 * Number.parseFloat(String(styleOptions.fontSize)) : wanted;
  const { fontSize: height } = text.getTextMetrics();
  return enlargement > 1 ? (height + spacing) / enlargement - height : spacing;
}

/** By font and size. */
const measured = new Map<string, Phaser.Types.GameObjects.Text.TextMetrics>();

/** Left to itself the engine measures the font anew for every text, which is half of what making one costs. */
function withMetrics<T extends Phaser.GameObjects.Text>(style: TextOptions, create: (style: TextOptions) => T): T {
  const font = `${style.fontStyle} ${style.fontSize} ${style.fontFamily}`;
  const text = create({ metrics: measured.get(font), ...style });
  if (!measured.has(font) && document.fonts?.status !== "loading") {
    measured.set(font, text.getTextMetrics());
  }
  return text;
}

export function addTextObject(
  x: number,
  y: number,
  content: string,
  style: TextStyle,
  extraOptions?: TextOptions,
): Phaser.GameObjects.Text {
  const options = getTextStyleOptions(style, globalScene.uiTheme, extraOptions);
  // Each of the engine's setters would draw the text and upload it once more.
  const shadow = { offsetX: options.shadowXpos, offsetY: options.shadowYpos, color: options.shadowColor, fill: true };
  const text = withMetrics({ ...options.styleOptions, shadow }, (font) => globalScene.add.text(x, y, content, font));
  const spacing = extraOptions?.lineSpacing || options.scale * LINE_SPACING.plain;
  text.setScale(options.scale).lineSpacing = spacingOf(text, options, spacing);
  const { wordWrapWidth, wordWrapCallback } = text.style;
  return wordWrapWidth || wordWrapCallback || text.text.includes("\n") ? text.updateText() : text;
}

/** With `[color=…]` and `[shadow=…]` in the content. */
export function addBBCodeTextObject(
  x: number,
  y: number,
  content: string,
  style: TextStyle,
  extraOptions?: TextOptions,
): RichText {
  const options = getTextStyleOptions(style, globalScene.uiTheme, extraOptions);
  const text = withMetrics(options.styleOptions, (font) => new RichText(globalScene, x, y, content, font));
  dress(text, options, extraOptions?.lineSpacing || options.scale * LINE_SPACING.rich);
  return text;
}

export function addTextInputObject(area: Area, style: TextStyle, extraOptions?: TextOptions): TextInput {
  const { styleOptions, scale } = getTextStyleOptions(style, globalScene.uiTheme, extraOptions);
  return new TextInput(globalScene, area, styleOptions, scale);
}

/** A text is drawn anew at every change, so colours that it has already are left alone. */
export function setTextColors<T extends Phaser.GameObjects.Text>(text: T, color: string, shadow: string): T {
  if (text.style.color !== color || text.style.shadowColor !== shadow) {
    text.style.color = color;
    text.setShadowColor(shadow);
  }
  return text;
}

/** For a text in a window: in the legacy theme its pale colour gives way to a dark one. */
export function colorInWindow<T extends Phaser.GameObjects.Text>(
  text: T,
  color = String(text.style.color),
  shadow = text.style.shadowColor,
): T {
  return setTextColors(text, ...inWindow(color, shadow));
}

export function colorAs<T extends Phaser.GameObjects.Text>(text: T, style: TextStyle): T {
  const { uiTheme } = globalScene;
  return setTextColors(text, getTextColor(style, false, uiTheme), getTextColor(style, true, uiTheme));
}
