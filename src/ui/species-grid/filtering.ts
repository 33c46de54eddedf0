/*
 * Picks the species that match the filter bar and sorts them. The values of the bar are read once,
 * before the loop; then a species needs one match among the catches, the generations and the
 * types, and has to meet each of the demands from the radial columns. What depends on the screen,
 * such as whose candies count, is asked of the view. The order comes from the single-choice
 * column, by name or by a numeric key.
 */
import { hasExclusiveNode, hasJiemingNode, NODES } from "../../constellations/nodes";
import { BestiaryAttr } from "../../core/bestiary-attr";
import { AbilityAttr } from "../../core/enums/creature";
import { DropDownColumn, DropDownState, type DropDownType, SortCriteria } from "../../core/enums/filter";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import type { CritterSpecies } from "../../data/species/critter-species";
import { speciesEggMoves } from "../../data/starters/egg-moves";
import { isPassiveAvailable, isSameSpeciesEggAvailable, isValueReductionAvailable } from "./candy-upgrades";
import type { DropDownValue } from "./drop-down-option";
import type { FilterBar } from "./filter-bar";
import { getShinyVariants } from "./unlocks";

/** What the filters need to know, and each screen answers in its own way. */
export interface SpeciesView {
  /** Whose candies and unlocks count. */
  starterOf: (species: CritterSpecies) => SpeciesId;
  /** Absent where it does not matter what is caught. */
  caughtOf?: (species: CritterSpecies) => bigint;
  /**
   * The key for sorting by cost; it plays no part in the filters.
   */
  costOf: (species: CritterSpecies) => number;
  isFavorite: (species: CritterSpecies) => boolean;
  /**
   * Looked up with includes, so it must hold the same objects as the list that is filtered.
   */
  mirevaxSpecies: CritterSpecies[];
}

const { ON, OFF, EXCLUDE, UNLOCKABLE, ONE, TWO } = DropDownState;

/** Those that pass every column of the filter bar, in the chosen order. */
export function filterSpecies(all: CritterSpecies[], bar: FilterBar, view: SpeciesView): CritterSpecies[] {
  const { caughtOf } = view;
  const [generations, types, catches] = [DropDownColumn.GEN, DropDownColumn.TYPES, DropDownColumn.CAUGHT].map(
    (column) => bar.getVals<DropDownType.HYBRID>(column),
  );
  // An option that is OFF asks for nothing, so it is dropped before the species are tested.
  const demands = [DropDownColumn.UNLOCKS, DropDownColumn.MISC]
    .flatMap((column) => bar.getVals<DropDownType.RADIAL>(column))
    .filter(({ state }) => state !== OFF);
  // The filter makes a new array, so the sorts below leave the given list in its order.
  const passing = all.filter(
    (species) =>
      (!caughtOf || catches.includes(getBestCatch(caughtOf(species)))) &&
      generations.some((value) => isOfGeneration(species, value)) &&
      types.some((value) => species.isOfType(Number(value) - 1)) &&
      demands.every(({ val, state }) => getStates(val, species, view)[state]),
  );
  // There is one entry to take, because the sort column starts with NUMBER on and a press leaves
  // just the chosen option on.
  const [{ val: order, dir }] = bar.getVals<DropDownType.SINGLE>(DropDownColumn.SORT);
  if (order === SortCriteria.NAME) {
    // One collator serves the whole sort instead of a new one for each comparison.
    const { compare } = new Intl.Collator();
    return passing.sort((a, b) => compare(a.name, b.name) * -dir);
  }
  // Keys are worked out once per species rather than in each comparison. For 5 and 12 candies in
  // ascending order, (5 - 12) * 1 = -7 puts 5 first; descending gives 7 and puts 12 first. Equal
  // keys keep the order of the given list.
  const keys = new Map(passing.map((species) => [species, getSortKey(order as SortCriteria, species, view)]));
  return passing.sort((a, b) => (keys.get(a)! - keys.get(b)!) * -dir);
}

function isOfGeneration(species: CritterSpecies, value: DropDownValue): boolean {
  switch (value) {
    case "EXCLUSIVE_CONSTELLATION":
      // Constellations are tested on the root species, so a whole evolution line gets the same
      // answer.
      return NODES.some((node) => hasExclusiveNode(species.getRootSpeciesId(), node));
    case "JIEMING_CONSTELLATION":
      return hasJiemingNode(species.getRootSpeciesId());
    default:
      return species.generation === value;
  }
}

/** A species is listed under its rarest coat only. */
function getBestCatch(caught: bigint): string {
  // Takes the last variant, so getShinyVariants has to list them from common to rare. The check
  // below compares with undefined because variant 0 is a valid result that would count as false.
  const rarest = getShinyVariants(caught).at(-1);
  if (rarest !== undefined) {
    return ["SHINY", "SHINY2", "SHINY3"][rarest]!;
  }
  return caught & BestiaryAttr.NON_SHINY ? "NORMAL" : "UNCAUGHT";
}

/** In which states an option lets the species pass. */
function getStates(
  option: DropDownValue,
  species: CritterSpecies,
  view: SpeciesView,
): { [S in DropDownState]?: boolean } {
  // Progress is read from the starter, so species that share one get the same answer for its
  // passive, cost reduction, wins and eggs.
  const id = view.starterOf(species);
  const { passiveAttr, valueReduction, classicWinCount, abilityAttr } = globalScene.gameData.starterData[id]!;
  const hasUpgrades = id in speciesEggMoves;
  // EXCLUDE means that a species lacks something it could have. With both arguments false it is in
  // neither state and passes neither choice. States left out of the result are undefined, which
  // also fails the test.
  const either = (has: boolean, couldHave = true) => ({ [ON]: has, [EXCLUDE]: couldHave && !has });
  switch (option) {
    case "PASSIVE":
      // A passive that is already unlocked does not count as unlockable, even if the candies would
      // suffice.
      return { ...either(passiveAttr !== 0, hasUpgrades), [UNLOCKABLE]: !passiveAttr && isPassiveAvailable(id) };
    case "COST_REDUCTION":
      // The states overlap: a reduction of 2 passes ON and TWO, but not ONE.
      return {
        ...either(valueReduction > 0, hasUpgrades),
        [ONE]: valueReduction === 1,
        [TWO]: valueReduction === 2,
        [UNLOCKABLE]: isValueReductionAvailable(id),
      };
    case "STARTER":
      return either(id === species.speciesId);
    case "FAVORITE":
      return either(view.isFavorite(species));
    case "WIN":
      return either(classicWinCount > 0);
    case "HIDDEN_ABILITY":
      // A species whose hidden ability is missing or equal to its first one is kept out of
      // EXCLUDE, as it has none to gain.
      return either(
        !!(abilityAttr & AbilityAttr.ABILITY_HIDDEN),
        !!species.abilityHidden && species.abilityHidden !== species.ability1,
      );
    case "EGG":
      return either(isSameSpeciesEggAvailable(id));
    // Takes MIREVAX and whatever else has no case above, so a new option needs its own case.
    default:
      return either(view.mirevaxSpecies.includes(species));
  }
}

/**
 * Candies and hatched eggs are counted on the starter, but IVs and catches on the species itself.
 * NAME is handled before this call, and NUMBER falls to the default.
 */
function getSortKey(order: SortCriteria, species: CritterSpecies, view: SpeciesView): number {
  const { bestiaryData, starterData } = globalScene.gameData;
  const entry = bestiaryData[species.speciesId]!;
  switch (order) {
    case SortCriteria.COST:
      return view.costOf(species);
    case SortCriteria.CANDY:
      return starterData[view.starterOf(species)]!.candyCount;
    case SortCriteria.IV:
      return entry.ivs.reduce((sum, iv) => sum + iv, 0);
    case SortCriteria.CAUGHT:
      return entry.caughtCount;
    case SortCriteria.HATCHED:
      return bestiaryData[view.starterOf(species)]!.hatchedCount;
    default:
      return species.speciesId;
  }
}
