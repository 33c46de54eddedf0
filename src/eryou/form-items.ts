import type { FormChangeItem } from "../core/enums/form-change-item";
import type { ModifierType } from "../items/modifier-type";

// The form items that creatures carry into Eryou runs have ids of their own. Nobody can carry one yet.

export function formChangeItemFromEryouId(_id: string): FormChangeItem | null {
  return null;
}

export function eryouFormItemModifierType(_item: FormChangeItem): ModifierType | null {
  return null;
}
