import { BestiaryAttr } from "../../../core/bestiary-attr";
import { Button } from "../../../core/enums/button";
import type { CritterType, Nature } from "../../../core/enums/creature";
import type { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { getCritterSpeciesForm } from "../../../data/species/all-species";
import type { CritterSpecies, CritterSpeciesForm } from "../../../data/species/critter-species";
import { achvs } from "../../../save/achvs";
import type { BestiaryAttrProps } from "../../../save/collection/bestiary";
import type { StarterAttributes } from "../../../save/starter-preferences";
import {
  getCaughtAttr,
  getCurrentBestiaryProps,
  getNextCoat,
  getUnlockedAbilities,
  getUnlockedForms,
  getUnlockedNatures,
  getVariantAttr,
  hasFemaleForm,
} from "../../species-grid/unlocks";

/** A species with all that the player can set about it: what the panel shows, and what joins the party. */
export interface StarterChoice extends BestiaryAttrProps {
  species: CritterSpecies;
  abilityIndex: number;
  nature: Nature;
  lucaraType: CritterType;
  moveset: MoveId[];
}

const { NON_SHINY, SHINY, MALE, FEMALE } = BestiaryAttr;

export const formOf = ({ species, formIndex }: Pick<StarterChoice, "species" | "formIndex">): CritterSpeciesForm =>
  getCritterSpeciesForm(species.speciesId, formIndex);

export const knowsLucara = (): boolean => achvs.LUCARALIZE!.id in globalScene.gameData.achvUnlocks;

export function getRememberedLook(species: CritterSpecies, remembered?: StarterAttributes): BestiaryAttrProps {
  const look = globalScene.gameData.getSpeciesBestiaryAttrProps(species, getCurrentBestiaryProps(species, remembered));
  // Without a catch to go by it would be male, even where there are no males.
  look.female ||= species.malePercent === 0;
  return hasFemaleForm(species) ? { ...look, formIndex: Number(look.female) } : look;
}

/** Still without moves. */
export function getRememberedChoice(species: CritterSpecies, remembered: StarterAttributes): StarterChoice {
  const { gameData } = globalScene;
  const look = getRememberedLook(species, remembered);
  // One that was never caught owns no ability: the search for it would end at the hidden one, which it may not have.
  const firstAbility = getCaughtAttr(species) ? gameData.getStarterSpeciesDefaultAbilityIndex(species) : 0;
  return {
    species,
    ...look,
    abilityIndex: remembered.ability ?? firstAbility,
    nature: remembered.nature || gameData.getSpeciesDefaultNature(species),
    lucaraType: remembered.lucara ?? formOf({ species, ...look }).type1,
    moveset: [],
  };
}

export function toBestiaryAttr({ shiny, female, variant, formIndex }: BestiaryAttrProps): bigint {
  const form = globalScene.gameData.getFormAttr(formIndex);
  return (shiny ? SHINY : NON_SHINY) | (female ? FEMALE : MALE) | getVariantAttr(variant) | form;
}

/** The choice after these preferences have changed. */
export function applyAttributes(choice: StarterChoice, change: StarterAttributes): StarterChoice {
  const shiny = change.shiny ?? choice.shiny;
  return {
    ...choice,
    shiny,
    variant: shiny ? (change.variant ?? choice.variant) : 0,
    female: change.female ?? choice.female,
    formIndex: change.form ?? choice.formIndex,
    abilityIndex: change.ability ?? choice.abilityIndex,
    nature: change.nature ?? choice.nature,
    lucaraType: change.lucara ?? choice.lucaraType,
  };
}

/** The one after `current`, or the first; nothing where there is no choice. */
function nextOf<T>(list: T[], current: T): T | undefined {
  return list.length > 1 ? list[(list.indexOf(current) + 1) % list.length] : undefined;
}

/** Answers what a press would change, or nothing where the player owns no other. */
type Cycle = (choice: StarterChoice, remembered: StarterAttributes) => StarterAttributes | undefined;

export const CYCLES: Partial<Record<Button, Cycle>> = {
  [Button.CYCLE_SHINY]: (choice, remembered) => getNextCoat(getCaughtAttr(choice.species), choice, remembered.variant),
  [Button.CYCLE_FORM]: ({ species, formIndex }) => {
    const form = nextOf(getUnlockedForms(species), formIndex);
    return form === undefined
      ? undefined
      : { form, lucara: species.forms[form]!.type1, ...(hasFemaleForm(species) && { female: form === 1 }) };
  },
  [Button.CYCLE_GENDER]: ({ species, female }) => {
    const caught = getCaughtAttr(species);
    return caught & MALE && caught & FEMALE && species.malePercent !== null
      ? { female: !female, ...(hasFemaleForm(species) && { form: Number(!female) }) }
      : undefined;
  },
  [Button.CYCLE_ABILITY]: ({ species, abilityIndex }) => {
    const ability = nextOf(getUnlockedAbilities(species), abilityIndex);
    return ability === undefined ? undefined : { ability };
  },
  [Button.CYCLE_NATURE]: (choice) => {
    const nature = nextOf(getUnlockedNatures(choice.species), choice.nature);
    return nature === undefined ? undefined : { nature };
  },
  [Button.CYCLE_LUCARA]: (choice) => {
    const { type1, type2 } = formOf(choice);
    return type2 !== null && knowsLucara() ? { lucara: choice.lucaraType === type1 ? type2 : type1 } : undefined;
  },
};
