import { type Camera, cameraAxes, type Layers, render } from "../render";
import { type Eye, type Part, Sculpt, seenBounds } from "../sculpt";
import { add, dot, mul, norm, sub, type V3 } from "../vec";

/** One thing that is worn. */
export interface Outfit {
  parts: readonly Part[];
  /** What a whole body wears sinks behind the face; a single thing moves aside. */
  whole: boolean;
}

/** Side of the small picture in which an eye is looked at, and how much of that is the eye. */
const WINDOW = 9;
const EYE = 0.8;
/** The share of an eye that may be covered. */
const COVERED = 0.12;
/** How far a thing moves at a time, in sizes of the eye, and how often. */
const STEP = 0.12;
const STEPS = 12;

const STILL: V3 = [0, 0, 0];

/** An eye, the camera that looks at it, and what that sees of the bare body. */
interface View {
  eye: Eye;
  cam: Camera;
  bare: Layers;
}

export const shift = (parts: readonly Part[], by: V3): void => parts.forEach((part) => (part.c = add(part.c, by)));

/** How much of an eye a thing hides, of what shows without it. */
function hidden(thing: readonly Part[], { eye, cam, bare }: View): number {
  const over = render(Object.assign(new Sculpt(), { parts: thing }), cam, WINDOW, WINDOW);
  const middle = bare.group[bare.group.length >> 1];
  const [reach, own] = [(WINDOW * EYE) / 2, eye.group < 0 ? middle : eye.group];
  let [all, lost] = [0, 0];
  for (let i = 0; i < WINDOW * WINDOW; i++) {
    const [x, y] = [(i % WINDOW) - WINDOW / 2 + 0.5, Math.floor(i / WINDOW) - WINDOW / 2 + 0.5];
    if (bare.group[i] === own && x * x + y * y < reach * reach) {
      all++;
      lost += over.group[i] >= 0 && over.depth[i] > bare.depth[i] ? 1 : 0;
    }
  }
  return all === 0 ? 0 : lost / all;
}

/**
 * Moves what is worn until it covers no eye that shows without it, and tells by how much each thing was moved: things
 * beside the face or on the brow go further out, hair and wings further back.
 */
export function clearSight(
  figure: Sculpt,
  eyes: readonly Eye[],
  outfits: readonly Outfit[],
  yaw: number,
  pitch: number,
): V3[] {
  const { right, up, out } = cameraAxes(yaw, pitch);
  const seen = eyes.filter(({ facing, rim }) => rim === undefined && dot(facing, out) > 0.3);
  const size = Math.max(0, ...seen.map((eye) => eye.size));
  const worn = new Set(outfits.flatMap(({ parts }) => parts));
  let views: View[] | undefined;
  const viewed = (): View[] => {
    const body = Object.assign(new Sculpt(), { parts: figure.parts.filter((part) => !worn.has(part)) });
    return seen.map((eye) => {
      const scale = (WINDOW * EYE) / eye.size;
      const [x, y] = [WINDOW / 2 - dot(eye.at, right) * scale, WINDOW / 2 + dot(eye.at, up) * scale];
      const cam: Camera = { yaw, pitch, scale, x, y };
      return { eye, cam, bare: render(body, cam, WINDOW, WINDOW) };
    });
  };
  return outfits.map(({ parts, whole }) => {
    const { x0, x1, y0, y1 } = seenBounds(parts, right, up);
    const near = seen.some(({ at }) => {
      const [x, y] = [dot(at, right), dot(at, up)];
      return x > x0 - size && x < x1 + size && y > y0 - size && y < y1 + size;
    });
    if (!near) {
      return STILL;
    }
    const eyeViews = (views ??= viewed());
    const worst = (): number => Math.max(...eyeViews.map((view) => hidden(parts, view)));
    let [least, best, moved] = [worst(), STILL, STILL];
    if (least <= COVERED) {
      return best;
    }
    const middle = mul(
      seen.reduce((sum, { at }) => add(sum, at), STILL),
      1 / seen.length,
    );
    const [x, y] = [(x0 + x1) / 2 - dot(middle, right), (y0 + y1) / 2 - dot(middle, up)];
    const step = mul(whole ? mul(out, -2) : norm(add(mul(right, x), mul(up, y))), STEP * size);
    for (let i = 0; i < STEPS && least > COVERED; i++) {
      shift(parts, step);
      moved = add(moved, step);
      const now = worst();
      if (now < least - 0.02) {
        [least, best] = [now, moved];
      }
    }
    shift(parts, sub(best, moved));
    return best;
  });
}
