import { TrainerType } from "../core/enums/trainer-type";
import { fillNameLists } from "./name-lists";
import { createTrainerClasses } from "./table/classes";
import { createVillains } from "./table/villains";
import type { TrainerConfig } from "./trainer-config";

/** Everybody who battles for a living. Only read: whoever needs a variation changes a clone. */
export const trainerConfigs: Partial<Record<TrainerType, TrainerConfig>> = {};

/** The names are those of the player's language, so the texts must be there. */
export function initTrainerConfigs(): void {
  fillNameLists();
  for (const config of [...createTrainerClasses(), ...createVillains()]) {
    trainerConfigs[config.trainerType] = config;
  }
}

/** Leaders who fight as a pair. */
export const TWIN_LEADERS = new Set([TrainerType.HELION, TrainerType.SELINE]);
