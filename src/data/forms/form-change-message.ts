import { AbilityId } from "../../core/enums/ability-id";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { SpeciesFormChange } from "./form-change";

/** Forms with a message of their own, by a part of their key. "kjy" stands before "kj", which it contains. */
const MESSAGES = [
  ["mega", "megaChange"],
  ["colossize", "colossizeChange"],
  ["aeonize", "aeonizeChange"],
  ["sj", "sjbian"],
  ["gy", "gybian"],
  ["kjy", "kjybian"],
  ["kj", "kjbian"],
  ["lx", "lxbian"],
  ["xs", "xsbian"],
] as const;

/** What is said once a creature has changed; `preName` is what it was called before. */
export function getSpeciesFormChangeMessage(critter: Critter, formChange: SpeciesFormChange, preName: string): string {
  const own = MESSAGES.find(([part]) => formChange.formKey.includes(part));
  if (own) {
    return t(`battleCritterForm:${own[1]}`, { preName, critterName: critter.name });
  }
  if (formChange.formKey === critter.species.forms[0]?.formKey) {
    return t("battleCritterForm:revertChange", { critterName: getCritterNameWithAffix(critter) });
  }
  if (critter.getAbility().id === AbilityId.DISGUISE) {
    return t("battleCritterForm:disguiseChange");
  }
  return t("battleCritterForm:formChange", { preName });
}
