import type { MoveId } from "../core/enums/move-id";

// Some moves are shown by a film. None can be played yet.

export interface MoveVideoSpec {
  key: string;
  /** No battle animation follows. */
  skipBaseAnim?: boolean;
}

export function getMoveVideoSpec(_move: MoveId, _userIsPlayer: boolean): MoveVideoSpec | undefined {
  return undefined;
}

export function playMoveVideo(_spec: MoveVideoSpec, onComplete: () => void): void {
  onComplete();
}
