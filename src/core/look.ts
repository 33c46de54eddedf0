import type { TextStyle } from "./enums/text-style";
import type { UiTheme } from "./enums/ui";
import { globalScene } from "./global-scene";

/**
 * What this layer needs of the interface's look. The modules of text styles and of windows put their own functions here
 * when they load; before, everything is plain.
 */
export const look = {
  /** Puts rich text into a style's colours, which hold until the next piece opens its own. */
  getBBCodeFrag: (content: string, _style: TextStyle, _uiTheme?: UiTheme): string => content,

  /** Changes the frames of all windows. */
  updateWindowType: (type: number): void => {
    globalScene.windowType = type;
  },
};
