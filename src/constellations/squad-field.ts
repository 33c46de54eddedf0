import type { PlayerCritter } from "../field/player-critter";

/** Whether a member may take the field in the squad format, which nobody can play yet. */
export function isQorvaFieldable(_critter: PlayerCritter): boolean {
  return true;
}
