import { DIM, Ink, type Look, type Paint, type Sculpt } from "../sculpt";
import { dot, Joint, lerp, type V2, type V3 } from "../vec";
import type { Design } from "./design";
import { flame, shape, type ShapeName } from "./shapes";

/** Where a creature is in its idle movement, and how it is looked at. */
export interface Moment {
  /** 0 to 1 through one breath. */
  phase: number;
  /** -1 to 1: out and in. */
  breath: number;
  /** Degrees that wings rise with a breath, for those who keep in the air by them. */
  beat?: number;
  /** How far the head turns towards the viewer, in degrees to the creature's left. */
  look: number;
  /** Turn that makes a flat shape face the viewer. */
  facing: number;
}

/** Everything a body, a head or a thing worn needs to build itself. */
export interface Build {
  s: Sculpt;
  d: Design;
  now: Moment;
  /** From 1 for a cub to 0 for one full grown. */
  youth: number;
  /** Drawn so small that what is fine is left out. */
  icon?: boolean;
}

/** A place on a body: y points away from it, `r` is how large a thing sits well there. */
export interface Spot {
  j: Joint;
  r: number;
}

/** Places that a body offers to what is worn; a body leaves out what it has not. */
export interface Places {
  /** Middle of the head, z to the nose; `r` is its radius. */
  head: Spot;
  crown: Spot;
  /** Round the neck: y towards the head, `r` the neck's radius. */
  neck?: Spot;
  /** Along the back from the neck to the tail. */
  back: readonly Spot[];
  chest?: Spot;
  /** Left, then right; y along the wing's root, x outwards. */
  shoulders?: readonly Spot[];
  /** z out of the fist. */
  hands?: readonly Spot[];
  feet?: readonly Spot[];
  tail?: Spot;
  /** The round that a shell would cover, y up. */
  shell?: { j: Joint; r: V3 };
  /** Size of the body, for scale. */
  bulk: number;
}

export type Side = 1 | -1;

/** Left, then right. */
export const both = (f: (x: Side) => void): void => {
  f(1);
  f(-1);
};

/** Calls back all the way round, the angle in radians. */
export const round = (n: number, f: (angle: number, i: number) => void): void => {
  for (let i = 0; i < n; i++) {
    f((i / n) * Math.PI * 2, i);
  }
};

export const degrees = (radians: number): number => (radians * 180) / Math.PI;

/** Grown value, then the cub's. */
export const age = (b: Build, old: number, young: number): number => lerp(old, young, b.youth);

/** A joint whose x-y plane is the picture. */
export const toViewer = (b: Build, o: V3, roll = 0): Joint => new Joint(o).turn(b.now.facing, 0, roll);

/** 1 when a direction points to the right of the picture, else -1. */
export const sideOf = (b: Build, dir: V3): Side => (dot(dir, toViewer(b, [0, 0, 0]).x) < 0 ? -1 : 1);

/** A sideways swing that runs down a chain: -1 to 1. */
export const wave = (b: Build, late = 0): number => Math.sin((b.now.phase - late) * Math.PI * 2);

/** A flat shape, `w` wide and `h` long, standing on the joint. */
export function flat(
  b: Build,
  j: Joint,
  name: ShapeName,
  w: number,
  h: number,
  look: Look,
  flip: Side = 1,
  thick = 0.9,
): void {
  b.s.blade(broadside(b, j), shape(name, w, h, flip), thick, look);
}

/** Whether the creature is seen from behind. */
export const fromBehind = (b: Build): boolean => Math.abs(b.now.facing) > 90;

/** The joint twisted about its y just so far that a flat thing on it is not seen edge-on. */
function broadside(b: Build, j: Joint): Joint {
  const viewer = toViewer(b, j.o).z;
  const off = degrees(Math.atan(dot(viewer, j.x) / (dot(viewer, j.z) || 1e-6)));
  return j.turn(Math.sign(off) * Math.max(0, Math.abs(off) - 44));
}

export function addFlame(b: Build, at: V3, w: number, h: number, late = 0, roll = 0): void {
  b.s.blade(toViewer(b, at, roll), flame(w, h, b.now.phase + late), 0.8, { ink: Ink.GLOW });
}

/** An outline drawn for a radius of 1. */
export const poly = (r: number, points: readonly V2[]): V2[] => points.map(([x, y]): V2 => [x * r, y * r]);

/** A ball of light with rays. */
export function addSpark(b: Build, at: V3, r: number): void {
  const points: V2[] = [];
  for (let i = 0; i < 16; i++) {
    const a = (i / 16) * Math.PI * 2;
    const k = i % 4 === 0 ? 1.7 : i % 4 === 2 ? 1.15 : 0.8;
    points.push([Math.cos(a) * r * k, Math.sin(a) * r * k]);
  }
  b.s.blade(toViewer(b, at, b.now.phase * 45), points, 1, { ink: Ink.GLOW });
}

/** A middle rib with side veins. */
export const veined =
  (ink: Ink): Paint =>
  (u, v) =>
    Math.abs(u) < 0.035 || (Math.abs(Math.sin((v - Math.abs(u) * 0.9) * 15)) < 0.16 && v > 0.1) ? ink + DIM : undefined;

/** Rays that fan out from the root. */
export const rayed =
  (ink: Ink, n = 6): Paint =>
  (u, v) =>
    v > 0.14 && Math.abs(Math.sin((u / (v + 0.1)) * n)) < 0.22 ? ink + DIM : undefined;

/** The joint turned about so that a flat thing on it shows its face, still standing on its place. */
export function faced(b: Build, j: Joint, roll = 0): Joint {
  const flatly = toViewer(b, j.o);
  const [x, y] = [dot(j.y, flatly.x), dot(j.y, flatly.y)];
  const lie = Math.hypot(x, y) < 0.2 ? 0 : degrees(Math.atan2(x, y));
  return flatly.turn(0, 0, lie + roll);
}
