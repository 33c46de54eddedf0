import { Skin } from "../sculpt";
import { BODIES } from "./bodies/index";
import { GLOW_NAMES } from "./colors";
import { EAR_NAMES, HORN_NAMES } from "./ears";
import { EYES, MARKS } from "./eyes";
import { HEAD_NAMES } from "./heads";
import { FOOT_NAMES } from "./limbs";
import { MARKS_NAMES } from "./marks";
import { TAIL_NAMES } from "./tails";
import { type TemperName, TEMPERS } from "./tempers";
import { DRESS, PLACE_NAMES, THINGS, type Worn } from "./things/index";
import { INKS, SKINS } from "./words";

/** How one creature is built, in the words of the cast. */
export interface Design {
  body: string;
  pose: string;
  head: string;
  ears: string;
  horns: string;
  tail: string;
  feet: string;
  marks: string;
  eyes: string;
  mouth: string;
  temper: TemperName;
  skin: Skin;
  /** Colour of flames and lights; empty: by type. */
  glow: string;
  hues: readonly string[];
  wear: readonly Worn[];
  girth: number;
  /** Lengths of legs, neck and trunk, as shares of what is usual for a body on two legs or four. */
  legs: number;
  neck: number;
  trunk: number;
  headSize: number;
  eyeSize: number;
}

const NUMBERS = ["girth", "legs", "neck", "trunk", "headSize", "eyeSize"];
const WORDS: Readonly<Record<string, readonly string[]>> = {
  head: HEAD_NAMES,
  ears: EAR_NAMES,
  horns: HORN_NAMES,
  tail: TAIL_NAMES,
  feet: FOOT_NAMES,
  marks: MARKS_NAMES,
  eyes: Object.keys(EYES),
  mouth: Object.keys(MARKS),
  glow: GLOW_NAMES,
  temper: Object.keys(TEMPERS),
};

/**
 * Reads words into a design: `body` or `body/pose`, `key:value`, a garment, or `thing@place`, the
 * last two with a size and an ink as in `leaf@crown*1.4~trim`. What is worn adds to what was there,
 * unless `bare` comes first.
 */
export function describe(text: string, base: Design): Design {
  const design: Record<string, unknown> = { ...base };
  let worn = [...base.wear];
  for (const word of text.split(" ").filter(Boolean)) {
    const [key, value] = word.split(":");
    const [plain, ink] = word.split("~");
    const [name, size = "1"] = plain.split("*");
    const [what, where = ""] = name.split("@");
    const [body, pose = "stand"] = word.split("/");
    if (word === "bare") {
      worn = [];
    } else if (value !== undefined) {
      if (key === "skin") {
        design.skin = SKINS[value];
      } else if (key === "hues") {
        design.hues = value.split("+");
      } else if (NUMBERS.includes(key)) {
        design[key] = Number(value);
      } else if (WORDS[key]?.includes(value)) {
        design[key] = value;
      } else {
        throw new Error(`"${word}" names nothing that a creature has`);
      }
    } else if (where ? what in THINGS && PLACE_NAMES.includes(where) : what in DRESS) {
      const item = { what, where, size: Number(size), ink: INKS[ink] };
      worn = [...worn.filter((old) => !(base.wear.includes(old) && displaces(item, old))), item];
    } else if (body in BODIES) {
      design.body = body;
      design.pose = pose;
    } else {
      throw new Error(`"${word}" is no word of the cast`);
    }
  }
  design.wear = worn;
  return design as unknown as Design;
}

const ONE_THING_ONLY = new Set(["crown", "left", "right", "under", "above"]);

/** A form's hat or wings take the place of the plain one's. */
function displaces(item: Worn, old: Worn): boolean {
  const wings = item.what.endsWith("wings") && old.what.endsWith("wings");
  return wings || (item.where === old.where && ONE_THING_ONLY.has(item.where));
}

export const PLAIN: Design = {
  body: "cat",
  pose: "stand",
  head: "cat",
  ears: "none",
  horns: "none",
  tail: "none",
  feet: "paw",
  marks: "plain",
  eyes: "round",
  mouth: "smile",
  temper: "plain",
  skin: Skin.SOFT,
  glow: "",
  hues: ["tan", "cream", "brown", "gold"],
  wear: [],
  girth: 1,
  legs: 1,
  neck: 1,
  trunk: 1,
  headSize: 1,
  eyeSize: 1,
};
