import { Ink, type Look } from "../../sculpt";
import { Joint } from "../../vec";
import { both, type Build, type Places, type Spot, wave } from "../kit";
import { coat, type MarksName } from "../marks";
import { bugHead } from "./bugs";

const { BODY, ACCENT, DARK, TRIM } = Ink;

/** A segment: how far forward, how high and how thick. */
type Segment = readonly [z: number, y: number, r: number];

/** Larvae that hold themselves in a way of their own, from the head to the tail. */
const LARVAE = {
  lunger: [
    [7, 27, 7],
    [3, 19, 3.6],
    [0, 14, 3.6],
    [1, 8, 3.8],
    [0, 3.8, 3.8],
    [-6, 3.4, 3.4],
    [-11, 4, 3],
    [-15, 7, 2.4],
  ],
  curler: [
    [7, 9, 7.4],
    [0, 5, 5],
    [-7, 5, 5],
    [-13, 8, 4.6],
    [-16, 14, 4.2],
    [-15, 20, 3.8],
    [-11, 25, 3.4],
  ],
  plump: [
    [17, 10, 8],
    [1, 11, 11],
    [-7, 12, 12],
    [-15, 8, 8],
  ],
  tadpole: [
    [6, 10, 10],
    [-4, 4.4, 4.4],
    [-9, 3.4, 3.4],
    [-13, 3, 2.6],
    [-16, 5, 2],
  ],
  stacked: [
    [2, 30, 7.4],
    [0, 21, 5.6],
    [0, 14.5, 7.4],
    [0, 7, 9],
  ],
  wriggler: [
    [7, 12, 7],
    [1, 16, 4.6],
    [-2, 22, 3.6],
    [-7, 24, 3],
    [-11, 21, 2.6],
    [-14, 17, 2.2],
    [-18, 18, 2],
    [-20, 23, 1.8],
  ],
  wicket: [
    [14, 7, 7],
    [13, 15, 4],
    [11, 22, 4],
    [5, 27, 4],
    [-2, 28, 4],
    [-9, 26, 4],
    [-14, 20, 4],
    [-15, 12, 4],
    [-15, 4, 4],
  ],
  rolled: [
    [10, 11, 7],
    [3, 4.6, 4.6],
    [-4, 4.6, 4.6],
    [-10, 8, 4.6],
    [-12, 14, 4.6],
    [-9, 20, 4.4],
    [-3, 21, 4],
    [0, 16, 3.4],
    [-4, 12, 3],
  ],
  file: [
    [14, 9, 7],
    [5, 4, 4],
    [-3, 4, 4],
    [-11, 4, 4],
    [-19, 4, 4],
    [-27, 4, 4],
  ],
  rod: [
    [12, 11, 7.4],
    [3, 11, 6],
    [-3, 11, 6],
    [-17, 11, 6],
    [-23, 11, 6],
  ],
  stairs: [
    [9, 26, 7.4],
    [6, 15, 4.6],
    [-2, 11, 4.6],
    [-10, 7, 4.6],
    [-18, 3, 4.6],
  ],
  pleats: [
    [10, 11, 7.4],
    [3, 11, 10],
    [0, 11, 7],
    [-3, 12, 11],
    [-6, 12, 7],
    [-9, 12, 11],
    [-12, 11, 7],
    [-15, 10, 10],
  ],
} satisfies Record<string, readonly Segment[]>;

export type LarvaName = keyof typeof LARVAE;
export const LARVA_NAMES = Object.keys(LARVAE) as LarvaName[];

export function larva(b: Build, name: LarvaName): Places {
  const { s, d, now } = b;
  const root = new Joint();
  const [[front, high, size], ...segments] = LARVAE[name] as readonly Segment[];
  const fur = coat(d.marks as MarksName, "trunk", "none");
  const spots = segments.map(([z, rest, thick], i): Spot => {
    const r = thick * d.girth;
    const y = rest * (1 + wave(b, i * 0.12) * 0.03);
    const look: Look = {
      paint: (u, v, _w, f) => (d.marks === "bands" ? (i % 2 ? ACCENT : BODY) : fur(u, v, i * 0.4 - 1, f)),
    };
    if (name === "stairs") {
      s.block(root, [0, y, z], [r, r, r * 0.95], 0.8, look);
    } else {
      s.ball(root, [0, y, z], [r, r, name === "pleats" || name === "rod" ? 2.8 : r], look);
    }
    if (rest - thick < 1) {
      both((x) => s.ball(root, [x * r * 0.7, 0.8, z], [1.5, 1.3, 1.5], { ink: DARK }));
    }
    return { j: root.move([0, y + r * 0.9, z]), r: Math.min(r, 5) };
  });
  const [z, y, r] = segments.at(-1)!;
  if (name === "rod" || name === "file") {
    s.limb(root, [0, y, front], [0, y, z - r], 1.1, 1.1, { ink: TRIM });
  }
  const head = bugHead(b, root.move([0, high + now.breath * 0.4, front]).turn(now.look, -4), size);
  return {
    head: { j: head.j, r: head.r },
    crown: { j: head.crown, r: head.r },
    neck: { j: root.move([0, segments[0][1], segments[0][0]]).turn(0, -40), r: segments[0][2] },
    back: [0, 1, 2, 3].map((i) => spots[Math.round((i * (spots.length - 1)) / 3)]),
    tail: { j: root.move([0, y + r * 0.5, z - r * 0.4]).turn(180), r: 5 },
    bulk: 5.4,
  };
}
