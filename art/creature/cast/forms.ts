import { describe } from "../design";
import type { Species } from "../species";

/** Forms that look different in a way of their own: species and form key, then the words that change. */
const FORMS = `
7-mojing           | glasses~dark eyes:calm hues:denim+white+coal+amber
`;

/** What a form of a kind adds when it has no words of its own. */
const KINDS: readonly (readonly [RegExp, readonly string[]])[] = [
  [
    /^mega/,
    [
      "spike@shoulders*1.2 spike@back*1.1",
      "satellites blade@shoulders",
      "horns:swept spike@neck mane",
      "crystal@shoulders*1.2 gem@brow",
      "bladewings*0.8",
      "firemane glow:gold",
      "spikes@back*1.2 horns:crescent",
    ],
  ],
  [/^colossize|^aeonize/, ["fog*1.25 cloud@around*1.3 girth:1.12", "fog*1.25 star@around*1.1 girth:1.12"]],
];

/** The pigment and the sign of a type, for forms that are named after one. */
const TYPES: Readonly<Record<string, string>> = {
  normal: "ivory",
  fighting: "brick bandana",
  flying: "sky feather@back",
  poison: "orchid bubble@around",
  ground: "tan rock@back",
  rock: "stone rock@shoulders",
  bug: "lime feeler@crown",
  ghost: "violet wisps glow:violet",
  steel: "steel screw@shoulders",
  fire: "scarlet backflames glow:fire",
  water: "azure drop@around",
  grass: "leaf leaves@crown",
  electric: "lemon spark@shoulders glow:gold",
  psychic: "pink gem@brow satellites",
  ice: "ice crystal@back",
  dragon: "indigo spike@back horns:swept",
  dark: "coal moon@above",
  fairy: "blush flower@crown",
};

const words = new Map(
  FORMS.split("\n")
    .filter((row) => row.trim())
    .map((row) => row.split("|").map((cell) => cell.trim()) as [string, string]),
);

/** The form keys of a species, the plain one left out. */
export const formsOf = (id: number): readonly string[] =>
  [...words.keys()].filter((key) => key.startsWith(`${id}-`)).map((key) => key.slice(key.indexOf("-") + 1));

/** The species in one of its forms; an empty key is the plain one. */
export function withForm(sp: Species, form: string, female = false): Species {
  const own = dressed(sp, form);
  return female ? { ...own, design: describe("eyes:lashes headSize:1.04", own.design) } : own;
}

function dressed(sp: Species, form: string): Species {
  if (!form) {
    return sp;
  }
  const own = words.get(`${sp.id}-${form}`);
  if (own !== undefined) {
    return { ...sp, form, design: describe(own, sp.design) };
  }
  const type = TYPES[form];
  const [body, pale, accent, trim, ...eyes] = sp.design.hues;
  if (type) {
    const [hue, ...signs] = type.split(" ");
    return { ...sp, form, design: describe(signs.join(" "), { ...sp.design, hues: [body, pale, hue, trim, ...eyes] }) };
  }
  const kind = KINDS.find(([pattern]) => pattern.test(form));
  const grown = kind ? { ...sp, size: 3, youth: 0 } : sp;
  const signs = kind ? kind[1][(sp.id * 7 + form.length) % kind[1].length] : "";
  // Another form shows its second accent first.
  return { ...grown, form, design: describe(signs, { ...sp.design, hues: [body, pale, trim, accent, ...eyes] }) };
}
