import { findFormChange } from "../../../battle/scene/creatures";
import { FormChangeItem } from "../../../core/enums/form-change-item";
import { globalScene } from "../../../core/global-scene";
import { refuseForm } from "../../../field/critter/life/forms";
import type { PlayerCritter } from "../../../field/player-critter";
import type { ModifierOf } from "../../../items/modifier";
import { canUseFormItem } from "../../../items/species/form-items";

type FormItem = ModifierOf<"CritterFormChangeItemModifier">;

/** Works only upon the forms that Lumnar's other two prisms give it. */
const ULTRA_ITEM = FormChangeItem.SUNBURST_PRISM;

/** The held items that can be switched on or off now. A fusion's second half has brought some that change nothing. */
export function getFormChangeItemsModifiers(critter: PlayerCritter): FormItem[] {
  const items = globalScene
    .getModifiers("CritterFormChangeItemModifier")
    .filter(({ critterId, formChangeItem }) => critterId === critter.id && canUseFormItem(critter, formChangeItem));
  const isUltra = ({ formChangeItem }: FormItem): boolean => formChangeItem === ULTRA_ITEM;
  const active = items.filter((item) => item.active);
  if (active.some(isUltra)) {
    return active.filter(isUltra);
  }
  return active.length > 0 ? items.filter((item) => item.active || isUltra(item)) : items;
}

/** Answers why it stays as it is, in words for the player. */
export function toggleFormChangeItem(critter: PlayerCritter, index: number): string | null {
  const item = getFormChangeItemsModifiers(critter)[index]!;
  item.active = !item.active;
  const change = findFormChange(globalScene, critter, "SpeciesFormChangeItemTrigger");
  const refusal = change ? refuseForm(critter, change) : null;
  if (refusal) {
    item.active = !item.active;
    return refusal;
  }
  globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeItemTrigger", { modal: true });
  return null;
}
