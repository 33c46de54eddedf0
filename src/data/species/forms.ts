/*
 * Answers questions about the forms of a species: which sprite key an index stands for, which
 * forms yield more experience, whether there are colour variants, and what can be collected. Form
 * indexes from outside pass through `clampFormIndex` before the list is read for a sprite key.
 */
import { BestiaryAttr } from "../../core/bestiary-attr";
import { SpeciesFormKey } from "../../core/enums/creature";
import { variantData } from "../../core/rules/variants";
import type { CritterSpecies } from "./critter-species";

/**
 * Compared as whole keys, so a key that merely contains one of these does not count.
 */
const FORMS_THAT_GAIN_EXP: string[] = [
  SpeciesFormKey.MEGA,
  SpeciesFormKey.MEGA_X,
  SpeciesFormKey.MEGA_Y,
  SpeciesFormKey.PRIMAL,
  SpeciesFormKey.COLOSSIZE,
  SpeciesFormKey.AEONIZE,
];

/** Forms that are worth half as much again to whoever beats them. */
export function gainsExp(formSpriteKey: string): boolean {
  return FORMS_THAT_GAIN_EXP.includes(formSpriteKey);
}

export function getSpeciesFormSpriteKey(species: CritterSpecies, formIndex = 0): string {
  // Must come before the clamping, which would turn any index from 0 up into -1 for an empty list.
  if (species.forms.length === 0) {
    return "";
  }
  return species.forms[clampFormIndex(species, formIndex)]!.getFormSpriteKey();
}

/** Saves of other versions may know more forms: they get the last one. */
export function clampFormIndex(species: CritterSpecies, formIndex: number): number {
  // Only the upper end is limited: with three forms, index 5 gives 2 and a warning, while a
  // negative index passes unchanged.
  const count = species.forms.length;
  if (formIndex < count) {
    return formIndex;
  }
  console.warn(
    `Attempted accessing form with index ${formIndex} of species ${species.getName()} with only ${count} forms`,
  );
  return count - 1;
}

export function hasVariants(species: CritterSpecies): boolean {
  const formKey = species.forms[species.formIndex]?.formKey;
  return species.speciesId in variantData || (!!formKey && `${species.speciesId}-${formKey}` in variantData);
}

/** All that a player can collect of a species, as bits of `BestiaryAttr`. */
export function getFullUnlocksData(species: CritterSpecies): bigint {
  const { malePercent } = species;
  let unlocks = BestiaryAttr.NON_SHINY | BestiaryAttr.SHINY | BestiaryAttr.DEFAULT_VARIANT;
  // Null sets neither gender bit, 0 sets female, 100 sets male, and anything between sets both.
  if (malePercent !== null) {
    unlocks |= malePercent > 0 ? BestiaryAttr.MALE : 0n;
    unlocks |= malePercent < 100 ? BestiaryAttr.FEMALE : 0n;
  }
  if (species.hasVariants()) {
    unlocks |= BestiaryAttr.VARIANT_2 | BestiaryAttr.VARIANT_3;
  }
  if (species.forms.length <= 1) {
    return unlocks | BestiaryAttr.DEFAULT_FORM;
  }
  for (const form of species.forms) {
    // Each form's bit is shifted by its index, so form 2 uses the default form's bit moved up by
    // two. Skipped forms leave a gap and later ones keep their place.
    unlocks |= form.isUnobtainable ? 0n : BestiaryAttr.DEFAULT_FORM << BigInt(form.formIndex);
  }
  return unlocks;
}
