import { Ink, type Look } from "../../sculpt";
import { dot, Joint, mul, type V2, type V3, type V4 } from "../../vec";
import { bugHead } from "../bodies/bugs";
import { addEars, addHorns } from "../ears";
import { addFace, addHead } from "../heads";
import { type Build, faced, fromBehind, type Places, sideOf, type Spot, toViewer } from "../kit";
import { addArm, addLeg } from "../limbs";
import { flame, shape, type ShapeName } from "../shapes";
import { addTail } from "../tails";
import { dye, THINGS } from "../things/index";
import { MATERIALS } from "../things/materials";

/** The places that a figure's parts have offered so far. */
export type Found = Partial<Places> & { hands: Spot[] };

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
  thick: number | undefined;
  /** Whether the figure turns its back when it is seen from behind. */
  turns: boolean;
  found: Found;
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

const path = (points: number[][]): V4[] => points.map(([x, y, r, z = 0]) => [x, y, z, r]);
/** Hands and feet would be lost on dark limbs. */
const tipInk = ({ ink }: Look): Ink | undefined => (ink === Ink.DARK ? Ink.ACCENT : ink);

/** The tail that the description names; `towards` is positive for the right of the picture. */
function growTail({ b, found }: Cut, at: V3, size: number, towards: number): void {
  found.tail = { j: addTail(b, toViewer(b, at).turn(towards < 0 ? -90 : 90), size), r: size * 0.8 };
}

/** What `flow:hand` and `flow:foot` end in, and what a `flow:snake` from the tail to the neck offers. */
const FLOWS: Readonly<Record<string, (cut: Cut, through: V4[]) => void>> = {
  hand({ b, j, look, found }, through) {
    const [x, y, z, r] = through.at(-1)!;
    b.s.ball(j, [x, y, z], r * 1.55, { ...look, group: b.s.parts.at(-1)!.group, paint: undefined, ink: tipInk(look) });
    const at = j.at([x, y, z + r]);
    found.hands.push({ j: toViewer(b, at, Math.sign(dot(at, toViewer(b, O).x)) * 12), r: 5.5 });
  },
  foot({ b, j, look }, through) {
    const [x, y, z, r] = through.at(-1)!;
    b.s.ball(j, [x - r * 0.5, y, z + r * 0.4], [r * 1.7, r * 1.05, r * 1.6], { ink: tipInk(look), skin: look.skin });
  },
  snake(cut, through) {
    const { b, j, found } = cut;
    const on = (k: number): V4 => through[Math.round(k * (through.length - 1))];
    const spot = ([x, y, z, r]: V4): Spot => ({ j: toViewer(b, j.at([x, y + r * 0.85, z])), r });
    const [x, y, z, r] = on(1);
    found.back = [0.66, 0.5, 0.34, 0.18].map((k) => spot(on(k)));
    found.neck = { j: new Joint(j.at([x, y - r * 0.4, z])), r: r * 1.2 };
    found.bulk = on(0.6)[3] * 1.1;
    growTail(cut, j.at([0, 0, through[0][2]]), on(0.6)[3] * 1.2, -through[1][0] * sideOf(b, j.x));
  },
};

/** What is worn must not be turned inside out with a mirrored figure. */
const unmirrored = (b: Build, j: Joint): Joint => new Joint(j.o, mul(j.x, sideOf(b, j.x)), j.y, j.z);

function flatFace({ b, j: at, n: [deep, eye, roll = 0], name, found }: Cut): void {
  const { s, d } = b;
  const [j, side] = [unmirrored(b, at.turn(0, 0, roll)), sideOf(b, at.x)];
  const size = eye * (b.icon ? 1.2 : 1);
  if (name === "flat") {
    addFace(b, j, [size * 1.7, size * 2.4, deep * 1.05], 0, size);
  } else {
    s.eye(j, [0, 0, deep * 0.8], [0, 0, 1], side, size * 1.15 * d.eyeSize, d.eyes, -1);
    s.mark(j, [-size * 0.6 * side, -size * 0.9, deep * 0.7], [0, 0, 1], fromBehind(b) ? "corner" : d.mouth, -1);
  }
  found.head ??= { j, r: size * 1.4 };
}

/** The kinds of part. All begin with x and y; rolls are in degrees, clockwise. */
export const PARTS: Readonly<Record<string, (cut: Cut) => unknown>> = {
  // Through points x,y,radius, which may add a depth of their own: smoothly, or straight.
  flow(cut) {
    const { b, j, points, name, look } = cut;
    b.s.flow(j, path(points), look, points.length > 2 ? 3 : 1);
    FLOWS[name]?.(cut, path(points));
  },
  rod({ b, j, points, look }) {
    const group = look.group ?? b.s.newGroup();
    const through = path(points);
    through.slice(1).forEach(([x, y, z, r], i) => {
      const [px, py, pz, pr] = through[i];
      b.s.limb(j, [px, py, pz], [x, y, z], pr, r, { ...look, group });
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
  gem: ({ b, j, n: [w, h, roll = 0, d = w], look }) => b.s.gem(j.turn(0, 0, roll), O, [w, h, d], look),
  // It stands upright at a tilt of 90, and lies flat at 0.
  ring: ({ b, j, n: [r, thick, tilt = 90, roll = 0], look }) =>
    b.s.ring(j.turn(0, 0, roll).turn(0, dot(j.z, toViewer(b, O).z) > 0 ? -tilt : tilt), O, r, thick, look),
  // Outlines through points x,y: with corners, or rounded.
  flat: ({ b, j, points, thick = 1.2, look }) => b.s.blade(j, outline(points), thick, { light: 0.1, ...look }),
  sheet: ({ b, j, points, thick = 1.4, look }) => b.s.blade(j, rounded(points), thick, { light: 0.1, ...look }),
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
  // The head that the description names: its radius, how far it is lifted, turned aside and tilted. `head:feelers`.
  head({ b, j, n: [r, pitch = -3, aside = 0, tilt = 0], name, turns, found }) {
    const behind = fromBehind(b);
    // From behind it is drawn back over the shoulders, which would hide the face.
    const at = behind && turns ? toViewer(b, j.o).at([0.5, 1.5, Math.max(0, 1 - dot(j.o, toViewer(b, O).z))]) : j.o;
    const neck = new Joint(at).turn(b.now.look - (behind ? (turns ? 6 : 0) : aside), pitch, behind ? 0 : tilt);
    const head = name === "feelers" ? bugHead(b, neck, r) : addHead(b, neck, r);
    if (name !== "feelers") {
      addEars(b, head.j, head.r);
      addHorns(b, head.j, head.r, head.skull[1]);
    }
    found.head ??= { j: head.j, r: head.r };
    found.crown ??= { j: head.crown, r: head.r };
  },
  // Where the head is, if it is made of plain parts.
  crown({ j, n: [r], found }) {
    found.head ??= { j: new Joint(j.o), r };
    found.crown ??= { j: new Joint(j.o).move([0, r, 0]), r };
  },
  // The tail that the description names, and its size.
  tail: (cut) => growTail(cut, cut.j.o, cut.n[0], sideOf(cut.b, cut.j.x)),
  // Where things of this size are worn: `place:crown`, `place:top`, `place:wings`.
  place({ b, j, n: [r, roll = 0], name, found }) {
    const spots = (along: number[]): Spot[] => along.map((k) => ({ j: new Joint(j.at([k * r, 0, 0])), r }));
    if (name === "crown") {
      found.crown = { j: unmirrored(b, j.turn(0, 0, roll)), r };
    } else if (name === "top") {
      found.back = spots([-0.7, 0, 0.7, 1.4]);
    } else {
      found.shoulders = spots([0.5, -0.5]);
    }
  },
  // Eyes and mouth on whatever is there: how far its surface is, and the size of an eye. They look round on a ball;
  // a `face:flat` lies in the picture, and a `face:side` has one eye, as a fish does.
  face(cut) {
    const { b, j, name, found } = cut;
    const [r, eye = 6] = cut.n;
    if (name) {
      return flatFace(cut);
    }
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
