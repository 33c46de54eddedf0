import { Rng } from "../random";
import { along, Filter, level, type Samples, wave, type Wave } from "./synth";

export const EFFECT_RATE = 22050;

/** A layer of an effect: a tone or a rush of noise whose pitch and loudness follow a course. */
interface Layer {
  wave: Wave | "noise";
  pitch: readonly number[];
  loud: readonly number[];
  /** Seconds from the start, and how long it lasts. */
  at?: number;
  time: number;
}

const notes = (kind: Wave, list: readonly number[], step: number, time: number): Layer[] =>
  list.map((f, i) => ({ wave: kind, pitch: [f, f], loud: [0.9, 0.5, 0], at: i * step, time }));

/** Effects by the key the game plays them under. */
export const EFFECTS: Record<string, readonly Layer[]> = {
  "ui/select": notes("thin", [880, 1320], 0.035, 0.07),
  "ui/menu_open": notes("triangle", [523, 784, 1047], 0.03, 0.09),
  "ui/error": notes("pulse", [196, 165], 0.09, 0.1),
  "se/hit": [
    { wave: "noise", pitch: [5200, 900], loud: [1, 0.5, 0.1, 0], time: 0.16 },
    { wave: "triangle", pitch: [260, 70, 45], loud: [1, 0.6, 0], time: 0.18 },
  ],
  "se/hit_strong": [
    { wave: "noise", pitch: [8000, 1600, 300], loud: [1, 0.7, 0.25, 0], time: 0.32 },
    { wave: "triangle", pitch: [340, 80, 35], loud: [1, 0.9, 0], time: 0.3 },
    { wave: "saw", pitch: [900, 120], loud: [0.5, 0], time: 0.1 },
  ],
  "se/stat_up": [
    ...notes("thin", [392, 523, 659, 784, 1047, 1319], 0.055, 0.12),
    { wave: "noise", pitch: [600, 6000], loud: [0, 0.22, 0], time: 0.42 },
  ],
  "se/stat_down": [
    ...notes("thin", [1047, 784, 659, 523, 392, 262], 0.055, 0.12),
    { wave: "noise", pitch: [5000, 400], loud: [0, 0.22, 0], time: 0.42 },
  ],
  "se/faint": [
    { wave: "pulse", pitch: [620, 420, 190, 70], loud: [0.8, 0.6, 0.4, 0], time: 0.62 },
    { wave: "noise", pitch: [1800, 200], loud: [0, 0.3, 0], at: 0.35, time: 0.35 },
  ],
  "se/snb_throw": [
    { wave: "noise", pitch: [700, 3800, 1200], loud: [0, 0.8, 0], time: 0.34 },
    { wave: "sine", pitch: [300, 900], loud: [0, 0.3, 0], time: 0.3 },
  ],
  "se/snb_catch": notes("triangle", [1047, 1319, 1568, 2093], 0.08, 0.32),
};

export function effect(key: string): Samples {
  const rng = new Rng(`effect/${key}`);
  const layers = EFFECTS[key];
  const total = Math.max(...layers.map((l) => (l.at ?? 0) + l.time)) + 0.02;
  const out = new Float32Array(Math.ceil(total * EFFECT_RATE));
  for (const l of layers) {
    const from = Math.floor((l.at ?? 0) * EFFECT_RATE);
    const n = Math.floor(l.time * EFFECT_RATE);
    const filter = new Filter(EFFECT_RATE);
    let t = 0;
    for (let i = 0; i < n; i++) {
      const f = along(l.pitch, i / n);
      t = (t + f / EFFECT_RATE) % 1;
      const v =
        l.wave === "noise"
          ? filter.step(rng.next() * 2 - 1, f, 1.6).band * 1.6
          : wave(l.wave, t, f / EFFECT_RATE) * 0.5;
      out[from + i] += v * along(l.loud, i / n) * Math.min(1, i / 30, (n - i) / 60);
    }
  }
  return level(out);
}
