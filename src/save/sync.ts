/** A save stops waiting for the server after this. */
export const SAVE_SYNC_TIMEOUT_MS = 15_000;

/** The answer, or nothing when it takes too long; what comes later is dropped. */
export function beforeTimeout<T>(answer: Promise<T>, timeout = SAVE_SYNC_TIMEOUT_MS): Promise<T | undefined> {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), timeout);
  });
  return Promise.race([answer, tooLate]).finally(() => clearTimeout(timer));
}
