import { SpeciesId } from "../../core/enums/species-id";
import { TalentId } from "../../core/enums/talent";
import type { Critter } from "../../field/critter";
import { getTalentManager } from "../manager";
import { hasActiveTalentForCritter } from "./release";

// What the player's club bearers make of their clubs.

export const THICK_CLUB_SPECIES = [SpeciesId.PELLIT, SpeciesId.ORVESK, SpeciesId.PALUMI_ORVESK];
const CLUBS = ["THICK_CLUB", "STACKABLE_THICK_CLUB"];

/** In the hands of anybody else they count for nothing. */
function countClubs(critter: Critter): number {
  const items =
    critter.isPlayer() && THICK_CLUB_SPECIES.includes(critter.species.speciesId) ? critter.getHeldItems() : [];
  return items.reduce((sum, item) => sum + (CLUBS.includes(item.type.id) ? item.getStackCount() : 0), 0);
}

/** Whether a club in its hands makes the creature's throws better. */
export function hasBoneMastery(critter: Critter): boolean {
  return countClubs(critter) > 0 && hasActiveTalentForCritter(critter, TalentId.GU_ZHI_JIYI);
}

export function getClubStatMultiplier(critter: Critter): number {
  return getTalentManager().hasTalent(TalentId.GUTOU_DASHI) ? 1 + 0.05 * countClubs(critter) : 1;
}
