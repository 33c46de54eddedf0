import { Rng } from "../random";

/** Sound as plain samples from -1 to 1. */
export type Samples = Float32Array;

/** Samples a second of everything the game plays. Its thousandths are whole, as loop points are given in them. */
export const RATE = 24000;

/** Noise for whoever needs some, 131072 samples that may be walked round in. */
export const NOISE = ((): Samples => {
  const rng = new Rng("noise");
  return Float32Array.from({ length: 1 << 17 }, () => rng.next() * 2 - 1);
})();

/** Plays a value along points spread evenly over time 0 to 1. */
export function along(points: readonly number[], t: number): number {
  const at = Math.min(0.9999, Math.max(0, t)) * (points.length - 1);
  const i = Math.floor(at);
  const k = at - i;
  const ease = k * k * (3 - 2 * k);
  return points[i] + (points[i + 1] - points[i]) * ease;
}

/** A 16-bit WAV file. */
export function toWav(samples: Samples): Buffer {
  const size = samples.length * 2;
  const out = Buffer.alloc(44 + size);
  out.write("RIFF", 0);
  out.writeUInt32LE(36 + size, 4);
  out.write("WAVEfmt ", 8);
  out.writeUInt32LE(16, 16);
  out.writeUInt16LE(1, 20);
  out.writeUInt16LE(1, 22);
  out.writeUInt32LE(RATE, 24);
  out.writeUInt32LE(RATE * 2, 28);
  out.writeUInt16LE(2, 32);
  out.writeUInt16LE(16, 34);
  out.write("data", 36);
  out.writeUInt32LE(size, 40);
  samples.forEach((v, i) => out.writeInt16LE(Math.round(Math.max(-1, Math.min(1, v)) * 32767), 44 + i * 2));
  return out;
}
