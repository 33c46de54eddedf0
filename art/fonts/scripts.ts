import { rareLetterFiles } from "../../src/core/text/rare-letters";
import type { Face, Glyph } from "./glyphs";
import { type Letters, tablesOf } from "./truetype";
import { VIRELLE } from "./virelle";
import { WideLetters } from "./wide";
import { toWoff2 } from "./woff";

/** A file for one script. `dots` is how many dots fit the letter size: the fewer, the larger the letters. */
interface Script {
  readonly family: string;
  readonly dots: number;
  readonly codes: () => Iterable<number>;
  /** Signs drawn by us, in dots this many times larger. */
  readonly signs?: { readonly from: Face; readonly text: string; readonly scale: number };
}

/**
 * The page shows each file at a share of the text's size (its size adjustment), so the dots are measured such that a
 * text of 96 pixels has letters of 16 dots, each 4 pixels wide.
 */
const NAMED = {
  CritterPT_Wansung: {
    family: "Vantrel Korean",
    dots: 24,
    codes: () => [...range(0x3000, 0x303f), ...range(0x3131, 0x318e), ...lettersOf("ko")],
    signs: { from: VIRELLE, text: "♪★♥♣", scale: 1.5 },
  },
  "unifont-15.1.05.subset": {
    family: "Vantrel Chinese",
    dots: 16.8,
    codes: () => [...COMMON, ...lettersOf("zh-CN")],
  },
  "unifont-15.1.05.traditional": {
    family: "Vantrel Chinese",
    dots: 16.8,
    codes: () => [...COMMON, ...lettersOf("zh-TW")],
  },
  "Galmuri11.subset": {
    family: "Vantrel Japanese",
    dots: 15.84,
    codes: japanese,
  },
  "Galmuri9.subset": {
    family: "Vantrel Japanese Small",
    dots: 16.5,
    codes: japanese,
  },
} satisfies Readonly<Record<string, Script>>;
export type ScriptName = keyof typeof NAMED;

export const SCRIPTS: Readonly<Record<string, Script>> = {
  ...NAMED,
  ...Object.fromEntries(
    [...rareLetterFiles].map(([name, [first, last]]) => [
      name,
      { family: "Vantrel Rare", dots: 16.8, codes: () => range(first, last) },
    ]),
  ),
};

function* range(from: number, to: number): Iterable<number> {
  for (let code = from; code <= to; code++) {
    yield code;
  }
}

const COMMON = [...range(0x3000, 0x303f), ...range(0x3200, 0x33ff), ...range(0xfe30, 0xfe4f), ...range(0xff00, 0xffef)];

function japanese(): number[] {
  return [...COMMON, ...range(0x3040, 0x30ff), ...lettersOf("ja")];
}

const texts = import.meta.glob("../../locales/{ja,ko,zh-CN,zh-TW}/**/*.json", { eager: true, import: "default" });

/** Every start in the language waits for these. Any other letter comes with its file of rare ones. */
function lettersOf(language: string): number[] {
  const own = Object.entries(texts).filter(([path]) => path.startsWith(`../../locales/${language}/`));
  const letters = new Set(JSON.stringify(own).match(/[\u4e00-\u9fff\uac00-\ud7a3]/g));
  return Array.from(letters, (letter) => letter.charCodeAt(0)).toSorted((a, b) => a - b);
}

export function scriptFile(name: string): Buffer | undefined {
  const script = SCRIPTS[name];
  if (!script) {
    return undefined;
  }
  const source = new WideLetters();
  const dot = [20, 40, 100].find((size) => Number.isInteger(size * script.dots))!;
  const glyphs = new Map<number, { glyph: Glyph; dot: number }>();
  for (const code of script.codes()) {
    const glyph = source.glyph(code);
    // Marks that stand on another letter have no width of their own.
    if (glyph?.advance) {
      glyphs.set(code, { glyph, dot });
    }
  }
  for (const sign of script.signs?.text ?? "") {
    glyphs.set(sign.codePointAt(0)!, { glyph: script.signs!.from.glyphs.get(sign)!, dot: dot * script.signs!.scale });
  }
  const letters: Letters = {
    family: script.family,
    notice: source.text(0)!,
    licence:
      "Changed from its source. This file is licensed under the SIL Open Font License, Version 1.1: OFL.txt beside it.",
    unitsPerEm: dot * script.dots,
    ascent: dot * WideLetters.TOP,
    descent: dot * 2,
    capHeight: dot * 10,
    xHeight: dot * 8,
    weight: 0.25,
    glyphs,
  };
  // The best packing takes ten times as long, and few players ever fetch the rare letters.
  return toWoff2(tablesOf(letters), rareLetterFiles.has(name) ? 9 : 11);
}

/** The licence of the files cut from another's letters, with its holders' names. */
export function licence(): string {
  const source = new WideLetters();
  return `${source.text(0)}\n\n${source.text(13)}\n`;
}
