import { expect, test } from "vitest";
import { UiMode } from "../../src/core/enums/ui-mode";
import { releaseMonkey } from "./monkey";

/** MONKEYS=200 looks further. */
const seeds = Array.from({ length: Number(process.env.MONKEYS ?? 2) }, (_, i) => `monkey ${i}`);

test.each(seeds)("%s presses and taps by chance, and the game neither fails nor gets stuck", async (seed) => {
  const seen = await releaseMonkey(seed, 3000);
  expect([...seen]).toEqual(expect.arrayContaining([UiMode.TITLE, UiMode.MENU, UiMode.SETTINGS]));
});
