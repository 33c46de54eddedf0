import { shape } from "../creature/shapes";
import { Ink } from "../sculpt";
import type { Picture } from "../ui/picture";
import type { Build } from "../ui/solid";
import { THINGS } from "../ui/things";
import type { TypeName } from "../ui/types";
import { built, GOLD, lit, ROSE, toSheet } from "./frames";
import { BURSTS, IMPACTS, SHAPES } from "./glows";
import { type Prop, PROPS } from "./props";

const COUNTS = {
  burst: 7,
  ring: 5,
  orb: 3,
  beam: 2,
  pillar: 4,
  slash: 4,
  claw: 3,
  shield: 1,
  swirl: 3,
  wave: 3,
  impact: 2,
  puff: 3,
  flame: 3,
  comet: 2,
  lightning: 2,
  arc: 1,
  bubble: 1,
  spark: 1,
  streak: 1,
  lash: 3,
  web: 1,
  eyes: 1,
  arrow: 1,
  vein: 1,
  horn: 1,
  crack: 1,
  upperJaw: 1,
  lowerJaw: 1,
  fist: 1,
  palm: 1,
  foot: 1,
  piece: 2,
  note: 1,
  zed: 1,
  coin: 1,
  sword: 1,
  heart: 1,
};

export type Drawing = keyof typeof COUNTS;

const sum = (numbers: number[]): number => numbers.reduce((a, b) => a + b, 0);

/** The same drawings stand at the same places of every element's sheet: first frame and number of frames. */
export const DRAWN = Object.fromEntries(
  Object.entries(COUNTS).map(([name, count], i) => [name, [sum(Object.values(COUNTS).slice(0, i)), count]]),
) as Readonly<Record<Drawing, [number, number]>>;

export const SHEET_FRAMES = sum(Object.values(COUNTS));

type Burst = keyof typeof BURSTS;

const thing =
  (name: keyof typeof THINGS): Build =>
  (s, j) =>
    THINGS[name](s, j);

export const drop: Build = (s, j) => {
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
export const heart: Build = (s, j) => {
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
const ELEMENTS: Readonly<Record<Exclude<TypeName, "unknown" | "stellar" | "cs">, readonly [Burst, Build]>> = {
  normal: ["star", twinkle],
  fighting: ["star", twinkle],
  flying: ["bloom", thing("feather")],
  poison: ["splash", drop],
  ground: ["shards", thing("rock")],
  rock: ["shards", thing("rock")],
  bug: ["bloom", mote],
  ghost: ["blaze", wisp],
  steel: ["star", thing("prism")],
  fire: ["blaze", wisp],
  water: ["splash", drop],
  grass: ["bloom", leaf],
  electric: ["star", bolt],
  psychic: ["bloom", twinkle],
  ice: ["shards", thing("prism")],
  dragon: ["blaze", wisp],
  dark: ["shards", crescent],
  fairy: ["bloom", heart],
};

export type Element = keyof typeof ELEMENTS;
export const ELEMENT_NAMES = Object.keys(ELEMENTS) as readonly Element[];

/** From the rim of a light to its heart, which is white. */
const FLAMES: Readonly<Record<Element, readonly number[]>> = {
  normal: [0x886050, 0xe0a858, 0xf8d880, 0xfff0b8, 0xfffae0],
  fighting: [0x882028, 0xd84030, 0xf87838, 0xffb860, 0xffe8a8],
  flying: [0x4868b0, 0x88b0e8, 0xb8d8f8, 0xdcf0ff, 0xf4fcff],
  poison: [0x481860, 0x8030a0, 0xb048c8, 0xd878e0, 0xf0b8f0],
  ground: [0x503420, 0x986838, 0xc89850, 0xe0bc70, 0xf4dca0],
  rock: [0x403830, 0x786850, 0xa89068, 0xc8b890, 0xe8dcc0],
  bug: [0x486018, 0x78a020, 0xa8d030, 0xd0e858, 0xf0f8a0],
  ghost: [0x201038, 0x402878, 0x6848b0, 0x9070e0, 0xc0a8f8],
  steel: [0x405068, 0x7088a0, 0xa0b8c8, 0xd0e0e8, 0xf0f8fc],
  fire: [0xa82018, 0xe84818, 0xf88820, 0xffc030, 0xffec78],
  water: [0x184098, 0x2870d8, 0x48a0f0, 0x80d0f8, 0xc8f0ff],
  grass: [0x145028, 0x289838, 0x58c848, 0x98e860, 0xd8f8a0],
  electric: [0xb87000, 0xf8b810, 0xffe020, 0xfff460, 0xfffcb8],
  psychic: [0x882070, 0xd03898, 0xf860b0, 0xff98d0, 0xffd0ec],
  ice: [0x3078b0, 0x50b0e0, 0x88dcf0, 0xb8f0f8, 0xe4fcff],
  dragon: [0x281878, 0x4038c8, 0x6868f0, 0x70a8ff, 0xa8f0f0],
  dark: [0x100818, 0x281838, 0x483060, 0x684080, 0xa058a0],
  fairy: [0xb04888, 0xf078b8, 0xffa0d0, 0xffc8e4, 0xffe8f4],
};

export const flame = (type: Element): number[] => [...FLAMES[type], 0xfffefa];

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
const palm: Build = (s, j) => {
  const group = s.newGroup();
  s.ball(j, [0, -5, 0], [8, 8, 4], { group, melt: 1 });
  for (const [x, y] of [
    [-7, 9],
    [-2.4, 12],
    [2.6, 12],
    [7.4, 8],
    [-12, -1],
  ] as const)
    s.limb(j, [x * 0.6, -3, 0], [x * 1.1, y, 0], 2.5, 2.2, { group, melt: 0.4 });
};
const foot: Build = (s, j) => {
  const group = s.newGroup();
  s.ball(j, [0, -5, 0], [9, 8, 6], { group, melt: 3 });
  for (let i = 0; i < 3; i++) s.ball(j, [-8 + i * 8, 8 - Math.abs(i - 1) * 2, 1], [4, 4.8, 4], { ink: Ink.ACCENT });
};
export const note: Build = (s, j) => {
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

/** One element's drawings, and after them the props that its famous moves need. Each is drawn when it is called. */
export function elementFrames(type: Element, props: readonly Prop[]): (() => Picture)[] {
  const [burst, piece] = ELEMENTS[type];
  const colors = flame(type);
  const stuff = { body: colors[2]!, accent: colors[4]!, glow: colors[2]! };
  const glows = { burst: BURSTS[burst], impact: IMPACTS[burst], ...SHAPES };
  const solids: Record<Exclude<Drawing, keyof typeof glows>, Parameters<typeof built>[]> = {
    upperJaw: [[jaw(true), stuff, 2]],
    lowerJaw: [[jaw(false), stuff, 2]],
    fist: [[fist, stuff, 1.9]],
    palm: [[palm, stuff, 1.7]],
    foot: [[foot, stuff, 1.9]],
    piece: [
      [piece, stuff, 1.1],
      [piece, stuff, 1.6, 40],
    ],
    note: [[note, stuff, 1.4]],
    zed: [[zed, stuff, 1.4]],
    coin: [[thing("coin"), GOLD, 1.4]],
    sword: [[thing("sword"), stuff, 2]],
    heart: [[heart, ROSE, 1.4]],
  };
  const frames = Object.entries(COUNTS).flatMap(([name, count]) =>
    Array.from(
      { length: count },
      (_, i) => () =>
        name in glows
          ? lit(glows[name as keyof typeof glows], colors, (i + 0.5) / count)
          : built(...solids[name as keyof typeof solids][i]!),
    ),
  );
  return [...frames, ...props.map((name) => () => PROPS[name](colors))];
}

export const elementSheet = (type: Element, props: readonly Prop[]): Picture =>
  toSheet(elementFrames(type, props).map((draw) => draw()));
