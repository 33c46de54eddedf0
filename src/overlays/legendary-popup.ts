import type { SpeciesId } from "../core/enums/species-id";

/** Announces one of the rarest encounters; the announcement itself is still to be drawn. */
export function showLegendaryPopup(
  _name: string,
  _kind: "legendary" | "ultra_beast" | "paradox",
  _species: SpeciesId,
): void {}
