import { Rng } from "../random";
import { Filter, level, type Samples, wave, type Wave } from "./synth";

export const MUSIC_RATE = 32000;
/** Samples in a frame of an MP3 file, and the silence that encoding puts before the first. */
export const MP3_FRAME = 1152;
const MP3_DELAY = 1105;

export interface Tune {
  left: Samples;
  right: Samples;
  /** Seconds at which the tune goes on after its end, in the encoded file. */
  loop: number;
  /** Length of the encoded file in MP3 frames. The samples run on a little further, into the loop. */
  frames: number;
}

export interface Mood {
  seed: string;
  /** Seconds of the loop point, and the bars before it: together they set the tempo. */
  loop: number;
  intro: number;
  /** Key note, as a number of half steps from A (220 Hz). */
  key: number;
  scale: readonly number[];
  /** Chords by scale step, one a bar, for the verse and the chorus. */
  verse: readonly number[];
  chorus: readonly number[];
  lead: Wave;
  drums: "battle" | "walk" | "none";
}

const MINOR = [0, 2, 3, 5, 7, 8, 10];
const MAJOR = [0, 2, 4, 5, 7, 9, 11];

export const MOODS = {
  battle: {
    seed: "wild",
    loop: 12.703,
    intro: 8,
    key: -2,
    scale: MINOR,
    verse: [0, 0, 5, 6, 0, 0, 3, 4],
    chorus: [5, 6, 0, 0, 5, 6, 2, 4],
    lead: "thin",
    drums: "battle",
  },
  meadow: {
    seed: "meadow",
    loop: 8.9,
    intro: 4,
    key: 3,
    scale: MAJOR,
    verse: [0, 4, 5, 3, 0, 4, 3, 4],
    chorus: [3, 4, 2, 5, 3, 4, 0, 0],
    lead: "triangle",
    drums: "walk",
  },
} satisfies Record<string, Mood>;

interface Note {
  /** In sixteenths from the start. */
  at: number;
  long: number;
  /** Scale step, counted on beyond the octave. */
  step: number;
}

/** A phrase of four bars: a short rhythm said, said again, varied and closed. */
function phrase(rng: Rng, chords: readonly number[], high: number): Note[] {
  const rhythm = rng.pick([
    [3, 3, 2, 4, 4],
    [2, 2, 4, 2, 2, 4],
    [4, 2, 2, 6, 2],
    [3, 3, 2, 2, 2, 4],
    [6, 2, 4, 4],
  ]);
  const shape = rhythm.map(() => rng.pick([-1, 1, 1, 2, -2, 0]));
  const notes: Note[] = [];
  let last = high;
  chords.forEach((chord, bar) => {
    const near = [0, 2, 4, 7, 9]
      .map((d) => chord + d)
      .reduce((best, s) => (Math.abs(s - last) < Math.abs(best - last) ? s : best));
    let step = near;
    let at = bar * 16;
    rhythm.forEach((long, i) => {
      const closing = bar === chords.length - 1 && i >= rhythm.length - 2;
      notes.push({ at, long: closing ? long : long * 0.92, step });
      at += long;
      const next = step + (bar % 4 === 2 ? -shape[i] : shape[i]);
      // Strong beats come home to the chord.
      step =
        at % 8 === 0
          ? [0, 2, 4, 7, 9, 11]
              .map((d) => chord + d)
              .reduce((best, s) => (Math.abs(s - next) < Math.abs(best - next) ? s : best))
          : next;
      step = Math.max(high - 5, Math.min(high + 6, step));
    });
    last = step;
  });
  return notes;
}

export function compose(mood: Mood): Tune {
  const rng = new Rng(`music/${mood.seed}`);
  const { intro } = mood;
  const body = [...mood.verse, ...mood.chorus];
  // The file ends with a whole frame, and from there the game goes back to the loop point. The
  // loop's length is fitted to that, by a change of tempo far too small to hear.
  const about = ((mood.loop - 0.05) / intro) * body.length;
  const frames = Math.round(((mood.loop + about) * MUSIC_RATE) / MP3_FRAME);
  const round = (frames * MP3_FRAME) / MUSIC_RATE - mood.loop;
  const sixteenth = round / (body.length * 16);
  const lead = mood.loop - MP3_DELAY / MUSIC_RATE - intro * 16 * sixteenth;
  const n = Math.round((lead + (intro + body.length) * 16 * sixteenth) * MUSIC_RATE);
  const tail = MUSIC_RATE * 2;
  const left = new Float32Array(n + tail);
  const right = new Float32Array(n + tail);
  const pitch = (step: number, octave = 0): number => {
    const o = Math.floor(step / 7);
    return 220 * 2 ** ((mood.key + mood.scale[step - o * 7] + 12 * (o + octave)) / 12);
  };

  const play = (
    kind: Wave,
    at: number,
    long: number,
    f: number,
    loud: number,
    pan: number,
    shape: { soft?: number; fall?: number; shake?: number; bright?: number } = {},
  ): void => {
    const from = Math.round((lead + at * sixteenth) * MUSIC_RATE);
    const length = Math.floor(long * sixteenth * MUSIC_RATE);
    const release = Math.floor(0.05 * MUSIC_RATE);
    const filter = new Filter(MUSIC_RATE);
    let t = 0;
    let t2 = 0.3;
    for (let i = 0; i < length + release && from + i < left.length; i++) {
      const time = i / MUSIC_RATE;
      const bend = 1 + (shape.shake ?? 0) * Math.min(1, time * 4) * Math.sin(time * 35);
      t = (t + (f * bend) / MUSIC_RATE) % 1;
      t2 = (t2 + (f * bend * 1.004) / MUSIC_RATE) % 1;
      const raw = wave(kind, t, f / MUSIC_RATE) * 0.6 + wave(kind, t2, f / MUSIC_RATE) * 0.4;
      const tone = filter.step(raw, (shape.bright ?? 5200) * (0.45 + 0.55 * Math.exp(-time * 5)), 0.9).low;
      const env =
        Math.min(1, i / (shape.soft ?? 60)) *
        Math.exp(-time * (shape.fall ?? 1.2)) *
        (i > length ? 1 - (i - length) / release : 1);
      const v = tone * env * loud;
      left[from + i] += v * (1 - pan);
      right[from + i] += v * (1 + pan);
    }
  };
  const drum = (at: number, kind: "kick" | "snare" | "hat" | "crash"): void => {
    const from = Math.round((lead + at * sixteenth) * MUSIC_RATE);
    const length = { kick: 0.16, snare: 0.17, hat: 0.045, crash: 0.9 }[kind] * MUSIC_RATE;
    const filter = new Filter(MUSIC_RATE);
    let t = 0;
    for (let i = 0; i < length && from + i < left.length; i++) {
      const k = i / length;
      const noise = rng.next() * 2 - 1;
      let v: number;
      if (kind === "kick") {
        t += (150 * Math.exp(-k * 5) + 42) / MUSIC_RATE;
        v = Math.sin(t * 6.2832) * (1 - k) ** 1.5 * 0.62;
      } else if (kind === "snare") {
        t += 190 / MUSIC_RATE;
        v = (filter.step(noise, 2600, 0.8).high * 0.26 + Math.sin(t * 6.2832) * 0.2 * (1 - k)) * (1 - k) ** 2;
      } else {
        v = filter.step(noise, 7500, 0.8).high * (1 - k) ** 3 * (kind === "hat" ? 0.09 : 0.15);
      }
      left[from + i] += v * (kind === "hat" ? 0.8 : 1);
      right[from + i] += v * (kind === "hat" ? 1.2 : 1);
    }
  };

  // Some bars of alarm, then the tune proper.
  for (let i = 0; i < intro * 16; i += 2) {
    const climb = Math.floor(i / 16) % 4;
    play(mood.lead, i, 1.7, pitch([0, 2, 4, 7, 4, 2, 6, 4][(i / 2) % 8] + climb, 1), 0.16, i % 4 ? 0.35 : -0.35, {
      fall: 5,
    });
  }
  const chords = [...Array.from({ length: intro }, (_, i) => [0, 0, mood.verse[2], 4][i % 4]), ...body];
  chords.forEach((chord, bar) => {
    const at = bar * 16;
    const driving = mood.drums === "battle";
    for (let i = 0; i < 16; i += 2) {
      const step = driving ? chord + (i === 14 ? 4 : i % 4 === 2 ? 7 : 0) : chord + [0, 0, 4, 4, 7, 7, 4, 4][i / 2];
      if (driving || i % 4 === 0) {
        play("pulse", at + i, driving ? 1.5 : 3.4, pitch(step, -2), 0.27, 0, { fall: 3, bright: 900 });
      }
    }
    if (bar >= intro) {
      [0, 2, 4].forEach((d, k) =>
        play("organ", at, 15.5, pitch(chord + d, 0), 0.055, (k - 1) * 0.5, { soft: 2400, fall: 0.3, bright: 2600 }),
      );
      for (let i = 0; i < 16; i += 2) {
        play("triangle", at + i, 1.4, pitch(chord + [0, 2, 4, 7][(i / 2) % 4], 1), 0.07, i % 4 ? 0.55 : -0.55, {
          fall: 6,
        });
      }
    }
    if (mood.drums !== "none") {
      for (let i = 0; i < 16; i += 2) {
        const beat = i % 8 === 0 || (driving && (i === 6 || i === 10));
        if (beat) {
          drum(at + i, "kick");
        }
        if (i % 8 === 4 && (bar > 1 || driving)) {
          drum(at + i, "snare");
        }
        drum(at + i, "hat");
      }
      if (bar % 8 === 4) {
        drum(at, "crash");
      }
      if (bar === intro - 1 || bar === chords.length - 1) {
        [12, 13, 14, 15].forEach((i) => drum(at + i, "snare"));
      }
    }
  });
  // Verse twice the same rhythm, chorus higher and with a second voice below.
  const first = phrase(rng, mood.verse.slice(0, 4), 7);
  const second = phrase(rng, mood.verse.slice(4), 8);
  const top = phrase(rng, mood.chorus, 10);
  const sing = (notes: readonly Note[], bar: number, loud: number) => {
    for (const x of notes) {
      play(mood.lead, bar * 16 + x.at, x.long, pitch(x.step, 0), loud, -0.12, {
        fall: 0.9,
        shake: 0.006,
        bright: 6500,
      });
    }
  };
  sing(first, intro, 0.2);
  sing(second, intro + 4, 0.2);
  sing(top, intro + mood.verse.length, 0.21);
  sing(
    top.map((x) => ({ ...x, step: x.step - 2 })),
    intro + mood.verse.length,
    0.08,
  );

  const loopAt = Math.round((lead + intro * 16 * sixteenth) * MUSIC_RATE);
  for (const side of [left, right]) {
    // Two echoes on the off-beat; what rings on after the end goes into the start of the loop.
    const delay = Math.round(3 * sixteenth * MUSIC_RATE);
    for (let i = delay; i < side.length; i++) {
      side[i] += side[i - delay] * 0.16;
    }
    for (let i = 0; i < tail; i++) {
      side[loopAt + i] += side[n + i] * 0.9;
    }
  }
  const [l, r] = [left, right].map((side) => {
    // Past its end the tune goes on as the loop does, so that the last frames are whole.
    const whole = new Float32Array(n + MP3_FRAME * 4);
    whole.set(side.subarray(0, n));
    whole.set(side.subarray(loopAt, loopAt + MP3_FRAME * 4), n);
    return level(
      whole.map((v) => Math.tanh(v * 1.1)),
      0.9,
    );
  });
  return { left: l, right: r, loop: mood.loop, frames };
}
