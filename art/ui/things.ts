import { shape } from "../creature/shapes";
import { DIM, Ink, type Paint, type Sculpt } from "../sculpt";
import type { Joint, V3 } from "../vec";
import { ballBuild } from "./balls";
import type { Build } from "./solid";

/** Kinds of thing; an item is a kind in its own colours. */
const glass: Paint = (u, v) => (v > 0.25 ? Ink.BONE : u < -0.45 && v > -0.4 ? Ink.PALE : undefined);
const dots: Paint = (u, v) => (Math.sin(u * 9 + 1) * Math.sin(v * 9) > 0.72 ? Ink.PALE : undefined);

/** A ring of small balls melted into one hoop. */
export function hoop(
  s: Sculpt,
  j: Joint,
  at: V3,
  rx: number,
  ry: number,
  thick: number,
  ink: Ink,
  from = 0,
  to = 1,
): void {
  const group = s.newGroup();
  const n = 22;
  for (let i = 0; i <= n; i++) {
    const a = (from + ((to - from) * i) / n) * Math.PI * 2;
    s.ball(j, [at[0] + Math.cos(a) * rx, at[1] + Math.sin(a) * ry, at[2]], thick, { ink, group, melt: 1 });
  }
}

const bottle = (s: Sculpt, j: Joint, wide: number, tall: number, paint: Paint): void => {
  const group = s.newGroup();
  s.ball(j, [0, -3, 0], [wide, tall, wide * 0.9], { group, melt: 3, paint });
  s.limb(j, [0, 2, 0], [0, 7, 0], 3, 2.8, { ink: Ink.BONE, group, melt: 2 });
  s.block(j, [0, 10, 0], [3.2, 2, 3.2], 1, { ink: Ink.ACCENT });
};

export const THINGS = {
  potion: (s, j) => bottle(s, j, 8, 7.4, glass),
  bottle: (s, j) => bottle(s, j, 6.4, 8, (_, v) => (Math.abs(v + 0.1) < 0.34 ? Ink.BONE : undefined)),
  berry(s, j) {
    s.ball(j, [0, -2.5, 0], [8.4, 8, 8], { paint: dots });
    for (const a of [-55, 0, 55]) s.blade(j.move([0, 4, 3]).turn(0, 0, a), shape("leaf", 9, 8), 1, { ink: Ink.ACCENT });
  },
  longberry(s, j) {
    const group = s.newGroup();
    s.ball(j, [-2, -5, 0], [6.6, 6.4, 6], { group, melt: 5, paint: dots });
    s.ball(j, [2, 2.5, 0], [4.6, 5, 4.6], { group, melt: 5, paint: dots });
    for (const a of [-70, -15, 40])
      s.blade(j.move([3, 6, 3]).turn(0, 0, a), shape("leaf", 7, 7), 1, { ink: Ink.ACCENT });
  },
  twinberry(s, j) {
    for (const x of [-4.6, 4.8]) {
      s.ball(j, [x, -5 + Math.abs(x) * 0.1, 0], 5.4, { paint: dots });
      s.tube(
        j,
        [
          [x, 0, 0],
          [x * 0.6, 5, 0],
          [0, 9, 0],
        ],
        0.9,
        0.9,
        { ink: Ink.ACCENT },
      );
    }
    s.blade(j.move([0, 8.4, 2]).turn(0, 0, -70), shape("leaf", 9, 10), 1, { ink: Ink.ACCENT });
  },
  starberry(s, j) {
    for (let i = 0; i < 5; i++)
      s.ball(j.turn(0, 0, i * 72), [0, 5.4, 0], [3.8, 5.6, 4], { group: 800, melt: 2.4, paint: dots });
    s.ball(j, [0, 0, 3.6], 3, { ink: Ink.ACCENT });
  },
  apple(s, j) {
    const group = s.newGroup();
    for (const x of [-3.6, 3.6])
      s.ball(j, [x, -2, 0], [6.6, 8, 7], {
        group,
        melt: 3,
        paint: (u, v) => (u < -0.3 && v > 0.3 ? Ink.PALE : undefined),
      });
    s.limb(j, [0, 4, 0], [1.6, 9.6, 0], 1, 1, { ink: Ink.DARK });
    s.blade(j.move([1, 7, 1]).turn(0, 0, -68), shape("leaf", 8, 9), 1, { ink: Ink.ACCENT });
  },
  stone(s, j) {
    s.gem(j.turn(20, 8, 14), [0, 0, 0], [8, 13, 8], {});
    s.gem(j.turn(-10, 0, -30), [5, -5, 3], [4, 7, 4], { ink: Ink.ACCENT });
  },
  /** A rough piece with a spark of its element in it. */
  shard(s, j) {
    s.block(j.turn(18, 12, 24), [0, 0, 0], [7.6, 8.2, 6], 3.4, {
      paint: (u, v) => (Math.abs(u * 1.1 + v * 0.5) < 0.2 || Math.hypot(u, v) < 0.3 ? Ink.ACCENT : undefined),
    });
    s.gem(j.turn(0, 0, -20), [5.6, 6.4, 3], [2.6, 4.6, 2.4], { ink: Ink.ACCENT });
  },
  rock(s, j) {
    const group = s.newGroup();
    s.block(j.turn(24, 16, 12), [-1, -2, 0], [8.4, 6.6, 7], 2.6, {
      group,
      melt: 2,
      paint: (u, v) => (Math.sin(u * 5 + v * 7) > 0.86 ? Ink.ACCENT : undefined),
    });
    s.block(j.turn(-30, 10, -20), [4.4, 1.6, 0], [5, 5, 5], 2, { group, melt: 2 });
  },
  orb(s, j) {
    s.ball(j, [0, 0, 0], 10, {
      paint: (u, v) =>
        Math.hypot(u, v) > 0.86 ? Ink.ACCENT : Math.abs(v + Math.sin(u * 5) * 0.16) < 0.1 ? Ink.PALE : undefined,
    });
    s.ball(j, [-4, 4.6, 7.4], 1.6, { ink: Ink.BONE, light: 0.5 });
  },
  prism(s, j) {
    s.gem(j, [0, 0, 0], [8.6, 12.6, 8], { paint: (u, v) => (v > 0.3 ? Ink.PALE : u > 0.2 ? Ink.ACCENT : undefined) });
  },
  sweet(s, j) {
    s.ball(j, [0, 0, 0], [7, 6.6, 6.6], {
      paint: (u, v) => (Math.sin((u + v * 0.6) * 6.5) > 0.1 ? Ink.PALE : undefined),
    });
    for (const x of [-1, 1])
      s.blade(j.move([x * 5.5, 0, 0]).turn(0, 0, x * 90), shape("fan", 9, 8), 1, { ink: Ink.ACCENT });
  },
  feather(s, j) {
    s.blade(j.move([-6, -10, 0]).turn(0, 0, 32), shape("petal", 15, 24), 1.2, {
      paint: (u, v) =>
        Math.abs(u) < 0.04
          ? Ink.BONE
          : v > 0.66
            ? Ink.ACCENT
            : Math.sin((v - Math.abs(u)) * 26) > 0.7
              ? Ink.BODY + DIM
              : undefined,
    });
  },
  coin(s, j) {
    s.ball(j.turn(24, 10), [0, 0, 0], [10, 10, 2.6], {
      paint: (u, v) => (Math.hypot(u, v) > 0.76 || Math.abs(u) + Math.abs(v) < 0.36 ? Ink.ACCENT : undefined),
    });
  },
  /** A lump, or a pile of three. */
  nugget(s, j) {
    s.block(j.turn(30, 18, 8), [0, -1, 0], [9, 5, 6], 2.4, {
      paint: (u, v) => (v > 0.5 && u < 0 ? Ink.PALE : undefined),
    });
  },
  nuggets(s, j) {
    for (const [x, y] of [
      [-5.4, -5],
      [5.4, -5],
      [0, 3.4],
    ] as const)
      s.block(j.turn(24, 16, x), [x, y, y < 0 ? 0 : 2], [6, 3.8, 5], 1.8, {
        paint: (u, v) => (v > 0.5 && u < 0 ? Ink.PALE : undefined),
      });
  },
  egg(s, j) {
    s.ball(j, [0, -1, 0], [8, 10.5, 8], {
      paint: (u, v) => (Math.sin(u * 5 + 2) * Math.cos(v * 5.2) > 0.5 ? Ink.ACCENT : v < -0.55 ? Ink.PALE : undefined),
    });
  },
  /** A stone tablet with a cut-in sign. */
  plate(s, j) {
    s.block(j.turn(-10, 6, 6), [0, 0, 0], [9, 10.6, 2.4], 1.6, {
      paint: (u, v) =>
        Math.max(Math.abs(u), Math.abs(v)) > 0.84
          ? Ink.BODY + DIM
          : Math.abs(Math.hypot(u, v * 1.1) - 0.5) < 0.1 || Math.hypot(u, v) < 0.16
            ? Ink.ACCENT
            : undefined,
    });
  },
  /** The same without a sign, for one to be put on it. */
  tablet(s, j) {
    s.block(j.turn(-6, 4, 4), [0, 0, 0], [9, 10.6, 2.4], 1.6, {
      paint: (u, v) => (Math.max(Math.abs(u), Math.abs(v)) > 0.84 ? Ink.ACCENT : undefined),
    });
  },
  gem(s, j) {
    s.gem(j, [0, 0, 0], [10.5, 13, 9], { paint: (u, v) => (v > 0.45 ? Ink.PALE : undefined) });
  },
  disc(s, j) {
    s.ball(j.turn(14, 12), [0, 0, 0], [11, 11, 1.8], {
      paint: (u, v) =>
        Math.abs(Math.hypot(u, v) - 0.8) < 0.07
          ? Ink.ACCENT
          : Math.hypot(u, v) > 0.6 && Math.abs(u * 0.8 - v) < 0.2
            ? Ink.PALE
            : undefined,
    });
  },
  /** A case with a window, for what is kept as data. */
  memory(s, j) {
    s.block(j.turn(12, 8, -6), [0, 0, 0], [8.4, 10.4, 2.6], 1.4, {
      ink: Ink.DARK,
      paint: (u, v) =>
        Math.abs(u) < 0.62 && v > -0.2 && v < 0.66
          ? Ink.BODY
          : v < -0.5 && Math.abs(u) < 0.7 && Math.sin(u * 14) > 0
            ? Ink.ACCENT
            : undefined,
    });
  },
  drive(s, j) {
    s.block(j.turn(16, 10, 0), [0, 1, 0], [7.6, 8.6, 3.4], 2, {
      ink: Ink.DARK,
      paint: (u, v) => (Math.hypot(u, v - 0.1) < 0.5 ? Ink.BODY : Math.abs(u) > 0.78 ? Ink.ACCENT : undefined),
    });
    for (const x of [-4, 0, 4]) s.block(j, [x, -9.6, 0], [1.2, 2.4, 1.6], 0.4, { ink: Ink.ACCENT });
  },
  scarf(s, j) {
    hoop(s, j, [0, 3.4, 0], 8.4, 4.6, 2.8, Ink.BODY);
    s.block(j.turn(0, 0, -10), [4.6, -5.4, 3], [3.2, 6, 1.2], 0.8, {
      paint: (_, v) => (v < -0.6 || Math.abs(v) < 0.14 ? Ink.ACCENT : undefined),
    });
  },
  belt(s, j) {
    hoop(s, j, [0, 1, 0], 10, 6, 2, Ink.BODY);
    s.block(j, [0, -5, 4], [3.6, 3.2, 1.6], 0.8, { ink: Ink.ACCENT });
    for (const x of [-4, 4]) s.limb(j, [x * 0.5, -7, 3], [x, -12, 3], 1.6, 1.8, {});
  },
  band(s, j) {
    hoop(s, j, [0, 0, 0], 10, 6.4, 2.4, Ink.BODY);
    s.gem(j, [0, -6.6, 4], [3.4, 3.8, 2], { ink: Ink.ACCENT });
  },
  ring(s, j) {
    hoop(s, j, [0, -2, 0], 8, 8, 1.9, Ink.ACCENT);
    s.gem(j, [0, 8.4, 2], [5, 5, 3.6], {});
  },
  claw(s, j) {
    s.tube(
      j,
      [
        [-6, -8, 0],
        [-5, 1, 0],
        [0, 7, 0],
        [7.6, 9, 0],
      ],
      4.6,
      0.4,
      {},
    );
    s.ball(j, [-6, -8.6, 1], [5, 3.4, 4], { ink: Ink.ACCENT });
  },
  fang(s, j) {
    s.tube(
      j,
      [
        [0, 8, 0],
        [-1, 0, 0],
        [1.6, -11, 0],
      ],
      5.6,
      0.4,
      { ink: Ink.BONE },
    );
    s.block(j, [0, 8.6, 0], [6.4, 2.6, 5], 1.2, {});
  },
  specs(s, j) {
    for (const x of [-6, 6]) {
      hoop(s, j, [x, 0, 0], 4.6, 4.2, 1.1, Ink.ACCENT);
      s.ball(j, [x, 0, -0.4], [4.2, 3.8, 1], { paint: (u, v) => (u - v < -0.6 ? Ink.BONE : undefined) });
    }
    s.limb(j, [-1.6, 1, 1], [1.6, 1, 1], 1, 1, { ink: Ink.ACCENT });
  },
  goggles(s, j) {
    s.block(j, [0, 0, 0], [11.6, 5.4, 4], 2.6, {
      ink: Ink.ACCENT,
      paint: (u, v) =>
        Math.abs(Math.abs(u) - 0.42) < 0.34 && Math.abs(v) < 0.6
          ? u - v * 0.4 < -0.42
            ? Ink.PALE
            : Ink.BODY
          : undefined,
    });
    for (const x of [-1, 1]) s.limb(j, [x * 11, 1, -1], [x * 12.6, 5, -3], 1.6, 1.4, { ink: Ink.DARK });
  },
  scope(s, j) {
    const turned = j.turn(0, 0, -35);
    s.block(turned, [0, -4, 0], [3.6, 6, 3.6], 1.6, {});
    s.block(turned, [0, 5, 0], [5.2, 4.4, 5], 1.6, { ink: Ink.ACCENT });
    s.ball(turned, [0, 9.4, 0], [4.4, 1.6, 4], { ink: Ink.PALE });
  },
  boots(s, j) {
    for (const x of [-5.4, 5]) {
      const group = s.newGroup();
      s.limb(j, [x, 8, 0], [x, -4, 0], 3.8, 3.4, {
        group,
        melt: 2,
        paint: (_u, _v, w) => (w < -0.6 ? Ink.ACCENT : undefined),
      });
      s.ball(j, [x - 1.6, -6.4, 2], [4.8, 3.4, 4.4], { group, melt: 2 });
      s.block(j, [x - 1.2, -9.8, 2], [5, 1.3, 4.4], 0.6, { ink: Ink.DARK });
    }
  },
  helmet(s, j) {
    s.ball(j, [0, 0, 0], [10, 9, 9], {
      paint: (u, v) => (v < -0.3 ? Ink.DARK : Math.abs(u) < 0.16 ? Ink.ACCENT : undefined),
    });
    for (const x of [-7, 0, 7])
      s.spike(j, [x * 0.8, 6 - Math.abs(x) * 0.3, 3], [x * 1.5, 13 - Math.abs(x) * 0.5, 3], 2.2, { ink: Ink.ACCENT });
    s.block(j, [0, -4.4, 4], [11, 1.6, 6], 1, { ink: Ink.ACCENT });
  },
  vest(s, j) {
    s.block(j, [0, -1.4, 0], [8.6, 8.8, 4], 3, {
      paint: (u, v) =>
        Math.abs(u) < 0.08
          ? Ink.DARK
          : v > 0.55 && Math.abs(u) < 0.4
            ? Ink.DARK
            : Math.abs(Math.abs(u) - 0.5) < 0.22 && v < -0.1 && v > -0.6
              ? Ink.ACCENT
              : undefined,
    });
    for (const x of [-1, 1]) s.ball(j, [x * 7.4, 6.4, 0], [3.4, 3, 3.4], { ink: Ink.ACCENT });
  },
  /** A fist, from the side of its knuckles. */
  glove(s, j) {
    s.block(j, [0, -9, 0], [6, 2.6, 5], 1.2, { ink: Ink.ACCENT });
    s.block(j, [0, 0.6, 0], [8.4, 7.4, 5], 3.4, {});
    for (const [i, top] of [6.4, 8, 8.8, 8].entries())
      s.limb(j, [-7.2 + i * 4.8, top, 8], [-7.2 + i * 4.8, 2.4, 9], 2.1, 2, { ink: Ink.PALE, group: s.newGroup() });
    s.limb(j, [8, -1.6, 7], [-1, -3.2, 9], 2.8, 2.4, {});
  },
  bell(s, j) {
    const group = s.newGroup();
    s.ball(j, [0, 2.6, 0], [6.6, 7, 6.6], { group, melt: 3 });
    s.ball(j, [0, -5, 0], [9, 3, 8], { group, melt: 3, paint: (_u, v) => (v < 0 ? Ink.ACCENT : undefined) });
    s.ball(j, [0, -8.6, 2], 2.4, { ink: Ink.DARK });
    hoop(s, j, [0, 10.4, 0], 2.4, 2.2, 0.9, Ink.ACCENT);
  },
  herb(s, j) {
    for (const a of [-58, -20, 22, 60])
      s.blade(j.move([0, -8, Math.abs(a) / 40]).turn(0, 0, a), shape("leaf", 11, 17), 1.2, {
        paint: (u) => (Math.abs(u) < 0.035 ? Ink.PALE : undefined),
      });
    s.block(j, [0, -8, 4], [3.4, 1.8, 2], 0.8, { ink: Ink.ACCENT });
  },
  seed(s, j) {
    s.ball(j.turn(0, 0, 24), [0, -2, 0], [7, 9, 6], {
      paint: (u) => (Math.abs(Math.sin(u * 5)) < 0.2 ? Ink.BODY + DIM : undefined),
    });
    s.blade(j.move([-2, 5, 2]).turn(0, 0, 14), shape("leaf", 8, 9), 1, { ink: Ink.ACCENT });
    s.blade(j.move([-2, 5, 2]).turn(0, 0, -60), shape("leaf", 8, 9), 1, { ink: Ink.ACCENT });
  },
  mint(s, j) {
    for (const [x, y, a] of [
      [0, -9, 0],
      [-1, -4, 62],
      [1, -4, -62],
    ] as const)
      s.blade(j.move([x, y, a ? 2 : 0]).turn(0, 0, a), shape("petal", 14, a ? 12 : 21), 1.4, {
        paint: (u, v) => (Math.abs(u) < 0.03 || Math.sin((v - Math.abs(u)) * 22) > 0.88 ? Ink.PALE : undefined),
      });
    s.ball(j, [0, -6, 4], 2.4, { ink: Ink.ACCENT });
  },
  dice(s, j) {
    s.block(j.turn(32, 24, 0), [-2, -2, 0], [6.6, 6.6, 6.6], 1.6, {
      ink: Ink.BONE,
      paint: (u, v, w) =>
        [u, v, w].filter((at) => Math.abs(at) < 0.24).length === 2
          ? Ink.BODY
          : [u, v, w].filter((at) => Math.abs(Math.abs(at) - 0.55) < 0.2).length >= 2
            ? Ink.ACCENT
            : undefined,
    });
    s.block(j.turn(-20, 30, 20), [7, 7, -2], [4, 4, 4], 1.2, {
      ink: Ink.ACCENT,
      paint: (u, v) => (Math.hypot(u, v) < 0.3 ? Ink.BONE : undefined),
    });
  },
  card(s, j) {
    s.block(j.turn(0, 0, 16), [0, 0, 0], [7.4, 10.6, 0.8], 0.8, {
      paint: (u, v) =>
        Math.max(Math.abs(u) * 0.94, Math.abs(v)) > 0.84
          ? Ink.BONE
          : Math.abs(u) + Math.abs(v) * 0.9 < 0.42
            ? Ink.ACCENT
            : undefined,
    });
  },
  paper(s, j) {
    s.block(j.turn(0, 0, -8), [0, 0, 0], [8.4, 10.8, 0.8], 0.6, {
      ink: Ink.BONE,
      paint: (u, v) => (v > 0.62 ? Ink.BODY : Math.abs(u) < 0.74 && Math.sin(v * 15) > 0.62 ? Ink.DARK : undefined),
    });
    s.ball(j, [5.6, -7, 2], [3.4, 3.4, 1], { ink: Ink.ACCENT });
  },
  ticket(s, j) {
    s.block(j.turn(0, 0, 18), [0, 0, 0], [12, 6.4, 0.8], 1, {
      paint: (u, v) =>
        Math.abs(u - 0.42) < 0.04
          ? Ink.BONE
          : Math.max(Math.abs(u), Math.abs(v)) > 0.84
            ? Ink.ACCENT
            : Math.hypot(u + 0.25, v * 0.55) < 0.24
              ? Ink.ACCENT
              : undefined,
    });
  },
  tickets(s, j) {
    for (const a of [30, 4])
      s.block(j.turn(0, 0, a), [0, a === 4 ? -3 : 3, a === 4 ? 2 : 0], [11.4, 5.4, 0.8], 1, {
        paint: (u, v) =>
          Math.abs(u - 0.42) < 0.04
            ? Ink.BONE
            : Math.max(Math.abs(u), Math.abs(v)) > 0.82
              ? Ink.ACCENT
              : Math.hypot(u + 0.25, v * 0.5) < 0.22
                ? Ink.ACCENT
                : undefined,
      });
  },
  medal(s, j) {
    for (const a of [-24, 24]) s.block(j.turn(0, 0, a), [0, -8, 0], [2.4, 5.4, 0.8], 0.4, { ink: Ink.ACCENT });
    for (let i = 0; i < 10; i++) s.ball(j.turn(0, 0, i * 36), [0, 7, 1], [3, 3, 1.6], { group: 700, melt: 1 });
    s.ball(j, [0, 0, 2.6], [6, 6, 1.6], {
      ink: Ink.BONE,
      paint: (u, v) => (Math.abs(u) + Math.abs(v) < 0.56 ? Ink.ACCENT : undefined),
    });
  },
  crown(s, j) {
    s.block(j, [0, -6, 0], [10, 3, 6], 1.2, {
      paint: (u) => (Math.abs(Math.sin(u * 4.7)) > 0.9 ? Ink.ACCENT : undefined),
    });
    for (const x of [-8.4, 0, 8.4]) {
      s.spike(j, [x, -4, 2], [x * 1.2, x ? 6 : 8, 2], 3.4, {});
      s.ball(j, [x * 1.2, x ? 7 : 9, 2], 1.8, { ink: Ink.ACCENT });
    }
  },
  club(s, j) {
    const turned = j.turn(0, 0, -38);
    s.tube(
      turned,
      [
        [0, -12, 0],
        [0, 0, 0],
        [0, 8, 0],
      ],
      2.2,
      5.6,
      { ink: Ink.BODY },
    );
    for (const x of [-3.4, 3.4]) s.ball(turned, [x, 10.4, 0], 3.6, { group: 640, melt: 1 });
  },
  stick(s, j) {
    const turned = j.turn(0, 0, -42);
    s.limb(turned, [0, -12, 0], [0, 8, 0], 1.7, 1.7, {
      paint: (_u, _v, w) => (Math.sin(w * 12) > 0.4 ? Ink.ACCENT : undefined),
    });
    s.ball(turned, [0, 10, 0], 3, { ink: Ink.ACCENT });
  },
  magnet(s, j) {
    hoop(s, j, [0, 0, 0], 7.2, 8, 2.9, Ink.BODY, 0, 0.5);
    for (const x of [-7.2, 7.2]) {
      s.limb(j, [x, 0, 0], [x, -5, 0], 2.9, 2.9, {});
      s.block(j, [x, -8, 0], [2.9, 2.4, 2.9], 0.6, { ink: Ink.BONE });
    }
  },
  mask(s, j) {
    s.ball(j, [0, 0, 0], [9, 11, 4], {
      paint: (u, v) =>
        Math.hypot((Math.abs(u) - 0.42) * 1.4, (v - 0.12) * 2.6) < 0.3
          ? Ink.DARK
          : Math.abs(v + 0.5 - u * u * 0.4) < 0.07 && Math.abs(u) < 0.4
            ? Ink.DARK
            : v > 0.5 || Math.abs(u) < 0.07
              ? Ink.ACCENT
              : undefined,
    });
    for (const x of [-1, 1]) s.spike(j, [x * 6, 7, 0], [x * 9.6, 13, 0], 2.4, { ink: Ink.ACCENT });
  },
  net(s, j) {
    const turned = j.turn(0, 0, -32);
    s.limb(turned, [0, -13, 0], [0, 0, 0], 1.5, 1.5, { ink: Ink.ACCENT });
    hoop(s, turned, [0, 5.6, 0], 6.4, 6, 1.3, Ink.BODY);
    s.ball(turned, [0, 5.6, -1], [5.8, 5.4, 2], {
      ink: Ink.BONE,
      paint: (u, v) => (Math.abs(Math.sin(u * 7)) < 0.32 || Math.abs(Math.sin(v * 7)) < 0.32 ? Ink.PALE : undefined),
    });
  },
  cake(s, j) {
    s.block(j, [0, -5, 0], [10, 4.6, 7], 1.6, { paint: (_, v) => (Math.abs(v) < 0.2 ? Ink.ACCENT : undefined) });
    s.ball(j, [0, 0, 0], [10, 3, 7], { ink: Ink.BONE });
    s.ball(j, [0, 4.6, 1], 3.2, { ink: Ink.ACCENT });
  },
  balloon(s, j) {
    s.ball(j, [0, 4, 0], [7.6, 8.4, 7.6], { paint: (u, v) => (u < -0.3 && v > 0.3 ? Ink.PALE : undefined) });
    s.tube(
      j,
      [
        [0, -4.6, 0],
        [1.8, -8, 0],
        [-1.4, -12, 0],
      ],
      0.8,
      0.8,
      { ink: Ink.ACCENT },
    );
  },
  pouch(s, j) {
    const group = s.newGroup();
    s.ball(j, [0, -4, 0], [9, 7.4, 7], { group, melt: 3 });
    s.limb(j, [0, 2, 0], [0, 7, 0], 3.4, 5, { group, melt: 2 });
    hoop(s, j, [0, 3, 3], 4.4, 1.4, 1, Ink.ACCENT);
  },
  capsule(s, j) {
    const turned = j.turn(0, 0, -40);
    s.limb(turned, [0, -6, 0], [0, 6, 0], 5.4, 5.4, {
      paint: (_u, _v, w) => (Math.abs(w) < 0.12 ? Ink.DARK : w > 0 ? Ink.BONE : undefined),
    });
  },
  lockbox(s, j) {
    hoop(s, j, [0, 4, 0], 5.4, 6.4, 1.6, Ink.BONE, 0, 0.5);
    s.block(j, [0, -4, 0], [9, 7, 5], 2, {
      paint: (u, v) =>
        Math.hypot(u, v - 0.1) < 0.24 || (Math.abs(u) < 0.1 && v < 0 && v > -0.55)
          ? Ink.DARK
          : v > 0.7
            ? Ink.ACCENT
            : undefined,
    });
  },
  map(s, j) {
    s.block(j.turn(0, 0, 4), [0, 0, 0], [11.4, 8.6, 1], 0.6, {
      paint: (u, v) =>
        Math.hypot(u - 0.45, v - 0.2) < 0.16
          ? Ink.ACCENT
          : Math.abs(v - Math.sin(u * 4) * 0.3) < 0.07 && u < 0.4
            ? Ink.DARK
            : Math.abs(Math.sin(u * 4.7)) < 0.08
              ? Ink.BODY + DIM
              : Math.sin(u * 5 + 1) * Math.sin(v * 5) > 0.6
                ? Ink.PALE
                : undefined,
    });
  },
  mushroom(s, j) {
    s.limb(j, [0, -10, 0], [0, 0, 0], 4, 3.2, { ink: Ink.BONE });
    s.ball(j, [0, 3, 0], [11, 7.4, 10], {
      paint: (u, v) =>
        v < -0.35 ? Ink.BONE : Math.sin(u * 6 + 0.6) * Math.sin(v * 6 + 2) > 0.5 ? Ink.ACCENT : undefined,
    });
  },
  mushrooms(s, j) {
    for (const [x, y, k] of [
      [-5.4, -3, 0.75],
      [5.6, -4, 0.62],
      [0, 3, 0.8],
    ] as const) {
      s.limb(j, [x, y - 8 * k, 0], [x, y, 0], 2.6 * k, 2.4 * k, { ink: Ink.BONE });
      s.ball(j, [x, y + 2, 1], [8 * k, 5.6 * k, 7 * k], {
        paint: (u, v) => (v < -0.3 ? Ink.BONE : Math.sin(u * 6) * Math.sin(v * 6 + 2) > 0.5 ? Ink.ACCENT : undefined),
      });
    }
  },
  scanner(s, j) {
    s.block(j.turn(10, 6, 8), [0, 0, 0], [8, 11, 3.4], 2, {
      paint: (u, v) =>
        Math.abs(u) < 0.68 && v > -0.1 && v < 0.74
          ? Math.abs(v - 0.3 - Math.sin(u * 8) * 0.2) < 0.1
            ? Ink.BONE
            : Ink.DARK
          : Math.hypot(Math.abs(u) - 0.4, v + 0.55) < 0.16
            ? Ink.ACCENT
            : undefined,
    });
  },
  hole(s, j) {
    hoop(s, j.turn(0, 50, 16), [0, 0, 0], 12, 11, 1.3, Ink.GLOW);
    s.ball(j, [0, 0, 0], 6.6, { ink: Ink.DARK, light: -0.5 });
  },
  powder(s, j) {
    s.ball(j, [0, -5, 0], [10.4, 4.6, 8], {
      paint: (u, v) => (Math.sin(u * 13) * Math.sin(v * 17) > 0.4 ? Ink.PALE : undefined),
    });
    s.ball(j, [0, -1, 0], [6, 4, 5], {
      group: 500,
      melt: 3,
      paint: (u, v) => (Math.sin(u * 11) * Math.sin(v * 13) > 0.4 ? Ink.PALE : undefined),
    });
    for (const [x, y] of [
      [-6, 6],
      [2, 8],
      [7, 4],
    ] as const)
      s.gem(j, [x, y, 2], [1.6, 2.4, 1.4], { ink: Ink.ACCENT });
  },
  /** A metal plate bent over a shoulder. */
  coat(s, j) {
    s.block(j.turn(20, 14, 10), [0, 0, 0], [10, 8, 3], 2.6, {
      paint: (u, v) =>
        Math.hypot(Math.abs(u) - 0.68, Math.abs(v) - 0.6) < 0.14
          ? Ink.DARK
          : Math.abs(u - v * 0.5) < 0.16
            ? Ink.PALE
            : undefined,
    });
  },
  shroud(s, j) {
    const group = s.newGroup();
    s.ball(j, [0, 5, 0], [6.4, 6.6, 5], { group, melt: 2 });
    for (const x of [-7.6, -2.6, 2.6, 7.6])
      s.limb(j, [x * 0.4, 2, 0], [x * 1.1, -10, 0], 3.4, 1.8, { group, melt: 0.8 });
    s.ball(j, [0, 4.6, 4], [3.6, 3.8, 2], { ink: Ink.ACCENT });
  },
  leaf(s, j) {
    s.blade(j.move([-6, -11, 0]).turn(0, 0, 28), shape("leaf", 20, 24), 1.4, {
      paint: (u, v) =>
        Math.abs(u) < 0.03 || Math.abs(Math.sin((v - Math.abs(u) * 1.2) * 16)) < 0.12 ? Ink.PALE : undefined,
    });
  },
  stalk(s, j) {
    const turned = j.turn(0, 0, -30);
    s.limb(turned, [0, -12, 0], [0, 2, 0], 2.4, 2.6, { ink: Ink.BONE });
    for (const a of [-34, -8, 20]) s.blade(turned.move([0, 1, 1]).turn(0, 0, a), shape("blade", 12, 14), 1, {});
  },
  kettle(s, j) {
    s.ball(j, [-1, -2, 0], [8.4, 7.4, 7], {
      paint: (u, v) => (v > 0.62 ? Ink.ACCENT : Math.abs(v - 0.1) < 0.1 ? Ink.ACCENT : undefined),
    });
    s.ball(j, [-1, 6.6, 0], 1.8, { ink: Ink.ACCENT });
    s.tube(
      j,
      [
        [6, -3, 0],
        [9, 0, 0],
        [11.6, 4, 0],
      ],
      2,
      1,
      {},
    );
    hoop(s, j, [-9.4, -1, 0], 3, 4, 1, Ink.BODY, 0.2, 0.8);
  },
  scale(s, j) {
    const group = s.newGroup();
    const ribs: Paint = (u, v) => (Math.sin(Math.atan2(u, v + 1.5) * 16) > 0.6 ? Ink.ACCENT : undefined);
    s.ball(j, [0, 2.6, 0], [10, 8.4, 3], { group, melt: 3, paint: ribs });
    s.spike(j, [0, -1, 0], [0, -12.6, -2], 6, { group, melt: 2 });
  },
  /** In its open shell. */
  pearl(s, j) {
    for (const a of [-64, -32, 0, 32, 64])
      s.limb(j.move([0, -5, -5]).turn(0, 0, a), [0, 0, 0], [0, 12, 0], 1.4, 3.2, {});
    s.ball(j, [0, -7.6, 0], [11, 3, 7], {});
    s.ball(j, [0, -1.6, 4], 5, { ink: Ink.ACCENT });
  },
  armour(s, j) {
    s.ball(j, [0, 2.4, 0], [9, 6.4, 6], { paint: (u) => (Math.abs(u) < 0.1 ? Ink.ACCENT : undefined) });
    s.block(j, [0, -5, 0], [6.6, 5.4, 4.6], 1.8, {
      paint: (_, v) => (Math.sin(v * 9) > 0.55 ? Ink.ACCENT : undefined),
    });
    for (const x of [-1, 1]) s.ball(j, [x * 9.4, 4, 0], [3.8, 4.6, 4], { ink: Ink.ACCENT });
  },
  axe(s, j) {
    const turned = j.turn(0, 0, -24);
    s.limb(turned, [0, -12, 0], [0, 9, 0], 1.5, 1.5, { ink: Ink.ACCENT });
    s.block(turned, [4.4, 6, 0], [6, 4.6, 1.8], 1.4, { paint: (u) => (u > 0.5 ? Ink.PALE : undefined) });
  },
  sword(s, j) {
    const turned = j.turn(0, 0, -38);
    s.blade(turned.move([0, -4, 0]), shape("blade", 20, 18), 1.4, { paint: (u) => (u < 0 ? Ink.PALE : undefined) });
    s.block(turned, [0, -5, 1], [5.4, 1.4, 1.6], 0.6, { ink: Ink.ACCENT });
    s.limb(turned, [0, -7, 0], [0, -11, 0], 1.5, 1.7, { ink: Ink.DARK });
  },
  shield(s, j) {
    s.blade(j.move([0, -12, 0]), shape("petal", 28, 24), 2, {
      paint: (u, v) => (Math.abs(u) < 0.05 || Math.abs(v - 0.62) < 0.05 ? Ink.ACCENT : undefined),
    });
  },
  mirror(s, j) {
    hoop(s, j, [0, 3, 0], 8, 8.6, 1.6, Ink.ACCENT);
    s.ball(j, [0, 3, -0.4], [7.4, 8, 1], {
      paint: (u, v) => (Math.abs(u - v + 0.3) < 0.16 || Math.abs(u - v - 0.1) < 0.06 ? Ink.BONE : undefined),
    });
    s.limb(j, [0, -7, 0], [0, -12, 0], 1.8, 2.2, { ink: Ink.ACCENT });
  },
  urn(s, j) {
    const group = s.newGroup();
    s.ball(j, [0, -3, 0], [8, 7.4, 7], {
      group,
      melt: 3,
      paint: (_, v) => (Math.abs(v - 0.2) < 0.16 ? Ink.ACCENT : undefined),
    });
    s.limb(j, [0, 3, 0], [0, 8, 0], 3, 4.4, { group, melt: 2 });
    s.block(j, [0, 10.6, 0], [5, 1.4, 4.4], 0.8, { ink: Ink.ACCENT });
  },
  reins(s, j) {
    hoop(s, j, [0, 3, 0], 8.4, 7, 1.5, Ink.BODY);
    s.tube(
      j,
      [
        [-7, -2, 1],
        [-9, -8, 1],
        [0, -12, 1],
        [9, -8, 1],
        [7, -2, 1],
      ],
      1.3,
      1.3,
      {},
    );
    s.ball(j, [0, -4, 3], 2.6, { ink: Ink.ACCENT });
  },
  flower(s, j) {
    for (let i = 0; i < 6; i++) s.blade(j.turn(0, 0, i * 60), shape("petal", 11, 12), 1.6, {});
    s.ball(j, [0, 0, 3], 3.4, { ink: Ink.ACCENT });
  },
  meteor(s, j) {
    s.block(j.turn(28, 20, 14), [2.6, -2.6, 0], [7.4, 6.8, 6.6], 3, {
      paint: (u, v) =>
        Math.hypot(u + 0.2, v - 0.2) < 0.3 || Math.hypot(u - 0.5, v + 0.4) < 0.2 ? Ink.ACCENT : undefined,
    });
    for (const [x, y] of [
      [-9, 9],
      [-5, 11],
      [-11, 5],
    ] as const)
      s.limb(j, [x * 0.4, y * 0.4, -2], [x, y, -2], 2.4, 0.4, { ink: Ink.GLOW });
  },
  ball: ballBuild(""),
  question(s, j) {
    hoop(s, j, [0, 4.6, 0], 5, 5, 2, Ink.BODY, -0.22, 0.5);
    s.limb(j, [1.6, -0.4, 0], [0, -4, 0], 2, 2, {});
    s.ball(j, [0, -9.6, 0], 2.4, {});
  },
  pair(s, j) {
    for (const [x, ink] of [
      [-5.4, Ink.BODY],
      [5.4, Ink.ACCENT],
    ] as const)
      s.limb(j, [x, x > 0 ? -7 : 7, 0], [x, x > 0 ? 3 : -3, 0], 2.2, 2.2, { ink });
    s.spike(j, [-5.4, -2, 0], [-5.4, -11, 0], 4.6, {});
    s.spike(j, [5.4, 2, 0], [5.4, 11, 0], 4.6, { ink: Ink.ACCENT });
  },
  metronome(s, j) {
    s.limb(j, [0, -8, 0], [0, 8, 0], 7.4, 2.6, { paint: (_u, _v, w) => (w < -0.7 ? Ink.ACCENT : undefined) });
    s.limb(j, [0, -5, 7], [4.4, 9, 7], 0.9, 0.9, { ink: Ink.BONE });
    s.ball(j, [2.4, 3, 8], 2, { ink: Ink.ACCENT });
  },
} as const satisfies Readonly<Record<string, Build>>;

export type ThingKind = keyof typeof THINGS;
