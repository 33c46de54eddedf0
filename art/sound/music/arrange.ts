import { Rng } from "../../random";
import { type DrumName, FILLS, type Groove, GROOVES, type GrooveName } from "./drums";
import { BASSES, type BassName, FIGURES, type FigureName } from "./figures";
import { type Chord, pitchOf, readChords, readMelody, SCALE, type Tone } from "./notation";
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

export type Role = "lead" | "harmony" | "counter" | "answer" | "keys" | "spice" | "pad" | "bass" | "drums";

export interface Note {
  role: Role;
  voice: VoiceName | DrumName;
  /** In sixteenths. */
  at: number;
  long: number;
  /** Half steps, 60 for middle C; for drums the number of the stroke. */
  pitch: number;
  hard: number;
}

interface Part {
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

/**
 * Four notes of a chord, placed so that each moves as little as it can from the chord before, and none is higher than
 * `top` if that can be had.
 */
function place(chord: Chord, before: readonly number[], top: number): number[] {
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

/** What a distorted guitar can play without growling: roots and fifths. */
function powerChord(chord: Chord): number[] {
  const low = 41 + ((chord.root + 7) % 12);
  const fifth = low + (chord.tones.find((t) => t > 5 && t < 9) ?? 7);
  return [low, fifth, low + 12, fifth + 12];
}

const isChordTone = (pitch: number, chord: Chord): boolean =>
  chord.tones.some((t) => (chord.root + t - pitch) % 12 === 0);

/** Half steps from a note up to the one that leads down to it: a chord's own if there is one, else the scale's. */
const stepAbove = (pitch: number, chord: Chord): number =>
  [2, 1].find((step) => isChordTone(pitch + step, chord)) ?? (SCALE.includes((pitch + 1) % 12) ? 1 : 2);

/** The second time round a tune is told a little differently: steps fill its leaps, a turn adorns its long notes. */
function adorn(tones: readonly Tone[], rng: Rng): Tone[] {
  return tones.flatMap((tone, i) => {
    const next = tones[i + 1];
    const gap = next ? next.place - tone.place : 0;
    if (!next || tone.bend || next.bend || tone.long < 3 || next.at - tone.at > tone.long + 0.1 || !rng.chance(0.3)) {
      return [tone];
    }
    const small = tone.long >= 6 ? 2 : 1;
    const short = { ...tone, long: tone.long - small };
    const last = { at: tone.at + short.long, long: small, bend: 0 };
    if (Math.abs(gap) === 2) {
      return [short, { ...last, place: tone.place + gap / 2 }];
    }
    if (gap === 0 || (Math.abs(gap) === 1 && tone.long >= 4)) {
      return [short, { ...last, place: next.place + (gap > 0 ? 1 : -1) }];
    }
    return [tone];
  });
}

/** Writes out what everybody plays in a row of parts, beginning at 0. */
export function arrange(piece: Piece, form: string, seed: string): Note[] {
  const rng = new Rng(seed);
  const { band } = piece;
  const bar = (piece.beats ?? 4) * 4;
  const notes: Note[] = [];
  const add = (role: Role, voice: Note["voice"], at: number, long: number, pitch: number, hard: number): void => {
    notes.push({ role, voice, at, long, pitch, hard });
  };
  const parts = partsIn(form);
  const told = new Map<string, number>();
  let start = 0;
  let hands: number[] = [];
  let strokes = 0;
  let middle = 0;

  parts.forEach(({ letter, full }, number) => {
    const part = partOf(piece, letter);
    const times = told.get(letter) ?? 0;
    told.set(letter, times + 1);
    const tones = times > 0 ? adorn(part.tones, rng) : part.tones;
    const following = parts[number + 1] ?? parts[0];
    const touch = full < 3 ? 0.5 : 1;
    const lowest = Math.min(76, ...part.tones.map((t) => pitchOf(t.place) + t.bend));
    const chordAt = (at: number): Chord => part.chords.findLast((c) => c.at <= at + 0.01) ?? part.chords[0];

    // The tune, told by one player, the other, or both an octave apart.
    const teller = full === 1 || (number % 2 === 1 && full < 4) ? band.second : band.lead;
    const top = Math.max(...tones.map((t) => t.place), 0);
    tones.forEach((tone, i) => {
      const pitch = pitchOf(tone.place) + tone.bend;
      const next = tones[i + 1];
      // Notes that repeat are let go first; a line that moves is tied.
      const long = tone.long - (next && next.place === tone.place ? Math.min(1, tone.long * 0.3) : tone.long * 0.06);
      const hard =
        0.62 +
        // Beats are stressed, and so is a note that comes before its beat and is held over it.
        (tone.at % 4 < 0.1 || (tone.at % 4) + tone.long > 4.9 ? 0.12 : 0) +
        (tone.at % bar < 0.1 ? 0.08 : 0) +
        (tone.place === top ? 0.1 : 0);
      add("lead", teller, start + tone.at, long, pitch, hard);
      if (full >= 4) {
        const chord = chordAt(tone.at);
        let below = pitch - 3;
        const fits = (p: number): boolean =>
          tone.long >= 3 || isChordTone(pitch, chord) ? isChordTone(p, chord) : SCALE.includes(p % 12);
        while (!fits(below)) {
          below--;
        }
        add("harmony", band.second, start + tone.at, long, below, hard * 0.85);
      }
    });

    // At the end of a phrase a few notes answer the tune; elsewhere it may take its breath in peace.
    if (full >= 2) {
      tones.forEach((tone, i) => {
        const until = tones[i + 1]?.at ?? part.bars * bar;
        const room = until - tone.at - 4;
        const ends = Math.floor((until - 1) / bar) % 4 === 3;
        if (!ends || room < (full > 2 ? 8 : 4) || (tone.at + 4) % 2 > 0.01) {
          return;
        }
        const chord = chordAt(tone.at + 4);
        const ladder = Array.from({ length: 25 }, (_, k) => 67 + k).filter((p) => isChordTone(p, chord));
        const shape = rng.pick([
          [0, 1, 2, 3],
          [3, 2, 1, 0],
          [0, 2, 1, 3],
          [2, 3, 2, 1],
        ]);
        const step = room >= 8 || full < 3 ? 2 : 1;
        const from = tone.at + 4 + Math.max(0, Math.floor((room - 4 * step) / 4) * 4);
        shape.slice(0, Math.floor((until - from) / step)).forEach((rung, k) => {
          add(
            "answer",
            band.spice?.[0] ?? band.keys[0],
            start + from + k * step,
            step,
            ladder[Math.min(rung + 1, ladder.length - 1)],
            0.5 + k * 0.07,
          );
        });
      });
    }

    part.chords.forEach((chord, i) => {
      const next = part.chords[i + 1] ?? partOf(piece, following.letter).chords[0];
      hands = place(chord, hands, lowest);
      const at = start + chord.at;
      const figure = (
        role: Role,
        [voice, name]: readonly [VoiceName, FigureName],
        held: readonly number[],
        soft: number,
      ): void => {
        const signs = FIGURES[full === 2 && FIGURES[name].replace(/[^xo]/g, "").length > 8 ? "halves" : name];
        const chosen = voice === "crunch" ? powerChord(chord) : held;
        for (let k = 0; k < chord.long; k++) {
          const sign = signs[((chord.at + k) % bar) % signs.length];
          if (sign === "-" || sign === ".") {
            continue;
          }
          let long = 1;
          while (k + long < chord.long && signs[((chord.at + k + long) % bar) % signs.length] === "-") {
            long++;
          }
          const hard = soft * (k % 4 === 0 ? 1 : 0.84) * (sign === "o" ? 0.7 : 1);
          if (sign === "x" || sign === "o") {
            chosen.forEach((pitch, h) => add(role, voice, at + k + h * 0.05, long * 0.94, pitch, hard));
          } else {
            const rung = Number(sign) - 1;
            add(role, voice, at + k, long * 0.98, chosen[rung % 4] + (rung > 3 ? 12 : 0), hard);
          }
        }
      };
      figure("keys", [band.keys[0], part.keys ?? band.keys[1]], hands, 0.7 * touch);
      if (band.spice && full >= 3) {
        // Chords keep to the outer notes; single notes sparkle an octave above the keys.
        const chordal = FIGURES[band.spice[1]].includes("x");
        const climbs = /[5-8]/.test(FIGURES[band.spice[1]]);
        const held = chordal ? [hands[0], hands[3]] : climbs ? hands : hands.map((pitch) => pitch + 12);
        figure("spice", band.spice, held, 0.6);
      }
      const pad = hands.slice(1, 3);
      pad.forEach((pitch) => add("pad", band.pad, at, chord.long, pitch, 0.6 * touch));

      // A slow line in the middle has the notes that the pad leaves out, and moves where the tune stands.
      if (full >= 3 && chord.long >= 8) {
        const stands = Array.from({ length: chord.long / 4 }, (_, k) => chord.at + k * 4).filter(
          (beat) => !tones.some((tone) => tone.at > beat - 0.1 && tone.at < beat + 3.9),
        );
        const first = stands[0] ?? chord.at;
        const second = stands.find((beat) => beat >= first + 8);
        [first, second].forEach((from, k) => {
          if (from === undefined) {
            return;
          }
          const free = Array.from({ length: 17 }, (_, n) => 55 + n).filter(
            (p) => isChordTone(p, chord) && !pad.some((held) => (held - p) % 12 === 0) && !(k > 0 && p === middle),
          );
          const away = (p: number): number => Math.abs(p - (middle || 64));
          middle = free.reduce((a, b) => (away(b) < away(a) ? b : a), free[0] ?? hands[0]);
          const until = k === 0 && second !== undefined ? second : chord.at + chord.long;
          add("counter", band.second, start + from, (until - from) * 0.95, middle, 0.5 - k * 0.04);
        });
      }

      if (part.bass) {
        return;
      }
      // The bass, where none is written.
      // Below this, small speakers are silent.
      const floor = 36 - (piece.up ?? 0);
      const deep = (tone: number): number => floor + ((((tone - floor) % 12) + 12) % 12);
      const low = deep(chord.bass);
      // Where a piece lets go, whoever drove it on plays long notes.
      const busy = BASSES[band.bass[1]].replace(/\W/g, "").length > 6;
      const signs =
        full === 1 && chord.long >= 8 ? BASSES.whole : full === 2 && busy ? BASSES.halves : BASSES[band.bass[1]];
      const target = deep(next.bass);
      for (let k = 0; k < chord.long; k++) {
        // A chord that comes within the bar begins with its root.
        const sign = k === 0 ? "r" : signs[((chord.at + k) % bar) % signs.length];
        if (sign === "-" || sign === ".") {
          continue;
        }
        let long = 1;
        while (k + long < chord.long && signs[((chord.at + k + long) % bar) % signs.length] === "-") {
          long++;
        }
        const seventh = chord.tones[3] ?? 12;
        const pitch = {
          r: low,
          "3": low + (chord.bass === chord.root ? chord.tones[1] : 0),
          "5": low + (chord.bass === chord.root ? 7 : 12) - (low > floor + 6 ? 12 : 0),
          "8": low + 12,
          "7": low + seventh,
          n: target + (target > low ? -1 : target < low ? stepAbove(target, chord) : 7),
        }[sign]!;
        add("bass", band.bass[0], at + k, long * 0.92, pitch, (k === 0 ? 0.85 : 0.7) * touch);
      }
    });

    part.bass?.forEach(({ at, long, place, bend }) => {
      const hard = (at % bar < 0.1 ? 0.85 : at % 4 < 0.1 ? 0.75 : 0.68) * touch;
      add("bass", band.bass[0], start + at, long * 0.92, pitchOf(place) + bend - 24, hard);
    });

    // Drums, with a fill at the end of a part.
    const groove: Groove | undefined = full === 1 ? undefined : GROOVES[band.drums[full === 2 ? 0 : 1]];
    for (let b = 0; groove && b < part.bars; b++) {
      const filling = b === part.bars - 1 && (following.full >= 3 || full >= 3) && band.drums[0] !== "none";
      const lines: [string, string, boolean][] = Object.entries(groove).map(([name, signs]) => [name, signs, false]);
      if (filling && full >= 3) {
        lines.push(
          ...Object.entries(rng.pick(FILLS)).map(([name, signs]): [string, string, boolean] => [name, signs, true]),
        );
      }
      for (const [name, signs, fill] of lines) {
        for (let k = 0; k < bar; k++) {
          const sign = signs[fill ? k + 16 - bar : k % signs.length];
          const hard = { X: 1, x: 0.8, o: 0.5, "-": 0.28 }[sign];
          const quiet = filling && full >= 3 && !fill && k >= bar / 2 && /snare|tight|clap/.test(name);
          if (hard && !quiet) {
            add("drums", name as DrumName, start + b * bar + k, 1, strokes++ % 4, hard * (fill ? 0.9 : 1));
          }
        }
      }
    }
    if (full >= 3 && groove && Object.keys(groove).some((name) => /kick|taiko/.test(name))) {
      add("drums", "crash", start, 1, 0, 0.55);
    }
    start += part.bars * bar;
  });
  return notes;
}
