import type { Chord } from "./notation";

/**
 * What accompanying players do with a chord, one sign a sixteenth; a pattern starts over until the bar is full.
 * `-` holds, `.` is silent. Chords: 1 to 4 is a single note from the lowest up, 5 to 8 the same an octave higher, x the
 * whole chord, o the same softly. Bass: r root, 3 third, 5 fifth, 8 octave, 7 the seventh or the octave, n a step towards
 * the next chord.
 */
export const FIGURES = {
  block: "x---------------",
  halves: "x-------o-------",
  pulse: "x-o-o-o-x-o-o-o-",
  roll: "1-2-3-4-5-4-3-2-",
  rise: "1-2-3-4-1-2-3-4-",
  ripple: "1234567654321234",
  spin: "5432543254325432",
  sparkle: "5.7.6.8.5.7.6.8.",
  drops: "7.....5...8.....",
  alberti: "1-3-2-3-1-3-2-3-",
  pick: "1-3-4-3-2-3-4-3-",
  strum: "x---..o-x-o-..o-",
  offbeat: "..x...x...x...x.",
  skank: "..x.o...x.o.....",
  stabs: "x..x..x.........",
  push: "x-..x-..x-..x-x-",
  comp: "x--.....x-....o-",
  latin: "x--x--x---x--x--",
  chug: "x.oox.oox.oox.oo",
  gallop: "x-oox-oox-oox-oo",
  tick: "5...5...5...5...",
  three: "1-2-3-4-3-2-",
  dance: "....x-..x-..",
  six: "1-2-4-3-4-2-",
  chime: "5-------7-------",
} as const;

export const BASSES = {
  whole: "r---------------",
  halves: "r-------5-------",
  steady: "r---r---5---5---",
  walk: "r---3---5---n---",
  eights: "r.r.r.r.r.r.r.r.",
  drive: "r-r-r-r-r-r-r-n-",
  octaves: "r.8.r.8.r.8.r.8.",
  gallop: "r.rrr.rrr.rrr.rr",
  bossa: "r-----5-5-----r-",
  tresillo: "r-----r-----5---",
  reggae: "r---..r-5-..3-..",
  funk: "r..r..8.r..5..n.",
  synco: "r-.r-.r-..r-5-n-",
  rush: "r.r.8.r.r.8.5.n.",
  tango: "r-----5-8---5---",
  slow: "r-----------5---",
  oompah: "r---....5---....",
  three: "r-----------",
  step: "r---5---5---",
  six: "r-----5-----",
  swing: "r-----5---n-",
} as const;

export type FigureName = keyof typeof FIGURES;
export type BassName = keyof typeof BASSES;

export interface Stroke {
  sign: string;
  /** Sixteenths after the chord's beginning. */
  after: number;
  long: number;
}

/** Reads what a pattern has to say while a chord lasts. `first` is played at its beginning, whatever stands there. */
export function strokesOf(signs: string, chord: Chord, bar: number, first?: string): Stroke[] {
  const signAt = (k: number): string => (k === 0 && first) || signs[((chord.at + k) % bar) % signs.length];
  const strokes: Stroke[] = [];
  for (let k = 0; k < chord.long; k++) {
    const sign = signAt(k);
    if (sign === "-" || sign === ".") {
      continue;
    }
    let long = 1;
    while (k + long < chord.long && signAt(k + long) === "-") {
      long++;
    }
    strokes.push({ sign, after: k, long });
  }
  return strokes;
}
