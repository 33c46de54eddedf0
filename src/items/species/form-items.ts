import type { FormChangeItem } from "../../core/enums/form-change-item";
import { globalScene } from "../../core/global-scene";
import { critterFormChanges } from "../../data/forms/critter-form-changes";
import type { SpeciesFormChange } from "../../data/forms/form-change";
import type { SpeciesFormChangeItemTrigger } from "../../data/forms/triggers";
import type { Critter } from "../../field/critter";
import { refuseForm } from "../../field/critter/life/forms";

// What items can make of a creature's form. Those of great power need a key item that the player has won.

const KEY_ITEMS = [
  { forms: ["mega", "primal"], key: "MegaEvolutionAccessModifier" },
  { forms: ["colossize", "aeonize"], key: "ColossizeAccessModifier" },
] as const;

function isOpen(formKey: string): boolean {
  return KEY_ITEMS.every(
    ({ forms, key }) => !forms.some((form) => formKey.includes(form)) || globalScene.getModifiers(key).length > 0,
  );
}

/** The triggers that a creature's items could pull now, switched on, in the order of the table. */
export function getFormItemTriggers(critter: Critter, formKeyOf = leadsFrom): SpeciesFormChangeItemTrigger[] {
  return getChangesByItem(critter)
    .filter(
      (change) =>
        formKeyOf(change) === critter.getFormKey() &&
        isOpen(change.formKey) &&
        (change.conditions.length === 0 || change.conditions.some(({ predicate }) => predicate(critter))),
    )
    .map((change) => change.findTrigger("SpeciesFormChangeItemTrigger")!)
    .filter(({ active }) => active);
}

const leadsFrom = ({ preFormKey }: SpeciesFormChange): string => preFormKey;
const leadsTo = ({ formKey }: SpeciesFormChange): string => formKey;

function getChangesByItem(critter: Critter): SpeciesFormChange[] {
  return (critterFormChanges[critter.species.speciesId] ?? []).filter((change) =>
    change.findTrigger("SpeciesFormChangeItemTrigger"),
  );
}

/** The first change that the item, put on or taken off, brings about from the present form. */
function findChange(critter: Critter, item: FormChangeItem): SpeciesFormChange | undefined {
  return getChangesByItem(critter).find(
    (change) =>
      change.preFormKey === critter.getFormKey() && change.findTrigger("SpeciesFormChangeItemTrigger")!.item === item,
  );
}

export function canUseFormItem(critter: Critter, item: FormChangeItem): boolean {
  return findChange(critter, item) !== undefined;
}

/** Why the creature can't have the form that the item would give it, in words for the player. */
export function refuseFormOf(item: FormChangeItem, critter: Critter): string | null {
  const change = findChange(critter, item);
  return change ? refuseForm(critter, change) : null;
}

export function holdsFormItem(critter: Critter, item: FormChangeItem): boolean {
  return globalScene
    .getModifiers("CritterFormChangeItemModifier")
    .some((held) => held.critterId === critter.id && held.formChangeItem === item);
}

/** Held, and with nothing left to do for the creature. */
function isFormChangeItemAlreadyApplied(critter: Critter, item: FormChangeItem): boolean {
  const change = findChange(critter, item);
  return holdsFormItem(critter, item) && (!change || change.formKey === critter.getFormKey());
}

/** What the player can choose from: where no way leads on, the items that led here. */
export function getAvailableFormChangeItems(critter: Critter): FormChangeItem[] {
  const further = getFormItemTriggers(critter)
    .map(({ item }) => item)
    .filter((item) => !isFormChangeItemAlreadyApplied(critter, item));
  return further.length > 0 ? further : getFormItemTriggers(critter, leadsTo).map(({ item }) => item);
}
