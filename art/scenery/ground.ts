import type { Rng } from "../random";
import { type Picture, weave } from "../ui/picture";
import { blend, NEAR, patches, tones, W } from "./paint";

export type Cover =
  | "grass"
  | "tall"
  | "flowers"
  | "moss"
  | "leaves"
  | "stones"
  | "snow"
  | "ripples"
  | "water"
  | "tiles"
  | "planks"
  | "cracks"
  | "mud"
  | "metal"
  | "bones"
  | "stars";

export interface Soil {
  readonly color: number;
  readonly cover: Cover;
  /** Colour of what grows or lies on it. */
  readonly detail: number;
}

export const H = 240;

/** Where the land begins; terrain effects recolour what lies below. */
export const HORIZON = 65;

const LOOSE: Readonly<Record<Cover, number>> = {
  grass: 230,
  tall: 420,
  flowers: 250,
  moss: 230,
  leaves: 240,
  stones: 170,
  snow: 170,
  ripples: 190,
  water: 260,
  tiles: 0,
  planks: 0,
  cracks: 150,
  mud: 120,
  metal: 0,
  bones: 130,
  stars: 220,
};

/** The ground from the horizon, where it takes on the colour of the air, to the viewer; all is larger the nearer it is. */
export function ground(out: Picture, soil: Soil, air: number, rng: Rng): void {
  const [, , shade, base, light] = tones(soil.color, 0.55);
  const noise = patches(rng);
  const isBuilt = LOOSE[soil.cover] === 0;
  const patch = (x: number, y: number) => noise((x - 160) / (34 + (y - HORIZON) * 0.7), Math.sqrt(y - HORIZON) * 1.05);
  out.each(0, HORIZON, W, H, (x, y) => {
    const here = isBuilt ? 0.5 + (patch(x, y) - 0.5) * 0.55 : patch(x, y);
    const tone = here > 0.6 ? light : here < 0.38 ? blend(base, shade, 0.7) : base;
    const haze = Math.max(0, 3 - (y - HORIZON) / 7);
    out.dot(x, y, y === HORIZON ? shade : blend(tone, air, 0.09 * (Math.floor(haze) + +weave(x, y, haze % 1))));
  });
  lay(out, soil);
  // Things grow and gather in the hollows, and leave the rest calm.
  const inHollow = (x: number, y: number) => patch(x, y) < 0.47;
  strew(out, soil, rng, inHollow, HORIZON + 4, NEAR, LOOSE[soil.cover]);
  strew(out, soil, rng, inHollow, NEAR, H, LOOSE[soil.cover] / 2);
}

/** Joints between slabs or boards, running towards one point beyond the horizon. */
function lay(out: Picture, { color, cover, detail }: Soil): void {
  if (cover !== "tiles" && cover !== "planks" && cover !== "metal") return;
  const joint = blend(color, detail, 0.8);
  const glint = tones(color, 0.55)[5];
  out.each(0, HORIZON + 1, W, H - HORIZON, (x, y) => {
    const far = (y - HORIZON) / 76;
    const row = Math.abs((Math.sqrt(far) * 9) % 1);
    const across = (x - 160) / ((22 + far * 40) * (cover === "planks" ? 0.55 : 1));
    const seam = Math.abs(across - Math.round(across));
    if (cover !== "planks" && row < 0.05 + 0.02 / (far + 0.1)) out.dot(x, y, joint);
    else if (seam < (cover === "planks" ? 0.035 : 0.018)) out.dot(x, y, joint);
    else if (cover === "metal" && row < 0.16 && seam < 0.06) out.dot(x, y, glint);
    else if (cover === "planks" && (Math.round(across) * 7 + Math.floor(Math.sqrt(far) * 9)) % 5 === 0 && row < 0.07)
      out.dot(x, y, joint);
  });
}

/** Lays things on the ground: small near the horizon, large in front. */
export function strew(
  out: Picture,
  soil: Soil,
  rng: Rng,
  inside: (x: number, y: number) => boolean,
  top: number,
  bottom: number,
  amount: number,
): void {
  const g = tones(soil.color, 0.7);
  const d = tones(soil.detail);
  const put = (x: number, y: number, color: number) => out.dot(Math.round(x), Math.round(y), color);
  for (let n = 0; n < amount; n++) {
    const along = rng.next() ** 0.7;
    const y = Math.round(top + along * (bottom - top));
    const x = rng.int(W);
    if (!inside(x, y)) continue;
    const k = 1 + Math.round(Math.min(1, (y - HORIZON) / 70) * 2.4);
    switch (soil.cover) {
      case "grass":
      case "flowers":
      case "tall": {
        const blades = soil.cover === "tall" ? k + 3 : k + 1;
        const tall = soil.cover === "tall" ? k * 3 : k;
        for (let i = 0; i < blades; i++) {
          for (let h = 0; h <= tall + (i % 2); h++) {
            const color = soil.cover === "flowers" ? g[h > tall - 1 ? 4 : 2]! : d[h > tall - 1 ? 4 : h < 2 ? 2 : 3]!;
            put(x + i * 2 + ((i - blades / 2) * h) / 5, y - h, color);
          }
        }
        if (soil.cover === "flowers" && rng.chance(0.5)) {
          for (const [a, b] of [
            [0, -1],
            [1, 0],
            [-1, 0],
            [0, 1],
          ] as const)
            put(x + a, y - k - 2 + b, d[4]);
          put(x, y - k - 2, d[5]);
        }
        break;
      }
      case "moss":
        for (let i = 0; i < 4 + k * 4; i++) {
          put(x + i, y, d[3]);
          if (i > 1 && i < 2 + k * 3) put(x + i, y - 1, d[4]);
        }
        break;
      case "leaves":
        for (let i = 0; i < k + 1; i++) put(x + i, y, i < k ? d[4] : d[2]);
        if (k > 1) put(x + 1, y - 1, d[5]);
        break;
      case "stones":
        for (let i = 0; i < k * 2 + 1; i++) {
          put(x + i, y, d[2]);
          put(x + i, y - 1, i < k ? d[4] : d[3]);
          if (k > 1 && i > 0 && i < k * 2) put(x + i, y - 2, d[4]);
        }
        break;
      case "snow":
      case "ripples":
        for (let i = 0; i < 4 + k * 5; i++)
          put(
            x + i,
            y + Math.round(Math.sin(i / (k * 2)) * 0.7),
            soil.cover === "snow" ? (i % 7 === 0 ? g[5] : d[4]) : d[3],
          );
        break;
      case "water":
        for (let i = 0; i < 3 + k * 6; i++) put(x + i, y, i < k * 2 ? d[5] : i % 5 === 4 ? d[4] : d[3]);
        if (k > 2) for (let i = 4; i < 10; i++) put(x + i, y + 1, g[2]);
        break;
      case "cracks":
        for (let i = 0, at = y; i < 3 + k * 3; i++) {
          put(x + i, at, d[3]);
          if (k > 2 && i % 3 === 1) put(x + i, at + 1, d[4]);
          at += rng.pick([-1, 0, 0, 1]);
        }
        break;
      case "mud": {
        const half = 3 + k * 3;
        for (let i = -half; i <= half; i++) {
          const edge = Math.abs(i) > half * 0.7;
          put(x + i, y, edge ? d[2] : d[3]);
          if (!edge) put(x + i, y - 1, i < 0 ? d[5] : d[4]);
          if (!edge && k > 2) put(x + i, y + 1, d[3]);
        }
        break;
      }
      case "bones":
        if (n % 5 === 0) {
          for (let i = 0; i < k * 3; i++) put(x + i, y, 0xe8e0cc);
          put(x, y - 1, 0xf8f4e4);
          put(x + k * 3, y - 1, 0xe8e0cc);
          put(x, y + 1, 0xc8bca4);
        } else {
          for (let i = 0; i < k * 3; i++) put(x + i, y, d[i % 4 ? 3 : 2]!);
        }
        break;
      case "stars":
        put(x, y, d[5]);
        if (k > 2 && n % 4 === 0) {
          for (const [a, b] of [
            [1, 0],
            [-1, 0],
            [0, 1],
            [0, -1],
          ] as const)
            put(x + a, y + b, d[3]);
        }
        break;
      default:
    }
  }
}
