import type { CritterSpecies } from "../data/species/critter-species";

// The enemies of Eryou runs, which nobody can start yet.

/** The dungeon or abyss that is being played. */
export interface EryouSession {
  kind: "dungeon" | "abyss";
}

export function getEryouEnemyLevels(_waveIndex: number): number[] | null {
  return null;
}

export function getEryouEnemySpecies(_waveIndex: number, _enemySlot?: number): CritterSpecies | null {
  return null;
}
