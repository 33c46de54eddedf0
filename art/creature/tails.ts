import { DIM, Ink, type Look, type Paint, Skin } from "../sculpt";
import type { Joint, V3 } from "../vec";
import { addFlame, addSpark, age, type Build, flat, rayed, type Side, sideOf, toViewer, veined, wave } from "./kit";
import { coat, type MarksName } from "./marks";

const { BODY, PALE, ACCENT, BONE, DARK, TRIM } = Ink;

interface Tail {
  b: Build;
  j: Joint;
  k: number;
  /** Up and away from the body, swaying more towards the end. */
  at(up: number, out: number, sway?: number): V3;
  /** The tail's way across the picture. */
  side: Side;
  /** A smooth tail through points given as up, out, thickness. */
  flow(points: readonly (readonly [up: number, out: number, r: number])[], look?: Look): void;
}

/** Each gives back where its tip is. */
const TAILS: Record<string, (t: Tail) => V3> = {
  none: (t) => t.at(0, 0),
  stub(t) {
    t.b.s.ball(t.j, t.at(0.12, 0.2), t.k * 0.3, { paint: (_u, _v, w) => (w > 0.2 ? PALE : undefined) });
    return t.at(0.25, 0.45);
  },
  puff(t) {
    t.b.s.ball(t.j, t.at(0.2, 0.3), t.k * 0.46, { ink: PALE, light: 0.1 });
    return t.at(0.5, 0.6);
  },
  thin(t) {
    t.flow([
      [0, 0, 0.12],
      [0.1, 0.5, 0.1],
      [0.5, 0.9, 0.09],
      [1.05, 0.85, 0.08],
      [1.35, 1.1, 0.05],
    ]);
    return t.at(1.35, 1.1, 3);
  },
  tuft(t) {
    t.flow([
      [0, 0, 0.12],
      [0.05, 0.5, 0.1],
      [0.5, 0.95, 0.08],
      [1.05, 0.95, 0.08],
    ]);
    t.flow(
      [
        [0.95, 0.95, 0.08],
        [1.3, 1.02, 0.24],
        [1.72, 0.9, 0.03],
      ],
      { ink: ACCENT },
    );
    return t.at(1.5, 1, 3);
  },
  whip(t) {
    t.flow([
      [0, 0, 0.2],
      [-0.1, 0.7, 0.16],
      [0.15, 1.4, 0.12],
      [0.75, 1.7, 0.08],
      [0.95, 1.35, 0.05],
      [0.6, 1.2, 0.04],
    ]);
    return t.at(0.6, 1.2, 3);
  },
  brush(t) {
    const g = t.b.s.newGroup();
    const pale: Paint = (_u, _v, w) => (w > 0.45 ? PALE : undefined);
    t.flow(
      [
        [0, 0, 0.16],
        [0.35, 0.5, 0.36],
        [1.0, 0.75, 0.46],
        [1.5, 0.6, 0.28],
        [1.86, 0.42, 0.03],
      ],
      { group: g, paint: pale },
    );
    return t.at(1.7, 0.5, 3);
  },
  flag(t) {
    // Long hair hanging from a raised tail.
    t.flow([
      [0, 0, 0.14],
      [0.5, 0.35, 0.16],
      [0.8, 0.75, 0.12],
    ]);
    const g = t.b.s.newGroup();
    for (const [u, o] of [
      [0.35, 0.3],
      [0.62, 0.5],
      [0.8, 0.75],
    ]) {
      t.b.s.limb(t.j, t.at(u, o), t.at(u - 0.75, o + 0.55, 2), t.k * 0.2, t.k * 0.04, { ink: ACCENT, group: g });
    }
    return t.at(0.8, 0.8);
  },
  squirrel(t) {
    const g = t.b.s.newGroup();
    t.flow(
      [
        [0, 0, 0.18],
        [0.3, 0.55, 0.42],
        [1.05, 0.75, 0.55],
        [1.8, 0.55, 0.5],
        [2.05, 0.95, 0.3],
        [1.75, 1.2, 0.06],
      ],
      {
        group: g,
        paint: (u) => (Math.abs(u) < 0.3 ? ACCENT : undefined),
      },
    );
    return t.at(1.9, 0.9, 2);
  },
  lizard(t) {
    t.flow([
      [0, -0.1, 0.4],
      [-0.14, 0.5, 0.32],
      [-0.06, 1.05, 0.24],
      [0.34, 1.5, 0.15],
      [0.95, 1.65, 0.05],
    ]);
    return t.at(0.95, 1.65, 2.6);
  },
  heavy(t) {
    t.flow([
      [0, -0.2, 0.62],
      [-0.22, 0.5, 0.5],
      [-0.3, 1.15, 0.34],
      [-0.16, 1.75, 0.18],
      [0.2, 2.1, 0.05],
    ]);
    return t.at(0.2, 2.1, 2);
  },
  club(t) {
    const tip = TAILS.lizard(t);
    const j = t.j.move(tip);
    t.b.s.ball(j, [0, 0, 0], t.k * 0.36, { ink: ACCENT });
    for (const d of [
      [0.6, 0.2, 0],
      [-0.6, 0.2, 0],
      [0, 0.68, 0.1],
      [0, 0, 0.66],
    ] as V3[]) {
      t.b.s.spike(j, [0, 0, 0], [d[0] * t.k, d[1] * t.k, d[2] * t.k], t.k * 0.18, { ink: BONE });
    }
    return tip;
  },
  mace(t) {
    t.flow([
      [0, 0, 0.2],
      [0, 0.6, 0.17],
      [0.3, 1.1, 0.15],
      [0.85, 1.3, 0.14],
    ]);
    const j = t.j.move(t.at(1.15, 1.35, 2));
    t.b.s.ball(j, [0, 0, 0], t.k * 0.42, { ink: TRIM, skin: Skin.STONE });
    return t.at(1.3, 1.4, 2);
  },
  leaf(t) {
    return paddle(t, "leaf", 1.25, 1.5, { ink: ACCENT, paint: veined(ACCENT) });
  },
  fin(t) {
    return paddle(t, "fan", 1.25, 1.35, { ink: ACCENT, paint: rayed(ACCENT) });
  },
  plume(t) {
    return paddle(t, "plume", 1.5, 1.9, { ink: ACCENT });
  },
  fan(t) {
    const { b } = t;
    const from = t.j.at(t.at(0.05, 0.1));
    for (let i = 0; i < 5; i++) {
      flat(
        b,
        toViewer(b, from, t.side * (8 + i * 26)),
        "plume",
        t.k * 1.3,
        t.k * 1.5,
        { ink: i % 2 ? BODY : ACCENT },
        1,
        0.9,
      );
    }
    return t.at(0.8, 0.9);
  },
  beaver(t) {
    flat(
      t.b,
      t.j.move(t.at(0.05, 0.1)).turn(0, -78),
      "roundEar",
      t.k * 1.5,
      t.k * 1.9,
      {
        ink: ACCENT,
        paint: (u, v) =>
          Math.abs(Math.sin(u * 15)) < 0.2 || Math.abs(Math.sin(v * 15)) < 0.2 ? ACCENT + DIM : undefined,
      },
      1,
      t.k * 0.2,
    );
    return t.at(0.2, 1.6);
  },
  fluke(t) {
    t.flow([
      [0, -0.1, 0.42],
      [-0.05, 0.6, 0.28],
      [0.2, 1.15, 0.16],
    ]);
    const j = t.j.move(t.at(0.24, 1.2, 1)).turn(0, -60);
    for (const x of [-1, 1] as const) {
      flat(t.b, j.turn(0, 0, -x * 46), "leaf", t.k * 0.95, t.k * 1.15, { ink: BODY }, x, t.k * 0.12);
    }
    return t.at(0.3, 1.6, 1);
  },
  scorpion(t) {
    for (let i = 0; i < 6; i++) {
      const a = i / 5;
      t.b.s.ball(
        t.j,
        t.at(Math.sin(a * 1.9) * 1.75, 0.2 + Math.sin(a * 3.1) * 0.95 - a * 0.3),
        t.k * (0.32 - a * 0.1),
        { ink: i % 2 ? BODY : ACCENT },
      );
    }
    t.b.s.flow(
      t.j,
      [
        [...t.at(1.62, -0.1), t.k * 0.2],
        [...t.at(1.7, -0.4), t.k * 0.15],
        [...t.at(1.35, -0.7), t.k * 0.03],
      ],
      { ink: BONE },
    );
    return t.at(1.4, -0.6);
  },
  // An earwig's.
  pincers(t) {
    for (const x of [-1, 1]) {
      t.b.s.flow(
        t.j,
        [
          [x * t.k * 0.16, t.k * 0.1, 0, t.k * 0.16],
          [x * t.k * 0.62, t.k * 0.35, t.k * 0.5, t.k * 0.15],
          [x * t.k * 0.5, t.k * 0.7, t.k * 1.1, t.k * 0.1],
          [x * t.k * 0.05, t.k * 0.85, t.k * 1.4, t.k * 0.03],
        ],
        { ink: ACCENT },
      );
    }
    return t.at(0.6, 1);
  },
  // A string with bows, as a kite's.
  string(t) {
    const { b } = t;
    const way = [
      [0, 0],
      [-0.2, 0.7],
      [0.25, 1.3],
      [0, 1.9],
      [0.5, 2.4],
    ] as const;
    t.flow(
      way.map(([u, o]) => [u, o, 0.05]),
      { ink: DARK },
    );
    way.slice(1).forEach(([u, o], i) => {
      const o2 = toViewer(b, t.j.at(t.at(u, o, i * 0.9)));
      for (const x of [1, -1] as const) {
        flat(b, o2.turn(0, 0, x * 74), "fan", t.k * 0.34, t.k * 0.36, { ink: i % 2 ? TRIM : ACCENT }, x);
      }
    });
    return t.at(0.5, 2.4, 3);
  },
  rope(t) {
    t.flow(
      [
        [0, 0, 0.13],
        [0.1, 0.6, 0.12],
        [0.5, 1.05, 0.12],
        [1.1, 1.05, 0.12],
      ],
      { ink: TRIM, paint: (u, _v, w) => (Math.sin(w * 16 + u * 3) > 0.2 ? TRIM + DIM : undefined) },
    );
    t.b.s.ball(t.j, t.at(1.2, 1.05, 2.4), t.k * 0.2, { ink: TRIM });
    return t.at(1.3, 1.05, 2.4);
  },
  // Burning, sparkling, ghostly.
  flame(t) {
    t.b.s.ball(t.j, t.at(0.05, 0.12), t.k * 0.34, {});
    for (const [roll, size] of [
      [30, 1],
      [58, 0.78],
      [6, 0.7],
    ]) {
      addFlame(t.b, t.j.at(t.at(0.05, 0.25)), t.k * 1.05 * size, t.k * 1.75 * size, roll / 60, t.side * roll);
    }
    return t.at(0.8, 0.8);
  },
  spark(t) {
    t.flow(
      [
        [0, 0, 0.12],
        [0.15, 0.5, 0.1],
        [0.65, 0.65, 0.09],
        [1.15, 0.55, 0.07],
      ],
      { ink: DARK },
    );
    addSpark(t.b, t.j.at(t.at(1.45, 0.55, 2)), t.k * 0.36);
    return t.at(1.45, 0.55, 2);
  },
  bolt(t) {
    const j = toViewer(t.b, t.j.at(t.at(0, 0.05)), 0);
    const k = t.k;
    t.b.s.blade(
      j,
      (
        [
          [0, -0.1],
          [0.7, 0.2],
          [0.5, 0.52],
          [1.2, 0.85],
          [0.9, 1.2],
          [1.75, 1.7],
          [0.72, 1.5],
          [0.86, 1.16],
          [0.2, 0.9],
          [0.42, 0.5],
          [0, 0.3],
        ] as const
      ).map(([x, y]) => [x * k * t.side * 0.85, y * k] as const),
      1,
      { ink: ACCENT },
    );
    return t.at(1.3, 0.9);
  },
  hand(t) {
    t.flow([
      [0, 0, 0.16],
      [0.05, 0.6, 0.13],
      [0.55, 1.05, 0.12],
      [1.15, 1.0, 0.12],
    ]);
    const j = toViewer(t.b, t.j.at(t.at(1.25, 1.0, 3)));
    const g = t.b.s.newGroup();
    t.b.s.ball(j, [0, 0, 0], t.k * 0.25, { ink: ACCENT, group: g });
    for (const a of [-42, -10, 22, 74]) {
      const q = ((a + 90) * Math.PI) / 180;
      t.b.s.limb(j, [0, 0, 0], [Math.cos(q) * t.k * 0.55, Math.sin(q) * t.k * 0.55, 0], t.k * 0.12, t.k * 0.09, {
        ink: ACCENT,
        group: g,
      });
    }
    return t.at(1.3, 1);
  },
};

function paddle(t: Tail, name: "leaf" | "fan" | "plume", w: number, h: number, look: Look): V3 {
  const { b, k } = t;
  t.flow([
    [0, -0.1, 0.15],
    [0.12, 0.25, 0.12],
    [0.25, 0.45, 0.1],
  ]);
  flat(b, toViewer(b, t.j.at(t.at(0.22, 0.4, 1)), t.side * 38), name, k * w, k * h, look, t.side, k * 0.13);
  return t.at(0.9, 0.9);
}

export const TAIL_NAMES = Object.keys(TAILS);

const WAGGERS = new Set(["jolly", "curious"]);

/** A tail from `j`, whose z points away from the body; gives back the joint at its tip. `clear` shifts it aside, in its own size. */
export function addTail(b: Build, root: Joint, size: number, name: string = b.d.tail, clear = 0): Joint {
  // It is swung out across the picture, where the body does not hide it nor it the body.
  const side = sideOf(b, root.z);
  const j = toViewer(b, root.o)
    .move([side * size * clear, 0, 0])
    .turn(side * 96, -wave(b) * (WAGGERS.has(b.d.temper) ? 13 : 6));
  const k = size * age(b, 1.25, 0.9);
  const at = (up: number, out: number, sway = 0): V3 => [0, up * k, (out + wave(b, sway * 0.06) * 0.035 * sway) * k];
  const fur = coat(b.d.marks as MarksName, "tail");
  const tail: Tail = {
    b,
    j,
    k,
    at,
    side,
    flow: (points, look = {}) =>
      b.s.flow(
        j,
        points.map(([u, o, r], i) => [...at(u, o, i * 0.8), r * k] as const),
        { paint: fur, ...look },
      ),
  };
  const tip = TAILS[name](tail);
  const end = j.at(tip);
  // What the tip carries lies in front of the fur.
  return toViewer(b, end).move([0, 0, k * 0.4]);
}
