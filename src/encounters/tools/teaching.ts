import type { MoveId } from "../../core/enums/move-id";
import { randSeedInt } from "../../core/random";
import type { Critter } from "../../field/critter";
import { CritterMove } from "../../field/critter-move";

const MOVE_SLOTS = 4;

export function knowsMove(critter: Critter, move: MoveId): boolean {
  return critter.moveset.some((slot) => slot?.moveId === move);
}

/** Without asking. With four moves it forgets the one in the slot, which is then the answer. */
export function teachMove(critter: Critter, move: MoveId, slotToGive: number | (() => number)): number | undefined {
  if (knowsMove(critter, move)) {
    return undefined;
  }
  if (critter.moveset.length < MOVE_SLOTS) {
    critter.moveset.push(new CritterMove(move));
    return undefined;
  }
  const slot = typeof slotToGive === "number" ? slotToGive : slotToGive();
  critter.moveset[slot] = new CritterMove(move);
  return slot;
}

export function drawMoveSlot(): number {
  return randSeedInt(MOVE_SLOTS);
}
