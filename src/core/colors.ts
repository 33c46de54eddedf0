export type Rgb = [red: number, green: number, blue: number];

export interface Rgba {
  r: number;
  g: number;
  b: number;
  a: number;
}

/** Reads six hexadecimal digits without a hash sign; anything else is black. */
export function rgbHexToRgba(hex: string): Rgba {
  const color = /^[\da-f]{6}$/i.test(hex) ? Number.parseInt(hex, 16) : 0;
  return { r: color >> 16, g: (color >> 8) & 255, b: color & 255, a: 255 };
}

/** Hue in degrees, saturation from 0 to 1, and the value on the scale of the components given. */
export function rgbToHsv(r: number, g: number, b: number): [hue: number, saturation: number, value: number] {
  const value = Math.max(r, g, b);
  const range = value - Math.min(r, g, b);
  if (range === 0) {
    return [0, 0, value];
  }
  const sixth = value === r ? (g - b) / range : value === g ? 2 + (b - r) / range : 4 + (r - g) / range;
  return [60 * (sixth < 0 ? sixth + 6 : sixth), range / value, value];
}

/** Hue in degrees, saturation and lightness from 0 to 1. */
export function hslToHex(h: number, s: number, l: number): string {
  const spread = s * Math.min(l, 1 - l);
  const component = (k: number): string => {
    const m = (k + h / 30) % 12;
    const share = l - spread * Math.max(-1, Math.min(m - 3, 9 - m, 1));
    return Math.round(share * 255)
      .toString(16)
      .padStart(2, "0");
  };
  return `#${component(0)}${component(8)}${component(4)}`;
}

/** How different two colours look, weighted as the eye weighs red, green and blue. From 255 on they are unrelated. */
export function deltaRgb(rgb1: readonly number[], rgb2: readonly number[]): number {
  const [r, g, b] = [0, 1, 2].map((i) => rgb1[i]! - rgb2[i]!) as Rgb;
  const redness = (rgb1[0]! + rgb2[0]!) / 512;
  return Math.sqrt((2 + redness) * r * r + 4 * g * g + (3 - redness) * b * b);
}
