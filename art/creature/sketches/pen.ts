/*
 * Turns a list of strokes into shapes on a build, and returns the places they offer, such as head,
 * crown, back and hands. One Pen serves a single drawing: `sketch` feeds it the strokes in order,
 * then asks for the places. Order matters, because a melting stroke joins the group of the one
 * before it, and a face lies on the last solid noted. Positions are mirrored and swayed by `at`,
 * while ink, pattern and skin are settled for each stroke in `look`.
 */
import { DIM, Ink, type Look, type Paint, Skin } from "../../sculpt";
import { Joint, type V2, type V3, type V4 } from "../../vec";
import { bugHead } from "../bodies/bugs";
import { addEars, addHorns } from "../ears";
import { addFace, addHead } from "../heads";
import { addFlame, type Build, fromBehind, type Places, rayed, sideOf, type Spot, toViewer, wave } from "../kit";
import { coat, type MarksName } from "../marks";
import { addTail } from "../tails";
import type { Stroke } from "./strokes";

const { BODY, PALE, ACCENT, DARK, GLOW, TRIM } = Ink;

const LINES = new Set(["line", "rod", "arm", "leg", "snake"]);
const FEELERS = new Set(["bug", "ant", "fly", "mantis"]);
/**
 * The second remainder keeps the fraction between 0 and 1 for negative t, so a pattern runs on
 * evenly through the middle: t -0.3 with n 2 gives -0.6, then 0.4, which is inside a share of
 * 0.45.
 */
const every = (t: number, n: number, share: number): boolean => (((t * n) % 1) + 1) % 1 < share;

/** What `#pattern` paints on a stroke of this ink; `along` runs up a solid and down the length of a line. */
const PATTERNS: Readonly<Record<string, (ink: Ink, u: number, along: number, w: number) => number | undefined>> = {
  plain: () => undefined,
  belly: (_ink, _u, v) => (v < -0.25 ? PALE : undefined),
  bands: (ink, _u, v) => (every(v, 1.6, 0.45) ? (ink === ACCENT || ink === TRIM ? PALE : ACCENT) : undefined),
  ribs: (ink, _u, v) => (every(v, 3, 0.28) ? ink + DIM : undefined),
  staves: (ink, u) => (every(u + 0.05, 2.5, 0.24) ? ink + DIM : undefined),
  stripes: (ink, u) => (every(u + 0.15, 1.7, 0.5) ? (ink === ACCENT || ink === TRIM ? PALE : ACCENT) : undefined),
  checks: (ink, u, v) => (every(u, 2, 0.5) === every(v, 2, 0.5) ? (ink === BODY ? PALE : ink + DIM) : undefined),
  panes: (_ink, u, v, w) => (w > 0.7 && every(u + 0.83, 1.5, 0.5) && Math.abs(v) < 0.45 ? GLOW : undefined),
  rim: (_ink, _u, v) => (v > 0.62 ? TRIM : undefined),
  swirl: (ink, u, v) =>
    Math.abs(Math.sin((Math.hypot(u, v) * 9 + Math.atan2(v, u)) / 2)) < 0.26 ? ink + DIM : undefined,
};

/** Draws one sketch for one moment, and notes the places that its strokes offer. */
class Pen {
  private readonly plane: Joint;
  /** 1 when the tail is to the right of the picture. */
  private readonly side: number;
  private readonly places: Partial<Places> = {};
  private readonly hands: { x: number; spot: Spot }[] = [];
  private group = 0;
  /** Where the last solid lies in depth, and how deep it is. */
  private solid: V2 = [0, 0];

  constructor(private readonly b: Build) {
    this.side = sideOf(b, [0, 0, -1]);
    this.plane = toViewer(b, [0, 0, 0]).turn(-this.side * (fromBehind(b) ? 36 : 16));
  }

  /** All of it breathes and sways, the more the higher up. */
  private at(x: number, y: number, z: number): V3 {
    const { b } = this;
    // Sway and breath both scale with y, so whatever stands at y 0 stays put. The sway is added
    // before mirroring, so it flips with the picture.
    return [(x + wave(b, 0.25 + x / 90) * y * 0.014) * this.side, y * (1 + b.now.breath * 0.016), z];
  }

  private joint({ points: [[x, y]], z, lean }: Stroke): Joint {
    return this.plane.move(this.at(x, y, z)).turn(0, 0, lean * this.side);
  }

  private look({ kind, ink = BODY, pattern, melts }: Stroke): Look {
    const { s, d } = this.b;
    // A melting stroke keeps the current group instead of opening a new one, so it must come
    // straight after what it joins.
    this.group = melts ? this.group : s.newGroup();
    const line = LINES.has(kind);
    const marks = coat(d.marks as MarksName, line ? "tail" : "trunk", "none");
    // The coat's marks leave room for a face in the middle of a solid.
    const aside: Paint = (u, v, w, f) => (w > 0.5 && Math.hypot(u + 0.1, v) < 0.72 ? undefined : marks(u, v, w, f));
    let paint = ink !== BODY || kind === "flat" ? undefined : line ? marks : aside;
    if (pattern === "rays") {
      paint = rayed(ink, 7);
    } else if (pattern) {
      // Lines are patterned down their length, so they pass w in place of v. Belly keeps v, or it
      // would pale one end of a line instead of its underside.
      paint = (u, v, w) =>
        PATTERNS[pattern](ink, u, line && pattern !== "belly" ? w * 1.3 : kind === "disc" ? w : v, w);
    } else if (kind === "snake") {
      paint = (u, v, w, f) => (v < -0.5 ? PALE + (Math.sin(w * 40) > 0.6 ? DIM : 0) : marks(u, v, w * 1.7, f));
    }
    const skin = s.skin === Skin.FUR && (ink !== BODY || !line) ? Skin.SOFT : s.skin;
    return { ink, paint, skin, group: this.group, melt: melts ? 2.4 : line ? 0.4 : 0 };
  }

  private drawSolid(stroke: Stroke): void {
    const { s } = this.b;
    const [w, h = w, deep] = stroke.points[1];
    // Left-out sizes are filled in: `13,7` gives 13,7,7 and a lone `6` gives 6,6,6.
    const r: V3 = [w, h, deep ?? Math.min(w, h)];
    const [j, look] = [this.joint(stroke), this.look(stroke)];
    const round = Math.min(...r) * 0.26;
    const solids: Record<string, () => unknown> = {
      ball: () => s.ball(j, [0, 0, 0], r, look),
      gem: () => s.gem(j, [0, 0, 0], r, look),
      box: () => s.block(j, [0, 0, 0], r, round, look),
      drum: () => s.drum(j, [0, 0, 0], w, h, deep ?? w, Math.min(round, 0.8), look),
      disc: () => s.drum(j.turn(0, 90), [0, 0, 0], w, h, w, Math.min(round, 0.8), look),
      ring: () => s.ring(j.turn(0, -8), [0, 0, 0], w, h, look),
      hoop: () => s.ring(j.turn(0, 90), [0, 0, 0], w, h, look),
    };
    solids[stroke.kind]();
    // Kept for a face that may follow. A drum counts as the mean of its first and third sizes, so
    // `7,6,12` is 9.5 deep.
    this.solid = [stroke.z, stroke.kind === "drum" ? (w + (deep ?? w)) / 2 : stroke.kind === "gem" ? r[2] * 0.7 : r[2]];
    this.places.shell ??= { j, r };
  }

  private drawLine(stroke: Stroke): void {
    const { b, plane } = this;
    const { kind, points } = stroke;
    const path = points.map(([x, y, r, z = 0]): V4 => [...this.at(x, y, z + stroke.z), r]);
    const [x, y, z, r] = path.at(-1)!;
    const look = this.look(stroke);
    b.s.flow(plane, path, look, kind === "rod" || path.length < 3 ? 1 : path.length > 8 || r < 1.6 ? 2 : 3);
    if (kind === "arm") {
      b.s.ball(plane, [x, y, z], r * 1.55, { ...look, paint: undefined, ink: look.ink === DARK ? ACCENT : look.ink });
      const j = toViewer(b, plane.at([x, y, z + r]), Math.sign(x) * 12);
      // The path is already mirrored; multiplying by side again gives back the picture's own x,
      // which `finish` sorts by.
      this.hands.push({ x: x * this.side, spot: { j, r: 5.5 } });
    } else if (kind === "leg") {
      const ink = look.ink === DARK ? ACCENT : look.ink;
      b.s.ball(plane, [x - r * 0.5 * this.side, y, z + r * 0.4], [r * 1.7, r * 1.05, r * 1.6], {
        ink,
        skin: look.skin,
      });
    } else if (kind === "snake") {
      // Picks the path point nearest to a share of the way along: of 10 points, 0.66 takes index
      // 6. A snake must be written from tail to neck, since the tail goes on its first point and
      // the neck on its last.
      const on = (k: number): V4 => path[Math.round(k * (path.length - 1))];
      const spot = ([px, py, pz, pr]: V4): Spot => ({ j: plane.move([px, py + pr * 0.85, pz]), r: pr });
      this.places.back = [0.66, 0.5, 0.34, 0.18].map((k) => spot(on(k)));
      this.places.neck = { j: new Joint(plane.at([x, y - r * 0.4, z])), r: r * 1.2 };
      this.places.bulk = on(0.6)[3] * 1.1;
      this.drawTail([path[0][0], path[0][1], path[0][2]], on(0.6)[3] * 1.2, path[0][0] - path[1][0]);
    } else {
      // Only plain lines and rods get here, so an arm or leg drawn between a body and its face
      // does not shift the face.
      this.solid = [z, Math.max(...path.map((p) => p[3]))];
    }
  }

  private drawTail(at: V3, size: number, towards: number): void {
    const root = toViewer(this.b, this.plane.at(at)).turn(towards < 0 ? -90 : 90);
    this.places.tail = { j: addTail(this.b, root, size), r: size * 0.8 };
  }

  private drawHead(stroke: Stroke): void {
    const { b } = this;
    // Only the position is taken from the stroke's joint. The plane's turn is dropped, so the head
    // is aimed by the build's current look instead.
    const j = new Joint(this.joint(stroke).o).turn(b.now.look, -3, fromBehind(b) ? 0 : stroke.lean);
    const [r] = stroke.points[1];
    // A pattern on a head stroke overrides the creature's own kind of head: `#feelers` forces the
    // bug head, and any other pattern rules it out.
    const feelers = stroke.pattern ? stroke.pattern === "feelers" : FEELERS.has(b.d.head);
    const head = feelers ? bugHead(b, j, r) : addHead(b, j, r);
    if (!feelers) {
      addEars(b, head.j, head.r);
      addHorns(b, head.j, head.r, head.skull[1]);
    }
    this.places.head = { j: head.j, r: head.r };
    // A crown stroke wins whether it comes before or after the head: this leaves an earlier one
    // alone, and a later one overwrites it.
    this.places.crown ??= { j: head.crown, r: head.r };
  }

  private drawFace(stroke: Stroke): void {
    const { s, d } = this.b;
    const size = stroke.points[1][0] * (this.b.icon ? 1.2 : 1);
    const [z, deep] = this.solid;
    // The depth comes from the last solid, not from the face's own z. After `ball 0,31 9 z2` the
    // face sits at z 2 with a depth of 9.45.
    const j = this.joint({ ...stroke, z });
    if (stroke.kind === "face") {
      addFace(this.b, j, [size * 1.7, size * 2.4, deep * 1.05], 0, size);
    } else {
      s.eye(j, [0, 0, deep * 0.8], [0, 0, 1], this.side, size * 1.15 * d.eyeSize, d.eyes, -1);
      s.mark(j, [-size * 0.6 * this.side, -size * 0.9, deep * 0.7], [0, 0, 1], d.mouth, -1);
    }
    // With several faces and no head stroke, the first one drawn is the head.
    this.places.head ??= { j, r: size * 1.4 };
  }

  draw(stroke: Stroke): void {
    const { b, places } = this;
    const { kind, points } = stroke;
    // Each stroke needs at least two points, because the second is unpacked here before its kind
    // is looked at.
    const [[x, y], [size, high]] = points;
    const upright = (dx: number): Spot => ({ j: new Joint(this.plane.at(this.at(x + dx, y, stroke.z))), r: size });
    if (LINES.has(kind)) {
      this.drawLine(stroke);
    } else if (kind === "flat") {
      // The outline is measured from its first point, which is also where the joint sits, so a
      // lean turns the blade about that point.
      const outline = points.map(([px, py]): V2 => [(px - x) * this.side, py - y]);
      b.s.blade(this.joint(stroke), outline, stroke.thick, this.look(stroke));
      this.solid = [stroke.z, stroke.thick];
    } else if (kind === "flame") {
      addFlame(b, this.joint(stroke).o, size, high, x / 17, stroke.lean * this.side);
    } else if (kind === "head") {
      this.drawHead(stroke);
    } else if (kind === "face" || kind === "eye") {
      this.drawFace(stroke);
    } else if (kind === "tail") {
      this.drawTail(this.at(x, y, stroke.z), size, this.side);
    } else if (kind === "crown") {
      places.crown = { j: this.joint(stroke), r: size };
    } else if (kind === "top") {
      // `top 4,49 6` spreads four spots along x at -0.2, 4, 8.2 and 12.4.
      places.back = [-0.7, 0, 0.7, 1.4].map((k) => upright(k * size));
    } else if (kind === "wings") {
      places.shoulders = [0.5, -0.5].map((k) => upright(k * size));
    } else {
      this.drawSolid(stroke);
    }
  }

  finish(): Places {
    // A sketch must hold a head, face or eye stroke; without one this is undefined and reading its
    // radius below throws.
    const head = this.places.head!;
    const crown = this.places.crown ?? { j: head.j.move([0, head.r * 1.2, 0]), r: head.r };
    const behind = (k: number): Spot => ({ j: head.j.move([0, head.r * k, -head.r]).turn(0, 60), r: head.r * 0.8 });
    // The left hand is the one nearer its tail.
    const hands = this.hands.sort((p, q) => q.x - p.x).map(({ spot }) => spot);
    // The spread comes after the fallback back and bulk, so places noted while drawing replace
    // them. Of more than two hands the outermost pair is kept, and a single hand fills both slots.
    return {
      back: [0.8, 0.4, 0, -0.4].map(behind),
      bulk: head.r * 0.9,
      ...this.places,
      head,
      crown,
      ...(hands.length > 0 ? { hands: [hands[0], hands.at(-1)!] } : {}),
    };
  }
}

export function sketch(b: Build, strokes: readonly Stroke[]): Places {
  const pen = new Pen(b);
  strokes.forEach((stroke) => pen.draw(stroke));
  return pen.finish();
}
