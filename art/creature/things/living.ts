import { Ink, Skin } from "../../sculpt";
import { faced, flat, rayed, toViewer, wave } from "../kit";
import type { Thing } from "./grown";

const { BODY, PALE, ACCENT, BONE, DARK, TRIM } = Ink;

/** Parts of animals: feathers, fins, bones, hair. */
export const LIVING = {
  feather: (b, { j, r }, i) => flat(b, faced(b, j, [-12, 14, 0, 8][i % 4]), "plume", r * 1.5, r * 1.6, { ink: ACCENT }),
  feathers: (b, { j, r }) => {
    for (const a of [-40, 0, 40]) {
      flat(b, faced(b, j, a + b.now.breath * 2), "plume", r * 1.4, r * (a ? 1.3 : 1.6), { ink: a ? ACCENT : TRIM });
    }
  },
  crest: ({ s }, { j, r }) => {
    for (let i = 0; i < 3; i++) {
      s.flow(
        j,
        [
          [0, -r * 0.12, r * (0.3 - i * 0.3), r * 0.2],
          [0, r * (0.4 + 0.1 * i), -r * (0.05 + i * 0.35), r * 0.17],
          [0, r * 0.85, -r * (0.6 + i * 0.6), r * 0.03],
        ],
        { ink: ACCENT },
        2,
      );
    }
  },
  quiff: ({ s }, { j, r }) => {
    const g = s.newGroup();
    for (const x of [-0.3, 0, 0.3]) {
      s.flow(
        j,
        [
          [x * r, -r * 0.2, r * 0.1, r * 0.3],
          [x * r * 1.4, r * 0.5, r * 0.35, r * 0.24],
          [x * r * 1.8, r * 0.6, r * 0.85, r * 0.05],
        ],
        { ink: ACCENT, group: g },
        2,
      );
    }
  },
  tuft: ({ s }, { j, r }) => {
    const g = s.newGroup();
    for (const [x, h] of [
      [-0.5, 0.55],
      [0, 0.9],
      [0.5, 0.6],
    ]) {
      s.limb(j, [x * r * 0.4, -r * 0.2, 0], [x * r * 1.2, r * h, -r * 0.2], r * 0.3, r * 0.04, {
        ink: ACCENT,
        group: g,
      });
    }
  },
  puff: ({ s }, { j, r }) => s.ball(j, [0, r * 0.25, 0], r * 0.55, { ink: PALE, light: 0.1 }),
  tusk: ({ s }, { j, r }) =>
    s.flow(
      j,
      [
        [0, -r * 0.1, 0, r * 0.22],
        [0, r * 0.7, r * 0.2, r * 0.17],
        [0, r * 1.1, r * 0.7, r * 0.04],
      ],
      { ink: BONE },
    ),
  horn: ({ s }, { j, r }) => s.spike(j, [0, -r * 0.15, 0], [0, r * 1.4, r * 0.3], r * 0.26, { ink: BONE }),
  fin: (b, { j, r }) => flat(b, j.turn(90), "crescent", r * 1.7, r * 1.4, { ink: BODY }, -1, 1),
  frond: (b, { j, r }, i) =>
    b.s.flow(
      j,
      [
        [0, 0, 0, r * 0.14],
        [0, r * 0.8, -r * 0.2, r * 0.16],
        [wave(b, i * 0.2) * r * 0.12, r * 1.5, -r * 0.75, r * 0.05],
      ],
      { ink: ACCENT },
      3,
    ),
  tentacle: (b, { j, r }, i) =>
    b.s.flow(
      j,
      [
        [0, 0, 0, r * 0.26],
        [r * 0.2, r * 0.8, 0, r * 0.2],
        [-r * 0.15 + wave(b, i * 0.2) * r * 0.15, r * 1.4, r * 0.1, r * 0.13],
        [r * 0.3, r * 1.8, r * 0.1, r * 0.05],
      ],
      { ink: ACCENT },
      3,
    ),
  eye: ({ s }, { j, r }) => {
    s.ball(j, [0, r * 0.05, 0], [r * 0.42, r * 0.3, r * 0.42], { ink: BONE });
    s.ball(j, [0, r * 0.26, 0], [r * 0.2, r * 0.16, r * 0.2], { ink: TRIM });
  },
  scute: ({ s }, { j, r }) =>
    s.ball(j, [0, -r * 0.05, 0], [r * 0.85, r * 0.42, r * 0.6], { ink: ACCENT, skin: Skin.GLOSS }),
  barbs: ({ s }, { j, r }) => {
    for (const x of [-1, -0.33, 0.33, 1]) {
      s.limb(
        j,
        [x * r * 0.5, -r * 0.2, 0],
        [x * r * 1.15, r * (1.2 - Math.abs(x) * 0.4), -r * 0.8],
        r * 0.16,
        r * 0.02,
        { ink: ACCENT, paint: (_u, _v, w) => (w > 0.2 ? PALE : undefined) },
      );
    }
  },
  web: (b, { j, r }) => flat(b, toViewer(b, j.o), "fan", r * 2, r * 1.6, { ink: PALE, paint: rayed(PALE) }),
  egg: ({ s }, { j, r }) =>
    s.ball(j, [0, r * 0.3, 0], [r * 0.62, r * 0.78, r * 0.62], {
      ink: BONE,
      paint: (u, v, w) => (Math.sin(u * 6) * Math.sin(v * 5 + w) > 0.5 ? TRIM : undefined),
    }),
  skull: ({ s }, { j, r }) => {
    const g = s.newGroup();
    s.ball(j, [0, r * 0.3, 0], [r * 0.7, r * 0.62, r * 0.7], { ink: BONE, group: g });
    s.ball(j, [0, r * 0.02, r * 0.5], [r * 0.4, r * 0.32, r * 0.4], { ink: BONE, group: g });
    for (const x of [-1, 1]) {
      s.ball(j, [x * r * 0.28, r * 0.32, r * 0.58], [r * 0.17, r * 0.2, r * 0.14], { ink: DARK });
    }
  },
  baby: (b, { j, r }) => {
    const g = b.s.newGroup();
    b.s.ball(j, [0, r * 0.4, 0], r * 0.62, { group: g });
    for (const x of [-1, 1]) {
      b.s.eye(j, [x * r * 0.24, r * 0.48, r * 0.56], [x * 0.3, 0, 0.95], x, r * 0.4, "bead", g);
    }
  },
} satisfies Record<string, Thing>;
