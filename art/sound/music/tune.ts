import type { Rng } from "../../random";
import type { Note, Passage } from "./arrange";
import { type Chord, chordAt, isChordTone, pitchOf, SCALE, type Tone } from "./notation";

/** The second time round a tune is told a little differently: steps fill its leaps, a turn adorns its long notes. */
export function adorn(tones: readonly Tone[], rng: Rng): Tone[] {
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

/** The tune; where everyone plays, the second player goes along with it from below. */
export function playTune({ piece, part, tones, teller, full, start, bar }: Passage): Note[] {
  const top = Math.max(...tones.map((tone) => tone.place), 0);
  return tones.flatMap((tone, i) => {
    const at = start + tone.at;
    const pitch = pitchOf(tone.place) + tone.bend;
    // Notes that repeat are let go first; a line that moves is tied.
    const long = tone.long - (tones[i + 1]?.place === tone.place ? Math.min(1, tone.long * 0.3) : tone.long * 0.06);
    const hard =
      0.62 +
      // Beats are stressed, and so is a note that comes before its beat and is held over it.
      (tone.at % 4 < 0.1 || (tone.at % 4) + tone.long > 4.9 ? 0.12 : 0) +
      (tone.at % bar < 0.1 ? 0.08 : 0) +
      (tone.place === top ? 0.1 : 0);
    const lead: Note = { role: "lead", voice: teller, at, long, pitch, hard };
    if (full < 4) {
      return [lead];
    }
    const chord = chordAt(part.chords, tone.at);
    const below = isChordTone(pitch, chord) || tone.long >= 3 ? findBelow(pitch, chord) : findBelow(pitch);
    return [lead, { role: "harmony", voice: piece.band.second, at, long, pitch: below, hard: hard * 0.85 }];
  });
}

/** The first note from a third below on that belongs to the chord; without one, to the scale. */
function findBelow(pitch: number, chord?: Chord): number {
  let below = pitch - 3;
  while (chord ? !isChordTone(below, chord) : !SCALE.includes(below % 12)) {
    below--;
  }
  return below;
}

/** Steps of a ladder of chord tones. */
const ANSWERS = [
  [0, 1, 2, 3],
  [3, 2, 1, 0],
  [0, 2, 1, 3],
  [2, 3, 2, 1],
];

/**
 * At the end of a phrase a few notes answer the tune, as late as they can, so that they lead to the next one. Elsewhere it
 * may take its breath in peace.
 */
export function answerTune({ piece: { band }, part, tones, full, start, bar }: Passage, rng: Rng): Note[] {
  if (full === 1) {
    return [];
  }
  return tones.flatMap((tone, i) => {
    const earliest = tone.at + 4;
    const until = tones[i + 1]?.at ?? part.bars * bar;
    const room = until - earliest;
    const endsPhrase = Math.floor((until - 1) / bar) % 4 === 3;
    if (!endsPhrase || room < (full > 2 ? 8 : 4) || earliest % 2 > 0.01) {
      return [];
    }
    const chord = chordAt(part.chords, earliest);
    const ladder = Array.from({ length: 25 }, (_, k) => 67 + k).filter((pitch) => isChordTone(pitch, chord));
    const rungs = rng.pick(ANSWERS);
    const step = room >= 8 || full < 3 ? 2 : 1;
    const from = earliest + Math.max(0, Math.floor((room - 4 * step) / 4) * 4);
    return rungs.slice(0, Math.floor((until - from) / step)).map((rung, k) => ({
      role: "answer",
      voice: band.spice?.[0] ?? band.keys[0],
      at: start + from + k * step,
      long: step,
      pitch: ladder[Math.min(rung + 1, ladder.length - 1)],
      hard: 0.5 + k * 0.07,
    }));
  });
}
