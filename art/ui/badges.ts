import { ramp } from "../color";
import { Ink } from "../sculpt";
import { Picture } from "./picture";
import { type Build, solid, type Stuff } from "./solid";
import { THINGS } from "./things";

/** What a creature is strengthened or weakened by in squad battles: drawn 12 pixels square, as the panel shows them. */
const BUFFS: Readonly<Record<string, readonly [color: number, sign: readonly string[]]>> = {
  "atk-up": [0xd85848, ["......##", "..#..##.", ".###.#..", "#####...", "..##.#..", "..###...", "..#....."]],
  "atk-down": [0x78585c, ["......##", "..#..##.", "..#.##..", "..##....", "#####...", ".###....", "..#....."]],
  "spatk-up": [0x8858c8, ["..#..#..", ".###.###", "#####.#.", "..#.....", "..#..#..", "..#..##.", "..#....."]],
  "spatk-down": [0x685878, ["..#..#..", "..#.###.", "..#..#..", "..#.....", "#####...", ".###....", "..#....."]],
  "def-up": [0xd8a038, ["..#.###.", ".#######", "###.###.", "..#.###.", "..#..#..", "..#.....", "........"]],
  "def-down": [0x786850, ["..#.###.", "..#.###.", "..#.###.", "#####.#.", ".###....", "..#.....", "........"]],
  "spdef-down": [0x506878, ["..#..#..", "..#.#.#.", "..##...#", "#####.#.", ".###.#..", "..#.....", "........"]],
  "crit-up": [0xe04878, ["#..#..#.", ".#.#.#..", "..###...", "#######.", "..###...", ".#.#.#..", "#..#..#."]],
  "eva-up": [0x48a8b8, [".####...", "....##..", "######..", ".....##.", ".#####..", "....#...", "..###..."]],
  shock: [0xe0b028, ["...###..", "..###...", ".####...", "...##...", "..##....", "..#.....", ".#......"]],
  down: [0x686070, ["..##....", "..##....", "..##....", "..##....", "######..", ".####...", "..##...."]],
  windswept: [0x58a888, ["####.##.", "....##.#", "#######.", "........", "#####...", "....##..", "..###..."]],
  highlight: [0x6878b8, ["...#....", "...#....", "..###...", "#######.", "..###...", "...#....", "...#...."]],
  "one-more": [0xd87838, [".##.....", "..#..#..", "..#.###.", "..#..#..", "..#.....", ".###....", "........"]],
  "weak-hint": [0xb04858, ["..###...", ".#...#..", "#..#..#.", "#.###.#.", "#..#..#.", ".#...#..", "..###..."]],
  shield: [0x4888d0, ["#######.", "#..#..#.", "#..#..#.", "#######.", ".#.#.#..", "..###...", "...#...."]],
};

export const BUFF_NAMES = Object.keys(BUFFS);

export function buff(name: string): Picture {
  const [color, sign] = BUFFS[name]!;
  const [line, , shade, base, light] = ramp(color) as [number, number, number, number, number];
  const out = new Picture(12, 12)
    .plate(0, 0, 12, 12, 2, line)
    .plate(1, 1, 10, 10, 1, base)
    .rect(2, 1, 8, 1, light)
    .rect(2, 10, 8, 1, shade);
  out.draw(Picture.of(sign, { "#": 0xffffff }), 2, 3);
  // The files are four times as large.
  const file = new Picture(48, 48);
  file.each(0, 0, 48, 48, (x, y) => (file.data[y * 48 + x] = out.get(x >> 2, y >> 2)));
  return file;
}

const spark: Build = (s, j) => {
  for (let i = 0; i < 8; i++)
    s.spike(j.turn(0, 0, i * 45), [0, 2, 0], [0, i % 2 ? 8 : 13, 0], 3, { ink: i % 2 ? Ink.ACCENT : Ink.BODY });
  s.ball(j, [0, 0, 3], 4, { ink: Ink.BONE });
};

/** Emblems of the constellations' mechanics, 21 high. */
const EMBLEMS: Readonly<Record<string, readonly [Stuff, Build]>> = {
  hat: [
    { body: 0x383048, accent: 0xe04058 },
    (s, j) => {
      s.limb(j, [0, -3, -2], [0, 8, -2], 6.4, 7.4, { paint: (_u, _v, w) => (w < -0.1 ? Ink.ACCENT : undefined) });
      s.ball(j, [0, -8.4, 0], [12.4, 2.6, 9], {});
    },
  ],
  flame: [
    { body: 0xe85838, accent: 0xf8a838, glow: 0xf89030 },
    (s, j) => {
      const group = s.newGroup();
      s.ball(j, [0, -5, 0], [7.6, 7, 6], { group, melt: 3, ink: Ink.GLOW });
      s.spike(j, [0, -2, 0], [2, 13, 0], 5.4, { group, melt: 3, ink: Ink.GLOW });
      s.spike(j, [-4, -4, 0], [-8, 6, 0], 3.2, { group, melt: 2, ink: Ink.GLOW });
    },
  ],
  vigor: [{ body: 0x58c070, accent: 0xa8f0a8 }, THINGS.herb],
  wish: [{ body: 0xf8a8c8, accent: 0xfff0d8 }, THINGS.starberry],
  chant: [
    { body: 0x68b8d8, accent: 0xf8e088 },
    (s, j) => {
      for (const x of [-6, 6]) {
        s.ball(j, [x - 1.6, -7, 0], [4, 3.4, 3], {});
        s.limb(j, [x + 1.6, -6, 0], [x + 1.6, 8, 0], 1.2, 1.2, {});
      }
      s.block(j, [1.6, 8, 0], [7, 2, 1.6], 0.6, { ink: Ink.ACCENT });
    },
  ],
  guard: [{ body: 0x5890d8, accent: 0xf8e8b0 }, THINGS.shield],
  cleanse: [
    { body: 0x78d8e8, accent: 0xffffff },
    (s, j) => {
      const group = s.newGroup();
      s.ball(j, [0, -4, 0], [8, 8, 7], {
        group,
        melt: 3,
        paint: (u, v) => (u < -0.3 && v > -0.3 ? Ink.PALE : undefined),
      });
      s.spike(j, [0, 0, 0], [0, 12, 0], 5, { group, melt: 3 });
    },
  ],
  allout: [{ body: 0x5898e8, accent: 0xa8dcff }, spark],
};

export const EMBLEM_NAMES = Object.keys(EMBLEMS);

export function emblem(name: string): Picture {
  const [stuff, build] = EMBLEMS[name]!;
  const whole = solid(22, stuff, build, 0.74, 4);
  return name === "hat" ? whole.crop(0, 0, 22, 21) : whole.crop(0, 0, 21, 21);
}

/** The back of a revelation card, and that of one from beyond space. */
export function card(space: boolean): Picture {
  const [line, deep, shade, base, light, shine] = ramp(space ? 0x5848b0 : 0xc89048) as [
    number,
    number,
    number,
    number,
    number,
    number,
  ];
  const out = new Picture(25, 33)
    .plate(0, 0, 25, 33, 2, line)
    .plate(1, 1, 23, 31, 1, 0xf8f0dc)
    .plate(2, 2, 21, 29, 1, deep)
    .plate(3, 3, 19, 27, 1, space ? deep : shade);
  out.each(3, 3, 19, 27, (x, y) => {
    const [dx, dy] = [x - 12, y - 16];
    const far = Math.hypot(dx, dy * 0.85);
    const turn = Math.cos(Math.atan2(dy, dx) * (space ? 3 : 8) + (space ? far * 0.55 : 0));
    if (far < 8.5) out.dot(x, y, far < 2.6 ? shine : far < 3.6 ? deep : turn > 0.3 ? light : base);
  });
  for (const x of [4, 19]) for (const y of [4, 27]) out.rect(x, y, 2, 2, shine);
  return out;
}

/** A dish that shows where something unusual is. */
export const radar = (): Picture => {
  const out = new Picture(20, 20)
    .oval(10, 10, 10, 10, 0x203830)
    .oval(10, 10, 9, 9, 0x388868)
    .oval(10, 10, 6, 6, 0x2c7058)
    .oval(10, 10, 5, 5, 0x388868);
  out.each(0, 0, 20, 20, (x, y) => {
    if (x > 9 && y < 10 && Math.hypot(x - 9.5, y - 9.5) < 9 && y - 9.5 < -(x - 9.5) * 0.4) out.dot(x, y, 0x70d8a0);
  });
  return out
    .rect(9, 1, 2, 18, 0x58b888)
    .rect(1, 9, 18, 2, 0x58b888)
    .rect(13, 5, 2, 2, 0xffffff)
    .rect(5, 13, 2, 2, 0xf8e070);
};

/** Stands over a trainer's head. */
export const exclaim = (): Picture => {
  const out = new Picture(22, 26).plate(0, 0, 22, 21, 5, 0x282030).plate(1, 1, 20, 19, 4, 0xffffff);
  out
    .rect(8, 20, 6, 1, 0xffffff)
    .rect(9, 21, 4, 2, 0xffffff)
    .rect(7, 20, 1, 1, 0x282030)
    .rect(14, 20, 1, 1, 0x282030)
    .rect(8, 21, 1, 2, 0x282030)
    .rect(13, 21, 1, 2, 0x282030)
    .rect(9, 23, 4, 1, 0x282030);
  return out.plate(9, 3, 4, 9, 1, 0xe04848).rect(9, 14, 4, 3, 0xe04848);
};
