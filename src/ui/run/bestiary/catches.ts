import type { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { critterStarters } from "../../../data/evolutions/critter-evolutions";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { hiddenFormNameSpecies } from "../../../data/species/hidden-form-names";
import { speciesStarterCosts } from "../../../data/starters/starter-costs";

/** How well the player knows a species or a form. Each value is the tint of its picture. */
export enum Knowledge {
  UNKNOWN = 0x606060,
  SEEN = 0x808080,
  CAUGHT = 0xffffff,
}

export const say = (key: string): string => t(`bestiaryUiHandler:${key}`);

/** The species whose candies and unlocks count for this one. */
export const getStarterSpeciesId = (id: SpeciesId): SpeciesId =>
  id in speciesStarterCosts ? id : (critterStarters[id] ?? id);

/** What is caught of a species counts only as far as it is caught of its starter too. */
export function getLineCaughtAttr(species: CritterSpecies): bigint {
  const starterId = getStarterSpeciesId(species.speciesId);
  const { bestiaryData } = globalScene.gameData;
  const caught = (bestiaryData[species.speciesId]?.caughtAttr ?? 0n) & (bestiaryData[starterId]?.caughtAttr ?? 0n);
  return caught && caught & species.getFullUnlocksData();
}

/** Without a form, of the species in any. */
export function getKnowledge(species: CritterSpecies, formIndex?: number): Knowledge {
  const { gameData, bestiaryForDevs } = globalScene;
  const asked = formIndex === undefined || species.forms.length < 2 ? -1n : gameData.getFormAttr(formIndex);
  if (bestiaryForDevs || getLineCaughtAttr(species) & asked) {
    return Knowledge.CAUGHT;
  }
  return (gameData.bestiaryData[species.speciesId]?.seenAttr ?? 0n) & asked ? Knowledge.SEEN : Knowledge.UNKNOWN;
}

export const getShownFormName = (species: CritterSpecies, formIndex: number): string =>
  formIndex === 0 && hiddenFormNameSpecies.includes(species.speciesId) ? "" : species.getFormNameToDisplay(formIndex);
