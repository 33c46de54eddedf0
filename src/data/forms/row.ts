import type { FormChangeItem } from "../../core/enums/form-change-item";
import type { SpeciesId } from "../../core/enums/species-id";
import type { SpeciesFormChangeCondition } from "./form-change";
import type { FormChangeTrigger } from "./triggers";

/** Without the scene that shows the change. */
export const QUIET = true;

/** An item changes the form as long as it is held. */
export type ItemFormRow = [
  species: SpeciesId,
  item: FormChangeItem,
  preFormKey: string,
  formKey: string,
  quiet?: boolean,
  condition?: SpeciesFormChangeCondition,
];

/** Changes of battle, all of them quiet. */
export type BattleFormRow = [
  species: SpeciesId,
  preFormKey: string,
  formKey: string,
  trigger: FormChangeTrigger,
  condition?: SpeciesFormChangeCondition,
];
