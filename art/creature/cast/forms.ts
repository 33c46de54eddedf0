import { describe } from "../design";
import { FIGURES } from "../figures/index";
import type { Species } from "../species";
import { FEMALES } from "./females";
import { FORMS } from "./forms-table";

/** The pigment and the light of a type, for forms that are named after one. */
const TYPES: Readonly<Record<string, string>> = {
  normal: "ivory",
  fighting: "brick glow:fire",
  flying: "sky glow:frost",
  poison: "orchid glow:poison",
  ground: "mustard",
  rock: "stone",
  bug: "lime glow:green",
  ghost: "violet glow:violet",
  steel: "steel glow:frost",
  fire: "scarlet glow:fire",
  water: "azure glow:blue",
  grass: "fern glow:green",
  electric: "lemon glow:gold",
  psychic: "magenta glow:pink",
  ice: "ice glow:frost",
  dragon: "indigo glow:indigo",
  dark: "coal glow:red",
  fairy: "pink glow:rose",
};

/** Species with a form for each type, and what they can be beyond that. */
const TYPED: Readonly<Record<number, Readonly<Record<string, string>>>> = {
  486: {},
  493: {
    hj: "hues:slate+coal+silver+aqua eyes:glow glow:frost",
    cs: "crown@crown*1.2 satellites hues:white+butter+rose+gold glow:rose",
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
  const [hue, glow = ""] = own ? [] : (TYPES[form]?.split(" ") ?? []);
  // There is a body for each type, with that type's sign.
  const signed = hue ? `${sp.design.body}${form} ${glow}` : "";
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
    design: describe(`${fresh} ${own} ${signed} ${scenery}`, { ...sp.design, hues }),
  };
}
