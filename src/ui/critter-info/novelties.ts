import { BestiaryAttr } from "../../core/bestiary-attr";
import { Gender } from "../../core/enums/creature";
import type { Critter } from "../../field/critter";
import type { BestiaryEntry } from "../../save/records/system-save-data";

const { NON_SHINY, SHINY, MALE, FEMALE, DEFAULT_VARIANT, DEFAULT_FORM } = BestiaryAttr;

/** What a creature has that the entry of its species lacks. `coat` is its shininess with its variant. */
export function findNovelties(
  critter: Critter,
  { caughtAttr, natureAttr }: BestiaryEntry,
): Record<"species" | "gender" | "form" | "nature" | "coat" | "plainCoat", boolean> {
  const lacks = (bit: bigint): boolean => (caughtAttr & bit) === 0n;
  return {
    species: caughtAttr === 0n,
    gender: critter.gender !== Gender.GENDERLESS && lacks(critter.gender === Gender.MALE ? MALE : FEMALE),
    form: lacks(DEFAULT_FORM << BigInt(critter.formIndex)),
    nature: !(natureAttr & (1 << (critter.nature + 1))),
    coat: lacks(critter.shiny ? SHINY : NON_SHINY) || lacks(DEFAULT_VARIANT << BigInt(critter.variant)),
    plainCoat: !critter.isShiny() && !lacks(SHINY) && lacks(NON_SHINY),
  };
}
