import { ramp } from "../color";
import type { Pixels } from "../pixels";
import type { Rng } from "../random";

/** A painter lays one layer over the picture; `y` is where the layer stands. */
export type Painter = (img: Pixels, y: number, color: number, rng: Rng) => void;

const tones = (img: Pixels, color: number): number[] => ramp(color, 0.8).map((c) => img.color(c));

/** Smooth rolling height for a layer's upper edge. */
function roll(rng: Rng, rough: number): (x: number) => number {
  const waves = [1, 2, 3.7, 7.1].map((f, i) => ({
    f: (f * Math.PI * 2) / 320,
    a: rough / (i + 1),
    p: rng.range(0, 6.28),
  }));
  return (x) => waves.reduce((s, w) => s + Math.sin(x * w.f + w.p) * w.a, 0);
}

/** Two colours meeting in a weave of pixels instead of a hard edge. */
export const weave = (x: number, y: number, share: number): boolean => {
  const grid = [0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5];
  return share > (grid[(y & 3) * 4 + (x & 3)] + 0.5) / 16;
};

export function sky(img: Pixels, top: number, bottom: number, down: number): void {
  const steps = 7;
  const mix = (a: number, b: number, t: number) =>
    [16, 8, 0].reduce((c, s) => c | (Math.round(((a >> s) & 255) * (1 - t) + ((b >> s) & 255) * t) << s), 0);
  const bands = Array.from({ length: steps }, (_, i) => img.color(mix(top, bottom, i / (steps - 1))));
  for (let y = 0; y < down; y++) {
    const at = (y / down) * (steps - 1);
    for (let x = 0; x < img.w; x++) {
      img.set(x, y, bands[Math.floor(at) + (weave(x, y, at % 1) ? 1 : 0)]);
    }
  }
}

const clouds: Painter = (img, y, color, rng) => {
  const [, , low, , , high] = tones(img, color);
  for (let n = 0; n < 5; n++) {
    const cx = rng.int(320);
    const cy = rng.range(y * 0.12, y * 0.55);
    const puffs = Array.from({ length: 6 }, (_, i) => ({
      x: cx + (i - 2.5) * 8 + rng.range(-2, 2),
      y: cy - rng.range(0, 4),
      r: 4 + rng.range(0, 5) * (1 - Math.abs(i - 2.5) / 4),
    }));
    for (let py = Math.floor(cy - 12); py < cy + 3; py++) {
      for (let px = cx - 32; px < cx + 32; px++) {
        const over = (dx: number, dy: number) =>
          puffs.some((p) => (px + dx - p.x) ** 2 + (py + dy - p.y) ** 2 < p.r * p.r);
        if (over(0, 0)) {
          img.set(px, py, over(2, 3) && py < cy ? high : low);
        }
      }
    }
  }
};

const mountains: Painter = (img, y, color, rng) => {
  const [, deep, shade, base, light, shine] = tones(img, color);
  const peaks = Array.from({ length: 9 }, (_, i) => ({
    x: i * 40 + rng.range(-14, 14),
    h: rng.range(16, 40),
    lean: rng.range(-4, 4),
  })).sort((a, b) => b.h - a.h);
  for (const p of peaks) {
    const rough = roll(rng, 1.6);
    for (let py = Math.floor(y - p.h); py <= y; py++) {
      const down = py - (y - p.h);
      const half = down * 1.05;
      const ridge = p.x + p.lean * (down / p.h) + rough(py * 7) * 1.4;
      for (let px = Math.ceil(p.x - half + rough(py * 9)); px <= p.x + half + rough(py * 5 + 99); px++) {
        const lit = px < ridge;
        const snow = down < p.h * 0.28 + rough(px * 11) * 2;
        img.set(
          px,
          py,
          snow ? (lit ? shine : light) : lit ? (ridge - px < 2 ? light : base) : px - ridge > half * 0.7 ? deep : shade,
        );
      }
    }
  }
};

const hills: Painter = (img, y, color, rng) => {
  const [, , shade, base, light] = tones(img, color);
  for (const [lift, body, edge] of [
    [10, shade, base],
    [3, base, light],
  ] as const) {
    const edgeAt = roll(rng, 4);
    for (let x = 0; x < img.w; x++) {
      const top = Math.round(y - lift - 4 + edgeAt(x));
      for (let py = top; py <= y; py++) {
        img.set(x, py, py < top + 2 ? edge : body);
      }
    }
  }
};

const canopy: Painter = (img, y, color, rng) => {
  const [line, deep, shade, base, light] = tones(img, color);
  for (const [lift, size, tone] of [
    [11, 9, 1],
    [3, 11, 0],
  ] as const) {
    for (let x = -6; x < 330; x += size * 1.25) {
      const cx = x + rng.range(-3, 3);
      const r = size * rng.range(0.8, 1.15);
      const cy = y - lift - r * 0.9 + rng.range(-3, 2);
      img.fill(Math.round(cx - 1), Math.round(cy), 3, Math.round(y - cy), tone ? deep : line);
      for (let py = -r; py <= r; py++) {
        for (let px = -r; px <= r; px++) {
          const edge = Math.hypot(px, py * 1.08) + Math.sin(Math.atan2(py, px) * 7 + x) * 0.9;
          if (edge < r) {
            const lit = (-px * 0.6 - py) / r + Math.sin(px * 1.4 + x) * Math.sin(py * 1.3) * 0.32;
            img.set(
              Math.round(cx + px),
              Math.round(cy + py),
              lit > 0.62 && !tone
                ? light
                : lit > 0.1
                  ? tone
                    ? shade
                    : base
                  : lit > -0.5
                    ? tone
                      ? deep
                      : shade
                    : deep,
            );
          }
        }
      }
    }
  }
};

const pines: Painter = (img, y, color, rng) => {
  const [line, deep, shade, base, light] = tones(img, color);
  for (const row of [1, 0]) {
    for (let x = row * 5 - 4; x < 328; x += 11) {
      const cx = Math.round(x + rng.range(-3, 3));
      const h = Math.round(rng.range(18, 30) - row * -6);
      const foot = y - row * 4;
      img.fill(cx, foot - 3, 1, 3, line);
      for (let d = 0; d < h; d++) {
        const tier = (d % 7) / 7;
        const half = (d / h) * 6 * (0.62 + tier * 0.5);
        for (let px = Math.ceil(-half); px <= half; px++) {
          img.set(
            cx + px,
            foot - 3 - h + d,
            row ? (px < 0 ? shade : deep) : d % 7 > 4 && px < 0 ? light : px < half * 0.2 ? base : shade,
          );
        }
      }
    }
  }
};

const city: Painter = (img, y, color, rng) => {
  const [, deep, shade, base, , shine] = tones(img, color);
  for (const [body, side, tall] of [
    [shade, deep, 44],
    [base, shade, 30],
  ] as const) {
    for (let x = -4; x < 320;) {
      const w = 12 + rng.int(16);
      const h = Math.round(rng.range(tall * 0.45, tall));
      img.fill(x, y - h, w, h + 1, body);
      img.fill(x + w - 3, y - h, 3, h + 1, side);
      for (let wy = y - h + 4; wy < y - 3; wy += 5) {
        for (let wx = x + 2; wx < x + w - 5; wx += 4) {
          img.fill(wx, wy, 2, 2, rng.chance(0.55) ? shine : side);
        }
      }
      x += w + rng.int(5);
    }
  }
};

const dunes: Painter = (img, y, color, rng) => {
  const [, , shade, base, light] = tones(img, color);
  for (const lift of [9, 2]) {
    for (let n = 0; n < 5; n++) {
      const cx = n * 72 + rng.range(-20, 20);
      const w = rng.range(50, 80);
      for (let x = -w; x < w; x++) {
        const top = y - lift - Math.round(11 * Math.cos((x / w) * 1.57) ** 1.5);
        for (let py = top; py <= y; py++) {
          img.set(Math.round(cx + x), py, x > (py - top) * 1.5 + 4 ? shade : py === top ? light : base);
        }
      }
    }
  }
};

const cave: Painter = (img, y, color, rng) => {
  const [line, deep, shade, base, light] = tones(img, color);
  img.fill(0, 0, 320, y + 1, deep);
  for (let n = 0; n < 150; n++) {
    const x = rng.int(320);
    const py = rng.int(y);
    const w = 5 + rng.int(16);
    img.fill(x, py, w, 1, shade);
    img.fill(x + 1, py + 1, w - 2, 1 + rng.int(3), line);
  }
  const spike = (x: number, from: number, h: number, w: number, way: number) => {
    for (let d = 0; d < h; d++) {
      const half = w * (1 - d / h) ** 1.2;
      for (let px = Math.ceil(-half); px <= half; px++) {
        img.set(x + px, from + d * way, px < -half * 0.3 ? light : px < half * 0.35 ? base : shade);
      }
    }
  };
  for (let x = 0; x < 320; x += 13) {
    spike(x + rng.int(9), 0, 8 + rng.int(34), 3 + rng.int(4), 1);
    if (rng.chance(0.55)) {
      spike(x + rng.int(9), y, 5 + rng.int(20), 3 + rng.int(4), -1);
    }
  }
};

const hall: Painter = (img, y, color, rng) => {
  const [line, deep, shade, base, light, shine] = tones(img, color);
  img.fill(0, 0, 320, y + 1, shade);
  for (let x = 0; x < 320; x += 40) {
    img.fill(x, 0, 10, y + 1, base);
    img.fill(x, 0, 2, y + 1, light);
    img.fill(x + 9, 0, 1, y + 1, deep);
    img.fill(x + 14, 10, 22, y - 22, deep);
    img.fill(x + 15, 11, 20, y - 24, line);
    for (let n = 0; n < 7; n++) {
      img.fill(x + 17 + rng.int(15), 14 + rng.int(y - 32), 2, 1, rng.chance(0.5) ? shine : base);
    }
  }
  img.fill(0, y - 7, 320, 2, light);
  img.fill(0, y - 5, 320, 6, deep);
};

const sea: Painter = (img, y, color, rng) => {
  const [, , shade, base, , shine] = tones(img, color);
  img.fill(0, y - 12, 320, 13, base);
  for (let n = 0; n < 60; n++) {
    const py = y - 11 + rng.int(11);
    img.fill(rng.int(320), py, 3 + rng.int(10), 1, rng.chance(0.3) ? shine : shade);
  }
};

const stars: Painter = (img, y, color, rng) => {
  const [, , shade, base, light, shine] = tones(img, color);
  for (let n = 0; n < 170; n++) {
    img.set(rng.int(320), rng.int(y), rng.pick([base, light, shine]));
  }
  const cx = 70 + rng.int(160);
  for (let py = -17; py <= 17; py++) {
    for (let px = -17; px <= 17; px++) {
      if (px * px + py * py < 290) {
        img.set(
          cx + px,
          26 + py,
          (px + 6) ** 2 + (py + 6) ** 2 < 190 ? (Math.sin(py * 0.8 + px * 0.15) > 0.4 ? light : base) : shade,
        );
      }
    }
  }
};

export const LAYERS = { clouds, mountains, hills, canopy, pines, city, dunes, cave, hall, sea, stars } satisfies Record<
  string,
  Painter
>;
export type LayerName = keyof typeof LAYERS;
