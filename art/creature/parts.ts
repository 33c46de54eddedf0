import { DIM, Ink, type Look, type Paint, type Sculpt } from "../sculpt";
import { dot, Joint, lerp, type V2, type V3 } from "../vec";
import { flame, shape, type ShapeName } from "./shapes";
import type { CoatName, Traits } from "./traits";

/** Where a creature is in its idle movement, and how it is looked at. */
export interface Pose {
  /** 0 to 1 through one breath. */
  phase: number;
  /** -1 to 1: out and in. */
  breath: number;
  /** How far the head turns towards the viewer, in degrees to the creature's left. */
  look: number;
  /** Turn that makes a flat shape face the viewer. */
  facing: number;
}

/** Youth runs from 1 for a first stage to 0 for a last one. */
export interface Build {
  s: Sculpt;
  t: Traits;
  pose: Pose;
  stage: number;
  youth: number;
}

/** Places where a body can carry its family's sign. */
export interface Places {
  /** Middle of the head and the top of it, turned with it. */
  head: Joint;
  crown: Joint;
  headSize: number;
  /** Along the back from neck to tail, y away from the body. */
  spine: Joint[];
  /** y along the wing's root, x outwards; left then right. */
  shoulders: [Joint, Joint] | null;
  /** y towards the head; null for a body that is all face. */
  neck: Joint | null;
  neckSize: number;
  tail: Joint | null;
  /** Hands that may carry a little of the sign; z out of the fist. */
  hands?: Joint[];
  /** Size of the body, for scale. */
  bulk: number;
  back?: { at: Joint; r: V3 };
}

export const coatPaint =
  (coat: CoatName, belly = true, plated = false): Paint =>
  (u, v, w) => {
    if (belly && v < -0.12 - Math.abs(u) * 0.5 && w > -0.75) {
      return Ink.PALE + (plated && Math.sin(v * 17) > 0.6 ? DIM : 0);
    }
    if (coat === "stripes" && v > -0.1 && Math.sin(w * 8 + Math.abs(u) * 1.6) > 0.5) {
      return Ink.ACCENT;
    }
    if (coat === "spots" && v > -0.15) {
      const a = Math.sin(w * 5.2 + 1) * Math.cos(u * 5.5 + v * 3);
      return a > 0.55 ? Ink.ACCENT : undefined;
    }
    if (coat === "saddle" && v > 0.3 && w < 0.6) {
      return Ink.ACCENT;
    }
    return undefined;
  };

export function flatPart(
  b: Build,
  j: Joint,
  name: ShapeName,
  w: number,
  h: number,
  look: Look,
  flip = 1,
  thick = 1.1,
): void {
  b.s.blade(j, shape(name, w, h, flip), thick, look);
}

/** A middle rib with side veins. */
export const veins: Paint = (u, v) =>
  Math.abs(u) < 0.035
    ? Ink.ACCENT + DIM
    : Math.abs(Math.sin((v - Math.abs(u) * 0.9) * 15)) < 0.16 && v > 0.1
      ? Ink.ACCENT + DIM
      : undefined;

/** A ball of light with rays. */
export function addSpark(b: Build, o: V3, r: number): void {
  const turn = b.pose.phase * 45;
  const points: V2[] = [];
  for (let i = 0; i < 16; i++) {
    const a = (i / 16) * Math.PI * 2;
    const k = i % 4 === 0 ? 1.7 : i % 4 === 2 ? 1.15 : 0.8;
    points.push([Math.cos(a) * r * k, Math.sin(a) * r * k]);
  }
  b.s.blade(toViewer(b, o, turn), points, 1, { ink: Ink.GLOW });
}

/** An ear-like shape with a differently coloured inside. */
const lined =
  (inside: Ink): Paint =>
  (u, v, w) =>
    w > 0.12 && Math.abs(u) < 0.16 && v > 0.08 && v < 0.66 ? inside : undefined;

/** A joint whose x-y plane is the picture. */
export const toViewer = (b: Build, o: V3, roll = 0): Joint => new Joint(o).turn(b.pose.facing, 0, roll);

/** 1 when a direction points to the right of the picture, else -1. */
export const sideOf = (b: Build, dir: V3): number => (dot(dir, toViewer(b, [0, 0, 0]).x) < 0 ? -1 : 1);

export function addFlame(b: Build, j: Joint, w: number, h: number, turn = 0): void {
  b.s.blade(toViewer(b, j.o), flame(w, h, b.pose.phase + turn), 0.8, { ink: Ink.GLOW });
}

/** The whole head: skull, muzzle, ears, horns and face. `j` sits at its middle, z to the nose. */
export function addHead(b: Build, j: Joint, size: number): { middle: Joint; crown: Joint; size: number } {
  const { s, t, youth } = b;
  const r = size * t.headSize;
  const skull = s.newGroup();
  const tall = lerp(0.88, 0.94, youth);
  const mask: Paint = (u, v, w) => {
    if (t.coat === "mask" && w > 0.1 && v < 0.35 && v > -0.3 && Math.abs(u) > 0.15) {
      return Ink.ACCENT;
    }
    if (v < -0.28 && w > 0.05 && t.head !== "tusks") {
      return Ink.PALE;
    }
    if (t.coat === "stripes" && v > 0.45 && Math.abs(Math.sin(u * 6)) < 0.35) {
      return Ink.ACCENT;
    }
    return undefined;
  };
  s.ball(j, [0, 0, 0], [r * 1.04, r * tall, r * 0.98], { group: skull, melt: r * 0.4, paint: mask });

  const pale: Paint = (_u, v) => (v < 0.25 ? Ink.PALE : undefined);
  let nose: V3 = [0, -r * 0.12, r * 1.05];
  let mouth: V3 = [0, -r * 0.42, r * 0.95];
  const long = lerp(1.25, 0.85, youth);
  switch (t.head) {
    case "cat":
      s.ball(j, [0, -r * 0.32, r * 0.72], [r * 0.42, r * 0.28, r * 0.36], {
        group: skull,
        melt: r * 0.3,
        ink: Ink.PALE,
      });
      nose = [0, -r * 0.16, r * 1.08];
      mouth = [0, -r * 0.42, r * 1.0];
      break;
    case "fox":
      s.limb(j, [0, -r * 0.2, r * 0.5], [0, -r * 0.36, r * (0.8 + 0.45 * long)], r * 0.46, r * 0.16, {
        group: skull,
        melt: r * 0.3,
        paint: pale,
      });
      for (const x of [-1, 1]) {
        s.limb(j, [x * r * 0.6, -r * 0.3, r * 0.2], [x * r * 1.2, -r * 0.48, r * 0.05], r * 0.34, r * 0.06, {
          group: skull,
          melt: r * 0.2,
          ink: Ink.PALE,
        });
      }
      nose = [0, -r * 0.26, r * (0.94 + 0.45 * long)];
      mouth = [0, -r * 0.58, r * (0.6 + 0.3 * long)];
      break;
    case "bear":
      s.ball(j, [0, -r * 0.3, r * 0.75], [r * 0.5, r * 0.36, r * 0.45 * long], {
        group: skull,
        melt: r * 0.2,
        ink: Ink.PALE,
      });
      nose = [0, -r * 0.1, r * (0.76 + 0.42 * long)];
      mouth = [0, -r * 0.44, r * (0.72 + 0.38 * long)];
      break;
    case "mouse":
      s.ball(j, [0, -r * 0.28, r * 0.62], [r * 0.5, r * 0.34, r * 0.5], { group: skull, melt: r * 0.35, paint: pale });
      nose = [0, -r * 0.2, r * 1.12];
      mouth = [0, -r * 0.46, r * 0.98];
      break;
    case "lizard":
      s.ball(j, [0, -r * 0.26, r * 0.68], [r * 0.66, r * 0.38, r * 0.66 * long], {
        group: skull,
        melt: r * 0.35,
        paint: (_u, v) => (v < -0.2 ? Ink.PALE : undefined),
      });
      nose = [0, -r * 0.04, r * (0.7 + 0.55 * long)];
      mouth = [0, -r * 0.4, r * (0.7 + 0.6 * long)];
      break;
    case "beak": {
      const reach = r * (0.95 + 0.4 * long);
      s.limb(j, [0, -r * 0.12, r * 0.7], [0, -r * 0.36, reach + r * 0.12], r * 0.4, r * 0.08, { ink: Ink.BONE });
      s.limb(j, [0, -r * 0.36, r * 0.66], [0, -r * 0.46, reach - r * 0.12], r * 0.28, r * 0.1, { ink: Ink.BONE });
      nose = [0, 0, -r];
      mouth = [0, 0, -r];
      break;
    }
    case "trunk": {
      const curl = b.pose.breath * 0.05 * r;
      s.tube(
        j,
        [
          [0, -r * 0.15, r * 0.8],
          [0, -r * 0.55, r * 1.25],
          [0, -r * 1.05, r * 1.35],
          [0, -r * 1.3, r * 1.75 + curl],
          [0, -r * 1.0, r * 2.0 + curl],
        ],
        r * 0.36,
        r * 0.2,
        { paint: (_u, v, w) => (Math.sin(w * 26) > 0.7 ? Ink.BODY + DIM : v < -0.5 ? Ink.PALE : undefined) },
      );
      nose = [0, 0, -r];
      mouth = [0, 0, -r];
      break;
    }
    case "tusks":
      s.limb(j, [0, -r * 0.25, r * 0.5], [0, -r * 0.34, r * (0.9 + 0.25 * long)], r * 0.52, r * 0.42, {
        group: skull,
        melt: r * 0.25,
        ink: Ink.BODY,
      });
      for (const x of [-1, 1]) {
        s.tube(
          j,
          [
            [x * r * 0.34, -r * 0.72, r * 0.9],
            [x * r * 0.62, -r * 0.72, r * 1.1],
            [x * r * 0.76, -r * lerp(0.36, 0.5, youth), r * 1.12],
          ],
          r * 0.15,
          r * 0.05,
          { ink: Ink.BONE },
        );
      }
      nose = [0, -r * 0.18, r * (1.22 + 0.25 * long)];
      mouth = [0, -r * 0.62, r];
      break;
    case "horse":
      s.limb(j, [0, -r * 0.12, r * 0.45], [0, -r * 0.5, r * (0.75 + 0.35 * long)], r * 0.5, r * 0.36, {
        group: skull,
        melt: r * 0.35,
        paint: (_u, _v, w) => (w > 0.5 ? Ink.PALE : undefined),
      });
      nose = [0, -r * 0.3, r * (1.02 + 0.38 * long)];
      mouth = [0, -r * 0.68, r * (0.92 + 0.36 * long)];
      break;
  }

  if (t.ears !== "none") {
    const big = lerp(1, 1.08, youth) * (t.ears === "longEar" ? 1.55 : t.ears === "fan" ? 0.95 : 1.05);
    const out = t.ears === "roundEar" ? 46 : t.ears === "longEar" ? 18 : t.ears === "fan" ? 62 : 30;
    for (const x of [-1, 1]) {
      const twitch = x > 0 ? b.pose.breath * 3 : 0;
      const root = j
        .turn(0, 0, -x * (out + twitch))
        .move([0, r * 0.78, -r * 0.05])
        .turn(-x * 14, -8);
      flatPart(
        b,
        root,
        t.ears,
        r * big * 1.05,
        r * big,
        { paint: lined(t.ears === "fan" ? Ink.ACCENT : Ink.PALE) },
        x,
        r * 0.16,
      );
    }
  }
  if (t.ears === "none" && t.horns === "none") {
    // A bare skull gets a small crest.
    [0.42, 0, -0.42].forEach((z, i) =>
      s.spike(
        j,
        [0, r * tall * (0.86 - Math.abs(z) * 0.25), r * z],
        [0, r * tall * ([1.3, 1.5, 1.25][i] + (1 - youth) * 0.15), r * (z - 0.35)],
        r * 0.22,
        { ink: Ink.ACCENT },
      ),
    );
  }
  addHorns(b, j, r);

  const style = t.eyes[b.stage - 1] ?? "round";
  const eye = r * lerp(0.62, 0.62, youth) * t.eyeSize;
  const wide = t.head === "lizard" || t.head === "horse" ? 0.62 : 0.46;
  const up = t.head === "lizard" ? 0.26 : 0.1;
  for (const x of [-1, 1]) {
    const at: V3 = [x * r * wide, r * up, r * Math.sqrt(Math.max(0.1, 1 - wide * wide - up * up))];
    s.eye(j, at, [x * 0.42, 0.05, 0.9], x, eye, style, skull);
  }
  if (t.head !== "lizard" && nose[2] > 0) {
    s.mark(j, nose, [0, 0, 1], r > 9 ? "snout" : "nose", skull);
  }
  if (mouth[2] > 0) {
    s.mark(
      j,
      mouth,
      [0, 0, 1],
      youth > 0.4 ? t.mouth : t.head === "lizard" || t.head === "bear" ? "fang" : "tiny",
      skull,
    );
  }
  return { middle: j, crown: j.move([0, r * tall, 0]), size: r };
}

function addHorns(b: Build, j: Joint, r: number): void {
  const { s, t, youth } = b;
  const k = r * lerp(1.15, 0.55, youth);
  const look: Look = { ink: Ink.BONE };
  if (t.horns === "single") {
    s.spike(j, [0, r * 0.7, r * 0.45], [0, r * 0.7 + k * 1.1, r * 0.45 + k * 0.5], k * 0.2, look);
    return;
  }
  for (const x of [-1, 1]) {
    const a: V3 = [x * r * 0.4, r * 0.74, r * 0.12];
    const p = (dx: number, dy: number, dz: number): V3 => [a[0] + x * k * dx, a[1] + k * dy, a[2] + k * dz];
    switch (t.horns) {
      case "nubs":
        s.spike(j, a, p(0.15, 0.5, 0.05), k * 0.24, look);
        break;
      case "swept":
        s.tube(j, [a, p(0.2, 0.4, -0.3), p(0.3, 0.75, -0.85)], k * 0.2, k * 0.03, look);
        break;
      case "ram":
        s.tube(
          j,
          [a, p(0.35, 0.25, -0.3), p(0.62, -0.12, -0.45), p(0.72, -0.5, -0.1), p(0.7, -0.45, 0.3)],
          k * 0.26,
          k * 0.05,
          look,
        );
        break;
      case "crescent":
        s.tube(j, [a, p(0.45, 0.25, 0), p(0.6, 0.65, 0.05), p(0.35, 1.05, 0.1)], k * 0.18, k * 0.03, look);
        break;
      case "antlers": {
        const g = s.newGroup();
        s.tube(j, [a, p(0.3, 0.45, -0.1), p(0.55, 0.85, -0.05), p(0.5, 1.35, 0)], k * 0.12, k * 0.05, {
          ...look,
          group: g,
        });
        s.limb(j, p(0.3, 0.45, -0.1), p(0.05, 0.95, 0.2), k * 0.1, k * 0.04, { ...look, group: g });
        s.limb(j, p(0.55, 0.85, -0.05), p(1, 1.15, 0), k * 0.1, k * 0.04, { ...look, group: g });
        break;
      }
      default:
    }
  }
}

/** A tail from `j`, whose z points away from the body; gives back the joint at its tip. */
export function addTail(b: Build, j: Joint, size: number): Joint {
  const { s, t, pose, youth } = b;
  const k = size * lerp(1.25, 0.9, youth);
  const sway = Math.sin(pose.phase * Math.PI * 2) * 0.08 * k;
  const curve = (h: number, z: number, w = 0): V3 => [sway * w, h * k, z * k];
  const ringed: Paint = (_u, _v, w) => (t.coat === "stripes" && Math.sin(w * 16) > 0.3 ? Ink.ACCENT : undefined);
  switch (t.tail) {
    case "none":
      return j;
    case "stub":
      s.ball(j, curve(0.12, 0.2), k * 0.3, { paint: (_u, _v, w) => (w > 0.2 ? Ink.PALE : undefined) });
      return j.move(curve(0.2, 0.4));
    case "thin":
      s.tube(
        j,
        [curve(0, 0), curve(0.1, 0.5, 0.5), curve(0.5, 0.85, 1), curve(1, 0.8, 2), curve(1.25, 1, 2)],
        k * 0.11,
        k * 0.07,
        {},
      );
      s.ball(j, curve(1.3, 1.05, 2), k * 0.19, { ink: Ink.ACCENT });
      return j.move(curve(1.3, 1.05, 2));
    case "orb": {
      s.tube(j, [curve(0, 0), curve(0.15, 0.45, 0.5), curve(0.65, 0.6, 1), curve(1.15, 0.5, 2)], k * 0.12, k * 0.07, {
        ink: Ink.DARK,
      });
      addSpark(b, j.at(curve(1.4, 0.5, 2)), k * 0.36);
      return j.move(curve(1.4, 0.5, 2));
    }
    case "flame": {
      // The whole tail burns.
      const side = sideOf(b, j.z);
      s.ball(j, curve(0.05, 0.12), k * 0.34, {});
      for (const [roll, size] of [
        [30, 1],
        [58, 0.78],
        [6, 0.7],
      ]) {
        b.s.blade(
          toViewer(b, j.at(curve(0.05, 0.25)), side * roll),
          flame(k * 1.05 * size, k * 1.75 * size, pose.phase + roll / 60),
          0.8,
          { ink: Ink.GLOW },
        );
      }
      return j.move(curve(0.8, 0.8));
    }
    case "brush": {
      const g = s.newGroup();
      const look: Look = { group: g, melt: k * 0.2 };
      s.limb(j, curve(0, 0), curve(0.35, 0.5, 1), k * 0.17, k * 0.36, look);
      s.limb(j, curve(0.35, 0.5, 1), curve(1.02, 0.72, 2), k * 0.36, k * 0.46, look);
      const tip = j.at(curve(1.75, 0.5, 3));
      for (const d of [-0.22, 0.12, 0.42]) {
        s.limb(
          j,
          curve(0.95, 0.68 + d * 0.4, 2),
          curve(1.72 - Math.abs(d - 0.12) * 0.8, 0.55 + d, 3),
          k * 0.36,
          k * 0.04,
          { ...look, melt: 1, ink: Ink.PALE },
        );
      }
      return new Joint(tip, j.x, j.y, j.z);
    }
    case "lizard":
    case "club": {
      s.tube(
        j,
        [curve(0, -0.1), curve(-0.14, 0.5, 0.5), curve(-0.02, 1.05, 1), curve(0.4, 1.5, 2), curve(0.95, 1.62, 2.6)],
        k * 0.36,
        k * 0.07,
        { paint: ringed },
      );
      const tip = j.move(curve(0.95, 1.62, 2.6));
      if (t.tail === "club") {
        s.ball(tip, [0, 0, 0], k * 0.32, { ink: Ink.ACCENT });
        for (const d of [
          [0.55, 0.2, 0],
          [-0.55, 0.2, 0],
          [0, 0.62, 0.1],
          [0, 0, 0.6],
        ] as V3[]) {
          s.spike(tip, [0, 0, 0], [d[0] * k, d[1] * k, d[2] * k], k * 0.17, { ink: Ink.BONE });
        }
      } else if (b.stage > 1) {
        s.gem(toViewer(b, tip.o, sideOf(b, j.z) * 18), [0, k * 0.12, 0], [k * 0.22, k * 0.42, k * 0.12], {
          ink: Ink.ACCENT,
        });
      }
      return tip;
    }
    default: {
      const name = ({ leaf: "leaf", fin: "fan", plume: "plume" } as const)[t.tail];
      s.limb(j, curve(0, -0.1), curve(0.25, 0.45, 1), k * 0.14, k * 0.1, {});
      const tip = j.move(curve(0.22, 0.4, 1));
      const side = sideOf(b, j.z);
      const flat = toViewer(b, tip.o, side * 38);
      flatPart(
        b,
        flat,
        name,
        k * 1.25,
        k * 1.35,
        { ink: Ink.ACCENT, paint: t.tail === "plume" ? undefined : veins },
        side,
        k * 0.13,
      );
      return tip;
    }
  }
}

export const ring = (n: number, f: (angle: number, i: number) => void): void => {
  for (let i = 0; i < n; i++) {
    f((i / n) * Math.PI * 2, i);
  }
};
