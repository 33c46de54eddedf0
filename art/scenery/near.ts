import { weave } from "../ui/picture";
import { foliage, NEAR, type Painter, patches, roll, tones, veil, W } from "./paint";

// What lies on the ground or in the air before it. It keeps quiet where the creatures stand.

/** How far a point is from the middle of a way that winds from the horizon to the viewer; 1 is its edge. */
function across(x: number, down: number): number {
  const middle = 155 - 15 * Math.sin(down / 10) * Math.exp(-down / 90) + down * 0.1;
  return (x - middle) / (5 + down * 0.42);
}

/** A way with a frayed edge; `fill` gives its tone. */
const way =
  (fill: (side: number, down: number, noise: number) => number): Painter =>
  (out, y, color, rng) => {
    const [steps, noise] = [tones(color, 0.65), patches(rng)];
    out.each(0, y + 1, W, out.h, (x, py) => {
      const side = across(x, py - y) + (noise(x / 7, py / 3) - 0.5) * 0.3;
      if (Math.abs(side) < 1)
        out.dot(x, py, steps[Math.abs(side) > 0.9 ? 2 : fill(across(x, py - y), py - y, noise(x / 12, py / 1.6))]!);
    });
  };

export const track = way((side, _down, noise) =>
  Math.abs(Math.abs(side) - 0.42) < noise * 0.2 ? 2 : noise > 0.6 ? 4 : 3,
);
export const stream = way((side, _down, noise) => (noise > 0.66 ? 5 : noise > 0.52 || Math.abs(side) > 0.75 ? 4 : 3));
export const cobbles = way((side, down) => {
  const row = Math.sqrt(down) * 3.4;
  const stone = side * 3.5 + Math.floor(row) * 0.5 + 9;
  return down > 6 && (row % 1 < 0.24 || stone % 1 < 0.12) ? 2 : (Math.floor(stone) * 3 + Math.floor(row)) % 4 ? 3 : 4;
});

export const rails: Painter = (out, y, color) => {
  out.each(0, y + 1, W, out.h, (x, py) => {
    const side = Math.abs(across(x, py - y)) * 1.5;
    if (Math.abs(side - 0.7) < 0.09) out.dot(x, py, tones(color)[side < 0.7 ? 4 : 2]);
    else if (side < 1 && (Math.sqrt(py - y) * 1.7) % 1 < 0.4) out.dot(x, py, 0x584038);
  });
};

/** Puddles, with their far bank in shade. */
export const pools: Painter = (out, y, color, rng) => {
  const [[, deep, , base, light, shine], noise] = [tones(color), patches(rng)];
  const wet = (x: number, py: number) => noise((x - 160) / (26 + (py - y) * 0.5), Math.sqrt(py - y) * 1.1) > 0.6;
  out.each(0, y + 4, W, out.h, (x, py) => {
    const glint = noise(x / 9, py);
    if (wet(x, py)) out.dot(x, py, wet(x, py - 1) ? (glint > 0.72 ? shine : glint > 0.55 ? light : base) : deep);
  });
};

/** The last of a wave on the sand. */
export const surf: Painter = (out, y, color, rng) => {
  const reach = roll(rng, 2.2);
  out.each(0, y - 1, W, 18, (x, py) => {
    const left = y + 5 + reach(x * 2) - py;
    if (left > 0) out.dot(x, py, left < 1.6 || (left > 4 && left < 5 && x % 9 < 6) ? 0xffffff : color);
    else if (left > -3) veil(out, x, py, 0x906848, 0.2);
  });
};

/** A road with a crossing. */
export const street: Painter = (out, y, color) => {
  const [, deep, , base] = tones(color);
  out
    .rect(0, y + 3, W, 15, base)
    .rect(0, y + 3, W, 1, deep)
    .rect(0, y + 18, W, 2, 0xd8d8e0);
  for (let x = 0; x < W; x += 22) out.rect(x, y + 10, 11, 1, 0xf0d060);
  out.each(100, y + 5, 64, 12, (x, py) =>
    out.dot(x, py, Math.floor((x - 160) / (3 + (py - y) * 0.1)) % 2 ? 0xe8e8f0 : base),
  );
};

/** Light that falls slantwise through whatever is above. */
export const shafts: Painter = (out, _y, color) => {
  out.each(0, 0, W, NEAR, (x, py) => {
    const light =
      (Math.sin((x + py * 0.55) * 0.062 + 2.4) + Math.sin((x + py * 0.55) * 0.15) * 0.5 - 0.75) * (1.6 - py / 75);
    if (light > 0.1 && py < 120 && weave(x, py, light * 2.2)) veil(out, x, py, color, 0.22);
  });
};

/** Fireflies, embers, petals or flakes. */
export const motes: Painter = (out, _y, color, rng) => {
  for (let n = 0; n < 46; n++) {
    const [x, y] = [rng.int(W), rng.int(NEAR)];
    if (n % 3 === 0) out.each(x - 1, y - 1, 3, 3, (px, py) => veil(out, px, py, color, px === x || py === y ? 0.5 : 0));
    out.dot(x, y, color);
  }
};

/** Long blades right before the viewer, at the left edge. */
export const blades: Painter = (out, _y, color, rng) => {
  const steps = tones(color);
  for (let n = 0; n < 70; n++) {
    const x = rng.next() ** 1.6 * 56 - 4;
    const [high, lean, tone] = [rng.range(0.6, 1) * (62 - x * 0.8), rng.range(-0.2, 0.45), 1 + Math.floor(n / 24)];
    for (let up = 0; up < high; up++)
      out.rect(
        x + (lean * up * up) / high,
        NEAR + 6 - up,
        2.6 - (up / high) * 2,
        1,
        steps[tone + (up > high * 0.7 ? 1 : 0)]!,
      );
  }
};

/** A bush right before the viewer, at the left edge. */
export const thicket: Painter = (out, _y, color, rng) => {
  foliage(out, -2, NEAR - 22, 20, 17, color, rng);
  foliage(out, 12, NEAR - 7, 22, 12, color, rng);
};

/** Rocks right before the viewer, at the left edge. */
export const crags: Painter = (out, _y, color, rng) => {
  const [line, deep, shade, base, light] = tones(color);
  for (const [cx, top, wide] of [
    [2, 84, 0.42],
    [20, 102, 0.6],
    [38, 116, 1],
  ] as const) {
    const rough = roll(rng, 1.5);
    for (let y = top; y < NEAR + 4; y++) {
      const half = Math.sqrt(y - top + 1) * 4.4 * wide + rough(y * 9);
      const ridge = half * 0.9 + rough(y * 13 + 50) * 2;
      out.rect(cx - half - 1, y, half * 2 + 2, 1, line).rect(cx - half, y, half * 2, 1, deep);
      out.rect(cx - half, y, ridge, 1, y < top + 3 ? light : (y + cx) % 9 < 7 ? base : shade);
    }
  }
};
