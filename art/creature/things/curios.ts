import { DIM, Ink, type Look, type Paint, Skin } from "../../sculpt";
import type { V2 } from "../../vec";
import { addFlame, faced, poly, round, toViewer, wave } from "../kit";
import type { Thing } from "./grown";

const { PALE, ACCENT, BONE, DARK, GLOW, TRIM } = Ink;
const circle = (r: number, n = 20): V2[] =>
  Array.from({ length: n }, (_, i): V2 => [Math.sin((i / n) * 6.283) * r, Math.cos((i / n) * 6.283) * r]);
const metal: Look = { ink: TRIM, skin: Skin.METAL };

/** Parcels, cards, toys, signs and other oddments. */
export const CURIOS = {
  parcel: ({ s }, { j, r }) => {
    s.block(j, [0, r * 0.45, 0], [r * 0.72, r * 0.5, r * 0.6], 0.4, {
      ink: TRIM,
      paint: (u, _v, w) => (Math.abs(u) < 0.16 || Math.abs(w) < 0.16 ? ACCENT : undefined),
    });
    for (const x of [-1, 1]) {
      s.ball(j, [x * r * 0.26, r * 1.08, 0], [r * 0.26, r * 0.17, r * 0.12], { ink: ACCENT });
    }
  },
  // What creatures are caught in.
  capsule: ({ s }, { j, r }) =>
    s.ball(j, [0, 0, r * 0.34], r * 0.4, {
      ink: ACCENT,
      skin: Skin.GLOSS,
      paint: (_u, v, w) => (Math.abs(v) < 0.2 || w > 0.94 ? TRIM : undefined),
    }),
  letter: (b, { j, r }) =>
    b.s.block(faced(b, j), [0, r * 0.4, 0], [r * 0.78, r * 0.52, r * 0.09], 0.3, {
      ink: BONE,
      paint: (u, v) =>
        Math.hypot(u, v + 0.05) < 0.2
          ? ACCENT
          : v > 0 && Math.abs(v - 0.94 + (1 - Math.abs(u)) * 0.95) < 0.13
            ? BONE + DIM
            : undefined,
    }),
  card: (b, { j, r }) =>
    b.s.block(faced(b, j, 10), [0, r * 0.6, 0], [r * 0.52, r * 0.78, r * 0.07], 0.3, {
      ink: BONE,
      paint: (u, v) =>
        Math.abs(u) > 0.8 || Math.abs(v) > 0.86 ? TRIM : Math.abs(u) + Math.abs(v) < 0.5 ? ACCENT : undefined,
    }),
  // An open book that lies on the ground.
  tome: (b, { j, r }) => {
    for (const x of [-1, 1]) {
      b.s.block(j.turn(0, 0, x * 5), [x * r * 0.62, r * 0.14, 0], [r * 0.62, r * 0.12, r * 0.85], 0.4, {
        ink: ACCENT,
        paint: (u, v, w) =>
          v > 0.3 && Math.abs(u) < 0.92 && Math.abs(w) < 0.92
            ? Math.sin(w * 16) > 0.6 && Math.abs(u) < 0.74
              ? BONE + DIM
              : BONE
            : undefined,
      });
    }
  },
  stack: ({ s }, { j, r }) => {
    for (const [i, ink] of [ACCENT, TRIM, PALE].entries()) {
      s.block(j.turn(i * 14 - 10), [0, r * (0.16 + i * 0.28), 0], [r * 0.7, r * 0.13, r * 0.5], 0.3, {
        ink,
        paint: (_u, v, w) => (w > 0.86 && Math.abs(v) < 0.6 ? BONE : undefined),
      });
    }
  },
  floe: ({ s }, { j, r }) =>
    s.drum(j.turn(18), [0, r * 0.1, 0], r * 1.35, r * 0.16, r * 1.25, r * 0.05, { ink: PALE, skin: Skin.STONE }),
  mat: ({ s }, { j, r }) =>
    s.drum(j, [0, 0.4, 0], r * 1.3, 0.6, r * 1.3, 0.3, {
      ink: ACCENT,
      paint: (u, _v, w) =>
        Math.hypot(u, w) > 0.84 ? TRIM : Math.abs(Math.hypot(u, w) - 0.5) < 0.08 ? PALE : undefined,
    }),
  mask: (b, { j, r }) => {
    const o = faced(b, j);
    b.s.blade(
      o.move([0, r * 0.6, 0]),
      poly(r, [
        [0, -0.85],
        [0.5, -0.5],
        [0.72, 0.2],
        [0.6, 0.7],
        [0, 0.6],
        [-0.6, 0.7],
        [-0.72, 0.2],
        [-0.5, -0.5],
      ]),
      1.6,
      {
        ink: BONE,
        paint: (u, v) =>
          v > 0 && Math.hypot(Math.abs(u) - 0.32, v - 0.16) < 0.14
            ? DARK
            : v < -0.2 && Math.abs(v + 0.38 - Math.abs(u) * 0.4) < 0.07 && Math.abs(u) < 0.34
              ? ACCENT
              : Math.abs(Math.abs(u) - 0.52) < 0.07
                ? TRIM
                : undefined,
      },
    );
  },
  tree: (b, { j, r }) => {
    const { s } = b;
    s.flow(
      j,
      [
        [0, -r * 0.1, 0, r * 0.2],
        [r * 0.08, r * 0.7, 0, r * 0.15],
        [0, r * 1.2, 0, r * 0.12],
      ],
      { ink: Ink.WOOD },
    );
    const g = s.newGroup();
    for (const [x, y, k] of [
      [0, 1.7, 0.72],
      [-0.6, 1.3, 0.5],
      [0.62, 1.36, 0.5],
    ]) {
      s.ball(j, [x * r, y * r, 0], k * r, { ink: ACCENT, group: g, melt: 1 });
    }
    for (const [x, y] of [
      [-0.4, 1.5],
      [0.3, 1.95],
      [0.66, 1.3],
    ]) {
      s.ball(j, [x * r, y * r, r * 0.6], r * 0.13, { ink: GLOW, light: 0.1 });
    }
  },
  pine: ({ s }, { j, r }) => {
    s.limb(j, [0, -r * 0.1, 0], [0, r * 0.5, 0], r * 0.14, r * 0.12, { ink: Ink.WOOD });
    for (let i = 0; i < 3; i++) {
      s.drum(j, [0, r * (0.6 + i * 0.48), 0], r * (0.7 - i * 0.17), r * 0.32, r * 0.08, 0.3, { ink: ACCENT });
    }
  },
  tent: ({ s }, { j, r }) => {
    const stripes: Paint = (u, _v, w) => (Math.sin(Math.atan2(u, w) * 6) > 0 ? BONE : undefined);
    s.drum(j, [0, r * 0.4, 0], r * 1.0, r * 0.42, r * 0.96, 0.3, { ink: ACCENT, paint: stripes });
    s.drum(j, [0, r * 1.15, 0], r * 1.16, r * 0.42, r * 0.08, 0.2, { ink: ACCENT, paint: stripes });
    s.limb(j, [0, r * 1.5, 0], [0, r * 1.9, 0], 0.5, 0.5, { ink: DARK });
    s.ball(j, [0, r * 1.9, 0], r * 0.12, { ink: TRIM });
  },
  lighthouse: (b, { j, r }) => {
    b.s.drum(j, [0, r * 0.9, 0], r * 0.5, r * 0.95, r * 0.34, 0.2, {
      ink: BONE,
      paint: (_u, v) => (Math.sin(v * 6.4) > 0 ? ACCENT : undefined),
    });
    b.s.drum(j, [0, r * 1.9, 0], r * 0.46, r * 0.07, r * 0.46, 0.2, { ink: DARK });
    b.s.ball(j, [0, r * 2.14, 0], [r * 0.28, r * 0.26, r * 0.28], { ink: GLOW });
    b.s.limb(j, [0, r * 2.32, 0], [0, r * 2.7, 0], r * 0.38, 0.2, { ink: ACCENT });
  },
  brazier: (b, { j, r }, i) => {
    b.s.drum(j, [0, r * 0.35, 0], r * 0.42, r * 0.3, r * 0.85, 0.4, { ink: DARK, skin: Skin.METAL });
    for (const [a, k] of [
      [-30, 0.9],
      [28, 0.9],
      [0, 1.2],
    ]) {
      addFlame(b, j.at([0, r * 0.5, 0]), r * 1.0 * k, r * 1.4 * k, i * 0.2 + a / 90, a);
    }
  },
  gong: (b, { j, r }) =>
    b.s.drum(faced(b, j.move([0, r * 0.5, 0])).turn(0, 86), [0, 0, 0], r * 0.9, r * 0.1, r * 0.9, 0.4, {
      ...metal,
      paint: (u, _v, w) => (Math.abs(Math.hypot(u, w) - 0.42) < 0.07 ? TRIM + DIM : undefined),
    }),
  trumpet: (b, { j, r }) => {
    const o = faced(b, j, 30);
    b.s.limb(o, [0, -r * 0.5, 0], [0, r * 0.9, 0], r * 0.1, r * 0.13, metal);
    b.s.drum(o, [0, r * 1.1, 0], r * 0.14, r * 0.3, r * 0.5, 0.2, metal);
    b.s.ring(o.turn(90, 0), [0, r * 0.2, 0], r * 0.26, r * 0.07, metal);
  },
  guitar: (b, { j, r }) => {
    const o = faced(b, j, 40);
    const g = b.s.newGroup();
    b.s.drum(o.turn(0, 90), [0, 0, 0], r * 0.6, r * 0.14, r * 0.6, 0.4, {
      ink: TRIM,
      group: g,
      paint: (u, _v, w) => (Math.hypot(u, w) < 0.32 ? DARK : undefined),
    });
    b.s.drum(o.turn(0, 90), [0, 0, r * 0.6], r * 0.44, r * 0.14, r * 0.44, 0.4, { ink: TRIM, group: g });
    b.s.limb(o, [0, r * 0.9, r * 0.1], [0, r * 2.0, r * 0.1], r * 0.11, r * 0.1, { ink: DARK });
  },
  violin: (b, { j, r }) => {
    CURIOS.guitar(b, { j, r: r * 0.8 });
    b.s.limb(faced(b, j, -34), [0, -r * 0.5, r * 0.5], [0, r * 1.6, r * 0.5], 0.5, 0.4, { ink: BONE });
  },
  pipes: (b, { j, r }) => {
    b.s.ball(j, [0, r * 0.3, 0], [r * 0.8, r * 0.6, r * 0.6], {
      ink: ACCENT,
      paint: (u, v) => (Math.abs(Math.sin(u * 5)) < 0.2 || Math.abs(Math.sin(v * 5)) < 0.2 ? TRIM : undefined),
    });
    for (const a of [-22, 4, 30]) {
      b.s.limb(faced(b, j, a), [0, r * 0.6, 0], [0, r * 1.8, 0], r * 0.1, r * 0.13, {
        ink: DARK,
        paint: (_u, _v, w) => (w > 0.6 || Math.abs(w) < 0.14 ? BONE : undefined),
      });
    }
  },
  mic: ({ s }, { j, r }) => {
    s.limb(j, [0, -r * 0.6, 0], [0, r * 0.6, 0], r * 0.14, r * 0.17, { ink: DARK });
    s.ball(j, [0, r * 0.85, 0], r * 0.34, {
      ...metal,
      paint: (u, v) => (Math.sin(u * 12) * Math.sin(v * 12) > 0.3 ? TRIM + DIM : undefined),
    });
  },
  speaker: (b, { j, r }) =>
    b.s.block(faced(b, j), [0, r * 0.6, 0], [r * 0.6, r * 0.8, r * 0.4], 0.5, {
      ink: DARK,
      paint: (u, v, w) =>
        w > 0.8 && (Math.hypot(u, v * 1.3 + 0.4) < 0.62 || Math.hypot(u, v * 1.3 - 0.75) < 0.34)
          ? Math.hypot(u, v * 1.3 + 0.4) < 0.24
            ? TRIM
            : ACCENT
          : undefined,
    }),
  record: (b, { j, r }) =>
    b.s.drum(
      faced(b, j.move([0, r * 0.5, 0]), b.now.phase * 90).turn(0, 88),
      [0, 0, 0],
      r * 0.9,
      r * 0.06,
      r * 0.9,
      0.2,
      {
        ink: DARK,
        skin: Skin.GLOSS,
        paint: (u, _v, w) =>
          Math.hypot(u, w) < 0.34 ? ACCENT : Math.sin(Math.hypot(u, w) * 26) > 0.75 ? DARK + DIM : undefined,
      },
    ),
  camera: (b, { j, r }) => {
    const o = faced(b, j);
    b.s.block(o, [0, r * 0.2, 0], [r * 0.72, r * 0.46, r * 0.26], 0.5, {
      ink: DARK,
      paint: (_u, v) => (v > 0.5 ? TRIM : undefined),
    });
    b.s.drum(o.turn(0, 90), [0, -r * 0.3, r * 0.16], r * 0.3, r * 0.24, r * 0.3, 0.2, metal);
    b.s.ball(o, [0, r * 0.16, r * 0.56], r * 0.17, { ink: GLOW });
  },
  phone: (b, { j, r }) =>
    b.s.flow(
      faced(b, j, 70),
      [
        [-r * 0.7, -r * 0.1, 0, r * 0.24],
        [-r * 0.55, r * 0.3, 0, r * 0.13],
        [0, r * 0.42, 0, r * 0.13],
        [r * 0.55, r * 0.3, 0, r * 0.13],
        [r * 0.7, -r * 0.1, 0, r * 0.24],
      ],
      { ink: ACCENT },
    ),
  bulb: ({ s }, { j, r }) => {
    s.drum(j, [0, r * 0.15, 0], r * 0.24, r * 0.2, r * 0.26, 0.2, { ink: DARK, skin: Skin.METAL });
    s.ball(j, [0, r * 0.75, 0], r * 0.48, { ink: GLOW });
  },
  plug: ({ s }, { j, r }) => {
    s.drum(j, [0, r * 0.2, 0], r * 0.34, r * 0.26, r * 0.4, 0.3, { ink: DARK });
    for (const x of [-1, 1]) {
      s.limb(j, [x * r * 0.18, r * 0.4, 0], [x * r * 0.18, r * 0.85, 0], r * 0.08, r * 0.08, metal);
    }
  },
  battery: ({ s }, { j, r }) => {
    s.drum(j, [0, r * 0.6, 0], r * 0.36, r * 0.6, r * 0.36, 0.3, {
      ink: ACCENT,
      paint: (_u, v) => (v > 0.35 ? TRIM : undefined),
    });
    s.drum(j, [0, r * 1.26, 0], r * 0.14, r * 0.1, r * 0.14, 0.2, metal);
  },
  sign: (b, { j, r }) => {
    b.s.limb(faced(b, j), [0, -r * 0.3, 0], [0, r * 0.9, 0], r * 0.08, r * 0.08, metal);
    b.s.blade(faced(b, j).move([0, r * 1.35, 0]), circle(r * 0.7, 8), 1.2, {
      ink: ACCENT,
      paint: (u, v) => (Math.hypot(u, v) > 0.84 ? BONE : Math.abs(v) < 0.14 && Math.abs(u) < 0.5 ? BONE : undefined),
    });
  },
  lamps: (b, { j, r }) =>
    b.s.block(faced(b, j), [0, r * 0.8, 0], [r * 0.36, r * 0.95, r * 0.2], 0.4, {
      ink: DARK,
      paint: (u, v) =>
        Math.hypot(u * 0.38, v - 0.6) < 0.24
          ? ACCENT
          : Math.hypot(u * 0.38, v) < 0.24
            ? TRIM
            : Math.hypot(u * 0.38, v + 0.6) < 0.24
              ? GLOW
              : undefined,
    }),
  cork: ({ s }, { j, r }) => s.drum(j, [0, r * 0.2, 0], r * 0.34, r * 0.3, r * 0.42, 0.3, { ink: TRIM }),
  dice: ({ s, now }, { j, r }) =>
    s.block(j.turn(30 + now.phase * 40, 20, 12), [0, r * 0.5, 0], [r * 0.4, r * 0.4, r * 0.4], 0.8, {
      ink: BONE,
      paint: (u, v, w) =>
        (Math.abs(u) > 0.86 && Math.hypot(v, w) < 0.3) ||
        (Math.abs(w) > 0.86 && (Math.hypot(u - 0.4, v - 0.4) < 0.26 || Math.hypot(u + 0.4, v + 0.4) < 0.26)) ||
        (v > 0.86 && Math.hypot(u, w) < 0.3)
          ? ACCENT
          : undefined,
    }),
  target: (b, { j, r }) =>
    b.s.blade(faced(b, j.move([0, r * 0.5, 0])), circle(r * 0.85), 1.1, {
      ink: ACCENT,
      paint: (u, v) => (Math.sin(Math.hypot(u, v) * 9.4) > 0 ? BONE : undefined),
    }),
  bars: (b, { j, r }) => {
    for (const x of [-0.6, -0.2, 0.2, 0.6]) {
      b.s.limb(faced(b, j), [x * r, -r * 0.1, 0], [x * r, r * 1.2, 0], r * 0.1, r * 0.08, metal);
    }
    b.s.limb(faced(b, j), [-r * 0.75, r * 0.3, 0], [r * 0.75, r * 0.3, 0], r * 0.08, r * 0.08, metal);
  },
  medal: (b, { j, r }) => {
    const o = faced(b, j);
    b.s.blade(
      o,
      poly(r, [
        [-0.3, 0],
        [0.3, 0],
        [0.18, 0.6],
        [-0.18, 0.6],
      ]),
      0.8,
      { ink: ACCENT },
    );
    b.s.blade(o.move([0, -r * 0.2, 1]), circle(r * 0.36, 12), 1.1, { ...metal });
  },
  handbag: ({ s }, { j, r }) => {
    s.block(j, [0, -r * 0.5, 0], [r * 0.6, r * 0.46, r * 0.26], r * 0.12, {
      ink: ACCENT,
      paint: (u, v) => (v > 0.2 && Math.abs(u) < 0.16 ? TRIM : v > 0.5 ? ACCENT + DIM : undefined),
    });
    s.ring(j.turn(0, 90), [0, 0, 0], r * 0.36, r * 0.07, { ink: TRIM });
  },
  suitcase: ({ s }, { j, r }) => {
    s.block(j, [0, r * 0.6, 0], [r * 0.8, r * 0.6, r * 0.32], r * 0.1, {
      ink: TRIM,
      paint: (u, v) => (Math.abs(Math.abs(u) - 0.6) < 0.1 ? DARK : Math.hypot(u * 1.3, v) < 0.3 ? ACCENT : undefined),
    });
    s.ring(j.turn(0, 90), [0, 0, r * 1.24], r * 0.22, r * 0.07, { ink: DARK });
  },
  plough: ({ s }, { j, r }) => {
    s.flow(
      j,
      [
        [0, r * 1.1, -r * 0.8, r * 0.1],
        [0, r * 0.3, 0, r * 0.13],
        [0, -r * 0.2, r * 0.9, r * 0.12],
      ],
      { ink: TRIM },
    );
    s.limb(j, [0, r * 0.1, r * 0.3], [0, -r * 0.7, r * 0.9], r * 0.36, r * 0.06, { ink: BONE, skin: Skin.METAL });
  },
  lure: (b, { j, r }) => {
    b.s.flow(
      j,
      [
        [0, 0, 0, r * 0.1],
        [0, r * 0.9, r * 0.2, r * 0.08],
        [0, r * 1.1, r * 0.9, r * 0.07],
        [0, r * 0.7, r * 1.35, r * 0.07],
      ],
      { ink: DARK },
    );
    b.s.ball(j, [0, r * 0.55, r * 1.4], r * 0.3, { ink: GLOW });
  },
  fringe: (b, { j, r }) => {
    for (let i = -2; i <= 2; i++) {
      b.s.limb(j, [i * r * 0.3, r * 0.1, 0], [i * r * 0.36, -r * 0.9, wave(b, i * 0.1) * r * 0.1], r * 0.13, r * 0.05, {
        ink: i % 2 ? TRIM : ACCENT,
      });
    }
  },
  pinwheel: (b, { j, r }) => {
    const o = toViewer(b, j.at([0, r * 0.9, 0]), b.now.phase * 90);
    b.s.limb(j, [0, 0, 0], [0, r * 0.9, 0], r * 0.07, r * 0.07, { ink: DARK });
    round(4, (_a, i) =>
      b.s.blade(
        o.turn(0, 0, i * 90),
        poly(r, [
          [0, 0],
          [0.1, 0.75],
          [0.65, 0.4],
        ]),
        0.8,
        { ink: i % 2 ? ACCENT : TRIM },
      ),
    );
    b.s.ball(o, [0, 0, 1], r * 0.12, { ink: DARK });
  },
  propeller: (b, { j, r }) => {
    const o = j.turn(b.now.phase * 90);
    b.s.limb(j, [0, 0, 0], [0, r * 0.35, 0], r * 0.09, r * 0.09, { ink: DARK });
    for (const x of [-1, 1]) {
      b.s.ball(o, [x * r * 0.75, r * 0.4, 0], [r * 0.72, r * 0.07, r * 0.2], { ink: TRIM });
    }
  },
  curtain: (b, { j, r }) => {
    for (const x of [-1, 1]) {
      b.s.blade(
        faced(b, j),
        poly(r, [
          [x * 0.1, 1.2],
          [x * 1.2, 1.2],
          [x * 1.3, -1.0],
          [x * 0.9, -1.0],
          [x * 0.75, 0],
        ]),
        1.4,
        { ink: ACCENT, paint: (u) => (Math.sin(u * 18) > 0.4 ? ACCENT + DIM : undefined) },
      );
    }
  },
  knot: ({ s }, { j, r }) => {
    const twist: Paint = (u, v, w) => (Math.sin(Math.atan2(u, w) * 14 + v * 8) > 0.2 ? TRIM + DIM : undefined);
    s.ring(j.turn(0, 70, 20), [0, 0, 0], r * 0.5, r * 0.2, { ink: TRIM, paint: twist });
    s.ring(j.turn(70, 60, -20), [0, 0, 0], r * 0.5, r * 0.2, { ink: TRIM, paint: twist });
  },
} satisfies Record<string, Thing>;
