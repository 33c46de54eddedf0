import { isQorvaRestrictedTierSpecies } from "../../constellations/squad-field";
import { EryouDungeonKind } from "../../core/enums/eryou";
import { SpeciesId } from "../../core/enums/species-id";
import { critterEvolutions, critterPrevolutions } from "../../data/evolutions/critter-evolutions";
import { allSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { EryouSession } from "../../run/eryou-run";
import { pickOne } from "../revelations/rolls";
import { evolutionStageOf } from "../roster/evolutions";
import { type DungeonPoolRule, dungeonWaveConfigAt } from "./waves";

const restrictedExtraSpecies = [SpeciesId.YUANGUI, SpeciesId.LIEGUI, SpeciesId.GULONG];

/** Met only in the hardest runs, and not to be fielded by the player unless the line is unlocked. */
export function isRestrictedSpecies(species: CritterSpecies): boolean {
  return restrictedExtraSpecies.includes(species.speciesId) || isQorvaRestrictedTierSpecies(species);
}

/** `formSpecies`: the stage that the line has chosen. */
export function isRestrictedChain(species: CritterSpecies, formSpecies?: CritterSpecies | null): boolean {
  return isRestrictedSpecies(species) || (!!formSpecies && isRestrictedSpecies(formSpecies));
}

export function hasNoEvolutionLine(speciesId: SpeciesId): boolean {
  return !critterEvolutions[speciesId]?.length && critterPrevolutions[speciesId] === undefined;
}

const dungeonSpeciesPoolCache = new Map<string, readonly CritterSpecies[]>();

export function getDungeonSpeciesPool({ bst, stages, allowRestricted }: DungeonPoolRule): readonly CritterSpecies[] {
  const key = `${bst.join("-")}|${stages.join()}|${allowRestricted ? 1 : 0}`;
  // A species that never evolves counts as a first stage and as a last one.
  const isOfStage = (id: SpeciesId): boolean =>
    stages.includes(evolutionStageOf(id)) || (stages.includes(2) && hasNoEvolutionLine(id));
  const pool =
    dungeonSpeciesPoolCache.get(key) ??
    allSpecies
      .filter(({ baseTotal, speciesId }) => baseTotal >= bst[0] && baseTotal <= bst[1] && isOfStage(speciesId))
      .filter((species) => allowRestricted || !isRestrictedSpecies(species));
  dungeonSpeciesPoolCache.set(key, pool);
  return pool;
}

/** Without the run's seed. A material dungeon keeps to its type. */
export function drawDungeonSpecies(
  { level, dungeonType, attribute }: EryouSession,
  wave: number,
): CritterSpecies | undefined {
  const pool = getDungeonSpeciesPool(dungeonWaveConfigAt(level, wave));
  if (dungeonType === EryouDungeonKind.MATERIAL && typeof attribute === "number") {
    const ofType = pickOne(pool.filter(({ type1, type2 }) => type1 === attribute || type2 === attribute));
    if (ofType) {
      return ofType;
    }
    console.warn(`[ERYOU] 材料本属性 ${attribute} 在本难度池无对应灵兽，回落全池`);
  }
  return pickOne(pool);
}
