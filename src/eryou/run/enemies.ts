import { globalScene } from "../../core/global-scene";
import type { CritterSpecies } from "../../data/species/critter-species";
import { drawAbyssSpecies, rollAbyssLevels } from "../abyss/line-up";
import { drawDungeonSpecies } from "../dungeons/species";
import { dungeonWaveConfigAt } from "../dungeons/waves";

// Both answer nothing outside Eryou runs: then they are drawn as usual.

/** One for each enemy of the wave. */
export function getEryouEnemyLevels(wave: number): number[] | undefined {
  const session = globalScene.eryouSession;
  if (session?.kind === "abyss") {
    return rollAbyssLevels(session.level, wave);
  }
  return session ? [...dungeonWaveConfigAt(session.level, wave).levels] : undefined;
}

export function getEryouEnemySpecies(wave: number, slot = 0): CritterSpecies | undefined {
  const session = globalScene.eryouSession;
  if (session?.kind === "abyss") {
    return drawAbyssSpecies(session.level, wave, slot);
  }
  return session ? drawDungeonSpecies(session, wave) : undefined;
}
