import type Phaser from "phaser";
import { TextStyle } from "../core/enums/text-style";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { fixedInt } from "../core/fixed-int";
import { addTextObject } from "../ui/text/text";
import { addWindow } from "../ui/window";

/** How a purchase is asked about: a press that was meant for the list before buys nothing, nor does whoever presses on. */
export const PURCHASE = { delay: 750, isYesFinal: true };

/** Between the left edge and the answers, above a message box of two lines. */
const NOTES = { x: 1, bottom: -48, width: 266, padding: 8 };

export interface QuestionLayout {
  /** The small print, which the message box has no room for. It stands above it until the answer is given. */
  notes?: string;
  /** Answers are refused for so long. */
  delay?: number;
  /** Stands below the notes for that long. */
  waiting?: string;
  /** For a yes that ends something. */
  startsOnNo?: boolean;
  /** For a yes that pays: a finger's first tap has not given it. */
  isYesFinal?: boolean;
  /** For a no that gives something up: neither haste nor a finger's first tap has given it. */
  isNoFinal?: boolean;
}

/** Asks for yes or no in the present screen's message box, and leads back to that screen. */
export async function askYesNo(question: string, { notes, waiting, ...look }: QuestionLayout = {}): Promise<boolean> {
  const { ui } = globalScene;
  const mode = ui.getMode();
  ui.showText(question, { delay: 0 });
  const smallPrint = notes ? addNotes(notes, waiting, look.delay) : undefined;
  const isYes = await new Promise<boolean>((answer) => {
    void ui.setModeWithoutClear(UiMode.CONFIRM, { yes: () => answer(true), no: () => answer(false), ...look });
  });
  smallPrint?.destroy();
  await ui.returnTo(mode);
  ui.clearText();
  return isYes;
}

/** A message that goes by itself, and stands as long at every game speed. */
export function tell(text: string, milliseconds: number): Promise<void> {
  return new Promise((resolve) =>
    globalScene.ui.showText(text, { callback: resolve, callbackDelay: fixedInt(milliseconds) }),
  );
}

function addNotes(notes: string, waiting?: string, delay = 0): Phaser.GameObjects.Container {
  const { x, bottom, width, padding } = NOTES;
  const options = { fontSize: "72px", wordWrap: { width: (width - 2 * padding) * 6 } };
  const text = addTextObject(padding, 6, waiting ? `${notes}\n\n${waiting}` : notes, TextStyle.WINDOW, options);
  const height = Math.ceil(text.displayHeight) + 12;
  const container = globalScene.add.container(x, bottom - height, [addWindow(0, 0, width, height), text]);
  globalScene.ui.add(container);
  if (waiting) {
    const timer = globalScene.time.delayedCall(fixedInt(delay), () => text.setText(notes));
    container.once("destroy", () => timer.remove());
  }
  return container;
}
