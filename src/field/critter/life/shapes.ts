import { refuseLoss } from "../../../battle/line-up";
import type { Critter } from "../../critter";

/** What the creature would be with another species, form or second half. It stays as it is. */
export const imagineWith = (shape: object, critter: Critter): Critter => Object.assign(Object.create(critter), shape);

/**
 * Why it can't become that, in words for the player: the run's rules would bar it, and with it the last who could fight.
 * Whatever changes a creature's shape for longer than a stay on the field asks this first.
 */
export const refuseShape = (critter: Critter, shape: object): string | null =>
  critter.isPlayer() ? refuseLoss([critter], imagineWith(shape, critter)) : null;
