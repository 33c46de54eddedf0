import type { Rng } from "../random";
import type { Picture } from "../ui/picture";
import { blend, foliage, type Painter, roll, tones, W } from "./paint";

function puffs(out: Picture, cx: number, cy: number, size: number, low: number, high: number, rng: Rng): void {
  const balls = Array.from({ length: 6 }, (_, i) => ({
    x: cx + (i - 2.5) * 8 * size + rng.range(-2, 2),
    y: cy - rng.range(0, 4) * size,
    r: (4 + rng.range(0, 5) * (1 - Math.abs(i - 2.5) / 4)) * size,
  }));
  const over = (x: number, y: number) => balls.some((ball) => (x - ball.x) ** 2 + (y - ball.y) ** 2 < ball.r * ball.r);
  out.each(
    Math.floor(cx - 34 * size),
    Math.floor(cy - 14 * size),
    Math.ceil(68 * size),
    Math.ceil(17 * size),
    (x, y) => {
      if (over(x, y)) out.dot(x, y, over(x + 2, y + 3) && y < cy ? high : low);
    },
  );
}

/** A bank along the horizon, and a few heaps above it. */
export const clouds: Painter = (out, y, color, rng) => {
  const haze = out.color(0, y - 24);
  for (let x = -20; x < W; x += 60 + rng.int(50))
    puffs(out, x, y - 14 - rng.int(8), rng.range(1.4, 2), blend(color, haze, 0.7), blend(color, haze, 0.35), rng);
  for (let n = 0; n < 4; n++) {
    const [x, at] = [n * 84 + rng.int(50), rng.range(y * 0.18, y * 0.42)];
    puffs(out, x, at, rng.range(0.55, 1), blend(color, out.color(0, Math.round(at)), 0.3), color, rng);
  }
};

/** Heavy clouds side by side under the whole sky. */
export const overcast: Painter = (out, y, color, rng) => {
  const [, deep, shade, base, light] = tones(color);
  for (const [at, low, high] of [
    [0.08, deep, shade],
    [0.3, shade, base],
    [0.5, base, light],
  ] as const) {
    for (let x = -10; x < W + 20; x += 30) puffs(out, x + rng.int(12), y * at + rng.int(6), 1.1, low, high, rng);
  }
};

export const moon: Painter = (out, _y, color, rng) => {
  const [, , , base, light, shine] = tones(color, 0.5);
  const x = 70 + rng.int(180);
  out
    .oval(x, 20, 13, 13, light)
    .oval(x - 2, 18, 10, 10, shine)
    .oval(x + 3, 24, 3, 2, base)
    .oval(x - 5, 14, 2, 2, light);
};

export const stars: Painter = (out, y, color, rng) => {
  const [, , , base, light, shine] = tones(color);
  for (let n = 0; n < 150; n++) out.dot(rng.int(W), rng.int(y), rng.pick([base, light, shine]));
  for (let n = 0; n < 7; n++) {
    const [x, at] = [rng.int(W), rng.int(y - 8) + 4];
    out
      .line(x - 2, at, x + 2, at, light)
      .line(x, at - 2, x, at + 2, light)
      .rect(x, at, 1, 1, 0xffffff);
  }
};

/** Two worlds hang in the dark, one with a ring. */
export const planets: Painter = (out, y, color, rng) => {
  const [line, deep, shade, base, light, shine] = tones(color);
  const big = { x: 96 + rng.int(30), y: y * 0.55, r: 24 };
  out.each(0, 0, W, y, (px, py) => {
    const [dx, dy] = [px - big.x, py - big.y];
    const far = Math.hypot(dx, dy);
    const ring = Math.hypot(dx, (dy + dx * 0.28) * 3.6);
    const stripe = Math.sin(dy * 0.7 + Math.sin(dx * 0.12) * 1.4);
    if (far < big.r)
      out.dot(px, py, dx + dy > 17 ? line : dx + dy > 8 ? deep : stripe > 0.4 ? light : stripe > -0.4 ? base : shade);
    if (ring > 33 && ring < 41 && (dy + dx * 0.28 > 0 || far > big.r)) out.dot(px, py, ring < 36 ? shine : light);
  });
  out.oval(250, y * 0.3, 8, 8, shade).oval(248, y * 0.3 - 2, 6, 6, light);
};

export const mountains: Painter = (out, y, color, rng) => {
  const [, deep, shade, base, light, shine] = tones(color);
  const peaks = Array.from({ length: 9 }, (_, i) => ({
    x: i * 40 + rng.range(-14, 14),
    h: rng.range(18, 44),
    lean: rng.range(-4, 4),
  })).sort((a, b) => b.h - a.h);
  for (const peak of peaks) {
    const rough = roll(rng, 1.6);
    for (let py = Math.floor(y - peak.h); py <= y; py++) {
      const down = py - (y - peak.h);
      const half = down * 1.05;
      const ridge = peak.x + peak.lean * (down / peak.h) + rough(py * 7) * 1.4;
      for (let px = Math.ceil(peak.x - half + rough(py * 9)); px <= peak.x + half + rough(py * 5 + 99); px++) {
        const lit = px < ridge;
        const snow = down < peak.h * 0.28 + rough(px * 11) * 2;
        out.dot(
          px,
          py,
          snow ? (lit ? shine : light) : lit ? (ridge - px < 2 ? light : base) : px - ridge > half * 0.7 ? deep : shade,
        );
      }
    }
  }
};

/** One great mountain that smokes and glows from its mouth. */
export const volcano: Painter = (out, y, color, rng) => {
  const [line, deep, shade, base, light] = tones(color);
  const top = 12;
  const cx = 200;
  for (let n = 0; n < 5; n++)
    puffs(out, cx - 12 + n * 22 + rng.int(8), top - 3 - n * 2, 0.7 + n * 0.2, deep, shade, rng);
  const rough = roll(rng, 2);
  for (let py = top; py <= y; py++) {
    const half = 11 + (py - top) * 1.5 + ((py - top) / 20) ** 2 * 6;
    for (let px = Math.ceil(cx - half + rough(py * 6)); px <= cx + half + rough(py * 5 + 50); px++) {
      const across = (px - cx) / half;
      const flow =
        Math.abs(px - cx - Math.sin(py * 0.2) * 4 - (py - top) * 0.35) < 2.2 ||
        Math.abs(px - cx + Math.sin(py * 0.16 + 1) * 5 + (py - top) * 0.8) < 1.5;
      out.dot(
        px,
        py,
        py < top + 3 && Math.abs(across) < 0.7
          ? 0xffd048
          : flow
            ? py % 5 < 3
              ? 0xf88030
              : 0xffc848
            : across < -0.35
              ? light
              : across < 0.15
                ? base
                : across < 0.6
                  ? shade
                  : line,
      );
    }
  }
};

export const hills: Painter = (out, y, color, rng) => {
  const [, , shade, base, light] = tones(color);
  for (const [lift, body, edge] of [
    [10, shade, base],
    [3, base, light],
  ] as const) {
    const edgeAt = roll(rng, 4);
    for (let x = 0; x < W; x++) {
      const top = Math.round(y - lift - 4 + edgeAt(x));
      out.rect(x, top, 1, y - top + 1, body).rect(x, top, 1, 2, edge);
    }
  }
};

/** Flat-topped rocks in layers. */
export const mesas: Painter = (out, y, color, rng) => {
  const [line, deep, shade, base, light] = tones(color);
  for (const far of [1, 0]) {
    for (let x = -20; x < W; x += 56 + rng.int(30)) {
      const w = 34 + rng.int(30);
      const h = (far ? 20 : 30) + rng.int(12);
      const rough = roll(rng, 1.4);
      for (let py = y - h; py <= y; py++) {
        const slope = Math.max(0, py - (y - h * 0.35)) * 0.7;
        for (let px = Math.round(x - slope + rough(py * 9)); px < x + w + slope + rough(py * 7); px++) {
          const layer = Math.sin((py - y) * 0.9) > 0.55;
          const lit = px < x + w * 0.55;
          out.dot(
            px,
            py,
            py === y - h
              ? light
              : far
                ? lit
                  ? shade
                  : deep
                : layer
                  ? lit
                    ? shade
                    : deep
                  : lit
                    ? base
                    : px > x + w * 0.85
                      ? line
                      : shade,
          );
        }
      }
    }
  }
};

export const dunes: Painter = (out, y, color, rng) => {
  const [, , shade, base, light] = tones(color);
  for (const lift of [9, 2]) {
    for (let n = 0; n < 5; n++) {
      const cx = n * 72 + rng.range(-20, 20);
      const w = rng.range(50, 80);
      for (let x = -w; x < w; x++) {
        const top = y - lift - Math.round(11 * Math.cos((x / w) * 1.57) ** 1.5);
        for (let py = top; py <= y; py++)
          out.dot(Math.round(cx + x), py, x > (py - top) * 1.5 + 4 ? shade : py === top ? light : base);
      }
    }
  }
};

/** The edge of a wood: crowns of all sizes, the far ones in haze. */
export const canopy: Painter = (out, y, color, rng) => {
  const far = blend(color, out.color(0, 20), 0.4);
  const height = roll(rng, 4);
  out.rect(0, y - 14, W, 15, tones(color)[1]);
  for (let x = -6; x < W + 10; x += 13) foliage(out, x, y - 17 + height(x) - rng.int(5), 11, 9, far, rng);
  for (let x = rng.int(9); x < W + 10; x += 14 + rng.int(16)) {
    const size = rng.range(8, 14);
    out.rect(x - 1, y - 9, 3, 10, 0x504038);
    foliage(out, x, y - 4 - size, size, size * 0.85, blend(color, 0xd8d860, rng.int(3) * 0.1), rng);
  }
};

export const pines: Painter = (out, y, color, rng) => {
  const [line, deep, shade, base, light] = tones(color);
  for (const row of [1, 0]) {
    for (let x = row * 5 - 4; x < 328; x += 11) {
      const cx = Math.round(x + rng.range(-3, 3));
      const h = Math.round(rng.range(20, 34) + row * 6);
      const foot = y - row * 4;
      out.rect(cx, foot - 3, 1, 3, line);
      for (let d = 0; d < h; d++) {
        const half = (d / h) * 6 * (0.62 + ((d % 7) / 7) * 0.5);
        for (let px = Math.ceil(-half); px <= half; px++) {
          out.dot(
            cx + px,
            foot - 3 - h + d,
            row ? (px < 0 ? shade : deep) : d % 7 > 4 && px < 0 ? light : px < half * 0.2 ? base : shade,
          );
        }
      }
    }
  }
};

/** One palm with its foot at the given place. */
export function palm(out: Picture, x: number, y: number, h: number, color: number): void {
  const [, deep, shade, base, light] = tones(color);
  const bark = tones(0xa07850);
  for (let d = 0; d < h; d++) {
    const at = Math.round(x + (d / h) ** 1.6 * h * 0.22);
    out.rect(at, y - d, 3, 1, d % 4 === 0 ? bark[1] : bark[3]).rect(at, y - d, 1, 1, bark[4]);
  }
  const [tx, ty] = [Math.round(x + h * 0.22) + 1, y - h];
  for (const [way, drop] of [
    [-1, 0.5],
    [1, 0.5],
    [-1, 1.1],
    [1, 1.1],
    [-1, 0.05],
    [1, 0.05],
  ] as const) {
    for (let i = 0; i < h * 0.5; i++) {
      const py = ty - Math.sin((i / (h * 0.5)) * 2.4) * 5 * (1.2 - drop) + drop * i * 0.55;
      out
        .rect(Math.round(tx + way * i), Math.round(py), 1, 3, i % 3 === 0 ? deep : shade)
        .dot(Math.round(tx + way * i), Math.round(py), way < 0 ? light : base);
    }
  }
}

export const palms: Painter = (out, y, color, rng) => {
  for (let x = 8; x < W; x += 44 + rng.int(26)) palm(out, x, y + 2, 28 + rng.int(18), color);
};

/** Bare trees that reach with crooked arms. */
export const deadwood: Painter = (out, y, color, rng) => {
  const [line, deep, shade] = tones(color);
  const branch = (x: number, at: number, angle: number, size: number, tone: number): void => {
    const [ex, ey] = [x + Math.cos(angle) * size, at - Math.sin(angle) * size];
    for (let i = 0; i <= size; i++) {
      const [px, py] = [x + (ex - x) * (i / size), at + (ey - at) * (i / size)];
      out.rect(Math.round(px), Math.round(py), Math.max(1, Math.round(size / 7)), 1, tone);
    }
    if (size > 4) {
      branch(ex, ey, angle + rng.range(0.3, 0.8), size * 0.66, tone);
      branch(ex, ey, angle - rng.range(0.3, 0.8), size * 0.62, tone);
    }
  };
  for (let x = 10; x < W; x += 30 + rng.int(26))
    branch(x, y + 1, 1.57 + rng.range(-0.2, 0.2), 13 + rng.int(7), rng.pick([line, deep, shade]));
};

/** Great trunks with hanging leaves above them. */
export const jungle: Painter = (out, y, color, rng) => {
  const [, deep, shade, base, light] = tones(color);
  out.rect(0, 0, W, y + 1, deep);
  canopy(out, y - 14, 0x2c6448, rng);
  canopy(out, y, 0x3c7848, rng);
  const bark = tones(0x7c6048);
  for (let x = 8; x < W; x += 52 + rng.int(30)) {
    const w = 9 + rng.int(8);
    for (let py = 0; py <= y + 2; py++) {
      const wide = w + Math.max(0, py - y + 10) * 0.8;
      const left = Math.round(x - (wide - w) / 2 + Math.sin(py * 0.09 + x) * 1.5);
      out
        .rect(left, py, Math.round(wide), 1, bark[3])
        .rect(left, py, 2, 1, bark[4])
        .rect(left + Math.round(wide * 0.65), py, Math.round(wide * 0.35), 1, bark[1]);
    }
  }
  for (let n = 0; n < 44; n++) {
    const x = rng.int(W);
    const size = 7 + rng.int(10);
    for (let i = 0; i < size; i++) {
      const half = Math.sin((i / size) * Math.PI) * size * 0.32;
      out.rect(Math.round(x - half + i * 0.4), i + rng.int(2), Math.round(half * 2), 1, i < size * 0.5 ? base : shade);
    }
    out.line(x, 0, Math.round(x + size * 0.4), size, light);
  }
  for (let n = 0; n < 9; n++) {
    const x = rng.int(W);
    const h = 16 + rng.int(26);
    for (let i = 0; i < h; i++) out.dot(Math.round(x + Math.sin(i * 0.2 + n) * 2), i, i % 5 === 0 ? light : shade);
  }
};

export const city: Painter = (out, y, color, rng) => {
  const [, deep, shade, base, , shine] = tones(color);
  for (const [body, side, tall] of [
    [shade, deep, 50],
    [base, shade, 36],
  ] as const) {
    for (let x = -4; x < W;) {
      const w = 12 + rng.int(16);
      const h = Math.round(rng.range(tall * 0.45, tall));
      out.rect(x, y - h, w, h + 1, body).rect(x + w - 3, y - h, 3, h + 1, side);
      if (rng.chance(0.3)) out.rect(x + 4, y - h - 6, 1, 6, side);
      for (let wy = y - h + 4; wy < y - 3; wy += 5) {
        for (let wx = x + 2; wx < x + w - 5; wx += 4) out.rect(wx, wy, 2, 2, rng.chance(0.55) ? shine : side);
      }
      x += w + rng.int(5);
    }
  }
};

/** Patched huts of sheet metal with cables between them. */
export const shacks: Painter = (out, y, color, rng) => {
  const roofs: [number, number][] = [];
  for (let x = -6; x < W;) {
    const w = 26 + rng.int(18);
    const h = 18 + rng.int(18);
    const [line, deep, shade, base, light] = tones(rng.pick([color, 0x788890, 0xa87858, 0x687858]));
    out.rect(x, y - h, w, h + 1, base).rect(x + w - 4, y - h, 4, h + 1, shade);
    for (let i = 2; i < w - 4; i += 3) out.rect(x + i, y - h, 1, h + 1, shade);
    out.rect(x - 2, y - h - 3, w + 4, 3, deep).rect(x - 2, y - h - 3, w + 4, 1, light);
    if (rng.chance(0.7))
      out.rect(x + 5, y - h + 5, 7, 6, line).rect(x + 6, y - h + 6, 5, 4, rng.chance(0.5) ? 0xf8d078 : 0x506070);
    out.rect(x + w - 13, y - 11, 7, 11, line).rect(x + w - 12, y - 10, 5, 10, deep);
    roofs.push([x + w / 2, y - h - 4]);
    x += w + rng.int(4);
  }
  for (let i = 1; i < roofs.length; i++) {
    const [[ax, ay], [bx, by]] = [roofs[i - 1]!, roofs[i]!];
    for (let t = 0; t <= 1; t += 0.02)
      out.dot(Math.round(ax + (bx - ax) * t), Math.round(ay + (by - ay) * t + Math.sin(t * Math.PI) * 5), 0x383440);
  }
};

export const cranes: Painter = (out, y, color, rng) => {
  const [, deep, shade, base, light] = tones(color);
  const steel = tones(0x8890a0);
  for (const x of [40, 168, 262]) {
    const [w, h] = [50 + rng.int(14), 28 + rng.int(16)];
    for (let fy = y - h; fy <= y; fy += 9) out.rect(x - 12, fy, w, 2, steel[3]).rect(x - 12, fy + 2, w, 1, steel[1]);
    for (let fx = x - 12; fx <= x - 12 + w; fx += 12) out.rect(fx, y - h, 2, h, steel[2]);
  }
  for (const [x, tall] of [
    [98, 58],
    [238, 50],
  ] as const) {
    for (let i = 0; i < tall; i++)
      out
        .rect(x, y - i, 6, 1, base)
        .rect(x + (i % 6), y - i, 1, 1, deep)
        .dot(x + 5 - (i % 6), y - i, deep);
    out
      .rect(x - 34, y - tall, 76, 4, base)
      .rect(x - 34, y - tall, 76, 1, light)
      .rect(x - 34, y - tall + 3, 76, 1, shade);
    for (let i = -34; i < 42; i += 5) out.dot(x + i, y - tall + 1 + (i & 1), deep);
    out
      .rect(x + 34, y - tall + 4, 8, 6, deep)
      .rect(x - 26, y - tall + 4, 1, 17, 0x484450)
      .rect(x - 28, y - tall + 21, 5, 3, 0x484450)
      .rect(x - 1, y - tall - 6, 8, 6, shade);
  }
};

export const sea: Painter = (out, y, color, rng) => {
  const [, , shade, base, light, shine] = tones(color);
  out.rect(0, y - 14, W, 15, base).rect(0, y - 14, W, 1, light);
  for (let n = 0; n < 70; n++)
    out.rect(rng.int(W), y - 12 + rng.int(12), 3 + rng.int(10), 1, rng.chance(0.3) ? shine : shade);
};

export const islets: Painter = (out, y, color, rng) => {
  const [, deep, shade, base, light] = tones(color);
  for (const cx of [40 + rng.int(40), 180 + rng.int(90)]) {
    const w = 20 + rng.int(22);
    for (let x = -w; x < w; x++) {
      const top = Math.round(15 * Math.cos((x / w) * 1.57) ** 0.8 + Math.sin(x * 0.7) * 1.2);
      out.rect(cx + x, y - 12 - top, 1, top, x > 3 ? shade : base).dot(cx + x, y - 12 - top, light);
      if (x > w * 0.4) out.rect(cx + x, y - 12 - top + 2, 1, Math.max(0, top - 2), deep);
    }
  }
};

/** Broken columns and a gate that still stands. */
export const columns: Painter = (out, y, color, rng) => {
  const [line, deep, shade, base, light] = tones(color);
  for (let x = 12; x < W; x += 27 + rng.int(10)) {
    const h = 14 + rng.int(36);
    const whole = h > 38;
    out
      .rect(x, y - h, 10, h, base)
      .rect(x, y - h, 2, h, light)
      .rect(x + 4, y - h, 1, h, shade)
      .rect(x + 7, y - h, 3, h, shade)
      .rect(x + 9, y - h, 1, h, deep);
    out.rect(x - 2, y - 4, 14, 5, shade).rect(x - 2, y - 4, 14, 1, light);
    if (whole)
      out
        .rect(x - 3, y - h - 4, 16, 5, base)
        .rect(x - 3, y - h - 4, 16, 1, light)
        .rect(x - 3, y - h, 16, 1, line);
    for (let n = 0; n < 3; n++) if (rng.chance(0.6)) out.rect(x + rng.int(7), y - rng.int(h), 3, 2, 0x78a058);
  }
};

export const graves: Painter = (out, y, color, rng) => {
  const [line, deep, shade, base, light] = tones(color);
  for (let x = 0; x < W; x += 7) out.rect(x, y - 15, 1, 15, line).dot(x, y - 16, deep);
  out.rect(0, y - 12, W, 1, line).rect(0, y - 5, W, 1, line);
  for (let x = 12; x < W; x += 26 + rng.int(12)) {
    const h = 10 + rng.int(7);
    if (rng.chance(0.35)) {
      out
        .rect(x + 3, y - h - 2, 3, h + 4, base)
        .rect(x, y - h + 1, 9, 3, base)
        .rect(x + 3, y - h - 2, 1, h + 4, light);
    } else {
      out
        .plate(x, y - h, 10, h + 2, 2, shade)
        .rect(x + 1, y - h + 2, 2, h, light)
        .rect(x + 3, y - h + 2, 5, h, base)
        .rect(x + 4, y - h + 4, 4, 1, deep)
        .rect(x + 4, y - h + 6, 3, 1, deep);
    }
  }
};

/** Lets what lies far away sink into haze. */
export const mist: Painter = (out, y, color) => {
  out.each(0, y - 20, W, 27, (x, py) => {
    const near = 1 - Math.abs(py - (y - 3)) / 20;
    const drift = Math.sin(x * 0.05 + py * 0.4) * 0.16 + Math.sin(x * 0.021) * 0.2;
    const cover = near + drift - 0.25;
    if (cover > 0.62 || (cover > 0.3 && (x + py) % 2 === 0) || (cover > 0.14 && x % 2 === 0 && py % 2 === 0))
      out.dot(x, py, color);
  });
};

export const reeds: Painter = (out, y, color, rng) => {
  const [, deep, shade, base, light] = tones(color);
  for (let x = 0; x < W; x += 2 + rng.int(3)) {
    const h = 6 + rng.int(12);
    const lean = rng.range(-0.2, 0.2);
    for (let i = 0; i < h; i++)
      out.dot(Math.round(x + lean * i), y - i, i > h - 3 ? light : rng.pick([deep, shade, base]));
    if (rng.chance(0.15)) out.rect(Math.round(x + lean * h), y - h - 3, 2, 5, 0x80583c);
  }
};
