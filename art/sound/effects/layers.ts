import { limit, punch } from "../loudness";
import { pitchOf, readMelody, signsOf } from "../music/notation";
import { type ColourName, turnOf, type VoiceName, VOICES } from "../music/voices";
import { along, NOISE, RATE, type Samples } from "../synth";

/** Adds its sound to a mix from a sample on. */
export interface Layer {
  at: number;
  seconds: number;
  mix: (out: Samples, from: number) => void;
}

/** Values a sound runs through evenly over its time; a single one stays. */
type Course = number | readonly number[];

const course = (points: Course, k: number): number => (typeof points === "number" ? points : along(points, k));

/** Pitches move by ratios, not by differences. */
const pitch = (points: Course): ((k: number) => number) => {
  const logs = typeof points === "number" ? [Math.log(points)] : points.map(Math.log);
  return logs.length === 1 ? () => Math.exp(logs[0]) : (k) => Math.exp(along(logs, k));
};

const layer = (seconds: number, mix: Layer["mix"]): Layer => ({ at: 0, seconds, mix });

/** Loudness over time: comes up within some thousandths, dies away, and never ends with a click. */
const dying = (seconds: number, rise: number): ((t: number) => number) => {
  const fall = 4.6 / seconds;
  return (t) => Math.min(1, t / rise, (seconds - t) / 0.01) * Math.exp(-t * fall);
};

/** A struck mass: a deep tone that drops and is gone. */
export const thud = (from: number, to: number, seconds: number, loud = 1): Layer =>
  layer(seconds, (out, first) => {
    const shape = dying(seconds, 0.002);
    let phase = 0;
    for (let i = 0; i < seconds * RATE; i++) {
      const t = i / RATE;
      phase += (to + (from - to) * Math.exp((-t * 14) / seconds)) / RATE;
      const s = Math.sin(phase * 6.28318);
      out[first + i] += (s + 0.25 * s * s * s) * shape(t) * loud;
    }
  });

interface Rush {
  /** How narrow the band is. */
  sharp?: number;
  /** Seconds until it is full; by default it strikes at once and dies away. */
  rise?: number;
  /** Loudness over its time, in place of dying away. */
  shape?: readonly number[];
  /** Chopped this often a second: crackle, gravel, wings. */
  grain?: Course;
}

/** Air, sparks, gravel: noise around a pitch. */
export const rush = (hertz: Course, seconds: number, loud = 1, { sharp = 1, rise, shape, grain }: Rush = {}): Layer =>
  layer(seconds, (out, first) => {
    const at = pitch(hertz);
    const natural = dying(seconds, rise ?? 0.001);
    let [low, band, f, chop] = [0, 0, 0, 0];
    const start = Math.round(at(0) * 31 + seconds * 977);
    for (let i = 0; i < seconds * RATE; i++) {
      const k = i / (seconds * RATE);
      if (i % 16 === 0) {
        f = 2 * Math.sin((Math.PI * Math.min(at(k), RATE * 0.42)) / RATE / 2);
      }
      const noise = NOISE[(start + i) & 0x1ffff];
      for (let twice = 0; twice < 2; twice++) {
        low += f * band;
        band += f * (noise - low - band / sharp);
      }
      let v = (band / Math.sqrt(sharp)) * 0.9;
      if (grain) {
        chop = (chop + course(grain, k) / RATE) % 1;
        v *=
          Math.exp(-chop * 5) *
          1.6 *
          (0.5 + 0.5 * NOISE[(start * 3 + Math.floor((i / RATE) * course(grain, k))) & 0x1ffff]);
      }
      const loudness = shape ? course(shape, k) * Math.min(1, k * 200, (1 - k) * 60) : natural(i / RATE);
      out[first + i] += v * loudness * loud;
    }
  });

interface Glide {
  shape?: readonly number[];
  /** Trembles a second, and how far as a share of the pitch. */
  shake?: readonly [number, number];
  /** Trembles a second, and how deep in loudness. */
  beat?: readonly [number, number];
  /** A second tone that bends this one: its share of the pitch, and how far. */
  bend?: readonly [number, number];
}

/** A tone that moves. */
export const glide = (colour: ColourName, hertz: Course, seconds: number, loud = 1, how: Glide = {}): Layer =>
  layer(seconds, (out, first) => {
    const at = pitch(hertz);
    const highest = Math.max(...(typeof hertz === "number" ? [hertz] : hertz));
    const table = turnOf(colour, highest * (1 + (how.shake?.[1] ?? 0)));
    const natural = dying(seconds, 0.003);
    let [phase, second] = [0, 0];
    for (let i = 0; i < seconds * RATE; i++) {
      const t = i / RATE;
      const k = t / seconds;
      let f = at(k);
      if (how.shake) {
        f *= 1 + how.shake[1] * Math.sin(t * how.shake[0] * 6.28318);
      }
      phase = (phase + f / RATE) % 1;
      let place = phase;
      if (how.bend) {
        second = (second + (f * how.bend[0]) / RATE) % 1;
        place += (Math.sin(second * 6.28318) * how.bend[1]) / 6.28318;
        place -= Math.floor(place);
      }
      let v = table[Math.floor(place * table.length) % table.length];
      if (how.beat) {
        v *= 1 - how.beat[1] * (0.5 - 0.5 * Math.cos(t * how.beat[0] * 6.28318));
      }
      const loudness = how.shape ? course(how.shape, k) * Math.min(1, t / 0.004, (seconds - t) / 0.012) : natural(t);
      out[first + i] += v * loudness * loud;
    }
  });

/** A few notes by one of the players of the music, in the notation of the music: `step` seconds a sign, `up` half steps. */
export const notes = (voice: VoiceName, melody: string, step: number, loud = 1, up = 0, ring = 1): Layer => {
  const { tones } = readMelody(melody, signsOf(melody).length);
  const end = Math.max(...tones.map((t) => (t.at + t.long) * step));
  return layer(end + ring, (out, first) => {
    for (const tone of tones) {
      const f = 440 * 2 ** ((pitchOf(tone.place) + tone.bend + up - 69) / 12);
      const sound = VOICES[voice](f, tone.long * step + ring * 0.5, 0.8);
      const from = first + Math.round(tone.at * step * RATE);
      const length = Math.min(sound.length, out.length - from);
      for (let i = 0; i < length; i++) {
        out[from + i] += sound[i] * loud;
      }
    }
  });
};

/** The same layers, some time later. */
export const later = (seconds: number, ...layers: Layer[]): Layer[] =>
  layers.map((one) => ({ ...one, at: one.at + seconds }));

/** Layers again and again, each time softer and, if told, in other steps of time. */
export const again = (times: number, gap: number, fade: number, make: (k: number) => Layer | Layer[]): Layer[] =>
  Array.from({ length: times }, (_, k) => {
    const made = [make(k)].flat();
    return later(k * gap, ...made).map((one) => ({
      ...one,
      mix: (out: Samples, from: number) => {
        const own = new Float32Array(Math.ceil(one.seconds * RATE) + 2);
        one.mix(own, 0);
        own.forEach((v, i) => (from + i < out.length ? (out[from + i] += v * fade ** k) : 0));
      },
    }));
  }).flat();

/** Mixes layers and brings them to a loudness; `room` seconds of echo give them a place. */
export function mixed(loudness: number, layers: readonly Layer[], room = 0): Samples {
  const end = Math.max(...layers.map((one) => one.at + one.seconds)) + room;
  let out = new Float32Array(Math.ceil(end * RATE) + 64);
  for (const one of layers) {
    one.mix(out, Math.round(one.at * RATE));
  }
  if (room > 0) {
    const dry = out.slice();
    const echoes = [0.0113, 0.0191, 0.0279, 0.0373, 0.0517].map((t) => Math.round(t * RATE));
    const keep = echoes.map((n) => 10 ** ((-2.6 * n) / (room * RATE)));
    echoes.forEach((n, e) => {
      const line = dry.slice();
      let dull = 0;
      for (let i = n; i < line.length; i++) {
        dull += (line[i - n] - dull) * 0.6;
        line[i] += dull * keep[e];
        out[i] += (line[i] - dry[i]) * 0.13;
      }
    });
  }
  let mean = 0;
  for (let i = 0; i < out.length; i++) {
    // A gentle high pass: what no speaker plays would only eat room.
    mean += (out[i] - mean) * 0.009;
    out[i] -= mean;
  }
  // What the limit takes from a hard blow is made up for by the rest of it.
  for (let pass = 0; pass < 3; pass++) {
    const gain = 10 ** ((loudness - punch(out, RATE)) / 20);
    for (let i = 0; i < out.length; i++) {
      out[i] *= gain;
    }
    limit(out, RATE);
  }
  let last = out.length;
  while (last > 1 && Math.abs(out[last - 1]) < 0.0012) {
    last--;
  }
  out = out.slice(0, last);
  const fade = Math.min(last, Math.round(0.012 * RATE));
  for (let i = 0; i < fade; i++) {
    out[last - 1 - i] *= i / fade;
  }
  return out;
}
