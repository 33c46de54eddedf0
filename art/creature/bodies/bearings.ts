import type { V2 } from "../../vec";

/** An open wing: -1 when it reaches towards the beak's side of the picture, and the degrees that it is raised. */
export type OpenWing = readonly [side: 1 | -1, lift: number];

/** How a bird carries itself. Angles are in degrees. */
export interface Bearing {
  /** How much more of its flank it shows. */
  turn: number;
  /** How far the body is raised, in place of what its build says. */
  tilt?: number;
  /** Where the head is moved: up and forward. */
  head?: V2;
  chin?: number;
  /** Each foot: up and forward, in lengths of the leg. */
  feet?: readonly [left: V2, right: V2];
  /** The left wing and the right; one that is not named is folded. */
  wings?: readonly [left?: OpenWing, right?: OpenWing];
  air?: boolean;
  /** It sits on its legs, or on the water. */
  low?: boolean;
}

// oxfmt-ignore
export const BEARINGS: Readonly<Record<string, Bearing | undefined>> = {
  soar:    { turn: 26, tilt: 4, head: [-5, 5], air: true, wings: [[1, 8], [1, 52]] },
  flap:    { turn: 24, tilt: 8, head: [-3, 4], air: true, wings: [[1, -84], [-1, -96]] },
  dive:    { turn: 28, tilt: -42, head: [-9, 5], chin: -10, air: true, wings: [[1, 26], [1, 58]] },
  rocket:  { turn: 20, tilt: 66, head: [0, 3], chin: 26, air: true, wings: [[1, -72], [-1, -78]] },
  bank:    { turn: 0, tilt: 24, air: true, wings: [[1, 44], [-1, -62]] },
  alight:  { turn: 26, tilt: 62, feet: [[0.9, 1.3], [0.6, 1.1]], wings: [[1, -6], [1, 40]] },
  hail:    { turn: 0, wings: [[1, 8]], chin: 6 },
  present: { turn: 14, wings: [undefined, [-1, -32]], feet: [[0, -0.3], [0, 0.4]] },
  signal:  { turn: -8, wings: [[1, -62], [-1, -4]] },
  mantle:  { turn: -6, head: [-4, 3], wings: [[1, -74], [-1, -74]] },
  curtsy:  { turn: 22, tilt: -16, head: [-6, 3], chin: -8, feet: [[0, -0.6], [0, 0.3]], wings: [[1, 30]] },
  strut:   { turn: 26, chin: 10, head: [1, -2], feet: [[0.75, 1.1], [0, -0.1]] },
  dash:    { turn: 30, tilt: 0, head: [-2, 6], feet: [[0.15, 0.75], [0.45, -0.95]] },
  scurry:  { turn: 28, tilt: 14, head: [-1, 3], feet: [[0.45, -0.9], [0.1, 0.7]], wings: [[1, -4]] },
  stork:   { turn: 22, feet: [[0.55, 0.1], [0, 0]] },
  peck:    { turn: 28, tilt: -24, head: [-12, 6], chin: -14, feet: [[0, -0.3], [0, 0.2]] },
  crow:    { turn: 26, tilt: 36, head: [2, 0], chin: 30, feet: [[0, -0.4], [0, 0.3]], wings: [[1, -28]] },
  peer:    { turn: -108, feet: [[0, -0.2], [0, 0.3]] },
  swim:    { turn: 26, tilt: 0, low: true },
  glide:   { turn: 28, tilt: 0, low: true, wings: [[1, -10], [1, 22]] },
  brood:   { turn: -112, tilt: 4, low: true },
};
