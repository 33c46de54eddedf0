import { BestiaryAttr } from "../../core/bestiary-attr";
import { AbilityAttr, type Nature } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import type { Variant } from "../../core/rules/variants";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { StarterAttributes } from "../../save/starter-preferences";

const { NON_SHINY, SHINY, MALE, FEMALE, DEFAULT_VARIANT } = BestiaryAttr;
const VARIANTS: Variant[] = [0, 1, 2];

export const getCaughtAttr = (species: CritterSpecies): bigint =>
  globalScene.gameData.bestiaryData[species.speciesId]?.caughtAttr ?? 0n;

export const getVariantAttr = (variant: Variant): bigint => DEFAULT_VARIANT << BigInt(variant);

/** The rare coats among these bits, from the most common one up. */
export const getShinyVariants = (caughtAttr: bigint): Variant[] =>
  caughtAttr & SHINY ? VARIANTS.filter((variant) => caughtAttr & getVariantAttr(variant)) : [];

/** Up through the rare coats among these bits and back to the ordinary one; nothing where there is only one. */
export function getNextCoat(
  caught: bigint,
  { shiny, variant }: { shiny: boolean; variant: Variant },
  remembered?: Variant,
): { shiny: boolean; variant: Variant } | undefined {
  const variants = getShinyVariants(caught);
  const hasOrdinary = !!(caught & NON_SHINY);
  if (variants.length + Number(hasOrdinary) < 2) {
    return undefined;
  }
  if (!shiny) {
    return { shiny: true, variant: variants.find((owned) => owned === remembered) ?? variants[0]! };
  }
  const next = variants.find((owned) => owned > variant);
  return { shiny: next !== undefined || !hasOrdinary, variant: next ?? variants[0]! };
}

/** Its two forms are its two genders. */
export const hasFemaleForm = (species: CritterSpecies): boolean =>
  species.forms.some(({ formKey }) => formKey === "female");

/** A second ability that is the first one over again is no choice. */
export function getUnlockedAbilities(species: CritterSpecies): number[] {
  const owned = globalScene.gameData.starterData[species.speciesId]?.abilityAttr ?? 0;
  const hasFirst = owned & AbilityAttr.ABILITY_1;
  const hasSecond = owned & AbilityAttr.ABILITY_2 && !(hasFirst && species.ability1 === species.ability2);
  return [hasFirst, hasSecond, owned & AbilityAttr.ABILITY_HIDDEN]
    .slice(0, species.getAbilityCount())
    .flatMap((isUnlocked, index) => (isUnlocked ? [index] : []));
}

/** Those that are caught and may begin a run. */
export function getUnlockedForms(species: CritterSpecies): number[] {
  const caught = getCaughtAttr(species);
  return species.forms
    .filter((form) => form.isStarterSelectable && caught & globalScene.gameData.getFormAttr(form.formIndex))
    .map((form) => form.formIndex);
}

export function getUnlockedNatures(species: CritterSpecies): Nature[] {
  const { gameData } = globalScene;
  return gameData.getNaturesForAttr(gameData.bestiaryData[species.speciesId]?.natureAttr);
}

/** The remembered choices without those that the player does not own, as after an import. What was paid for stays. */
export function initStarterPrefs(species: CritterSpecies, stored: StarterAttributes = {}): StarterAttributes {
  const caught = getCaughtAttr(species);
  if (!caught) {
    // Squads take it along all the same, under its name.
    const { ptPassive, eggMoveShop, favorite, nickname } = stored;
    return { ptPassive, eggMoveShop, favorite, nickname };
  }
  const kept = { ...stored };
  const owns = {
    shiny: !!(caught & (stored.shiny ? SHINY : NON_SHINY)),
    variant: getShinyVariants(caught).includes(stored.variant!),
    female: !!(caught & (stored.female ? FEMALE : MALE)),
    ability: getUnlockedAbilities(species).includes(stored.ability!),
    form: getUnlockedForms(species).includes(stored.form!),
    nature: getUnlockedNatures(species).includes(stored.nature!),
  };
  for (const choice of Object.keys(owns) as (keyof typeof owns)[]) {
    if (!owns[choice]) {
      delete kept[choice];
    }
  }
  return kept;
}

/** How a species looks: as the player has chosen, and otherwise in the best coat caught. */
export function getCurrentBestiaryProps(species: CritterSpecies, chosen: StarterAttributes = {}): bigint {
  const { gameData } = globalScene;
  const caught = getCaughtAttr(species);
  const isFemale = chosen.female || (caught & FEMALE && !(caught & MALE));
  const coat =
    (chosen.shiny ?? caught & SHINY)
      ? SHINY | getVariantAttr(chosen.variant ?? getShinyVariants(caught).at(-1) ?? 0)
      : NON_SHINY | DEFAULT_VARIANT;
  return (isFemale ? FEMALE : MALE) | coat | gameData.getFormAttr(chosen.form || gameData.getFormIndex(caught));
}
