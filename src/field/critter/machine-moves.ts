import type { MachineMoveEntry } from "../../data/learnsets/machine-moves";
import type { Critter } from "../critter";

/** Whether one half of the creature is in a machine move's list, in one of the forms that the list asks for. */
export function canLearnMachineMove(critter: Critter, entries: readonly MachineMoveEntry[]): boolean {
  return entries.some((entry) => {
    const [species, ...formKeys] = Array.isArray(entry) ? entry : [entry];
    return formKeys.length === 0
      ? critter.hasSpecies(species)
      : formKeys.some((formKey) => critter.hasSpecies(species, formKey));
  });
}
