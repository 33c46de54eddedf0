import { DIM, Ink, type Look, type Paint, Skin } from "../sculpt";
import { Joint, type V3 } from "../vec";
import { napeOf } from "./behind";
import { age, both, type Build, flat, fromBehind } from "./kit";
import type { ShapeName } from "./shapes";

/** Horns are placed by points that are already in the world. */
const WORLD = new Joint();
const { BODY, PALE, ACCENT, BONE, TRIM } = Ink;

const inside =
  (ink: Ink): Paint =>
  (u, v, w) =>
    w > 0.12 && Math.abs(u) < 0.16 && v > 0.08 && v < 0.66 ? ink : undefined;

/** The back of an ear has a darker tip. */
const outside =
  (ink: Ink): Paint =>
  (_u, v) =>
    v < 0.52 ? undefined : ink === PALE ? BODY + DIM : ink;

/** Flat ears: shape, width, height, how far they stand out in degrees, colour inside. */
const FLAT: Record<string, readonly [ShapeName, number, number, number, Ink]> = {
  cat: ["ear", 1.1, 1.05, 30, PALE],
  tall: ["longEar", 1.35, 1.6, 18, PALE],
  huge: ["ear", 1.75, 1.85, 42, PALE],
  round: ["roundEar", 1.0, 0.9, 42, PALE],
  dish: ["roundEar", 1.7, 1.55, 58, PALE],
  small: ["roundEar", 0.7, 0.6, 46, PALE],
  leaf: ["leaf", 1.3, 1.35, 48, ACCENT],
  side: ["leaf", 1.15, 1.25, 82, PALE],
  fin: ["fan", 1.1, 1.0, 64, ACCENT],
  wing: ["birdWing", 0.75, 0.85, 34, ACCENT],
  plume: ["plume", 1.25, 1.35, 34, ACCENT],
  bat: ["ear", 1.35, 1.3, 44, ACCENT],
};

/** Ears that hang or are solid. */
const SOLID: Record<string, (b: Build, j: Joint, r: number, x: 1 | -1) => void> = {
  floppy({ s, now }, j, r, x) {
    s.flow(
      j,
      [
        [x * r * 0.7, r * 0.6, 0, r * 0.2],
        [x * r * 1.2, r * 0.45, 0.1, r * 0.3],
        [x * r * (1.38 + now.breath * 0.07), -r * 0.35, r * 0.15, r * 0.36],
        [x * r * 1.25, -r * 0.85, r * 0.2, r * 0.2],
      ],
      { ink: ACCENT },
    );
  },
  // Up, and the tip falls over.
  folded({ s }, j, r, x) {
    s.limb(j, [x * r * 0.55, r * 0.65, 0], [x * r * 0.9, r * 1.25, 0], r * 0.34, r * 0.26, {});
    s.limb(j, [x * r * 0.9, r * 1.27, r * 0.1], [x * r * 1.3, r * 0.75, r * 0.45], r * 0.3, r * 0.06, { ink: ACCENT });
  },
  // One listens and the other has given up.
  cocked(b, j, r, x) {
    if (x < 0) {
      return SOLID.folded(b, j, r, x);
    }
    b.s.limb(j, [r * 0.55, r * 0.7, 0], [r * 0.9, r * 1.85, 0], r * 0.42, r * 0.08, { ink: ACCENT });
  },
  curly({ s }, j, r, x) {
    for (const [out, y, k] of [
      [0.95, 0.5, 0.32],
      [1.22, 0.05, 0.38],
      [1.26, -0.5, 0.44],
    ]) {
      s.ball(j, [x * out * r, y * r, -r * 0.1], k * r, { ink: ACCENT });
    }
  },
  // As if in a wind.
  streaming({ s, now }, j, r, x) {
    s.limb(j, [x * r * 0.6, r * 0.65, 0], [x * r * 1.25, r * 0.85, -r * 0.6], r * 0.2, r * 0.34, { ink: ACCENT });
    const tip: V3 = [x * r * 2, r * (1.2 + now.breath * 0.16), -r * 1.2];
    s.limb(j, [x * r * 1.25, r * 0.85, -r * 0.6], tip, r * 0.34, r * 0.04, { ink: ACCENT });
  },
  tufted({ s }, j, r, x) {
    s.limb(j, [x * r * 0.6, r * 0.65, 0], [x * r * 0.9, r * 1.3, 0], r * 0.36, r * 0.12, {});
    s.limb(j, [x * r * 0.9, r * 1.3, 0], [x * r * 1.25, r * 1.85, 0], r * 0.2, r * 0.04, { ink: ACCENT });
  },
  lop({ s, now }, j, r, x) {
    s.flow(
      j,
      [
        [x * r * 0.45, r * 0.85, 0, r * 0.2],
        [x * r * 0.85, r * 1.35, -r * 0.1, r * 0.26],
        [x * r * 1.45, r * 0.9, 0, r * 0.28],
        [x * r * 1.7, r * (0.1 + now.breath * 0.12), r * 0.1, r * 0.26],
      ],
      { ink: BODY, paint: (_u, _v, w) => (w > 0.6 ? ACCENT : undefined) },
    );
  },
  puffs({ s }, j, r, x) {
    const g = s.newGroup();
    for (const [a, y, k] of [
      [1.0, 0.5, 0.4],
      [1.36, 0.66, 0.34],
      [1.22, 0.2, 0.34],
    ]) {
      s.ball(j, [x * a * r, y * r, -r * 0.1], k * r, { ink: PALE, group: g, melt: 1 });
    }
  },
  // Gills that branch out.
  gills({ s, now }, j, r, x) {
    for (const [y, k] of [
      [0.7, 0.9],
      [0.2, 1.1],
      [-0.3, 0.8],
    ]) {
      s.flow(
        j,
        [
          [x * r * 0.8, r * y * 0.7, -r * 0.1, r * 0.12],
          [x * r * (1 + k * 0.5), r * (y + 0.1), -r * 0.25, r * 0.16],
          [x * r * (1 + k), r * (y + 0.34 + now.breath * 0.11), -r * 0.4, r * 0.05],
        ],
        { ink: ACCENT },
      );
    }
  },
};

/** Ears that stand out or hang down: turned away like the others, the near one would cover the eye, so it is laid back. */
const WIDE = new Set("dish side leaf fin floppy curly lop puffs gills".split(" "));

export function addEars(b: Build, head: Joint, r: number): void {
  const solid = SOLID[b.d.ears];
  const thin = FLAT[b.d.ears];
  both((x) => {
    const near = x === (b.d.ears in SOLID ? -1 : 1);
    const j = near && fromBehind(b) && WIDE.has(b.d.ears) ? head.turn(-30) : napeOf(b, head);
    if (solid) {
      solid(b, j, r, x);
    } else if (thin) {
      const [name, w, h, out, ink] = thin;
      // One ear flicks, once in a breath: from behind the far one, which cannot cover the eye.
      const twitch = near !== fromBehind(b) && b.now.phase === 0.5 ? 16 : 0;
      const root = j
        .turn(0, 0, -x * (out + twitch))
        .move([0, r * 0.86, -r * 0.12])
        .turn(-x * 6, -8);
      const big = age(b, 1, 1.06);
      flat(b, root, name, r * w * big, r * h * big, { paint: fromBehind(b) ? outside(ink) : inside(ink) }, x, r * 0.16);
    }
  });
}

type Horn = (b: Build, p: (x: number, y: number, z: number) => V3, r: number, x: 1 | -1) => void;
const bone: Look = { ink: BONE, skin: Skin.SOFT };

/** Horns, one side at a time; p measures from the horn's root in horn lengths. */
const HORNS: Record<string, Horn> = {
  nubs: ({ s }, p, r) => void s.limb(WORLD, p(0, 0, 0), p(0.15, 0.45, 0.05), r * 0.24, r * 0.13, bone),
  swept: ({ s }, p, r) =>
    s.flow(WORLD, path(p, r, [0, 0, 0, 0.2], [0.2, 0.45, -0.3, 0.16], [0.34, 0.8, -0.95, 0.03]), bone),
  ram: ({ s }, p, r) =>
    s.flow(
      WORLD,
      path(
        p,
        r,
        [0, 0, 0, 0.28],
        [0.4, 0.3, -0.35, 0.27],
        [0.72, -0.12, -0.5, 0.23],
        [0.8, -0.56, -0.1, 0.17],
        [0.78, -0.36, 0.34, 0.05],
      ),
      {
        ...bone,
        paint: (_u, _v, w) => (Math.sin(w * 18) > 0.72 ? BONE + DIM : undefined),
      },
    ),
  crescent: ({ s }, p, r) =>
    s.flow(
      WORLD,
      path(p, r, [0, 0, 0, 0.18], [0.5, 0.22, 0, 0.17], [0.66, 0.7, 0.05, 0.12], [0.36, 1.15, 0.1, 0.02]),
      bone,
    ),
  bull: ({ s }, p, r) =>
    s.flow(
      WORLD,
      path(p, r, [0, -0.2, 0, 0.24], [0.6, -0.1, 0, 0.2], [1.0, 0.35, 0.12, 0.13], [0.95, 0.85, 0.2, 0.02]),
      bone,
    ),
  spiral: ({ s }, p, r) =>
    s.flow(
      WORLD,
      path(
        p,
        r,
        [0, 0, 0, 0.17],
        [0.3, 0.4, 0, 0.15],
        [0.05, 0.85, -0.05, 0.12],
        [0.34, 1.3, -0.1, 0.08],
        [0.2, 1.75, -0.1, 0.02],
      ),
      bone,
    ),
  antlers: ({ s }, p, r) => {
    const group = s.newGroup();
    s.flow(
      WORLD,
      path(p, r, [0, 0, 0, 0.12], [0.3, 0.45, -0.1, 0.11], [0.6, 0.9, -0.05, 0.09], [0.52, 1.45, 0, 0.03]),
      { ...bone, group },
    );
    s.limb(WORLD, p(0.3, 0.45, -0.1), p(0.02, 0.95, 0.25), r * 0.09, r * 0.03, { ...bone, group });
    s.limb(WORLD, p(0.6, 0.9, -0.05), p(1.05, 1.2, 0), r * 0.09, r * 0.03, { ...bone, group });
  },
  // Broad as a hand.
  moose: ({ s }, p, r) => {
    const group = s.newGroup();
    s.limb(WORLD, p(0, 0, 0), p(0.55, 0.25, 0), r * 0.13, r * 0.14, { ...bone, group });
    for (const [x, y] of [
      [0.75, 0.95],
      [1.15, 0.9],
      [1.5, 0.62],
      [1.6, 0.2],
    ]) {
      s.limb(WORLD, p(0.75, 0.3, 0), p(x, y, 0), r * 0.24, r * 0.07, { ...bone, group, melt: 1.4 });
    }
  },
  prongs: ({ s }, p, r) => {
    s.limb(WORLD, p(0, 0, 0), p(0.12, 1.1, 0.15), r * 0.12, r * 0.03, bone);
  },
};

const path = (
  p: (x: number, y: number, z: number) => V3,
  r: number,
  ...points: readonly (readonly [number, number, number, number])[]
) => points.map(([x, y, z, k]) => [...p(x, y, z), k * r] as const);

export const EAR_NAMES = ["none", ...Object.keys(FLAT), ...Object.keys(SOLID)];
export const HORN_NAMES = ["none", "single", "blade", "nose", "crest", "crown", ...Object.keys(HORNS)];

export function addHorns(b: Build, j: Joint, r: number, skullHigh: number): void {
  const { s, d } = b;
  const k = r * age(b, 1.15, 0.6);
  const top = r * (skullHigh - 0.16);
  if (d.horns === "single" || d.horns === "blade") {
    s.limb(j, [0, top, r * 0.45], [0, top + k * 1.25, r * 0.45 + k * 0.55], k * 0.22, 0.15, {
      ...bone,
      ink: d.horns === "blade" ? TRIM : BONE,
      paint: (_u, _v, w) => (Math.sin(w * 12) > 0.7 ? BONE + DIM : undefined),
    });
    return;
  }
  if (d.horns === "nose") {
    s.limb(j, [0, -r * 0.1, r * 1.1], [0, r * 0.1 + k * 0.85, r * 1.1 + k * 0.42], k * 0.26, 0.15, bone);
    return;
  }
  if (d.horns === "crest") {
    for (const [z, h] of [
      [0.5, 0.32],
      [0.1, 0.55],
      [-0.35, 0.5],
      [-0.72, 0.32],
    ]) {
      s.spike(
        j,
        [0, r * (skullHigh - 0.1) * Math.sqrt(1 - z * z * 0.8), r * z],
        [0, r * (skullHigh + h * age(b, 1.1, 0.75)), r * (z - 0.4)],
        r * 0.24,
        { ink: ACCENT },
      );
    }
    return;
  }
  const horn = HORNS[d.horns];
  if (!horn) {
    return;
  }
  const root = d.horns === "ram" ? j : napeOf(b, j);
  both((x) => horn(b, (dx, dy, dz) => root.at([x * (r * 0.42 + k * dx), top + k * dy, r * 0.12 + k * dz]), k, x));
}
