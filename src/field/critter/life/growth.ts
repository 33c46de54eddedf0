import { debugLog } from "../../../core/debug-log";
import { EvolutionItem } from "../../../core/enums/evolution-item";
import { globalScene } from "../../../core/global-scene";
import { getLevelTotalExp } from "../../../core/rules/growth";
import { critterEvolutions } from "../../../data/evolutions/critter-evolutions";
import { FusionSpeciesFormEvolution, type SpeciesFormEvolution } from "../../../data/evolutions/evolution";
import type { CritterSpecies } from "../../../data/species/critter-species";
import type { Critter } from "../../critter";

export function addExp(critter: Critter, amount: number, ignoreLevelCap: boolean): void {
  const { growthRate } = critter.species;
  const maxLevel = globalScene.getMaxExpLevel(ignoreLevelCap);
  const expBefore = critter.exp;
  critter.exp += Math.floor(amount);
  while (critter.level < maxLevel && critter.exp >= getLevelTotalExp(critter.level + 1, growthRate)) {
    critter.level++;
  }
  const levelTotal = getLevelTotalExp(critter.level, growthRate);
  if (critter.level >= maxLevel) {
    debugLog("battle", expBefore, critter.exp, levelTotal);
    critter.exp = Math.max(levelTotal, expBefore);
  }
  critter.levelExp = critter.exp - levelTotal;
}

/** What the creature is worth to those who beat it. */
export function getExpValue(critter: Critter): number {
  return (critter.getSpeciesForm().getBaseExp() * critter.level) / 5 + 1;
}

export function getEvolution(critter: Critter): SpeciesFormEvolution | null {
  const own = findDueEvolution(critter, critter.species, critter.getFormKey());
  if (own || !critter.fusionSpecies) {
    return own ?? null;
  }
  const partners = findDueEvolution(critter, critter.fusionSpecies, critter.getFusionFormKey());
  return partners ? new FusionSpeciesFormEvolution(critter.species.speciesId, partners) : null;
}

function findDueEvolution(
  critter: Critter,
  species: CritterSpecies,
  formKey: string | null,
): SpeciesFormEvolution | undefined {
  return critterEvolutions[species.speciesId]?.find(
    ({ item, level, preFormKey, condition }) =>
      item === EvolutionItem.NONE &&
      level <= critter.level &&
      (preFormKey === null || preFormKey === formKey) &&
      (!condition || condition.predicate(critter)),
  );
}
