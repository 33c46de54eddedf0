import { DIM, Ink, type Look, type Paint } from "../sculpt";
import type { V3 } from "../vec";
import { both } from "./kit";
import type { Face, Head } from "./muzzles";

const { BODY, PALE, ACCENT, BONE, DARK, TRIM } = Ink;

/** A part with a line around it, where most melt into the skull. */
export const apart = (ink: Ink): Look => ({ ink, group: -1 });

const tipped: Paint = (_u, _v, w) => (w > 0.1 ? DARK : undefined);

/** A pair of eyebrows, whiskers or the like, which in an icon would run into the eyes. */
export function fine(h: Head, [x, y, z]: V3, [toX, toY, toZ]: V3, r0: number, r1: number, ink: Ink): void {
  if (!h.b.icon) {
    both((side) => h.limb([side * x, y, z], [side * toX, toY, toZ], r0, r1, apart(ink)));
  }
}

const whiskers = (h: Head, [x, y, z]: V3, long: number, ink: Ink): void =>
  [0.16, -0.22].forEach((up) => fine(h, [x, y, z], [x + long, y + up, z - 0.1], 0.06, 0.04, ink));

export const buckTeeth = (h: Head, at: V3, long: number): void =>
  void h.b.s.block(h.j, h.at(...at), h.at(0.17, long, 0.06), 0.1, { ink: BONE, light: 0.4 });

export interface Furry {
  /** Width, height and depth. */
  skull: V3;
  face(h: Head): Face;
}

/** Heads of bears, cats, bats and the smaller furry folk: each belongs to one family, and differs in outline first. */
export const FURRY: Readonly<Record<string, Furry | undefined>> = {
  // Sewn: a round patch of a muzzle, and eyes far apart.
  teddy: {
    skull: [1.14, 0.94, 0.92],
    face(h) {
      h.ball([0, -0.3, 0.76], [0.48, 0.42, 0.4], apart(PALE));
      h.ball([0, -0.12, 1.12], [0.22, 0.15, 0.12], apart(DARK));
      return { eye: [0.58, 0.18, 0.36], style: "bead", mouth: [0, -0.48, 1.1] };
    },
  },
  // A painted oval of a face, and a bead of a nose.
  painted: {
    skull: [1, 1.02, 0.96],
    face(h) {
      h.ball([0, -0.06, 0.3], [0.88, 0.8, 0.76], { ink: PALE, melt: 0 });
      h.ball([0, -0.2, 1.08], [0.2, 0.18, 0.18], apart(BODY));
      return { eye: [0.4, 0.1, 0.46], style: "bead", mouth: [0, -0.54, 0.92] };
    },
  },
  // No forehead, and a great black nose.
  polar: {
    skull: [0.98, 0.84, 0.95],
    face(h) {
      h.limb([0, 0, 0.3], [0, -0.26, 1.25], 0.66, 0.4, { paint: (_u, v) => (v < -0.2 ? PALE : undefined) });
      h.ball([0, -0.08, 1.56], [0.26, 0.19, 0.17], apart(DARK));
      return { eye: [0.5, 0.28, 0.38], style: "bead", mouth: [0, -0.5, 1.5] };
    },
  },
  // Always in the middle of a shout, under brows of cloud.
  roarer: {
    skull: [1.06, 0.88, 0.92],
    face(h) {
      h.ball([0, -0.6, 0.36], [0.86, 0.52, 0.66]);
      h.ball([0, -0.56, 0.8], [0.56, 0.3 + h.b.now.breath * 0.025, 0.3], { ink: DARK, melt: 0 });
      h.ball([0, -0.14, 0.9], [0.42, 0.2, 0.26], apart(PALE));
      both((x) => h.spike([x * 0.34, -0.32, 1.02], [x * 0.34, -0.66, 1.1], 0.12, { ink: BONE }));
      fine(h, [0.22, 0.56, 0.76], [0.66, 0.7, 0.56], 0.13, 0.22, PALE);
      return { eye: [0.48, 0.2, 0.5], nose: [0, -0.06, 1.16] };
    },
  },
  // Off a church roof: one brow, a jutting jaw and two tusks.
  grotesque: {
    skull: [1.04, 0.84, 0.92],
    face(h) {
      both((x) => h.limb([0, 0.4, 0.82], [x * 0.8, 0.62, 0.5], 0.16, 0.2, apart(BODY)));
      h.ball([0, -0.66, 0.56], [0.74, 0.3, 0.62], apart(PALE));
      h.ball([0, -0.16, 0.94], [0.28, 0.2, 0.22], apart(BODY));
      both((x) => h.spike([x * 0.48, -0.56, 0.98], [x * 0.66, -0.56 + 0.42 * h.long, 1.12], 0.15, { ink: BONE }));
      return { eye: [0.46, 0.1, 0.5] };
    },
  },
  // Wide, flat and pale to the brow, with bristles.
  seaotter: {
    skull: [1.16, 0.8, 0.92],
    face(h) {
      h.ball([0, -0.08, 0.26], [1.06, 0.68, 0.76], { ink: PALE, melt: 0 });
      both((x) => h.ball([x * 0.26, -0.32, 0.86], [0.34, 0.24, 0.26], { ink: PALE }));
      h.ball([0, -0.1, 1.06], [0.22, 0.16, 0.14], apart(DARK));
      whiskers(h, [0.95, -0.3, 0.5], 0.6, PALE);
      return { eye: [0.52, 0.14, 0.44], style: "bead", mouth: [0, -0.54, 1] };
    },
  },
  // A wedge with a pale band over the brow and a pale tip.
  ferret: {
    skull: [0.98, 0.78, 0.98],
    face(h) {
      h.limb([0, -0.12, 0.4], [0, -0.3, 1.3], 0.56, 0.2, { paint: (_u, _v, w) => (w > 0 ? PALE : undefined) });
      both((x) => h.limb([x * 0.16, 0.54, 0.6], [x * 0.84, 0.2, 0.22], 0.17, 0.22, { ink: PALE, melt: 0 }));
      h.ball([0, -0.22, 1.5], [0.14, 0.12, 0.1], apart(TRIM));
      return { eye: [0.46, 0.1, 0.48], mouth: [0, -0.5, 1.1], bite: "fang" };
    },
  },
  // Narrow and watchful, with rings about the eyes.
  meerkat: {
    skull: [0.94, 0.96, 0.92],
    face(h) {
      both((x) => h.ball([x * 0.44, 0.1, 0.58], [0.42, 0.46, 0.34], { ink: ACCENT, melt: 0 }));
      h.limb([0, -0.3, 0.5], [0, -0.44, 1.3], 0.42, 0.14, { ink: PALE });
      return { eye: [0.44, 0.12, 0.54], style: "bright", nose: [0, -0.38, 1.42] };
    },
  },
  // Wet, and combed back by the wind.
  sleek: {
    skull: [0.92, 0.8, 1.02],
    face(h) {
      h.ball([0, -0.32, 0.76], [0.56, 0.3, 0.56], { ink: PALE });
      h.limb([0, 0.5, 0.7], [0, 0.92, 0.1], 0.2, 0.3, { ink: PALE });
      h.limb([0, 0.92, 0.1], [0, 1.3, -0.9], 0.3, 0.03, { ink: PALE });
      h.ball([0, -0.14, 1.26], [0.18, 0.12, 0.12], apart(DARK));
      return { eye: [0.5, 0.18, 0.5], mouth: [0, -0.46, 1.24] };
    },
  },
  // A leaf on its nose, and fangs like icicles.
  leafnose: {
    skull: [1.08, 0.86, 0.9],
    face(h) {
      fine(h, [0.03, -0.3, 0.98], [0, 0.2, 1.1], 0.19, 0.03, ACCENT);
      both((x) => h.spike([x * 0.26, -0.6, 0.78], [x * 0.28, -1.02, 0.86], 0.13, { ink: PALE, light: 0.5 }));
      return { eye: [0.52, 0.14, 0.56] };
    },
  },
  // A pale face under a widow's peak.
  count: {
    skull: [0.94, 1.02, 0.92],
    face(h) {
      both((x) => h.ball([x * 0.34, 0, 0.5], [0.48, 0.66, 0.46], { ink: PALE, melt: 0 }));
      h.limb([0, -0.4, 0.5], [0, -0.92, 0.66], 0.5, 0.14, { ink: PALE });
      return { eye: [0.4, 0.1, 0.52], nose: [0, -0.22, 1], mouth: [0, -0.56, 0.94], bite: "fang" };
    },
  },
  // Holding a long note.
  singer: {
    skull: [0.96, 1, 0.92],
    face(h) {
      h.ball([0, -0.46, 0.56], [0.66, 0.5, 0.42], { ink: PALE });
      return { eye: [0.44, 0.26, 0.56], style: "merry", mouth: [0, -0.4, 0.98] };
    },
  },
  // Every hair stands on end.
  frizz: {
    skull: [1.08, 0.88, 0.92],
    face(h) {
      for (const angle of [-2.1, -1.6, -0.36, 0, 0.36, 1.6, 2.1]) {
        const [x, y] = [Math.sin(angle), Math.cos(angle)];
        h.limb([x * 0.7, y * 0.6, 0.2], [x * 1.62, y * 1.5, 0.3], 0.28, 0.03, { melt: 0.5 });
      }
      h.ball([0, -0.36, 0.72], [0.4, 0.28, 0.3], { ink: PALE });
      return { eye: [0.44, 0.12, 0.62], nose: [0, -0.22, 1.02], mouth: [0, -0.52, 0.94] };
    },
  },
  // Powdered, and rouged.
  rouged: {
    skull: [1.12, 0.88, 0.92],
    face(h) {
      h.ball([0, -0.1, 0.26], [0.94, 0.7, 0.72], { ink: PALE, melt: 0 });
      both((x) => h.ball([x * 0.62, -0.36, 0.62], [0.26, 0.2, 0.2], { ink: ACCENT, melt: 0 }));
      return { eye: [0.4, 0.1, 0.54], style: "lashes", mouth: [0, -0.4, 0.96] };
    },
  },
  // A pale dish of a face, with stripes that droop from the eyes.
  sloth: {
    skull: [1.14, 0.9, 0.92],
    face(h) {
      h.ball([0, -0.06, 0.3], [0.94, 0.68, 0.68], { ink: PALE, melt: 0 });
      both((x) => h.limb([x * 0.38, 0.08, 0.72], [x * 0.84, -0.24, 0.52], 0.24, 0.17, { ink: BODY + DIM, melt: 0 }));
      h.ball([0, -0.16, 0.98], [0.2, 0.14, 0.12], apart(DARK));
      return { eye: [0.44, 0.06, 0.5], mouth: [0, -0.46, 0.92], bite: "smile" };
    },
  },
  // High in the brow and full in the cheek.
  squirrel: {
    skull: [0.88, 1.04, 0.92],
    face(h) {
      both((x) => h.ball([x * 0.42, -0.52, 0.52], [0.52, 0.36, 0.46], { ink: PALE }));
      fine(h, [0.2, 0.7, 0.66], [0.86, 0.6, 0.56], 0.16, 0.08, PALE);
      buckTeeth(h, [0, -0.78, 0.96], 0.22);
      return { eye: [0.42, 0.14, 0.52], nose: [0, -0.3, 1.04] };
    },
  },
  rat: {
    skull: [0.9, 0.8, 0.95],
    face(h) {
      both((x) => h.ball([x * 0.44, 0.22, 0.56], [0.46, 0.3, 0.34], { ink: ACCENT, melt: 0 }));
      h.limb([0, -0.24, 0.4], [0, -0.46, 1.3], 0.48, 0.18, { paint: (_u, _v, w) => (w > -0.1 ? PALE : undefined) });
      h.ball([0, -0.38, 1.48], [0.2, 0.18, 0.16], apart(TRIM));
      buckTeeth(h, [0, -0.74, 1.1], 0.2);
      return { eye: [0.46, 0.22, 0.6], style: "bright" };
    },
  },
  // A small pale face in a hood of spines.
  hedgehog: {
    skull: [1, 0.92, 0.95],
    face(h) {
      for (const angle of [-1.75, -1.25, -0.75, -0.25, 0.25, 0.75, 1.25, 1.75]) {
        const [x, y] = [Math.sin(angle), Math.cos(angle)];
        h.limb([x * 0.7, y * 0.66, 0.1], [x * 1.42, y * 1.36, -0.3], 0.28, 0.03, { melt: 0.5 });
      }
      both((x) => h.ball([x * 0.3, -0.1, 0.46], [0.54, 0.62, 0.5], { ink: PALE, melt: 0 }));
      h.limb([0, -0.3, 0.6], [0, -0.24, 1.36], 0.4, 0.14, { ink: PALE });
      h.ball([0, -0.18, 1.46], [0.15, 0.14, 0.14], apart(DARK));
      return { eye: [0.42, 0.1, 0.44], style: "bead" };
    },
  },
  // More mouth than head.
  glutton: {
    skull: [0.96, 0.86, 0.92],
    face(h) {
      h.ball([0, -0.52, 0.26], [1.16, 0.6, 0.8], { ink: PALE });
      h.ball([0, -0.5, 0.8], [0.6, 0.34, 0.36], { ink: DARK, melt: 0 });
      h.ball([0, -0.72, 0.98], [0.3, 0.14, 0.16], apart(TRIM));
      buckTeeth(h, [0, -0.28, 1.12], 0.14);
      return { eye: [0.4, 0.32, 0.42], style: "bead", nose: [0, 0.04, 1] };
    },
  },
  // Flat, wide and not amused.
  persian: {
    skull: [1.14, 0.86, 0.86],
    face(h) {
      both((x) => {
        h.ball([x * 0.72, -0.46, 0.16], [0.62, 0.48, 0.56]);
        h.limb([x * 0.08, -0.22, 0.84], [x * 0.42, -0.56, 0.76], 0.2, 0.24, apart(PALE));
      });
      return { eye: [0.5, 0.14, 0.56], nose: [0, -0.04, 1] };
    },
  },
  // A bare triangle, nearly all eyes.
  sphynx: {
    skull: [1.04, 0.8, 0.88],
    face(h) {
      h.limb([0, -0.1, 0.26], [0, -0.8, 0.76], 0.7, 0.16, { paint: (_u, _v, w) => (w > 0.4 ? PALE : undefined) });
      whiskers(h, [0.8, -0.3, 0.3], 0.8, ACCENT);
      return { eye: [0.5, 0.06, 0.72], style: "lashes", nose: [0, -0.5, 1] };
    },
  },
  // Side whiskers that hang in two dark points.
  lynx: {
    skull: [1, 0.88, 0.95],
    face(h) {
      both((x) => h.limb([x * 0.8, -0.2, 0.2], [x * 1.06, -1.2, 0.4], 0.4, 0.06, { paint: tipped, melt: 0.5 }));
      h.ball([0, -0.34, 0.76], [0.4, 0.28, 0.34], { ink: PALE });
      return { eye: [0.44, 0.12, 0.54], nose: [0, -0.18, 1.1], mouth: [0, -0.46, 1.02] };
    },
  },
  // A broad nose and heavy lips.
  tiger: {
    skull: [1.08, 0.9, 0.95],
    face(h) {
      h.limb([0, 0.1, 0.6], [0, -0.12, 1.06], 0.3, 0.26);
      both((x) => {
        h.ball([x * 0.3, -0.4, 0.94], [0.38, 0.3, 0.34], apart(PALE));
        h.limb([x * 0.8, -0.2, 0.1], [x * 1.42, -0.3, 0], 0.34, 0.04, { ink: ACCENT, melt: 0.5 });
      });
      h.ball([0, -0.16, 1.28], [0.2, 0.13, 0.1], apart(DARK));
      return { eye: [0.52, 0.22, 0.48] };
    },
  },
  // The shape of a slice of bread.
  loaf: {
    skull: [0.9, 0.85, 0.8],
    face(h) {
      h.b.s.block(h.j, h.at(0, -0.08, 0), h.at(0.98, 0.82, 0.7), h.r * 0.24, { group: h.group });
      both((x) => h.ball([x * 0.52, 0.56, 0], [0.66, 0.42, 0.7], { melt: 0.6 }));
      h.b.s.block(h.j, h.at(0, -0.04, 0.5), h.at(0.74, 0.64, 0.28), h.r * 0.2, { group: h.group, ink: PALE });
      return { eye: [0.46, 0.18, 0.48], nose: [0, -0.14, 0.8], mouth: [0, -0.44, 0.8] };
    },
  },
};
