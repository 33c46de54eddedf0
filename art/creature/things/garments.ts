import { DIM, Ink, type Look, type Paint, Skin } from "../../sculpt";
import { Joint, lerp, type V2, type V3 } from "../../vec";
import {
  addFlame,
  age,
  type Build,
  degrees,
  faced,
  flat,
  fromBehind,
  type Places,
  round,
  sideOf,
  toViewer,
  veined,
  wave,
} from "../kit";
import { hair } from "./hair";
import { addWings, type WingName } from "../wings";

const { PALE, ACCENT, BONE, DARK, GLOW, TRIM } = Ink;

/** What is worn by a whole body; `k` is its size. */
export type Garment = (b: Build, p: Places, k: number) => void;

const wings =
  (name: WingName): Garment =>
  (b, p, k) => {
    if (p.shoulders) {
      addWings(b, p.shoulders, name, age(b, 2.6, 1.7) * k * Math.max(1, (p.head.r * 0.72) / p.shoulders[0].r));
    }
  };

/** Locks of hair round the face, longest below the chin. */
const mane =
  (ink: Ink): Garment =>
  (b, p, k) => {
    const { j, r } = p.head;
    const group = b.s.newGroup();
    for (let i = 0; i < 13; i++) {
      const a = (i / 13) * Math.PI * 2;
      const long = r * (i % 2 ? 1.5 : 1.75) * age(b, 1.05, 0.86) * (1 + 0.25 * Math.max(0, -Math.sin(a))) * k;
      b.s.limb(
        j,
        [Math.cos(a) * r * 0.6, Math.sin(a) * r * 0.6 - r * 0.1, -r * 0.35],
        [Math.cos(a) * long, Math.sin(a) * long - r * 0.1 + b.now.breath * 0.3, -r * 0.75],
        r * 0.46,
        r * 0.06,
        { ink, group, melt: 0.6 },
      );
    }
  };

const shell =
  (paint: Paint, skin: Skin, tall: number, extra?: Garment): Garment =>
  (b, p, k) => {
    if (!p.shell) {
      return;
    }
    const { j, r } = p.shell;
    b.s.ball(j, [0, r[1] * 0.12, 0], [r[0] * 1.1 * k, r[1] * 1.12 * tall * k, r[2] * 1.02 * k], {
      ink: ACCENT,
      skin,
      paint,
    });
    extra?.(b, p, k);
  };

const plated: Paint = (u, v, w) =>
  v < 0.02
    ? PALE
    : Math.abs(Math.abs(u) - 0.34) < 0.05 || Math.abs(Math.sin(w * 4.2 + (Math.abs(u) > 0.34 ? 1.6 : 0))) < 0.13
      ? ACCENT + DIM
      : undefined;

export const GARMENTS = {
  batwings: wings("bat"),
  birdwings: wings("bird"),
  angelwings: wings("angel"),
  glasswings: wings("glass"),
  mothwings: wings("moth"),
  butterflywings: wings("butterfly"),
  leafwings: wings("leaf"),
  finwings: wings("fin"),
  kitewings: wings("kite"),
  bladewings: wings("blade"),
  mane: mane(ACCENT),
  palemane: mane(PALE),
  // Tongues of fire for a mane.
  firemane(b, p, k) {
    const { j, r } = p.head;
    const o = j.at([0, r * 0.1, -r * 0.55]);
    for (let i = -3; i <= 3; i++) {
      const tongue = (
        [
          [-0.42, 0.2],
          [0.42, 0.2],
          [0.36, 1],
          [0.16 * Math.sin(b.now.phase * 6.28 + i), 1.75],
          [-0.3, 1.15],
        ] as const
      ).map(([x, y]): V2 => [x * r, y * r * age(b, 1.12, 0.95) * k]);
      b.s.blade(toViewer(b, o, i * 34), tongue, 0.8, { ink: GLOW });
    }
  },
  // Petals or leaves round the face.
  petalmane(b, p, k) {
    const { j, r } = p.head;
    // From behind it is a hood: in profile it would be a mere edge.
    const wreath = fromBehind(b)
      ? toViewer(b, j.o)
          .turn(38)
          .move([-r * 0.1, 0, r * 0.5])
      : j.move([0, 0, -r * 0.3]);
    round(9, (a) =>
      flat(b, wreath.turn(0, 0, degrees(a)).move([0, r * 0.6, 0]), "petal", r * 1.2 * k, r * 1.1 * k, { ink: ACCENT }),
    );
  },
  ruff(b, p, k) {
    const n = p.neck;
    if (n) {
      const g = b.s.newGroup();
      round(9, (a, i) =>
        b.s.ball(
          n.j,
          [Math.cos(a) * n.r * 0.88, (i % 2) * n.r * 0.2, Math.sin(a) * n.r * 0.88],
          n.r * (i % 2 ? 0.48 : 0.58) * k,
          { ink: PALE, group: g, melt: 1, light: 0.1 },
        ),
      );
    }
  },
  leafcollar(b, p, k) {
    const n = p.neck;
    if (n) {
      round(7, (a) =>
        flat(b, n.j.turn(degrees(a), -66).move([0, n.r * 0.5, 0]), "leaf", n.r * 1.05, n.r * 1.1 * k, {
          ink: ACCENT,
          paint: veined(ACCENT),
        }),
      );
    }
  },
  spikecollar(b, p, k) {
    const n = p.neck;
    if (n) {
      b.s.ring(n.j, [0, 0, 0], n.r * 0.95, n.r * 0.16, { ink: DARK });
      round(8, (a) =>
        b.s.spike(
          n.j,
          [Math.cos(a) * n.r, 0, Math.sin(a) * n.r],
          [Math.cos(a) * n.r * (1.2 + 0.35 * k), 0, Math.sin(a) * n.r * (1.2 + 0.35 * k)],
          n.r * 0.16,
          { ink: BONE },
        ),
      );
    }
  },
  beads(b, p, k) {
    const n = p.neck;
    if (n) {
      round(11, (a) =>
        b.s.ball(n.j.turn(0, 14), [Math.cos(a) * n.r * 1.02, 0, Math.sin(a) * n.r * 1.02], n.r * 0.24 * k, {
          ink: TRIM,
        }),
      );
    }
  },
  scarf(b, p, k) {
    const n = p.neck;
    if (!n) {
      return;
    }
    const r = n.r * 0.86;
    b.s.ring(n.j, [0, 0, 0], r, Math.min(r, 6.5) * 0.34 * k, { ink: ACCENT });
    const side = sideOf(b, [0, 0, -1]);
    const knot = n.j.at([0, 0, -r]);
    for (const i of [0, 1]) {
      flat(
        b,
        toViewer(b, knot, side * (64 + i * 36 + b.now.breath * 7)),
        "ribbon",
        Math.min(r, 6) * 1.5,
        Math.min(r, 6) * (2.8 - i * 0.8) * k,
        { ink: ACCENT, paint: (_u, v) => (v > 0.7 && v < 0.8 ? PALE : undefined) },
        side,
      );
    }
  },
  bandana(b, p, k) {
    const n = p.neck;
    if (n) {
      const r = Math.min(n.r, 7);
      b.s.ring(n.j, [0, 0, 0], n.r * 0.92, r * 0.24 * k, { ink: ACCENT });
      b.s.blade(
        n.j.move([0, n.r * 0.1, n.r * 1.02]).turn(0, 0, 180),
        [
          [-r * 0.75, 0],
          [r * 0.75, 0],
          [0, r * 1.05 * k],
        ],
        1,
        { ink: ACCENT, paint: (u, v) => (Math.sin(u * 9) * Math.sin(v * 9) > 0.55 ? PALE : undefined) },
      );
    }
  },
  cape(b, p, k) {
    const n = p.neck;
    if (n) {
      const j = new Joint(n.j.at([0, 0, -n.r * 0.8]));
      const w = p.bulk * 1.5 * k;
      const h = Math.max(8, n.j.o[1] * 0.8) * k;
      const sway = b.now.breath * 0.8;
      b.s.blade(
        toViewer(b, j.o, 180 - sideOf(b, [0, 0, -1]) * 16).turn(0, 8),
        [
          [-w * 0.5, -1],
          [w * 0.5, -1],
          [w * 0.95 + sway, h * 0.9],
          [w * 0.45, h * 0.82],
          [sway, h],
          [-w * 0.45, h * 0.82],
          [-w * 0.95 + sway, h * 0.92],
        ],
        1.2,
        { ink: ACCENT },
      );
      b.s.ring(n.j, [0, 0, 0], n.r * 0.85, n.r * 0.22, { ink: ACCENT });
    }
  },
  cloak(b, p, k) {
    // Falls from both shoulders to the ground and blows back a little.
    const top = p.back[0].j.o;
    const g = b.s.newGroup();
    const j = new Joint([0, 0, 0]);
    for (let i = 0; i <= 8; i++) {
      const q = i / 8;
      const wide = p.bulk * lerp(1.2, 2.1, q ** 0.8) * k;
      const x = lerp(top[0], p.bulk * 0.5 + b.now.breath * 0.6, q);
      const y = lerp(top[1] + p.bulk * 0.2, top[1] * (1 - 0.92 * Math.min(1, k)) + 2, q);
      b.s.ball(j, [x, y, top[2] - p.bulk * 0.25 - q * p.bulk * 0.5], [wide, p.bulk * 0.62, p.bulk * 0.24], {
        ink: ACCENT,
        group: g,
        melt: 2,
        paint: (u) => (i > 2 && Math.abs(Math.sin(u * 6)) < 0.14 ? ACCENT + DIM : undefined),
      });
    }
    if (p.neck) {
      b.s.ring(p.neck.j, [0, 0, 0], p.neck.r * 1.02, p.neck.r * 0.26, { ink: ACCENT });
    }
  },
  skirt(b, p, k) {
    // Hangs from the hips, halfway down the back.
    const o = p.back[2].j.o;
    const g = b.s.newGroup();
    const hem = p.bulk * 1.75 * k;
    for (let i = 0; i <= 5; i++) {
      const q = i / 5;
      const r = hem + (p.bulk * 0.85 - hem) * q;
      b.s.ball(new Joint([0, o[1] * (0.42 + 0.66 * q), 0]), [0, 0, 0], [r, 2.2, r * 0.86], {
        ink: i === 0 ? TRIM : ACCENT,
        group: g,
        melt: 3,
        paint: (u, _v, w) => (Math.abs(Math.sin(Math.atan2(u, w) * 4.5)) < 0.12 ? ACCENT + DIM : undefined),
      });
    }
  },
  belt(b, p, k) {
    const o = p.back[2].j.o;
    b.s.ring(new Joint([0, o[1], 0]), [0, 0, 0], p.bulk * 0.98, p.bulk * 0.17 * k, { ink: TRIM });
    b.s.block(new Joint([0, o[1], p.bulk]), [0, 0, 0], [p.bulk * 0.26, p.bulk * 0.2, 1], 0.4, { ink: BONE });
  },
  shell: shell(plated, Skin.SOFT, 1),
  cupola: shell(
    (u, v, w) =>
      v < -0.02
        ? PALE
        : Math.abs(Math.sin(Math.atan2(u, w) * 4)) < 0.13 || Math.abs(v - 0.62) < 0.05
          ? ACCENT + DIM
          : undefined,
    Skin.GLOSS,
    1.3,
  ),
  boulder: shell(() => undefined, Skin.STONE, 1.15),
  spikeshell: shell(plated, Skin.SOFT, 1, (b, p, k) => {
    const { j, r } = p.shell!;
    for (const [x, z] of [
      [0, 0.5],
      [0, -0.35],
      [0.55, 0.08],
      [-0.55, 0.08],
    ]) {
      b.s.spike(
        j,
        [x * r[0], r[1] * 0.95, z * r[2]],
        [x * r[0] * 1.7, r[1] * (1.9 + 0.2 * k), z * r[2] * 1.5],
        r[1] * 0.28,
        { ink: BONE },
      );
    }
  }),
  // Wool all over the trunk.
  wool(b, p, k) {
    if (p.shell) {
      const { j, r } = p.shell;
      const look: Look = { ink: PALE, group: b.s.newGroup(), light: 0.1 };
      b.s.ball(j, [0, -r[1] * 0.12, 0], [r[0] * 1.06, r[1], r[2] * 1.1], look);
      for (let i = 0; i < 26; i++) {
        const y = 1 - (2 * (i + 0.5)) / 26;
        const q = Math.sqrt(1 - y * y);
        const a = i * 2.39996;
        b.s.ball(
          j,
          [Math.cos(a) * q * r[0] * 0.95, (y * 0.88 - 0.1) * r[1], Math.sin(a) * q * r[2] * 0.98],
          Math.min(r[0], r[1]) * 0.42 * k,
          look,
        );
      }
    }
  },
  quills(b, p, k) {
    if (p.shell) {
      const { j, r } = p.shell;
      for (let row = 0; row < 5; row++) {
        for (const x of [-0.85, -0.45, 0, 0.45, 0.85]) {
          const z = 0.75 - row * 0.4 + (Math.abs(x) === 0.45 ? 0.12 : 0);
          const y = Math.sqrt(Math.max(0.1, 1 - x * x * 0.9 - z * z * 0.6));
          const from: V3 = [x * r[0] * 0.8, y * r[1] * 0.75, z * r[2] * 0.85];
          b.s.limb(j, from, [x * r[0] * 1.35, y * r[1] * (1.25 + 0.35 * k), z * r[2] - r[2] * 0.5], r[1] * 0.17, 0.15, {
            ink: ACCENT,
            paint: (_u, _v, w) => (w > 0.35 ? PALE : undefined),
          });
        }
      }
    }
  },
  moss(b, p, k) {
    if (p.shell) {
      const { j, r } = p.shell;
      const g = b.s.newGroup();
      for (let i = 0; i < 9; i++) {
        const a = i * 2.4;
        const q = 0.15 + (i % 3) * 0.26;
        b.s.ball(
          j,
          [Math.cos(a) * q * r[0], r[1] * (0.98 - q * q * 0.5), Math.sin(a) * q * r[2] * 1.3],
          [r[0] * 0.36 * k, r[1] * 0.24 * k, r[0] * 0.36 * k],
          { ink: ACCENT, group: g, melt: 1.4 },
        );
      }
    }
  },
  armour(b, p, k) {
    for (const [i, s] of (p.shoulders ?? []).entries()) {
      const x = i ? -1 : 1;
      b.s.ball(
        new Joint(s.j.o).turn(0, 0, x * -24),
        [x * p.bulk * 0.35, -p.bulk * 0.2, p.bulk * 0.1],
        [p.bulk * 0.6 * k, p.bulk * 0.46 * k, p.bulk * 0.68 * k],
        { ink: TRIM, skin: Skin.METAL, paint: (_u, v) => (v < -0.1 ? TRIM + DIM : undefined) },
      );
    }
    if (p.chest) {
      b.s.ball(p.chest.j, [0, -p.bulk * 0.2, 0], [p.bulk * 0.62, p.bulk * 0.3, p.bulk * 0.62], {
        ink: TRIM,
        skin: Skin.METAL,
      });
    }
  },
  hair,
  beard(b, p, k) {
    const { j, r } = p.head;
    const g = b.s.newGroup();
    for (const x of [-0.4, 0, 0.4]) {
      b.s.limb(j, [x * r, -r * 0.62, r * 0.55], [x * r * 0.8, -r * (x ? 1.15 : 1.5) * k, r * 0.72], r * 0.3, r * 0.05, {
        ink: PALE,
        group: g,
      });
    }
  },
  whiskers(b, p, k) {
    const { j, r } = p.head;
    for (const x of [-1, 1]) {
      b.s.flow(
        j,
        [
          [x * r * 0.3, -r * 0.3, r * 0.95, r * 0.09],
          [x * r * 1.1, -r * 0.42 + b.now.breath * 0.3, r * 1.1, r * 0.08],
          [x * r * 1.8 * k, r * 0.1 + b.now.breath * 0.4, r * 0.8, r * 0.04],
        ],
        { ink: ACCENT },
        3,
      );
    }
  },
  // Small flames that circle.
  wisps(b, p, k) {
    const { j, r } = p.head;
    const out = Math.max(r, p.bulk) * 1.3 + r * 0.6;
    const places = [
      [1, 0.5],
      [-1, -0.3],
      [-0.8, 1.1],
    ].slice(0, b.youth > 0.8 ? 2 : 3);
    places.forEach(([x, y], i) =>
      addFlame(b, toViewer(b, j.o).at([x * out, y * r + wave(b, i * 0.3), 0]), r * 0.5 * k, r * 0.72 * k, i * 0.3),
    );
  },
  // Stones that circle.
  satellites(b, p, k) {
    const { j, r } = p.head;
    for (const [i, angle] of (b.youth > 0.3 ? [-70, 70] : [-100, -55, 55, 100]).entries()) {
      const ray = toViewer(b, j.o, angle);
      b.s.gem(ray, [0, r * 2.1 + wave(b, i * 0.25) * 0.8, -r * 0.4], [r * 0.18 * k, r * 0.36 * k, r * 0.18 * k], {
        ink: TRIM,
        light: 0.25,
      });
    }
  },
  backflames(b, p, k) {
    p.back.forEach(({ j, r }, i) =>
      addFlame(b, j.at([0, -r * 0.25, 0]), r * 1.3 * k, r * (1.7 - i * 0.1) * k, i * 0.3),
    );
  },
  veil(b, p, k) {
    const { j, r } = p.crown;
    const o = faced(b, toViewer(b, j.o).move([sideOf(b, [0, 0, -1]) * r * 0.5, 0, -r * 1.1]), 180);
    b.s.blade(
      o,
      [
        [-r * 0.9, -r * 0.2],
        [r * 0.9, -r * 0.2],
        [r * 1.3, r * 2.4 * k],
        [r * 0.5, r * 2.1 * k],
        [0, r * 2.6 * k],
        [-r * 0.5, r * 2.1 * k],
        [-r * 1.3, r * 2.4 * k],
      ],
      1,
      { ink: PALE },
    );
  },
} satisfies Record<string, Garment>;
