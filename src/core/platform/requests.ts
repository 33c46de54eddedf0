// Whatever the game fetches by itself goes through `fetchFile`; what the engine fetches, through `endWhenSilent`. A request
// may stay without an answer for good, and somebody waits for each.

/** In so long something comes even on a slow line that is busy with music. */
const SILENCE_MS = 10_000;
/** While the line is gone nobody waits for longer, nor for another try. */
const SILENCE_WITHOUT_LINE_MS = 1500;
const RETRY_MS = 800;
const LOOK_EVERY_MS = 2000;

let lineComesBack: Promise<void> | undefined;

export const isLineGone = (): boolean => !!lineComesBack;

/** Resolves at once where the line is there. */
export const untilLineIsBack = async (): Promise<void> => lineComesBack;

const patience = (): number => (isLineGone() ? SILENCE_WITHOUT_LINE_MS : SILENCE_MS);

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
  let silence: ReturnType<typeof setTimeout> | undefined;
  const hear = (): void => {
    clearTimeout(silence);
    silence = setTimeout(() => abort.abort(), patience());
  };
  hear();
  try {
    const response = await fetch(address, { signal: abort.signal });
    const listener = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
      transform(part, controller) {
        hear();
        controller.enqueue(part);
      },
    });
    const content = response.body && (await new Response(response.body.pipeThrough(listener)).arrayBuffer());
    return new Response(content, response);
  } catch (error) {
    lookForLine();
    throw error;
  } finally {
    clearTimeout(silence);
  }
}

/** For what the browser fetches by itself. Whoever waits goes on without it when it takes too long; it may still come. */
export async function orWithout(coming: Promise<unknown>): Promise<void> {
  let patienceEnds: ReturnType<typeof setTimeout>;
  const tooLate = new Promise((resolve) => (patienceEnds = setTimeout(resolve, SILENCE_MS)));
  await Promise.race([coming, tooLate]).finally(() => clearTimeout(patienceEnds));
}

/** Lets a request fail once nothing more comes. */
export function endWhenSilent(request: XMLHttpRequest): void {
  const start = performance.now();
  // It counts from the request's beginning, and may be moved while that is under way.
  const hear = (): void => {
    request.timeout = performance.now() - start + patience();
  };
  hear();
  request.addEventListener("progress", hear);
  for (const failure of ["error", "timeout"]) {
    request.addEventListener(failure, lookForLine);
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
