import { Pixels } from "../pixels";
import type { Camera, Layers } from "../render";

import { Ink, type Sculpt } from "../sculpt";

import { SLOT } from "./slots";
import { faceOf, putFace } from "./face";

/** The light above which a surface takes the next tone: shade, base, light, shine. */
const STEPS = [-0.3, 0.26, 0.8, 0.97];

/**
 * Turns the renderer's layers into palette indexes with outlines, then puts the face on.
 * With `solid`, the glow ink is a colour like the others and not a light.
 */
export function finish(layers: Layers, sculpt: Sculpt, cam: Camera, colors: number[], solid = false): Pixels {
  return putFace(inked(layers, colors, solid), faceOf(layers, sculpt, cam, colors), layers, sculpt, cam);
}

/** The figure without its face. */
export function inked(layers: Layers, colors: number[], solid = false): Pixels {
  const { w, h, ink, light, depth, front, group, dim } = layers;
  const img = new Pixels(w, h, colors);
  const tone = new Int8Array(w * h).fill(-1);
  // Small pictures have room for few lines inside.
  const calm = h < 32 ? 2.2 : 1;
  const around = [-1, 1, -w, w];
  const lit = solid ? -2 : Ink.GLOW;
  const inner = (i: number) => i % w > 0 && i % w < w - 1 && i >= w && i < w * (h - 1);

  for (let i = 0; i < w * h; i++) {
    if (ink[i] < 0 || ink[i] === lit) {
      continue;
    }
    let t = 1;
    while (t < 5 && light[i] > STEPS[t - 1]) {
      t++;
    }
    tone[i] = t;
  }
  settle(tone, ink, w, h);
  for (let i = 0; i < w * h; i++) {
    if (dim[i] && tone[i] > 1) {
      tone[i]--;
    }
  }

  // Flames are brightest at heart: their tone is the way to their rim.
  const rim = new Uint8Array(w * h);
  let deepest = 0;
  let unreached: number[] = [];
  ink.forEach((own, i) => own === lit && unreached.push(i));
  while (unreached.length > 0 && deepest < 14) {
    const next = unreached.filter((i) => !inner(i) || around.some((d) => ink[i + d] !== lit || rim[i + d] > 0));
    deepest++;
    next.forEach((i) => (rim[i] = deepest));
    unreached = unreached.filter((i) => rim[i] === 0);
  }
  const heat = Math.min(1, 3.4 / (deepest || 1));

  for (let i = 0; i < w * h; i++) {
    if (ink[i] < 0) {
      continue;
    }
    if (ink[i] === lit) {
      img.data[i] = SLOT.ink(Ink.GLOW, Math.min(5, 2 + Math.round(((rim[i] || deepest) - 1) * heat)));
      continue;
    }
    let t = tone[i];
    if (inner(i)) {
      let gap = 0;
      for (const d of around) {
        if (ink[i + d] < 0 || ink[i + d] === lit) {
          continue;
        }
        const step = depth[i + d] - depth[i];
        // Within one melted body only a real overlap counts, not its own roundness.
        if (group[i + d] !== group[i] || (front[i] > 0.45 && step > 3.5)) {
          gap = Math.max(gap, step);
        }
      }
      if (gap > 3.6 * calm) {
        t = 0;
      } else if (gap > 1.2 * calm) {
        t = 1;
      } else if (t < 3 && ink[i + 1] < 0 && ink[i - 1] >= 0 && ink[i - 2] >= 0) {
        // The sky lights the far rim, which keeps dark figures apart from their outline.
        t++;
      }
    }
    img.data[i] = SLOT.ink(ink[i], t);
  }

  // Outline outside the shape: dark, but softer where the light falls on the edge.
  for (let i = 0; i < w * h; i++) {
    // Where all four neighbours are clear, their inks are all -1. The top row is for the outline of a tall icon.
    if (ink[i] >= 0 || (ink[i - 1] & ink[i + 1] & ink[i - w] & ink[i + w]) < 0 || !inner(i < w ? i + w : i)) {
      continue;
    }
    let best = -1;
    for (const d of around) {
      if (ink[i + d] >= 0 && ink[i + d] !== lit && (best < 0 || depth[i + d] > depth[best])) {
        best = i + d;
      }
    }
    if (best >= 0) {
      const soft = light[best] > 0.86 && (ink[i + w] >= 0 || ink[i + 1] >= 0);
      img.data[i] = SLOT.ink(ink[best], soft ? 1 : 0);
    } else if (around.some((d) => ink[i + d] === lit)) {
      img.data[i] = SLOT.ink(Ink.GLOW, 0);
    }
  }
  return img;
}

/** Takes out single pixels that differ from all they touch. */
function settle(tone: Int8Array, ink: Int8Array, w: number, h: number): void {
  for (let pass = 0; pass < 2; pass++) {
    for (let y = 1; y < h - 1; y++) {
      for (let x = 1; x < w - 1; x++) {
        const i = y * w + x;
        if (tone[i] < 0) {
          continue;
        }
        const [left, right, above, below] = [tone[i - 1], tone[i + 1], tone[i - w], tone[i + w]];
        const count = (t: number): number => +(left === t) + +(right === t) + +(above === t) + +(below === t);
        if (count(tone[i]) <= 1 && count(-1) <= 1) {
          tone[i] = [left, right, above].find((t) => t >= 0 && count(t) >= 2) ?? tone[i];
        }
        const alone = ink[i - w] !== ink[i] && ink[i + w] !== ink[i];
        if (alone && ink[i - 1] >= 0 && ink[i - 1] === ink[i + 1] && tone[i - 1] >= 0) {
          ink[i] = ink[i - 1];
        }
      }
    }
  }
}
