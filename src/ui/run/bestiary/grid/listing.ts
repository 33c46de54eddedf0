import { getEnumValues } from "../../../../core/enumerations";
import { DropDownColumn, DropDownState, type DropDownType } from "../../../../core/enums/filter";
import { BiomeId } from "../../../../core/enums/world";
import { globalScene } from "../../../../core/global-scene";
import { t } from "../../../../core/text/i18n";
import { speciesBiomes } from "../../../../data/biomes/pools";
import { allSpecies } from "../../../../data/species/all-species";
import type { CritterSpecies } from "../../../../data/species/critter-species";
import { DropDownOption } from "../../../species-grid/drop-down-option";
import { FilterBar } from "../../../species-grid/filter-bar";
import { addColumns, option } from "../../../species-grid/filter-columns";
import { filterSpecies } from "../../../species-grid/filtering";
import { getLineCaughtAttr, getStarterSpeciesId } from "../catches";
import type { BestiaryUiHandler as Screen } from "./bestiary-ui-handler";
import { matchSearch } from "./search";

const NO_BIOME = "UNCATCHABLE";

export function createFilterBar(onChange: () => void): FilterBar {
  const { OFF, ON, EXCLUDE } = DropDownState;
  const biomes = getEnumValues(BiomeId).map((id) => new DropDownOption(id, { text: t(`biome:${BiomeId[id]}`) }));
  return addColumns(new FilterBar(109, 1, 210, 17, { leftPadding: 3, rightPadding: 0, cursorOffset: 6 }), onChange, {
    biomes: [...biomes, option(NO_BIOME, ["uncatchable", OFF])],
    misc: [option("STARTER", ["starter", OFF], ["isStarter", ON], ["notStarter", EXCLUDE])],
  });
}

/** Those that fit the search and every column of the filter bar, in the chosen order. */
export function listSpecies(screen: Screen): CritterSpecies[] {
  const { filterBar, filterText, mirevaxSpecies } = screen;
  const starterOf = ({ speciesId }: CritterSpecies) => getStarterSpeciesId(speciesId);
  const biomes = new Set(filterBar.getVals<DropDownType.HYBRID>(DropDownColumn.BIOME));
  const livesThere = (species: CritterSpecies): boolean => {
    const homes = [...(speciesBiomes[species.speciesId] ?? []), ...(speciesBiomes[starterOf(species)] ?? [])];
    return homes.length > 0 ? homes.some(({ biome }) => biomes.has(biome)) : biomes.has(NO_BIOME);
  };
  const found = allSpecies.filter((species) => livesThere(species) && matchSearch(species, filterText.values));
  return filterSpecies(found, filterBar, {
    starterOf,
    caughtOf: getLineCaughtAttr,
    costOf: (species) => globalScene.gameData.getSpeciesStarterValue(starterOf(species)),
    isFavorite: (species) => screen.isFavorite(species),
    mirevaxSpecies,
  });
}
