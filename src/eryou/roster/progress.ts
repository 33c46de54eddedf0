import type { SpeciesId } from "../../core/enums/species-id";
import type { EryouData, EryouProgress } from "../save/eryou-data";

export const FIRST_LEVEL = 5;
export const MAX_LEVEL = 100;
export const MAX_BREAKTHROUGHS = 7;

const FIRST_CAP = 30;
const LEVELS_PER_BREAKTHROUGH = 10;

/** A line's record begins with the first look at it. */
export function getOrCreateProgress(data: EryouData, rootId: SpeciesId): EryouProgress {
  return (data.critter[rootId] ??= {
    level: FIRST_LEVEL,
    breakthroughs: 0,
    unlockedForms: [rootId],
    selectedForm: rootId,
  });
}

export function levelCapOf(breakthroughs: number): number {
  return Math.min(FIRST_CAP + LEVELS_PER_BREAKTHROUGH * breakthroughs, MAX_LEVEL);
}

export const levelCapOfProgress = (progress: EryouProgress): number => levelCapOf(progress.breakthroughs);
