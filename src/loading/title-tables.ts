import { initBiomes } from "../data/biomes/init-biomes";
import { initCritterPrevolutions, initCritterStarters } from "../data/evolutions/critter-evolutions";
import { initCritterForms } from "../data/forms/critter-form-changes";
import { initSpecies } from "../data/species/init-species";
import { achvs, initAchievements } from "../save/achvs";
import { initVouchers } from "../save/vouchers";
import { initTrainerConfigs, trainerConfigs } from "../trainers/trainer-configs";

/** Fills the tables without which no save can be read, in an order in which each finds what it stands on. */
export function initTitleTables(): void {
  initTrainerConfigs();
  initAchievements();
  initVouchers(achvs.CLASSIC_VICTORY, Object.values(trainerConfigs));
  initCritterPrevolutions();
  initCritterStarters();
  initBiomes();
  initCritterForms();
  initSpecies();
}
