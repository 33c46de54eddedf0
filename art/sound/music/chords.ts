import type { Note, Passage, Role } from "./arrange";
import { type FigureName, FIGURES, strokesOf } from "./figures";
import { type Chord, isChordTone } from "./notation";
import type { VoiceName } from "./voices";

/**
 * Four notes of a chord, placed so that each moves as little as it can from the chord before, and none is higher than
 * `top` if that can be had.
 */
export function place(chord: Chord, before: readonly number[], top: number): number[] {
  const tones = chord.tones.length > 4 ? chord.tones.slice(1) : chord.tones;
  const classes = tones.map((t) => (chord.root + t) % 12).sort((a, b) => a - b);
  const middle = Math.min(61, top - 6);
  let best: number[] = [];
  let least = Infinity;
  for (let low = 48; low < 65; low++) {
    if (!classes.includes(low % 12)) {
      continue;
    }
    const notes = [low];
    while (notes.length < 4) {
      let next = notes.at(-1)! + 1;
      while (!classes.includes(next % 12)) {
        next++;
      }
      notes.push(next);
    }
    const far =
      notes.reduce((sum, n, i) => sum + Math.abs(n - (before[i] ?? n)), 0) +
      Math.abs(notes[0] + notes[3] - 2 * middle) * 0.4 +
      Math.max(0, notes[3] - top) * 20;
    if (far < least) {
      least = far;
      best = notes;
    }
  }
  return best;
}

/** The keys play the whole chord, the spice joins in where the piece is full, and the pad holds the middle. */
export function playChord(passage: Passage, chord: Chord, hands: readonly number[]): Note[] {
  const { piece, part, full, touch, start } = passage;
  const { keys, spice, pad } = piece.band;
  const notes = playFigure(passage, chord, "keys", [keys[0], part.keys ?? keys[1]], hands, 0.7 * touch);
  if (spice && full >= 3) {
    // Chords keep to the outer notes; single notes sparkle an octave above the keys.
    const chordal = FIGURES[spice[1]].includes("x");
    const climbs = /[5-8]/.test(FIGURES[spice[1]]);
    const held = chordal ? [hands[0], hands[3]] : climbs ? hands : hands.map((pitch) => pitch + 12);
    notes.push(...playFigure(passage, chord, "spice", spice, held, 0.6));
  }
  for (const pitch of innerOf(hands)) {
    notes.push({ role: "pad", voice: pad, at: start + chord.at, long: chord.long, pitch, hard: 0.6 * touch });
  }
  return notes;
}

const innerOf = (hands: readonly number[]): number[] => hands.slice(1, 3);

function playFigure(
  { full, start, bar }: Passage,
  chord: Chord,
  role: Role,
  [voice, name]: readonly [VoiceName, FigureName],
  hands: readonly number[],
  soft: number,
): Note[] {
  // Where a piece lets go, a busy hand plays long chords.
  const isBusy = FIGURES[name].replace(/[^xo]/g, "").length > 8;
  const signs = FIGURES[full === 2 && isBusy ? "halves" : name];
  const held = voice === "crunch" ? powerChord(chord) : hands;
  return strokesOf(signs, chord, bar).flatMap(({ sign, after, long }): Note[] => {
    const at = start + chord.at + after;
    const hard = soft * (after % 4 === 0 ? 1 : 0.84) * (sign === "o" ? 0.7 : 1);
    if (sign === "x" || sign === "o") {
      return held.map((pitch, h) => ({ role, voice, at: at + h * 0.05, long: long * 0.94, pitch, hard }));
    }
    const rung = Number(sign) - 1;
    return [{ role, voice, at, long: long * 0.98, pitch: held[rung % 4] + (rung > 3 ? 12 : 0), hard }];
  });
}

/** What a distorted guitar can play without growling: roots and fifths. */
function powerChord(chord: Chord): number[] {
  const low = 41 + ((chord.root + 7) % 12);
  const fifth = low + (chord.tones.find((t) => t > 5 && t < 9) ?? 7);
  return [low, fifth, low + 12, fifth + 12];
}

/**
 * A slow line in the middle has the notes that the pad leaves out, and moves where the tune stands. It goes on from
 * `before` by the smallest step.
 */
export function playCounter(
  { piece, tones, full, start }: Passage,
  chord: Chord,
  hands: readonly number[],
  before: number,
): Note[] {
  if (full < 3 || chord.long < 8) {
    return [];
  }
  const still = Array.from({ length: chord.long / 4 }, (_, k) => chord.at + k * 4).filter(
    (beat) => !tones.some((tone) => tone.at > beat - 0.1 && tone.at < beat + 3.9),
  );
  const first = still[0] ?? chord.at;
  const second = still.find((beat) => beat >= first + 8);
  const missing = Array.from({ length: 17 }, (_, k) => 55 + k).filter(
    (pitch) => isChordTone(pitch, chord) && !innerOf(hands).some((held) => (held - pitch) % 12 === 0),
  );
  let middle = before;
  return (second === undefined ? [first] : [first, second]).map((from, k) => {
    const free = missing.filter((pitch) => k === 0 || pitch !== middle);
    const away = (pitch: number): number => Math.abs(pitch - middle);
    middle = free.reduce((a, b) => (away(b) < away(a) ? b : a), free[0] ?? hands[0]);
    const until = k === 0 && second !== undefined ? second : chord.at + chord.long;
    return {
      role: "counter",
      voice: piece.band.second,
      at: start + from,
      long: (until - from) * 0.95,
      pitch: middle,
      hard: 0.5 - k * 0.04,
    };
  });
}
