let isSettled = false;

/** A new wave can be won again. */
export function resetWaveSettled(): void {
  isSettled = false;
}

/** True the first time within a wave: a wave is settled exactly once. */
export function markWaveSettled(): boolean {
  const isFirst = !isSettled;
  isSettled = true;
  return isFirst;
}

export const isWaveSettled = (): boolean => isSettled;
