import { beforeTimeout } from "../platform/timeout";
import { withHash } from "./file-hashes";
import { rareLetterFiles } from "./rare-letters";

/** The game's own letters. They come first; the faces below fill in what they lack. */
const latin = { virelle: "critter-virelle-pro.ttf", quolith: "quolith.ttf" };

/** For the letters of a whole script on a slow line. They may still come. */
const LONGEST_WAIT_MS = 15_000;

const fontAddress = (file: string): string => `url(${withHash(`fonts/${file}`)})`;

let loading: Promise<unknown> | undefined;

/** Starts to load both fonts when it is first called. A missing one leaves the browser's own letters. */
export function pageFonts(): Promise<unknown> {
  if (loading) {
    return loading;
  }
  // Of the faces that have a letter, the one added last shows it.
  offerRareLetters();
  const faces = Object.entries(latin).map(([family, file]) => {
    const face = new FontFace(family, fontAddress(file));
    document.fonts.add(face);
    return face.load();
  });
  loading = beforeTimeout(Promise.allSettled(faces), LONGEST_WAIT_MS);
  return loading;
}

/**
 * At these shares of their usual sizes, each dot of a Chinese letter is four pixels wide. The second face stands where room
 * is short: there wide letters are five sixths as large, as all Japanese is, or they would overrun their lines.
 */
const wideSizes = { virelle: "70%", quolith: "84.85%" };
const koreanInSmallFace = "121.21%";

function offerRareLetters(): void {
  for (const [name, [first, last]] of rareLetterFiles) {
    const unicodeRange = `U+${first.toString(16)}-${last.toString(16)}`;
    for (const [family, sizeAdjust] of Object.entries(wideSizes)) {
      const face = Object.assign(new FontFace(family, fontAddress(`${name}.woff2`), { unicodeRange }), { sizeAdjust });
      offer(face, WIDE_LETTER.test(String.fromCodePoint(first)));
    }
  }
}

/** Chinese, Japanese and Korean. */
export const WIDE_LETTER = /[\u2e80-\ud7ff\uf900-\uffef]/;

/**
 * The browser fetches a face as soon as a text is measured, and hidden texts of other modes hold Chinese in every language.
 * So the large faces wait until one of their letters is really shown.
 */
let heldBack: FontFace[] | undefined = [];

function offer(face: FontFace, isWide: boolean): void {
  if (isWide && heldBack) {
    heldBack.push(face);
  } else {
    document.fonts.add(face);
  }
}

export function offerWideLetters(): void {
  heldBack?.forEach((face) => document.fonts.add(face));
  heldBack = undefined;
}

export const lacksWideLetters = (text: string): boolean => !!heldBack && WIDE_LETTER.test(text);

const fullwidth = "U+FF00-FFEF";
const hangul = "U+1100-11FF,U+3130-318F,U+A960-A97F,U+AC00-D7AF,U+D7B0-D7FF";
const kana = "U+3040-30FF";
const CJKCommon = "U+2E80-2EFF,U+3000-303F,U+31C0-31EF,U+3200-32FF,U+3400-4DBF,U+F900-FAFF,U+FE30-FE4F";
const CJKIdeograph = "U+4E00-9FFF";
const specialCharacters = "U+266A,U+2605,U+2665,U+2663";

const korean = [CJKCommon, hangul].join();
const chinese = [CJKCommon, fullwidth, CJKIdeograph].join();
const japanese = [CJKCommon, fullwidth, kana, CJKIdeograph].join();

interface FontSource {
  family: "virelle" | "quolith";
  file: string;
  unicodeRange: string;
  sizeAdjust?: string;
  /** Beginnings of language codes; without them every language needs the face. */
  languages?: string[];
}

const pixelHangul = "CritterPT_Wansung.woff2";
const unifont = "unifont-15.1.05.subset.woff2";
const traditional = "unifont-15.1.05.traditional.woff2";
const othersWithChinese = ["en", "es", "fr", "it", "de", "zh-CN", "pt", "ko", "ca"];

/** What the page's own two font files lack: this game's texts hold Chinese in every language. */
const languageFontFaces: FontSource[] = [
  { family: "virelle", file: pixelHangul, unicodeRange: specialCharacters },
  { family: "quolith", file: pixelHangul, unicodeRange: specialCharacters, sizeAdjust: "133%" },
  { family: "virelle", file: pixelHangul, unicodeRange: korean },
  { family: "quolith", file: pixelHangul, unicodeRange: korean, sizeAdjust: koreanInSmallFace },
  {
    family: "virelle",
    file: unifont,
    unicodeRange: chinese,
    sizeAdjust: wideSizes.virelle,
    languages: othersWithChinese,
  },
  {
    family: "quolith",
    file: unifont,
    unicodeRange: chinese,
    sizeAdjust: wideSizes.quolith,
    languages: othersWithChinese,
  },
  { family: "virelle", file: traditional, unicodeRange: chinese, sizeAdjust: wideSizes.virelle, languages: ["zh-TW"] },
  { family: "quolith", file: traditional, unicodeRange: chinese, sizeAdjust: wideSizes.quolith, languages: ["zh-TW"] },
  { family: "virelle", file: "Galmuri11.subset.woff2", unicodeRange: japanese, sizeAdjust: "66%", languages: ["ja"] },
  { family: "quolith", file: "Galmuri9.subset.woff2", unicodeRange: japanese, languages: ["ja"] },
];

/** Languages that are written in these faces. */
const WIDE_LANGUAGES = /^(zh|ja|ko)/;

/**
 * Loads the faces that a language needs. One that fails is left out, and its characters look plain. For a language in Latin
 * letters they are only offered: the browser fetches one when a text shows a letter of it.
 */
export async function initFonts(language = ""): Promise<void> {
  const sources = languageFontFaces.filter(
    ({ languages }) => !languages || languages.some((code) => language.startsWith(code)),
  );
  const faces = sources.map(({ family, file, unicodeRange, sizeAdjust }) => {
    const face = new FontFace(family, fontAddress(file), { unicodeRange });
    return sizeAdjust ? Object.assign(face, { sizeAdjust }) : face;
  });
  if (!WIDE_LANGUAGES.test(language)) {
    faces.forEach((face, i) => offer(face, sources[i].unicodeRange !== specialCharacters));
    return;
  }
  const loads = faces.map((face) => face.load().catch((error: unknown) => console.error(error)));
  await beforeTimeout(Promise.all(loads), LONGEST_WAIT_MS);
  // Not sooner: a text that is measured meanwhile would fetch rare files for its common letters.
  offerWideLetters();
  // One that has failed leaves its letters to the others; one that comes late has them drawn again.
  faces.forEach((face) => document.fonts.add(face));
}
