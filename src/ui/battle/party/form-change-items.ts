import { FormChangeItem } from "../../../core/enums/form-change-item";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import type { PlayerCritter } from "../../../field/player-critter";
import type { ModifierOf } from "../../../items/modifier";

type FormItem = ModifierOf<"CritterFormChangeItemModifier">;

/** Works only upon the forms that Lumnar's other two prisms give it. */
const ULTRA_ITEM = FormChangeItem.SUNBURST_PRISM;

/** The held items that can be switched on or off now. */
export function getFormChangeItemsModifiers(critter: PlayerCritter): FormItem[] {
  const items = globalScene
    .getModifiers("CritterFormChangeItemModifier")
    .filter(({ critterId }) => critterId === critter.id);
  const isUltra = ({ formChangeItem }: FormItem): boolean => formChangeItem === ULTRA_ITEM;
  const active = items.filter((item) => item.active);
  if (active.some(isUltra)) {
    return active.filter(isUltra);
  }
  if (active.length > 0) {
    return items.filter((item) => item.active || isUltra(item));
  }
  return items.filter((item) => !isUltra(item) || critter.species.speciesId !== SpeciesId.LUMNAR);
}

export function toggleFormChangeItem(critter: PlayerCritter, index: number): void {
  const item = getFormChangeItemsModifiers(critter)[index]!;
  item.active = !item.active;
  globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeItemTrigger", { modal: true });
}
