import { fromHex, toHex } from "../color";
import { ball } from "./balls";
import { enlarged } from "./marks";
import { Picture } from "./picture";

type Stroke = readonly (readonly [number, number])[];

const arc = (cx: number, cy: number, rx: number, ry: number, from: number, to: number): Stroke =>
  Array.from({ length: 9 }, (_, i) => {
    const a = ((from + ((to - from) * i) / 8) * Math.PI) / 180;
    return [cx + Math.cos(a) * rx, cy - Math.sin(a) * ry] as const;
  });

/** The letters of the name as pen strokes in a box 1 high: width and strokes. */
const LETTERS: readonly (readonly [number, readonly Stroke[]])[] = [
  [
    0.82,
    [
      [
        [0, -0.06],
        [0.4, 1],
        [0.9, -0.16],
      ],
    ],
  ],
  [
    0.74,
    [
      [
        [0, 1],
        [0.37, 0],
        [0.74, 1],
      ],
      [
        [0.14, 0.68],
        [0.6, 0.68],
      ],
    ],
  ],
  [
    0.66,
    [
      [
        [0, 1],
        [0, 0],
        [0.66, 1],
        [0.66, 0],
      ],
    ],
  ],
  [
    0.7,
    [
      [
        [-0.04, 0],
        [0.74, 0],
      ],
      [
        [0.35, 0],
        [0.35, 1],
      ],
    ],
  ],
  [
    0.62,
    [
      [
        [0, 1],
        [0, 0],
        [0.3, 0],
      ],
      arc(0.3, 0.27, 0.29, 0.27, 90, -90),
      [
        [0, 0.54],
        [0.3, 0.54],
        [0.64, 1],
      ],
    ],
  ],
  [
    0.52,
    [
      [
        [0.52, 0],
        [0, 0],
        [0, 1],
        [0.52, 1],
      ],
      [
        [0, 0.5],
        [0.42, 0.5],
      ],
    ],
  ],
  [
    0.56,
    [
      [
        [0, -0.1],
        [0, 1],
        [0.66, 1],
      ],
    ],
  ],
];

/** Distance from a point to the nearest stroke, in pixels. */
function reach(strokes: readonly Stroke[], size: number, x: number, y: number): number {
  let best = 1e9;
  for (const stroke of strokes) {
    for (let i = 1; i < stroke.length; i++) {
      const [ax, ay] = [stroke[i - 1]![0] * size, stroke[i - 1]![1] * size];
      const [bx, by] = [stroke[i]![0] * size - ax, stroke[i]![1] * size - ay];
      const t = Math.max(0, Math.min(1, ((x - ax) * bx + (y - ay) * by) / (bx * bx + by * by || 1)));
      best = Math.min(best, Math.hypot(x - ax - bx * t, y - ay - by * t));
    }
  }
  return best;
}

const blend = (from: number, to: number, t: number): number => {
  const [a, b] = [fromHex(from), fromHex(to)];
  return toHex({ l: a.l + (b.l - a.l) * t, c: a.c + (b.c - a.c) * t, h: a.h + (b.h - a.h) * t });
};

/** The game's name, rising a little towards its ends, with a gem of light over it. */
export function logo(): Picture {
  const [w, h] = [208, 60];
  const field = new Float32Array(w * h).fill(1e9);
  const size = 28;
  let left = 9;
  LETTERS.forEach(([width, strokes], i) => {
    const lift = Math.abs(i - 3) ** 1.7 * 0.9;
    const tall = i === 0 || i === LETTERS.length - 1 ? size * 1.16 : size;
    const top = 17 - lift * 0.4 - (tall - size);
    for (let y = 0; y < h; y++) {
      for (let x = 0; x < w; x++) {
        const d = reach(strokes, tall, x + 0.5 - left, y + 0.5 - top);
        field[y * w + x] = Math.min(field[y * w + x]!, d);
      }
    }
    // The slopes of the first two letters fit into each other.
    left += width * tall + (i === 0 ? 4 : 8.6);
  });
  const out = new Picture(w, h);
  const at = (x: number, y: number): number => (x < 0 || y < 0 || x >= w || y >= h ? 1e9 : field[y * w + x]!);
  // From below: a long shadow, a dark body, a bright rim, and the letters' own face.
  out.each(0, 0, w, h, (x, y) => {
    if (at(x, y) < 5.2 || at(x, y - 2) < 5.2 || at(x, y - 4) < 4.8) out.dot(x, y, 0x241c38);
    if (at(x, y) < 4 || at(x, y - 2) < 4) out.dot(x, y, at(x, y) < 4 ? 0x58488c : 0x40346c);
  });
  out.each(0, 0, w, h, (x, y) => {
    const d = at(x, y);
    if (d >= 2.8) return;
    const down = Math.max(0, Math.min(1, (y - 12) / 34));
    const face = down < 0.5 ? blend(0xfff6c8, 0xf8c040, down * 2) : blend(0xf8c040, 0xe85848, down * 2 - 1);
    const lit = at(x - 1, y - 1) > d + 0.5;
    const shaded = at(x + 1, y + 1) > d + 0.5;
    out.dot(x, y, d > 1.9 ? (lit ? 0xfffdf0 : shaded ? blend(face, 0x9c3048, 0.55) : face) : face);
  });
  const gem = [
    "....k....",
    "...kwk...",
    "..kwwck..",
    ".kwwccbk.",
    "kwwwccbbk",
    "kcccbbbdk",
    ".kccbbdk.",
    "..kcbdk..",
    "...kdk...",
    "....k....",
  ];
  out.draw(Picture.of(gem, { k: 0x241c38, w: 0xffffff, c: 0xa0f0e8, b: 0x48b8c0, d: 0x287888 }), 93, 1);
  return out;
}

/** The page's icon: a ball on the colour of the game. */
export function pageIcon(): Picture {
  const out = new Picture(32, 32)
    .plate(0, 0, 32, 32, 5, 0xda3838)
    .rect(0, 5, 1, 22, 0xda3838)
    .plate(1, 1, 30, 30, 4, 0xe85848)
    .oval(16, 17, 12, 12, 0x9c2c38);
  return enlarged(out.draw(ball("snb", "", 32, 1.5), 0, 0), 16);
}
