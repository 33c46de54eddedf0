import { SpeciesId } from "../core/enums/species-id";
import type { Critter } from "../field/critter";

const BONE_MASTERS = [SpeciesId.PELLIT, SpeciesId.ORVESK, SpeciesId.PALUMI_ORVESK];
const CLUBS = ["THICK_CLUB", "STACKABLE_THICK_CLUB"];

let isMastered: (critter: Critter) => boolean = () => false;

/** The talents tell here whether the run, or what the creature holds, gives it the mastery. */
export function setBoneMasteryProvider(provider: (critter: Critter) => boolean): void {
  isMastered = provider;
}

/** Whether a club in its hands makes the creature's throws better. */
export function hasBoneMastery(critter: Critter): boolean {
  return (
    critter.isPlayer() &&
    BONE_MASTERS.includes(critter.species.speciesId) &&
    critter.getHeldItems().some((item) => CLUBS.includes(item.type.id)) &&
    isMastered(critter)
  );
}
