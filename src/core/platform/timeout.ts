/** A save stops waiting for the server after this. */
export const SAVE_SYNC_TIMEOUT_MS = 15_000;

/** How long the player is kept waiting for an answer that may as well come while the game goes on. */
export const BRIEF_WAIT_MS = 500;

/** The answer, or nothing when it takes too long; what comes later is dropped. */
export function beforeTimeout<T>(answer: Promise<T>, timeout = SAVE_SYNC_TIMEOUT_MS): Promise<T | undefined> {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), timeout);
  });
  return Promise.race([answer, tooLate]).finally(() => clearTimeout(timer));
}
