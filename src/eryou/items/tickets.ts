import type { FormChangeItem } from "../../core/enums/form-change-item";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { t } from "../../core/text/i18n";
import { critterFormChanges } from "../../data/forms/critter-form-changes";
import type { SpeciesFormChange } from "../../data/forms/form-change";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { EryouData } from "../save/eryou-data";
import { formChangeItemSource, type FormItemSource, hasDisplayAssets, itemTriggersOf } from "./form-items";
import { eryouFormItemId, eryouHeldItemBaseIdOf } from "./ids";

// A line may enter its runs in the form that an item brings about. The item is its ticket: without it the form is gone.

export interface EryouDisplayForm {
  formIndex: number;
  formKey: string;
  name: string;
}

export interface FormChangeItemOption {
  item: FormChangeItem;
  source: FormItemSource;
  /** Its index is -1 when the species has no such form. */
  target: EryouDisplayForm & { speciesId: SpeciesId; preFormKey: string };
}

/** The forms that an item opens from the species' first one. */
export function formChangeItemOptionsFor(species: CritterSpecies | null | undefined): FormChangeItemOption[] {
  if (!species) {
    return [];
  }
  const { speciesId, forms } = species;
  const preFormKey = forms[0]?.formKey ?? "";
  const options = new Map<string, FormChangeItemOption>();
  for (const change of formChangesOf(species).filter((candidate) => candidate.preFormKey === preFormKey)) {
    for (const { item, active } of itemTriggersOf(change)) {
      if (item && active && hasDisplayAssets(item)) {
        const target = { ...describeForm(species, change.formKey), speciesId, preFormKey };
        options.set(`${item}:${change.formKey}`, { item, source: formChangeItemSource(item), target });
      }
    }
  }
  return [...options.values()].sort(
    (a, b) => a.source.name.localeCompare(b.source.name, "zh-CN") || a.target.formKey.localeCompare(b.target.formKey),
  );
}

export function formChangeItemIdsForFormKey(species: CritterSpecies, formKey: string): string[] {
  const changes = formChangesOf(species).filter((change) => change.formKey === formKey);
  return [...new Set(changes.flatMap(itemTriggersOf).map(({ item }) => eryouFormItemId(item)))];
}

export function isFormItemCarriedBy(data: EryouData, rootId: SpeciesId, itemId: string): boolean {
  const carried = data.heldItemAssignments[rootId];
  return !!carried && eryouHeldItemBaseIdOf(carried).toLowerCase() === itemId.toLowerCase();
}

export function isEryouFormChangeActive(data: EryouData, rootId: SpeciesId): boolean {
  const progress = data.critter[rootId];
  if (!progress?.selectedFormKey) {
    return false;
  }
  const species = getCritterSpecies(progress.selectedForm ?? rootId);
  const tickets = species ? formChangeItemIdsForFormKey(species, progress.selectedFormKey) : [];
  return tickets.some((id) => isFormItemCarriedBy(data, rootId, id));
}

/** Answers whether the line has lost its form. */
export function clearFormChangeIfTicketLost(data: EryouData, rootId: SpeciesId): boolean {
  const progress = data.critter[rootId];
  if (!progress?.selectedFormKey || isEryouFormChangeActive(data, rootId)) {
    return false;
  }
  delete progress.selectedFormKey;
  return true;
}

/** Answers how many lines have lost their form. */
export function sanitizeEryouFormChangeTickets(data: EryouData): number {
  return Object.keys(data.critter).filter((line) => clearFormChangeIfTicketLost(data, Number(line))).length;
}

/** The form in which screens show this stage of the line, when it isn't the usual one. */
export function eryouDisplayFormOf(rootId: SpeciesId, species: CritterSpecies): EryouDisplayForm | null {
  const find = (): EryouDisplayForm | null => {
    const data = globalScene.gameData.getEryouData();
    if (!isEryouFormChangeActive(data, rootId)) {
      return null;
    }
    const form = describeForm(species, data.critter[rootId]!.selectedFormKey!);
    return form.formIndex === -1 ? null : form;
  };
  return guarded("[ERYOU] 变身形态读取失败:", find, null);
}

export function displayNameOfForm(species: CritterSpecies, formKey?: string | null): string {
  const { name } = species;
  if (!formKey || formKey === "base" || formKey === "normal") {
    return name;
  }
  const formIndex = formIndexOf(species, formKey);
  const form = formIndex === -1 ? "" : species.getFormNameToDisplay(formIndex);
  return form ? t("eryou/roster:items.form", { name, form }) : t("eryou/roster:items.unnamedForm", { name, formKey });
}

function describeForm(species: CritterSpecies, formKey: string): EryouDisplayForm {
  return { formIndex: formIndexOf(species, formKey), formKey, name: displayNameOfForm(species, formKey) };
}

const formIndexOf = ({ forms }: CritterSpecies, key: string): number => forms.findIndex((form) => form.formKey === key);

const formChangesOf = ({ speciesId }: CritterSpecies): SpeciesFormChange[] => critterFormChanges[speciesId] ?? [];
