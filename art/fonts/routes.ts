import type { Route } from "../assets";
import type { Face } from "./glyphs";
import { QUOLITH } from "./quolith";
import { licence, scriptFile, SCRIPTS } from "./scripts";
import { tablesOf, toTrueType } from "./truetype";
import { VIRELLE } from "./virelle";

const OWN: Readonly<Record<string, Face>> = { "critter-virelle-pro": VIRELLE, quolith: QUOLITH };

export const routes: readonly Route[] = [
  [/^fonts\/([\w-]+)\.ttf$/, (name) => (OWN[name!] ? toTrueType(tablesOf(lettersOf(OWN[name!]!))) : undefined)],
  [/^fonts\/([\w.-]+)\.woff2$/, (name) => scriptFile(name!)],
  [/^fonts\/OFL\.txt$/, licence],
];

export function paths(): string[] {
  return [
    ...Object.keys(OWN).map((name) => `fonts/${name}.ttf`),
    ...Object.keys(SCRIPTS).map((name) => `fonts/${name}.woff2`),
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
