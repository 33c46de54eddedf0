import { CritterType } from "../core/enums/creature";
import { globalScene } from "../core/global-scene";
import type { CritterSpecies } from "../data/species/critter-species";

/** What the net draws near. */
export function getGoldenBugNetSpecies(level: number): CritterSpecies {
  const { waveIndex } = globalScene.currentBattle!;
  return globalScene.randomSpecies(waveIndex, level, false, (species) => species.isOfType(CritterType.BUG));
}
