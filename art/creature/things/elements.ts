import { DIM, Ink, Skin } from "../../sculpt";
import type { V2 } from "../../vec";
import { addFlame, addSpark, faced, flat, sideOf, toViewer } from "../kit";
import type { Thing } from "./grown";

const { BODY, PALE, ACCENT, BONE, DARK, GLOW, TRIM } = Ink;

const ringed = (n: number, f: (i: number) => number, r: number): V2[] =>
  Array.from({ length: n }, (_, i): V2 => {
    const a = (i / n) * Math.PI * 2;
    return [Math.sin(a) * r * f(i), Math.cos(a) * r * f(i)];
  });

/** Fire, stone, weather and light. */
export const ELEMENTS = {
  flame: (b, { j, r }, i) => addFlame(b, j.at([0, -r * 0.25, 0]), r * 1.25, r * 1.55, i * 0.3),
  blaze: (b, { j, r }, i) => {
    for (const [a, k] of [
      [-34, 0.8],
      [34, 0.8],
      [0, 1.15],
    ]) {
      b.s.blade(
        faced(b, j.move([0, -r * 0.2, 0]), a),
        FLAME.map(([x, y]): V2 => [
          x * r * 1.05 * k * (1 + 0.05 * Math.sin(b.now.phase * 6.28 + a + i)),
          y * r * 1.5 * k,
        ]),
        0.8,
        { ink: GLOW },
      );
    }
  },
  wisp: (b, { j, r }, i) => addFlame(b, j.at([0, r * 0.3, 0]), r * 0.62, r * 0.85, i * 0.37),
  spark: (b, { j, r }) => addSpark(b, j.at([0, r * 0.5, 0]), r * 0.4),
  feeler: (b, { j, r }) => {
    for (const x of [-1, 1]) {
      const tip = [x * r * 0.95, r * 1.0 + b.now.breath * 0.5, r * 0.2] as const;
      b.s.flow(
        j,
        [
          [x * r * 0.2, -r * 0.15, r * 0.3, r * 0.1],
          [x * r * 0.5, r * 0.6, r * 0.1, r * 0.08],
          [...tip, r * 0.07],
        ],
        { ink: DARK },
      );
      addSpark(b, j.at(tip), r * 0.3);
    }
  },
  bolt: (b, { j, r }) =>
    b.s.blade(
      faced(b, j),
      (
        [
          [-0.1, -0.1],
          [0.35, 0.5],
          [0.08, 0.56],
          [0.5, 1.5],
          [-0.28, 0.72],
          [0.02, 0.66],
          [-0.42, 0.1],
        ] as const
      ).map(([x, y]): V2 => [x * r * 1.3, y * r * 1.1]),
      1,
      { ink: ACCENT },
    ),
  crystal: ({ s }, { j, r }, i) =>
    s.gem(j.turn(0, -6 + i * 8, i % 2 ? 16 : -14), [0, r * 0.55, 0], [r * 0.36, r * 1.15, r * 0.36], { ink: ACCENT }),
  cluster: ({ s }, { j, r }) => {
    for (const [a, p, k] of [
      [0, -8, 1],
      [36, 6, 0.7],
      [-34, 0, 0.76],
    ]) {
      s.gem(j.turn(0, p, a), [0, r * 0.7 * k, 0], [r * 0.32 * k, r * 1.35 * k, r * 0.32 * k], { ink: ACCENT });
    }
  },
  gem: ({ s }, { j, r }) => s.gem(j, [0, r * 0.1, 0], [r * 0.34, r * 0.3, r * 0.46], { ink: TRIM, light: 0.2 }),
  rock: ({ s }, { j, r }, i) =>
    s.ball(j.turn(i * 50, 20), [0, r * 0.15, 0], [r * 0.85, r * 0.62, r * 0.75], { ink: TRIM, skin: Skin.STONE }),
  spike: ({ s }, { j, r }) => s.spike(j, [0, -r * 0.2, 0], [0, r * 1.15, -r * 0.45], r * 0.32, { ink: ACCENT }),
  spikes: ({ s }, { j, r }) => {
    for (const x of [-1, 0, 1]) {
      s.spike(j, [x * r * 0.4, -r * 0.25, 0], [x * r * 0.95, r * (x ? 0.75 : 1.15), -r * 0.4], r * 0.28, {
        ink: ACCENT,
      });
    }
  },
  icicle: ({ s }, { j, r }) => s.spike(j, [0, r * 0.2, 0], [0, -r * 1.4, 0], r * 0.3, { ink: PALE, skin: Skin.GLOSS }),
  plate: (b, { j, r }) =>
    flat(
      b,
      j.turn(90).move([0, -r * 0.15, 0]),
      "leaf",
      r * 1.7,
      r * 1.45,
      { ink: ACCENT, paint: (u, v) => (Math.abs(u) < 0.1 && v < 0.5 ? ACCENT + DIM : undefined) },
      1,
      1.4,
    ),
  sail: (b, { j, r }) =>
    flat(
      b,
      j.turn(90).move([0, -r * 0.15, 0]),
      "fin",
      r * 1.7,
      r * 1.5,
      {
        ink: ACCENT,
        paint: (u, v) => (v > 0.14 && Math.abs(Math.sin((u / (v + 0.1)) * 6)) < 0.22 ? ACCENT + DIM : undefined),
      },
      -1,
    ),
  snow: (b, { j, r }) => {
    const o = faced(b, j.move([0, r * 0.7, 0]), b.now.phase * 60);
    b.s.blade(
      o,
      ringed(24, (i) => [1, 0.62, 0.3, 0.62][i % 4], r * 0.8),
      0.8,
      { ink: PALE, light: 0.2, skin: Skin.SOFT },
    );
  },
  star: (b, { j, r }) =>
    b.s.blade(
      faced(b, j.move([0, r * 0.6, 0]), b.now.breath * 5),
      ringed(10, (i) => (i % 2 ? 0.46 : 1), r * 0.8),
      1.4,
      { ink: TRIM, light: 0.1 },
    ),
  sun: (b, { j, r }) => {
    const o = faced(b, j.move([0, r * 0.75, 0]), b.now.phase * 22);
    b.s.blade(
      o,
      ringed(24, (i) => (i % 3 ? 0.72 : 1.1), r * 0.95),
      1,
      { ink: GLOW },
    );
  },
  moon: (b, { j, r }) => {
    const n = 14;
    const arc = (k: number, shift: number): V2[] =>
      Array.from({ length: n }, (_, i): V2 => {
        const a = -1.9 + (i / (n - 1)) * 3.8;
        return [Math.cos(a) * r * k + shift, Math.sin(a) * r * k];
      });
    b.s.blade(faced(b, j.move([0, r * 0.9, 0]), -24), [...arc(0.95, 0), ...arc(0.72, -r * 0.42).reverse()], 1.2, {
      ink: TRIM,
      light: 0.15,
    });
  },
  cloud: ({ s }, { j, r }) => {
    const g = s.newGroup();
    for (const [x, y, k] of [
      [0, 0.42, 0.62],
      [-0.62, 0.14, 0.46],
      [0.62, 0.14, 0.46],
      [0.16, 0.86, 0.4],
    ]) {
      s.ball(j, [x * r, y * r, 0], k * r, { ink: PALE, group: g, melt: 1, light: 0.1 });
    }
  },
  smoke: (b, { j, r }, i) => {
    const g = b.s.newGroup();
    for (const q of [0, 1, 2]) {
      const up = (q / 3 + b.now.phase / 3 + i * 0.1) % 1;
      b.s.ball(j, [Math.sin(q * 2 + up * 4) * r * 0.25, r * (0.3 + up * 1.5), 0], r * (0.22 + up * 0.3), {
        ink: BONE,
        skin: Skin.SOFT,
        group: g,
        melt: 0.5,
      });
    }
  },
  bubble: ({ s, now }, { j, r }, i) =>
    s.ball(j, [0, r * (0.6 + now.breath * 0.06 * (i % 2 ? 1 : -1)), 0], r * 0.5, { ink: PALE, skin: Skin.GLOSS }),
  drop: ({ s }, { j, r }) => {
    const g = s.newGroup();
    s.ball(j, [0, r * 0.4, 0], r * 0.44, { ink: ACCENT, skin: Skin.GLOSS, group: g, melt: 1.5 });
    s.limb(j, [0, r * 0.6, 0], [0, r * 1.3, 0], r * 0.26, r * 0.03, {
      ink: ACCENT,
      skin: Skin.GLOSS,
      group: g,
      melt: 1.5,
    });
  },
  wave: (b, { j, r }) => {
    const curl = -sideOf(b, [0, 0, -1]);
    const outline = WAVE.map(([x, y]): V2 => [x * r * curl, y * r * (1 + b.now.breath * 0.03)]);
    b.s.blade(faced(b, j), outline, 1.2, {
      ink: ACCENT,
      skin: Skin.SOFT,
      light: 0.1,
      paint: (u, v) => (v > 0.72 + Math.sin(u * 22) * 0.05 ? PALE : undefined),
    });
  },
  orb: ({ s }, { j, r }) => s.ball(j, [0, r * 0.5, 0], r * 0.5, { ink: TRIM, skin: Skin.GLOSS }),
  pearl: ({ s }, { j, r }) => s.ball(j, [0, r * 0.3, 0], r * 0.38, { ink: BONE, skin: Skin.GLOSS }),
  // Lava or light breaking out of a crust.
  vent: (b, { j, r }, i) => {
    b.s.drum(j, [0, r * 0.25, 0], r * 0.75, r * 0.42, r * 0.45, r * 0.1, { ink: BODY, skin: Skin.STONE });
    addFlame(b, j.at([0, r * 0.5, 0]), r * 0.8, r * 1.1, i * 0.3);
  },

  // Stands behind the one who wears it, like a sound spreading.
  ring: (b, { j, r }) =>
    b.s.ring(
      toViewer(b, j.o)
        .move([0, 0, -r * 1.6])
        .turn(0, 90),
      [0, 0, 0],
      r * (1.55 + b.now.breath * 0.03),
      r * 0.1,
      { ink: TRIM },
    ),
  // Like a small world's.
  hoop: (b, { j, r }) =>
    b.s.ring(toViewer(b, j.o).turn(0, -12, 14), [0, -r * 0.45, 0], r * 1.7, r * 0.11, { ink: TRIM }),
} satisfies Record<string, Thing>;

const FLAME: readonly V2[] = [
  [0.16, -0.06],
  [0.44, 0.14],
  [0.5, 0.4],
  [0.36, 0.56],
  [0.46, 0.82],
  [0.2, 0.68],
  [0.04, 1.14],
  [-0.14, 0.74],
  [-0.36, 0.92],
  [-0.36, 0.54],
  [-0.5, 0.36],
  [-0.42, 0.12],
  [-0.16, -0.06],
];

const WAVE: readonly V2[] = [
  [0.3, -0.3],
  [0.5, -0.05],
  [0.3, 0.2],
  [0.12, 0.55],
  [0.3, 0.86],
  [0.62, 0.8],
  [0.6, 0.55],
  [0.9, 0.85],
  [0.72, 1.24],
  [0.2, 1.4],
  [-0.36, 1.14],
  [-0.66, 0.55],
  [-0.66, 0],
  [-0.3, -0.3],
];
