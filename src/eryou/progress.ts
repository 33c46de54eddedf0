import type { SpeciesId } from "../core/enums/species-id";
import type { EryouData } from "./save-data";

/** How far the player has brought a line of evolutions; all its species share it. */
export interface EryouProgress {
  level: number;
  breakthroughs: number;
  unlockedForms: SpeciesId[];
  selectedForm: SpeciesId;
}

const FIRST_LEVEL = 5;

/** A line's record begins with the first look at it. */
export function getOrCreateProgress(data: EryouData, rootId: SpeciesId): EryouProgress {
  const lines = (data.critter ??= {}) as Partial<Record<SpeciesId, EryouProgress>>;
  return (lines[rootId] ??= { level: FIRST_LEVEL, breakthroughs: 0, unlockedForms: [rootId], selectedForm: rootId });
}
