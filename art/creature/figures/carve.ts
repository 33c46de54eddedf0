import { Ink, type Look, type Part, seenBounds } from "../../sculpt";
import { dot, Joint, mul, type V2, type V3, type V4 } from "../../vec";
import { addEars, addHorns } from "../ears";
import { addFace, addHead } from "../heads";
import { type Build, faced, fromBehind, type Places, type Spot, toViewer, wave } from "../kit";
import { addArm, addLeg } from "../limbs";
import { flame, shape, type ShapeName } from "../shapes";
import { dye, THINGS } from "../things/index";
import { MATERIALS } from "../things/materials";
import type { Figure, Stroke } from "./figure";
import { BROAD, patterned } from "./patterns";

/** One copy of a stroke, ready to be built. */
interface Cut {
  b: Build;
  /** At the stroke's first point. */
  j: Joint;
  /** The numbers of the first point after x and y. */
  n: number[];
  /** All points, measured from the first. */
  points: number[][];
  name: string;
  look: Look;
  /** The places found so far. */
  found: { head?: Spot; crown?: Spot; hands: Spot[] };
}

const O: V3 = [0, 0, 0];
const GROUND = new Joint();
const outline = (points: number[][]): V2[] => points.map(([x, y]) => [x, y]);

/** Cuts every corner but the first; a point with a third number stays sharp too. */
const rounded = (points: number[][]): V2[] =>
  points.flatMap(([x, y, sharp], i): V2[] =>
    sharp || i === 0
      ? [[x, y]]
      : [points[i - 1], points[(i + 1) % points.length]].map(([px, py]) => [x + (px - x) * 0.27, y + (py - y) * 0.27]),
  );

/** The kinds of part. All begin with x and y; rolls are in degrees, clockwise. */
const PARTS: Readonly<Record<string, (cut: Cut) => unknown>> = {
  // Through points x,y,radius, which may add a depth of their own: smoothly, or straight.
  flow: ({ b, j, points, look }) =>
    b.s.flow(
      j,
      points.map(([x, y, r, z = 0]): V4 => [x, y, z, r]),
      look,
      points.length > 2 ? 3 : 1,
    ),
  rod({ b, j, points, look }) {
    const group = look.group ?? b.s.newGroup();
    points.slice(1).forEach(([x, y, r], i) => {
      const [px, py, pr] = points[i];
      b.s.limb(j, [px, py, 0], [x, y, 0], pr, r, { ...look, group });
    });
  },
  ball: ({ b, j, n: [w, h = w, d = Math.min(w, h), roll = 0], look }) =>
    b.s.ball(j.turn(0, 0, roll), O, [w, h, d], look),
  // The upper half of a ball.
  dome: ({ b, j, n: [w, h, d, roll = 0], look }) => b.s.ball(j.turn(0, 0, roll), O, [w, h, d], { ...look, cut: 0 }),
  box: ({ b, j, n: [w, h, d, roll = 0], look }) =>
    b.s.block(j.turn(0, 0, roll), O, [w, h, d], Math.min(w, h, d) * 0.25, look),
  drum: ({ b, j, n: [low, half, high, roll = 0], look }) => b.s.drum(j.turn(0, 0, roll), O, low, half, high, 0.4, look),
  disc: ({ b, j, n: [r, half = 1], look }) => b.s.drum(j.turn(0, 90), O, r, half, r, 0.4, look),
  gem: ({ b, j, n: [w, h, roll = 0], look }) => b.s.gem(j.turn(0, 0, roll), O, [w, h, w], look),
  // It stands upright at a tilt of 90, and lies flat at 0.
  ring: ({ b, j, n: [r, thick, tilt = 90, roll = 0], look }) =>
    b.s.ring(j.turn(0, 0, roll).turn(0, dot(j.z, toViewer(b, O).z) > 0 ? -tilt : tilt), O, r, thick, look),
  // Outlines through points x,y: with corners, or rounded.
  flat: ({ b, j, points, look }) => b.s.blade(j, outline(points), 1.2, { light: 0.1, ...look }),
  sheet: ({ b, j, points, look }) => b.s.blade(j, rounded(points), 1.4, { light: 0.1, ...look }),
  shape: ({ b, j, n: [w, h, roll = 0], name, look }) =>
    b.s.blade(j.turn(0, 0, roll), shape(name as ShapeName, w, h), 1, { light: 0.1, ...look }),
  flame: ({ b, j, n: [w, h, roll = 0], look }) =>
    b.s.blade(j.turn(0, 0, roll), flame(w, h, b.now.phase + j.o[1] * 0.13), 0.8, { ink: Ink.GLOW, ...look }),
  thing({ b, j, n: [r, roll = 0], name, look }) {
    const before = b.s.parts.length;
    THINGS[name](b, { j: faced(b, j.turn(0, 0, roll)), r }, 0);
    dye(b.s.parts.slice(before), look.ink ?? MATERIALS.get(name));
  },
  // From the hip x,y,thickness to the foot x,y; `leg:hind` has a hock.
  leg: ({ b, j, n: [r], points: [, [x, y]], name }) =>
    addLeg(b, GROUND, j.o, j.at([x, y, 0]), { r, thigh: name ? 2 : 1.5, hind: name === "hind" }),
  // From the shoulder x,y,thickness over the elbow to the hand; `arm:claw`, `arm:fist`.
  arm({ b, j, n: [r], points: [, elbow, hand], name, found }) {
    const { o } = addArm(b, GROUND, j.o, j.at([elbow[0], elbow[1], 1]), j.at([hand[0], hand[1], 4]), r, name || "mitt");
    found.hands.push({ j: toViewer(b, o), r: Math.max(5.6, r * 2) });
  },
  // The head that the description names: its radius, how far it is lifted and how far turned aside.
  head({ b, j, n: [r, pitch = -3, aside = 0], found }) {
    // From behind it is drawn back over the shoulders, which would hide the face.
    const at = fromBehind(b) ? toViewer(b, j.o).at([0, 0, Math.max(0, 4 - dot(j.o, toViewer(b, O).z))]) : j.o;
    const head = addHead(b, new Joint(at).turn(b.now.look - (fromBehind(b) ? 8 : aside), pitch), r);
    addEars(b, head.j, head.r);
    addHorns(b, head.j, head.r, head.skull[1]);
    found.head ??= { j: head.j, r: head.r };
    found.crown ??= { j: head.crown, r: head.r };
  },
  // Where the head is, if it is made of plain parts.
  crown({ j, n: [r], found }) {
    found.head ??= { j: new Joint(j.o), r };
    found.crown ??= { j: new Joint(j.o).move([0, r, 0]), r };
  },
  // Eyes and mouth on whatever is there: its radius, and the size of an eye.
  face({ b, j, n: [r, eye = 6], found }) {
    const turned = new Joint(j.o).turn(b.now.look + (fromBehind(b) ? -14 : 12));
    addFace(b, turned, [r, r, r], 0.05, eye, undefined, b.icon ? 0.55 : 0.42);
    if (b.icon) {
      // The mouth would run into the eyes.
      b.s.marks.pop();
    }
    found.head ??= { j: turned, r };
    found.crown ??= { j: new Joint(j.o).move([0, r, 0]), r };
  },
};

/** Parts further back than this are a backdrop: they stay behind the creature from whichever side it is seen. */
const BACKDROP = -8;

/** The plane that a stroke is drawn in, on the creature's one side or its other. */
function plane(b: Build, { profile }: Figure, { z }: Stroke, other: boolean): Joint {
  const { x, y, z: out } = GROUND.turn(profile ? 90 : 0);
  const away = (fromBehind(b) && (profile || z <= BACKDROP)) !== (profile && other);
  return new Joint(O, other && !profile ? mul(x, -1) : x, y, away ? mul(out, -1) : out);
}

function addStroke(b: Build, stage: Joint, stroke: Stroke, look: Look, found: Cut["found"]): void {
  const { kind, name, points, z, fan, row, flags } = stroke;
  const [[x0, y0]] = points;
  const [px, py] = stroke.about ?? [x0, y0];
  const swing = flags.has("sway") ? wave(b, 0.1) * 2.5 : 0;
  // What is higher rises more with a breath; the feet stay where they are.
  const risen = (y: number): number => y * (1 + b.now.breath * 0.011);
  for (let i = 0; i < (fan ?? row ?? [1])[0]; i++) {
    const k = (fan?.[2] ?? row?.[3] ?? 1) ** i;
    const j = stage
      .move([px + (row?.[1] ?? 0) * i, risen(py + (row?.[2] ?? 0) * i), z - (fan || row ? i * FANNED : 0)])
      .turn(0, 0, (fan?.[1] ?? 0) * i + swing)
      .move([x0 - px, y0 - py, 0]);
    const own = points.map(([x, y, ...rest]) => [
      (x - x0) * k,
      risen(y - y0) * k,
      ...rest.map((value, at) => (at < (SIZES[kind] ?? 1) ? value * k : value)),
    ]);
    PARTS[kind]({ b, j, n: own[0].slice(2), points: own, name, look, found });
  }
}

/** Each copy lies so much behind the one before, which draws a line between them. */
const FANNED = 1.6;
/** How many of a part's numbers are lengths, where it is more than one; the rest are angles. */
const SIZES: Readonly<Record<string, number>> = {
  ball: 3,
  dome: 3,
  box: 3,
  drum: 3,
  gem: 2,
  ring: 2,
  shape: 2,
  flame: 2,
};

/** Where things are worn, as far as the trunk tells. */
function placesOn(trunk: readonly Part[], profile: boolean): Omit<Places, "head" | "crown"> {
  const stage = GROUND.turn(profile ? 90 : 0);
  const { x0, x1, y0, y1 } = seenBounds(trunk, stage.x, stage.y);
  const [w, h] = [(x1 - x0) / 2, (y1 - y0) / 2];
  const middle = new Joint(stage.at([x0 + w, y0 + h, 0]));
  const r = Math.min(w, h, 12);
  const along = [0.6, 0.2, -0.2, -0.6];
  return {
    back: along.map((q) => ({ j: profile ? middle.move([0, h, w * q]) : middle.move([0, h * q, -r]).turn(0, 70), r })),
    shoulders: [1, -1].map((x) => ({ j: middle.move([x * (profile ? r : w) * 0.7, h * 0.7, -2]), r })),
    shell: { j: middle, r: profile ? [r, h, w] : [w, h, r] },
    bulk: r,
  };
}

export function carve(b: Build, figure: Figure): Places {
  const found: Cut["found"] = { hands: [] };
  const trunk = b.s.newGroup();
  let trunkParts = 0;
  for (const stroke of figure.strokes.filter(({ flags }) => !(b.icon && flags.has("fine")))) {
    const { ink, skin, pattern, flags } = stroke;
    const look: Look = {
      ...(ink === undefined ? {} : { ink }),
      ...(flags.has("join") || trunkParts === 0 ? { group: trunk, melt: 3 } : {}),
      skin,
      paint: pattern && (!b.icon || BROAD.has(pattern[0])) ? patterned(...pattern, ink ?? Ink.BODY) : undefined,
    };
    for (const other of flags.has("both") ? [false, true] : [false]) {
      addStroke(b, plane(b, figure, stroke, other), stroke, look, found);
    }
    trunkParts ||= b.s.parts.length;
  }
  return {
    ...placesOn(b.s.parts.slice(0, trunkParts), figure.profile),
    ...(found.hands.length > 1 ? { hands: found.hands } : {}),
    head: found.head!,
    crown: found.crown!,
  };
}
