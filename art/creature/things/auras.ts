import { Ink, type Look, Skin } from "../../sculpt";
import type { Joint, V2 } from "../../vec";
import { type Build, degrees, round, toViewer } from "../kit";
import { flame, shape } from "../shapes";
import type { Thing } from "./grown";

const LIGHT: Look = { ink: Ink.GLOW, skin: Skin.SOFT };

/** Sets `n` rays round a middle, each on a joint whose y points outwards. */
function rays(b: Build, j: Joint, n: number, out: number, outline: (i: number) => readonly V2[]): void {
  round(n, (a, i) => b.s.blade(j.turn(0, 0, degrees(a)).move([0, out, 0]), outline(i), 0.6, LIGHT));
}

const diamond = (w: number, h: number): V2[] => [
  [0, 0],
  [w, h * 0.35],
  [0, h],
  [-w, h * 0.35],
];

type Glory = (b: Build, j: Joint, r: number) => void;

const sun: Glory = (b, j, r) =>
  rays(b, j, 12, r, (i) => diamond(r * 0.11, r * (i % 2 ? 0.42 : 0.72 + b.now.breath * 0.03)));
const petals: Glory = (b, j, r) => rays(b, j, 8, r, () => shape("petal", r * 0.7, r * (0.5 + b.now.breath * 0.02)));
const thorns: Glory = (b, j, r) =>
  rays(b, j, 7, r * 0.95, () => shape("crescent", r * 0.7, r * (0.66 + b.now.breath * 0.03)));

/** What stands on the ring of light behind a great one, by the colour of that light. */
const GLORIES: Readonly<Record<string, Glory | undefined>> = {
  fire: (b, j, r) => rays(b, j, 9, r * 0.95, (i) => flame(r * 0.42, r * 0.6, b.now.phase + i * 0.4)),
  frost: (b, j, r) => rays(b, j, 6, r * 0.9, () => diamond(r * 0.2, r * (0.85 + b.now.breath * 0.03))),
  green: (b, j, r) => rays(b, j, 10, r, () => shape("leaf", r * 0.55, r * (0.52 + b.now.breath * 0.02))),
  blue: (b, j, r) =>
    round(8, (a) => b.s.ball(j.turn(0, 0, degrees(a) + b.now.phase * 45), [0, r * 1.28, 0], r * 0.13, LIGHT)),
  rose: petals,
  pink: petals,
  violet: thorns,
  red: thorns,
};

/** The lights by which a creature of legend is known. */
export const AURAS = {
  halo: (b, { j, r }) =>
    b.s.ring(
      toViewer(b, j.at([0, r * 0.5 + b.now.breath * 0.3, 0])).turn(0, -18, 7),
      [0, 0, 0],
      r * 0.7,
      r * 0.08,
      LIGHT,
    ),
  sunburst: (b, { j, r }) => {
    const behind = toViewer(b, j.o).move([0, r * 0.1, -r * 2.4]);
    const wide = Math.max(r, 9) * 1.42;
    b.s.ring(behind.turn(0, 90), [0, 0, 0], wide, wide * 0.05, LIGHT);
    (GLORIES[b.d.glow] ?? sun)(b, behind, wide);
  },
} satisfies Record<string, Thing>;
