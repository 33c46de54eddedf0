import { add, type Joint, len, mul, norm, sub, type V2, type V3, type V4 } from "./vec";

/** Colour families of a creature. Each is a ramp of tones in the palette. */
export enum Ink {
  BODY,
  PALE,
  ACCENT,
  BONE,
  DARK,
  GLOW,
  /** A second accent. */
  TRIM,
  /** Hair of people, beaks and scaly legs of creatures. */
  HAIR,
  // What things are made of has its own colour whoever wears it. The numbers leave room for `DIM`.
  WATER = 16,
  LEAF,
  GOLD,
  STRAW,
  WOOD,
  STEEL,
  STONE,
  ICE,
}

/** Added to an ink by a paint: the same colour one tone darker, for folds, feathers and scales. */
export const DIM = 8;

/**
 * Colours a part by place. For solid parts u, v, w run from -1 to 1 across it; for a limb u and v
 * are its sides, w runs along it and `front` is its side towards the joint's z.
 */
export type Paint = (u: number, v: number, w: number, front: number) => number | undefined;

/** What a surface is made of: it decides how light lies on it. */
export const enum Skin {
  SOFT,
  STONE,
  METAL,
  GLOSS,
  /** Shade and markings end in tufts. */
  FUR,
}

export interface Look {
  ink?: Ink;
  skin?: Skin;
  /** Balls only: what lies below this height is cut off (-1 to 1, in radii). */
  cut?: number;
  /** Parts of one group melt into each other; different groups meet in a crease with a line. */
  group?: number;
  melt?: number;
  paint?: Paint;
  /** Added to the light on the part; negative for parts that lie in shade. */
  light?: number;
}

export const enum Kind {
  BALL,
  LIMB,
  BLOCK,
  GEM,
  BLADE,
  /** A ring lying flat, its hole along y. */
  RING,
  /** Round and flat at both ends, its middle line along y. */
  DRUM,
}

export interface Part {
  kind: Kind;
  c: V3;
  x: V3;
  y: V3;
  z: V3;
  /**
   * Radii (ball, gem), half sizes (block), end radii (limb), width and thickness (ring), or lower
   * radius, half height, upper radius (drum).
   */
  r: V3;
  /** Limb: the vector from its first end to its second. */
  b: V3;
  round: number;
  cut: number;
  skin: Skin;
  outline: Float64Array | null;
  ink: Ink;
  group: number;
  melt: number;
  light: number;
  paint: Paint | null;
}

export interface Eye {
  at: V3;
  facing: V3;
  /** -1 for the creature's right eye, 1 for its left, 0 for a single one. */
  side: number;
  size: number;
  style: string;
  group: number;
  /** It is drawn at the right edge of its group, which is at most so far from `at`. */
  rim?: number;
  /** On a side that turns away at once, the eye is cut off by the edge. */
  wraps?: boolean;
}

export interface Mark {
  at: V3;
  facing: V3;
  style: string;
  group: number;
}

/** Collects the parts of one creature in one pose. */
export class Sculpt {
  readonly parts: Part[] = [];
  readonly eyes: Eye[] = [];
  readonly marks: Mark[] = [];
  /** What parts are made of that do not say so themselves. */
  skin = Skin.SOFT;
  /** Where lines of a face have a colour of their own: on a creature's coat, or on skin. */
  strokeOn = Ink.BODY;
  private groups = 0;

  newGroup(): number {
    return ++this.groups;
  }

  private put(kind: Kind, j: Joint, c: V3, r: V3, look: Look, rest: Partial<Part> = {}): Part {
    const part: Part = {
      kind,
      c,
      x: j.x,
      y: j.y,
      z: j.z,
      r,
      b: [0, 0, 0],
      round: 0,
      cut: look.cut ?? -2,
      skin: look.skin ?? this.skin,
      outline: null,
      ink: look.ink ?? Ink.BODY,
      group: look.group ?? this.newGroup(),
      melt: look.melt ?? 0,
      light: look.light ?? 0,
      paint: look.paint ?? null,
      ...rest,
    };
    this.parts.push(part);
    return part;
  }

  ball(j: Joint, at: V3, r: V3 | number, look: Look = {}): Part {
    return this.put(Kind.BALL, j, j.at(at), typeof r === "number" ? [r, r, r] : r, look);
  }

  limb(j: Joint, from: V3, to: V3, r0: number, r1: number, look: Look = {}): Part {
    const a = j.at(from);
    return this.put(Kind.LIMB, j, a, [r0, r1, 0], look, { b: sub(j.at(to), a) });
  }

  /** A smooth round body through the points, each with its own radius. `w` in the paint runs over its whole length. */
  flow(j: Joint, points: readonly V4[], look: Look = {}, fine = 3): void {
    const group = look.group ?? this.newGroup();
    const path: V4[] = [];
    for (let i = 0; i < points.length - 1; i++) {
      const [a, b, c, d] = [
        points[Math.max(0, i - 1)],
        points[i],
        points[i + 1],
        points[Math.min(points.length - 1, i + 2)],
      ];
      for (let k = 0; k < fine; k++) {
        const u = k / fine;
        const at = (n: 0 | 1 | 2 | 3): number =>
          0.5 *
          (2 * b[n] +
            (c[n] - a[n]) * u +
            (2 * a[n] - 5 * b[n] + 4 * c[n] - d[n]) * u * u +
            (3 * b[n] - a[n] - 3 * c[n] + d[n]) * u * u * u);
        path.push([at(0), at(1), at(2), Math.max(0.1, b[3] + (c[3] - b[3]) * u)]);
      }
    }
    path.push(points[points.length - 1]);
    const n = path.length - 1;
    const inner = look.paint;
    for (let i = 0; i < n; i++) {
      const [a, b] = [path[i], path[i + 1]];
      this.limb(j, [a[0], a[1], a[2]], [b[0], b[1], b[2]], a[3], b[3], {
        melt: Math.min(a[3], b[3]) * 0.4,
        ...look,
        group,
        paint: inner ? (u, v, w, front) => inner(u, v, ((i + (w + 1) / 2) / n) * 2 - 1, front) : undefined,
      });
    }
  }

  /** A chain of limbs through the points, its radius running from r0 to r1. */
  tube(j: Joint, points: readonly V3[], r0: number, r1: number, look: Look = {}): void {
    const group = look.group ?? this.newGroup();
    const n = points.length - 1;
    for (let i = 0; i < n; i++) {
      const ra = r0 + ((r1 - r0) * i) / n;
      const rb = r0 + ((r1 - r0) * (i + 1)) / n;
      const inner = look.paint;
      this.limb(j, points[i], points[i + 1], ra, rb, {
        ...look,
        group,
        paint: inner ? (u, v, w, front) => inner(u, v, (i + (w + 1) / 2) / n, front) : undefined,
      });
    }
  }

  block(j: Joint, at: V3, half: V3, round: number, look: Look = {}): Part {
    return this.put(Kind.BLOCK, j, j.at(at), half, look, { round });
  }

  /** A ring of radius `r` and thickness `thick`, lying across the joint's y. */
  ring(j: Joint, at: V3, r: number, thick: number, look: Look = {}): Part {
    return this.put(Kind.RING, j, j.at(at), [r, thick, r], look);
  }

  /** Round like a drum, from radius `low` below to `high` above. */
  drum(j: Joint, at: V3, low: number, half: number, high: number, round: number, look: Look = {}): Part {
    return this.put(Kind.DRUM, j, j.at(at), [low, half, high], look, { round });
  }

  gem(j: Joint, at: V3, r: V3, look: Look = {}): Part {
    return this.put(Kind.GEM, j, j.at(at), r, look);
  }

  /** A flat shape standing in the joint's x-y plane, thick in the middle and thin at its rim. */
  blade(j: Joint, outline: readonly V2[], thick: number, look: Look = {}): Part {
    const flat = new Float64Array(outline.length * 2);
    let reach = 0;
    outline.forEach((p, i) => {
      flat[i * 2] = p[0];
      flat[i * 2 + 1] = p[1];
      reach = Math.max(reach, Math.hypot(p[0], p[1]));
    });
    return this.put(Kind.BLADE, j, j.o, [thick, reach, 0], look, { outline: flat });
  }

  spike(j: Joint, at: V3, to: V3, r: number, look: Look = {}): Part {
    return this.limb(j, at, to, r, 0.15, look);
  }

  eye(j: Joint, at: V3, facing: V3, side: number, size: number, style: string, group: number): void {
    this.eyes.push({ at: j.at(at), facing: norm(j.dir(facing)), side, size, style, group });
  }

  mark(j: Joint, at: V3, facing: V3, style: string, group: number): void {
    this.marks.push({ at: j.at(at), facing: norm(j.dir(facing)), style, group });
  }
}

/** Box that holds the parts as seen by a camera with the given right and up axes. */
export function seenBounds(parts: readonly Part[], right: V3, up: V3) {
  let x0 = Infinity;
  let x1 = -Infinity;
  let y0 = Infinity;
  let y1 = -Infinity;
  const grow = (p: V3, rx: number, ry: number) => {
    const px = p[0] * right[0] + p[1] * right[1] + p[2] * right[2];
    const py = p[0] * up[0] + p[1] * up[1] + p[2] * up[2];
    x0 = Math.min(x0, px - rx);
    x1 = Math.max(x1, px + rx);
    y0 = Math.min(y0, py - ry);
    y1 = Math.max(y1, py + ry);
  };
  const d = (a: V3, b: V3) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
  for (const p of parts) {
    if (p.kind === Kind.LIMB) {
      grow(p.c, p.r[0], p.r[0]);
      grow(add(p.c, p.b), p.r[1], p.r[1]);
    } else if (p.kind === Kind.BLADE) {
      for (let i = 0; i < p.outline!.length; i += 2) {
        grow(add(p.c, add(mul(p.x, p.outline![i]), mul(p.y, p.outline![i + 1]))), 0, 0);
      }
    } else if (p.kind === Kind.BALL) {
      const ext = (a: V3) => len([d(a, p.x) * p.r[0], d(a, p.y) * p.r[1], d(a, p.z) * p.r[2]]);
      // Half a ball reaches no further than its rim on the side that is cut off.
      const reach = (a: V3) =>
        p.cut === 0 && d(a, p.y) < 0 ? Math.hypot(d(a, p.x) * p.r[0], d(a, p.z) * p.r[2]) : ext(a);
      for (const a of [right, mul(right, -1), up, mul(up, -1)]) {
        grow(add(p.c, mul(a, reach(a))), 0, 0);
      }
    } else {
      if (p.kind === Kind.RING || p.kind === Kind.DRUM) {
        const wide = p.kind === Kind.RING ? p.r[0] + p.r[1] : Math.max(p.r[0], p.r[2]);
        const high = p.r[1];
        const ext = (a: V3) => Math.hypot(d(a, p.x), d(a, p.z)) * wide + Math.abs(d(a, p.y)) * high;
        grow(p.c, ext(right), ext(up));
        continue;
      }
      const ext = (a: V3) =>
        p.kind === Kind.GEM
          ? Math.max(Math.abs(d(a, p.x)) * p.r[0], Math.abs(d(a, p.y)) * p.r[1], Math.abs(d(a, p.z)) * p.r[2])
          : Math.abs(d(a, p.x)) * p.r[0] + Math.abs(d(a, p.y)) * p.r[1] + Math.abs(d(a, p.z)) * p.r[2];
      grow(p.c, ext(right), ext(up));
    }
  }
  return { x0, x1, y0, y1 };
}
