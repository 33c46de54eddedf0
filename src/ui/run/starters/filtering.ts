import { getConstellations, hasExclusiveNode, NODES } from "../../../constellations/nodes";
import { BestiaryAttr } from "../../../core/bestiary-attr";
import { DropDownColumn, DropDownState, type DropDownType, SortCriteria } from "../../../core/enums/filter";
import { GameModes } from "../../../core/enums/run";
import { globalScene } from "../../../core/global-scene";
import { allSpecies } from "../../../data/species/all-species";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { speciesEggMoves } from "../../../data/starters/egg-moves";
import { speciesStarterCosts } from "../../../data/starters/starter-costs";
import { AbilityAttr } from "../../../save/records/system-save-data";
import {
  isPassiveAvailable,
  isSameSpeciesEggAvailable,
  isValueReductionAvailable,
} from "../../species-grid/candy-upgrades";
import type { DropDownValue } from "../../species-grid/drop-down-option";
import { getCaughtAttr, getShinyVariants } from "../../species-grid/unlocks";
import { getCellCost } from "./costs";
import { isAllowedByChallenges } from "./party";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";

const { ON, OFF, EXCLUDE, UNLOCKABLE, ONE, TWO } = DropDownState;
const CHALLENGE_MODES = new Set([GameModes.CHALLENGE, GameModes.TOVIK, GameModes.KEWA, GameModes.SHUANGDA]);

/** The starters that the run's rules allow at all, in any form or after evolving. */
export function listValidStarters(): CritterSpecies[] {
  const { gameData, gameMode } = globalScene;
  const isAllowed = (species: CritterSpecies): boolean => {
    const looks = species.forms.length
      ? species.forms.map((_, i) => gameData.getFormAttr(i))
      : [gameData.getSpeciesDefaultBestiaryAttr(species, true)];
    return looks.some((attr) =>
      isAllowedByChallenges(species, gameData.getSpeciesBestiaryAttrProps(species, attr), true),
    );
  };
  const starters = allSpecies.filter((species) => species.speciesId in speciesStarterCosts && species.isObtainable());
  return CHALLENGE_MODES.has(gameMode.modeId) ? starters.filter(isAllowed) : starters;
}

/** Those that pass every column of the filter bar, in the chosen order. */
export function filterStarters(starters: CritterSpecies[], screen: Screen): CritterSpecies[] {
  const { filterBar: bar } = screen;
  const [generations, types, catches] = [DropDownColumn.GEN, DropDownColumn.TYPES, DropDownColumn.CAUGHT].map(
    (column) => bar.getVals<DropDownType.HYBRID>(column),
  );
  const demands = [DropDownColumn.UNLOCKS, DropDownColumn.MISC]
    .flatMap((column) => bar.getVals<DropDownType.RADIAL>(column))
    .filter(({ state }) => state !== OFF);
  const passing = starters.filter(
    (species) =>
      (globalScene.gameMode.isQorva || catches.includes(getBestCatch(species))) &&
      generations.some((value) => isOfGeneration(species, value)) &&
      types.some((value) => species.isOfType(Number(value) - 1)) &&
      demands.every(({ val, state }) => getStates(val, species, screen)[state]),
  );
  const [{ val: order, dir }] = bar.getVals<DropDownType.SINGLE>(DropDownColumn.SORT);
  if (order === SortCriteria.NAME) {
    const { compare } = new Intl.Collator();
    return passing.sort((a, b) => compare(a.name, b.name) * -dir);
  }
  const keys = new Map(passing.map((species) => [species, getSortKey(order as SortCriteria, species, screen)]));
  return passing.sort((a, b) => (keys.get(a)! - keys.get(b)!) * -dir);
}

function isOfGeneration(species: CritterSpecies, value: DropDownValue): boolean {
  switch (value) {
    case "EXCLUSIVE_CONSTELLATION":
      return NODES.some((node) => hasExclusiveNode(species.getRootSpeciesId(), node));
    case "JIEMING_CONSTELLATION":
      return getConstellations(species.getRootSpeciesId()).some(({ id }) => id.startsWith("jieming"));
    default:
      return species.generation === value;
  }
}

/** A species is listed under its rarest coat only. */
function getBestCatch(species: CritterSpecies): string {
  const caught = getCaughtAttr(species);
  const rarest = getShinyVariants(caught).at(-1);
  if (rarest !== undefined) {
    return ["SHINY", "SHINY2", "SHINY3"][rarest]!;
  }
  return caught & BestiaryAttr.NON_SHINY ? "NORMAL" : "UNCAUGHT";
}

/** In which states an option lets the species pass. */
function getStates(option: DropDownValue, species: CritterSpecies, screen: Screen): { [S in DropDownState]?: boolean } {
  const id = species.speciesId;
  const { passiveAttr, valueReduction, classicWinCount, abilityAttr } = globalScene.gameData.starterData[id]!;
  const hasUpgrades = id in speciesEggMoves;
  const either = (has: boolean, couldHave = true) => ({ [ON]: has, [EXCLUDE]: couldHave && !has });
  switch (option) {
    case "PASSIVE":
      return { ...either(passiveAttr !== 0, hasUpgrades), [UNLOCKABLE]: !passiveAttr && isPassiveAvailable(id) };
    case "COST_REDUCTION":
      return {
        ...either(valueReduction > 0, hasUpgrades),
        [ONE]: valueReduction === 1,
        [TWO]: valueReduction === 2,
        [UNLOCKABLE]: isValueReductionAvailable(id),
      };
    case "FAVORITE":
      return either(!!screen.preferencesOf(species).favorite);
    case "WIN":
      return either(classicWinCount > 0);
    case "HIDDEN_ABILITY":
      return either(
        !!(abilityAttr & AbilityAttr.ABILITY_HIDDEN),
        !!species.abilityHidden && species.abilityHidden !== species.ability1,
      );
    case "EGG":
      return either(isSameSpeciesEggAvailable(id));
    default:
      return either(screen.mirevaxSpecies.includes(species));
  }
}

function getSortKey(order: SortCriteria, species: CritterSpecies, screen: Screen): number {
  const { bestiaryData, starterData } = globalScene.gameData;
  const entry = bestiaryData[species.speciesId]!;
  switch (order) {
    case SortCriteria.COST:
      return getCellCost(species, screen.party.currency).cost;
    case SortCriteria.CANDY:
      return starterData[species.speciesId]!.candyCount;
    case SortCriteria.IV:
      return entry.ivs.reduce((sum, iv) => sum + iv, 0);
    case SortCriteria.CAUGHT:
      return entry.caughtCount;
    case SortCriteria.HATCHED:
      return entry.hatchedCount;
    default:
      return species.speciesId;
  }
}
