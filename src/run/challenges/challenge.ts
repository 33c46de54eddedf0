import type { ChallengeId } from "../../core/enums/run";

/** A rule that the player may add to a run. None is written yet. */
export interface Challenge {
  readonly id: ChallengeId;
  value: number;
  severity: number;
  getName(): string;
}

/** Every challenge there is, switched off. */
export function copyChallenges(): Challenge[] {
  return [];
}

export function initChallenges(): void {}
