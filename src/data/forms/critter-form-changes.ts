import type { SpeciesId } from "../../core/enums/species-id";
import { SpeciesFormChange } from "./form-change";
import { finalBossForm, nameplateForms } from "./special-forms";
import { abilityForms } from "./table/abilities";
import { colossizeForms } from "./table/colossize";
import { fieldForms } from "./table/field";
import { itemForms } from "./table/items";
import { megaForms } from "./table/mega";
import { moveForms } from "./table/moves";
import { plateForms } from "./table/plates";
import { weatherForms } from "./table/weather";
import { SpeciesFormChangeItemTrigger } from "./triggers";

const itemChanges = [...megaForms, ...colossizeForms, ...plateForms, ...itemForms].map(
  ([species, item, preFormKey, formKey, quiet, condition]) =>
    new SpeciesFormChange(species, preFormKey, formKey, new SpeciesFormChangeItemTrigger(item), {
      quiet,
      conditions: condition && [condition],
    }),
);

const battleChanges = [...abilityForms, ...moveForms, ...weatherForms, ...fieldForms].map(
  ([species, preFormKey, formKey, trigger, condition]) =>
    new SpeciesFormChange(species, preFormKey, formKey, trigger, { quiet: true, conditions: condition && [condition] }),
);

/** The form changes of each species that has some. The first that can happen does. */
export const critterFormChanges: Partial<Record<SpeciesId, SpeciesFormChange[]>> = {};

for (const change of [finalBossForm, ...itemChanges, ...nameplateForms, ...battleChanges]) {
  (critterFormChanges[change.speciesId] ??= []).push(change);
}

/** Whatever an item brings about ends when the item is taken off, unless the table says otherwise. */
export function initCritterForms(): void {
  for (const changes of Object.values(critterFormChanges)) {
    const isReversed = ({ preFormKey, formKey }: SpeciesFormChange): boolean =>
      changes.some((other) => other.preFormKey === formKey && other.formKey === preFormKey);
    const reversals = changes.flatMap((change) => {
      const byItem = change.findTrigger("SpeciesFormChangeItemTrigger");
      if (!byItem || isReversed(change)) {
        return [];
      }
      const trigger = new SpeciesFormChangeItemTrigger(byItem.item, false);
      return new SpeciesFormChange(change.speciesId, change.formKey, change.preFormKey, trigger);
    });
    changes.push(...reversals);
  }
}
