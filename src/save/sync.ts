/** A save stops waiting for the server after this. */
export const SAVE_SYNC_TIMEOUT_MS = 15_000;

/** The answer, or nothing when it takes too long; what comes later is dropped. */
export function beforeTimeout<T>(answer: Promise<T>): Promise<T | undefined> {
  let timer: ReturnType<typeof setTimeout>;
  const timeout = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), SAVE_SYNC_TIMEOUT_MS);
  });
  return Promise.race([answer, timeout]).finally(() => clearTimeout(timer));
}
