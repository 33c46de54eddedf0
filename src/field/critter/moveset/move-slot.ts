import { toDamageValue } from "../../../core/numbers";
import { allMoves } from "../../../moves/all-moves";
import type { Move } from "../../../moves/move";
import type { Critter } from "../../critter";
import type { CritterMove } from "../../critter-move";

export function isUsable(
  slot: CritterMove,
  critter: Critter,
  ignorePp: boolean,
  ignoreRestrictionTags: boolean,
  ignoreAssaultVest: boolean,
): boolean {
  const { moveId } = slot;
  if (
    (moveId && !ignoreRestrictionTags && critter.isMoveRestricted(moveId, critter)) ||
    critter.isMoveBlockedByAssaultVest(moveId, ignoreAssaultVest) ||
    critter.isMoveBlockedByChoiceItem(moveId) ||
    slot.getMove().isUnimplemented()
  ) {
    return false;
  }
  return ignorePp || hasPp(slot);
}

export function hasPp(slot: CritterMove): boolean {
  return slot.ppUsed < slot.getMovePp() || slot.getMove().pp === -1;
}

export function getMove(slot: CritterMove): Move {
  return allMoves[slot.moveId];
}

/** Each PP Up adds a fifth. */
export function getMovePp(slot: CritterMove): number {
  const { pp } = slot.getMove();
  return slot.maxPpOverride || pp + slot.ppUp * toDamageValue(pp / 5);
}
