import { initAbilities } from "../../abilities/table/init-abilities";
import { initAchievements, initVouchers } from "../../save/achvs";
import { initBiomes } from "../../data/biomes/init-biomes";
import { initChallenges } from "../../run/challenges/challenge";
import { initCritterForms } from "../../data/forms/critter-form-changes";
import { initCritterPrevolutions, initCritterStarters } from "../../data/evolutions/critter-evolutions";
import { initMoves } from "../../moves/init-moves";
import { initMysteryEncounters } from "../../encounters/mystery-encounter";
import { initSpecies } from "../../data/species/init-species";
import { initStatsKeys } from "../../save/stats-keys";
import { initTrainerConfigs } from "../../trainers/trainer-configs";
import { initTrainerTypeDialogue } from "../../trainers/dialogue";

/** Fills every table of the game, in an order in which each finds what it stands on. The texts must be there. */
export function initDataTables(): void {
  initTrainerConfigs();
  initAchievements();
  initVouchers();
  initStatsKeys();
  initCritterPrevolutions();
  initCritterStarters();
  initBiomes();
  initCritterForms();
  initTrainerTypeDialogue();
  initSpecies();
  initMoves();
  initAbilities();
  initChallenges();
  initMysteryEncounters();
}
