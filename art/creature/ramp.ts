import { fromHex, toHex, towardsHue } from "../color";
import { clamp } from "../vec";

const VIOLET = 290;
const SUNLIGHT = 95;

/**
 * The six tones of a coat: outline, deep shade, shade, base, light, shine. Blacks are lifted until they have room for a
 * shade, and greys get a tint, so that neither a crow nor a boulder is a dull patch.
 */
export function ramp(pigment: number): number[] {
  const own = fromHex(pigment);
  const l = own.l < 0.55 ? 0.55 - (0.55 - own.l) * 0.55 : own.l;
  const c = l > 0.88 ? own.c : Math.max(own.c * 1.1, Math.min(0.065, own.c * 1.3 + 0.016));
  const h = own.c < 0.008 ? VIOLET - 15 : own.h;
  // Yellows deepen towards red, where violet would turn them to mud; whites take the colour of the sky.
  const warm = h > 30 && h < 112;
  const shade = (depth: number): number =>
    toHex({
      l: l - depth * clamp(l * 0.17, 0.1, 0.125),
      c: Math.max(c * (1.08 - depth * 0.06), 0.025 + depth * 0.012),
      h: own.c < 0.015 ? VIOLET - 10 : warm ? h - depth * 15 : towardsHue(h, VIOLET, depth * 0.11),
    });
  const light = (height: number): number =>
    toHex({
      l: Math.min(0.985, l + height * (l < 0.6 ? 0.11 : 0.08)),
      c: c * (1.05 - height * 0.22),
      h: c < 0.06 ? h : towardsHue(h, SUNLIGHT, height * 0.11),
    });
  const outline = toHex({
    l: 0.11 + l * 0.2,
    c: Math.min(c * 0.5 + 0.025, 0.08),
    h: warm ? h - 40 : towardsHue(h, VIOLET, 0.3),
  });
  return [outline, shade(2), shade(1), toHex({ l, c, h }), light(1), light(2.3)];
}
