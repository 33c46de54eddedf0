import type { CritterSpecies } from "../data/species/critter-species";
import type { StarterRecord } from "../run/starter-record";

// Where the starter screen meets PT. Nothing is sold yet, and the ticket is paid with the choice of a slot.

export function hasStarterPtShops(): boolean {
  return false;
}

export function openStarterPtShop(_species: CritterSpecies): void {}

export function openStarterEggMoveShop(_species: CritterSpecies): void {}

/** Has the last word before a PT run, in which passives come only as a service. */
export function handlePtSoudacheStart(
  starters: StarterRecord[],
  start: (starters: StarterRecord[]) => void,
  _cancel: () => void,
): void {
  start(starters.map((starter) => ({ ...starter, passive: false })));
}
