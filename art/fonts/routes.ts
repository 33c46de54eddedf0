import { rareLetterFiles } from "../../src/core/text/rare-letters";
import type { Route } from "../assets";
import type { Face } from "./glyphs";
import { QUOLITH } from "./quolith";
import type * as scripts from "./scripts";
import { tablesOf, toTrueType } from "./truetype";
import { VIRELLE } from "./virelle";

const OWN: Readonly<Record<string, Face>> = { "critter-virelle-pro": VIRELLE, quolith: QUOLITH };

/** Cut from another's letters, to fit the texts. */
const SCRIPTS: readonly scripts.ScriptName[] = [
  "CritterPT_Wansung",
  "unifont-15.1.05.subset",
  "unifont-15.1.05.traditional",
  "Galmuri11.subset",
  "Galmuri9.subset",
];

/** Only when one is drawn: they read every text of their languages. */
const loadScripts = (): Promise<typeof scripts> => import("./scripts");

export const routes: readonly Route[] = [
  [/^fonts\/([\w-]+)\.ttf$/, (name) => (OWN[name!] ? toTrueType(tablesOf(lettersOf(OWN[name!]!))) : undefined)],
  [/^fonts\/([\w.-]+)\.woff2$/, async (name) => (await loadScripts()).scriptFile(name!)],
  [/^fonts\/OFL\.txt$/, async () => (await loadScripts()).licence()],
];

export function paths(): string[] {
  return [
    ...Object.keys(OWN).map((name) => `fonts/${name}.ttf`),
    ...[...SCRIPTS, ...rareLetterFiles.keys()].map((name) => `fonts/${name}.woff2`),
    "fonts/OFL.txt",
  ];
}

function lettersOf(face: Face) {
  const dot = 64;
  return {
    family: face.name,
    notice: "Drawn for Vantrel",
    licence: "Part of Vantrel",
    unitsPerEm: face.em * dot,
    ascent: face.ascent * dot,
    descent: face.descent * dot,
    capHeight: face.capHeight * dot,
    xHeight: face.xHeight * dot,
    glyphs: new Map([...face.glyphs].map(([letter, glyph]) => [letter.codePointAt(0)!, { glyph, dot }])),
  };
}
