import { fromHex, ramp, toHex, towardsHue } from "../color";
import { Rng } from "../random";
import { Ink } from "../sculpt";
import { SLOT } from "./finish";
import type { Species, TypeName } from "./species";

/** Coats that suit a type: body, belly, accent. */
const COATS: Record<TypeName, readonly (readonly [number, number, number])[]> = {
  normal: [
    [0xc89868, 0xf0dcb8, 0x8a5a48],
    [0xe8c898, 0xfff0d8, 0xd07858],
    [0xa89890, 0xe8e0d0, 0xd86878],
    [0xd8b0a0, 0xfae8dc, 0x785878],
  ],
  fighting: [
    [0xc0604c, 0xf0cca0, 0x485878],
    [0xb88868, 0xf0dcc0, 0xc03840],
    [0x7888a8, 0xe8dcc8, 0xd05038],
    [0xd89050, 0xf8e4c0, 0x704058],
  ],
  flying: [
    [0x78a8d8, 0xf4f4f0, 0xf0b850],
    [0xa8b8d0, 0xf8f4f0, 0xd86868],
    [0xd8a878, 0xfaf0dc, 0x5888b8],
    [0x6878b0, 0xe4e8f4, 0xe88050],
  ],
  poison: [
    [0x9868b0, 0xe0c8e0, 0x90c050],
    [0x7a60a8, 0xd8c4e8, 0xe070a0],
    [0x78a860, 0xe0e8b8, 0x9850a0],
    [0xb06898, 0xf0d0e0, 0x5868a8],
  ],
  ground: [
    [0xc09058, 0xf0dcb0, 0x885040],
    [0xa87858, 0xe8d0a8, 0xd8a048],
    [0xd8b070, 0xf8ecc8, 0x98604c],
    [0x907068, 0xe0ccb8, 0xd07840],
  ],
  rock: [
    [0xa09080, 0xdcd0bc, 0xb86848],
    [0x8c8c98, 0xd4d4d8, 0x58a0a0],
    [0xb0a070, 0xe8dcb8, 0x707890],
    [0x887870, 0xccc0b0, 0xe0a850],
  ],
  bug: [
    [0x98b848, 0xf0e8b0, 0xd06048],
    [0xd0a040, 0xf8ecb8, 0x785040],
    [0x58a878, 0xe0f0c8, 0xf0b048],
    [0xc85850, 0xf8dcc0, 0x404860],
  ],
  ghost: [
    [0x7868a8, 0xc8c0e8, 0xe06890],
    [0x586890, 0xc0d0e4, 0x88e0c0],
    [0x8c78b8, 0xe8dcf4, 0xf0c860],
    [0x606078, 0xc8c4d0, 0xb070d8],
  ],
  steel: [
    [0x90a0b0, 0xdce4e8, 0xd06850],
    [0x7888a0, 0xccd8e0, 0x50b0b8],
    [0xa8a8b0, 0xe8e8ec, 0xe0b048],
    [0x6c80a0, 0xd0d8e4, 0x9870b8],
  ],
  fire: [
    [0xe07038, 0xffe0a8, 0xb03838],
    [0xd85040, 0xf8d8a0, 0x583848],
    [0xf0a048, 0xfff0c4, 0xd04838],
    [0xb04848, 0xf4cca0, 0xf0a038],
  ],
  water: [
    [0x5098d8, 0xe4f0f4, 0xf0a860],
    [0x48a8b8, 0xf0f0d0, 0xe87068],
    [0x5878c8, 0xd8e4f8, 0xf0d060],
    [0x70b8d8, 0xf8f8f0, 0x4860a8],
  ],
  grass: [
    [0x78b858, 0xf0f0c0, 0xe87890],
    [0x58a870, 0xe8f0c8, 0xf0b850],
    [0xa0c060, 0xf8f4d0, 0x588850],
    [0xc8a878, 0xf8ecd0, 0x60a850],
  ],
  electric: [
    [0xf0c840, 0xfff4c8, 0x584858],
    [0xf8d868, 0xfffae0, 0x5090d0],
    [0xe8a838, 0xfff0c0, 0x4868a0],
    [0x5870b0, 0xe0e8f4, 0xf8d848],
  ],
  psychic: [
    [0xe080a8, 0xfce4ec, 0x7868b8],
    [0xb088d0, 0xf4e8f8, 0xf0c058],
    [0xf0a8a0, 0xfff0e8, 0x58a0b8],
    [0x8890d8, 0xecf0fc, 0xe87898],
  ],
  ice: [
    [0x90c8e0, 0xf8fcfc, 0x5878c0],
    [0xb8d8e8, 0xfcfcfc, 0x8878c8],
    [0x78a8d0, 0xecf4fc, 0xf09898],
    [0xd0e0ec, 0xffffff, 0x50a8c0],
  ],
  dragon: [
    [0x5870b8, 0xf0dca8, 0xd85858],
    [0x489888, 0xf4e8b8, 0xe08848],
    [0x8060b0, 0xe8d4e8, 0xf0b850],
    [0xc85850, 0xf8dca8, 0x485890],
  ],
  dark: [
    [0x585868, 0xc8b8b0, 0xd84858],
    [0x484860, 0xb0a8c0, 0xf0c050],
    [0x705868, 0xd8c0b8, 0x58b0a8],
    [0x505878, 0xd0d0d8, 0xe07850],
  ],
  fairy: [
    [0xf0a0c0, 0xfff0f4, 0x78b8d0],
    [0xf8c8d0, 0xfffaf8, 0xd87098],
    [0xd8b0e8, 0xfcf4ff, 0xf0c068],
    [0xa8d8c8, 0xfcfff4, 0xf090a8],
  ],
};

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

const IRIS = [0xc84040, 0x4878c8, 0x48a068, 0xd89030, 0x9058b0, 0x40a0a8, 0xa06038];

/** Rare coats by tier, each body, belly, accent and eyes: bright, then noble, then not of this world. */
const RARE: readonly (readonly (readonly [number, number, number, number])[])[] = [
  [
    [0xf0b8c8, 0xfff4f0, 0x58a8a0, 0x4878c8],
    [0x68c0b0, 0xf4fce8, 0xf08858, 0xd89030],
    [0xf0d068, 0xfffce8, 0x7080d0, 0x9058b0],
    [0xa888d8, 0xf8f0ff, 0xf0c850, 0x48a068],
    [0x98c868, 0xfcfce0, 0xd06080, 0xc84040],
    [0x88b8e8, 0xfcfcfc, 0xf0a0a0, 0x4878c8],
  ],
  [
    [0x404058, 0xe0c878, 0xd8a838, 0xe0a030],
    [0xf4f0e8, 0xffffff, 0xd0a040, 0xc84040],
    [0x285868, 0xd8e8e0, 0xe06848, 0xf0a030],
    [0x882840, 0xf0d8b8, 0xe0b048, 0xf0c040],
    [0x303860, 0xc8d0e8, 0x90c8f0, 0x60b0f0],
    [0x385840, 0xe8e0b0, 0xd8a048, 0xd89030],
  ],
  [
    [0x483078, 0xf0a8e0, 0x50e0e0, 0x50e0e0],
    [0x203048, 0x70f0c8, 0xf05898, 0x70f0c8],
    [0xe8f8ff, 0xd0c8ff, 0xff88c0, 0xa060e0],
    [0x281838, 0xf87848, 0xffd058, 0xffd058],
    [0x185858, 0xe0ffb0, 0xc078ff, 0xe0ffb0],
    [0xd848a0, 0xfff0a0, 0x4858e0, 0x4858e0],
  ],
];

const apart = (a: number, b: number): number => {
  const [x, y] = [fromHex(a), fromHex(b)];
  const hue = ((x.h - y.h) * Math.PI) / 180;
  return Math.hypot(x.l - y.l, Math.sqrt(Math.max(0, x.c ** 2 + y.c ** 2 - 2 * x.c * y.c * Math.cos(hue))));
};

/** Builds the palette of a species; `variant` 0 is its own, 1 to 3 are its rare colours. */
export function palette(sp: Species, variant = 0): number[] {
  const rng = new Rng(`${sp.line}/colors${sp.form ?? ""}`);
  const [first, second] = sp.types;
  const coats = COATS[first];
  const own = rng.int(coats.length);
  let [body, pale, accent] = coats[own];
  if (second) {
    accent = TYPE_COLOR[second];
  }
  let iris = rng.pick(IRIS);
  if (variant > 0) {
    const dress = new Rng(`${sp.line}/rare${variant}`);
    [body, pale, accent, iris] = dress.pick(RARE[variant - 1].filter((c) => apart(c[0], body) > 0.1));
  }
  // Later stages are deeper and richer than their young.
  const age = (sp.stage - 1) / 2;
  const grown = (rgb: number): number => {
    const c = fromHex(rgb);
    return toHex({ l: c.l - 0.045 * age, c: c.c * (1 + 0.12 * age), h: c.h });
  };
  const colors: number[] = new Array(SLOT.count).fill(0);
  const put = (ink: Ink, tones: readonly number[]) => tones.forEach((c, t) => (colors[SLOT.ink(ink, t)] = c));
  put(Ink.BODY, ramp(grown(body)));
  put(Ink.PALE, ramp(pale, 0.9));
  put(Ink.ACCENT, ramp(grown(accent)));
  put(Ink.BONE, ramp(toHex({ l: 0.9, c: 0.035, h: towardsHue(85, fromHex(body).h, 0.15) })));
  put(Ink.DARK, ramp(toHex({ l: 0.4, c: 0.035, h: towardsHue(290, fromHex(body).h, 0.4) }), 0.8));
  let glow = FLAMES[first] ?? (second && FLAMES[second]) ?? ramp(accent).slice(0, 6);
  if (variant > 0) {
    glow = glow.map((c) => {
      const x = fromHex(c);
      return toHex({ ...x, h: (x.h + [0, 160, 225, 290][variant]) % 360 });
    });
  }
  put(Ink.GLOW, glow);
  colors[SLOT.white] = 0xfcfcfa;
  colors[SLOT.black] = 0x1c1824;
  colors[SLOT.iris] = iris;
  colors[SLOT.irisDark] = ramp(iris)[2];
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
