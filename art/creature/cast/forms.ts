import { describe } from "../design";
import { FIGURES } from "../figures/index";
import type { Species } from "../species";
import { FEMALES } from "./females";
import { FORMS } from "./forms-table";

/** The pigment and the signs of a type, for forms that are named after one. */
const TYPES: Readonly<Record<string, string>> = {
  normal: "ivory",
  fighting: "brick bandana",
  flying: "sky feather@around*1.2",
  poison: "orchid bubble@around",
  ground: "tan rock@around*1.2",
  rock: "stone rock@around*1.2",
  bug: "lime feeler@crown",
  ghost: "violet wisps glow:violet",
  steel: "steel screw@around*1.2",
  fire: "scarlet wisps glow:fire",
  water: "azure drop@around",
  grass: "leaf leaves@crown",
  electric: "lemon spark@around*1.2 glow:gold",
  psychic: "pink gem@brow satellites",
  ice: "ice crystal@around*1.2",
  dragon: "indigo spike@around*1.2 horns:swept",
  dark: "coal moon@above",
  fairy: "blush flower@crown",
};

/** Species with a form for each type, and what they can be beyond that. */
const TYPED: Readonly<Record<number, Readonly<Record<string, string>>>> = {
  486: {},
  493: {
    hj: "hues:white+white+silver+silver eyes:calm",
    cs: "sunburst@head*1.3 satellites crown@crown ribbons hues:white+ivory+gold+rose",
  },
  789: {},
};

const words = new Map<string, string>();
for (const row of FORMS.split("\n").filter((line) => line.trim())) {
  const [id, ...forms] = row.split("|").map((cell) => cell.trim());
  for (const form of forms) {
    const [key, ...rest] = form.split(" ");
    words.set(`${id}-${key}`, rest.join(" "));
  }
}
for (const [id, more] of Object.entries(TYPED)) {
  for (const key of [...Object.keys(TYPES), ...Object.keys(more)]) {
    words.set(`${id}-${key}`, more[key] ?? "");
  }
}

const keys = new Map<number, string[]>();
for (const name of words.keys()) {
  const cut = name.indexOf("-");
  const id = Number(name.slice(0, cut));
  keys.set(id, [...(keys.get(id) ?? []), name.slice(cut + 1)]);
}

/** The form keys of a species, the plain one left out. */
export const formsOf = (id: number): readonly string[] => keys.get(id) ?? [];

/** The species in one of its forms; an empty key is the plain one. */
export function withForm(sp: Species, form: string, female = false): Species {
  const own = dressed(sp, form);
  const hers = (!form && FEMALES.get(sp.id)) || "headSize:1.04";
  return female ? { ...own, design: describe(`eyes:lashes ${hers}`, own.design) } : own;
}

function dressed(sp: Species, form: string): Species {
  if (!form) {
    return sp;
  }
  const own = words.get(`${sp.id}-${form}`) ?? "";
  const [hue, ...signs] = own ? [] : (TYPES[form]?.split(" ") ?? []);
  const [body, pale, , trim, ...eyes] = sp.design.hues;
  const hues = hue ? [body, pale, hue, trim, ...eyes] : sp.design.hues;
  const great = /^(mega|colossize|primal|origin|aeonize|complete)/.test(form);
  const scenery = form.startsWith("colossize") ? "hamlet" : "";
  // A body of its own is drawn with all that it needs, in its own proportions.
  const fresh = own.split(" ").some((word) => FIGURES.has(word)) ? "bare headSize:1" : "";
  return {
    ...sp,
    ...(great ? { size: Math.max(3, sp.size), youth: 0 } : {}),
    form,
    design: describe(`${fresh} ${own} ${signs.join(" ")} ${scenery}`, { ...sp.design, hues }),
  };
}
