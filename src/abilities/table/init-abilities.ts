/*
 * Fills the shared ability table by handing placeWhenRead the table, its highest id and one
 * builder function for each group of abilities. The builders are passed uncalled, so this function
 * makes no ability itself; when they run is up to placeWhenRead.
 */
import { getEnumValues } from "../../core/enumerations";
import { AbilityId } from "../../core/enums/ability-id";
import { placeWhenRead } from "../../core/tables";
import { allAbilities } from "../ability";
import { addedAbilities } from "./added";
import { generation3 } from "./generation-3";
import { generation4 } from "./generation-4";
import { generation5 } from "./generation-5";
import { generation6 } from "./generation-6";
import { generation7 } from "./generation-7";
import { generation8 } from "./generation-8";
import { generation9 } from "./generation-9";

/** Gets every ability ready to be read. Their texts must be there. */
export function initAbilities(): void {
  // Taken before the table is handed over, so the first builder gives back the very entry that
  // already stood at index 0 instead of making a new one. The exclamation mark only satisfies the
  // type checker; an empty table would yield undefined here.
  const none = [allAbilities[0]!];
  // The bound is the largest id in the enum, not the number of abilities, so gaps between ids
  // don't lower it and a new highest id raises it without an edit here. A new group needs its
  // builder in this list, written without parentheses, or its abilities are not passed on.
  placeWhenRead(allAbilities, Math.max(...getEnumValues(AbilityId)), [
    () => none,
    generation3,
    generation4,
    generation5,
    generation6,
    generation7,
    generation8,
    generation9,
    addedAbilities,
  ]);
}
