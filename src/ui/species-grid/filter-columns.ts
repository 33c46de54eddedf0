/*
 * Builds the options of the columns and adds them to a filter bar, in the order in which they
 * stand from left to right. The values given here are the ones the species filter compares with,
 * so a value changed on one side has to change on the other. Generations, types, biomes and
 * catches go into hybrid lists, unlocks and the mixed column into radial ones, and the orders into
 * a single-choice list. One onChange callback serves them all.
 */
import { getEnumValues } from "../../core/enumerations";
import { CritterType } from "../../core/enums/creature";
import { DropDownColumn, DropDownState, DropDownType, SortCriteria } from "../../core/enums/filter";
import { globalScene } from "../../core/global-scene";
import { getVariantIcon, getVariantTint, type Variant } from "../../core/rules/variants";
import { t } from "../../core/text/i18n";
import { getLocalizedAtlasKey } from "../../core/text/localized-sprites";
import { DropDown } from "./drop-down";
import { DropDownOption, type DropDownValue } from "./drop-down-option";
import type { FilterBar } from "./filter-bar";

/** What only one of the screens has. */
interface Extras {
  /**
   * Stand after the numbered generations, in the same list.
   */
  generations?: DropDownOption[];
  /**
   * Without them the biome column is left out altogether, so asking the bar for its values would
   * fail.
   */
  biomes?: DropDownOption[];
  /**
   * Stand before the options that the screens share.
   */
  misc?: DropDownOption[];
  /** The first state of the options for what is caught. */
  caught?: DropDownState;
}

const { ON, OFF, EXCLUDE, UNLOCKABLE, ONE, TWO } = DropDownState;
/**
 * Kept as numbers, because the filter compares them with the generation of a species by strict
 * equality.
 */
const GENERATIONS = [1, 2, 3, 4, 5, 6, 7, 8, 9];

export function addColumns(bar: FilterBar, onChange: () => void, extras: Extras): FilterBar {
  const { HYBRID, RADIAL, SINGLE } = DropDownType;
  const { generations = [], biomes, misc = [], caught = OFF } = extras;
  const add = (column: DropDownColumn, key: string, options: DropDownOption[], type: DropDownType, spacing?: number) =>
    bar.addFilter(column, t(`filterBar:${key}`), new DropDown(options, onChange, type, spacing));
  const numbers = GENERATIONS.map((n) => new DropDownOption(n, { text: t(`starterSelectUiHandler:gen${n}`) }));
  add(DropDownColumn.GEN, "genFilter", [...numbers, ...generations], HYBRID);
  // A spacing of 1.5 makes a pitch of 8.5 instead of 9, so 19 rows need a window of 172 instead of
  // 181.
  add(DropDownColumn.TYPES, "typeFilter", types(), HYBRID, 1.5);
  if (biomes) {
    add(DropDownColumn.BIOME, "biomeFilter", biomes, HYBRID, 1.5);
  }
  add(DropDownColumn.CAUGHT, "caughtFilter", catches(caught), HYBRID);
  add(DropDownColumn.UNLOCKS, "unlocksFilter", unlocks(), RADIAL);
  add(DropDownColumn.MISC, "miscFilter", [...misc, ...others()], RADIAL);
  add(DropDownColumn.SORT, "sortFilter", orders(), SINGLE);
  // Comes last, since adding a column lays out the whole bar again and would undo it.
  bar.offsetHybridFilters();
  return bar;
}

/** An option that steps through these texts of the catalogue. */
export function option(value: DropDownValue, ...labels: [key: string, state: DropDownState][]): DropDownOption {
  // The first pair gives the opening state. The states of one option should differ, because
  // setOptionState goes to the first label that matches.
  return new DropDownOption(
    value,
    labels.map(([key, state]) => ({ text: t(`filterBar:${key}`), state })),
  );
}

function types(): DropDownOption[] {
  return getEnumValues(CritterType)
    .filter((type) => type !== CritterType.UNKNOWN && type !== CritterType.STELLAR)
    .map((type) => {
      // The reverse mapping of the enum gives the name of the type, which in lower case is the
      // frame of the atlas.
      const sprite = globalScene.add.image(0, 0, getLocalizedAtlasKey("types"), CritterType[type].toLowerCase());
      // The value is the type plus one, and filterSpecies takes the one off again: type 0 is
      // stored as 1 and tested as 0. The label has a sprite and no text.
      return new DropDownOption(type + 1, { sprite: sprite.setScale(0.5) });
    });
}

/**
 * The given state goes to what is caught, while UNCAUGHT starts OFF. With ON, four options are on
 * and ALL is OFF; with OFF, nothing is on and the cursor on ALL lets every catch through.
 */
function catches(state: DropDownState): DropDownOption[] {
  const coat = (value: string, variant: Variant): DropDownOption => {
    const sprite = globalScene.add.image(0, 0, "shiny_icons", getVariantIcon(variant));
    return new DropDownOption(value, { sprite: sprite.setScale(0.6).setTint(getVariantTint(variant)), state });
  };
  // These strings must match the results of getBestCatch, where variants 0, 1 and 2 become SHINY,
  // SHINY2 and SHINY3.
  return [
    coat("SHINY3", 2),
    coat("SHINY2", 1),
    coat("SHINY", 0),
    option("NORMAL", ["normal", state]),
    option("UNCAUGHT", ["uncaught", OFF]),
  ];
}

// oxfmt-ignore
const unlocks = (): DropDownOption[] => [
  option("PASSIVE", ["passive", OFF], ["passiveUnlocked", ON], ["passiveUnlockable", UNLOCKABLE], ["passiveLocked", EXCLUDE]),
  option("COST_REDUCTION", ["costReduction", OFF], ["costReductionUnlocked", ON], ["costReductionUnlockedOne", ONE],
    ["costReductionUnlockedTwo", TWO], ["costReductionUnlockable", UNLOCKABLE], ["costReductionLocked", EXCLUDE]),
];

/**
 * Each option starts OFF, which asks nothing of a species. FAVORITE steps from OFF to ON to
 * EXCLUDE and back to OFF; EGG and MIREVAX have no EXCLUDE and switch between two labels. The
 * states are looked up in the result of getStates.
 */
const others = (): DropDownOption[] => [
  option("FAVORITE", ["favorite", OFF], ["isFavorite", ON], ["notFavorite", EXCLUDE]),
  option("WIN", ["ribbon", OFF], ["hasWon", ON], ["hasNotWon", EXCLUDE]),
  option("HIDDEN_ABILITY", ["hiddenAbility", OFF], ["hasHiddenAbility", ON], ["noHiddenAbility", EXCLUDE]),
  option("EGG", ["egg", OFF], ["eggPurchasable", ON]),
  option("MIREVAX", ["mirevax", OFF], ["hasMirevax", ON]),
];

/** In the order of their values. */
const orders = (): DropDownOption[] => [
  option(SortCriteria.NUMBER, ["sortByNumber", ON]),
  option(SortCriteria.COST, ["sortByCost", OFF]),
  option(SortCriteria.CANDY, ["sortByCandies", OFF]),
  option(SortCriteria.IV, ["sortByIVs", OFF]),
  option(SortCriteria.NAME, ["sortByName", OFF]),
  option(SortCriteria.CAUGHT, ["sortByNumCaught", OFF]),
  option(SortCriteria.HATCHED, ["sortByNumHatched", OFF]),
];
