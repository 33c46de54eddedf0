import { ramp } from "../color";
import { Pixels } from "../pixels";
import { Rng } from "../random";
import { clamp } from "../vec";

/** Move animations cut their pictures from a sheet of frames this large. */
export const FRAME = 96;

/** How much light a burst gives at a place in its frame (-1 to 1 across) at time k (0 to 1). */
type Glow = (x: number, y: number, k: number, rng: Rng) => number;

const spokes = (n: number, turn: number, x: number, y: number): number =>
  Math.abs(Math.cos((Math.atan2(y, x) + turn) * (n / 2)));

export const BURSTS = {
  /** Fire: swells, tears and rises. */
  blaze: (x, y, k) => {
    const r = Math.hypot(x * 1.2, y + 0.35 * k);
    const lick = 0.16 * Math.sin(x * 13 + k * 9) * Math.sin(y * 9 - k * 14);
    return (
      1.15 - (r + lick) / (0.25 + 0.6 * Math.sqrt(k)) - Math.max(0, k - 0.45) * 1.8 + (r < k * 0.55 - 0.12 ? -k : 0)
    );
  },
  /** A ring that runs outward. */
  wave: (x, y, k) => 1 - Math.abs(Math.hypot(x, y * 1.5) - k * 0.92) / (0.2 * (1.2 - k)),
  /** A star that flares and shrinks to a cross. */
  spark: (x, y, k) => {
    const r = Math.hypot(x, y);
    const size = Math.sin(Math.PI * Math.min(1, k * 1.1));
    return (
      1 -
      r / (size * (0.16 + 0.72 * spokes(4, k * 0.8, x, y) ** 9 + 0.3 * spokes(4, k * 0.8 + Math.PI / 4, x, y) ** 12))
    );
  },
  /** A crescent cut. */
  slash: (x, y, k) => {
    const a = (Math.atan2(y - 0.28, x + 0.2) + Math.PI) / (2 * Math.PI);
    const at = clamp(k * 1.5 - (a - 0.42) * 2.6, 0, 1);
    const thick = 0.17 * Math.sin(Math.PI * at);
    return thick <= 0.005 ? -1 : 1 - Math.abs(Math.hypot(x + 0.2, y - 0.28) - 0.7) / thick;
  },
  /** Shards that fly apart. */
  shards: (x, y, k) => {
    const n = 9;
    const a = Math.atan2(y, x);
    const i = Math.round((a / (2 * Math.PI)) * n);
    const off = a - (i / n) * 2 * Math.PI;
    const r = Math.hypot(x, y);
    const far = (0.25 + 0.62 * Math.sqrt(k)) * (1 - 0.12 * ((i + n) % 3));
    return 1 - Math.abs(off) * r * 11 - Math.abs(r - far) * (4.2 + k * 3);
  },
} satisfies Record<string, Glow>;

/** A row of frames, brightest at heart, in the colours of an element. */
export function drawBurst(name: keyof typeof BURSTS, color: number, frames = 8): Pixels {
  const img = new Pixels(FRAME * frames, FRAME);
  const [, deep, shade, base, light, shine] = ramp(color).map((c) => img.color(c));
  const white = img.color(0xfffefa);
  const tones = [deep, shade, base, light, shine, white];
  const glow: Glow = BURSTS[name];
  const rng = new Rng(name);
  for (let f = 0; f < frames; f++) {
    const k = (f + 0.5) / frames;
    for (let y = 0; y < FRAME; y++) {
      for (let x = 0; x < FRAME; x++) {
        const v = glow((x + 0.5) / 48 - 1, (y + 0.5) / 48 - 1, k, rng);
        if (v > 0) {
          img.set(f * FRAME + x, y, tones[Math.min(5, Math.floor(v * 7))]);
        }
      }
    }
  }
  return img;
}
