import type { Critter } from "../field/critter";

// Seeds that sprout on a terrain of their own. Nobody can hold one yet.

export function queueElectricSeedCheck(_critter: Critter): boolean {
  return false;
}
export function queueGrassySeedCheck(_critter: Critter): boolean {
  return false;
}
export function queueMistySeedCheck(_critter: Critter): boolean {
  return false;
}
export function queuePsychicSeedCheck(_critter: Critter): boolean {
  return false;
}
