import { NOISE, RATE, type Samples } from "../synth";

/** Plays one note: its frequency, how many seconds it is held, how hard it is played (0 to 1). */
export type Voice = (frequency: number, held: number, hard: number) => Samples;

const ROUND = 8192;
const SINE = Float32Array.from({ length: ROUND }, (_, i) => Math.sin((i / ROUND) * 2 * Math.PI));
const MASK = ROUND - 1;

/** Loudness of a tone's overtones: the first is the tone itself. */
type Colour = (overtone: number) => number;

const odd = (n: number): number => n % 2;

const COLOURS = {
  sine: (n) => (n === 1 ? 1 : 0),
  flute: (n) => [1, 0.32, 0.14, 0.05, 0.02][n - 1] ?? 0,
  ocarina: (n) => [1, 0.06, 0.1, 0.01][n - 1] ?? 0,
  triangle: (n) => odd(n) / n ** 2,
  square: (n) => odd(n) / n,
  hollow: (n) => (odd(n) + 0.12) / n ** 1.3,
  pulse: (n) => Math.sin(n * Math.PI * 0.25) / n,
  thin: (n) => Math.sin(n * Math.PI * 0.125) / n,
  saw: (n) => 1 / n,
  soft: (n) => 1 / n ** 1.8,
  dark: (n) => 1 / n ** 2.6,
  // Small speakers play a bass by its overtones alone.
  hum: (n) => [1, 0.8, 0.6, 0.5, 0.42, 0.34, 0.26, 0.18, 0.1, 0.05][n - 1] ?? 0,
  string: (n) => 1 / n ** 0.8 / (1 + (n / 10) ** 4),
  reed: (n) => [0.8, 0.9, 0.75, 0.42, 0.26, 0.16, 0.09, 0.05, 0.03, 0.02][n - 1] ?? 0.1 / n,
  brass: (n) => (n < 4 ? 1 - n * 0.12 : 3.4 / n ** 2.1),
  organ: (n) => ({ 1: 1, 2: 0.7, 3: 0.45, 4: 0.35, 6: 0.15, 8: 0.18 })[n] ?? 0,
  pipes: (n) => ({ 1: 1, 2: 0.5, 3: 0.1, 4: 0.42, 8: 0.2, 12: 0.05 })[n] ?? 0,
  glass: (n) => ({ 1: 1, 3: 0.12, 4: 0.22, 7: 0.06 })[n] ?? 0,
  voice: (n) => [1, 0.55, 0.5, 0.16, 0.07, 0.06, 0.03][n - 1] ?? 0,
} satisfies Record<string, Colour>;

export type ColourName = keyof typeof COLOURS;

const tables = new Map<string, Samples>();

/** One turn of a tone, without the overtones that the sampling rate can't carry. */
export function turnOf(name: ColourName, frequency: number): Samples {
  // Steps of a third of an octave share a table.
  const step = Math.ceil(Math.log2(frequency / 27.5) * 3);
  const most = Math.max(1, Math.floor((RATE * 0.46) / (27.5 * 2 ** (step / 3))));
  const key = `${name}/${most}`;
  let table = tables.get(key);
  if (!table) {
    table = new Float32Array(ROUND);
    let power = 0;
    for (let n = 1; n <= most; n++) {
      const loud = COLOURS[name](n);
      if (Math.abs(loud) < 1e-4) {
        continue;
      }
      power += loud * loud;
      for (let i = 0; i < ROUND; i++) {
        table[i] += loud * SINE[(i * n) & MASK];
      }
    }
    const scale = 0.7 / Math.sqrt(power);
    for (let i = 0; i < ROUND; i++) {
      table[i] *= scale;
    }
    tables.set(key, table);
  }
  return table;
}

interface Blown {
  /** Colour when it speaks and when it has settled. */
  from: ColourName;
  to?: ColourName;
  /** Seconds until it is full, until the first colour has gone, and after the note is let go. */
  rise: number;
  settle?: number;
  release: number;
  /** Seconds in which a held note loses two thirds of its strength. */
  fade?: number;
  /** Cents by which copies lie beside the tone. They are soft: as loud as it, they would cancel it several times a second. */
  wide?: readonly number[];
  /** Trembles a second and cents, beginning late. */
  vibrato?: readonly [number, number];
  breath?: number;
}

/** Whatever holds a note: pipes, reeds, bows, voices and their electric kin. */
function blown(d: Blown): Voice {
  return (f, held, hard) => {
    const n = Math.ceil((held + d.release) * RATE);
    const out = new Float32Array(n);
    const a = turnOf(d.from, f);
    const b = turnOf(d.to ?? d.from, f);
    const copies = d.wide ?? [];
    const strength = (t: number): number =>
      Math.min(1, t / d.rise) *
      (d.fade ? Math.exp(-t / d.fade) : 1) *
      (t > held ? Math.max(0, 1 - (t - held) / d.release) ** 2 : 1);
    [0, ...copies].forEach((cents, k) => {
      const each = (0.55 + 0.45 * hard) * (k === 0 ? 1 : 0.25 / copies.length);
      let phase = k * 0.37 * ROUND;
      const own = (f * 2 ** (cents / 1200) * ROUND) / RATE;
      for (let i = 0; i < n; i += 64) {
        const t = i / RATE;
        const end = Math.min(n, i + 64);
        let loud = strength(t) * each;
        const next = strength((i + 64) / RATE) * each;
        const slope = (next - loud) / 64;
        const mix = 1 - Math.exp(-t / (d.settle ?? 0.1)) * (0.4 + 0.6 * hard);
        const bend = d.vibrato
          ? 1 +
            Math.min(1, Math.max(0, t - 0.18) * 4) * d.vibrato[1] * 0.000578 * Math.sin(t * d.vibrato[0] * 6.283 + k)
          : 1;
        const step = own * bend;
        for (let j = i; j < end; j++) {
          const at = phase & MASK;
          out[j] += (a[at] + (b[at] - a[at]) * mix) * loud;
          loud += slope;
          phase += step;
        }
        phase %= ROUND;
      }
    });
    if (d.breath) {
      // Air around the note, strongest when it speaks.
      const w = Math.min(1.2, (f * 12.56) / RATE);
      let [low, band] = [0, 0];
      for (let i = 0; i < n; i++) {
        const t = i / RATE;
        low += w * band;
        band += w * (NOISE[(i + Math.round(f * 13)) & 0x1ffff] - low - band * 0.5);
        out[i] +=
          band *
          d.breath *
          (1 + 3 * Math.exp(-t * 25)) *
          Math.min(1, t * 300) *
          (t > held ? 1 - (t - held) / d.release : 1);
      }
    }
    return out;
  };
}

interface Plucked {
  /** Seconds a note of 220 Hz rings, and how bright the pluck is (0 to 1). */
  ring: number;
  bright: number;
  /** Where the string is plucked, as a share of its length. */
  at?: number;
  /** Seconds until a note let go is silent. */
  release: number;
  /** Drives the string into a gentle rasp. */
  drive?: number;
  /** A wooden body that carries the deep tone. */
  body?: number;
}

/** Strings that are plucked or picked: a short noise that runs round and wears off. */
function plucked(d: Plucked): Voice {
  return (f, held, hard) => {
    const n = Math.ceil(Math.min(held + d.release, d.ring * 2.2) * RATE);
    const out = new Float32Array(n);
    const soft = 0.5 - 0.42 * d.bright;
    const length = RATE / f - soft;
    const whole = Math.floor(length - 0.3);
    const rest = length - whole;
    const pass = (1 - rest) / (1 + rest);
    const line = new Float32Array(whole);
    const shade = 0.75 - 0.5 * d.bright * (0.5 + 0.5 * hard);
    const from = Math.round(f * 7);
    let last = 0;
    for (let i = 0; i < whole; i++) {
      last += (NOISE[(from + i) & 0x1ffff] - last) * (1 - shade);
      line[i] = last;
    }
    const pick = Math.max(1, Math.round(whole * (d.at ?? 0.2)));
    let mean = 0;
    const shaped = line.map((v, i) => v - line[(i + pick) % whole]);
    for (const v of shaped) {
      mean += v / whole;
    }
    let power = 1e-9;
    for (let i = 0; i < whole; i++) {
      line[i] = shaped[i] - mean;
      power += line[i] ** 2 / whole;
    }
    const strength = (0.28 * (0.5 + 0.5 * hard)) / Math.sqrt(power);
    const keep = 10 ** (-3 / (f * d.ring * (220 / f) ** 0.6));
    let [p, before, in1, out1] = [0, 0, 0, 0];
    for (let i = 0; i < n; i++) {
      const y = line[p];
      const dull = (y * (1 - soft) + before * soft) * keep;
      before = y;
      out1 = pass * (dull - out1) + in1;
      in1 = dull;
      line[p] = out1;
      p = p + 1 === whole ? 0 : p + 1;
      out[i] = y * strength;
    }
    if (d.body) {
      const fall = Math.exp(-1 / (0.4 * RATE));
      let loud = d.body * (0.5 + 0.5 * hard);
      for (let i = 0; i < n; i++) {
        out[i] += SINE[Math.floor((i * f * ROUND) / RATE) & MASK] * loud * Math.min(1, i / 200);
        loud *= fall;
      }
    }
    if (d.drive) {
      let dark = 0;
      for (let i = 0; i < n; i++) {
        dark += (Math.tanh(out[i] * d.drive) * 0.5 - dark) * 0.5;
        out[i] = dark;
      }
    }
    const let_go = Math.floor(held * RATE);
    for (let i = let_go; i < n; i++) {
      out[i] *= Math.max(0, 1 - (i - let_go) / (d.release * RATE)) ** 2;
    }
    fadeEnds(out);
    return out;
  };
}

/** Partial tones as [times the pitch, loudness, seconds it rings at 440 Hz]. */
type Partials = readonly (readonly [number, number, number])[];

interface Struck {
  partials: Partials;
  /** Noise of the mallet. */
  knock?: number;
  /** Seconds until a note let go is silent; without it a note rings out. */
  release?: number;
  /** Trembles a second and depth, as in a vibraphone. */
  tremble?: readonly [number, number];
}

/** Bars, bells, tongues and skins: each partial tone rings and dies by itself. */
function struck(d: Struck): Voice {
  return (f, held, hard) => {
    const slow = (440 / f) ** 0.5;
    const longest = Math.max(...d.partials.map((p) => p[2])) * slow;
    const time = Math.min(longest * 1.6, d.release ? held + d.release : 9);
    const n = Math.ceil(time * RATE);
    const out = new Float32Array(n);
    for (const [times, loud, ring] of d.partials) {
      const w = (2 * Math.PI * f * times) / RATE;
      if (w > 2.8) {
        continue;
      }
      const keep = Math.exp(-4.6 / (ring * slow * RATE));
      const [c1, c2] = [2 * Math.cos(w) * keep, -keep * keep];
      const strong = loud * 0.5 * (times > 1.5 ? 0.35 + 0.65 * hard : 1) * (0.5 + 0.5 * hard);
      let [y1, y2] = [0, (-Math.sin(w) / keep) * strong];
      const end = Math.min(n, Math.ceil(ring * slow * 1.6 * RATE));
      for (let i = 0; i < end; i++) {
        const y = c1 * y1 + c2 * y2;
        y2 = y1;
        y1 = y;
        out[i] += y;
      }
    }
    if (d.knock) {
      let low = 0;
      for (let i = 0; i < Math.min(n, 640); i++) {
        low += (NOISE[(i + Math.round(f)) & 0x1ffff] - low) * 0.3;
        out[i] += low * d.knock * (1 - i / 640) ** 3 * hard;
      }
    }
    if (d.tremble) {
      for (let i = 0; i < n; i++) {
        out[i] *= 1 - d.tremble[1] * (0.5 - 0.5 * SINE[Math.floor((i * d.tremble[0] * ROUND) / RATE) & MASK]);
      }
    }
    if (d.release) {
      const from = Math.floor(held * RATE);
      for (let i = from; i < n; i++) {
        out[i] *= Math.max(0, 1 - (i - from) / (d.release * RATE)) ** 2;
      }
    }
    fadeEnds(out);
    return out;
  };
}

interface Bent {
  /** Tones as [times the pitch, times the pitch of what bends it, how far, seconds that lasts, loudness, seconds it rings]. */
  pairs: readonly (readonly [number, number, number, number, number, number])[];
  release: number;
  /** Share of the strength that a held note keeps. */
  stay?: number;
}

/** One sine bending another: electric pianos, glassy bells, rubbery basses. */
function bent(d: Bent): Voice {
  return (f, held, hard) => {
    const n = Math.ceil((held + d.release) * RATE);
    const out = new Float32Array(n);
    for (const [carry, push, far, brief, loud, ring] of d.pairs) {
      if (f * carry > RATE * 0.42) {
        continue;
      }
      const [s1, s2] = [(f * carry * ROUND) / RATE, (f * push * ROUND) / RATE];
      // High notes bend less, or their side tones would fold back.
      const reach = (far * (0.35 + 0.65 * hard) * Math.min(1, 700 / f) ** 0.5 * ROUND) / 6.283;
      const [k1, k2] = [Math.exp(-1 / (brief * RATE)), Math.exp(-1 / (ring * RATE))];
      const stay = d.stay ?? 0;
      let [p1, p2, bend, strong] = [0, 0, 1, 1];
      for (let i = 0; i < n; i++) {
        const m = SINE[p2 & MASK] * reach * (0.12 + 0.88 * bend);
        out[i] += SINE[(p1 + m + ROUND * 64) & MASK] * loud * 0.5 * (stay + (1 - stay) * strong);
        bend *= k1;
        strong *= k2;
        p1 += s1;
        p2 += s2;
        if (p1 > ROUND) {
          p1 -= ROUND;
        }
        if (p2 > ROUND) {
          p2 -= ROUND;
        }
      }
    }
    const from = Math.floor(held * RATE);
    const strength = 0.5 + 0.5 * hard;
    for (let i = 0; i < n; i++) {
      out[i] *= strength * (i > from ? Math.max(0, 1 - (i - from) / (d.release * RATE)) ** 2 : 1);
    }
    fadeEnds(out);
    return out;
  };
}

function fadeEnds(s: Samples): void {
  const [head, tail] = [24, Math.min(s.length, 400)];
  for (let i = 0; i < head && i < s.length; i++) {
    s[i] *= i / head;
  }
  for (let i = 0; i < tail; i++) {
    s[s.length - 1 - i] *= i / tail;
  }
}

/** The house band: round leads, plucks and mallets, a warm pad, soft drums. */
export const VOICES = {
  // Leads
  flute: blown({ from: "flute", rise: 0.045, release: 0.09, vibrato: [5.2, 14], breath: 0.05 }),
  ocarina: blown({ from: "ocarina", rise: 0.03, release: 0.08, vibrato: [5.6, 16], breath: 0.02 }),
  whistle: blown({ from: "sine", rise: 0.05, release: 0.1, vibrato: [5.4, 26], breath: 0.03 }),
  pan: blown({
    from: "hollow",
    to: "ocarina",
    rise: 0.02,
    settle: 0.05,
    release: 0.12,
    vibrato: [4.6, 8],
    breath: 0.16,
  }),
  clarinet: blown({ from: "hollow", rise: 0.04, release: 0.07, vibrato: [4.8, 5] }),
  oboe: blown({ from: "reed", to: "soft", rise: 0.04, settle: 0.9, release: 0.07, vibrato: [5.4, 12] }),
  chip: blown({ from: "pulse", to: "hollow", rise: 0.004, settle: 0.22, release: 0.04, vibrato: [6, 12] }),
  thin: blown({ from: "thin", to: "pulse", rise: 0.004, settle: 0.12, release: 0.04, vibrato: [6, 12] }),
  lead: blown({ from: "saw", to: "soft", rise: 0.006, settle: 0.3, release: 0.07, wide: [-14], vibrato: [5.8, 14] }),
  horn: blown({ from: "dark", to: "soft", rise: 0.07, settle: 0.16, release: 0.12, wide: [-8], vibrato: [4.6, 5] }),
  trumpet: blown({ from: "soft", to: "brass", rise: 0.025, settle: 0.05, release: 0.07, vibrato: [5.2, 9] }),
  brass: blown({ from: "brass", to: "soft", rise: 0.03, settle: 0.5, release: 0.1, wide: [-8, 8] }),
  violin: blown({ from: "soft", to: "reed", rise: 0.06, settle: 0.2, release: 0.1, vibrato: [5.7, 17] }),
  accordion: blown({ from: "reed", to: "hollow", rise: 0.03, settle: 2, release: 0.06, wide: [-18] }),
  theremin: blown({ from: "sine", to: "voice", rise: 0.1, settle: 0.3, release: 0.18, vibrato: [5.9, 40] }),
  singer: blown({ from: "voice", rise: 0.08, release: 0.16, wide: [-12], vibrato: [5.2, 22] }),
  // Held behind the tune
  strings: blown({ from: "dark", to: "soft", rise: 0.16, settle: 0.3, release: 0.3, wide: [-11, 10] }),
  quick: blown({ from: "saw", to: "soft", rise: 0.03, settle: 0.12, release: 0.12, wide: [-19] }),
  warm: blown({ from: "dark", rise: 0.25, release: 0.4, wide: [-16] }),
  choir: blown({ from: "voice", rise: 0.22, release: 0.4, wide: [-11, 14], vibrato: [4.7, 10] }),
  glass: blown({ from: "glass", rise: 0.3, release: 0.6, wide: [-11] }),
  organ: blown({ from: "organ", rise: 0.012, release: 0.05, wide: [-6] }),
  pipes: blown({ from: "pipes", rise: 0.05, release: 0.16, wide: [-7] }),
  // Plucked and struck
  guitar: plucked({ ring: 2.6, bright: 0.62, at: 0.21, release: 0.14 }),
  nylon: plucked({ ring: 1.9, bright: 0.4, at: 0.28, release: 0.16 }),
  harp: plucked({ ring: 3.4, bright: 0.45, at: 0.4, release: 0.9 }),
  koto: plucked({ ring: 2.2, bright: 0.82, at: 0.1, release: 0.3 }),
  lute: plucked({ ring: 1.1, bright: 0.75, at: 0.14, release: 0.1 }),
  pizzicato: plucked({ ring: 0.55, bright: 0.32, at: 0.3, release: 0.12 }),
  crunch: plucked({ ring: 4, bright: 0.8, at: 0.13, release: 0.05, drive: 9 }),
  marimba: struck({
    partials: [
      [1, 1, 0.75],
      [3.93, 0.28, 0.14],
      [9.2, 0.08, 0.05],
    ],
    knock: 0.16,
  }),
  kalimba: struck({
    partials: [
      [1, 1, 1.1],
      [2.0, 0.12, 0.5],
      [5.4, 0.2, 0.12],
      [6.3, 0.1, 0.08],
    ],
    knock: 0.1,
  }),
  musicbox: struck({
    partials: [
      [1, 1, 1.6],
      [2.01, 0.2, 0.8],
      [4.1, 0.24, 0.35],
      [6.7, 0.1, 0.12],
    ],
    knock: 0.05,
  }),
  celesta: struck({
    partials: [
      [1, 1, 1.3],
      [3.0, 0.1, 0.6],
      [4.02, 0.3, 0.4],
    ],
    knock: 0.07,
  }),
  vibes: struck({
    partials: [
      [1, 1, 2.6],
      [3.98, 0.2, 0.7],
      [10.3, 0.04, 0.1],
    ],
    tremble: [5, 0.35],
    release: 0.5,
  }),
  bell: struck({
    partials: [
      [0.5, 0.4, 4],
      [1, 1, 3],
      [1.19, 0.35, 2.2],
      [1.5, 0.2, 1.6],
      [2, 0.5, 1.8],
      [2.74, 0.3, 1],
      [4.1, 0.16, 0.5],
    ],
  }),
  gong: struck({
    partials: [
      [1, 1, 4.5],
      [1.41, 0.6, 4],
      [1.87, 0.5, 3.4],
      [2.36, 0.45, 2.6],
      [3.17, 0.3, 2],
      [4.3, 0.2, 1.3],
    ],
  }),
  steelpan: struck({
    partials: [
      [1, 1, 0.8],
      [2, 0.6, 0.5],
      [3.01, 0.25, 0.3],
      [4.2, 0.14, 0.15],
    ],
    knock: 0.06,
  }),
  timpani: struck({
    partials: [
      [1, 1, 0.7],
      [1.5, 0.5, 0.45],
      [1.98, 0.35, 0.3],
      [2.44, 0.2, 0.2],
    ],
    knock: 0.3,
  }),
  tines: bent({
    pairs: [
      [1, 1, 0.9, 0.35, 0.8, 1.3],
      [1, 14, 0.35, 0.05, 0.35, 0.5],
    ],
    release: 0.12,
  }),
  crystal: bent({
    pairs: [
      [1, 3.5, 1.3, 0.5, 0.7, 1.3],
      [2, 7.01, 0.5, 0.2, 0.2, 0.7],
    ],
    release: 0.7,
  }),
  clav: bent({ pairs: [[1, 3, 1.7, 0.1, 0.8, 0.5]], release: 0.04 }),
  blip: blown({ from: "pulse", to: "triangle", rise: 0.002, settle: 0.05, release: 0.05, fade: 0.18 }),
  // Low
  upright: plucked({ ring: 1.5, bright: 0.25, at: 0.3, release: 0.09, body: 0.5 }),
  round: blown({ from: "soft", to: "hum", rise: 0.005, settle: 0.12, release: 0.05, fade: 1.6 }),
  picked: blown({ from: "saw", to: "string", rise: 0.003, settle: 0.09, release: 0.04, fade: 1.3 }),
  growl: blown({ from: "saw", to: "string", rise: 0.004, settle: 0.25, release: 0.05, wide: [-12] }),
  rubber: bent({
    pairs: [
      [1, 1, 2.2, 0.14, 0.9, 1.2],
      [4, 1, 1.6, 0.3, 0.4, 1],
    ],
    release: 0.05,
    stay: 0.4,
  }),
  slap: bent({
    pairs: [
      [1, 2, 2.8, 0.06, 0.9, 0.7],
      [2, 5, 1, 0.02, 0.15, 0.08],
      [4, 2, 1.2, 0.2, 0.35, 0.6],
    ],
    release: 0.04,
    stay: 0.1,
  }),
  tuba: blown({ from: "soft", to: "hum", rise: 0.03, settle: 0.1, release: 0.07 }),
  deep: blown({ from: "dark", to: "hum", rise: 0.1, release: 0.25, wide: [-8] }),
} satisfies Record<string, Voice>;

export type VoiceName = keyof typeof VOICES;
