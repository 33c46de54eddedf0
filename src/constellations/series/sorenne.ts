import type { Critter } from "../../field/critter";

/** Whether its crescendo node is lit. None can be lit yet. */
export function sorenneCrescendoActive(_critter: Critter): boolean {
  return false;
}
