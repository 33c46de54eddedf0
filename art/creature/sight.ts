import { type Camera, cameraAxes, type Layers, render } from "../render";
import { type Eye, type Part, Sculpt, seenBounds } from "../sculpt";
import { add, dot, mul, norm, sub, type V3 } from "../vec";

/** One thing that is worn, and the eyes that it has itself. */
export interface Outfit {
  parts: readonly Part[];
  eyes: readonly Eye[];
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

const pictured = (parts: readonly Part[], cam: Camera): Layers =>
  render(Object.assign(new Sculpt(), { parts }), cam, WINDOW, WINDOW);

function viewOf(eye: Eye, body: readonly Part[], yaw: number, pitch: number): View {
  const { right, up } = cameraAxes(yaw, pitch);
  const scale = (WINDOW * EYE) / eye.size;
  const [x, y] = [WINDOW / 2 - dot(eye.at, right) * scale, WINDOW / 2 + dot(eye.at, up) * scale];
  const cam = { yaw, pitch, scale, x, y };
  return { eye, cam, bare: pictured(body, cam) };
}

/** How much of an eye a thing hides, of what shows without it. */
function hidden(thing: readonly Part[], { eye, cam, bare }: View): number {
  const over = pictured(thing, cam);
  const own = eye.group < 0 ? bare.group[bare.group.length >> 1] : eye.group;
  let [all, lost] = [0, 0];
  for (let i = 0; i < WINDOW * WINDOW; i++) {
    const [x, y] = [(i % WINDOW) + 0.5 - WINDOW / 2, Math.floor(i / WINDOW) + 0.5 - WINDOW / 2];
    if (bare.group[i] === own && Math.hypot(x, y) < (WINDOW * EYE) / 2) {
      all++;
      lost += over.group[i] >= 0 && over.depth[i] > bare.depth[i] ? 1 : 0;
    }
  }
  return all === 0 ? 0 : lost / all;
}

export function shift({ parts, eyes }: Outfit, by: V3): void {
  parts.forEach((part) => (part.c = add(part.c, by)));
  eyes.forEach((eye) => (eye.at = add(eye.at, by)));
}

/**
 * Moves what is worn until it covers none of these eyes that shows without it, and tells by how much each thing was
 * moved: what is beside the face or on the brow goes further out, hair and wings further back.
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
  // Most things are nowhere near an eye, so that it need not be looked at.
  let views: View[] | undefined;
  const look = (): View[] => {
    const worn = new Set(outfits.flatMap(({ parts }) => parts));
    const body = figure.parts.filter((part) => !worn.has(part));
    return seen.map((eye) => viewOf(eye, body, yaw, pitch));
  };
  return outfits.map((outfit) => {
    const { x0, x1, y0, y1 } = seenBounds(outfit.parts, right, up);
    const places = seen.map(({ at }) => [dot(at, right), dot(at, up)]);
    if (!places.some(([x, y]) => x > x0 - size && x < x1 + size && y > y0 - size && y < y1 + size)) {
      return STILL;
    }
    views ??= look();
    const worst = (): number => Math.max(...views!.map((view) => hidden(outfit.parts, view)));
    let [least, best, moved] = [worst(), STILL, STILL];
    if (least <= COVERED) {
      return STILL;
    }
    const [x, y] = [0, 1].map((axis) => places.reduce((sum, place) => sum + place[axis], 0) / places.length);
    const aside = norm(add(mul(right, (x0 + x1) / 2 - x), mul(up, (y0 + y1) / 2 - y)));
    const step = mul(outfit.whole ? mul(out, -2) : aside, STEP * size);
    for (let i = 0; i < STEPS && least > COVERED; i++) {
      shift(outfit, step);
      moved = add(moved, step);
      const now = worst();
      if (now < least - 0.02) {
        [least, best] = [now, moved];
      }
    }
    shift(outfit, sub(best, moved));
    return best;
  });
}
