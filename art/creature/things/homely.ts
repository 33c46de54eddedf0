import { DIM, Ink, type Look, type Paint, Skin } from "../../sculpt";
import { addFlame, faced, flat, poly, round, toViewer } from "../kit";
import type { Thing } from "./grown";

const { PALE, ACCENT, BONE, DARK, GLOW, TRIM } = Ink;

const woven: Paint = (u, v, w) => (Math.sin(v * 14) * Math.sin(Math.atan2(u, w) * 9) > 0.15 ? TRIM + DIM : undefined);

/** Houses, furniture, vessels and food: things carried about or lived in. */
export const HOMELY = {
  // A little house with lit windows.
  house: (b, { j, r }) => {
    b.s.block(j, [0, r * 0.55, 0], [r * 0.85, r * 0.7, r * 0.85], r * 0.06, {
      ink: BONE,
      paint: (u, v, w) =>
        (Math.abs(w) > 0.8 && Math.abs(Math.abs(u) - 0.45) < 0.2) ||
        (Math.abs(u) > 0.8 && Math.abs(Math.abs(w) - 0.45) < 0.2)
          ? v > -0.25 && v < 0.4
            ? GLOW
            : undefined
          : Math.abs(u) > 0.9 && Math.abs(w) > 0.9
            ? DARK
            : undefined,
    });
    HOMELY.roof(b, { j: j.move([0, r * 1.34, 0]), r: r * 1.1 });
    b.s.block(j, [r * 0.5, r * 2.0, 0], [r * 0.16, r * 0.4, r * 0.16], 0.2, { ink: DARK });
  },
  roof: (b, { j, r }) => {
    for (const x of [-1, 1]) {
      b.s.block(j.turn(0, 0, x * 42), [x * r * 0.2, r * 0.45, 0], [r * 0.74, r * 0.1, r * 1.05], 0.3, {
        ink: ACCENT,
        paint: (u, _v, w) => (Math.sin(u * 9) > 0.5 || Math.abs(Math.sin(w * 6)) < 0.1 ? ACCENT + DIM : undefined),
      });
    }
  },
  // Round tower with a pointed hat.
  tower: (b, { j, r }) => {
    b.s.drum(j, [0, r * 0.8, 0], r * 0.56, r * 0.9, r * 0.52, 0.2, {
      ink: TRIM,
      skin: Skin.STONE,
      paint: (u, v, w) => (w > 0.3 && Math.abs(u) < 0.2 && v > -0.1 && v < 0.4 ? DARK : undefined),
    });
    b.s.limb(j, [0, r * 1.75, 0], [0, r * 2.7, 0], r * 0.72, 0.3, { ink: ACCENT });
  },
  battlement: (b, { j, r }) => {
    b.s.drum(j, [0, r * 0.25, 0], r * 1.0, r * 0.32, r * 1.05, 0.3, { ink: TRIM, skin: Skin.STONE });
    round(6, (a) =>
      b.s.block(j.turn((a * 180) / Math.PI), [0, r * 0.75, r * 0.86], [r * 0.26, r * 0.24, r * 0.17], 0.3, {
        ink: TRIM,
        skin: Skin.STONE,
      }),
    );
  },
  // Roof on two posts, with a bucket.
  wellhead: (b, { j, r }) => {
    for (const x of [-1, 1]) {
      b.s.limb(j, [x * r * 0.85, -r * 0.1, 0], [x * r * 0.85, r * 1.35, 0], r * 0.12, r * 0.12, { ink: TRIM });
    }
    b.s.limb(j, [-r * 0.8, r * 0.9, 0], [r * 0.8, r * 0.9, 0], r * 0.12, r * 0.12, { ink: DARK });
    HOMELY.roof(b, { j: j.move([0, r * 1.3, 0]), r: r * 1.1 });
    b.s.drum(j, [0, r * 0.5 + b.now.breath * 0.3, 0], r * 0.22, r * 0.2, r * 0.28, 0.2, { ink: TRIM });
  },
  door: (b, { j, r }) =>
    b.s.block(faced(b, j), [0, r * 0.3, 0], [r * 0.55, r * 0.85, r * 0.12], 0.3, {
      ink: TRIM,
      paint: (u, v) =>
        Math.abs(u) > 0.8 || v > 0.88
          ? DARK
          : u > 0.4 && Math.abs(v) < 0.12
            ? GLOW
            : Math.abs(u) < 0.06
              ? TRIM + DIM
              : undefined,
    }),
  window: (b, { j, r }) =>
    b.s.block(faced(b, j), [0, r * 0.3, 0], [r * 0.55, r * 0.62, r * 0.1], 0.3, {
      ink: GLOW,
      paint: (u, v) =>
        Math.abs(u) > 0.78 || Math.abs(v) > 0.8 || Math.abs(u) < 0.1 || Math.abs(v) < 0.1 ? TRIM : undefined,
    }),
  board: (b, { j, r }, i) => {
    const o = faced(b, j, i % 2 ? 6 : -6);
    const x = i % 2 ? -1 : 1;
    b.s.blade(
      o,
      poly(r, [
        [-0.9 * x, -0.32],
        [0.8 * x, -0.32],
        [1.25 * x, 0],
        [0.8 * x, 0.32],
        [-0.9 * x, 0.32],
      ]),
      1.3,
      {
        ink: TRIM,
        paint: (u, v) => (Math.abs(v) < 0.06 && Math.abs(u) < 0.5 ? DARK : Math.abs(v) > 0.2 ? TRIM + DIM : undefined),
      },
    );
  },
  fence: (b, { j, r }) => {
    for (const x of [-0.8, -0.27, 0.27, 0.8]) {
      b.s.blade(
        faced(b, j),
        poly(r, [
          [x - 0.18, -0.1],
          [x + 0.18, -0.1],
          [x + 0.18, 0.9],
          [x, 1.15],
          [x - 0.18, 0.9],
        ]),
        0.9,
        { ink: TRIM },
      );
    }
  },
  basket: ({ s }, { j, r }) => {
    s.drum(j, [0, r * 0.4, 0], r * 0.66, r * 0.45, r * 0.86, r * 0.1, { ink: TRIM, paint: woven });
    s.ring(j, [0, r * 0.85, 0], r * 0.82, r * 0.1, { ink: TRIM });
  },
  crate: ({ s }, { j, r }) =>
    s.block(j, [0, r * 0.5, 0], [r * 0.7, r * 0.55, r * 0.7], 0.3, {
      ink: TRIM,
      paint: (u, v, w) => (Math.abs(u) > 0.82 || Math.abs(v) > 0.8 || Math.abs(w) > 0.82 ? TRIM + DIM : undefined),
    }),
  barrel: ({ s }, { j, r }) => {
    const look: Look = {
      ink: TRIM,
      group: s.newGroup(),
      melt: 1,
      paint: (u, v, w) =>
        Math.abs(Math.abs(v) - 0.4) < 0.14
          ? DARK
          : Math.abs(Math.sin(Math.atan2(u, w) * 6)) < 0.14
            ? TRIM + DIM
            : undefined,
    };
    s.drum(j, [0, r * 0.3, 0], r * 0.58, r * 0.38, r * 0.72, 0.3, look);
    s.drum(j, [0, r * 0.98, 0], r * 0.72, r * 0.38, r * 0.58, 0.3, look);
  },
  tub: ({ s }, { j, r }) =>
    s.drum(j, [0, r * 0.2, 0], r * 1.0, r * 0.5, r * 1.2, 0.3, {
      ink: TRIM,
      paint: (u, v, w) =>
        v > 0.84
          ? Math.hypot(u, w) < 0.84
            ? PALE
            : undefined
          : Math.abs(v) < 0.12
            ? DARK
            : Math.abs(Math.sin(Math.atan2(u, w) * 6)) < 0.14
              ? TRIM + DIM
              : undefined,
    }),
  cup: ({ s }, { j, r }) => {
    s.drum(j, [0, r * 0.4, r * 0.3], r * 0.4, r * 0.42, r * 0.46, 0.3, {
      ink: BONE,
      paint: (u, v, w) => (v > 0.86 && Math.hypot(u, w) < 0.75 ? ACCENT : Math.abs(v) < 0.2 ? ACCENT : undefined),
    });
    s.ring(j.turn(0, 90), [r * 0.5, -r * 0.3, r * 0.4], r * 0.2, r * 0.08, { ink: BONE });
  },
  bowl: ({ s }, { j, r }) => {
    s.ball(j.move([0, r * 0.75, 0]).turn(0, 180), [0, 0, 0], [r * 0.85, r * 0.72, r * 0.85], { ink: TRIM, cut: 0 });
    s.drum(j.move([0, r * 0.75, 0]), [0, 0, 0], r * 0.74, r * 0.12, r * 0.74, 0.2, { ink: Ink.WATER });
  },
  kettle: (b, { j, r }) => {
    b.s.ball(j, [0, r * 0.5, 0], [r * 0.7, r * 0.56, r * 0.7], { ink: TRIM, skin: Skin.METAL });
    b.s.flow(
      j,
      [
        [r * 0.55, r * 0.4, 0, r * 0.16],
        [r * 0.95, r * 0.6, 0, r * 0.12],
        [r * 1.1, r * 0.95, 0, r * 0.1],
      ],
      { ink: TRIM, skin: Skin.METAL },
    );
    b.s.flow(
      j,
      [
        [-r * 0.45, r * 0.9, 0, r * 0.08],
        [0, r * 1.5, 0, r * 0.08],
        [r * 0.45, r * 0.9, 0, r * 0.08],
      ],
      { ink: DARK },
    );
    b.s.ball(j, [0, r * 1.06, 0], r * 0.12, { ink: ACCENT });
  },
  bottle: ({ s }, { j, r }) => {
    const look: Look = { ink: ACCENT, skin: Skin.GLOSS, group: s.newGroup(), melt: r * 0.2 };
    s.drum(j, [0, r * 0.35, 0], r * 0.4, r * 0.5, r * 0.4, r * 0.12, look);
    s.limb(j, [0, r * 0.8, 0], [0, r * 1.35, 0], r * 0.17, r * 0.16, look);
    s.drum(j, [0, r * 1.5, 0], r * 0.14, r * 0.12, r * 0.14, 0.2, { ink: TRIM });
  },
  jar: ({ s }, { j, r }) => {
    s.drum(j, [0, r * 0.45, 0], r * 0.55, r * 0.5, r * 0.5, r * 0.14, {
      ink: PALE,
      skin: Skin.GLOSS,
      paint: (_u, v) => (v < 0.3 ? ACCENT : undefined),
    });
    s.drum(j, [0, r * 1.05, 0], r * 0.5, r * 0.13, r * 0.48, 0.2, { ink: TRIM });
  },
  platter: (b, { j, r }) =>
    b.s.drum(faced(b, j).turn(0, 70), [0, r * 0.2, 0], r * 0.6, r * 0.09, r * 0.95, 0.2, {
      ink: BONE,
      paint: (u, v, w) => (v > 0.5 && Math.abs(Math.hypot(u, w) - 0.72) < 0.08 ? ACCENT : undefined),
    }),
  bread: ({ s }, { j, r }) =>
    s.ball(j, [0, r * 0.35, 0], [r * 0.9, r * 0.5, r * 0.55], {
      ink: TRIM,
      paint: (u, v) => (v > 0.2 && Math.sin(u * 7 + v) > 0.55 ? PALE : undefined),
    }),
  cake: (b, { j, r }) => {
    for (const i of [0, 1]) {
      b.s.drum(j, [0, r * (0.25 + i * 0.48), 0], r * (0.95 - i * 0.28), r * 0.26, r * (0.92 - i * 0.28), r * 0.06, {
        ink: ACCENT,
        paint: (_u, v) => (v > 0.35 ? PALE : undefined),
      });
    }
    b.s.ball(j, [0, r * 1.14, 0], r * 0.2, { ink: TRIM });
  },
  pie: ({ s }, { j, r }) => {
    s.drum(j, [0, r * 0.2, 0], r * 0.72, r * 0.22, r * 0.95, 0.2, { ink: BONE });
    s.ball(j, [0, r * 0.35, 0], [r * 0.85, r * 0.4, r * 0.85], {
      ink: TRIM,
      cut: 0,
      paint: (u, _v, w) => (Math.abs(Math.sin(u * 5)) < 0.2 || Math.abs(Math.sin(w * 5)) < 0.2 ? ACCENT : undefined),
    });
  },
  waffle: ({ s }, { j, r }) => s.limb(j, [0, 0, 0], [0, r * 1.2, 0], r * 0.6, 0.3, { ink: TRIM }),
  scoop: ({ s }, { j, r }) => {
    s.ball(j, [0, r * 0.2, 0], [r * 1.08, r * 0.85, r * 1.08], { ink: ACCENT, cut: -0.25 });
    s.ball(j, [0, r * 1.05, 0], r * 0.24, { ink: TRIM, skin: Skin.GLOSS });
    for (const [x, z] of [
      [0.7, 0.7],
      [-0.75, 0.6],
      [0, 1.05],
    ]) {
      s.limb(j, [x * r, 0, z * r], [x * r, -r * 0.4, z * r], r * 0.2, r * 0.14, { ink: ACCENT });
    }
  },
  swirl: ({ s }, { j, r }) => {
    const g = s.newGroup();
    for (const [y, k] of [
      [0.1, 0.95],
      [0.52, 0.7],
      [0.9, 0.44],
    ]) {
      s.ring(j.turn(0, 8), [0, y * r, 0], r * k * 0.66, r * 0.32 * (k + 0.2), { ink: PALE, group: g, melt: 1 });
    }
    s.limb(j, [0, r * 0.9, 0], [r * 0.14, r * 1.5, 0], r * 0.28, 0.3, { ink: PALE, group: g, melt: 1 });
  },
  candy: (b, { j, r }) => {
    const o = faced(b, j.move([0, r * 0.4, 0]), 14);
    b.s.ball(o, [0, 0, 0], r * 0.46, {
      ink: ACCENT,
      paint: (u, v) => (Math.sin((u + v * 0.7) * 6) > 0.1 ? PALE : undefined),
    });
    for (const x of [1, -1] as const) {
      flat(b, o.turn(0, 0, x * 90).move([0, r * 0.36, 0]), "fan", r * 0.6, r * 0.6, { ink: ACCENT }, x);
    }
  },
  lollipop: (b, { j, r }) => {
    b.s.limb(faced(b, j), [0, -r * 0.4, 0], [0, r * 0.8, 0], r * 0.08, r * 0.08, { ink: BONE });
    b.s.drum(faced(b, j.move([0, r * 1.25, 0])).turn(0, 90), [0, 0, 0], r * 0.6, r * 0.14, r * 0.6, 0.4, {
      ink: ACCENT,
      paint: (u, _v, w) => (Math.sin(Math.hypot(u, w) * 8 - Math.atan2(u, w)) > 0 ? PALE : undefined),
    });
  },
  // Bedding.
  pillow: ({ s }, { j, r }) => s.ball(j, [0, r * 0.2, 0], [r * 1.1, r * 0.4, r * 0.8], { ink: PALE }),
  nightcap: ({ s, now }, { j, r }) => {
    s.ball(j, [0, -r * 0.2, 0], [r * 0.98, r * 0.66, r * 0.98], { ink: ACCENT, cut: 0 });
    s.flow(
      j,
      [
        [0, r * 0.2, 0, r * 0.66],
        [r * 0.3, r * 0.95, -r * 0.2, r * 0.42],
        [r * 1.05, r * 0.9 + now.breath * 0.4, -r * 0.35, r * 0.2],
      ],
      { ink: ACCENT, paint: (_u, _v, w) => (Math.sin(w * 9) > 0.3 ? PALE : undefined) },
    );
    s.ring(j, [0, -r * 0.15, 0], r * 0.92, r * 0.17, { ink: PALE });
    s.ball(j, [r * 1.25, r * 0.72 + now.breath * 0.4, -r * 0.35], r * 0.26, { ink: PALE });
  },
  // Sails and ships.
  mast: (b, { j, r }) => {
    b.s.limb(toViewer(b, j.o), [0, 0, 0], [0, r * 2.6, 0], r * 0.12, r * 0.08, { ink: TRIM });
    b.s.blade(
      toViewer(b, j.o),
      poly(r, [
        [0.12, 0.5],
        [1.35 + b.now.breath * 0.05, 0.6],
        [1.05, 1.4],
        [0.12, 2.5],
      ]),
      1,
      { ink: PALE },
    );
    b.s.blade(
      toViewer(b, j.o),
      poly(r, [
        [-0.12, 0.6],
        [-0.85, 0.7],
        [-0.12, 2.2],
      ]),
      1,
      { ink: ACCENT },
    );
  },
  // Rows of small lights on a string.
  lights: (b, { j, r }, i) => {
    b.s.ball(j, [0, r * 0.2, 0], r * 0.24, { ink: [GLOW, ACCENT, TRIM][i % 3], light: 0.2 });
  },
  stove: (b, { j, r }) => {
    b.s.drum(j, [0, r * 0.55, 0], r * 0.7, r * 0.6, r * 0.66, r * 0.1, {
      ink: DARK,
      skin: Skin.METAL,
      paint: (u, v, w) => (w > 0.4 && Math.abs(u) < 0.42 && v > -0.5 && v < 0.3 ? GLOW : undefined),
    });
    addFlame(b, j.at([0, r * 1.1, 0]), r * 0.7, r * 0.8);
  },
} satisfies Record<string, Thing>;
