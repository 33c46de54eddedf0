/*
 * Makes single pictures for the end of an element's sheet, each from a function that takes the
 * element's six colours. Solid things are built by a `Build` that adds limbs, balls and spikes to
 * a joint, and flat ones by a `Glow` that gives a brightness for a point, with -1 outside the
 * shape. `thing` and `light` wrap these so that nothing is drawn until colours are handed in. A
 * fixed body or accent colour takes the place of the element's, though `thing` still takes its
 * glow from the element, and a few entries ignore the colours altogether.
 */
import { Ink } from "../sculpt";
import { Picture } from "../ui/picture";
import type { Build } from "../ui/solid";
import { THINGS } from "../ui/things";
import { built, lit } from "./frames";
import { eye, type Glow, seal, SHAPES, star } from "./glows";

/** Draws one frame, given the element's six colours. */
type Draw = (colors: readonly number[]) => Picture;

const light =
  (glow: Glow): Draw =>
  (colors) =>
    lit(glow, colors, 1);

/** Of the element's stuff, unless it has colours of its own. */
const thing =
  (build: Build, scale = 2, body?: number, accent?: number): Draw =>
  (colors) =>
    built(build, { body: body ?? colors[2]!, accent: accent ?? colors[4]!, glow: colors[3]! }, scale);

const WOOD = 0x986038;
const LEAF = 0x48a840;
const IRON = 0x8898b0;

/**
 * The angle runs from -π to π, with 0 to the right. The shapes below multiply it to repeat a part
 * around the middle.
 */
const polar = (x: number, y: number): [r: number, a: number] => [Math.hypot(x, y), Math.atan2(y, x)];

const tree: Build = (s, j) => {
  s.limb(j, [0, -21, 0], [0, 6, 0], 4.6, 3.4, {});
  for (const [x, y] of [
    [-8, 7],
    [8, 8],
    [0, 13],
  ] as const)
    s.ball(j, [x, y, 2], 8, { ink: Ink.ACCENT });
};
const thorn: Build = (s, j) => {
  // Pairs each height with a sideways step, so the stem zigzags and its tip leans out to 10. The
  // first five points also carry a spike, right and left in turn, and the tip stays bare.
  const stem = [-22, -12, -2, 8, 16, 20].map((y, i) => [[0, -4, 3, -2, 3, 10][i]!, y, 0] as const);
  s.tube(j, stem, 5.5, 1.4, {});
  stem
    .slice(0, 5)
    .forEach(([x, y], i) => s.spike(j, [x, y, 0], [x + (i % 2 ? -10 : 10), y + 5, 0], 2.2, { ink: Ink.ACCENT }));
};
const crag: Build = (s, j) => {
  s.spike(j, [0, -17, 0], [1, 23, 0], 6.5, {});
  s.spike(j, [-6, -18, 2], [-11, -2, 2], 4, { ink: Ink.ACCENT });
  s.spike(j, [6, -18, 2], [10, -6, 2], 3.6, {});
};
const bee: Build = (s, j) => {
  // The sine makes bands. Where it is 0.2 or less, `undefined` leaves the ball its own ink.
  s.ball(j, [0, 0, 0], [8, 5.4, 5], { paint: (u) => (Math.sin(u * 7) > 0.2 ? Ink.DARK : undefined) });
  s.ball(j, [8, 1, 0], 3.8, { ink: Ink.DARK });
  for (const x of [-4, 1]) s.ball(j, [x, 8, 0], [3, 4.6, 1], { ink: Ink.BONE });
};
const sledge: Build = (s, j) => {
  s.block(j, [-1, 2, 0], [14, 1.6, 4], 0.8, {});
  for (const x of [-9, 7]) s.limb(j, [x, 1, 3], [x, -5, 3], 1.2, 1.2, {});
  const runner = [
    [-17, -6, 4],
    [0, -6, 4],
    [14, -6, 4],
    [19, -2, 4],
    [17, 3, 4],
  ] as const;
  s.tube(j, runner, 1.4, 1.4, { ink: Ink.ACCENT });
};
const flag: Build = (s, j) => {
  s.limb(j, [0, -16, 0], [0, 16, 0], 1, 1, {});
  s.block(j, [9, 9, 0], [8, 5.6, 0.8], 0.4, { ink: Ink.BONE });
};
const padlock: Build = (s, j) => {
  s.tube(
    j,
    [
      [-5, 0, 0],
      [-5, 7, 0],
      [0, 11, 0],
      [5, 7, 0],
      [5, 0, 0],
    ],
    1.8,
    1.8,
    { ink: Ink.ACCENT },
  );
  s.block(j, [0, -4, 0], [8.4, 6.4, 3], 1.4, {});
  s.limb(j, [0, -2.4, 3], [0, -6, 3], 1.7, 1, { ink: Ink.DARK });
};
const rivet: Build = (s, j) => {
  s.limb(j, [-6, 0, 0], [10, 0, 0], 2.6, 2, {});
  s.ball(j, [-7, 0, 0], [3, 6.4, 6], { ink: Ink.ACCENT });
};
const barbell: Build = (s, j) => {
  s.limb(j, [-21, 0, 0], [21, 0, 0], 1.2, 1.2, { ink: Ink.ACCENT });
  // The height shrinks with the distance from the middle: 9 for the plates at 12, and 6.5 for
  // those at 17.
  for (const x of [-17, -12, 12, 17]) s.block(j, [x, 0, 0], [2, 15 - Math.abs(x) / 2, 6], 1.2, {});
};
const wraith: Build = (s, j) => {
  // Body and tail share this group and its melt. The eyes are left out of it and keep their own
  // ink.
  const group = s.newGroup();
  s.ball(j, [2, 2, 0], 8, { group, melt: 3 });
  s.spike(j, [0, 0, 0], [-17, -8, 0], 6, { group, melt: 3 });
  for (const x of [1, 6.4]) s.ball(j, [x, 3, 7], [1.6, 2.8, 1.4], { ink: Ink.BONE });
};
/** A dragon's head that looks right, with its mouth open. */
const wyrm: Build = (s, j) => {
  const group = s.newGroup();
  s.ball(j, [-4, 1, 0], 8, { group, melt: 2 });
  s.limb(j, [-2, 2, 0], [16, 5, 0], 5.4, 3.2, { group, melt: 2 });
  // The lower jaw stays outside the group of head and snout. It slopes down while the snout rises,
  // and the gap between them is the open mouth that the teeth reach into.
  s.limb(j, [-4, -4, 0], [13, -10, 0], 4, 2, {});
  for (const y of [3, 7]) s.spike(j, [-7, y, 3], [-22, y * 2, 3], 2.6, { ink: Ink.ACCENT });
  for (const x of [7, 13]) s.spike(j, [x, 1, 3], [x, -4, 3], 1.5, { ink: Ink.BONE });
  s.ball(j, [0, 4, 7], [2.4, 1.5, 1.5], { ink: Ink.BONE });
};

const gear: Glow = (x, y) => {
  const [r, a] = polar(x, y);
  // How far the point lies inside the nearer of two edges, the toothed outside and the hole of
  // radius 0.2. At r 0.85 a tooth gives 0.09, but a gap between teeth gives -0.07 and so counts as
  // outside.
  const edge = Math.min((Math.cos(a * 10) > 0 ? 0.94 : 0.78) - r, r - 0.2);
  return edge < 0 ? -1 : edge < 0.06 ? 0.05 : r < 0.6 && Math.cos(a * 5) > 0.2 ? 0.2 : r > 0.6 ? 0.65 : 0.4;
};
const snowflake: Glow = (x, y) => {
  const [r, a] = polar(x, y);
  // Folds the circle into six equal slices and measures the distance to the middle line of the
  // slice. Adding 7.854 keeps the remainder from going negative and puts one arm at angle 0.
  const off = r * Math.abs(Math.sin(((a + 7.854) % 1.047) - 0.524));
  // Two pairs of twigs leave each arm at 0.42 and 0.66 and slant outwards, because r has to grow
  // along with `off`. Past 0.19 the 1 stands for too far away to matter.
  const twigs = off < 0.19 ? Math.min(Math.abs(r - 0.42 - off), Math.abs(r - 0.66 - off)) : 1;
  return r > 0.94 ? -1 : 1.2 - Math.min(off, twigs) / 0.06;
};
const moon: Glow = (x, y) => {
  // Holds numbers in spite of its name: the distance to each crater's middle divided by its
  // radius, so below 1 is inside.
  const isCrater = [
    Math.hypot(x + 0.3, y + 0.25) / 0.2,
    Math.hypot(x - 0.3, y - 0.2) / 0.14,
    Math.hypot(x + 0.1, y - 0.45) / 0.1,
  ];
  const r = Math.hypot(x, y);
  return r > 0.8
    ? -1
    : r > 0.74
      ? 0.4
      : isCrater.some((far) => far < 1) || Math.hypot(x + 0.15, y + 0.15) > 0.8
        ? 0.65
        : 0.85;
};
const sun: Glow = (x, y) => {
  const [r, a] = polar(x, y);
  // The sine is 0 at twelve angles, where a ray is longest and reaches 0.96. Once it passes two
  // thirds the length is negative and no point fits, which leaves the gaps.
  return r < 0.5 ? 1.1 - r : r > 0.58 && r < 0.58 + 0.38 * (1 - Math.abs(Math.sin(a * 6)) * 1.5) ? 0.55 : -1;
};
const dial: Glow = (x, y) => {
  const [r, a] = polar(x, y);
  return r > 0.94
    ? -1
    : r > 0.84
      ? 0.7
      : r > 0.66 && r < 0.8 && Math.abs(Math.sin(a * 6)) < 0.35
        ? 1
        : r < 0.08
          ? 1
          : -1;
};
/** An opening into the dark, with a bright rim. */
const hole: Glow = (x, y) => {
  const [r, a] = polar(x, y);
  return r > 0.88 ? -1 : r > 0.74 ? 0.75 : Math.sin(a * 3 + r * 9) > 0.75 ? 0.2 : 0.05;
};
const wings: Glow = (x, y) => {
  const [r, a] = polar(Math.abs(x), 0.3 - y);
  // The ripple of 13 notches the outer edge, and the dark lines below use the same angle, so each
  // line runs to a notch.
  const reach = (0.55 + 0.5 * Math.sin(a * 1.9)) * (0.82 + 0.18 * Math.abs(Math.sin(a * 13)));
  return a < -0.1 || a > 1.05 || r > reach ? -1 : Math.abs(Math.sin(a * 13)) < 0.25 && r > 0.3 ? 0.25 : 1.05 - r * 0.7;
};
const horseshoe: Glow = (x, y) => {
  const [r, a] = polar(x * 1.1, y);
  // The third part cuts the opening on the side where y is positive. Elsewhere it is 1, which is
  // too large ever to be the smallest.
  const edge = Math.min(0.8 - r, r - 0.44, y > 0 ? Math.abs(x) - 0.26 : 1);
  return edge < 0 ? -1 : edge < 0.05 || (edge > 0.13 && Math.cos(a * 9) > 0.8) ? 0.05 : x + y < 0 ? 0.8 : 0.55;
};
const bricks: Glow = (x, y) => {
  const row = (y + 0.8) * 3.75;
  // Every other row is shifted by half a brick. Within the wall both numbers stay at 0 or above,
  // which the remainders below need to find the joints.
  const brick = (x + 1) * 2.2 + (Math.floor(row) % 2) / 2;
  return Math.abs(x) > 0.9 || Math.abs(y) > 0.8
    ? -1
    : row % 1 < 0.16 || brick % 1 < 0.09
      ? 0.05
      : row % 1 < 0.35
        ? 0.55
        : 0.25;
};
const tongue: Glow = (x, y) => {
  // Above y -0.4 the edge is a round cap, and from there to 0 the sides run straight. Both
  // formulas give 0.42 - |x| at y 0, so the outline has no step.
  const edge = y < 0 ? 0.42 - Math.hypot(x, Math.min(0, y + 0.4)) : Math.min(0.42 - Math.abs(x) - y * 0.15, 0.9 - y);
  return edge < 0 ? -1 : edge < 0.05 || (Math.abs(x) < 0.03 && y > -0.45) ? 0.05 : x < -0.15 ? 0.65 : 0.4;
};

/**
 * Like an element's colours these are six, from dark to light, so `lit` can take them in their
 * place. `HUES` is no such scale: its order is that of the stripes.
 */
const FLESH = [0x882048, 0xd04878, 0xf070a0, 0xf890b8, 0xffb8d0, 0xffffff];
const EMBERS = [0xa82018, 0xe84818, 0xf88820, 0xffc030, 0xffec78, 0xfffefa];
const FROST = [0x3078b0, 0x50b0e0, 0x88dcf0, 0xb8f0f8, 0xe4fcff, 0xffffff];
const STORM = [0x202038, 0x303050, 0x484868, 0x606088, 0x8080a8, 0xa8a8c8];
const HUES = [0xf85868, 0xf8a038, 0xf8e858, 0x60e080, 0x50b8f8, 0xb078f8];

/** What only some famous moves show. An element's sheet has those that its moves use. */
export const PROPS = {
  apple: thing(THINGS.apple, 1, 0xe84038, LEAF),
  barbell: thing(barbell, 2, 0x485068, IRON),
  bee: thing(bee, 1.1, 0xf8c830),
  blossom: thing(THINGS.flower, 1.6, 0xf898c8, 0xf8e068),
  boulder: thing(THINGS.rock, 3.2),
  branch: thing(THINGS.stick, 2.4, WOOD, LEAF),
  bricks: light(bricks),
  buckler: thing(THINGS.shield, 2.8),
  cloud: () => lit(SHAPES.puff, STORM, 0.1),
  crag: thing(crag),
  crown: thing(THINGS.crown, 1.3, 0xf0b830, 0xe84038),
  dial: light(dial),
  eye: light(eye),
  flag: thing(flag, 1.8, WOOD),
  frost: () => lit(snowflake, FROST),
  gear: light(gear),
  gem: thing(THINGS.gem, 1.3, 0xe84878, 0xffc8e0),
  hole: light(hole),
  horseshoe: light(horseshoe),
  kettle: thing(THINGS.kettle, 1.3, 0xc8d0e0, 0x5878c8),
  mirror: thing(THINGS.mirror, 1.3, 0xd8a848, 0xb8e8f8),
  moon: light(moon),
  padlock: thing(padlock, 1.6, 0xf0b830, IRON),
  prism: thing(THINGS.prism, 1.8, 0xd8e8f8, 0xffffff),
  rivet: thing(rivet, 1.5),
  sack: thing(THINGS.pouch, 2.2, 0x585068, 0xa8d030),
  seal: light(seal),
  seed: thing(THINGS.seed, 1.8, WOOD, LEAF),
  sledge: thing(sledge, 2.2, WOOD, 0xe84038),
  snowflake: light(snowflake),
  star: light(star),
  sun: light(sun),
  thorn: thing(thorn, 2, 0x388838, 0xe8d890),
  tongue: () => lit(tongue, FLESH),
  torch: () => lit(SHAPES.flame, EMBERS),
  tree: thing(tree, 2.1, WOOD, LEAF),
  urn: thing(THINGS.urn, 1.3, 0xb86848, 0xf0d8a8),
  wings: light(wings),
  wraith: thing(wraith, 1.5),
  wyrm: thing(wyrm),
  /** Six stripes that run from left to right. */
  rainbow: () => HUES.reduce((out, hue, i) => out.rect(0, 30 + i * 6, 96, 6, hue), new Picture(96, 96)),
} as const satisfies Readonly<Record<string, Draw>>;

/**
 * A name here must not be one that `DRAWN` has too. Score looks there first, and would neither
 * list the prop nor point to its picture.
 */
export type Prop = keyof typeof PROPS;
