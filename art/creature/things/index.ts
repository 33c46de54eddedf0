import { DIM, Ink, Kind, type Part } from "../../sculpt";
import { Joint, len } from "../../vec";
import { type Build, type Places, sideOf, type Spot, toViewer, wave } from "../kit";
import { AURAS } from "./auras";
import { CURIOS } from "./curios";
import { ELEMENTS } from "./elements";
import { type Garment, GARMENTS } from "./garments";
import { GROWN, type Thing } from "./grown";
import { HATS } from "./hats";
import { HOMELY } from "./homely";
import { LOADS } from "./loads";
import { LIVING } from "./living";
import { MADE } from "./made";
import { TOOLS } from "./tools";

export const THINGS: Readonly<Record<string, Thing>> = {
  ...GROWN,
  ...ELEMENTS,
  ...AURAS,
  ...MADE,
  ...LIVING,
  ...TOOLS,
  ...HOMELY,
  ...HATS,
  ...CURIOS,
};

/** What a whole body wears. */
export const DRESS: Readonly<Record<string, Garment>> = { ...GARMENTS, ...LOADS };

/** A thing on a place, or a garment, how large it is, and the ink it shows in place of its main one. */
export interface Worn {
  what: string;
  where: string;
  size: number;
  ink: Ink | undefined;
}

const COVERS = new Set(["shell", "cupola", "boulder", "spikeshell", "wool", "hedge"]);
const AFLOAT = [
  [1.05, 0.5],
  [-1.05, -0.1],
  [-0.8, 1.05],
] as const;

/** Places by the word that a description uses. */
const PLACES: Record<string, (p: Places, b: Build) => readonly Spot[]> = {
  crown: (p) => [p.crown],
  head: (p) => [p.head],
  brow: (p) => [{ j: p.head.j.turn(0, -52).move([0, p.head.r * 0.94, 0]), r: p.head.r * 0.7 }],
  // Before the face, pointing away from it.
  nose: (p) => [{ j: p.head.j.turn(0, -90).move([0, p.head.r * 1.2, -p.head.r * 0.12]), r: p.head.r * 0.7 }],
  cheeks: (p) => [1, -1].map((x) => ({ j: p.head.j.turn(0, 0, x * -78).move([0, p.head.r, 0]), r: p.head.r * 0.6 })),
  nape: (p) => p.back.slice(0, 1),
  back: (p) => p.back,
  rump: (p) => p.back.slice(2, 3),
  top: (p) => [{ j: p.back[1].j.move([0, 0, -p.head.r * 0.2]), r: Math.max(p.back[1].r, p.head.r * 0.8) }],
  chest: (p) => (p.chest ? [{ j: p.chest.j.move([0, 1.2, 0]), r: Math.max(p.chest.r, p.head.r * 0.5) }] : []),
  belly: (p) =>
    p.chest
      ? [{ j: p.chest.j.move([0, p.chest.r * 0.2, p.chest.r * 1.1]), r: Math.max(p.chest.r, p.head.r * 0.5) }]
      : [],
  // In its side, towards whoever looks.
  flank: ({ shell }, b) =>
    shell
      ? [
          {
            j: toViewer(b, shell.j.o).move([0, shell.r[1] * 0.35, shell.r[0] * 0.95]),
            r: Math.min(shell.r[1], shell.r[2]),
          },
        ]
      : [],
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
  shoulders: (p) => (p.shoulders ?? []).map(({ j, r }, i) => ({ j: j.turn(0, 0, i ? -26 : 26), r: r * 0.7 })),
  hands: (p) => (p.hands ?? []).map(({ j, r }) => ({ j, r: r * 1.1 })),
  left: (p) => (p.hands ?? []).slice(0, 1).map(({ j, r }) => ({ j, r: r * 1.4 })),
  right: (p) => (p.hands ?? []).slice(1, 2).map(({ j, r }) => ({ j, r: r * 1.4 })),
  feet: (p) => p.feet ?? [],
  tail: (p) => (p.tail ? [{ j: p.tail.j, r: Math.max(p.tail.r, p.head.r * 0.62) }] : []),
  // On the ground below.
  under: (p) => [{ j: new Joint([0, 0, p.shell?.j.o[2] ?? 0]), r: p.bulk * 1.7 }],
  above: (p) => [{ j: p.crown.j.move([0, p.crown.r * 0.55, 0]), r: p.crown.r }],
  // Afloat on both sides, clear of the face.
  around: (p, b) =>
    AFLOAT.map(([x, y], i) => {
      const out = Math.max(p.head.r * 1.25, p.bulk * 1.15) + p.head.r * 0.75;
      const at = [x * out * sideOf(b, [0, 0, -1]), y * p.head.r + wave(b, i * 0.3), 0] as const;
      return {
        j: toViewer(b, p.head.j.o, 0)
          .move(at)
          .turn(0, 0, x * 14),
        r: p.head.r * (0.62 - i * 0.06),
      };
    }),
};

export const PLACE_NAMES = Object.keys(PLACES);

export function wear(b: Build, p: Places, { what, where, size, ink }: Worn): void {
  const before = b.s.parts.length;
  if (what in DRESS) {
    DRESS[what](b, p, size);
    if (COVERS.has(what) && p.shell) {
      // What is put on afterwards sits on top of it.
      const thick = p.shell.r[1] * 0.42;
      p.back = p.back.map(({ j, r }) => ({ j: j.move([0, thick, 0]), r }));
    }
  } else {
    // Things grow with the one who wears them.
    const k = size * (1.12 - b.youth * 0.3);
    PLACES[where](p, b).forEach(({ j, r }, i) => THINGS[what](b, { j, r: r * k }, i));
  }
  dye(b.s.parts.slice(before), ink);
}

/** Gives the parts of a thing another main ink. */
export function dye(parts: readonly Part[], ink: Ink | undefined): void {
  if (ink !== undefined) {
    const main = mainInk(parts);
    parts.forEach((part) => exchange(part, main, ink));
  }
}

/** The ink that covers most of a thing; its lights, handles and bare bone count for little. */
function mainInk(parts: readonly Part[]): Ink {
  const cover = new Map<Ink, number>();
  for (const { kind, r, b, ink } of parts) {
    const area =
      kind === Kind.LIMB
        ? (r[0] + r[1]) * (len(b) + r[0]) * 0.3
        : kind === Kind.BLADE
          ? r[1] ** 2 * 0.2
          : r[0] * Math.max(r[1], r[2]);
    const weight = ink === Ink.ACCENT || ink === Ink.TRIM ? 1 : ink === Ink.GLOW ? 0.01 : 0.1;
    cover.set(ink, (cover.get(ink) ?? 0) + area * weight);
  }
  return [...cover].sort((x, y) => y[1] - x[1])[0]?.[0] ?? Ink.ACCENT;
}

/** Lets a part show each of two inks where it had the other. */
function exchange(part: Part, main: Ink, ink: Ink): void {
  const other = (i: number): number => ((i & ~DIM) === main ? i - main + ink : (i & ~DIM) === ink ? i - ink + main : i);
  const { paint } = part;
  part.ink = other(part.ink);
  part.paint =
    paint &&
    ((u, v, w, front) => {
      const found = paint(u, v, w, front);
      return found === undefined ? undefined : other(found);
    });
}
