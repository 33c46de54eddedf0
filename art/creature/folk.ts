import { DIM, Ink, type Look } from "../sculpt";
import type { V3 } from "../vec";
import { apart, buckTeeth, fine, type Furry } from "./furry";
import { both, fromBehind } from "./kit";
import type { Head } from "./muzzles";

const { BODY, PALE, ACCENT, BONE, DARK, TRIM } = Ink;

/** Colour laid on the skull, with no line around it. */
const daub = (ink: Ink): Look => ({ ink, melt: 0 });

const slab = (h: Head, at: V3, half: V3, look: Look): void =>
  void h.b.s.block(h.j, h.at(...at), h.at(...half), h.r * 0.12, look);

/** Locks that stand out all round the face, at these angles from straight up and on both sides. */
function rays(h: Head, angles: readonly number[], long: number, look: Look): void {
  for (const angle of angles) {
    const [x, y] = [Math.sin(angle), Math.cos(angle)];
    both((side) => h.limb([side * x * 0.7, y * 0.66, 0.1], [side * x * long, y * long * 0.94, 0], 0.34, 0.04, look));
  }
}

/** Heads of the rabbits, foxes, moles and monkeys, one to a family. */
export const FOLK: Readonly<Record<string, Furry | undefined>> = {
  // Long and narrow, with a blaze down to the nose.
  hare: {
    skull: [0.86, 0.94, 0.98],
    face(h) {
      h.limb([0, 0, 0.4], [0, -0.28, 0.86], 0.56, 0.38, { paint: (u) => (Math.abs(u) < 0.4 ? PALE : undefined) });
      h.ball([0, -0.14, 1.22], [0.19, 0.15, 0.12], apart(DARK));
      buckTeeth(h, [0, -0.68, 1.06], 0.15);
      return { eye: [0.52, 0.2, 0.6] };
    },
  },
  // A rice cake that has settled: all cheek.
  dumpling: {
    skull: [1.02, 0.8, 0.9],
    face(h) {
      h.ball([0, -0.42, 0.06], [1.36, 0.52, 0.96]);
      h.ball([0, -0.16, 0.98], [0.15, 0.11, 0.1], apart(ACCENT));
      buckTeeth(h, [0, -0.56, 1.02], 0.17);
      return { eye: [0.5, 0.14, 0.54] };
    },
  },
  // Made up for the stage: pencilled brows, and a ball of a nose.
  pierrot: {
    skull: [0.96, 1.02, 0.92],
    face(h) {
      h.ball([0, -0.44, 0.3], [0.96, 0.5, 0.66]);
      fine(h, [0.24, 0.64, 0.72], [0.58, 0.6, 0.6], 0.08, 0.08, TRIM);
      h.ball([0, -0.2, 1.06], [0.25, 0.25, 0.25], apart(ACCENT));
      buckTeeth(h, [0, -0.66, 0.98], 0.18);
      return { eye: [0.46, 0.16, 0.56], style: "merry" };
    },
  },
  // Its nose in the air, over a waxed moustache.
  gourmet: {
    skull: [0.9, 0.92, 0.92],
    face(h) {
      h.limb([0, -0.3, 0.5], [0, -0.04, 1.5], 0.46, 0.14, { ink: PALE });
      h.ball([0, 0.04, 1.62], [0.16, 0.14, 0.14], apart(DARK));
      fine(h, [0.1, -0.2, 1.36], [0.5, -0.36, 1.3], 0.07, 0.11, DARK);
      fine(h, [0.5, -0.36, 1.3], [0.96, -0.1, 1.2], 0.11, 0.04, DARK);
      return { eye: [0.46, 0.26, 0.52] };
    },
  },
  // A burglar's mask in a thick winter ruff.
  domino: {
    skull: [1.02, 0.88, 0.92],
    face(h) {
      rays(h, [1.75, 2.25], 1.5, { ink: PALE, melt: 0.5 });
      both((x) => h.limb([x * 0.3, 0.08, 0.58], [x * 0.74, 0.2, 0.36], 0.38, 0.36, daub(ACCENT)));
      h.limb([0, -0.36, 0.6], [0, -0.42, 1.14], 0.36, 0.16, { ink: PALE });
      h.ball([0, -0.34, 1.28], [0.14, 0.12, 0.1], apart(DARK));
      return { eye: [0.46, 0.12, 0.54], style: "bright" };
    },
  },
  // Sharp all over, with a leaf for each cheek.
  poacher: {
    skull: [0.98, 0.82, 0.92],
    face(h) {
      h.limb([0, -0.16, 0.5], [0, -0.34, 1.4], 0.48, 0.12, { paint: (_u, v) => (v < -0.2 ? PALE : undefined) });
      h.ball([0, -0.3, 1.5], [0.15, 0.13, 0.13], apart(DARK));
      both((x) => {
        h.limb([x * 0.6, -0.4, 0.3], [x * 1.1, -0.3, 0.1], 0.14, 0.3, daub(ACCENT));
        h.limb([x * 1.1, -0.3, 0.1], [x * 1.7, 0.1, -0.1], 0.3, 0.03, daub(ACCENT));
      });
      return { eye: [0.46, 0.16, 0.56] };
    },
  },
  // Velvet, with a long pink snout for rooting.
  rooter: {
    skull: [1.02, 0.86, 0.98],
    face(h) {
      h.limb([0, -0.2, 0.5], [0, -0.2, 1.3], 0.56, 0.24, { ink: PALE });
      h.ball([0, -0.1, 1.54], [0.3, 0.27, 0.27], apart(ACCENT));
      buckTeeth(h, [0, -0.66, 1.1], 0.16);
      return { eye: [0.48, 0.26, 0.42], style: "merry" };
    },
  },
  // A nose like a potato, and lamps for eyes.
  pitman: {
    skull: [1.08, 0.9, 0.92],
    face(h) {
      both((x) => h.ball([x * 0.36, -0.02, 0.5], [0.56, 0.56, 0.46], daub(PALE)));
      h.ball([0, -0.36, 1.04], [0.38, 0.34, 0.4], apart(BODY));
      return { eye: [0.44, 0.12, 0.5], style: "bright" };
    },
  },
  // Three chins, and a high C.
  tenor: {
    skull: [0.9, 0.92, 0.9],
    face(h) {
      h.ball([0, -0.62, 0.2], [1.04, 0.56, 0.76], { ink: PALE });
      h.ball([0, -0.66, 0.92], [0.34, 0.3 + h.b.now.breath * 0.03, 0.2], apart(DARK));
      h.ball([0, -0.14, 1.06], [0.2, 0.16, 0.26], apart(ACCENT));
      return { eye: [0.42, 0.24, 0.42] };
    },
  },
  // A bare face, flushed from the bath, in a hood of fur.
  macaque: {
    skull: [1.1, 1, 0.92],
    face(h) {
      both((x) => h.ball([x * 0.3, 0.14, 0.58], [0.44, 0.44, 0.42], daub(PALE)));
      h.ball([0, -0.36, 0.68], [0.46, 0.46, 0.44], daub(PALE));
      both((x) => h.ball([x * 0.86, -0.44, 0.1], [0.46, 0.5, 0.5]));
      return { eye: [0.36, 0.12, 0.5], nose: [0, -0.2, 1.1], mouth: [0, -0.52, 1.08] };
    },
  },
  // Cast for a town square: a straight nose and a great moustache.
  alderman: {
    skull: [0.92, 1.06, 0.92],
    face(h) {
      h.limb([0, 0.2, 0.86], [0, -0.2, 1.1], 0.1, 0.2, apart(BODY));
      both((x) => h.limb([x * 0.2, -0.48, 0.92], [x * (0.4 + 0.5 * h.long), -0.66, 0.7], 0.24, 0.08, apart(PALE)));
      return { eye: [0.42, 0.14, 0.5] };
    },
  },
  // Turned from wood, with a jaw that is worked by a lever.
  cracker: {
    skull: [0.96, 0.96, 0.9],
    face(h) {
      h.ball([0, 0, 0.2], [0.9, 0.8, 0.78], daub(PALE));
      const drop = 0.86 + h.b.now.breath * 0.05;
      slab(h, [0, -0.62, 0.56], [0.5, 0.3, 0.4], { ink: DARK });
      slab(h, [0, -0.42, 0.66], [0.54, 0.12, 0.42], { ink: BONE, light: 0.4 });
      slab(h, [0, -drop - 0.12, 0.64], [0.56, 0.17, 0.46], { ink: BONE, light: 0.4 });
      h.spike([0, 0, 0.9], [0, -0.1, 1.4], 0.18, { ink: BODY });
      return { eye: [0.44, 0.2, 0.5] };
    },
  },
  // A nose that hangs over its underbite.
  troll: {
    skull: [1.06, 0.88, 0.92],
    face(h) {
      h.ball([0, 0, 0.42], [0.98, 0.76, 0.74], daub(TRIM));
      h.ball([0, -0.6, 0.4], [0.92, 0.4, 0.64]);
      h.limb([0, 0.06, 0.86], [0, -0.26, 1.06 + 0.2 * h.long], 0.2, 0.32, apart(ACCENT));
      both((x) => h.spike([x * 0.62, -0.6, 0.82], [x * 0.86, -0.6 + 0.46 * h.long, 0.96], 0.16, { ink: BONE }));
      return { eye: [0.5, 0.22, 0.56], style: "staring" };
    },
  },
  // Tanned, but for where its goggles were.
  skier: {
    skull: [1.1, 0.88, 0.92],
    face(h) {
      both((x) => h.ball([x * 0.38, 0.1, 0.52], [0.56, 0.38, 0.46], daub(PALE)));
      h.ball([0, -0.26, 0.96], [0.26, 0.2, 0.2], apart(TRIM));
      return { eye: [0.44, 0.1, 0.5], mouth: [0, -0.58, 0.78], bite: "smile" };
    },
  },
  // A small dark face, deep in a snowdrift of hair.
  shaggy: {
    skull: [1.06, 1, 0.92],
    face(h) {
      rays(h, [1.5, 2, 2.5], 1.46, { melt: 0.5 });
      h.ball([0, -0.12, 0.44], [0.76, 0.6, 0.58], daub(ACCENT));
      [-0.45, 0, 0.45].forEach((x) => h.limb([x * 0.7, 0.74, 0.56], [x * 1.2, 0.36, 0.96], 0.28, 0.05, { melt: 0.4 }));
      return { eye: [0.38, -0.02, 0.46], style: "bright", mouth: [0, -0.44, 0.96] };
    },
  },
  // A dome of a brow, and eyebrows that have never been cut.
  sage: {
    skull: [0.94, 0.96, 0.92],
    face(h) {
      h.ball([0, 0.56, 0], [0.76, 0.8, 0.76]);
      fine(h, [0.2, 0.46, 0.86], [0.8, 0.5, 0.62], 0.1, 0.17, PALE);
      // From behind they would hang over the eye, so they are blown back.
      fine(h, [0.8, 0.5, 0.62], [1.3, 0.5 - 0.7 * h.long, fromBehind(h.b) ? -0.5 : 0.5], 0.17, 0.04, PALE);
      return { eye: [0.44, 0.04, 0.5], nose: [0, -0.24, 0.92] };
    },
  },
  // A long face with a stripe of paint between ribbed cheeks.
  mandrill: {
    skull: [0.98, 0.94, 0.9],
    face(h) {
      both((x) => h.limb([x * 0.34, -0.24, 0.66], [x * 0.24, -0.62, 1.1], 0.3, 0.26, apart(PALE)));
      h.limb([0, 0.14, 0.86], [0, -0.46, 1.36], 0.12, 0.21, apart(ACCENT));
      rays(h, [1.9], 1.44, { ink: PALE, melt: 0.5 });
      return { eye: [0.42, 0.24, 0.48] };
    },
  },
  // Cheeks like a dinner plate.
  flanged: {
    skull: [0.9, 0.96, 0.9],
    face(h) {
      h.ball([0, -0.08, 0.56], [0.7 + 0.44 * h.long, 0.9, 0.4], daub(TRIM));
      h.ball([0, -0.44, 0.84], [0.5, 0.34, 0.34], daub(PALE));
      return { eye: [0.36, 0.16, 0.46], style: "bright", nose: [0, -0.14, 1.06], mouth: [0, -0.5, 1.14] };
    },
  },
  // Hewn: a ledge of a brow over a long wedge of a nose.
  hewn: {
    skull: [0.8, 1, 0.8],
    face(h) {
      slab(h, [0, -0.06, 0], [0.8, 1.14, 0.74], { group: h.group });
      slab(h, [0, 0.56, 0.62], [0.84, 0.15, 0.3], {});
      h.limb([0, 0.3, 0.76], [0, -0.36, 0.9], 0.12, 0.25, apart(BODY));
      return { eye: [0.44, 0.12, 0.46], mouth: [0, -0.84, 0.76], bite: "flat" };
    },
  },
  // A smile from ear to ear.
  smirker: {
    skull: [1.18, 0.9, 0.9],
    face(h) {
      h.ball([0, -0.28, 0.1], [1.24, 0.6, 0.88], {
        paint: (u, v, w) => {
          const inside = w > 0.1 && v < u * u * 0.5 + 0.05 && v > u * u * 1.5 - 0.75;
          return inside ? BONE + (Math.sin(u * 17) > 0.7 ? DIM : 0) : undefined;
        },
      });
      return { eye: [0.5, 0.26, 0.56], nose: [0, -0.06, 0.98] };
    },
  },
  // A star of a face.
  starlet: {
    skull: [1, 0.84, 0.9],
    face(h) {
      rays(h, [1.6, 2.15], 1.7, { melt: 0.3, paint: (_u, _v, w) => (w > 0.1 ? ACCENT : undefined) });
      h.ball([0, -0.34, 0.72], [0.34, 0.24, 0.3], { ink: PALE });
      return { eye: [0.44, 0.08, 0.64], nose: [0, -0.2, 1.04] };
    },
  },
};
