import type { Samples } from "./synth";

/**
 * Energy of each stretch of `block` samples as the ear weighs it: low rumble counts little, the presence range a little
 * more (ITU-R BS.1770).
 */
export function heard(samples: Samples, rate: number, block = samples.length): number[] {
  const k = Math.tan((Math.PI * 1681.97) / rate);
  const high = 10 ** (3.99984 / 20);
  const middle = high ** 0.49967;
  const a0 = 1 + k / 0.70718 + k * k;
  const b0 = (high + (middle * k) / 0.70718 + k * k) / a0;
  const b1 = (2 * (k * k - high)) / a0;
  const b2 = (high - (middle * k) / 0.70718 + k * k) / a0;
  const a1 = (2 * (k * k - 1)) / a0;
  const a2 = (1 - k / 0.70718 + k * k) / a0;
  const p = Math.tan((Math.PI * 38.135) / rate);
  const c0 = 1 + p / 0.50033 + p * p;
  const c1 = (2 * (p * p - 1)) / c0;
  const c2 = (1 - p / 0.50033 + p * p) / c0;
  const energies: number[] = [];
  let [x1, x2, y1, y2, z1, z2] = [0, 0, 0, 0, 0, 0];
  for (let from = 0; from < samples.length; from += block) {
    let energy = 0;
    const end = Math.min(samples.length, from + block);
    for (let i = from; i < end; i++) {
      const x = samples[i];
      const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
      const z = y - 2 * y1 + y2 - c1 * z1 - c2 * z2;
      x2 = x1;
      x1 = x;
      y2 = y1;
      y1 = y;
      z2 = z1;
      z1 = z;
      energy += z * z;
    }
    energies.push(energy);
  }
  return energies;
}

const toLufs = (power: number): number => -0.691 + 10 * Math.log10(power + 1e-12);

/** Power of each tenth of a second, with both speakers playing. */
const tenths = (samples: Samples, rate: number): number[] => {
  const block = Math.round(rate / 10);
  return heard(samples, rate, block).map((energy) => (2 * energy) / block);
};

const windows = (powers: readonly number[]): number[] =>
  powers.length < 4
    ? [powers.reduce((a, b) => a + b, 0) / 4]
    : powers.slice(3).map((_, i) => (powers[i] + powers[i + 1] + powers[i + 2] + powers[i + 3]) / 4);

/** Integrated loudness in LUFS: the whole piece, pauses left out. */
export function loudness(samples: Samples, rate: number): number {
  const all = windows(tenths(samples, rate));
  const mean = (list: readonly number[]): number => list.reduce((a, b) => a + b, 0) / Math.max(1, list.length);
  const sounding = all.filter((p) => toLufs(p) > -70);
  const gate = toLufs(mean(sounding)) - 10;
  return toLufs(mean(sounding.filter((p) => toLufs(p) > gate)));
}

/** Loudness of the loudest 0.4 seconds, for sounds that are over before a mean says anything. */
export function punch(samples: Samples, rate: number): number {
  return toLufs(Math.max(...windows(tenths(samples, rate))));
}

/** Turns down in time what would pass the ceiling, too smoothly for the turn itself to be heard. */
export function limit(samples: Samples, rate: number, ceiling = 0.84): void {
  const ahead = Math.round(rate * 0.004);
  const n = samples.length;
  if (samples.every((v) => Math.abs(v) <= ceiling)) {
    return;
  }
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
