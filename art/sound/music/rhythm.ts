import type { Rng } from "../../random";
import type { Note, Passage } from "./arrange";
import { type DrumName, FILLS, type Groove, GROOVES } from "./drums";
import { BASSES, strokesOf } from "./figures";
import { type Chord, isChordTone, pitchOf, SCALE } from "./notation";

/** The band's figure on one chord, for parts without a written bass. */
export function playBass({ piece, full, touch, start, bar }: Passage, chord: Chord, next: Chord): Note[] {
  const [voice, name] = piece.band.bass;
  // Below this, small speakers are silent.
  const floor = 36 - (piece.up ?? 0);
  const deep = (tone: number): number => floor + ((((tone - floor) % 12) + 12) % 12);
  const low = deep(chord.bass);
  const target = deep(next.bass);
  const isRoot = chord.bass === chord.root;
  const pitches: Record<string, number> = {
    r: low,
    "3": low + (isRoot ? chord.tones[1] : 0),
    "5": low + (isRoot ? 7 : 12) - (low > floor + 6 ? 12 : 0),
    "8": low + 12,
    "7": low + (chord.tones[3] ?? 12),
    n: target + (target > low ? -1 : target < low ? stepAbove(target, chord) : 7),
  };
  // Where a piece lets go, whoever drove it on plays long notes.
  const isBusy = BASSES[name].replace(/\W/g, "").length > 6;
  const signs = BASSES[full === 1 && chord.long >= 8 ? "whole" : full === 2 && isBusy ? "halves" : name];
  // A chord that comes within the bar begins with its root.
  return strokesOf(signs, chord, bar, "r").map(({ sign, after, long }) => ({
    role: "bass",
    voice,
    at: start + chord.at + after,
    long: long * 0.92,
    pitch: pitches[sign],
    hard: (after === 0 ? 0.85 : 0.7) * touch,
  }));
}

/** Half steps from a note up to the one that leads down to it: a chord's own if there is one, else the scale's. */
const stepAbove = (pitch: number, chord: Chord): number =>
  [2, 1].find((step) => isChordTone(pitch + step, chord)) ?? (SCALE.includes((pitch + 1) % 12) ? 1 : 2);

export function playWrittenBass({ piece, part, touch, start, bar }: Passage): Note[] {
  return (part.bass ?? []).map(({ at, long, place, bend }) => ({
    role: "bass",
    voice: piece.band.bass[0],
    at: start + at,
    long: long * 0.92,
    pitch: pitchOf(place) + bend - 24,
    hard: (at % bar < 0.1 ? 0.85 : at % 4 < 0.1 ? 0.75 : 0.68) * touch,
  }));
}

const grooveOf = ({ piece: { band }, full }: Passage): Groove =>
  full === 1 ? {} : GROOVES[band.drums[full === 2 ? 0 : 1]];

const HARD: Partial<Record<string, number>> = { X: 1, x: 0.8, o: 0.5, "-": 0.28 };

/** The groove bar by bar; a full part ends with a fill. `strokes` were struck before. */
export function playDrums(passage: Passage, strokes: number, rng: Rng): Note[] {
  const { piece, part, full, start, bar } = passage;
  const notes: Note[] = [];
  const strike = (name: string, at: number, hard = 0): void => {
    if (hard) {
      notes.push({ role: "drums", voice: name as DrumName, at, long: 1, pitch: (strokes + notes.length) % 4, hard });
    }
  };
  for (let b = 0; b < part.bars; b++) {
    const from = start + b * bar;
    const isFilled = full >= 3 && b === part.bars - 1 && piece.band.drums[0] !== "none";
    for (const [name, signs] of Object.entries(grooveOf(passage))) {
      // Snares leave the second half of the bar to the fill.
      const until = isFilled && /snare|tight|clap/.test(name) ? bar / 2 : bar;
      for (let k = 0; k < until; k++) {
        strike(name, from + k, HARD[signs[k % signs.length]]);
      }
    }
    if (isFilled) {
      for (const [name, signs] of Object.entries(rng.pick(FILLS))) {
        for (let k = 0; k < bar; k++) {
          strike(name, from + k, (HARD[signs[k + 16 - bar]] ?? 0) * 0.9);
        }
      }
    }
  }
  return notes;
}

/** Opens a full part, where the drums have weight. */
export function playCrash(passage: Passage): Note[] {
  const isHeavy = Object.keys(grooveOf(passage)).some((name) => /kick|taiko/.test(name));
  return passage.full >= 3 && isHeavy
    ? [{ role: "drums", voice: "crash", at: passage.start, long: 1, pitch: 0, hard: 0.55 }]
    : [];
}
