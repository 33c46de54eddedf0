import { fromHex, toHex, TONES, towardsHue } from "../color";
import { Rng } from "../random";
import { Ink } from "../sculpt";
import { ramp } from "./ramp";
import { SLOT } from "./slots";
import { isDark } from "./face";
import { type HueName, HUES } from "./hues";
import type { Species, TypeName } from "./species";

/** The one colour that says a type at a glance; a second type brings it in as the accent. */
export const TYPE_COLOR: Record<TypeName, number> = {
  normal: 0xa8a090,
  fighting: 0xc84838,
  flying: 0x88a8e0,
  poison: 0xa050a8,
  ground: 0xc89850,
  rock: 0x988860,
  bug: 0x98b030,
  ghost: 0x685898,
  steel: 0x88a0b0,
  fire: 0xe86830,
  water: 0x4890e0,
  grass: 0x58b048,
  electric: 0xf0c030,
  psychic: 0xf06890,
  ice: 0x70c8d8,
  dragon: 0x5860d0,
  dark: 0x584858,
  fairy: 0xf090b8,
};

const FLAMES: Partial<Record<TypeName, readonly number[]>> = {
  fire: [0xc83828, 0xe85028, 0xf88830, 0xffc048, 0xffec90, 0xfffce0],
  ghost: [0x503890, 0x6848b8, 0x8868e0, 0xb098f8, 0xdcd0ff, 0xfcf8ff],
  electric: [0xc08818, 0xe0a820, 0xf8d030, 0xffe870, 0xfff8b8, 0xffffff],
  water: [0x3068b0, 0x4088d0, 0x68b0e8, 0x98d4f8, 0xd0f0ff, 0xffffff],
  ice: [0x5098c0, 0x70b8d8, 0x98d8ec, 0xc0ecf8, 0xe4fafe, 0xffffff],
  psychic: [0xa03880, 0xc850a0, 0xe878c0, 0xf8a8d8, 0xffd8f0, 0xffffff],
  dragon: [0x303898, 0x4858c8, 0x6880e8, 0x98b0f8, 0xd0dcff, 0xffffff],
  dark: [0x301828, 0x602040, 0x982850, 0xd04860, 0xf89088, 0xffe0d0],
  poison: [0x602878, 0x8038a0, 0xa858c8, 0xcc88e0, 0xecc4f4, 0xffffff],
  fairy: [0xc05890, 0xe078a8, 0xf8a0c0, 0xffc8d8, 0xffe8f0, 0xffffff],
  grass: [0x387838, 0x489848, 0x70c060, 0xa0e080, 0xd8f8b8, 0xffffff],
};

/** The flames that a rare coat may have: the dark one is none to look at. */
const LIGHTS = Object.values(FLAMES).filter((flame) => flame !== FLAMES.dark);

const MATERIAL_HUES: readonly (readonly [Ink, number])[] = [
  [Ink.WATER, 0x58b0ec],
  [Ink.GOLD, 0xf4c440],
  [Ink.STRAW, 0xe8c878],
  [Ink.WOOD, 0xa8784c],
  [Ink.STEEL, 0xa8b8c8],
  [Ink.STONE, 0xa8a098],
  [Ink.ICE, 0xd4f0fc],
];

const IRIS = [0xc84040, 0x4878c8, 0x48a068, 0xd89030, 0x9058b0, 0x40a0a8, 0xa06038];

/** Rare coats by tier, each body, belly, accent, trim and eyes: bright, then noble, then not of this world. */
const RARE: readonly (readonly string[])[] = [
  [
    "blush ivory teal gold azure",
    "jade cream coral lemon amber",
    "lemon ivory denim cherry violet",
    "lilac pearl gold jade fern",
    "lime butter rose teal cherry",
    "sky white salmon gold cobalt",
    "coral cream navy mint azure",
    "white blush cherry steel rose",
    "apricot ivory violet mint teal",
    "mint white coral gold cherry",
    "pink white aqua lemon cobalt",
    "aqua ivory amber rose plum",
  ],
  [
    "night straw gold crimson amber",
    "ivory white gold cherry scarlet",
    "lagoon foam scarlet gold amber",
    "wine fawn gold rose lemon",
    "navy silver sky white aqua",
    "forest bone amber copper gold",
    "coal silver cherry white scarlet",
    "silver white cobalt gold azure",
    "gold ivory crimson white jade",
    "cobalt butter gold white amber",
    "crimson bone coal gold lemon",
    "pearl lavender grape gold violet",
  ],
  [
    "indigo pink aqua lemon aqua",
    "night mint magenta aqua mint",
    "frost lavender pink violet orchid",
    "coal orange lemon scarlet lemon",
    "pine lime violet pink lime",
    "magenta butter blue aqua cobalt",
    "violet aqua lemon pink lemon",
    "aqua white magenta lemon magenta",
    "night ice aqua white aqua",
    "white aqua orchid lemon magenta",
    "grape apricot coral gold mint",
    "navy blush rose lemon pink",
  ],
];

const apart = (a: number, b: number): number => {
  const [x, y] = [fromHex(a), fromHex(b)];
  const hue = ((x.h - y.h) * Math.PI) / 180;
  return Math.hypot(x.l - y.l, Math.sqrt(Math.max(0, x.c ** 2 + y.c ** 2 - 2 * x.c * y.c * Math.cos(hue))));
};

/** Degrees between the hues of two colours. */
const turned = (a: number, b: number): number => {
  const off = Math.abs(fromHex(a).h - fromHex(b).h) % 360;
  return Math.min(off, 360 - off);
};

/** Above this a colour is loud. Two make a coat, a third is a quarrel. */
const LOUD = 0.085;

/** The third colour of a coat, paler where all three would shout. */
function quieted(third: number, others: readonly number[]): number {
  const { l, c, h } = fromHex(third);
  const [body, accent] = others;
  const all = [third, ...others].every((color) => fromHex(color).c > LOUD);
  const clash = all && turned(body, accent) > 45 && others.every((other) => turned(third, other) > 45);
  return clash ? toHex({ l: (l + 0.92) / 2, c: c * 0.4, h }) : third;
}

/** Colours of flames and lights by the word for them. */
const GLOWS: Record<string, TypeName> = {
  fire: "fire",
  violet: "ghost",
  gold: "electric",
  blue: "water",
  frost: "ice",
  pink: "psychic",
  indigo: "dragon",
  red: "dark",
  poison: "poison",
  rose: "fairy",
  green: "grass",
};

export const GLOW_NAMES = Object.keys(GLOWS);

const hue = (name: string): number => {
  const found = HUES[name as HueName];
  if (found === undefined) {
    throw new Error(`"${name}" is no pigment`);
  }
  return found;
};

/** Below this lightness a coat sinks into the dark ground of a menu. */
const MURKY = 0.7;

/** A tone of an icon whose coat has this middle tone. */
function lifted(tone: number, middle = tone): number {
  const lift = (MURKY - fromHex(middle).l) * 0.6;
  const { l, c, h } = fromHex(tone);
  return lift > 0 ? toHex({ l: l + lift, c: c * (1 + lift), h }) : tone;
}

/** A line's rare coat of each tier, none like its own nor like one of a lower tier. */
function rareCoats(line: string, own: number): number[][] {
  const worn = [own];
  return RARE.map((tier, i) => {
    const fit = tier
      .map((names) => names.split(" ").map(hue))
      .filter(([body]) => worn.every((other) => apart(body, other) > 0.14));
    // Jade and forest green are far apart in a sprite, but not in an icon.
    const best = fit.filter(([body]) => worn.every((other) => apart(lifted(body), lifted(other)) > 0.12));
    const coat = new Rng(`${line}/rare${i + 1}`).pick(best.length > 0 ? best : fit);
    worn.push(coat[0]);
    return coat;
  });
}

/** An icon's colours: the darker a coat, the further it is lifted from its outline, which stays as it is. */
export function iconPalette(sp: Species, variant = 0): number[] {
  const colors = palette(sp, variant);
  for (let outline = 1; outline < SLOT.white; outline += TONES) {
    const middle = colors[outline + 3];
    for (let i = outline + 1; i < outline + TONES; i++) {
      colors[i] = lifted(colors[i], middle);
    }
  }
  return colors;
}

/** Builds the palette of a species; `variant` 0 is its own, 1 to 3 are its rare colours. */
export function palette(sp: Species, variant = 0): number[] {
  const { design } = sp;
  const rng = new Rng(`${sp.line}/colors`);
  const [first, second] = sp.types;
  let [body, pale, accent, trim] = design.hues.map(hue);
  let iris = design.hues[4] ? hue(design.hues[4]) : rng.pick(IRIS);
  if (variant > 0) {
    [body, pale, accent, trim, iris] = rareCoats(sp.line, body)[variant - 1];
    trim = quieted(trim, [body, accent]);
  }
  // Later stages are deeper and richer than their young.
  const old = 1 - sp.youth;
  const grown = (rgb: number): number => {
    const c = fromHex(rgb);
    return toHex({ l: c.l - 0.035 * old, c: c.c * (1 + 0.12 * old), h: c.h });
  };
  const colors: number[] = Array.from({ length: SLOT.count }, () => 0);
  const put = (ink: Ink, tones: readonly number[]) => tones.forEach((c, t) => (colors[SLOT.ink(ink, t)] = c));
  put(Ink.BODY, ramp(grown(body)));
  put(Ink.PALE, ramp(pale));
  put(Ink.HAIR, ramp(apart(body, HUES.amber) < 0.13 ? HUES.rust : HUES.amber));
  put(Ink.ACCENT, ramp(grown(accent)));
  put(Ink.TRIM, ramp(trim));
  put(Ink.BONE, ramp(toHex({ l: 0.9, c: 0.035, h: towardsHue(85, fromHex(body).h, 0.15) })));
  put(Ink.DARK, ramp(toHex({ l: 0.33, c: 0.035, h: towardsHue(290, fromHex(body).h, 0.4) })));
  const green = fromHex(accent).c > 0.06 && Math.abs(fromHex(accent).h - 145) < 30;
  put(Ink.LEAF, ramp(variant > 0 || green ? grown(accent) : HUES.leaf));
  for (const [ink, pigment] of MATERIAL_HUES) {
    put(ink, ramp(pigment));
  }
  let glow = FLAMES[GLOWS[design.glow] ?? first] ?? (second && FLAMES[second]) ?? FLAMES.fire!;
  if (variant > 0) {
    // A light takes the hue of the coat's eyes. Merely turned to it, a flame would be muddy.
    glow = LIGHTS.reduce((best, flame) => (turned(flame[2], iris) < turned(best[2], iris) ? flame : best));
  }
  put(Ink.GLOW, glow);
  colors[SLOT.white] = 0xfcfcfa;
  colors[SLOT.black] = 0x1c1824;
  colors[SLOT.iris] = ramp(iris)[4];
  colors[SLOT.irisDark] = ramp(iris)[2];
  colors[SLOT.stroke] = colors[isDark(colors[SLOT.ink(Ink.BODY, 3)]) ? SLOT.white : SLOT.black];
  colors[SLOT.tongue] = 0xf47c8c;
  // A recolouring goes by colour alone, so no two places may share one.
  const taken = new Set<number>();
  for (let i = 1; i < colors.length; i++) {
    while (taken.has(colors[i])) {
      colors[i] = (colors[i] & 255) < 255 ? colors[i] + 1 : colors[i] - 0x000100;
    }
    taken.add(colors[i]);
  }
  return colors;
}
