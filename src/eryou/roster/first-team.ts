import { SpeciesId } from "../../core/enums/species-id";
import { t } from "../../core/text/i18n";
import { getCritterSpecies } from "../../data/species/all-species";

/** Untrained, any four of them are among the best that a newcomer can find. Their names are easily told apart. */
export const FIRST_TEAM_LINES = [
  SpeciesId.OMBRIN,
  SpeciesId.PAPERAY,
  SpeciesId.QUILLUM,
  SpeciesId.WHEELIAM,
  SpeciesId.BARDUME,
  SpeciesId.ROLVANE,
];

export const getFirstTeamNames = (): string =>
  FIRST_TEAM_LINES.map((id) => getCritterSpecies(id)!.name).join(t("eryou/lobby:team.between"));
