import { Rng } from "../../random";
import { place, playChord, playCounter } from "./chords";
import type { DrumName } from "./drums";
import { pitchOf, type Tone } from "./notation";
import { type Part, partOf, partsIn, type Piece } from "./piece";
import { playBass, playCrash, playDrums, playWrittenBass } from "./rhythm";
import { adorn, answerTune, playTune } from "./tune";
import type { VoiceName } from "./voices";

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

/** A part as it is played at one place of the form. */
export interface Passage {
  piece: Piece;
  part: Part;
  /** The part's tune, a little different when it returns. */
  tones: readonly Tone[];
  /** Who tells it. */
  teller: VoiceName;
  /** 1 bare to 4 with everyone. */
  full: number;
  /** How hard those play who accompany: less where the piece lets go. */
  touch: number;
  /** In sixteenths: where the part begins, and how long a bar is. */
  start: number;
  bar: number;
}

/** Writes out what everybody plays in a row of parts, beginning at 0. */
export function arrange(piece: Piece, form: string, seed: string): Note[] {
  const rng = new Rng(seed);
  const { band } = piece;
  const bar = (piece.beats ?? 4) * 4;
  const parts = partsIn(form);
  const told = new Set<string>();
  const notes: Note[] = [];
  let start = 0;
  // The keys, the line in the middle and the drums go on from where they were.
  let hands: number[] = [];
  let middle = 64;
  let strokes = 0;

  parts.forEach(({ letter, full }, number) => {
    const part = partOf(piece, letter);
    const following = partOf(piece, (parts[number + 1] ?? parts[0]).letter);
    const tones = told.has(letter) ? adorn(part.tones, rng) : part.tones;
    told.add(letter);
    const teller = full === 1 || (number % 2 === 1 && full < 4) ? band.second : band.lead;
    const passage: Passage = { piece, part, tones, teller, full, touch: full < 3 ? 0.5 : 1, start, bar };

    notes.push(...playTune(passage), ...answerTune(passage, rng));
    const lowest = Math.min(76, ...part.tones.map((tone) => pitchOf(tone.place) + tone.bend));
    part.chords.forEach((chord, i) => {
      hands = place(chord, hands, lowest);
      const counter = playCounter(passage, chord, hands, middle);
      middle = counter.at(-1)?.pitch ?? middle;
      notes.push(...playChord(passage, chord, hands), ...counter);
      if (!part.bass) {
        notes.push(...playBass(passage, chord, part.chords[i + 1] ?? following.chords[0]));
      }
    });
    notes.push(...playWrittenBass(passage));
    const beat = playDrums(passage, strokes, rng);
    strokes += beat.length;
    notes.push(...beat, ...playCrash(passage));
    start += part.bars * bar;
  });
  return notes;
}
