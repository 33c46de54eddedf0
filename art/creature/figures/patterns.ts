import { DIM, type Ink, type Paint } from "../../sculpt";

/** Where a pattern shows: u runs to the right, v up and w along a flow; on a flat part u and v start at its first point. */
type Pattern = (u: number, v: number, w: number, front: number) => boolean;

const { abs, atan2, floor, hypot, sin, PI } = Math;

/** True for a `share` of each of `n` steps to a unit. */
const every = (t: number, n: number, share: number): boolean => t * n - floor(t * n) < share;

const PATTERNS: Readonly<Record<string, Pattern>> = {
  // Of flows.
  belly: (u, v) => u * 0.8 + v < -0.4,
  breast: (u, _v, _w, front) => front > 0.25 && abs(u) < 0.55,
  bands: (_u, _v, w) => sin(w * 16) > 0.35,
  coils: (_u, _v, w) => every(w, 3.9, 0.28),
  end: (_u, _v, w) => w > 0.45,
  // Of solid parts.
  under: (_u, v) => v < -0.3,
  top: (u, v) => v > 0.42 + sin(u * 11) * 0.1,
  bib: (u, _v, w) => w > 0.3 && abs(u) < 0.6,
  hoops: (_u, v) => abs(abs(v) - 0.62) < 0.11,
  stripes: (u, v) => v > -0.3 && sin(u * 11 + v * 2) > 0.5,
  ribs: (u, _v, w) => abs(sin(atan2(u, w) * 5)) < 0.22,
  layers: (_u, v) => sin(v * 13) > 0.72,
  windows: (u, v) => abs(abs(u) - 0.42) < 0.2 && abs(v) < 0.88 && sin(v * 15) > 0.2,
  bricks: (u, v) => abs(sin(v * 3 * PI)) < 0.22 || abs(sin(u * 6 + floor(v * 3) * 1.57)) < 0.16,
  rim: (_u, v) => v > 0.62,
  rings: (_u, v) => every(v, 1.6, 0.45),
  ridges: (_u, v) => every(v, 3, 0.28),
  staves: (u) => every(u + 0.05, 2.5, 0.24),
  awning: (u) => every(u + 0.15, 1.7, 0.5),
  checks: (u, v) => every(u, 2, 0.5) === every(v, 2, 0.5),
  panes: (u, v, w) => abs(w) > 0.7 && every(u + 0.83, 1.5, 0.5) && abs(v) < 0.45,
  swirl: (u, v) => abs(sin((hypot(u, v) * 9 + atan2(v, u)) / 2)) < 0.26,
  // Of any part.
  stars: (u, v) => sin(u * 14 + sin(v * 9) * 2) * sin(v * 13 + 1) > 0.9,
  cracks: (u, v) => abs(sin(u * 4 + sin(v * 6))) < 0.09 || abs(sin(v * 4 + sin(u * 5))) < 0.07,
  // Of flat parts.
  tips: (u, v) => hypot(u, v) > 0.74,
  rays: (u, v) => abs(sin(atan2(v, u) * 7)) < 0.2,
  fins: (u, v) => v > 0.14 && abs(sin((u / (v + 0.1)) * 7)) < 0.22,
  folds: (u) => sin(u * 30) > 0.6,
  print: (u, v) =>
    v > 0.4 && v < 0.88 && abs(u) < v * 0.16 && sin(v * 62) > 0.25 && sin(u * 40 + floor(v * 10) * 2) > -0.8,
};

/** The patterns that are more than dirt on an icon. */
export const BROAD: ReadonlySet<string> = new Set(
  "belly breast end under top bib hoops tips windows rim rings awning panes".split(" "),
);

/** Paints a pattern in `ink`; without one, in a darker tone of the `ground`. */
export function patterned(name: string, ink: Ink | undefined, ground: Ink): Paint {
  const shows = PATTERNS[name];
  const plated = name === "belly" || name === "breast";
  const own = ink ?? ground + DIM;
  return (u, v, w, front) => (shows(u, v, w, front) ? own + (plated && sin(w * 44) > 0.7 ? DIM : 0) : undefined);
}
