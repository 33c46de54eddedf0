/*
 * Builds the filter bar of the starter screen and brings it back to its defaults, with the sorting
 * fitted to the currency.
 */
import { DropDownColumn, DropDownState, SortCriteria } from "../../../core/enums/filter";
import { t } from "../../../core/text/i18n";
import { FilterBar } from "../../species-grid/filter-bar";
import { addColumns, option } from "../../species-grid/filter-columns";
import type { Currency } from "./costs";

/** The screen opens on those that are caught. */
export function createFilterBar(onChange: () => void): FilterBar {
  const generations = [
    option("EXCLUSIVE_CONSTELLATION", ["exclusiveConstellation", DropDownState.OFF]),
    option("JIEMING_CONSTELLATION", ["jiemingConstellation", DropDownState.OFF]),
  ];
  return addColumns(new FilterBar(109, 1, 210, 17), onChange, { generations, caught: DropDownState.ON });
}

/** Where uses count, those with the most come first. */
export function resetFilters(bar: FilterBar, currency: Currency): void {
  // Closes any open list and returns to the first column before the values change.
  bar.hideDropDowns();
  bar.setCursor(0);
  // Has to come before the toggles below, which count on starting from the default sorting.
  bar.setValsToDefault();
  const order = bar.getFilter(DropDownColumn.SORT)!;
  const byUses = currency === "uses";
  // Set in both cases, since the bar may still carry the label of the other currency.
  order.options[SortCriteria.COST]!.labels[0]!.text = t(byUses ? "filterBar:sortByUses" : "filterBar:sortByCost");
  if (byUses) {
    // The second press turns it round.
    order.toggleOptionState(SortCriteria.COST);
    order.toggleOptionState(SortCriteria.COST);
  }
}
