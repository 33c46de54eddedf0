import type { TextStyle } from "../enums/text-style";
import { UiTheme } from "../enums/ui";

type StyleFragment = (content: string, style: TextStyle, uiTheme: UiTheme) => string;

/** Knows no colours until the text styles bring them. */
let fragment: StyleFragment = (content) => content;

export function setStyleFragment(styled: StyleFragment): void {
  fragment = styled;
}

/** Puts a piece of rich text into a style's colours. They hold until the next fragment opens its own. */
export function styleFragment(content: string, style: TextStyle, uiTheme = UiTheme.DEFAULT): string {
  return fragment(content, style, uiTheme);
}
