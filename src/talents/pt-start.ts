import type { PlayerCritter } from "../field/player-critter";

// What a run of the PT mode costs and brings along. Nobody can start one yet.

export function clearPendingPtStart(): void {}

/** Answers whether the run may begin; `refuse` leads back to the title when it can't be paid for. */
export function commitPendingPtStart(_refuse: () => void): boolean {
  return true;
}

export function givePtStartingItems(_party: PlayerCritter[]): void {}
