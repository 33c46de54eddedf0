import { shape } from "../creature/shapes";
import { Ink } from "../sculpt";
import { Picture } from "../ui/picture";
import { type Build, solid } from "../ui/solid";
import { THINGS } from "../ui/things";
import { W } from "./paint";

/** Things to stand beside a battle. All are built with their foot at y -16. */
const BUILDS = {
  boulder(s, j) {
    const group = s.newGroup();
    s.block(j.turn(24, 10, 8), [-2, -9, 0], [11, 8, 9], 4, { group, melt: 3 });
    s.block(j.turn(-30, 8, -10), [8, -11, 3], [7, 5.4, 6], 3, { group, melt: 2 });
    s.ball(j, [-6, -2, 6], [4, 1.6, 3], { ink: Ink.ACCENT });
  },
  cairn(s, j) {
    for (const [y, r] of [
      [-12, 9],
      [-5, 7.4],
      [1.4, 5.4],
      [6.6, 3.6],
    ] as const)
      s.ball(j, [Math.sin(y) * 1.4, y, 0], [r, r * 0.46, r * 0.8], {});
  },
  crystals(s, j) {
    for (const [x, h, lean] of [
      [0, 15, 0],
      [-7, 9, 18],
      [7, 10, -20],
      [-2, 7, 34],
    ] as const)
      s.gem(j.turn(0, 0, lean), [x, -16 + h, Math.abs(x) / 3], [4, h, 4], { ink: x > 5 ? Ink.ACCENT : Ink.BODY });
  },
  spire(s, j) {
    for (const [x, h, r] of [
      [0, 26, 7],
      [-8, 14, 5],
      [8, 17, 5.4],
    ] as const)
      s.spike(j, [x, -16, 0], [x * 0.8, -16 + h, 0], r, {
        paint: (_u, _v, w) => (Math.sin(w * 9 + x) > 0.7 ? Ink.ACCENT : undefined),
      });
  },
  mushrooms(s, j) {
    for (const [x, h, k] of [
      [-5, 14, 1],
      [7, 8, 0.72],
      [0, 5, 0.5],
    ] as const) {
      s.limb(j, [x, -16, k * 2], [x, -16 + h, k * 2], 2.6 * k + 0.6, 2.2 * k, { ink: Ink.BONE });
      s.ball(j, [x, -16 + h, k * 2], [9 * k, 5.6 * k, 8 * k], {
        paint: (u, v) =>
          v < -0.35 ? Ink.BONE : Math.sin(u * 6 + x) * Math.sin(v * 6 + 2) > 0.5 ? Ink.ACCENT : undefined,
      });
    }
  },
  barrel(s, j) {
    s.limb(j, [0, -13, 0], [0, 2, 0], 8, 8, {
      paint: (_u, _v, w) =>
        Math.abs(Math.abs(w) - 0.6) < 0.12 ? Ink.DARK : Math.abs(w) < 0.24 ? Ink.ACCENT : undefined,
    });
  },
  crate(s, j) {
    s.block(j.turn(26, 14), [0, -8, 0], [8, 8, 8], 0.8, {
      paint: (u, v) => (Math.max(Math.abs(u), Math.abs(v)) > 0.8 || Math.abs(u - v) < 0.16 ? Ink.ACCENT : undefined),
    });
  },
  column(s, j) {
    s.block(j, [0, -14, 0], [9, 2.4, 8], 0.8, {});
    s.limb(j, [0, -12, 0], [0, 6, 0], 6, 5.6, { paint: (u) => (Math.sin(u * 11) > 0.5 ? Ink.PALE : undefined) });
    s.block(j.turn(0, 0, 14), [1, 8, 0], [6, 2, 5], 1.6, {});
    s.ball(j, [-4, -11, 6], [3, 2, 2], { ink: Ink.ACCENT });
  },
  urn: (s, j) => THINGS.urn(s, j.move([0, -5, 0])),
  cone(s, j) {
    s.block(j, [0, -15, 0], [9, 1.4, 8], 0.8, { ink: Ink.DARK });
    s.limb(j, [0, -13, 0], [0, 7, 0], 6.4, 1.4, {
      paint: (_u, _v, w) => (Math.abs(w + 0.1) < 0.18 || Math.abs(w - 0.55) < 0.14 ? Ink.BONE : undefined),
    });
  },
  barrier(s, j) {
    for (const x of [-11, 11]) s.limb(j, [x, -16, 0], [x, 2, 0], 1.6, 1.6, { ink: Ink.DARK });
    s.block(j, [0, -2, 2], [14, 3.6, 1.4], 0.6, {
      paint: (u, v) => (Math.sin(u * 14 + v * 2) > 0 ? Ink.BONE : undefined),
    });
  },
  bricks(s, j) {
    for (const [x, y] of [
      [-7, -14],
      [7, -14],
      [0, -8.6],
      [-1, -3.2],
    ] as const)
      s.block(j.turn(8, 8), [x, y, y < -12 ? 0 : 1], [6.4, 2.5, 4.4], 0.8, {});
    s.block(j.turn(40, 8), [9, -9, 6], [5, 2, 3], 0.6, { ink: Ink.ACCENT });
  },
  cactus(s, j) {
    const paint = (u: number) => (Math.sin(u * 9) > 0.6 ? Ink.PALE : undefined);
    s.limb(j, [0, -15, 0], [0, 9, 0], 4.6, 4.2, { paint });
    s.tube(
      j,
      [
        [-3, -5, 0],
        [-9, -4, 0],
        [-9.6, 3, 0],
      ],
      2.8,
      2.4,
      { paint },
    );
    s.tube(
      j,
      [
        [3, -1, 0],
        [8.6, 0, 0],
        [9, 6, 0],
      ],
      2.6,
      2.2,
      { paint },
    );
    s.ball(j, [0, 13, 2], [3, 2, 3], { ink: Ink.ACCENT });
  },
  coral(s, j) {
    for (const [a, h] of [
      [-46, 14],
      [-18, 20],
      [12, 23],
      [40, 16],
    ] as const) {
      const turned = j.move([0, -16, 0]).turn(0, 0, a);
      s.limb(turned, [0, 0, 0], [0, h, 0], 3, 2.2, {});
      s.ball(turned, [0, h, 0], 3.2, { ink: Ink.ACCENT });
    }
  },
  weed(s, j) {
    for (const x of [-7, -2, 3, 8])
      s.tube(
        j,
        [
          [x, -16, 0],
          [x + 3, -7, 0],
          [x - 2, 1, 0],
          [x + 2, 8 - Math.abs(x), 0],
        ],
        1.9,
        0.8,
        { ink: x === 3 ? Ink.ACCENT : Ink.BODY },
      );
  },
  shell(s, j) {
    s.blade(j.move([0, -15, 0]), shape("fan", 17, 16), 3, {
      paint: (u, v) => (Math.sin(Math.atan2(u, v + 0.1) * 13) > 0.4 ? Ink.ACCENT : undefined),
    });
    s.block(j, [0, -14.4, 2], [3, 1.6, 2], 0.8, {});
  },
  parasol(s, j) {
    const turned = j.turn(0, 0, -12);
    s.limb(turned, [0, -16, 0], [0, 8, 0], 1.2, 1.2, { ink: Ink.BONE });
    s.ball(turned, [0, 6, 0], [13, 6.4, 12], {
      paint: (u, v) => (v < -0.1 ? Ink.DARK : Math.sin(Math.atan2(v + 0.4, u) * 7) > 0 ? Ink.ACCENT : undefined),
    });
  },
  pine(s, j) {
    s.limb(j, [0, -16, 0], [0, -8, 0], 2, 2, { ink: Ink.DARK });
    for (const [y, r] of [
      [-9, 10.6],
      [-2.4, 8.2],
      [3.6, 5.8],
    ] as const)
      s.limb(j, [0, y, 0], [0, y + 10, 0], r, 0.4, { paint: (_u, _v, w) => (w < -0.5 ? Ink.ACCENT : undefined) });
  },
  tree(s, j) {
    s.limb(j, [0, -16, 0], [0, -2, 0], 2.6, 2.2, { ink: Ink.DARK });
    const group = s.newGroup();
    for (const [x, y, r] of [
      [0, 6, 9],
      [-7, 1, 6.4],
      [7, 1, 6.4],
    ] as const)
      s.ball(j, [x, y, 0], r, {
        group,
        melt: 2,
        paint: (u, v) => (Math.sin(u * 7 + x) * Math.sin(v * 7) > 0.66 ? Ink.ACCENT : undefined),
      });
  },
  stump(s, j) {
    s.limb(j, [0, -15, 0], [0, -6, 0], 9, 7.4, {});
    s.ball(j, [0, -4, 1], [7.4, 3, 6], {
      ink: Ink.ACCENT,
      paint: (u, v) => (Math.sin(Math.hypot(u, v) * 12) > 0.5 ? Ink.BONE : undefined),
    });
  },
  log(s, j) {
    s.limb(j, [-11, -11, 0], [10, -11, 0], 5, 5, { paint: (u) => (Math.sin(u * 9) > 0.8 ? Ink.PALE : undefined) });
    s.ball(j, [13, -11, 2], [2, 4.6, 4.6], { ink: Ink.ACCENT });
    s.limb(j, [-3, -8, 2], [-6, -1, 2], 1.8, 1.2, {});
  },
  fern(s, j) {
    for (const a of [-74, -44, -14, 16, 46, 76])
      s.blade(j.move([0, -16, Math.abs(a) / 30]).turn(0, 0, a), shape("blade", 15, 24 - Math.abs(a) / 8), 1.2, {
        paint: (u) => (Math.abs(u) < 0.03 ? Ink.ACCENT : undefined),
      });
  },
  reeds(s, j) {
    for (const x of [-7, -3, 1, 6]) {
      s.limb(j, [x * 0.6, -16, 0], [x * 1.2, 4 + ((x * x) % 7), 0], 0.9, 0.8, {});
      if (x !== 1)
        s.limb(j, [x * 1.2, 4 + ((x * x) % 7), 0], [x * 1.3, 9 + ((x * x) % 7), 0], 1.9, 1.8, { ink: Ink.ACCENT });
    }
  },
  flowers(s, j) {
    for (const [x, h] of [
      [-8, 9],
      [-1, 17],
      [7, 12],
    ] as const) {
      s.limb(j, [x * 0.6, -16, 0], [x, -16 + h, 0], 1, 0.9, { ink: Ink.DARK });
      for (let i = 0; i < 5; i++)
        s.ball(j.move([x, -16 + h + 2, 2]).turn(0, 0, i * 72), [0, 2.9, 0], [2.2, 2.6, 1.4], {});
      s.ball(j, [x, -16 + h + 2, 4], 1.8, { ink: Ink.ACCENT });
      s.blade(j.move([x * 0.7, -13, 1]).turn(0, 0, x > 0 ? -60 : 60), shape("leaf", 6, 8), 1, { ink: Ink.DARK });
    }
  },
  lamp(s, j) {
    s.block(j, [0, -15, 0], [4, 1.6, 4], 0.8, { ink: Ink.DARK });
    s.limb(j, [0, -14, 0], [0, 7, 0], 1.5, 1.3, { ink: Ink.DARK });
    s.ball(j, [0, 10, 0], [4.4, 4.8, 4], { ink: Ink.GLOW });
    s.block(j, [0, 14.6, 0], [4.6, 1.2, 4], 0.6, { ink: Ink.DARK });
  },
  torch(s, j) {
    s.limb(j, [0, -16, 0], [0, 1, 0], 1.8, 3.2, {});
    s.ball(j, [0, 2, 0], [4.8, 2, 4], { ink: Ink.ACCENT });
    s.ball(j, [0, 6, 1], [4, 4.4, 3], { ink: Ink.GLOW, group: 950, melt: 3 });
    s.spike(j, [0, 7, 1], [1.4, 15, 1], 3.4, { ink: Ink.GLOW, group: 950, melt: 3 });
  },
  grave(s, j) {
    const group = s.newGroup();
    s.block(j, [0, -8, 0], [7.4, 8, 2.6], 1, {
      group,
      melt: 1,
      paint: (u, v) => (Math.abs(u) < 0.5 && Math.abs(Math.sin(v * 5 + 1)) < 0.2 ? Ink.DARK : undefined),
    });
    s.ball(j, [0, 0, 0], [7.4, 5.4, 2.6], { group, melt: 1 });
    s.ball(j, [-6, -14.6, 4], [5, 2.4, 3], { ink: Ink.ACCENT });
  },
  candles(s, j) {
    for (const [x, h] of [
      [-6, 8],
      [0, 13],
      [6, 6],
    ] as const) {
      s.limb(j, [x, -15, 0], [x, -15 + h, 0], 2.2, 2, { ink: Ink.BONE });
      s.spike(j, [x, -12 + h, 2], [x, -5 + h, 2], 1.9, { ink: Ink.GLOW });
    }
    s.ball(j, [0, -15.6, 1], [11, 1.8, 6], {});
  },
  skull(s, j) {
    s.ball(j, [0, -8, 0], [9, 7.4, 8], {
      ink: Ink.BONE,
      paint: (u, v) =>
        Math.hypot((Math.abs(u) - 0.42) * 1.3, v - 0.02) < 0.24 || (Math.abs(u) < 0.1 && v < -0.3)
          ? Ink.DARK
          : undefined,
    });
    for (const x of [-1, 1])
      s.tube(
        j,
        [
          [x * 7, -3, 0],
          [x * 13, 0, 0],
          [x * 13, 7, 0],
        ],
        2.6,
        0.4,
        { ink: Ink.BONE },
      );
    s.block(j, [0, -14.6, 3], [5, 1.8, 3], 0.8, { ink: Ink.BONE });
  },
  bones(s, j) {
    for (const x of [-9, -3, 3, 9])
      s.tube(
        j,
        [
          [x, -16, -2],
          [x * 1.1 - 3, -4, 0],
          [x, 3 - Math.abs(x) / 3, 2],
          [x + 4, -1, 4],
        ],
        1.6,
        0.8,
        { ink: Ink.BONE },
      );
  },
  deadtree(s, j) {
    s.tube(
      j,
      [
        [0, -16, 0],
        [1, -6, 0],
        [-1, 3, 0],
        [-5, 12, 0],
      ],
      3.2,
      0.8,
      {},
    );
    s.tube(
      j,
      [
        [0, -4, 0],
        [7, 2, 0],
        [8, 9, 0],
      ],
      1.8,
      0.6,
      {},
    );
    s.tube(
      j,
      [
        [-1, 1, 0],
        [-9, 3, 0],
      ],
      1.5,
      0.5,
      {},
    );
  },
  gear(s, j) {
    const turned = j.move([0, -5, 0]).turn(18, 10);
    for (let i = 0; i < 8; i++) s.block(turned.turn(0, 0, i * 45), [0, 9, 0], [2, 2.6, 1.8], 0.5, { group: 810 });
    s.ball(turned, [0, 0, 0], [9, 9, 2.2], {
      group: 810,
      paint: (u, v) => (Math.hypot(u, v) < 0.3 ? Ink.DARK : Math.hypot(u, v) > 0.72 ? Ink.ACCENT : undefined),
    });
  },
  coil(s, j) {
    s.block(j, [0, -14, 0], [7, 2.4, 6], 1, { ink: Ink.DARK });
    for (let i = 0; i < 5; i++)
      s.ball(j, [0, -10 + i * 3.4, 0], [5.4 - i * 0.5, 1.9, 5], { ink: i % 2 ? Ink.ACCENT : Ink.BODY });
    s.ball(j, [0, 10, 0], 4.2, { ink: Ink.GLOW });
  },
  tank(s, j) {
    s.block(j, [0, -14, 0], [7.4, 2.4, 6], 1, { ink: Ink.DARK });
    s.limb(j, [0, -8, 0], [0, 5, 0], 6, 6, {
      paint: (u, _v, w) =>
        u < -0.4 && u > -0.7 ? Ink.BONE : Math.sin(w * 9) * Math.sin(u * 9) > 0.8 ? Ink.ACCENT : undefined,
    });
    s.block(j, [0, 11, 0], [6.4, 2, 5], 1, { ink: Ink.DARK });
  },
  terminal(s, j) {
    s.block(j, [0, -11, 0], [8, 5, 5], 1, {});
    s.block(j.turn(0, 12), [0, 1, 0], [9, 7, 2.6], 1.4, {
      ink: Ink.DARK,
      paint: (u, v) =>
        Math.abs(u) < 0.78 && Math.abs(v) < 0.7
          ? Math.abs(v - Math.sin(u * 7) * 0.3) < 0.12
            ? Ink.BONE
            : Ink.ACCENT
          : undefined,
    });
  },
  statue(s, j) {
    s.block(j, [0, -13, 0], [9, 3, 7], 0.8, {});
    const group = s.newGroup();
    s.ball(j, [0, -4, 0], [6.4, 7, 6], { group, melt: 3 });
    s.ball(j, [0, 5.4, 1], [5.6, 5, 5], {
      group,
      melt: 1.6,
      paint: (u, v) => (Math.hypot((Math.abs(u) - 0.4) * 1.4, v) < 0.18 ? Ink.ACCENT : undefined),
    });
    for (const x of [-1, 1]) s.spike(j, [x * 3.4, 8, 0], [x * 6.4, 15, 0], 2.4, { group });
  },
  totem(s, j) {
    for (const [y, ink] of [
      [-11, Ink.BODY],
      [-1, Ink.ACCENT],
      [8, Ink.BODY],
    ] as const)
      s.block(j, [0, y, 0], [6.4, 4.6, 5.4], 1.6, {
        ink,
        paint: (u, v) =>
          Math.hypot((Math.abs(u) - 0.42) * 1.3, v - 0.1) < 0.26
            ? Ink.BONE
            : Math.abs(v + 0.6) < 0.13 && Math.abs(u) < 0.6
              ? Ink.DARK
              : undefined,
      });
    for (const x of [-1, 1])
      s.blade(j.move([x * 5, 7, -1]).turn(0, 0, x * -70), shape("fan", 9, 9), 1.2, { ink: Ink.ACCENT });
  },
  snowman(s, j) {
    s.ball(j, [0, -9, 0], [8.6, 7.4, 8], { ink: Ink.BONE });
    s.ball(j, [0, 2.6, 0], [6, 5.6, 5.6], {
      ink: Ink.BONE,
      paint: (u, v) => (Math.hypot((Math.abs(u) - 0.36) * 1.2, v - 0.2) < 0.17 ? Ink.DARK : undefined),
    });
    s.spike(j, [0, 2, 5], [4.4, 1, 9], 1.6, { ink: Ink.ACCENT });
    s.ball(j, [0, -3, 1], [6.4, 1.8, 6], {});
  },
  palmlet(s, j) {
    s.tube(
      j,
      [
        [0, -16, 0],
        [1, -7, 0],
        [3, 1, 0],
      ],
      2.2,
      1.6,
      { ink: Ink.ACCENT },
    );
    for (const a of [-100, -55, -10, 40, 88])
      s.blade(j.move([3, 1, Math.abs(a) / 40]).turn(0, 0, a), shape("blade", 13, 15), 1.2, {});
  },
  floater(s, j) {
    s.gem(j, [0, -1, 0], [8, 12, 7], { paint: (u, v) => (Math.hypot(u, v) < 0.26 ? Ink.ACCENT : undefined) });
    for (const [x, y] of [
      [-11, 4],
      [11, -3],
    ] as const)
      s.gem(j, [x, y, 0], [2.6, 4.4, 2.4], { ink: Ink.ACCENT });
  },
  roots(s, j) {
    for (const [x, h] of [
      [-9, 12],
      [-3, 22],
      [4, 18],
      [10, 9],
    ] as const)
      s.tube(
        j,
        [
          [x, -16, 0],
          [x + 3, -16 + h * 0.5, 0],
          [x - 2, -16 + h, 0],
        ],
        2.6,
        0.5,
        { paint: (_u, _v, w) => (Math.sin(w * 9) > 0.7 ? Ink.ACCENT : undefined) },
      );
  },
  rift(s, j) {
    s.ball(j, [0, -1, 0], [6.4, 13, 3], { ink: Ink.GLOW });
    for (const a of [0, 60, 120, 180, 240, 300]) s.gem(j.turn(0, 0, a), [0, 14.4, 2], [1.8, 3.4, 1.6], {});
  },
} as const satisfies Readonly<Record<string, Build>>;

type Prop = readonly [kind: keyof typeof BUILDS, body: number, accent: number, glow?: number];

/** Three things that may stand about the enemy's side: at the left, at the right and behind. */
export const PROPS: Readonly<Record<string, readonly [Prop, Prop, Prop]>> = {
  metropolis: [
    ["lamp", 0x585868, 0x585868, 0xfff0a0],
    ["tree", 0x68a860, 0x98d078],
    ["barrier", 0xd85048, 0xf0f0f0],
  ],
  beach: [
    ["parasol", 0xe85858, 0xf8f0e0],
    ["shell", 0xf0b0a8, 0xf8e0d8],
    ["palmlet", 0x58b060, 0xa87848],
  ],
  lake: [
    ["reeds", 0x78a050, 0x885838],
    ["log", 0x987050, 0xd8b888],
    ["boulder", 0x98a0a8, 0x78a858],
  ],
  seabed: [
    ["coral", 0xe87888, 0xf8b0a0],
    ["weed", 0x48a878, 0x98c858],
    ["shell", 0xc8a8e0, 0xf0e0f8],
  ],
  mountain: [
    ["cairn", 0xa8a098, 0x888078],
    ["boulder", 0x989088, 0x78985c],
    ["pine", 0x508058, 0x689868],
  ],
  badlands: [
    ["skull", 0xc87850, 0x985840],
    ["cactus", 0x78a058, 0xe87088],
    ["spire", 0xc87850, 0xe0a070],
  ],
  cave: [
    ["spire", 0x887080, 0xa890a0],
    ["mushrooms", 0x58a098, 0xa8e8d8],
    ["crystals", 0x8878b8, 0xc098d8],
  ],
  desert: [
    ["cactus", 0x68a060, 0xf0a048],
    ["urn", 0xc88858, 0x6890a0],
    ["bones", 0xe0b070, 0xc89050],
  ],
  ice_cave: [
    ["crystals", 0x98d8f0, 0xc0b8f0],
    ["snowman", 0x5888c8, 0xf09048],
    ["spire", 0xa8d0e8, 0xe8f8ff],
  ],
  meadow: [
    ["flowers", 0xf07898, 0xf8e068],
    ["flowers", 0xa888e0, 0xf8e068],
    ["tree", 0xf0a0b8, 0xf8d0d8],
  ],
  power_plant: [
    ["barrel", 0xe0b038, 0x404048],
    ["coil", 0xb87848, 0xe8b070, 0xa8f0ff],
    ["coil", 0xb87848, 0xe8b070, 0xf8f080],
  ],
  volcano: [
    ["boulder", 0x685058, 0xf08038],
    ["spire", 0x584048, 0xf08038],
    ["crystals", 0x483840, 0xe85830],
  ],
  graveyard: [
    ["grave", 0x9090a0, 0x688058],
    ["candles", 0x585068, 0xa090b0, 0xf8c868],
    ["deadtree", 0x504458, 0x504458],
  ],
  factory: [
    ["crate", 0xb88858, 0x885c38],
    ["gear", 0x98909c, 0xc87848],
    ["barrel", 0x5880a0, 0xe0b038],
  ],
  ruins: [
    ["column", 0xd0c0a0, 0x78a058],
    ["urn", 0xb87858, 0xe0b868],
    ["boulder", 0xb8a890, 0x78a058],
  ],
  wasteland: [
    ["skull", 0xa89080, 0x806858],
    ["deadtree", 0x605058, 0x605058],
    ["bones", 0xa89080, 0x806858],
  ],
  abyss: [
    ["floater", 0x584878, 0xe05888],
    ["roots", 0x483868, 0xb060c8],
    ["crystals", 0x504080, 0xa858c8],
  ],
  construction_site: [
    ["cone", 0xf08038, 0xf8f0e8],
    ["bricks", 0xc87858, 0xe0a078],
    ["barrier", 0xe0a830, 0xf0f0f0],
  ],
  jungle: [
    ["fern", 0x48a050, 0x98d868],
    ["flowers", 0xe85878, 0xf8d058],
    ["totem", 0xa87850, 0xd86848],
  ],
  fairy_cave: [
    ["mushrooms", 0xe880b0, 0xfff0f8],
    ["crystals", 0xa0e0e8, 0xf0a8d8],
    ["flowers", 0xb898f0, 0xfff0a8],
  ],
  temple: [
    ["statue", 0xb8a080, 0x68d0b8],
    ["torch", 0x886848, 0xd8a848, 0xf89838],
    ["urn", 0xa87050, 0xd8a848],
  ],
  snowy_forest: [
    ["stump", 0x88684c, 0xf4faff],
    ["snowman", 0xd85858, 0xf09048],
    ["pine", 0x487880, 0xf0f8ff],
  ],
  island: [
    ["shell", 0xf8c8a0, 0xf8f0e0],
    ["palmlet", 0x48b060, 0xa87848],
    ["totem", 0xb88050, 0x48a0a8],
  ],
  laboratory: [
    ["terminal", 0xb8c4cc, 0x204858],
    ["tank", 0x58c0a8, 0xd8fff0],
    ["crate", 0xd0d8dc, 0x8898a4],
  ],
  end: [
    ["floater", 0x7850a8, 0xf8b0e8],
    ["crystals", 0x9058c0, 0xf090d0],
    ["rift", 0xc080e8, 0xf8d0f8, 0xf0a0f8],
  ],
};

const PLACES = [
  [186, 92, 1],
  [294, 90, 1],
  [270, 77, 0.9],
] as const;

/** One of a biome's things where it stands; `stir` lets its light flicker. */
export function prop(name: string, index: 0 | 1 | 2, stir = 0): Picture {
  const [kind, body, accent, glow] = PROPS[name]![index];
  const [x, foot, scale] = PLACES[index];
  const size = 44;
  const out = new Picture(W, 132);
  const pulse = stir % 2 === 0 ? (glow ?? 0xf8c058) : 0xffffff;
  const dark = kind === "flowers" ? 0x508848 : 0x484458;
  const thing = solid(size, { body, accent, dark, glow: pulse }, BUILDS[kind], scale * (1 + 0.03 * (stir % 3)), 8);
  const low = Math.round(size / 2 + 16 * scale);
  out.each(x - 11, foot - 2, 22, 4, (px, py) => {
    if (((px - x) / 11) ** 2 + ((py - foot + 0.5) / 2) ** 2 < 1) out.dot(px, py, 0x201828, 90);
  });
  return out.draw(thing, x - size / 2, foot - low);
}
