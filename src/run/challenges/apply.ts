import type { ChallengeType } from "../../core/enums/run";
import type { GameMode } from "../game-mode";

/** Puts a question to the run's challenges and answers whether one of them acted. None can be switched on yet. */
export function applyChallenges(_gameMode: GameMode, _type: ChallengeType, ..._args: unknown[]): boolean {
  return false;
}
