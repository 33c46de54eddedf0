import { TrainerType } from "../core/enums/trainer-type";
import { fillNameLists } from "./name-lists";
import { createChampions } from "./table/champions";
import { createTrainerClasses } from "./table/classes";
import { createEncounterTrainers } from "./table/encounter-trainers";
import { createFinalists } from "./table/finalists";
import { createEliteFour, createGymLeaders } from "./table/league";
import { createRivals } from "./table/rivals";
import { createVillainBosses } from "./table/villain-bosses";
import { createVillains } from "./table/villains";
import type { TrainerConfig } from "./trainer-config";

/** Everybody who battles for a living. Only read: whoever needs a variation changes a clone. */
export const trainerConfigs: Partial<Record<TrainerType, TrainerConfig>> = {};

/** The names are those of the player's language, so the texts must be there. */
export function initTrainerConfigs(): void {
  fillNameLists();
  const blocks = [
    createTrainerClasses,
    createVillains,
    createVillainBosses,
    createGymLeaders,
    createEliteFour,
    createChampions,
    createFinalists,
    createRivals,
    createEncounterTrainers,
  ];
  for (const config of blocks.flatMap((create) => create())) {
    trainerConfigs[config.trainerType] = config;
  }
}

/** Leaders who fight as a pair. */
export const TWIN_LEADERS = new Set([TrainerType.HELION, TrainerType.SELINE]);
