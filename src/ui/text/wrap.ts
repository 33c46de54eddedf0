import type Phaser from "phaser";

/** Chinese and Japanese put no spaces between words. */
const WIDE = String.raw`\u2e80-\u30ff\u3200-\u9fff\uf900-\ufaff\ufe30-\ufe4f\uff00-\uffef`;
const OPENING = "（「『【《〈“‘";
const CLOSING = "，。、！？：；）」』】》〉”’…～ー,.!?:;)%ぁぃぅぇぉっゃゅょァィゥェォッャュョ々";
/** Where a line ends best: at a pause, or else, in Japanese, where kana give way to the next word's script. */
const GOOD_ENDS = [/[，。、！？；」』”…]\|/, /[ぁ-ん]\|[「『（一-龯ァ-ヶ]/];

const HAS_WIDE = new RegExp(`[${WIDE}]`);

/** What stays together: a wide letter or a word, with the signs that may not end or begin a line. */
const PIECE = new RegExp(`[${OPENING}]*(?:[${WIDE}]|[^${WIDE}${OPENING} ]+)[${CLOSING}]* *|.`, "gu");

/** Breaks a text at that width. Any language may hold wide letters, if only in a name. */
export function wrapText(content: string, text: Phaser.GameObjects.Text, width: number): string {
  if (!width) {
    return content;
  }
  const { context } = text;
  const fits: Fits = (line) => context.measureText(line).width <= width;
  if (HAS_WIDE.test(content)) {
    return breakLines(content, fits).join("\n");
  }
  if (text.style.wordWrapUseAdvanced) {
    return text.advancedWordWrap(content, context, width);
  }
  // The engine measures every word. A message comes letter by letter, and its lines were broken before.
  return content.split("\n").every(fits) ? content : text.basicWordWrap(content, context, width);
}

type Fits = (line: string) => boolean;

export function breakLines(content: string, fits: Fits): string[] {
  return content.split("\n").flatMap((paragraph) => {
    let pieces: string[] = fits(paragraph) ? [paragraph] : paragraph.match(PIECE)!;
    const lines: string[] = [];
    for (let left = countLines(pieces, fits); left > 1; left--) {
      const end = findEnd(pieces, fits, left);
      lines.push(pieces.slice(0, end).join("").trimEnd());
      pieces = pieces.slice(end);
    }
    return [...lines, pieces.join("")];
  });
}

/** Of the first line. It ends early, though not before its middle, if that costs no further line. */
function findEnd(pieces: string[], fits: Fits, lines: number): number {
  const full = fillLine(pieces, fits);
  for (const isGood of GOOD_ENDS) {
    for (let end = full; end > full / 2; end--) {
      const isBetween = isGood.test(`${pieces[end - 1]!.trimEnd()}|${pieces[end]!}`);
      if (isBetween && countLines(pieces.slice(end), fits) < lines) {
        return end;
      }
    }
  }
  return full;
}

function countLines(pieces: string[], fits: Fits): number {
  let lines = 0;
  for (let from = 0; from < pieces.length; lines++) {
    from += fillLine(pieces.slice(from), fits);
  }
  return lines;
}

/** How many pieces the first line has room for. */
function fillLine(pieces: string[], fits: Fits): number {
  let line = pieces[0]!;
  let end = 1;
  while (end < pieces.length && fits((line + pieces[end]!).trimEnd())) {
    line += pieces[end++]!;
  }
  return end;
}
