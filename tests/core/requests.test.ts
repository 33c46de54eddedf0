import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { endWhenSilent, fetchFile, isLineGone, untilLineIsBack } from "../../src/core/platform/requests";

/** What becomes of each request for the file: a part of it every so many milliseconds, nothing at all, or no line. */
type Fate = { everyMs: number } | "silence" | "no line";

let fates: Fate[];
let isLineThere: boolean;

beforeAll(() => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout", "setInterval", "clearInterval", "performance"] });
});
afterAll(() => void vi.useRealTimers());

beforeEach(() => {
  isLineThere = true;
  vi.stubGlobal("fetch", async (address: string, { signal }: RequestInit) => {
    const fate =
      address === "file"
        ? fates.shift()!
        : address === "song"
          ? { everyMs: 1000 }
          : isLineThere
            ? { everyMs: 0 }
            : "no line";
    if (fate === "no line") {
      throw new TypeError("Failed to fetch");
    }
    const aborted = new Promise<never>((_, reject) => {
      signal!.addEventListener("abort", () => reject(new Error("Aborted")));
    });
    if (fate === "silence") {
      return aborted;
    }
    const parts = address === "song" ? Array<string>(40).fill("la") : ["a", "slow", "song"];
    const pull = async (controller: ReadableStreamDefaultController): Promise<void> => {
      await Promise.race([new Promise((resolve) => setTimeout(resolve, fate.everyMs)), aborted]);
      const part = parts.shift();
      return part ? controller.enqueue(new TextEncoder().encode(part)) : controller.close();
    };
    return new Response(new ReadableStream({ pull }));
  });
});

afterEach(async () => {
  isLineThere = true;
  await vi.advanceTimersByTimeAsync(5000);
  vi.unstubAllGlobals();
});

/** The file's text, or nothing, and after how many seconds. */
async function ask(): Promise<[text: string | undefined, seconds: number]> {
  let seconds = 0;
  let isOver = false;
  const text = fetchFile("file")
    .then((response) => response.text())
    .catch(() => undefined)
    .finally(() => (isOver = true));
  while (!isOver) {
    await vi.advanceTimersByTimeAsync(500);
    seconds += 0.5;
  }
  return [await text, seconds];
}

test.each<[string, Fate[], string | undefined, number]>([
  ["that comes slowly is waited for", [{ everyMs: 5000 }], "aslowsong", 20],
  ["that is never answered is asked for once more", ["silence", { everyMs: 0 }], "aslowsong", 8],
  ["that is never answered at all holds nobody up for good", ["silence", "silence"], undefined, 14],
])("a file %s", async (_what, given, text, longest) => {
  fates = given;
  const [found, seconds] = await ask();
  expect(found).toBe(text);
  expect(seconds).toBeLessThanOrEqual(longest + 0.5);
});

test("while the line is gone nobody waits for long, and whoever asks hears when it is back", async () => {
  isLineThere = false;
  fates = ["no line", "no line", "silence"];
  await ask();
  expect(isLineGone()).toBe(true);
  expect((await ask())[1]).toBeLessThanOrEqual(2);
  let isBack = false;
  void untilLineIsBack().then(() => (isBack = true));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(isBack).toBe(false);
  isLineThere = true;
  await vi.advanceTimersByTimeAsync(3000);
  expect([isBack, isLineGone()]).toEqual([true, false]);
});

test("whoever waits behind a slow song is not given up before that has come", async () => {
  fates = [{ everyMs: 9000 }];
  void fetchFile("song");
  expect((await ask())[0]).toBe("aslowsong");
});

test("a request of the engine's may take long, but not be silent for long", async () => {
  const request = Object.assign(new EventTarget(), { timeout: 0 });
  endWhenSilent(request as XMLHttpRequest);
  for (let i = 0; i < 5; i++) {
    await vi.advanceTimersByTimeAsync(5000);
    request.dispatchEvent(new Event("progress"));
  }
  const before = request.timeout;
  await vi.advanceTimersByTimeAsync(7000);
  expect([before, request.timeout]).toEqual([0, 1]);
});
