/*
 * Decides which species the grid offers, in two stages. listValidStarters() settles what the run
 * allows at all, and filterStarters() narrows a list by the filter bar and sorts it, reading costs
 * and favourites through the screen so that they match the cells.
 */
import { globalScene } from "../../../core/global-scene";
import { allSpecies } from "../../../data/species/all-species";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { speciesStarterCosts } from "../../../data/starters/starter-costs";
import { filterSpecies } from "../../species-grid/filtering";
import { getCaughtAttr } from "../../species-grid/unlocks";
import { getCellCost } from "./costs";
import { isAllowedByChallenges } from "./party";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";

/** The starters that the run's rules allow at all, in any form or after evolving. */
export function listValidStarters(): CritterSpecies[] {
  const { gameData, gameMode } = globalScene;
  const isAllowed = (species: CritterSpecies): boolean => {
    // One attribute per form; a species without a forms list is tested by its default look alone.
    const looks = species.forms.length
      ? species.forms.map((_, i) => gameData.getFormAttr(i))
      : [gameData.getSpeciesDefaultBestiaryAttr(species, true)];
    // One allowed look is enough: if only the third of three forms passes, the species still
    // stays.
    return looks.some((attr) =>
      isAllowedByChallenges(species, gameData.getSpeciesBestiaryAttrProps(species, attr), true),
    );
  };
  const starters = allSpecies.filter((species) => species.speciesId in speciesStarterCosts && species.isObtainable());
  // The test of every form is spared in runs without challenges.
  return gameMode.isChallenge ? starters.filter(isAllowed) : starters;
}

/** Those that pass every column of the filter bar, in the chosen order. */
export function filterStarters(starters: CritterSpecies[], screen: Screen): CritterSpecies[] {
  return filterSpecies(starters, screen.filterBar, {
    starterOf: ({ speciesId }) => speciesId,
    caughtOf: globalScene.gameMode.lendsStarters ? undefined : getCaughtAttr,
    // Follows the party's current currency, so the same filter column can mean points, uses or
    // levels.
    costOf: (species) => getCellCost(species, screen.party.currency).cost,
    isFavorite: (species) => !!screen.preferencesOf(species).favorite,
    mirevaxSpecies: screen.mirevaxSpecies,
  });
}
