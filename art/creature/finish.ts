import { Pixels } from "../pixels";
import type { Camera, Layers } from "../render";
import { cameraAxes } from "../render";
import { Ink, type Sculpt } from "../sculpt";
import { dot } from "../vec";
import { TONES } from "../color";
import { EYES, MARKS } from "./eyes";

/** Fixed places in every creature's palette, so that one palette can be put in another's stead. */
const INKS = 8;
export const SLOT = {
  ink: (ink: Ink, tone: number) => 1 + ink * TONES + tone,
  white: 1 + INKS * TONES,
  black: 2 + INKS * TONES,
  iris: 3 + INKS * TONES,
  irisDark: 4 + INKS * TONES,
  count: 5 + INKS * TONES,
};

const STEPS = [-0.12, 0.2, 0.72, 0.93];

/**
 * Turns the renderer's layers into palette indexes with outlines, then puts the face on.
 * With `solid`, the glow ink is a colour like the others and not a light.
 */
export function finish(layers: Layers, sculpt: Sculpt, cam: Camera, colors: number[], solid = false): Pixels {
  const { w, h, ink, light, depth, front, group, dim } = layers;
  const img = new Pixels(w, h, colors);
  const tone = new Int8Array(w * h).fill(-1);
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
  for (let pass = 1; pass <= 14; pass++) {
    for (let i = 0; i < w * h; i++) {
      if (
        ink[i] === lit &&
        rim[i] === 0 &&
        (!inner(i) || around.some((d) => ink[i + d] !== lit || (rim[i + d] > 0 && rim[i + d] < pass)))
      ) {
        rim[i] = pass;
        deepest = pass;
      }
    }
  }
  const heat = Math.min(1, 6 / (deepest || 1));

  for (let i = 0; i < w * h; i++) {
    if (ink[i] < 0) {
      continue;
    }
    if (ink[i] === lit) {
      img.data[i] = SLOT.ink(Ink.GLOW, rim[i] === 1 ? 1 : Math.min(5, 1 + Math.round((rim[i] - 1) * heat)));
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
      if (gap > 5) {
        t = 0;
      } else if (gap > 1.6) {
        t = Math.max(1, Math.min(t - 1, 1));
      }
    }
    img.data[i] = SLOT.ink(ink[i], t);
  }

  // Outline outside the shape: dark, but softer where the light falls on the edge.
  for (let i = 0; i < w * h; i++) {
    if (ink[i] >= 0 || !inner(i)) {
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
    }
  }
  face(img, layers, sculpt, cam);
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
        const same = [-1, 1, -w, w].filter((d) => tone[i + d] >= 0);
        const alike = same.filter((d) => tone[i + d] === tone[i]).length;
        if (alike <= 1 && same.length >= 3) {
          const counts = new Map<number, number>();
          for (const d of same) {
            counts.set(tone[i + d], (counts.get(tone[i + d]) ?? 0) + 1);
          }
          const [most, n] = [...counts].sort((a, b) => b[1] - a[1])[0];
          if (n >= 2) {
            tone[i] = most;
          }
        }
        const kin = [-1, 1, -w, w].filter((d) => ink[i + d] === ink[i]).length;
        if (kin === 0 && ink[i - 1] >= 0 && ink[i - 1] === ink[i + 1]) {
          ink[i] = ink[i - 1];
        }
      }
    }
  }
}

function face(img: Pixels, layers: Layers, sculpt: Sculpt, cam: Camera): void {
  const { right, up, out } = cameraAxes(cam.yaw, cam.pitch);
  const place = (p: readonly [number, number, number]) => ({
    x: cam.x + dot(p, right) * cam.scale,
    y: cam.y - dot(p, up) * cam.scale,
    z: dot(p, out) * cam.scale,
  });
  // The face lies on whatever surface is there, unless something hides it.
  const under = (p: { x: number; y: number; z: number }, group: number): number => {
    const x = Math.round(p.x);
    const y = Math.round(p.y);
    const k = y * img.w + x;
    const near = x >= 0 && y >= 0 && x < img.w && y < img.h && layers.ink[k] >= 0;
    return near && layers.depth[k] < p.z + cam.scale * (group < 0 ? 4.5 : 1.5) ? layers.group[k] : group;
  };
  const stamp = (rows: readonly string[], cx: number, cy: number, group: number, mirror: boolean, drop: number) => {
    const width = rows[0].length;
    const cols = [...Array(width).keys()].filter((c) => !(drop > 0 && c >= width - 1 - drop && c < width - 1));
    const x0 = Math.round(cx - cols.length / 2);
    const y0 = Math.round(cy - rows.length / 2);
    rows.forEach((row, j) =>
      cols.forEach((col, i) => {
        const x = x0 + (mirror ? cols.length - 1 - i : i);
        const y = y0 + j;
        const k = y * img.w + x;
        const ch = row[col];
        if (ch === "." || x < 0 || y < 0 || x >= img.w || y >= img.h || layers.group[k] !== group) {
          return;
        }
        img.data[k] =
          ch === "K"
            ? SLOT.black
            : ch === "W"
              ? SLOT.white
              : ch === "I"
                ? SLOT.iris
                : ch === "D"
                  ? SLOT.irisDark
                  : SLOT.ink(Ink.ACCENT, 3);
      }),
    );
  };
  for (const m of sculpt.marks) {
    const toward = dot(m.facing, out);
    if (toward < 0.2) {
      continue;
    }
    const p = place(m.at);
    stamp(MARKS[m.style], p.x, p.y, under(p, m.group), false, toward < 0.5 ? 1 : 0);
  }
  for (const e of sculpt.eyes) {
    const toward = dot(e.facing, out);
    if (toward < 0.12) {
      continue;
    }
    const p = place(e.at);
    const sizes = EYES[e.style];
    const step = Math.max(0, Math.min(sizes.length - 1, Math.round(e.size * cam.scale) - 2));
    const rows = sizes[step];
    const mirror = e.side < 0;
    const drop = rows[0].length < 3 ? 0 : toward < 0.42 ? Math.min(2, rows[0].length - 2) : toward < 0.68 ? 1 : 0;
    stamp(rows, p.x, p.y, under(p, e.group), mirror, drop);
  }
}
