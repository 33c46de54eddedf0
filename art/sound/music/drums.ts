import { NOISE, RATE, type Samples } from "../synth";

interface Drum {
  /** Skins: pitch at the stroke and after it, seconds it takes to fall, loudness, seconds it rings. */
  skin?: readonly (readonly [number, number, number, number, number])[];
  /** Noise: middle frequency, sharpness, loudness, seconds it lasts, seconds it waits. */
  hiss?: readonly (readonly [number, number, number, number, number?])[];
}

const DRUMS = {
  kick: { skin: [[150, 52, 0.035, 0.9, 0.2]], hiss: [[2400, 1, 0.1, 0.008]] },
  soft: { skin: [[110, 50, 0.04, 0.8, 0.17]] },
  boom: { skin: [[130, 42, 0.06, 0.95, 0.5]], hiss: [[1600, 1, 0.08, 0.01]] },
  snare: {
    skin: [[240, 185, 0.02, 0.4, 0.09]],
    hiss: [
      [3300, 0.7, 0.5, 0.12],
      [1500, 0.8, 0.25, 0.05],
    ],
  },
  tight: { skin: [[310, 225, 0.02, 0.35, 0.06]], hiss: [[4200, 0.8, 0.42, 0.07]] },
  brush: {
    hiss: [
      [3000, 0.6, 0.24, 0.13],
      [5200, 0.8, 0.1, 0.05],
    ],
  },
  sweep: { hiss: [[2600, 0.9, 0.1, 0.3]] },
  rim: {
    skin: [
      [820, 780, 0.01, 0.4, 0.025],
      [1710, 1650, 0.01, 0.25, 0.018],
    ],
    hiss: [[2600, 2, 0.2, 0.01]],
  },
  clap: {
    hiss: [
      [1500, 1.4, 0.4, 0.012],
      [1500, 1.4, 0.4, 0.012, 0.012],
      [1400, 1.1, 0.45, 0.12, 0.024],
    ],
  },
  snap: {
    hiss: [
      [2300, 3, 0.55, 0.02],
      [1900, 2, 0.2, 0.07, 0.006],
    ],
  },
  hat: { hiss: [[8200, 1.1, 0.24, 0.03]] },
  open: { hiss: [[7600, 1, 0.22, 0.2]] },
  shaker: { hiss: [[6200, 1.2, 0.16, 0.05, 0.008]] },
  tambourine: {
    hiss: [
      [7800, 3, 0.34, 0.09],
      [5400, 4, 0.16, 0.05],
    ],
  },
  high: { skin: [[260, 190, 0.05, 0.75, 0.2]], hiss: [[1800, 1, 0.08, 0.02]] },
  middle: { skin: [[190, 135, 0.06, 0.8, 0.26]], hiss: [[1500, 1, 0.08, 0.02]] },
  low: { skin: [[140, 92, 0.07, 0.85, 0.34]], hiss: [[1200, 1, 0.08, 0.02]] },
  conga: { skin: [[330, 262, 0.02, 0.6, 0.15]], hiss: [[1900, 1.2, 0.1, 0.012]] },
  tumba: { skin: [[220, 176, 0.02, 0.7, 0.2]], hiss: [[1200, 1.2, 0.08, 0.012]] },
  bongo: { skin: [[520, 430, 0.015, 0.5, 0.07]], hiss: [[2600, 1.5, 0.14, 0.01]] },
  taiko: {
    skin: [
      [120, 66, 0.08, 1, 0.55],
      [190, 128, 0.05, 0.35, 0.2],
    ],
    hiss: [[900, 0.8, 0.16, 0.03]],
  },
  dum: { skin: [[150, 88, 0.04, 0.85, 0.3]], hiss: [[700, 0.8, 0.1, 0.02]] },
  tek: { skin: [[640, 560, 0.01, 0.3, 0.04]], hiss: [[3200, 1.6, 0.3, 0.025]] },
  wood: {
    skin: [
      [980, 930, 0.01, 0.55, 0.045],
      [1620, 1560, 0.01, 0.2, 0.02],
    ],
  },
  block: { skin: [[640, 610, 0.01, 0.55, 0.055]] },
  cowbell: {
    skin: [
      [565, 562, 0.1, 0.3, 0.12],
      [845, 842, 0.1, 0.3, 0.1],
    ],
  },
  triangle: {
    skin: [
      [4180, 4180, 0.1, 0.12, 0.5],
      [6730, 6730, 0.1, 0.08, 0.4],
    ],
  },
  metal: {
    skin: [
      [420, 418, 0.1, 0.3, 0.14],
      [1130, 1126, 0.1, 0.22, 0.1],
      [2310, 2300, 0.1, 0.14, 0.06],
    ],
    hiss: [[3600, 2, 0.2, 0.03]],
  },
  anvil: {
    skin: [
      [1480, 1478, 0.1, 0.3, 0.22],
      [2730, 2726, 0.1, 0.2, 0.16],
      [3890, 3880, 0.1, 0.1, 0.1],
    ],
  },
  ride: { skin: [[3010, 3005, 0.1, 0.05, 0.2]], hiss: [[6300, 1.6, 0.14, 0.22]] },
  crash: {
    hiss: [
      [5600, 0.7, 0.36, 0.7],
      [8800, 1, 0.2, 0.5],
    ],
  },
  crackle: {
    hiss: [
      [5200, 6, 0.12, 0.004],
      [2600, 6, 0.1, 0.004, 0.05],
    ],
  },
} satisfies Record<string, Drum>;

export type DrumName = keyof typeof DRUMS;

export function drum(name: DrumName, hard: number, turn: number): Samples {
  const d: Drum = DRUMS[name];
  const time = Math.max(
    ...(d.skin ?? []).map((l) => l[4] * 2.2),
    ...(d.hiss ?? []).map((l) => l[3] * 2.6 + (l[4] ?? 0)),
  );
  const n = Math.ceil((time + 0.01) * RATE);
  const out = new Float32Array(n);
  for (const [high, low, fall, loud, ring] of d.skin ?? []) {
    const [drop, keep] = [Math.exp(-1 / (fall * RATE)), Math.exp(-2.3 / (ring * RATE))];
    let [phase, above, strong] = [0, high - low, loud * hard];
    for (let i = 0; i < n; i++) {
      phase += (low + above * (0.6 + 0.4 * hard)) / RATE;
      out[i] += Math.sin(phase * 6.28318) * strong * Math.min(1, i / 20);
      above *= drop;
      strong *= keep;
    }
  }
  for (const [middle, sharp, loud, ring, wait] of d.hiss ?? []) {
    const keep = Math.exp(-2.3 / (ring * RATE));
    // Two steps a sample keep the filter steady high up.
    const f = 2 * Math.sin((Math.PI * Math.min(middle, RATE * 0.4)) / RATE / 2);
    let [l, b, strong] = [0, 0, loud * hard * 1.6];
    const from = Math.round((wait ?? 0) * RATE);
    // Each stroke takes its noise from elsewhere, as no two strokes are alike.
    const start = Math.round(middle) + turn * 7919;
    for (let i = from; i < n; i++) {
      let h = 0;
      for (let twice = 0; twice < 2; twice++) {
        l += f * b;
        h = NOISE[(start + i) & 0x1ffff] - l - b / sharp;
        b += f * h;
      }
      out[i] += (middle > 5000 ? h * 0.5 + (b / sharp) * 0.5 : b / sharp) * strong * Math.min(1, (i - from) / 12);
      strong *= keep;
    }
  }
  for (let i = 0; i < 200; i++) {
    out[n - 1 - i] *= i / 200;
  }
  return out;
}

/** A pattern a drum, one character a sixteenth: X loud, x usual, o soft, - very soft. */
export type Groove = Partial<Record<DrumName, string>>;

export const GROOVES = {
  none: {},
  // Light
  walk: { soft: "x.......x.......", brush: "....o.......o...", shaker: "x.o.x.o.x.o.x.o." },
  brushes: { soft: "x.....o.x.......", brush: "....x.......x..o", hat: "o.o.o.o.o.o.o.o." },
  stroll: { soft: "x.......x.o.....", rim: "....x.......x...", shaker: "x-o-x-o-x-o-x-o-" },
  skip: { soft: "x.....x...x.....", snap: "....x.......x...", tambourine: "....o.......o...", hat: "..x...x...x...x." },
  march: { soft: "x...x...x...x...", tight: "..o.x.oo..o.x.oo" },
  parade: { kick: "x.......x.......", tight: "x..oo.o.x.ooo.oo" },
  waltz: { soft: "x...........", brush: "....o...o..." },
  glide: { soft: "x.....o.....", shaker: "x.o.o.x.o.o." },
  jig: { soft: "x.....x.....", tambourine: "..x.....x...", shaker: "x.o.x.o.x.o." },
  lullaby: { triangle: "o..............." },
  // Styles
  bossa: { soft: "x..xx..xx..xx..x", rim: "x..x..x...x..x..", shaker: "x-o-x-o-x-o-x-o-" },
  ska: { soft: "x.......x.......", tight: "....x.......x...", hat: "..x...x...x...x." },
  samba: { soft: "x..xx..xx..xx..x", conga: "..x...xx..x...x.", tumba: "x.....o.x.....o.", shaker: "x-ox-ox-x-ox-ox-" },
  congas: {
    dum: "x.....x.....x...",
    conga: "..xo..x.o.xo..xo",
    tumba: "o...x...o...x.x.",
    wood: "x..x..x...x.x...",
    shaker: "x-o-x-o-x-o-x-o-",
  },
  lofi: { soft: "x......x..x.....", tight: "....x.......x..-", hat: "x.o.x.oox.o.x.o.", crackle: "o......-....o..." },
  city: { kick: "x.....x...x.....", snare: "....x..-.-..x...", hat: "x-o-x-o-x-o-x-oo", snap: "....o.......o..." },
  funk: { kick: "x..x......x..x..", snare: "....x..o.o..x..o", hat: "x.x.x.xxx.x.x.x." },
  electro: { kick: "x...x...x...x...", clap: "....x.......x...", hat: "..x...x...x...x.", shaker: "x-o-x-o-x-o-x-o-" },
  pulse: { boom: "x...............", hat: "x.o.o.x.o.o.x.o.", rim: "......o.......o." },
  factory: { kick: "x...x...x...x...", metal: "..x..x....x..x..", anvil: "....x.......x...", hat: "x.x.x.x.x.x.x.x." },
  stomp: { kick: "x.......x.......", clap: "....x.......x...", block: "..x...x...x.x...", wood: "x...o..x....o..x" },
  desert: { dum: "x.....x.x.......", tek: "..x.x...o.x.x.xx", shaker: "x.o.x.o.x.o.x.o." },
  gallop: { dum: "x..xx..xx..xx..x", wood: "x.......x.......", shaker: "x.xxx.xxx.xxx.xx" },
  taiko: { taiko: "X.....x.x...x...", block: "....x.......x.x.", tek: "..o...o...o...oo" },
  war: { taiko: "X..x..x.X..x.xx.", low: "......x.......xx", tight: "....x..o....x.oo" },
  ritual: { taiko: "X...............", dum: "......o.x.....o.", shaker: "o...o...o...o..." },
  drip: { block: "o.........-.....", wood: "......-.......o." },
  // Battles
  battle: { kick: "x..x..x.x..x..x.", snare: "....x.......x...", hat: "x.x.x.x.x.x.x.x." },
  rush: { kick: "x.x...x.x.x...x.", snare: "....x..o....x..o", hat: "xoxoxoxoxoxoxoxo" },
  drive: {
    kick: "x...x...x...x...",
    snare: "....x.......x..o",
    hat: "..x...x...x...x.",
    tambourine: "x.x.x.x.x.x.x.x.",
  },
  rock: { kick: "x.....x.x.x.....", snare: "....X.......X...", open: "x...x...x...x...", hat: "..x...x...x...x." },
  double: { kick: "x.xxx.xxx.xxx.xx", snare: "....X.......X...", ride: "x.x.x.x.x.x.x.x." },
  half: { boom: "x.....x...o.....", snare: "........X.......", hat: "x.o.x.o.x.oox.o." },
  breaks: { kick: "x.x.......xx....", snare: "....x..o.o..x..x", hat: "x.x.x.x.x.x.x.x." },
  menace: { kick: "x..x..x...x..x..", low: "..x...x...x...x.", snare: "............x...", ride: "x...x...x...x..." },
} satisfies Record<string, Groove>;

export type GrooveName = keyof typeof GROOVES;

/** What the drums do in the last bar of a part, in its second half. */
export const FILLS: readonly Groove[] = [
  { high: "........xx......", middle: "..........xx....", low: "............xxx." },
  { tight: "........x.xxx.xx" },
  { high: "..........x.....", tight: "........x..x....", low: "............x.x." },
  { tight: "............xxxx" },
];
