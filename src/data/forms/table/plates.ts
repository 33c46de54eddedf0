/*
 * Lists which item turns which form of a species into which other, one row each of species, item,
 * form before and form after. Rows for whole families of items are spread in from changeByType;
 * the single ones are written out.
 */
import { CritterType, SpeciesFormKey } from "../../../core/enums/creature";
import { FormChangeItem } from "../../../core/enums/form-change-item";
import { SpeciesId } from "../../../core/enums/species-id";
import type { ItemFormRow } from "../row";

/** Every type but the normal one has its plate and its memory, in the order of the types. */
const types = Object.values(CritterType).filter(
  (type): type is CritterType => typeof type === "number" && type >= CritterType.FIGHTING && type <= CritterType.FAIRY,
);
const getFormKey = (type: CritterType): string => CritterType[type].toLowerCase();

/**
 * Needs the items to stand in FormChangeItem in the same order as the types and without gaps:
 * FIGHTING gets firstItem itself, the next type firstItem + 1. Otherwise items would lead to the
 * wrong forms.
 */
const changeByType = (species: SpeciesId, plainForm: string, firstItem: FormChangeItem): ItemFormRow[] =>
  types.map((type) => [species, firstItem + type - CritterType.FIGHTING, plainForm, getFormKey(type)]);

export const plateForms: ItemFormRow[] = [
  ...changeByType(SpeciesId.VEYRITH, "normal", FormChangeItem.FIST_PLATE),
  // The blank plate does nothing for the poison form.
  ...["normal", ...types.filter((type) => type !== CritterType.POISON).map(getFormKey)].map((formKey): ItemFormRow => [
    SpeciesId.VEYRITH,
    FormChangeItem.BLANK_PLATE,
    formKey,
    "hj",
  ]),
  [SpeciesId.VEYRITH, FormChangeItem.LEGEND_PLATE, "hj", "cs"],
  ...changeByType(SpeciesId.OSTRUGAN, "normal", FormChangeItem.FIST_PLATE),
  ...changeByType(SpeciesId.CHIMERIX, "", FormChangeItem.FIGHTING_MEMORY),
  [SpeciesId.SPANDREL, FormChangeItem.STONE_PLATE, "", SpeciesFormKey.SJ],
  [SpeciesId.GARLANDE, FormChangeItem.PIXIE_PLATE, "", SpeciesFormKey.GY],
  [SpeciesId.NOETHAR, FormChangeItem.FIST_PLATE, SpeciesFormKey.MEGA_X, SpeciesFormKey.KJ],
  [SpeciesId.NOETHAR, FormChangeItem.MIND_PLATE, SpeciesFormKey.MEGA_Y, SpeciesFormKey.KJY],
];
