import Phaser from "phaser";
import { beforeEach, expect, test } from "vitest";
import {
  randSeedGauss,
  randSeedInt,
  randSeedItem,
  randSeedShuffle,
  randSeedWeightedItem,
  randomString,
  shiftCharCodes,
} from "../../src/core/random";

beforeEach(() => {
  Phaser.Math.RND = new Phaser.Math.RandomDataGenerator(["seed"]);
});

/** How many numbers a draw takes from the generator. */
function draws(draw: () => unknown): number {
  const generator = Phaser.Math.RND;
  const start = generator.state();
  draw();
  const end = generator.state();
  generator.state(start);
  let count = 0;
  while (generator.state() !== end) {
    generator.frac();
    count++;
  }
  return count;
}

test.each<[string, () => unknown, number]>([
  ["a range of one", () => randSeedInt(1, 7), 0],
  ["a range below one", () => randSeedInt(0.9), 0],
  ["one element", () => randSeedItem(["a"]), 0],
  ["one element, weighted", () => randSeedWeightedItem(["a"]), 0],
  ["no deviation", () => randSeedGauss(0, 10), 0],
  ["a short list to shuffle", () => randSeedShuffle(["a"]), 0],
  ["a real range", () => randSeedInt(2), 1],
  ["five elements to shuffle", () => randSeedShuffle([1, 2, 3, 4, 5]), 4],
  ["a normal value", () => randSeedGauss(1), 2],
  ["a text of 24 characters", () => randomString(24, true), 24],
])("draws as often as the outcome is open: %s", (_, draw, expected) => {
  expect(draws(draw)).toBe(expected);
});

test("a fractional range still reaches past its whole part", () => {
  const drawn = new Set(Array.from({ length: 200 }, () => randSeedInt(1.4)));
  expect(drawn).toEqual(new Set([0, 1]));
});

test("seeds stay different when they are shifted into code units that no character has", () => {
  const sown = (offset: number): number => new Phaser.Math.RandomDataGenerator([shiftCharCodes("run", offset)]).frac();
  expect(sown(0xd800)).not.toBe(sown(0xd801));
});
