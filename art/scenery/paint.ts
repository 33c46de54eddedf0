import { ramp } from "../color";
import type { Rng } from "../random";
import type { Picture } from "../ui/picture";
import { lerp } from "../vec";

/** A painter lays one layer over the picture; `y` is the line that the land begins at. */
export type Painter = (out: Picture, y: number, color: number, rng: Rng) => void;

export type Tones = readonly [line: number, deep: number, shade: number, base: number, light: number, shine: number];
export const tones = (color: number, contrast = 0.8): Tones => ramp(color, contrast) as unknown as Tones;

export const W = 320;

/** The nearest row that a battle shows, above the message window. */
export const NEAR = 132;

export const blend = (from: number, to: number, share: number): number =>
  [16, 8, 0].reduce((color, by) => color | (Math.round(lerp((from >> by) & 255, (to >> by) & 255, share)) << by), 0);

/** Lays a little of a colour over what is there. */
export const veil = (out: Picture, x: number, y: number, color: number, share: number): void =>
  out.dot(x, y, blend(out.color(x, y), color, share));

/** Smooth rolling height. */
export function roll(rng: Rng, rough: number): (x: number) => number {
  const waves = [1, 2, 3.7, 7.1].map((f, i) => ({
    f: (f * Math.PI * 2) / W,
    a: rough / (i + 1),
    p: rng.range(0, 6.28),
  }));
  return (x) => waves.reduce((sum, wave) => sum + Math.sin(x * wave.f + wave.p) * wave.a, 0);
}

/** Patches about 1 across with frayed edges, from 0 to 1. */
export function patches(rng: Rng): (x: number, y: number) => number {
  const grid = Array.from({ length: 1024 }, () => rng.next());
  const smooth = (x: number, y: number): number => {
    const [i, j] = [Math.floor(x), Math.floor(y)];
    const at = (a: number, b: number) => grid[((j + b) & 31) * 32 + ((i + a) & 31)]!;
    const [u, v] = [x - i, y - j].map((k) => k * k * (3 - 2 * k)) as [number, number];
    return lerp(lerp(at(0, 0), at(1, 0), u), lerp(at(0, 1), at(1, 1), u), v);
  };
  return (x, y) => smooth(x, y) * 0.7 + smooth(x * 2.7 + 9, y * 2.7) * 0.2 + smooth(x * 9, y * 7 + 5) * 0.1;
}

/** A mass of leaves in clumps, lit from the upper left. */
export function foliage(out: Picture, cx: number, cy: number, rx: number, ry: number, color: number, rng: Rng): void {
  const steps = tones(color).slice(1, 5);
  const size = Math.max(2.5, Math.min(6, ry / 2.2));
  const clumps = Array.from({ length: Math.ceil((rx * ry * 3) / size ** 2) }, () => {
    const [a, far] = [rng.range(0, 6.28), Math.sqrt(rng.next())];
    return [Math.cos(a) * far, Math.sin(a) * far] as const;
  }).sort((a, b) => b[1] - a[1]);
  out.oval(cx, cy, rx * 0.8, ry * 0.75, steps[0]!);
  for (const [u, v] of clumps) {
    const [x, y] = [cx + u * (rx - size / 2), cy + v * (ry - size / 2)];
    const lit = Math.max(0, Math.min(2, Math.round(1.1 - v * 1.1 - u * 0.5)));
    out.oval(x, y, size, size * 0.8, steps[lit]!).oval(x - 0.6, y - 1, size * 0.8, size * 0.58, steps[lit + 1]!);
  }
}

/** A broad tree with its foot at the given place. */
export function tree(out: Picture, x: number, foot: number, size: number, color: number, rng: Rng): void {
  const bark = tones(0x886040);
  shadow(out, x + size * 0.2, foot, size * 0.9, size * 0.16);
  for (let up = 0; up < size * 1.1; up++) {
    const half = Math.max(1, Math.round(size * (0.1 + 0.1 * Math.exp(-up / 2.5))));
    out
      .rect(x - half, foot - up, half * 2, 1, bark[up > size * 0.55 ? 1 : 3])
      .rect(x + half / 3, foot - up, half * 0.66, 1, bark[1]);
  }
  foliage(out, x, foot - size * 1.35, size, size * 0.75, color, rng);
}

export function shadow(out: Picture, cx: number, cy: number, rx: number, ry: number): void {
  out.each(cx - rx, cy - ry, rx * 2 + 1, ry * 2 + 1, (x, y) => {
    if (((x - cx) / rx) ** 2 + ((y - cy) / ry) ** 2 < 1) veil(out, x, y, 0x183048, 0.25);
  });
}
