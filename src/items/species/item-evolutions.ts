/*
 * Finds the evolutions that items can bring about for a creature, fused or not. One function
 * narrows a species' table to the entries that want an item, fit the form and meet their
 * condition; the other takes the first of these for a given item.
 */
import { SpeciesFormKey } from "../../core/enums/creature";
import { EvolutionItem } from "../../core/enums/evolution-item";
import { critterEvolutions } from "../../data/evolutions/critter-evolutions";
import { FusionSpeciesFormEvolution, type SpeciesFormEvolution } from "../../data/evolutions/evolution";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { Critter } from "../../field/critter";

/** What an item can make of one half of a creature now. */
export function getItemEvolutions(
  critter: Critter,
  species: CritterSpecies,
  formKey: string | null,
): SpeciesFormEvolution[] {
  // An entry without a preFormKey fits every form, and a species without entries gives an empty
  // list.
  return (critterEvolutions[species.speciesId] ?? []).filter(
    ({ item, preFormKey, condition }) =>
      item !== EvolutionItem.NONE &&
      (preFormKey === null || preFormKey === formKey) &&
      (!condition || condition.predicate(critter)),
  );
}

/** What an item makes of a creature, or else of the other half of a fused one. */
export function findItemEvolution(critter: Critter, wanted: EvolutionItem): SpeciesFormEvolution | undefined {
  const find = (species: CritterSpecies, formKey: string | null): SpeciesFormEvolution | undefined =>
    formKey === SpeciesFormKey.COLOSSIZE
      ? undefined
      : getItemEvolutions(critter, species, formKey).find(({ item }) => item === wanted);
  const own = find(critter.species, critter.getFormKey());
  // The creature's own half goes first; one in COLOSSIZE form finds nothing, yet its partner is
  // still tried.
  if (own || !critter.fusionSpecies) {
    return own;
  }
  const partners = find(critter.fusionSpecies, critter.getFusionFormKey());
  return partners && new FusionSpeciesFormEvolution(critter.species.speciesId, partners);
}
