import type { Species, TypeName } from "../creature/species";
import { Rng } from "../random";
import { along, Filter, level, type Samples, wave, type Wave } from "./synth";

export const CRY_RATE = 22050;

/** What a type does to a voice: its source, breath, tremble and ring. */
interface Voice {
  wave: Wave;
  noise: number;
  /** Trembles a second, and how deep. */
  tremble: readonly [number, number];
  /** A second tone beside the voice, as a share of its pitch. */
  ring: number;
}

const VOICES: Record<TypeName, Voice> = {
  normal: { wave: "saw", noise: 0.06, tremble: [7, 0.05], ring: 0 },
  fighting: { wave: "saw", noise: 0.16, tremble: [26, 0.3], ring: 0 },
  flying: { wave: "triangle", noise: 0.05, tremble: [18, 0.12], ring: 2.01 },
  poison: { wave: "thin", noise: 0.12, tremble: [13, 0.35], ring: 1.02 },
  ground: { wave: "saw", noise: 0.25, tremble: [31, 0.4], ring: 0.5 },
  rock: { wave: "pulse", noise: 0.3, tremble: [38, 0.5], ring: 0.5 },
  bug: { wave: "thin", noise: 0.08, tremble: [47, 0.6], ring: 1.5 },
  ghost: { wave: "sine", noise: 0.18, tremble: [5.5, 0.3], ring: 1.06 },
  steel: { wave: "pulse", noise: 0.04, tremble: [4, 0.05], ring: 2.76 },
  fire: { wave: "saw", noise: 0.3, tremble: [21, 0.25], ring: 0 },
  water: { wave: "organ", noise: 0.05, tremble: [11, 0.45], ring: 1.5 },
  grass: { wave: "triangle", noise: 0.1, tremble: [8, 0.1], ring: 1.25 },
  electric: { wave: "thin", noise: 0.1, tremble: [60, 0.7], ring: 3.01 },
  psychic: { wave: "organ", noise: 0.02, tremble: [6, 0.15], ring: 1.498 },
  ice: { wave: "triangle", noise: 0.06, tremble: [9, 0.08], ring: 3.98 },
  dragon: { wave: "saw", noise: 0.22, tremble: [28, 0.35], ring: 0.501 },
  dark: { wave: "saw", noise: 0.14, tremble: [17, 0.3], ring: 0.75 },
  fairy: { wave: "organ", noise: 0.03, tremble: [7, 0.1], ring: 2 },
};

/** Mouth shapes as two resonances: ah, eh, ee, oh, oo. */
const VOWELS: readonly (readonly [number, number])[] = [
  [760, 1250],
  [560, 1850],
  [300, 2350],
  [480, 900],
  [330, 720],
];

/** A creature's call. Relatives share a tune; the bigger they grow, the lower and longer it is. */
export function cry(sp: Species): Samples {
  const line = new Rng(`${sp.line}/cry`);
  const voice = VOICES[sp.types[0]];
  const tint = sp.types[1] ? VOICES[sp.types[1]] : voice;
  const syllables = 1 + line.int(3);
  const base = line.range(330, 620) * 0.74 ** (sp.size + (sp.stage - 1) * 0.5);
  const long = line.range(0.2, 0.3) * (1 + sp.size * 0.2);
  const parts = Array.from({ length: syllables }, () => ({
    pitch: Array.from({ length: 4 }, () => line.range(0.72, 1.42)),
    mouth: [line.pick(VOWELS), line.pick(VOWELS)],
    time: long * line.range(0.7, 1.5),
    gap: line.range(0.005, 0.045),
  }));
  const total = parts.reduce((s, p) => s + p.time + p.gap, 0.09);
  const out = new Float32Array(Math.ceil(total * CRY_RATE));
  const size = 1.22 - sp.size * 0.12;
  let start = 0;
  for (const p of parts) {
    const first = new Filter(CRY_RATE);
    const second = new Filter(CRY_RATE);
    const n = Math.floor(p.time * CRY_RATE);
    let t = 0;
    let ring = 0;
    for (let i = 0; i < n; i++) {
      const k = i / n;
      const shake = 1 + 0.03 * Math.sin((i / CRY_RATE) * 6.283 * voice.tremble[0]);
      const f = base * along(p.pitch, k) * shake;
      t = (t + f / CRY_RATE) % 1;
      ring = (ring + (f * tint.ring) / CRY_RATE) % 1;
      const source =
        wave(voice.wave, t, f / CRY_RATE) +
        (tint.ring > 0 ? 0.35 * wave("sine", ring, 0) : 0) +
        voice.noise * 2.4 * (line.next() * 2 - 1);
      const open = Math.sin(Math.PI * k ** 0.6);
      const [a, b] = p.mouth;
      const f1 = (a[0] + (b[0] - a[0]) * k) * size;
      const f2 = (a[1] + (b[1] - a[1]) * k) * size;
      const body = first.step(source, f1, 5).band * 1.5 + second.step(source, f2, 7).band * 1.1 + source * 0.16;
      const tremble = 1 - tint.tremble[1] * (0.5 + 0.5 * Math.sin((i / CRY_RATE) * 6.283 * tint.tremble[0]));
      const edge = Math.min(1, i / 130, (n - i) / 420);
      out[start + i] += Math.tanh(body * 1.4) * open ** 0.7 * tremble * edge;
    }
    start += n + Math.floor(p.gap * CRY_RATE);
  }
  // A short echo gives it room.
  const delay = Math.floor(0.043 * CRY_RATE);
  for (let i = delay; i < out.length; i++) {
    out[i] += out[i - delay] * 0.22;
  }
  return level(out);
}
