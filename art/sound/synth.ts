/** Sound as plain samples from -1 to 1. */
export type Samples = Float32Array;

export type Wave = "pulse" | "thin" | "saw" | "triangle" | "sine" | "organ";

/** Rounds off the corner of a wave's jump, which would otherwise ring as false tones. */
function smooth(t: number, dt: number): number {
  if (t < dt) {
    const x = t / dt;
    return x + x - x * x - 1;
  }
  if (t > 1 - dt) {
    const x = (t - 1) / dt;
    return x * x + x + x + 1;
  }
  return 0;
}

/** One value of a wave at place t (0 to 1) that moves on by dt a sample. */
export function wave(kind: Wave, t: number, dt: number): number {
  switch (kind) {
    case "saw":
      return 2 * t - 1 - smooth(t, dt);
    case "pulse":
    case "thin": {
      const w = kind === "pulse" ? 0.5 : 0.22;
      return (t < w ? 1 : -1) + smooth(t, dt) - smooth((t + 1 - w) % 1, dt) - (2 * w - 1);
    }
    case "triangle":
      return 1 - 4 * Math.abs(((t + 0.25) % 1) - 0.5);
    case "organ":
      return 0.6 * Math.sin(t * 6.2832) + 0.3 * Math.sin(t * 12.566) + 0.15 * Math.sin(t * 25.13);
    default:
      return Math.sin(t * 6.2832);
  }
}

/** A resonant filter that lets through what lies around a frequency (band) or below it (low). */
export class Filter {
  private low = 0;
  private band = 0;

  constructor(private readonly rate: number) {}

  step(x: number, frequency: number, sharp: number): { low: number; band: number; high: number } {
    // Two steps a sample keep it steady at high frequencies.
    const f = 2 * Math.sin(Math.PI * Math.min(0.24, frequency / (this.rate * 2)));
    let high = 0;
    for (let i = 0; i < 2; i++) {
      this.low += f * this.band;
      high = x - this.low - this.band / sharp;
      this.band += f * high;
    }
    return { low: this.low, band: this.band / sharp, high };
  }
}

/** Brings the loudest sample to a level and takes out any offset. */
export function level(s: Samples, peak = 0.85): Samples {
  let mean = 0;
  for (const v of s) {
    mean += v / s.length;
  }
  let top = 1e-6;
  for (let i = 0; i < s.length; i++) {
    s[i] -= mean;
    top = Math.max(top, Math.abs(s[i]));
  }
  for (let i = 0; i < s.length; i++) {
    s[i] *= peak / top;
  }
  return s;
}

/** Plays a value along points spread evenly over time 0 to 1. */
export function along(points: readonly number[], t: number): number {
  const at = Math.min(0.9999, Math.max(0, t)) * (points.length - 1);
  const i = Math.floor(at);
  const k = at - i;
  const ease = k * k * (3 - 2 * k);
  return points[i] + (points[i + 1] - points[i]) * ease;
}

/** A 16-bit WAV file. */
export function toWav(channels: readonly Samples[], rate: number): Buffer {
  const n = channels[0].length;
  const size = n * channels.length * 2;
  const out = Buffer.alloc(44 + size);
  out.write("RIFF", 0);
  out.writeUInt32LE(36 + size, 4);
  out.write("WAVEfmt ", 8);
  out.writeUInt32LE(16, 16);
  out.writeUInt16LE(1, 20);
  out.writeUInt16LE(channels.length, 22);
  out.writeUInt32LE(rate, 24);
  out.writeUInt32LE(rate * channels.length * 2, 28);
  out.writeUInt16LE(channels.length * 2, 32);
  out.writeUInt16LE(16, 34);
  out.write("data", 36);
  out.writeUInt32LE(size, 40);
  for (let i = 0; i < n; i++) {
    channels.forEach((c, k) =>
      out.writeInt16LE(Math.round(Math.max(-1, Math.min(1, c[i])) * 32767), 44 + (i * channels.length + k) * 2),
    );
  }
  return out;
}
