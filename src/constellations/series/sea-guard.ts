import type { Critter } from "../../field/critter";

/** From so many layers on, the dawn bubble gives its bonus. */
export const DAWN_BUBBLE_BONUS_LAYERS = 4;

export function seaGuardLayersOf(critter: Critter): number {
  return critter.seaGuardLayers ?? 0;
}
