import { FormChangeItem } from "../../core/enums/form-change-item";
import { SpeciesId } from "../../core/enums/species-id";
import { SpeciesFormChange } from "./form-change";
import {
  SpeciesDefaultFormMatchTrigger,
  SpeciesFormChangeCompoundTrigger,
  SpeciesFormChangeItemTrigger,
  SpeciesFormChangeManualTrigger,
} from "./triggers";

/** The last battle of a run calls it by itself. */
export const finalBossForm = new SpeciesFormChange(
  SpeciesId.VORLAXIS,
  "",
  "aeonize",
  new SpeciesFormChangeManualTrigger(),
);

/** Once it shrinks again, the neon sign says what its nature would have it say. */
export const nameplateForms = ["", "no-vacancy"].map(
  (formKey) =>
    new SpeciesFormChange(
      SpeciesId.VACANCEE,
      "colossize",
      formKey,
      new SpeciesFormChangeCompoundTrigger(
        new SpeciesFormChangeItemTrigger(FormChangeItem.MAX_MUSHROOMS, false),
        new SpeciesDefaultFormMatchTrigger(formKey),
      ),
    ),
);
