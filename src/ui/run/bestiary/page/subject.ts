import { BestiaryAttr } from "../../../../core/bestiary-attr";
import { Button } from "../../../../core/enums/button";
import type { SpeciesId } from "../../../../core/enums/species-id";
import { globalScene } from "../../../../core/global-scene";
import type { CritterSpecies, CritterSpeciesForm } from "../../../../data/species/critter-species";
import type { BestiaryAttrProps } from "../../../../save/collection/bestiary";
import type { StarterAttributes } from "../../../../save/starter-preferences";
import { getNextCoat, getShinyVariants, hasFemaleForm } from "../../../species-grid/unlocks";
import { getKnowledge, getLineCaughtAttr, getStarterSpeciesId, Knowledge } from "../catches";

export type Attributes = Pick<StarterAttributes, "shiny" | "female" | "variant" | "form">;

const { NON_SHINY, SHINY, MALE, FEMALE } = BestiaryAttr;
/** Every coat and gender of the first form. */
const CAUGHT_FOR_DEVS = 255n;

export const findForm = (species: CritterSpecies, formKey: string): number =>
  species.forms.find((form) => form.formKey === formKey)?.formIndex ?? 0;

/** The male and the female form come first; what follows them is of either gender. */
export const isGenderForm = (species: CritterSpecies, formIndex: number): boolean =>
  formIndex < 2 && hasFemaleForm(species);

/** What a page is about: a species in one of its forms, looking as much like the player's wish as they have caught. */
export class Subject {
  readonly species: CritterSpecies;
  /** It goes on from page to page, also past those that can't grant it. */
  readonly wish: Attributes;
  formIndex: number;
  #shown: Omit<BestiaryAttrProps, "formIndex"> = { shiny: false, female: false, variant: 0 };

  constructor(species: CritterSpecies, formIndex: number, wish: Attributes) {
    this.species = species;
    this.wish = wish;
    this.formIndex = species.forms[formIndex] ? formIndex : 0;
    const isGendered = isGenderForm(species, this.formIndex);
    const female = wish.female ?? (!isGendered || this.formIndex === 1);
    const { caught } = this;
    if (caught) {
      const shiny = !!(caught & SHINY) && (!!wish.shiny || !(caught & NON_SHINY));
      const variants = shiny ? getShinyVariants(caught) : [];
      const variant = variants.findLast((owned) => owned <= (wish.variant ?? 0)) ?? variants[0] ?? 0;
      this.#shown = { shiny, variant, female: !!(caught & FEMALE) && (female || !(caught & MALE)) };
    }
    if (isGendered && caught) {
      this.formIndex = Number(this.#shown.female);
    }
  }

  get form(): CritterSpeciesForm {
    return this.species.forms[this.formIndex] ?? this.species;
  }

  get formKey(): string {
    return this.species.forms[this.formIndex]?.formKey ?? "";
  }

  get starterId(): SpeciesId {
    return getStarterSpeciesId(this.species.speciesId);
  }

  get caught(): bigint {
    return globalScene.bestiaryForDevs ? CAUGHT_FOR_DEVS : getLineCaughtAttr(this.species);
  }

  /** One that is not caught gives none of its forms away. */
  get look(): BestiaryAttrProps {
    return { ...this.#shown, formIndex: this.caught ? this.formIndex : 0 };
  }

  get isFormCaught(): boolean {
    return getKnowledge(this.species, this.formIndex) === Knowledge.CAUGHT;
  }

  /** What a cycling button would change; nothing where there is no other. */
  getCycle(button: Button): Attributes | undefined {
    const { species, caught } = this;
    const { female } = this.#shown;
    if (button === Button.CYCLE_SHINY) {
      return getNextCoat(caught, this.#shown, this.wish.variant);
    }
    if (button === Button.CYCLE_GENDER && caught & MALE && caught & FEMALE && species.malePercent !== null) {
      return { female: !female, ...(isGenderForm(species, this.formIndex) && { form: Number(!female) }) };
    }
    const forms = species.forms.filter((form) => form.isStarterSelectable || globalScene.bestiaryForDevs);
    if (button === Button.CYCLE_FORM && caught && forms.length > 1) {
      const form = (forms.find(({ formIndex }) => formIndex > this.formIndex) ?? forms[0]!).formIndex;
      return { form, ...(isGenderForm(species, form) && { female: form === 1 }) };
    }
    return undefined;
  }

  change(attributes: Attributes): void {
    Object.assign(this.wish, attributes);
    const { shiny, female, variant, form = this.formIndex } = { ...this.#shown, ...attributes };
    this.#shown = { shiny, female, variant: shiny ? variant : 0 };
    this.formIndex = form;
  }
}
