import { CritterType } from "../../../core/enums/creature";
import { DropDownColumn, DropDownState, DropDownType, SortCriteria } from "../../../core/enums/filter";
import { UiMode } from "../../../core/enums/ui-mode";
import { getEnumValues } from "../../../core/enumerations";
import { globalScene } from "../../../core/global-scene";
import { getVariantIcon, getVariantTint, type Variant } from "../../../core/rules/variants";
import { t } from "../../../core/text/i18n";
import { getLocalizedAtlasKey } from "../../../core/text/localized-sprites";
import { hasScreen } from "../../screens";
import { areEggsSold } from "../../species-grid/candy-upgrades";
import { DropDown } from "../../species-grid/drop-down";
import { DropDownOption, type DropDownValue } from "../../species-grid/drop-down-option";
import { FilterBar } from "../../species-grid/filter-bar";
import type { Currency } from "./costs";

const { ON, OFF, EXCLUDE, UNLOCKABLE, ONE, TWO } = DropDownState;
const GENERATIONS = [1, 2, 3, 4, 5, 6, 7, 8, 9];

/** An option that steps through these texts of the catalogue. */
function option(value: DropDownValue, ...labels: [key: string, state: DropDownState][]): DropDownOption {
  return new DropDownOption(
    value,
    labels.map(([key, state]) => ({ text: t(`filterBar:${key}`), state })),
  );
}

function generations(): DropDownOption[] {
  const constellations = hasScreen(UiMode.PT_CONSTELLATION)
    ? [
        option("EXCLUSIVE_CONSTELLATION", ["exclusiveConstellation", OFF]),
        option("JIEMING_CONSTELLATION", ["jiemingConstellation", OFF]),
      ]
    : [];
  return [
    ...GENERATIONS.map((n) => new DropDownOption(n, { text: t(`starterSelectUiHandler:gen${n}`) })),
    ...constellations,
  ];
}

function types(): DropDownOption[] {
  return getEnumValues(CritterType)
    .filter((type) => type !== CritterType.UNKNOWN && type !== CritterType.STELLAR)
    .map((type) => {
      const sprite = globalScene.add.sprite(0, 0, getLocalizedAtlasKey("types"), CritterType[type].toLowerCase());
      return new DropDownOption(type + 1, { sprite: sprite.setScale(0.5) });
    });
}

/** The screen opens on those that are caught. */
function catches(): DropDownOption[] {
  const coat = (value: string, variant: Variant): DropDownOption => {
    const sprite = globalScene.add.sprite(0, 0, "shiny_icons", getVariantIcon(variant));
    return new DropDownOption(value, { sprite: sprite.setScale(0.6).setTint(getVariantTint(variant)), state: ON });
  };
  return [
    coat("SHINY3", 2),
    coat("SHINY2", 1),
    coat("SHINY", 0),
    option("NORMAL", ["normal", ON]),
    option("UNCAUGHT", ["uncaught", OFF]),
  ];
}

// oxfmt-ignore
const unlocks = (): DropDownOption[] => [
  option("PASSIVE", ["passive", OFF], ["passiveUnlocked", ON], ["passiveUnlockable", UNLOCKABLE], ["passiveLocked", EXCLUDE]),
  option("COST_REDUCTION", ["costReduction", OFF], ["costReductionUnlocked", ON], ["costReductionUnlockedOne", ONE],
    ["costReductionUnlockedTwo", TWO], ["costReductionUnlockable", UNLOCKABLE], ["costReductionLocked", EXCLUDE]),
];

const others = (): DropDownOption[] => [
  option("FAVORITE", ["favorite", OFF], ["isFavorite", ON], ["notFavorite", EXCLUDE]),
  option("WIN", ["ribbon", OFF], ["hasWon", ON], ["hasNotWon", EXCLUDE]),
  option("HIDDEN_ABILITY", ["hiddenAbility", OFF], ["hasHiddenAbility", ON], ["noHiddenAbility", EXCLUDE]),
  ...(areEggsSold() ? [option("EGG", ["egg", OFF], ["eggPurchasable", ON])] : []),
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

export function createFilterBar(onChange: () => void): FilterBar {
  const { HYBRID, RADIAL, SINGLE } = DropDownType;
  const bar = new FilterBar(109, 1, 210, 17);
  const add = (column: DropDownColumn, key: string, options: DropDownOption[], type: DropDownType, spacing?: number) =>
    bar.addFilter(column, t(`filterBar:${key}`), new DropDown(options, onChange, type, spacing));
  add(DropDownColumn.GEN, "genFilter", generations(), HYBRID);
  add(DropDownColumn.TYPES, "typeFilter", types(), HYBRID, 1.5);
  add(DropDownColumn.CAUGHT, "caughtFilter", catches(), HYBRID);
  add(DropDownColumn.UNLOCKS, "unlocksFilter", unlocks(), RADIAL);
  add(DropDownColumn.MISC, "miscFilter", others(), RADIAL);
  add(DropDownColumn.SORT, "sortFilter", orders(), SINGLE);
  bar.offsetHybridFilters();
  return bar;
}

/** Where uses count, those with the most come first. */
export function resetFilters(bar: FilterBar, currency: Currency): void {
  bar.hideDropDowns();
  bar.setCursor(0);
  bar.setValsToDefault();
  const order = bar.getFilter(DropDownColumn.SORT)!;
  const byUses = currency === "uses";
  order.options[SortCriteria.COST]!.labels[0]!.text = t(byUses ? "filterBar:sortByUses" : "filterBar:sortByCost");
  if (byUses) {
    // The second press turns it round.
    order.toggleOptionState(SortCriteria.COST);
    order.toggleOptionState(SortCriteria.COST);
  }
}
