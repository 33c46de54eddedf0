import { type Camera, cameraAxes } from "../render";
import { Kind, type Sculpt, seenBounds, Skin } from "../sculpt";
import { add, dot, len, mul, norm, sub, type V3 } from "../vec";
import { BEARINGS } from "./bodies/bearings";
import { BIRD_NAMES } from "./bodies/birds";
import { GLASS_NAMES } from "./bodies/glassware";
import { SKIRT_NAMES } from "./bodies/gowns";
import { LARVA_NAMES } from "./bodies/larvae";
import { CRAWLERS } from "./figures/ordinary/crawlers";
import { GREENS } from "./figures/ordinary/greens";
import { SERPENTS } from "./figures/ordinary/serpents";
import { SPOOKS } from "./figures/ordinary/spooks";
import { STONES } from "./figures/ordinary/stones";
import { SWIMMERS } from "./figures/ordinary/swimmers";
import { WARES } from "./figures/ordinary/wares";
import { type Build, sideOf, toViewer } from "./kit";
import type { Species } from "./species";

/** Drawings of an idle movement; one more is the first with the eyes shut. */
export const DRAWINGS = 4;

type EachDrawing = readonly [0, number, number, number];

/** What a whole body does while it waits, on top of what its breath, tail, ears and wings do. */
interface Gait {
  /** The drawing shown in each frame, at 17 frames a second; 4 is the blink. 1 and 3 are the two extremes, and never meet. */
  score: string;
  /** The rest is in hundredths of its height: how much taller it is, and higher above the ground. */
  stretch?: EachDrawing;
  lift?: EachDrawing;
  /** How far its top goes forward: stiffly about its feet, or bending like a stalk. */
  rock?: EachDrawing;
  bend?: EachDrawing;
  /** A wave that runs from head to tail, and one that runs up from the ground. */
  swim?: number;
  writhe?: number;
  /** Degrees that its wings beat, where that is more than their breathing. */
  beat?: number;
}

// oxfmt-ignore
const GAITS = {
  breathe: { score: "0000111222233344001112222333",       stretch: [0, 1.5, 0.5, -1.5] },
  heave:   { score: "0004400001111111122222233333333",    stretch: [0, 2, 1.5, -1.5] },
  bounce:  { score: "0000044000033301122333011220",       stretch: [0, 3.5, 1, -6] },
  spar:    { score: "000111223330044111223333",           stretch: [0, 0.5, -1, -3.5], rock: [0, -1, 2, 3.5] },
  peck:    { score: "0000440000011112233223300000",       rock: [0, -3, 3, 8] },
  flutter: { score: "001122334411223300112233",           beat: 11 },
  scuttle: { score: "0000440000110330110332222200",       rock: [0, 4, 0, -4], stretch: [0, -1, -4, 1] },
  creep:   { score: "000111112222233333000440000",        stretch: [0, 3, 1, -5], bend: [0, -5, 1, 6] },
  sway:    { score: "044001111111112222333333333300",     bend: [0, 5.5, 0.5, -5] },
  drift:   { score: "004400011111112222222233333333",     lift: [0, 2, 5, 4], bend: [0, 3, 0, -3] },
  swim:    { score: "0001111222333304401112222333",       swim: 2.8 },
  writhe:  { score: "0001111222333300441112222333",       writhe: 2.4 },
  wobble:  { score: "000004400000111233321112333",        rock: [0, 4.5, 1, -4.5] },
} satisfies Record<string, Gait>;

type GaitName = keyof typeof GAITS;

const words = (text: string): string[] => text.split(" ");

// oxfmt-ignore
const BODIES_OF: readonly (readonly [GaitName, readonly string[]])[] = [
  ["heave",   words("bear bull titan sauropod tortoise croc ogre brute golem boulders crystals cairn")],
  ["bounce",  words("ball mouse hopper chick heap globe pillow mitten bulb")],
  ["spar",    words("fighter imp monkey raptor notabird paverbuster wokmaster roselunge lampwrestler")],
  ["peck",    BIRD_NAMES],
  ["flutter", words("bat moth bee dragonfly icebat bumbler darter gadfly deltamoth swallowtail")],
  ["scuttle", [...words("beetle mantis spider scorpion crab fiddler lobster"), ...Object.keys(CRAWLERS)]],
  ["creep",   [...words("grub snail"), ...LARVA_NAMES]],
  ["sway",    [...words("bloom mushroom cactus tangle dancer gown"), ...SKIRT_NAMES, ...Object.keys(GREENS)]],
  ["drift",   [...words("cloak blaze nimbus jelly brolly fairy grin notrain afterthought lastact firstwish scales stormsiren facets centrepiece lampwitch"), ...Object.keys(SPOOKS)]],
  ["swim",    [...words("minnow puffer pike eel whale koi slider skyisland dunewing"), ...Object.keys(SWIMMERS)]],
  ["writhe",  [...words("coil burrower seahorse mermaid octopus"), ...Object.keys(SERPENTS)]],
  ["wobble",  [...words("penguin locker chest can slab wheel hive post envelope vessel dome"), ...GLASS_NAMES, ...Object.keys({ ...WARES, ...STONES })]],
];

/** The first row that names a body holds. */
const BY_BODY = new Map(
  BODIES_OF.toReversed().flatMap(([gait, bodies]) => bodies.map((body) => [body, gait] as const)),
);

export function gaitOf({ design: { body, pose, skin }, youth, size }: Species): Gait {
  const own = BY_BODY.get(body);
  if (own === "peck" && (pose === "fly" || BEARINGS[pose]?.air)) {
    return GAITS.flutter;
  }
  // Grown stone does not fidget, and cubs can never keep still.
  if (size >= 3 || (skin === Skin.STONE && youth < 0.4)) {
    return GAITS[own === "drift" || own === "swim" || own === "flutter" ? own : "heave"];
  }
  return GAITS[own ?? (youth > 0.8 ? "bounce" : "breathe")];
}

/** Gives a finished figure the posture that its gait has at this moment. Its feet stay where they are. */
export function stir(b: Build, { stretch, lift, rock, bend, swim = 0, writhe = 0 }: Gait): void {
  const { phase } = b.now;
  const drawing = Math.round(phase * DRAWINGS) % DRAWINGS;
  if (drawing === 0) {
    return;
  }
  const { x: right, y: up } = toViewer(b, [0, 0, 0]);
  const { x0, x1, y0, y1 } = seenBounds(b.s.parts, right, up);
  const [high, ahead] = [y1 - y0, mul(right, sideOf(b, [0, 0, 1]))];
  const [taller, higher, rocked, bent] = [stretch, lift, rock, bend].map((each) => (each?.[drawing] ?? 0) / 100);
  const middle = ((x0 + x1) / 2) * dot(ahead, right);
  // The first drawing is the figure as it was built, so a wave is measured from where it is then.
  const ripple = (along: number): number => Math.sin(along + phase * Math.PI * 2) - Math.sin(along);
  warp(b.s, (at) => {
    const [x, y] = [dot(at, ahead) - middle, Math.max(0, at[1] - y0)];
    const free = Math.min(1, (y / high) * 4);
    const forward =
      y * (rocked + (bent * y) / high) -
      x * taller * 0.5 * free +
      ripple((-y / high) * 5) * writhe * free * high * 0.01;
    const upward =
      y * taller + high * higher - x * rocked * free + ripple((x / (x1 - x0)) * 5) * swim * free * high * 0.01;
    return add(at, add(mul(ahead, forward), mul(up, upward)));
  });
}

/** The most pixels that what floats may be above or below its first drawing. */
const HOVER = 2;

/** The camera for a later drawing. A small figure is much enlarged, and its hovering with it, until it would hop. */
export function steadied(cam: Camera, first: Sculpt, later: Sculpt): Camera {
  const { right, up } = cameraAxes(cam.yaw, cam.pitch);
  const [from, to] = [first, later].map(({ parts }) => [seenBounds(parts, right, up).y0, dot(parts[0].c, up)]);
  // Only as far as both its lowest point and its trunk have gone: a wing that beats is no hovering.
  const [less, more] = to.map((y, i) => (y - from[i]) * cam.scale).sort((a, b) => a - b);
  return { ...cam, y: cam.y + Math.max(0, less - HOVER) + Math.min(0, more + HOVER) };
}

/** Moves every part to where `moved` takes its middle, and turns and stretches it as the space around it is. */
function warp({ parts, eyes, marks }: Sculpt, moved: (at: V3) => V3): void {
  const without = (v: V3, axis: V3): V3 => sub(v, mul(axis, dot(v, axis)));
  for (const part of parts) {
    const { c, r, kind } = part;
    part.c = moved(c);
    if (kind === Kind.LIMB) {
      part.b = sub(moved(add(c, part.b)), part.c);
      continue;
    }
    const [x, y, z] = [part.x, part.y, part.z].map((axis) =>
      mul(sub(moved(add(c, mul(axis, 4))), moved(sub(c, mul(axis, 4)))), 1 / 8),
    );
    part.y = norm(y);
    part.x = norm(without(x, part.y));
    part.z = norm(without(without(z, part.y), part.x));
    if (kind === Kind.BLADE) {
      part.outline = part.outline!.map((value, i) => value * len(i % 2 ? y : x));
    } else {
      part.r = [r[0] * len(x), r[1] * len(y), r[2] * len(kind === Kind.DRUM ? x : z)];
    }
  }
  [...eyes, ...marks].forEach((each) => (each.at = moved(each.at)));
}
