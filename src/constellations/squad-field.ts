import type { SpeciesId } from "../core/enums/species-id";
import { globalScene } from "../core/global-scene";
import type { CritterSpecies } from "../data/species/critter-species";
import type { Critter } from "../field/critter";
import { hasJiemingConstellation } from "./jieming/supporter";

/** The species that are too much for a squad. */
export function isQorvaRestrictedTierSpecies(species?: CritterSpecies | null): boolean {
  return !!species && (species.isLegend() || species.species === "Paradox Critter");
}

/** Whether a member may take the field; only squads have a say in it. */
export function isQorvaFieldable(critter?: Critter | null): boolean {
  const { gameMode, gameData } = globalScene;
  if (!gameMode.fightsInSquads) {
    return true;
  }
  if (!critter || hasJiemingConstellation(critter)) {
    return false;
  }
  if (!isQorvaRestrictedTierSpecies(critter.species)) {
    return true;
  }
  const unlocked = gameData.getEryouData().unlockedRestricted as SpeciesId[] | undefined;
  return !!gameMode.isEryou && !!unlocked?.includes(critter.species.getRootSpeciesId());
}
