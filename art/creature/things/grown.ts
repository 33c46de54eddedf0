import { DIM, Ink, type Paint, Skin } from "../../sculpt";
import { type Build, degrees, faced, flat, rayed, round, type Spot, toViewer, veined } from "../kit";

const { BODY, PALE, ACCENT, BONE, DARK, TRIM } = Ink;

/** Draws itself on a place of radius `r`; `i` counts the places it is put on. */
export type Thing = (b: Build, spot: Spot, i: number) => void;

const dotted =
  (ink: Ink, n = 6): Paint =>
  (u, v, w) =>
    v < -0.1
      ? PALE + (Math.sin(Math.atan2(u, w) * 14) > 0.5 ? DIM : 0)
      : Math.sin(u * n + 1) * Math.sin(w * n) * (1 - v * 0.3) > 0.38
        ? ink
        : undefined;

/** Petals round a middle that looks along y. */
function bloom(
  b: Build,
  { j, r }: Spot,
  n: number,
  k: number,
  tilt: number,
  ink: Ink,
  name: "petal" | "leaf" = "petal",
): void {
  round(n, (a) =>
    flat(b, j.turn(degrees(a) + tilt).turn(0, -tilt), name, r * k, r * k, {
      ink,
      paint: (u, v) => (Math.abs(u) < 0.05 && v < 0.6 ? ink + DIM : undefined),
    }),
  );
}

/** What grows: leaves, flowers, fruit. */
export const GROWN = {
  leaf: (b, { j, r }, i) =>
    flat(
      b,
      faced(b, j, [0, 16, -14, 8][i % 4]),
      "leaf",
      r * 1.35,
      r * 1.5,
      { ink: ACCENT, paint: veined(ACCENT) },
      1,
      r * 0.1,
    ),
  leaves: (b, { j, r }) => {
    for (const a of [-56, 56, 0]) {
      flat(
        b,
        faced(b, j, a + b.now.breath * 3),
        "leaf",
        r * 1.25,
        r * (a === 0 ? 1.5 : 1.2),
        { ink: ACCENT, paint: veined(ACCENT) },
        1,
        r * 0.1,
      );
    }
  },
  sprout: (b, { j, r }) => {
    b.s.limb(j, [0, -r * 0.2, 0], [0, r * 0.6, 0], r * 0.1, r * 0.08, { ink: ACCENT });
    for (const a of [62, -62]) {
      flat(b, faced(b, j.move([0, r * 0.5, 0]), a + b.now.breath * 4), "leaf", r * 0.95, r * 1.0, {
        ink: ACCENT,
        paint: veined(ACCENT),
      });
    }
  },
  bud: ({ s }, { j, r }) => {
    s.limb(j, [0, -1, 0], [0, r * 0.35, 0], r * 0.1, r * 0.08, { ink: DARK });
    s.ball(j, [0, r * 0.62, 0], [r * 0.34, r * 0.42, r * 0.34], {
      ink: ACCENT,
      paint: (u) => (Math.abs(Math.sin(u * 4)) < 0.2 ? ACCENT + DIM : undefined),
    });
  },
  flower: (b, { j, r }) => {
    const o = toViewer(b, j.at([0, r * 0.3, 0]))
      .move([0, 0, r * 0.3])
      .turn(0, 24, b.now.breath * 3);
    round(5, (a) =>
      flat(b, o.turn(0, 0, degrees(a)), "petal", r * 1.2, r * 0.9, {
        ink: ACCENT,
        light: 0.1,
        paint: (_u, v) => (v < 0.42 ? PALE : undefined),
      }),
    );
    b.s.ball(o, [0, 0, 0.6], r * 0.2, { ink: TRIM, light: 0.2 });
  },
  // A flat flower that looks at you.
  daisy: (b, { j, r }) => {
    const o = faced(b, j).move([0, r * 0.35, r * 0.2]);
    round(8, (a) => flat(b, o.turn(0, 0, degrees(a)), "petal", r * 0.62, r * 0.72, { ink: ACCENT }));
    b.s.ball(o, [0, 0, 0.6], r * 0.24, { ink: TRIM });
  },
  // A ball of seeds on fine hairs.
  puffball: ({ s }, { j, r }) => {
    s.limb(j, [0, -r * 0.1, 0], [0, r * 0.7, 0], r * 0.09, r * 0.08, { ink: ACCENT });
    s.ball(j, [0, r * 1.35, 0], r * 0.3, { ink: TRIM });
    const group = s.newGroup();
    for (let i = 0; i < 26; i++) {
      const y = 1 - (2 * (i + 0.5)) / 26;
      const q = Math.sqrt(1 - y * y);
      const [x, z] = [Math.cos(i * 2.4) * q, Math.sin(i * 2.4) * q];
      s.limb(j, [0, r * 1.35, 0], [x * r * 0.86, r * (1.35 + y * 0.86), z * r * 0.86], 0.2, r * 0.15, {
        ink: PALE,
        group,
      });
    }
  },
  tulip: (b, { j, r }) => {
    b.s.limb(j, [0, -1, 0], [0, r * 0.5, 0], r * 0.1, r * 0.08, { ink: BODY });
    for (const a of [-20, 20, 0]) {
      flat(
        b,
        faced(b, j.move([0, r * 0.3, 0]), a).move([0, 0, a ? 0 : 2]),
        "leaf",
        r * 1.3,
        r * 1.2,
        { ink: ACCENT },
        1,
        r * 0.2,
      );
    }
  },
  bellflower: (b, { j, r }) => {
    b.s.flow(
      j,
      [
        [0, 0, 0, r * 0.08],
        [0, r * 0.8, 0, r * 0.07],
        [0, r * 0.9, r * 0.5, r * 0.07],
      ],
      { ink: BODY },
    );
    b.s.drum(j, [0, r * 0.55, r * 0.55], r * 0.42, r * 0.3, r * 0.2, r * 0.08, { ink: ACCENT });
  },
  mushroom: ({ s }, { j, r }) => {
    s.limb(j, [0, -r * 0.2, 0], [0, r * 0.5, 0], r * 0.3, r * 0.26, { ink: PALE });
    s.ball(j, [0, r * 0.55, 0], [r * 0.85, r * 0.6, r * 0.85], { ink: ACCENT, cut: -0.2, paint: dotted(PALE) });
  },
  toadstool: ({ s }, { j, r }) => {
    s.ball(j, [0, r * 0.15, 0], [r * 1.7, r * 1.0, r * 1.7], { ink: ACCENT, cut: -0.15, paint: dotted(PALE) });
  },
  berry: ({ s }, { j, r }) => {
    s.ball(j, [0, r * 0.42, 0], r * 0.46, { ink: ACCENT, skin: Skin.GLOSS });
  },
  berries: ({ s }, { j, r }) => {
    for (const [x, y, z] of [
      [0, 0.5, 0.1],
      [-0.42, 0.2, 0.2],
      [0.42, 0.24, 0],
    ]) {
      s.ball(j, [x * r, y * r, z * r], r * 0.36, { ink: ACCENT, skin: Skin.GLOSS });
    }
  },
  apple: (b, { j, r }) => {
    b.s.ball(j, [0, r * 0.5, 0], [r * 0.66, r * 0.6, r * 0.66], { ink: ACCENT, skin: Skin.GLOSS });
    b.s.limb(j, [0, r, 0], [r * 0.1, r * 1.35, 0], r * 0.07, r * 0.06, { ink: DARK });
    flat(b, faced(b, j.move([0, r * 1.2, 0]), 60), "leaf", r * 0.5, r * 0.6, { ink: TRIM });
  },
  acorn: ({ s }, { j, r }) => {
    s.ball(j, [0, r * 0.12, 0], [r * 1.18, r * 0.85, r * 1.18], {
      ink: ACCENT,
      cut: -0.1,
      paint: (u, _v, w) =>
        Math.abs(Math.sin(u * 9 + w * 4)) < 0.24 || Math.abs(Math.sin(w * 9 - u * 4)) < 0.24 ? ACCENT + DIM : undefined,
    });
    s.limb(j, [0, r * 0.8, 0], [r * 0.1, r * 1.4, 0], r * 0.13, r * 0.1, { ink: ACCENT });
  },
  cone: ({ s }, { j, r }) => {
    for (let i = 0; i < 4; i++) {
      s.drum(j, [0, r * (0.1 + i * 0.36), 0], r * (0.86 - i * 0.18), r * 0.24, r * (0.5 - i * 0.12), r * 0.06, {
        ink: ACCENT,
      });
    }
  },
  thorn: ({ s }, { j, r }) => s.spike(j, [0, -r * 0.15, 0], [0, r * 0.95, -r * 0.25], r * 0.26, { ink: BONE }),
  // A head of long leaves that bend down.
  palm: (b, { j, r }) => {
    round(7, (a, i) => {
      const [x, z] = [Math.cos(a + 0.3), Math.sin(a + 0.3)];
      b.s.flow(
        j,
        [
          [0, 0, 0, r * 0.14],
          [x * r * 0.7, r * (0.85 + (i % 2) * 0.2), z * r * 0.7, r * 0.22],
          [x * r * 1.5, r * (0.6 + b.now.breath * 0.05), z * r * 1.5, r * 0.2],
          [x * r * 1.95, -r * 0.1, z * r * 1.95, r * 0.04],
        ],
        { ink: ACCENT },
        2,
      );
    });
  },
  grass: (b, { j, r }) => {
    for (const a of [-34, -12, 10, 32]) {
      flat(b, faced(b, j, a + b.now.breath * 3), "blade", r * 1.1, r * (1.5 - Math.abs(a) * 0.014), { ink: ACCENT });
    }
  },
  fern: (b, { j, r }) => {
    const g = b.s.newGroup();
    b.s.flow(
      j,
      [
        [0, 0, 0, r * 0.16],
        [0, r * 0.9, -r * 0.1, r * 0.14],
        [0, r * 1.5, r * 0.2, r * 0.13],
        [0, r * 1.35, r * 0.62, r * 0.12],
        [0, r * 1.02, r * 0.5, r * 0.08],
      ],
      { ink: ACCENT, group: g },
    );
  },
  clover: (b, { j, r }) => {
    b.s.limb(j, [0, -r * 0.2, 0], [0, r * 0.5, 0], r * 0.09, r * 0.08, { ink: ACCENT });
    const o = faced(b, j.move([0, r * 0.8, 0]));
    for (const a of [45, 135, 225, 315]) {
      flat(b, o.turn(0, 0, a), "roundEar", r * 0.78, r * 0.62, {
        ink: ACCENT,
        paint: (u, v) => (v > 0.3 && v < 0.42 && Math.abs(u) < 0.3 ? PALE : undefined),
      });
    }
  },
  wheat: ({ s }, { j, r }) => {
    s.limb(j, [0, -r * 0.1, 0], [0, r * 1.7, -r * 0.2], r * 0.08, r * 0.06, { ink: ACCENT });
    for (let i = 0; i < 4; i++) {
      for (const x of [-1, 1]) {
        s.ball(
          j.move([x * r * 0.17, r * (0.8 + i * 0.26), -r * 0.12]).turn(0, 0, x * 26),
          [0, 0, 0],
          [r * 0.12, r * 0.22, r * 0.12],
          { ink: TRIM },
        );
      }
    }
  },
  coral: ({ s }, { j, r }) => {
    const g = s.newGroup();
    for (const [x, y, k] of [
      [-0.75, 1.1, 0.16],
      [0.1, 1.5, 0.18],
      [0.8, 1.0, 0.16],
      [0.45, 0.75, 0.14],
    ]) {
      s.flow(
        j,
        [
          [0, -r * 0.1, 0, r * 0.24],
          [x * r * 0.5, r * y * 0.45, 0, r * 0.2],
          [x * r, y * r, 0, r * k],
        ],
        { ink: ACCENT, group: g },
        2,
      );
    }
  },
  cactus: ({ s }, { j, r }) => {
    const ribs: Paint = (u) => (Math.abs(Math.sin(u * 5)) < 0.2 ? ACCENT + DIM : undefined);
    s.limb(j, [0, 0, 0], [0, r * 1.3, 0], r * 0.36, r * 0.34, { ink: ACCENT, paint: ribs });
    s.flow(
      j,
      [
        [0, r * 0.5, 0, r * 0.2],
        [r * 0.65, r * 0.6, 0, r * 0.2],
        [r * 0.7, r * 1.15, 0, r * 0.2],
      ],
      { ink: ACCENT },
    );
    s.ball(j, [0, r * 1.6, 0], r * 0.2, { ink: TRIM });
  },
  // Ripple of a lily pad.
  pad: (b, { j, r }) => {
    b.s.ball(toViewer(b, j.o).turn(0, -14), [0, r * 0.2, 0], [r * 1.4, r * 0.14, r * 1.4], {
      ink: ACCENT,
      paint: (u, _v, w) => (Math.abs(Math.sin(Math.atan2(u, w) * 5)) < 0.14 ? ACCENT + DIM : undefined),
    });
    bloom(b, { j: j.move([r * 0.4, r * 0.25, 0]), r: r * 0.6 }, 6, 1, 40, TRIM);
  },
  fan: (b, { j, r }) => flat(b, faced(b, j), "fan", r * 1.3, r * 1.35, { ink: ACCENT, paint: rayed(ACCENT) }),
  husk: (b, spot) => bloom(b, spot, 6, 1.5, 28, ACCENT, "leaf"),
} satisfies Record<string, Thing>;
