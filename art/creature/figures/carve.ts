import { DIM, Ink, Kind, type Look, type Paint, type Part, seenBounds, Skin } from "../../sculpt";
import { dot, Joint, mul, type V2, type V3 } from "../../vec";
import { type Build, fromBehind, type Places, sideOf, type Spot, toViewer, wave } from "../kit";
import { coat, type MarksName } from "../marks";
import type { Figure, Stroke } from "./figure";
import { type Found, PARTS } from "./parts";
import { BROAD, patterned } from "./patterns";

const O: V3 = [0, 0, 0];
const GROUND = new Joint();

/** How a figure is turned as a foe and as one's own; a sketch turns itself to whoever looks. */
export const YAWS: Partial<Record<Figure["stance"], V2>> = { side: [-68, 135], front: [-14, 156] };

/** Parts further back than this are a backdrop: they stay behind the creature from whichever side it is seen. */
const BACKDROP = -8;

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

/** Whether the face of a sketch says that it is drawn from the front and not from the flank. */
const isSquare = ({ name, flags, points }: Stroke): boolean =>
  flags.has("square") || (name !== "side" && !flags.has("flank") && Math.abs(points[0][0]) <= 3);

/** The plane that a stroke is drawn in, on the creature's one side or its other. */
function plane(b: Build, { stance, strokes }: Figure, { z, flags }: Stroke, other: boolean): Joint {
  const stays = z <= BACKDROP || flags.has("through");
  if (stance === "sketch") {
    const face = strokes.find(({ kind }) => kind === "face" || kind === "head");
    if (fromBehind(b) && face && isSquare(face)) {
      const j = toViewer(b, O).turn(-22);
      return new Joint(O, mul(j.x, other ? 1 : -1), j.y, stays ? j.z : mul(j.z, -1));
    }
    // A face that is made of plain parts cannot turn away.
    const away = face ? 43 : 26;
    const tailward = sideOf(b, [0, 0, -1]);
    const j = toViewer(b, O).turn(-tailward * (fromBehind(b) ? away : 16));
    return new Joint(O, mul(j.x, other ? -tailward : tailward), j.y, j.z);
  }
  const profile = stance === "side";
  const { x, y, z: out } = GROUND.turn(profile ? 90 : 0);
  const away = (fromBehind(b) && (profile || stays)) !== (profile && other);
  return new Joint(O, other && !profile ? mul(x, -1) : x, y, away ? mul(out, -1) : out);
}

/** Where a point is at this moment: what is higher moves more with a breath, and the feet stay where they are. */
function breathing(b: Build, { stance }: Figure, other: boolean): (x: number, y: number) => V2 {
  const way = other ? -1 : 1;
  return stance === "sketch"
    ? (x, y) => [x + way * wave(b, 0.25 + (way * x) / 90) * y * 0.014, y * (1 + b.now.breath * 0.016)]
    : (x, y) => [x, y * (1 + b.now.breath * 0.011)];
}

/** The marks of the creature's coat on a part; on a solid one they leave room for a face. */
function coated({ d }: Build, { kind, name }: Stroke): Paint | undefined {
  const long = kind === "flow" || kind === "rod";
  const marks = coat(d.marks as MarksName, long ? "tail" : "trunk", "none");
  if (name === "snake") {
    return (u, v, w, f) => (v < -0.5 ? Ink.PALE + (Math.sin(w * 40) > 0.6 ? DIM : 0) : marks(u, v, w * 1.7, f));
  }
  const aside: Paint = (u, v, w, f) => (w > 0.5 && Math.hypot(u + 0.1, v) < 0.72 ? undefined : marks(u, v, w, f));
  return long ? marks : kind === "flat" || kind === "sheet" ? undefined : aside;
}

function lookOf(b: Build, { stance }: Figure, stroke: Stroke): Look {
  const { kind, ink, skin, pattern } = stroke;
  const shown = pattern && (!b.icon || BROAD.has(pattern[0]));
  const look: Look = { ...(ink === undefined ? {} : { ink }), skin };
  if (shown) {
    look.paint = patterned(...pattern, ink ?? Ink.BODY);
  }
  if (stance === "sketch") {
    const long = kind === "flow" || kind === "rod";
    look.paint ??= ink === undefined && !pattern ? coated(b, stroke) : undefined;
    look.melt = long ? 0.4 : 0;
    // Only limbs are furry: the rest is what the creature sits in, or is made of.
    look.skin ??= b.s.skin === Skin.FUR && (ink !== undefined || !long) ? Skin.SOFT : undefined;
  }
  return look;
}

function addStroke(b: Build, figure: Figure, stroke: Stroke, other: boolean, look: Look, found: Found): void {
  const { kind, name, points, z, fan, flags, thick } = stroke;
  const row = stroke.row ?? stroke.rank;
  const [[x0, y0]] = points;
  const [px, py] = stroke.about ?? [x0, y0];
  const swing = flags.has("sway") ? wave(b, 0.1) * 4 : 0;
  const now = breathing(b, figure, other);
  const first = now(x0, y0);
  for (let i = 0; i < (fan ?? row ?? [1])[0]; i++) {
    const k = (fan?.[2] ?? row?.[3] ?? 1) ** i;
    const j = plane(b, figure, stroke, other)
      .move([...now(px + (row?.[1] ?? 0) * i, py + (row?.[2] ?? 0) * i), z - (stroke.rank ? 0 : i * FANNED)])
      .turn(0, 0, (fan?.[1] ?? 0) * i + swing)
      .move([x0 - px, y0 - py, 0]);
    const own = points.map(([x, y, ...rest]) => [
      ...now(x, y).map((value, axis) => (value - first[axis]) * k),
      ...rest.map((value, at) => (at < (SIZES[kind] ?? 1) ? value * k : value)),
    ]);
    PARTS[kind]({ b, j, n: own[0].slice(2), points: own, name, thick, look, turns: figure.stance !== "sketch", found });
  }
}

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

/** A sketch has no trunk to speak of: it wears things about its head, and a shell on its first solid part. */
function placesAbout(b: Build, { head, hands }: Found): Omit<Places, "head"> {
  const { j, r } = head!;
  const behind = (k: number): Spot => ({ j: j.move([0, r * k, -r]).turn(0, 60), r: r * 0.8 });
  const solid = b.s.parts.find(({ kind }) => kind !== Kind.LIMB && kind !== Kind.BLADE);
  // The left hand is the one nearer its tail.
  const across = (hand: Spot): number => dot(hand.j.o, toViewer(b, O).x) * sideOf(b, [0, 0, -1]);
  const sorted = hands.toSorted((p, q) => across(q) - across(p));
  return {
    crown: { j: j.move([0, r * 1.2, 0]), r },
    back: [0.8, 0.4, 0, -0.4].map(behind),
    bulk: r * 0.9,
    ...(solid ? { shell: { j: toViewer(b, solid.c), r: solid.r } } : {}),
    ...(hands.length > 0 ? { hands: [sorted[0], sorted.at(-1)!] } : {}),
  };
}

export function carve(b: Build, figure: Figure): Places {
  const { s } = b;
  const found: Found = { hands: [] };
  const sketched = figure.stance === "sketch";
  const trunk = s.newGroup();
  let trunkParts = 0;
  for (const stroke of figure.strokes.filter(({ flags }) => !(b.icon && flags.has("fine")))) {
    const { flags } = stroke;
    const look = lookOf(b, figure, stroke);
    if (flags.has("melt")) {
      Object.assign(look, { group: s.parts.at(-1)!.group, melt: 2.4 });
    } else if (flags.has("join") || (trunkParts === 0 && !sketched)) {
      Object.assign(look, { group: trunk, melt: 3 });
    }
    for (const other of flags.has("both") ? [false, true] : [false]) {
      addStroke(b, figure, stroke, other, look, found);
    }
    trunkParts ||= s.parts.length;
  }
  const { hands, ...named } = found;
  const usual = sketched
    ? placesAbout(b, found)
    : { ...placesOn(s.parts.slice(0, trunkParts), figure.stance === "side"), ...(hands.length > 1 ? { hands } : {}) };
  return { ...usual, ...named } as Places;
}
