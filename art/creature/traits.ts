import { Rng } from "../random";
import type { ShapeName } from "./shapes";
import type { PlanName, Species, TypeName } from "./species";

export type HeadName = "cat" | "fox" | "bear" | "mouse" | "lizard" | "horse" | "beak" | "trunk" | "tusks";
export type EarName = "none" | ShapeName;
export type TailName =
  | "none"
  | "brush"
  | "thin"
  | "lizard"
  | "stub"
  | "flame"
  | "leaf"
  | "orb"
  | "fin"
  | "club"
  | "plume";
export type CoatName = "plain" | "stripes" | "spots" | "mask" | "socks" | "saddle";
export type HornName = "none" | "nubs" | "swept" | "ram" | "antlers" | "single" | "crescent";
/** The strong idea of a line: what a player remembers it by. It grows with every stage. */
export type SignName =
  | "flames"
  | "leaves"
  | "flower"
  | "mushroom"
  | "crystals"
  | "fins"
  | "shell"
  | "spikes"
  | "wings"
  | "mane"
  | "gem"
  | "cloud"
  | "plates"
  | "sparks"
  | "scarf"
  | "wisps"
  | "fruit";

export interface Traits {
  head: HeadName;
  ears: EarName;
  tail: TailName;
  coat: CoatName;
  horns: HornName;
  sign: SignName;
  /** What the last stage adds to it, worn elsewhere on the body. */
  extra: SignName | null;
  /** Where the sign sits: one of three ways. */
  twist: number;
  /** Eye style by stage. */
  eyes: readonly string[];
  mouth: string;
  /** Which build of its plan the line has: one of three. */
  kind: number;
  stance: "proud" | "prowl" | "plain";
  feet: "paw" | "hoof" | "claw";
  bulk: number;
  headSize: number;
  eyeSize: number;
}

const SIGNS: Record<TypeName, readonly SignName[]> = {
  normal: ["mane", "scarf", "cloud"],
  fighting: ["scarf", "mane", "plates"],
  flying: ["wings", "cloud", "wings"],
  poison: ["spikes", "mushroom", "fruit"],
  ground: ["plates", "spikes", "shell"],
  rock: ["crystals", "shell", "plates"],
  bug: ["plates", "spikes", "fruit"],
  ghost: ["wisps", "gem", "flames"],
  steel: ["plates", "spikes", "shell"],
  fire: ["flames"],
  water: ["fins", "shell", "fins"],
  grass: ["leaves", "flower", "mushroom", "fruit", "leaves"],
  electric: ["sparks"],
  psychic: ["gem", "wisps", "gem"],
  ice: ["crystals", "crystals", "mane"],
  dragon: ["fins", "spikes", "plates"],
  dark: ["spikes", "mane", "wisps"],
  fairy: ["flower", "scarf", "cloud"],
};

/** Signs that do not suit a body; such a line wears its second type's sign or a gem instead. */
const UNFIT: Record<PlanName, readonly SignName[]> = {
  quadruped: [],
  biped: ["shell"],
  serpent: ["shell", "wings", "cloud", "fruit"],
  bird: ["shell", "wings", "mushroom", "plates", "fins", "fruit"],
  fish: ["wings", "mane", "scarf", "cloud", "fruit", "mushroom", "leaves", "flower"],
  insect: ["wings", "mane", "shell", "scarf", "cloud", "fins"],
  blob: ["wings", "mane", "scarf", "cloud", "plates", "shell"],
  plant: ["wings", "mane", "scarf", "cloud", "plates", "shell", "fins", "mushroom"],
  golem: ["wings", "mane", "scarf", "cloud", "plates", "shell", "fins", "flower", "fruit"],
  spirit: ["wings", "mane", "plates", "shell", "fins", "fruit", "mushroom"],
  crab: ["wings", "mane", "scarf", "cloud", "flower", "fins"],
  jelly: ["wings", "mane", "scarf", "cloud", "shell", "plates", "fruit"],
  dragon: ["wings", "mushroom", "cloud", "fruit", "shell", "scarf"],
};

/** Signs that hide too much to be worn beside another. */
const LARGE: readonly SignName[] = ["mushroom", "flower", "fruit", "cloud", "shell"];

/** Signs by the part of the body that carries them. */
const WORN: readonly (readonly SignName[])[] = [
  ["leaves", "flower", "mushroom", "gem", "sparks", "fruit", "wisps"],
  ["crystals", "spikes", "plates", "shell", "fins", "wings", "flames"],
  ["mane", "scarf", "cloud"],
];

const TAILS: Partial<Record<SignName, readonly TailName[]>> = {
  flames: ["flame", "brush"],
  leaves: ["leaf", "stub", "leaf"],
  flower: ["leaf", "stub", "thin"],
  sparks: ["orb", "brush"],
  fins: ["fin"],
  crystals: ["lizard", "stub", "brush"],
  shell: ["stub", "lizard"],
  plates: ["club", "lizard"],
  spikes: ["lizard", "club", "thin"],
  wings: ["plume", "thin", "brush"],
  mane: ["brush", "thin", "plume"],
};

const FURRY: readonly TypeName[] = ["normal", "fire", "electric", "psychic", "ice", "dark", "fairy", "fighting"];
const SCALY: readonly TypeName[] = ["water", "dragon", "poison", "ground", "rock", "steel"];
const HORNED: readonly TypeName[] = ["dark", "rock", "steel", "ground", "ice"];

/** Draws the family's traits; relatives get the same ones. */
export function traitsOf(sp: Species): Traits {
  const rng = new Rng(`${sp.line}/traits`);
  const [first, second] = sp.types;
  const dragon = sp.plan === "dragon";
  const scaly = dragon || SCALY.includes(first) || (!FURRY.includes(first) && rng.chance(0.4));
  const heads: readonly HeadName[] = dragon
    ? ["lizard", "horse", "beak"]
    : sp.plan === "serpent"
      ? ["lizard", "lizard", "lizard", scaly ? "horse" : "fox"]
      : scaly
        ? ["lizard", "bear", "lizard", "horse", "beak", "trunk", "tusks"]
        : ["cat", "fox", "bear", "mouse", "fox", "horse", "cat", "tusks", "beak"];
  const head = rng.pick(heads);
  const earsFor: Record<HeadName, readonly EarName[]> = {
    cat: ["ear", "ear", "leaf"],
    fox: ["ear", "longEar", "ear"],
    bear: scaly ? ["none", "roundEar"] : ["roundEar", "ear"],
    mouse: ["roundEar", "longEar"],
    lizard: ["none", "fan", "none"],
    beak: ["none", "plume", "ear"],
    trunk: ["roundEar"],
    tusks: ["ear", "leaf"],
    horse: scaly ? ["blade", "fan"] : ["ear", "longEar", "blade"],
  };
  const fits = (list: readonly SignName[]) => list.filter((s) => !UNFIT[sp.plan].includes(s));
  const own = fits(SIGNS[first]);
  const other = second ? fits(SIGNS[second]) : [];
  const choice = other.length > 0 && (own.length === 0 || rng.chance(0.35)) ? other : own;
  const sign: SignName = choice.length > 0 ? rng.pick(choice) : "gem";
  const more = [...own, ...other, ...fits(["spikes", "plates", "mane", "scarf"])].filter(
    (s) => !LARGE.includes(s) && !WORN.some((part) => part.includes(s) && part.includes(sign)),
  );
  const usual = rng.chance(0.5);
  const extra =
    more.length > 0 && (usual || sp.form || sp.legend) ? new Rng(`${sp.line}/${sp.form ?? ""}/extra`).pick(more) : null;
  const tails: readonly TailName[] = TAILS[sign] ?? (scaly ? ["lizard", "thin"] : ["brush", "thin", "stub"]);
  const hornChance = dragon ? 1 : sp.types.includes("dragon") ? 0.8 : HORNED.includes(first) ? 0.45 : 0.12;
  const young = rng.pick(["round", "round", "bright", "bead"] as const);
  const grownUp = rng.pick(["fierce", "fierce", "calm", "bright"] as const);
  return {
    head,
    ears: rng.pick(earsFor[head]),
    tail: dragon ? rng.pick(["lizard", "lizard", "club"] as const) : rng.pick(tails),
    coat: rng.pick(["plain", "stripes", "spots", "mask", "socks", "saddle"] as const),
    horns: rng.chance(hornChance)
      ? rng.pick(
          dragon
            ? (["swept", "ram", "crescent", "swept"] as const)
            : (["nubs", "swept", "ram", "antlers", "single", "crescent"] as const),
        )
      : "none",
    sign,
    extra,
    // On two legs the fins make a sail, not a collar.
    twist: sign === "fins" && sp.plan === "biped" ? 1 : rng.int(3),
    eyes: [young, rng.chance(0.5) ? young : grownUp, grownUp],
    mouth: rng.pick(["smile", "cat", "tiny", "open", "smile"]),
    kind: rng.int(3),
    stance: rng.pick(["proud", "prowl", "plain"] as const),
    feet: head === "horse" && !scaly ? "hoof" : scaly ? "claw" : "paw",
    bulk: rng.range(0.8, 1.22),
    headSize: rng.range(0.94, 1.14),
    eyeSize: rng.range(0.95, 1.12),
    ...sp.traits,
  };
}
