import { ramp } from "../color";
import { finish, SLOT } from "../creature/finish";
import { TYPE_COLOR } from "../creature/colors";
import type { TypeName } from "../creature/species";
import { Pixels } from "../pixels";
import { render } from "../render";
import { DIM, Ink, Sculpt } from "../sculpt";
import { Joint } from "../vec";

/** A window frame for nine-slicing: corners of 8, a plain middle that may be stretched. */
export function drawWindow(light: number, dark: number, fill = 0x3c3448): Pixels {
  const size = 24;
  const img = new Pixels(size, size);
  const line = img.color(0x1c1824);
  const inside = img.color(fill);
  const deep = img.color(ramp(fill)[2]);
  const frame = [ramp(light)[4], light, dark].map((c) => img.color(c));
  const round = (inset: number, cut: number, c: number) => {
    for (let y = inset; y < size - inset; y++) {
      for (let x = inset; x < size - inset; x++) {
        const dx = Math.min(x - inset, size - 1 - inset - x);
        const dy = Math.min(y - inset, size - 1 - inset - y);
        if (dx + dy >= cut) {
          img.set(x, y, c);
        }
      }
    }
  };
  round(0, 3, line);
  round(1, 2, frame[1]);
  round(3, 1, line);
  round(4, 1, deep);
  round(5, 1, inside);
  for (let i = 4; i < size - 4; i++) {
    img.set(i, 1, frame[0]);
    img.set(1, i, frame[0]);
    img.set(i, size - 2, frame[2]);
    img.set(size - 2, i, frame[2]);
    img.set(i, size - 3, frame[2]);
  }
  // Studs in the corners.
  for (const [x, y] of [
    [3, 3],
    [size - 5, 3],
    [3, size - 5],
    [size - 5, size - 5],
  ]) {
    img.fill(x, y, 2, 2, frame[2]);
    img.set(x, y, frame[0]);
  }
  return img;
}

/** Stretches a frame's middle to the size asked for, as the game does. */
export function stretch(frame: Pixels, w: number, h: number, corner = 8): Pixels {
  const out = new Pixels(w, h, frame.colors);
  const at = (i: number, n: number, size: number) =>
    i < corner ? i : i >= n - corner ? size - (n - i) : corner + ((i - corner) % (size - 2 * corner));
  for (let y = 0; y < h; y++) {
    for (let x = 0; x < w; x++) {
      out.data[y * w + x] = frame.get(at(x, w, frame.w), at(y, h, frame.h));
    }
  }
  return out;
}

export type BallState = "shut" | "opening" | "open";

/** A capture ball: a core of light in four petals, held shut by crossed bands. */
export function drawBall(color: number, band: number, state: BallState, turn = 0): Pixels {
  const s = new Sculpt();
  const j = new Joint().turn(0, 0, turn);
  const gap = { shut: 0, opening: 1.6, open: 4.4 }[state];
  if (state === "shut") {
    s.ball(j, [0, 0, 0], 7.4, {
      ink: Ink.BODY,
      paint: (u, v) =>
        Math.abs(Math.abs(u) - Math.abs(v)) < 0.17 ? Ink.ACCENT : Math.hypot(u, v) > 0.86 ? Ink.BODY + DIM : undefined,
    });
    s.gem(j, [0, 0, 6.6], [2.3, 3, 1.6], { ink: Ink.BONE, light: 0.2 });
  } else {
    s.ball(j, [0, 0, -1], 4.6, { ink: Ink.GLOW });
    for (const a of [0, 90, 180, 270]) {
      const petal = j.turn(0, 0, a);
      s.ball(petal, [0, 3.6 + gap * 0.72, 1.2 - gap * 0.3], [4.1 - gap * 0.25, 3.4, 4 - gap * 0.4], {
        ink: Ink.BODY,
        paint: (u, v) => (Math.abs(u) > 0.62 || v > 0.66 ? Ink.ACCENT : undefined),
      });
    }
  }
  const colors: number[] = new Array(SLOT.count).fill(0);
  for (const [ink, c] of [
    [Ink.BODY, color],
    [Ink.ACCENT, band],
    [Ink.BONE, 0xf4f0e4],
    [Ink.DARK, 0x303040],
  ] as const) {
    ramp(c).forEach((v, t) => (colors[SLOT.ink(ink, t)] = v));
  }
  [0xd0a020, 0xf0c840, 0xffe070, 0xfff0a8, 0xfffad8, 0xffffff].forEach((c, t) => (colors[SLOT.ink(Ink.GLOW, t)] = c));
  const size = 24;
  const cam = { yaw: 0, pitch: 0, scale: state === "open" ? 1 : 1.05, x: size / 2, y: size / 2 };
  return finish(render(s, cam, size, size), s, cam, colors);
}

/** One sign for each type, so that its icon needs no words and serves every language. */
const SIGNS: Record<TypeName, readonly string[]> = {
  normal: ["..###..", ".#...#.", "#.....#", "#..#..#", "#.....#", ".#...#.", "..###.."],
  fighting: [".##.##.", "#######", "#######", "#######", ".#####.", ".####..", ".####.."],
  flying: ["......#", "..#####", ".#####.", "#######", ".####..", "..####.", "...#..."],
  poison: ["...#...", "..###..", ".##.##.", ".#####.", "#.###.#", "#######", ".#####."],
  ground: [".......", "...##..", "..####.", ".######", "#######", ".......", "#######"],
  rock: ["..###..", ".##..#.", "##....#", "#.##..#", "##..#.#", ".#..##.", "..###.."],
  bug: ["#.....#", ".#.#.#.", "..###..", "#######", "..###..", "#######", ".#.#.#."],
  ghost: ["..###..", ".#####.", "#.###.#", "#.###.#", "#######", "#######", "#.#.#.#"],
  steel: ["..###..", ".#####.", "##...##", "##.#.##", "##...##", ".#####.", "..###.."],
  fire: ["...#...", "..##...", "..###.#", ".#####.", "###.###", "##...##", ".##.##."],
  water: ["...#...", "..###..", "..###..", ".#####.", "#####.#", "####..#", ".#####."],
  grass: [".....##", "..####.", ".#####.", "#####..", "###.#..", ".##....", "#......"],
  electric: ["...###.", "..###..", ".###...", "######.", "..###..", ".##....", "#......"],
  psychic: ["..###..", ".#...#.", "#.###.#", "#.#.#.#", "#.###..", ".#....#", "..####."],
  ice: ["#..#..#", ".#.#.#.", "..###..", "#######", "..###..", ".#.#.#.", "#..#..#"],
  dragon: ["#.....#", "##...##", "###.###", "#######", "#.###.#", ".#####.", "..#.#.."],
  dark: ["..####.", ".##....", "##.....", "##.....", "##....#", ".##..##", "..####."],
  fairy: ["...#...", "..###..", "##.#.##", "#######", "##.#.##", "..###..", "...#..."],
};

export function drawTypeIcon(type: TypeName): Pixels {
  const img = new Pixels(32, 14);
  const [line, deep, shade, base, light, shine] = ramp(TYPE_COLOR[type]).map((c) => img.color(c));
  for (let y = 0; y < 14; y++) {
    for (let x = 0; x < 32; x++) {
      const edge = Math.min(x, 31 - x) + Math.min(y, 13 - y);
      if (edge >= 2) {
        img.set(
          x,
          y,
          edge === 2 || y === 0 || y === 13 || x === 0 || x === 31
            ? line
            : y === 1
              ? light
              : y === 12
                ? shade
                : (x + y) % 14 > 11
                  ? light
                  : base,
        );
      }
    }
  }
  const white = img.color(0xfcfcfa);
  SIGNS[type].forEach((row, j) =>
    [...row].forEach((ch, i) => {
      if (ch === "#") {
        img.set(13 + i, 5 + j, deep);
        img.set(12 + i, 4 + j, white);
      }
    }),
  );
  for (const x of [4, 25]) {
    img.fill(x, 6, 3, 2, shine);
  }
  return img;
}
