import { Picture } from "../ui/picture";
import { type Build, solid, type Stuff } from "../ui/solid";
import type { Glow } from "./glows";

/** Animations cut their pictures from a sheet of frames this large. */
export const FRAME = 96;
const COLUMNS = 8;

export const GOLD: Stuff = { body: 0xf0b830, accent: 0xfff0a0, glow: 0xf8d860 };
export const ROSE: Stuff = { body: 0xf86090, accent: 0xffd0e0, glow: 0xffa0c0 };

/** A light at one moment, in six colours from its rim to its heart. `size` 1 fills the frame. */
export function lit(glow: Glow, colors: readonly number[], k = 0.5, size = 1): Picture {
  const out = new Picture(FRAME, FRAME);
  out.each(0, 0, FRAME, FRAME, (x, y) => {
    const [across, down] = [((x + 0.5) / 48 - 1) / size, ((y + 0.5) / 48 - 1) / size];
    const light = Math.max(Math.abs(across), Math.abs(down)) > 1 ? 0 : glow(across, down, k);
    if (light > 0) out.dot(x, y, colors[Math.min(5, Math.floor(light * 6.6))]!);
  });
  return out;
}

/** The same light from its beginning to its end. */
export const shining = (glow: Glow, colors: readonly number[], count: number, size = 1): Picture[] =>
  Array.from({ length: count }, (_, i) => lit(glow, colors, (i + 0.5) / count, size));

export const built = (build: Build, stuff: Stuff, scale: number, turn = 0): Picture =>
  solid(FRAME, stuff, (s, j) => build(s, j.turn(0, 0, turn)), scale, 0);

/** Holes in the list stay clear. */
export function toSheet(frames: readonly (Picture | undefined)[]): Picture {
  const columns = Math.min(COLUMNS, frames.length);
  const out = new Picture(columns * FRAME, Math.ceil(frames.length / columns) * FRAME);
  frames.forEach((frame, i) => frame && out.draw(frame, (i % columns) * FRAME, Math.floor(i / columns) * FRAME));
  return out;
}
