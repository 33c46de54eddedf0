import type Phaser from "phaser";

/** Chinese and Japanese put no spaces between words. */
const WIDE = String.raw`\u2e80-\u30ff\u3200-\u9fff\uf900-\ufaff\ufe30-\ufe4f\uff00-\uffef`;
const OPENING = "（「『【《〈“‘";
const CLOSING = "，。、！？：；）」』】》〉”’…～ー,.!?:;)%";

const HAS_WIDE = new RegExp(`[${WIDE}]`);

/** What stays together: a wide letter or a word, with the signs that may not end or begin a line. */
const PIECE = new RegExp(`[${OPENING}]*(?:[${WIDE}]|[^${WIDE}${OPENING} ]+|$)[${CLOSING}]* *|.`, "gu");

/** Breaks a text at its wrap width. Any language may hold wide letters, if only in a name. */
export function wrapText(content: string, text: Phaser.GameObjects.Text): string {
  const { wordWrapWidth: width, wordWrapUseAdvanced } = text.style;
  if (!width) {
    return content;
  }
  if (!HAS_WIDE.test(content)) {
    return text[wordWrapUseAdvanced ? "advancedWordWrap" : "basicWordWrap"](content, text.context, width);
  }
  return breakLines(content, (line) => text.context.measureText(line).width <= width).join("\n");
}

export function breakLines(content: string, fits: (line: string) => boolean): string[] {
  return content.split("\n").flatMap((paragraph) => {
    const lines: string[] = [];
    let line = "";
    for (const piece of fits(paragraph) ? [paragraph] : paragraph.match(PIECE)!) {
      if (line && !fits((line + piece).trimEnd())) {
        lines.push(line.trimEnd());
        line = "";
      }
      line += piece;
    }
    return [...lines, line];
  });
}
