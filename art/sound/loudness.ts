import type { Samples } from "./synth";

/** How the ear weighs frequencies: low rumble counts little, the presence range a little more (ITU-R BS.1770). */
export class Ear {
  private x1 = 0;
  private x2 = 0;
  private y1 = 0;
  private y2 = 0;
  private z1 = 0;
  private z2 = 0;
  private readonly shelf: readonly number[];
  private readonly pass: readonly number[];

  constructor(rate: number) {
    const k = Math.tan((Math.PI * 1681.97) / rate);
    const high = 10 ** (3.99984 / 20);
    const middle = high ** 0.49967;
    const a0 = 1 + k / 0.70718 + k * k;
    this.shelf = [
      (high + (middle * k) / 0.70718 + k * k) / a0,
      (2 * (k * k - high)) / a0,
      (high - (middle * k) / 0.70718 + k * k) / a0,
      (2 * (k * k - 1)) / a0,
      (1 - k / 0.70718 + k * k) / a0,
    ];
    const p = Math.tan((Math.PI * 38.135) / rate);
    const b0 = 1 + p / 0.50033 + p * p;
    this.pass = [(2 * (p * p - 1)) / b0, (1 - p / 0.50033 + p * p) / b0];
  }

  step(x: number): number {
    const [b0, b1, b2, a1, a2] = this.shelf;
    const y = b0 * x + b1 * this.x1 + b2 * this.x2 - a1 * this.y1 - a2 * this.y2;
    const z = y - 2 * this.y1 + this.y2 - this.pass[0] * this.z1 - this.pass[1] * this.z2;
    this.x2 = this.x1;
    this.x1 = x;
    this.y2 = this.y1;
    this.y1 = y;
    this.z2 = this.z1;
    this.z1 = z;
    return z;
  }
}

const toLufs = (power: number): number => -0.691 + 10 * Math.log10(power + 1e-12);

/** Power of each tenth of a second as the ear weighs it, with both speakers playing. */
function tenths(samples: Samples, rate: number): number[] {
  const block = Math.round(rate / 10);
  const powers = Array.from({ length: Math.ceil(samples.length / block) }, () => 0);
  const ear = new Ear(rate);
  for (let i = 0; i < samples.length; i++) {
    const z = ear.step(samples[i]);
    powers[Math.floor(i / block)] += (2 * z * z) / block;
  }
  return powers;
}

const windows = (powers: readonly number[]): number[] =>
  powers.length < 4
    ? [powers.reduce((a, b) => a + b, 0) / 4]
    : powers.slice(3).map((_, i) => (powers[i] + powers[i + 1] + powers[i + 2] + powers[i + 3]) / 4);

/** Integrated loudness in LUFS: the whole piece, pauses left out. */
export function loudness(samples: Samples, rate: number): number {
  const all = windows(tenths(samples, rate));
  const mean = (list: readonly number[]): number => list.reduce((a, b) => a + b, 0) / Math.max(1, list.length);
  const heard = all.filter((p) => toLufs(p) > -70);
  const gate = toLufs(mean(heard)) - 10;
  return toLufs(mean(heard.filter((p) => toLufs(p) > gate)));
}

/** Loudness of the loudest 0.4 seconds, for sounds that are over before a mean says anything. */
export function punch(samples: Samples, rate: number): number {
  return toLufs(Math.max(...windows(tenths(samples, rate))));
}

/** Turns down in time what would pass the ceiling, too smoothly for the turn itself to be heard. */
export function limit(samples: Samples, rate: number, ceiling = 0.84): void {
  const ahead = Math.round(rate * 0.004);
  const n = samples.length;
  const wanted = samples.map((v) => (Math.abs(v) > ceiling ? ceiling / Math.abs(v) : 1));
  // The least gain wanted within the next moment, and its mean over the last: complete just when the peak comes.
  const least = new Float32Array(n);
  const queue = new Int32Array(n);
  let [head, tail] = [0, 0];
  for (let i = 0, next = 0; i < n; i++) {
    for (; next < n && next <= i + ahead; next++) {
      while (tail > head && wanted[queue[tail - 1]] >= wanted[next]) {
        tail--;
      }
      queue[tail++] = next;
    }
    while (queue[head] < i) {
      head++;
    }
    least[i] = wanted[queue[head]];
  }
  const recover = 1 - Math.exp(-1 / (rate * 0.08));
  let sum = ahead * least[0];
  let gain = 1;
  for (let i = 0; i < n; i++) {
    sum += least[i] - least[Math.max(0, i - ahead)];
    gain = Math.min(sum / ahead, gain + (1 - gain) * recover);
    samples[i] *= gain;
  }
}
