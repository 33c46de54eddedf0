import { DIM, Ink, type Part } from "../../sculpt";
import { Joint } from "../../vec";
import type { Build, Places, Spot } from "../kit";
import { CURIOS } from "./curios";
import { ELEMENTS } from "./elements";
import { type Garment, GARMENTS } from "./garments";
import { GROWN, type Thing } from "./grown";
import { HOMELY } from "./homely";
import { LOADS } from "./loads";
import { LIVING } from "./living";
import { MADE } from "./made";
import { TOOLS } from "./tools";

export const THINGS: Readonly<Record<string, Thing>> = {
  ...GROWN,
  ...ELEMENTS,
  ...MADE,
  ...LIVING,
  ...TOOLS,
  ...HOMELY,
  ...CURIOS,
};

/** What a whole body wears. */
export const DRESS: Readonly<Record<string, Garment>> = { ...GARMENTS, ...LOADS };

/** A thing on a place, or a garment, how large it is, and the ink it shows in place of the accent. */
export interface Worn {
  what: string;
  where: string;
  size: number;
  ink: Ink;
}

/** Places by the word that a description uses. */
const PLACES: Record<string, (p: Places) => readonly Spot[]> = {
  crown: (p) => [p.crown],
  head: (p) => [p.head],
  brow: (p) => [{ j: p.head.j.turn(0, -52).move([0, p.head.r * 0.94, 0]), r: p.head.r * 0.7 }],
  // Before the face, pointing away from it.
  nose: (p) => [{ j: p.head.j.turn(0, -90).move([0, p.head.r * 1.2, -p.head.r * 0.12]), r: p.head.r * 0.7 }],
  cheeks: (p) => [1, -1].map((x) => ({ j: p.head.j.turn(0, 0, x * -78).move([0, p.head.r, 0]), r: p.head.r * 0.6 })),
  nape: (p) => p.back.slice(0, 1),
  back: (p) => p.back,
  rump: (p) => p.back.slice(2, 3),
  top: (p) => p.back.slice(1, 2),
  chest: (p) => (p.chest ? [p.chest] : []),
  neck: (p) => {
    const { neck } = p;
    return neck
      ? Array.from({ length: 7 }, (_, i) => ({
          j: neck.j
            .turn((i * 360) / 7)
            .turn(0, -80)
            .move([0, neck.r * 0.86, 0]),
          r: neck.r * 0.66,
        }))
      : [];
  },
  throat: (p) =>
    p.neck ? [{ j: p.neck.j.turn(0, 0).move([0, -p.neck.r * 0.3, p.neck.r * 1.1]), r: p.neck.r * 0.7 }] : [],
  shoulders: (p) => (p.shoulders ?? []).map(({ j, r }, i) => ({ j: j.turn(0, 0, i ? 26 : -26), r: r * 0.7 })),
  hands: (p) => (p.hands ?? []).map(({ j, r }) => ({ j, r: r * 1.1 })),
  left: (p) => (p.hands ?? []).slice(0, 1).map(({ j, r }) => ({ j, r: r * 1.4 })),
  right: (p) => (p.hands ?? []).slice(1, 2).map(({ j, r }) => ({ j, r: r * 1.4 })),
  feet: (p) => p.feet ?? [],
  tail: (p) => (p.tail ? [p.tail] : []),
  // On the ground below.
  under: (p) => [{ j: new Joint([0, 0, p.shell?.j.o[2] ?? 0]), r: p.bulk * 1.7 }],
  above: (p) => [{ j: p.crown.j.move([0, p.crown.r * 0.55, 0]), r: p.crown.r }],
  around: (p) =>
    Array.from({ length: 4 }, (_, i) => {
      const a = (i / 4) * Math.PI * 2 + 0.5;
      return {
        j: p.crown.j.move([Math.cos(a) * p.crown.r * 1.9, -p.crown.r * 0.2, Math.sin(a) * p.crown.r * 1.5]),
        r: p.crown.r * 0.6,
      };
    }),
};

export const PLACE_NAMES = Object.keys(PLACES);

export function wear(b: Build, p: Places, { what, where, size, ink }: Worn): void {
  const before = b.s.parts.length;
  if (what in DRESS) {
    DRESS[what](b, p, size);
  } else {
    // Things grow with the one who wears them.
    const k = size * (1.12 - b.youth * 0.3);
    PLACES[where](p).forEach(({ j, r }, i) => THINGS[what](b, { j, r: r * k }, i));
  }
  if (ink !== Ink.ACCENT) {
    for (const part of b.s.parts.slice(before)) {
      exchange(part, ink);
    }
  }
}

/** Lets a part show another ink wherever it had the accent, and the accent where it had that one. */
function exchange(part: Part, ink: Ink): void {
  const other = (i: number): number =>
    i % DIM === Ink.ACCENT ? i - Ink.ACCENT + ink : i % DIM === ink ? i - ink + Ink.ACCENT : i;
  const { paint } = part;
  part.ink = other(part.ink);
  part.paint =
    paint &&
    ((u, v, w, front) => {
      const found = paint(u, v, w, front);
      return found === undefined ? undefined : other(found);
    });
}
