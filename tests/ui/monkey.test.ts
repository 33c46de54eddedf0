import { expect, test } from "vitest";
import { UiMode } from "../../src/core/enums/ui-mode";
import { releaseMonkey } from "./monkey";

/** With MONKEYS=200 and PRESSES=10000 the search goes further. */
const presses = Number(process.env.PRESSES ?? 3000);
const seeds = Array.from({ length: Number(process.env.MONKEYS ?? 2) }, (_, i) => i);

test.each(seeds)("monkey %i presses and taps by chance, and the game neither fails nor gets stuck", async (seed) => {
  const seen = await releaseMonkey(`monkey ${seed}`, presses, seed % 2 === 1);
  expect([...seen]).toEqual(expect.arrayContaining([UiMode.TITLE, UiMode.MENU, UiMode.SETTINGS]));
});
