import { Region } from "../../core/enums/creature";
import { SpeciesId } from "../../core/enums/species-id";

/** Regional forms, and all other species from 2000 on, carry a region in their number. */
export const IDS_PER_REGION = 2000;

export function getRegion(species: SpeciesId): Region {
  return Math.floor(species / IDS_PER_REGION);
}

export function isRegional(species: SpeciesId): boolean {
  return getRegion(species) > Region.NORMAL;
}

export function isRareRegional(species: SpeciesId): boolean {
  return getRegion(species) === Region.KORVANNE;
}

export function isTrainerForbidden(species: SpeciesId): boolean {
  return species === SpeciesId.ETERNAL_LISETTE || species === SpeciesId.BLOODMOON_GORVATH;
}
