/*
 * Shapes the muzzle and markings of a face on a given head and returns where its features belong.
 * Each entry adds its shapes to the head it receives, then answers with points that must fit them.
 * Where a snout stretches with the head's long value, the nose moves by the same term and so stays
 * at the tip.
 */
import { Ink } from "../sculpt";
import { both } from "./kit";
import type { Face, Head } from "./muzzles";

const { PALE, ACCENT, BONE, DARK } = Ink;

/** Faces that tell one dog, or one small furry thing, from the next. */
export const BREEDS = {
  // Pushed in, with an underbite.
  bulldog(h) {
    // The group is made inside the callback, so each jowl gets its own instead of sharing one.
    both((x) => h.ball([x * 0.42, -0.5, 0.68], [0.46, 0.46, 0.4], { ink: PALE, group: h.b.s.newGroup() }));
    h.ball([0, -0.82, 0.72], [0.56, 0.24, 0.44], {});
    both((x) => h.spike([x * 0.36, -0.8, 1.08], [x * 0.42, -0.3, 1.2], 0.14, { ink: BONE }));
    return { eye: [0.5, 0.26, 0.5], nose: [0, -0.12, 1.08] };
  },
  // All beard and eyebrows.
  terrier(h) {
    h.limb([0, -0.15, 0.5], [0, -0.24, 0.8 + 0.4 * h.long], 0.42, 0.34);
    both((x) => {
      h.limb([x * 0.24, -0.36, 1.1], [x * 0.56, -1.15, 1.1], 0.36, 0.1, { ink: PALE, group: h.b.s.newGroup() });
      h.spike([x * 0.2, 0.56, 0.78], [x * 0.95, 0.78, 0.8], 0.2, { ink: PALE });
    });
    // The snout ends at 0.8 plus 0.4 times long and the nose sits 0.32 beyond, so both factors
    // must change together.
    return { eye: [0.44, 0.18, 0.54], nose: [0, -0.1, 1.12 + 0.4 * h.long] };
  },
  sighthound(h) {
    h.limb([0, -0.1, 0.4], [0, -0.42, 1.1 + 0.65 * h.long], 0.46, 0.17);
    return { eye: [0.5, 0.18, 0.56], nose: [0, -0.34, 1.24 + 0.65 * h.long] };
  },
  // Patches round the eyes, and lips that hang.
  mastiff(h) {
    both((x) => {
      h.ball([x * 0.48, 0.16, 0.56], [0.44, 0.5, 0.38], { ink: ACCENT });
      h.ball([x * 0.3, -0.62, 0.92], [0.36, 0.56, 0.42], { ink: PALE, group: h.b.s.newGroup() });
    });
    return { eye: [0.44, 0.22, 0.5], nose: [0, -0.14, 1.3] };
  },
  badger(h) {
    h.limb([0, 0.1, 0.3], [0, -0.36, 1.1 + 0.25 * h.long], 0.72, 0.2, { ink: PALE });
    both((x) => h.limb([x * 0.5, 0.5, 0.4], [x * 0.22, -0.22, 1.1], 0.36, 0.16, { ink: DARK }));
    return { eye: [0.46, 0.16, 0.52], nose: [0, -0.3, 1.28 + 0.25 * h.long] };
  },
  // Its cheeks are full.
  hamster(h) {
    both((x) => h.ball([x * 0.7, -0.48, 0.42], [0.58, 0.48, 0.52], { ink: PALE, group: h.b.s.newGroup() }));
    return { eye: [0.42, 0.22, 0.54], nose: [0, -0.14, 1], mouth: [0, -0.44, 0.9] };
  },
  shrew(h) {
    h.limb([0, -0.2, 0.5], [0, -0.3, 1.3], 0.5, 0.2);
    // Starts where the snout ends, at the same thickness of 0.2, so the trunk turns upward without
    // a step.
    h.limb([0, -0.3, 1.3], [0, -0.06, 1.75], 0.2, 0.13);
    h.ball([0, -0.02, 1.84], [0.2, 0.2, 0.2], { ink: ACCENT, group: h.b.s.newGroup() });
    // No nose is returned, since the accent ball already forms the tip.
    return { eye: [0.46, 0.2, 0.5], mouth: [0, -0.62, 0.9] };
  },
  // A walrus's moustache on a small scale.
  whiskers(h) {
    both((x) => {
      // Both pieces on one side share this group and meet at the same point and thickness, making
      // one bent whisker.
      const look = { ink: PALE, group: h.b.s.newGroup() };
      h.limb([x * 0.15, -0.3, 0.95], [x * 0.75, -0.52, 0.9], 0.28, 0.22, look);
      h.limb([x * 0.75, -0.52, 0.9], [x * 1.45, -0.2, 0.7], 0.22, 0.04, look);
    });
    return { eye: [0.46, 0.22, 0.5], nose: [0, -0.08, 1.14] };
  },
  // A heart of pale fur with great eyes in it.
  loris(h) {
    both((x) => h.ball([x * 0.42, 0.1, 0.56], [0.52, 0.58, 0.42], { ink: PALE }));
    h.limb([0, -0.3, 0.6], [0, -0.4, 1.05], 0.34, 0.16, { ink: PALE });
    return { eye: [0.46, 0.1, 0.76], nose: [0, -0.34, 1.18] };
  },
} satisfies Record<string, (h: Head) => Face>;
