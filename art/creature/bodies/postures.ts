import type { V3 } from "../../vec";

/** Where a limb bends and where it ends, from its root and in its own lengths: outwards, up, forward. */
export type Reach = readonly [bend: V3, end: V3];
type Pair = readonly [left: Reach, right: Reach];

/** A whole body caught in the middle of doing something. Angles are in degrees. */
export interface Posture {
  /** How much more of its flank it shows. */
  turn?: number;
  /** The back: forward from upright on two legs, up from level on four. */
  lean?: number;
  /** The back: over to its left. */
  roll?: number;
  /** The head: lifted, and tilted to its left. */
  chin?: number;
  tilt?: number;
  /** Arms or forelegs. */
  arms: Pair;
  legs: Pair;
  /** How far above the ground it is. */
  air?: number;
  /** Two legs: how far what the right hand holds is lowered from upright. */
  aim?: number;
  /** Four legs: how far the neck stands up, 1 upright and 0 straight ahead. */
  up?: number;
  /** Four legs: how high the middle of the back is arched, in radii of the waist. */
  arch?: number;
}

/** Reads "out up forward, out up forward" for both sides, or for the left and the right one with a bar between them. */
function pair(text: string): Pair {
  const [left, right = left] = text
    .split("|")
    .map((limb) => limb.split(",").map((point) => point.trim().split(" ").map(Number)) as unknown as Reach);
  return [left, right];
}

type Row = readonly [Omit<Posture, "arms" | "legs">, arms: string, legs: string];
const table = (rows: Readonly<Record<string, Row>>): Readonly<Record<string, Posture | undefined>> =>
  Object.fromEntries(
    Object.entries(rows).map(([name, [rest, arms, legs]]) => [name, { ...rest, arms: pair(arms), legs: pair(legs) }]),
  );

// oxfmt-ignore
export const ON_TWO = table({
  lunge:     [{ turn: 32, lean: 16, aim: 66 },            ".2 -.05 -.55, .2 .45 -.85 | .1 -.1 .55, .1 0 1.1",   ".1 -.38 -.45, .15 -.66 -1 | .05 -.15 .6, .05 -.66 .68"],
  run:       [{ turn: 34, lean: 26, air: 2, aim: 24 },    ".25 -.1 -.55, .3 -.4 -.95 | .1 -.3 .5, .1 0 1",      ".05 -.25 .55, .05 -.72 .6 | .05 -.4 -.42, .05 -.25 -1"],
  sneak:     [{ turn: 34, lean: 36, aim: 30 },            ".3 .1 -.5, .3 -.3 -.8 | .15 -.35 .45, .15 -.15 .95", ".05 -.42 -.1, .05 -.8 -.55 | .05 -.08 .55, .05 -.52 .85"],
  march:     [{ turn: 36, lean: -8, chin: 6 },            ".2 -.35 -.42, .25 -.62 -.85 | .2 -.3 .45, .2 -.1 .95", ".05 -.1 .55, .05 -.12 1.1 | 0 -.5 0, 0 -1 -.05"],
  stroll:    [{ turn: 30, lean: -4 },                     ".3 -.35 -.35, .4 -.55 -.85 | .25 -.35 .4, .3 -.25 .9", ".05 -.44 .34, .05 -.84 .68 | .05 -.48 -.2, .05 -.86 -.6"],
  sleepwalk: [{ turn: 40, lean: -10, chin: 10 },          ".05 -.1 .6, 0 -.05 1.2 | .05 -.05 .6, 0 .05 1.2",    ".05 -.42 .3, .05 -.85 .55 | 0 -.5 -.15, 0 -.92 -.45"],
  kick:      [{ roll: 26, tilt: -12 },                    ".55 -.1 0, .9 .35 .1 | .3 -.3 .4, .1 0 .75",         "0 -.5 .05, 0 -1 0 | .55 .1 .15, 1.15 .35 .3"],
  jig:       [{ roll: -20, air: 3, tilt: 6 },             ".55 .15 0, .85 .7 .1 | .55 -.15 .1, 1.05 -.05 .2",   ".6 -.2 .15, .55 -.7 .1 | -.05 -.55 .25, -.6 -.85 .2"],
  skip:      [{ roll: 14, tilt: 10 },                     ".55 -.2 0, 1.05 -.3 .1 | .55 .15 .1, .95 .6 .2",     "0 -.5 0, -.1 -1 0 | .5 -.02 .35, .5 -.5 .3"],
  jump:      [{ air: 5, roll: 8, turn: -8 },              ".55 .15 .05, 1.05 .5 .1",                            ".48 -.3 .1, .98 -.55 .15"],
  twirl:     [{ roll: -26, tilt: 10, turn: -6 },          ".55 .2 0, .95 .65 .05 | .55 -.1 .1, 1.1 -.05 .2",    ".55 -.05 -.1, 1.12 .2 -.2 | -.1 -.52 0, -.15 -1.05 0"],
  balance:   [{ roll: 12, turn: -8, tilt: -14 },          ".55 -.15 0, 1.1 -.3 .05 | .55 .15 0, 1.1 .4 .05",    "-.05 -.5 0, -.2 -1 0 | .5 -.25 .1, 1 -.4 .15"],
  tree:      [{ turn: -10 },                              ".6 .05 0, .8 .62 .1",                                ".62 -.2 .2, -.05 -.48 .25 | -.1 -.5 0, -.2 -1.05 0"],
  squat:     [{ lean: 14, turn: -8 },                     ".58 -.15 .05, .8 -.3 .55",                           ".62 -.05 .2, .68 -.52 .15"],
  stomp:     [{ roll: -20, turn: -6 },                    ".55 .1 0, .85 .55 .2 | .55 -.25 .1, .9 -.3 .4",      ".6 .2 .2, 1 -.1 .25 | .35 -.3 .2, .3 -.85 .1"],
  flex:      [{ turn: -12 },                              ".68 .05 0, .72 .62 .1",                              ".36 -.42 .1, .5 -.9 0"],
  heave:     [{ turn: -6, lean: -6 },                     ".55 .4 0, .62 1.08 .1",                              ".5 -.25 .2, .55 -.75 .05"],
  swing:     [{ roll: 18, aim: 22, tilt: -8 },            ".5 -.25 0, .95 -.35 .2 | .6 .05 .2, 1.1 .4 .35",      ".3 -.38 .1, .3 -.85 0 | .48 -.15 .3, .75 -.55 .4"],
  strike:    [{ turn: 28, lean: 32, aim: 58 },            ".3 0 -.5, .35 .2 -.95 | .15 -.2 .55, .1 -.3 1.1",    ".15 -.42 -.35, .2 -.78 -.75 | .1 -.3 .45, .1 -.78 .4"],
  tug:       [{ turn: 36, lean: -32, chin: 4, aim: 50 },  ".4 -.2 -.4, .4 .2 -.75 | .05 -.1 .6, 0 -.05 1.2",    ".1 -.45 -.1, .1 -.8 -.5 | .1 -.4 .5, .1 -.8 1"],
  surf:      [{ roll: -14, lean: 12, turn: -4 },          ".55 .1 -.1, 1.05 .35 -.2 | .55 -.15 .15, 1.1 -.2 .3", ".45 -.35 .1, .85 -.68 0 | .55 -.15 .25, .5 -.68 .15"],
  ski:       [{ turn: 36, lean: 46, aim: -110 },          ".3 -.1 -.5, .35 -.05 -1 | .2 -.4 .3, .25 -.45 .8",   ".05 -.25 .48, .05 -.68 .1"],
  bow:       [{ turn: 30, lean: 52, chin: -4, aim: 30 },  ".25 .35 -.35, .35 .8 -.7 | .1 -.45 .2, .1 -.5 .75",  ".05 -.48 -.2, .05 -.92 -.5 | 0 -.48 .2, 0 -.94 .36"],
  stoop:     [{ turn: 26, lean: 40 },                     ".35 -.2 -.4, .1 -.45 -.65 | .2 -.4 .35, .2 -.4 .9",  ".1 -.38 .3, .1 -.82 .05"],
  knuckle:   [{ turn: 26, lean: 56 },                     ".25 -.5 .05, .25 -1 .3",                             ".2 -.3 .3, .2 -.75 -.1"],
  sing:      [{ roll: 14, lean: -12, chin: 14, tilt: 8 }, ".55 .1 0, 1.1 .4 .1 | .5 -.3 .25, .6 -.05 .7",       ".2 -.48 0, .3 -.95 0 | .3 -.45 .15, .7 -.9 .25"],
  kneel:     [{ turn: 28, lean: 6 },                      ".4 -.35 -.25, .6 -.55 -.6 | .2 -.2 .5, .2 .05 1",    ".1 -.52 -.1, .1 -.55 -.7 | .1 -.02 .58, .1 -.55 .6"],
  sit:       [{ lean: -10, tilt: 8 },                     ".5 -.35 -.1, .85 -.6 -.1 | .5 -.3 .2, .95 -.1 .35",  ".35 -.1 .5, .65 -.1 .95"],
  lotus:     [{ turn: -12 },                              ".5 -.4 .05, 1 -.35 .3",                              ".75 -.15 .4, -.1 -.25 .75"],
  lounge:    [{ turn: 40, lean: -46, chin: 6, tilt: 10 }, ".4 -.4 -.25, .4 -.62 .1 | .2 .1 .55, .2 .45 .95",    ".1 .38 .45, .1 .3 1.05 | .05 .05 .55, .05 -.15 1.1"],
  recline:   [{ turn: -10, roll: -58, tilt: -16 },        ".5 .2 .1, .95 .15 .3 | .15 -.45 .25, .5 -.3 .6",     ".5 .3 .1, .95 .05 .15 | -.75 -.1 .25, -1.4 -.1 .25"],
  slide:     [{ turn: 38, lean: 80, chin: 4 },            ".5 -.05 -.2, .8 .3 -.5 | .3 -.15 .5, .3 -.15 1.05",  ".1 0 -.6, .1 .5 -.9 | .1 -.05 -.6, .1 .1 -1.15"],
  fly:       [{ turn: 34, lean: 60, air: 6, aim: 40 },    ".4 -.25 -.25, .6 -.35 -.75 | .2 -.15 .55, .2 0 1.15", ".05 -.35 -.45, .05 -.2 -1 | .05 -.45 -.3, .05 -.7 -.85"],
  dangle:    [{ roll: -12, air: 5, tilt: 12 },            ".4 -.4 0, .7 -.8 .1 | .5 .4 .1, .62 1.05 .15",       ".35 -.42 .1, .7 -.8 0 | -.15 -.5 .2, -.45 -.95 .1"],
  tumble:    [{ turn: 22, lean: -34, air: 4, tilt: 16 },  ".5 0 -.25, .95 .3 -.45 | .4 .15 .4, .65 .5 .75",     ".25 .2 .55, .35 .3 1.1 | .2 -.2 .52, .25 -.45 1"],
});

// oxfmt-ignore
export const ON_FOUR = table({
  playbow:   [{ turn: 10, lean: -34, up: 0.45, tilt: 10 }, ".15 -.35 .3, .2 -.42 .95",                          ".1 -.55 .05, .15 -1.15 -.15"],
  beg:       [{ turn: -10, lean: 80, up: 1 },              ".25 -.15 .45, .2 -.05 .8",                          ".3 .05 .35, .35 -.3 .55"],
  plop:      [{ turn: -20, lean: 96, up: 1, tilt: 10 },    ".35 -.25 .25, .55 -.55 .45",                        ".35 -.1 .5, .6 -.05 1"],
  howl:      [{ turn: 8, lean: 48, up: 0.95, chin: 38 },   "0 -.6 .15, 0 -1.2 .25",                             ".25 .05 .35, .3 -.35 .4"],
  paw:       [{ turn: -22, lean: 56, up: 0.9, tilt: -14 }, "0 -.6 .1, 0 -1.2 .15 | .55 -.15 .4, 1.1 .2 .7",   ".35 .05 .3, .45 -.35 .45"],
  scratch:   [{ turn: -14, lean: 50, up: 0.8, tilt: 22 },  "0 -.6 .2, 0 -1.15 .3",                              ".55 .35 .1, .85 .95 .25 | .3 .05 .3, .4 -.35 .45"],
  dance:     [{ turn: -24, lean: 84, up: 1, tilt: 12 },    ".5 .05 .15, .95 .4 .25 | .5 -.1 .2, 1 -.05 .35",    ".1 -.5 .1, .05 -1 0 | .45 -.15 .3, .8 -.4 .45"],
  trot:      [{ turn: 8, lean: 6, chin: 8 },               "0 -.15 .5, 0 -.55 .65 | 0 -.5 -.05, 0 -1 -.2",      "0 -.48 -.25, 0 -.8 -.75 | 0 -.48 .2, 0 -.95 .25"],
  gallop:    [{ turn: 14, lean: -6, up: 0.35, air: 3 },    "0 -.2 .5, 0 -.3 1.05 | 0 -.4 .35, 0 -.8 .3",        "0 -.2 -.5, 0 -.15 -1.05 | 0 -.4 -.35, 0 -.6 -.9"],
  pronk:     [{ turn: 8, arch: 0.45, air: 6, up: 0.6 },    "0 -.55 -.1, -.05 -1.1 -.25",                        "0 -.55 .15, -.05 -1.1 .3"],
  buck:      [{ turn: 10, lean: -22, up: 0.6 },            ".05 -.4 .35, .1 -.8 .65 | .05 -.5 -.15, .1 -1 -.3",   ".05 -.1 -.5, .05 0 -1 | .1 -.32 -.4, .1 -.5 -.85"],
  pounce:    [{ turn: 8, lean: -12, up: 0.6, air: 4 },    ".1 -.1 .5, .15 -.2 1 | .05 -.4 .35, .1 -.85 .55",     ".05 -.1 -.5, .05 .05 -1 | .1 -.4 -.35, .1 -.6 -.9"],
  graze:     [{ turn: 10, lean: -12, up: -0.42, chin: -8 }, ".15 -.45 .1, .25 -.88 .15 | .1 -.45 -.1, .2 -.88 -.2", "0 -.52 -.05, 0 -1.05 -.2"],
  charge:    [{ turn: 12, lean: -12, up: -0.15, chin: -16 }, "0 -.3 .35, 0 -.55 -.05 | 0 -.42 .25, 0 -.85 .45", "0 -.45 -.35, 0 -.85 -.85 | 0 -.5 -.05, 0 -1 -.4"],
  balk:      [{ turn: 10, lean: 24, up: 0.8, chin: 10 },   ".05 -.42 .42, .1 -.82 .88",                         ".15 -.15 .4, .2 -.55 .55"],
  climb:     [{ turn: 10, lean: 36, up: 0.75, chin: 10 },  "0 -.1 .5, 0 -.55 .6 | 0 -.4 .3, 0 -.85 .45",        "0 -.48 -.2, 0 -.92 -.55 | 0 -.4 .25, 0 -.92 .1"],
  arch:      [{ turn: 16, arch: 1.3, up: 0.05 },           "0 -.55 .05, 0 -1.1 .15",                            "0 -.55 -.05, 0 -1.1 -.15"],
  splay:     [{ turn: -26, lean: 4, tilt: 14 },            ".35 -.42 .1, .75 -.82 .2",                          ".35 -.42 -.1, .8 -.82 -.2"],
  square:    [{ turn: -42, lean: 12, up: 0.3 },            ".5 -.3 .05, .5 -.9 .15",                            ".4 -.35 0, .7 -.78 -.05"],
  glance:    [{ turn: -112, lean: 6, up: 0.9, tilt: -8 },  "0 -.5 0, 0 -1 .1 | 0 -.25 .45, 0 -.65 .4",          "0 -.48 .1, 0 -.95 .1 | 0 -.48 -.2, 0 -.92 -.45"],
  repose:    [{ turn: -116, lean: 10, up: 0.9, tilt: 8 },  ".05 -.35 .3, 0 -.42 .9",                            ".3 -.1 .3, .35 -.3 -.2"],
  sprawl:    [{ turn: 2, up: -0.05, tilt: 12 },            ".5 -.2 .25, .75 -.28 .75",                          ".35 -.2 -.45, .5 -.25 -1"],
  bellyup:   [{ turn: 14, lean: 26, roll: -150, up: 0.3, tilt: 24 }, ".2 .5 -.35, .3 .95 -.35 | 0 .7 -.1, 0 1.2 -.05", ".3 .4 -.45, .4 .6 -1.05 | 0 .65 -.15, 0 1.25 -.4"],
  crouch:    [{ turn: -24, lean: 26, up: 0.35 },           ".2 -.35 .1, .1 -.75 .3",                            ".7 .3 .2, .7 -.35 .25"],
  spring:    [{ turn: 8, lean: 28, up: 0.7, air: 4, chin: 8 }, ".1 .05 .5, .15 .2 1 | .1 -.25 .45, .1 -.4 .95",   ".05 -.3 -.45, .1 -.55 -.95 | .05 -.5 -.15, .1 -1 -.35"],
});

/** Where a limb's bend and end lie, given its root, its length and the side it is on. */
export const reached = (root: V3, reach: Reach, long: number, side: number): Reach =>
  reach.map(([out, up, on]) => [
    root[0] + side * out * long,
    root[1] + up * long,
    root[2] + on * long,
  ]) as unknown as Reach;
