/**
 * Files share a worker, and with it the globals. Each finds them as the first one did, and chance repeats itself in
 * every test: a test passes or fails the same way alone, in company, and tomorrow.
 */
import { afterAll, beforeEach, vi } from "vitest";

const { fetch, Date, setTimeout, setInterval, clearTimeout, clearInterval } = globalThis;
const { random } = Math;
const names = new Set(Object.getOwnPropertyNames(globalThis));

sow("");
beforeEach(({ task }) => sow(task.name));

afterAll(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  Object.assign(globalThis, { fetch, Date, setTimeout, setInterval, clearTimeout, clearInterval });
  Math.random = random;
  for (const name of Object.getOwnPropertyNames(globalThis).filter((name) => !names.has(name))) {
    Reflect.deleteProperty(globalThis, name);
  }
});

/** `VANTREL_TEST_SEED` deals other draws, to find the tests that pass by luck. */
function sow(name: string): void {
  let state = 0;
  for (const letter of `${process.env.VANTREL_TEST_SEED ?? ""}${name}`) {
    state = Math.imul(state ^ letter.codePointAt(0)!, 0x01000193);
  }
  Math.random = (): number => {
    state = (state + 0x9e3779b9) | 0;
    let mixed = Math.imul(state ^ (state >>> 16), 0x21f0aaad);
    mixed = Math.imul(mixed ^ (mixed >>> 15), 0x735a2d97);
    return ((mixed ^ (mixed >>> 15)) >>> 0) / 2 ** 32;
  };
}
