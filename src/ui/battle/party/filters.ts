import type { Critter } from "../../../field/critter";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";

/** Why a member can't be picked; nothing when it can. */
export type CritterSelectFilter = (critter: Critter) => string | null;

/** Nobody who has fainted may come in. */
export const filterNonFainted: CritterSelectFilter = (critter) =>
  critter.isFainted()
    ? t("partyUiHandler:noEnergy", { critterName: getCritterNameWithAffix(critter) })
    : null;
