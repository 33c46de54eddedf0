// Whatever the game fetches by itself goes through `fetchFile`; what the engine fetches, through `endWhenSilent`. A request
// may stay without an answer for good, and somebody waits for each.

/** A line on which nothing comes for so long is stalled. */
const SILENCE_MS = 6000;
/** While the line is gone nobody waits for longer, nor for another try. */
const SILENCE_WITHOUT_LINE_MS = 1500;
/** A browser sends only a few requests at a time: one may wait its turn behind a slow line's music, as long as that comes. */
const LULL_MS = 2000;
const LONGEST_TURN_MS = 40_000;
const RETRY_MS = 800;
const LOOK_EVERY_MS = 2000;

let lineComesBack: Promise<void> | undefined;

export const isLineGone = (): boolean => !!lineComesBack;

/** Resolves at once where the line is there. */
export const untilLineIsBack = async (): Promise<void> => lineComesBack;

const wait = (milliseconds: number): Promise<void> => new Promise((resolve) => setTimeout(resolve, milliseconds));

/**
 * Fetches a whole file. One that fails, or of which nothing more comes, is asked for once more: `waits` are the milliseconds
 * before each further try.
 */
export async function fetchFile(address: string, waits = [RETRY_MS]): Promise<Response> {
  for (const milliseconds of isLineGone() ? [] : waits) {
    const response = await fetchOnce(address).catch(() => undefined);
    if (response && response.status < 500) {
      return response;
    }
    await wait(milliseconds);
  }
  return fetchOnce(address);
}

async function fetchOnce(address: string): Promise<Response> {
  const abort = new AbortController();
  const watch = new Watch(() => abort.abort());
  try {
    const response = await fetch(address, { signal: abort.signal });
    const listener = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
      transform(part, controller) {
        watch.hear();
        controller.enqueue(part);
      },
    });
    const content = response.body && (await new Response(response.body.pipeThrough(listener)).arrayBuffer());
    return new Response(content, response);
  } catch (error) {
    lookForLine();
    throw error;
  } finally {
    watch.end();
  }
}

/** Lets a request that was sent by others fail once nothing more comes. */
export function endWhenSilent(request: XMLHttpRequest): void {
  // The limit counts from the request's beginning, so this one has passed.
  const watch = new Watch(() => (request.timeout = 1));
  request.addEventListener("progress", () => watch.hear());
  request.addEventListener("loadend", () => watch.end());
  for (const failure of ["error", "timeout"]) {
    request.addEventListener(failure, lookForLine);
  }
}

/** Gives a request up once nothing has come for too long. */
class Watch {
  /** When something came for any request. */
  static #lastPart = -Infinity;
  #silentSince = performance.now();
  readonly #looking: ReturnType<typeof setInterval>;

  constructor(giveUp: () => void) {
    this.#looking = setInterval(() => {
      const now = performance.now();
      const silence = now - this.#silentSince;
      const mayWaitItsTurn = now - Watch.#lastPart < LULL_MS && silence < LONGEST_TURN_MS;
      if (silence >= (isLineGone() ? SILENCE_WITHOUT_LINE_MS : SILENCE_MS) && !mayWaitItsTurn) {
        this.end();
        giveUp();
      }
    }, 500);
  }

  hear(): void {
    this.#silentSince = Watch.#lastPart = performance.now();
  }

  end(): void {
    clearInterval(this.#looking);
  }
}

/** A request has failed: its own fault, or the line is gone. Any answer tells. */
function lookForLine(): void {
  lineComesBack ??= findLine().finally(() => (lineComesBack = undefined));
}

async function findLine(): Promise<void> {
  const ask = (): Promise<unknown> =>
    fetch("./manifest.webmanifest", { cache: "no-store", signal: AbortSignal.timeout(SILENCE_MS) });
  while (!(await ask().catch(() => undefined))) {
    await wait(LOOK_EVERY_MS);
  }
}
