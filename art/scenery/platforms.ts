import { Rng } from "../random";
import { Picture } from "../ui/picture";
import { type Soil, strew } from "./ground";
import { blend, NEAR, patches, tones, W } from "./paint";

/** What a side stands on: how it is made, its colour, and that of its trim. */
export type Stand = readonly [make: keyof typeof MAKES, color: number, trim?: number];

/** A point on it: how far out (1 is the rim), how far round (0 to 1), across and down (-1 to 1), and its patch of noise. */
interface Spot {
  r: number;
  round: number;
  u: number;
  v: number;
  noise: number;
}

/** Tones from 0 to 5 are its own, from 6 to 11 those of the trim. */
const TRIM = 6;

const MAKES = {
  /** Trodden bare in the middle, with the ground's own cover around. */
  clearing: ({ r, noise }) => {
    const out = r + (noise - 0.5) * 0.4;
    return out > 0.78 ? TRIM + (r > 0.9 || noise > 0.55 ? 4 : 3) : out > 0.71 ? 2 : noise > 0.56 ? 4 : 3;
  },
  /** A shelf of rock, sand or snow. */
  shelf: ({ r, noise }) => (r > 0.92 ? 5 : Math.abs(noise - 0.4) < 0.014 ? TRIM + 2 : noise > 0.52 ? 4 : 3),
  /** Stones laid in rings about a coloured middle. */
  paving: ({ r, round }) => {
    const ring = Math.floor(r * 4);
    const stone = round * ring * 8 + ring / 2;
    if ((r * 4) % 1 < 0.17 || (ring > 0 && stone % 1 < 0.07)) return 2;
    return (ring === 1 ? TRIM : 0) + (ring === 3 || Math.floor(stone) % 3 === 0 ? 4 : 3);
  },
  /** A plate with a warning at its edge. */
  plate: ({ r, round, u, v }) => {
    if (r > 0.84) return r > 0.96 ? 5 : (round * 18 + r) % 1 < 0.5 ? TRIM + 3 : 1;
    return r > 0.79 ? 2 : Math.sin(u * 44) * Math.sin(v * 14) > 0.7 ? 5 : 3;
  },
  /** Woven straw inside a coloured hem. */
  mat: ({ r, u, v }) =>
    r > 0.86 ? TRIM + (r > 0.94 ? 4 : 3) : Math.abs(u) < 0.012 ? 2 : Math.sin(v * (u < 0 ? 20 : -20)) > 0 ? 4 : 3,
  /** A dark disc with signs that glow. */
  seal: ({ r, round }) => {
    const sign = r > 0.62 && r < 0.8 && (round * 16) % 1 < 0.45;
    return r > 0.92 ? TRIM + 4 : sign || Math.abs(r - 0.45) < 0.035 ? TRIM + 3 : r > 0.55 ? 3 : 2;
  },
} as const satisfies Readonly<Record<string, (spot: Spot) => number>>;

/** Drawn where it belongs in the field. `glow` from 0 to 1 lets light run round its rim. */
export function platform(name: string, soil: Soil, [make, color, trim]: Stand, player: boolean, glow = 0): Picture {
  const rng = new Rng(`platform/${name}/${player}`);
  const out = new Picture(W, NEAR);
  const [cx, cy, rx, ry] = player ? [104, 134, 92, 22] : [236, 84, 66, 14];
  const steps = [...tones(color, 0.7), ...tones(trim ?? soil.color, 0.7)];
  const noise = patches(rng);
  const isWild = make === "clearing" || make === "shelf";
  const spot = (x: number, y: number): Spot => {
    const [u, v] = [(x - cx) / rx, (y - cy) / ry];
    const r = Math.hypot(u, v) + (isWild ? (noise(x / 12, y / 6) - 0.5) * 0.16 : 0);
    return { r, round: Math.atan2(v, u) / 6.2832 + 0.5, u, v, noise: noise(x / 17 + 7, y / 4) };
  };
  const thick = 5;
  out.each(0, 0, W, NEAR, (x, y) => {
    const here = spot(x, y);
    if (here.r < 1) {
      const shines = glow > 0 && here.r > 0.92 && Math.sin((here.round * 6 + glow) * 6.2832) > 0.2;
      out.dot(x, y, shines ? 0xffffff : steps[MAKES[make](here)]!);
    } else if (y >= cy && spot(x, y - thick).r < 1) {
      const overhang = make === "clearing" && spot(x, y - 1 - (x % 3 ? 0 : 1)).r < 1;
      const side = noise(x / 4, y / 9) > 0.55 + here.u * 0.2 ? 2 : 1;
      out.dot(
        x,
        y,
        overhang ? steps[TRIM + 1]! : spot(x, y - thick + 1).r >= 1 ? blend(steps[0]!, steps[1]!, 0.5) : steps[side]!,
      );
    } else if (spot(x, y + 1).r < 1) {
      out.dot(x, y, steps[make === "clearing" ? TRIM + 1 : 1]!);
    } else if (spot(x - 3, y - thick - 2).r < 1 && y > cy) {
      out.dot(x, y, soil.cover === "water" ? 0xffffff : 0x182038, soil.cover === "water" ? 200 : 60);
    }
  });
  if (make === "clearing") {
    strew(out, soil, rng, (x, y) => Math.abs(spot(x, y).r - 0.88) < 0.07, cy - ry, Math.min(NEAR, cy + ry), 260);
  }
  return out;
}
