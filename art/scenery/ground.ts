import { Rng } from "../random";
import { Picture } from "../ui/picture";
import { tones } from "./open-air";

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

export const W = 320;
export const H = 240;

/** Where the land begins; terrain effects recolour what lies below. */
export const HORIZON = 65;

/** The nearest row that a battle shows, above the message window. */
const NEAR = 132;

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

/** The ground from the horizon to the viewer: bands of light, and what lies on it, larger the nearer it is. */
export function ground(out: Picture, soil: Soil, rng: Rng): void {
  const [, , shade, base, light] = tones(soil.color, 0.55);
  for (let y = HORIZON; y < H; y++) {
    const band = Math.sin(Math.sqrt(y - HORIZON + 1) * 2.6);
    out.rect(0, y, W, 1, y === HORIZON ? shade : band > 0.55 ? light : base);
  }
  lay(out, soil, () => true);
  strew(out, soil, rng, () => true, HORIZON + 2, NEAR, LOOSE[soil.cover]);
  strew(out, soil, rng, () => true, NEAR, H, LOOSE[soil.cover] / 3);
}

/** Joints between slabs or boards, running towards one point beyond the horizon. */
function lay(out: Picture, { color, cover, detail }: Soil, inside: (x: number, y: number) => boolean): void {
  if (cover !== "tiles" && cover !== "planks" && cover !== "metal") return;
  const joint = tones(detail)[2];
  const glint = tones(color, 0.55)[5];
  out.each(0, HORIZON + 1, W, H - HORIZON, (x, y) => {
    if (!inside(x, y)) return;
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
function strew(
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
  const put = (x: number, y: number, color: number) => {
    const [px, py] = [Math.round(x), Math.round(y)];
    if (inside(px, py)) out.dot(px, py, color);
  };
  for (let n = 0; n < amount; n++) {
    const along = rng.next() ** 0.7;
    const y = Math.round(top + along * (bottom - top));
    const x = rng.int(W);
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

/** The ground a side stands on, drawn where it belongs in the field. `glow` from 0 to 1 lets its rim shine. */
export function platform(name: string, soil: Soil, player: boolean, glow = 0): Picture {
  const rng = new Rng(`platform/${name}/${player}`);
  const out = new Picture(W, NEAR);
  const [cx, cy, rx, ry] = player ? [104, 134, 100, 22] : [236, 84, 66, 13];
  const [line, deep, shade, base, light, shine] = tones(soil.color, 0.9);
  const rough = Array.from({ length: 64 }, () => rng.range(-0.03, 0.03));
  const reach = (x: number, y: number): number => {
    const a = Math.atan2((y - cy) / ry, (x - cx) / rx);
    return Math.hypot((x - cx) / rx, (y - cy) / ry) + rough[Math.floor(((a + Math.PI) / 6.2832) * 63.9)]!;
  };
  const thick = soil.cover === "water" ? 3 : player ? 7 : 5;
  out.each(0, 0, W, NEAR, (x, y) => {
    const r = reach(x, y);
    if (r < 1) {
      const ring = r > 0.93 ? shine : r > 0.8 ? light : r > 0.5 ? base : r > 0.42 ? light : base;
      out.dot(
        x,
        y,
        glow > 0 && r > 0.8 && Math.sin(Math.atan2(y - cy, x - cx) * 6 + glow * 6.283) > 0.2 ? 0xffffff : ring,
      );
    } else if (reach(x, y - thick) < 1 && y > cy - 2) {
      out.dot(x, y, reach(x, y - thick + 2) >= 1 ? line : (x + y) % 9 < 3 ? deep : shade);
    }
  });
  const inside = (x: number, y: number) => reach(x, y) < 0.96;
  lay(out, soil, inside);
  strew(
    out,
    soil,
    rng,
    inside,
    cy - ry,
    Math.min(NEAR, cy + ry),
    soil.cover === "tall" ? 160 : Math.min(80, LOOSE[soil.cover]),
  );
  return out;
}
