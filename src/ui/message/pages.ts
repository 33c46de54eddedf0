import type Phaser from "phaser";
import type { MessageCode } from "./codes";

/** As much of a message as its box holds at once. */
export interface MessagePage {
  text: string;
  codes: MessageCode[];
}

/**
 * Breaks the lines of a message beforehand, so that no word jumps down while it is being written. What the box has no
 * room for goes on further pages.
 */
export function layOutPages(box: Phaser.GameObjects.Text, text: string, codes: MessageCode[]): MessagePage[] {
  const linesPerPage = box.style.maxLines || Infinity;
  const pages: MessagePage[] = [];
  let from = 0;
  let placed = 0;
  box.getWrappedText(text).forEach((line, i) => {
    const to = endOfLine(text, from, line);
    const isFirst = i % linesPerPage === 0;
    // A line break at the very end opens no page.
    if (isFirst && i > 0 && !text.slice(from).trim()) {
      return;
    }
    if (isFirst) {
      pages.push({ text: "", codes: [] });
    } else {
      pages.at(-1)!.text += "\n";
    }
    const page = pages.at(-1)!;
    const next = to + /^ *\n?/.exec(text.slice(to))![0].length;
    for (; placed < codes.length && (codes[placed]!.at < next || next === text.length); placed++) {
      const code = codes[placed]!;
      page.codes.push({ ...code, at: page.text.length + Math.min(code.at, to) - from });
    }
    page.text += text.slice(from, to);
    from = next;
  });
  return pages;
}

/** Wrapping drops and adds only white space: the other letters tell where a line ends in the whole text. */
function endOfLine(text: string, from: number, line: string): number {
  let to = from;
  for (let letters = line.replace(/\s/g, "").length; letters > 0; to++) {
    letters -= /\s/.test(text[to]!) ? 0 : 1;
  }
  return to;
}
