import { Kind, type Part, seenBounds } from "../sculpt";
import { add, clamp, dot, type Joint, len, mul, sub, type V3 } from "../vec";
import { type Build, fromBehind, toViewer } from "./kit";

/** How far a point is from a part's middle, in the part's own radii. */
function within({ kind, c, x, y, z, r, b, cut }: Part, at: V3): number {
  const off = sub(at, c);
  if (kind === Kind.LIMB) {
    const along = clamp(dot(off, b) / (dot(b, b) || 1), 0, 1);
    return len(sub(off, mul(b, along))) / (r[0] + (r[1] - r[0]) * along);
  }
  if (kind === Kind.BLADE) {
    return 0.9 + Math.abs(dot(off, z)) / 8 + len(off) / r[1] / 4;
  }
  const [wide, deep] = kind === Kind.DRUM ? [Math.max(r[0], r[2]), Math.max(r[0], r[2])] : [r[0], r[2]];
  const hollow = kind === Kind.RING || (kind === Kind.BALL && cut > -1 && dot(off, y) < cut * r[1]);
  return hollow ? 1.5 : Math.hypot(dot(off, x) / wide, dot(off, y) / r[1], dot(off, z) / deep);
}

const nearest = (parts: readonly Part[], at: V3): Part =>
  parts.reduce((best, part) => (within(part, at) < within(best, at) ? part : best));

/** All that is seen from behind of a face on a ball, a box or a pot: one eye at the edge of whatever is around `at`. */
export function addGlance(b: Build, at: V3, size: number, style: string): void {
  const { x, y, z } = toViewer(b, at);
  const reach = (part: Part): number => seenBounds([part], x, y).x1 - dot(at, x);
  // A stalk or a handle may run right through the face: it is the widest of those around it that shows.
  const around = b.s.parts.filter((part) => part.kind !== Kind.BLADE && within(part, at) < 0.8);
  const host =
    around.length > 0
      ? around.reduce((best, part) => (reach(part) > reach(best) ? part : best))
      : nearest(b.s.parts, at);
  const rim = reach(host);
  const wraps = host.kind === Kind.BLOCK || host.kind === Kind.DRUM;
  b.s.eyes.push({ at, facing: z, side: -1, size, style, group: host.group, rim, wraps });
}

/** In profile one ear would hide the other: from behind, what grows in pairs is turned further away than the face. */
export const napeOf = (b: Build, head: Joint): Joint => (fromBehind(b) ? head.turn(44) : head);

/** How much larger a part is drawn for each unit that it is nearer than the middle of the body. */
const LENS = 0.009;

/** One's own creature stands close by: its tail and haunches are enlarged. The head keeps its size. */
export function foreshorten(b: Build): void {
  const { parts, eyes, marks } = b.s;
  const near = toViewer(b, [0, 0, 0]).z;
  const grown = (at: V3): number => 1 + clamp(dot(at, near) * LENS, 0, 0.2);
  const moved = (at: V3): V3 => mul(at, grown(at));
  // An eye goes with what it is on: by its own nearness it would slide up a tall creature's head.
  for (const each of [...eyes, ...marks]) {
    const host = nearest(parts, each.at);
    each.at = mul(each.at, grown(host.kind === Kind.LIMB ? each.at : host.c));
  }
  for (const part of parts) {
    const [k, end] = [grown(part.c), add(part.c, part.b)];
    part.r = part.kind === Kind.LIMB ? [part.r[0] * k, part.r[1] * grown(end), 0] : mul(part.r, k);
    part.outline &&= part.outline.map((v) => v * k);
    part.c = moved(part.c);
    part.b = sub(moved(end), part.c);
  }
}
