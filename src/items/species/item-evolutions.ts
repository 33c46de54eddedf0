import { EvolutionItem } from "../../core/enums/evolution-item";
import { critterEvolutions } from "../../data/evolutions/critter-evolutions";
import type { SpeciesFormEvolution } from "../../data/evolutions/evolution";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { Critter } from "../../field/critter";

/** What an item can make of one half of a creature now. */
export function getItemEvolutions(
  critter: Critter,
  species: CritterSpecies,
  formKey: string | null,
): SpeciesFormEvolution[] {
  return (critterEvolutions[species.speciesId] ?? []).filter(
    ({ item, preFormKey, condition }) =>
      item !== EvolutionItem.NONE &&
      (preFormKey === null || preFormKey === formKey) &&
      (!condition || condition.predicate(critter)),
  );
}

export function findItemEvolution(
  critter: Critter,
  species: CritterSpecies,
  formKey: string | null,
  item: EvolutionItem,
): SpeciesFormEvolution | undefined {
  return getItemEvolutions(critter, species, formKey).find((evolution) => evolution.item === item);
}
