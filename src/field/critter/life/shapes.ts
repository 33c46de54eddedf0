import { refuseLoss } from "../../../battle/line-up";
import { globalScene } from "../../../core/global-scene";
import type { CritterSpecies } from "../../../data/species/critter-species";
import type { Critter } from "../../critter";
import { CustomCritterData } from "../../custom-critter-data";

/** What the creature would be with another species, form or second half. It stays as it is. */
export const imagineWith = (shape: object, critter: Critter): Critter => Object.assign(Object.create(critter), shape);

/** Whether the run's challenges would let a species fight for the player, in its first form. */
export function mayFight(species: CritterSpecies): boolean {
  const plain = { species, formIndex: 0, fusionSpecies: null, customCritterData: new CustomCritterData() };
  return imagineWith(plain, globalScene.party[0]!).isAllowedInChallenge();
}

/**
 * Why it can't become that, in words for the player: the run's rules would bar it, and with it the last who could fight.
 * Whatever changes a creature's shape for longer than a stay on the field asks this first.
 */
export const refuseShape = (critter: Critter, shape: object): string | null =>
  critter.isPlayer() ? refuseLoss([critter], imagineWith(shape, critter)) : null;
