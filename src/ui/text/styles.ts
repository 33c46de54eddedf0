import type Phaser from "phaser";
import { rgbHexToRgba, rgbToHsv } from "../../core/colors";
import { TextStyle } from "../../core/enums/text-style";
import { UiTheme } from "../../core/enums/ui";
import { globalScene } from "../../core/global-scene";
import { i18n } from "../../core/text/i18n";
import { wrapText } from "./wrap";

type TextOptions = Phaser.Types.GameObjects.Text.TextStyle;
type Look = [text: string, shadow: string];

interface StyleRow {
  size?: number;
  font?: string;
  /** In text pixels. */
  shadow?: [x: number, y: number];
  colors: Look;
  legacy?: Look;
  /** Follows the player's font size. */
  scales?: boolean;
}

const WHITE: Look = ["#f8f8f8", "#6b5a73"];
const INK: Look = ["#484848", "#d0d0c8"];
const AMBER: Look = ["#f8b050", "#c07800"];
const CORAL: Look = ["#f88880", "#f83018"];
const GOLD: Look = ["#e8e8a8", "#a0a060"];
const SILVER: Look = ["#f8f8f8", "#636363"];
const RED: Look = ["#e70808", "#ffbd73"];
const PINK: Look = ["#f89890", "#984038"];
const BLUE: Look = ["#40c8f8", "#006090"];
const GREEN: Look = ["#78c850", "#306850"];
const GRAY: Look = ["#a0a0a0", "#636363"];

/** What can be read on cream: the legacy theme's windows, and the other one's sheets. */
const DARK = {
  red: ["#b8453a", INK[1]],
  brown: ["#8a5c00", INK[1]],
  green: ["#2f7a1c", INK[1]],
  blue: ["#0070a8", INK[1]],
  purple: ["#7d4fc0", INK[1]],
  gray: ["#6c6c6c", INK[1]],
} satisfies Record<string, Look>;

const EVEN: [number, number] = [3, 3];
const SMALL: [number, number] = [3.5, 3.5];

const STYLES: Record<TextStyle, StyleRow> = {
  [TextStyle.MESSAGE]: { colors: WHITE },
  [TextStyle.WINDOW]: { shadow: EVEN, colors: WHITE, legacy: INK },
  [TextStyle.WINDOW_ALT]: { shadow: EVEN, colors: INK, scales: true },
  [TextStyle.BATTLE_INFO]: { size: 72, shadow: SMALL, colors: WHITE, legacy: ["#404040", "#ded6b5"] },
  [TextStyle.PARTY]: { size: 66, font: "quolith", colors: ["#f8f8f8", "#707070"] },
  [TextStyle.PARTY_RED]: { size: 66, font: "quolith", colors: PINK },
  [TextStyle.SUMMARY]: { shadow: EVEN, colors: SILVER },
  [TextStyle.SUMMARY_ALT]: { shadow: EVEN, colors: INK, legacy: SILVER },
  [TextStyle.SUMMARY_ALT_GOLD]: { shadow: EVEN, colors: DARK.brown, legacy: GOLD },
  [TextStyle.SUMMARY_ALT_PINK]: { shadow: EVEN, colors: DARK.red, legacy: PINK },
  [TextStyle.SUMMARY_ALT_BLUE]: { shadow: EVEN, colors: DARK.blue, legacy: BLUE },
  [TextStyle.SUMMARY_RED]: { shadow: EVEN, colors: RED },
  [TextStyle.SUMMARY_BLUE]: { shadow: EVEN, colors: BLUE },
  [TextStyle.SUMMARY_PINK]: { shadow: EVEN, colors: PINK },
  [TextStyle.SUMMARY_GOLD]: { shadow: EVEN, colors: GOLD },
  [TextStyle.SUMMARY_GRAY]: { shadow: EVEN, colors: GRAY },
  [TextStyle.SUMMARY_GREEN]: { shadow: EVEN, colors: GREEN },
  [TextStyle.MONEY]: { size: 72, shadow: SMALL, colors: GOLD },
  [TextStyle.MONEY_WINDOW]: { size: 72, shadow: SMALL, colors: GOLD, legacy: DARK.brown },
  [TextStyle.STATS_LABEL]: { colors: AMBER, legacy: DARK.brown },
  [TextStyle.STATS_VALUE]: { shadow: EVEN, colors: WHITE, legacy: INK },
  [TextStyle.SETTINGS_VALUE]: { colors: WHITE, legacy: INK },
  [TextStyle.SETTINGS_LABEL]: { colors: AMBER, legacy: DARK.brown },
  [TextStyle.SETTINGS_SELECTED]: { colors: CORAL, legacy: DARK.red },
  [TextStyle.SETTINGS_LOCKED]: { colors: GRAY, legacy: DARK.gray },
  [TextStyle.TOOLTIP_TITLE]: { size: 72, shadow: SMALL, colors: ["#ff8c74", "#742c22"], legacy: DARK.red },
  [TextStyle.TOOLTIP_CONTENT]: { size: 64, shadow: EVEN, colors: WHITE, legacy: INK, scales: true },
  [TextStyle.MOVE_INFO_CONTENT]: { size: 56, shadow: EVEN, colors: WHITE, legacy: INK, scales: true },
  [TextStyle.MOVE_PP_FULL]: { colors: WHITE, legacy: INK },
  [TextStyle.MOVE_PP_HALF_FULL]: { colors: ["#ccbe00", "#6e672c"], legacy: ["#7d6c00", "#ebd773"] },
  [TextStyle.MOVE_PP_NEAR_EMPTY]: { colors: ["#d64b00", "#69402a"], legacy: ["#c04400", "#f7b18b"] },
  [TextStyle.MOVE_PP_EMPTY]: { colors: ["#e13d3d", "#632929"], legacy: ["#cc2a2a", "#fca2a2"] },
  [TextStyle.SMALLER_WINDOW_ALT]: { size: 60, shadow: EVEN, colors: INK, scales: true },
  [TextStyle.BGM_BAR]: { size: 72, shadow: EVEN, colors: WHITE },
  [TextStyle.PERFECT_IV]: { colors: AMBER, legacy: DARK.brown },
  [TextStyle.ME_OPTION_DEFAULT]: { shadow: EVEN, colors: WHITE },
  [TextStyle.ME_OPTION_SPECIAL]: { shadow: EVEN, colors: GREEN, legacy: AMBER },
  [TextStyle.SHADOW_TEXT]: { colors: ["#6b5a73", "#6b5a73"], legacy: ["#d0d0c8", "#d0d0c8"] },
  [TextStyle.SUMMARY_PURPLE]: { shadow: EVEN, colors: ["#c79bff", "#6a3f9e"] },
};

/** Small, medium and large. */
const FONT_SIZE_FACTORS = [0.67, 1, 1.15];

const isJapanese = (): boolean => i18n.resolvedLanguage === "ja";

/** Japanese is drawn at five sixths of the usual scale, and wraps later to fill the same width of the screen. */
const wrap = (content: string, text: Phaser.GameObjects.Text): string =>
  wrapText(content, text, (text.style.wordWrapWidth ?? 0) * (isJapanese() ? 1.2 : 1));

/** Where Japanese lines, which stand far apart, would not fit. */
export const closeLines = (lineSpacing: number): TextOptions => (isJapanese() ? { lineSpacing } : {});

/** A shadow of nearly the letters' own colour fills the gaps of Chinese and Japanese ones, which get another. */
function getLook(style: TextStyle, uiTheme: UiTheme): Look {
  const { colors, legacy = colors } = STYLES[style];
  const look = uiTheme === UiTheme.LEGACY ? legacy : colors;
  if (![AMBER, CORAL, GOLD].includes(look) || !/^(?:ja|zh)/.test(i18n.resolvedLanguage ?? "")) {
    return look;
  }
  return [look[0], WHITE[1]];
}

export const getTextColor = (style: TextStyle, shadow = false, uiTheme = UiTheme.DEFAULT): string =>
  getLook(style, uiTheme)[shadow ? 1 : 0];

const DARK_BY_HUE: [mostDegrees: number, look: Look][] = [
  [30, DARK.red],
  [80, DARK.brown],
  [170, DARK.green],
  [240, DARK.blue],
  [320, DARK.purple],
  [360, DARK.red],
];

/**
 * The colours of a text that stands in a window. The legacy theme's are cream: what is pale elsewhere is dark there. White
 * stays, which is for dark grounds only.
 */
export function inWindow(color: string, shadow: string): Look {
  const { r, g, b } = rgbHexToRgba(color.slice(1));
  const [hue, saturation, value] = rgbToHsv(r, g, b);
  const isGray = saturation < 0.1;
  if (globalScene.uiTheme !== UiTheme.LEGACY || value < 128 || (isGray && value > 200)) {
    return [color, shadow];
  }
  return isGray ? DARK.gray : DARK_BY_HUE.find(([mostDegrees]) => hue <= mostDegrees)![1];
}

export interface TextStyleOptions {
  scale: number;
  /** What of it the player has chosen. */
  enlargement: number;
  styleOptions: TextOptions;
  shadowColor: string;
  shadowXpos: number;
  shadowYpos: number;
}

export function getTextStyleOptions(style: TextStyle, uiTheme: UiTheme, extraOptions?: TextOptions): TextStyleOptions {
  const row = STYLES[style];
  const isGermanStats =
    i18n.resolvedLanguage === "de" && (style === TextStyle.STATS_LABEL || style === TextStyle.STATS_VALUE);
  const size = isGermanStats ? 80 : (row.size ?? 96);
  let [shadowXpos, shadowYpos] = isGermanStats ? EVEN : (row.shadow ?? [4, 5]);
  const styleOptions: TextOptions = {
    fontFamily: row.font ?? "virelle",
    fontSize: `${size}px`,
    // What a line's height is measured by. The engine's own sample has a sign for which a further font would be fetched.
    testString: "|MÃqgy",
    color: getTextColor(style, false, uiTheme),
    padding: isJapanese() ? { top: 2, bottom: 4 } : { bottom: 6 },
    ...extraOptions,
    wordWrap: { callback: wrap, ...extraOptions?.wordWrap },
  };
  const factor = row.scales ? (FONT_SIZE_FACTORS[globalScene?.fontSizeScale ?? 1] ?? 1) : 1;
  // Larger letters get no wider window.
  if (styleOptions.wordWrap?.width) {
    styleOptions.wordWrap.width /= factor;
  }
  if (extraOptions?.fontSize) {
    shadowXpos *= Number.parseFloat(String(extraOptions.fontSize)) / size;
  }
  return {
    scale: (isJapanese() ? 0.1388888889 : 1 / 6) * factor,
    enlargement: factor,
    styleOptions,
    shadowColor: getTextColor(style, true, uiTheme),
    shadowXpos: shadowXpos * factor,
    shadowYpos: shadowYpos * factor,
  };
}
