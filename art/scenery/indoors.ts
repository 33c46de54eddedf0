import { type Painter, patches, roll, tones, W } from "./paint";

/** Rock all around, with spikes from above and below. */
export const cave: Painter = (out, y, color, rng) => {
  const [line, deep, shade, base, light] = tones(color);
  const rock = patches(rng);
  out.each(0, 0, W, y + 1, (x, py) => {
    // A passage leads on into the dark, between the two sides.
    const depth = Math.hypot((x - 166) / 46, (py - y) / 46) + rock(x / 14, py / 9) * 0.5;
    const ledge = rock(x / 26, py / 9) - rock(x / 26, (py - 2) / 9);
    const wall = ledge > 0.05 ? shade : ledge < -0.05 ? line : deep;
    out.dot(x, py, depth < 0.85 ? 0x14101c : depth < 1.15 ? line : depth < 1.21 ? shade : wall);
  });
  const spike = (x: number, from: number, h: number, w: number, way: number) => {
    for (let d = 0; d < h; d++) {
      const half = w * (1 - d / h) ** 1.2;
      for (let px = Math.ceil(-half); px <= half; px++)
        out.dot(x + px, from + d * way, px < -half * 0.3 ? light : px < half * 0.35 ? base : shade);
    }
  };
  for (let x = 0; x < W; x += 13) {
    const aside = Math.min(1, Math.abs(x - 166) / 110);
    spike(x + rng.int(9), 0, 8 + rng.int(8 + 34 * aside), 3 + rng.int(4), 1);
    if (rng.chance(0.6 * aside)) spike(x + rng.int(9), y, 5 + rng.int(22), 3 + rng.int(4), -1);
  }
};

/** Crystals that grow out of the walls in clusters. */
export const crystals: Painter = (out, y, color, rng) => {
  const [, deep, shade, base, light, shine] = tones(color);
  for (let n = 0; n < 13; n++) {
    const cx = n * 26 + rng.int(14);
    for (let i = 0; i < 4; i++) {
      const [h, lean, w] = [10 + rng.int(26), rng.range(-0.5, 0.5), 3 + rng.int(3)];
      for (let d = 0; d < h; d++) {
        const half = Math.min(w, (h - d) * 0.8);
        const at = cx + (i - 1.5) * 5 + lean * d;
        for (let px = Math.ceil(-half); px <= half; px++)
          out.dot(
            Math.round(at + px),
            y - d,
            px < -half * 0.4 ? shine : px < 0 ? light : px < half * 0.6 ? base : d < 4 ? deep : shade,
          );
      }
    }
  }
};

/** A wide hall with windows on the dark. */
export const laboratory: Painter = (out, y, color, rng) => {
  const [line, deep, shade, base, light] = tones(color);
  out.rect(0, 0, W, y + 1, base);
  for (let x = 0; x < W; x += 40) {
    out.rect(x, 0, 2, y + 1, light).rect(x + 2, 0, 1, y + 1, shade);
    const tank = (x / 40) % 3 === 1;
    if (tank) {
      out
        .plate(x + 9, 8, 24, y - 12, 3, line)
        .plate(x + 11, 12, 20, y - 22, 2, 0x58b8a8)
        .rect(x + 13, 13, 3, y - 26, 0xb8f0e0)
        .rect(x + 10, y - 11, 22, 6, shade);
      for (let n = 0; n < 9; n++) out.dot(x + 15 + rng.int(13), 14 + rng.int(y - 28), 0xd8fff0);
    } else {
      out.rect(x + 8, 12, 26, 22, line).rect(x + 9, 13, 24, 20, 0x203848);
      for (let n = 0; n < 5; n++)
        out.rect(x + 11, 16 + n * 3, 4 + rng.int(16), 1, rng.pick([0x58d8a0, 0x58b8e8, 0xf0c858]));
      out.rect(x + 8, 38, 26, y - 44, shade).rect(x + 8, 38, 26, 1, light);
      for (let n = 0; n < 6; n++) out.rect(x + 11 + n * 4, 42, 2, 2, rng.pick([0xe85858, 0xf0c858, 0x58d8a0]));
    }
  }
  out
    .rect(0, 0, W, 6, deep)
    .rect(0, 6, W, 1, line)
    .rect(0, y - 5, W, 2, light)
    .rect(0, y - 3, W, 4, deep);
  for (let x = 12; x < W; x += 56) out.rect(x, 2, 30, 3, 0xf4fff8);
};

/** Pipes, a turning belt and chimneys of steam. */
export const factory: Painter = (out, y, color, rng) => {
  const [line, deep, shade, base, light] = tones(color);
  out.rect(0, 0, W, y + 1, shade);
  for (let x = 0; x < W; x += 16) out.rect(x, 0, 1, y, deep);
  for (let row = 0; row < 3; row++) {
    const at = 7 + row * 14;
    const pipe = tones([0xb87850, 0x7888a0, 0x889868][row]!);
    out
      .rect(0, at, W, 6, pipe[3])
      .rect(0, at, W, 1, pipe[4])
      .rect(0, at + 4, W, 2, pipe[1]);
    for (let x = rng.int(30); x < W; x += 44 + rng.int(20))
      out.rect(x, at - 1, 4, 8, pipe[2]).rect(x, at - 1, 1, 8, pipe[5]);
  }
  for (const [cx, r] of [
    [58, 15],
    [86, 10],
    [252, 17],
  ] as const) {
    for (let py = -r - 3; py <= r + 3; py++) {
      for (let px = -r - 3; px <= r + 3; px++) {
        const far = Math.hypot(px, py);
        const edge = r + (Math.cos(Math.atan2(py, px) * 9) > 0 ? 2.5 : 0);
        if (far < edge && far > r * 0.3)
          out.dot(cx + px, 36 + py, far > r * 0.8 ? base : far > r * 0.7 ? line : px + py < 0 ? light : base);
      }
    }
  }
  out.rect(0, y - 9, W, 3, light).rect(0, y - 6, W, 7, deep);
  for (let x = 0; x < W; x += 12) out.rect(x, y - 5, 6, 5, 0xe0b038);
};

/** Generators between coils under a web of cables. */
export const powerPlant: Painter = (out, y, color, rng) => {
  const [line, deep, shade, base, light] = tones(color);
  out.rect(0, 0, W, y + 1, deep);
  for (let x = 0; x < W; x += 20) out.rect(x, 0, 18, y, shade).rect(x, 0, 18, 1, base);
  for (let x = 14; x < W; x += 64) {
    out
      .plate(x, y - 36, 34, 36, 3, line)
      .plate(x + 1, y - 35, 32, 35, 2, base)
      .rect(x + 3, y - 34, 28, 1, light)
      .rect(x + 26, y - 33, 6, 32, shade);
    for (let i = 0; i < 4; i++) out.rect(x + 5, y - 28 + i * 4, 18, 2, deep);
    out.rect(x + 7, y - 10, 5, 5, 0xf8e048).rect(x + 15, y - 10, 5, 5, 0xe85848);
    for (const cx of [x + 8, x + 22]) {
      for (let i = 0; i < 5; i++)
        out.rect(cx - 3 + (i & 1), y - 39 - i * 3, 8 - (i & 1) * 2, 2, i & 1 ? 0xb87848 : 0xe8a868);
      out.oval(cx + 1, y - 55, 3, 3, 0xfff4a8);
    }
    let [px, py] = [x + 9, y - 55];
    while (px < x + 22) {
      const next = Math.max(2, py + rng.int(7) - 3);
      out.line(px, py, px + 3, next, 0xfff8c0);
      [px, py] = [px + 3, next];
    }
  }
  out.rect(0, y - 3, W, 4, line);
  for (let x = 0; x < W; x += 12) for (let i = 0; i < 3; i++) out.rect(x + i, y - 3 + i, 6, 1, 0xf0c838);
};

/** Wooden walls with paper screens and hanging banners. */
export const dojo: Painter = (out, y, color) => {
  const [line, deep, shade, base, light] = tones(color);
  out.rect(0, 0, W, y + 1, base);
  for (let x = 0; x < W; x += 64) {
    out.rect(x + 4, 12, 56, y - 18, 0xf4ecd8);
    for (let i = 0; i <= 56; i += 14) out.rect(x + 4 + i, 12, 1, y - 18, shade);
    for (let j = 12; j < y - 6; j += 12) out.rect(x + 4, j, 56, 1, shade);
    out
      .rect(x - 3, 0, 7, y + 1, deep)
      .rect(x - 3, 0, 2, y + 1, light)
      .rect(x + 3, 0, 1, y + 1, line);
  }
  out
    .rect(0, 0, W, 9, deep)
    .rect(0, 8, W, 1, line)
    .rect(0, 0, W, 1, light)
    .rect(0, y - 6, W, 7, shade)
    .rect(0, y - 6, W, 1, light);
  for (const [x, cloth] of [
    [93, 0xc84848],
    [157, 0x4868a8],
    [221, 0xc84848],
  ] as const) {
    const [, dark, , body, lit] = tones(cloth);
    out
      .rect(x, 7, 18, 40, dark)
      .rect(x + 1, 7, 16, 39, body)
      .rect(x + 1, 7, 2, 39, lit)
      .oval(x + 9, 26, 6, 6, 0xf8f0d8)
      .oval(x + 9, 26, 3, 3, body);
  }
};

/** Carved stone between tall pillars, lit by fire. */
export const temple: Painter = (out, y, color, rng) => {
  const [line, deep, shade, base, light] = tones(color);
  out.rect(0, 0, W, y + 1, deep);
  for (let row = 0; row * 9 < y; row++) {
    for (let x = (row & 1) * -10; x < W; x += 20)
      out.rect(x, row * 9, 19, 8, rng.chance(0.2) ? line : shade).rect(x, row * 9, 19, 1, base);
  }
  for (let x = 4; x < W; x += 62) {
    out
      .rect(x, 0, 18, y + 1, base)
      .rect(x, 0, 3, y + 1, light)
      .rect(x + 13, 0, 5, y + 1, shade)
      .rect(x + 17, 0, 1, y + 1, line);
    for (let j = 12; j < y - 8; j += 16) out.plate(x + 4, j, 10, 10, 2, deep).plate(x + 6, j + 2, 6, 6, 1, 0xd8a848);
    out
      .rect(x - 3, y - 6, 24, 7, shade)
      .rect(x - 3, y - 6, 24, 1, light)
      .rect(x - 3, 0, 24, 6, shade)
      .rect(x - 3, 5, 24, 1, line);
    const fx = x + 40;
    out
      .oval(fx, y - 24, 14, 14, 0x7c5c48)
      .oval(fx, y - 24, 9, 9, 0xa87848)
      .rect(fx - 3, y - 20, 6, 3, line)
      .rect(fx - 1, y - 17, 2, 9, line);
    out.oval(fx, y - 24, 3, 5, 0xf88830).oval(fx, y - 23, 2, 3, 0xffe078);
  }
};

/** Light falls from far above on reefs and weed. */
export const underwater: Painter = (out, y, color, rng) => {
  const [, deep, shade, , light, shine] = tones(color);
  out.each(0, 0, W, y, (x, py) => {
    const shaft = Math.sin((x + py * 0.6) * 0.055) + Math.sin((x + py * 0.5) * 0.13 + 2) * 0.5;
    if (shaft > 1.02 - py / 300 && (x + py) % 2) out.dot(x, py, shine);
    else if (shaft > 0.7) out.dot(x, py, light);
  });
  const reef = roll(rng, 6);
  for (let x = 0; x < W; x++) {
    const top = Math.round(y - 9 + reef(x));
    out.rect(x, top, 1, y - top + 1, deep).rect(x, top, 1, 2, shade);
  }
  for (let n = 0; n < 26; n++) {
    const x = rng.int(W);
    const weed = tones(rng.pick([0x389878, 0x58a858, 0xc86888, 0xd89048]));
    const h = 10 + rng.int(22);
    for (let i = 0; i < h; i++)
      out.rect(
        Math.round(x + Math.sin(i * 0.35 + n) * 2),
        y - i,
        2,
        1,
        i > h - 4 ? weed[4] : i & 2 ? weed[3] : weed[2],
      );
  }
  for (let n = 0; n < 30; n++) out.dot(rng.int(W), rng.int(y), 0xd8f8ff);
};

/** Nothing but darkness, in which rocks float and something looks back. */
export const depths: Painter = (out, y, color, rng) => {
  const [line, deep, shade, base, light] = tones(color);
  out.each(0, 0, W, y + 1, (x, py) => {
    const swirl = Math.sin(x * 0.03 + Math.sin(py * 0.08) * 2) + Math.sin(py * 0.11 + x * 0.017);
    out.dot(x, py, swirl > 1.1 ? deep : swirl > 0.7 && (x + py) % 2 ? deep : line);
  });
  for (let n = 0; n < 9; n++) {
    const [cx, cy, r] = [n * 38 + rng.int(20), 10 + rng.int(y - 24), 5 + rng.int(9)];
    for (let py = -r; py <= r * 1.6; py++) {
      const half = py < 0 ? r * 1.5 : r * 1.5 * (1 - py / (r * 1.7));
      for (let px = Math.ceil(-half); px <= half; px++)
        if (py > -r * 0.3) out.dot(cx + px, cy + py, py < r * 0.1 ? light : px < 0 ? base : shade);
    }
  }
  for (const [x, at] of [
    [52, 18],
    [150, 34],
    [268, 14],
  ] as const)
    out
      .oval(x, at, 5, 2.5, 0xb03860)
      .oval(x, at, 2, 2, 0xffc0c8)
      .oval(x + 15, at + 1, 5, 2.5, 0xb03860)
      .oval(x + 15, at + 1, 2, 2, 0xffc0c8);
};

/** Bands of light that wind about a bright rift. */
export const vortex: Painter = (out, y, color) => {
  const [line, deep, shade, base, light, shine] = tones(color);
  out.each(0, 0, W, y + 1, (x, py) => {
    const [dx, dy] = [x - 160, (py - y * 0.5) * 2.1];
    const far = Math.hypot(dx, dy);
    const turn = Math.sin(Math.atan2(dy, dx) * 3 + Math.log(far + 6) * 5.2);
    const glow = 1 - far / 190;
    const level = turn * 0.5 + glow * 1.7;
    const step = (x + py) % 2 ? 0.09 : 0;
    out.dot(
      x,
      py,
      far < 9
        ? 0xffffff
        : level + step > 1.5
          ? shine
          : level + step > 1.15
            ? light
            : level + step > 0.8
              ? base
              : level + step > 0.4
                ? shade
                : level + step > 0
                  ? deep
                  : line,
    );
  });
};

/** Toadstools and threads that glow by themselves. */
export const glowcaps: Painter = (out, y, color, rng) => {
  const caps = [color, 0x68e0d8, 0xb088f8];
  for (let n = 0; n < 22; n++) {
    const [, , shade, base, light, shine] = tones(caps[n % 3]!);
    const [x, h, r] = [rng.int(W), 8 + rng.int(24), 4 + rng.int(7)];
    out.rect(x - 1, y - h, 2 + (r > 7 ? 1 : 0), h, 0xd8d0f0);
    for (let py = -r; py <= 1; py++) {
      const half = Math.sqrt(Math.max(0, r * r - py * py)) * 1.25;
      for (let px = Math.ceil(-half); px <= half; px++)
        out.dot(x + px, y - h + py, py > -1 ? shade : px < -half * 0.3 ? shine : px < half * 0.4 ? light : base);
    }
  }
  for (let n = 0; n < 60; n++) out.dot(rng.int(W), rng.int(y), rng.pick([0xfff8d0, 0xb8fff0, 0xf8c8f8]));
};
