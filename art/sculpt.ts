import { add, Joint, len, mul, norm, sub, type V2, type V3 } from "./vec";

/** Colour families of a creature. Each is a ramp of tones in the palette. */
export enum Ink {
  BODY,
  PALE,
  ACCENT,
  BONE,
  DARK,
  GLOW,
}

/** Added to an ink by a paint: the same colour one tone darker, for folds, feathers and scales. */
export const DIM = 8;

/**
 * Colours a part by place. For solid parts u, v, w run from -1 to 1 across it; for a limb u and v
 * are its sides, w runs along it and `front` is its side towards the joint's z.
 */
export type Paint = (u: number, v: number, w: number, front: number) => number | undefined;

export interface Look {
  ink?: Ink;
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
}

export interface Part {
  kind: Kind;
  c: V3;
  x: V3;
  y: V3;
  z: V3;
  /** Radii (ball, gem), half sizes (block), or end radii (limb). */
  r: V3;
  /** Limb: the vector from its first end to its second. Block: unused. */
  b: V3;
  round: number;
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
      grow(p.c, ext(right), ext(up));
    } else {
      const ext = (a: V3) =>
        p.kind === Kind.GEM
          ? Math.max(Math.abs(d(a, p.x)) * p.r[0], Math.abs(d(a, p.y)) * p.r[1], Math.abs(d(a, p.z)) * p.r[2])
          : Math.abs(d(a, p.x)) * p.r[0] + Math.abs(d(a, p.y)) * p.r[1] + Math.abs(d(a, p.z)) * p.r[2];
      grow(p.c, ext(right), ext(up));
    }
  }
  return { x0, x1, y0, y1 };
}
