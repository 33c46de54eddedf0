import { initAbilities } from "../../abilities/table/init-abilities";
import { initMysteryEncounters } from "../../encounters/registry";
import { initMoves } from "../../moves/init-moves";
import { initChallenges } from "../../run/challenges/copy-challenge";
import { initTrainerTypeDialogue } from "../../trainers/dialogue";

/** Fills the tables that only a run needs. Those of the title must be there. */
export function initPlayTables(): void {
  initTrainerTypeDialogue();
  initMoves();
  initAbilities();
  initChallenges();
  initMysteryEncounters();
}
