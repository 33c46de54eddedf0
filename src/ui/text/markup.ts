import { TextStyle } from "../../core/enums/text-style";
import { UiTheme } from "../../core/enums/ui";
import { look } from "../../core/look";
import { getTextColor, inWindow } from "./styles";

const CLOSE = "[/color][/shadow]";

/** Opens a style's colours in front of the content and leaves them open. */
export function getBBCodeFrag(content: string, style: TextStyle, uiTheme = UiTheme.DEFAULT): string {
  const color = getTextColor(style, false, uiTheme);
  return `[color=${color}][shadow=${getTextColor(style, true, uiTheme)}]${content}`;
}

/** Rich text in one style in which `@[STYLE]{text}` picks another. */
export function getTextWithColors(content: string, style: TextStyle, uiTheme: UiTheme): string {
  const open = getBBCodeFrag("", style, uiTheme);
  return `${open}${content}${CLOSE}`
    .replaceAll("@[MONEY]", "@[MONEY_WINDOW]")
    .replace(/@\[(\w+)\]\{([^}]*)\}/g, (whole, name: keyof typeof TextStyle, text: string) =>
      name in TextStyle ? `${CLOSE}${getBBCodeFrag(text, TextStyle[name], uiTheme)}${CLOSE}${open}` : whole,
    )
    .replaceAll(`${open}${CLOSE}`, "");
}

/** The same rich text for a window: in the legacy theme its pale colours give way to dark ones. */
export function markupInWindow(content: string): string {
  return content.replace(/\[color=([^\]]+)\]\[shadow=([^\]]+)\]/g, (_, ...colors: [string, string]) => {
    const [color, shadow] = inWindow(...colors);
    return `[color=${color}][shadow=${shadow}]`;
  });
}

/** The same content for a plain text, which has one colour only. */
export function withoutColors(content: string): string {
  return content.replace(/@\[\w+\]\{([^}]*)\}/g, "$1");
}

/** For names and other texts from outside, which must not be read as tags. */
export function escapeRichText(text: string): string {
  return text.replaceAll("[", "［").replaceAll("]", "］");
}

look.getBBCodeFrag = getBBCodeFrag;
