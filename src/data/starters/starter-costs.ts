import type { SpeciesId } from "../../core/enums/species-id";
import { starterRows } from "./table";

export const MIREVAX_STARTER_COUNT = 5;
export const BATTLE_FRIENDSHIP_GAIN = 3;
export const RARE_CANDY_FRIENDSHIP_GAIN = 6;

/** What a species costs at the start of a run. Whoever is in it is a starter. */
export const speciesStarterCosts: Partial<Record<SpeciesId, number>> = Object.fromEntries(
  starterRows.map(([species, cost]) => [species, cost]),
);

const starterSpeciesIds = Object.keys(speciesStarterCosts).map((species): SpeciesId => Number(species));

/** All starters in the order of their numbers, which seeded picks rely on. */
export function getStarterSpeciesIds(): readonly SpeciesId[] {
  return starterSpeciesIds;
}

/** By cost, from 1 up. */
const FRIENDSHIP_CAPS = [25, 50, 75, 100, 150, 200, 300, 450, 450];

/** How much friendship with its kind earns a candy. */
export function getStarterValueFriendshipCap(cost: number | undefined): number {
  return FRIENDSHIP_CAPS[(cost ?? 0) - 1] ?? 600;
}

interface StarterCandyCosts {
  passive: number;
  costReduction: [number, number];
  egg: number;
}

/** By cost, from 1 up. */
export const starterCandyCosts: StarterCandyCosts[] = [
  { passive: 40, costReduction: [25, 60], egg: 30 },
  { passive: 40, costReduction: [25, 60], egg: 30 },
  { passive: 35, costReduction: [20, 50], egg: 25 },
  { passive: 30, costReduction: [15, 40], egg: 20 },
  { passive: 25, costReduction: [12, 35], egg: 18 },
  { passive: 20, costReduction: [10, 30], egg: 15 },
  { passive: 15, costReduction: [8, 20], egg: 12 },
  { passive: 10, costReduction: [5, 15], egg: 10 },
  { passive: 10, costReduction: [5, 15], egg: 10 },
  { passive: 10, costReduction: [5, 15], egg: 10 },
];

export function getPassiveCandyCount(cost: number): number {
  return starterCandyCosts[cost - 1]!.passive;
}

/** For the first and for the second reduction. */
export function getValueReductionCandyCounts(cost: number): [number, number] {
  return starterCandyCosts[cost - 1]!.costReduction;
}

export function getSameSpeciesEggCandyCounts(cost: number): number {
  return starterCandyCosts[cost - 1]!.egg;
}
