import type { SpeciesId } from "../core/enums/species-id";
import type { CritterSpecies } from "../data/species/critter-species";
import type { PtSoudacheData } from "../save/pt/records";

// What the starter screen asks about a line's six nodes. No line has any yet.

export const NODES = [1, 2, 3, 4, 5, 6];

export function getConstellations(_root: SpeciesId): { id: string }[] {
  return [];
}

export function hasExclusiveNode(_root: SpeciesId, _node: number): boolean {
  return false;
}

/** How many are lit. */
export function constellationLevel(_root: SpeciesId): number {
  return 0;
}

/** Whether its first node makes it a squad's supporter. */
export function speciesIsQorvaJiemingRole(_species: CritterSpecies): boolean {
  return false;
}

export function openConstellation(_root: SpeciesId): void {}

/** What the lit ones add to each base stat. */
export function constellationBaseStatBonus(_root: SpeciesId, _data?: PtSoudacheData): number[] {
  return [0, 0, 0, 0, 0, 0];
}
