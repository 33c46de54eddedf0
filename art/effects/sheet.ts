import { ramp } from "../color";
import { shape } from "../creature/shapes";
import { Ink } from "../sculpt";
import { Picture } from "../ui/picture";
import { type Build, solid } from "../ui/solid";
import { THINGS } from "../ui/things";
import { type TypeName, typeColor } from "../ui/types";

/** Animations cut their pictures from a sheet of frames this large. */
const FRAME = 96;
const COLUMNS = 8;

/** The same drawings stand at the same places of every element's sheet: first frame and number of frames. */
export const DRAWN = {
  burst: [0, 7],
  ring: [7, 5],
  orb: [12, 3],
  beam: [15, 2],
  tip: [17, 1],
  pillar: [18, 4],
  slash: [22, 5],
  claw: [27, 3],
  upperJaw: [30, 1],
  lowerJaw: [31, 1],
  fist: [32, 1],
  foot: [33, 1],
  piece: [34, 2],
  shield: [36, 1],
  swirl: [37, 3],
  wave: [40, 4],
  note: [44, 1],
  zed: [45, 1],
  coin: [46, 1],
  sword: [47, 1],
} as const;

export type Drawing = keyof typeof DRAWN;

/** How much light there is at a place in its frame (-1 to 1 across) at time k (0 to 1); dark below 0. */
type Glow = (x: number, y: number, k: number) => number;

const TURN = Math.PI * 2;
const spokes = (n: number, turn: number, x: number, y: number) =>
  Math.abs(Math.cos((Math.atan2(y, x) + turn) * (n / 2)));

/** Ways in which an element bursts. */
const BURSTS = {
  /** Swells, tears and rises. */
  blaze: (x, y, k) => {
    const r = Math.hypot(x * 1.2, y + 0.35 * k);
    const lick = 0.16 * Math.sin(x * 13 + k * 9) * Math.sin(y * 9 - k * 14);
    return (
      1.15 - (r + lick) / (0.25 + 0.6 * Math.sqrt(k)) - Math.max(0, k - 0.45) * 1.8 + (r < k * 0.55 - 0.12 ? -k : 0)
    );
  },
  /** Drops thrown apart around a ring that spreads. */
  splash: (x, y, k) => {
    const r = Math.hypot(x, y * 1.1);
    const n = 11;
    const i = Math.round((Math.atan2(y, x) / TURN) * n);
    const off = Math.atan2(y, x) - (i / n) * TURN;
    const far = (0.3 + 0.6 * Math.sqrt(k)) * (0.74 + 0.13 * (((i + n) * 5) % 3));
    const drop = 1 - Math.hypot((r - far) * (r < far ? 3.4 : 7), off * r * 8) / (1.15 - k * 0.55);
    const ring = 1 - Math.abs(r - 0.5 * Math.sqrt(k)) / (0.17 * (1 - k) + 0.001) - k * 0.3;
    return Math.max(drop, ring, 1 - r / Math.max(0.001, 0.42 - k));
  },
  /** Flares and shrinks to a cross. */
  star: (x, y, k) => {
    const size = Math.sin(Math.PI * Math.min(1, k * 1.05));
    return (
      1 -
      Math.hypot(x, y) /
        (size * (0.2 + 0.74 * spokes(4, k * 0.8, x, y) ** 9 + 0.36 * spokes(4, k * 0.8 + Math.PI / 4, x, y) ** 12))
    );
  },
  /** Splinters that fly apart. */
  shards: (x, y, k) => {
    const n = 9;
    const a = Math.atan2(y, x);
    const i = Math.round((a / TURN) * n);
    const off = a - (i / n) * TURN;
    const r = Math.hypot(x, y);
    const far = (0.2 + 0.68 * Math.sqrt(k)) * (1 - 0.12 * ((i + n) % 3));
    return Math.max(
      1 - Math.abs(off) * r * 9 - Math.abs(r - far) * (3.4 + k * 3),
      1 - r / Math.max(0.001, 0.55 * (1 - k * 1.3)),
    );
  },
  /** Opens like a flower and drifts apart. */
  bloom: (x, y, k) => {
    const r = Math.hypot(x, y);
    const petal = 0.62 + 0.38 * Math.cos((Math.atan2(y, x) + k * 1.2) * 6);
    const size = 0.3 + 0.66 * Math.sqrt(k);
    return 1 - r / (size * petal) - Math.max(0, k - 0.5) * 1.5 - (r < k * 0.5 - 0.1 ? 1 : 0);
  },
} as const satisfies Readonly<Record<string, Glow>>;

const shapes: Readonly<
  Record<"ring" | "orb" | "beam" | "tip" | "pillar" | "slash" | "claw" | "shield" | "swirl" | "wave", Glow>
> = {
  ring: (x, y, k) => 1 - Math.abs(Math.hypot(x, y) - (0.15 + k * 0.78)) / (0.17 * (1.15 - k)),
  orb: (x, y, k) =>
    1.05 - Math.hypot(x, y) / (0.4 + 0.05 * Math.sin(k * TURN) + 0.05 * Math.cos(Math.atan2(y, x) * 7 + k * TURN)),
  beam: (x, y, k) =>
    1 - Math.abs(y + 0.05 * Math.sin(x * 6.283 + k * 3.14)) / (0.3 + 0.04 * Math.sin(x * 12.566 + k * 6.28)),
  tip: (x, y) => 1 - Math.hypot(Math.max(0, x + 0.2) * 0.75, y * 1.5) / 0.52,
  pillar: (x, y, k) => {
    const top = 1 - k * 1.9;
    const wide = 0.34 + 0.09 * Math.sin(y * 9 + k * 12) + Math.max(0, y) * 0.25;
    return y < top || y > 0.97 - x * x * 0.3
      ? -1
      : Math.min(1, (y - top) * 4) - Math.abs(x + 0.05 * Math.sin(y * 7 + k * 9)) / wide;
  },
  slash: (x, y, k) => {
    const a = (Math.atan2(y - 0.16, x + 0.2) + Math.PI) / TURN;
    const at = Math.max(0, Math.min(1, k * 1.5 - (a - 0.42) * 2.6));
    const thick = 0.2 * Math.sin(Math.PI * at);
    return thick <= 0.005 ? -1 : 1 - Math.abs(Math.hypot(x + 0.2, y - 0.16) - 0.68) / thick;
  },
  claw: (x, y, k) => {
    const along = (x + y) * 0.7;
    const across = (x - y) * 0.7;
    const line = Math.min(...[-0.34, 0, 0.34].map((at) => Math.abs(across - at)));
    const end = -0.75 + k * 1.7;
    return along > end || along < -0.78 ? -1 : 1 - line / (0.085 * (1 - ((along + end * -0.2) / 1) ** 2 * 0.8));
  },
  shield: (x, y) => {
    const hex = Math.max(Math.abs(x), Math.abs(x) * 0.5 + Math.abs(y) * 0.87);
    const cell = Math.abs(Math.sin(x * 11) * Math.sin(y * 9.5 + Math.floor(x * 3.5) * 1.57));
    return hex > 0.86 ? -1 : hex > 0.76 ? 0.95 : cell > 0.92 ? 0.6 : x + y < -0.4 ? 0.34 : 0.16;
  },
  /** A breaker that curls to the right, with foam along its edge. */
  wave: (x, y, k) => {
    const [dx, dy] = [x - 0.22, y - 0.06 - 0.04 * Math.sin(k * TURN)];
    const hollow = Math.hypot(dx, dy) - 0.34;
    // How far round it has come, from the left (0) over the top (1) to the tip that falls.
    const round = (Math.atan2(dy, dx) / Math.PI + 1) * 2;
    const crest = round < 2.5 && (dy < 0 || dx > 0) ? 0.46 * (1 - round / 2.5) ** 0.7 - hollow : -1;
    const slope = x < -0.58 ? dy - 0.9 * ((-0.58 - x) / 0.42) ** 0.8 : 1;
    const foot = dx > 0 ? dy - 0.3 - dx * 0.42 : 1;
    const edge = Math.min(Math.max(crest, dy < 0 ? -1 : Math.min(slope, foot)), hollow, 0.9 - dy - x * x * 0.2);
    return edge <= 0
      ? -1
      : edge < 0.07 + 0.03 * Math.sin(x * 31 + k * 19)
        ? 0.97
        : 0.34 + 0.22 * Math.sin(hollow * 17 - k * TURN);
  },
  swirl: (x, y, k) => {
    const r = Math.hypot(x, y * 1.8);
    return r > 0.95 || r < 0.22
      ? -1
      : 0.9 - Math.abs(Math.sin((Math.atan2(y * 1.8, x) - r * 3.4 + k * TURN * 0.5) * 1.5)) * 2.1;
  },
};

type Burst = keyof typeof BURSTS;

const thing =
  (name: keyof typeof THINGS): Build =>
  (s, j) =>
    THINGS[name](s, j);

const drop: Build = (s, j) => {
  const group = s.newGroup();
  s.ball(j, [0, -3, 0], 6, { group, melt: 3, paint: (u, v) => (u < -0.3 && v > -0.2 ? Ink.PALE : undefined) });
  s.spike(j, [0, 0, 0], [0, 10, 0], 4, { group, melt: 3 });
};
const bolt: Build = (s, j) => {
  for (const [x0, y0, x1, y1] of [
    [4, 12, -4, 1],
    [-4, 1, 4, 1],
    [4, 1, -4, -12],
  ] as const)
    s.limb(j, [x0, y0, 0], [x1, y1, 0], 2.4, 1.8, { ink: Ink.GLOW, group: 400, melt: 1 });
};
const wisp: Build = (s, j) => {
  const group = s.newGroup();
  s.ball(j, [0, -3, 0], 6, { group, melt: 3, ink: Ink.GLOW });
  s.spike(j, [0, 0, 0], [3, 11, 0], 4.4, { group, melt: 3, ink: Ink.GLOW });
};
const heart: Build = (s, j) => {
  const group = s.newGroup();
  for (const x of [-1, 1])
    s.limb(j, [x * 4, 4, 0], [0, -7, 0], 4.6, 1, {
      group,
      melt: 1,
      paint: (u, v) => (u + v < -0.7 ? Ink.PALE : undefined),
    });
};
const crescent: Build = (s, j) => s.blade(j.move([0, -8, 0]), shape("crescent", 18, 18), 2, {});
const leaf: Build = (s, j) => THINGS.leaf(s, j);
const mote: Build = (s, j) => {
  for (const x of [-1, 1]) s.blade(j.turn(0, 0, x * 55), shape("leaf", 9, 11), 1.2, { ink: Ink.PALE });
  s.ball(j, [0, 0, 1], [2.4, 4, 2.4], {});
};
const twinkle: Build = (s, j) => {
  for (let i = 0; i < 4; i++)
    s.spike(j.turn(0, 0, i * 90), [0, 0, 0], [0, 12, 0], 3, { ink: Ink.GLOW, group: 410, melt: 1 });
};

/** What an element is made of: how it bursts, and the pieces that fly from it. */
const ELEMENTS: Readonly<Record<Exclude<TypeName, "unknown">, readonly [Burst, Build]>> = {
  normal: ["star", twinkle],
  fighting: ["star", twinkle],
  flying: ["bloom", thing("feather")],
  poison: ["splash", drop],
  ground: ["shards", thing("rock")],
  rock: ["shards", thing("rock")],
  bug: ["bloom", mote],
  ghost: ["blaze", wisp],
  steel: ["star", thing("coat")],
  fire: ["blaze", wisp],
  water: ["splash", drop],
  grass: ["bloom", leaf],
  electric: ["star", bolt],
  psychic: ["bloom", twinkle],
  ice: ["shards", thing("prism")],
  dragon: ["blaze", wisp],
  dark: ["shards", crescent],
  fairy: ["bloom", heart],
  stellar: ["star", twinkle],
  cs: ["star", twinkle],
};

export type Element = keyof typeof ELEMENTS;
export const ELEMENT_NAMES = Object.keys(ELEMENTS) as readonly Element[];

/** From the rim to the heart of a light in the colour of the element. */
export function flame(type: Element): number[] {
  const [, deep, shade, base, light, shine] = ramp(
    type === "dark" ? 0x7858a0 : type === "stellar" ? 0x78d8d0 : typeColor(type),
  ) as [number, number, number, number, number, number];
  return [deep, shade, base, light, shine, 0xfffefa];
}

function lights(out: Picture, name: Drawing, glow: Glow, colors: readonly number[]): void {
  const [first, count] = DRAWN[name];
  for (let i = 0; i < count; i++) {
    const [left, top] = corner(first + i);
    const k = (i + 0.5) / count;
    for (let y = 0; y < FRAME; y++) {
      for (let x = 0; x < FRAME; x++) {
        const v = glow((x + 0.5) / 48 - 1, (y + 0.5) / 48 - 1, k);
        if (v > 0) out.dot(left + x, top + y, colors[Math.min(5, Math.floor(v * 6.6))]!);
      }
    }
  }
}

const corner = (frame: number): [number, number] => [(frame % COLUMNS) * FRAME, Math.floor(frame / COLUMNS) * FRAME];

const jaw =
  (upper: boolean): Build =>
  (s, j) => {
    const way = upper ? 1 : -1;
    for (let i = -3; i <= 3; i++)
      s.spike(j, [i * 5.4, way * 6, 0], [i * 5.2, way * -(9 - Math.abs(i)), 0], 3, { ink: Ink.BONE });
    s.tube(
      j,
      [
        [-18, way * 4, 0],
        [-9, way * 9, 1],
        [0, way * 10, 1],
        [9, way * 9, 1],
        [18, way * 4, 0],
      ],
      4,
      4,
      {},
    );
  };
const fist: Build = (s, j) => {
  s.block(j, [0, 0, 0], [11, 9, 9], 4, {});
  for (let i = 0; i < 4; i++) s.limb(j, [-8.4 + i * 5.4, 3.4, 9], [-8.4 + i * 5.4, -3.6, 9], 3, 2.8, {});
  s.limb(j, [-9, -6, 10], [1, -6, 12], 3, 2.8, { ink: Ink.ACCENT });
};
const foot: Build = (s, j) => {
  const group = s.newGroup();
  s.ball(j, [0, -5, 0], [9, 8, 6], { group, melt: 3 });
  for (let i = 0; i < 3; i++) s.ball(j, [-8 + i * 8, 8 - Math.abs(i - 1) * 2, 1], [4, 4.8, 4], { ink: Ink.ACCENT });
};
const note: Build = (s, j) => {
  s.ball(j, [-3, -8, 0], [5, 3.8, 4], {});
  s.limb(j, [1, -8, 0], [1, 10, 0], 1.4, 1.4, {});
  s.limb(j, [1, 10, 0], [8, 4, 0], 2.6, 1.2, {});
};
const zed: Build = (s, j) => {
  const group = s.newGroup();
  for (const [x0, y0, x1, y1] of [
    [-7, 8, 7, 8],
    [7, 8, -7, -8],
    [-7, -8, 7, -8],
  ] as const)
    s.limb(j, [x0, y0, 0], [x1, y1, 0], 2.6, 2.6, { group, ink: Ink.PALE });
};

/** One element's drawings, each in a frame of its own. */
export function elementSheet(type: Element): Picture {
  const [burst, piece] = ELEMENTS[type];
  const out = new Picture(COLUMNS * FRAME, 6 * FRAME);
  const colors = flame(type);
  lights(out, "burst", BURSTS[burst], colors);
  for (const name of Object.keys(shapes) as (keyof typeof shapes)[]) lights(out, name, shapes[name], colors);
  const stuff = { body: typeColor(type), accent: colors[4]!, glow: colors[2]! };
  const put = (frame: number, build: Build, scale: number, turn = 0, colored = stuff) => {
    const [x, y] = corner(frame);
    out.draw(
      solid(FRAME, colored, (s, j) => build(s, j.turn(0, 0, turn)), scale, 0),
      x,
      y,
    );
  };
  put(DRAWN.upperJaw[0], jaw(true), 2);
  put(DRAWN.lowerJaw[0], jaw(false), 2);
  put(DRAWN.fist[0], fist, 1.9);
  put(DRAWN.foot[0], foot, 1.9);
  put(DRAWN.note[0], note, 1.4);
  put(DRAWN.zed[0], zed, 1.4);
  put(DRAWN.coin[0], thing("coin"), 1.4, 0, { body: 0xf0b830, accent: 0xfff0a0, glow: 0xf8d860 });
  put(DRAWN.sword[0], thing("sword"), 2);
  put(DRAWN.piece[0], piece, 1.1);
  put(DRAWN.piece[0] + 1, piece, 1.6, 40);
  return out;
}
