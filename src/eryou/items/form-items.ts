import { FormChangeItem } from "../../core/enums/form-change-item";
import { ModifierTier } from "../../core/enums/item";
import { i18n, t } from "../../core/text/i18n";
import { critterFormChanges } from "../../data/forms/critter-form-changes";
import { allSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { SpeciesFormChange } from "../../data/forms/form-change";
import { SpeciesFormChangeCompoundTrigger, SpeciesFormChangeItemTrigger } from "../../data/forms/triggers";
import { FormChangeItemModifierType } from "../../items/kinds/forms";
import { eryouFormItemId } from "./ids";

const NEVER_SHOWN = [FormChangeItem.BLACK_EYES, FormChangeItem.GRIM_HEART, FormChangeItem.CHORUS_HEART];

/** The stones of mega forms, and the mushrooms. */
const MASTER_ITEMS = /_HEART$|_ZENITH$|^MAX_MUSHROOMS$/;

export interface FormItemSource {
  item: FormChangeItem;
  id: string;
  name: string;
  tier: ModifierTier;
}

let pool: FormChangeItem[] | undefined;

/** The form items that can be won, bought or made. */
export function eryouFormItemPool(tier: ModifierTier): FormItemSource[] {
  pool ??= listUsedItems().filter(hasDisplayAssets);
  return pool.filter((item) => tierOfFormChangeItem(item) === tier).map(formChangeItemSource);
}

function listUsedItems(): FormChangeItem[] {
  const triggers = Object.values(critterFormChanges).flat().flatMap(itemTriggersOf);
  return [...new Set(triggers.map(({ item }) => item))].sort((a, b) => a - b);
}

let usersByItem: Map<FormChangeItem, CritterSpecies[]> | undefined;

/** Those whose form it changes. */
export function findFormItemUsers(item: FormChangeItem): CritterSpecies[] {
  usersByItem ??= listUsers();
  return usersByItem.get(item) ?? [];
}

function listUsers(): Map<FormChangeItem, CritterSpecies[]> {
  const users = new Map<FormChangeItem, CritterSpecies[]>();
  for (const species of allSpecies) {
    const triggers = (critterFormChanges[species.speciesId] ?? []).flatMap(itemTriggersOf);
    for (const item of new Set(triggers.map((trigger) => trigger.item))) {
      users.set(item, [...(users.get(item) ?? []), species]);
    }
  }
  return users;
}

export function itemTriggersOf({ trigger }: SpeciesFormChange): SpeciesFormChangeItemTrigger[] {
  const parts = trigger instanceof SpeciesFormChangeCompoundTrigger ? trigger.triggers : [trigger];
  return parts.filter((part) => part instanceof SpeciesFormChangeItemTrigger);
}

export function formChangeItemSource(item: FormChangeItem): FormItemSource {
  return { item, id: eryouFormItemId(item), name: formChangeItemLabel(item), tier: tierOfFormChangeItem(item) };
}

export function tierOfFormChangeItem(item: FormChangeItem): ModifierTier {
  return MASTER_ITEMS.test(FormChangeItem[item]) ? ModifierTier.MASTER : ModifierTier.ULTRA;
}

export function hasDisplayAssets(item: FormChangeItem): boolean {
  return !NEVER_SHOWN.includes(item) && translatedNameOf(item) !== null;
}

export function translatedNameOf(item: FormChangeItem): string | null {
  const key = `modifierType:FormChangeItem.${FormChangeItem[item]}`;
  return i18n.exists(key) ? t(key) : null;
}

export function formChangeItemLabel(item: FormChangeItem): string {
  return translatedNameOf(item) ?? FormChangeItem[item] ?? t("eryou/roster:items.unknownFormItem", { item });
}

export const formItemIconFrame = (item: FormChangeItem): string => FormChangeItem[item].toLowerCase();

/** Under an id of its own, by which a saved run finds it again. */
export function eryouFormItemModifierType(item: FormChangeItem): FormChangeItemModifierType {
  const type = new FormChangeItemModifierType(item);
  type.id = eryouFormItemId(item);
  return type;
}
