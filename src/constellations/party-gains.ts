import type { SpeciesId } from "../core/enums/species-id";

// What lit constellations add to a run's gains. None can be lit yet.

export function partyConstellationGainMultiplier(
  _kind: "money" | "pt" | "ptSettle",
  _roots: SpeciesId[],
  _data: unknown,
): number {
  return 1;
}

export function applyGainMultiplier(amount: number, multiplier: number): number {
  return multiplier === 1 ? amount : amount + Math.round(amount * (multiplier - 1));
}

export function playerPartyRootSpecies(): SpeciesId[] {
  return [];
}
