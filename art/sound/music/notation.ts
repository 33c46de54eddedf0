/**
 * Tunes are written for C major or A minor and moved to their key afterwards.
 *
 * Melody: bars stand between `|`, and the signs of a bar share its time evenly. 1 to 7 is do to ti, the scale goes on
 * above with 8 9 a b c d e and below with 0 z y x w v. `-` holds the note, `.` is a rest, `#` and `_` raise or lower the
 * next one by a half step, signs in `( )` share the time of one. `=2` plays bar 2 again.
 *
 * Chords: one word a bar, `C.G` gives each half a bar. `Am7 Fmaj7 G7sus4 Dadd9 Bdim Ehdim7 C/E` and the like.
 */
const LETTERS = "uvwxyz0123456789abcdef";
export const SCALE = [0, 2, 4, 5, 7, 9, 11];

export interface Tone {
  /** In sixteenths of a whole note from the start of the part. */
  at: number;
  long: number;
  /** Place in the scale, 0 for do above middle C. */
  place: number;
  /** Half steps by which it leaves the scale. */
  bend: number;
}

export const pitchOf = (place: number): number => {
  const octave = Math.floor(place / 7);
  return 60 + octave * 12 + SCALE[place - octave * 7];
};

/** The signs of a bar, each with what belongs to it. */
export const signsOf = (bar: string): string[] => bar.match(/\([^)]*\)|[#_]?[0-9a-fu-z]|[-.]/g) ?? [];

export function readMelody(text: string, sixteenths: number): { tones: Tone[]; bars: number } {
  const written = text.split("|");
  const bars = written.map((bar) => (bar.startsWith("=") ? written[Number(bar.slice(1)) - 1] : bar));
  const tones: Tone[] = [];
  bars.forEach((bar, number) => {
    const signs = signsOf(bar);
    if (signs.join("") !== bar.replaceAll(" ", "")) {
      throw new Error(`This bar can't be read: ${bar}`);
    }
    if (sixteenths % Math.max(1, signs.length) > 0) {
      throw new Error(`${signs.length} signs can't share this bar evenly: ${bar}`);
    }
    const each = sixteenths / Math.max(1, signs.length);
    const play = (sign: string, at: number, long: number): void => {
      if (sign.startsWith("(")) {
        const inner = signsOf(sign.slice(1, -1));
        inner.forEach((s, k) => play(s, at + (k * long) / inner.length, long / inner.length));
      } else if (sign === "-") {
        const last = tones.at(-1);
        if (last && Math.abs(last.at + last.long - at) < 0.01) {
          last.long += long;
        }
      } else if (sign !== ".") {
        const bend = sign[0] === "#" ? 1 : sign[0] === "_" ? -1 : 0;
        tones.push({ at, long, place: LETTERS.indexOf(sign.at(-1)!) - 7, bend });
      }
    };
    signs.forEach((sign, k) => play(sign, number * sixteenths + k * each, each));
  });
  return { tones, bars: bars.length };
}

export interface Chord {
  at: number;
  long: number;
  /** Half steps from C. */
  root: number;
  bass: number;
  /** Half steps above the root. */
  tones: readonly number[];
}

export const isChordTone = (pitch: number, chord: Chord): boolean =>
  chord.tones.some((t) => (chord.root + t - pitch) % 12 === 0);

export const chordAt = (chords: readonly Chord[], at: number): Chord =>
  chords.findLast((chord) => chord.at <= at + 0.01) ?? chords[0];

const KINDS: Record<string, readonly number[]> = {
  "": [0, 4, 7],
  m: [0, 3, 7],
  "5": [0, 7],
  "6": [0, 4, 7, 9],
  m6: [0, 3, 7, 9],
  "7": [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  "9": [0, 4, 7, 10, 14],
  m9: [0, 3, 7, 10, 14],
  maj9: [0, 4, 7, 11, 14],
  add9: [0, 4, 7, 14],
  madd9: [0, 3, 7, 14],
  sus4: [0, 5, 7],
  sus2: [0, 2, 7],
  "7sus4": [0, 5, 7, 10],
  dim: [0, 3, 6],
  dim7: [0, 3, 6, 9],
  hdim7: [0, 3, 6, 10],
  aug: [0, 4, 8],
  "7b9": [0, 4, 7, 10, 13],
  mmaj7: [0, 3, 7, 11],
};

const note = (name: string): number =>
  SCALE["CDEFGAB".indexOf(name[0])] + (name[1] === "#" ? 1 : name[1] === "b" ? -1 : 0);

export function readChords(text: string, sixteenths: number): { chords: Chord[]; bars: number } {
  const bars = text.trim().split(/[\s|]+/);
  const chords = bars.flatMap((bar, number) => {
    const names = bar.split(".");
    return names.map((name, k) => {
      const found = /^([A-G][#b]?)([a-z0-9]*)(?:\/([A-G][#b]?))?$/.exec(name);
      const tones = found && KINDS[found[2]];
      if (!found || !tones) {
        throw new Error(`There is no chord ${name}`);
      }
      const long = sixteenths / names.length;
      const root = note(found[1]);
      return { at: number * sixteenths + k * long, long, root, bass: found[3] ? note(found[3]) : root, tones };
    });
  });
  return { chords, bars: bars.length };
}
