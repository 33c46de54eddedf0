import { DIM, Ink, type Look, type Paint, Skin } from "../sculpt";
import type { Joint, V3 } from "../vec";
import { BREEDS } from "./breeds";
import { both, type Build, round } from "./kit";

/** A head in the making; all measures are in radii of the skull. */
export interface Head {
  b: Build;
  j: Joint;
  r: number;
  group: number;
  /** Muzzles lengthen with age: 0.8 for a cub to 1.25. */
  long: number;
  at(x: number, y: number, z: number): V3;
  ball(at: V3, r: V3, look?: Look): void;
  limb(from: V3, to: V3, r0: number, r1: number, look?: Look): void;
  spike(from: V3, to: V3, r: number, look?: Look): void;
}

/** Where a head wears its face; eyes sit on the skull at x and y. */
export interface Face {
  eye: readonly [x: number, y: number, size: number];
  nose?: V3;
  mouth?: V3;
  /** How far the eyes look out to the sides, 0 to 1. */
  aside?: number;
  /** Overrides the family's own. */
  style?: string;
  bite?: string;
}

const { BODY, PALE, ACCENT, BONE, DARK, TRIM, HAIR: BEAK } = Ink;
const under: Paint = (_u, v) => (v < 0.1 ? PALE : undefined);
const low: Paint = (_u, v) => (v < -0.2 ? PALE : undefined);

const teeth = (h: Head, n: number, x: number, y: number, z0: number, z1: number, size = 0.1): void =>
  both((side) => {
    for (let i = 0; i < n; i++) {
      const z = z0 + ((z1 - z0) * i) / (n - 1);
      h.spike([side * x, y, z], [side * x * 1.05, y - size * 2.2, z], size, { ink: BONE });
    }
  });

const beak = (h: Head, from: V3, tip: V3, r: number, ink = BEAK, lower = 0.6): void => {
  const g = h.b.s.newGroup();
  h.limb(from, tip, r, r * 0.18, { ink, group: g });
  if (lower > 0) {
    h.limb(
      [0, from[1] - r * 0.75, from[2] - 0.05],
      [0, from[1] - r * 0.95 + (tip[1] - from[1]) * 0.5, from[2] + (tip[2] - from[2]) * lower],
      r * 0.62,
      r * 0.2,
      { ink, light: -0.2 },
    );
  }
};

/** What makes a bare skull the head of each kind of animal. */
export const HEADS = {
  ...BREEDS,
  cat(h) {
    h.ball([0, -0.32, 0.72], [0.44, 0.28, 0.36], { ink: PALE });
    return { eye: [0.46, 0.08, 0.62], nose: [0, -0.16, 1.08], mouth: [0, -0.42, 1] };
  },
  fox(h) {
    h.limb([0, -0.2, 0.5], [0, -0.36, 0.8 + 0.45 * h.long], 0.46, 0.15, { paint: under });
    both((x) => h.limb([x * 0.6, -0.3, 0.2], [x * 1.24, -0.5, 0.02], 0.34, 0.05, { ink: PALE }));
    return { eye: [0.46, 0.1, 0.6], nose: [0, -0.26, 0.94 + 0.45 * h.long], mouth: [0, -0.58, 0.6 + 0.3 * h.long] };
  },
  wolf(h) {
    h.limb([0, -0.16, 0.5], [0, -0.32, 0.85 + 0.5 * h.long], 0.46, 0.26, { paint: under });
    both((x) => {
      for (const [y, z, k] of [
        [-0.05, -0.1, 1.22],
        [-0.38, 0, 1.28],
        [-0.7, 0.1, 1.06],
      ]) {
        h.limb([x * 0.6, y * 0.8, 0.1], [x * k, y - 0.16, z - 0.12], 0.34, 0.04, { ink: PALE });
      }
    });
    return { eye: [0.44, 0.16, 0.54], nose: [0, -0.16, 1.08 + 0.5 * h.long], mouth: [0, -0.58, 0.78 + 0.4 * h.long] };
  },
  hound(h) {
    h.limb([0, -0.2, 0.45], [0, -0.32, 0.8 + 0.4 * h.long], 0.48, 0.4, { paint: under });
    both((x) => h.ball([x * 0.22, -0.52, 0.72 + 0.36 * h.long], [0.26, 0.3, 0.3], { ink: PALE }));
    return { eye: [0.42, 0.2, 0.56], nose: [0, -0.08, 1.14 + 0.42 * h.long], mouth: [0, -0.66, 1.02 + 0.36 * h.long] };
  },
  bear(h) {
    h.ball([0, -0.3, 0.75], [0.5, 0.36, 0.45 * h.long], { ink: PALE });
    return { eye: [0.46, 0.1, 0.5], nose: [0, -0.1, 0.76 + 0.42 * h.long], mouth: [0, -0.44, 0.72 + 0.38 * h.long] };
  },
  mouse(h) {
    h.limb([0, -0.2, 0.4], [0, -0.32, 0.95 + 0.15 * h.long], 0.6, 0.18, { paint: low });
    both((x) => h.ball([x * 0.52, -0.4, 0.45], [0.36, 0.3, 0.36], { ink: PALE }));
    return { eye: [0.46, 0.12, 0.6], nose: [0, -0.24, 1.12 + 0.15 * h.long], mouth: [0, -0.55, 0.94] };
  },
  rabbit(h) {
    both((x) => h.ball([x * 0.2, -0.34, 0.78], [0.28, 0.24, 0.28], { ink: PALE }));
    h.b.s.block(h.j, h.at(0, -0.6, 0.86), [0.14 * h.r, 0.16 * h.r, 0.05 * h.r], 0.1, { ink: BONE });
    return { eye: [0.54, 0.08, 0.62], nose: [0, -0.14, 1.02] };
  },
  otter(h) {
    both((x) => h.ball([x * 0.24, -0.32, 0.72], [0.36, 0.3, 0.34], { ink: PALE }));
    h.ball([0, -0.55, 0.5], [0.6, 0.3, 0.5], { ink: PALE });
    return { eye: [0.5, 0.14, 0.54], nose: [0, -0.08, 1.08], mouth: [0, -0.46, 1.02] };
  },
  lizard(h) {
    h.ball([0, -0.26, 0.68], [0.66, 0.38, 0.66 * h.long], { paint: low });
    return { eye: [0.62, 0.26, 0.6], mouth: [0, -0.4, 0.7 + 0.6 * h.long] };
  },
  croc(h) {
    const z = 0.6 + 0.75 * h.long;
    h.ball([0, -0.12, 0.5 + 0.45 * h.long], [0.46, 0.22, 0.8 * h.long], {});
    h.ball([0, 0.02, 0.45 + 1.05 * h.long], [0.26, 0.2, 0.2], {});
    h.ball([0, -0.44, 0.4 + 0.42 * h.long], [0.44, 0.16, 0.72 * h.long], { ink: PALE, group: h.b.s.newGroup() });
    teeth(h, 4, 0.4, -0.22, 0.5, z + 0.2, 0.09);
    return { eye: [0.52, 0.42, 0.5] };
  },
  snake(h) {
    h.ball([0, -0.2, 0.62], [0.6, 0.32, 0.6 * h.long], { paint: low });
    return { eye: [0.64, 0.2, 0.56], mouth: [0, -0.34, 0.66 + 0.56 * h.long], bite: "fang" };
  },
  horse(h) {
    h.limb([0, -0.12, 0.45], [0, -0.5, 0.8 + 0.38 * h.long], 0.5, 0.36, {
      paint: (_u, _v, w) => (w > 0.5 ? PALE : undefined),
    });
    return { eye: [0.6, 0.12, 0.6], nose: [0, -0.3, 1.08 + 0.42 * h.long], mouth: [0, -0.72, 0.98 + 0.38 * h.long] };
  },
  deer(h) {
    h.limb([0, -0.15, 0.4], [0, -0.42, 0.72 + 0.4 * h.long], 0.5, 0.22, { paint: under });
    return { eye: [0.56, 0.08, 0.64], nose: [0, -0.28, 0.9 + 0.42 * h.long], mouth: [0, -0.6, 0.7 + 0.36 * h.long] };
  },
  goat(h) {
    h.limb([0, -0.1, 0.4], [0, -0.5, 0.75 + 0.3 * h.long], 0.5, 0.3, { paint: under });
    h.limb([0, -0.75, 0.75], [0, -1.35, 0.85], 0.26, 0.04, { ink: PALE, group: h.b.s.newGroup() });
    return { eye: [0.62, 0.12, 0.56], nose: [0, -0.34, 1 + 0.3 * h.long], mouth: [0, -0.68, 0.9 + 0.3 * h.long] };
  },
  bull(h) {
    h.ball([0, -0.36, 0.72], [0.62, 0.42, 0.5 * h.long], { ink: PALE });
    both((x) => h.ball([x * 0.3, -0.3, 0.74 + 0.48 * h.long], [0.1, 0.1, 0.08], { ink: DARK }));
    return { eye: [0.62, 0.16, 0.5], mouth: [0, -0.62, 0.66 + 0.42 * h.long] };
  },
  pig(h) {
    h.limb([0, -0.22, 0.6], [0, -0.24, 0.9 + 0.2 * h.long], 0.42, 0.38, { ink: BODY });
    const z = 1.2 + 0.2 * h.long;
    h.ball([0, -0.22, z], [0.42, 0.34, 0.14], { ink: ACCENT, group: h.b.s.newGroup() });
    both((x) => h.ball([x * 0.16, -0.22, z + 0.12], [0.07, 0.12, 0.05], { ink: DARK }));
    return { eye: [0.52, 0.16, 0.56], mouth: [0, -0.66, 0.86] };
  },
  boar(h) {
    h.limb([0, -0.2, 0.5], [0, -0.36, 0.9 + 0.4 * h.long], 0.54, 0.36, {});
    h.ball([0, -0.34, 1.24 + 0.4 * h.long], [0.32, 0.28, 0.1], { ink: PALE, group: h.b.s.newGroup() });
    both((x) =>
      h.b.s.flow(
        h.j,
        [
          [...h.at(x * 0.36, -0.66, 0.95), 0.15 * h.r],
          [...h.at(x * 0.66, -0.74, 1.15), 0.13 * h.r],
          [...h.at(x * 0.8, -0.3 + 0.12 * (1 - h.b.youth), 1.15), 0.04 * h.r],
        ],
        { ink: BONE },
      ),
    );
    return { eye: [0.52, 0.2, 0.5] };
  },
  trunk(h) {
    const curl = h.b.now.breath * 0.06;
    h.b.s.flow(
      h.j,
      [
        [...h.at(0, -0.12, 0.7), 0.4 * h.r],
        [...h.at(0, -0.5, 1.2), 0.33 * h.r],
        [...h.at(0, -1.05, 1.35), 0.27 * h.r],
        [...h.at(0, -1.3, 1.75 + curl), 0.22 * h.r],
        [...h.at(0, -0.95, 2.05 + curl), 0.2 * h.r],
      ],
      { paint: (_u, _v, w) => (Math.sin(w * 24) > 0.72 ? BODY + DIM : undefined) },
    );
    return { eye: [0.56, 0.18, 0.54] };
  },
  anteater(h) {
    h.b.s.flow(
      h.j,
      [
        [...h.at(0, -0.1, 0.5), 0.6 * h.r],
        [...h.at(0, -0.35, 1.1), 0.38 * h.r],
        [...h.at(0, -0.7, 1.75), 0.26 * h.r],
        [...h.at(0, -1.12, 2.2), 0.16 * h.r],
      ],
      { group: h.group, paint: under },
    );
    return { eye: [0.58, 0.12, 0.5], nose: [0, -1.06, 2.36] };
  },
  mole(h) {
    h.limb([0, -0.14, 0.45], [0, -0.16, 1.15], 0.56, 0.2, { paint: under });
    round(5, (a) =>
      h.limb([0, -0.16, 1.3], [Math.cos(a) * 0.3, -0.16 + Math.sin(a) * 0.3, 1.36], 0.1, 0.07, {
        ink: TRIM,
        group: -1,
      }),
    );
    return { eye: [0.4, 0.24, 0.4], mouth: [0, -0.6, 0.8] };
  },
  monkey(h) {
    h.ball([0, -0.36, 0.56], [0.66, 0.46, 0.5], { ink: PALE });
    both((x) => h.ball([x * 0.34, 0.1, 0.62], [0.42, 0.42, 0.34], { ink: PALE }));
    return { eye: [0.4, 0.1, 0.56], nose: [0, -0.16, 1.08], mouth: [0, -0.46, 1.04] };
  },
  ape(h) {
    h.ball([0, -0.42, 0.56], [0.74, 0.5, 0.52], { ink: PALE });
    h.ball([0, 0.28, 0.62], [0.8, 0.2, 0.42], { ink: BODY, light: 0.05 });
    return { eye: [0.36, 0.04, 0.46], nose: [0, -0.2, 1.1], mouth: [0, -0.58, 1.06], bite: "fang" };
  },
  seal(h) {
    both((x) => h.ball([x * 0.24, -0.32, 0.76], [0.34, 0.28, 0.3], { ink: PALE }));
    return { eye: [0.44, 0.1, 0.66], nose: [0, -0.1, 1.08], mouth: [0, -0.52, 1] };
  },
  walrus(h) {
    both((x) => {
      h.ball([x * 0.28, -0.34, 0.74], [0.42, 0.36, 0.36], { ink: PALE });
      h.spike([x * 0.3, -0.55, 0.9], [x * 0.4, -0.9 - 0.75 * (1.2 - h.b.youth), 1.0], 0.14, { ink: BONE });
    });
    return { eye: [0.46, 0.2, 0.46], nose: [0, -0.06, 1.1] };
  },
  frog(h) {
    h.ball([0, -0.24, 0.3], [1.16, 0.52, 0.86], { paint: (_u, v) => (v < -0.05 ? PALE : undefined) });
    both((x) => h.ball([x * 0.58, 0.62, 0.36], [0.4, 0.4, 0.4], { ink: BODY }));
    return { eye: [0.58, 0.62, 0.6], aside: 0.5, mouth: [0, -0.3, 1.14], bite: "wide" };
  },
  newt(h) {
    h.ball([0, -0.2, 0.36], [1.12, 0.56, 0.8], { paint: (_u, v) => (v < -0.05 ? PALE : undefined) });
    return { eye: [0.72, 0.2, 0.6], aside: 0.5, mouth: [0, -0.28, 1.14], bite: "wide" };
  },
  hippo(h) {
    h.ball([0, -0.34, 0.78], [0.8, 0.5, 0.62 * h.long], { ink: PALE });
    both((x) => {
      h.ball([x * 0.34, 0.02, 0.8 + 0.5 * h.long], [0.14, 0.12, 0.12], { ink: DARK });
      h.spike([x * 0.5, -0.62, 0.9 + 0.3 * h.long], [x * 0.5, -0.92, 0.94 + 0.3 * h.long], 0.13, { ink: BONE });
      h.ball([x * 0.5, 0.6, 0.3], [0.3, 0.3, 0.3], {});
    });
    return { eye: [0.5, 0.6, 0.5], aside: 0.4, mouth: [0, -0.6, 0.9 + 0.4 * h.long], bite: "wide" };
  },
  beaver(h) {
    both((x) => h.ball([x * 0.26, -0.3, 0.72], [0.36, 0.28, 0.34], { ink: PALE }));
    h.b.s.block(h.j, h.at(0, -0.66, 0.9), [0.22 * h.r, 0.24 * h.r, 0.06 * h.r], 0.1, { ink: BONE });
    return { eye: [0.52, 0.16, 0.5], nose: [0, -0.08, 1.06] };
  },
  koala(h) {
    h.ball([0, -0.1, 1.0], [0.26, 0.36, 0.22], { ink: DARK });
    return { eye: [0.48, 0.12, 0.46], mouth: [0, -0.62, 0.84] };
  },
  turtle(h) {
    h.limb([0, -0.1, 0.45], [0, -0.22, 0.95], 0.6, 0.28, { paint: low });
    return { eye: [0.62, 0.14, 0.58], mouth: [0, -0.44, 1.02], bite: "flat" };
  },
  drake(h) {
    const z = 0.72 + 0.5 * h.long;
    const roars = h.b.youth < 0.4 && (h.b.d.temper === "bold" || h.b.d.temper === "grim");
    h.limb([0, -0.1, 0.4], [0, -0.2, z], 0.52, 0.28, { paint: roars ? undefined : low });
    h.ball([0, 0.02, z + 0.08], [0.24, 0.16, 0.2], {});
    both((x) => {
      h.limb([x * 0.4, 0.5, 0.4], [x * 0.8, 0.72, -0.5], 0.2, 0.03, { melt: 0.5 });
      h.spike([x * 0.7, -0.42, -0.1], [x * 1.2, -0.62, -0.65], 0.22, { ink: ACCENT });
    });
    if (!roars) {
      return { eye: [0.58, 0.16, 0.6], mouth: [0, -0.44, z + 0.1], bite: "fang" };
    }
    const drop = 0.92 + h.b.now.breath * 0.03;
    h.limb([0, -0.55, 0.3], [0, -drop, z - 0.1], 0.32, 0.15, { ink: PALE, group: -1 });
    h.ball([0, -0.58, 0.66], [0.3, 0.26, 0.42], { ink: DARK, group: -1 });
    teeth(h, 2, 0.24, -0.4, z - 0.3, z + 0.05, 0.1);
    return { eye: [0.58, 0.18, 0.6] };
  },
  // A dragon of legend: a long clean wedge, with nothing near the eyes but a brow.
  wyrm(h) {
    const roars = h.b.d.temper === "bold" || h.b.d.temper === "grim";
    h.ball([0, -0.22, 0.8], [0.54, 0.3, 0.82]);
    h.spike([0, -0.08, 1.25], [0, 0.34, 1.42], 0.15, { ink: BONE });
    h.limb([0, -0.52, 0.2], [0, roars ? -1.02 : -0.6, 1.2], 0.38, 0.17, { ink: PALE, group: -1 });
    if (roars) {
      h.ball([0, -0.56, 0.6], [0.34, 0.3, 0.46], { ink: DARK, group: -1 });
    }
    both((x) => {
      h.limb([x * 0.5, -0.3, 0], [x * 1.15, -0.3, -0.8], 0.34, 0.03);
      h.limb([x * 0.36, 0.56, 0.36], [x * 0.92, 0.8, -0.4], 0.2, 0.03, { melt: 0.5 });
      h.spike([x * 0.3, -0.42, 1.25], [x * 0.32, -0.8, 1.3], 0.09, { ink: BONE });
    });
    return { eye: [0.52, 0.22, 0.66] };
  },
  saur(h) {
    const z = 0.8 + 0.55 * h.long;
    h.ball([0, -0.06, 0.62], [0.58, 0.46, 0.8 * h.long], {});
    h.ball([0, -0.52, 0.5], [0.5, 0.2, 0.72 * h.long], { ink: PALE, group: h.b.s.newGroup() });
    teeth(h, 4, 0.44, -0.34, 0.55, z, 0.08);
    return { eye: [0.56, 0.34, 0.5] };
  },
  frill(h) {
    const s = h.b.s;
    const grown = 1.35 + 0.35 * (1 - h.b.youth);
    s.ball(h.j, h.at(0, 0.35, -0.5), [1.2 * grown * h.r, grown * h.r, 0.2 * h.r], {
      ink: ACCENT,
      paint: (u, v) =>
        Math.hypot(u, v) > 0.8 ? TRIM : Math.abs(Math.sin(Math.atan2(v, u) * 4)) < 0.2 ? ACCENT + DIM : undefined,
    });
    h.limb([0, -0.1, 0.5], [0, -0.42, 1.1], 0.5, 0.2, { paint: low });
    h.limb([0, -0.28, 1.1], [0, -0.62, 1.36], 0.22, 0.06, { ink: BONE, group: s.newGroup() });
    return { eye: [0.6, 0.14, 0.52] };
  },
  // Birds.
  finch(h) {
    beak(h, [0, -0.12, 0.82], [0, -0.2, 1.5], 0.3);
    return { eye: [0.52, 0.16, 0.6] };
  },
  hawk(h) {
    const g = h.b.s.newGroup();
    h.limb([0, -0.06, 0.7], [0, -0.12, 1.25], 0.38, 0.26, { ink: BEAK, group: g });
    h.limb([0, -0.12, 1.25], [0, -0.58, 1.42], 0.26, 0.04, { ink: BEAK, group: g });
    h.limb([0, -0.4, 0.7], [0, -0.46, 1.1], 0.26, 0.1, { ink: BEAK, light: -0.2 });
    return { eye: [0.5, 0.2, 0.54] };
  },
  crow(h) {
    beak(h, [0, -0.08, 0.72], [0, -0.26, 1.9], 0.34, BEAK, 0.8);
    return { eye: [0.52, 0.18, 0.54] };
  },
  heron(h) {
    beak(h, [0, -0.06, 0.74], [0, -0.3, 2.6], 0.26, BEAK, 0.9);
    return { eye: [0.54, 0.18, 0.54] };
  },
  duck(h) {
    h.ball([0, -0.24, 1.12], [0.44, 0.12, 0.5], { ink: BEAK, group: h.b.s.newGroup() });
    h.ball([0, -0.38, 1.02], [0.36, 0.1, 0.42], { ink: BEAK, group: h.b.s.newGroup(), light: -0.25 });
    return { eye: [0.52, 0.16, 0.62] };
  },
  parrot(h) {
    const g = h.b.s.newGroup();
    h.limb([0, 0.1, 0.62], [0, -0.02, 1.18], 0.46, 0.34, { ink: BEAK, group: g });
    h.limb([0, -0.02, 1.18], [0, -0.66, 1.22], 0.34, 0.05, { ink: BEAK, group: g });
    h.limb([0, -0.46, 0.62], [0, -0.6, 0.98], 0.28, 0.1, { ink: DARK });
    return { eye: [0.58, 0.16, 0.56] };
  },
  toucan(h) {
    const g = h.b.s.newGroup();
    const paint: Paint = (_u, _v, w) => (w > 0.3 ? TRIM : undefined);
    h.limb([0, 0.02, 0.6], [0, 0.02, 1.5], 0.46, 0.42, { ink: BEAK, group: g });
    h.limb([0, 0.02, 1.5], [0, -0.36, 2.25], 0.42, 0.08, { ink: BEAK, group: g, paint });
    return { eye: [0.58, 0.2, 0.54] };
  },
  pelican(h) {
    h.ball([0, -0.52, 1.3], [0.36, 0.44, 0.85], { ink: ACCENT, group: h.b.s.newGroup() });
    h.limb([0, -0.1, 0.7], [0, -0.24, 2.3], 0.26, 0.12, { ink: BEAK });
    return { eye: [0.52, 0.2, 0.54] };
  },
  owl(h) {
    both((x) => h.ball([x * 0.42, 0.04, 0.56], [0.54, 0.56, 0.42], { ink: PALE, group: h.b.s.newGroup() }));
    h.limb([0, 0.02, 0.98], [0, -0.34, 1.14], 0.17, 0.05, { ink: BEAK });
    both((x) => h.spike([x * 0.16, 0.3, 0.9], [x * 1.02, 0.94, 0.5], 0.2, { ink: ACCENT }));
    return { eye: [0.42, 0.04, 0.78] };
  },
  vulture(h) {
    const g = h.b.s.newGroup();
    h.limb([0, -0.06, 0.7], [0, -0.16, 1.5], 0.32, 0.24, { ink: BEAK, group: g });
    h.limb([0, -0.16, 1.5], [0, -0.6, 1.6], 0.24, 0.04, { ink: BEAK, group: g });
    h.ball([0, 0.3, 0.6], [0.8, 0.22, 0.5], { ink: BODY });
    return { eye: [0.5, 0.1, 0.46] };
  },
  // Swimmers.
  fish(h) {
    h.ball([0, -0.3, 0.86], [0.4, 0.26, 0.3], { ink: PALE });
    return { eye: [0.72, 0.16, 0.62], aside: 0.7, mouth: [0, -0.3, 1.14], bite: "tiny" };
  },
  shark(h) {
    h.limb([0, 0.02, 0.4], [0, 0.14, 1.6], 0.62, 0.14, { paint: (_u, v) => (v < -0.15 ? PALE : undefined) });
    h.ball([0, -0.42, 0.72], [0.5, 0.14, 0.3], { ink: DARK, group: h.b.s.newGroup() });
    teeth(h, 3, 0.34, -0.3, 0.6, 0.95, 0.09);
    return { eye: [0.7, 0.16, 0.46], aside: 0.7 };
  },
  // Bugs.
  bug() {
    return { eye: [0.55, 0.08, 0.66], mouth: [0, -0.42, 0.92] };
  },
  fly(h) {
    both((x) =>
      h.ball([x * 0.62, 0.16, 0.4], [0.5, 0.62, 0.5], { ink: TRIM, skin: Skin.GLOSS, group: h.b.s.newGroup() }),
    );
    return { eye: [0.6, 0.14, 0.9], aside: 0.3, mouth: [0, -0.56, 0.92] };
  },
  ant(h) {
    both((x) =>
      h.b.s.flow(
        h.j,
        [
          [...h.at(x * 0.4, -0.4, 0.7), 0.2 * h.r],
          [...h.at(x * 0.86, -0.5, 1.3), 0.17 * h.r],
          [...h.at(x * 0.3, -0.56, 1.9), 0.05 * h.r],
        ],
        { ink: BONE },
      ),
    );
    return { eye: [0.56, 0.1, 0.62] };
  },
  mantis(h) {
    h.limb([0, -0.1, 0.3], [0, -0.75, 0.95], 0.66, 0.16, {});
    both((x) => h.ball([x * 0.72, 0.3, 0.4], [0.4, 0.44, 0.4], { ink: BODY }));
    return { eye: [0.7, 0.3, 0.72], aside: 0.55 };
  },
  // Masks and made things.
  mask(h) {
    const s = h.b.s;
    s.ball(h.j, h.at(0, -0.08, 0.46), [0.92 * h.r, 1.08 * h.r, 0.66 * h.r], {
      ink: BONE,
      paint: (u, v) => (v > 0.62 || (Math.abs(Math.abs(u) - 0.42) < 0.07 && v < -0.05) ? ACCENT : undefined),
    });
    return { eye: [0.4, 0.02, 0.6], mouth: [0, -0.62, 1.04], bite: "flat" };
  },
  hood(h) {
    const s = h.b.s;
    s.ball(h.j, h.at(0, -0.08, 0.4), [0.78 * h.r, 0.74 * h.r, 0.7 * h.r], { ink: DARK, group: s.newGroup() });
    return { eye: [0.38, 0, 0.6], style: "glow" };
  },
  visor(h) {
    const s = h.b.s;
    s.ball(h.j, h.at(0, 0.02, 0.04), [1.12 * h.r, 1.02 * h.r, 1.08 * h.r], {
      ink: TRIM,
      skin: Skin.METAL,
      paint: (u, v, w) =>
        w > 0.3 && Math.abs(v + 0.02) < 0.17 ? DARK : w > 0.4 && v < -0.2 && Math.abs(u) < 0.06 ? DARK : undefined,
    });
    return { eye: [0.36, 0, 0.5], style: "glow" };
  },
  orb() {
    return { eye: [0.4, 0.06, 0.6], mouth: [0, -0.36, 0.94] };
  },
  cyclops() {
    return { eye: [0, 0.08, 1.05], mouth: [0, -0.6, 0.8] };
  },
  doll(h) {
    h.ball([0, -0.3, 0.5], [0.8, 0.5, 0.5], {});
    return { eye: [0.42, 0, 0.6], style: "button", mouth: [0, -0.48, 0.96], bite: "stitch" };
  },
} satisfies Record<string, (h: Head) => Face>;

export type HeadName = keyof typeof HEADS;
