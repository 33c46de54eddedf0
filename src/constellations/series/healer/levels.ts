import type { Critter } from "../../../field/critter";

/** How many nodes of a healer's constellation are lit. No line is one of healers yet. */
export const healerLevelOf = (_critter: Critter): number => 0;
