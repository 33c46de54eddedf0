import { initAbilities } from "../../abilities/table/init-abilities";
import { initBiomes } from "../../data/biomes/init-biomes";
import { initCritterPrevolutions, initCritterStarters } from "../../data/evolutions/critter-evolutions";
import { initCritterForms } from "../../data/forms/critter-form-changes";
import { initSpecies } from "../../data/species/init-species";
import { initMysteryEncounters } from "../../encounters/registry";
import { initMoves } from "../../moves/init-moves";
import { initChallenges } from "../../run/challenges/copy-challenge";
import { achvs, initAchievements } from "../../save/achvs";
import { initVouchers } from "../../save/vouchers";
import { initTrainerTypeDialogue } from "../../trainers/dialogue";
import { initTrainerConfigs, trainerConfigs } from "../../trainers/trainer-configs";

/** Fills every table of the game, in an order in which each finds what it stands on. The texts must be there. */
export function initDataTables(): void {
  initTrainerConfigs();
  initAchievements();
  initVouchers(achvs.CLASSIC_VICTORY, Object.values(trainerConfigs));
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
