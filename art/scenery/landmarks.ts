import { Picture } from "../ui/picture";
import { blend, foliage, type Painter, patches, roll, shadow, tones, tree, W } from "./paint";

// What a place is remembered by. Most of it stands between the two sides, where no panel and no creature hides it.

const DARK = 0x383048;

export function windmill(out: Picture, x: number, foot: number, size: number): void {
  const [, , shade, base] = tones(0xf0e8d8);
  const high = Math.round(22 * size);
  for (let up = 0; up < high; up++) {
    const half = Math.round((7 - (up / high) * 3) * size);
    out.rect(x - half, foot - up, half * 2, 1, base).rect(x + 1, foot - up, half - 1, 1, shade);
  }
  out.oval(x, foot - high, 5 * size, 4 * size, 0xb85848).rect(x - 2, foot - 4, 3, 5, 0x80583c);
  for (let sail = 0; sail < 4; sail++) {
    const [dx, dy] = [Math.cos(0.6 + sail * 1.571), Math.sin(0.6 + sail * 1.571)];
    for (let far = 0; far < 19 * size; far += 0.5) {
      for (let side = far > 5 ? 4 * size : 0; side >= 0; side -= 0.5) {
        const color = side < 0.5 ? 0x705040 : Math.floor(far) % 3 ? 0xfffcf0 : 0xc8b090;
        out.dot(Math.round(x + dx * far - dy * side), Math.round(foot - high + dy * far + dx * side), color);
      }
    }
  }
}

/** Runs from near to far, with a post every `step` or so. */
export function fence(out: Picture, x0: number, y0: number, x1: number, y1: number, color: number, step: number): void {
  const [, deep, shade, base, light] = tones(color);
  for (const up of [3, 7]) out.line(x0, y0 - up, x1, y1 - up + 1, shade).line(x0, y0 - up + 1, x1, y1 - up + 2, deep);
  for (let x = x0; x <= x1; x += step) {
    const k = (x - x0) / (x1 - x0);
    const [foot, high] = [Math.round(y0 + (y1 - y0) * k), Math.round(10 - 2 * k)];
    shadow(out, x + 3, foot, 3, 1);
    out
      .rect(x, foot - high, 2, high, base)
      .rect(x + 2, foot - high + 1, 1, high - 1, deep)
      .dot(x, foot - high - 1, light);
  }
}

/** Fields like patchwork over the hills, a mill, and somebody's balloon. */
export const farmland: Painter = (out, y, color, rng) => {
  const crops = [color, 0xe0c860, 0xa0cc60, 0x60a860, 0xc8d070, 0xd8a858];
  const edge = roll(rng, 3.5);
  out.each(0, y - 26, W, 27, (x, py) => {
    const down = py - (y - 15 + edge(x));
    if (down < 0) return;
    const [row, strip] = [down / 5.5, (x + down * 4 + Math.floor(down / 5.5) * 17) / 44];
    const crop = crops[(Math.floor(strip) * 5 + Math.floor(row) * 2) % crops.length]!;
    out.dot(
      x,
      py,
      row % 1 < 0.16 || strip % 1 < 0.04 ? 0x509060 : (x + py * 3) % 6 ? crop : blend(crop, 0x509060, 0.25),
    );
  });
  for (const x of [24, 33, 118, 204, 292, 303]) foliage(out, x, y - 13 + edge(x) + rng.int(6), 5, 4, 0x489060, rng);
  windmill(out, 170, y - 6, 1.1);
  out.each(194, 6, 15, 17, (x, py) => {
    const half = py < 13 ? Math.sqrt(49 - (py - 13) ** 2) : 7 - (py - 13) ** 2 / 17;
    if (Math.abs(x - 201) < half) out.dot(x, py, Math.round(((x - 201) / half) * 2) % 2 ? 0xfff0d0 : 0xe86050);
  });
  out.rect(200, 25, 3, 2, 0x80583c).rect(201, 23, 1, 2, 0xb09070);
};

export const pasture: Painter = (out, y, color) => {
  fence(out, -2, y + 22, 76, y + 8, color, 13);
  const [, deep, shade, base, light] = tones(0xe8c058);
  for (const [x, foot, r] of [
    [108, y + 9, 5],
    [121, y + 6, 4],
    [304, y + 7, 4],
  ] as const) {
    shadow(out, x + 3, foot, r + 4, 2);
    out.plate(x, foot - r * 2, r * 2, r * 2, 2, shade).rect(x, foot - r * 2, r * 2 - 2, 2, light);
    out
      .oval(x, foot - r, r, r, base)
      .oval(x, foot - r, r - 1.5, r - 1.5, deep)
      .oval(x, foot - r, r - 2.5, r - 2.5, light);
  }
};

/** One old tree with a swing. */
export const oak: Painter = (out, y, color, rng) => {
  tree(out, 164, y + 6, 31, color, rng);
  out
    .rect(143, y - 19, 1, 18, 0xe8d8b0)
    .rect(149, y - 16, 1, 15, 0xe8d8b0)
    .rect(141, y - 1, 11, 2, 0x80583c);
};

const SCARECROW = [
  ".......hhh.......",
  "......hhhhh......",
  "......rrrrr......",
  "...hhhhhhhhhhh...",
  "......sssss......",
  "......sksks....kk",
  "......sssss...kko",
  ".......sks...kkk.",
  "y.bbbbbrrrbbbbb.y",
  "yybbbbbbrbbbdbbyy",
  "y.ddd.bbbbb.ddd.y",
  "......bbpbb......",
  "......bbppd......",
  "......bbbbd......",
  "......y.w.y......",
  "........w........",
  "........w........",
  "........w........",
  "........w........",
  "........w........",
  "........w........",
];

/** It frightens nobody: there is a crow on its arm. */
export const scarecrow: Painter = (out, y, color) => {
  const colors = { h: 0xb88848, r: 0xd84848, s: 0xf0dca8, k: DARK, o: 0xf0a030, y: 0xf8e070, d: tones(color)[1] };
  out.draw(Picture.of(SCARECROW, { ...colors, b: color, p: 0xe8a058, w: 0x705038 }), 152, y - 19);
};

/** Trunks behind trunks, paler the farther they stand, under a roof of leaves. */
export const woods: Painter = (out, y, color, rng) => {
  const haze = out.color(0, y - 8);
  for (const [far, wide, gap] of [
    [0.75, 3, 11],
    [0.45, 6, 26],
    [0, 13, 62],
  ] as const) {
    const [, deep, shade, base] = tones(blend(0x70543c, haze, far), 1 - far);
    for (let x = rng.int(gap / 2); x < W; x += gap * rng.range(0.7, 1.3)) {
      const lean = rng.range(-0.08, 0.08);
      // The way goes on between them.
      if (Math.abs(x - 155) < wide * 1.6) continue;
      for (let py = 0; py <= y; py++) {
        const w = wide * (1 + 0.8 * Math.exp((py - y) / 4));
        const left = x + lean * py - w / 2;
        out
          .rect(left, py, w, 1, shade)
          .rect(left, py, w * 0.3, 1, base)
          .rect(left + w * 0.75, py, w * 0.25, 1, deep);
        if (!far && rng.chance(0.3)) out.rect(left + rng.int(wide), py - 3, 1, 4, deep);
      }
    }
    const leaves = blend(color, haze, far);
    for (let x = 0; x < W + 20; x += 18) {
      foliage(out, x, far * 22 + rng.int(8), 17, 10, leaves, rng);
      if (far || rng.chance(0.4)) foliage(out, x + rng.int(9), y - far * 8, 11, 5, leaves, rng);
    }
  }
};

/** A light on a rock, and a sail far out. */
export const lighthouse: Painter = (out, y, color) => {
  const [, deep, shade, base] = tones(0x888898);
  out
    .oval(164, y - 6, 17, 3, 0xe8f8ff)
    .oval(164, y - 9, 14, 5, deep)
    .oval(161, y - 11, 10, 4, shade)
    .oval(159, y - 12, 6, 2, base);
  for (let up = 0; up < 26; up++) {
    const half = Math.round(5 - up / 12);
    const paint = tones(up % 12 < 6 ? 0xf8f8f0 : color);
    out.rect(164 - half, y - 13 - up, half * 2, 1, paint[3]).rect(165, y - 13 - up, half - 1, 1, paint[2]);
  }
  out
    .rect(159, y - 39, 10, 1, DARK)
    .rect(161, y - 44, 6, 5, DARK)
    .rect(162, y - 43, 4, 4, 0xfff0a0)
    .plate(160, y - 47, 8, 4, 2, color);
  sail(out, 292, y - 8);
};

function sail(out: Picture, x: number, water: number): void {
  for (let up = 0; up < 12; up++)
    out
      .rect(x + 1, water - 3 - up, 7 - up * 0.55, 1, 0xffffff)
      .rect(x - 5 + up * 0.5, water - 3 - up, 5 - up * 0.5, 1, 0xf8d8a0);
  out.rect(x - 6, water - 2, 15, 1, 0xa85040).rect(x - 4, water - 1, 11, 2, 0x783838);
}

export const boat: Painter = (out, y) => sail(out, 160, y - 7);

const GULL = ["##...##", "..#.#..", "...#..."];

export const birds: Painter = (out, _y, color, rng) => {
  for (let n = 0; n < 4; n++) out.draw(Picture.of(GULL, { "#": color }), 120 + n * 22 + rng.int(12), 5 + rng.int(16));
};

/** A hut with a light in its window, on stilts where it is wet. */
const hut =
  (roof: number, stilts: number): Painter =>
  (out, y, color) => {
    const [line, deep, shade, base] = tones(color);
    const [x, foot] = [150, y + 2 - stilts];
    for (const at of [1, 9, 17, 25]) out.rect(x + at, foot, 2, stilts, line);
    for (let up = 0; up < 14; up++)
      out.rect(x, foot - up, 28, 1, up % 3 ? base : deep).rect(x + 23, foot - up, 5, 1, up % 3 ? shade : line);
    out
      .rect(x + 20, foot - 28, 4, 10, 0x686070)
      .oval(x + 24, foot - 32, 2.5, 2, 0xd8d8e0)
      .oval(x + 29, foot - 36, 4, 2.5, 0xd8d8e0);
    for (let up = 0; up < 11; up++)
      out.rect(x - 4 + up, foot - 13 - up, 36 - up * 2, 1, tones(roof)[up < 2 ? 2 : up > 7 ? 4 : 3]);
    out
      .rect(x + 4, foot - 9, 6, 10, line)
      .rect(x + 13, foot - 10, 7, 7, line)
      .rect(x + 14, foot - 9, 5, 5, 0xffd870);
    out.rect(x + 16, foot - 9, 1, 5, line).rect(x - 3, foot + 1, 34, 1, deep);
  };
export const cabin = hut(0xf0f8ff, 0);
export const stiltHut = hut(0x788848, 8);

/** One mountain above all others, with snow in its gullies. */
export const summit: Painter = (out, y, color, rng) => {
  const [, deep, shade, base, light] = tones(color);
  const [rock, rough] = [patches(rng), roll(rng, 2.4)];
  out.each(60, 3, 220, y - 2, (x, py) => {
    const down = py - 3;
    if (Math.abs(x - 168) > down * (0.8 + down / 90) + rough(py * 6 + (x > 168 ? 90 : 0))) return;
    const gully = rock(((x - 168) / (down + 8)) * 5, py / 22);
    const lit = x < 168 + rough(py * 8) * 2 + down * 0.15 ? gully > 0.36 : gully > 0.7;
    const snow = down < 8 + gully * 34;
    out.dot(
      x,
      py,
      snow ? (lit ? 0xffffff : 0xb8c4e8) : lit ? (gully > 0.6 ? light : base) : gully > 0.3 ? shade : deep,
    );
  });
};

/** Some king's head, up to its nose in sand. */
export const colossus: Painter = (out, y, color) => {
  const [line, deep, shade, base, light] = tones(color);
  out.each(140, y - 46, 52, 48, (px, py) => {
    const [x, up] = [px - 166 - (y - py) * 0.16, y - py + (px - 166) * 0.16];
    const side = Math.abs(x);
    if (side > 15 || up > (side % 10 < 3 || side % 10 > 7 ? 41 : 35)) return;
    const eye = Math.abs(side - 8) < 4 && Math.abs(up - 16 - Math.abs(side - 8) * 0.3) < 0.8;
    const brow = side > 2 && Math.abs(up - 21) < 1;
    const nose = up > 5 && up < 21 && side < 4.6 - up * 0.14;
    const face = nose ? (up < 7 ? line : x < 0 ? light : deep) : x > 9 ? shade : x < -12 ? light : base;
    out.dot(
      px,
      py,
      eye ? line : brow || Math.abs(up - 26) < 0.7 ? deep : Math.abs(up - 29.5) < 1.5 && side % 6 < 3 ? 0x48a8b0 : face,
    );
  });
};

/** What is left of something very large. */
export const ribs: Painter = (out, y, color) => {
  const [, deep, shade, base] = tones(color);
  for (let n = 0; n < 6; n++) {
    const high = 42 - Math.abs(n - 1.5) * 6;
    for (let k = 0; k < 1; k += 0.01) {
      const [x, py, thick] = [
        128 + n * 13 - Math.sin(k * 2.6) * high * 0.3 + k * k * 12,
        y + 3 - high * Math.sin(k * 1.7),
        4.5 - 3 * k,
      ];
      out.rect(x, py, thick, 1, k < 0.08 ? deep : base).rect(x + thick - 1, py, 1, 1, shade);
    }
  }
};

/** A chapel against the sky; somebody is still up. */
export const chapel: Painter = (out, y, color) => {
  out.rect(166, y - 24, 32, 25, color).rect(152, y - 38, 14, 39, color);
  for (let up = 0; up < 18; up++)
    out.rect(150 + up / 2, y - 38 - up, 18 - up, 1, color).rect(164, y - 24 - up / 2, 36 - up / 2, 1, color);
  for (const [x, at] of [
    [157, 34],
    [173, 21],
    [185, 21],
  ] as const)
    out.plate(x, y - at, 4, 7, 1, x < 160 ? 0xf8d878 : 0x585880);
};

/** A train on its high track, and signs that never go out. */
export const monorail: Painter = (out, y, color, rng) => {
  for (let x = 14; x < W; x += 34 + rng.int(30)) {
    const [, deep, , base, , shine] = tones(rng.pick([0xf06090, 0x48c8e0, 0xf8c040]));
    const top = y - 38 + rng.int(10);
    out.rect(x, top, 7, 15, deep).rect(x + 1, top + 1, 5, 13, base);
    for (let n = 0; n < 3; n++) out.rect(x + 2, top + 2 + n * 4, 3, 2, shine);
  }
  const [, deep, shade, , light] = tones(0xc8c8d0);
  for (let x = 20; x < W; x += 56) out.rect(x, y - 12, 5, 13, shade).rect(x + 3, y - 12, 2, 13, deep);
  out
    .rect(0, y - 15, W, 3, shade)
    .rect(0, y - 15, W, 1, light)
    .rect(0, y - 12, W, 1, deep);
  for (const x of [108, 139, 170]) {
    out.plate(x, y - 24, 30, 9, x > 160 ? 2 : 1, 0xf8f8f8).rect(x, y - 18, 30, 2, color);
    for (let at = 3; at < 26; at += 5) out.rect(x + at, y - 22, 4, 3, 0x385078);
  }
};

/** Washing on a line. */
export const laundry: Painter = (out, y, color, rng) => {
  for (const x of [118, 206]) out.rect(x, y - 22, 2, 27, color);
  for (let x = 120; x < 206; x++) {
    const at = y - 21 + Math.round(Math.sin(((x - 120) / 86) * Math.PI) * 5);
    out.dot(x, at, DARK);
    if (x % 12 === 5 && x < 198) {
      const [, , shade, base] = tones(rng.pick([0xe87868, 0xf0e8d8, 0x68a8d8, 0xf0c858]));
      out
        .rect(x, at, 9, 3, base)
        .rect(x + 2, at, 5, 8, base)
        .rect(x + 6, at + 3, 1, 5, shade);
      if (rng.chance(0.4)) out.rect(x, at, 9, 10, base).rect(x, at + 7, 9, 1, shade);
    }
  }
};

export const aurora: Painter = (out, y, color, rng) => {
  const hem = roll(rng, 7);
  out.each(0, 0, W, y, (x, py) => {
    const up = 24 + hem(x) - py;
    const strength = Math.round((1 - up / (18 + 7 * Math.sin(x * 0.6) * Math.sin(x * 0.13))) * 3);
    if (up > 0 && strength > 0) out.dot(x, py, blend(out.color(x, py), color, strength * 0.22));
  });
};
