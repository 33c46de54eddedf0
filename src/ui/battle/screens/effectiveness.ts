import type { Critter } from "../../../field/critter";
import type { Move } from "../../../moves/move";

/** As far as the player can know it: an ability that has not shown itself gives nothing away. */
export function getKnownEffectiveness(user: Critter, move: Move, opponent: Critter): number {
  return opponent.getMoveEffectiveness(user, move, !opponent.battleData?.abilityRevealed);
}

/** Beside each opponent's panel. Without a move the hints go. */
export function showEffectiveness(user: Critter | undefined, move?: Move): void {
  for (const opponent of user?.getOpponents() ?? []) {
    opponent.updateEffectiveness(move && `${getKnownEffectiveness(user!, move, opponent)}x`);
  }
}
