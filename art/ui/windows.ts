import { fromHex, toHex } from "../color";
import { Picture } from "./picture";
import type { Frames } from "./sheet";
import type { Theme } from "./theme";

export const WINDOW_TYPES = [1, 2, 3, 4, 5] as const;
export const VARIANTS = ["", "_thin", "_xthin"] as const;
export type Variant = (typeof VARIANTS)[number];

const lighter = (color: number, by: number): number => {
  const { l, c, h } = fromHex(color);
  return toHex({ l: Math.min(0.98, l + by), c, h });
};

/** Draws a frame of any size, as wide as its variant says. The fill inside is one colour, so that it can be stretched. */
export function framed(theme: Theme, type: number, variant: Variant, w: number, h: number): Picture {
  const [light, dark] = theme.frames[type - 1]!;
  const out = new Picture(w, h);
  const shine = lighter(light, theme.legacy ? 0.12 : 0.09);
  const band = { "": theme.legacy ? 2 : 3, _thin: 2, _xthin: 1 }[variant];
  const cut = variant === "_xthin" ? 1 : 2;
  out.plate(0, 0, w, h, cut + (variant === "" && !theme.legacy ? 1 : 0), theme.ink);
  for (let i = 0; i < band; i++) {
    out.plate(1 + i, 1 + i, w - 2 - 2 * i, h - 2 - 2 * i, Math.max(0, cut - i), dark);
    // Light falls from the top left: two sides bright, two dark.
    out.rect(1 + i + cut, 1 + i, w - 2 - 2 * i - 2 * cut, 1, i === 0 ? shine : light);
    out.rect(1 + i, 1 + i + cut, 1, h - 2 - 2 * i - 2 * cut, i === 0 ? shine : light);
    if (i === 0 && band > 1) {
      out.rect(w - 2, 1 + cut, 1, h - 2 - 2 * cut, light);
      out.rect(1 + cut, h - 2, w - 2 - 2 * cut, 1, dark);
    }
  }
  if (band > 1) {
    out.dot(2, 2, light);
    out.dot(w - 3, 2, light);
    out.dot(2, h - 3, light);
  }
  const inner = 1 + band;
  out.plate(inner, inner, w - 2 * inner, h - 2 * inner, 1, theme.legacy ? dark : theme.ink);
  out.plate(inner + 1, inner + 1, w - 2 * inner - 2, h - 2 * inner - 2, 1, theme.deep);
  const rim = variant === "" && !theme.legacy ? 2 : 1;
  out.rect(inner + rim, inner + 2, w - 2 * inner - 2 * rim, h - 2 * inner - 3, theme.fill);
  if (variant === "" && !theme.legacy) {
    // A stud in each corner holds the frame together.
    for (const [x, y] of [
      [inner, inner],
      [w - inner - 2, inner],
      [inner, h - inner - 2],
      [w - inner - 2, h - inner - 2],
    ] as const) {
      out.rect(x, y, 2, 2, dark);
      out.dot(x, y, shine);
    }
  }
  return out;
}

/** Just large enough to be stretched between its corners. */
export function windowPicture(theme: Theme, type: number, variant: Variant): Picture {
  const size = theme.corner * 2 + 8;
  return framed(theme, type, variant, size, size);
}

const speech = (theme: Theme): Theme => ({
  ...theme,
  fill: theme.speech,
  deep: theme.legacy ? lighter(theme.speech, -0.06) : theme.deep,
});

export function messageWindow(theme: Theme): Frames {
  return Object.fromEntries(WINDOW_TYPES.map((type) => [String(type), framed(speech(theme), type, "", 320, 48)]));
}

export function nameBox(theme: Theme): Frames {
  return Object.fromEntries(WINDOW_TYPES.map((type) => [String(type), framed(speech(theme), type, "_thin", 24, 16)]));
}
