import type { SpeciesId } from "../../core/enums/species-id";
import { TalentId } from "../../core/enums/talent";
import type { Critter } from "../../field/critter";
import { speciesBoosters } from "../../items/species/species-boosters";
import { figuresOf } from "../catalogue/figures";
import { getTalentManager } from "../manager";
import { hasActiveTalentForCritter } from "./release";

// What the player's club bearers make of their clubs.

export const THICK_CLUB_SPECIES: SpeciesId[] = speciesBoosters.THICK_CLUB.species;
const CLUBS = ["THICK_CLUB", "STACKABLE_THICK_CLUB"];
const { boostPerClub } = figuresOf(TalentId.GUTOU_DASHI);
const { requiredClubs } = figuresOf(TalentId.GU_ZHI_JIYI);

/** In the hands of anybody else they count for nothing. */
function countClubs(critter: Critter): number {
  const items =
    critter.isPlayer() && THICK_CLUB_SPECIES.includes(critter.species.speciesId) ? critter.getHeldItems() : [];
  return items.reduce((sum, item) => sum + (CLUBS.includes(item.type.id) ? item.getStackCount() : 0), 0);
}

/** Whether the clubs in its hands make the creature's throws better. */
export function hasBoneMastery(critter: Critter): boolean {
  return countClubs(critter) >= requiredClubs && hasActiveTalentForCritter(critter, TalentId.GU_ZHI_JIYI);
}

export function getClubStatMultiplier(critter: Critter): number {
  return getTalentManager().hasTalent(TalentId.GUTOU_DASHI) ? 1 + (boostPerClub / 100) * countClubs(critter) : 1;
}
