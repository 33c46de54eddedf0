import type { GrooveName } from "./drums";
import type { BassName, FigureName } from "./figures";
import { type Chord, readChords, readMelody, type Tone } from "./notation";
import type { VoiceName } from "./voices";

/** Who plays a piece. */
export interface Band {
  lead: VoiceName;
  /** Takes over the tune now and then, and otherwise adds a second line. */
  second: VoiceName;
  keys: readonly [VoiceName, FigureName];
  /** Joins in when the piece grows. */
  spice?: readonly [VoiceName, FigureName];
  pad: VoiceName;
  bass: readonly [VoiceName, BassName];
  /** Light and full. */
  drums: readonly [GrooveName, GrooveName];
}

export interface WrittenPart {
  chords: string;
  melody: string;
  /** Two octaves above where it sounds. Without it the band's figure is played. */
  bass?: string;
  /** In place of what the keys play elsewhere. */
  keys?: FigureName;
}

export interface Piece {
  /** Quarter notes a minute; a loop point may move it a little. */
  bpm: number;
  /** Half steps above C major and A minor. */
  up?: number;
  /** Quarter notes a bar. */
  beats?: number;
  /** How late the off-beats come, as a share of an eighth. */
  swing?: number;
  /** Seconds the room rings. */
  hall?: number;
  band: Band;
  parts: Readonly<Record<string, WrittenPart>>;
  /** Parts in order, each with how full it is played: 1 bare to 4 with everyone. */
  form: string;
  /** The same for what comes before the loop. */
  intro?: string;
}

export interface Part {
  chords: readonly Chord[];
  tones: readonly Tone[];
  bass?: readonly Tone[];
  keys?: FigureName;
  bars: number;
}

const partsOf = new WeakMap<Piece, Map<string, Part>>();

export function partOf(piece: Piece, letter: string): Part {
  const known = partsOf.get(piece) ?? new Map<string, Part>();
  partsOf.set(piece, known);
  let part = known.get(letter);
  if (!part) {
    const written = piece.parts[letter];
    if (!written) {
      throw new Error(`The form names a part ${letter} that isn't written`);
    }
    const bar = (piece.beats ?? 4) * 4;
    const { chords, bars } = readChords(written.chords, bar);
    const read = (line: string): Tone[] => {
      const { tones, bars: count } = readMelody(line, bar);
      if (count !== bars) {
        throw new Error(`Part ${letter} has ${bars} bars of chords and ${count} of ${line}`);
      }
      return tones;
    };
    part = {
      chords,
      bars,
      tones: written.melody ? read(written.melody) : [],
      bass: written.bass ? read(written.bass) : undefined,
      keys: written.keys,
    };
    known.set(letter, part);
  }
  return part;
}

export const partsIn = (form: string): { letter: string; full: number }[] =>
  form
    .split(" ")
    .filter(Boolean)
    .map((word) => ({ letter: word[0], full: Number(word[1]) }));

export const barsIn = (piece: Piece, form: string): number =>
  partsIn(form).reduce((sum, { letter }) => sum + partOf(piece, letter).bars, 0);
