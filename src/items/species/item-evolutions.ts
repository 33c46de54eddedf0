import { SpeciesFormKey } from "../../core/enums/creature";
import { EvolutionItem } from "../../core/enums/evolution-item";
import { critterEvolutions } from "../../data/evolutions/critter-evolutions";
import { FusionSpeciesFormEvolution, type SpeciesFormEvolution } from "../../data/evolutions/evolution";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { Critter } from "../../field/critter";
import { passOverBarred } from "../../field/critter/life/evolution";

/** What an item can make of one half of a creature now; of a giant nothing. */
export function getItemEvolutions(
  critter: Critter,
  species: CritterSpecies,
  formKey: string | null,
): SpeciesFormEvolution[] {
  return (critterEvolutions[species.speciesId] ?? []).filter(
    ({ item, preFormKey, condition }) =>
      item !== EvolutionItem.NONE &&
      formKey !== SpeciesFormKey.COLOSSIZE &&
      (preFormKey === null || preFormKey === formKey) &&
      (!condition || condition.predicate(critter)),
  );
}

/** What an item makes of a creature, or else of the other half of a fused one. */
export function findItemEvolution(critter: Critter, wanted: EvolutionItem): SpeciesFormEvolution | undefined {
  const find = (species: CritterSpecies, formKey: string | null): SpeciesFormEvolution[] =>
    getItemEvolutions(critter, species, formKey).filter(({ item }) => item === wanted);
  const own = find(critter.species, critter.getFormKey());
  const partners = critter.fusionSpecies ? find(critter.fusionSpecies, critter.getFusionFormKey()) : [];
  const ofPartner = partners.map((partner) => new FusionSpeciesFormEvolution(critter.species.speciesId, partner));
  return passOverBarred(critter, own.length > 0 ? own : ofPartner)[0];
}
