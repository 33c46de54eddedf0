import type { MoveId } from "../../core/enums/move-id";
import { randSeedInt } from "../../core/random";
import type { Critter } from "../../field/critter";
import { CritterMove } from "../../field/critter-move";
import { onlyIf } from "../../items/kinds/bases";
import type { CritterSelectFilter } from "../../ui/battle/party/filters";

const MOVE_SLOTS = 4;

export function knowsMove(critter: Critter, move: MoveId): boolean {
  return critter.moveset.some((slot) => slot?.moveId === move);
}

/** For the party screen: a lesson would be lost on those who know the move. */
export function refuseWhoKnows(move: MoveId): CritterSelectFilter {
  return onlyIf((critter) => !knowsMove(critter, move));
}

/** Without asking, and never twice. With four moves it forgets the one in the slot. */
export function teachMove(critter: Critter, move: MoveId, slotToGive: number | (() => number)): void {
  if (knowsMove(critter, move)) {
    return;
  }
  if (critter.moveset.length < MOVE_SLOTS) {
    critter.moveset.push(new CritterMove(move));
  } else {
    critter.moveset[typeof slotToGive === "number" ? slotToGive : slotToGive()] = new CritterMove(move);
  }
}

export function drawMoveSlot(): number {
  return randSeedInt(MOVE_SLOTS);
}
