import { BestiaryAttr } from "../../../core/bestiary-attr";
import { Gender, SpeciesFormKey } from "../../../core/enums/creature";
import type { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { randSeedInt as randSharedInt } from "../../../core/random";
import type { Variant } from "../../../core/rules/variants";
import type { CritterSpeciesForm } from "../../../data/species/critter-species";
import { getFusedSpeciesName } from "../../../data/species/fused-names";
import type { Critter } from "../../critter";

const GIANT_FORMS: (string | null)[] = [
  SpeciesFormKey.COLOSSIZE,
  SpeciesFormKey.COLOSSIZE_RAPID,
  SpeciesFormKey.COLOSSIZE_SINGLE,
  SpeciesFormKey.AEONIZE,
];
const MEGA_FORMS: (string | null)[] = [
  SpeciesFormKey.MEGA,
  SpeciesFormKey.MEGA_X,
  SpeciesFormKey.MEGA_Y,
  SpeciesFormKey.PRIMAL,
];

/** The form it has, or has borrowed for its stay on the field. */
export function getSpeciesForm(critter: Critter, ignoreOverride: boolean): CritterSpeciesForm {
  const borrowed = ignoreOverride ? undefined : critter.summonData?.speciesForm;
  return borrowed ?? critter.species.forms[critter.formIndex] ?? critter.species;
}

export function getFusionSpeciesForm(critter: Critter, ignoreOverride: boolean): CritterSpeciesForm | null {
  if (!ignoreOverride && critter.summonData?.speciesForm) {
    return critter.summonData.fusionSpeciesForm ?? null;
  }
  return critter.fusionSpecies?.forms[critter.fusionFormIndex] ?? critter.fusionSpecies;
}

export function getFormKey(critter: Critter): string {
  return critter.species.forms[critter.formIndex]?.formKey ?? "";
}

export function getFusionFormKey(critter: Critter): string | null {
  return critter.fusionSpecies && (critter.fusionSpecies.forms[critter.fusionFormIndex]?.formKey ?? "");
}

export function hasSpecies(critter: Critter, species: SpeciesId, formKey: string | undefined): boolean {
  return (
    (critter.species.speciesId === species && (formKey === undefined || critter.getFormKey() === formKey)) ||
    (critter.hasFusionSpecies(species) && (formKey === undefined || critter.getFusionFormKey() === formKey))
  );
}

export function isMax(critter: Critter): boolean {
  return GIANT_FORMS.includes(critter.getFormKey()) || GIANT_FORMS.includes(critter.getFusionFormKey());
}

export function isMega(critter: Critter): boolean {
  return MEGA_FORMS.includes(critter.getFormKey()) || MEGA_FORMS.includes(critter.getFusionFormKey());
}

export function getGender(critter: Critter, ignoreOverride: boolean): Gender {
  return (ignoreOverride ? undefined : critter.summonData?.gender) ?? critter.gender;
}

export function getFusionGender(critter: Critter, ignoreOverride: boolean): Gender {
  return (ignoreOverride ? undefined : critter.summonData?.fusionGender) ?? critter.fusionGender;
}

export function isOppositeGender(critter: Critter, other: Critter): boolean {
  const opposite = critter.getGender() === Gender.MALE ? Gender.FEMALE : Gender.MALE;
  return critter.getGender() !== Gender.GENDERLESS && other.getGender() === opposite;
}

export function getVariant(critter: Critter): Variant {
  return critter.isFusion() ? (Math.max(critter.variant, critter.fusionVariant) as Variant) : critter.variant;
}

export function getBestiaryAttr(critter: Critter): bigint {
  const variants = [BestiaryAttr.DEFAULT_VARIANT, BestiaryAttr.VARIANT_2, BestiaryAttr.VARIANT_3];
  return (
    (critter.gender === Gender.FEMALE ? BestiaryAttr.FEMALE : BestiaryAttr.MALE) |
    (critter.shiny ? BestiaryAttr.SHINY : BestiaryAttr.NON_SHINY) |
    variants[Math.min(critter.variant, 2)]! |
    globalScene.gameData.getFormAttr(critter.formIndex)
  );
}

export function getNameToRender(critter: Critter): string {
  return decodeNickname(critter.nickname, critter.name);
}

/** Nicknames may come from an imported save, so anything can stand in one. */
export function decodeNickname(nickname: string | undefined, name: string): string {
  if (!nickname) {
    return name;
  }
  try {
    return decodeURIComponent(atob(nickname));
  } catch (error) {
    console.error(`Failed to decode nickname for ${name}`, error);
    return name;
  }
}

export function generateName(critter: Critter): void {
  const name = critter.species.getName(critter.formIndex);
  if (!critter.fusionSpecies) {
    critter.name = name;
    return;
  }
  critter.name = getFusedSpeciesName(name, critter.fusionSpecies.getName(critter.fusionFormIndex));
  if (critter.battleInfo) {
    void critter.updateInfo(true);
  }
}

/** In a battle from its own stream, which no other draw disturbs. */
export function randSeedInt(range: number, min: number): number {
  return globalScene.currentBattle ? globalScene.randBattleSeedInt(range, min) : randSharedInt(range, min);
}
