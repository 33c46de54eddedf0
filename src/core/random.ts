import Phaser from "phaser";

// Runs are repeated from their seed, so every draw counts: a helper draws nothing where only one answer is possible.

/** The page's seeded generator. The game makes it anew when it starts, so look it up at each use. */
const seeded = (): Phaser.Math.RandomDataGenerator => Phaser.Math.RND;

/** A seeded whole number; `range` counts the values that can come out, starting at `min`. */
export function randSeedInt(range: number, min = 0): number {
  return range <= 1 ? min : seeded().integerInRange(min, min + range - 1);
}

/** As `randSeedInt`, but without the seed: nothing that must repeat may use it. */
export function randInt(range: number, min = 0): number {
  return range === 1 ? min : Math.floor(Math.random() * range) + min;
}

/** Unseeded, from `min` up to but not including `max`. */
export function randIntRange(min: number, max: number): number {
  return randInt(max - min, min);
}

export function randItem<T>(list: readonly T[]): T {
  return list[list.length === 1 ? 0 : randInt(list.length)]!;
}

export function randSeedItem<T>(list: readonly T[]): T {
  return list.length === 1 ? list[0]! : seeded().pick(list as T[]);
}

/** Favours the front of the list. */
export function randSeedWeightedItem<T>(list: readonly T[]): T {
  return list.length === 1 ? list[0]! : seeded().weightedPick(list as T[]);
}

/** A shuffled copy; a list too short to shuffle comes back itself. */
export function randSeedShuffle<T>(list: T[]): T[] {
  return shuffle(list, randSeedInt);
}

export function randShuffle<T>(list: T[]): T[] {
  return shuffle(list, randInt);
}

function shuffle<T>(list: T[], draw: (range: number) => number): T[] {
  if (list.length <= 1) {
    return list;
  }
  const shuffled = [...list];
  for (let i = shuffled.length - 1; i > 0; i--) {
    const j = draw(i + 1);
    [shuffled[i], shuffled[j]] = [shuffled[j]!, shuffled[i]!];
  }
  return shuffled;
}

export function randGauss(deviation: number, mean = 0): number {
  return gauss(1 - Math.random(), Math.random(), deviation, mean);
}

/** Without a deviation it answers 0, whatever the mean. */
export function randSeedGauss(deviation?: number, mean = 0): number {
  if (!deviation) {
    return 0;
  }
  const u = 1 - seeded().realInRange(0, 1);
  return gauss(u, seeded().realInRange(0, 1), deviation, mean);
}

function gauss(u: number, v: number, deviation: number, mean: number): number {
  return Math.sqrt(-2 * Math.log(u)) * Math.cos(2 * Math.PI * v) * deviation + mean;
}

const CHARACTERS = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

export function randomString(length: number, isSeeded = false): string {
  const draw = isSeeded ? randSeedInt : randInt;
  return Array.from({ length }, () => CHARACTERS[draw(CHARACTERS.length)]).join("");
}

/** Derives the seed of a wave, a turn or a single step from the run's seed: every code unit moves by `shift`. */
export function shiftCharCodes(text: string, shift = 0): string {
  let shifted = "";
  for (let i = 0; i < text.length; i++) {
    shifted += String.fromCharCode(text.charCodeAt(i) + shift);
  }
  return shifted;
}
