import { clamp, lerp } from "./vec";

/** Lightness 0 to 1, colourfulness 0 to about 0.3, hue in degrees: even steps look even. */
export interface Lch {
  l: number;
  c: number;
  h: number;
}

const toLinear = (v: number) => (v <= 0.04045 ? v / 12.92 : ((v + 0.055) / 1.055) ** 2.4);
const toGamma = (v: number) => (v <= 0.0031308 ? v * 12.92 : 1.055 * v ** (1 / 2.4) - 0.055);

export function fromHex(rgb: number): Lch {
  const r = toLinear(((rgb >> 16) & 255) / 255);
  const g = toLinear(((rgb >> 8) & 255) / 255);
  const b = toLinear((rgb & 255) / 255);
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
  const A = 1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s;
  const B = 0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s;
  return {
    l: 0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s,
    c: Math.hypot(A, B),
    h: ((Math.atan2(B, A) * 180) / Math.PI + 360) % 360,
  };
}

export function toHex({ l, c, h }: Lch): number {
  // Colours outside the screen's range lose colourfulness, not lightness.
  for (let k = c; ; k -= 0.01) {
    const a = Math.max(k, 0) * Math.cos((h * Math.PI) / 180);
    const b = Math.max(k, 0) * Math.sin((h * Math.PI) / 180);
    const L = (l + 0.3963377774 * a + 0.2158037573 * b) ** 3;
    const M = (l - 0.1055613458 * a - 0.0638541728 * b) ** 3;
    const S = (l - 0.0894841775 * a - 1.291485548 * b) ** 3;
    const rgb = [
      4.0767416621 * L - 3.3077115913 * M + 0.2309699292 * S,
      -1.2684380046 * L + 2.6097574011 * M - 0.3413193965 * S,
      -0.0041960863 * L - 0.7034186147 * M + 1.707614701 * S,
    ];
    if (k <= 0 || rgb.every((v) => v > -0.002 && v < 1.002)) {
      const [r, g, bl] = rgb.map((v) => Math.round(255 * clamp(toGamma(clamp(v, 0, 1)), 0, 1)));
      return (r << 16) | (g << 8) | bl;
    }
  }
}

/** Moves a hue some way towards another, the short way round. */
export function towardsHue(h: number, to: number, share: number): number {
  const d = ((to - h + 540) % 360) - 180;
  return (h + d * share + 360) % 360;
}

/** How many tones a ramp has: outline, deep shade, shade, base, light, shine. */
export const TONES = 6;

/**
 * Six tones of one colour. Shade leans towards violet and grows richer, light leans towards
 * yellow and grows paler, as under a warm sun and a blue sky.
 */
export function ramp(base: number, contrast = 1): number[] {
  const b = fromHex(base);
  const tone = (dl: number, dc: number, hue: number, share: number): number =>
    toHex({
      l: clamp(b.l + dl * contrast, 0.12, 0.985),
      c: b.c * dc,
      h: b.c < 0.02 ? hue : towardsHue(b.h, hue, share),
    });
  const line = toHex({
    l: lerp(0.2, b.l * 0.42, 0.45),
    c: Math.min(b.c * 0.65 + 0.02, 0.1),
    h: towardsHue(b.h, 290, 0.3),
  });
  return [
    line,
    tone(-0.25, 0.92, 285, 0.24),
    tone(-0.125, 1.02, 285, 0.12),
    tone(0, 1, 285, 0),
    tone(0.085, 0.86, 95, 0.13),
    tone(0.16, 0.55, 95, 0.25),
  ];
}
