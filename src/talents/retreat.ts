/** In the PT mode the player may leave after some waves with what he has earned. Nobody plays it yet. */
export function offerRetreat(_waveIndex: number): void {}
